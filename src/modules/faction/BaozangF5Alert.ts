import { GlobalData } from "../../base/GlobalData";
import { COLOR_RED } from "../common/colours";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { BaozangF5AlertUI } from "./ui/BaozangF5AlertUI";

/** Where it is kept that the player doesn't want to be asked again before his next login. */
const MUTED = 901851;

/** Good boxes would be lost by a refresh. */
export class BaozangF5Alert extends BaozangF5AlertUI {
  private refresh: (() => void) | null = null;

  protected override initialize(): void {
    super.initialize();
    Object.assign(this.questionTxt.style, { fontSize: 24, color: "#b8bfc9", align: "center" });
    this.questionTxt.innerHTML = `当前有${formatHtmlStrByColor(COLOR_RED, "高品质")}宝藏,是否继续刷新?`;
    this.backBtn?.on("click", this, () => this.close());
    this.sureBtn.on("click", this, this.confirm);
  }

  protected override setOpenParam(refresh: (() => void) | null): void {
    this.refresh = refresh;
    this.flagBtn.selected = false;
  }

  private confirm(): void {
    GlobalData.noMoreNoticeArr[MUTED] = this.flagBtn.selected;
    this.close();
    this.refresh?.();
  }
}
