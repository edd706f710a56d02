import type { Image } from "../../engine/ui/Image";
import { ModulesUtil } from "../../modules/common/ModulesUtil";
import { MiniGameCfg } from "../../modules/config/MiniGameCfg";
import type { EnterScene, Human, Monster } from "./messages";

/** Where the player is, and who is in view there. */
export class SceneModel {
  static get instance(): SceneModel {
    return ModulesUtil.getInstance(SceneModel);
  }

  /** The record with which the server let the player in. */
  enterScene: EnterScene | null = null;
  /** In a gate, which lies over the field without a change of map. */
  isInMission = false;
  monsters: Monster[] = [];
  humans: Human[] = [];
  _isshouci = false;
  _isshibai = false;
  _lastTime = 0;

  get currentSceneID(): number {
    return this.enterScene?.[0] ?? 0;
  }

  get currentLevelID(): number {
    return this.enterScene?.[3] ?? 0;
  }

  /** No gate begins with a map: whoever was in one when the connection broke is on the field again. */
  setEnterSceneInfo(record: EnterScene): void {
    this.enterScene = record;
    this.isInMission = false;
  }

  /** Levels of mini-games have maps of their own. */
  updateMapIdIfMiniGame(record: EnterScene): EnterScene {
    const [, , , level, game, gameLevel] = record;
    const mapId = game > 0 ? MiniGameCfg.instance.getMapIdByGameId(game, gameLevel) : 0;
    if (mapId === 0) return record;
    const settled: EnterScene = [mapId, 0, 0, level, game, gameLevel];
    this.enterScene = settled;
    return settled;
  }

  leaveScene(): void {
    this.monsters = [];
    this.humans = [];
  }

  enterSceneHandler(monsters: readonly Monster[]): void {
    const known = new Set(this.monsters.map(([id]) => id));
    this.monsters.push(...monsters.filter(([id]) => !known.has(id)));
  }

  addHumans(list: readonly Human[]): void {
    this.humans.push(...list);
  }

  leaveSceneHandler([ids]: readonly [ids: readonly number[]]): void {
    this.monsters = this.monsters.filter(([id]) => !ids.includes(id));
    this.humans = this.humans.filter(([, , , , , [id]]) => !ids.includes(id));
  }

  /** 1 for a player, 2 for a monster. */
  getRoleByObjId(id: number): readonly [1, Human] | readonly [2, Monster] | null {
    const human = this.humans.find(([, , , , , [known]]) => known === id);
    if (human) return [1, human];
    const monster = this.monsters.find(([known]) => known === id);
    return monster ? [2, monster] : null;
  }

  setImgMapType(image: Image, mapId: number): void {
    image.skin = `common/img_map_type${mapId}.png`;
  }
}
