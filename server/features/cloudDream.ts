/*
 * Decides who may enter the cloud dream realms and shares out what their bosses leave. A player
 * gets into the level of their own era only; when a boss falls, each ranked fighter who still
 * qualifies uses up one boss time and gets the full rewards. The sum of these is kept per player,
 * sent after a win and on request.
 */
import { SceneCopyCloudlandCfg } from "../../src/modules/config/SceneCopyCloudlandCfg";
import { CLOUD_DREAM } from "../../src/modules/dungeon/bossPlaces";
import { askRealm, bossAward, realm } from "../../src/modules/yunmeng/messages";
import { summed } from "../../src/utils/summed";
import { NOT_OPEN } from "../game/refusals";
import { answer } from "../game/requests";
import { give } from "./bag";
import { isOutgrown, spoilsOf } from "./bossFights";
import { hasBossTimes, useBossTimes } from "./bossTimes";
import { isFunctionOpen } from "./functions";
import { growth } from "./player";
import { ground } from "./scene";
import { gainsIn, isOpen } from "./timedScenes";

const FUNCTION = 142;
const SETTLEMENT = 1;

const won = gainsIn(CLOUD_DREAM);

ground([CLOUD_DREAM], {
  shared: "server",
  mayEnter(player, { mapId, level }) {
    const realms = SceneCopyCloudlandCfg.instance;
    // The era is the hundreds of the rebirth number: 345 gives 3.
    const isOwn = level === realms.getLevelByEra(mapId, Math.floor(growth(player).rebirth / 100));
    const hasBosses = isOwn && realms.getOccBy(mapId, level) !== undefined;
    return hasBosses && isOpen(CLOUD_DREAM) && isFunctionOpen(player, FUNCTION) ? 0 : NOT_OPEN;
  },
});

answer(askRealm, (player) => player.send(realm, [won.get(player) ?? []]));

/** Everybody who has helped, and may still win something, gets all that the boss leaves. */
spoilsOf.set(CLOUD_DREAM, ({ boss, room, ranked, killer }) => {
  const rewards = SceneCopyCloudlandCfg.instance.GetCfgByOcc(boss.occ)?.rewards ?? [];
  for (const [person] of ranked) {
    const isThere = room.fighters.has(person.id);
    // Whoever has left, outgrown the boss or run out of times is passed over and loses no time for
    // it.
    if (!isThere || isOutgrown(person, boss) || !hasBossTimes(person, CLOUD_DREAM)) continue;
    useBossTimes(person, CLOUD_DREAM);
    give(person, rewards, SETTLEMENT);
    // Added up before the realm message, so that its total includes this win.
    won.set(person, summed([...(won.get(person) ?? []), ...rewards]));
    person.send(realm, [won.get(person) ?? []]);
    person.send(bossAward, [boss.occ, person === killer, rewards]);
  }
});
