/*
 * Turns atlas files into frame tables and brings the pages they are cut from. loadAtlas gets the
 * table through ResourcePool, then the page through TexturePool; pageLoaded enters the result in
 * framesMap and calls those waiting in pending. When a page is dropped, destroyRes sets the status
 * of its atlases to 0, and the next loadAtlas fetches the page alone. Callbacks whose file or page
 * did not arrive can wait in lost until loadLost asks again. Merged atlases share the way from
 * pending on, with table and page out of one file.
 */
import { unzlibSync } from "fflate";
import type { Bitmap } from "../../engine/resource/Bitmap";
import { Texture } from "../../engine/resource/Texture";
import type { AssetDone } from "../assets/AssetPoolBase";
import { HandlePool } from "../assets/HandlePool";
import { ResoucePriority, ResourcePool } from "../assets/ResourcePool";
import { TexturePool } from "../assets/TexturePool";
import { DeviceInfoManager } from "../platform/DeviceInfoManager";

/** A frame as shares of its page, and where it stands around the middle of the whole picture. */
export interface FrameRecord {
  /**
   * Sizes are pixels, but bigox and bigoy are shares: x 10 on a page 256 wide is kept as 10 / 256,
   * and getFrame multiplies by the width of the page it is given.
   */
  readonly width: number;
  readonly height: number;
  readonly bigox: number;
  readonly bigoy: number;
  readonly sizeWPercent: number;
  readonly sizeHPercent: number;
  /** The left edge, to the right of the middle. */
  readonly offsetX: number;
  /** The bottom edge, above the middle. */
  readonly offsetY: number;
}

export interface AnimationInfo {
  readonly png: string;
  readonly frames: readonly FrameRecord[];
  /** 1 while the page is there. */
  status: 0 | 1;
  readonly interval?: number;
  readonly offsetX?: number;
  readonly offsetY?: number;
  readonly rotate?: number;
  /** Where a rider sits, up from the ground. */
  readonly seat?: readonly [x: number, y: number];
  /** Pixels that the ground passes in one run of all frames. */
  readonly stride?: number;
}

interface AtlasFile {
  readonly frames: Readonly<
    Record<
      string,
      {
        readonly frame: { readonly x: number; readonly y: number; readonly w: number; readonly h: number };
        readonly spriteSourceSize: { readonly x: number; readonly y: number };
        readonly sourceSize: { readonly w: number; readonly h: number };
      }
    >
  >;
  readonly meta?: {
    readonly image?: string;
    readonly isastc?: boolean | number;
    readonly iszlib?: boolean | number;
    readonly isPCNeed?: boolean | number;
    readonly interval?: number;
    readonly offsetX?: number;
    readonly offsetY?: number;
    readonly rotate?: number;
    readonly seat?: readonly [x: number, y: number];
    readonly stride?: number;
  };
}

interface Pending {
  /**
   * Null when the frames are known already and just the page is fetched again.
   */
  readonly file: AtlasFile | null;
  readonly callbacks: (() => void)[];
}

const MOST_LOST = 200;

/** Brings frame atlases: the table of frames stays for good, the page comes and goes. */
export class AnimationLoader {
  static readonly framesMap = new Map<string, AnimationInfo>();
  private static readonly pending = new Map<string, Pending>();
  private static readonly atlasesByPage = new Map<string, Set<string>>();
  private static readonly pictures = new WeakMap<FrameRecord, Texture>();
  /** The last who asked for an atlas that could not be had. */
  private static lost: (readonly [atlasUrl: string, loaded: () => void])[] = [];

  /**
   * Calls back when the frames can be drawn, and also when the atlas can't be had. In real time it goes before all that
   * fills the world.
   */
  static loadAtlas(atlasUrl: string, loaded: (() => void) | null, realTime = false): void {
    // Set before a page is asked for, since the status falls back to 0 nowhere but in destroyRes.
    TexturePool.instance.destroyFunc = AnimationLoader.destroyRes;
    const info = AnimationLoader.framesMap.get(atlasUrl);
    if (info?.status === 1) {
      loaded?.();
      return;
    }
    if (AnimationLoader.joinPending(atlasUrl, loaded)) return;
    if (info) {
      // The entry goes in before the load starts: pageLoaded ignores a page that nobody is noted
      // for, and later requests join here.
      AnimationLoader.pending.set(atlasUrl, { file: null, callbacks: loaded ? [loaded] : [] });
      AnimationLoader.loadPage(atlasUrl, info.png, info.png.endsWith(".kfc"), realTime);
      return;
    }
    const { PriorityAvatar } = ResoucePriority;
    ResourcePool.instance.load(
      atlasUrl,
      (_, __, data) => AnimationLoader.fileLoaded(atlasUrl, data, loaded, realTime),
      PriorityAvatar,
      realTime,
    );
  }

  /** The line is back: who has asked in vain hears again. */
  static loadLost(): void {
    // splice empties the list first, so a request that fails again is noted for the next time and
    // not repeated in this loop.
    for (const [atlasUrl, loaded] of AnimationLoader.lost.splice(0)) AnimationLoader.loadAtlas(atlasUrl, loaded);
  }

  private static keepInMind(atlasUrl: string, asked: readonly (() => void)[]): void {
    const lost = asked.map((loaded) => [atlasUrl, loaded] as const);
    // The newest stay: 199 noted and 3 more make 202, and the oldest 2 drop out.
    AnimationLoader.lost = [...AnimationLoader.lost, ...lost].slice(-MOST_LOST);
  }

  /** The same for an atlas that holds its page in the same file. */
  static loadMergeAtlas(url: string, loaded: (() => void) | null, debug = false): void {
    TexturePool.instance.destroyFunc = AnimationLoader.destroyRes;
    if (AnimationLoader.framesMap.get(url)?.status === 1) {
      loaded?.();
      return;
    }
    const arrived = (_: string, __: number, data: ArrayBuffer | null): void => {
      if (!data) {
        loaded?.();
        return;
      }
      if (AnimationLoader.joinPending(url, loaded)) return;
      if (debug) console.error("debug", url, data.byteLength);
      const merged = readMerged(url, data);
      if (!merged) return;
      // Noted before take, so that pageLoaded finds the entry even when the answer comes within
      // the call.
      AnimationLoader.pending.set(url, { file: merged.file, callbacks: loaded ? [loaded] : [] });
      TexturePool.instance.take(url, merged.page, AnimationLoader.pageLoaded(url, url));
    };
    ResourcePool.instance.load(url, arrived, ResoucePriority.PriorityAvatar);
  }

  /** The page in the file of such an atlas. */
  static pageIn(url: string, data: ArrayBuffer): ArrayBuffer {
    const merged = readMerged(url, data);
    if (!merged) throw new Error(`${url} has no page`);
    return merged.page;
  }

  /** The picture of a frame; it is cut once as long as its page lives. */
  static getFrame(frame: FrameRecord, page: Bitmap): Texture {
    const known = AnimationLoader.pictures.get(frame);
    // A cut belongs to one Bitmap; when the page has come again as another one, the frame is cut
    // anew from it.
    if (known?.bitmap === page && known.loaded) return known;
    const { width: w, height: h } = page;
    const region = {
      x: Math.round(frame.bigox * w),
      y: Math.round(frame.bigoy * h),
      width: frame.width,
      height: frame.height,
    };
    const texture = new Texture(page, region);
    AnimationLoader.pictures.set(frame, texture);
    return texture;
  }

  /**
   * True means that a load is under way, so the caller must not start another. With a null
   * callback it just tells that.
   */
  private static joinPending(atlasUrl: string, loaded: (() => void) | null): boolean {
    const pending = AnimationLoader.pending.get(atlasUrl);
    if (pending && loaded) pending.callbacks.push(loaded);
    return pending !== undefined;
  }

  private static fileLoaded(
    atlasUrl: string,
    data: ArrayBuffer | null,
    loaded: (() => void) | null,
    realTime: boolean,
  ): void {
    if (!data) {
      // The callback is kept for loadLost and also called now, so it can run twice; the one of
      // Animation copes, as framesArrived returns when there is no table.
      if (loaded) AnimationLoader.keepInMind(atlasUrl, [loaded]);
      loaded?.();
      return;
    }
    // Two requests made before the file arrives both get here; the first opens the entry, and the
    // second joins it while the page is loading, without reading the table again.
    if (AnimationLoader.joinPending(atlasUrl, loaded)) return;
    const file = readAtlas(atlasUrl, data);
    if (!file) return;
    const { page, packed } = pageOf(atlasUrl, file);
    AnimationLoader.pending.set(atlasUrl, { file, callbacks: loaded ? [loaded] : [] });
    AnimationLoader.loadPage(atlasUrl, page, packed, realTime);
  }

  private static loadPage(atlasUrl: string, page: string, packed: boolean, realTime: boolean): void {
    const done = AnimationLoader.pageLoaded(atlasUrl, page);
    TexturePool.instance.loadMaybeCompress(page, packed, done, ResoucePriority.PriorityAvatar, realTime);
  }

  private static pageLoaded(atlasUrl: string, page: string): AssetDone<Bitmap> {
    return (_, handle, bitmap) => {
      const pending = AnimationLoader.pending.get(atlasUrl);
      // Taken out first, so that after a failure the next request starts a new load instead of
      // joining one that has ended.
      AnimationLoader.pending.delete(atlasUrl);
      if (!pending) return;
      if (!bitmap) {
        AnimationLoader.keepInMind(atlasUrl, pending.callbacks);
        return;
      }
      // Keeps the page alive through the callbacks, in which the askers take handles of their own;
      // the free at the end gives this one back.
      HandlePool.instance.lock(handle);
      const info = AnimationLoader.framesMap.get(atlasUrl);
      if (info) info.status = 1;
      else if (pending.file) AnimationLoader.framesMap.set(atlasUrl, getAnimationInfo(pending.file, page, bitmap));
      const atlases = AnimationLoader.atlasesByPage.get(page) ?? new Set();
      AnimationLoader.atlasesByPage.set(page, atlases.add(atlasUrl));
      for (const callback of pending.callbacks) {
        // One failing callback must neither keep the others waiting nor skip the free below.
        try {
          callback();
        } catch (error) {
          console.error("after the atlas", atlasUrl, error);
        }
      }
      HandlePool.instance.free(handle);
    };
  }

  /** The page is gone; its frames are still known. */
  private static readonly destroyRes = (page: string): void => {
    for (const atlasUrl of AnimationLoader.atlasesByPage.get(page) ?? []) {
      const info = AnimationLoader.framesMap.get(atlasUrl);
      if (info) info.status = 0;
    }
  };
}

/** The length of the description, the description, the length of the page, the page. */
function readMerged(url: string, data: ArrayBuffer): { file: AtlasFile; page: ArrayBuffer } | null {
  try {
    const view = new DataView(data);
    // Lengths are little-endian, four bytes each. A description of 100 bytes lies at 4 to 103, the
    // page's length at 104 and the page at 108; a length beyond the file throws and ends as null.
    const pageAt = 4 + view.getUint32(0, true);
    const file = readAtlas(url, data.slice(4, pageAt));
    const page = new Uint8Array(data, pageAt + 4, view.getUint32(pageAt, true));
    // page is a view into the whole file, whose buffer also holds the description; slice copies
    // out the page's bytes alone.
    return file && { file, page: (file.meta?.iszlib ? unzlibSync(page) : page).slice().buffer };
  } catch (error) {
    console.error("the atlas", url, error);
    return null;
  }
}

/**
 * Null for JSON that can't be read, for a missing frames table and for an image with a comma,
 * which names several pages. Just the first of these is reported to ResourcePool.
 */
function readAtlas(atlasUrl: string, data: ArrayBuffer): AtlasFile | null {
  let file: Partial<AtlasFile> | null;
  try {
    file = JSON.parse(new TextDecoder().decode(data)) as Partial<AtlasFile> | null;
  } catch (error) {
    console.error("the atlas", atlasUrl, error);
    ResourcePool.instance.dropDamaged(atlasUrl);
    return null;
  }
  if (!file?.frames) return null;
  if (!file.meta?.image?.includes(",")) return file as AtlasFile;
  console.error("只支持一张贴图", atlasUrl);
  return null;
}

/** The page's file in the form that the atlas offers and the device can use. */
function pageOf(atlasUrl: string, { meta }: AtlasFile): { page: string; packed: boolean } {
  if (!meta?.image) return { page: atlasUrl.replace(".atlas", ".png"), packed: false };
  // Up to the last slash, or the last backslash if there is no slash: e/1.atlas with p.png gives
  // e/p.png.
  const folder = /^.*[/]/.exec(atlasUrl)?.[0] ?? /^.*\\/.exec(atlasUrl)?.[0] ?? "";
  const suffix = suffixOf(meta);
  return { page: folder + (suffix ? meta.image.replace(".png", suffix) : meta.image), packed: suffix === ".kfc" };
}

/**
 * Without isastc the picture stays as named. With ASTC on the device, iszlib outside the app gives
 * .kfc, otherwise .ktx; without it, S3TC together with isPCNeed gives .ktxpc, and failing that the
 * plain picture is taken.
 */
function suffixOf({ isastc, iszlib, isPCNeed }: NonNullable<AtlasFile["meta"]>): string {
  if (!isastc) return "";
  if (DeviceInfoManager.supportASTC()) return iszlib && !DeviceInfoManager.isApp ? ".kfc" : ".ktx";
  return DeviceInfoManager.supportS3tc() && isPCNeed ? ".ktxpc" : "";
}

/**
 * Offsets are moved to the middle of the untrimmed picture: x 5 of 100 gives 5 - 50 = -45, and y 6
 * with height 40 of 80 gives 40 - 6 - 40 = -6. Object.values sets the play order: whole-number
 * keys ascending, then the others as they stand in the file.
 */
function getAnimationInfo({ frames, meta = {} }: AtlasFile, png: string, { width, height }: Bitmap): AnimationInfo {
  // An interval of 0 is left out, so the animation keeps its own.
  const { interval, offsetX, offsetY, rotate, seat, stride } = meta;
  return {
    png,
    status: 1,
    ...(interval && { interval }),
    ...((offsetX !== undefined || offsetY !== undefined) && { offsetX: offsetX ?? 0, offsetY: offsetY ?? 0 }),
    ...(rotate !== undefined && { rotate }),
    ...(seat && { seat }),
    ...(stride && { stride }),
    frames: Object.values(frames).map(({ frame, spriteSourceSize, sourceSize }) => ({
      width: frame.w,
      height: frame.h,
      bigox: frame.x / width,
      bigoy: frame.y / height,
      sizeWPercent: frame.w / width,
      sizeHPercent: frame.h / height,
      offsetX: spriteSourceSize.x - sourceSize.w / 2,
      offsetY: sourceSize.h / 2 - spriteSourceSize.y - frame.h,
    })),
  };
}
