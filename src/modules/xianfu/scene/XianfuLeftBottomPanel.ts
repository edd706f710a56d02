/*
 * Shows two buttons for the parts of the estate and a countdown for what is going on there. A tap
 * runs through choose, which settles the goal, announces it with chooseArea and sends the role off
 * with walkTo. The countdown is redrawn from XianfuModel by updateEvent, both when the event
 * changes and once a second.
 */
import { GlobalData } from "../../../base/GlobalData";
import { msToHHMMSS } from "../../common/timeFormats";
import { XianfuModel } from "../XianfuModel";
import { ANIMALS, chooseArea, GARDEN, walkTo, YARD } from "./areas";
import { RAID, seeToEvent, THEFT } from "./seeToEvent";
import { XianfuLeftBottomViewUI } from "./ui/XianfuLeftBottomViewUI";

const SECOND = 1000;
const [HUD_LAYER, LEFT, BOTTOM] = [3, 12, 378];
/**
 * A path node as areaId returns it, the one that areas.ts lists for the garden; the area number
 * GARDEN is 1.
 */
const GARDEN_NODE = 2;

/** The ways to the parts of the estate, and how long the player has to see to what goes on. */
export class XianfuLeftBottomPanel extends XianfuLeftBottomViewUI {
  /** Where the player has sent his role last; a second tap brings it back to the yard. */
  private goal = YARD;

  protected override preinitialize(): void {
    super.preinitialize();
    this.layer = HUD_LAYER;
    this.closeByOthers = this.needOpenOrCloseAnim = false;
  }

  protected override initialize(): void {
    super.initialize();
    this.left = LEFT;
    this.bottom = BOTTOM;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.btnBox_0, "click", this, this.choose, [GARDEN]);
    this.addAutoListener(this.btnBox_1, "click", this, this.choose, [ANIMALS]);
    this.addAutoListener(this.eventBox, "click", this, seeToEvent);
    this.addAutoListener(GlobalData.dispatcher, "XIANFU_EVENT_UPDATE", this, this.updateEvent);
    this.timerLoop(SECOND, this, this.updateEvent);
  }

  protected override removeListeners(): void {
    // The loop is found by the same object and method with which timerLoop started it.
    this.clearTimer(this, this.updateEvent);
    super.removeListeners();
  }

  /** Whoever comes home is met by his animals. */
  override onOpened(): void {
    super.onOpened();
    this.goal = YARD;
    // Only the banner is shown, the role isn't sent. As goal stays at the yard, a first tap on the
    // animals still leads to them.
    chooseArea(ANIMALS);
    this.updateEvent();
  }

  private choose(area: number): void {
    // From the yard, a tap on the garden makes the goal 1 and a second one 0 again. A tap on the
    // animals in between goes straight to 2.
    const chosen = this.goal === area ? YARD : area;
    this.goal = chosen;
    chooseArea(chosen);
    walkTo(chosen);
  }

  private updateEvent(): void {
    // Without an event, kind and end fall to 0, which hides the box below.
    const [kind = 0, , end = 0] = XianfuModel.instance.xianfuEvent ?? [];
    const left = end - GlobalData.serverTime;
    const isRaid = kind === RAID || kind === THEFT;
    // The time counts too, so the box goes when it runs out even if the model still holds the
    // event.
    this.eventBox.visible = kind > 0 && left > 0;
    this.eventIcon.skin = `xianfu/event_${kind || RAID}.png`;
    this.hintTxt.text = isRaid ? "撤退倒计时" : "消失倒计时";
    this.timeTxt.text = msToHHMMSS(Math.max(0, left));
    const isInGarden = XianfuModel.instance.areaId() === GARDEN_NODE;
    // At most one arrow shows: this one in the garden, the other anywhere else, and neither for
    // things to gather.
    this.arrBox_0.visible = this.eventBox.visible && isRaid && isInGarden;
    this.arrBox_1.visible = this.eventBox.visible && isRaid && !isInGarden;
  }
}
