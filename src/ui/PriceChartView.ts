/*
 * Draws prices as a line chart with a line of text below that names one day and its price. The
 * text starts at the latest priced day and needs no chart, so it is there before the chart library
 * has loaded. Once the view is in the page, the library is fetched and the chart is built inside a
 * div that the template holds. Moving the cursor over the chart then changes the chosen point and
 * redraws only the text.
 */
import { html } from "lit-html";
import { pixelSize } from "#ui/pixelSize";
import { View } from "#ui/View";
import { formatShortHand, numberFormat } from "#utils/MathUtil";
import "./PriceChartView.css";

/** A day as it is written below the line, and the price on it. Null: no price, but room beside the others. */
export type Point = readonly [label: string, price: number | null];

/** A line of prices over time. A thumb on it reads off a single one. */
export class PriceChartView extends View {
  /**
   * Made once per view, so each redraw puts the same node back and the chart inside it survives.
   */
  private readonly canvas = document.createElement("div");
  private chosen: Point | undefined;

  constructor(private readonly points: readonly Point[]) {
    super("priceChart");
    this.chosen = points.findLast(([, price]) => price !== null);
  }

  protected override content() {
    const [label, price] = this.chosen ?? [];
    return html`${this.canvas}
      <p class="reading" aria-live="polite">${
        price == null ? "No Data Available" : html`${label}: <b>${numberFormat(price)}</b> gold`
      }</p>`;
  }

  protected override onDOM(): void {
    // If the chart's library doesn't load, the player still reads the last price.
    this.draw().catch(() => {});
  }

  private async draw(): Promise<void> {
    const { points, canvas } = this;
    const { default: UPlot } = await import("uplot");
    // The view may have closed during the import; a chart made now would miss the "close" event
    // that destroys it.
    if (this.isClosed || !this.chosen) return;
    const { fontSize, fontFamily } = getComputedStyle(canvas);
    const font = `${Math.round(Number.parseFloat(fontSize))}px ${fontFamily}`;
    const [ink, grid, line] = ["#6b4a2f", "rgb(107 74 47 / 20%)", "#9c6a1c"];
    const axis = { font, stroke: ink, grid: { stroke: grid, width: 1 }, ticks: { show: false } };
    const rem = 10 * pixelSize();
    const chart = new UPlot(
      {
        width: canvas.clientWidth,
        height: 15 * rem,
        legend: { show: false },
        scales: { x: { time: false } },
        cursor: { y: false, drag: { x: false }, focus: { prox: 10 } },
        axes: [
          {
            ...axis,
            space: 7 * rem,
            size: 2.6 * rem,
            // The x values are indexes into `points`, so a mark at 1.5 matches no day and stays
            // blank.
            values: (_chart, marks) => marks.map(mark => points[mark]?.[0] ?? ""),
          },
          { ...axis, size: 5 * rem, values: (_chart, marks) => marks.map(formatShortHand) },
        ],
        series: [
          {},
          {
            label: "Average Price",
            stroke: line,
            width: 2,
            fill: "rgb(217 164 65 / 30%)",
            points: { size: 6, fill: line },
          },
        ],
        hooks: { setCursor: [({ cursor: { idx } }) => this.read(idx)] },
      },
      [points.map((_, index) => index), points.map(([, price]) => price)],
      canvas,
    );
    this.on("close", () => chart.destroy());
  }

  /**
   * A null index becomes -1, which finds no point, so the last reading stays when the cursor
   * leaves.
   */
  private read(index: number | null | undefined): void {
    const point = this.points[index ?? -1];
    if (!point || point[1] === null || point === this.chosen) return;
    this.chosen = point;
    this.render();
  }
}
