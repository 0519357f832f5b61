/**
 * Runs once, as soon as the end of a list is in sight or less than half a screen away.
 * Returns the function that ends the waiting.
 */
export function whenNear(
  end: HTMLElement,
  run: () => void,
  root: Element | null = end.closest(".scroller"),
): () => void {
  const observer = new IntersectionObserver(
    entries => {
      if (!entries.some(entry => entry.isIntersecting)) return;
      observer.disconnect();
      run();
    },
    { root, rootMargin: "50% 0%" },
  );
  observer.observe(end);
  return () => observer.disconnect();
}
