/*
 * Paints one battle place with its child, its lock or its free sign, and opens the choice or the
 * draw on a tap. It has no listener for model changes: the owner sets slotIndex first and calls
 * show() whenever the data may have changed.
 */
import { getIconBGByQuality, getIconGradeByQuality } from "../../common/qualityPictures";
import { WindowManager } from "../../core/WindowManager";
import { MarriageModel } from "../MarriageModel";
import { MarriageChildItemUI } from "./ui/MarriageChildItemUI";

const TO_WAR = 2484;
const DRAW = 2485;

/** One of the four places in battle. A tap chooses who takes it. */
export class MarriageChildItem extends MarriageChildItemUI {
  private _slotIndex = 0;

  protected override initialize(): void {
    super.initialize();
    this.on("click", this, this.choose);
  }

  /** Counts from 0. */
  set slotIndex(value: number) {
    this._slotIndex = value;
  }

  private get slot(): number {
    return this._slotIndex + 1;
  }

  show(): void {
    const model = MarriageModel.instance;
    const [, unlocked = 0, childId = 0] = model.Child_Gotowar_get(this.slot) ?? [];
    const look = childId > 0 ? model.Child_getExterior(childId) : null;
    // A child whose look can't be found leaves an open place shown as free.
    const isFree = unlocked === 1 && !look;
    this.lockBox.visible = unlocked !== 1;
    this.condition.show(this.slot);
    this.addBtn.visible = this.emptyTxt.visible = isFree;
    // checkChildBattleRP also writes the shared red point; it runs here just for a free place.
    this.dotImg.visible = isFree && model.checkChildBattleRP();
    this.childImg.visible = this.nameBox.visible = this.gradeImg.visible = look !== null;
    this.qualityImg.skin = look ? getIconBGByQuality(look.quality) : "marriageChild/img_kongwei.png";
    // The picture, grade and name box were hidden above, so their old contents can stay.
    if (!look) return;
    this.childImg.skin = `resources/icon/marriage/child_${childId}.png`;
    this.gradeImg.skin = getIconGradeByQuality(look.quality);
    this.nameTxt.text = look.name;
  }

  private choose(): void {
    const hasChildren = MarriageModel.instance.getPartnerTotalNum() > 0;
    if (hasChildren) WindowManager.instance.open(TO_WAR, this.slot);
    else WindowManager.instance.open(DRAW);
  }
}
