/*
 * Fills one row of the damage ranking with place, name, damage and the first reward item, taking
 * the rewards from the boss table when the row brings none.
 */
import { formatItemData } from "../common/items";
import { bigNumToString } from "../common/numbers";
import { SceneCrossBossCfg } from "../config/bossTables";
import { ThreeWorldsModel } from "./ThreeWorldsModel";
import { type RankRow, ThreeWorldsRankItemsUI } from "./ui/ThreeWorldsRankItemsUI";

const PICTURES = 3;

/** What a place is worth in the fight that goes on. */
function rewardsOf(rank: number): NonNullable<RankRow[2]> {
  // Uses the scene the player is in, so the fallback fits a fight going on there. Places count
  // from 1 and the table from 0: rank 1 reads rankRewards[0]. A missing scene or place gives an
  // empty list.
  const { mapId, mapLv } = ThreeWorldsModel.instance;
  return SceneCrossBossCfg.instance.getCfgByMapIdAndLv(mapId, mapLv)?.rankRewards[rank - 1]?.[1] ?? [];
}

export class ThreeWorldsRankItem extends ThreeWorldsRankItemsUI {
  protected override initialize(): void {
    super.initialize();
    this.item.nameVisible = false;
  }

  override setData(row: RankRow | null): void {
    super.setData(row);
    if (!row) return;
    // The default applies only when the third element is undefined; rows from a recorded fight
    // bring their own rewards, even an empty list.
    const [[, name, rank], damage, rewards = rewardsOf(rank)] = row;
    // True for places 1 to 3, which have a picture such as icon_paihang_No2.png; from place 4 on,
    // the number is shown instead.
    const isFirst = rank <= PICTURES;
    this.rankImg.skin = isFirst ? `common/icon_paihang_No${rank}.png` : "";
    this.rankTxt.visible = !isFirst;
    this.rankTxt.text = `${rank}`;
    this.nameTxt.text = name;
    this.damageTxt.text = `伤害：${bigNumToString(damage)}`;
    this.item.dataSource = formatItemData(rewards)[0] ?? null;
  }
}
