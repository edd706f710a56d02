import { unzlibSync } from "fflate";
import { Platform } from "../../engine/platform/Platform";
import type { Bitmap } from "../../engine/resource/Bitmap";
import { INFLATE } from "../background/commands";
import { HttpFileSystem } from "../background/HttpFileSystem";
import { DeviceInfoManager } from "../platform/DeviceInfoManager";
import { type AssetDone, type AssetEntry, AssetPoolBase } from "./AssetPoolBase";
import { BufferTexture, getCompressedTexture } from "./BufferTexture";
import { type ResourceDone, ResourcePool } from "./ResourcePool";
import { TextureType } from "./TextureInfo";

const MEGA = 1_048_576;
const PARKED_MS = 5 * 60_000;
const UI_ATLASES = ["resources/ui_effect/", "res/atlas/"];
const CHARACTERS = "resources/charactor/";
/** A zlib stream begins so; unpacked texture files have marks of their own. */
const ZLIB = 0x78;

interface Load {
  readonly done: ResourceDone;
  readonly packed: boolean;
  readonly priority: number;
  readonly realTime: boolean;
  /** The first copy of the file was damaged. */
  readonly isSecond: boolean;
}

/** Shared pictures, each in the form that suits the device best. */
export class TexturePool extends AssetPoolBase<Bitmap> {
  private static _instance: TexturePool | null = null;

  static get instance(): TexturePool {
    TexturePool._instance ??= new TexturePool();
    return TexturePool._instance;
  }

  /** The host is short of memory: role pictures take their compressed form from now on. */
  memoryLowWarning = false;
  /** Told of every texture that ends. */
  destroyFunc: ((url: string) => void) | null = null;
  private readonly uiUseDic = new Set<string>();
  private readonly loads = new Map<string, Load>();

  constructor() {
    super("TexturePool", 15 * MEGA, PARKED_MS);
  }

  static isKtxTexture(url: string): boolean {
    return getCompressedTexture(url) !== TextureType.RGBA;
  }

  load(url: string, callback: AssetDone<Bitmap>, priority = 0, realTime = false): void {
    this.loadMaybeCompress(url, url.endsWith(".kfc"), callback, priority, realTime);
  }

  /** Packed files hold a zlib stream around the texture. */
  loadMaybeCompress(
    url: string,
    isCompress: boolean,
    callback: AssetDone<Bitmap>,
    priority = 0,
    realTime = false,
  ): void {
    if (!this.checkNeedLoad(url, callback)) return;
    const done: ResourceDone = (_, __, data) => this.loaded(url, data);
    this.start(url, { done, packed: isCompress, priority, realTime, isSecond: false });
  }

  /** A texture whose bytes came inside another file. */
  take(url: string, data: ArrayBuffer, callback: AssetDone<Bitmap>): void {
    if (this.checkNeedLoad(url, callback)) this.onComplete(url, textureOf(url, data), data.byteLength);
  }

  cancel(url: string, callback: AssetDone<Bitmap>): void {
    const load = this.loads.get(url);
    if (!this.findNeedCancelEntry(url, callback) || !load) return;
    this.loads.delete(url);
    ResourcePool.instance.cancel(url, load.done);
  }

  // ---- which file of a picture

  /** The compressed form's name. ASTC files are taken to exist, others are looked up. */
  changeKtxUrl(path: string): string {
    const renamed = (extension: string): string => path.replace(".jpg", extension).replace(".png", extension);
    if (DeviceInfoManager.supportASTC()) return renamed(".ktx");
    const desktop = renamed(".ktxpc");
    return DeviceInfoManager.supportS3tc() && HttpFileSystem.hasRes(desktop) ? desktop : path;
  }

  changeKfcUrl(path: string): string {
    const packed = path.replace(/\.(png|jpg)$/, ".kfc");
    return DeviceInfoManager.supportASTC() && HttpFileSystem.hasRes(packed) ? packed : path;
  }

  /** The file to load for a picture on this device. */
  checkKtxUrl(path: string, isAtlas: boolean): string {
    const isOwn = this.uiUseDic.has(path);
    if (!DeviceInfoManager.supportASTC()) return isOwn ? path : this.changeKtxUrl(path);
    const compressed = this.changeKtxUrl(path);
    if (DeviceInfoManager.uiUseAstc) {
      if (isOwn && Platform.isQQ) return path;
      return isAtlas || HttpFileSystem.hasRes(compressed) ? compressed : path;
    }
    if (isOwn) return path;
    if (!isAtlas) return HttpFileSystem.hasVersion(compressed) ? compressed : path;
    if (UI_ATLASES.some((folder) => path.includes(folder))) return compressed;
    if (path.includes(CHARACTERS)) {
      const wants = Platform.isApp ? this.isKtxPath(path) : this.memoryLowWarning;
      return wants ? compressed : path;
    }
    return this.isKtxPath(path) ? compressed : path;
  }

  /** The file to fetch in advance; some pages are packed once more. */
  preLoadCheckKfcUrl(path: string, isKfc: boolean): string {
    const isOwn = this.uiUseDic.has(path);
    if (!DeviceInfoManager.supportASTC()) return isOwn ? path : this.changeKtxUrl(path);
    if (isOwn && !DeviceInfoManager.uiUseAstc) return path;
    const compressed = this.changeKtxUrl(path);
    if (!HttpFileSystem.hasRes(compressed)) return path;
    return isKfc ? compressed.replace(/\.ktx$/, ".kfc") : compressed;
  }

  /** This picture always loads as it is. */
  setUIAtlasUse(path: string): void {
    this.uiUseDic.add(path);
  }

  /** No host of ours fetches pictures by itself. */
  checkUseEngineImage(_url: string): boolean {
    return false;
  }

  getAllURLDic(): ReadonlySet<string> {
    return new Set(this.entries.keys());
  }

  protected doRecover({ url, res }: AssetEntry<Bitmap>): void {
    ResourcePool.instance.recoverByOutside(url);
    res?.dispose();
    this.destroyFunc?.(url);
  }

  private isKtxPath(path: string): boolean {
    return HttpFileSystem.hasRes(this.changeKtxUrl(path));
  }

  private start(url: string, load: Load): void {
    const { done, packed, priority, realTime } = load;
    this.loads.set(url, load);
    ResourcePool.instance.load(url, done, priority, realTime, false, packed ? INFLATE : 0);
  }

  private loaded(url: string, data: ArrayBuffer | null): void {
    const load = this.loads.get(url);
    const texture = data && textureOf(url, data, load?.packed);
    if (data && !texture && load && !load.isSecond) {
      ResourcePool.instance.dropDamaged(url);
      this.start(url, { ...load, isSecond: true });
      return;
    }
    this.loads.delete(url);
    this.onComplete(url, texture, data?.byteLength ?? 0);
  }
}

/** Null when the bytes are no picture that the GPU takes. */
function textureOf(url: string, data: ArrayBuffer, packed = false): Bitmap | null {
  try {
    return new BufferTexture(packed ? unpacked(data) : data, url);
  } catch (error) {
    console.error("the picture", url, error);
    return null;
  }
}

/** The texture in a file that may be packed once more: a preload may have fetched it without unpacking it. */
export function unpacked(data: ArrayBuffer): ArrayBuffer {
  return new Uint8Array(data)[0] === ZLIB ? unzlibSync(new Uint8Array(data)).slice().buffer : data;
}
