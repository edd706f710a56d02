/*
 * Lists the guilds of the quiz in a panel that can be folded. The rows come from
 * PlayerRankingModel, read on opening and again whenever the ranking is reported as changed.
 * Folding also matters to other windows: the state is put into AnswerModel and announced, and the
 * windows that listen then take their bottom from that model.
 */
import { GlobalData } from "../../base/GlobalData";
import { Text } from "../../engine/text/Text";
import { Image } from "../../engine/ui/Image";
import type { GuildRank } from "../rankingList/messages";
import { PlayerRankingModel } from "../rankingList/PlayerRankingModel";
import { FoldingList } from "../zhandou/FoldingList";
import { GUILDS } from "./AnswerCtrl";
import { AnswerModel } from "./AnswerModel";
import { ZDAnswerJiazuRankItem } from "./ZDAnswerJiazuRankItem";

const OVER_THE_WORLD = 3;
const [BOTTOM, BESIDE_CENTRE] = [245, 200];

/** How the guilds stand in the quiz. */
export class ZDAnswerJiazuRankView extends FoldingList<GuildRank> {
  protected override readonly row = ZDAnswerJiazuRankItem;
  private readonly emptyTxt = new Text();

  protected override initialize(): void {
    super.initialize();
    this.layer = OVER_THE_WORLD;
    this.closeByOthers = false;
    this.decTex.text = "帮会答题排名";
    // The width equals that of a row, 284, so the centred notice stands in the middle of the list.
    Object.assign(this.emptyTxt, {
      text: "暂无帮会",
      width: 284,
      align: "center",
      fontSize: 20,
      color: "#b8bfc9",
      y: 48,
    });
    this.listBox.addChild(this.emptyTxt);
    // The chat goes on behind it.
    const ground = this.listBox.addChildAt(new Image(), 0);
    // It was put in at index 0, below what the box already holds; added at the end it would cover
    // the rows and the notice.
    Object.assign(ground, { skin: "common/tips_common_bg3.png", sizeGrid: "12,12,12,12", width: 284, height: 136 });
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "CROSS_FAMILY_RANK_CHANGE", this, this.showGuilds);
  }

  override onOpened(): void {
    super.onOpened();
    this.bottom = BOTTOM;
    this.centerX = BESIDE_CENTRE;
    this.showGuilds();
  }

  /**
   * The flag is the reverse of the argument: isExpand true stores false. It must be written before
   * the event, because the listeners go to AnswerModel for their place as soon as they are called.
   */
  protected override fold(isExpand: boolean): void {
    super.fold(isExpand);
    AnswerModel.instance.isRankingFolded = !isExpand;
    GlobalData.dispatcher.event("ZD_ANSWER_PANEL_OPEN");
  }

  private showGuilds(): void {
    const guilds = PlayerRankingModel.instance.getFamilyRankByType(GUILDS, 0);
    this.list.datas = guilds;
    // The notice and the rows exclude each other: it shows for an empty list and goes with the
    // first guild.
    this.emptyTxt.visible = guilds.length === 0;
  }
}
