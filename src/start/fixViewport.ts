/** Android 12 with some versions of its web view lays the page out too wide unless it is told the width. */
export function fixViewport(): void {
  const isAffected =
    /Android 12/.test(navigator.userAgent) && /Chrome\/(99|100|101)/.test(navigator.userAgent);
  if (!isAffected || !screen.width) return;
  document
    .querySelector("meta[name=viewport]")
    ?.setAttribute("content", `user-scalable=no, width=${screen.width}`);
}
