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

export type Piece =
  | { readonly kind: "text"; readonly text: string; readonly style: RunStyle }
  | {
      readonly kind: "image";
      readonly src: string;
      readonly width: number;
      readonly height: number;
      readonly href?: string;
    }
  | { readonly kind: "break" };

const TAG = /^<(\/?)([a-z][a-z0-9]*)((?:"[^"]*"|'[^']*'|[^>"'])*)>/i;
const ATTRIBUTE = /([\w-]+)\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"'>/]+))/g;
const BLOCKS = ["p", "div"];
/** Pictures come from the game's own files only. */
const OWN_PATH = /^(?![a-z]+:|\/\/)[\w./$-]+$/i;

/** Reads markup into texts, pictures and line breaks. Unknown tags show their content; what is no tag is text. */
export function parseHtml(html: string): Piece[] {
  const pieces: Piece[] = [];
  const open: { readonly tag: string; readonly style: RunStyle }[] = [];
  const style = (): RunStyle => open.at(-1)?.style ?? {};
  const endLine = (): void => {
    if (pieces.length > 0 && pieces.at(-1)?.kind !== "break") pieces.push({ kind: "break" });
  };
  let rest = html.replace(/<!--[\s\S]*?-->/g, "");
  while (rest) {
    const tag = TAG.exec(rest);
    if (!tag) {
      const next = rest.indexOf("<", 1);
      const text = next < 0 ? rest : rest.slice(0, next);
      const shown = readEntities(text.replace(/[\r\n\t]+/g, ""));
      if (shown) pieces.push({ kind: "text", text: shown, style: style() });
      rest = rest.slice(text.length);
      continue;
    }
    rest = rest.slice(tag[0].length);
    const name = (tag[2] ?? "").toLowerCase();
    const attributes = readAttributes(tag[3] ?? "");
    if (name === "br") {
      pieces.push({ kind: "break" });
    } else if (name === "img") {
      pieces.push(...imageOf(attributes, style().href));
    } else if (tag[1]) {
      const at = open.findLastIndex((each) => each.tag === name);
      if (at >= 0) open.length = at;
      if (BLOCKS.includes(name)) endLine();
    } else {
      if (BLOCKS.includes(name)) endLine();
      open.push({ tag: name, style: { ...style(), ...styleOf(name, attributes) } });
    }
  }
  return pieces;
}

function readAttributes(text: string): Map<string, string> {
  const attributes = new Map<string, string>();
  for (const [, name = "", double, single, bare] of text.matchAll(ATTRIBUTE)) {
    attributes.set(name.toLowerCase(), readEntities(double ?? single ?? bare ?? ""));
  }
  return attributes;
}

function styleOf(tag: string, attributes: ReadonlyMap<string, string>): RunStyle {
  const declared = new Map(CSSStyle.parseOneCSS(attributes.get("style") ?? "", ";"));
  const color = declared.get("color") ?? attributes.get("color");
  const size = Number(declared.get("font-size") ?? attributes.get("size"));
  const href = attributes.get("href");
  return {
    ...(typeof color === "string" || typeof color === "number" ? { color } : {}),
    ...(size > 0 ? { fontSize: size } : {}),
    ...(tag === "b" || tag === "strong" || declared.get("font-weight") === "bold" ? { bold: true } : {}),
    ...(tag === "i" || tag === "em" ? { italic: true } : {}),
    ...(tag === "u" || declared.get("text-decoration") === "underline" ? { underline: true } : {}),
    ...(tag === "a" && href !== undefined ? { href } : {}),
  };
}

function imageOf(attributes: ReadonlyMap<string, string>, href: string | undefined): Piece[] {
  const src = attributes.get("src") ?? "";
  if (!OWN_PATH.test(src)) return [];
  const declared = new Map(CSSStyle.parseOneCSS(attributes.get("style") ?? "", ";"));
  const side = (name: string): number => Number(declared.get(name) ?? attributes.get(name)) || 0;
  return [
    { kind: "image", src, width: side("width"), height: side("height"), ...(href === undefined ? {} : { href }) },
  ];
}
