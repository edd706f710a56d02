/*
 * Announces in its server's chat when a player passes a gate divisible by 20.
 */
import { broadcast } from "./chat";
import { onGate } from "./gates";

const GATE_PASSED = 901793;
const WORTH_TELLING = 20;

onGate.push((player, gate) => {
  if (gate % WORTH_TELLING === 0) broadcast(GATE_PASSED, [player.role.name, `${gate}`], [], player.role.serverId);
});
