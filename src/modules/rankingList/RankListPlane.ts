/*
 * Runs a ranking window for the server type that belongs to its panel id. Choosing a category asks
 * for the rows and the player's own place, and draws at once what the model still holds; events
 * then bring the handlers here to redraw from PlayerRankingModel. Handlers that depend on the
 * category check it first, because an answer may come after the player has moved on. The three
 * boxes get their models by actor id through a further request, and can give way to the player's
 * own breakdown.
 */
import type { RedPoint } from "../../base/GameEvents";
import { GlobalData } from "../../base/GlobalData";
import type { PointerInfo } from "../../engine/stage/PointerInfo";
import { showCard } from "../chat/showCard";
import { ruleAlert } from "../common/alerts";
import { pownerNumToString } from "../common/numbers";
import { BlendCfg } from "../config/BlendCfg";
import { type RankSign, RankSignCfg, RankTopCfg } from "../config/rankTables";
import { jiazuFacts } from "../jiazu/facts";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { PlayerRankingCtrl } from "./PlayerRankingCtrl";
import { PlayerRankingModel } from "./PlayerRankingModel";
import type { RankBox } from "./RankBox";
import { RankingListUtil } from "./RankingListUtil";
import { ownValue } from "./rankDisplay";
import { RankingListViewUI } from "./ui/RankingListViewUI";

/**
 * Compared with a category's id, while the next two lines hold rank types.
 */
const GUILDS = 44;
const NEVER_LISTED = 4;
const [POWER, LEVEL] = [1, 2];
const LIKES_A_DAY = 3;
const BEST = 3;
/** As many places show at least, taken or not. */
const LEAST_PLACES = 10;
/** Holds the last place of the guilds that shows. */
const GUILD_PLACES = 401;

/** The rankings of one server or of a group of servers: the best three as they look, and all others below them. */
export class RankListPlane extends RankingListViewUI {
  /** False: the player sees himself and what his value is made of. */
  private showOthers = true;
  private _rankServerType = 0;
  /**
   * Id of the category to open with, -1 when none was asked for.
   */
  private _skipId = -1;
  private get boxes() {
    return [this.rankBox1, this.rankBox2, this.rankBox3] as const;
  }

  protected override initialize(): void {
    super.initialize();
    this.menuPanel.selectEnable = true;
    this.menuPanel.on("select", this, this.selectTypeHandler);
    for (const [i, box] of this.boxes.entries()) {
      box.groundImg.skin = `ranking_list/img_paihang_tai${i + 1}.png`;
      box.on("click", this, () => showCard(box.actorId));
      // The button lies on the box: a like doesn't open the card as well.
      box.btnLIke.on("click", this, (info: PointerInfo) => {
        info.stopPropagation();
        this.like(i);
      });
    }
    this.myTex.on("click", this, this.showOwn);
    this.btnDashen.on("click", this, this.claimMilestones);
  }

  protected override setOpenParam(category: number | null): void {
    this._skipId = category ?? -1;
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    // The event names a rank type, but updateRank ignores it and redraws the chosen category, so a
    // reply for another ranking just draws the same rows again.
    this.addAutoListener(dispatcher, "RANK_UPDATE", this, this.updateRank);
    this.addAutoListener(dispatcher, "JIAZU_LIST_RES", this, this.updateFamilyRank);
    this.addAutoListener(dispatcher, "GET_ACTOR_RANK_SHOW_REPLY", this, this.showLook);
    this.addAutoListener(dispatcher, "GET_ACTOR_RANK_DATA_REPLY", this, this.showOwnRank);
    this.addAutoListener(dispatcher, "RANK_POWER_EXP", this, this.freshContrast);
    this.addAutoListener(dispatcher, "RANk_USER_RES", this, this.showLikes);
    this.addAutoListener(dispatcher, "RANK_LIKE_UPDATE", this, this.onLikeSuccess);
  }

  override onOpened(): void {
    super.onOpened();
    const variant = RankingListUtil.panels.indexOf(this.panelId);
    if (variant < 0) {
      console.error("排行榜配置错误---", this.panelId);
      return;
    }
    // Set before the menu gets its selection, as selectTypeHandler and the red point names read
    // it. Panel 901714 is at index 1 and gives server type 1.
    this._rankServerType = RankingListUtil.data_type[variant] || 0;
    // The guild category is left out when jiazuFacts offers no ranked.
    const rows = RankSignCfg.instance
      .getCfgByType(this._rankServerType)
      .filter(({ id, rankType }) => rankType !== NEVER_LISTED && (id !== GUILDS || jiazuFacts.ranked));
    // Without a requested id the earlier selection is kept, and -1 becomes 0 below so that the
    // first entry opens.
    const wanted = this._skipId >= 0 ? rows.findIndex(({ id }) => id === this._skipId) : this.menuPanel.selectedIndex;
    this.menuPanel.datas = rows;
    this.menuPanel.selectedIndex = this._skipId >= 0 ? wanted : Math.max(0, wanted);
    this.menuPanel.scrollToIndex(this.menuPanel.selectedIndex);
    PlayerRankingCtrl.instance.RankUserReq();
  }

  private get category(): RankSign | null {
    return this.menuPanel.selectedData as RankSign | null;
  }

  private selectTypeHandler(): void {
    const { category } = this;
    if (!category) return;
    const { id, rankType } = category;
    // A new category starts with the boxes; a breakdown still on display belongs to the one
    // before.
    this.setShowOthers(true);
    this.rankPanel.visible = id !== GUILDS;
    this.familyPanel.visible = id === GUILDS;
    this.goMyFight.visible = id !== GUILDS;
    this.txtTipRankRefresh.visible = id === GUILDS;
    const milestones = RankTopCfg.instance.getCfgByServerType(this._rankServerType).get(rankType);
    this.btnDashen.visible = id !== GUILDS && !!milestones;
    // Registered anew on each choice, since the point's name contains the rank type: rankGod0_2
    // for type 2 on the own server.
    this.addAutoRegisteRedPoint(this.dashenDot, [this.milestonePoint]);
    if (id === GUILDS) jiazuFacts.askRanked();
    else {
      PlayerRankingCtrl.instance.getRank(rankType, this._rankServerType);
      PlayerRankingCtrl.instance.askOwnRank(rankType, this._rankServerType);
    }
    // What was asked for before shows until the answer comes.
    if (id === GUILDS) this.updateFamilyRank();
    else this.updateRank();
  }

  /** Asks how those look who haven't stood there before. */
  private fillBoxes(fill: (box: RankBox, i: number) => void): void {
    for (const [i, box] of this.boxes.entries()) {
      // Remembered before fill overwrites it. A box going from 7 to 9 asks for 9; from 7 to 7 or
      // to 0 it asks nothing. The comparison is per box, so a player who moves up a place is asked
      // for again.
      const before = box.actorId;
      fill(box, i);
      if (box.actorId <= 0 || box.actorId === before) continue;
      PlayerRankingCtrl.instance.getActorRankShow(this._rankServerType, box.actorId);
    }
  }

  // ---- players

  private updateRank(): void {
    const { category } = this;
    if (!category || category.id === GUILDS) return;
    const { rankType } = category;
    const rows = PlayerRankingModel.instance.getRanksByType(rankType, this._rankServerType) ?? [];
    // Boxes go by index and the list below by the place in the row, so rows has to come with the
    // first place first.
    this.fillBoxes((box, i) => box.fillRankBoxData(category, rows[i]));
    // No rows give 10 - 3 = 7 entries, places 4 to 10; 25 rows give 22, places 4 to 25.
    const count = Math.max(LEAST_PLACES, rows.length) - BEST;
    // Goes before datas, because PlayerRankingItem draws nothing without its category.
    this.rankPanel.setExternalData(category);
    this.rankPanel.datas = Array.from(
      { length: count },
      (_, i) => [rankType, BEST + 1 + i, this._rankServerType] as const,
    );
  }

  private showOwnRank(): void {
    const [rankType, position, value] = PlayerRankingModel.instance.ownRank ?? [0, 0, 0];
    const { category } = this;
    // ownRank holds the last answer alone; one for a category left meanwhile is dropped here by
    // its rank type.
    if (!category || category.id === GUILDS || rankType !== category.rankType) return;
    this.myranktxt.text = `我的排名：${position || "未上榜"}`;
    this.myTex.text = rankType === LEVEL ? "我的经验" : rankType === POWER ? "我的战力" : `我的${category.name}`;
    this.myTex.underline = this.hasContrast;
    this.myTex.color = this.hasContrast ? "#2be45c" : "#b8bfc9";
    this.myValueTxt.text =
      rankType === POWER ? pownerNumToString(value) : rankType === LEVEL ? `${value}级` : ownValue(category, value);
  }

  private showLook(): void {
    const [look, actorId] = PlayerRankingModel.instance.rankShowRely ?? [null, 0];
    if (!look) return;
    // Matched by id and not by box, as places may have shifted since the request; a look for
    // somebody who is gone finds no box.
    for (const box of this.boxes) if (box.actorId === actorId) box.showRankAvatar(look);
    if (!this.showOthers && actorId === PlayerModel.instance.actorId) this.contrastBox.getShowRank(look);
  }

  // ---- guilds

  private updateFamilyRank(): void {
    if (this.category?.id !== GUILDS) return;
    const guilds = jiazuFacts.ranked?.() ?? [];
    this.fillBoxes((box, i) => box.fillFamilyRankBoxData(guilds[i]));
    // A parameter starting with 20 gives 17 entries, places 4 to 20; a missing one falls back to 3
    // and leaves the list empty.
    const [last = BEST] = BlendCfg.instance.getIntParam(GUILD_PLACES) ?? [];
    this.familyPanel.datas = Array.from({ length: last - BEST }, (_, i) => [BEST + 1 + i] as const);
    this.myranktxt.text = `我的帮会排名：${jiazuFacts.ownPlace() || "未上榜"}`;
  }

  // ---- likes and milestones

  private like(place: number): void {
    const box = this.boxes[place];
    // Likes go by category id, not by rank type, as getLikeNum looks them up.
    if (this.category && box) PlayerRankingCtrl.instance.like(this.category.id, box.actorId);
  }

  private showLikes(): void {
    this.txtRemainedSignCount.text = `${PlayerRankingModel.instance.getsignNum}/${LIKES_A_DAY}`;
  }

  /** Goes on to the next category that hasn't been liked yet. */
  private onLikeSuccess(): void {
    const categories = this.menuPanel.datas as readonly RankSign[];
    const { selectedIndex } = this.menuPanel;
    // Starts at the selection and wraps round: index 3 of 5 gives 3, 4, 0, 1, 2. The model raises
    // the liked category's count before it sends the event, so the search passes that one by. When
    // all are liked, next is undefined and the selection stays.
    const inTurn = categories.map((_, i) => (selectedIndex + i) % categories.length);
    const next = inTurn.find((i) => PlayerRankingModel.instance.getLikeNum(categories[i]?.id ?? 0) < 1);
    if (next !== undefined && next !== selectedIndex) this.menuPanel.selectedIndex = next;
    this.showLikes();
  }

  private get milestonePoint(): RedPoint {
    // Has to match the name that checkDsRankRP sets in the model, as both the dot and
    // claimMilestones go by it.
    return `rankGod${this._rankServerType}_${this.category?.rankType ?? 0}`;
  }

  private claimMilestones(): void {
    const { category } = this;
    if (!category) return;
    if (RedPointCtrl.instance.getRPProperty(this.milestonePoint)) {
      PlayerRankingCtrl.instance.claimMilestones(this._rankServerType, category.rankType);
      return;
    }
    const rows = RankTopCfg.instance.getCfgByServerType(this._rankServerType).get(category.rankType) ?? [];
    const taken = PlayerRankingModel.instance.rankUserRely?.[0] ?? [];
    const lines = rows.map(
      ({ id, value }) => `${category.name}达到${value}：${taken.includes(id) ? "已领取" : "尚无人达成"}`,
    );
    ruleAlert("大神奖励", ["首位玩家达成后，人人可领取一次奖励。", "", ...lines].join("<br/>"));
  }

  // ---- what the player's own value is made of

  private get hasContrast(): boolean {
    const { rankType } = this.category ?? {};
    return rankType === POWER || rankType === LEVEL;
  }

  private setShowOthers(on: boolean): void {
    this.showOthers = on;
    this.contrastBox.visible = !on;
    for (const box of this.boxes) box.visible = on;
  }

  private showOwn(): void {
    if (!this.hasContrast) return;
    // Switched before the requests, since showLook passes a look to contrastBox just while
    // showOthers is false. A second click brings back the boxes and asks nothing.
    this.setShowOthers(!this.showOthers);
    if (this.showOthers) return;
    PlayerRankingCtrl.instance.askBreakdown();
    PlayerRankingCtrl.instance.getActorRankShow(this._rankServerType, PlayerModel.instance.actorId);
  }

  private freshContrast(): void {
    const { rankType } = this.category ?? {};
    if (rankType === POWER) this.contrastBox.showPower();
    else if (rankType === LEVEL) this.contrastBox.showExperience();
  }
}
