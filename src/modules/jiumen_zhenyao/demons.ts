/** What client, server and rows know of the demons and treasures of the clans. */

export const [DEMON_TICKET, SNATCH_TICKET] = [18_241_904, 18_241_905];
/** Tickets come by themselves up to so many. */
export const MOST_TICKETS = 50;
export const MOST_BOXES = 4;
export const [DEMON_RANK, SNATCH_RANK] = [262_144, 524_288];

/** How many tickets it takes to kill what guards the treasures. */
export const blowsFor = (life: number, damage: number): number => Math.ceil(life / Math.max(1, damage));
