/*
 * Builds a list of the sects in a window and hands the chosen one to the subclass, which supplies
 * `current` and `choose`. The list is made once in `initialize` and filled at each opening, so
 * `current` is read afresh every time.
 */
import { PickSelectList } from "../widgets/PickSelectList";
import { SixSectsJiazuChooseItem } from "./SixSectsJiazuChooseItem";
import { SixSectsModel } from "./SixSectsModel";
import { JiazuSixChooseAlertUI } from "./ui/JiazuSixChooseAlertUI";

/** Asks for one of the six sects. */
export abstract class SixSectsChooseAlert extends JiazuSixChooseAlertUI {
  private readonly top_list = new PickSelectList<number>();

  /** The sect that is chosen already. */
  protected abstract readonly current: number;
  /**
   * Gets 0 when nothing is selected. The window does not close by itself after this, so closing is
   * up to the subclass.
   */
  protected abstract choose(type: number): void;

  protected override initialize(): void {
    super.initialize();
    const { top_list, listBox } = this;
    top_list.size(listBox.width, listBox.height);
    // One row for each sect, so the model's `equipPos` must be ready before the window is built.
    top_list.count = SixSectsModel.instance.equipPos.length;
    top_list.setItemRender(SixSectsJiazuChooseItem);
    listBox.addChild(top_list);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.btnCancel, "click", this, () => this.close());
    this.addAutoListener(this.btnOk, "click", this, () => this.choose(this.top_list.selectedItem?.data ?? 0));
  }

  override onOpened(): void {
    super.onOpened();
    const { equipPos } = SixSectsModel.instance;
    this.top_list.datas = equipPos;
    // A `current` that is not in the list gives -1, which becomes 0 and so selects the first sect.
    // The data goes in first, for the index to have rows to point at.
    this.top_list.selectIndex = Math.max(0, equipPos.indexOf(this.current));
  }
}
