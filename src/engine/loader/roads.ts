import { ImageSource } from "pixi.js";
import { Bitmap } from "../resource/Bitmap";

export type FetchedPicture = Bitmap;

/** How packed atlas pages end, when the atlas says it. */
export type PageKind = ".ktx" | ".kfc" | null;

export interface Urgency {
  readonly priority: number;
  readonly realTime: boolean;
}

/** The game's own files: versioned, cached, decoded off the main thread. */
export interface LoaderServices {
  loadData(url: string, urgency: Urgency): Promise<ArrayBuffer>;
  loadPicture(url: string, pageKind: PageKind): Promise<Bitmap>;
}

/** Put in front of every URL of the plain road, and the versions that it adds. */
export const plainRoad = {
  basePath: "",
  versions: new Map<string, string>(),
};

let services: LoaderServices | null = null;

/** While the game runs its own pools bring the files; null takes the plain road, as the login screen does. */
export function setLoaderServices(value: LoaderServices | null): void {
  services = value;
}

export function fetchData(url: string, urgency: Urgency): Promise<ArrayBuffer> {
  return services ? services.loadData(url, urgency) : fetchPlain(url).then((answer) => answer.arrayBuffer());
}

export function fetchPicture(url: string, pageKind: PageKind): Promise<Bitmap> {
  return services && !url.startsWith("data:") ? services.loadPicture(url, pageKind) : fetchPlainPicture(url);
}

async function fetchPlain(url: string): Promise<Response> {
  const version = plainRoad.versions.get(url);
  const full = url.startsWith("data:") ? url : `${plainRoad.basePath}${url}${version ? `?v=${version}` : ""}`;
  const answer = await fetch(full);
  if (!answer.ok) throw new Error(`${full}: ${answer.status}`);
  return answer;
}

async function fetchPlainPicture(url: string): Promise<Bitmap> {
  const blob = await (await fetchPlain(url)).blob();
  const picture = await createImageBitmap(blob, { premultiplyAlpha: "premultiply", colorSpaceConversion: "none" });
  return new Bitmap(new ImageSource({ resource: picture, alphaMode: "premultiplied-alpha" }), url);
}
