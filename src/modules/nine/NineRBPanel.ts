/*
 * Lets the player choose whether his role hunts players or monsters, and keeps the two buttons
 * above whatever takes up the bottom of the screen.
 */
import { GlobalData } from "../../base/GlobalData";
import { PlayerModel } from "../player/PlayerModel";
import { ZhandouModel } from "../zhandou/ZhandouModel";
import { NineRBViewUI } from "./ui/NineRBViewUI";

const [MONSTERS, PLAYERS] = [1, 2];

/** Whom the role hunts on the nine floors. */
export class NineRBPanel extends NineRBViewUI {
  protected override initialize(): void {
    super.initialize();
    this.layer = 3;
    this.closeByOthers = false;
    this.centerX = 0;
    this.sousuowanjia.on("click", this, () => PlayerModel.instance.selectTarget(PLAYERS, -1));
    this.sousuozongzi.on("click", this, () => PlayerModel.instance.selectTarget(MONSTERS, -1));
  }

  protected override addListeners(): void {
    super.addListeners();
    // The free space at the bottom can change while the panel is open, so it is measured again on
    // this event.
    this.addAutoListener(GlobalData.dispatcher, "ZD_BOSS_PANEL_OPEN", this, this.place);
  }

  override onOpened(): void {
    super.onOpened();
    // Hunting monsters is the choice on opening; -1 names no one in particular.
    PlayerModel.instance.selectTarget(MONSTERS, -1);
    this.place();
    GlobalData.dispatcher.event("ZD_BOSS_PANEL_OPEN");
  }

  private place(): void {
    this.bottom = ZhandouModel.instance.getBottmStartValue();
  }
}
