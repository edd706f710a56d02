/*
 * Lists the exchange rows of the bound activity, with the token held below them. Rows and their
 * order come from the config, counts and locks from the model, so each read reflects the latest
 * server message. Exchanging is left to a dialog, which gets both activity ids and the whole row.
 */
import type { RowOf } from "../../../content/table";
import { getPropCountById } from "../common/costs";
import { getItemNameById } from "../common/items";
import { ActivityCommonCfg } from "../config/ActivityCommonCfg";
import { WindowManager } from "../core/WindowManager";
import { type Claimable, ClaimState } from "../widgets/Claimable";
import type { ClaimFoot } from "../widgets/ClaimPage";
import { ActivityCommonModel } from "./ActivityCommonModel";
import { ActivityCommonPage } from "./ActivityCommonPage";

const ALERT = 902208;

/** What can be had for the tokens of the activity. */
export class ActivityCommonCarnivalPanel extends ActivityCommonPage {
  protected readonly title = "盛会兑换";
  protected readonly about = "以徽记换取珍宝\n逾期不候";

  private get goods(): readonly RowOf<"activity_common_carnival">[] {
    return ActivityCommonCfg.instance.getCfgsCarnival(this.getActionId());
  }

  protected override get foot(): ClaimFoot | null {
    // The token is read from the first cost of the first row alone. Without rows or costs there is
    // no foot.
    const token = this.goods[0]?.cost[0]?.[0];
    return token ? { text: `拥有${getItemNameById(token)}：${getPropCountById(token)}` } : null;
  }

  protected override get rows(): readonly Claimable[] {
    const sub = this.getActionId();
    const model = ActivityCommonModel.instance;
    return this.goods.map((row) => {
      const { id, num, condition, cost, award } = row;
      // With num 3, a count of 2 leaves the row open and 3 marks it claimed.
      const count = model.getExchageCount(sub, id);
      const [item = 0, price = 0] = cost[0] ?? [];
      return {
        id,
        text: `${getItemNameById(item)}x${price}<span style="color:#b8bfc9">　已兑换${count}/${num}</span>`,
        rewards: award,
        state: count >= num ? ClaimState.claimed : ClaimState.notYet,
        ...(!model.isExchageUnlock(sub, condition) && { lock: "兑换上一档解锁" }),
        // Stays empty because no row here is given the ready state; exchanging goes through the
        // button below.
        claim: () => {},
        go: ["兑换", () => WindowManager.instance.openDialog(ALERT, [this.getMainActionId(), sub, row])],
      };
    });
  }
}
