import { servers } from "../servers";
import { giveAll } from "./gifts";
import type { Player } from "./Player";
import { World } from "./World";

const gifts: ((player: Player) => void)[] = [];

/**
 * The account "veteran" has a role that has come far, so that every window can be seen filled. Features tell beside what
 * they keep what he has of it: `veteran((player) => { growth(player).level = 70; })`.
 */
export function veteran(give: (player: Player) => void): void {
  gifts.push(give);
}

/** The account of one who has come as far, but alone. */
export const BACHELOR = "bachelor";

/** Fresh ones come with each start. */
export function sendVeteran(): void {
  const serverId = servers.find(({ is_recommand }) => is_recommand === 1)?.server_id ?? 0;
  for (const [account, name] of [
    ["veteran", "老江湖"],
    [BACHELOR, "独行客"],
  ] as const) {
    giveAll(gifts, World.instance.take(World.instance.store.create({ account, serverId, name, sex: 1 })));
  }
}
