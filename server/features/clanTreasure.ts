/*
 * Lets clan members beat a guard with tickets, dig out the box it leaves, and open that box for
 * its award. A box waits with start 0, gets its start and end when digging begins, and leaves the
 * list when it is opened after its end. Requests name a box by its slot, its position in the
 * owner's list. Clan fellows can bring the end forward once the owner has asked for help, which
 * earns them contribution and tells both sides. Opened boxes also add to a weekly score for the
 * ranking.
 */
import { DataCfg } from "../../src/modules/config/DataCfg";
import { blowsFor, MOST_BOXES, SNATCH_RANK, SNATCH_TICKET } from "../../src/modules/jiumen_zhenyao/demons";
import * as messages from "../../src/modules/jiumen_zhenyao/messages";
import { CLAN_CONTRIBUTION } from "../../src/modules/player/currencies";
import { clock } from "../game/clock";
import { type Player, rolePart } from "../game/Player";
import { eachPerson, people } from "../game/people";
import { dayPart, weekPart, weeks } from "../game/periods";
import { NO_ROOM, NOTHING_LEFT, REFUSED, TOO_FEW } from "../game/refusals";
import { answer } from "../game/requests";
import { BACHELOR, veteran } from "../game/veteran";
import { countOf, give, hasRoom, spend } from "./bag";
import { ripenTickets } from "./clanTickets";
import { clans, reward } from "./faction";
import { TOLD } from "./gains";
import { paysPlaces } from "./paysPlaces";
import { rankings } from "./rankedBy";

const BOXES_FULL = 50244;
/** Each helper shortens the digging by a tenth. */
const SHORTER = 0.1;
const [HELP_BRINGS, HELPS_A_DAY, KEPT_LOG] = [5, 20, 30];
/** Sample people come to help when nobody else does, and ask for help themselves. */
const [COMES_MS, ASKING] = [20_000, 4];
const SCORE = 10;

/**
 * The id names a row of ninedoor_box, so two boxes of one player can share it. While start is 0
 * nobody has dug yet. Help moves end forward, and helpers holds player ids, each once at most.
 */
interface Box {
  readonly id: number;
  start: number;
  end: number;
  isAsked: boolean;
  helpers: number[];
}
const kept = rolePart("clanTreasure", () => ({
  guard: 1,
  /** Below 0 it hasn't been met yet. */
  life: -1,
  boxes: [] as Box[],
  log: [] as messages.HelpLog[],
}));
const today = dayPart("clanTreasureHelp", () => ({ helped: 0 }));
const thisWeek = weekPart("clanTreasureRank", () => ({ score: 0 }));

rankings.set(SNATCH_RANK, (player) => thisWeek(player).score);
paysPlaces({ rankType: SNATCH_RANK, period: weeks() });

const rowOf = (id: number) => DataCfg.getCfgById("ninedoor_box", id);

function tell(player: Player): void {
  // Helpers change boxes of owners who may be offline; those need no message.
  if (!player.session) return;
  const own = kept(player);
  if (own.life < 0) own.life = rowOf(own.guard)?.life ?? 0;
  const boxes = own.boxes.map(({ id, start, end, isAsked, helpers }): messages.Box => {
    return [start, end, id, helpers.length, isAsked ? 1 : 0];
  });
  // Ripening comes before the message, so the time sent for the next ticket takes the tickets just
  // given into account.
  const next = ripenTickets(player);
  player.send(messages.treasure, [own.life, own.guard, boxes, next]);
  player.send(messages.ticketTime, [next]);
}
answer(messages.askTreasure, tell);

/** As many blows as it takes, or as there are tickets. */
answer(messages.attackGuard, (player) => {
  const own = kept(player);
  const row = rowOf(own.guard);
  const damage = row?.damages[0]?.[0]?.[0] ?? 1;
  // The guard may be attacked before the list was ever asked for, so its life is filled in here as
  // well.
  if (row && own.life < 0) own.life = row.life;
  const blows = Math.min(countOf(player, SNATCH_TICKET), blowsFor(own.life, damage));
  const isFull = own.boxes.length >= MOST_BOXES;
  // A full store is reported before missing tickets, and no tickets are spent on either.
  const code = !row || !clans.of(player) ? REFUSED : isFull ? BOXES_FULL : blows <= 0 ? TOO_FEW : 0;
  if (code !== 0 || !spend(player, [[SNATCH_TICKET, blows]])) {
    player.send(messages.guardAttacked, [code || TOO_FEW, own.life, 0]);
    return;
  }
  // What is left of the guard's life stays for the next attack: of 300, two blows of 100 leave
  // 100.
  own.life = Math.max(0, own.life - blows * damage);
  if (own.life > 0) {
    player.send(messages.guardAttacked, [0, own.life, 0]);
    return;
  }
  const rows = DataCfg.rows("ninedoor_box");
  // The box takes the id of the fallen guard, so it must be added before the next guard is drawn.
  own.boxes.push({ id: own.guard, start: 0, end: 0, isAsked: false, helpers: [] });
  own.guard = rows[Math.floor(Math.random() * rows.length)]?.id ?? own.guard;
  own.life = rowOf(own.guard)?.life ?? 0;
  // The last number is the new guard, and it is 0 in the other answers, where none has fallen.
  player.send(messages.guardAttacked, [0, own.life, own.guard]);
});

answer(messages.digBox, (player, [slot]) => {
  const box = kept(player).boxes[slot];
  // An empty slot gives undefined and is refused like a box already begun, so digging can't be
  // restarted.
  const isNew = box?.start === 0;
  if (box && isNew) {
    box.start = clock.now();
    box.end = box.start + (rowOf(box.id)?.digMs ?? 0);
  }
  player.send(messages.boxDug, [isNew ? 0 : REFUSED, slot]);
});

answer(messages.openBox, (player, [slot]) => {
  const own = kept(player);
  const box = own.boxes[slot];
  const row = box && rowOf(box.id);
  const isReady = box && row && box.start > 0 && box.end <= clock.now();
  // Without room in the bag the box stays in its slot and can be opened later.
  const code = !isReady ? REFUSED : hasRoom(player, row.openAward) ? 0 : NO_ROOM;
  if (code === 0 && row) {
    // Later boxes move down by one: after slot 0 is opened, the box from slot 1 answers to slot 0.
    own.boxes.splice(slot, 1);
    // A box of quality 3 brings 30 points.
    thisWeek(player).score += SCORE * row.quality;
    give(player, row.openAward, TOLD);
  }
  player.send(messages.boxOpened, [code, slot]);
});

// ---- help

const canBeHelped = ({ id, end, isAsked, helpers }: Box, helper: Player): boolean =>
  isAsked && end > clock.now() && helpers.length < (rowOf(id)?.assistLimit ?? 0) && !helpers.includes(helper.id);

function note(person: Player, line: messages.HelpLog): void {
  const own = kept(person);
  // The newest line comes first, and the 31st drops off the end.
  own.log = [line, ...own.log].slice(0, KEPT_LOG);
}

/**
 * Checks nothing itself: callers must have asked canBeHelped, or the same helper could count
 * twice. The daily count and the contribution are also left to the caller, so sample helpers have
 * neither.
 */
function help(helper: Player, owner: Player, box: Box): void {
  box.helpers.push(helper.id);
  // The tenth is of the whole digging time, not of what remains: with an hour to dig, each helper
  // saves six minutes.
  box.end -= SHORTER * (rowOf(box.id)?.digMs ?? 0);
  const line = [owner.role.name, helper.role.name, box.id] as const;
  for (const person of [owner, helper]) note(person, line);
  tell(owner);
  if (owner.session) tellHelps(owner);
}

answer(messages.askHelp, (player, [slot]) => {
  const box = kept(player).boxes[slot];
  // An end of 0 fails this too, so a box must be in digging before help can be asked for, and only
  // once.
  const canAsk = box && !box.isAsked && box.end > clock.now();
  if (canAsk) {
    box.isAsked = true;
    // Three sample people come after 20, 40 and 60 seconds.
    for (const [i, person] of people(player.role.serverId).slice(3, 6).entries()) {
      clock.after(COMES_MS * (i + 1), () => {
        // Asked again on arrival, as by then the box may be finished, opened or out of places for
        // helpers.
        if (canBeHelped(box, person)) help(person, player, box);
      });
    }
  }
  player.send(messages.helpAsked, [canAsk ? 0 : REFUSED, slot]);
});

/** A few sample people always dig. */
function boxesOf(person: Player): Box[] {
  const own = kept(person);
  if (person.role.account !== "") return own.boxes;
  const now = clock.now();
  const [box] = own.boxes;
  // A finished box is replaced on the next look, with an empty list of helpers, so the same player
  // can help this person again.
  if (!box || box.end <= now) {
    const rows = DataCfg.rows("ninedoor_box");
    // The id decides the row, so a person digs the same kind each time: id 7 with 4 rows takes the
    // row at index 3.
    const { id = 1, digMs = 0 } = rows[person.id % rows.length] ?? {};
    own.boxes = [{ id, start: now, end: now + digMs, isAsked: true, helpers: [] }];
  }
  return own.boxes;
}

/** All boxes that the player can help with. */
function asked(player: Player): (readonly [owner: Player, slot: number, box: Box])[] {
  const clan = clans.of(player);
  // Also keeps the number of helps left above 0 wherever this gives any boxes, which the help
  // request relies on for its slice.
  if (!clan || today(player).helped >= HELPS_A_DAY) return [];
  const isPlayer = ({ role }: Player): boolean => role.account !== "";
  const members = clans.membersOf(clan).filter((member) => member !== player);
  // Fellow players come first, and at most four sample people follow them.
  const all = [...members.filter(isPlayer), ...members.filter((member) => !isPlayer(member)).slice(0, ASKING)];
  // Slots are numbered before the filter, so they still match the positions in the owner's own
  // list.
  return all
    .flatMap((owner) => boxesOf(owner).map((box, slot) => [owner, slot, box] as const))
    .filter(([, , box]) => canBeHelped(box, player));
}

function tellHelps(player: Player): void {
  const boxes = asked(player).map(([owner, slot, { id, helpers, end }]): messages.AskedBox => {
    return [owner.id, slot, owner.role.name, id, helpers.length, end];
  });
  player.send(messages.helps, [0, kept(player).log, boxes]);
}
answer(messages.askHelps, tellHelps);

answer(messages.help, (player, [ownerId, slot]) => {
  // An owner id of 0 asks for every box at once; otherwise both owner and slot must match.
  const all = asked(player).filter(([owner, place]) => ownerId === 0 || (owner.id === ownerId && place === slot));
  const own = today(player);
  // With 18 helps used today and 5 boxes asked for, only the first 2 are helped.
  const helped = all.slice(0, HELPS_A_DAY - own.helped);
  for (const [owner, , box] of helped) help(player, owner, box);
  own.helped += helped.length;
  if (helped.length > 0) reward(player, [[CLAN_CONTRIBUTION, HELP_BRINGS * helped.length]], TOLD);
  player.send(messages.helped, [helped.length > 0 ? 0 : own.helped >= HELPS_A_DAY ? NOTHING_LEFT : REFUSED]);
  tellHelps(player);
});

eachPerson((person, place) => {
  // Place 0 scores 600, place 29 scores 20, and from place 30 on the floor of 10 applies.
  thisWeek(person).score = Math.max(10, 600 - 20 * place);
});

/** A box that lies there, one that is dug, one with helpers, and one that is ready. */
veteran((player) => {
  if (player.role.account === BACHELOR) return;
  const now = clock.now();
  const [helper] = people(player.role.serverId);
  const own = kept(player);
  const box = (id: number, start: number, end: number, isAsked: boolean, helpers: number[]): Box => {
    return { id, start, end, isAsked, helpers };
  };
  // The second box has been dug for a minute and has 50 left, the third has 100 left, and the last
  // was done a second ago. Without sample people the third has no helper and the log isn't
  // touched.
  own.boxes = [
    box(1, 0, 0, false, []),
    box(2, now - 60_000, now + 3_000_000, false, []),
    box(3, now - 60_000, now + 6_000_000, true, helper ? [helper.id] : []),
    box(1, now - 3_600_000, now - 1000, false, []),
  ];
  if (helper) {
    own.log = [
      [player.role.name, helper.role.name, 3],
      [helper.role.name, player.role.name, 2],
    ];
  }
  thisWeek(player).score = 260;
});
