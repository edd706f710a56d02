/*
 * Fills one cell of the amulet list from TalismanModel and hands the cell's status to Item. A tap
 * opens window 47 with the id that the cell holds.
 */
import { getColorById, getIconById, getNameById } from "../common/items";
import { WindowManager } from "../core/WindowManager";
import { Item, ItemStatus } from "./Item";
import { TalismanModel } from "./TalismanModel";
import { TalismanItemUI } from "./ui/TalismanItemUI";

const ALERT = 47;
const BAR = 121;

/** One amulet of the collection. */
export class TalismanItem extends TalismanItemUI {
  private readonly state = new Item(this);

  override setData(id: number | null): void {
    super.setData(id);
    if (id === null) return;
    const model = TalismanModel.instance;
    // An amulet that the model does not know counts as level 0, which the status below takes for
    // not activated.
    const level = model.GetAmuletById(id)?.[1] ?? 0;
    const [held, needed] = model.piecesOf(id);
    const canRefine = model.canRefine(id);
    this.icon.skin = getIconById(id);
    this.nameText.text = getNameById(id);
    this.nameText.color = getColorById(id);
    this.levelText.text = `${level}级`;
    this.nowExp.text = `${held}/${needed}`;
    // With 3 of 10 pieces the bar is 36.3 wide. A surplus stops at 121, and a need of 0 gives the
    // full width without a division by zero.
    this.expProgress.width = needed > 0 ? BAR * Math.min(1, held / needed) : BAR;
    this.maxLvImg.visible = needed === 0;
    this.nowExp.visible = needed > 0;
    if (level === 0) this.state.status = canRefine ? ItemStatus.activatable : ItemStatus.missing;
    else this.state.status = canRefine ? ItemStatus.payable : ItemStatus.owned;
  }

  override clickHandler(): void {
    WindowManager.instance.openDialog(ALERT, this.data);
  }
}
