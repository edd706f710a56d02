import { dropped } from "../../src/game/scene/messages";
import { STAMINA_PILL } from "../../src/modules/bossDungeon/bossItems";
import { SceneCrossBossCfg, SceneMultiBossCfg } from "../../src/modules/config/bossTables";
import { ClasSsceneTempleBossCfg } from "../../src/modules/config/ClasSsceneTempleBossCfg";
import { CROSS_BOSSES, FIELD_BOSSES, HOLY_DOMAIN } from "../../src/modules/dungeon/bossPlaces";
import { coffinLeft, copyEnded, type MvpMember, mvpWin } from "../../src/modules/dungeon/messages";
import { clock } from "../game/clock";
import type { Player } from "../game/Player";
import { at } from "../scene/Room";
import { looksOf } from "../scene/showRecord";
import { give, spend } from "./bag";
import { wonInField } from "./bosses";
import { type Fallen, isOutgrown, spoilsOf } from "./bossFights";
import { hasBossTimes, useBossTimes } from "./bossTimes";
import { settingOf } from "./settings";
import { addSpoils } from "./spoils";
import { shownVips } from "./vip_new";

type Items = readonly (readonly [itemId: number, count: number])[];

const SETTLEMENT = 1;
const TAKES_PILLS = 912;
/** So long everybody reads who has done how much. */
const SHARES_MS = 6000;

/** With nothing left the role takes a pill by itself, if the player wants it to. */
function takePill(player: Player, sceneType: number): void {
  const isWanted = sceneType === HOLY_DOMAIN && settingOf(player, TAKES_PILLS) === 1;
  if (isWanted && !hasBossTimes(player, sceneType) && spend(player, [[STAMINA_PILL, 1]])) {
    useBossTimes(player, sceneType, -1);
  }
}

/** Takes one of the player's times for what a boss brings; false when he gets nothing. */
function earns(player: Player, { boss }: Fallen): boolean {
  if (!isOutgrown(player, boss)) takePill(player, boss.sceneType);
  if (isOutgrown(player, boss) || !hasBossTimes(player, boss.sceneType)) return false;
  useBossTimes(player, boss.sceneType);
  return true;
}

function memberOf([person, damage]: Fallen["ranked"][number]): MvpMember {
  const { headIcon = 0, headShot = 0 } = looksOf(person);
  const { id, name, sex } = person.role;
  return [id, name, sex, Number(headIcon), Number(headShot), ...shownVips(person), damage];
}

/** Everybody who has helped and is still there gets his part. First several of them read who has done how much. */
function share(fallen: Fallen, partOf: (player: Player, place: number) => Items, more: readonly number[] = []): void {
  const { room, ranked, start, boss } = fallen;
  const helpers = ranked.flatMap(([person], i) => (room.fighters.has(person.id) ? [[person, i + 1] as const] : []));
  const endings = helpers.map(([player, place]) => {
    const rewards = earns(player, fallen) ? partOf(player, place) : [];
    give(player, rewards, SETTLEMENT);
    return [player, [true, rewards, [place, ...more]]] as const;
  });
  const members = ranked.map(memberOf);
  if (helpers.length > 1) {
    for (const [player] of helpers) player.send(mvpWin, [clock.now() - start, members, boss.occ]);
  }
  clock.after(helpers.length > 1 ? SHARES_MS : 0, () => {
    for (const [player, ending] of endings) if (room.fighters.has(player.id)) player.send(copyEnded, ending);
  });
}

spoilsOf.set(FIELD_BOSSES, (fallen) => {
  share(fallen, () => SceneMultiBossCfg.instance.getCfgByLv(fallen.boss.level)?.rewards ?? []);
  for (const [player] of fallen.ranked) wonInField(player);
});

spoilsOf.set(CROSS_BOSSES, (fallen) => {
  const {
    joinRewards = [],
    rankRewards = [],
    killRewards = [],
  } = SceneCrossBossCfg.instance.getCfgByMapIdAndLv(fallen.boss.mapId, fallen.boss.level) ?? {};
  share(
    fallen,
    (player, place) => [
      ...joinRewards,
      ...(rankRewards[place - 1]?.[1] ?? []),
      ...(player === fallen.killer ? killRewards : []),
    ],
    [fallen.killer.id],
  );
});

/** In the holy domain its owner finds a coffin, and fetches his things when he likes. */
spoilsOf.set(HOLY_DOMAIN, (fallen) => {
  const { owner, boss, role, cell, room } = fallen;
  if (!owner || !room.fighters.has(owner.id) || !earns(owner, fallen)) return;
  const items = ClasSsceneTempleBossCfg.instance.GetCfgByOcc(boss.occ)?.rewards ?? [];
  owner.send(dropped, [at(cell), items, role.id]);
  owner.send(coffinLeft, [role.id, boss.occ, at(cell), items]);
  addSpoils(owner, items);
});
