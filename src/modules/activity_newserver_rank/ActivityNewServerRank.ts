/*
 * Shows the running sprint: what its first place wins, the list of places, the player's own rank
 * and the time left. Opening asks two controllers for fresh data and draws at once from what the
 * models already hold; the update events then redraw everything through show. The prize comes
 * mostly from config tables by the current type, the ranks and the time from the two sprint
 * models.
 */
import { GlobalData } from "../../base/GlobalData";
import { CrossRankItem } from "../activity_cizhou/CrossRankItem";
import { showCard } from "../chat/showCard";
import { ruleHelp } from "../common/alerts";
import { pownerNumToString } from "../common/numbers";
import { DesignationCfg } from "../config/DesignationCfg";
import { ExteriorCfg } from "../config/ExteriorCfg";
import { RankEmailCfg } from "../config/RankEmailCfg";
import { type SprintGrade, SprintRankCfg } from "../config/SprintRankCfg";
import { WindowManager } from "../core/WindowManager";
import { PlayerModel } from "../player/PlayerModel";
import type { RankRow } from "../rankingList/messages";
import type { RankNode } from "../sprint_rank/messages";
import { SprintRankCtrl } from "../sprint_rank/SprintRankCtrl";
import { SprintRankModel } from "../sprint_rank/SprintRankModel";
import { SprintRankTaskCtrl } from "../sprint_rank/SprintRankTaskCtrl";
import { SprintRankTaskModel } from "../sprint_rank/SprintRankTaskModel";
import { BY_POWER_FROM, SPIRIT } from "../sprint_rank/types";
import { AvatarClip } from "../widgets/AvatarClip";
import { EndCountdown } from "../widgets/EndCountdown";
import { ActivityNewServerRankUI } from "./ui/ActivityNewServerRankUI";

const SPRINTS = 125;
const [ADVICE, ADVICE_PARAM] = [901123, 56008];
const PLACES = 20;
/**
 * The type whose model stands higher than the others, at y 400 instead of 510. It is also the
 * index of its word in EXTRA.
 */
const TATTOOS = 6;
const SCALE = 0.72;
const [LEFT, USUAL_Y, TATTOO_Y] = [196, 510, 400];

/** What the first place has to reach besides, by type. */
const EXTRA = ["", "伙伴阵位", "座驾阶级", "神武阶级", "背饰阶级", "天眼阶级", "纹身阶级", "通灵阶级"];

/**
 * Returns markup for innerHTML, with the text put in as it stands.
 */
const coloured = (colour: string, text: string | number): string => `<span style='color:${colour}'>${text}</span>`;
const reached = (isReached: boolean): string =>
  isReached ? coloured("#6bd8a8", "&nbsp;(已达成)") : coloured("#ec7a7a", "&nbsp;(未达成)");
/** As other rankings of the server have their rows. */
const rowOf = ([place, name, power, id]: RankNode): RankRow => [id, 0, name, 0, place, power, 0, 0, 0, 0];

/** The running sprint, with what its first place wins. */
export class ActivityNewServerRank extends ActivityNewServerRankUI {
  /**
   * Set in initialize, as it is built from two parts of the layout; it must not be used before
   * that.
   */
  private countdown!: EndCountdown;
  private readonly model = AvatarClip.create();

  /** The last one once all are over. */
  private get type(): number {
    return SprintRankModel.instance.curType || SPIRIT;
  }

  private get best(): SprintGrade | undefined {
    return SprintRankCfg.instance.getCfgsByGrade(this.type, 0);
  }

  protected override initialize(): void {
    super.initialize();
    this.countdown = new EndCountdown(this.activityText1, this.activityText);
    this.modelBox.addChild(this.model);
    this.model.useSelfSex = false;
    this.list_content.itemRender = CrossRankItem;
    this.list_content.spaceY = 7;
    this.list_content.selectEnable = true;
  }

  protected override addListeners(): void {
    super.addListeners();
    // Both events lead to the same full redraw, since the ranks and the time each read both
    // models.
    this.addAutoListener(GlobalData.dispatcher, "SPRINT_RANK_TASK_UPDATE", this, this.show);
    this.addAutoListener(GlobalData.dispatcher, "SPRINT_RANK_UPDATE", this, this.show);
    this.addAutoListener(this.goBtn, "click", this, () => WindowManager.instance.openByActionId(SPRINTS));
    this.addAutoListener(this.wayBtn, "click", this, () => WindowManager.instance.open(ADVICE, ADVICE_PARAM));
    this.addAutoListener(this.helpBtn, "click", this, () => ruleHelp(SPRINTS));
    // The card is asked for by the first value of the place's row, which rowOf fills with the
    // player's id. A place without a row gives 0.
    this.addAutoListener(this.list_content, "select", this, () =>
      showCard(this.list_content.selectedData?.place[1]?.[0] ?? 0),
    );
  }

  override onOpened(): void {
    super.onOpened();
    SprintRankTaskCtrl.instance.getSprintRankInfo();
    SprintRankCtrl.instance.getSprintRankAllInfo();
    this.list_content.scrollTo(0);
    this.show();
  }

  private show(): void {
    this.showPrize();
    this.updateRank();
    this.setActivitiTime();
  }

  private showPrize(): void {
    const { best, type } = this;
    // Without a record for the first grade the prize keeps its former content, while show goes on
    // with the ranks and the time.
    if (!best) return;
    const name = SprintRankModel.instance.rankName[type] ?? "";
    if (this.titleTxt) this.titleTxt.text = name || "排行";
    this.imgBanner.skin = `kaifuchongbang/img_shangyehua_guanggaoci0${type}.png`;
    this.txt_tiaojian.text = `战力达到${best.floor}可上榜`;
    const row = ExteriorCfg.instance.getCfgById(best.showId);
    if (row) {
      this.model.avatarX = row.deviationX;
      this.model.avatarY = row.deviationY;
    }
    this.model.avatarScale = SCALE;
    this.model.pos(LEFT, type === TATTOOS ? TATTOO_Y : USUAL_Y);
    this.model.reset(best.showId);
    // A level equal to the one asked for counts as reached: with a best level of 50, 50 is enough
    // and 49 is not.
    const isReached = SprintRankModel.instance.getRankLv(type) >= best.level;
    this.hd_extra.innerHTML =
      coloured("#ffffff", `${EXTRA[type]}达到`) +
      coloured("#ffd592", best.level) +
      coloured("#ffffff", "级") +
      reached(isReached);
    const title = DesignationCfg.instance.getCfgById(best.titleId);
    // Only the title's picture and its two bonus lines depend on this record, so they come last
    // and the rest is drawn without it.
    if (!title) return;
    this.imgTitle.skin = `resources/icon/designation/${title.picture}.png`;
    this.hd_xiaoguo1.innerHTML = coloured("#ffffff", "激活战力") + coloured("#6bd8a8", `+${title.score}`);
    this.hd_xiaoguo2.innerHTML = coloured("#ffffff", "翅膀加成") + coloured("#6bd8a8", `+${title.score}`);
  }

  private updateRank(): void {
    const { type } = this;
    const model = SprintRankModel.instance;
    // The nodes lie at index 3 of the ranking's entry. Before an entry has come the list is empty,
    // and the places are still built from it.
    const rows = (model.rankList.get(type)?.[3] ?? []).map(rowOf);
    const own = model.getInfoById(type, PlayerModel.instance.actorId);
    // The config numbers its rankings across the game, so the sprint's type is shifted by
    // BY_POWER_FROM. The last two values ask for places 1 to 20.
    const places = RankEmailCfg.instance.getRankListData(BY_POWER_FROM + type, rows, 1, PLACES);
    this.list_content.datas = places.map((place) => ({ place, valueName: "战力" }));
    // An empty name gets the placeholder too, not just a missing first place.
    this.oneNameText.text = model.getInfoByRank(type, 1)?.[1] || "虚位以待";
    this.rankingText.text = own ? `第${own[0]}名` : "未上榜";
    // A player in the ranking has his power in his own node. Otherwise it comes from index 5 of
    // the task entry, so he sees it without being ranked.
    const power = own?.[2] ?? SprintRankTaskModel.instance.taskList.get(type)?.[5];
    this.myDamageTxt.text = pownerNumToString(power);
    this.hd_ranklv.innerHTML = coloured("#ffffff", "排名第") + coloured("#ffd592", 1) + reached(own?.[0] === 1);
  }

  private setActivitiTime(): void {
    // Only a 0 at index 4 of the task entry means that the sprint runs. Without an entry the test
    // is undefined !== 0, so the sprint shows as over until the data has come.
    const isOver = SprintRankTaskModel.instance.taskList.get(this.type)?.[4] !== 0;
    // The method updateRank writes the power in either case; hiding the label and the number here
    // is what takes it off the page once the sprint is over.
    for (const text of [this.img_pingfen, this.myDamageTxt]) text.visible = !isOver;
    if (isOver) this.countdown.showOver();
    else this.countdown.show(SprintRankModel.instance.restTm);
  }
}
