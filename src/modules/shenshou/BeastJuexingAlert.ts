/*
 * Shows the next beast to awaken in a slot, with its condition and its cost, and sends the
 * request. The state is one beast id, the last awakened, read from the slot each time; a
 * DIVINE_BEAST_ACTIVE_REQLY makes show move on to the following beast.
 */
import { GlobalData } from "../../base/GlobalData";
import type { AttrPair } from "../../utils/attr/attributes";
import { COLOR_GREEN, COLOR_RED, getColorByQuality } from "../common/colours";
import { DataCfg } from "../config/DataCfg";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { CustomList } from "../widgets/CustomList";
import { BeastAttriItem } from "./BeastAttriItem";
import { BeastCtrl } from "./BeastCtrl";
import { beastPicture } from "./beastPicture";
import { beastOf } from "./beastRules";
import { BeastJuexingAlertUI } from "./ui/BeastJuexingAlertUI";

/** Awakens the beasts one after the other in a slot. */
export class BeastJuexingAlert extends BeastJuexingAlertUI {
  private readonly attributes = CustomList.create("v", 0, 0, 500, 68, BeastAttriItem) as CustomList<AttrPair>;
  private slotId = 0;

  protected override initialize(): void {
    super.initialize();
    this.attributes.hCount = 2;
    this.attributes.fadeInTween = false;
    this.attriBox.addChild(this.attributes);
    // The step control calls this when the step is taken; awaken then checks the condition itself.
    this.step.take = () => this.awaken();
  }

  protected override setOpenParam(param: readonly [slotId: number] | null): void {
    this.slotId = param?.[0] ?? 0;
    if (this.displayedInStage) this.show();
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "DIVINE_BEAST_ACTIVE_REQLY", this, this.show);
  }

  override onOpened(): void {
    super.onOpened();
    this.show();
  }

  private get awakened(): number {
    // The fifth field of the slot record; 0 if the slot is locked or nothing has awakened yet.
    return BeastCtrl.instance.getBeastSlotByID(this.slotId)?.[4] ?? 0;
  }

  /** The beast that awakens next; at the end the last one stays. */
  private show(): void {
    const ctrl = BeastCtrl.instance;
    const next = ctrl.getNextJuexingBeastCfg(this.awakened);
    // First the next beast, then the last awakened one, and as a last resort the first row of the
    // table.
    const beast = next ?? beastOf(this.awakened) ?? DataCfg.rows("beast_group")[0];
    if (!beast) return;
    const isReady = ctrl.isBeastBattlePass(this.slotId, beast.beastId);
    this.beastImg.skin = beastPicture(beast.img);
    this.gradeItem.showEffectLv(beast.quality);
    this.nameTxt.text = beast.name;
    this.nameTxt.color = getColorByQuality(beast.quality);
    this.storyTxt.text = beast.story;
    this.attributes.datas = beast.attr_rise;
    this.conditionTxt.text = next ? `装备达到${beast.name}的出战要求${isReady ? "（已达成）" : ""}` : "神兽均已觉醒";
    // Green stands for a condition that is met and also for the end, when no beast is left.
    this.conditionTxt.color = !next || isReady ? COLOR_GREEN : COLOR_RED;
    // At the end there is no next beast, so the step is given no cost.
    this.step.setStep(next?.riseCost[0], "觉醒");
  }

  private awaken(): void {
    const ctrl = BeastCtrl.instance;
    const beastId = ctrl.getNextJuexingBeastCfg(this.awakened)?.beastId ?? 0;
    // The condition is tested afresh on the click. If it fails, the text already on display serves
    // as the notice.
    if (ctrl.isBeastBattlePass(this.slotId, beastId)) ctrl.awaken(this.slotId, beastId);
    else SystemNoticeManager.instance.addNotice(this.conditionTxt.text, true);
  }
}
