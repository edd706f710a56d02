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
  /** What stands on the screen for an id; steps point at the first. */
  private readonly _spriteTable = new Map<string, readonly Sprite[]>();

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

  /** The first living target of an id stays; others take its place when it goes. */
  registeUINew(id: string, element: Sprite): void {
    const living = this.living(id);
    if (living.includes(element)) return;
    this._spriteTable.set(id, [...living, element]);
    if (!element.name) element.name = `guide_${id}`;
    if (living.length === 0) GlobalData.dispatcher.event("GUIDE_REGISTE_UI", id);
  }

  /** Without an element, all that stand for the id go. */
  removeUINew(id: string, element: Sprite | null = null): void {
    const [pointedAt] = this._spriteTable.get(id) ?? [];
    const left = element ? this.living(id).filter((other) => other !== element) : [];
    this._spriteTable.set(id, left);
    if (!pointedAt || left[0] === pointedAt) return;
    GlobalData.dispatcher.event("GUIDE_REMOVE_UI", id);
    if (left.length > 0) GlobalData.dispatcher.event("GUIDE_REGISTE_UI", id);
  }

  getUIByid(id: string): Sprite | null {
    return this._spriteTable.get(id)?.[0] ?? null;
  }

  /** The living target that a step points at. */
  getTarget(row: GuideRow): Sprite | null {
    return this.living(targetIdOf(row))[0] ?? null;
  }

  registeFuncIcon(funcId: number, icon: Sprite): void {
    const id = ActionOpenCfg.instance.getCfgById(funcId)?.guideId ?? 0;
    if (id > 0) this.registeUINew(`${id}`, icon);
  }

  unRegisteFuncIcon(funcId: number, icon: Sprite | null = null): void {
    const id = ActionOpenCfg.instance.getCfgById(funcId)?.guideId ?? 0;
    if (id > 0) this.removeUINew(`${id}`, icon);
  }

  /** Targets are registered through `registeUINew` only. */
  registeUI(_id: number, _element: Sprite): void {}

  removeUI(_id: number): void {}

  private living(id: string): readonly Sprite[] {
    return (this._spriteTable.get(id) ?? []).filter((element) => !element.destroyed);
  }
}
