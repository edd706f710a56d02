/*
 * Shows the two weekly goals of the tower, one for floors cumulated and one for the best floor.
 * Both are drawn on opening and again on each TEAM_ACIENT_INFO event, from what TeamAcientModel
 * works out. A click merely sends the claim through TeamAcientCtrl; the display changes with the
 * next such event.
 */
import { GlobalData } from "../../base/GlobalData";
import type { HTMLDivElement } from "../../engine/html/HTMLDivElement";
import type { Box } from "../../engine/ui/Box";
import type { Button } from "../../engine/ui/Button";
import type { Image } from "../../engine/ui/Image";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { showRewards } from "../lilian/showRewards";
import { BEST, CUMULATED } from "./messages";
import { TeamAcientCtrl } from "./TeamAcientCtrl";
import { TeamAcientModel } from "./TeamAcientModel";
import { TeamAcientAchievmentUI } from "./ui/TeamAcientAchievmentUI";

/**
 * The order matters: show() takes these apart by position.
 */
type Parts = readonly [box: Box, text: HTMLDivElement, list: Box, claim: Button, state: Image];

/** What the floors of a week bring. */
export class TeamAcientAchievementDialog extends TeamAcientAchievmentUI {
  protected override initialize(): void {
    super.initialize();
    for (const text of [this.txtDesc1, this.txtDesc2]) {
      Object.assign(text.style, { color: "#ffffff", font: "SimHei", fontSize: 24, align: "left", leading: 10 });
    }
    this.btnActive1.on("click", this, () => TeamAcientCtrl.instance.acientTombRewardReq(CUMULATED));
    this.btnActive2.on("click", this, () => TeamAcientCtrl.instance.acientTombRewardReq(BEST));
  }

  /**
   * Covers news that arrives while the dialog is open; onOpened draws what the model already
   * holds.
   */
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "TEAM_ACIENT_INFO", this, this.update);
  }

  override onOpened(): void {
    super.onOpened();
    this.update();
  }

  private update(): void {
    show(CUMULATED, [this.goCumulate, this.txtDesc1, this.list1, this.btnActive1, this.imgActived1]);
    show(BEST, [this.goTop, this.txtDesc2, this.list2, this.btnActive2, this.imgActived2]);
  }
}

function show(type: number, [box, text, list, claim, state]: Parts): void {
  const [row, isAchieved, value, isClaimable] = TeamAcientModel.Instance.getAchievementInfo(type);
  box.visible = row !== null;
  // Without a goal of this kind the box is hidden and its contents are left untouched.
  if (!row) return;
  const { condition } = row;
  // Green once the goal is reached, red before: 7 of 10 is red, 10 of 10 green.
  const progress = formatHtmlStrByColor(value >= condition ? "#00ff00" : "#ec7171", `（${value}/${condition}）`);
  const name = type === CUMULATED ? "个人累计通关" : "个人最高通关";
  text.innerHTML = `${name}${formatHtmlStrByColor("#ffd592", condition)}层${progress}`;
  showRewards(list, row.reward, 10);
  // The button and the state picture exclude each other.
  claim.visible = isClaimable;
  state.visible = !isClaimable;
  // isAchieved means that no unclaimed goal is left, not that the shown one is reached.
  state.skin = `common/img_common_${isAchieved ? "yidacheng" : "weidacheng"}.png`;
}
