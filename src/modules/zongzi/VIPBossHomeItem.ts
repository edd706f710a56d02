/*
 * Turns a row of scene_home_boss into the look of its layer cell, with art picked by layer number
 * and a lock text only below the era range.
 */
import type { RowOf } from "../../../content/table";
import { LayerCell, type LayerLook } from "../multiBoss/LayerCell";
import { PlayerModel } from "../player/PlayerModel";

/** A layer of the bosses at home. */
export class VIPBossHomeItem extends LayerCell {
  protected override lookOf({ level, era, lockText }: RowOf<"scene_home_boss">): LayerLook {
    // The end is exclusive: with era [0, 9] an era level of 8 is open and 9 is not. A missing end
    // leaves the range open upwards.
    const [first = 0, end = Number.POSITIVE_INFINITY] = era;
    const { eraLevel } = PlayerModel.instance;
    return {
      name: `zongzi/icon_cengshu${level}.png`,
      chosenName: `zongzi/icon_cengshuxz${level}.png`,
      isOpen: first <= eraLevel && eraLevel < end,
      lock: eraLevel < first ? lockText : "",
    };
  }
}
