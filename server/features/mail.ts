import { formatItemData } from "../../src/modules/common/items";
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { EmailCfg } from "../../src/modules/config/EmailCfg";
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
import { BOUND_INGOT, COPPER } from "../../src/modules/player/currencies";
import { summed } from "../../src/utils/summed";
import { clock } from "../game/clock";
import { type Player, rolePart } from "../game/Player";
import { NO_ROOM, REFUSED } from "../game/refusals";
import { answer, onEntry } from "../game/requests";
import { veteran } from "../game/veteran";
import { World } from "../game/World";
import { give, hasRoom, onWait } from "./bag";

const KEPT_DAYS = 901792;
const DAY = 86_400_000;
const BY_MAIL = 15;

const WELCOME = 1;
const FULL_BAG = 6;
const WELCOME_GIFTS = [
  [COPPER, 2000],
  [BOUND_INGOT, 20],
] as const;

const box = rolePart("mail", () => ({ next: 1, mails: [] as Mail[], isWelcomed: false }));
type Items = readonly (readonly [itemId: number, count: number])[];

/** What has not run out, the newest first. */
export function mailsOf(player: Player): readonly Mail[] {
  const part = box(player);
  const [days = 15] = BlendCfg.instance.getIntParam(KEPT_DAYS) ?? [];
  part.mails = part.mails.filter(([, , , , sentAt]) => sentAt + days * DAY > clock.now());
  return part.mails;
}

/** Writes to a player, whether he is there or not; `personOf` finds who is away. The text may hold markup of our own. */
export const sendMail = (player: Player, title: string, text: string, items: Items = []): void =>
  deliver(player, title, text, items, 0, []);

/** As `sendMail`, with a letter of the table; the parameters stand in its places and are no markup. */
export function sendLetter(player: Player, letter: number, params: Mail[10], items: Items = []): void {
  const title = EmailCfg.instance.getCfg(letter)?.title ?? "";
  deliver(player, title, "", items, letter, params);
}

function deliver(player: Player, title: string, text: string, items: Items, letter: number, params: Mail[10]): void {
  const part = box(player);
  const uuid = `${player.id}-${part.next++}`;
  const mail: Mail = [uuid, title, text, 0, clock.now(), UNREAD, formatItemData(summed(items)), 0, 0, letter, params];
  part.mails = [mail, ...mailsOf(player)];
  if (player.session) player.send(newMail, [mail]);
  World.instance.store.changed();
}

/** The first letter waits for every role. */
onEntry((player) => {
  if (box(player).isWelcomed) return;
  box(player).isWelcomed = true;
  sendLetter(player, WELCOME, [player.role.name], WELCOME_GIFTS);
});

/** He looks for what found no room. One letter says where it is, as long as he hasn't read it. */
onWait.push((player) => {
  const isTold = mailsOf(player).some((mail) => mail[9] === FULL_BAG && mail[5] === UNREAD);
  if (!isTold) sendLetter(player, FULL_BAG, []);
});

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
    player.send(mailTaken, [gifts.length === 0 ? REFUSED : NO_ROOM]);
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

/** Letters of all kinds: read, full, emptied, from days ago. */
veteran((player) => {
  const texts = DataCfg.rows("email").filter(({ id }) => ![WELCOME, FULL_BAG].includes(id));
  for (let day = 9; day >= 0; day--) {
    const letter = texts[day % texts.length];
    if (!letter) return;
    sendLetter(
      player,
      letter.id,
      [day + 1, "战力"],
      day % 3 === 2
        ? []
        : [
            [COPPER, 1000 * (day + 1)],
            [BOUND_INGOT, 10],
          ],
    );
  }
  const part = box(player);
  part.mails = part.mails.map(
    (mail, day): Mail =>
      mail.with(4, clock.now() - day * 1.2 * DAY).with(5, day < 4 ? UNREAD : day < 6 ? READ : TAKEN) as never,
  );
});
