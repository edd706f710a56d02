/*
 * Draws one chapter on the map: its name, its place, whether it is done, and a reward icon while
 * one waits. New data and a change of map redraw the whole item, a claimed award just the icon.
 * The name opens the chapter's details; the icon asks for the reward or, before the chapter is
 * passed, shows what it holds.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { WindowManager } from "../core/WindowManager";
import { CHAPTER_AWARD } from "./messages";
import { VaultLogsMapItemUI } from "./ui/VaultLogsMapItemUI";
import { VaultLogsModel } from "./VaultLogsModel";
import { VaultlogsCtrl } from "./VaultlogsCtrl";

const [DETAIL, AWARD] = [1285, 1286];

/** A chapter on the map of the tomb. */
export class VaultLogsMapItem extends VaultLogsMapItemUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.img_namebg, "click", this, () => this.open(DETAIL));
    this.addAutoListener(this.img_icon, "click", this, this.takeAward);
    this.addAutoListener(GlobalData.dispatcher, "VAULTLOGS_MOUDLEAWARD_UPDATE", this, this.showAward);
    this.addAutoListener(GlobalData.dispatcher, "MOVE_MAP_REPLY", this, this.show);
  }

  override setData(value: RowOf<"scene_copy_lanyuanchuangguan"> | null): void {
    super.setData(value);
    this.show();
  }

  private show(): void {
    if (!this.data) return;
    const { chapter, chapterName, chapterMap } = this.data;
    const { currentChapter } = VaultLogsModel.instance;
    const isHere = Number(chapterMap) === SceneUtil.currSceneId;
    this.lb_layer.text = `${chapter}`;
    this.lb_name.text = chapterName;
    this.img_place.skin = `resources/ui/lanyuan/chapter_${chapter}.png`;
    this.img_namebg.skin = `lanyuan/img_dt_guanqiamcbg${isHere ? "xz" : ""}.png`;
    // The chapter whose map the player is on is neither grey nor marked complete. With current
    // chapter 4, the others show 3 as complete and 5 in grey.
    this.img_namebg.gray = this.img_place.gray = !isHere && chapter > currentChapter;
    this.imgComplete.visible = !isHere && chapter < currentChapter;
    // Has to come after the grey state is set, because showAward reads it back from img_namebg.
    this.showAward();
  }

  /** It is there until it has been taken; of the chapters ahead only the ground is seen. */
  private showAward(): void {
    if (!this.data) return;
    const model = VaultLogsModel.instance;
    const award = model.checkChapterAwardState(this.data.level);
    // An entry decides by its state, 0 being unclaimed. Without one, a passed chapter counts as
    // waiting.
    const waits = award ? award[1] === 0 : this.isPassed;
    this.goIcon.visible = this.reddot.visible = waits && !this.img_namebg.gray;
  }

  private get isPassed(): boolean {
    const { passedLevel } = VaultLogsModel.instance;
    // The row's level is the last of its chapter. A passedLevel of 0 means none, and missing data
    // gives infinity, so the answer is no in both cases.
    return passedLevel > 0 && passedLevel >= (this.data?.level ?? Number.POSITIVE_INFINITY);
  }

  private takeAward(): void {
    if (!this.data) return;
    if (this.isPassed) VaultlogsCtrl.instance.getAdventureAwardInfo([this.data.level, CHAPTER_AWARD]);
    else this.open(AWARD);
  }

  private open(windowId: number): void {
    if (this.data) WindowManager.instance.openDialog(windowId, [this.data]);
  }
}
