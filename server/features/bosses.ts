import {
  askBosses,
  askBossTimes,
  type BossRow,
  type BossTimes,
  bosses,
  bossTimes,
  fightBosses,
  followBoss,
  followedBosses,
  foughtBosses,
  type Switch,
} from "../../src/modules/dungeon/messages";
import { type Player, rolePart } from "../game/Player";
import { answer, onEntry } from "../game/requests";

const MOST_SWITCHES = 200;

/** Which bosses there are and how often a player may still fight them; features with bosses add theirs. */
export const bossRows: ((player: Player) => readonly BossRow[])[] = [];
export const timesOfBosses: ((player: Player) => readonly BossTimes[])[] = [];

/** What the player has chosen: bosses that he follows, and kinds that his role goes for by itself. */
const choices = rolePart("bossChoices", () => ({ follows: [] as Switch[], fights: [] as Switch[] }));

answer(askBosses, (player) => player.send(bosses, [bossRows.flatMap((rows) => rows(player))]));
answer(askBossTimes, (player) => player.send(bossTimes, [timesOfBosses.flatMap((times) => times(player))]));

answer(followBoss, (player, choice) => {
  turn(choices(player).follows, choice);
  player.send(followedBosses, [choices(player).follows]);
});

answer(fightBosses, (player, choice) => {
  turn(choices(player).fights, choice);
  player.send(foughtBosses, [choices(player).fights]);
});

onEntry((player) => {
  const { follows, fights } = choices(player);
  player.send(followedBosses, [follows]);
  player.send(foughtBosses, [fights]);
});

function turn(list: Switch[], [id, on]: Switch): void {
  const at = list.findIndex(([known]) => known === id);
  if (at >= 0) list.splice(at, 1);
  if (on && list.length < MOST_SWITCHES) list.push([id, true]);
}
