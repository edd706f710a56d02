/*
 * Shows one pit of one part beside the page: the gem in it, the button that raises it and the gems
 * of the bag that fit. StonePanel calls show() on each redraw, and the part and pit kept from that
 * call are what both actions send to StoneCtrl. Nothing is changed locally after a request; the
 * new state appears when the page redraws from StoneModel.
 */
import { openLackPropAlert } from "../bag/BagUtil";
import { getPropCountById } from "../common/costs";
import { getNameById } from "../common/items";
import { StoneCfg } from "../config/StoneCfg";
import { EXCLUSIVE_PIT, GEMS_TO_RAISE, typeOfPit } from "./gemActions";
import { StoneCtrl } from "./StoneCtrl";
import type { GemChoice } from "./StoneItem";
import { StoneModel } from "./StoneModel";
import { StoneDialogUI } from "./ui/StoneDialogUI";

const PIT_NAMES = ["专属孔", "攻击孔", "生命孔", "防御孔", "暴击孔"];

/** What can be done for a pit: raise its gem, or put in another one. */
export class StoneDialog extends StoneDialogUI {
  private part = 0;
  private pit = 0;

  protected override initialize(): void {
    super.initialize();
    this.upBtn.on("click", this, this.raise);
    this.gemList.selectHandler = (index) => this.choose(index);
    this.gemItem.needTip = false;
  }

  /** A closed pit takes no gems. */
  show(part: number, pit: number): void {
    this.part = part;
    this.pit = pit;
    const model = StoneModel.instance;
    const gemId = model.gemIn(part, pit);
    const isOpen = pit !== EXCLUSIVE_PIT || model.vipIsOpen;
    const level = StoneCfg.instance.getCfgById(gemId)?.level ?? 0;
    this.pitTxt.text = PIT_NAMES[pit] ?? "";
    // Built in the shape of a bag record, id first and then a count of 1, because the item view
    // takes such records.
    this.gemItem.dataSource = gemId > 0 ? [gemId, 1, 0, null] : null;
    const next = StoneCfg.instance.nextOf(gemId);
    this.upBtn.visible = next !== null;
    this.upBtn.gray = !model.check(gemId);
    this.needTxt.text = this.needText(gemId, next !== null);
    // The lock stops only new gems: the button above does not look at isOpen, so a gem already in
    // a closed pit can still be raised.
    const gems = isOpen ? model.getStonesByType(typeOfPit(pit)) : [];
    this.gemList.array = gems.map(
      (record): GemChoice => ({
        record,
        replaces: gemId > 0,
        isBetter: (StoneCfg.instance.getCfgById(record[0])?.level ?? 0) > level,
      }),
    );
    this.emptyTxt.visible = gems.length === 0;
  }

  private needText(gemId: number, canRise: boolean): string {
    // Tested first, because an empty pit has no next gem either and would otherwise read as one at
    // its highest level.
    if (gemId === 0) return "尚未镶嵌";
    return canRise ? `同级宝石 ${getPropCountById(gemId)}/${GEMS_TO_RAISE}` : `${getNameById(gemId)}已满级`;
  }

  private raise(): void {
    const gemId = StoneModel.instance.gemIn(this.part, this.pit);
    // Counted again at the tap. With one such gem in the bag, 2 - 1 = 1 is missing and the alert
    // opens; with two or more the request goes out.
    const missing = GEMS_TO_RAISE - getPropCountById(gemId);
    if (missing > 0) openLackPropAlert(gemId, missing);
    else StoneCtrl.instance.upGrade(this.part, this.pit);
  }

  private choose(index: number): void {
    const choice = this.gemList.array[index] as GemChoice | undefined;
    // Cleared so that the same row can be picked again. The choice is read before this, and a call
    // with -1 finds no entry and sends nothing.
    this.gemList.selectedIndex = -1;
    if (choice) StoneCtrl.instance.inlay(this.part, this.pit, choice.record[0]);
  }
}
