import { BaseCtrl } from "../common/BaseCtrl";
import { WindowManager } from "../core/WindowManager";
import { PlayerModel } from "../player/PlayerModel";
import type { WarDisplay } from "./WarDisplay";

const DISPLAY = 901304;

export class WarDisplayCtrl extends BaseCtrl {
  static get instance(): WarDisplayCtrl {
    return BaseCtrl.single(WarDisplayCtrl);
  }

  /** The power that the player has seen last. */
  private seen = 0;

  /** After an upgrade: shows how much it has brought, if anything. The server tells the new power before it answers. */
  showRise(): void {
    const { fight, beforefight } = PlayerModel.instance;
    const hasRisen = fight > beforefight && fight !== this.seen;
    this.seen = fight;
    this.openwardisplay(hasRisen);
  }

  openwardisplay(flag: boolean): void {
    if (!flag) return;
    const shown = WindowManager.instance.getPanelById(DISPLAY) as WarDisplay | null;
    if (shown?.displayedInStage) shown.updataWar();
    else WindowManager.instance.open(DISPLAY);
  }
}
