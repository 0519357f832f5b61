/**
 * Builds the drawer and its entries from plain DOM elements. The list exists from the moment the
 * module loads, so note can add entries before showPanel has put the drawer on the page, and they
 * appear with it.
 */
const list = document.createElement("ol");

/**
 * A drawer at the page's left edge: everything that the phone was told, newest first, and buttons for what a
 * person would do.
 */
export function showPanel(buttons: Record<string, () => void>): void {
  const host = document.createElement("div");
  const drawer = document.createElement("details");
  const handle = document.createElement("summary");
  const style = document.createElement("style");
  handle.textContent = "Phone";
  style.textContent = `
    details { position: fixed; z-index: 9999; top: 40%; left: 0; max-width: 300px; max-height: 50vh;
      overflow: auto; padding: 4px; border-radius: 0 8px 8px 0; background: #222d; color: #fff;
      font: 13px/1.4 system-ui; overflow-wrap: anywhere; }
    details:not([open]) { writing-mode: vertical-rl; padding: 8px 1px; font-size: 10px; opacity: .6; }
    ol { margin: 8px 0; padding: 0; list-style: none; }
    li { padding: 4px 0; border-top: 1px solid #666; }
    button { margin: 2px 4px 2px 0; }`;
  // The list itself is moved into the drawer, not copied, so later notes show up without further
  // work.
  drawer.append(handle, ...makeButtons(buttons), list);
  // The shadow root keeps these bare element selectors from styling the page, and the page's
  // selectors from reaching the drawer.
  host.attachShadow({ mode: "open" }).append(style, drawer);
  document.documentElement.append(host);
}

/** Adds an entry. Returns the function that removes it. */
export function note(text: string, buttons: Record<string, () => void> = {}): () => void {
  const entry = document.createElement("li");
  // The text is appended as a string and becomes a text node, so markup in it is shown, not
  // parsed.
  entry.append(text, document.createElement("br"), ...makeButtons(buttons));
  list.prepend(entry);
  return () => entry.remove();
}

function makeButtons(buttons: Record<string, () => void>): HTMLButtonElement[] {
  return Object.entries(buttons).map(([label, run]) => {
    const button = document.createElement("button");
    button.textContent = label;
    button.onclick = run;
    return button;
  });
}
