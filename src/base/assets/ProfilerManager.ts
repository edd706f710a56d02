import { Node } from "../../engine/display/Node";
import { WebGLContext } from "../../engine/gl/WebGLContext";
import { watchUploads } from "../../engine/gl/watchUploads";
import { Loader } from "../../engine/loader/Loader";
import { Texture } from "../../engine/resource/Texture";
import { Stage } from "../../engine/stage/Stage";
import { AppConfig } from "../platform/AppConfig";
import { PlatParams } from "../platform/PlatParams";
import { AssetPoolBase } from "./AssetPoolBase";
import { BufferTexture } from "./BufferTexture";
import { ProfileViewUI } from "./ProfileViewUI";
import { TexturePool } from "./TexturePool";

interface TextureRecord {
  readonly url: string | null;
  readonly texture: WebGLTexture;
  name: string;
  size: number;
}

const LISTS = ["ui", "scene", "uiKtx", "sceneKtx", "noUrl"] as const;
type ListName = (typeof LISTS)[number];

const WARNINGS: Readonly<Record<ListName, string>> = {
  ui: "_uitextureAry cache",
  scene: "_scenetextureAry cache",
  uiKtx: "_uiKtxUrlTextureAry cache",
  sceneKtx: "_sceneKtxUrlTextureAry cache",
  noUrl: "",
};
const SIZES: readonly (readonly [list: ListName, label: string])[] = [
  ["ui", "pngsize:"],
  ["scene", "scenepngsize:"],
  ["uiKtx", "uiktx size:"],
  ["sceneKtx", "scenektx size:"],
  ["noUrl", "nourl size:"],
];
/** Always there sooner or later: the bottom bar, dots, corners, back buttons and common grounds. */
const SKIPPED = [
  "bottom_tab/floor_common_daohanglan01.png",
  "bottom_tab/floor_common_daohanglan02.png",
  "bottom_tab/frame_common_dhlxuanzhong.png",
  "common/icon_common_hongdian.png",
  "common/quality_common_corner5.png",
  "bottom_tab/btn_common_fanhui.png",
  "common/bg_common_beijing.png",
  "bottom_tab/btn_common_fanhui01.png",
  "common/bg_common_beijing01.png",
].flatMap((path) => [path, path.replace(".png", ".ktx")]);
const SCENE = /resources\/(map|charactor|effect|batch_image|particle)\//;
const MEGA = 1_048_576;

/** In megabytes. */
const sizeOf = (list: readonly TextureRecord[]): number => list.reduce((sum, { size }) => sum + size, 0) / MEGA;

const emptyLists = (): Record<ListName, TextureRecord[]> => ({ ui: [], scene: [], uiKtx: [], sceneKtx: [], noUrl: [] });

/** Finds textures that nobody gave back: notes every one that the GPU makes. In the console: `game.profiler`. */
export class ProfilerManager {
  static enableProfiler = true;
  /** Files whose handles are followed: `game.profiler.debugUrls.add("res/atlas/common.png")`. */
  static readonly debugUrls = AssetPoolBase.debugUrls;
  private static readonly lists = emptyLists();
  private static started = emptyLists();
  private static startedEngineUI: readonly string[] = [];
  private static view: ProfileViewUI | null = null;
  /** Made without a word of what they are: their first picture tells it. */
  private static readonly unnamed = new WeakMap<WebGLTexture, TextureRecord>();
  private static make: () => WebGLTexture = () => ({});
  private static end: (texture: WebGLTexture | null) => void = () => {};

  /** Takes the place of the context's own functions. Released clients keep those. */
  static init(): void {
    const gl = WebGLContext.main;
    if (AppConfig.isRelease) ProfilerManager.enableProfiler = false;
    if (!ProfilerManager.enableProfiler || !gl) return;
    ProfilerManager.make = gl.createTexture.bind(gl);
    ProfilerManager.end = gl.deleteTexture.bind(gl);
    gl.createTexture = () => {
      const { url = null, kind = "", bytes = 0 } = WebGLContext.making ?? {};
      return ProfilerManager.createTexture(url, kind, bytes);
    };
    gl.deleteTexture = ProfilerManager.deleteTexture;
    watchUploads(gl, (texture, name, size) => {
      const record = ProfilerManager.unnamed.get(texture);
      if (record) Object.assign(record, { name, size });
    });
  }

  /** A point where the start halts, for a look at what is there by then. */
  static getPauseType(): number {
    return PlatParams.debugConfig.pauseType ?? 0;
  }

  static createTexture(source: string | null, name: string, size = 0): WebGLTexture {
    const texture = ProfilerManager.make();
    const url = source && getURL(source);
    const record = { url, texture, name, size };
    const listName = url ? listOf(url) : "noUrl";
    const list = ProfilerManager.lists[listName];
    if (url && list.some((other) => other.url === url)) console.warn(WARNINGS[listName], url);
    list.push(record);
    if (!name) ProfilerManager.unnamed.set(texture, record);
    return texture;
  }

  static deleteTexture(texture: WebGLTexture | null): void {
    for (const name of LISTS) {
      const list = ProfilerManager.lists[name];
      const at = list.findIndex((record) => record.texture === texture);
      if (at >= 0) list.splice(at, 1);
    }
    ProfilerManager.end(texture);
  }

  /** The GPU has lost all textures. */
  static forget(): void {
    for (const name of LISTS) ProfilerManager.lists[name].length = 0;
  }

  /** Notes what is there now. */
  static startSnapshop(): void {
    ProfilerManager.started = emptyLists();
    for (const name of LISTS) ProfilerManager.started[name] = [...ProfilerManager.lists[name]];
    ProfilerManager.startedEngineUI = getEngineUIAry();
  }

  /** Prints what has come since and is still there. */
  static endSnapshop(): void {
    ProfilerManager.printNew("ui", "uipng多出来的");
    print(
      "引擎ui多出来的",
      getEngineUIAry().filter((url) => !ProfilerManager.startedEngineUI.includes(url)),
    );
    ProfilerManager.printNew("scene", "scenepng多出来的");
    ProfilerManager.printNew("noUrl", "nourl多出来的");
    ProfilerManager.printNew("uiKtx", "uiktx多出来的");
    ProfilerManager.printNew("sceneKtx", "scenektx多出来的");
  }

  static printSize(): void {
    for (const [name, label] of SIZES) console.error(label, sizeOf(ProfilerManager.lists[name]));
  }

  /** Shows on the stage how many textures there are and how many megabytes they take. */
  static showProfilerView(value: boolean, x = 0, y = 0): void {
    if (!value) {
      ProfilerManager.view?.destroy();
      ProfilerManager.view = null;
      return;
    }
    ProfilerManager.view ??= Stage.instance.addChild(
      new ProfileViewUI(() =>
        SIZES.map(([name, label]) => {
          const list = ProfilerManager.lists[name];
          return `${label} ${sizeOf(list).toFixed(1)} (${list.length})`;
        }),
      ),
    );
    ProfilerManager.view.pos(x, y);
  }

  /** Prints textures that neither the pool nor the loader knows. */
  static comp(): void {
    const { lists } = ProfilerManager;
    const pooled = new Set([...TexturePool.instance.getAllURLDic()].map(getURL));
    const inScenes = [...lists.sceneKtx, ...lists.scene].filter(({ url }) => !pooled.has(url ?? ""));
    print("scene多出来的", inScenes);
    const loaded = new Set([...[...Loader.loadedMap.keys()].map(getURL), ...getEngineUIAry()]);
    const inWindows = [...lists.uiKtx, ...lists.ui].filter(({ url }) => !loaded.has(url ?? ""));
    print("ui多出来的", inWindows);
  }

  /** Prints the lists of all that came from files. */
  static getInfo(): void {
    const labels = { ui: "uipng", scene: "scenePng", uiKtx: "uiKtx", sceneKtx: "sceneKtx" } as const;
    for (const [name, label] of Object.entries(labels)) {
      const list = ProfilerManager.lists[name as ListName];
      print(
        label,
        [...list].sort((a, b) => b.size - a.size),
      );
    }
  }

  /** Prints what holds pictures without being shown. */
  static uiCacheSetHideNode(): void {
    const hidden = [...Loader.objectSet].map(([key, { owners }]) => ({
      key,
      owners: owners.filter((owner) => owner instanceof Node && !owner.displayedInStage),
    }));
    print(
      "cacheSet中可能有问题的",
      hidden.filter(({ owners }) => owners.length > 0),
    );
  }

  /** All textures that there are. */
  static get records(): readonly TextureRecord[] {
    return LISTS.flatMap((name) => ProfilerManager.lists[name]);
  }

  private static printNew(name: ListName, label: string): void {
    const before = ProfilerManager.started[name];
    const isNew = ({ texture, url }: TextureRecord): boolean =>
      !before.some((record) => record.texture === texture) && !(url && isIn(before, url));
    print(label, ProfilerManager.lists[name].filter(isNew));
  }
}

/** Errors are printed also where the game has silenced its log. */
const print = (label: string, list: readonly unknown[]): void => console.error(label, list.length, list);

/** The files behind the pictures of windows. */
function getEngineUIAry(): string[] {
  const files = new Set<string>();
  for (const value of Loader.loadedMap.values()) {
    const bitmap = value instanceof Texture ? value.bitmap : null;
    const url = bitmap instanceof BufferTexture ? bitmap.url : bitmap?._url;
    if (url) files.add(getURL(url));
  }
  return [...files];
}

/** Without host and version, so that the same file always has the same name. */
const getURL = (url: string): string => url.replace(/\?.*$/, "").replace(/^.*?(?=(?:res|resources|datas)\/)/, "");

function listOf(url: string): ListName {
  const isPacked = /\.(ktx|kfc)$/.test(url);
  if (SCENE.test(url)) return isPacked ? "sceneKtx" : "scene";
  return isPacked ? "uiKtx" : "ui";
}

const isIn = (records: readonly TextureRecord[], url: string): boolean =>
  records.some((record) => record.url === url) || SKIPPED.some((part) => url.includes(part));
