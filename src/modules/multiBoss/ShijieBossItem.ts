/*
 * Turns a boss row into the look of its era's cell: two pictures numbered by the era, and a lock
 * text that is empty once the player's era level reaches it.
 */
import { eraOf, type FieldBoss } from "../config/bossTables";
import { PlayerModel } from "../player/PlayerModel";
import { LayerCell, type LayerLook } from "./LayerCell";

export const TOO_YOUNG = "转职等级不足，请提升后再来。";

/** The bosses of an era. */
export class ShijieBossItem extends LayerCell {
  protected override lookOf(row: FieldBoss): LayerLook {
    const era = eraOf(row);
    const isOpen = PlayerModel.instance.eraLevel >= era;
    return {
      name: `zongzi/icon_zongzi_dengji${era}.png`,
      chosenName: `zongzi/icon_zongzi_dengjixz${era}.png`,
      isOpen,
      lock: isOpen ? "" : TOO_YOUNG,
    };
  }
}
