/*
 * Draws one beast of the roster for a slot: its demands, the pieces it needs and whether it is
 * deployed, ready or locked. All of this is worked out in setData from the parts of the slot;
 * later RED_POINT events touch the dot alone. The button only asks BeastCtrl to deploy.
 */
import { GlobalData } from "../../base/GlobalData";
import { getColorByQuality } from "../common/colours";
import { getBgByQuality } from "../common/qualityPictures";
import { CustomList } from "../widgets/CustomList";
import { BeastCtrl } from "./BeastCtrl";
import { BeastSixiangEqupItem } from "./BeastSixiangEqupItem";
import { beastPicture } from "./beastPicture";
import { BeastSixiangAlertItemUI, type RosterEntry } from "./ui/BeastSixiangAlertItemUI";
import type { NeededPiece } from "./ui/BeastSixiangEqupItemUI";

const HALF = 0.5;

/** A beast with all that it asks of a slot. */
export class BeastSixiangAlertItem extends BeastSixiangAlertItemUI {
  private readonly pieces = CustomList.create("h", 0, 0, 580, 112, BeastSixiangEqupItem, 20) as CustomList<NeededPiece>;

  protected override initialize(): void {
    super.initialize();
    const { style } = this.conditionHtml;
    style.fontSize = 20;
    this.conditionHtml.color = "#ffffff";
    this.pieces.fadeInTween = false;
    // Scaled by half, the 580 by 112 of the list take up 290 by 56.
    this.pieces.scale(HALF);
    this.equipBox.addChild(this.pieces);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "RED_POINT", this, this.showDot);
    this.addAutoListener(this.battleBtn, "click", this, this.deploy);
  }

  override setData(entry: RosterEntry | null): void {
    super.setData(entry);
    if (!entry) return;
    const [slotId, beast] = entry;
    const ctrl = BeastCtrl.instance;
    this.beastImg.skin = beastPicture(beast.img);
    this.bgImg.skin = getBgByQuality(beast.quality);
    this.gradeItem.showEffectLv(beast.quality);
    this.nameTxt.text = beast.name;
    this.nameTxt.color = getColorByQuality(beast.quality);
    this.fightTxt.text = beast.fight;
    this.conditionHtml.innerHTML = beast.describe;
    const parts = ctrl.partsOf(slotId);
    const [passes, failing] = ctrl.checkBeastBattleByEquip(beast.beastId, parts);
    // Needed piece i is compared with part i of the slot, so both lists must have the same order.
    // The flag is true if the part wears nothing or its piece is among the failing ones.
    this.pieces.datas = ctrl.getBeastBattleNeedEquip(beast.beastId).map(({ itemId }, i) => {
      const worn = parts[i]?.[1] ?? 0;
      return [[itemId, 0, 0, null], worn <= 0 || failing.includes(worn)];
    });
    const isDeployed = ctrl.isBeastBattle(slotId, beast.beastId);
    // Exactly one of the three shows: the mark if deployed, otherwise the button if the demands
    // are met, otherwise the lock.
    this.battleImg.visible = isDeployed;
    this.battleBtn.visible = !isDeployed && passes;
    this.lockImg.visible = !isDeployed && !passes;
    this.showDot();
  }

  private showDot(): void {
    const [slotId = 0, beast] = this.data ?? [];
    // The dot belongs to the single beast that the slot's entry names, not to every beast that
    // passes.
    this.redDot.visible = !!beast && BeastCtrl.instance.beastBattleRedData[slotId] === beast.beastId;
  }

  private deploy(): void {
    const [slotId = 0, beast] = this.data ?? [];
    if (beast) BeastCtrl.instance.deploy(slotId, beast.beastId);
  }
}
