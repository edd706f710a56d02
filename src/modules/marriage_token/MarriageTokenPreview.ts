/*
 * Shows the summed rewards of a pass's levels in two grids and offers the way to activation. The
 * grids are built once and placed in their boxes; each opening refills them from PassTokenModel
 * and decides whether the button still shows.
 */
import { WindowManager } from "../core/WindowManager";
import { BaseItem } from "../item/BaseItem";
import { faces, type PassFace } from "../pass_token/faces";
import { PassTokenModel } from "../pass_token/PassTokenModel";
import type { ItemRecord } from "../player/messages";
import { CustomList } from "../widgets/CustomList";
import { MarriageTokenPreviewUI } from "./ui/MarriageTokenPreviewUI";

const IN_ROW = 5;
const GAP = 9;

/** All that this month's levels bring, summed up. */
export class MarriageTokenPreview extends MarriageTokenPreviewUI {
  /** The twin of the couples' pass has its own. */
  protected readonly face: PassFace = faces.marriage;
  /**
   * Five cells and four gaps of 9 fill the width of 536, which leaves 100 for a cell.
   */
  private readonly lists = [0, 1].map(() =>
    CustomList.create<CustomList<ItemRecord>>("v", 0, 0, 536, 212, BaseItem, GAP, IN_ROW),
  );

  protected override initialize(): void {
    super.initialize();
    for (const [i, box] of [this.boxList1, this.boxList2].entries()) {
      const list = this.lists[i];
      if (list) box.addChild(list);
    }
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.btnActive, "click", this, () => this.face.allow(() => this.toActivation()));
  }

  override onOpened(): void {
    super.onOpened();
    const model = PassTokenModel.instance;
    const { pass } = this.face;
    this.extraTxt.text = `激活${pass.name}，升级必得以下大奖`;
    // Sum 0 fills the upper list and sum 1 the lower; a missing sum empties its list, so nothing
    // stays from the last opening.
    const sums = model.getTokenLevelRewards(0, 0, pass.id);
    for (const [i, list] of this.lists.entries()) list.datas = sums[i] ?? [];
    // While there is no level data yet, the button shows as well.
    this.btnActive.visible = !model.levelDataOf(pass.id)?.[3];
  }

  private toActivation(): void {
    this.close();
    WindowManager.instance.open(this.face.windows.activation);
  }
}
