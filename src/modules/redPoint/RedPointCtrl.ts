import type { RedPoint } from "../../base/GameEvents";
import { GlobalData } from "../../base/GlobalData";
import { RedDotTree } from "../../base/redDotTree/RedDotTree";
import type { Sprite } from "../../engine/display/Sprite";
import { BaseCtrl } from "../common/BaseCtrl";
import { ActionOpenCfg } from "../config/ActionOpenCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";

const MOST_ANCESTORS = 5;
/** Functions that are always open. */
const FREE_FUNCTIONS = [0, 10000];

/** Named red points, the functions they belong to and the images that they light. */
export class RedPointCtrl extends BaseCtrl {
  static get instance(): RedPointCtrl {
    return BaseCtrl.single(RedPointCtrl);
  }

  private readonly _redDotTree = new RedDotTree();
  private readonly _propertyByFuncID = new Map<number, RedPoint[]>();
  private readonly _funcIdsTable = new Map<RedPoint, number[]>();
  private readonly images = new Map<Sprite, readonly RedPoint[]>();
  private readonly lit = new Set<RedPoint>();

  override setup(): void {
    GlobalData.dispatcher.on("RED_POINT", this, this.rpHandler);
    GlobalData.dispatcher.on("FUNC_OPEN_UPDATE", this, this.checkRedPoints);
  }

  /** The next account's points are its own; names and ties stay. */
  override dispose(): void {
    for (const name of [...this.lit]) this.setRPProperty(name, false);
  }

  /** Switches a point; its present state is no news and stays silent. */
  setRPProperty(name: RedPoint, value: boolean): void {
    if (!name) return;
    const count = this._redDotTree.getRedDotNum(name);
    if (count !== -1 && count > 0 === value) return;
    if (value) this.lit.add(name);
    else this.lit.delete(name);
    this._redDotTree.setRedDotState(name, value);
    GlobalData.dispatcher.event("RED_POINT", name);
  }

  getRPProperty(name: RedPoint): boolean {
    return this._redDotTree.getRedDotState(name);
  }

  /** Shows an image while at least one of the names is on and all functions of that name are open. */
  registeRedPoint(image: Sprite, names: readonly RedPoint[] | null): boolean {
    this.images.set(image, names ?? []);
    return this.checkRedPoint(image);
  }

  retireRedPoint(image: Sprite): void {
    this.images.delete(image);
  }

  checkRedPoint(image: Sprite): boolean {
    const names = this.images.get(image);
    if (!names) return false;
    image.visible = names.some((name) => this.getRPProperty(name) && this.isOpen(name));
    return image.visible;
  }

  checkRedPoints(): void {
    for (const image of this.images.keys()) this.checkRedPoint(image);
  }

  registerFuncIDProperty(funcId: number, name: RedPoint): void {
    this.registerFuncIDPropertys(funcId, [name]);
  }

  /** Ties names to a function and to its parents, whose entries light with it. */
  registerFuncIDPropertys(funcId: number, names: readonly RedPoint[] | null | undefined): void {
    if (!names) return;
    let id = funcId;
    for (let climbed = 0; ; climbed++) {
      if (climbed > MOST_ANCESTORS) {
        console.error("功能id树有问题", funcId);
        return;
      }
      append(this._propertyByFuncID, id, names);
      for (const name of names) append(this._funcIdsTable, name, [id]);
      const parent = ActionOpenCfg.instance.getParentFuncID(id);
      if (parent <= 0 || parent === id) return;
      id = parent;
    }
  }

  registeFuncIds(name: RedPoint, funcIds: readonly number[]): void {
    this._funcIdsTable.set(name, [...funcIds]);
  }

  registeOneFuncId(name: RedPoint, funcId: number): void {
    append(this._funcIdsTable, name, [funcId]);
  }

  getPropertysByFuncID(funcId: number): readonly RedPoint[] {
    return this._propertyByFuncID.get(funcId) ?? [];
  }

  private rpHandler(_name: RedPoint): void {
    this.checkRedPoints();
  }

  private isOpen(name: RedPoint): boolean {
    const functions = this._funcIdsTable.get(name) ?? [];
    return functions.every((id) => FREE_FUNCTIONS.includes(id) || FuncOpenModel.instance.getFuncIsOpen(id));
  }
}

function append<K, V>(table: Map<K, V[]>, key: K, values: readonly V[]): void {
  const list = table.get(key);
  if (list) list.push(...values.filter((value) => !list.includes(value)));
  else table.set(key, [...values]);
}
