import type { Page } from "playwright-core";

/**
 * What may lie hidden: the faces of a wheel that turns, the places of a map that one drags, and in the header the
 * land below the horn, and the back button's tap area, which is higher than one sees.
 */
const MAY_HIDE = ".window .wheelItem, .mapButton, .backButton, .mapViewPort button";

/** What the player has opened over the page, until the next tap elsewhere. */
const TIPS = ".brewTip";

/**
 * Tells which buttons, links and fields a player can't reach or see whole: something cuts or covers them, or
 * breaks their words. `parts`: what the page has side by side. Each is looked at alone, because a very long
 * page takes its time to scroll.
 */
export const findHidden = (page: Page, parts = "body"): Promise<string[]> =>
  page.evaluate(
    ([parts, mayHide, tips]) => {
      type Span = readonly [start: number, end: number];
      /** What stands out beyond their sides looks broken. */
      const EDGED = ".card:not(:has(> .closeButton)), .panel, .aquaButton";
      /** Pixels that nobody misses. */
      const LITTLE = 2;
      /** Where a finger may land, as parts of the width and height. */
      const SPOTS = [
        [0.5, 0.5],
        [0.2, 0.5],
        [0.8, 0.5],
        [0.5, 0.2],
        [0.5, 0.8],
      ] as const;

      const isSeen = (element: Element | null) =>
        element?.checkVisibility({
          opacityProperty: true,
          visibilityProperty: true,
          // Far rows of long lists aren't drawn yet.
          contentVisibilityAuto: true,
        });

      /** The element that cuts a part of what stands in `box`. Where one can scroll or drag, nothing does. */
      function findCutter(
        box: Element | null,
        axis: "X" | "Y",
        rect: DOMRect,
        slack = LITTLE,
      ): Element | undefined {
        const spanOf = ({ left, right, top, bottom }: DOMRect): Span =>
          axis === "X" ? [left, right] : [top, bottom];
        const [start, end] = spanOf(rect);
        for (; box; box = box.parentElement) {
          const style = getComputedStyle(box);
          const overflow = style[`overflow${axis}`];
          if (/auto|scroll/.test(overflow) || style.touchAction === "none") return;
          const [first, last] = spanOf(box.getBoundingClientRect());
          const isCut = start < first - slack || end > last + slack;
          const hasEdge =
            style.display !== "contents" &&
            (overflow !== "visible" || (axis === "X" && box.matches(EDGED)));
          if (hasEdge && isCut) return box;
        }
        return;
      }

      /** Scrolls as a finger can. `scrollIntoView` would also move what is cut off for good. */
      function bringTo(height: number, control: Element): void {
        for (let box = control.parentElement; box; box = box.parentElement) {
          const { overflowX, overflowY } = getComputedStyle(box);
          const [own, around] = [control.getBoundingClientRect(), box.getBoundingClientRect()];
          const right = own.left + own.width / 2 - around.left - around.width / 2;
          const down = own.top + own.height / 2 - around.top - around.height * height;
          if (/auto|scroll/.test(overflowX)) box.scrollLeft += right / box.currentCSSZoom;
          if (/auto|scroll/.test(overflowY)) box.scrollTop += down / box.currentCSSZoom;
        }
      }

      function findCover(control: Element): Element | null | undefined {
        const { left, top, width, height } = control.getClientRects()[0] ?? new DOMRect();
        return SPOTS.map(([x, y]) =>
          document.elementFromPoint(left + x * width, top + y * height),
        ).find(hit => !control.contains(hit) && !hit?.closest(tips));
      }

      function* findTorn(control: Element): Generator<string> {
        const texts = document.createTreeWalker(control, NodeFilter.SHOW_TEXT);
        const range = document.createRange();
        while (texts.nextNode()) {
          const text = texts.currentNode as Text;
          range.selectNodeContents(text);
          const rect = range.getBoundingClientRect();
          const line = range.getClientRects()[0]?.height ?? 0;
          const { parentElement } = text;
          if (rect.width < LITTLE || !text.data.trim() || !isSeen(parentElement)) continue;
          // Words for screen readers alone.
          if (parentElement && parentElement.getBoundingClientRect().width < LITTLE) continue;
          // Letters are lower than their line.
          if (
            findCutter(parentElement, "X", rect) ||
            findCutter(parentElement, "Y", rect, line / 3)
          )
            yield `cuts "${text.data.trim()}"`;
          if (rect.height < 1.5 * line) continue;
          for (const { index, 0: word } of text.data.matchAll(/[\p{L}\p{N}'’]+/gu)) {
            range.setStart(text, index);
            range.setEnd(text, index + word.length);
            if (range.getBoundingClientRect().height > 1.5 * line) yield `breaks "${word}"`;
          }
        }
      }

      function* findFaults(control: HTMLElement): Generator<string> {
        const [rect] = control.getClientRects();
        if (!rect || rect.width < LITTLE || rect.height < LITTLE) return;
        const { parentElement } = control;
        const cutter = findCutter(parentElement, "X", rect) ?? findCutter(parentElement, "Y", rect);
        if (cutter) return yield `is cut by "${cutter.className}"`;
        let cover = findCover(control);
        // Something that stays above the rest may leave room only below.
        for (const height of [1 / 2, 3 / 4]) {
          if (cover === undefined) break;
          bringTo(height, control);
          cover = findCover(control);
        }
        if (cover !== undefined)
          return yield `lies below "${cover?.getAttribute("class") || cover?.tagName}"`;
        yield* findTorn(control);
      }

      const all = [...document.querySelectorAll<HTMLElement>(parts)];
      const show = (shown: readonly Element[]) => {
        if (all.length === 1) return;
        for (const part of all) part.hidden = !shown.includes(part);
        // What comes to light begins to move anew.
        for (const animation of document.getAnimations())
          if (animation.effect?.getComputedTiming().endTime !== Number.POSITIVE_INFINITY)
            animation.finish();
      };
      const faults = all.flatMap(part => {
        show([part]);
        return [...part.querySelectorAll<HTMLElement>("a, button, input, select, textarea")]
          .filter(control => isSeen(control) && !control.closest(`[inert], ${mayHide}`))
          .flatMap(control => {
            const name = control.ariaLabel || control.textContent.trim() || control.className;
            return [...findFaults(control)].map(
              fault => `${part.id} "${name.replace(/\s+/g, " ")}" ${fault}`,
            );
          });
      });
      show(all);
      return faults;
    },
    [parts, MAY_HIDE, TIPS] as const,
  );
