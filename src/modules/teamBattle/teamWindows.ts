/** The windows of teams. The first four are pages of one strip. */
export const [ROOMS, REQUESTS, MY_TEAM, INVITATIONS] = [2650, 2651, 2652, 2655];
export const [MATCHING, INVITE, TARGETS, COUPLE_HALO, GUILD_HALO, CALL] = [98, 2653, 2654, 2630, 2631, 2633];
/** The room of one target, and whom to invite there. */
export const [ROOM, CLAN_INVITE] = [97, 901903];
