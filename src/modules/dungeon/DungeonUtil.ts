import { SceneUtil } from "../../game/scene/SceneUtil";
import { BagModel } from "../bag/BagModel";
import { openBagItemTip } from "../bag/BagUtil";
import { getBagIdById } from "../common/items";
import { dailyCopies } from "../dailyDungeon/dailyCopies";
import type { ItemRecord } from "../player/messages";
import { DungeonModel } from "./DungeonModel";

const BOSS_CITIES = [53, 54, 55];
const CROSS_BOSS_CITIES = [54, 55];
const SIX_PATHS = [67, 68, 69, 70];

/** What gives one more entry where no daily copy says it: by the map or, for bosses, by the scene type. */
const TICKETS: Readonly<Record<number, number>> = { 2091: 20730009, 10: 20730010 };

export const isInSixKarmaCity = (): boolean => SIX_PATHS.includes(SceneUtil.currScene);
export const isInBossCity = (): boolean => BOSS_CITIES.includes(SceneUtil.currScene);
export const isInBossCityCross = (): boolean => CROSS_BOSS_CITIES.includes(SceneUtil.currScene);

/** Whether the player holds a ticket for a map, or for the bosses of a scene type. */
export const checkHasTicketBySceneId = (id: number): boolean => ticketFor(id) !== null;

/** With nothing left for today, a ticket is offered for use; true when that has happened. */
export const checkUseTicketBySceneId = (mapId: number): boolean =>
  (DungeonModel.instance.timesTable?.get(mapId)?.[6] ?? 1) <= 0 && offerTicket(mapId);

export const checkUseTicketBySceneType = (sceneType: number): boolean =>
  !DungeonModel.instance.bosses.hasTimes(sceneType) && offerTicket(sceneType);

export function ticketFor(id: number): ItemRecord | null {
  const itemId = dailyCopies.get(id)?.ticket ?? TICKETS[id] ?? 0;
  const bag = itemId > 0 ? BagModel.instance.getItemsByBagId(getBagIdById(itemId)) : null;
  return bag?.find(([held]) => held === itemId) ?? null;
}

/** Shows the ticket for a map or a scene type, to be used; false without one. */
export function offerTicket(id: number): boolean {
  const ticket = ticketFor(id);
  if (ticket) openBagItemTip(ticket);
  return ticket !== null;
}
