/*
 * Shows the items gained from taking something apart, in a row with a fixed size and standard
 * texts.
 */
import { ItemRow } from "./ItemRow";
import type { AlertParams } from "./openAlert";

/** What has come of something that was taken apart. */
export class GotItemAlert extends ItemRow {
  protected override readonly room = 470;

  protected override initialize(): void {
    super.initialize();
    this.size(565, 331);
    this.tipsText.text = "恭喜您获得";
    this.setTitle("分解成功");
  }

  /**
   * Open to callers, who can replace the standard title set in initialize.
   */
  setTitle(title: string): void {
    this.titleTxt.text = title;
  }

  protected override setOpenParam(items: AlertParams[900828] | null): void {
    if (items) this.show(items);
  }
}
