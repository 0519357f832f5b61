/*
 * Checks the readers that turn data of uncertain shape into values of a known type. A bad value
 * doesn't throw in these cases but gives a fallback, such as 0, an empty text or an empty list.
 * Readers are built from one another: `list`, `byKey`, `optional` and others take a reader and
 * apply it to what they find.
 */
import { expect, test } from "vitest";
import {
  byKey,
  either,
  list,
  number,
  oneOf,
  optional,
  or,
  part,
  type Reader,
  record,
  text,
  yes,
} from "#utils/read";

/**
 * A plain object of readers describes a record, and can be given to `list`, `byKey` or `optional`
 * in place of a reader.
 */
const boat = { name: text, crew: number };

// A list drops null and takes an object by its values: { 1: 5, 4: 6 } reads as [5, 6]. `record`
// fills in missing fields and drops unknown ones, `part` leaves the missing ones out. An empty
// array passes for an empty record, which `optional` reads as undefined, though an optional list
// stays [].
test.each<[string, Reader<unknown>, [sent: unknown, read: unknown][]]>([
  [
    "number",
    number,
    [
      ["12", 12],
      ["-0.5", -0.5],
      ["", 0],
      ["12 mice", 0],
      [[3], 0],
      [null, 0],
    ],
  ],
  [
    "yes",
    yes,
    [
      [true, true],
      [1, true],
      ["1", true],
      ["0", false],
      [0, false],
      ["", false],
      [{}, false],
    ],
  ],
  [
    "text",
    text,
    [
      ["007", "007"],
      [7, "7"],
      [null, ""],
      [["a"], ""],
    ],
  ],
  [
    "oneOf",
    oneOf("day", "night"),
    [
      ["night", "night"],
      ["noon", undefined],
    ],
  ],
  [
    "or",
    or(oneOf("day", "night"), "day"),
    [
      ["night", "night"],
      ["noon", "day"],
    ],
  ],
  [
    "either",
    either(oneOf("Dawn"), number),
    [
      ["Dawn", "Dawn"],
      ["3", 3],
      ["Dusk", 0],
    ],
  ],
  [
    "list",
    list(number),
    [
      [
        ["1", null, 2],
        [1, 2],
      ],
      [{ 1: 5, 4: 6 }, [5, 6]],
      ["nodata", []],
      [null, []],
    ],
  ],
  [
    "list of lists",
    list(list(text)),
    [
      [
        [["a"], { 1: "b" }, []],
        [["a"], ["b"], []],
      ],
    ],
  ],
  [
    "list of records",
    list(boat),
    [
      [
        [[], { crew: 1 }, null, {}],
        [
          { name: "", crew: 0 },
          { name: "", crew: 1 },
          { name: "", crew: 0 },
        ],
      ],
    ],
  ],
  [
    "records by key",
    byKey(boat),
    [[{ dinghy: [], none: null }, { dinghy: { name: "", crew: 0 } }]],
  ],
  [
    "byKey",
    byKey(number),
    [
      [{ brie: "2", none: null }, { brie: 2 }],
      [[], {}],
      [null, {}],
    ],
  ],
  [
    "record",
    record(boat),
    [
      [
        { crew: "3", sails: 4 },
        { name: "", crew: 3 },
      ],
      [null, { name: "", crew: 0 }],
    ],
  ],
  [
    "part",
    part(boat),
    [
      [{ crew: "3", sails: 4 }, { crew: 3 }],
      [{ name: null }, { name: "" }],
      [null, {}],
    ],
  ],
  [
    "optional number",
    optional(number),
    [
      [0, 0],
      ["", undefined],
      [null, undefined],
    ],
  ],
  [
    "optional record",
    optional(boat),
    [
      [{ crew: 1 }, { name: "", crew: 1 }],
      [[], undefined],
      [{}, undefined],
    ],
  ],
  [
    "optional list",
    optional(list(text)),
    [
      [[], []],
      [null, undefined],
    ],
  ],
])("%s", (_name, read, cases) => {
  // The strict comparison tells a missing field from one that is undefined, which matters for
  // `part`.
  for (const [sent, expected] of cases) expect(read(sent)).toStrictEqual(expected);
});

test("a key is only data, whatever it is called", () => {
  // JSON.parse makes `__proto__` a field of the object itself. Copied by plain assignment, the
  // text would be lost to the setter of that name.
  const read = byKey(text)(JSON.parse('{ "__proto__": "x" }'));
  expect(Object.entries(read)).toEqual([["__proto__", "x"]]);
});
