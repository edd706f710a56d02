/*
 * Lists the beasts of one journey at a time, with four tabs to choose it. Opening picks a tab, the
 * tab group's change event leads to updateView, and that rebuilds list, texts and counter from the
 * table and the model. A HAND_BOOK_UPDATE takes the same path, so the chosen tab survives it.
 */
import { GlobalData } from "../../../base/GlobalData";
import { XianfuHandBookCfg } from "../../config/estateTables";
import { RedPointCtrl } from "../../redPoint/RedPointCtrl";
import { BtnGroup } from "../../widgets/BtnGroup";
import { CustomList } from "../../widgets/CustomList";
import { HANDBOOK_RPS, XianfuModel } from "../XianfuModel";
import { XianfuHandBookViewUI } from "./ui/XianfuHandBookViewUI";
import { XianfuHandBookItem } from "./XianfuHandBookItem";

type Entry = readonly [id: number, level: number];

/** Where the beasts are met. */
const journeys = [
  ["山林野趣", "深山密林之中，草木皆有灵，百兽各有名。"],
  ["地沟探险", "地脉幽深，不见天日，却有异兽穴居其间。"],
  ["怒海牵沙", "沧海横流，巨浪之下潜着上古的影子。"],
  ["古城遗迹", "断壁残垣，仍有瑞兽守着旧主的门庭。"],
] as const;

/** The strange beasts that the player has heard of. */
export class XianfuHandBookPanel extends XianfuHandBookViewUI {
  private readonly tabs = new BtnGroup();
  private readonly list = CustomList.create("v", 0, 0, 664, 640, XianfuHandBookItem, 8, 2) as CustomList<Entry>;

  protected override initialize(): void {
    super.initialize();
    this.centerX = this.centerY = 0;
    this.listBox.addChild(this.list);
    this.tabs.setBtns(this.select_1, this.select_2, this.select_3, this.select_4);
    this.compPower.setShowBtnAtt(false);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.tabs, "change", this, this.updateView);
    this.addAutoListener(GlobalData.dispatcher, "HAND_BOOK_UPDATE", this, this.updateView);
    // HANDBOOK_RPS has to keep the order of the tabs, because here and in onOpened its index is
    // taken as the tab's.
    for (const [i, dot] of [this.red1, this.red2, this.red3, this.red4].entries())
      this.addAutoRegisteRedPoint(dot, [HANDBOOK_RPS[i] ?? ""]);
  }

  override onOpened(): void {
    super.onOpened();
    // Opens on the first journey with a red dot. Without one findIndex gives -1, which becomes tab
    // 0. Nothing is drawn here directly; that hangs on the change event.
    const lit = HANDBOOK_RPS.findIndex((name) => RedPointCtrl.instance.getRPProperty(name));
    this.tabs.selectedIndex = Math.max(0, lit);
  }

  protected override onDestroy(): void {
    this.tabs.destroy();
    super.onDestroy();
  }

  private updateView(): void {
    const rows = XianfuHandBookCfg.instance;
    const { handBook } = XianfuModel.instance;
    // An update may come while no tab is chosen, so an index below 0 counts as the first journey.
    const type = Math.max(0, this.tabs.selectedIndex);
    // Beasts missing from the model are listed too, at level 0, and the counter below leaves them
    // out of its first number.
    const entries = rows.getIdsByType(type).map((id): Entry => [id, handBook[id] ?? 0]);
    const [name, story] = journeys[type] ?? journeys[0];
    this.chosenImg.x = this.tabs.selectedBtn?.x ?? this.select_1.x;
    // Pictures are numbered from 1, so tab 0 shows lvtu_1.
    this.journeyImg.skin = `resources/icon/huaji/lvtu_${type + 1}.png`;
    this.journeyTxt.text = name;
    this.storyTxt.text = story;
    this.countTxt.text = `已识异兽 ${entries.filter(([, level]) => level > 0).length}/${entries.length}`;
    this.list.datas = entries;
    // Sums over the whole handbook, not just the chosen journey, so changing tabs leaves the power
    // as it is. Object keys are strings, hence Number.
    const power = Object.entries(handBook).reduce(
      (sum, [id, level]) => sum + (rows.getCfgByIdAndLv(Number(id), level)?.power ?? 0),
      0,
    );
    this.compPower.setValue(power);
  }
}
