import { WindowManager } from "../core/WindowManager";
import { BaseItem } from "../item/BaseItem";
import { PassTokenModel } from "../pass_token/PassTokenModel";
import type { ItemRecord } from "../player/messages";
import { CustomList } from "../widgets/CustomList";
import { asCouple, PASS } from "./claimLevels";
import { MarriageTokenPreviewUI } from "./ui/MarriageTokenPreviewUI";

const ACTIVATION = 712;
const IN_ROW = 5;
const GAP = 9;

/** All that this month's levels bring, summed up. */
export class MarriageTokenPreview extends MarriageTokenPreviewUI {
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
    this.addAutoListener(this.btnActive, "click", this, () => asCouple(() => this.toActivation()));
  }

  override onOpened(): void {
    super.onOpened();
    const model = PassTokenModel.instance;
    const sums = model.getTokenLevelRewards(0, 0, PASS);
    for (const [i, list] of this.lists.entries()) list.datas = sums[i] ?? [];
    this.btnActive.visible = !model.marriageTokenLevelData?.[3];
  }

  private toActivation(): void {
    this.close();
    WindowManager.instance.open(ACTIVATION);
  }
}
