/*
 * Grants one free draw in the equipment hunt per day, earned by the first deed named "copy". The
 * deed hook sets earned, the hook in treats sets used, and both tell the player, who sees a 1
 * while the draw is open.
 */
import { trialHunt } from "../../src/modules/lilianXunBao/messages";
import { EQUIPMENT_HUNT } from "../../src/modules/treasure/hunts";
import { keepsTold } from "../game/keepsTold";
import type { Player } from "../game/Player";
import { dayPart } from "../game/periods";
import { veteran } from "../game/veteran";
import { onDeed } from "./deeds";
import { isFunctionOpen } from "./functions";
import { treats } from "./hunts";

const TRIAL_HUNT = 20420;

/** The first copy of a day pays for a draw. */
const today = dayPart("trialHunt", () => ({ earned: 0, used: 0 }));

const tell = (player: Player): void => {
  const { earned, used } = today(player);
  player.send(trialHunt, [earned > used ? 1 : 0]);
};

keepsTold(tell);
onDeed.push((player, name) => {
  const part = today(player);
  // A copy done while the function is closed earns nothing, but a later one that day still can.
  if (name !== "copy" || part.earned > 0 || !isFunctionOpen(player, TRIAL_HUNT)) return;
  part.earned = 1;
  tell(player);
});
treats.push((player, type) => {
  const part = today(player);
  if (type !== EQUIPMENT_HUNT || part.earned <= part.used) return false;
  // Levels the two counts, so a second draw on the same day is not free.
  part.used = part.earned;
  tell(player);
  return true;
});

veteran((player) => {
  today(player).earned = 1;
});
