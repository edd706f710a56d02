/*
 * Shows the cross-server bosses in a scrolling strip and, for the selected one, its model,
 * rewards, health and remaining attempts. Opening the page fills the strip, picks the boss of the
 * player's era and asks the server for fresh boss data and attempts. Selecting a boss redraws its
 * details, while server events redraw health and attempts separately. Both of those paths end in
 * checkChallenge, which sets the light on the challenge button. The selection lives in the list
 * itself, and the other methods read it through _selectedBoss.
 */
import { GlobalData } from "../../base/GlobalData";
import { ruleHelp } from "../common/alerts";
import { getColorByQuality } from "../common/colours";
import { formatItemData } from "../common/items";
import { type CrossBoss, SceneCrossBossCfg } from "../config/bossTables";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { SceneCfg } from "../config/SceneCfg";
import { WindowManager } from "../core/WindowManager";
import { CROSS_BOSSES } from "../dungeon/bossPlaces";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { DungeonModel } from "../dungeon/DungeonModel";
import { checkUseTicketBySceneType } from "../dungeon/DungeonUtil";
import { offerMoreAttempts } from "../dungeon/moreAttempts";
import { BaseItem } from "../item/BaseItem";
import { showBoss } from "../lilian/showBoss";
import { PlayerModel } from "../player/PlayerModel";
import { AvatarClip } from "../widgets/AvatarClip";
import { CustomList } from "../widgets/CustomList";
import { ListWithArrowCtrl } from "../widgets/ListWithArrowCtrl";
import { ButtonLight } from "../zongzi/ButtonLight";
import { HOME_PAGES, linkPages } from "../zongzi/linkPages";
import { BossHealth } from "./BossHealth";
import { ThreeWorldsItem } from "./ThreeWorldsItem";
import { ThreeWorldsViewUI } from "./ui/ThreeWorldsViewUI";

/**
 * CELL is the item's width of 126 plus the 10 given to the list, and PAGE is four cells: 4 × 136 =
 * 544. Change them together with the item's size.
 */
const [PAGE, CELL] = [544, 136];
/**
 * RANKING has to equal the window id in feature.ts, and LAST_FIGHT the constant of the same name
 * in ThreeWorldsRankPanel.
 */
const [MORE_TIMES, RULE, RANKING, LAST_FIGHT] = [67, 20012, 88, 1];
const [RANKS, PER_ROW, STEP] = [4, 2, 102];
/**
 * A quality passed to getColorByQuality to colour the attempts when none are left.
 */
const USED_UP = 5;

/** All bosses of other servers in one strip, with what there is to win. */
export class ThreeWorldsPanel extends ThreeWorldsViewUI {
  private readonly _list = CustomList.create<CustomList<CrossBoss>>("h", 95, 118, 530, 126, ThreeWorldsItem, 10);
  private readonly _rankAwards = Array.from({ length: RANKS }, (_, i) => {
    const slot = BaseItem.create();
    slot.nameVisible = false;
    // Fills a grid of two by two, row by row: slot 2 lands at (0, 102) and slot 3 at (102, 102).
    return slot.pos((i % PER_ROW) * STEP, Math.floor(i / PER_ROW) * STEP) as BaseItem;
  });
  private readonly _modelClip = AvatarClip.create(1024, 1024, 1024);
  private arrows: ListWithArrowCtrl | null = null;
  private health: BossHealth | null = null;
  private _btnClip: ButtonLight | null = null;

  protected override initialize(): void {
    super.initialize();
    this.conAvatar.addChild(this._modelClip);
    for (const slot of this._rankAwards) this.rankBox.addChild(slot);
    this.addChild(this._list);
    this._list.selectEnable = true;
    this._list.on("select", this, this.selectBossHandler);
    this.arrows = new ListWithArrowCtrl(this._list, this.preBtn, this.nextBtn);
    this.arrows.scrollDis = PAGE;
    // Passed as a function because the selection changes after this point; id 0 stands for no
    // selection.
    this.health = new BossHealth(this, this.proBar.width, () => this._selectedBoss?.occ ?? 0);
    this._btnClip = new ButtonLight(this.gotoBtn);
    // The dots are in the same order as the page buttons given to linkPages on the next line.
    const dots = [this.threeWorldsRP, this.shengYuBossRP, this.bossHomeRP];
    linkPages(HOME_PAGES, 0, [this.universeBossBtn, this.shengYuBossBtn, this.bossHomeBtn], dots);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.arrows?.addListeners();
    this.addAutoListener(dispatcher, "DUNGEON_BOSS_UPDATE", this, this.updateBoss);
    this.addAutoListener(dispatcher, "DUNGEON_BOSS_TIMES_UPDATE", this, this.updateBossTimes);
    this.addAutoListener(this.gotoBtn, "click", this, this.gotoHandler);
    this.addAutoListener(this.addBtn, "click", this, this.addHandler);
    this.addAutoListener(this.helpBtn, "click", this, () => ruleHelp(RULE));
    this.addAutoListener(this.rankTxt, "click", this, this.rankHandler);
  }

  /**
   * Stops the countdown too, as it would otherwise go on writing to a page that no longer listens.
   * The arrows manage their own listeners, so they are released here by hand, matching
   * addListeners.
   */
  protected override removeListeners(): void {
    this.arrows?.removeListeners();
    this.health?.stop();
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    const { cfgs } = SceneCrossBossCfg.instance;
    const own = SceneCrossBossCfg.instance.getCfgByEra(PlayerModel.instance.eraLevel);
    // No boss for the player's era gives -1, which selects nothing and, through Math.max below,
    // scrolls to the start.
    const index = own ? cfgs.indexOf(own) : -1;
    // The data goes in before the index, since an index means nothing until the list has its rows.
    this._list.datas = cfgs;
    this._list.selectedIndex = index;
    // The offset is in pixels: index 3 scrolls to 3 × 136 = 408.
    this._list.scrollTo(CELL * Math.max(0, index));
    DungeonCtrl.instance.getBoss();
    DungeonCtrl.instance.getBossTimes();
    // Draws the attempts already held, without waiting for the answers to the two requests above.
    this.updateBossTimes();
  }

  private get _selectedBoss(): CrossBoss | null {
    return this._list.selectedData;
  }

  private selectBossHandler(): void {
    const row = this._selectedBoss;
    if (!row) return;
    // Only the first item of the join and kill rewards has a slot; an empty list clears it.
    this._joinAward.dataSource = formatItemData(row.joinRewards)[0] ?? null;
    this._killAward.dataSource = formatItemData(row.killRewards)[0] ?? null;
    const rewards = formatItemData(row.rewards);
    // Walks the slots, not the rewards, so slots left over from a boss with more rewards are
    // emptied: with three rewards, the fourth slot gets null. Rewards beyond the fourth are not
    // shown.
    for (const [i, slot] of this._rankAwards.entries()) slot.dataSource = rewards[i] ?? null;
    this.nameTxt.text = MonsterResCfg.instance.getCfgById(row.occ)?.name ?? "";
    this.updateBoss();
    showBoss(this._modelClip, row.occ);
  }

  /**
   * Runs on selection and on boss events, which can arrive while nothing is selected.
   */
  private updateBoss(): void {
    if (!this._selectedBoss) return;
    this.health?.updateBoss();
    this.checkChallenge();
  }

  private updateBossTimes(): void {
    const row = this._selectedBoss;
    const type = SceneCfg.instance.getSceneType(row?.mapId ?? 0);
    const times = row && DungeonModel.instance.bosses.getBossTimesBySceneType(type);
    // Covers both a missing selection and attempts not yet received; the old text stays until
    // there is something to show.
    if (!times) return;
    const [, most, left] = times;
    // Reads as left over most, so one attempt remaining of three is "1/3".
    this.timesTxt.text = `${left}/${most}`;
    this.timesTxt.color = left > 0 ? "#4c5e8a" : getColorByQuality(USED_UP);
    this.checkChallenge();
  }

  /**
   * Called from both update paths because boss data and attempts arrive in separate events, in no
   * order that this page relies on. Until both are known the light is left as it is; then it shows
   * for a living boss with attempts left.
   */
  private checkChallenge(): void {
    const { bosses } = DungeonModel.instance;
    const occ = this._selectedBoss?.occ ?? 0;
    const isKnown = bosses.getBossInfoById(occ) && bosses.getBossTimesBySceneType(CROSS_BOSSES);
    if (isKnown) this._btnClip?.show(bosses.bossIsLive(occ) && bosses.hasTimes(CROSS_BOSSES));
  }

  private gotoHandler(): void {
    const row = this._selectedBoss;
    // A truthy answer from the ticket check ends the click here, so the scene is not requested.
    if (!row || checkUseTicketBySceneType(CROSS_BOSSES)) return;
    void DungeonCtrl.instance.reqEnterScene(row.mapId, row.level);
  }

  private addHandler(): void {
    if (this._selectedBoss) offerMoreAttempts(CROSS_BOSSES, MORE_TIMES);
  }

  private rankHandler(): void {
    const row = this._selectedBoss;
    // The pair has to match what setOpenParam of ThreeWorldsRankPanel unpacks: boss id first, then
    // the kind of ranking.
    if (row) WindowManager.instance.openDialog(RANKING, [row.occ, LAST_FIGHT]);
  }
}
