/*
 * Shows the time left in the fight and the damage dealt. The time is worked out anew each second
 * from the end of the fight and the server's clock, so late ticks don't add up to an error. The
 * damage changes only when its event brings a new figure.
 */
import { GlobalData } from "../../../base/GlobalData";
import { bigNumToString } from "../../common/numbers";
import { msToMMSS } from "../../common/timeFormats";
import { DungeonModel } from "../../dungeon/DungeonModel";
import { Fight2v2EndTimeWidgetUI } from "./ui/Fight2v2EndTimeWidgetUI";

const MAIN_UI = 3;
const SECOND = 1000;

/** How long the couple's fight still lasts, and what the player has dealt in it. */
export class Fight2v2EndTimeWidget extends Fight2v2EndTimeWidgetUI {
  protected override initialize(): void {
    super.initialize();
    this.layer = MAIN_UI;
    this.closeByOthers = false;
    this.needOpenOrCloseAnim = false;
    this.right = 10;
    this.centerY = 0;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "DUNGEON_BROADCAST_BEGIN_COMBAT", this, this.tick);
    this.addAutoListener(GlobalData.dispatcher, "MARRIAGE_HURT_RES", this, this.showDamage);
    this.timerLoop(SECOND, this, this.tick);
  }

  protected override removeListeners(): void {
    // Must name the same caller and method as timerLoop did, or the loop would go on.
    this.clearTimer(this, this.tick);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    // Fills both texts at once; otherwise the time would wait for the first tick.
    this.showDamage(0);
    this.tick();
  }

  private tick(): void {
    this.endTime_TXT.text = msToMMSS(DungeonModel.instance.fightEnd - GlobalData.serverTime);
  }

  private showDamage(damage: number): void {
    this.HURT_TXT.text = bigNumToString(damage);
  }
}
