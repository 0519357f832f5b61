/**
 * The same facts as another server writes them: numbers as texts, yes and no as "1" and "0", lists by number.
 */
export const inOtherWords = <Facts extends object>(facts: Facts): Facts =>
  JSON.parse(JSON.stringify(facts), (_, value) => {
    if (Array.isArray(value)) return value.length > 0 ? { ...value } : value;
    if (typeof value === "object" && value) return Object.keys(value).length > 0 ? value : [];
    return typeof value === "number" || typeof value === "boolean" ? String(Number(value)) : value;
  });
