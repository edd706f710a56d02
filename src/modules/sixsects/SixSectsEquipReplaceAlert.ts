/*
 * Lists the gear for one position of one type and links to two other windows where better gear may
 * come from. setOpenParam stores the pair, and updateView builds the whole content from it with
 * the model and the controller. It runs on opening, on new parameters while the window is shown,
 * and after each successful position operation.
 */
import { GlobalData } from "../../base/GlobalData";
import { compareGear } from "../common/items";
import { BlendCfg } from "../config/BlendCfg";
import { openIfBuilt } from "../core/openIfBuilt";
import type { ItemRecord } from "../player/messages";
import { CustomList } from "../widgets/CustomList";
import { SixSectsCtrl } from "./SixSectsCtrl";
import { SixSectsModel } from "./SixSectsModel";
import { SixSectsReplaceItem } from "./SixSectsReplaceItem";
import type { Replacement } from "./ui/SixSectsEquipReplaceItemUI";
import { SixSectsEquipReplaceUI } from "./ui/SixSectsEquipReplaceUI";

const CAPACITY = 10011;
const ADVANCEMENT = 3043;
const [RESOLVING, SECT_GEAR] = [1200, 5];

/** What a position can wear: first what it wears, then all that fits, the best first. */
export class SixSectsEquipReplaceAlert extends SixSectsEquipReplaceUI {
  private readonly list = CustomList.create("v", 0, 0, 554, 598, SixSectsReplaceItem, 8) as CustomList<Replacement>;
  private type = 0;
  private position = 0;

  protected override initialize(): void {
    super.initialize();
    this.listBox.addChild(this.list);
  }

  protected override setOpenParam(param: readonly [type: number, position: number] | null): void {
    [this.type, this.position] = param ?? [0, 0];
    // Off the stage only the pair is stored; onOpened draws it later.
    if (this.displayedInStage) this.updateView();
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "SIX_DAO_EQUIP_POS_OPERATION_SUCCESS", this, this.updateView);
    this.addAutoListener(this.forgeWayTxt, "click", this, this.leaveFor, [ADVANCEMENT, null]);
    this.addAutoListener(this.resolveWayTxt, "click", this, this.leaveFor, [RESOLVING, SECT_GEAR]);
    this.addAutoRegisteRedPoint(this.forgeRedDot, ["forgeGreatBeastRP"]);
    this.addAutoRegisteRedPoint(this.resolveRedDot, ["resolveRP"]);
  }

  override onOpened(): void {
    super.onOpened();
    this.updateView();
  }

  private updateView(): void {
    const { type, position } = this;
    const held = SixSectsCtrl.instance.getCandidates(type, position);
    // The third entry of the record is the item id; a missing record counts as 0, which means
    // nothing worn.
    const wornId = SixSectsModel.instance.getEquipByTypeAndPos(type, position)?.[2] ?? 0;
    const worn: ItemRecord[] = wornId > 0 ? [[wornId, 0, 0, null]] : [];
    // The sort works on a copy, as the array came from the controller. The worn piece stays
    // outside the sort and so keeps the first row.
    const records = [...worn, ...[...held].sort(([a], [b]) => compareGear(b, a))];
    this.list.datas = records.map((record) => [type, position, record]);
    this.list.scrollTo(0);
    this.emptyBox.visible = records.length === 0;
    // Counts only the held pieces: with one worn and three held, four rows stand under a text that
    // begins with 3.
    this.sizeTxt.text = `${held.length}/${BlendCfg.instance.getIntParam(CAPACITY)?.[0] ?? 0}`;
  }

  private leaveFor(windowId: number, page: number | null): void {
    this.close();
    openIfBuilt(windowId, page);
  }
}
