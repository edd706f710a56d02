/** Tickets stand for money, a yuan each. Those that were given away are used first. */
export const [TICKET, BOUND_TICKET] = [94152101, 94252102];
/** What can be bought with them. */
export const FOR_TICKETS = [201, 202, 203, 204, 205, 206];
