/*
 * Lists every beast of the table for one slot and scrolls to the one that matters. The entries are
 * built once and kept; a change of slot rewrites their slot id, and a deployment only has the rows
 * drawn again.
 */
import { GlobalData } from "../../base/GlobalData";
import { DataCfg } from "../config/DataCfg";
import { CustomList } from "../widgets/CustomList";
import { BeastCtrl } from "./BeastCtrl";
import { BeastSixiangAlertItem } from "./BeastSixiangAlertItem";
import type { RosterEntry } from "./ui/BeastSixiangAlertItemUI";
import { BeastSixiangAlertUI } from "./ui/BeastSixiangAlertUI";

const ROW = 162;
const GAP = 8;

/** All beasts, as one slot can have them. */
export class BeastSixiangAlert extends BeastSixiangAlertUI {
  private readonly _list = CustomList.create(
    "v",
    0,
    0,
    620,
    850,
    BeastSixiangAlertItem,
    GAP,
  ) as CustomList<RosterEntry>;
  private _cfgArr: RosterEntry[] | null = null;
  private slotId = 0;

  private get cfgArr(): RosterEntry[] {
    this._cfgArr ??= DataCfg.rows("beast_group").map((beast) => [0, beast]);
    return this._cfgArr;
  }

  protected override initialize(): void {
    super.initialize();
    this._list.fadeInTween = false;
    this.listBox.addChild(this._list);
  }

  protected override setOpenParam(param: readonly [slotId: number] | null): void {
    this.slotId = param?.[0] ?? 0;
    if (this.displayedInStage) this.showSlot();
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "DIVINE_BEAST_ON_REQLY", this, this.refresh);
  }

  override onOpened(): void {
    super.onOpened();
    this.showSlot();
  }

  private refresh(): void {
    this._list.datas = this.cfgArr;
  }

  private showSlot(): void {
    // The entries are shared with the list and changed in place, so refresh must follow for the
    // rows to take up the new slot.
    for (const entry of this.cfgArr) entry[0] = this.slotId;
    this.refresh();
    const index = this.firstShown();
    // Brings the lower edge of the row to the bottom of the box. For index 5 that is 6 * 170 =
    // 1020, less a height of 850, so 170. The first row, or none found (-1), scrolls to the top.
    if (index > 0) this.callLater(() => this._list.scrollTo((index + 1) * (ROW + GAP) - this.listBox.height));
    else this._list.scrollTo(0);
  }

  /** The beast that can come now, else the one that is there. */
  private firstShown(): number {
    const ctrl = BeastCtrl.instance;
    // A red dot entry holds the id of the beast that can be deployed; 0 falls back to the one
    // deployed now.
    const hinted = ctrl.beastBattleRedData[this.slotId] ?? 0;
    return this.cfgArr.findIndex(([slotId, { beastId }]) =>
      hinted > 0 ? beastId === hinted : ctrl.isBeastBattle(slotId, beastId),
    );
  }
}
