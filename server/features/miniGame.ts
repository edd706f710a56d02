import { MiniGameCfg } from "../../src/modules/config/MiniGameCfg";
import { BRONZE_GATE, ZOMBIES } from "../../src/modules/miniGame/games";
import * as messages from "../../src/modules/miniGame/messages";
import { type Player, rolePart } from "../game/Player";
import { NOT_OPEN, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { give } from "./bag";
import { LISTED } from "./gains";
import { type Entry, GAME_TYPE, ground } from "./scene";

/** The games whose levels open one after the other. The highest passed level of each. */
const games = [BRONZE_GATE, ZOMBIES];
const levels = rolePart("miniGames", () => ({ passed: {} as Record<number, number> }));

export const passedLevels = (player: Player, game: number): number => levels(player).passed[game] ?? 0;

/** The client alone has played. A level counts once, and only behind those before it. */
function pass(player: Player, game: number, level: number): number {
  const row = games.includes(game) ? MiniGameCfg.instance.getCfgByGameId(game, level) : null;
  if (!row || level <= passedLevels(player, game)) return 0;
  if (row.open !== 1 || level > passedLevels(player, game) + 1) return REFUSED;
  levels(player).passed[game] = level;
  give(player, row.rewards, LISTED);
  return 0;
}
answer(messages.passLevel, (player, [game, level]) => player.send(messages.levelPassed, [pass(player, game, level)]));

answer(messages.askPassed, (player) => {
  player.send(messages.passed, [games.map((game) => [game, passedLevels(player, game)] as const)]);
});

/** Where one wants to go says what is played there. */
function refusal(player: Player, { mapId, params }: Entry): number {
  const [game = 0, level = 0] = params.map(Number);
  const row = MiniGameCfg.instance.getCfgByGameId(game, level);
  if (row?.open !== 1 || row.mapId !== mapId) return REFUSED;
  return games.includes(game) && level > passedLevels(player, game) + 1 ? NOT_OPEN : 0;
}
ground([GAME_TYPE], { mayEnter: refusal });

veteran((player) => {
  levels(player).passed = { [BRONZE_GATE]: 3, [ZOMBIES]: 2 };
});
