import { type Canvas, createCanvas } from "@napi-rs/canvas";
import { inkedPart } from "../look/inkedPart";
import { packRectangles } from "./packRectangles";

/** The game's description of an atlas. */
export interface AtlasDescription {
  readonly frames: Readonly<Record<string, Frame>>;
  readonly meta: { readonly image: string; readonly prefix: string };
}
interface Frame {
  readonly frame: {
    readonly x: number;
    readonly y: number;
    readonly w: number;
    readonly h: number;
    readonly idx: number;
  };
  readonly spriteSourceSize: { readonly x: number; readonly y: number };
  readonly sourceSize: { readonly w: number; readonly h: number };
}

export interface AtlasPicture {
  /** As the frame is called below the atlas's prefix. */
  readonly name: string;
  readonly image: Canvas;
  /** Keeps its transparent border: its insets count from the full size. */
  readonly whole: boolean;
}

interface Cut extends AtlasPicture {
  readonly x: number;
  readonly y: number;
  readonly w: number;
  readonly h: number;
}

export const largestPage = 2048;

/** Sets pictures on one or two pages. `name` is the atlas's file name without its extension. */
export function packAtlas(
  name: string,
  prefix: string,
  pictures: readonly AtlasPicture[],
  pageCount: 1 | 2 = 1,
): { description: AtlasDescription; pages: readonly Canvas[] } {
  const frames: Record<string, Frame> = {};
  const pages = shared(pictures.map(trim), pageCount).map((cuts, idx) => {
    const packed = packRectangles(cuts.map(cellOf), largestPage);
    if (!packed) throw new Error(`the pictures of ${prefix} don't fit on ${pageCount} pages`);
    const page = createCanvas(packed.width, packed.height);
    const pen = page.getContext("2d");
    pen.imageSmoothingEnabled = false;
    for (const [i, cut] of cuts.entries()) {
      const place = packed.places[i] ?? { x: 0, y: 0 };
      const [x, y] = [place.x + 1, place.y + 1];
      const cell = cellOf(cut);
      const edges = (size: number, room: number) =>
        [
          [0, 1, -1, 1],
          [0, size, 0, size],
          [size - 1, 1, size, room - size - 1],
        ] as const;
      for (const [fromX, w, toX, wide] of edges(cut.w, cell.width))
        for (const [fromY, h, toY, tall] of edges(cut.h, cell.height))
          pen.drawImage(cut.image, cut.x + fromX, cut.y + fromY, w, h, x + toX, y + toY, wide, tall);
      frames[cut.name] = {
        frame: { x, y, w: cut.w, h: cut.h, idx },
        spriteSourceSize: { x: cut.x, y: cut.y },
        sourceSize: { w: cut.image.width, h: cut.image.height },
      };
    }
    return page;
  });
  const image = pages.map((_, i) => `${name}${i || ""}.png`).join(",");
  return { description: { frames, meta: { image, prefix } }, pages };
}

/**
 * A picture with its edges repeated once around it, so that nothing else shines in when it is scaled. Cells are whole
 * blocks of 4 pixels, so that compressed blocks never mix two pictures.
 */
const cellOf = ({ w, h }: { readonly w: number; readonly h: number }) => ({
  width: Math.ceil((w + 2) / 4) * 4,
  height: Math.ceil((h + 2) / 4) * 4,
});

/** Gives both pages about the same to carry. */
function shared(cuts: readonly Cut[], pageCount: number): Cut[][] {
  const pages = Array.from({ length: pageCount }, () => ({ cuts: [] as Cut[], area: 0 }));
  for (const cut of [...cuts].sort((a, b) => b.w * b.h - a.w * a.h)) {
    const page = pages.reduce((least, each) => (each.area < least.area ? each : least));
    page.cuts.push(cut);
    page.area += cut.w * cut.h;
  }
  return pages.map((page) => page.cuts);
}

function trim(picture: AtlasPicture): Cut {
  const { width: w, height: h } = picture.image;
  return { ...picture, ...(picture.whole ? { x: 0, y: 0, w, h } : inkedPart(picture.image)) };
}
