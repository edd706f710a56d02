/*
 * Choosing a layer fills the boss list, and choosing a boss there fills the name, power, rewards,
 * model and revive time. The chosen row is kept in _selectedBoss, which the switches, the button
 * light and the way into the fight all read. News about bosses goes to bossUpdateHandler, which
 * reads the state again for that row. The go button leads through the price question, then the
 * warnings, and ends in hunt, which sends the request to enter the scene.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { BossDungeonModel } from "../bossDungeon/BossDungeonModel";
import { BossHomeCtrl } from "../bossHome/BossHomeCtrl";
import { BossHomeModel } from "../bossHome/BossHomeModel";
import { alert, ruleHelp } from "../common/alerts";
import { useCurrencyConfirm } from "../common/costs";
import { formatItemData, getIconById, getItemNameById } from "../common/items";
import { numToUpperCase, pownerNumToString } from "../common/numbers";
import { timeStampToMMSS } from "../common/timeFormats";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { SceneHomeBossCfg } from "../config/SceneHomeBossCfg";
import { DungeonModel } from "../dungeon/DungeonModel";
import { BaseItem } from "../item/BaseItem";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import type { ItemRecord } from "../player/messages";
import { PlayerModel } from "../player/PlayerModel";
import { vipFacts } from "../vip/facts";
import { CustomList } from "../widgets/CustomList";
import { ListWithArrowCtrl } from "../widgets/ListWithArrowCtrl";
import { BossStage } from "./BossStage";
import { BossSwitches } from "./BossSwitches";
import { ButtonLight } from "./ButtonLight";
import { Countdown } from "./Countdown";
import { HOME_PAGES, linkPages } from "./linkPages";
import { previewBoss } from "./previewBoss";
import { VIPBossHomeViewUI } from "./ui/VIPBossHomeViewUI";
import { VIPBossHomeInfoItem } from "./VIPBossHomeInfoItem";
import { VIPBossHomeItem } from "./VIPBossHomeItem";

type Boss = RowOf<"scene_home_boss">;

/**
 * PAGE is how far an arrow moves the layers, and CELL is the scroll step for one layer.
 */
const [PAGE, CELL] = [544, 100];
const HOME_MAP = 2121;
const RULE = 20926;

/** The bosses at home, layer by layer: free from a VIP level on, for a price below it. */
export class VIPBossHomePanel extends VIPBossHomeViewUI {
  private readonly _layerlist = CustomList.create<CustomList<Boss>>("h", 86, 90, 540, 100, VIPBossHomeItem, 1);
  private readonly _list = CustomList.create<CustomList<Boss>>("v", 0, 0, 173, 805, VIPBossHomeInfoItem, 5);
  private readonly _itemlist = CustomList.create<CustomList<ItemRecord>>("v", 230, 783, 496, 212, BaseItem, 12, 4);
  /**
   * The boss is handed over as a function, so the switches read the current choice whenever they
   * ask and need not be told of a change.
   */
  private readonly switches = new BossSwitches(this, () => this._showBossId);
  /**
   * The last callback goes through bossUpdateHandler again, which stops this countdown and then
   * either starts it anew or hides the text.
   */
  private readonly revive = new Countdown(
    this,
    (end) => {
      this.sjTxt.text = `复活倒计时：${timeStampToMMSS(end)}`;
    },
    () => this.bossUpdateHandler(),
  );
  private stage: BossStage | null = null;
  private _btnClip: ButtonLight | null = null;
  private arrows: ListWithArrowCtrl | null = null;
  /**
   * Zero means that no particular boss was asked for.
   */
  private selectId = 0;
  private _selectedBoss: Boss | null = null;

  protected override initialize(): void {
    // The stage, the light and the arrows below are built on boxes and buttons of the layout, so
    // they stay null until this has run.
    super.initialize();
    this.stage = new BossStage(this, this.avatBox);
    this._btnClip = new ButtonLight(this.goBtn);
    this.arrows = new ListWithArrowCtrl(this._layerlist, this.preBtn, this.nextBtn);
    this.arrows.scrollDis = PAGE;
    for (const list of [this._layerlist, this._list]) list.selectEnable = true;
    this._layerlist.on("select", this, this.selectLayerHandler);
    this._list.on("select", this, this.selectBossHandler);
    this.addChild(this._layerlist);
    this.addChild(this._itemlist);
    this.listShow.addChild(this._list);
    this.compPower.setShowBtnAtt(false);
    Object.assign(this.svipNum.style, { color: "#ffffff", font: "SimHei", fontSize: 20, align: "center", leading: 6 });
    const dots = [this.threeWorldsRP, this.shengYuBossRP, this.bossHomeRP];
    // The 2 is this panel's own place in HOME_PAGES, where window 80 comes third. Buttons and dots
    // are listed in that same order.
    linkPages(HOME_PAGES, 2, [this.universeBossBtn, this.shengYuBossBtn, this.bossHomeBtn], dots);
  }

  /**
   * Before the panel is on the stage the number is only remembered, and onOpened makes the choice
   * once the layers are there. A panel already on the stage switches at once.
   */
  protected override setOpenParam(bossId: number | null): void {
    this.selectId = bossId ?? 0;
    if (this.displayedInStage) this.choose();
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.switches.addListeners();
    this.arrows?.addListeners();
    this.addAutoListener(dispatcher, "PLAYER_UPDATE_LEVEL", this, this.checkPlayerLevel);
    this.addAutoListener(dispatcher, "DUNGEON_BOSS_UPDATE", this, this.bossUpdateHandler);
    this.addAutoListener(dispatcher, "MULTI_BOSS_FOLLOWS_UPDATE", this, this.checkRP);
    this.addAutoListener(this.goBtn, "click", this, this.goBtnHanlder);
    this.addAutoListener(this.helpBtn, "click", this, () => ruleHelp(RULE));
    this.addAutoListener(this.Btnyulan, "click", this, this.onBtnyulanClick);
  }

  protected override removeListeners(): void {
    // Otherwise the countdown would go on writing to a panel whose listeners are gone.
    this.revive.stop();
    this.arrows?.removeListeners();
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    if (DungeonModel.instance._vipGuide) {
      // The flag is used up before closing, so it turns away one opening and the next one runs
      // through to the choice.
      DungeonModel.instance._vipGuide = false;
      this.close();
      return;
    }
    // This must come before choose, which searches these rows for the deepest suitable layer.
    this._layerlist.datas = [...SceneHomeBossCfg.instance.layerCfg.values()];
    this.choose();
  }

  /**
   * Zero stands for no chosen boss, as before the first selection.
   */
  private get _showBossId(): number {
    return this._selectedBoss?.occ ?? 0;
  }

  // ---- what is chosen

  /** The boss that was asked for, else the deepest layer that the player's era and VIP level open. */
  private choose(): void {
    const wanted = SceneHomeBossCfg.instance.getCfgByBossId(this.selectId);
    // The era is taken from the hundreds of bornLev: a row with 250 needs era level 2. The VIP
    // level has to suffice as well, so layers that would cost a price are not picked by default.
    const isMeant = ({ bornLev, vip }: Boss): boolean =>
      PlayerModel.instance.eraLevel >= Math.floor(bornLev / 100) && vipFacts.vipLevel() >= vip;
    // Levels count from 1 and indexes from 0, so a boss of level 2 selects index 1 and scrolls to
    // 100. If no layer suits, findLastIndex gives -1 and Math.max turns it into the first layer.
    const layer = wanted ? wanted.level - 1 : Math.max(0, this._layerlist.datas.findLastIndex(isMeant));
    this._layerlist.selectedIndex = layer;
    this._layerlist.scrollTo(CELL * layer);
    // This has to follow the choice of the layer, because selectLayerHandler refills the list and
    // puts its selection on the first row. The lookup works on the rows of the new layer.
    if (wanted) this._list.selectedIndex = this._list.datas.indexOf(wanted);
  }

  /**
   * Counted from 1, as the request to enter wants it. Calls that take a layer index subtract 1
   * again.
   */
  private get floor(): number {
    return this._layerlist.selectedIndex + 1;
  }

  private selectLayerHandler(): void {
    const rows = BossHomeModel.instance.getBossInfoByLayer(this._layerlist.selectedIndex);
    // The first boss speaks for the whole layer: its price and VIP level are shown here and are
    // used again by the go button.
    const [first] = rows;
    this._list.datas = rows;
    this._list.selectedIndex = 0;
    this._list.scrollTo(0);
    // An empty layer leaves the price text as it was.
    if (!first) return;
    const [id = 0, count = 0] = first.costItem[0] ?? [];
    const price = `<img src="${getIconById(id)}" style="width:32px;height:32px"/>${count}`;
    // A row with vip 3 and costItem [[10120001, 5]] shows the item's icon followed by 5, and says
    // that entry is free from SVIP3 on.
    this.svipNum.innerHTML = first.vip === 0 ? "VIP10可进入" : `可消耗${price}<br/>进入，SVIP${first.vip}免费`;
    // The first layer shows no terms of entry.
    this.svipNum.visible = first.level > 1;
  }

  /** Some bosses may have become too easy for the player. */
  private checkPlayerLevel(): void {
    // Only the rows are fetched again. The selected layer and _selectedBoss are left alone.
    this._list.datas = BossHomeModel.instance.getBossInfoByLayer(this._layerlist.selectedIndex);
  }

  private selectBossHandler(): void {
    const row = this._list.selectedData;
    if (!row) return;
    // Set before everything below, since the switches and bossUpdateHandler find the boss through
    // _showBossId.
    this._selectedBoss = row;
    this.bossName.text = MonsterResCfg.instance.getCfgById(row.occ)?.name ?? "";
    this.compPower.setValue(row.fight);
    this._itemlist.datas = formatItemData(row.rewards);
    this.switches.show();
    this.stage?.selectShowModel(row.occ);
    this.bossUpdateHandler();
  }

  private bossUpdateHandler(): void {
    // The third entry of the boss's info holds its state. A boss without info counts as alive,
    // with no revive time.
    const [isDead, , revives] = DungeonModel.instance.bosses.getBossInfoById(this._showBossId)?.[2] ?? [false, 1, 0];
    // The countdown of the boss shown before must end first, or it would keep writing into the
    // same text.
    this.revive.stop();
    // A living boss never starts the countdown. For a dead one the result of start decides whether
    // the text is seen.
    this.sjTxt.visible = isDead && this.revive.start(revives);
    this.checkRP();
  }

  private checkRP(): void {
    const { bosses } = DungeonModel.instance;
    // The button is lit only for a boss that is both followed and alive, so this runs after a
    // change of either.
    this._btnClip?.show(bosses.isFollowed(this._showBossId) && bosses.bossIsLive(this._showBossId));
  }

  // ---- what the player does

  private goBtnHanlder(): void {
    const [first] = this._list.datas;
    // Nothing happens without a layer row to take the terms from and a boss to go for.
    if (!first || !this._selectedBoss) return;
    const enter = (): void => this.enterBoss();
    if (!BossHomeModel.instance.checkSvipCondition(this.floor - 1)) {
      const [id = 0, count = 0] = first.costItem[0] ?? [];
      // Where this holds, the tap ends here and no price is offered.
      if (DeviceInfoManager.isIOSShenhe()) return;
      const question = `SVIP等级不足，是否花费${pownerNumToString(count)}${getItemNameById(id)}前往？`;
      // The entry is handed on to the currency confirmation, so the warnings of enterBoss come
      // after the question of the price.
      alert("温馨提示", question, [() => useCurrencyConfirm(id, count, enter)]);
    } else if (PlayerModel.instance.eraLevel < (first.era[0] ?? 0)) {
      SystemNoticeManager.instance.addNotice(`${numToUpperCase(first.era[0] ?? 0)}转以上可进入`, true);
    } else enter();
  }

  /** Warns those who are too weak, and those who have outgrown the boss. */
  private enterBoss(): void {
    // The row is held for the whole chain of dialogs, so the boss confirmed at the end is the one
    // the warnings spoke of.
    const row = this._selectedBoss;
    if (!row) return;
    const go = (): void => this.hunt(row);
    const warn = (): void => {
      if (BossHomeModel.instance.checkPlayerLevelHeigh(row.occ)) alert("提示", "等级过高无法获得奖励", [go, "确定"]);
      else go();
    };
    // Weakness is asked about first, and agreeing leads on to the check for a level that is too
    // high. With a power of 100 against 500 the first question appears. At equal power it is
    // skipped.
    if (row.fight > PlayerModel.instance.fight) {
      alert("提示", "当前战力不足,是否前往挑战？", [warn, "确定"], [null, "离开"]);
    } else warn();
  }

  private hunt({ occ, mapId }: Boss): void {
    const home = BossHomeModel.instance;
    // The result of the search, not occ itself, becomes the target. The candidates are those of
    // the selected layer, found by index, hence the minus 1.
    const hunted = DungeonModel.instance.bosses.searchBoss(occ, home.getBossIdsByLayer(this.floor - 1));
    home._autoFight = false;
    BossDungeonModel.instance.searchBossIds = [hunted];
    home.setSelectTarget(hunted, true);
    BossDungeonModel.instance.searchBossType = HOME_MAP;
    // The request goes out last, when the target and the search type are already in place.
    BossHomeCtrl.instance.reqEnterScene(mapId, this.floor);
  }

  private onBtnyulanClick(): void {
    // Without a chosen boss the preview opens with no rewards.
    previewBoss(this._selectedBoss?.rewards ?? [], "击败首领时有几率获得以下奖励", "夺得归属可以获得归属宝箱");
  }
}
