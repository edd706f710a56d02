/*
 * Shows a log of one or two pages in a single list. The pages arrive through setOpenParam and must
 * be there before onOpened, which arranges the tabs and shows the first page; after that, a tap on
 * a tab swaps the list's rows.
 */
import { CustomList } from "../widgets/CustomList";
import { LogRow } from "./LogRow";
import type { CommonLogDialogueItemInfo, CommonLogDialoguePanelInfo } from "./logs";
import { CommonLogDialogueUI } from "./ui/CommonLogDialogueUI";

const TABS = 66;

/** What has happened on linked boss maps. A single page gives the dialog its title. */
export class CommonLogDialoguePanel extends CommonLogDialogueUI {
  private readonly list = CustomList.create<CustomList<CommonLogDialogueItemInfo>>("v", 0, 0, 580, 680, LogRow, 8);
  private info: CommonLogDialoguePanelInfo | null = null;

  protected override initialize(): void {
    super.initialize();
    this.listBox.addChild(this.list);
  }

  protected override setOpenParam(info: CommonLogDialoguePanelInfo): void {
    this.info = info;
  }

  protected override addListeners(): void {
    super.addListeners();
    for (const [i, tab] of [this.tab1, this.tab2].entries())
      this.addAutoListener(tab, "click", this, () => this.show(i));
  }

  override onOpened(): void {
    super.onOpened();
    // Without any info there are no pages, so the dialog opens with an empty title and the text
    // for empty lists.
    const { pages = [] } = this.info ?? {};
    const hasTabs = pages.length > 1;
    this.tab1.visible = this.tab2.visible = hasTabs;
    this.tab1.label = pages[0]?.title ?? "";
    this.tab2.label = pages[1]?.title ?? "";
    this.titleTxt.text = hasTabs ? "记录" : (pages[0]?.title ?? "");
    // Without tabs the list moves up into their place, and its height is adapted so that it still
    // ends with the box.
    this.list.y = hasTabs ? TABS : 0;
    this.list.height = this.listBox.height - this.list.y;
    this.show(0);
  }

  private show(index: number): void {
    const items = this.info?.pages[index]?.items ?? [];
    for (const [i, tab] of [this.tab1, this.tab2].entries()) tab.selected = i === index;
    this.list.datas = items;
    this.list.scrollTo(0);
    this.emptyTxt.visible = items.length === 0;
  }
}
