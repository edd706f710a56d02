/*
 * Shows the one cross-server boss that fits the player's era, with its model, rewards, health,
 * remaining attempts and the top damage dealer of the last fight. Opening the page picks the boss
 * first, since nearly everything else depends on that choice, and then requests fresh data. The
 * replies come back as events, each redrawing its own part of the page. Boss data and attempts
 * both lead to checkChallenge, which sets the light on the challenge button. Clicks lead on to the
 * fight, more attempts, the full ranking or a preview of the rewards.
 */
import { GlobalData } from "../../base/GlobalData";
import { ruleHelp } from "../common/alerts";
import { getColorByQuality } from "../common/colours";
import { formatItemData } from "../common/items";
import { bigNumToString } from "../common/numbers";
import { type CrossBoss, SceneCrossBossCfg } from "../config/bossTables";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { SceneCfg } from "../config/SceneCfg";
import { openIfBuilt } from "../core/openIfBuilt";
import { WindowManager } from "../core/WindowManager";
import { CROSS_BOSSES } from "../dungeon/bossPlaces";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { DungeonModel } from "../dungeon/DungeonModel";
import { checkUseTicketBySceneType } from "../dungeon/DungeonUtil";
import { offerMoreAttempts } from "../dungeon/moreAttempts";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { BaseItem } from "../item/BaseItem";
import type { ItemRecord } from "../player/messages";
import { PlayerModel } from "../player/PlayerModel";
import { vipFacts } from "../vip/facts";
import { CustomList } from "../widgets/CustomList";
import { BossStage } from "../zongzi/BossStage";
import { BossSwitches } from "../zongzi/BossSwitches";
import { ButtonLight } from "../zongzi/ButtonLight";
import { HOME_PAGES, linkPages } from "../zongzi/linkPages";
import { previewBoss } from "../zongzi/previewBoss";
import { BossHealth } from "./BossHealth";
import { ThreeWorldsCtrl } from "./ThreeWorldsCtrl";
import { ThreeWorldsModel } from "./ThreeWorldsModel";
import { YaoWangBossViewUI } from "./ui/YaoWangBossViewUI";

const [MORE_TIMES, MERGED_FIGHTS, HALO] = [67, 431, 2606];
/**
 * The id of the ranking window in feature.ts, and the kind of ranking that ThreeWorldsRankPanel
 * compares with its own LAST_FIGHT.
 */
const [RANKING, LAST_FIGHT] = [88, 1];
const RULE = 20012;
/**
 * A quality, not a count: it picks the colour of the attempts once none are left.
 */
const USED_UP = 5;

/** The boss that players of the same era meet from all servers. */
export class YaoWangBossPanel extends YaoWangBossViewUI {
  private readonly _itemlist = CustomList.create<CustomList<ItemRecord>>("v", 90, 768, 540, 210, BaseItem, 10, 5);
  /**
   * Gets the id through a function because no boss has been chosen yet when this field is set.
   */
  private readonly switches = new BossSwitches(this, () => this.bossId);
  private stage: BossStage | null = null;
  private health: BossHealth | null = null;
  private _btnClip: ButtonLight | null = null;
  /**
   * Set by selectBossHandler on opening; null means that the player's era has no boss, and most
   * actions then do nothing.
   */
  private _selectedBoss: CrossBoss | null = null;

  protected override initialize(): void {
    super.initialize();
    this.addChild(this._itemlist);
    this.stage = new BossStage(this, this.conAvatar);
    // Created here and not with the fields because it needs the page's own bar and its width.
    this.health = new BossHealth(this, this.proBar.width, () => this.bossId);
    this._btnClip = new ButtonLight(this.gotoBtn);
    const dots = [this.threeWorldsRP, this.shengYuBossRP, this.bossHomeRP];
    linkPages(HOME_PAGES, 0, [this.universeBossBtn, this.shengYuBossBtn, this.bossHomeBtn], dots);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.switches.addListeners();
    this.addAutoListener(dispatcher, "DUNGEON_BOSS_UPDATE", this, this.updateBoss);
    this.addAutoListener(dispatcher, "DUNGEON_BOSS_TIMES_UPDATE", this, this.updateBossTimes);
    // A change of privilege can alter the tip about buying attempts, which updateBossTimes also
    // writes.
    this.addAutoListener(dispatcher, "UPDATE_PRIVILEGE", this, this.updateBossTimes);
    this.addAutoListener(dispatcher, "THREE_WORLDS_UPDATE_BOSS_RANK_RECORD", this, this.updateRank);
    this.addAutoListener(this.gotoBtn, "click", this, this.gotoHandler);
    this.addAutoListener(this.addBtn, "click", this, this.addHandler);
    this.addAutoListener(this.helpBtn, "click", this, () => ruleHelp(RULE));
    this.addAutoListener(this.rankBtn, "click", this, this.rankHandler);
    this.addAutoListener(this.Btnyulan, "click", this, this.onBtnyulanClick);
    this.addAutoListener(this.roleLight, "click", this, () => openIfBuilt(HALO));
    this.addAutoRegisteRedPoint(this.rpImg, ["guanghuanPrivilegeRp"]);
  }

  protected override removeListeners(): void {
    // Ends the countdown with the page, so that it does not go on writing to texts nobody sees.
    this.health?.stop();
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    // Comes before the calls below: they read the chosen boss, and without it there are no
    // attempts to show and no record to ask for.
    this.selectBossHandler();
    DungeonCtrl.instance.getBoss();
    DungeonCtrl.instance.getBossTimes();
    this.updateBossTimes();
    // Draws from the record already held, which may be of another boss; the reply to the request
    // below brings the right one.
    this.updateRank();
    if (this._selectedBoss) ThreeWorldsCtrl.instance.getBossRankRecord(this.bossId);
    // Shown only if the function is open and the window behind the button can be opened too.
    this.roleLight.visible =
      FuncOpenModel.instance.getFuncIsOpen(MERGED_FIGHTS) && WindowManager.instance.canOpen(HALO);
  }

  /**
   * Gives 0 when no boss is chosen, so lookups by id need no null check of their own.
   */
  private get bossId(): number {
    return this._selectedBoss?.occ ?? 0;
  }

  /** The boss of the player's era. */
  private selectBossHandler(): void {
    const { eraLevel } = PlayerModel.instance;
    const row = SceneCrossBossCfg.instance.getCfgByEra(eraLevel);
    // Assigned even when null, and before anything is drawn, because bossId and the helpers built
    // on it read this field.
    this._selectedBoss = row;
    if (!row) return;
    this._itemlist.datas = formatItemData(row.rewards);
    this.nameTxt.text = MonsterResCfg.instance.getCfgById(row.occ)?.name ?? "";
    // The picture number is one below the era and stops at 0: era 3 uses yaowangdj2, while eras 0
    // and 1 both use yaowangdj0.
    this.icon_jieshu.skin = `zongzi/img_zongzi_yaowangdj${Math.max(0, eraLevel - 1)}.png`;
    this.switches.show();
    this.stage?.selectShowModel(row.occ);
    this.updateBoss();
  }

  /**
   * Also the handler of a server event, so it can be called when the era has no boss.
   */
  private updateBoss(): void {
    if (!this._selectedBoss) return;
    this.health?.updateBoss();
    this.checkChallenge();
  }

  private updateBossTimes(): void {
    const row = this._selectedBoss;
    if (!row) return;
    // The attempts are kept by type of scene, so the boss's map is first turned into its type.
    const times = DungeonModel.instance.bosses.getBossTimesBySceneType(SceneCfg.instance.getSceneType(row.mapId));
    // Unknown attempts skip only the counter; the tip below does not depend on them and is
    // refreshed either way.
    if (times) {
      const [, most, left] = times;
      // Attempts left come first: two remaining of five read "2/5".
      this.timesTxt.text = `${left}/${most}`;
      this.timesTxt.color = left > 0 ? "#ffffff" : getColorByQuality(USED_UP);
    }
    const [isShown, text] = vipFacts.checkCanBuyTime(MORE_TIMES, row.mapId);
    this.goTipTime.visible = isShown;
    this.txtTipTIme.text = text;
    this.checkChallenge();
  }

  /**
   * Boss data and attempts come in separate events, so each calls this and the light stays
   * unchanged until both are there. It then shows if the boss lives and an attempt is left.
   */
  private checkChallenge(): void {
    const { bosses } = DungeonModel.instance;
    const isKnown = bosses.getBossInfoById(this.bossId) && bosses.getBossTimesBySceneType(CROSS_BOSSES);
    if (isKnown) this._btnClip?.show(bosses.bossIsLive(this.bossId) && bosses.hasTimes(CROSS_BOSSES));
  }

  private updateRank(): void {
    const [bossId, entries = []] = ThreeWorldsModel.instance.bossRankRecord ?? [0];
    // Searches by the rank field and not by position, so the entries need not be sorted. A record
    // of another boss, or none at all, leaves no first place and the placeholder name is shown.
    const first = bossId === this.bossId ? entries.find(([[, , rank]]) => rank === 1) : undefined;
    this.player_name.text = first?.[0][1] ?? "虚位以待";
    // Hidden without a first place, which is why its old text need not be cleared.
    this.player_harm.visible = first !== undefined;
    if (first) this.player_harm.text = `伤害：${bigNumToString(first[1])}`;
  }

  // ---- what the player does

  private gotoHandler(): void {
    const row = this._selectedBoss;
    // A truthy answer from the ticket check stops here, before the scene is requested.
    if (!row || checkUseTicketBySceneType(CROSS_BOSSES)) return;
    // The result is deliberately dropped with void: nothing on this page waits for the entry to
    // finish.
    void DungeonCtrl.instance.reqEnterScene(row.mapId, row.level);
  }

  private addHandler(): void {
    if (this._selectedBoss) offerMoreAttempts(CROSS_BOSSES, MORE_TIMES);
  }

  private rankHandler(): void {
    // Opens on the last fight, the same record from which the first place on this page is taken.
    if (this._selectedBoss) WindowManager.instance.openDialog(RANKING, [this.bossId, LAST_FIGHT]);
  }

  private onBtnyulanClick(): void {
    // Gets the raw rewards, not the formatted ones, and an empty list if there is no boss.
    previewBoss(this._selectedBoss?.rewards ?? [], "伤害排名越高，奖励越丰厚", "最后一击可获得额外奖励");
  }
}
