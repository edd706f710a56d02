import type { Sprite } from "../display/Sprite";
import { registerControl } from "../layout/controls";
import { replaceCurrency } from "../text/currency";
import { cssFont } from "../text/fonts";
import { type Align, Text, type Valign } from "../text/Text";
import { breakLines } from "../text/typeset";
import { timer } from "../time/Timer";
import { Component } from "../ui/Component";
import { HTMLImageElement } from "./HTMLImageElement";
import { type Piece, parseHtml, type RunStyle } from "./parseHtml";

/** The look of a block; every part may have its own. */
export class BlockStyle {
  font = "SimHei";
  fontSize = 24;
  color = "#ffffff";
  bold = false;
  align: Align = "left";
  valign: Valign = "top";
  leading = 0;
  /** 0: as high as its letters. */
  lineHeight = 0;
  /** False keeps all on one line, as long as it is. */
  wordWrap = true;
  stroke = 0;
  strokeColor = "#000000";
}

interface Placed {
  readonly node: Sprite;
  readonly x: number;
  readonly width: number;
  readonly height: number;
}

interface Row {
  readonly parts: Placed[];
  width: number;
  height: number;
}

const START_SIZE = 200;

/** A block of text with colours, pictures and links. A tapped link raises "linkTap" with its target. */
export class HTMLDivElement extends Component {
  readonly style: BlockStyle;
  private pieces: readonly Piece[] = [];
  private _langCode = 0;
  private contentWidth = 0;
  private contentHeight = 0;
  private plain = "";
  private stale = false;

  constructor() {
    super();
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

  /** Replaces the whole content. Texts that players have typed must pass `escapeHtml` first. */
  set innerHTML(value: string) {
    const html = Text.isReplaceCurrencyTT ? replaceCurrency(value) : value;
    this.pieces = parseHtml(html);
    this.plain = this.pieces.map((piece) => (piece.kind === "text" ? piece.text : "")).join("");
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

  /** The text without its markup. */
  get plainText(): string {
    return this.plain;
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

  protected override onResize(): void {
    this.later();
  }

  private later(): void {
    this.stale = true;
    timer.callLater(this, this.settle);
  }

  private settle(): void {
    if (this.stale && !this.destroyed) this.setLines();
  }

  private setLines(): void {
    this.stale = false;
    for (let i = this.numChildren - 1; i >= 0; i--) this.getChildAt(i)?.destroy();
    const rows = this.fill();
    const { leading, align, valign } = this.style;
    this.contentWidth = Math.max(0, ...rows.map((row) => row.width));
    this.contentHeight = rows.reduce((sum, row) => sum + row.height + leading, rows.length > 0 ? -leading : 0);
    const room = Number.isNaN(this._height) ? this.contentHeight : this._height;
    let y = { top: 0, middle: 0.5, bottom: 1 }[valign] * Math.max(0, room - this.contentHeight);
    for (const row of rows) {
      const wide = this.style.wordWrap && !Number.isNaN(this._width) ? this._width : this.contentWidth;
      const left = { left: 0, center: 0.5, right: 1 }[align] * (wide - row.width);
      for (const { node, x, height } of row.parts) {
        node.pos(Math.round(left + x), Math.round(y + (row.height - height) / 2));
        this.addChild(node);
      }
      y += row.height + leading;
    }
  }

  /** Puts the pieces into rows, breaking texts where the row ends. */
  private fill(): Row[] {
    const least = this.style.lineHeight || Math.ceil(this.style.fontSize * 1.2);
    const room = this.style.wordWrap && !Number.isNaN(this._width) ? this._width : Number.POSITIVE_INFINITY;
    const rows: Row[] = [];
    let row: Row = { parts: [], width: 0, height: least };
    const end = (): void => {
      rows.push(row);
      row = { parts: [], width: 0, height: least };
    };
    const put = (node: Sprite, width: number, height: number): void => {
      row.parts.push({ node, x: row.width, width, height });
      row.width += width;
      row.height = Math.max(row.height, height);
    };
    for (const piece of this.pieces) {
      if (piece.kind === "break") {
        end();
      } else if (piece.kind === "image") {
        const image = this.imageOf(piece);
        if (row.width + image.width > room && row.parts.length > 0) end();
        put(image, image.width, image.height);
      } else {
        for (const [i, text] of this.split(piece.text, piece.style, room, row.width).entries()) {
          if (i > 0) end();
          if (!text) continue;
          const run = this.textOf(text, piece.style);
          put(run, run.textWidth, run.textHeight);
        }
      }
    }
    if (row.parts.length > 0 || rows.length === 0) end();
    return this.pieces.length > 0 ? rows : [];
  }

  /** The first part fills what is left of the row, the others have rows of their own. */
  private split(text: string, style: RunStyle, room: number, used: number): string[] {
    if (!Number.isFinite(room)) return [text];
    const font = cssFont(style.fontSize ?? this.style.fontSize, style.bold ?? this.style.bold, style.italic ?? false);
    const [first] = breakLines(text, font, room - used);
    // Not even one letter fits: the whole text begins the next row.
    if (!first || (used > 0 && first.width > room - used)) return ["", ...this.split(text, style, room, 0)];
    const rest = text.slice(first.text.length).replace(/^ /, "");
    return rest ? [first.text, ...breakLines(rest, font, room).map((line) => line.text)] : [first.text];
  }

  private textOf(content: string, style: RunStyle): Text {
    const text = new Text();
    text.font = this.style.font;
    text.fontSize = style.fontSize ?? this.style.fontSize;
    text.color = colourOf(style.color ?? this.style.color);
    text.bold = style.bold ?? this.style.bold;
    text.italic = style.italic ?? false;
    text.underline = style.underline ?? false;
    text.stroke = this.style.stroke;
    text.strokeColor = this.style.strokeColor;
    text.text = content;
    this.link(text, style.href);
    return text;
  }

  private imageOf(piece: Piece & { kind: "image" }): HTMLImageElement {
    const image = new HTMLImageElement();
    if (piece.width > 0) image.width = piece.width;
    if (piece.height > 0) image.height = piece.height;
    image.src = piece.src;
    this.link(image, piece.href);
    // A picture that says no size moves the text when it comes.
    if (!piece.width || !piece.height) image.on("resize", this, this.imageCame, [image]);
    return image;
  }

  private imageCame(image: HTMLImageElement): void {
    if (image.source) this.later();
  }

  private link(node: Sprite, href: string | undefined): void {
    if (href !== undefined) node.on("click", this, this.event, ["linkTap", href]);
  }
}

const colourOf = (value: string | number): string =>
  typeof value === "string" ? value : `#${(value & 0xffffff).toString(16).padStart(6, "0")}`;

registerControl("HTMLDivElement", HTMLDivElement);

declare module "../layout/layout" {
  interface Controls {
    HTMLDivElement: HTMLDivElement;
  }
}
