import { GlobalData } from "../../base/GlobalData";
import { BagModel } from "../bag/BagModel";
import { ModulesUtil } from "../common/ModulesUtil";
import { PrivilegeCfg } from "../config/PrivilegeCfg";
import { StoneCfg } from "../config/StoneCfg";
import type { ItemRecord } from "../player/messages";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { vipFacts } from "../vip/facts";
import { canRaise, EXCLUSIVE_PIT_RIGHT, findAction, GEM_BAG, type GemAction, type GemBag, NOTHING } from "./gemActions";
import type { StoneInfo } from "./messages";

/** The gems in the player's equipment, as the server last told them. */
export class StoneModel {
  static get instance(): StoneModel {
    return ModulesUtil.getInstance(StoneModel);
  }

  otherValue: StoneInfo[1] = [0, false, 0, 0];
  /** 0 when the last gem went into an empty pit. */
  inlay = 0;
  oneKeyPit = 0;
  private gems: ReadonlyMap<number, number> = new Map();
  private readonly bag: GemBag = {
    best: (type) => this.getStonesByType(type)[0]?.[0] ?? 0,
    count: (gemId) => BagModel.instance.getItemCountById(gemId),
  };

  gemIn(part: number, pit: number): number {
    return this.gems.get(part * 10 + pit) ?? 0;
  }

  levelOf(part: number): number {
    return [0, 1, 2, 3, 4].reduce(
      (sum, pit) => sum + (StoneCfg.instance.getCfgById(this.gemIn(part, pit))?.level ?? 0),
      0,
    );
  }

  /** The SVIP level that opens the exclusive pit. */
  get vipLevel(): number {
    return PrivilegeCfg.instance.getOpenFuncByType(EXCLUSIVE_PIT_RIGHT) ?? 0;
  }

  get vipIsOpen(): boolean {
    return vipFacts.vipLevel() >= this.vipLevel;
  }

  /** What the player holds of a type, the best first. */
  getStonesByType(type: number): ItemRecord[] {
    const gems = BagModel.instance.getItemsByBagId(GEM_BAG) ?? [];
    return gems.filter(([id]) => StoneCfg.instance.getCfgById(id)?.type === type).sort(this.sortStones);
  }

  /** The best gem of the bag for a pit, 0 when it is no better than the one that is there. */
  bestFor(type: number, gemId: number): number {
    const best = this.bag.best(type);
    const levelOf = (id: number): number => StoneCfg.instance.getCfgById(id)?.level ?? 0;
    return levelOf(best) > levelOf(gemId) ? best : 0;
  }

  readonly sortStones = ([a]: ItemRecord, [b]: ItemRecord): number =>
    (StoneCfg.instance.getCfgById(b)?.level ?? 0) - (StoneCfg.instance.getCfgById(a)?.level ?? 0);

  /** Whether a gem in a pit can rise now. */
  check(gemId: number): boolean {
    return canRaise(gemId, this.bag);
  }

  actionFor(part: number): GemAction {
    return findAction((pit) => this.gemIn(part, pit), this.bag, this.vipIsOpen);
  }

  updataValue([gems, master]: StoneInfo): void {
    this.gems = new Map(gems);
    this.otherValue = master;
    this.setDotDis();
    GlobalData.dispatcher.event("STONE_UPDATA");
  }

  setDotDis(): void {
    const isLit =
      this.otherValue[1] || PlayerModel.instance.equipsDic.keys.some((part) => this.actionFor(part).action !== NOTHING);
    RedPointCtrl.instance.setRPProperty("stoneRP", isLit);
  }
}
