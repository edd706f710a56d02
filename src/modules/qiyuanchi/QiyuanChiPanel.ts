import { BtnGroup } from "../widgets/BtnGroup";
import { QiyuanChi_Charge } from "./QiyuanChi_Charge";
import { QiyuanChi_Info } from "./QiyuanChi_Info";
import { QiyuanChiViewUI } from "./ui/QiyuanChiViewUI";

/** The wishing pool: what it promises for payments, and with which chances. */
export class QiyuanChiPanel extends QiyuanChiViewUI {
  private readonly tabs = new BtnGroup();
  private readonly pages = [() => QiyuanChi_Charge.create(), () => QiyuanChi_Info.create()];
  private page: QiyuanChi_Charge | QiyuanChi_Info | null = null;

  protected override initialize(): void {
    super.initialize();
    this.tabs.setBtns(this.chargeBtn, this.infoBtn);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.tabs, "change", this, this.showPage);
  }

  override onOpened(): void {
    super.onOpened();
    this.tabs.selectedIndex = 0;
  }

  private showPage(): void {
    this.page?.destroy();
    this.page = this.pages[this.tabs.selectedIndex]?.() ?? null;
    if (this.page) this.pageBox.addChild(this.page);
  }
}
