/*
 * Shows the field bosses in two steps: a strip of eras, and below it the bosses of the chosen era.
 * Selecting an era fills the boss list and picks a boss; selecting a boss sets _selectedBoss, from
 * which the model, rewards, last winner and revival clock are drawn. Dungeon events redraw the
 * boss state and the tries. The kill button's light depends on both, so each of them ends in
 * checkRP.
 */
import { GlobalData } from "../../base/GlobalData";
import { ruleHelp } from "../common/alerts";
import { formatItemData } from "../common/items";
import { timeStampToMMSS } from "../common/timeFormats";
import { eraOf, type FieldBoss, SceneMultiBossCfg } from "../config/bossTables";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { FIELD_BOSSES } from "../dungeon/bossPlaces";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { DungeonModel } from "../dungeon/DungeonModel";
import { checkUseTicketBySceneType } from "../dungeon/DungeonUtil";
import { BaseItem } from "../item/BaseItem";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import type { ItemRecord } from "../player/messages";
import { PlayerModel } from "../player/PlayerModel";
import { CustomList } from "../widgets/CustomList";
import { ListWithArrowCtrl } from "../widgets/ListWithArrowCtrl";
import { BossStage } from "../zongzi/BossStage";
import { BossSwitches } from "../zongzi/BossSwitches";
import { ButtonLight } from "../zongzi/ButtonLight";
import { Countdown } from "../zongzi/Countdown";
import { FIELD_PAGES, linkPages } from "../zongzi/linkPages";
import { previewBoss } from "../zongzi/previewBoss";
import { ShijieBossInfoItem } from "./ShijieBossInfoItem";
import { ShijieBossItem, TOO_YOUNG } from "./ShijieBossItem";
import { ShiJieBossViewUI } from "./ui/ShiJieBossViewUI";

const [PAGE, CELL] = [544, 100];
/**
 * Widths for centring: the whole stage, one boss cell and one reward slot.
 */
const [STAGE, BOSS, SLOT] = [720, 133, 106];
const RULE = 20020;
/**
 * The y of the tries line, without and with the clock.
 */
const [ALONE, WITH_CLOCK] = [1067, 1056];
const NOBODY = "common/frame_common_fangyu.png";

/** The bosses of the field, by the era of those who can beat them. */
export class ShiJieBossPanel extends ShiJieBossViewUI {
  private readonly _layerlist = CustomList.create<CustomList<FieldBoss>>("h", 95, 196, 530, 100, ShijieBossItem, 1);
  private readonly _list2 = CustomList.create<CustomList<FieldBoss>>("h", 18, 728, 685, 138, ShijieBossInfoItem, 1);
  private readonly _itemlist = CustomList.create<CustomList<ItemRecord>>("h", 45, 868, 630, 100, BaseItem, 6);
  /**
   * Takes a function rather than an id, so the switches can ask for the boss that is current at
   * that moment.
   */
  private readonly switches = new BossSwitches(this, () => this.meantBoss?.occ ?? 0);
  /**
   * When the clock runs out the boss is taken for alive at once, without a word from the server.
   */
  private readonly reviveCD = new Countdown(
    this,
    (end) => {
      this.reviveTxt.text = `复活倒计时：${timeStampToMMSS(end)}`;
    },
    () => this.setDead(false),
  );
  private readonly timesCD = new Countdown(
    this,
    (end) => {
      this.cdTxt.text = `${timeStampToMMSS(end)}后恢复1次`;
    },
    () => DungeonCtrl.instance.getBossTimes(),
  );
  private _listCtrl: ListWithArrowCtrl | null = null;
  private stage: BossStage | null = null;
  private _btnClip: ButtonLight | null = null;
  private _selectedBoss: FieldBoss | null = null;
  private _selectedBossId = 0;
  /**
   * Starts as true, so the kill button stays unlit until the state of a boss is known.
   */
  private _isBossDead = true;

  protected override initialize(): void {
    super.initialize();
    this.stage = new BossStage(this, this.conAvatar);
    this._listCtrl = new ListWithArrowCtrl(this._layerlist, this.preBtn, this.nextBtn);
    this._listCtrl.scrollDis = PAGE;
    for (const list of [this._layerlist, this._list2]) list.selectEnable = true;
    this._layerlist.on("select", this, this.selectBossHandler);
    this._list2.on("select", this, this.selectBossHandler2);
    this.addChild(this._layerlist);
    this.addChild(this._list2);
    this.addChild(this._itemlist);
    this._btnClip = new ButtonLight(this.killBtn);
    const dots = [this.singleBossDot, this.multiBossDot, this.yunMengBossDot];
    linkPages(FIELD_PAGES, 1, [this.singleBoss, this.multiBoss, this.yunMengBoss], dots);
  }

  /**
   * If the panel is already on stage the choice is made now; otherwise onOpened makes it, once the
   * eras are in the list.
   */
  protected override setOpenParam(bossId: number | null): void {
    this._selectedBossId = bossId ?? 0;
    if (this.displayedInStage) this.choose();
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.switches.addListeners();
    this._listCtrl?.addListeners();
    this.addAutoListener(dispatcher, "DUNGEON_BOSS_UPDATE", this, this.bossUpdateHandler);
    this.addAutoListener(dispatcher, "DUNGEON_BOSS_TIMES_UPDATE", this, this.timesUpdateHandler);
    this.addAutoListener(this.killBtn, "click", this, this.killHandler);
    this.addAutoListener(this.helpBtn, "click", this, () => ruleHelp(RULE));
    this.addAutoListener(this.Btnyulan, "click", this, this.onBtnyulanClick);
    this.addAutoRegisteRedPoint(this.rpImg, ["multiBossRP"]);
  }

  /**
   * Both clocks and the arrows have to be stopped by hand, as they aren't registered through
   * addAutoListener.
   */
  protected override removeListeners(): void {
    this.reviveCD.stop();
    this.timesCD.stop();
    this._listCtrl?.removeListeners();
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    // Has to come before choose, which searches these rows for the player's era.
    this._layerlist.datas = [...SceneMultiBossCfg.instance.layerCfg.values()];
    this.choose();
    this.timesUpdateHandler();
    DungeonCtrl.instance.getBossTimes();
    DungeonCtrl.instance.getBoss();
  }

  // ---- what is chosen

  /** The boss that was asked for, else the best one of the highest era that the player has reached. */
  private choose(): void {
    const wanted = SceneMultiBossCfg.instance.getCfgByBossId(this._selectedBossId);
    const { eraLevel } = PlayerModel.instance;
    const layers = this._layerlist.datas;
    // The era of the wanted boss serves directly as a place in the strip, so the eras must count
    // up from 0 without gaps. Otherwise the last era within reach is taken: with eras 0 to 3 and
    // an eraLevel of 2, place 2. If none is within reach, the 0 of Math.max applies.
    const layer = wanted
      ? eraOf(wanted)
      : Math.max(
          0,
          layers.findLastIndex((row) => eraOf(row) <= eraLevel),
        );
    this._layerlist.selectedIndex = layer;
    this._layerlist.scrollTo(CELL * layer);
    // Comes after the era is set, because selectBossHandler fills this list with the bosses of
    // that era. The search is by identity, so the lists have to share the config's row objects.
    if (wanted) this._list2.selectedIndex = this._list2.datas.indexOf(wanted);
  }

  private selectBossHandler(): void {
    const layer = this._layerlist.selectedData;
    if (!layer) return;
    const rows = SceneMultiBossCfg.instance.getCfgsByEra(eraOf(layer));
    const { bosses } = DungeonModel.instance;
    // Alive, and within the player's bornLev.
    const canFight = ({ occ, eraLevel }: FieldBoss): boolean =>
      bosses.bossIsLive(occ) && eraLevel <= PlayerModel.instance.bornLev;
    this._list2.datas = rows;
    // Centres a short row and keeps a long one at the left edge: 4 bosses start at (720 - 532) / 2
    // = 94, while 6 would give -39 and so start at 18.
    this._list2.x = Math.max(18, (STAGE - rows.length * BOSS) / 2);
    // Whoever hasn't beaten any is led to the one that waits for him alone.
    const isNew = DungeonModel.instance.firstBoss && rows[0] === SceneMultiBossCfg.instance.cfgs[0];
    // The last boss that can be fought wins; if there is none, the first in the list is selected.
    this._list2.selectedIndex = isNew ? 0 : Math.max(0, rows.findLastIndex(canFight));
  }

  private selectBossHandler2(): void {
    const row = this._list2.selectedData;
    if (!row) return;
    // Set before the calls below, since bossUpdateHandler and the switches read the boss from this
    // field.
    this._selectedBoss = row;
    this.bossName.text = MonsterResCfg.instance.getCfgById(row.occ)?.name ?? "";
    this.stage?.selectShowModel(row.occ);
    this._itemlist.datas = formatItemData(row.rewards);
    // 5 rewards start at (720 - 530) / 2 = 95; 7 would give -11 and so start at 45.
    this._itemlist.x = Math.max(45, (STAGE - row.rewards.length * SLOT) / 2);
    this.bossUpdateHandler();
    this.switches.show();
  }

  /** The first boss of all waits for new players alone: nobody follows it. */
  private get meantBoss(): FieldBoss | null {
    // The default gives null when the config has fewer than two rows.
    const [first, second = null] = SceneMultiBossCfg.instance.cfgs;
    const isTheirs = DungeonModel.instance.firstBoss && this._selectedBoss === first;
    return isTheirs ? second : this._selectedBoss;
  }

  // ---- how it is

  private bossUpdateHandler(): void {
    const row = DungeonModel.instance.bosses.getBossInfoById(this._selectedBoss?.occ ?? 0);
    if (!row) return;
    const [, [name, icon, frame, occ], [isDead, , revives]] = row;
    this.lastFirstTxt.text = name || "虚位以待";
    // An empty name means that nobody won the last round: the head is hidden and the placeholder
    // picture takes its place.
    this.compHead.visible = name !== "";
    this.player_head_icon.skin = name ? "" : NOBODY;
    if (name) {
      this.compHead.setHeadIcon(icon, occ);
      this.compHead.setHeadBg(frame);
      this.compHead.showVip(false);
    }
    // The two differ only for a newcomer looking at the first boss, which is therefore never shown
    // as dead.
    const waitsAlone = this.meantBoss !== this._selectedBoss;
    // The order matters: the clock starts only for a boss that is dead and shared with others. If
    // it doesn't start, the boss is treated as alive, and setDead stops the clock.
    this.setDead(isDead && !waitsAlone && this.reviveCD.start(revives));
  }

  /**
   * The one place that changes _isBossDead, so the clock, its text and the button's light stay in
   * step.
   */
  private setDead(isDead: boolean): void {
    if (!isDead) this.reviveCD.stop();
    this._isBossDead = isDead;
    this.reviveTxt.visible = isDead;
    this.checkRP();
  }

  private timesUpdateHandler(): void {
    const times = DungeonModel.instance.bosses.getBossTimesBySceneType(FIELD_BOSSES);
    if (!times) return;
    const [, most, left, next] = times;
    this.timesTxt.text = `${left}/${most}`;
    this.timesTxt.color = left > 0 ? "#ffffff" : "#ef432c";
    this.cdTxt.visible = this.timesCD.start(next);
    // The tries line sits 11 higher when the clock shows, 1056 instead of 1067.
    this.challengeTxt.y = this.timesTxt.y = this.cdTxt.visible ? WITH_CLOCK : ALONE;
    this.checkRP();
  }

  /**
   * Called from both the boss state and the tries, since either can change the light.
   */
  private checkRP(): void {
    this._btnClip?.show(!this._isBossDead && DungeonModel.instance.bosses.hasTimes(FIELD_BOSSES));
  }

  // ---- what the player does

  private killHandler(): void {
    const row = this._selectedBoss;
    if (!row) return;
    // The era is checked before the ticket, so a player who is too young gets the notice and never
    // reaches the ticket check.
    if (PlayerModel.instance.bornLev < row.eraLevel) {
      SystemNoticeManager.instance.addNotice(TOO_YOUNG, true);
      return;
    }
    const isFirst = row === SceneMultiBossCfg.instance.cfgs[0];
    // The first boss needs no ticket check, whoever fights it, and is entered with 1 in place of
    // its level.
    if (!isFirst && checkUseTicketBySceneType(FIELD_BOSSES)) return;
    void DungeonCtrl.instance.reqEnterScene(row.mapId, isFirst ? 1 : row.level);
  }

  private onBtnyulanClick(): void {
    // With no boss chosen yet, the preview opens with an empty list.
    const rewards = this._selectedBoss?.rewards ?? [];
    previewBoss(rewards, "参与击败首领，即可获得以下奖励", "每次击败消耗1次挑战次数");
  }
}
