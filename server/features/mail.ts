import { BlendCfg } from "../../src/modules/config/BlendCfg";
import {
  askMails,
  deleteMails,
  deletionAnswered,
  fetchMail,
  type Mail,
  mailBox,
  mailStates,
  mails,
  mailsDeleted,
  mailTaken,
  newMail,
  READ,
  readMail,
  TAKEN,
  takeAll,
  takeMail,
  UNREAD,
} from "../../src/modules/email/messages";
import { type Player, rolePart } from "../game/Player";
import { answer } from "../game/requests";
import { World } from "../game/World";
import { give, hasRoom } from "./bag";

const KEPT_DAYS = 901792;
const DAY = 86_400_000;
const BY_MAIL = 15;
const NO_ROOM = 12002;
const NOTHING_THERE = 10001;

const box = rolePart("mail", () => ({ next: 1, mails: [] as Mail[] }));

/** What has not run out, the newest first. */
function mailsOf(player: Player): readonly Mail[] {
  const part = box(player);
  const [days = 15] = BlendCfg.instance.getIntParam(KEPT_DAYS) ?? [];
  part.mails = part.mails.filter(([, , , , sentAt]) => sentAt + days * DAY > Date.now());
  return part.mails;
}

/** Writes to a player, whether he is there or not; `personOf` finds who is away. The text may hold markup of our own. */
export function sendMail(
  player: Player,
  title: string,
  text: string,
  items: readonly (readonly [itemId: number, count: number])[] = [],
): void {
  const part = box(player);
  const records = items.map(([id, count]) => [id, count, 0, null] as const);
  const mail: Mail = [`${player.id}-${part.next++}`, title, text, 0, Date.now(), UNREAD, records, 0, 0, 0, []];
  part.mails = [mail, ...mailsOf(player)];
  if (player.session) player.send(newMail, [mail]);
  World.instance.store.changed();
}

function setState(player: Player, changed: readonly Mail[], state: number): void {
  const part = box(player);
  part.mails = part.mails.map((mail): Mail => {
    const [uuid, title, text, unused3, sentAt, , items, ...rest] = mail;
    return changed.includes(mail) ? [uuid, title, text, unused3, sentAt, state, items, ...rest] : mail;
  });
}

const find = (player: Player, uuid: string): Mail[] => mailsOf(player).filter((mail) => mail[0] === uuid);

const hasGifts = ([, , , , , state, items]: Mail): boolean => items.length > 0 && state !== TAKEN;

answer(askMails, (player) => player.send(mailBox, [mailsOf(player).map(([uuid]) => uuid)]));
answer(fetchMail, (player, [uuid]) => player.send(mails, [find(player, uuid)]));
answer(readMail, (player, [uuid]) => {
  const unread = find(player, uuid).filter(([, , , , , state]) => state === UNREAD);
  setState(player, unread, READ);
});
answer(takeMail, (player, [uuid]) => take(player, find(player, uuid)));
answer(takeAll, (player) => take(player, mailsOf(player)));

/** All that lies in these mails, or nothing when the bags can't hold it. */
function take(player: Player, from: readonly Mail[]): void {
  const full = from.filter(hasGifts);
  const gifts = full.flatMap(([, , , , , , items]) => items.map(([id, count]) => [id, count] as const));
  if (gifts.length === 0 || !hasRoom(player, gifts)) {
    player.send(mailTaken, [gifts.length === 0 ? NOTHING_THERE : NO_ROOM]);
    return;
  }
  setState(player, full, TAKEN);
  give(player, gifts, BY_MAIL);
  player.send(mailStates, [full.map(([uuid]) => [uuid, TAKEN] as const)]);
  player.send(mailTaken, [0]);
}

/** Only what has been read and holds nothing more. */
answer(deleteMails, (player) => {
  const done = mailsOf(player).filter((mail) => mail[5] !== UNREAD && !hasGifts(mail));
  const part = box(player);
  part.mails = part.mails.filter((mail) => !done.includes(mail));
  player.send(mailsDeleted, [done.map(([uuid]) => uuid)]);
  player.send(deletionAnswered, [0]);
});
