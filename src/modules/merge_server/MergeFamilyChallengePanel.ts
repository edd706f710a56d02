import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import { jiazuFacts } from "../jiazu/facts";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import type { Claimable } from "../widgets/Claimable";
import { type ClaimFoot, ClaimPage } from "../widgets/ClaimPage";
import { MergeCtrl } from "./MergeCtrl";
import { MergeModel, TASK } from "./MergeModel";
import { askChallenge } from "./messages";

/** Both need a guild. */
function inGuild(run: () => void): void {
  if (jiazuFacts.guildName() === "") SystemNoticeManager.instance.addNotice("请先加入帮会", true);
  else run();
}

/** What the members of a guild do together, and what their points bring each of them. */
export class MergeFamilyChallengePanel extends ClaimPage {
  protected readonly title = "帮会挑战";
  protected readonly about = "全帮同心完成挑战\n积分越高，人人奖励越多";
  protected readonly changes = ["MERGE_FAMILY_INFO_REPLY"] as const;

  protected override get end(): number {
    return MergeModel.instance.challengeEnd;
  }

  protected override ask(): void {
    MergeCtrl.instance.ask(askChallenge);
  }

  protected get rows(): readonly Claimable[] {
    const model = MergeModel.instance;
    return DataCfg.rows("family_challenge").map((row) => ({
      id: row.id,
      text:
        row.kind === TASK
          ? `${row.describe}<span style='color:#ffd592'>　积分+${row.specialReward}</span>`
          : row.describe,
      progress: model.challengeProgress(row),
      rewards: row.reward,
      state: model.challengeState(row),
      claim: () => inGuild(() => MergeCtrl.instance.publishMergeFamilyGive(row.id)),
      go: row.kind === TASK ? ["前往", () => inGuild(() => WindowManager.instance.openByActionId(row.jumpfunc))] : null,
    }));
  }

  protected override get foot(): ClaimFoot {
    return { text: `帮会挑战积分：${MergeModel.instance.familyChallengeScore}` };
  }
}
