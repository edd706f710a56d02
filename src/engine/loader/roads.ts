import { ImageSource } from "pixi.js";
import { Bitmap } from "../resource/Bitmap";

/** How the packed pages of an atlas end. "" is a page whose atlas doesn't say it, null a picture that is no page. */
export type PageKind = ".ktx" | ".kfc" | "" | null;

export interface Urgency {
  readonly priority: number;
  readonly realTime: boolean;
}

/** Where the loader gets its files from. */
export interface LoaderServices {
  loadData(url: string, urgency: Urgency): Promise<ArrayBuffer>;
  loadPicture(url: string, pageKind: PageKind): Promise<Bitmap>;
  /** The data that came can't be read; kept copies of it are given up. */
  dropDamaged?(url: string): void;
}

/** Files by plain requests, as the login screen needs them. */
class PlainRoad implements LoaderServices {
  /** Put in front of every URL. */
  basePath = "";
  /** The version of each file, by its URL. */
  versions = new Map<string, string>();

  async loadData(url: string): Promise<ArrayBuffer> {
    return (await this.fetch(url)).arrayBuffer();
  }

  async loadPicture(url: string): Promise<Bitmap> {
    return new Bitmap(await decode(await (await this.fetch(url)).blob()), url);
  }

  private async fetch(url: string): Promise<Response> {
    const version = this.versions.get(url);
    const full = url.startsWith("data:") ? url : `${this.basePath}${url}${version ? `?v=${version}` : ""}`;
    const answer = await fetch(full);
    if (!answer.ok) throw new Error(`${full}: ${answer.status}`);
    return answer;
  }
}

export const plainRoad = new PlainRoad();

let services: LoaderServices | null = null;

/** While the game runs its own pools bring the files; null takes the plain road, as the login screen does. */
export function setLoaderServices(value: LoaderServices | null): void {
  services = value;
}

/** Pictures that stand in the URL itself need no pool. */
export const roadOf = (url: string): LoaderServices => (services && !url.startsWith("data:") ? services : plainRoad);

/** Off the main thread where the browser can. The colours reach the GPU premultiplied either way. */
async function decode(file: Blob): Promise<ImageSource> {
  if (typeof createImageBitmap === "function") {
    const picture = await createImageBitmap(file, { premultiplyAlpha: "premultiply", colorSpaceConversion: "none" });
    return new ImageSource({ resource: picture, alphaMode: "premultiplied-alpha" });
  }
  const picture = document.createElement("img");
  picture.src = URL.createObjectURL(file);
  await picture.decode().finally(() => URL.revokeObjectURL(picture.src));
  return new ImageSource({ resource: picture, alphaMode: "premultiply-alpha-on-upload" });
}
