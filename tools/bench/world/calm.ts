import { visitOf } from "../../../server/features/scene";
import { World } from "../../../server/game/World";

/** Takes the monsters out of the world: their fights would hide what is to be measured. */
export function calm(): void {
  for (const player of World.instance.online) {
    const room = visitOf(player)?.room;
    if (!room) throw new Error("the player is nowhere");
    room.remove([...room.beasts.values()]);
    room.spawn = () => null;
  }
}
