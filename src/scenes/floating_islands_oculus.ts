import { flat, hang, INK, line, piece, round, states } from "#drawings/scene";

const around = (count: number, radius: number, draw: (x: number, y: number) => string): string =>
  Array.from({ length: count }, (_, index) => {
    const angle = (2 * Math.PI * index) / count - Math.PI / 2;
    return draw(80 + radius * Math.cos(angle), 80 + radius * Math.sin(angle));
  }).join("");

/** The inner edge runs the other way round, so that the lens stays clear. */
const ring = (outer: number, inner: number): string =>
  `M${80 - outer} 80a${outer} ${outer} 0 0 1 ${2 * outer} 0a${outer} ${outer} 0 0 1 ${-2 * outer} 0zM${80 - inner} 80a${inner} ${inner} 0 0 0 ${2 * inner} 0a${inner} ${inner} 0 0 0 ${-2 * inner} 0z`;

/** The frame of the glass through which one looks at islands, 160 × 160: each `level` adds to it. */
export default states(
  { level: [0, 1, 2, 3, 4] },
  ({ level }) =>
    [
      level > 3 ? around(8, 70, (x, y) => hang("sun-radiations", "gold", x, y + 9, 18)) : "",
      piece(ring(74, 60), level > 0 ? "gold" : "wood"),
      level > 1 ? line(round(80, 80, 67), INK, 1.2, 0.4) : "",
      around(12, 67, (x, y) => flat(round(x, y, 2), INK, 0.55)),
      level > 1 ? around(4, 67, (x, y) => piece(round(x, y, 6), "ice", { line: 1.5 })) : "",
      level > 2
        ? around(4, -67, () => "") + piece("M62 12q18-14 36 0l-6 10q-12-8-24 0z", "petal")
        : "",
      flat("M36 50q12-24 36-30-22 12-30 34z", "#ffffff", 0.5),
    ].join(""),
  [160, 160],
);
