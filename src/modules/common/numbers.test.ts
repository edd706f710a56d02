/*
 * Pins the exact text that the number writers give, with inputs on both sides of the limits where
 * the unit changes, such as 99,999 and 100,000. One table pairs a function with its inputs and
 * expected texts, and a single test body runs through them.
 */
import { expect, test } from "vitest";
import {
  bigNumToString,
  bigNumToStringItemCount,
  bigNumToStringShenjia,
  numToUpperCase,
  pownerNumToString,
} from "./numbers";

test.each([
  [
    pownerNumToString,
    [
      [99999, "99999"],
      [123456, "12.35万"],
      [99_999_999, "10000.00万"],
      [10 ** 12, "1.0000古戈尔"],
    ],
  ],
  [
    bigNumToString,
    [
      [0, "0"],
      [99_999, "99999"],
      [100_000, "10万"],
      [999_999, "99万"],
      [10 ** 8, "10000万"],
      [10 ** 8 + 1, "1亿"],
      [10 ** 11, "1千亿"],
    ],
  ],
  [
    bigNumToStringShenjia,
    [
      [9999, "9999"],
      [15_000, "1.5万"],
      [20_000, "2万"],
      [11_000, "1.1万"],
    ],
  ],
  [
    bigNumToStringItemCount,
    [
      [999, "999"],
      [1500, "1.5千"],
      [9999, "9.9千"],
      [123_456, "12.34万"],
    ],
  ],
  [
    numToUpperCase,
    [
      [0, ""],
      [7, "七"],
      [10, "十"],
      [15, "十五"],
      [20, "二十"],
      [21, "二十一"],
      [105, "一百零五"],
      [110, "一百一十"],
      [10_010, "一万零一十"],
      [-1, "超出范围"],
      [10 ** 9, "超出范围"],
    ],
  ],
] as [(value: number) => string, [number, string][]][])("%o", (write, cases) => {
  // Cases of one writer share a test, so the first mismatch hides the ones after it.
  for (const [value, text] of cases) expect(write(value)).toBe(text);
});

test("decimals are written out when they are asked for", () => {
  expect(bigNumToString(123_456, true)).toBe("12.3万");
  // Even a number too small for a unit gets the fixed places: 500 becomes 500.0.
  expect(bigNumToString(500, true, 1)).toBe("500.0");
});
