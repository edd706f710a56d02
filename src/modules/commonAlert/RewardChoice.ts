/*
 * Draws one prize to choose from, marked while it is picked, with the times it was got left blank
 * at 0.
 */
import { type Choice, RewardChoiceUI } from "./ui/RewardChoiceUI";

export class RewardChoice extends RewardChoiceUI {
  override setData(choice: Choice | null): void {
    super.setData(choice);
    if (!choice) return;
    const [id, count] = choice.prize;
    this.item.dataSource = [id, count, 0, null];
    this.item.frameImg.visible = choice.isPicked;
    this.item.setSelectImg(choice.isPicked);
    this.gotTxt.text = choice.got > 0 ? `已获得${choice.got}次` : "";
  }
}
