import type { RowOf } from "../../../content/table";
import { NpcCfg } from "../../modules/config/NpcCfg";
import { SceneCfg } from "../../modules/config/SceneCfg";
import type { Cell } from "../map/cells";
import { MapUtils } from "../map/MapUtils";
import { SceneModel } from "./SceneModel";

const FIELD = 0;
const BATHING_PARTY = 22;
const BOMB_GAME = 61;

interface ClientSpawn {
  readonly npcId: number;
  readonly pos: readonly (readonly [number, number])[];
}

/** Questions about the scene that the player is in. */
export class SceneUtil {
  static lastSceneId = 0;
  /** Where the camera stood when the scene was left for a moment. */
  static cameraPos: Cell | null = null;

  static get sceneCfg(): RowOf<"scene"> | null {
    return SceneCfg.instance.getCfgById(SceneUtil.currSceneId);
  }

  /** The scene's type. */
  static get currScene(): number {
    return SceneUtil.sceneCfg?.type ?? FIELD;
  }

  static get isCommonScene(): boolean {
    return SceneUtil.currScene === FIELD;
  }

  /** Players wear bathing clothes and dance. */
  static get isBathingParty(): boolean {
    return SceneUtil.currScene === BATHING_PARTY;
  }

  /** The guild league's game: players carry a bomb. */
  static get isBombGame(): boolean {
    return SceneUtil.currScene === BOMB_GAME;
  }

  static get currSceneId(): number {
    return SceneModel.instance.currentSceneID;
  }

  static get currSceneLevel(): number {
    return SceneModel.instance.currentLevelID;
  }

  static get isMiniGameScene(): boolean {
    return (SceneModel.instance.enterScene?.[4] ?? 0) > 0;
  }

  /** Who only this client places on the map. */
  static getClientSpawnList(): ClientSpawn[] {
    const npcs = SceneCfg.instance.getCfgById(MapUtils.currentID)?.npcs ?? [];
    return npcs.flatMap(([npcId, cell, clientOnly]) => (clientOnly === 1 ? [{ npcId, pos: [cell] }] : []));
  }

  static getNpcIdlistByFuncType(mapId: number, funcType: number): number[] {
    const npcs = SceneCfg.instance.getCfgById(mapId)?.npcs ?? [];
    return npcs.flatMap(([npcId]) => (NpcCfg.instance.getCfgById(npcId)?.funcId === funcType ? [npcId] : []));
  }
}
