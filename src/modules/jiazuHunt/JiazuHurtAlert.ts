/*
 * Supplies JiazuClaimAlert with a title, a second button, a summary and the claimable rows for the
 * guild's total damage. The summary and rows are getters, so each read reflects the current
 * JiazuModel.
 */
import { bigNumToString } from "../common/numbers";
import { WindowManager } from "../core/WindowManager";
import { JiazuClaimAlert } from "../jiazu/JiazuClaimAlert";
import { JiazuCtrl } from "../jiazu/JiazuCtrl";
import { JiazuModel } from "../jiazu/JiazuModel";
import type { Claimable } from "../widgets/Claimable";

const TIMES = 901806;

/** What all hunters have dealt brings each of them something. */
export class JiazuHurtAlert extends JiazuClaimAlert {
  protected readonly title = "围猎奖励";

  protected override readonly more = ["次数奖励", () => WindowManager.instance.openDialog(TIMES)] as const;

  protected get about(): string {
    return `帮会累计伤害：${bigNumToString(JiazuModel.instance.selfFamilyInfo?.[18])}`;
  }

  protected get rows(): readonly Claimable[] {
    return JiazuModel.instance.hitRewards.map(({ row: { id, need, award }, reached, state }) => {
      const [shown, needed] = [bigNumToString(reached), bigNumToString(need)];
      // Compares the raw numbers, not the shortened texts, and meeting the need exactly counts:
      // 500 of 500 is green, 499 is red.
      const colour = reached >= need ? "#2be45e" : "#ef432c";
      return {
        id,
        text: `帮会累计伤害达到${needed}<font color="${colour}">(${shown}/${needed})</font>`,
        rewards: award,
        state,
        // Only the id is sent; the row's state changes when the model does.
        claim: () => JiazuCtrl.instance.FamilyGetHuntHitRewardReq(id),
      };
    });
  }
}
