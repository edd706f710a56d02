/*
 * Shows two rankings of the draws, one per tab, as a list of fixed length. Opening asks for both,
 * and each change of tab or arrival of ranks fills the list again from PlayerRankingModel.
 */
import { GlobalData } from "../../base/GlobalData";
import type { RankRow } from "../rankingList/messages";
import { PlayerRankingCtrl } from "../rankingList/PlayerRankingCtrl";
import { PlayerRankingModel } from "../rankingList/PlayerRankingModel";
import { BtnGroup } from "../widgets/BtnGroup";
import { CustomList } from "../widgets/CustomList";
import { JzRankItem } from "./JzRankItem";
import { DrawRankAlertUI } from "./ui/DrawRankAlertUI";

const THIS_SERVER = 0;
/** The luckiest draws of ten, and who has the worst luck. */
const RANKINGS = [4194304, 8388608] as const;
const PLACES = 20;

export class DrawRankAlert extends DrawRankAlertUI {
  private readonly tabs = new BtnGroup();
  /**
   * The cast lets the list take null, which stands for a place nobody holds.
   */
  private readonly list = CustomList.create("v", 0, 0, 560, 660, JzRankItem, 4) as CustomList<RankRow | null>;

  protected override initialize(): void {
    super.initialize();
    // The buttons must stand in the order of RANKINGS, since the selected index picks the ranking.
    this.tabs.setBtns(this.bestBtn, this.worstBtn);
    this.list.fadeInTween = false;
    this.listBox.addChild(this.list);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.tabs, "change", this, this.refresh);
    this.addAutoListener(GlobalData.dispatcher, "RANK_UPDATE", this, this.refresh);
  }

  override onOpened(): void {
    super.onOpened();
    for (const ranking of RANKINGS) PlayerRankingCtrl.instance.getRank(ranking, THIS_SERVER);
    this.tabs.selectedIndex = 0;
  }

  private refresh(): void {
    const { selectedIndex } = this.tabs;
    const rows = PlayerRankingModel.instance.getRanksByType(RANKINGS[selectedIndex] ?? 0, THIS_SERVER) ?? [];
    // Fills up to 20 places: 3 rows give 3 entries and 17 nulls.
    this.list.datas = Array.from({ length: PLACES }, (_, i) => rows[i] ?? null);
    // Comes after datas is set, and marks each item by whether the first tab is selected.
    for (const row of this.list.items) (row as JzRankItem).setBg(selectedIndex === 0);
  }
}
