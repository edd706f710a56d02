import { DataCfg } from "../../src/modules/config/DataCfg";
import { SceneHomeBossCfg } from "../../src/modules/config/SceneHomeBossCfg";
import { GUIDED_HOME, placeOfBoss } from "../../src/modules/dungeon/bossPlaces";
import type { Player } from "../game/Player";
import { NOT_OPEN } from "../game/refusals";
import { give } from "./bag";
import { Boss, ownBosses } from "./bosses";
import { spoilsOf } from "./bossFights";
import { isFunctionOpen } from "./functions";
import { ground } from "./scene";

const BOSSES_AT_HOME = 42;
const SETTLEMENT = 1;

/** A task leads the player to bosses at home for the first time: there he is alone with them. */
class OwnBoss extends Boss {
  constructor(
    monster: Boss["monster"],
    mapId: number,
    private readonly player: Player,
  ) {
    super(monster, GUIDED_HOME, mapId, 1, player.role.serverId);
  }

  override isKnownTo(player: Player): boolean {
    return player === this.player;
  }
}

const known = new WeakMap<Player, readonly Boss[]>();

ownBosses.push((player) => {
  let list = known.get(player);
  if (!list) {
    list = DataCfg.rows("monster").flatMap((monster) => {
      const place = monster.cell.length > 0 && monster.home > 0 ? placeOfBoss(monster.id) : null;
      return place?.sceneType === GUIDED_HOME ? [new OwnBoss(monster, place.mapId, player)] : [];
    });
    known.set(player, list);
  }
  return list;
});

ground([GUIDED_HOME], { mayEnter: (player) => (isFunctionOpen(player, BOSSES_AT_HOME) ? 0 : NOT_OPEN) });

/** What lies in the first coffins at home he gets at once. */
spoilsOf.set(GUIDED_HOME, ({ killer }) => {
  give(killer, SceneHomeBossCfg.instance.getCfgByFirstLayer(1)?.rewards ?? [], SETTLEMENT);
});
