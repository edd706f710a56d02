import { BottomTabConfig } from "../bottomTab/BottomTabConfig";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { strips } from "../bottomTab/tabRows";
import { ActionOpenCfg } from "../config/ActionOpenCfg";
import { WindowConfig } from "../core/WindowConfig";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { CompPageTabList } from "./CompPageTabList";

const functionOf = (panelId: number): number => WindowConfig.instance.getFuncIDByPanelId(panelId);

/** The pages that share a tab of the bar below, or a strip of their own. It hides where there is but one. */
export class PageStrip extends CompPageTabList {
  private page = 0;

  protected override initialize(): void {
    super.initialize();
    this.on("change", this, this.turn);
  }

  /** Shows the pages beside this one. */
  show(panelId: number): void {
    this.page = panelId;
    const tabs = BottomTabConfig.instance.getTabInfoByPanelId(panelId)?.[0] ?? [];
    const pages = ([...strips, ...tabs].find((panels) => panels.includes(panelId)) ?? []).filter(
      (id) => id === panelId || FuncOpenModel.instance.getFuncIsOpen(functionOf(id)),
    );
    this.visible = pages.length > 1;
    this.setValue(
      pages.map((id) => ActionOpenCfg.instance.getCfgById(functionOf(id))?.name ?? ""),
      pages.map((id) => BottomTabConfig.instance.getRpsByPanelId(id)),
      pages,
    );
    this.selectedIndex = pages.indexOf(panelId);
  }

  private turn(): void {
    const chosen = this.getSelectGroupId();
    if (chosen !== this.page) BottomTabCtrl.instance.openTabByPanel(chosen);
  }
}
