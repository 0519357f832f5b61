import type { Page } from "playwright-core";

/**
 * The names in which a space is missing when they are read out. A browser leaves it out where it stands alone
 * between two values of a template.
 */
export async function findGlued(page: Page): Promise<string[]> {
  const session = await page.context().newCDPSession(page);
  const { nodes } = await session.send("Accessibility.getFullAXTree");
  await session.detach();
  const names = nodes.map(({ name }) => String(name?.value ?? ""));
  return page.locator("h1, h2, h3, a, button").evaluateAll((elements, names) => {
    const tidy = (text: string) => text.trim().replace(/\s+/g, " ");
    const join = (text: string) => text.replace(/\s/g, "");
    /** The length of each text by its letters; of two texts that differ only in their spaces, the shorter one's. */
    const lengths = new Map<string, number>();
    for (const { textContent } of elements) {
      const letters = join(textContent);
      const { length } = tidy(textContent);
      lengths.set(letters, Math.min(length, lengths.get(letters) ?? length));
    }
    return names
      .filter(name => tidy(name).length < (lengths.get(join(name)) ?? 0))
      .map(name => `is read out as "${name}"`);
  }, names);
}
