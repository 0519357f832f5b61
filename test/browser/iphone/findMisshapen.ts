import type { IPhone } from "../IPhone";

/** Pixels that nobody misses. */
const LITTLE = 8;

/**
 * Tells what an older engine draws wrongly: pieces that run out of what holds them, parts of buttons that are
 * nothing but a line, and outlines, which have corners there, round what is round.
 */
export const findMisshapen = (phone: IPhone): Promise<string[]> =>
  phone.evaluate(little => {
    const nameOf = ({ localName, className, parentElement }: Element) =>
      `${parentElement?.className} > ${localName}.${className}`;
    const isPainted = ({ backgroundImage, backgroundColor }: CSSStyleDeclaration) =>
      backgroundImage !== "none" || backgroundColor !== "rgba(0, 0, 0, 0)";
    const pieces = document.querySelectorAll<HTMLElement>("body :not(svg, svg *)");
    const faults = [...pieces].flatMap(piece => {
      const style = getComputedStyle(piece);
      const { width, height, right, bottom } = piece.getBoundingClientRect();
      if (width < little) return [];
      const { outlineStyle, borderTopLeftRadius: radius } = style;
      const isRound = Number.parseFloat(radius) >= (radius.endsWith("%") ? 50 : height / 2);
      if (outlineStyle !== "none" && isRound) return `${nameOf(piece)} is round in a square`;
      if (/absolute|fixed/.test(style.position)) return [];
      if (height < 1 && piece.closest("button, a") && isPainted(style))
        return `${nameOf(piece)} has no height`;
      const holder = piece.parentElement ?? document.body;
      const { overflow, display } = getComputedStyle(holder);
      if (overflow !== "visible" || !/grid|flex/.test(display)) return [];
      const room = holder.getBoundingClientRect();
      return right > room.right + little || bottom > room.bottom + little
        ? `${nameOf(piece)} runs out`
        : [];
    });
    return [...new Set(faults)];
  }, LITTLE);
