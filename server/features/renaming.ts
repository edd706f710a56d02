/*
 * Handles a player's wish for another name: the name is checked, the price is taken, and whoever
 * is online on the same server is told. The role part counts the changes, and that count decides
 * whether payment is asked for.
 */
import { INGOT } from "../../src/modules/player/currencies";
import { nameChanged, RENAMING_PRICE, rename, renamed } from "../../src/modules/rename/messages";
import { rolePart } from "../game/Player";
import { NO_INGOTS } from "../game/refusals";
import { answer } from "../game/requests";
import { World } from "../game/World";
import { nameRefusal } from "./login";
import { pay } from "./purse";
import { tellLooks } from "./scene";

const names = rolePart("names", () => ({ changes: 0 }));

answer(rename, (player, [name]) => {
  const part = names(player);
  const refusal = nameRefusal(name, player.role.serverId);
  // The order matters: a refused name never reaches pay, and neither does a first change. A
  // refusal of 0 below therefore means that the payment failed.
  const isPaid = refusal === 0 && (part.changes === 0 || pay(player, [[INGOT, RENAMING_PRICE]]));
  if (!isPaid) {
    player.send(renamed, [refusal || NO_INGOTS]);
    return;
  }
  part.changes++;
  player.role.name = name;
  for (const other of World.instance.online) {
    if (other.role.serverId === player.role.serverId) other.send(nameChanged, [player.id, name]);
  }
  tellLooks(player);
  player.send(renamed, [0]);
});
