/*
 * Lists the running edition's tasks as claimable rows, with the chest bar at the foot. The request
 * sent by ask is answered into the model, whose update event is the one named in changes. rowOf
 * joins each table row with the player's record and picks the state and buttons from that and from
 * whether the passport is bought.
 */
import type { RowOf } from "../../../content/table";
import { alert } from "../common/alerts";
import { useCurrencyConfirm } from "../common/costs";
import { BlendCfg } from "../config/BlendCfg";
import { WindowManager } from "../core/WindowManager";
import { INGOT } from "../player/currencies";
import { type Claimable, ClaimState } from "../widgets/Claimable";
import { type ClaimFoot, ClaimPage } from "../widgets/ClaimPage";
import { ActivityCizhouPassportModel } from "./ActivityCizhouPassportModel";
import { ActivityGalaxyPassportCtr } from "./ActivityGalaxyPassportCtr";
import { PassportBar } from "./PassportBar";

/**
 * 902227 is the purchase dialog's window id in feature.ts. 902225 serves here as a BlendCfg key,
 * though the panel's window has the same number.
 */
const [PURCHASE, PRICE_OF_TASK, FINISHED] = [902227, 902225, 2];

/** The tasks of the passport; only who has bought it is paid for them. */
export class ActivityCizhouPassportPanel extends ClaimPage {
  protected readonly title = "探险宝典";
  protected readonly about = "激活宝典，完成任务\n即可领取丰厚奖励";
  protected readonly changes = ["ActivityCizhouPassportTaskUpdate"] as const;
  private bar: PassportBar | null = null;

  protected override get end(): number {
    return ActivityCizhouPassportModel.instance.EndTime;
  }

  protected override ask(): void {
    ActivityGalaxyPassportCtr.instance.BibleInfoReq();
  }

  protected override get foot(): ClaimFoot {
    // Made on first reading and reused afterwards, so refresh updates the same bar.
    return { bar: (this.bar ??= PassportBar.create()) };
  }

  protected override refresh(): void {
    super.refresh();
    this.bar?.refresh();
  }

  protected get rows(): readonly Claimable[] {
    return ActivityCizhouPassportModel.instance.taskRows.map((row) => this.rowOf(row));
  }

  private rowOf({ id, text, need, award, jump }: RowOf<"operation_bible_task">): Claimable {
    const model = ActivityCizhouPassportModel.instance;
    const [task, claimed = 0] = model.getTaskInfo(id) ?? [];
    const isFinished = task?.[1] === FINISHED;
    const windows = WindowManager.instance;
    // Claimed outranks the rest, and a finished task is ready only for a buyer. With a need of 3
    // and no record yet, progress is 0 of 3 and the state notYet.
    return {
      id,
      text: text.replace("{0}", `${need}`),
      progress: [task?.[2][0]?.[1] ?? 0, need],
      rewards: award,
      state: claimed === 1 ? ClaimState.claimed : isFinished && model.BuyState ? ClaimState.ready : ClaimState.notYet,
      claim: () => ActivityGalaxyPassportCtr.instance.BibleTaskComplete(id),
      go: model.BuyState
        ? ["前往", () => windows.openByActionId(jump)]
        : ["激活领取", () => windows.openDialog(PURCHASE)],
      ...(model.BuyState && !isFinished && { link: ["直接完成", () => this.complete(id)] as const }),
    };
  }

  /**
   * Two steps come before the request: the alert, then useCurrencyConfirm. The request carries
   * only the task id; the price stays on this side, and is 0 if the parameter is missing.
   */
  private complete(id: number): void {
    const price = BlendCfg.instance.getIntParam(PRICE_OF_TASK)?.[0] ?? 0;
    const pay = (): void =>
      useCurrencyConfirm(INGOT, price, () => ActivityGalaxyPassportCtr.instance.BibleTaskComplete(id));
    alert("直接完成", `是否花费${price}元宝直接完成该任务并领取奖励？`, [pay], []);
  }
}
