/*
 * Lists the candidates for one part of one slot, which setOpenParam receives as a pair. updateView
 * builds the rows anew from the bag and from what BeastCtrl says is worn, on opening and after
 * each reply to wearing a piece. The rows themselves send the request to wear; the two links close
 * the dialog and lead to other windows.
 */
import { GlobalData } from "../../base/GlobalData";
import { BagModel } from "../bag/BagModel";
import { getCapacity } from "../bag/BagUtil";
import { compareGear } from "../common/items";
import { WindowManager } from "../core/WindowManager";
import type { ItemRecord } from "../player/messages";
import { CustomList } from "../widgets/CustomList";
import { BeastCtrl } from "./BeastCtrl";
import { BeastReplaceItem } from "./BeastReplaceItem";
import { BEAST_BAG, partOfGear } from "./beastRules";
import type { Replacement } from "./ui/BeastEquipReplaceItemUI";
import { BeastEquipReplaceUI } from "./ui/BeastEquipReplaceUI";

const [FORGE, BEAST_PAGE] = [418, 2];
const [RESOLVING, BEAST_TAB] = [1200, 3];

/** What a part of a slot can wear: first what it wears, then all that fits, the best first. */
export class BeastEquipReplaceAlert extends BeastEquipReplaceUI {
  private readonly _list = CustomList.create("v", 0, 0, 588, 706, BeastReplaceItem, 8) as CustomList<Replacement>;
  private slotId = 0;
  private part = 0;

  protected override initialize(): void {
    super.initialize();
    this.listBox.addChild(this._list);
  }

  protected override setOpenParam(param: readonly [slotId: number, part: number] | null): void {
    [this.slotId, this.part] = param ?? [0, 0];
    // On a first opening onOpened draws the view; this covers new parameters for a dialog that is
    // already on stage.
    if (this.displayedInStage) this.updateView();
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "DIVINE_BEAST_EQUIP_WEAR_REQLY", this, this.updateView);
    this.addAutoListener(this.forgeWayTxt, "click", this, this.leaveFor, [FORGE, BEAST_PAGE]);
    this.addAutoListener(this.resolveWayTxt, "click", this, this.leaveFor, [RESOLVING, BEAST_TAB]);
    this.addAutoRegisteRedPoint(this.forgeRedDot, ["forgeGreatBeastRP"]);
    this.addAutoRegisteRedPoint(this.resolveRedDot, ["resolveRP"]);
  }

  override onOpened(): void {
    super.onOpened();
    this.updateView();
  }

  private updateView(): void {
    const { slotId, part } = this;
    const held = (BagModel.instance.getItemsByBagId(BEAST_BAG) ?? []).filter(([id]) => partOfGear(id) === part);
    const wornId = BeastCtrl.instance.getBeastSlotBattleEquipId(slotId, part);
    // The worn piece comes as a bare item id, so a record is made up for it. The 0 in the third
    // field is what BeastReplaceItem and BeastEquipItem recognise as worn.
    const worn: ItemRecord[] = wornId > 0 ? [[wornId, 0, 0, null]] : [];
    // The arguments are swapped to turn the order of compareGear round. Sorting works on a copy,
    // and the worn piece stays in front however it compares.
    const records = [...worn, ...[...held].sort(([a], [b]) => compareGear(b, a))];
    this._list.datas = records.map((record) => [slotId, record]);
    this._list.scrollTo(0);
    this.emptyBox.visible = records.length === 0;
    this.sizeTxt.text = `${held.length}/${getCapacity(BEAST_BAG)}`;
  }

  private leaveFor(windowId: number, page: number): void {
    this.close();
    WindowManager.instance.open(windowId, page);
  }
}
