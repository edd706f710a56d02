/*
 * Shows one of three lists at a time: rewards with the names of their holders, zones by place, or
 * the bare rewards of another zone. The opening page decides which button group leads; the groups'
 * change handlers set the headings and either fill a list at once or ask for a ranking. A ranking
 * is drawn only when its event arrives, and _rankType, shared by all handlers, tells showRanking
 * whether and for whom to draw. So _rankType has to be set before the request goes out, and
 * cleared whenever another list takes over.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Sprite } from "../../engine/display/Sprite";
import type { Text } from "../../engine/text/Text";
import { ActivityCizhouCtl } from "../activity_cizhou/ActivityCizhouCtl";
import { ActivityCizhouModel } from "../activity_cizhou/ActivityCizhouModel";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { RankEmailCfg } from "../config/RankEmailCfg";
import { jiazuFacts } from "../jiazu/facts";
import { PlayerModel } from "../player/PlayerModel";
import { BtnGroup } from "../widgets/BtnGroup";
import { FivewalkModel } from "./FivewalkModel";
import { FivewalkRankRow } from "./FivewalkRankRow";
import { FivewalkZoneRow } from "./FivewalkZoneRow";
import { GUILD_RANK, GUILD_REWARDS, PLAYER_RANK, PLAYER_REWARDS } from "./realm";
import { FivewalkCopyRankDialogUI, type RankedPlace } from "./ui/FivewalkCopyRankDialogUI";

const OWN_PAGE = 1;
const [ZONES, LAST_ZONE] = [4, 4];
const [GOLD, RED] = ["#ffd592", "#ef432c"];
const [LOW, HIGH] = [587, 638];
const gold = (text: string): string => formatHtmlStrByColor(GOLD, text);
const PAID = `周日晚${gold("23:59")}发放奖励`;

type Headings = readonly (readonly [text: string, x: number])[];
const headings = {
  players: [["排名", 41], ["玩家", 166], ["奖励", 434]],
  guilds: [["排名", 41], ["帮会", 166], ["奖励", 434]],
  zones: [["排名", 42], ["玩家", 260], ["层数", 515]],
  rewards: [["排名", 41], ["", 216], ["奖励", 434]],
} as const satisfies Readonly<Record<string, Headings>>; // biome-ignore format: a list a line

/** Players, guilds and zones by the floors of this week, and what their places bring. */
export class FivewalkCopyRankDialog extends FivewalkCopyRankDialogUI {
  private readonly _btnGroup1 = new BtnGroup();
  private readonly _btnGroup2 = new BtnGroup();
  private readonly _btnGroup3 = new BtnGroup();
  /** The ranking whose list is shown with names; 0 for none. */
  private _rankType = 0;

  /**
   * A negative crossRank means the zone has no place yet, and it is then treated as the last one,
   * so the rewards shown are those of place 4.
   */
  private get zonePlace(): number {
    const { crossRank } = FivewalkModel.instance;
    return crossRank < 0 ? LAST_ZONE : crossRank;
  }

  protected override initialize(): void {
    super.initialize();
    this._btnGroup1.setBtns(this.btn1, this.btn2);
    this._btnGroup2.setBtns(this.btn3, this.btn4, this.btn5);
    this._btnGroup3.setBtns(this.btn6, this.btn7, this.btn8, this.btn9);
    this._btnGroup1.on("change", this, this.pickRanking);
    this._btnGroup2.on("change", this, this.pickPage);
    this._btnGroup3.on("change", this, this.pickZone);
    this.list1.cell = this.list3.cell = FivewalkRankRow;
    this.list2.cell = FivewalkZoneRow;
    for (const text of [this.desTex1, this.desTex2]) {
      Object.assign(text.style, { font: "SimHei", fontSize: 20, color: "#ffffff", align: "center" });
    }
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "ActivityCizhouEveryDayChargeInfoUpdata", this, this.showRanking);
    this.addAutoListener(GlobalData.dispatcher, "FIVEWALK_FAMILY_RANK", this, this.showRanking);
  }

  protected override setOpenParam(page: number): void {
    const isOwn = page === OWN_PAGE;
    // With 0 here, a ranking event that arrives before a choice is made draws nothing.
    this._rankType = 0;
    this.topTex.text = "幻境排名";
    this.box1.visible = isOwn;
    this.box2.visible = !isOwn;
    this.rankBox.visible = this.numBox.visible = false;
    // Hides all three lists and the player's own line until a handler picks one.
    this.showList(null, LOW);
    if (isOwn) this._btnGroup1.selectedIndex = 0;
    else this._btnGroup2.selectedIndex = 0;
  }

  // ---- which list

  private pickRanking(): void {
    this.choose(this._btnGroup1.selectedIndex === 0);
  }

  /**
   * Shared by both pages: the first button group reaches it directly, the zone buttons only for
   * the player's own zone. It sets texts and asks for the ranking; the list itself is filled by
   * showRanking.
   */
  private choose(isOfPlayers: boolean): void {
    this._rankType = isOfPlayers ? PLAYER_RANK : GUILD_RANK;
    this.setHeadings(isOfPlayers ? headings.players : headings.guilds);
    this.nameTex1.text = isOfPlayers ? "我的排名" : "帮会排名";
    this.nameTex2.text = isOfPlayers ? "我的层数" : "帮会层数";
    this.desTex1.innerHTML = PAID;
    this.desTex2.innerHTML = isOfPlayers
      ? `个人累计层数${gold("达到50层")}开始发放奖励,${gold("达到420层")}可上榜`
      : `个人累计层数${gold("达到180层")}可发放帮会排行奖励`;
    ActivityCizhouCtl.instance.getCrossActivityRank(this._rankType);
  }

  /**
   * Page 0 lists the zones; pages 1 and 2 are the players' and guilds' rewards, which pickZone
   * tells apart by reading this same index.
   */
  private pickPage(): void {
    const page = this._btnGroup2.selectedIndex;
    const isOfZones = page === 0;
    this.rankBox.visible = !isOfZones;
    this.numBox.visible = isOfZones;
    this.topTex.text = isOfZones ? "战区排名" : "幻境排名";
    this.desTex1.innerHTML = PAID;
    this.desTex2.innerHTML = isOfZones ? "战区排名越高，个人与帮会排行的奖励越丰厚" : "";
    if (isOfZones) {
      this.showZones();
      return;
    }
    const { crossRank } = FivewalkModel.instance;
    // Places count from 1 and buttons from 0: place 3 selects button 2. Without a place, -1 - 1 is
    // raised to 0, so the first button is selected while the marker stays hidden.
    const place = Math.max(0, crossRank - 1);
    this.curTex.visible = crossRank > 0;
    this.curTex.x = this._btnGroup3.btns[place]?.x ?? 0;
    this._btnGroup3.selectedIndex = place;
  }

  private pickZone(): void {
    const index = this._btnGroup3.selectedIndex;
    const isOfPlayers = this._btnGroup2.selectedIndex === 1;
    for (const [i, button] of this._btnGroup3.btns.entries()) {
      (button.getChildByName("light") as Sprite).visible = i === index;
    }
    // Names are known for the player's own zone alone, so that zone takes the path through the
    // server's ranking; other zones show rewards without holders.
    if (index + 1 === FivewalkModel.instance.crossRank) {
      this.choose(isOfPlayers);
      return;
    }
    // Cleared so that a late ranking event cannot put the named list over this one.
    this._rankType = 0;
    this.setHeadings(headings.rewards);
    // Reward tables lie in a row, one per zone place. Button 1, which is place 2, reads the base
    // plus 1, the same table showRanking finds for crossRank 2 as 2 - 1.
    const rows = RankEmailCfg.instance.getRankCfgByType((isOfPlayers ? PLAYER_REWARDS : GUILD_REWARDS) + index);
    this.list3.array = rows.map((row): RankedPlace => ({ row, holder: null, sum: "", isNamed: false }));
    this.showList(this.list3, LOW);
  }

  private setHeadings(columns: Headings): void {
    const texts: readonly Text[] = [this.topTex1, this.topTex2, this.topTex3];
    // A heading without a column is blanked and moved to 0, so no text remains from the list
    // before.
    for (const [i, text] of texts.entries()) [text.text, text.x] = columns[i] ?? ["", 0];
  }

  /**
   * Exactly one list is visible afterwards, or none for null. The shown list goes back to its top
   * at each call, also when it was already up and has only been refreshed.
   */
  private showList(shown: Sprite | null, height: number): void {
    for (const list of [this.list1, this.list2, this.list3]) {
      list.visible = list === shown;
      if (list === shown) list.scrollTo(0);
    }
    this.ownBox.visible = shown === this.list1;
    // The background is 51 taller than the height passed: 587 gives 638, and 638 gives 689.
    this.listBg.height = height + 51;
  }

  // ---- what is on it

  private showRanking(): void {
    const { _rankType: type } = this;
    if (type === 0) return;
    const isOfPlayers = type === PLAYER_RANK;
    const { instance: model } = FivewalkModel;
    const players = ActivityCizhouModel.instance.rowsOf(PLAYER_RANK);
    // Both kinds of row are brought to one shape, [place, name, floors, isOwn], because the fields
    // sit at different indexes: floors are at 5 for a player and at 2 for a guild.
    const entries = isOfPlayers
      ? players.map((row) => [row[4], row[2], row[5], row[0] === PlayerModel.instance.actorId] as const)
      : model.getRankbyType(type).map((row) => [row[4], row[1], row[2], row[0] === jiazuFacts.guildId()] as const);
    // Keyed by place; if two entries had the same place, the later one would win.
    const holders = new Map(entries.map(([place, name, floors]) => [place, [name, floors] as const]));
    const table = (isOfPlayers ? PLAYER_REWARDS : GUILD_REWARDS) + this.zonePlace - 1;
    this.list1.array = RankEmailCfg.instance.getRankCfgByType(table).map((row): RankedPlace => {
      // A reward row can span several places, but only the holder of its first place is looked up.
      // A row for places 4 to 10 would name the fourth; an empty place gives null.
      const holder = holders.get(row.rankRange[0] ?? 0) ?? null;
      return { row, holder, sum: isOfPlayers ? "累计" : "", isNamed: true };
    });
    this.showList(this.list1, LOW);
    const own = entries.find(([, , , isOwn]) => isOwn);
    const told = isOfPlayers ? ActivityCizhouModel.instance.GetCrossActivityRank(type)?.[1] : model.rankData?.[1];
    // Someone outside the ranking has no entry, so the value told apart from the list is used, and
    // 0 if there is none either.
    const value = own?.[2] ?? told ?? 0;
    this.myTex.text = own ? `${own[0]}` : "未上榜";
    this.myTex.color = own ? GOLD : RED;
    this.parmTex.text = `${value}`;
    this.parmTex.color = value > 0 ? GOLD : RED;
  }

  private showZones(): void {
    const { crossArry, crossRank, myCross } = FivewalkModel.instance;
    this._rankType = 0;
    this.setHeadings(headings.zones);
    // Builds four rows in order of place whatever the order in crossArry. A place that no zone
    // holds becomes null, so the later zones do not move up.
    this.list2.array = Array.from(
      { length: ZONES },
      (_, i) => crossArry.find(([, , , , place]) => place === i + 1) ?? null,
    );
    this.showList(this.list2, HIGH);
    this.zqRank.text = crossRank < 0 ? "虚位以待" : `${crossRank}`;
    // The player's own zone is found by its field 9, not by its place, and 0 stands in when it is
    // not in the list.
    this.zqNum.text = `${crossArry.find((zone) => zone[9] === myCross)?.[5] ?? 0}`;
    this.zqRank.color = this.zqNum.color = crossRank < 0 ? RED : GOLD;
  }
}
