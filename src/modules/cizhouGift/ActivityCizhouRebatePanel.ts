/*
 * Shows the rebates of one kind of draw at a time. The kinds are set up once from the keys of
 * DRAWS, and the rows are then built for whichever kind is selected. Each kind uses the red dot
 * name that the model builds from its number, so the dots set there appear at the right kind.
 */
import { WindowManager } from "../core/WindowManager";
import { addKinds } from "../widgets/addKinds";
import { type Claimable, ClaimState } from "../widgets/Claimable";
import { type ClaimFoot, ClaimPage } from "../widgets/ClaimPage";
import type { CompPageTabList } from "../widgets/CompPageTabList";
import { ActivityCizhouRebateCtl } from "./ActivityCizhouRebateCtl";
import { ActivityCizhouRebateModel } from "./ActivityCizhouRebateModel";

/** Where each kind of draw is made. */
const DRAWS: Readonly<Record<number, number>> = { 1: 86003, 2: 86002, 3: 86004 };

/** Rewards for how often the player has drawn, each kind of draw by itself. */
export class ActivityCizhouRebatePanel extends ClaimPage {
  protected readonly title = "盛典返利";
  protected readonly about = "鉴宝、许愿、祈福\n次数越多，返利越丰厚";
  protected readonly changes = ["ActivityCizhou_RebateUpdate"] as const;
  /**
   * Filled by initialize; the rows cannot be read before that, as they ask it for the selected
   * kind.
   */
  private kinds!: CompPageTabList;

  protected override initialize(): void {
    super.initialize();
    const model = ActivityCizhouRebateModel.instance;
    // Object keys are strings, hence the conversion. Whole-number keys come in ascending order, so
    // the kinds run 1, 2, 3.
    const groups = Object.keys(DRAWS).map(Number);
    this.kinds = addKinds(
      this,
      groups.map((id) => ({ id, label: model.getActivityText(id), redPoint: model.getRedDotName(id) })),
    );
  }

  protected override get end(): number {
    return ActivityCizhouRebateModel.instance.getEndTime();
  }

  protected override ask(): void {
    ActivityCizhouRebateCtl.instance.activityRebateInfoReq();
  }

  protected override get foot(): ClaimFoot {
    return {};
  }

  protected get rows(): readonly Claimable[] {
    const model = ActivityCizhouRebateModel.instance;
    // Selects the score, the rows and the target of the button: kind 2 leads to 86002.
    const group = this.kinds.getSelectGroupId();
    const score = model.getScoreByType(group);
    // Claimed is tested before the score, since a claimed row usually meets its condition too.
    // With a score of 10, an unclaimed row for 10 is ready and one for 20 is not yet.
    return model.getRebateCfgs(model.templateId, group).map(([{ id, condition, award }, isClaimed]) => ({
      id,
      text: `累计${model.getActivityText(group)}${condition}次`,
      progress: [score, condition],
      rewards: award,
      state: isClaimed ? ClaimState.claimed : score >= condition ? ClaimState.ready : ClaimState.notYet,
      claim: () => ActivityCizhouRebateCtl.instance.claim(id),
      go: ["前往", () => WindowManager.instance.openByActionId(DRAWS[group] ?? 0)],
    }));
  }
}
