/** Presses the return key in a field as a browser does: it taps the button that sends the form. */
export function pressEnter(): void {
  const { activeElement } = document;
  if (activeElement instanceof HTMLInputElement)
    activeElement.form?.querySelector<HTMLElement>("[type=submit]")?.click();
}

/** Fills in the fields of these names, as a player types. */
export function fill(element: HTMLElement, fields: Record<string, string>): void {
  for (const [name, value] of Object.entries(fields)) {
    const input = element.querySelector<HTMLInputElement>(`[name=${name}]`);
    if (!input) throw new Error(`There is no field "${name}"`);
    input.value = value;
    input.dispatchEvent(new Event("input", { bubbles: true }));
  }
}
