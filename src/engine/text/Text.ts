import { Texture as DrawnTexture } from "pixi.js";
import { toCss } from "../display/colour";
import { PictureView } from "../display/PictureView";
import { registerControl } from "../layout/controls";
import { Stage } from "../stage/Stage";
import { timer } from "../time/Timer";
import { Component } from "../ui/Component";
import { chineseToArabic, chineseToArabicMap, regexTTCurrency, replaceCurrency } from "./currency";
import { cssFont, letteringOf, onFontsLoaded } from "./fonts";
import { type DrawnText, giveBackText, takeText } from "./TextPages";
import { breakLines, type Line } from "./typeset";

export type Align = "left" | "center" | "right";
export type Valign = "top" | "middle" | "bottom";

/** Letters take this share of the size below and above the line's middle. */
const LINE_HEIGHT = 1.2;
const BASE_LINE = 0.36;

interface Typeset {
  readonly lines: readonly Line[];
  readonly width: number;
  readonly height: number;
  readonly lineHeight: number;
}

/** Text in one style. */
export class Text extends Component {
  /** Looks up the text of a language code; set when the game is entered. */
  static getLangStr: ((code: number) => string | null | undefined) | null = null;
  /** Shows amounts in yuan as diamonds. */
  static isReplaceCurrencyTT = false;
  static langPacks: Readonly<Record<string, string>> | null = null;
  static readonly regexTTCurrency = regexTTCurrency;
  static readonly chineseToArabicMap = chineseToArabicMap;
  static readonly replaceCurrency = replaceCurrency;
  static readonly chineseToArabic = chineseToArabic;
  /** What texts look like that say nothing else. */
  static readonly defaults = { font: "SimHei", fontSize: 24, color: "#ffffff" };
  /** All texts on the stage, for a new sharpness or font. */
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
  private set: Typeset | null = null;
  private drawn: DrawnText | null = null;
  private _drawsText = true;

  constructor() {
    super();
    this.on("display", this, this.appear);
    this.on("undisplay", this, this.disappear);
  }

  /** @internal Draws all texts anew, for another sharpness or a font that has come. */
  static redrawAll(): void {
    for (const text of Text.shown) text.restyle();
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

  /** Sets a text with placeholders "{0}", "{1}" filled in. */
  lang(text: string, ...args: readonly unknown[]): void {
    let content = Text.langPacks?.[text] ?? text;
    if (Text.isReplaceCurrencyTT) content = replaceCurrency(content);
    for (const [i, arg] of args.entries()) content = content.replaceAll(`{${i}}`, `${arg}`);
    if (content === this._text) return;
    this._text = content;
    this.restyle();
  }

  get langCode(): number | string {
    return this._langCode;
  }

  set langCode(value: number | string) {
    this._langCode = Number.parseInt(`${value}`, 10) || 0;
    const text = this._langCode > 0 ? Text.getLangStr?.(this._langCode) : null;
    if (text) this.text = text;
  }

  get font(): string {
    return this._font;
  }

  set font(value: string) {
    this._font = value;
    this.restyle();
  }

  get fontSize(): number {
    return this._fontSize;
  }

  set fontSize(value: number) {
    this._fontSize = value;
    this.restyle();
  }

  get color(): string {
    return this._color;
  }

  set color(value: string) {
    if (this._color === value) return;
    this._color = value;
    this.redraw();
  }

  get bold(): boolean {
    return this._bold;
  }

  set bold(value: boolean) {
    this._bold = value;
    this.restyle();
  }

  get italic(): boolean {
    return this._italic;
  }

  set italic(value: boolean) {
    this._italic = value;
    this.restyle();
  }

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

  /** Room between two lines. */
  get leading(): number {
    return this._leading;
  }

  set leading(value: number) {
    this._leading = value;
    this.restyle();
  }

  get letterSpacing(): number {
    return this._letterSpacing;
  }

  set letterSpacing(value: number) {
    this._letterSpacing = value;
    this.restyle();
  }

  get wordWrap(): boolean {
    return this._wordWrap;
  }

  set wordWrap(value: boolean) {
    this._wordWrap = value;
    this.restyle();
  }

  get overflow(): "visible" | "hidden" | "scroll" {
    return this._overflow;
  }

  set overflow(value: "visible" | "hidden" | "scroll") {
    this._overflow = value;
    this.restyle();
  }

  get underline(): boolean {
    return this._underline;
  }

  set underline(value: boolean) {
    this._underline = value;
    this.redraw();
  }

  get underlineColor(): string {
    return this._underlineColor;
  }

  set underlineColor(value: string) {
    this._underlineColor = value;
    this.redraw();
  }

  /** The size of the lines as they are set, known right after every change. */
  get textWidth(): number {
    return this.typeset().width;
  }

  get textHeight(): number {
    return this.typeset().height;
  }

  get lines(): readonly string[] {
    return this.typeset().lines.map((line) => line.text);
  }

  protected override _createView(): PictureView {
    const view = new PictureView();
    view.roundPixels = true;
    return view;
  }

  protected override measureWidth(): number {
    return this.typeset().width;
  }

  protected override measureHeight(): number {
    return this.typeset().height;
  }

  protected override get hasOwnContent(): boolean {
    return this._text !== "";
  }

  protected override onResize(): void {
    if (this._wordWrap || this._overflow !== "visible") this.set = null;
    this.redraw();
  }

  protected override onDestroy(): void {
    this.disappear();
    super.onDestroy();
  }

  /** False while something else shows the letters, as a typing field does. */
  protected set drawsText(value: boolean) {
    this._drawsText = value;
    this.redraw();
  }

  private restyle(): void {
    this.set = null;
    this.redraw();
    if (Number.isNaN(this._width) || Number.isNaN(this._height)) this._resized();
  }

  private redraw(): void {
    if (Text.shown.has(this)) timer.callLater(this, this.draw);
  }

  private appear(): void {
    Text.shown.add(this);
    timer.callLater(this, this.draw);
  }

  private disappear(): void {
    Text.shown.delete(this);
    this.release();
  }

  private release(): void {
    if (!this.drawn) return;
    (this._view as PictureView).showDrawn(DrawnTexture.EMPTY, 0, 0, 0, 0);
    giveBackText(this.drawn);
    this.drawn = null;
  }

  private get css(): string {
    return cssFont(this._fontSize, this._bold, this._italic);
  }

  private typeset(): Typeset {
    if (this.set) return this.set;
    const room = this._wordWrap && !Number.isNaN(this._width) ? this._width : Number.POSITIVE_INFINITY;
    const lineHeight = Math.ceil(this._fontSize * LINE_HEIGHT);
    let lines = breakLines(this._text, this.css, room, this._letterSpacing);
    if (this._overflow !== "visible" && !Number.isNaN(this._height)) {
      lines = lines.slice(0, Math.max(1, Math.floor((this._height + this._leading) / (lineHeight + this._leading))));
    }
    const width = this._text === "" ? 0 : Math.ceil(Math.max(...lines.map((line) => line.width)));
    const height = this._text === "" ? 0 : lines.length * (lineHeight + this._leading) - this._leading;
    this.set = { lines, width, height, lineHeight };
    return this.set;
  }

  private draw(): void {
    if (!Text.shown.has(this) || !Stage.instance._renderer) return;
    const old = this.drawn;
    this.drawn = null;
    const view = this._view as PictureView;
    if (this._text.trim() === "" || !this._drawsText) {
      view.showDrawn(DrawnTexture.EMPTY, 0, 0, 0, 0);
    } else {
      const { width, height } = this.typeset();
      const ratio = Stage.instance.pixelRatio;
      const margin = Math.ceil(this.outline / 2 + this._fontSize * 0.12);
      const cut = this._overflow !== "visible" && !Number.isNaN(this._width);
      const wide = (cut ? Math.min(width, this._width) : width) + margin * 2;
      const high = height + margin * 2;
      this.drawn = takeText(this.drawingKey(ratio, wide), wide * ratio, high * ratio, (pen) => {
        pen.scale(ratio, ratio);
        pen.translate(margin, margin);
        this.drawLines(pen, wide - margin * 2);
      });
      const [x, y] = this.place(wide - margin * 2, height);
      const { texture } = this.drawn;
      view.showDrawn(texture, x - margin, y - margin, texture.frame.width / ratio, texture.frame.height / ratio);
    }
    if (old) giveBackText(old);
  }

  private get outline(): number {
    const lettering = letteringOf(this._font);
    return Math.max(this._stroke * 2, lettering ? lettering.lineWidth * this._fontSize : 0);
  }

  /** Where the block of lines stands in the text's own size. */
  private place(width: number, height: number): [x: number, y: number] {
    const acrossRoom = Number.isNaN(this._width) ? 0 : this._width - width;
    const downRoom = Number.isNaN(this._height) ? 0 : this._height - height;
    const across = { left: 0, center: 0.5, right: 1 }[this._align] * acrossRoom;
    const down = { top: 0, middle: 0.5, bottom: 1 }[this._valign] * downRoom;
    return [Math.round(across), Math.round(down)];
  }

  private drawingKey(ratio: number, width: number): string {
    const style = [this._font, this.css, this._color, this._stroke, this._strokeColor, this._align, this._leading];
    const more = [this._letterSpacing, this._underline, this._underlineColor, ratio, width];
    return [...style, ...more, ...this.typeset().lines.map((line) => line.text)].join("\n");
  }

  private drawLines(pen: CanvasRenderingContext2D, room: number): void {
    const { lines, lineHeight } = this.typeset();
    const lettering = letteringOf(this._font);
    pen.font = this.css;
    pen.textBaseline = "alphabetic";
    pen.lineJoin = "round";
    if (this._letterSpacing && "letterSpacing" in pen) pen.letterSpacing = `${this._letterSpacing}px`;
    for (const [i, line] of lines.entries()) {
      const x = { left: 0, center: 0.5, right: 1 }[this._align] * (room - line.width);
      const top = i * (lineHeight + this._leading);
      const base = top + lineHeight / 2 + this._fontSize * BASE_LINE;
      if (this.outline > 0) {
        pen.strokeStyle = lettering ? lettering.line : toCss(this._strokeColor);
        pen.lineWidth = this.outline;
        pen.strokeText(line.text, x, base);
      }
      pen.fillStyle = toCss(this._color);
      if (lettering) {
        const gradient = pen.createLinearGradient(0, base - this._fontSize * 0.85, 0, base + this._fontSize * 0.12);
        for (const [at, colour] of lettering.fill.entries()) {
          gradient.addColorStop(at / (lettering.fill.length - 1), colour);
        }
        pen.fillStyle = gradient;
      }
      pen.fillText(line.text, x, base);
      if (this._underline) {
        pen.fillStyle = toCss(this._underlineColor || this._color);
        pen.fillRect(x, base + this._fontSize * 0.12, line.width, Math.max(1, this._fontSize / 16));
      }
    }
  }
}

onFontsLoaded(() => Text.redrawAll());

registerControl("Text", Text);

declare module "../layout/layout" {
  interface Controls {
    Text: Text;
  }
}
