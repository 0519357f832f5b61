/**
 * The number of hunters on the rankings who have no record. Each is known by a place among them, so that any
 * page of a ranking is worked out at once.
 */
export const CROWD = 1_000_000;

const FIRST =
  "Ada Bruno Cora Dirk Edda Falk Gita Hank Ilse Jory Kaya Lars Mina Nico Olga Pim Quinn Rhea Sven Tilda Ugo Vera Wim Xenia Yann Zoe Arlo Bela Ciro Dora Egon Flor Gus Hedi Ivo Juno Kurt Lena Milo Nora".split(
    " ",
  );
const LAST =
  "Ash Birch Cole Dale Elm Frost Gray Hale Irwin Jett Kemp Lark Moss Nash Oakes Pike Quill Reed Stone Thorn Ulrich Vale West Yates Zeller Archer Baker Carver Dyer Ewart Fisher Glover Hooper Ingram Joiner Keeper Linden Mason Norris Osborn Porter Ranger Sawyer Tanner Usher Verger Warden Yeoman Zander Butcher".split(
    " ",
  );
/** The number of different names, after which they begin anew. */
const NUM_NAMES = FIRST.length * LAST.length;
/** The distance between the names of two neighbours in a ranking. */
const STRIDE = 1201;

const ID = /^wx_crowd(\d+)$/;

export const idAt = (place: number): string => `wx_crowd${place}`;

/** A hunter's place in the crowd, from 1 for the best. */
export function placeOf(id: string): number | undefined {
  const place = Number(ID.exec(id)?.[1]);
  return place >= 1 && place <= CROWD ? place : undefined;
}

/** The name of the hunter at a place. Some don't tell theirs. */
export function nameAt(place: number): string | undefined {
  const name = (place * STRIDE) % NUM_NAMES;
  return place % 97 === 0
    ? undefined
    : `${FIRST[name % FIRST.length]} ${LAST[Math.floor(name / FIRST.length)]}`;
}

/** The places of the first hunters whose names hold the term. */
export function findByName(term: string, count: number): number[] {
  const places = Array.from({ length: NUM_NAMES }, (_, index) => index + 1);
  const found = places.filter(place => `${nameAt(place)}`.toLowerCase().includes(term));
  return Array.from(
    { length: found.length > 0 ? count : 0 },
    (_, index) => (found[index % found.length] ?? 0) + NUM_NAMES * Math.floor(index / found.length),
  ).filter(place => place <= CROWD && nameAt(place) !== undefined);
}

/** The slope of the values: `best` for the first hunter, next to nothing for the last. */
const SLOPE = 1.04;
export const valueAt = (place: number, best: number): number => Math.floor(best / place ** SLOPE);

/** The number of hunters in the crowd with more than a value. */
export function countAbove(value: number, best: number): number {
  let place = Math.min(CROWD, Math.ceil((best / Math.max(value, 1)) ** (1 / SLOPE)) + 1);
  while (place > 0 && valueAt(place, best) <= value) place -= 1;
  return place;
}
