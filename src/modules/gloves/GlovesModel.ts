/*
 * Keeps the last gauntlet info and answers questions about it for the controller, the windows and
 * the facts. Setting glovesInfo is the way in: it stores the info, copies out state and _index,
 * sends the event and then works out the red points again.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { getPropCountById } from "../common/costs";
import { ModulesUtil } from "../common/ModulesUtil";
import { GauntletCfg } from "../config/GauntletCfg";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { type GlovesInfo, State } from "./messages";

/**
 * A jewel id is its slot times 1000 plus its level: 3012 is slot 3 at level 12, and 3000 is slot 3
 * with nothing placed.
 */
const KIND = 1000;

/** The gauntlet with its six jewels, and the dragon souls that they wake. */
export class GlovesModel {
  static get instance(): GlovesModel {
    return ModulesUtil.getInstance(GlovesModel);
  }

  private info: GlovesInfo | null = null;
  state: number = State.notBought;
  _index = -1;

  get glovesInfo(): GlovesInfo | null {
    return this.info;
  }

  set glovesInfo(info: GlovesInfo | null) {
    if (!info) return;
    this.info = info;
    this.state = info[0];
    this._index = info[5];
    // Sent after the fields are set, because listeners read state and _index straight from the
    // model.
    GlobalData.dispatcher.event("GLOVES_INFO_UPDATE");
    this.checkRP();
  }

  isWearing(id: number): boolean {
    return this.info?.[6] === id;
  }

  checkReachLv(level: number): boolean {
    return this.info?.[1].every(([, jewelId]) => jewelId % KIND >= level) ?? false;
  }

  checkCanWear({ id, level }: Pick<RowOf<"gauntlet_dragon">, "id" | "level">): boolean {
    return !this.isWearing(id) && this.checkReachLv(level);
  }

  /** Whether the bag pays the jewel's next level. */
  canRaise(jewelId: number): boolean {
    return GauntletCfg.instance.costOf(jewelId)?.every(([id, count]) => getPropCountById(id) >= count) ?? false;
  }

  checkRP(): void {
    const points = RedPointCtrl.instance;
    points.setRPProperty("glovesRP", this.info?.[1].some(([, jewelId]) => this.canRaise(jewelId)) ?? false);
    // Left untouched until info has come, as state holds just its starting value before that.
    if (this.info) points.setRPProperty("glovesBuyRP", this.state === State.bought);
  }
}
