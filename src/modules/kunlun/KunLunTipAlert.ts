import { KunLunModel } from "./KunLunModel";
import { KunLunTipAlertUI } from "./ui/KunLunTipAlertUI";

const MINUTE = 60_000;

/** Explains the double rewards of the party, or says what it is told. */
export class KunLunTipAlert extends KunLunTipAlertUI {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.tipHtml.style, { fontSize: 24, color: "#b8bfc9", align: "center", wordWrap: true, leading: 8 });
  }

  protected override setOpenParam(html: string | 0 | null): void {
    const minutes = KunLunModel.instance.buffMaxTime / MINUTE;
    this.tipHtml.innerHTML = html || `在黄色区域捞到肥皂，沐浴奖励加倍。<br/>时间可以累积，最多${minutes}分钟。`;
  }
}
