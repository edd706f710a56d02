/*
 * Holds the latest list of missed things from the server and answers questions about it by kind or
 * by what is left.
 */
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import type { Missed } from "./messages";

/** What the player has missed on the day before. */
export class ResBackModel {
  static get instance(): ResBackModel {
    return ModulesUtil.getInstance(ResBackModel);
  }

  private missed: readonly Missed[] = [];

  setData([missed]: readonly [missed: readonly Missed[]]): void {
    // Replaced before the event goes out, because `ResBackPanel` reads the list back on hearing
    // it.
    this.missed = missed;
    GlobalData.dispatcher.event("RES_BACK_UPDATE");
  }

  hasBackRes(): boolean {
    return this.missed.some(([, , left]) => left > 0);
  }

  listOf(kind: number): readonly Missed[] {
    return this.missed.filter(([of]) => of === kind);
  }
}
