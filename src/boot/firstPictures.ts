import { EngineGPU } from "../base/assets/EngineGPU";
import { Platform } from "../engine/platform/Platform";
import { PreLoader } from "./login/PreLoader";

/** In the order in which the game asks for them. */
const PICTURES = [
  ...["common", "common_sg", "bottom_tab", "zhujiemian", "left_top", "item"].map((name) => `res/atlas/${name}`),
  ...["battle_num", "cloud", "shadow"].map((name) => `resources/batch_image/${name}`),
];

/**
 * The pictures of the first scene are most of what a first start waits for. They come while the player still reads the
 * login screen, behind the files that the login needs; the browser has them at hand then.
 */
export function fetchFirstPictures(): void {
  if (Platform.isWeChat || Platform.isApp) return;
  const fetchThem = (): void => {
    if (!PreLoader.isAllLoaed) return;
    const kind = EngineGPU.instance()._compressedTextureASTC ? "ktx" : "png";
    for (const name of PICTURES) PreLoader.fetchAhead(`${name}.${kind}`);
  };
  PreLoader.addLoadCallBack(fetchThem);
  fetchThem();
}
