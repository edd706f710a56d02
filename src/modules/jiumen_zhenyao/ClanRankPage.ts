/*
 * Shows one of two rankings, chosen by the id under which the window was opened. Opening it draws
 * the rows that PlayerRankingModel already holds, then asks for new ones, and RANK_UPDATE draws
 * them again. RankEmailCfg joins the places and their rewards with the players who hold them; the
 * player's own place and score stand below the list.
 */
import { GlobalData } from "../../base/GlobalData";
import { escapeHtml } from "../../engine/html/escapeHtml";
import { layout } from "../../engine/layout/layout";
import { CommonRankAlertItem } from "../common/CommonRankAlertItem";
import { formatItemData } from "../common/items";
import { bigNumToString } from "../common/numbers";
import type { RankRow } from "../common/ui/CommonRankAlertUI";
import { RankEmailCfg } from "../config/RankEmailCfg";
import { WindowManager } from "../core/WindowManager";
import { PlayerModel } from "../player/PlayerModel";
import { PlayerRankingCtrl } from "../rankingList/PlayerRankingCtrl";
import { PlayerRankingModel } from "../rankingList/PlayerRankingModel";
import { pageTitle, wholeScreen } from "../ride/ui/pageParts";
import { CustomList } from "../widgets/CustomList";
import { ClanPage } from "./ClanPage";
import { DEMON_RANK, SNATCH_RANK } from "./demons";
import { line, plate, wayBack } from "./ui/clanParts";

const [OF_DEMONS, THIS_SERVER, PLACES] = [2416, 0, 20];
const [DEMONS, TREASURES] = [901940, 901941];
const head = { ...line, y: 134, align: "center", color: "#ffd592" } as const;

/** Who has subdued most demons of the week, or snatched the best treasures: two windows. */
export class ClanRankPage extends layout(ClanPage, { width: 720, height: 1280, centerX: 0, centerY: 0 }, [
  { ...wholeScreen, mouseEnabled: true },
  { ...pageTitle, var: "nameTxt" },
  wayBack,
  { ...plate, x: 38, y: 124, width: 644, height: 54 },
  { ...head, text: "排名", x: 44, width: 120 },
  { ...head, text: "玩家", x: 182, width: 155 },
  { ...head, text: "积分", x: 345, width: 130 },
  { ...head, text: "奖励", x: 500, width: 170 },
  { ...plate, x: 38, y: 1086, width: 644, height: 62 },
  { ...line, var: "myRankTxt", x: 66, y: 1100, width: 280, color: "#2be45e" },
  { ...line, var: "myScoreTxt", x: 360, y: 1100, width: 296, align: "right", color: "#2be45e" },
]) {
  /**
   * Fills the gap between the heads, which end at y 178, and the plate for the player's own rank,
   * which starts at 1086.
   */
  private readonly list = CustomList.create("v", 38, 188, 644, 886, CommonRankAlertItem, 4) as CustomList<RankRow>;

  /**
   * Worked out from panelId at each use, so one class serves both windows. An id other than
   * OF_DEMONS counts as the ranking of treasures.
   */
  private get rankType(): number {
    return this.isOfDemons ? DEMON_RANK : SNATCH_RANK;
  }

  private get isOfDemons(): boolean {
    return this.panelId === OF_DEMONS;
  }

  protected override initialize(): void {
    super.initialize();
    this.addChild(this.list);
    // It has taken the place of the page that led here.
    this.closeBtn?.on("click", this, () => WindowManager.instance.openPanel(this.isOfDemons ? DEMONS : TREASURES));
  }

  protected override addListeners(): void {
    super.addListeners();
    // update takes nothing from the event and reads its own rank type from the model, so news of
    // another ranking just draws the same rows again.
    this.addAutoListener(GlobalData.dispatcher, "RANK_UPDATE", this, this.update);
  }

  override onOpened(): void {
    super.onOpened();
    this.nameTxt.text = this.isOfDemons ? "镇妖排行" : "夺宝排行";
    // Drawn before the request, so rows from an earlier visit show while the answer is on its way.
    this.update();
    PlayerRankingCtrl.instance.getRankWithOwn(this.rankType, THIS_SERVER);
  }

  private update(): void {
    const rows = PlayerRankingModel.instance.getRanksByType(this.rankType, THIS_SERVER) ?? [];
    // A place that nobody holds comes without an entry: it keeps its rank and rewards, but shows
    // the grey placeholder and no score. The name is used as HTML because of that placeholder, so
    // a player's name has to be escaped, or a "<" in it would be read as markup.
    this.list.datas = RankEmailCfg.instance
      .getRankListData(this.rankType, rows, 1, PLACES)
      .map(([rank, entry, { rewards }]) => ({
        rank,
        name: entry ? escapeHtml(entry[2]) : '<span style="color:#b8bfc9">虚位以待</span>',
        score: entry ? bigNumToString(entry[5]) : "",
        rewardList: formatItemData(rewards),
        isOwn: entry?.[0] === PlayerModel.instance.actorId,
      }));
    // A place of 0 counts as unranked, since it is falsy.
    const [place, score] = PlayerRankingModel.instance.ownIn(this.rankType);
    this.myRankTxt.text = `我的排名：${place || "未上榜"}`;
    this.myScoreTxt.text = `我的积分：${bigNumToString(score)}`;
  }
}
