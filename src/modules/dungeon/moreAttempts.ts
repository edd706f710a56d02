import { openBagItemTip } from "../bag/BagUtil";
import { WindowManager } from "../core/WindowManager";
import { ticketFor } from "./DungeonUtil";

const SOLD_HERE = 59;

/** Whether the player could get more attempts at a copy today. */
export const canHaveMoreAttempts = (mapId: number): boolean =>
  ticketFor(mapId) !== null || WindowManager.instance.canOpen(SOLD_HERE);

/** Offers a ticket that he holds, else the attempts that a privilege sells. */
export function offerMoreAttempts(mapId: number, privilegeType: number): void {
  const ticket = ticketFor(mapId);
  if (ticket) openBagItemTip(ticket);
  else WindowManager.instance.openDialog(SOLD_HERE, privilegeType);
}
