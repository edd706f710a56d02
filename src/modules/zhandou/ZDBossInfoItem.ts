/*
 * Shows one number of the scene as a row: a boss id or, below FIRST_ID, a kind of thing to gather.
 * setData keeps the number and draws it, and events later redraw either the life or the mark of
 * choice from the number kept. The free function rowOf serves both the life bar and the
 * ReviveClock, so the two judge by the same record. A click turns on the role's AI, then hands the
 * number to the collecting model or to the scene's target chooser.
 */
import { GlobalData } from "../../base/GlobalData";
import { targetChoosers } from "../../game/ai/targetChoosers";
import { RoleComponent } from "../../game/entity/RoleComponent";
import { CollectModel } from "../../game/npc/CollectModel";
import { NpcModel } from "../../game/npc/NpcModel";
import { SceneUtil } from "../../game/scene/SceneUtil";
import { ReviveClock } from "../bossDungeon/ReviveClock";
import { allBossMaps } from "../bossMaps/allBossMaps";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { NpcCfg } from "../config/NpcCfg";
import { SceneHomeBossCfg } from "../config/SceneHomeBossCfg";
import { DungeonModel } from "../dungeon/DungeonModel";
import type { BossRow } from "../dungeon/messages";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "../player/PlayerModel";
import { ZDBossInfoItemUI } from "./ui/ZDBossInfoItemUI";

/** Smaller numbers stand for all things of a kind that can be gathered there. */
const FIRST_ID = 100;
const BAR = 70;
const [PLAIN, CHOSEN] = ["common/mask_common_xingxing.png", "common/img_fuben_huangdi.png"];
const CLOUD_DREAM = 21;

const gatherPoints = (kind: number): number[] => SceneUtil.getNpcIdlistByFuncType(SceneUtil.currSceneId, kind);

/** A boss of the scene, or what can be gathered there; a tap sends the role. */
export class ZDBossInfoItem extends ZDBossInfoItemUI {
  private clock!: ReviveClock;

  protected override initialize(): void {
    super.initialize();
    this.clock = new ReviveClock(this.liveTex, this.timeTex, rowOf);
    // With null all state parts are hidden and the name is empty until the row gets its first
    // number.
    this.setData(null);
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "DUNGEON_BOSS_UPDATE", this, this.updateState);
    this.addAutoListener(dispatcher, "SIXKARMA_COPYINFO", this, this.updateState);
    this.addAutoListener(dispatcher, "AncientCityDataUpdate", this, this.updateState);
    this.addAutoListener(dispatcher, "PLAYER_TARGET_CHANGE", this, this.updateSelectState);
    this.addAutoListener(dispatcher, "SCENE_NPC_GATHER_STATE_UPDATE", this, this.updateSelectState);
    this.addAutoListener(this, "click", this, this.clickFight);
  }

  protected override removeListeners(): void {
    // The clock isn't one of the auto listeners, so it has to be stopped by hand.
    this.clock.stop();
    super.removeListeners();
  }

  override setData(id: number | null): void {
    super.setData(id);
    // Hidden before the early return below, so a row that loses its number keeps nothing of the
    // former boss.
    for (const part of [this.proBg, this.proImg, this.proTex, this.timeTex, this.liveTex]) part.visible = false;
    this.nameTex.text = id ? nameOf(id) : "";
    if (!id) return;
    // The clock must know the id before updateState asks it whether the boss is dead.
    this.clock.show(id);
    this.updateState();
    this.updateSelectState();
  }

  /** A living boss shows its life; one that hasn't been hurt only that it is there. */
  private updateState(): void {
    if (!this.data) return;
    this.clock.update(this.data);
    // Without a record the boss counts as alive and unhurt, so no bar is shown.
    const [isDead, life] = rowOf(this.data)?.[2] ?? [false, 1];
    const isHurt = !isDead && life < 1;
    this.proBg.visible = this.proImg.visible = this.proTex.visible = isHurt;
    this.liveTex.visible = !this.clock.isDead && !isHurt;
    // A life of 0.5 gives 35 pixels and "50%". The width stays at least 1, and rounding up makes a
    // life of 0.001 read "1%" rather than "0%".
    this.proImg.width = Math.max(1, life * BAR);
    this.proTex.text = `${Math.ceil(life * 100)}%`;
  }

  updateSelectState(): void {
    const id = this.data ?? 0;
    // A number below FIRST_ID names a kind, not a single NPC, so it is compared with the funcId of
    // what is being collected.
    const isGathered =
      id < FIRST_ID &&
      NpcModel.instance.isGathering &&
      NpcCfg.instance.getCfgById(CollectModel.instance.currentId)?.funcId === id;
    // The test for id > 0 keeps an empty row plain even while the selected target is 0.
    this.bg.skin = id > 0 && (PlayerModel.instance.selectTargetId === id || isGathered) ? CHOSEN : PLAIN;
  }

  clickFight(): void {
    const id = this.data;
    if (!id) return;
    RoleComponent.canExeAI = true;
    if (id < FIRST_ID) {
      const points = gatherPoints(id);
      if (points.length > 0) {
        CollectModel.instance.collect(points, null, true);
        // Each of the boss maps is told only of the first point, while collect gets them all.
        for (const maps of allBossMaps) maps.gathers(points[0] ?? 0);
      } else SystemNoticeManager.instance.addNotice(`采集物不存在 type ${id}`, true);
      return;
    }
    const { currScene } = SceneUtil;
    // In CLOUD_DREAM a dead boss is not chosen; elsewhere its chooser is called even then. A scene
    // without a chooser ignores the tap.
    if (currScene !== CLOUD_DREAM || !this.clock.isDead) targetChoosers.get(currScene)?.(id, true);
  }
}

/** Of things to gather the state of those that are there, or come back first. */
const rowOf = (id: number): BossRow | null => {
  const { bosses } = DungeonModel.instance;
  return id < FIRST_ID ? bosses.getCollectInfoByFuncType(SceneUtil.currSceneId, id) : bosses.getBossInfoById(id);
};

function nameOf(id: number): string {
  // A kind takes the name of its first point. With no point here the lookup is for 0.
  const npc = NpcCfg.instance.getCfgById(id < FIRST_ID ? (gatherPoints(id)[0] ?? 0) : id);
  const boss = MonsterResCfg.instance.getCfgById(id);
  // An NPC's name goes before a monster's; a number found in neither table gives an empty name.
  if (npc || !boss) return npc?.name ?? "";
  const badge = SceneHomeBossCfg.instance.getCfgByBossId(id)?.badge;
  return `${badge ? `${badge} ` : ""}${boss.name} Lv.${boss.level}`;
}
