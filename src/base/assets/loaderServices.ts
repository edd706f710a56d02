import { loader } from "../../engine/loader/LoaderManager";
import { type PageKind, setLoaderServices, type Urgency } from "../../engine/loader/roads";
import type { Bitmap } from "../../engine/resource/Bitmap";
import { Resource } from "../../engine/resource/Resource";
import { AnimationLoader } from "../animation/AnimationLoader";
import { BufferTexture } from "./BufferTexture";
import { ResourcePool } from "./ResourcePool";
import { TexturePool, unpacked } from "./TexturePool";

const SOON: Urgency = { priority: 0, realTime: true };

function loadData(url: string, { priority, realTime }: Urgency): Promise<ArrayBuffer> {
  return new Promise((ready, failed) =>
    ResourcePool.instance.load(
      url,
      (_, __, data) => (data ? ready(data) : failed(new Error(`${url} can't be had`))),
      priority,
      realTime,
    ),
  );
}

async function loadPicture(url: string, pageKind: PageKind): Promise<Bitmap> {
  const file = TexturePool.instance.checkKtxUrl(url, pageKind !== null);
  const data = await loadData(file, SOON);
  try {
    return new BufferTexture(data, file, true);
  } catch (error) {
    console.warn("the picture", file, "is loaded again:", error);
    dropDamaged(file);
    return new BufferTexture(await loadData(file, SOON), file, true);
  }
}

const dropDamaged = (url: string): void => ResourcePool.instance.dropDamaged(url);

/** From now on the engine's loader gets versioned files through the pools, in the form that suits the device. */
export function useLoaderServices(): void {
  setLoaderServices({ loadData, loadPicture, dropDamaged });
  ResourcePool.instance.onBack = () => {
    loader.loadLost();
    AnimationLoader.loadLost();
  };
}

/** Some pictures come packed, or in one file with what tells their frames. */
function pictureIn(url: string, data: ArrayBuffer): ArrayBuffer {
  if (url.endsWith(".astc")) return AnimationLoader.pageIn(url, data);
  return url.endsWith(".kfc") ? unpacked(data) : data;
}

/** After the GPU was reset its pictures are fetched once more, mostly from the device's own cache. */
export function restorePictures(): void {
  for (const texture of Resource.live) {
    if (!(texture instanceof BufferTexture)) continue;
    texture.blank();
    loadData(texture.url, SOON)
      .then((data) => texture.destroyed || texture.refill(pictureIn(texture.url, data)))
      .catch((error) => console.error("restoring", texture.url, error));
  }
}
