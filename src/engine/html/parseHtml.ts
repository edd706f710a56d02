import { CSSStyle } from "./CSSStyle";
import { readEntities } from "./escapeHtml";

/** The look of a piece of text; what is missing comes from the block. */
export interface RunStyle {
  readonly color?: string | number;
  readonly fontSize?: number;
  readonly bold?: boolean;
  readonly italic?: boolean;
  readonly underline?: boolean;
  readonly href?: string;
}

export interface TextPiece {
  readonly kind: "text";
  readonly text: string;
  readonly style: RunStyle;
}

export interface ImagePiece {
  readonly kind: "image";
  readonly src: string;
  /** 0: as the picture is. */
  readonly width: number;
  readonly height: number;
  readonly href: string | undefined;
}

export type Piece = TextPiece | ImagePiece | { readonly kind: "break" };

type Attributes = ReadonlyMap<string, string>;

const TAGS = /<!--[\s\S]*?-->|<(\/?)([a-z][a-z0-9]*)((?:"[^"]*"|'[^']*'|[^>"'])*)>/gi;
const ATTRIBUTES = /([\w-]+)\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"'>]+))/g;
/** Elements that stand on lines of their own. */
const BLOCKS = ["p", "div"];
/** Pictures come from the game's own files only. */
const ELSEWHERE = /^(?!data:image\/)([a-z][a-z\d+.-]*:|\/\/)/i;

/** Reads markup into texts, pictures and line breaks. Unknown tags show their content; what is no tag is text. */
export function parseHtml(html: string): Piece[] {
  const pieces: Piece[] = [];
  const open: { readonly tag: string; readonly style: RunStyle }[] = [];
  const addText = (source: string): void => {
    const style = open.at(-1)?.style ?? {};
    // Line ends beside tags only order the source; one within a text is meant.
    const lines = source.replace(/^\s*[\r\n]\s*|\s*[\r\n]\s*$/g, "").split(/\r\n|\r|\n/);
    for (const [i, line] of lines.entries()) {
      if (i > 0) pieces.push({ kind: "break" });
      if (line) pieces.push({ kind: "text", text: readEntities(line.replaceAll("\t", " ")), style });
    }
  };
  const endLine = (): void => {
    if (pieces.length > 0 && pieces.at(-1)?.kind !== "break") pieces.push({ kind: "break" });
  };
  let from = 0;
  for (const tag of html.matchAll(TAGS)) {
    addText(html.slice(from, tag.index));
    from = tag.index + tag[0].length;
    const name = tag[2]?.toLowerCase();
    if (!name) continue;
    const style = open.at(-1)?.style ?? {};
    const attributes = readAttributes(tag[3] ?? "");
    if (BLOCKS.includes(name)) endLine();
    if (name === "br") pieces.push({ kind: "break" });
    else if (name === "img") pieces.push(...imageOf(attributes, style.href));
    else if (!tag[1]) open.push({ tag: name, style: { ...style, ...styleOf(name, attributes) } });
    else {
      const at = open.findLastIndex((each) => each.tag === name);
      if (at >= 0) open.length = at;
    }
  }
  addText(html.slice(from));
  return pieces;
}

function readAttributes(text: string): Attributes {
  const attributes = new Map<string, string>();
  for (const [, name = "", double, single, bare] of text.matchAll(ATTRIBUTES)) {
    attributes.set(name.toLowerCase(), readEntities(double ?? single ?? bare ?? ""));
  }
  return attributes;
}

function styleOf(tag: string, attributes: Attributes): RunStyle {
  const declared = new Map(CSSStyle.parseOneCSS(attributes.get("style") ?? "", ";"));
  const color = declared.get("color") ?? attributes.get("color");
  const fontSize = Number(declared.get("font-size") ?? attributes.get("size"));
  const weight = declared.get("font-weight");
  const href = attributes.get("href");
  return {
    // A colour that can't be read leaves the text as it is around it.
    ...(color && color !== true ? { color } : {}),
    ...(fontSize > 0 ? { fontSize } : {}),
    ...(tag === "b" || tag === "strong" || weight === "bold" || Number(weight) >= 600 ? { bold: true } : {}),
    ...(tag === "i" || tag === "em" || declared.get("font-style") === "italic" ? { italic: true } : {}),
    ...(tag === "u" || declared.get("text-decoration") === "underline" ? { underline: true } : {}),
    ...(tag === "a" && href !== undefined ? { href } : {}),
  };
}

function imageOf(attributes: Attributes, href: string | undefined): Piece[] {
  const src = attributes.get("src")?.trim();
  if (!src || ELSEWHERE.test(src)) return [];
  const declared = new Map(CSSStyle.parseOneCSS(attributes.get("style") ?? "", ";"));
  const side = (name: string): number => Number(declared.get(name) ?? attributes.get(name)?.replace("px", "")) || 0;
  return [{ kind: "image", src, width: side("width"), height: side("height"), href }];
}
