/*
 * Shows the field bosses in one strip, with the details of the selected one below. onOpened picks
 * the boss, selectBossHandler fills the details from the model and asks the server for news, and
 * the dungeon events then redraw life, tries and follow mark. Two countdowns run beside this, one
 * for the revival and one for the next try. The first config row is special throughout: it counts
 * as living, costs no ticket check and is followed through the second row.
 */
import { GlobalData } from "../../base/GlobalData";
import { ruleHelp } from "../common/alerts";
import { getMonsterIconByID } from "../common/heads";
import { formatItemData } from "../common/items";
import { timeStampToMMSS } from "../common/timeFormats";
import { type FieldBoss, SceneMultiBossCfg } from "../config/bossTables";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { FIELD_BOSSES } from "../dungeon/bossPlaces";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { DungeonModel } from "../dungeon/DungeonModel";
import { checkUseTicketBySceneType } from "../dungeon/DungeonUtil";
import { BaseItem } from "../item/BaseItem";
import { CustomList } from "../widgets/CustomList";
import { ListWithArrowCtrl } from "../widgets/ListWithArrowCtrl";
import { ProgressBarCtrl } from "../widgets/ProgressBarCtrl";
import { ButtonLight } from "../zongzi/ButtonLight";
import { Countdown } from "../zongzi/Countdown";
import { FIELD_PAGES, linkPages } from "../zongzi/linkPages";
import { canEnter, MultiBossItem } from "./MultiBossItem";
import { MultiBossViewUI } from "./ui/MultiBossViewUI";

/**
 * A page is four cells, 4 * 136 = 544, so a step by arrow keeps the cells aligned.
 */
const [PAGE, CELL, BAR] = [544, 136, 258];
const RULE = 20020;
/** Where the times stand with a clock behind them, and without. */
const [WITH_CLOCK, ALONE] = [
  [157, 272],
  [284, 399],
];

/** All bosses of the field in one strip. */
export class MultiBossPanel extends MultiBossViewUI {
  private readonly list = CustomList.create<CustomList<FieldBoss>>("h", 95, 206, 530, 126, MultiBossItem, 10);
  private readonly reviveCD = new Countdown(
    this,
    (end) => {
      this.reviveTimeTxt.text = `复活倒计时：${timeStampToMMSS(end)}`;
    },
    () => this.showLife(true, 1),
  );
  /**
   * When the clock runs out the panel doesn't add a try by itself but asks the server for the new
   * count.
   */
  private readonly timesCD = new Countdown(
    this,
    (end) => {
      this.cdTxt.text = `${timeStampToMMSS(end)}后恢复1次`;
    },
    () => DungeonCtrl.instance.getBossTimes(),
  );
  private arrows: ListWithArrowCtrl | null = null;
  private _proCtrl: ProgressBarCtrl | null = null;
  private _btnClip: ButtonLight | null = null;
  /**
   * 0 stands for no boss asked for.
   */
  private _selectedBossId = 0;

  protected override initialize(): void {
    super.initialize();
    this.addChild(this.list);
    this.list.selectEnable = true;
    this.list.on("select", this, this.selectBossHandler);
    this.arrows = new ListWithArrowCtrl(this.list, this.preBtn, this.nextBtn);
    this.arrows.scrollDis = PAGE;
    this._proCtrl = ProgressBarCtrl.createProgressBar(this.proBar, BAR);
    this._btnClip = new ButtonLight(this.killBtn);
    const dots = [this.singleBossDot, this.multiBossDot, this.yunMengBossDot];
    linkPages(FIELD_PAGES, 1, [this.singleBoss, this.multiBoss, this.yunMengBoss], dots);
  }

  /**
   * The id is only kept here; onOpened turns it into a place in the list.
   */
  protected override setOpenParam(bossId: number | null): void {
    this._selectedBossId = bossId ?? 0;
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.arrows?.addListeners();
    this.addAutoListener(dispatcher, "DUNGEON_BOSS_UPDATE", this, this.bossUpdateHandler);
    this.addAutoListener(dispatcher, "DUNGEON_BOSS_TIMES_UPDATE", this, this.timesUpdateHandler);
    this.addAutoListener(dispatcher, "MULTI_BOSS_FOLLOWS_UPDATE", this, this.followsUpdateHandler);
    this.addAutoListener(this.followBtn, "click", this, this.followHandler);
    this.addAutoListener(this.killBtn, "click", this, this.killHandler);
    this.addAutoListener(this.helpBtn, "click", this, () => ruleHelp(RULE));
  }

  /**
   * The countdowns and the arrows aren't covered by addAutoListener, so they are stopped by hand.
   * A clock left running would go on writing to a closed panel.
   */
  protected override removeListeners(): void {
    this.reviveCD.stop();
    this.timesCD.stop();
    this.arrows?.removeListeners();
    super.removeListeners();
  }

  /** The first boss of all shows only to those who haven't beaten any, in place of the second. */
  override onOpened(): void {
    super.onOpened();
    const [first, second, ...others] = SceneMultiBossCfg.instance.cfgs;
    const { firstBoss, bosses } = DungeonModel.instance;
    const shown = firstBoss ? first : second;
    const rows = shown ? [shown, ...others] : others;
    // For a newcomer the first boss replaces the one that was asked for.
    if (firstBoss) this._selectedBossId = first?.occ ?? 0;
    const wanted = rows.findIndex(({ occ }) => occ === this._selectedBossId);
    const followed = rows.findLastIndex(({ occ }) => bosses.isFollowed(occ) && bosses.bossIsLive(occ));
    // The boss asked for comes first, then the last one both followed and alive, then the last one
    // the player may enter. With places -1, 3 and 6 the result is 3; if all are -1, nothing is
    // selected.
    const index = [wanted, followed, rows.findLastIndex(canEnter)].find((place) => place >= 0) ?? -1;
    // The rows go in before the index, which counts places in them.
    this.list.datas = rows;
    this.list.selectedIndex = index;
    // Place 3 scrolls to 408; no selection scrolls to the start.
    this.list.scrollTo(CELL * Math.max(0, index));
  }

  private get row(): FieldBoss | null {
    return this.list.selectedData;
  }

  /**
   * Compares by identity, which works because the list holds the config's own row objects.
   */
  private get isFirst(): boolean {
    return this.row !== null && this.row === SceneMultiBossCfg.instance.cfgs[0];
  }

  /** Nobody follows the boss that waits for him alone. */
  private get followedId(): number {
    const row = this.isFirst ? SceneMultiBossCfg.instance.cfgs[1] : this.row;
    return row?.occ ?? 0;
  }

  private selectBossHandler(): void {
    const { row } = this;
    const look = row && MonsterResCfg.instance.getCfgById(row.occ);
    if (!row || !look) return;
    this.bossNameTxt.text = look.name;
    this.headImg.skin = getMonsterIconByID(look.icon);
    // The old slots go first, or the rewards of the previous boss would stay beneath the new ones.
    this.awardBox.destroyChildren();
    for (const [i, item] of formatItemData(row.rewards).entries()) {
      const slot = this.awardBox.addChild(BaseItem.create());
      slot.nameVisible = false;
      slot.dataSource = item;
      // Four slots a line: item 5 lands at x 141, y 114.
      slot.pos((i % 4) * 141, Math.floor(i / 4) * 114);
    }
    // What the model already holds is drawn at once; the two requests at the end bring fresh data,
    // which arrives through the events.
    this.followsUpdateHandler();
    this.bossUpdateHandler();
    this.timesUpdateHandler();
    DungeonCtrl.instance.getBossTimes();
    DungeonCtrl.instance.getBoss();
  }

  private bossUpdateHandler(): void {
    const state = DungeonModel.instance.bosses.getBossInfoById(this.row?.occ ?? 0);
    if (!state) return;
    const [, [name], [isDead, life, revives, contenders]] = state;
    this.lastFirstTxt.text = `上轮第一：${name || "无"}`;
    this.playerNumTxt.text = `争夺：${contenders}人`;
    if (this.isFirst) this.showLife(true, 1);
    else this.showLife(!isDead || !this.reviveCD.start(revives), isDead ? 1 : life);
  }

  /**
   * Switches between the life bar and the killed mark with its clock. The share runs from 0 to 1,
   * so 0.4567 reads 45.67%; a dead boss gets an empty bar.
   */
  private showLife(lives: boolean, share: number): void {
    if (lives) this.reviveCD.stop();
    this.killedImg.visible = this.reviveTimeTxt.visible = !lives;
    this.proBg.visible = this.proTxt.visible = lives;
    if (this._proCtrl) this._proCtrl.value = lives ? share : 0;
    this.proTxt.text = `${(share * 100).toFixed(2)}%`;
    // The button is lit only while the boss lives and tries are left.
    this._btnClip?.show(lives && DungeonModel.instance.bosses.hasTimes(FIELD_BOSSES));
  }

  private timesUpdateHandler(): void {
    const times = DungeonModel.instance.bosses.getBossTimesBySceneType(FIELD_BOSSES);
    if (!times) return;
    const [, most, left, next] = times;
    this.timesTxt.text = `${left}/${most}`;
    this.timesTxt.color = left > 0 ? "#168a17" : "#FF3e3e";
    // The clock's line shows only if the countdown started. Without it the caption and the count
    // move right by 127, from 157 and 272 to 284 and 399, keeping their distance of 115.
    this.cdTxt.visible = this.timesCD.start(next);
    const [caption = 0, count = 0] = (this.cdTxt.visible ? WITH_CLOCK : ALONE) ?? [];
    this.challengeTxt.x = caption;
    this.timesTxt.x = count;
  }

  /**
   * Reads the mark through followedId, so for the first boss it shows whether the second is
   * followed.
   */
  private followsUpdateHandler(): void {
    this.followBtn.selected = DungeonModel.instance.bosses.isFollowed(this.followedId);
  }

  private followHandler(): void {
    if (!this.row) return;
    // The mark flips at once, without waiting for the server; MULTI_BOSS_FOLLOWS_UPDATE later sets
    // it from the model.
    this.followBtn.selected = !this.followBtn.selected;
    DungeonCtrl.instance.setFollowBoss(this.followedId, this.followBtn.selected);
  }

  private killHandler(): void {
    const { row, isFirst } = this;
    // The first boss skips the ticket check and is entered with 1 in place of its level. For the
    // others, a true result of the check ends the attempt here.
    if (!row || (!isFirst && checkUseTicketBySceneType(FIELD_BOSSES))) return;
    void DungeonCtrl.instance.reqEnterScene(row.mapId, isFirst ? 1 : row.level);
  }
}
