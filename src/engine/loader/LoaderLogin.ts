import { Texture } from "../resource/Texture";
import { documentOf, Loader, type LoadType, textOf } from "./Loader";
import { type LoaderServices, plainRoad } from "./roads";

/** The loader of the login screen in the native app shell: always by plain requests, with tables of its own. */
export class LoaderLogin extends Loader {
  static override readonly loadedMap: typeof Loader.loadedMap = new Map();
  static override readonly atlasMap: typeof Loader.atlasMap = new Map();
  static override readonly preLoadedMap: typeof Loader.preLoadedMap = new Map();
  static override readonly cacheSet: typeof Loader.cacheSet = new Map();
  static override readonly objectSet: typeof Loader.objectSet = new Map();
  static override readonly groupMap: typeof Loader.groupMap = new Map();
  protected static override readonly title = "LoaderLogin";

  protected override readonly tables = LoaderLogin;

  /** Frees what a picture or an atlas takes on the GPU; it comes back when it is drawn. */
  static clearTextureRes(url: string): void {
    const picture = LoaderLogin.getRes<unknown>(LoaderLogin.getAtlas(url)?.[0] ?? url);
    if (picture instanceof Texture) picture.source?.releaseResource(true);
  }

  protected override road(): LoaderServices {
    return plainRoad;
  }

  protected override read(data: unknown, type: LoadType): unknown {
    if (type === "text") return textOf(data);
    return type === "xml" ? documentOf(data) : super.read(data, type);
  }
}
