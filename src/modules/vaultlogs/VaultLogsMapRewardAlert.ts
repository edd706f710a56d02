/*
 * Shows what a chapter holds: its levels, the names of its stories, its reward and whether that
 * was taken. It is filled once when opened and doesn't follow later changes.
 */
import type { RowOf } from "../../../content/table";
import { formatItemData } from "../common/items";
import { VaultLogsMapRewardAlertUI } from "./ui/VaultLogsMapRewardAlertUI";
import { VaultLogsModel } from "./VaultLogsModel";

const [WIDTH, SLOT, GAP] = [674, 119, 20];

/** What a chapter holds, and what it brings who has come through. */
export class VaultLogsMapRewardAlert extends VaultLogsMapRewardAlertUI {
  protected override setOpenParam(param: readonly [RowOf<"scene_copy_lanyuanchuangguan">] | null): void {
    if (!param) return;
    const [{ chapter, chapterName, chapterReward, level }] = param;
    const model = VaultLogsModel.instance;
    // The ranges are filled by the allChapter getter, so it is read before the lookup.
    const [first, last] = model.allChapter && (model.chapterQujian.get(chapter) ?? [level, level]);
    const stories = model.getAllYishiListByChapter(first, last).map(({ name }) => `「${name}」`);
    const rewards = formatItemData(chapterReward);
    this.txt_chapid.text = `第${chapter}章 ${chapterName}`;
    this.txt_stories.text = `${first}号墓 至 ${last}号墓\n${stories.join(" ")}`;
    this.list_reward.width = rewards.length * SLOT;
    // Centres the rewards without the last gap: one reward gives (674 - 119 + 20) / 2 = 287.5.
    this.list_reward.x = (WIDTH - rewards.length * SLOT + GAP) / 2;
    this.list_reward.array = rewards;
    const award = model.checkChapterAwardState(level);
    this.txt_tishi.text = award?.[1] === 1 ? "奖励已领取" : `通过第${chapter}章领取`;
  }
}
