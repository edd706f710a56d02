import { GlobalData } from "../../base/GlobalData";
import { BlendCfg } from "../config/BlendCfg";
import { TiantiCfg } from "../config/TiantiCfg";
import { PlayerModel } from "../player/PlayerModel";
import { LadderCtrl } from "./LadderCtrl";
import { LadderModel } from "./LadderModel";
import { P } from "./places";
import { showFigure } from "./showFigure";
import { LadderRankAlertUI } from "./ui/LadderRankAlertUI";

const FIGURE_SCALE = 0.8;

/** The best of the ladder; places that nobody holds wait for somebody. */
export class LadderRankAlert extends LadderRankAlertUI {
  private places = 0;

  protected override initialize(): void {
    super.initialize();
    [this.places = 0] = BlendCfg.instance.getIntParam(P.places) ?? [];
    this.tipTxt.text = `前${this.places}名可上榜`;
    this.figure.avatarScale = FIGURE_SCALE;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "LADDER_RANKS_UPDATE", this, this.updateRank);
  }

  override onOpened(): void {
    super.onOpened();
    LadderCtrl.instance.getTiantiRank();
    this.updateRank();
  }

  private updateRank(): void {
    const { ranks, topUserShowInfo, tiantiScore } = LadderModel.instance;
    this.list.datas = Array.from({ length: this.places }, (_, i) => [i + 1, ranks?.[i] ?? null] as const);
    this.nameTxt.text = ranks?.[0]?.[0][1] ?? "虚位以待...";
    this.figure.visible = topUserShowInfo !== null;
    if (topUserShowInfo) showFigure(this.figure, topUserShowInfo);
    const own = ranks?.find(([[id]]) => id === PlayerModel.instance.actorId);
    this.rankTxt.text = own ? `${own[0][2]}` : "未上榜";
    this.gradeTxt.text = ranks && tiantiScore ? (TiantiCfg.instance.getCfgById(tiantiScore[0])?.name ?? "") : "";
    this.hBoxRank.refresh();
  }
}
