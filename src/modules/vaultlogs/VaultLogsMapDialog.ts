/*
 * Shows a chapter with its range of levels, its anecdotes and its reward. The chapter's row is
 * kept from the opening, so that an update event can draw everything again from the model.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { formatItemData } from "../common/items";
import { noteOfAnecdote } from "./notes";
import { VaultLogsMapDialogUI } from "./ui/VaultLogsMapDialogUI";
import { VaultLogsModel } from "./VaultLogsModel";

const [WIDTH, SLOT, GAP] = [700, 119, 20];
const CLAIMED = 1;

/** What a chapter of the tomb tells, and what it brings. */
export class VaultLogsMapDialog extends VaultLogsMapDialogUI {
  private chapter: RowOf<"scene_copy_lanyuanchuangguan"> | null = null;

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "VAULTLOGS_EVENT_UPDATE", this, this.show);
  }

  protected override setOpenParam(param: readonly [RowOf<"scene_copy_lanyuanchuangguan">] | null): void {
    this.chapter = param?.[0] ?? null;
    this.show();
  }

  private show(): void {
    if (!this.chapter) return;
    const { chapter, chapterName, chapterReward, level } = this.chapter;
    const model = VaultLogsModel.instance;
    // Reading allChapter first is needed: that getter fills chapterQujian. A chapter without a
    // range falls back to its own level at both ends.
    const [first, last] = model.allChapter && (model.chapterQujian.get(chapter) ?? [level, level]);
    // Each story in the range is shown, with zeros for those the model has no entry for.
    const notes = model
      .getAllYishiListByChapter(first, last)
      .flatMap(({ id }) => noteOfAnecdote(model.getYishiDataById(id) ?? [id, 0, 0, 0]) ?? []);
    const rewards = formatItemData(chapterReward);
    this.titleTxt.text = `第${chapter}章 ${chapterName}`;
    this.txt_range.text = `${first}号墓 至 ${last}号墓`;
    this.list_yishi.array = notes;
    this.txt_none.visible = notes.length === 0;
    this.list_reward.width = rewards.length * SLOT;
    // The gap after the last reward isn't counted. Two rewards take 238, so x is (700 - 238 + 20)
    // / 2 = 241.
    this.list_reward.x = (WIDTH - rewards.length * SLOT + GAP) / 2;
    this.list_reward.array = rewards;
    const isTaken = model.checkChapterAwardState(level)?.[1] === CLAIMED;
    this.txt_tishi.text = isTaken ? "奖励已领取" : `通过第${chapter}章领取`;
  }
}
