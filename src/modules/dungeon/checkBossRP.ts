/*
 * Works out three red points afresh on each call. The followed bosses are first reduced to the
 * places of those alive; each point then asks whether such a place fits the player's era and,
 * except for the home, whether entries are left.
 */
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { BOSS_HOME, CROSS_BOSSES, FIELD_BOSSES, isInEra, placeOfBoss } from "./bossPlaces";
import { DungeonModel } from "./DungeonModel";
import { checkHasTicketBySceneId } from "./DungeonUtil";

/** The panels of bosses light while one that the player follows is alive and can still be fought. */
export function checkBossRP(): void {
  const { bosses } = DungeonModel.instance;
  const era = PlayerModel.instance.eraLevel;
  const places = bosses.follows.flatMap(([id, isFollowed]) => {
    const place = isFollowed && bosses.bossIsLive(id) ? placeOfBoss(id) : null;
    return place ? [place] : [];
  });
  const isAt = (type: number): boolean => places.some((place) => place.sceneType === type && isInEra(place, era));
  // A scene type without an entry counts as having no times left.
  const hasTimes = (type: number): boolean => (bosses.getBossTimesBySceneType(type)?.[2] ?? 0) > 0;
  const points = RedPointCtrl.instance;
  const hasFieldTicket = checkHasTicketBySceneId(FIELD_BOSSES);
  // A ticket lights this point by itself, even when no followed boss is alive; otherwise a boss
  // and a remaining entry are both needed.
  points.setRPProperty("multiBossRP", hasFieldTicket || (isAt(FIELD_BOSSES) && hasTimes(FIELD_BOSSES)));
  points.setRPProperty("threeWorldsRP", isAt(CROSS_BOSSES) && hasTimes(CROSS_BOSSES));
  points.setRPProperty("bossHomeRP", isAt(BOSS_HOME));
}
