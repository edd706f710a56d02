/*
 * Forms the common part of the success dialogs. A subclass fills riseBox and calls showGains from
 * its setOpenParam; that fills the skill and the items, hides what is absent and stacks the rest.
 * The ground then takes the height of the stack.
 */
import { centerChainArr } from "../common/arrange";
import { TweenUtil } from "../common/TweenUtil";
import { SkillCfg } from "../config/SkillCfg";
import { BaseItem } from "../item/BaseItem";
import type { Gains } from "./results";
import { GrowthResultUI } from "./ui/GrowthResultUI";

const GAP = 18;
const BELOW = 40;
const HINT = 14;
const AWARD_GAP = 26;
const STEP_MS = 60;

/** Celebrates a rise, and below it the skill and the items that came with it. */
export abstract class GrowthResult extends GrowthResultUI {
  private readonly cells: BaseItem[] = [];

  protected override initialize(): void {
    super.initialize();
    this.clickCD = true;
    this.skillDesc.style.fontFamily = "SimHei";
    this.skillDesc.style.fontSize = 24;
    this.skillDesc.style.leading = 6;
    this.skillDesc.color = "#b8bfc9";
  }

  override onOpened(): void {
    super.onOpened();
    TweenUtil.PlayItemIn(this.riseBox);
  }

  protected showGains({ skill = 0, award = [], title = "" }: Gains): void {
    const row = SkillCfg.instance.getCfgById(skill);
    // A rise without a skill passes 0, and where no row is found the whole box hides.
    this.skillBox.visible = row !== null;
    if (row) {
      this.skillImg.skin = `resources/icon/skill/${row.icon}.png`;
      this.skillTxt.text = row.name;
      this.skillDesc.innerHTML = row.des;
    }
    this.showAward(award);
    this.gainTxt.text = title;
    // The heading shows only above something, so both boxes must have their visibility set before
    // this line, and stack must follow it.
    this.gainTxt.visible = title !== "" && (this.skillBox.visible || this.awardBox.visible);
    this.stack();
  }

  private showAward(award: NonNullable<Gains["award"]>): void {
    for (const cell of this.cells.splice(0)) cell.destroy();
    for (const [i, item] of award.entries()) {
      const cell = this.awardBox.addChild(BaseItem.create());
      cell.nameVisible = true;
      cell.data = item;
      // Cells come in one after another: the third gets 2 * 60 = 120 ms.
      TweenUtil.PlayItemIn(cell, i * STEP_MS);
      this.cells.push(cell);
    }
    centerChainArr(this.awardBox.width, this.cells, AWARD_GAP);
    this.awardBox.visible = award.length > 0;
  }

  private stack(): void {
    let y = this.riseBox.y + this.riseBox.height + GAP;
    for (const part of [this.gainTxt, this.skillBox, this.awardBox]) {
      if (!part.visible) continue;
      part.y = y;
      y += part.height + GAP;
    }
    // Takes back the gap after the last part. With only a skill, y runs from 340 to 498, and the
    // height is 498 + 40 - 18 = 520.
    this.height = this.groundImg.height = y + BELOW - GAP;
    this.hintTxt.y = this.height + HINT;
  }
}
