/*
 * Follows two letters through the server: one with copper, sent while the player is away, and an
 * empty one, sent while he is there. A small fake session collects what is told, and requests go
 * in through `dispatch`.
 */
import { expect, it } from "vitest";
import {
  askMails,
  deleteMails,
  mailBox,
  mailsDeleted,
  mailTaken,
  newMail,
  readMail,
  takeAll,
  takeMail,
} from "../../src/modules/email/messages";
import { COPPER } from "../../src/modules/player/currencies";
import type { Body } from "../../src/net/codec";
import { useTables } from "../../tools/tables/useTables";
import { dispatch } from "../game/requests";
import type { Session } from "../game/Session";
import { World } from "../game/World";
import { sendMail } from "./mail";
import { growth } from "./player";

it("keeps what was sent to an absent player; what lies in it comes once, and only then it can be deleted", async () => {
  await useTables({ blend: [{ id: 901792, numbers: [15] }] });
  const { store } = World.open(null);
  const player = World.instance.take(store.create({ account: "a", serverId: 3, name: "霁月", sex: 1 }));
  const told: (readonly [id: number, body: Body])[] = [];
  // The last message of an id counts, since some come more than once.
  const heard = (id: number): Body | undefined => told.findLast(([known]) => known === id)?.[1];
  const session = { player, send: (id: number, body: Body) => void told.push([id, body]) } as unknown as Session;
  // No session is set yet, so the letter only goes into the box.
  sendMail(player, "排行奖励", "恭喜", [
    [COPPER, 200],
    [COPPER, 300],
  ]);
  player.session = session;
  sendMail(player, "公告", "欢迎");
  const [gift, note] = [`${player.id}-1`, `${player.id}-2`];
  expect(heard(newMail)).toEqual([expect.arrayContaining([note, "公告"])]);
  dispatch(session, askMails, null);
  expect(heard(mailBox)).toEqual([[note, gift]]);

  const copper = growth(player).copper;
  for (const uuid of [gift, note]) dispatch(session, readMail, [uuid]);
  // The gift has been read too but still holds copper, so only the note goes.
  dispatch(session, deleteMails, null);
  expect(heard(mailsDeleted)).toEqual([[note]]);
  // The second try finds nothing left to take and is refused.
  for (const code of [0, 10001]) {
    dispatch(session, takeMail, [gift]);
    expect(heard(mailTaken)).toEqual([code]);
  }
  // Adds nothing either: the total stays at 200 + 300.
  dispatch(session, takeAll, null);
  expect(growth(player).copper).toBe(copper + 500);
  dispatch(session, deleteMails, null);
  expect(heard(mailsDeleted)).toEqual([[gift]]);
});
