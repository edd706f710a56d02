import { Texture as DrawnTexture } from "pixi.js";
import { type ColourValue, toCss } from "../display/colour";
import { NOTICE_DISPLAY } from "../display/Node";
import { PictureView } from "../display/PictureView";
import { registerControl } from "../layout/controls";
import { Stage } from "../stage/Stage";
import { timer } from "../time/Timer";
import { Component } from "../ui/Component";
import { chineseToArabic, chineseToArabicMap, regexTTCurrency, replaceCurrency } from "./currency";
import { fontVersion, onFontsLoaded } from "./fonts";
import { measure } from "./measure";
import { fontOf, type LetterStyle, marginOf, type PaintedLine, paintText } from "./paintText";
import { type DrawnText, giveBackText, takeText } from "./TextPages";
import { typeset } from "./typeset";

export type Align = "left" | "center" | "right";
export type Valign = "top" | "middle" | "bottom";

/** Which share of the free room stands before the text. */
export const shareBefore = { left: 0, center: 0.5, right: 1, top: 0, middle: 0.5, bottom: 1 } as const;

/** The height of a line and the way from its middle down to the foot of its letters, as shares of the size. */
export const LINE_HEIGHT = 1.2;
export const BASE_LINE = 0.36;

/** Every GPU takes pictures with sides of this length. */
const MOST_PIXELS = 4000;

/** A text set into lines. */
interface Setting {
  readonly lines: readonly { readonly text: string; readonly width: number }[];
  readonly width: number;
  readonly height: number;
  /** The fonts that it was measured with. */
  readonly fonts: number;
}

/** Text in one style. It is set into lines when somebody asks for its size, and drawn only while it is on the stage. */
export class Text extends Component implements LetterStyle {
  /** Looks up the text of a language code; set when the game is entered. */
  static getLangStr: ((code: number) => string | null | undefined) | null = null;
  /** Shows amounts in yuan as diamonds. */
  static isReplaceCurrencyTT = false;
  static langPacks: Readonly<Record<string, string>> | null = null;
  static readonly regexTTCurrency = regexTTCurrency;
  static readonly chineseToArabicMap = chineseToArabicMap;
  static readonly replaceCurrency = replaceCurrency;
  static readonly chineseToArabic = chineseToArabic;

  /** What a text looks like until it is told otherwise. */
  static readonly defaults = { font: "SimHei", fontSize: 24, color: "#ffffff" };

  private static readonly shown = new Set<Text>();

  private _text = "";
  private _langCode = 0;
  private _font = Text.defaults.font;
  private _fontSize = Text.defaults.fontSize;
  private _color = Text.defaults.color;
  private _bold = false;
  private _italic = false;
  private _align: Align = "left";
  private _valign: Valign = "top";
  private _stroke = 0;
  private _strokeColor = "#000000";
  private _leading = 0;
  private _letterSpacing = 0;
  private _wordWrap = false;
  private _overflow: "visible" | "hidden" | "scroll" = "visible";
  private _underline = false;
  private _underlineColor = "";
  private setting: Setting | null = null;
  private drawn: DrawnText | null = null;

  constructor() {
    super();
    this._bits |= NOTICE_DISPLAY;
  }

  /** @internal Sets all texts on the stage anew for a font that has come. */
  static resetAll(): void {
    for (const text of Text.shown) text.lettersChanged();
  }

  /** @internal Draws them anew for another sharpness. */
  static redrawAll(): void {
    for (const text of Text.shown) text.redraw();
  }

  get text(): string {
    return this._text;
  }

  set text(value: string) {
    const text = value === null || value === undefined ? "" : `${value}`;
    if (text === this._text) return;
    this.lang(text);
    this.event("change");
  }

  /** Sets a text with its placeholders "{0}", "{1}" filled in. */
  lang(text: string, ...args: readonly unknown[]): void {
    let content = Text.langPacks?.[text] ?? text;
    if (Text.isReplaceCurrencyTT) content = replaceCurrency(content);
    if (args.length > 0) content = content.replace(/\{(\d+)\}/g, (hole, i) => (i in args ? `${args[i]}` : hole));
    if (content === this._text) return;
    this._text = content;
    this.lettersChanged();
  }

  get langCode(): number | string {
    return this._langCode;
  }

  set langCode(value: number | string) {
    this._langCode = Number.parseInt(`${value}`, 10) || 0;
    const text = this._langCode > 0 ? Text.getLangStr?.(this._langCode) : null;
    if (text) this.text = text;
  }

  // ---- letters

  /** "font_title" and "font_fail" are letters cast in metal; every other name means the game's own font. */
  get font(): string {
    return this._font;
  }

  set font(value: string) {
    if (this._font === value) return;
    this._font = value;
    this.lettersChanged();
  }

  get fontSize(): number {
    return this._fontSize;
  }

  set fontSize(value: number) {
    if (this._fontSize === value) return;
    this._fontSize = value;
    this.lettersChanged();
  }

  get color(): string {
    return this._color;
  }

  set color(value: ColourValue) {
    const color = typeof value === "number" ? toCss(value) : value;
    if (this._color === color) return;
    this._color = color;
    this.redraw();
  }

  get bold(): boolean {
    return this._bold;
  }

  set bold(value: boolean) {
    if (this._bold === value) return;
    this._bold = value;
    this.lettersChanged();
  }

  get italic(): boolean {
    return this._italic;
  }

  set italic(value: boolean) {
    if (this._italic === value) return;
    this._italic = value;
    this.lettersChanged();
  }

  get letterSpacing(): number {
    return this._letterSpacing;
  }

  set letterSpacing(value: number) {
    if (this._letterSpacing === value) return;
    this._letterSpacing = value;
    this.lettersChanged();
  }

  /** Width of the outline around the letters. */
  get stroke(): number {
    return this._stroke;
  }

  set stroke(value: number) {
    this._stroke = value;
    this.redraw();
  }

  get strokeColor(): string {
    return this._strokeColor;
  }

  set strokeColor(value: string) {
    this._strokeColor = value;
    this.redraw();
  }

  get underline(): boolean {
    return this._underline;
  }

  set underline(value: boolean) {
    this._underline = value;
    this.redraw();
  }

  /** Empty: as the letters. */
  get underlineColor(): string {
    return this._underlineColor;
  }

  set underlineColor(value: string) {
    this._underlineColor = value;
    this.redraw();
  }

  // ---- lines

  get align(): Align {
    return this._align;
  }

  set align(value: Align) {
    this._align = value;
    this.redraw();
  }

  get valign(): Valign {
    return this._valign;
  }

  set valign(value: Valign) {
    this._valign = value;
    this.redraw();
  }

  /** Room between two lines. */
  get leading(): number {
    return this._leading;
  }

  set leading(value: number) {
    if (this._leading === value) return;
    this._leading = value;
    this.lettersChanged();
  }

  /** Breaks lines at the width. */
  get wordWrap(): boolean {
    return this._wordWrap;
  }

  set wordWrap(value: boolean) {
    if (this._wordWrap === value) return;
    this._wordWrap = value;
    this.lettersChanged();
  }

  /** Other than "visible" it leaves out lines and letters that don't fit into the size. */
  get overflow(): "visible" | "hidden" | "scroll" {
    return this._overflow;
  }

  set overflow(value: "visible" | "hidden" | "scroll") {
    if (this._overflow === value) return;
    this._overflow = value;
    this.lettersChanged();
  }

  /** The size of the lines, known right after every change. */
  get textWidth(): number {
    return this.setLines().width;
  }

  get textHeight(): number {
    return this.setLines().height;
  }

  /** What stands on each line. */
  get lines(): readonly string[] {
    return this.setLines().lines.map((line) => line.text);
  }

  /** What stands in place of the text, as in a field for passwords. */
  protected get shownText(): string {
    return this._text;
  }

  /** Where the letters are drawn. */
  protected get picture(): PictureView {
    return this._view as PictureView;
  }

  /** What is shown has changed, and with it the size. */
  protected lettersChanged(): void {
    this.setting = null;
    this.redraw();
    if (Number.isNaN(this._width) || Number.isNaN(this._height)) this._resized();
  }

  override _setDisplay(display: boolean): void {
    if (display) {
      watchStage();
      Text.shown.add(this);
      this.redraw();
    } else {
      Text.shown.delete(this);
      this.release();
    }
    super._setDisplay(display);
  }

  protected override _createView(): PictureView {
    const view = new PictureView();
    view.roundPixels = true;
    return view;
  }

  protected override measureWidth(): number {
    return this.setLines().width;
  }

  protected override measureHeight(): number {
    return this.setLines().height;
  }

  protected override get hasOwnContent(): boolean {
    return this._text !== "";
  }

  protected override onResize(): void {
    if (this._wordWrap || this._overflow !== "visible") this.setting = null;
    this.redraw();
  }

  private get css(): string {
    return fontOf(this);
  }

  private get lineHeight(): number {
    return Math.ceil(this._fontSize * LINE_HEIGHT);
  }

  private setLines(): Setting {
    if (this.setting?.fonts === fontVersion) return this.setting;
    const text = this.shownText;
    const room = this._wordWrap && !Number.isNaN(this._width) ? this._width : Number.POSITIVE_INFINITY;
    const run = { text: text.replace(/\r\n?/g, "\n"), font: this.css, letterSpacing: this._letterSpacing };
    const all = typeset([run], room).map(({ parts, width }) => ({ text: parts[0]?.text ?? "", width }));
    const lines = this._overflow === "visible" ? all : this.fitting(all);
    const width = Math.ceil(lines.reduce((widest, line) => Math.max(widest, line.width), 0));
    const height = text === "" ? 0 : lines.length * (this.lineHeight + this._leading) - this._leading;
    this.setting = { lines, width, height, fonts: fontVersion };
    return this.setting;
  }

  /** Only whole lines and whole letters; the first line stays in any case. */
  private fitting(lines: Setting["lines"]): Setting["lines"] {
    const most = Math.floor((this._height + this._leading) / (this.lineHeight + this._leading));
    const shown = Number.isNaN(most) ? lines : lines.slice(0, Math.max(1, most));
    if (Number.isNaN(this._width)) return shown;
    return shown.map((line) => {
      let { text, width } = line;
      while (text && width > this._width) {
        text = [...text].slice(0, -1).join("");
        width = measure(text, this.css, this._letterSpacing) - this._letterSpacing;
      }
      return { text, width };
    });
  }

  // ---- drawing

  private redraw(): void {
    if (Text.shown.has(this)) timer.callLater(this, this.draw);
  }

  private release(): void {
    if (!this.drawn) return;
    this.picture.showDrawn(DrawnTexture.EMPTY, 0, 0, 0, 0);
    giveBackText(this.drawn);
    this.drawn = null;
  }

  private draw(): void {
    if (!Text.shown.has(this) || !Stage.instance._renderer) return;
    if (this.shownText.trim() === "") {
      this.release();
      return;
    }
    const { lines, width, height } = this.setLines();
    const margin = marginOf(this);
    // A text as long as a book is less sharp rather than too large for the GPU.
    const ratio = Math.min(Stage.instance.pixelRatio, MOST_PIXELS / (Math.max(width, height) + margin * 2));
    const wide = Math.ceil((width + margin * 2) * ratio);
    const high = Math.ceil((height + margin * 2) * ratio);
    const old = this.drawn;
    this.drawn = takeText(this.drawingKey(ratio), wide, high, (pen) => {
      const placed = lines.map((line, i): PaintedLine => {
        const middle = i * (this.lineHeight + this._leading) + this.lineHeight / 2;
        const x = margin + shareBefore[this._align] * (width - line.width);
        return { ...line, x, baseLine: margin + middle + this._fontSize * BASE_LINE };
      });
      paintText(pen, placed, this, ratio);
    });
    const x = Number.isNaN(this._width) ? 0 : shareBefore[this._align] * (this._width - width);
    const y = Number.isNaN(this._height) ? 0 : shareBefore[this._valign] * (this._height - height);
    const onPixel = (at: number): number => Math.round((at - margin) * ratio) / ratio;
    this.picture.showDrawn(this.drawn.texture, onPixel(x), onPixel(y), wide / ratio, high / ratio);
    if (old) giveBackText(old);
  }

  /** Equal for texts that look the same. */
  private drawingKey(ratio: number): string {
    const { lines } = this.setLines();
    const letters = `${fontVersion} ${ratio} ${this._font} ${this.css} ${this._letterSpacing} ${this._color}`;
    const around = this._stroke > 0 ? `${this._stroke} ${this._strokeColor}` : "";
    const below = this._underline ? `_${this._underlineColor}` : "";
    const block = lines.length > 1 ? `${this._align} ${this._leading}` : "";
    return [letters, around, below, block, ...lines.map((line) => line.text)].join("\n");
  }
}

let isWatching = false;

/** A screen of another size shows texts with another sharpness. */
function watchStage(): void {
  if (isWatching) return;
  isWatching = true;
  let ratio = Stage.instance.pixelRatio;
  Stage.instance.on("resize", null, () => {
    if (ratio === Stage.instance.pixelRatio) return;
    ratio = Stage.instance.pixelRatio;
    Text.redrawAll();
  });
}

onFontsLoaded(() => Text.resetAll());

registerControl("Text", Text);

declare module "../layout/layout" {
  interface Controls {
    Text: Text;
  }
}
