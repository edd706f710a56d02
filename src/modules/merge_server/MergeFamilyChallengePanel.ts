/*
 * Builds the claim page of the guild challenge: task rows from the config joined with the progress
 * and state that MergeModel works out, a milestone bar at the foot and a figure of the top member.
 * Questions go out through MergeCtrl; the answers land in MergeModel, which raises the events
 * named in changes. Neither refresh nor rows keeps a copy, both read the model anew. Claiming and
 * jumping to a task pass the guild check first.
 */
import { FamilyChallengeCfg } from "../config/familyTables";
import { WindowManager } from "../core/WindowManager";
import { jiazuFacts } from "../jiazu/facts";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import type { Claimable } from "../widgets/Claimable";
import { type ClaimFoot, ClaimPage } from "../widgets/ClaimPage";
import { PlayerFigure } from "../widgets/PlayerFigure";
import { MergeCtrl } from "./MergeCtrl";
import { MergeFamilyRewards } from "./MergeFamilyRewards";
import { MergeModel } from "./MergeModel";
import { askChallenge, askMemberPlaces } from "./messages";

/** Whoever has done most stands before the flag. */
const [FIRST_AT, FIRST_SCALE] = [[520, 284], 0.42] as const;

/** Both need a guild. */
function inGuild(run: () => void): void {
  // An empty guild name counts as having no guild: the notice is shown and run is not called.
  if (jiazuFacts.guildName() === "") SystemNoticeManager.instance.addNotice("请先加入帮会", true);
  else run();
}

/** What the members of a guild do together, and what their points bring each of them. */
export class MergeFamilyChallengePanel extends ClaimPage {
  protected readonly title = "帮会挑战";
  protected readonly about = "全帮同心完成挑战\n积分越高，人人奖励越多";
  protected override readonly banner = "merge_server/banner_tiaozhan.png";
  protected readonly changes = ["MERGE_FAMILY_INFO_REPLY", "MERGE_PERSON_RANK_REPLY"] as const;
  private readonly milestones = MergeFamilyRewards.create();
  private readonly first = new PlayerFigure();

  protected override get end(): number {
    return MergeModel.instance.challengeEnd;
  }

  protected override get foot(): ClaimFoot {
    return { bar: this.milestones };
  }

  protected override initialize(): void {
    super.initialize();
    this.first.pos(...FIRST_AT).avatarScale = FIRST_SCALE;
    this.addChild(this.first);
  }

  protected override ask(): void {
    MergeCtrl.instance.ask(askChallenge);
    MergeCtrl.instance.ask(askMemberPlaces);
  }

  protected override refresh(): void {
    super.refresh();
    // Entry 0 of a member place is the player id; 0 is set while no places are known.
    this.first.playerId = MergeModel.instance.getPersonTopRank()?.[0] ?? 0;
  }

  protected get rows(): readonly Claimable[] {
    const model = MergeModel.instance;
    return FamilyChallengeCfg.instance.getTaskCfgs().map((row) => ({
      id: row.id,
      text: `${row.describe}<span style='color:#ffd592'>　积分+${row.specialReward}</span>`,
      progress: model.challengeProgress(row),
      rewards: row.reward,
      state: model.challengeState(row),
      // The guild is looked up at the press, not when the row is built, so joining one while the
      // page is open takes effect at once.
      claim: () => inGuild(() => MergeCtrl.instance.publishMergeFamilyGive(row.id)),
      go: ["前往", () => inGuild(() => WindowManager.instance.openByActionId(row.jumpfunc))],
    }));
  }
}
