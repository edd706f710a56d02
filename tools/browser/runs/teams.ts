/*
 * Brings two browsers into one team and one copy, with each step in the pages confirmed by the
 * server's state. The leader invites, the fellow accepts, and the leader starts the battle. While
 * the run waits, life is topped up again and again, so that the fight lasts through a dropped
 * connection. Breaking off the run at the end must show the result to both.
 */
import { runOf } from "../../../server/features/copies";
import { visitOf } from "../../../server/features/scene";
import { teamOf } from "../../../server/features/teamBattle";
import { clock } from "../../../server/game/clock";
import { BACHELOR } from "../../../server/game/veteran";
import { World } from "../../../server/game/World";
import { WAVE_COPY } from "../../../src/modules/teamBattle/targets";
import { INVITATIONS, INVITE, MY_TEAM } from "../../../src/modules/teamBattle/teamWindows";
import { type Bench, SMALL } from "../client";
import { until } from "../until";

/**
 * This serves as life and as a span of time; in milliseconds it is more than eleven days.
 */
const ENDLESS = 1e9;

/** Two players meet in a room and fight the waves together. One loses his line, and comes back to the other. */
export default async function teams(bench: Bench): Promise<void> {
  const [leader, fellow] = [await bench.client(SMALL, "veteran"), await bench.client(SMALL, BACHELOR)];
  for (const client of [leader, fellow]) {
    await client.open();
    await client.enterGame();
  }
  const playerOf = (account: string) => {
    const player = World.instance.online.find(({ role }) => role.account === account);
    if (!player) throw new Error(`${account} isn't in the game`);
    return player;
  };
  // Both must have entered the game by now, since the accounts are looked up among those online.
  const players = [playerOf("veteran"), playerOf(BACHELOR)] as const;
  // Else others of the server invite them, too.
  for (const { role } of players) role.parts.teamCompany = { invitedAt: clock.now() + ENDLESS };

  await leader.openWindow(MY_TEAM);
  await leader.tap("TeamMineItem.btnInvite");
  await leader.tap("TeamInviteItem#0.btn1");
  await fellow.seeText("邀请你组队");
  await fellow.openWindow(INVITATIONS);
  await fellow.tap("TeamCopyAskItem#0.canBtn");
  await until("both in one team", () => teamOf(players[0])?.members.includes(players[1]) ?? false);
  await leader.closeWindow(INVITE);
  await leader.tap("TeamMine.btnBattle");

  // Gives the room only while the player is in the wave copy and stands among its fighters, else
  // null. Having the right scene isn't enough.
  const roomOf = (player: (typeof players)[number]) => {
    const room = visitOf(player)?.room;
    return room?.sceneId === WAVE_COPY && room.fighters.has(player.id) ? room : null;
  };
  // The check for null is needed: while both are still outside, null equals null and the wait
  // would end at once.
  await until("both in the copy", () => roomOf(players[0]) !== null && roomOf(players[0]) === roomOf(players[1]));
  const room = roomOf(players[0]);
  // Called on each poll, this keeps both sides from falling, so the fight can't end before the
  // wait does.
  const last = (): void => {
    for (const beast of room?.beasts.values() ?? []) beast.life = ENDLESS;
    for (const fighter of room?.fighters.values() ?? []) fighter.life = fighter.maxLife;
  };
  await until("both fight", () => {
    last();
    return players.every((player) => (visitOf(player)?.fighter.dealt ?? 0) > 0);
  });

  const { session } = players[1];
  session?.drop();
  await until("the way back into the same copy", () => {
    last();
    // The old session may still be in place just after the drop, and null may follow it. Only a
    // third value means that he is back, and comparing rooms by identity rules out a fresh copy of
    // the same scene.
    return players[1].session !== session && players[1].session !== null && roomOf(players[1]) === room;
  });
  runOf(players[0])?.breakOff();
  for (const client of [leader, fellow]) await client.seeText("通关波数");
  const errors = [leader, fellow].flatMap((client) => client.errors);
  if (errors.length > 0) throw new Error(errors.join("\n"));
}
