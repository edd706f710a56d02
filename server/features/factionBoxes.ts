/*
 * Lets clan members dig up treasure boxes, help each other with them and collect what is inside. A
 * box goes from found to dug to helped to ready, and opening it takes it off the list. The
 * handlers reach boxes through boxesOf, which first brings a list up to date: it adds the finds of
 * a new day and finishes boxes whose time is over, paying the helper by mail. Timers therefore
 * just trigger that update early enough for the owner to hear of it; they hold no state of their
 * own. How often a player has helped today is counted apart from the boxes.
 */
import { ChatChannel } from "../../src/modules/chat/messages";
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import * as messages from "../../src/modules/faction/messages";
import { HELP_A_DAY, REFRESHING, SPEEDING_UP } from "../../src/modules/faction/rules";
import { COPPER } from "../../src/modules/player/currencies";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { personOf } from "../game/people";
import { dayPart, days } from "../game/periods";
import { NO_ROOM, NOTHING_LEFT, REFUSED, TOO_FEW, TOO_POOR } from "../game/refusals";
import { answer } from "../game/requests";
import { BACHELOR, veteran } from "../game/veteran";
import { looksOf } from "../scene/showRecord";
import { hasRoom, spend } from "./bag";
import { post } from "./chat";
import { clans, reward } from "./faction";
import { TOLD } from "./gains";
import { pick } from "./lottery";
import { sendMail } from "./mail";

const { BoxState } = messages;
type Items = readonly (readonly [itemId: number, count: number])[];

const CALL = 901801;
const FOUND_A_DAY = 4;
/** The first one of a day is dug for nothing. */
const DIGGING: Items = [[COPPER, 20_000]];
/**
 * How long a box takes from the moment somebody helps, ten minutes.
 */
const OPENS_MS = 600_000;
const MINUTE = 60_000;
/** Sample people come to help when nobody else does. */
const COMES_MS = 8000;

interface Box {
  /**
   * Unique among the boxes of one owner only, which is why a helper has to send the owner's id as
   * well.
   */
  readonly id: number;
  quality: number;
  state: messages.BoxState;
  hasAsked: boolean;
  isFree: boolean;
  /**
   * The id of whoever helped, and 0 until then.
   */
  helper: number;
  /** When it is open. */
  end: number;
}

/**
 * `day` is the beginning of the day for which boxes were last found. `next` isn't reset with it,
 * so boxes kept from earlier days never share an id with new ones.
 */
const kept = rolePart("clanBoxes", () => ({ day: 0, next: 1, boxes: [] as Box[] }));
const today = dayPart("clanBoxHelp", () => ({ helped: 0 }));

const isSample = ({ role }: Player): boolean => role.account === "";
const qualityRow = (quality: number) => DataCfg.getCfgById("faction_box", quality);
const find = (): number => pick(DataCfg.rows("faction_box"))?.quality ?? 1;

/** What lies in the ground is found anew each day; what was dug stays until it is opened. */
function boxesOf(person: Player): Box[] {
  const part = kept(person);
  const { begin } = days();
  // Runs once for each new day, at the first look at the list. An owner with two boxes found, one
  // dug and one ready keeps the last two and gets four more, so he has six.
  if (part.day !== begin) {
    part.day = begin;
    const count = isSample(person) ? 1 : FOUND_A_DAY;
    const found = Array.from({ length: count }, (_, i): Box => {
      // The box of a sample person starts out dug and asked for, so that clan members can help
      // with it at once.
      const state = isSample(person) ? BoxState.dug : BoxState.found;
      const fresh = { id: part.next++, quality: find(), state, hasAsked: isSample(person) };
      return { ...fresh, isFree: i === 0, helper: 0, end: 0 };
    });
    // Sample people open theirs by themselves, but not before those who have helped get their share.
    const stays = ({ state }: Box): boolean =>
      isSample(person) ? state === BoxState.helped : state !== BoxState.found;
    part.boxes = [...part.boxes.filter(stays), ...found];
  }
  // Comes after the new day's filter, which keeps helped boxes of everybody, so an overdue one
  // still pays its helper.
  for (const box of part.boxes) if (box.state === BoxState.helped && box.end <= clock.now()) finish(person, box);
  return part.boxes;
}

/** Who has helped gets the same as the owner, wherever he is. */
function finish(owner: Player, box: Box): void {
  // The change of state is what makes the mail go out once: later looks at the list find the box
  // ready and pass it by.
  box.state = BoxState.ready;
  const helper = personOf(box.helper);
  if (!helper || isSample(helper)) return;
  const text = `你协助${owner.role.name}开启的宝藏已经打开，这是你的那一份。`;
  sendMail(helper, "宝藏协助奖励", text, qualityRow(box.quality)?.rewards ?? []);
}

function rowOf(owner: Player, box: Box): messages.TreasureBox {
  const { id, quality, state, end, hasAsked, isFree, helper } = box;
  const { headIcon = 0, headShot = 0 } = looksOf(owner);
  // The client reads this row by position, so the order is part of the message.
  return [
    id,
    owner.id,
    quality,
    state,
    owner.role.name,
    owner.role.sex,
    Number(headIcon),
    Number(headShot),
    end,
    personOf(helper)?.role.name ?? "",
    hasAsked,
    isFree ? [] : DIGGING,
  ];
}

const tellCounters = (player: Player): void =>
  player.send(messages.boxCounters, [null, null, null, today(player).helped]);
const tellOwn = (player: Player): void =>
  player.send(messages.ownBoxes, [clans.of(player) ? boxesOf(player).map((box) => rowOf(player, box)) : []]);

/**
 * Looking through the other members' boxes also updates them, so this can finish boxes and send
 * mail as well as tell what needs help.
 */
function tellOthers(player: Player): void {
  const clan = clans.of(player);
  const others = clan ? clans.membersOf(clan).filter((member) => member !== player) : [];
  const rows = others.flatMap((owner) =>
    boxesOf(owner)
      .filter(({ state, hasAsked }) => state === BoxState.dug && hasAsked)
      .map((box) => rowOf(owner, box)),
  );
  player.send(messages.boxesToHelp, [rows]);
}

/** The clan's page asks: who has just joined knows of no boxes yet. */
answer(messages.askBoxCounters, (player) => {
  tellCounters(player);
  tellOwn(player);
  tellOthers(player);
});
answer(messages.askOwnBoxes, tellOwn);
answer(messages.askBoxesToHelp, tellOthers);
/** Its owner hears when a box is open. */
function awaitEnd(owner: Player, { end }: Box): void {
  // The delay is fixed when the timer is set. If the box is sped up later, a second timer is set
  // and the old one merely sends the list again. Whether the box is really done is decided in
  // boxesOf by its `end`.
  clock.after(Math.max(0, end - clock.now()), () => {
    boxesOf(owner);
    if (owner.session) tellOwn(owner);
  });
}

keepsTold((player) => {
  // Boxes that others have opened meanwhile pay those who have helped them.
  const clan = clans.of(player);
  for (const member of clan ? clans.membersOf(clan) : []) boxesOf(member);
  // The loop above has finished what was overdue, so the boxes still in the helped state are those
  // that need a timer.
  for (const box of clan ? boxesOf(player) : []) if (box.state === BoxState.helped) awaitEnd(player, box);
  tellCounters(player);
  tellOwn(player);
  tellOthers(player);
});

/** Does something with one of the player's own boxes, and tells how they are then. */
function withOwn(player: Player, id: number, state: messages.BoxState, act: (box: Box) => number): number {
  const box = clans.of(player) ? boxesOf(player).find((one) => one.id === id) : undefined;
  // A missing clan, an unknown id and a box in another state all end in REFUSED without calling
  // `act`. The callbacks return 0 only after they have made their change, so the list sent next
  // already shows it.
  const code = box?.state === state ? act(box) : REFUSED;
  if (code === 0) tellOwn(player);
  return code;
}

answer(messages.digBox, (player, [id]) => {
  const code = withOwn(player, id, BoxState.found, (box) => {
    // The order of the test matters: a free box never reaches spend.
    if (!box.isFree && !spend(player, DIGGING)) return TOO_POOR;
    box.state = BoxState.dug;
    return 0;
  });
  player.send(messages.boxDug, [code]);
});

answer(messages.askForHelp, (player, [id]) => {
  const code = withOwn(player, id, BoxState.dug, (box) => {
    // The box stays dug after the call, so this flag is what stops a second call and a second
    // timer.
    if (box.hasAsked) return REFUSED;
    box.hasAsked = true;
    post(player, ChatChannel.own, CALL, [], [player.id]);
    tellClan(player);
    clock.after(COMES_MS, () => sendSample(player, box));
    return 0;
  });
  player.send(messages.helpAsked, [code]);
});

function tellClan(player: Player): void {
  const clan = clans.of(player);
  for (const member of clan ? clans.membersOf(clan) : []) if (member.session && member !== player) tellOthers(member);
}

function sendSample(owner: Player, box: Box): void {
  const clan = clans.of(owner);
  // Looked up when the timer fires, not when help was asked for. An owner without a clan by then
  // gets no helper.
  const free = clan ? clans.membersOf(clan).filter(isSample) : [];
  // The id of the box chooses among the sample people: box 7 with three of them takes index 1. The
  // floor of 1 avoids a remainder by zero when there are none.
  const helper = free[box.id % Math.max(1, free.length)];
  // Somebody else may have helped in the meantime, and his help must not be overwritten.
  if (helper && box.state === BoxState.dug) help(owner, box, helper);
}

/**
 * Both real and sample helpers end up here. The callers check that the box is dug, since this
 * function doesn't.
 */
function help(owner: Player, box: Box, helper: Player): void {
  Object.assign(box, { state: BoxState.helped, helper: helper.id, end: clock.now() + OPENS_MS });
  if (owner.session) tellOwn(owner);
  tellClan(owner);
  awaitEnd(owner, box);
}

answer(messages.helpWithBox, (player, [ownerId, id]) => {
  const owner = personOf(ownerId);
  // Two players without a clan would compare as equal, hence the separate check for null.
  const isAlly = owner && owner !== player && clans.of(player) !== null && clans.of(owner) === clans.of(player);
  const box = isAlly ? boxesOf(owner).find((one) => one.id === id) : undefined;
  const most = BlendCfg.instance.getIntParam(HELP_A_DAY)?.[0] ?? 0;
  const isOpen = box?.state === BoxState.dug && box.hasAsked;
  // The state of the box is judged before the daily limit, so a box already helped with answers
  // REFUSED even to somebody who has no help left.
  const code = !isOpen ? REFUSED : today(player).helped >= most ? NOTHING_LEFT : 0;
  if (owner && box && code === 0) {
    today(player).helped++;
    help(owner, box, player);
  }
  player.send(messages.boxHelped, [code]);
  tellCounters(player);
  tellOthers(player);
});

answer(messages.openBox, (player, [id]) => {
  const box = boxesOf(player).find((one) => one.id === id);
  // Read before the box is removed, because the answer at the end lists the rewards too.
  const rewards = qualityRow(box?.quality ?? 0)?.rewards ?? [];
  const code = withOwn(player, id, BoxState.ready, () => {
    // Without room the box stays ready and can be opened later.
    if (!hasRoom(player, rewards)) return NO_ROOM;
    kept(player).boxes = kept(player).boxes.filter((one) => one.id !== id);
    reward(player, rewards, TOLD);
    return 0;
  });
  player.send(messages.boxOpened, [code, code === 0 ? rewards : []]);
});

answer(messages.speedUpBox, (player, [id, itemId]) => {
  const [card = 0, minutes = 0] = BlendCfg.instance.getIntParam(SPEEDING_UP) ?? [];
  const code = withOwn(player, id, BoxState.helped, (box) => {
    if (itemId !== card) return REFUSED;
    if (!spend(player, [[card, 1]])) return TOO_FEW;
    // The end may now lie in the past: 6 minutes left minus a card of 10 puts it 4 minutes back.
    // The tellOwn that follows in withOwn then finishes the box at once.
    box.end -= minutes * MINUTE;
    awaitEnd(player, box);
    return 0;
  });
  player.send(messages.boxSpedUp, [code]);
});

answer(messages.refreshBoxes, (player) => {
  const found = clans.of(player) ? boxesOf(player).filter(({ state }) => state === BoxState.found) : [];
  const [itemId = 0, count = 0] = BlendCfg.instance.getIntParam(REFRESHING) ?? [];
  // One payment covers all boxes still in the ground, however many there are. Boxes dug already
  // keep their quality.
  const code = found.length === 0 ? REFUSED : spend(player, [[itemId, count]]) ? 0 : TOO_POOR;
  if (code === 0) {
    for (const box of found) box.quality = find();
    tellOwn(player);
  }
  player.send(messages.boxesRefreshed, [code]);
});

/** One of his boxes in every state. */
veteran((player) => {
  if (player.role.account === BACHELOR) return;
  const helper = clans.of(player)?.members[0]?.id ?? 0;
  // Relies on the day's four finds coming in this order. The fallbacks to an empty object let the
  // changes fall away where a box is missing.
  const [found, dug, helped, ready] = boxesOf(player);
  Object.assign(found ?? {}, { quality: 3 });
  Object.assign(dug ?? {}, { quality: 2, state: BoxState.dug });
  Object.assign(helped ?? {}, { quality: 4, state: BoxState.helped, helper, end: clock.now() + OPENS_MS });
  Object.assign(ready ?? {}, { quality: 1, state: BoxState.ready, helper });
});
