/*
 * Fills the shared list window when it opens: one row for playing any match, then one for each
 * final placing in the config table.
 */
import { pairsIn } from "../../utils/collections/pairs";
import { BlendCfg } from "../config/BlendCfg";
import { DataCfg } from "../config/DataCfg";
import { JiazuGameRewardItem } from "./JiazuGameRewardItem";
import { P } from "./params";
import { JiazuGameListDialogUI } from "./ui/JiazuGameListDialogUI";
import type { RewardRow } from "./ui/JiazuGameRewardItemUI";

/**
 * Keyed by the rank column of the table; a rank without an entry, such as 3, leaves the row named
 * just 帮会.
 */
const PLACES: Readonly<Record<number, string>> = { 1: "冠军", 2: "亚军", 4: "四强", 8: "八强" };

/** What the league brings. */
export class JiazuGameAwardDialog extends JiazuGameListDialogUI {
  protected override initialize(): void {
    super.initialize();
    this.list.cell = JiazuGameRewardItem;
  }

  override onOpened(): void {
    super.onOpened();
    this.titleTxt.text = "联赛奖励";
    this.aboutTxt.text = "奖励在每场比赛结束后通过邮件发放";
    this.emptyBox.visible = false;
    const match: RewardRow = {
      name: "参与每场比赛",
      reward: pairsIn(BlendCfg.instance.getIntParam(P.scoreRewards) ?? []),
    };
    // Rewards here are used as the table holds them, while the score reward above is a flat
    // parameter that pairsIn has to group first.
    const finals = DataCfg.rows("family_battle_rank");
    this.list.array = [match, ...finals.map(({ rank, reward }) => ({ name: `帮会${PLACES[rank] ?? ""}`, reward }))];
  }
}
