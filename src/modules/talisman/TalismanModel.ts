import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import { getPropCountById } from "../common/costs";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { TalismanCfg } from "../config/TalismanCfg";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { Amulet, AmuletInfo, amuletChanged, amuletRefined } from "./messages";

/** The amulets that the player has activated, and the cultivation that they add up to. */
export class TalismanModel {
  static get instance(): TalismanModel {
    return ModulesUtil.getInstance(TalismanModel);
  }

  /** The amulet that the open dialog shows. */
  _itemId = 0;
  RefineAmuletReplay: Replied<typeof amuletRefined> = [0, 0];
  private readonly levels = new Map<number, Amulet>();
  private riseLevel = 0;

  set GetAmuletInfoReply([amulets, riseLevel]: AmuletInfo) {
    this.levels.clear();
    for (const amulet of amulets) this.levels.set(amulet[0], amulet);
    this.riseLevel = riseLevel;
    this.changed();
  }

  set UpdateAmuletInfoReply([id, level, riseLevel]: Replied<typeof amuletChanged>) {
    this.levels.set(id, [id, level]);
    this.riseLevel = riseLevel;
    this.changed();
  }

  GetAmuletById(id: number): Amulet | null {
    return this.levels.get(id) ?? null;
  }

  /** How far all amulets together have brought the player. */
  getAmuletRise(): RowOf<"amulet_rise"> | null {
    return TalismanCfg.instance.getRiseCfgByLevel(this.riseLevel);
  }

  getAmuletRefine(id: number): RowOf<"amulet_refine"> | null {
    return TalismanCfg.instance.getCfgByIdLevel(id, this.GetAmuletById(id)?.[1] ?? 0);
  }

  /** The pieces in the bags, with those that may stand for them, and how many the next level takes; 0 at the last. */
  piecesOf(id: number): readonly [held: number, needed: number] {
    const row = this.getAmuletRefine(id);
    const held = getPropCountById(id) + (row?.substitute ? getPropCountById(row.substitute) : 0);
    return [held, row?.cost[1] ?? 0];
  }

  canRefine(id: number): boolean {
    const [held, needed] = this.piecesOf(id);
    return needed > 0 && held >= needed;
  }

  setDotDis(): void {
    const ids = new Set(DataCfg.rows("amulet_refine").map(({ id }) => id));
    RedPointCtrl.instance.setRPProperty(
      "talismanRP",
      [...ids].some((id) => this.canRefine(id)),
    );
  }

  private changed(): void {
    this.setDotDis();
    GlobalData.dispatcher.event("UPDATE_AMULET_INFO_REPLAY");
  }
}
