import { afterEach, describe, expect, it } from "vitest";
import { replaceCurrency } from "./currency";
import { Text } from "./Text";
import { breakLines } from "./typeset";

afterEach(() => {
  Text.isReplaceCurrencyTT = false;
  Text.getLangStr = null;
});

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
  ["十", 10],
  ["十五", 15],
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
    Text.getLangStr = (code) => (code === 12003 ? "译文" : "");
    text.langCode = 12004;
    expect(text.text).toBe("设计");
    text.langCode = 12003;
    expect(text.text).toBe("译文");
  });

  it("rewrites amounts before it fills the placeholders", () => {
    Text.isReplaceCurrencyTT = true;
    const text = new Text();
    text.lang("{0}元", 6);
    expect(text.text).toBe("6钻");
  });

  it("knows its size right after a write and wraps into its width", () => {
    const text = new Text();
    text.text = "一二三四五六七八九十";
    const [width, height] = [text.width, text.height];
    text.wordWrap = true;
    text.width = width / 2 + 1;
    expect([text.lines.length, text.textHeight]).toEqual([2, height * 2]);
  });
});

it("keeps words whole and closing marks off the start of a line", () => {
  const font = "20px sans-serif";
  const room = breakLines("ab ab", font, Number.POSITIVE_INFINITY)[0]?.width ?? 0;
  expect(breakLines("ab abcd", font, room).map((line) => line.text)).toEqual(["ab ", "abcd"]);
  const three = breakLines("字字字", font, Number.POSITIVE_INFINITY)[0]?.width ?? 0;
  expect(breakLines("字字字，字", font, three).map((line) => line.text)).toEqual(["字字", "字，字"]);
});
