/** Short names that players give to Super Brie. */
const SUPER_BRIE = ["sb", "sb+", "superb", "superbrie"];

/**
 * The term to search for when this is typed. A keyboard's suggestion ends in a blank, which means no more
 * than a second one between two words.
 */
export function readSearchTerm(typed: string): string {
  const term = typed.trim().replace(/\s+/g, " ").toLowerCase();
  return SUPER_BRIE.includes(term) ? "super brie" : term;
}

/**
 * Whether the key has the term's words as unbroken runs, in the term's order. Both are in lower case.
 * Between two words stands at least one other character, and the one that breaks a run begins no
 * new one: "cat" is in "wildcat" but not in "ccat".
 */
export function matchesSearchTerm(key: string, term: string): boolean {
  let position = 0;
  let wordStart = 0;
  for (let index = 0; index < key.length && position < term.length; index += 1) {
    if (term[position] === " ") {
      position += 1;
      wordStart = position;
    } else if (key[index] === term[position]) position += 1;
    else position = wordStart;
  }
  return position === term.length;
}

/** Whether the text has every word of the term, in any order and case. */
export function hasEveryWord(text: string, term: string): boolean {
  const searched = text.toLowerCase();
  return term
    .toLowerCase()
    .split(" ")
    .every(word => searched.includes(word));
}
