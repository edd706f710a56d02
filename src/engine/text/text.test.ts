/*
 * Checks the text classes from the outside: amounts and numerals, language codes and placeholders,
 * sizes and line breaking, and the events of the input. Rooms are given as the measured width of
 * sample letters rather than in pixels, so that the cases don't hang on one font.
 */
import { afterEach, describe, expect, it, vi } from "vitest";
import { replaceCurrency } from "./currency";
import { measure } from "./measure";
import { Text } from "./Text";
import { TextInput } from "./TextInput";
import { THING, typeset } from "./typeset";

// Both are static and so shared by all texts; left set, they would change the tests that follow.
afterEach(() => {
  Text.isReplaceCurrencyTT = false;
  Text.getLangStr = null;
});

// Only what stands right before "元" counts. In "6.5元" that is the 5, which becomes 50 behind the
// untouched "6."; in "<b>6</b>元" it is nothing, so just the word changes. In "12三元" the leading
// digits win and the numeral is dropped.
it.each([
  ["98元", "980钻"],
  ["1元礼包购买成功", "10钻礼包购买成功"],
  ["六元", "60钻"],
  ["0098元", "980钻"],
  ["12三元", "120钻"],
  ["消费元宝:", "消费钻宝:"],
  ["每次寻访获得10000元宝", "每次寻访获得100000钻宝"],
  ["6.5元", "6.50钻"],
  ["<b>6</b>元", "<b>6</b>钻"],
])("turns %s into %s", (input, output) => expect(replaceCurrency(input)).toBe(output));

it.each([
  ["九", 9],
  ["十", 10],
  ["十五", 15],
  ["一十五", 15],
  ["二十", 20],
  ["一百零五", 105],
  ["六百四十八", 648],
  ["一万二千", 12000],
])("reads %s as %i", (numeral, value) => expect(Text.chineseToArabic(numeral)).toBe(value));

describe("a text", () => {
  it("takes the text of its language code, and the last write wins", () => {
    const text = new Text();
    text.text = "设计";
    text.langCode = "12003";
    expect([text.text, text.langCode]).toEqual(["设计", 12003]);
    const asked = vi.fn((code: number) => (code === 12003 ? "译文" : ""));
    Text.getLangStr = asked;
    // Only 12004 is looked up, and its empty answer leaves the text alone; the other three never
    // reach the function.
    for (const code of [12004, 0, -3, "x"]) text.langCode = code;
    expect([text.text, asked.mock.calls]).toEqual(["设计", [[12004]]]);
    text.langCode = 12003;
    expect(text.text).toBe("译文");
  });

  it("rewrites amounts before it fills the placeholders, and takes what fills them as it is", () => {
    Text.isReplaceCurrencyTT = true;
    const text = new Text();
    // In the pattern no digit stands before "元", so it becomes "{0}钻" and then "6钻"; filled first,
    // it would end as "60钻". {2} has no value and stays.
    text.lang("{0}元，{1}对{2}", 6, "{0}$&");
    expect(text.text).toBe("6钻，{0}$&对{2}");
  });

  it("knows its size right after a write, wraps into its width and leaves out what doesn't fit", () => {
    const text = new Text();
    text.text = "一二三四五六七八九十";
    const [width, height] = [text.width, text.height];
    text.wordWrap = true;
    text.width = width / 2 + 1;
    expect([text.lines, text.textHeight]).toEqual([["一二三四五", "六七八九十"], height * 2]);
    text.overflow = "hidden";
    // Room for one and a half lines shows one, as a line is shown whole or not at all.
    text.height = height * 1.5;
    expect(text.lines).toEqual(["一二三四五"]);
    text.wordWrap = false;
    text.width = width / 2 - 1;
    expect(text.lines).toEqual(["一二三四"]);
  });
});

describe("lines", () => {
  const font = "20px sans-serif";
  const wide = (text: string): number => measure(text, font);
  const linesOf = (text: string, room: number): string[] =>
    typeset([{ text, font }], room).map((line) => line.parts.map((part) => part.text).join(""));

  // In the third case three letters fit, but "，" may not start a line, so the letter before it
  // moves down as well.
  it.each([
    ["words whole", "ab abcd", "ab ab", ["ab", "abcd"]],
    ["numbers whole", "共123,862.5万 12:30", "123,862.5", ["共", "123,862.5", "万 12:30"]],
    ["closing marks off the start", "字字字，字", "字字字", ["字字", "字，字"]],
    ["opening marks off the end", "字字《字》", "字字《", ["字字", "《字》"]],
    ["blank lines", "字\n\n字", "字字", ["字", "", "字"]],
  ])("keep %s", (_, text, room, lines) => expect(linesOf(text, wide(room))).toEqual(lines));

  it("break words only when no line could hold them", () => {
    expect(linesOf("aaaaaaaa", wide("aaa"))).toEqual(["aaa", "aaa", "aa"]);
  });

  it("hold things and runs of several fonts together", () => {
    const runs = [
      { text: "恭喜", font },
      { text: "玉", font: `bold ${font}` },
      { text: "，得", font },
      { text: THING, font, fixed: 30 },
    ];
    // The mark binds across runs too: "玉" would fit on the first line but goes down with the "，"
    // of the next run.
    const lines = typeset(runs, wide("恭喜玉") + 1);
    expect(lines.map((line) => line.parts.map((part) => part.run))).toEqual([[0], [1, 2], [3]]);
    expect(lines[2]?.width).toBe(30);
  });
});

it("tells of a player's writing only, not of the game's", () => {
  const input = new TextInput();
  const heard = vi.fn();
  input.on("input", null, heard);
  // Set from outside, the text doesn't pass through typed(), the one place that raises "input".
  input.text = "写";
  expect([input.text, heard.mock.calls.length]).toEqual(["写", 0]);
});
