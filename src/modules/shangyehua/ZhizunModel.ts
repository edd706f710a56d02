import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { ModulesUtil } from "../common/ModulesUtil";

/** The supreme privilege: what is done by itself while it lasts. */
export class ZhizunModel {
  static get instance(): ZhizunModel {
    return ModulesUtil.getInstance(ZhizunModel);
  }

  private end = 0;

  /** 1 while it lasts, else 0. */
  get state(): 0 | 1 {
    return this.leftTime > 0 ? 1 : 0;
  }

  /** In milliseconds. */
  get leftTime(): number {
    return Math.max(0, this.end - GlobalData.serverTime);
  }

  setLeftTime(ms: number): void {
    this.end = GlobalData.serverTime + ms;
    timer.clear(this, this.tell);
    if (ms > 0) timer.after(ms, this, this.tell);
    this.tell();
  }

  private tell(): void {
    GlobalData.dispatcher.event("ZHIZUN_UPDATE");
  }
}
