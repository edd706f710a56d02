/*
 * Turns the description of an atlas into textures. Data is first checked for its frames, pagesOf
 * then names the pictures to fetch, and assembleAtlas cuts the frames once those pictures are
 * there as bitmaps. The pages must arrive in the order that pagesOf gave, because a frame picks
 * its page by index alone.
 */
import type { Bitmap } from "../resource/Bitmap";
import { Texture } from "../resource/Texture";
import type { PageKind } from "./roads";

interface Frame {
  readonly frame: {
    readonly x: number;
    readonly y: number;
    readonly w: number;
    readonly h: number;
    readonly idx?: number;
  };
  readonly spriteSourceSize: { readonly x: number; readonly y: number };
  readonly sourceSize: { readonly w: number; readonly h: number };
}

export interface AtlasDescription {
  readonly frames: Readonly<Record<string, Frame>>;
  readonly meta?: {
    readonly image?: string;
    readonly prefix?: string;
    readonly isabs?: boolean;
    readonly scale?: number | string;
    readonly iszlib?: boolean;
  };
}

const MOST_PAGES = 2;

export function isAtlasDescription(data: unknown): data is AtlasDescription {
  const frames = (data as AtlasDescription | null)?.frames;
  return typeof frames === "object" && frames !== null;
}

/** Where the pages of an atlas lie, first page first, and how they are packed. */
export function pagesOf({ meta }: AtlasDescription, url: string): { urls: string[]; changeType: PageKind } {
  // Without an image list the page is named after the description: x.json gives x.png, with the
  // kind that says nothing about packing.
  if (!meta?.image) return { urls: [url.replace(".json", ".png")], changeType: "" };
  const names = meta.image.split(",");
  if (names.length > MOST_PAGES) throw new Error(`toloadPics超过量:${meta.image} url:${url}`);
  const folder = url.slice(0, url.lastIndexOf(url.includes("/") ? "/" : "\\") + 1);
  return { urls: names.map((name) => folder + name), changeType: meta.iszlib ? ".kfc" : ".ktx" };
}

/** Cuts the frames of an atlas out of its pages; answers each with its URL. */
export function assembleAtlas(
  { frames, meta }: AtlasDescription,
  url: string,
  pages: readonly Bitmap[],
): { dir: string; frames: [url: string, texture: Texture][] } {
  const path = url.replace(/\?.*$/, "");
  // A prefix names the frames only while isabs is unset; otherwise the URL without query and
  // ending does, so res/x.atlas gives res/x/.
  const dir = meta?.prefix && !meta.isabs ? meta.prefix : `${path.slice(0, path.lastIndexOf("."))}/`;
  // The scale may come as text. A missing, zero or unreadable one counts as 1.
  const scale = Number(meta?.scale ?? 1) || 1;
  // Has to happen before the first cut: a Texture divides its region by the scale of its bitmap
  // once, in its constructor.
  for (const page of pages) page.scale = scale;
  const cut: [string, Texture][] = [];
  for (const [name, { frame, spriteSourceSize, sourceSize }] of Object.entries(frames)) {
    const page = pages[frame.idx ?? 0];
    if (!page) throw new Error(`${url}: the picture ${name} lies on a page that is not there`);
    const texture = new Texture(page, {
      x: frame.x,
      y: frame.y,
      width: frame.w,
      height: frame.h,
      offsetX: spriteSourceSize.x / scale,
      offsetY: spriteSourceSize.y / scale,
      sourceWidth: sourceSize.w / scale,
      sourceHeight: sourceSize.h / scale,
    });
    texture.isAtlas = true;
    texture.url = dir + name;
    cut.push([dir + name, texture]);
  }
  return { dir, frames: cut };
}
