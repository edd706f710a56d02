/*
 * Shows layers in a row, the bosses of the chosen layer in a column, and the chosen boss with its
 * model, rewards and remaining tries. Control runs down a chain: choosing a layer fills the column
 * and selects its first boss, and that selection draws the rest. Opening fills the layers, picks a
 * starting point and then asks the server for bosses and times, whose answers redraw only the
 * count and the button light.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { ClasSsceneTempleBossCfg } from "../config/ClasSsceneTempleBossCfg";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { HOLY_DOMAIN } from "../dungeon/bossPlaces";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { DungeonModel } from "../dungeon/DungeonModel";
import { showRewards } from "../lilian/showRewards";
import { PlayerModel } from "../player/PlayerModel";
import { RenameCtrl } from "../rename/RenameCtrl";
import { RenameModel } from "../rename/RenameModel";
import { offerPill, TAKES_PILLS } from "../sheng_yu/pills";
import { ShengYuBossInfoItem } from "../sheng_yu/ShengYuBossInfoItem";
import { ShengYuBossViewUI } from "../sheng_yu/ui/ShengYuBossViewUI";
import { CustomList } from "../widgets/CustomList";
import { BossStage } from "./BossStage";
import { ButtonLight } from "./ButtonLight";
import { ChaoXueBossItem } from "./ChaoXueBossItem";
import { HOME_PAGES, linkPages } from "./linkPages";

type Boss = RowOf<"scene_temple_boss">;

/** The lords of the holy domain, layer by layer. */
export class ChaoXueBossPanel extends ShengYuBossViewUI {
  private readonly layers = CustomList.create<CustomList<Boss>>("h", 0, 0, 612, 157, ChaoXueBossItem, 6);
  private readonly heads = CustomList.create<CustomList<Boss>>("v", 0, 0, 116, 360, ShengYuBossInfoItem, 10);
  private stage: BossStage | null = null;
  private _btnClip: ButtonLight | null = null;
  /**
   * The boss asked for by the opener; 0 leaves the choice to the player's progress.
   */
  private bossId = 0;

  protected override initialize(): void {
    super.initialize();
    this.layerBox.addChild(this.layers);
    this.headBox.addChild(this.heads);
    // Both lists must be selectable, since the whole page is driven by their select events.
    for (const list of [this.layers, this.heads]) list.selectEnable = true;
    this.layers.on("select", this, this.showLayer);
    this.heads.on("select", this, this.showBoss);
    this.stage = new BossStage(this, this.conAvatar);
    this._btnClip = new ButtonLight(this.goBtn);
    const dots = [this.threeWorldsRP, this.shengYuBossRP, this.bossHomeRP];
    linkPages(HOME_PAGES, 1, [this.universeBossBtn, this.shengYuBossBtn, this.bossHomeBtn], dots);
  }

  protected override setOpenParam(bossId: number | null): void {
    this.bossId = bossId ?? 0;
    // When the page is already on stage the new wish is followed at once; otherwise onOpened does
    // it, after the layers have been filled.
    if (this.displayedInStage) this.choose();
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "DUNGEON_BOSS_TIMES_UPDATE", this, this.showStamina);
    this.addAutoListener(dispatcher, "DUNGEON_BOSS_UPDATE", this, this.showStamina);
    this.addAutoListener(dispatcher, "SETTING_RES", this, this.showSetting);
    this.addAutoListener(this.goBtn, "click", this, this.go);
    this.addAutoListener(this.addBtn, "click", this, offerPill);
    // Sends the opposite of the current setting, 0 when on and 1 when off. The button waits for
    // SETTING_RES before it turns.
    this.addAutoListener(this.ziDongBtn, "click", this, () =>
      RenameCtrl.instance.getSettingSetReq(TAKES_PILLS, this.ziDongBtn.selected ? 0 : 1),
    );
  }

  override onOpened(): void {
    super.onOpened();
    const { instance: table } = ClasSsceneTempleBossCfg;
    // One row stands for each layer: the first boss of the layer. A layer with an empty list adds
    // nothing.
    this.layers.datas = table.getCengDictionaryKeys().flatMap((layer) => table.getBossInfoByGrade(layer).slice(0, 1));
    // Has to follow the filling of the layers, because it searches them.
    this.choose();
    this.showSetting();
    DungeonCtrl.instance.getBoss();
    DungeonCtrl.instance.getBossTimes();
  }

  /** The boss that was asked for, else the deepest layer that is open. */
  private choose(): void {
    const wanted = ClasSsceneTempleBossCfg.instance.GetCfgByOcc(this.bossId);
    const isOpen = ({ eraLevel }: Boss): boolean => eraLevel <= PlayerModel.instance.bornLev;
    const { datas } = this.layers;
    // A wanted boss is found by its layer, even a locked one. Otherwise the last open row wins:
    // with eraLevel 1, 2, 3, 4 and a bornLev of 3 the index is 2.
    const index = wanted ? datas.findIndex(({ level }) => level === wanted.level) : datas.findLastIndex(isOpen);
    // When nothing matches, the search gives -1 and the first layer is taken.
    this.layers.selectedIndex = Math.max(0, index);
    this.layers.scrollToIndex(this.layers.selectedIndex);
    // Relies on the layer's selection having filled the heads, and replaces the first boss that
    // showLayer picked. The row is compared by identity, so it must be the same object that the
    // table lists.
    if (wanted) this.heads.selectedIndex = Math.max(0, this.heads.datas.indexOf(wanted));
  }

  private showLayer(): void {
    const layer = this.layers.selectedData;
    if (!layer) return;
    this.heads.datas = ClasSsceneTempleBossCfg.instance.getBossInfoByGrade(layer.level);
    // Leads on to showBoss through the select event.
    this.heads.selectedIndex = 0;
  }

  private showBoss(): void {
    const row = this.heads.selectedData;
    if (!row) return;
    this.bossName.text = MonsterResCfg.instance.getCfgById(row.occ)?.name ?? "";
    this.stage?.selectShowModel(row.occ);
    showRewards(this.awardBox, row.rewards, 10);
    // The light depends on the chosen boss, so it is worked out again for each one.
    this.showStamina();
  }

  private showStamina(): void {
    const { bosses } = DungeonModel.instance;
    // The second entry is the limit and the third what is left. Until a record has come both are
    // 0, which reads 0/0 in red.
    const [, most = 0, left = 0] = bosses.getBossTimesBySceneType(HOLY_DOMAIN) ?? [];
    this.drawNum.text = `${left}/${most}`;
    this.drawNum.color = left > 0 ? "#ffffff" : "#ef432c";
    // Lit only when a try is left and the chosen boss is alive.
    this._btnClip?.show(left > 0 && bosses.bossIsLive(this.heads.selectedData?.occ ?? 0));
  }

  private showSetting(): void {
    this.ziDongBtn.selected = RenameModel.instance.getSettingInfoByID(TAKES_PILLS) === 1;
  }

  private go(): void {
    const row = this.heads.selectedData;
    if (row) void DungeonCtrl.instance.reqEnterScene(row.mapId, row.level);
  }
}
