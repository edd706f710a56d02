import { afterEach, describe, expect, it, vi } from "vitest";
import { Platform } from "../platform/Platform";
import { Stage } from "../stage/Stage";
import { Text } from "../text/Text";
import { CSSStyle } from "./CSSStyle";
import { escapeHtml } from "./escapeHtml";
import { HTMLDivElement } from "./HTMLDivElement";

const textsOf = (block: HTMLDivElement): [string, string][] =>
  Array.from({ length: block.numChildren }, (_, i) => block.getChildAt(i))
    .filter((child): child is Text => child instanceof Text)
    .map((child) => [child.text, child.color]);

const block = (html: string, width = 600): HTMLDivElement => {
  const made = new HTMLDivElement();
  made.width = width;
  made.innerHTML = html;
  return made;
};

afterEach(() => {
  Platform.isApp = false;
  Text.isReplaceCurrencyTT = false;
});

it("colours pieces, keeps unknown tags' content and takes what is no tag for text", () => {
  expect(textsOf(block(`获得<span style='color:#ff0000'>宝剑</span> x1<blink>!</blink> 1 < 2 <b`))).toEqual([
    ["获得", "#ffffff"],
    ["宝剑", "#ff0000"],
    [" x1", "#ffffff"],
    ["!", "#ffffff"],
    [" 1 ", "#ffffff"],
    ["< 2 ", "#ffffff"],
    ["<b", "#ffffff"],
  ]);
});

it("knows its height at once, replaces its content and wraps across pieces", () => {
  const made = block("一行");
  const line = made.contextHeight;
  made.innerHTML = `一<br/>二<p>三</p>四`;
  expect([made.contextHeight, textsOf(made).length]).toEqual([line * 4, 4]);
  const wide = block("墓墓墓墓").contextWidth;
  const wrapped = block("墓墓墓<font color='#00ff00'>墓墓</font>", wide + 1);
  expect(wrapped.contextHeight).toBe(line * 2);
  expect(wrapped.contextWidth).toBeLessThanOrEqual(wide + 1);
});

it("tells which link was tapped", () => {
  const made = block(`<a href="80000#5">前往</a>`);
  Stage.instance.addChild(made);
  const tapped = vi.fn();
  made.on("linkTap", null, tapped);
  Stage.instance.pointers.down(5, 5);
  Stage.instance.pointers.up(5, 5);
  expect(tapped).toHaveBeenCalledWith("80000#5");
  made.destroy();
});

describe("text from other players", () => {
  it("shows as it was typed once it is escaped, and loads no foreign pictures", () => {
    const name = `<a href="x">'霁&月"</a>`;
    expect(block(escapeHtml(name)).plainText).toBe(name);
    expect(block(`<img src="https://evil.example/x.png"/><img src="//evil/x.png"/>`).numChildren).toBe(0);
  });
});

describe("colour declarations", () => {
  it.each([
    ["rgb(13,121,255)", 0xff0d79ff],
    ["rgba(255, 0, 0, 0.5)", 0x7fff0000],
    ["RGB(1,2,3)", Number.NaN],
    ["rgba(1,2,3)", Number.NaN],
    ["rgb(1,2,3,4)", Number.NaN],
  ])("%s is %d", (text, number) => expect(CSSStyle.getColNum(text)).toBe(number));

  it("become numbers in the app shell only", () => {
    const read = () => CSSStyle.parseOneCSS("color : rgb(13,121,255); font-size:20px; :x", ";");
    expect(read()).toEqual([
      ["color", "rgb(13,121,255)"],
      ["font-size", 20],
    ]);
    Platform.isApp = true;
    expect(read()[0]).toEqual(["color", 0xff0d79ff]);
  });
});

it("rewrites amounts in its markup", () => {
  Text.isReplaceCurrencyTT = true;
  expect(block("充值98元").plainText).toBe("充值980钻");
});
