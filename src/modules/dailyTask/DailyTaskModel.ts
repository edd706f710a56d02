import { ActivityAllModel } from "../activity_all/ActivityAllModel";
import { ModulesUtil } from "../common/ModulesUtil";

/** How often something can still be done today, and how often in all. */
export type TimesOfDay = readonly [left: number, total: number];
type Getter = (funcId: number, param: number) => TimesOfDay | null;

/** What is left to do today; each feature tells it of its own functions. */
export class DailyTaskModel {
  static get instance(): DailyTaskModel {
    return ModulesUtil.getInstance(DailyTaskModel);
  }

  private readonly providers = new Map<number, readonly [caller: object, getter: Getter]>();

  regist(funcId: number, caller: object, getter: Getter): void {
    this.providers.set(funcId, [caller, getter]);
  }

  /** Null where nothing is counted, or not known yet. */
  getFunctionValue(funcId: number, param = 0): TimesOfDay | null {
    const [caller, getter] = this.providers.get(funcId) ?? [];
    return getter?.call(caller, funcId, param) ?? null;
  }

  onEvtDUNGEON_SCENE_STATE_UPDATE(): void {
    ActivityAllModel.instance.update();
  }
}
