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
const DRAWS = ["寻访排行", ["欧气榜", 4194304], ["非酋榜", 8388608]] as const;
const PLACES = 20;

/** One or two rankings of luck; without a word they are those of the card draw. */
export type LuckRankings = readonly [title: string, ...lists: readonly (readonly [label: string, rankType: number])[]];

export class DrawRankAlert extends DrawRankAlertUI {
  private rankings: LuckRankings = DRAWS;

  private readonly tabs = new BtnGroup();
  private readonly list = CustomList.create("v", 0, 0, 560, 660, JzRankItem, 4) as CustomList<RankRow | null>;

  protected override initialize(): void {
    super.initialize();
    this.tabs.setBtns(this.bestBtn, this.worstBtn);
    this.list.fadeInTween = false;
    this.listBox.addChild(this.list);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.tabs, "change", this, this.refresh);
    this.addAutoListener(GlobalData.dispatcher, "RANK_UPDATE", this, this.refresh);
  }

  protected override setOpenParam(param: LuckRankings | null): void {
    this.rankings = param ?? DRAWS;
  }

  override onOpened(): void {
    super.onOpened();
    const [title, ...lists] = this.rankings;
    this.titleTxt.text = title;
    for (const [i, btn] of [this.bestBtn, this.worstBtn].entries()) {
      btn.visible = lists[i] !== undefined;
      btn.label = lists[i]?.[0] ?? "";
    }
    for (const [, ranking] of lists) PlayerRankingCtrl.instance.getRank(ranking, THIS_SERVER);
    this.tabs.selectedIndex = 0;
  }

  private refresh(): void {
    const { selectedIndex } = this.tabs;
    const [, ...lists] = this.rankings;
    const [, ranking = 0] = lists[selectedIndex] ?? [];
    const rows = PlayerRankingModel.instance.getRanksByType(ranking, THIS_SERVER) ?? [];
    this.list.datas = Array.from({ length: PLACES }, (_, i) => rows[i] ?? null);
    for (const row of this.list.items) (row as JzRankItem).setBg(selectedIndex === 0);
  }
}
