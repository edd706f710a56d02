import { capacityOf } from "../../src/modules/bag/capacity";
import { SceneCfg } from "../../src/modules/config/SceneCfg";
import { BOSS_HOME, HOLY_DOMAIN } from "../../src/modules/dungeon/bossPlaces";
import { pickRewards, rewardsPicked } from "../../src/modules/sheng_yu/messages";
import type { Player } from "../game/Player";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { Room } from "../scene/Room";
import { bagRights, fetchFrom, give, itemsIn, stow } from "./bag";

type Items = readonly (readonly [itemId: number, count: number])[];

/** The bag of what has been won from bosses at home and in the holy domain. */
const SPOILS = 7;
const WON = 6;

/** What doesn't fit in goes to the other things at once. */
export function addSpoils(player: Player, items: Items): void {
  const free = capacityOf(SPOILS, bagRights.vipLevel(player)) - itemsIn(player, SPOILS).length;
  stow(player, SPOILS, items.slice(0, Math.max(0, free)));
  give(player, items.slice(Math.max(0, free)), WON);
}

answer(pickRewards, (player) => {
  fetchFrom(player, SPOILS, WON);
  player.send(rewardsPicked, [0]);
});

/** Whoever leaves takes his spoils with him. */
Room.guests.push({
  left: ({ sceneId }, { player }) => {
    if ([BOSS_HOME, HOLY_DOMAIN].includes(SceneCfg.instance.getSceneType(sceneId))) fetchFrom(player, SPOILS, WON);
  },
});

veteran((player) =>
  stow(player, SPOILS, [
    [31850001, 3],
    [10240001, 12],
    [20130001, 5],
  ]),
);
