/*
 * Tests HTML blocks from markup to laid-out children, together with the escaping, link, colour and
 * currency rules they rely on. Most tests build a block with `block` and read back its texts, its
 * plain text or its measured size. Sizes are compared with other measured blocks instead of fixed
 * pixels, so they do not depend on the font at hand.
 */
import { TextureSource } from "pixi.js";
import { afterEach, describe, expect, it, vi } from "vitest";
import { Loader } from "../loader/Loader";
import { LoaderManager, loader, setLoader } from "../loader/LoaderManager";
import { Platform } from "../platform/Platform";
import { Bitmap } from "../resource/Bitmap";
import { Texture } from "../resource/Texture";
import { Stage } from "../stage/Stage";
import { Text } from "../text/Text";
import { CSSStyle } from "./CSSStyle";
import { escapeHtml } from "./escapeHtml";
import { HTMLDivElement } from "./HTMLDivElement";

const textsOf = (block: HTMLDivElement): [string, string][] =>
  Array.from({ length: block.numChildren }, (_, i) => block.getChildAt(i))
    .filter((child): child is Text => child instanceof Text)
    .map((child) => [child.text, child.color]);

/**
 * The width is set while the block is still empty, so the lines are laid out at that width from
 * the start.
 */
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
  // Covers blanks around the colon, an attribute without quotes, an unknown tag, a "<" followed by
  // a blank and a tag that never ends. The last two stay in one piece with the text before them.
  const html = `获得<span style='color : #ff0000'>宝剑</span> x1<blink>!</blink><font color=#00FF00>好</font> 1 < 2 <b`;
  expect(textsOf(block(html))).toEqual([
    ["获得", "#ffffff"],
    ["宝剑", "#ff0000"],
    [" x1", "#ffffff"],
    ["!", "#ffffff"],
    ["好", "#00FF00"],
    [" 1 < 2 <b", "#ffffff"],
  ]);
});

// Closing tags that close nothing vanish, while a tag with an open quote stays as text. Decimal
// 23383 and hexadecimal 5b57 are the same letter; 99999999 lies above the highest code point,
// 0x10ffff, and stays as written.
it.each([
  ["", ""],
  ["</span></p>字<br", "字<br"],
  ["<span style='color:#f00>字</span>", "<span style='color:#f00>字"],
  ["<a href=><span style=':;color'>字", "字"],
  ["&lt;b&gt;&nbsp;&#23383;&#x5b57;&nobody;&#99999999;", "<b>\u00a0字字&nobody;&#99999999;"],
])("reads the broken markup %j", (html, text) => expect(block(html).plainText).toBe(text));

it("knows its height at once, replaces its content and wraps across pieces", () => {
  const made = block("一行");
  const line = made.contextHeight;
  made.innerHTML = `一<br/>二<p>三</p>\n  四<br>`;
  // The break, the start of the paragraph and its end part four lines. The line feed with its
  // blanks adds none, and neither does the break at the very end.
  expect([made.contextHeight, textsOf(made).length]).toEqual([line * 4, 4]);
  const wide = block("墓墓墓墓").contextWidth;
  // Five letters in two pieces meet room for four, so the wrap has to carry on across the change
  // of colour.
  const wrapped = block("墓墓墓<font color='#00ff00'>墓墓</font>", wide + 1);
  expect(wrapped.contextHeight).toBe(line * 2);
  expect(wrapped.contextWidth).toBeLessThanOrEqual(wide + 1);
  wrapped.style.wordWrap = false;
  // Reading the height sets the lines at once; the test need not wait for the delayed call.
  expect([wrapped.contextHeight, wrapped.contextWidth > wide]).toEqual([line, true]);
});

it("makes room for a picture that comes late, and gives it back with the old content", () => {
  let come = (_: unknown): void => {};
  class Waiting extends LoaderManager {
    override load(_: unknown, done: (result: unknown) => void): void {
      come = done;
    }
  }
  const manager = loader;
  // The load starts while the block is being built, so the waiting loader is needed only for that
  // one line.
  setLoader(new Waiting());
  const made = block(`字<img src="icon/a.png"/>字`);
  setLoader(manager);
  const [width, height] = [made.contextWidth, made.contextHeight];
  const image = made.getChildAt(1);
  come(new Texture(new Bitmap(new TextureSource({ width: 40, height: 60 }))));
  // Until now the picture counted as 0 wide, so the line grows by its full 40; its height grows
  // only if 60 exceeds that of the letters.
  expect([made.contextWidth, made.contextHeight]).toEqual([width + 40, Math.max(height, 60)]);
  // Setting the lines anew replaces the texts but keeps the picture's node, so its address is
  // still held just once.
  expect([made.getChildAt(1) === image, Loader.cacheSet.get("icon/a.png")]).toEqual([true, 1]);
  made.innerHTML = "";
  expect([made.numChildren, image?.destroyed, Loader.cacheSet.get("icon/a.png")]).toEqual([0, true, undefined]);
});

it("tells which link was tapped", () => {
  const made = block(`<a href="80000#5">前往</a>`);
  Stage.instance.addChild(made);
  const tapped = vi.fn();
  made.on("linkTap", null, tapped);
  // The block lies at the stage's origin with its text at the top left, so this point falls on the
  // link. Down and up at one place make a tap.
  Stage.instance.pointers.down(5, 5);
  Stage.instance.pointers.up(5, 5);
  expect(tapped).toHaveBeenCalledWith("80000#5");
  made.destroy();
});

describe("text from other players", () => {
  it("shows as it was typed once it is escaped, and loads no foreign pictures", () => {
    const name = `<a href="x">'霁&月"</a>`;
    expect(block(escapeHtml(name)).plainText).toBe(name);
    // No children means that no picture element was made, and so nothing was asked of the loader.
    expect(block(`<img src="https://evil.example/x.png"/><img src="//evil/x.png"/>`).numChildren).toBe(0);
  });
});

describe("colour declarations", () => {
  // Half alpha is 127.5, floored to 0x7f; plain rgb gets 0xff. The name must be in small letters,
  // and the count of numbers must fit it: three for rgb, four for rgba.
  it.each([
    ["rgb(13,121,255)", 0xff0d79ff],
    ["rgba(255, 0, 0, 0.5)", 0x7fff0000],
    ["RGB(1,2,3)", Number.NaN],
    ["rgba(1,2,3)", Number.NaN],
    ["rgb(1,2,3,4)", Number.NaN],
  ])("%s is %d", (text, number) => expect(CSSStyle.getColNum(text)).toBe(number));

  it("become numbers in the app shell only", () => {
    // A function, so that the text is read again after the platform flag changes. The last piece
    // has no name and is dropped.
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
  // The amount comes out tenfold, 98 as 980, with the unit changed. The flag is read when the
  // content is set, so it has to be on before the block is built.
  expect(block("充值98元").plainText).toBe("充值980钻");
});
