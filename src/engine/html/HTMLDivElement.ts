import type { ColourValue } from "../display/colour";
import { NOTICE_DISPLAY } from "../display/Node";
import type { Sprite } from "../display/Sprite";
import { registerControl } from "../layout/controls";
import { replaceCurrency } from "../text/currency";
import { fontVersion, onFontsLoaded } from "../text/fonts";
import { fontOf } from "../text/paintText";
import { type Align, BASE_LINE, LINE_HEIGHT, shareBefore, Text, type Valign } from "../text/Text";
import { type Line, type Run, THING, typeset } from "../text/typeset";
import { timer } from "../time/Timer";
import { Component } from "../ui/Component";
import { HTMLImageElement } from "./HTMLImageElement";
import { type ImagePiece, type Piece, parseHtml, type TextPiece } from "./parseHtml";

/** The look of a block; each piece of text may have its own. */
class BlockStyle {
  fontFamily = "SimHei";
  fontSize = 24;
  color: ColourValue = "#ffffff";
  bold = false;
  align: Align = "left";
  valign: Valign = "top";
  /** Room between two lines. */
  leading = 0;
  /** The least height of a line; 0: as its letters need. */
  lineHeight = 0;
  /** False keeps all on one line, as long as it is. */
  wordWrap = true;
  stroke = 0;
  strokeColor = "#000000";

  get font(): string {
    return this.fontFamily;
  }

  set font(value: string) {
    this.fontFamily = value;
  }
}

const START_SIZE = 200;

/** A block of text with colours, pictures and links. A tapped link raises "linkTap" with its target. */
export class HTMLDivElement extends Component {
  private static readonly shown = new Set<HTMLDivElement>();

  readonly style: BlockStyle;
  private pieces: readonly Piece[] = [];
  /** Pictures stay while lines are set anew. */
  private readonly images = new Map<Piece, HTMLImageElement>();
  private _langCode = 0;
  private contentWidth = 0;
  private contentHeight = 0;
  /** The fonts that the lines were set with; -1: they must be set anew. */
  private fonts = -1;

  constructor() {
    super();
    this._bits |= NOTICE_DISPLAY;
    this.size(START_SIZE, START_SIZE);
    // Any change of the style sets the lines anew, once.
    this.style = new Proxy(new BlockStyle(), {
      set: (style, name, value) => {
        Reflect.set(style, name, value);
        this.later();
        return true;
      },
    });
  }

  /** @internal Sets all blocks on the stage anew for a font that has come. */
  static resetAll(): void {
    for (const block of HTMLDivElement.shown) block.later();
  }

  /** Replaces the whole content. Texts that players have typed must pass `escapeHtml` first. */
  set innerHTML(value: string) {
    this.destroyChildren();
    this.images.clear();
    const html = `${value ?? ""}`;
    this.pieces = parseHtml(Text.isReplaceCurrencyTT ? replaceCurrency(html) : html);
    this.setLines();
  }

  get langCode(): number | string {
    return this._langCode;
  }

  set langCode(value: number | string) {
    const code = Number.parseInt(`${value}`, 10) || 0;
    if (code === this._langCode) return;
    this._langCode = code;
    const text = Text.getLangStr?.(code);
    if (text) this.innerHTML = text;
  }

  /** The colour of all that has none of its own. */
  get color(): ColourValue {
    return this.style.color;
  }

  set color(value: ColourValue) {
    this.style.color = value;
  }

  /** The text without its markup. */
  get plainText(): string {
    return this.pieces.map((piece) => (piece.kind === "text" ? piece.text : "")).join("");
  }

  /** The size of the lines, known right after every change. */
  get contextWidth(): number {
    this.settle();
    return this.contentWidth;
  }

  get contextHeight(): number {
    this.settle();
    return this.contentHeight;
  }

  override _setDisplay(display: boolean): void {
    if (display) {
      HTMLDivElement.shown.add(this);
      if (this.fonts !== fontVersion) this.later();
    } else {
      HTMLDivElement.shown.delete(this);
    }
    super._setDisplay(display);
  }

  protected override onResize(): void {
    this.later();
  }

  private later(): void {
    this.fonts = -1;
    if (this.pieces.length > 0) timer.callLater(this, this.settle);
  }

  private settle(): void {
    if (this.fonts !== fontVersion && !this.destroyed) this.setLines();
  }

  private setLines(): void {
    this.fonts = fontVersion;
    for (let i = this.numChildren - 1; i >= 0; i--) {
      const child = this.getChildAt(i);
      if (child instanceof Text) child.destroy();
    }
    const { style } = this;
    const room = style.wordWrap && !Number.isNaN(this._width) ? this._width : Number.POSITIVE_INFINITY;
    const rows = paragraphs(this.pieces).flatMap((pieces) =>
      typeset(
        pieces.map((piece) => this.runOf(piece)),
        room,
      ).map((line) => this.rowOf(line, pieces)),
    );
    this.contentWidth = Math.ceil(rows.reduce((widest, row) => Math.max(widest, row.width), 0));
    this.contentHeight = rows.reduce(
      (sum, row) => sum + row.height + style.leading,
      rows.length > 0 ? -style.leading : 0,
    );
    const high = Number.isNaN(this._height) ? this.contentHeight : this._height;
    const wide = Number.isNaN(this._width) ? this.contentWidth : this._width;
    let top = shareBefore[style.valign] * Math.max(0, high - this.contentHeight);
    for (const row of rows) {
      const left = shareBefore[style.align] * (wide - row.width);
      for (const { node, x, y } of row.nodes) this.addChild(node.pos(Math.round(left + x), Math.round(top + y)));
      top += row.height + style.leading;
    }
  }

  private runOf(piece: TextPiece | ImagePiece): Run {
    if (piece.kind === "image") return { text: THING, font: "", fixed: this.imageOf(piece).width };
    const { fontSize = this.style.fontSize, bold = this.style.bold, italic = false } = piece.style;
    const font = fontOf({ font: this.style.fontFamily, fontSize, bold, italic });
    return { text: piece.text, font };
  }

  /** Letters of all sizes share one foot line, pictures stand in the middle of the line. */
  private rowOf(line: Line, pieces: readonly (TextPiece | ImagePiece)[]): Row {
    let { above, below } = lettersOf(this.style.fontSize);
    let tallest = this.style.lineHeight;
    const parts: { node: Sprite; x: number; foot: number | null }[] = [];
    for (const { run, text, x } of line.parts) {
      const piece = pieces[run];
      if (piece?.kind === "image") {
        const image = this.imageOf(piece);
        tallest = Math.max(tallest, image.height);
        parts.push({ node: image, x, foot: null });
      } else if (piece) {
        const letters = lettersOf(piece.style.fontSize ?? this.style.fontSize);
        above = Math.max(above, letters.above);
        below = Math.max(below, letters.below);
        parts.push({ node: this.textOf(text, piece), x, foot: letters.above });
      }
    }
    const height = Math.ceil(Math.max(above + below, tallest));
    const footLine = (height - above - below) / 2 + above;
    const nodes = parts.map(({ node, x, foot }) => ({
      node,
      x,
      y: foot === null ? (height - node.height) / 2 : footLine - foot,
    }));
    return { nodes, width: line.width, height };
  }

  private textOf(content: string, { style }: TextPiece): Text {
    const text = new Text();
    text.font = this.style.fontFamily;
    text.fontSize = style.fontSize ?? this.style.fontSize;
    text.color = style.color ?? this.style.color;
    text.bold = style.bold ?? this.style.bold;
    text.italic = style.italic ?? false;
    text.underline = style.underline ?? false;
    text.stroke = this.style.stroke;
    text.strokeColor = this.style.strokeColor;
    text.text = content;
    this.link(text, style.href);
    return text;
  }

  private imageOf(piece: ImagePiece): HTMLImageElement {
    let image = this.images.get(piece);
    if (image) return image;
    image = new HTMLImageElement();
    this.images.set(piece, image);
    if (piece.width > 0) image.width = piece.width;
    if (piece.height > 0) image.height = piece.height;
    image.src = piece.src;
    // A picture that comes late moves the text around it.
    image.on("resize", this, this.later);
    this.link(image, piece.href);
    return image;
  }

  private link(node: Sprite, href: string | undefined): void {
    if (href !== undefined) node.on("click", this, this.event, ["linkTap", href]);
  }
}

interface Row {
  readonly nodes: readonly { readonly node: Sprite; readonly x: number; readonly y: number }[];
  readonly width: number;
  readonly height: number;
}

/** How far a line of this size reaches above and below the foot of its letters. */
function lettersOf(fontSize: number): { above: number; below: number } {
  const height = Math.ceil(fontSize * LINE_HEIGHT);
  const above = height / 2 + fontSize * BASE_LINE;
  return { above, below: height - above };
}

/** The pieces between line breaks; a break at the very end begins no new line. */
function paragraphs(pieces: readonly Piece[]): (TextPiece | ImagePiece)[][] {
  const all: (TextPiece | ImagePiece)[][] = [];
  let current: (TextPiece | ImagePiece)[] = [];
  for (const piece of pieces) {
    if (piece.kind !== "break") current.push(piece);
    else {
      all.push(current);
      current = [];
    }
  }
  if (current.length > 0) all.push(current);
  return all;
}

onFontsLoaded(() => HTMLDivElement.resetAll());

registerControl("HTMLDivElement", HTMLDivElement);

declare module "../layout/layout" {
  interface Controls {
    HTMLDivElement: HTMLDivElement;
  }
}
