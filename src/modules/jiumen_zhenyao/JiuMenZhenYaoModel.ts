/*
 * Keeps the last known state of demons, guard and boxes in one shared instance and derives the red
 * points from it. The controller writes the fields and the views read them. Nothing is recomputed
 * by itself: updateRp has to follow a change of boxes, guard or askedBoxes, checkRp a change of
 * selfKill, and a change of tickets or membership needs both.
 */
import { GlobalData } from "../../base/GlobalData";
import { BagModel } from "../bag/BagModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { factionFacts } from "../faction/facts";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { blowsFor, DEMON_TICKET, MOST_BOXES, MOST_TICKETS, SNATCH_TICKET } from "./demons";
import type { AskedBox, Box, Demon, HelpLog } from "./messages";

/** The demons that are called, what guards the treasures, and the player's boxes. */
export class JiuMenZhenYaoModel {
  static get instance(): JiuMenZhenYaoModel {
    return ModulesUtil.getInstance(JiuMenZhenYaoModel);
  }

  selfKill: Demon | null = null;
  killList: readonly Demon[] = [];
  recordList: readonly string[] = [];
  callNum = 0;

  boxMonsterHp = 0;
  boxMonsterCfgId = 0;
  boxList: readonly Box[] = [];
  /** When the next ticket comes by itself. */
  rewardTm = 0;
  helpLog: readonly HelpLog[] = [];
  askedBoxes: readonly AskedBox[] = [];

  GetNineDoorBoxCfg(id: number) {
    return DataCfg.getCfgById("ninedoor_box", id);
  }

  get guard() {
    return this.GetNineDoorBoxCfg(this.boxMonsterCfgId);
  }

  getFengYaoItemInfo(kind: number): readonly [itemId: number, held: number] {
    // Kind 1 is the demon ticket; any other number gives the snatch ticket.
    const id = kind === 1 ? DEMON_TICKET : SNATCH_TICKET;
    return [id, BagModel.instance.getItemCountById(id)];
  }

  /** Whether there are tickets enough to kill the guard, or as many as one can have. */
  canKill(): boolean {
    const { guard } = this;
    if (!guard) return false;
    const [, held] = this.getFengYaoItemInfo(2);
    // The need is capped at what a player can gather: life 1000 and damage 30 take 34 tickets,
    // while a guard that takes 80 blows already counts from 50 on.
    return held >= Math.min(MOST_TICKETS, blowsFor(guard[3], guard[4][0]?.[0]?.[0] ?? 1));
  }

  updateRp(): void {
    const now = GlobalData.serverTime;
    const isMember = factionFacts.hasNineDoor();
    // A box waits for the player when it is not dug yet (start 0) or when its time is up.
    const waits = this.boxList.some(([start, end]) => start === 0 || end <= now);
    const { instance: points } = RedPointCtrl;
    const canWin = this.boxList.length < MOST_BOXES && this.canKill();
    points.setRPProperty("jiumenDuobaoRp", isMember && (waits || canWin));
    points.setRPProperty("jiumenDuobaoAssistRp", this.askedBoxes.length > 0);
  }

  checkRp(): void {
    const [, held] = this.getFengYaoItemInfo(1);
    // While the own demon lives the point stays off, even with tickets in the bag. Without an own
    // demon one ticket is enough.
    const isOn = this.selfKill ? this.selfKill[5] <= 0 : held > 0;
    RedPointCtrl.instance.setRPProperty("jiumenZhenyaoRp", factionFacts.hasNineDoor() && isOn);
  }
}
