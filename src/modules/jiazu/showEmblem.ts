/*
 * Puts the three emblem pictures of a guild into a view's images. Which pictures stand for null is
 * left to `emblemOf` in the model.
 */
import type { Image } from "../../engine/ui/Image";
import { JiazuModel } from "./JiazuModel";
import type { Guild } from "./messages";

/**
 * Any view with these three images fits, whatever else it holds.
 */
interface Emblem {
  readonly img_qizhi: Image;
  readonly img_huawen: Image;
  readonly img_xingshi: Image;
}

/** Shows whose guild it is. */
export function showEmblem(view: Emblem, guild: Guild | null): void {
  const { qizhi, huawen, xingshi } = JiazuModel.instance.emblemOf(guild);
  view.img_qizhi.skin = qizhi;
  view.img_huawen.skin = huawen;
  view.img_xingshi.skin = xingshi;
}
