/*
 * Shows the god's trials as claimable rows on a ClaimPage. It asks the controller for the trials,
 * reads them from the model and builds the rows anew from there when the model reports a change.
 * Claiming and sharing go back out through the controller. A trial listed as a clue also shows the
 * day's digit and can post it to the world chat.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import type { TaskInfo } from "../activity_common/messages";
import { ChatCtrl } from "../chat/ChatCtrl";
import { ChatChannel, Kind, virtualItem } from "../chat/messages";
import { sayShared } from "../chat/sayShared";
import { BlendCfg } from "../config/BlendCfg";
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import { type Claimable, ClaimState } from "../widgets/Claimable";
import { ClaimPage } from "../widgets/ClaimPage";
import { ActivityCizhouGodBlessingGameCtrl } from "./ActivityCizhouGodBlessingGameCtrl";
import { ActivityCizhouGodBlessingGameModel } from "./ActivityCizhouGodBlessingGameModel";
import { clueText } from "./clueText";

const REWARDS = 27001;
/**
 * The first two are BlendCfg keys, for the ids of the clue trials and for the text to share. The
 * third is the task status that counts as done.
 */
const [CLUE_TASK, CLUE_TEXT, FINISHED] = [230001, 230002, 2];

/** Trials that bring incense. One knows a digit of the day's lock, for all to hear. */
export class ActivityCizhouGodBlessingExperiencePanel extends ClaimPage {
  protected readonly title = "天神历练";
  protected readonly about = "完成历练获得供香\n供奉天神，祈求福泽";
  /**
   * The model fires this event after it has stored new trials, so the rows read at that point are
   * the new ones.
   */
  protected readonly changes = ["ActivityCizhouGodTaskInfoUpdata"] as const;

  protected override get end(): number {
    return ActivityCizhouGodBlessingGameModel.instance.taskEndTime;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "SEND_RESULT", this, sayShared);
  }

  protected override ask(): void {
    ActivityCizhouGodBlessingGameCtrl.instance.askTrials();
  }

  protected get rows(): readonly Claimable[] {
    return ActivityCizhouGodBlessingGameModel.instance.taskInfo.flatMap(([id, info]) => {
      // A trial without a config row is left out instead of breaking the list.
      const row = DataCfg.getCfgById("operation_god_task", id);
      return row ? [this.rowOf(row, info)] : [];
    });
  }

  private rowOf(row: RowOf<"operation_god_task">, [task, claimed]: TaskInfo): Claimable {
    // Progress comes from the task's first entry. Without one it falls back to the config: with a
    // need of 5 the row shows 0 of 5.
    const [, reached = 0, target = row.need] = task[2][0] ?? [];
    const isClue = BlendCfg.instance.getIntParam(CLUE_TASK)?.includes(row.taskID) ?? false;
    // The model's fallback of [0, 0] can't reach a row, as the clue and the trials arrive in the
    // same message.
    const [position, digit] = ActivityCizhouGodBlessingGameModel.instance.decryptionSecret;
    const { jump } = row;
    return {
      id: row.id,
      text: isClue ? `${row.text}　今日密码第${position}位${digit}` : row.text,
      progress: [reached, target],
      rewards: row.award,
      state: claimed === 1 ? ClaimState.claimed : task[1] === FINISHED ? ClaimState.ready : ClaimState.notYet,
      // Passes the row's whole award to the dialog, which takes it as its open parameter.
      more: () => WindowManager.instance.openDialog(REWARDS, row.award),
      claim: () => ActivityCizhouGodBlessingGameCtrl.instance.reqGodTaskReceive(row.taskID),
      go: jump > 0 ? ["前往", () => WindowManager.instance.openByActionId(jump)] : null,
      // Each day has a digit of its own, so it is shared on after the trial is done.
      ...(isClue && { link: ["点击分享", () => this.share(position, digit)] as const }),
    };
  }

  /**
   * Says the clue in the world chat, then tells the server which digit was shared. The answer to
   * that report comes back through the controller.
   */
  private share(position: number, digit: number): void {
    // The config text may be split into several parts, which are joined without a gap. If it's
    // missing, the template is empty.
    const template = BlendCfg.instance.getStringParam(CLUE_TEXT)?.join("") ?? "";
    const text = clueText(template, position, digit);
    ChatCtrl.instance.sendChatMessage([ChatChannel.world, Kind.text, 0, text, virtualItem, [], []]);
    ActivityCizhouGodBlessingGameCtrl.instance.reqShareTaskComplete(position, digit);
  }
}
