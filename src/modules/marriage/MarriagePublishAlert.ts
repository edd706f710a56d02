/*
 * Lets the player tick exactly three tags and sends them to the pool. Ticks are kept by position
 * in tagIds(), not by tag, and become tags only on publishing. Each click refreshes the pane, so
 * that the render handler draws the marks from the set again.
 */
import type { Sprite } from "../../engine/display/Sprite";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { MarriageCtrl } from "./MarriageCtrl";
import type { MarriagePublishItem } from "./MarriagePublishItem";
import { tagIds } from "./tags";
import { MarriagePublishAlertUI } from "./ui/MarriagePublishAlertUI";

const TAGS_EACH = 3;

/** The player describes himself in three words to all who look for a partner. */
export class MarriagePublishAlert extends MarriagePublishAlertUI {
  private readonly ticked = new Set<number>();

  protected override initialize(): void {
    super.initialize();
    this.itemPane.renderHandler = (cell: Sprite, index: number) => {
      (cell as MarriagePublishItem).gou.visible = this.ticked.has(index);
    };
    this.itemPane.selectHandler = (index) => this.tick(index);
    this.btnPub.on("click", this, this.publish);
    this.btnCancel.on("click", this, () => this.close());
  }

  override onOpened(): void {
    super.onOpened();
    // Ticks left from an earlier opening are dropped before the cells are drawn.
    this.ticked.clear();
    this.itemPane.array = tagIds();
  }

  private tick(index: number): void {
    if (this.ticked.has(index)) this.ticked.delete(index);
    else if (this.ticked.size < TAGS_EACH) this.ticked.add(index);
    else SystemNoticeManager.instance.addNotice("最多选择3个标签", true);
    this.itemPane.refresh();
  }

  private publish(): void {
    if (this.ticked.size < TAGS_EACH) {
      SystemNoticeManager.instance.addNotice("请至少选择3个标签", true);
      return;
    }
    // The tags go out in the order of the list, not of the ticks: ticking 4, 0 and 2 sends those
    // at 0, 2 and 4.
    MarriageCtrl.instance.MarriageSendUserToPool(tagIds().filter((_, index) => this.ticked.has(index)));
    this.close();
  }
}
