/*
 * Shows the buttons of the halls, grays those that the player can't enter yet and leads into the
 * others. Each hall is tied to a button, a dot and an ordered list of window ids. When the
 * listeners are added, these ids are matched with the kinds in ElevenWarehouseUtil to find the
 * opening hint and the red points. A tap checks the windows again before it opens one.
 */
import type { Button } from "../../engine/ui/Button";
import type { Image } from "../../engine/ui/Image";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { ElevenWarehouseUtil } from "./ElevenWarehouseUtil";
import { ElevenWarehouseEntranceUI } from "./ui/ElevenWarehouseEntranceUI";

const EQUIPMENT_SUITS = 304;

interface Hall {
  readonly button: Button;
  readonly dot: Image;
  /** The first that the player may enter opens. */
  readonly windows: readonly number[];
}

/** The halls in which the sets stand. */
export class ElevenWarehouseEntrancePanel extends ElevenWarehouseEntranceUI {
  protected override initialize(): void {
    super.initialize();
    this.centerX = this.centerY = 0;
  }

  protected override addListeners(): void {
    super.addListeners();
    for (const { button, dot, windows } of this.halls) {
      const kinds = ElevenWarehouseUtil.filter(({ panel }) => windows.includes(panel));
      const isOpen = windows.some((id) => WindowManager.instance.canOpen(id));
      const whenOpen = FuncOpenModel.instance.getFuncOpenTipById(kinds[0]?.func ?? 0);
      button.gray = !isOpen;
      // An open hall has no label; a closed one tells when it opens, or a general text if there is
      // no hint.
      button.label = isOpen ? "" : whenOpen || "敬请期待";
      // The label is handed over as it is now and becomes the notice for a tap on a closed hall.
      this.addAutoListener(button, "click", this, this.enter, [windows, button.label]);
      const redPoints = kinds.map(({ type_rpstr }) => type_rpstr);
      // A hall whose windows match no kind falls back to the red point of the equipment suits.
      this.addAutoRegisteRedPoint(dot, kinds.length > 0 ? redPoints : ["elevenequipsuitRP"]);
    }
  }

  private get halls(): readonly Hall[] {
    return [
      { button: this.btnQizhen, dot: this.qizhenRP, windows: [448] },
      { button: this.btnYigui, dot: this.yiguiRP, windows: [442] },
      { button: this.btnYineng, dot: this.yinengRP, windows: [433, 434] },
      { button: this.btnGongfang, dot: this.gongfangRP, windows: [435, 436] },
      { button: this.btnQingyuan, dot: this.huobanRp, windows: [437, 438, 439] },
      { button: this.btnEquip, dot: this.equipRp, windows: [EQUIPMENT_SUITS] },
    ];
  }

  private enter(windows: readonly number[], whenOpen: string): void {
    // The order of the ids matters: for 433 and 434 the second opens only if the first can't.
    const open = windows.find((id) => WindowManager.instance.canOpen(id));
    if (open) BottomTabCtrl.instance.openTabByPanel(open);
    else SystemNoticeManager.instance.addNotice(whenOpen, true);
  }
}
