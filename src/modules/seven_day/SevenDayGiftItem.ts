import type { RowOf } from "../../../content/table";
import { getNameById } from "../common/items";
import { HalfMonthGiftModel } from "../halfMonthGift/HalfMonthGiftModel";
import type { DayState } from "./messages";
import { SevenDayGiftModel } from "./SevenDayGiftModel";
import { SevenGiftItemUI, WIDTH } from "./ui/SevenGiftItemUI";

const [SEVEN_DAYS, HALF_MONTH] = [1, 2];
const LARGE = { x: -73, width: 307 };
const CLAIMED = 1;

/** A day of the first week or of the two after it. The last one is a large tile. */
export class SevenDayGiftItem extends SevenGiftItemUI {
  /** 1 for the seven days, 2 for the half month; set before the rest. */
  type = SEVEN_DAYS;

  protected override initialize(): void {
    super.initialize();
    this.selected = false;
    this.receiveImg.visible = this.dotImg.visible = false;
  }

  set cfg(row: RowOf<"day_gift">) {
    const [reward] = row.reward;
    this.item.dataSource = reward ? [...reward, 0, null] : null;
    this.dayTxt.text = `第${row.day}天`;
    this.nameTxt.text = getNameById(reward?.[0] ?? 0);
    const isLarge = row.day === (this.type === HALF_MONTH ? 14 : 7);
    for (const image of [this.frameImg, this.groundImg]) {
      image.x = isLarge ? LARGE.x : 0;
      image.width = isLarge ? LARGE.width : WIDTH;
    }
    this.dotImg.x = isLarge ? LARGE.x + LARGE.width - 23 : WIDTH - 23;
  }

  override setData(value: DayState | null): void {
    super.setData(value);
    const [day, state] = value ?? [0, CLAIMED];
    const today =
      this.type === HALF_MONTH
        ? (HalfMonthGiftModel.instance.halfMonthInfo?.[1] ?? 0)
        : (SevenDayGiftModel.instance.sevenDayInfo?.[0] ?? 0);
    this.receiveImg.visible = state === CLAIMED;
    this.dotImg.visible = state !== CLAIMED && today >= day;
  }

  override setSelected(isSelected: boolean): void {
    super.setSelected(isSelected);
    // A chosen tile shows what lies in it; the others only want to be chosen.
    this.frameImg.alpha = isSelected ? 1 : 0;
    this.frameImg.mouseEnabled = !isSelected;
    this.item.mouseEnabled = isSelected;
  }
}
