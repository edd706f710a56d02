import { readdir, readFile } from "node:fs/promises";
import { join } from "node:path";
import { fileURLToPath } from "node:url";
import type { PictureWish } from "./PictureWish";

/** The parts of a layout's node that speak of pictures. */
interface Node {
  readonly type?: unknown;
  readonly skin?: unknown;
  readonly vScrollBarSkin?: unknown;
  readonly hScrollBarSkin?: unknown;
  readonly width?: unknown;
  readonly height?: unknown;
  readonly sizeGrid?: unknown;
  readonly stateNum?: unknown;
  readonly clipX?: unknown;
  readonly clipY?: unknown;
  readonly child?: readonly Node[];
}

/** A layout as its class keeps it. */
export interface Layout {
  readonly props: Node;
  readonly child: readonly Node[];
}

const project = fileURLToPath(new URL("../..", import.meta.url));

/**
 * Lists every picture that the game can ask for: what layouts show, what code and table rows write out, and `named`,
 * the names that they put together while running.
 */
export async function collectPictures(
  layouts: readonly Layout[] = [],
  named: readonly (string | PictureWish)[] = [],
  folders: readonly string[] = [join(project, "src"), join(project, "content")],
): Promise<PictureWish[]> {
  const written = await Promise.all(folders.map(namesIn));
  return [
    ...layouts.flatMap(({ props, child }) => [...wishesOf({ ...props, child: [] }), ...child.flatMap(wishesOf)]),
    ...[...named, ...written.flat()].map((name) => (typeof name === "string" ? { skin: name } : name)),
  ];
}

const text = (value: unknown): string => (typeof value === "string" ? value.trim() : "");
const number = (value: unknown): number | undefined => (Number(value) > 0 ? Number(value) : undefined);

function wishesOf(node: Node): PictureWish[] {
  const skin = text(node.skin);
  const bars = [text(node.vScrollBarSkin), text(node.hScrollBarSkin)].filter(Boolean);
  const width = number(node.width);
  const height = number(node.height);
  // A strip of letters is as wide as its letters, however many of them the layout has room for.
  const strip = node.type === "FontClip";
  const own: PictureWish = {
    skin,
    width: strip ? undefined : width && width * (number(node.clipX) ?? 1),
    height: height && height * (number(node.clipY) ?? 1),
    sizeGrid: text(node.sizeGrid) || undefined,
    stateNum: number(node.stateNum),
  };
  const slider = node.type === "Slider" && skin;
  return [
    ...(skin ? [own] : []),
    ...(slider ? [{ ...own, skin: partOf(skin, "$progress") }, { skin: partOf(skin, "$bar") }] : []),
    ...bars.map((bar) => ({ skin: bar })),
    ...(node.child ?? []).flatMap(wishesOf),
  ];
}

/** The path of a picture that belongs to another one. */
const partOf = (skin: string, part: string): string => skin.replace(/(?=\.\w+$)/, () => part);

/** The paths of pictures that stand in quotes in a folder's sources; the pages of atlases come with their atlases. */
async function namesIn(folder: string): Promise<string[]> {
  const files = await readdir(folder, { recursive: true });
  const sources = files.filter((file) => /\.(ts|json)$/.test(file) && !file.endsWith(".test.ts"));
  const texts = await Promise.all(sources.map((file) => readFile(join(folder, file), "utf8")));
  return texts.flatMap((source) =>
    [...source.matchAll(/["'`]((?!res\/atlas\/)[\w$/-]+\/[\w$-]+\.(?:png|jpg))["'`]/g)].map(([, name]) => name ?? ""),
  );
}
