/*
 * Shows the home bosses layer by layer, with model, power and rewards of the selected one, and
 * lets the player follow it or go to it. A change of layer loads that layer's bosses and selects
 * the first, and the list's select event fills the details. Red dots and the light on the go
 * button are worked out anew from the followed bosses on boss and follow events. Buttons and
 * BossHomeModel count layers from 0, while the config's level and the request to enter count from
 * 1.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { Button } from "../../engine/ui/Button";
import { Image } from "../../engine/ui/Image";
import { BossDungeonModel } from "../bossDungeon/BossDungeonModel";
import { ruleHelp } from "../common/alerts";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { formatItemData } from "../common/items";
import { numToUpperCase } from "../common/numbers";
import { vipLvNotEnoughAlert } from "../common/vip";
import { MonsterCfg } from "../config/MonsterCfg";
import { SceneHomeBossCfg } from "../config/SceneHomeBossCfg";
import { DungeonModel } from "../dungeon/DungeonModel";
import { BaseItem } from "../item/BaseItem";
import { showBoss } from "../lilian/showBoss";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "../player/PlayerModel";
import { AvatarClip } from "../widgets/AvatarClip";
import { BtnGroup } from "../widgets/BtnGroup";
import { CustomList } from "../widgets/CustomList";
import { ButtonLight } from "../zongzi/ButtonLight";
import { HOME_PAGES, linkPages } from "../zongzi/linkPages";
import { BossHomeCtrl } from "./BossHomeCtrl";
import { BossHomeItem } from "./BossHomeItem";
import { BossHomeModel } from "./BossHomeModel";
import { BossHomeViewUI } from "./ui/BossHomeViewUI";

type Boss = RowOf<"scene_home_boss">;

const [HOME_MAP, HOME_BOSS, RULE] = [2121, 9, 20926];
const [REWARDS, PER_ROW, STEP, SMALL] = [8, 4, 90, 0.8];
/**
 * Buttons are 8 narrower than this step, which leaves a gap of 8 between neighbours.
 */
const LAYER_STEP = 150;
const LABEL = "#4c5e8a";

/** The classic list of the bosses at home. */
export class BossHomePanel extends BossHomeViewUI {
  private readonly list = CustomList.create<CustomList<Boss>>("v", 0, 0, 218, 780, BossHomeItem, -18);
  private readonly _modelClip = AvatarClip.create(1024, 1024, 1024);
  /**
   * Slots fill rows of four from the left: slot 5 stands in column 1 of row 1, at x 90 and y 90.
   */
  private readonly slots = Array.from({ length: REWARDS }, (_, i) => {
    const slot = BaseItem.create();
    slot.nameVisible = false;
    slot.scale(SMALL, SMALL);
    return slot.pos((i % PER_ROW) * STEP, Math.floor(i / PER_ROW) * STEP) as BaseItem;
  });
  private readonly layers = new BtnGroup<Button>();
  private dots: readonly Image[] = [];
  /**
   * Null until initialize has wrapped the go button, which is why checkRP reaches it with an
   * optional call.
   */
  private _btnClip: ButtonLight | null = null;
  private wanted: readonly [layer: number, bossId: number] | null = null;

  protected override initialize(): void {
    super.initialize();
    this._modelClip.avatarScale = 0.7;
    this.conAvatar.addChild(this._modelClip);
    this.listShow.addChild(this.list);
    for (const slot of this.slots) this.awardBox.addChild(slot);
    this.list.selectEnable = true;
    this.list.on("select", this, this.bossSelectHandler);
    this._btnClip = new ButtonLight(this.goBtn);
    Object.assign(this.conditionTxt.style, {
      color: "#4C5E8A",
      font: "SimHei",
      fontSize: 26,
      wordWrap: false,
      align: "center",
    });
    this.addLayers();
    const dots = [this.threeWorldsRP, this.shengYuBossRP, this.bossHomeRP];
    linkPages(HOME_PAGES, 2, [this.universeBossBtn, this.shengYuBossBtn, this.bossHomeBtn], dots);
  }

  /**
   * Makes one button per configured layer and hangs a hidden dot on each. The dots keep the order
   * of the buttons, so dot i belongs to layer i; checkRP and turn both rely on that.
   */
  private addLayers(): void {
    const home = BossHomeModel.instance;
    const buttons = Array.from({ length: home.getTotalLayer() }, (_, i) => {
      const button = new Button();
      button.skin = "common/btn_common_yeqian.png";
      button.stateNum = 2;
      button.size(LAYER_STEP - 8, 58);
      button.label = home.getBtnNameByLayer(i);
      button.labelSize = 26;
      button.labelColors = `#ffffff,#ffffff,${LABEL}`;
      button.x = i * LAYER_STEP;
      return this.layerShowPanel.addChild(button);
    });
    this.dots = buttons.map((button) => {
      const dot = new Image();
      dot.skin = "common/icon_common_hongdian.png";
      dot.size(28, 28);
      // At x 122 a dot 28 wide ends at 150, so it juts 8 beyond the button's right edge.
      dot.pos(LAYER_STEP - 28, -4);
      dot.visible = false;
      return button.addChild(dot);
    });
    this.layers.setBtns(...buttons);
    this.layers.on("change", this, this.layerSelectHandler);
  }

  /**
   * Only keeps the wish; onOpened applies it, once the layer can be selected and its bosses looked
   * up.
   */
  protected override setOpenParam(wanted: readonly [layer: number, bossId: number] | null): void {
    this.wanted = wanted;
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "PLAYER_UPDATE_LEVEL", this, this.showCondition);
    this.addAutoListener(dispatcher, "DUNGEON_BOSS_UPDATE", this, this.checkRP);
    this.addAutoListener(dispatcher, "MULTI_BOSS_FOLLOWS_UPDATE", this, this.followsUpdateHandler);
    this.addAutoListener(this.followBtn, "click", this, this.followHandler);
    this.addAutoListener(this.goBtn, "click", this, this.goBtnHanlder);
    this.addAutoListener(this.tipsBtn, "click", this, () => ruleHelp(RULE));
    this.addAutoListener(this.leftBtn, "click", this, () => this.turn(-1));
    this.addAutoListener(this.rightBtn, "click", this, () => this.turn(1));
  }

  override onOpened(): void {
    super.onOpened();
    const home = BossHomeModel.instance;
    const [layer, bossId] = this.wanted ?? [];
    const own = home.getSelectLayerIndex();
    // The deepest layer open by VIP is the default only if it is also the one for the player's
    // era, otherwise the first layer is. With VIP layer 3 and era layer 2 the result is 0; with 2
    // for both it is 2. If VIP opens no layer, own is -1 and the result is 0 as well.
    const usual = own === home.getIndexByEra() ? Math.max(0, own) : 0;
    // A requested layer comes first, then the one still selected from before, then the default.
    this.layers.selectedIndex = layer ?? (this.layers.selectedIndex >= 0 ? this.layers.selectedIndex : usual);
    // The lookup searches the layer that BossHomeModel loaded last, so the layer must be selected
    // before this. A boss that is not in it gives -1 and leaves the list's selection alone.
    const place = home.getIndexByBossId(bossId ?? 0);
    if (place >= 0) this.list.selectedIndex = place;
    this.checkRP();
  }

  protected override onDestroy(): void {
    // The group is held in this field and is not added as a child here, so it is destroyed by
    // hand.
    this.layers.destroy();
    super.onDestroy();
  }

  private get boss(): Boss | null {
    return this.list.selectedData;
  }

  /**
   * Stops at both ends instead of wrapping round: with five layers, a step of 1 from index 4 stays
   * at 4.
   */
  private turn(by: number): void {
    const last = this.dots.length - 1;
    this.layers.selectedIndex = Math.max(0, Math.min(last, this.layers.selectedIndex + by));
  }

  private layerSelectHandler(): void {
    // Loading through the model also makes this its current layer, which getIndexByBossId needs.
    this.list.datas = BossHomeModel.instance.getBossInfoByLayer(this.layers.selectedIndex);
    this.list.selectedIndex = 0;
    this.showCondition();
  }

  private showCondition(): void {
    const index = this.layers.selectedIndex;
    const vip = formatHtmlStrByColor("#b15315", `SVIP${BossHomeModel.instance.getVipByLayer(index)}`);
    // The config wants the layer counted from 1, hence the added 1. A missing era becomes 0, and
    // the era part of the text is then left out.
    const [era = 0] = SceneHomeBossCfg.instance.getCfgByFirstLayer(index + 1)?.era ?? [];
    this.conditionTxt.innerHTML = `${vip}${era > 0 ? `、${numToUpperCase(era)}转` : ""}可进入`;
  }

  private bossSelectHandler(): void {
    const { boss } = this;
    if (!boss) return;
    this.powerNum.text = `${boss.fight}`;
    const rewards = formatItemData(boss.rewards);
    // Slots beyond the last reward get null, so nothing of the previous boss stays in them;
    // rewards after the eighth are not shown.
    for (const [i, slot] of this.slots.entries()) slot.dataSource = rewards[i] ?? null;
    showBoss(this._modelClip, boss.occ);
    this.followsUpdateHandler();
  }

  /**
   * With no boss selected the id 0 is looked up. The dots follow from the same list of follows, so
   * they are refreshed here too.
   */
  private followsUpdateHandler(): void {
    this.followBtn.selected = BossHomeModel.instance.checkIsFollowBoss(this.boss?.occ ?? 0);
    this.checkRP();
  }

  /** Layers light for followed bosses that live, the way there for the one that is shown. */
  private checkRP(): void {
    const { bosses } = DungeonModel.instance;
    // A boss counts as waiting if its follow is switched on, its type is that of home bosses and
    // it is alive now.
    const waiting = bosses.follows.flatMap(([id, isOn]) => {
      const isHome = MonsterCfg.instance.getCfgById(id)?.bossType === HOME_BOSS;
      return isOn && isHome && bosses.bossIsLive(id) ? [id] : [];
    });
    const layers = waiting.map((id) => SceneHomeBossCfg.instance.getCfgByBossId(id)?.level);
    // Levels count from 1 and dots from 0, so a waiting boss of level 3 lights dot 2. An id
    // without a config row yields undefined and lights none.
    for (const [i, dot] of this.dots.entries()) dot.visible = layers.includes(i + 1);
    this._btnClip?.show(waiting.includes(this.boss?.occ ?? 0));
  }

  /**
   * Asks for the opposite of what the button shows. The button is not switched here;
   * followsUpdateHandler sets it from the model when the follows change.
   */
  private followHandler(): void {
    if (this.boss) BossHomeCtrl.instance.setFollowBoss(this.boss.occ, !this.followBtn.selected);
  }

  /**
   * Checks the VIP level of the layer first, then the era of the boss; the first check that fails
   * tells the player why and ends the attempt. Only the lower bound of the era is tested here.
   */
  private goBtnHanlder(): void {
    const { boss } = this;
    const home = BossHomeModel.instance;
    const layer = this.layers.selectedIndex;
    if (!boss) return;
    if (!home.checkSvipCondition(layer)) {
      vipLvNotEnoughAlert();
      return;
    }
    const [era = 0] = boss.era;
    if (PlayerModel.instance.eraLevel < era) {
      SystemNoticeManager.instance.addNotice(`${numToUpperCase(era)}转以上可进入`, true);
      return;
    }
    const ids = home.getBossIdsByLayer(layer);
    BossDungeonModel.instance.searchBossIds = ids;
    // The target is picked with the ids of this layer as candidates and is set before entry is
    // requested.
    home.setSelectTarget(DungeonModel.instance.bosses.searchBoss(boss.occ, ids), true);
    BossDungeonModel.instance.searchBossType = HOME_MAP;
    // The button at index 2 asks for layer 3.
    BossHomeCtrl.instance.reqEnterScene(boss.mapId, layer + 1);
  }
}
