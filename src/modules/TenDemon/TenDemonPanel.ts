/*
 * Lists the stages and scrolls to the one that matters most on opening. It shows what the module
 * knows at once and asks for fresh data; the update event then refreshes the cells.
 */
import { GlobalData } from "../../base/GlobalData";
import { ruleHelp } from "../common/alerts";
import { TenDemonCtrl } from "./TenDemonCtrl";
import { TenDemonModule } from "./TenDemonModule";
import { TenDemonViewUI } from "./ui/TenDemonViewUI";

const RULE = 901152;

/** The stages of the ten demons, with the one that is next in view. */
export class TenDemonPanel extends TenDemonViewUI {
  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "TEN_DEMON_UPDATE", this, () => this.list.refresh());
    this.addAutoListener(this.helpBtn, "click", this, () => ruleHelp(RULE));
  }

  override onOpened(): void {
    super.onOpened();
    TenDemonCtrl.instance.reqTenDemonData();
    const { stages, finished } = TenDemonModule.instance;
    this.list.array = [...stages];
    const ready = stages.findIndex(({ level }) => TenDemonModule.instance.isReady(level));
    // The first stage with a waiting award goes before the next one to climb. Indexes start at 0
    // and levels at 1, so with 4 finished, index 4 is stage 5.
    this.list.scrollTo(ready >= 0 ? ready : finished);
  }
}
