/*
 * Lists what one kind of coffin may hold for the player's present level. The kind arrives as the
 * opening parameter and picks both the title and the reward row.
 */
import { formatItemData } from "../common/items";
import { SceneRichesCfg } from "../config/SceneRichesCfg";
import type { ItemRecord } from "../player/messages";
import { PlayerModel } from "../player/PlayerModel";
import { CustomList } from "../widgets/CustomList";
import { DayDropTreasureItem } from "./DayDropTreasureItem";
import { DayDropTreasureRewardAlertUI } from "./ui/DayDropTreasureRewardAlertUI";

const JADE = 1;

/** What a kind of coffin may hold. */
export class DayDropTreasureRewardAlert extends DayDropTreasureRewardAlertUI {
  private readonly list = CustomList.create("v", 40, 0, 536, 232, DayDropTreasureItem, 30, 4) as CustomList<ItemRecord>;

  protected override initialize(): void {
    super.initialize();
    this.boxList.addChild(this.list);
  }

  protected override setOpenParam(type: number | null): void {
    // Any value but 1 gets the gold title, null included.
    this.titleTxt.text = type === JADE ? "宠物玉椁预览" : "伙伴金棺预览";
    // A missing kind is looked up as 0. If no row is found, the list's data is left untouched.
    const rewards = SceneRichesCfg.instance.get_reward(PlayerModel.instance.level, type ?? 0);
    if (rewards) this.list.datas = formatItemData(rewards);
  }
}
