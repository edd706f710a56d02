import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { selectTarget } from "../bossDungeon/selectTarget";
import { mapsOfUnit } from "../bossMaps/allBossMaps";
import { ModulesUtil } from "../common/ModulesUtil";
import { numToUpperCase } from "../common/numbers";
import { BlendCfg } from "../config/BlendCfg";
import { DataCfg } from "../config/DataCfg";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { SceneHomeBossCfg } from "../config/SceneHomeBossCfg";
import { openIfBuilt } from "../core/openIfBuilt";
import { GUIDED_HOME, placeOfBoss } from "../dungeon/bossPlaces";
import { DungeonModel } from "../dungeon/DungeonModel";
import type { BossRow } from "../dungeon/messages";
import { PlayerModel } from "../player/PlayerModel";
import { vipFacts } from "../vip/facts";
import type { Openings } from "./messages";

type HomeBoss = RowOf<"scene_home_boss">;

const NOT_FOUND = -1;
const MOST_LEVELS_ABOVE = 901201;
const WHO_IS_HERE = 901228;

/** The bosses at home: where they live, how they are, and what the player may still open there. */
export class BossHomeModel {
  static get instance(): BossHomeModel {
    return ModulesUtil.getInstance(BossHomeModel);
  }

  /** The role has come by itself, for a boss that the player follows. */
  _autoFight = false;
  remainTimes = 0;
  private times: Openings = [0, 0];
  private layer: readonly HomeBoss[] = [];
  private readonly opened = new Set<number>();

  get totalTimes(): number {
    return this.times[1];
  }

  updateOpenTimes(record: Openings): void {
    this.times = record;
    [this.remainTimes] = record;
    GlobalData.dispatcher.event("BOSS_HOME_UPDATE_TIMES");
  }

  getBossSeversInfoById(bossId: number): BossRow | null {
    return DungeonModel.instance.bosses.getBossInfoById(bossId) ?? null;
  }

  // ---- layers, counted from 0

  getTotalLayer(): number {
    return SceneHomeBossCfg.instance.getTotalLayerCfg().length;
  }

  getBtnNameByLayer(index: number): string {
    return `第${numToUpperCase(index + 1)}层`;
  }

  /** Makes the layer the current one. */
  getBossInfoByLayer(index: number): readonly HomeBoss[] {
    this.layer = SceneHomeBossCfg.instance.getCfgByLayer(index) ?? [];
    return this.layer;
  }

  getIndexByBossId(bossId: number): number {
    return this.layer.findIndex(({ occ }) => occ === bossId);
  }

  getBossIdsByLayer(index: number): number[] {
    return (SceneHomeBossCfg.instance.getCfgByLayer(index) ?? []).map(({ occ }) => occ);
  }

  getVipByLayer(index: number): number {
    return SceneHomeBossCfg.instance.getCfgByLayer(index)?.[0]?.vip ?? 0;
  }

  checkSvipCondition(index: number): boolean {
    return vipFacts.vipLevel() >= this.getVipByLayer(index);
  }

  /** The deepest layer that the player's VIP level opens. */
  getSelectLayerIndex(): number {
    for (let index = this.getTotalLayer() - 1; index >= 0; index--) if (this.checkSvipCondition(index)) return index;
    return NOT_FOUND;
  }

  /** The deepest layer that is meant for the player's era. */
  getIndexByEra(): number {
    const era = PlayerModel.instance.eraLevel;
    const isMeant = ({ era: [first = 0, end = Number.POSITIVE_INFINITY] }: HomeBoss): boolean =>
      era >= first && era < end;
    return Math.max(0, SceneHomeBossCfg.instance.getTotalLayerCfg().findLastIndex(isMeant));
  }

  // ---- bosses

  checkIsFollowBoss(bossId: number): boolean {
    return DungeonModel.instance.bosses.isFollowed(bossId);
  }

  /** Whoever has outgrown a boss gets nothing from it, but on linked boss maps and where he is alone with it. */
  checkPlayerLevelHeigh(bossId: number): boolean {
    const { sceneType = GUIDED_HOME } = placeOfBoss(bossId) ?? {};
    if (sceneType === GUIDED_HOME || mapsOfUnit(bossId)) return false;
    const [most = Number.POSITIVE_INFINITY] = BlendCfg.instance.getIntParam(MOST_LEVELS_ABOVE) ?? [];
    const row = this.getCfgByid(bossId);
    return row !== null && PlayerModel.instance.level > row.level + most;
  }

  getCfgByid(bossId: number): RowOf<"monster_res"> | null {
    return MonsterResCfg.instance.getCfgById(bossId);
  }

  setSelectTarget(id: number, isBoss: boolean): void {
    selectTarget(id, isBoss);
  }

  /** The home to which a task leads has bosses of its own. */
  getFakeBossIds(): number[] {
    return DataCfg.rows("monster").flatMap(({ id }) => (placeOfBoss(id)?.sceneType === GUIDED_HOME ? [id] : []));
  }

  showBossList(): void {
    openIfBuilt(WHO_IS_HERE);
  }

  leaveScene(): void {
    this._autoFight = false;
    this.opened.clear();
  }

  // ---- coffins

  getHasGahterObjId(roleId: number): boolean {
    return this.opened.has(roleId);
  }

  addOpened(roleId: number): void {
    this.opened.add(roleId);
    GlobalData.dispatcher.event("GATHER_OBJ_ADD");
  }
}
