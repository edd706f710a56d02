/*
 * Shows one reward for damage at a time: the first that is still to be earned or claimed, or the
 * plain joinRewards once none is left. The states come from DungeonModel, the rewards from the
 * config row of the current scene and level. The item's needTip also serves as the switch between
 * showing a tip and claiming.
 */
import { GlobalData } from "../../base/GlobalData";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { bigNumToString, numToUpperCase } from "../common/numbers";
import { SceneCrossBossCfg } from "../config/bossTables";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { DungeonModel } from "../dungeon/DungeonModel";
import { ZDCanyuJiangliWidgetUI } from "./ui/ZDCanyuJiangliWidgetUI";

const [NOT_YET, CLAIMABLE] = [0, 1];

/** What the player gets for what he has done to a boss so far. */
export class ZDCanyujiangliWidget extends ZDCanyuJiangliWidgetUI {
  protected override initialize(): void {
    super.initialize();
    this.damageDescTxt.color = "#fffbcd";
    this.item.nameVisible = false;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "DUNGEON_UPDATE_JOIN_AWARD", this, this.refresh);
    this.addAutoListener(this.item, "click", this, () => {
      // refresh clears needTip only when a reward is ready, so other taps send no claim.
      if (!this.item.needTip) DungeonCtrl.instance.getJoinAward();
    });
  }

  override onOpened(): void {
    super.onOpened();
    this.refresh();
  }

  private refresh(): void {
    const row = SceneCrossBossCfg.instance.getCfgByMapIdAndLv(SceneUtil.currSceneId, SceneUtil.currSceneLevel);
    this.RED_POINT.visible = false;
    this.joinRewardNode.visible = row !== null;
    const states = DungeonModel.instance.joinAward;
    if (!row || states.length === 0) return;
    // The first fit in list order wins: [[0, 2], [1, 1], [2, 0]] gives tier 1, claimable. If none
    // fits, tier is -1.
    const [tier, state] = states.find(([, known]) => known === NOT_YET || known === CLAIMABLE) ?? [-1, NOT_YET];
    // No reward has the index -1, so the fallback with joinRewards applies.
    const [needed, rewards] = row.damageRewards[tier] ?? [0, row.joinRewards];
    const [[id, count] = [0, 0]] = rewards;
    const isReady = state === CLAIMABLE;
    this.item.dataSource = [id, count, 0, null];
    this.item.needTip = !isReady;
    this.RED_POINT.visible = isReady;
    // Tiers count from 0, the title from 1.
    this.joinLvName.text = tier < 0 ? "参与奖" : `参与奖励·${numToUpperCase(tier + 1)}`;
    if (tier < 0) this.damageDescTxt.text = "已领完全部奖励";
    else this.damageDescTxt.text = isReady ? "点击领取" : `${bigNumToString(needed)}伤害可领`;
  }
}
