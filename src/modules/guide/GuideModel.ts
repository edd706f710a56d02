import { GlobalData } from "../../base/GlobalData";
import type { Sprite } from "../../engine/display/Sprite";
import { ActionOpenCfg } from "../config/ActionOpenCfg";
import { GuideCfg, type GuideRow } from "../config/GuideCfg";

/** Steps that come back after every login. */
const ALWAYS_LEFT = [102720, 102730];

/** Under which id the target of a step is registered. */
export const targetIdOf = ({ target, tag }: GuideRow): string => (tag ? `${target}_${tag}` : `${target}`);

/** The steps that the player has not done yet, the current one, and what steps can point at. */
export class GuideModel {
  private static _instance: GuideModel | null = null;

  static get instance(): GuideModel {
    GuideModel._instance ??= new GuideModel();
    return GuideModel._instance;
  }

  private _restGuids: GuideRow[] = [];
  private _curGuide: GuideRow | null = null;
  private readonly _spriteTable = new Map<string, Sprite>();

  get restGuides(): readonly GuideRow[] {
    return this._restGuids;
  }

  get curGuide(): GuideRow | null {
    return this._curGuide;
  }

  set curGuide(row: GuideRow | null) {
    this._curGuide = row;
    GlobalData.dispatcher.event("GUIDE_CUR_UPDATE");
  }

  initGuides(completed: readonly number[]): void {
    const done = new Set(completed.filter((id) => !ALWAYS_LEFT.includes(id)));
    this._restGuids = GuideCfg.instance.cfgs.filter(({ id }) => !done.has(id));
    GlobalData.dispatcher.event("GUIDE_REST_INITED");
  }

  isGuideComplete(guideId: number): boolean {
    return !this._restGuids.some(({ id }) => id === guideId);
  }

  isGuideShow(guideId: number): boolean {
    return this._curGuide?.id === guideId;
  }

  completeGuides(ids: readonly number[]): void {
    this._restGuids = this._restGuids.filter(({ id }) => !ids.includes(id));
  }

  /** Puts a completed step back at the end. */
  forceTriggerrGuide(row: GuideRow): void {
    if (this.isGuideComplete(row.id)) this._restGuids.push(row);
  }

  /** The first living target of an id stays. */
  registeUINew(id: string, element: Sprite): void {
    const old = this._spriteTable.get(id);
    if (old && !old.destroyed) return;
    this._spriteTable.set(id, element);
    if (!element.name) element.name = `guide_${id}`;
    GlobalData.dispatcher.event("GUIDE_REGISTE_UI", id);
  }

  removeUINew(id: string): void {
    if (this._spriteTable.delete(id)) GlobalData.dispatcher.event("GUIDE_REMOVE_UI", id);
  }

  getUIByid(id: string): Sprite | null {
    return this._spriteTable.get(id) ?? null;
  }

  /** The living target that a step points at. */
  getTarget(row: GuideRow): Sprite | null {
    const target = this.getUIByid(targetIdOf(row));
    return target && !target.destroyed ? target : null;
  }

  registeFuncIcon(funcId: number, icon: Sprite): void {
    const id = ActionOpenCfg.instance.getCfgById(funcId)?.guideId ?? 0;
    if (id > 0) this.registeUINew(`${id}`, icon);
  }

  unRegisteFuncIcon(funcId: number): void {
    const id = ActionOpenCfg.instance.getCfgById(funcId)?.guideId ?? 0;
    if (id > 0) this.removeUINew(`${id}`);
  }

  /** Targets are registered through `registeUINew` only. */
  registeUI(_id: number, _element: Sprite): void {}

  removeUI(_id: number): void {}
}
