/*
 * Guards the way into four kinds of boss scenes and takes the price of those at home. Each
 * entrance check looks up a row for the place, asks whether the function is open and compares the
 * player's rebirth with what the row demands; 0 lets him in, another number is the reason for
 * refusing. The checks change nothing: the door step at the end spends the price and then sends
 * the bosses and their owners.
 */
import type { RowOf } from "../../content/table";
import { SceneCrossBossCfg, SceneMultiBossCfg } from "../../src/modules/config/bossTables";
import { ClasSsceneTempleBossCfg } from "../../src/modules/config/ClasSsceneTempleBossCfg";
import { SceneHomeBossCfg } from "../../src/modules/config/SceneHomeBossCfg";
import { BOSS_HOME, CROSS_BOSSES, FIELD_BOSSES, HOLY_DOMAIN } from "../../src/modules/dungeon/bossPlaces";
import type { Player } from "../game/Player";
import { NOT_OPEN, TOO_POOR } from "../game/refusals";
import { countOf, spend } from "./bag";
import { tellBossesTo } from "./bossFights";
import { isFunctionOpen } from "./functions";
import { inspiringScenes } from "./inspire";
import { growth } from "./player";
import { doors, ground } from "./scene";
import { vipLevel } from "./vip";

/** Everybody fights together here. */
for (const type of [FIELD_BOSSES, CROSS_BOSSES]) inspiringScenes.add(type);

const TOO_YOUNG = 50201;

/**
 * Rebirth 350 is era 3. Only cross bosses are compared by era; the other rows here hold plain
 * rebirth values.
 */
const eraOf = (player: Player): number => Math.floor(growth(player).rebirth / 100);

ground([FIELD_BOSSES], {
  shared: "server",
  mayEnter(player, { level }) {
    const row = SceneMultiBossCfg.instance.getCfgByLv(level);
    if (!row || !isFunctionOpen(player, 20)) return NOT_OPEN;
    return growth(player).rebirth < row.eraLevel ? TOO_YOUNG : 0;
  },
});

ground([CROSS_BOSSES], {
  shared: "world",
  mayEnter(player, { mapId, level }) {
    const row = SceneCrossBossCfg.instance.getCfgByMapIdAndLv(mapId, level);
    if (!row || !isFunctionOpen(player, 41)) return NOT_OPEN;
    // Both ends belong to the range: with [3, 5], rebirth 299 is era 2 and refused, 599 is era 5
    // and let in.
    const [lowest = 0, highest = Number.POSITIVE_INFINITY] = row.era;
    return eraOf(player) < lowest || eraOf(player) > highest ? TOO_YOUNG : 0;
  },
});

ground([HOLY_DOMAIN], {
  shared: "server",
  mayEnter(player, { level }) {
    const [row] = ClasSsceneTempleBossCfg.instance.getBossInfoByGrade(level);
    if (!row || !isFunctionOpen(player, 901200)) return NOT_OPEN;
    return growth(player).rebirth < row.eraLevel ? TOO_YOUNG : 0;
  },
});

/** What a layer at home costs those whose VIP level is too low for it. */
const priceOf = (player: Player, { vip, costItem }: RowOf<"scene_home_boss">): RowOf<"scene_home_boss">["costItem"] =>
  vipLevel(player) >= vip ? [] : costItem;

ground([BOSS_HOME], {
  shared: "server",
  mayEnter(player, { mapId, level }) {
    const row = SceneHomeBossCfg.instance.getCfgByMapIdAndLevel(mapId, level);
    if (!row || !isFunctionOpen(player, 42)) return NOT_OPEN;
    if (growth(player).rebirth < row.bornLev) return TOO_YOUNG;
    // Counts without spending. A sufficient VIP level makes the price an empty list, for which
    // `every` is true.
    return priceOf(player, row).every(([id, count]) => countOf(player, id) >= count) ? 0 : TOO_POOR;
  },
});

/** Only now it is certain that the player goes. */
doors.push((player, { mapId, level }) => {
  // The door isn't bound to a scene type, so a missing home row means that there is nothing to
  // pay.
  const home = SceneHomeBossCfg.instance.getCfgByMapIdAndLevel(mapId, level);
  if (home) spend(player, priceOf(player, home));
  tellBossesTo(player, mapId, level);
  return false;
});
