/*
 * Handles proposals, weddings, divorces and the tasks that a couple does together. Each real
 * player keeps a marriage part with the id of his partner, and a couple counts while both halves
 * name each other, which partnerOf checks; partnerIdOf tells merely whom one half names. Sample
 * people keep no partner of their own, so theirs is searched for among the stored roles. Changes
 * of a couple's state lead to tellMarriage, which sends the whole data again, and requests about
 * children and rings are passed to their modules and answered here with the returned code.
 */
import { ChatChannel } from "../../src/modules/chat/messages";
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { MarriageAllTaskCfg, MarriageTaskCfg } from "../../src/modules/config/marriageTables";
import { buyMarriageGift, marriageGiftBought } from "../../src/modules/invitation/messages";
import { PROPOSAL_TOKEN } from "../../src/modules/marriage/items";
import * as messages from "../../src/modules/marriage/messages";
import { showRow } from "../game/card";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { people, personOf } from "../game/people";
import { NO_ROOM, REFUSED, SOLD_OUT, TOO_FEW, TOO_POOR } from "../game/refusals";
import { answer, onEntry } from "../game/requests";
import { BACHELOR, veteran } from "../game/veteran";
import { World } from "../game/World";
import { looks } from "../scene/showRecord";
import { fightAttributes, onAttributes } from "./attributes";
import { give, hasRoom, spend } from "./bag";
import { circles } from "./chat";
import { childrenOf, childStar, raiseChild, sendToWar, warSlotsOf } from "./children";
import { DayTasks } from "./dayTasks";
import { doneSince, onDeed } from "./deeds";
import { isFunctionOpen } from "./functions";
import { TOLD } from "./gains";
import { shownDragon } from "./gauntlet";
import { earned } from "./loginRewards";
import { onPayment } from "./recharge";
import { BLESSING, bless, raiseLook, refineLook, ringOf, ringSkinsOf, showLook, shownLook } from "./rings";
import { tellLooks } from "./scene";

const { Answer, TaskState } = messages;
const MARRIAGE = 400;
const Refusal = {
  ownPartner: 17101,
  otherPartner: 17102,
  asked: 17103,
  outdated: 17104,
  notOpen: 17105,
  single: 17106,
} as const;

const TAGS = 90024;
const TAGS_EACH = 3;
/** Sample people think about a proposal for a moment, and say yes. */
const THINKS_MS = 5000;
const SETTLES_MS = 2000;
const GIFTS = 902482;

/** What is kept of each of the two. Both name each other; after a loss of data neither counts as married. */
const marriage = rolePart("marriage", () => ({
  partner: 0,
  /** Who has proposed and waits for an answer. */
  suitors: [] as number[],
  /** Sample people who have been asked. */
  asked: [] as number[],
  /** How who looks for a partner describes himself; nothing while he doesn't. */
  tags: [] as number[],
  /** What the player had done before his first wedding, by deeds; null before it. */
  before: null as Record<string, number> | null,
  /** Tasks of a lifetime whose rewards are taken. */
  claimed: [] as number[],
  /** Packs for lovers that are bought. */
  gifts: [] as number[],
}));

const isSample = (person: Player): boolean => person.role.account === "";

/** Sample people forget everything at the end of a run: their partners know better. */
function partnerIdOf(person: Player): number {
  if (!isSample(person)) return marriage(person).partner;
  // The partner's own record is the one source for a sample person, so marry and divorce needn't
  // write the sample's half. 0 means that no stored role names this person.
  return World.instance.store.roles.find((role) => marriage({ role }).partner === person.id)?.id ?? 0;
}

/** The other half of a couple, whether it is there or not. */
export function partnerOf(player: Player): Player | null {
  // If A names B while B names somebody else or nobody, this gives null, although partnerIdOf(A)
  // is still above 0.
  const partner = personOf(partnerIdOf(player));
  return partner && partnerIdOf(partner) === player.id ? partner : null;
}

// ---- tasks

const dayTasks = new DayTasks("marriageTasks", () =>
  MarriageTaskCfg.instance.getCfgs().map((row) => ({
    id: row.taskID,
    need: row.condition[0] ?? 1,
    deed: row.deed,
    award: row.award,
  })),
);

/**
 * Counts from the baseline noted at the first wedding: a baseline of 5000 with 7500 done gives
 * 2500. A deed without a baseline takes the present total as its baseline and so counts as 0.
 */
const doneTogether = (person: Player, name: string): number =>
  doneSince(person, name, marriage(person).before?.[name] ?? doneSince(person, name));

const lifetimeRows = () => {
  const cfg = MarriageAllTaskCfg.instance;
  return cfg.getGroupKeyArr().flatMap((group) => cfg.getTasksByGroup(group));
};

/** Sample people keep pace with their partners. */
function lifetimeTasks(player: Player): messages.LifetimeTask[] {
  const partner = partnerOf(player);
  const { claimed, before } = marriage(player);
  // The baseline outlives a divorce, so the tasks are still listed for somebody who is single
  // again. His other half then counts as 0, and a task with a need above 0 can't become claimable.
  if (!before) return [];
  // Each half is cut to the need before it is compared, so one can't make up for the other: with a
  // need of 2000, 5000 and 1 become 2000 and 1, and the task keeps running.
  return lifetimeRows().map(({ taskID, deed, condition: [need = 1] }) => {
    const own = Math.min(need, doneTogether(player, deed));
    const other = !partner ? 0 : isSample(partner) ? own : Math.min(need, doneTogether(partner, deed));
    const isDone = own >= need && other >= need;
    const state = claimed.includes(taskID) ? TaskState.claimed : isDone ? TaskState.claimable : TaskState.running;
    return [taskID, state, own, other];
  });
}

// ---- what is told

/** The feature that leads couples through their trials tells how far they are. */
export const trials = { of: (_player: Player): readonly messages.Trial[] => [] };

const DRAGON = 11;
/**
 * The row is copied before entry 11 is replaced, so the array that showRow returned stays as it
 * was.
 */
const rowOf = (person: Player): messages.ShowRow =>
  Object.assign([...showRow(person)], { [DRAGON]: shownDragon(person) }) as unknown as messages.ShowRow;
const powerOf = (person: Player): number => fightAttributes(person).convertFight();

function dataOf(player: Player): messages.CoupleData {
  const partner = partnerOf(player);
  // The places in this list are the format of the message and must not move: suitors are read at
  // index 8, for example, and lifetime tasks at 13. The three nulls hold their places.
  return [
    partner ? powerOf(player) + powerOf(partner) : 0,
    partner && rowOf(partner),
    warSlotsOf(player),
    childrenOf(player),
    ringOf(player),
    ringSkinsOf(player),
    dayTasks.records(player),
    trials.of(player),
    marriage(player).suitors.flatMap((id) => {
      // A suitor who can't be found is left out of the message, while his id stays in the list.
      const suitor = personOf(id);
      return suitor ? [rowOf(suitor)] : [];
    }),
    DataCfg.rows("qingyuan_gift").map(({ id }) => [id, marriage(player).gifts.includes(id) ? 1 : 0] as const),
    null,
    null,
    null,
    lifetimeTasks(player),
  ];
}

/** To be called when something of it has changed, and only then: many views listen. */
export function tellMarriage(player: Player): void {
  // The data is built for connected players only; one who is away can ask for it later.
  if (player.session) player.send(messages.marriageData, dataOf(player));
}

answer(messages.askMarriage, tellMarriage);

answer(buyMarriageGift, (player, [id]) => {
  const row = DataCfg.getCfgById("qingyuan_gift", id);
  const { gifts } = marriage(player);
  // Spending is the last condition, so a refusal for a closed function, a pack already bought or a
  // full bag costs nothing.
  const sell = (): number => {
    if (!row || !isFunctionOpen(player, GIFTS)) return REFUSED;
    if (gifts.includes(id)) return SOLD_OUT;
    if (!hasRoom(player, row.award)) return NO_ROOM;
    if (!spend(player, row.cost)) return TOO_FEW;
    gifts.push(id);
    give(player, row.award, TOLD);
    return 0;
  };
  const code = sell();
  if (code === 0) tellMarriage(player);
  player.send(marriageGiftBought, [code]);
});
keepsTold(tellMarriage);

/** Power, rebirth and payments change what a couple has, and often several of them at once. */
const growing = new Set<Player>();
/**
 * The first change starts a wait of two seconds, and further ones are dropped until it ends. The
 * data is built at that end, so it holds them all. The partner is looked up then too, so a divorce
 * during the wait is taken into account.
 */
function grown(player: Player): void {
  if (marriage(player).partner === 0 || growing.has(player)) return;
  growing.add(player);
  clock.after(SETTLES_MS, () => {
    growing.delete(player);
    const partner = partnerOf(player);
    tellMarriage(player);
    if (partner) tellMarriage(partner);
  });
}
onAttributes.push(grown);
onPayment.push(grown);

/** Every tenth of a task is news, not every blow. */
const TENTHS = 10;
/**
 * Holds what the player was last told after a deed, for comparison with the next one. The weak
 * keys let an entry go together with its player object.
 */
const told = new WeakMap<Player, { readonly days: string; readonly life: string }>();
onDeed.push((player, name) => {
  // Blessings are told with the ring.
  if (!player.session || marriage(player).partner === 0 || name === BLESSING) return;
  // A deed that no task asks for ends here, before the records are worked out.
  const isAsked = [...MarriageTaskCfg.instance.getCfgs(), ...lifetimeRows()].some(({ deed }) => deed === name);
  if (!isAsked) return;
  // With a need of 2000, a progress of 199 gives 0 and 200 gives 1, so the kills between 200 and
  // 399 cause no new message.
  const tenthOf = ([id, , progress]: messages.DailyTask): number =>
    Math.floor((progress / (MarriageTaskCfg.instance.getCfgById(id)?.condition[0] ?? 1)) * TENTHS);
  const days = dayTasks.records(player).map(tenthOf).join();
  // Lifetime tasks are compared by state alone, not by their counts.
  const life = lifetimeTasks(player)
    .map(([, state]) => state)
    .join();
  // Without an earlier entry the player himself is told, but his partner isn't, because nothing
  // shows that a state has just changed.
  const before = told.get(player);
  told.set(player, { days, life });
  if (before?.days !== days || before.life !== life) tellMarriage(player);
  // What both had to do is done for both.
  const partner = before && before.life !== life ? partnerOf(player) : null;
  if (partner) tellMarriage(partner);
});

// ---- finding each other

looks.push((player) => {
  const partner = partnerIdOf(player) > 0 ? partnerOf(player) : null;
  return partner ? { coupleName: partner.role.name } : {};
});
// Both halves must arrive at the same key, whoever asks. Sorted by number, players 12 and 7 both
// get 7,12.
circles.set(ChatChannel.marriage, (player) => {
  const partner = partnerOf(player);
  return partner ? [player.id, partner.id].sort((a, b) => a - b).join() : "";
});
earned.set(MARRIAGE, (player) => partnerOf(player) !== null);

/** Sample people describe themselves by their ids; not all of them look for somebody. */
const sampleTags = ({ id }: Player): number[] => {
  const count = BlendCfg.instance.getStringParam(TAGS)?.length ?? 0;
  if (id % 3 === 0 || count < TAGS_EACH) return [];
  const first = id % count;
  // With 20 tags and id 7, the places are 7, 13 and 15, and the tags 8, 14 and 16, as tags count
  // from 1. The steps of 3 to 6 and of 8 keep the three apart while there are more than eight
  // tags.
  return [first, (first + 3 + (id % 4)) % count, (first + 8) % count].map((place) => place + 1).sort((a, b) => a - b);
};

function poolOf(player: Player): messages.PoolEntry[] {
  const { serverId } = player.role;
  // The roles are filtered as they are stored, so just those who have published something are
  // taken into the world.
  const published = World.instance.store.roles.filter(
    (role) => role.serverId === serverId && marriage({ role }).tags.length > 0,
  );
  const persons = [...published.map((role) => World.instance.take(role)), ...people(serverId)];
  return persons.flatMap((person): messages.PoolEntry[] => {
    const tags = isSample(person) ? sampleTags(person) : marriage(person).tags;
    // Somebody who names a partner isn't shown, even if that partner doesn't name him back.
    return tags.length > 0 && partnerIdOf(person) === 0 ? [[null, rowOf(person), tags]] : [];
  });
}

answer(messages.askPool, (player) => player.send(messages.pool, [poolOf(player)]));

answer(messages.publishSelf, (player, [tags]) => {
  const known = BlendCfg.instance.getStringParam(TAGS)?.length ?? 0;
  const isFair = new Set(tags).size === TAGS_EACH && tags.every((tag) => tag >= 1 && tag <= known);
  const isSingle = marriage(player).partner === 0;
  const code = !isFair || !isFunctionOpen(player, MARRIAGE) ? REFUSED : isSingle ? 0 : Refusal.ownPartner;
  if (code === 0) marriage(player).tags = [...tags];
  player.send(messages.selfPublished, [code]);
});

answer(messages.propose, (player, [id, isForced]) => player.send(messages.proposed, [propose(player, id, isForced)]));

function propose(player: Player, id: number, isForced: boolean): number {
  const other = personOf(id);
  if (!other || id === player.id || !isFunctionOpen(player, MARRIAGE)) return REFUSED;
  // These checks hold for a forced proposal as well and come before the token is spent, so it
  // isn't lost on somebody who is already taken.
  if (partnerIdOf(player) > 0) return Refusal.ownPartner;
  if (partnerIdOf(other) > 0) return Refusal.otherPartner;
  if (!isSample(other) && !isFunctionOpen(other, MARRIAGE)) return Refusal.notOpen;
  if (isForced) {
    if (!spend(player, [[PROPOSAL_TOKEN, 1]])) return TOO_POOR;
    marry(player, other);
    return 0;
  }
  // The proposal is kept where it lasts: with the suitor if a sample person is asked, otherwise
  // with the person asked. Hence the id in the list is the sample's in one case and the suitor's
  // in the other.
  const [list, who] = isSample(other) ? [marriage(player).asked, id] : [marriage(other).suitors, player.id];
  if (list.includes(who)) return Refusal.asked;
  list.push(who);
  if (isSample(other)) consider(player, other);
  else tellMarriage(other);
  return 0;
}

function consider(player: Player, sample: Player): void {
  clock.after(THINKS_MS, () => {
    const { asked } = marriage(player);
    // Everything is checked again after the wait. A wedding empties the list in the meantime, and
    // entering twice can start two waits for one proposal: the first to end removes the id, and
    // the second stops here.
    if (!asked.includes(sample.id)) return;
    asked.splice(asked.indexOf(sample.id), 1);
    // If either has found somebody else by now, the proposal lapses without a message.
    if (partnerIdOf(player) === 0 && partnerIdOf(sample) === 0) marry(player, sample);
  });
}

/** An end of the server doesn't end a proposal. */
onEntry((player) => {
  for (const id of marriage(player).asked) {
    const sample = personOf(id);
    if (sample) consider(player, sample);
  }
});

answer(messages.answerProposal, (player, [word, id]) => {
  const part = marriage(player);
  const isThere = part.suitors.includes(id);
  // The suitor is struck off whatever the answer is, so answering him a second time is outdated.
  part.suitors = part.suitors.filter((suitor) => suitor !== id);
  const suitor = isThere && word === Answer.agree ? personOf(id) : undefined;
  // Either of them may have married since the proposal was made. Agreeing then gives 17104 and
  // just removes the entry, while a refusal still gives 0.
  const isFree = !!suitor && partnerIdOf(player) === 0 && partnerIdOf(suitor) === 0;
  if (suitor && isFree) marry(player, suitor);
  else tellMarriage(player);
  player.send(messages.proposalAnswered, [isThere && (isFree || word === Answer.refuse) ? 0 : Refusal.outdated]);
});

/** Both are spoken for: nobody waits for their answers, and they wait for nobody's. */
function marry(player: Player, other: Player): void {
  const couple = [player, other];
  // Goes through the stored roles, not just the players online, so that those who are away lose
  // outdated suitors as well.
  for (const role of World.instance.store.roles) {
    const part = marriage({ role });
    if (!part.suitors.some((id) => couple.some((one) => one.id === id))) continue;
    part.suitors = part.suitors.filter((id) => couple.every((one) => one.id !== id));
    // The two themselves are passed over here, as tellChange sends them their data once their own
    // parts are written.
    if (couple.every((one) => one.id !== role.id)) tellMarriage(World.instance.take(role));
  }
  for (const [one, partner] of [
    [player, other],
    [other, player],
  ] as const) {
    if (isSample(one)) continue;
    const part = marriage(one);
    Object.assign(part, { partner: partner.id, suitors: [], asked: [], tags: [] });
    // An existing baseline is kept, so a second wedding doesn't set the lifetime tasks back.
    part.before ??= Object.fromEntries(lifetimeRows().map(({ deed }) => [deed, doneSince(one, deed)]));
  }
  // The couple hears of the change before the announcement goes out to everyone online on the
  // server, themselves included.
  tellChange(couple);
  const rows = [rowOf(player), rowOf(other)] as const;
  for (const guest of World.instance.online) {
    if (guest.role.serverId === player.role.serverId) guest.send(messages.newCouple, rows);
  }
  World.instance.store.changed();
}

function tellChange(couple: readonly Player[]): void {
  for (const one of couple) {
    if (isSample(one)) continue;
    tellLooks(one);
    tellMarriage(one);
  }
}

answer(messages.divorce, (player, [id]) => {
  const partner = partnerOf(player);
  const isPartner = partner?.id === id;
  if (isPartner) {
    // Baseline and claimed tasks stay, so a lifetime reward can't be taken again with a new
    // partner.
    for (const one of [player, partner]) if (!isSample(one)) marriage(one).partner = 0;
    tellChange([player, partner]);
  }
  player.send(messages.divorced, [isPartner ? 0 : Refusal.single]);
});

/** Who was left while nobody kept his word is free again. */
onEntry((player) => {
  // Otherwise the leftover id would keep partnerIdOf above 0, and propose would refuse him with
  // ownPartner though he has nobody.
  if (marriage(player).partner > 0 && !partnerOf(player)) marriage(player).partner = 0;
});

// ---- tasks and their rewards

type Amounts = readonly (readonly [itemId: number, count: number])[];

/** Gives the reward of a task that is done, and marks it. */
function reward(player: Player, award: Amounts | undefined, mark: () => void): number {
  // This comes first, so a single player hears 17106 even for a task that doesn't exist or isn't
  // done.
  if (!partnerOf(player)) return Refusal.single;
  if (!award) return REFUSED;
  if (!hasRoom(player, award)) return NO_ROOM;
  // The mark is set before the data is told, so the view already shows the task as claimed.
  mark();
  give(player, award, TOLD);
  tellMarriage(player);
  return 0;
}

answer(messages.claimDailyTask, (player, [id]) => {
  const due = dayTasks.dueOf(player, id);
  const code = reward(player, due?.award, () => due && dayTasks.claim(player, due));
  player.send(messages.dailyTaskClaimed, [code, id]);
});

answer(messages.claimLifetimeTask, (player, [id]) => {
  // The state is worked out anew for each claim. A task that is running, claimed or unknown leaves
  // the award undefined, which reward answers with REFUSED.
  const isDue = lifetimeTasks(player).some(([task, state]) => task === id && state === TaskState.claimable);
  const award = isDue ? MarriageAllTaskCfg.instance.getCfgById(id)?.award : undefined;
  const code = reward(player, award, () => marriage(player).claimed.push(id));
  player.send(messages.lifetimeTaskClaimed, [code, id]);
});

// ---- children and the ring; the state comes before the word that opens a dialog

function afterTelling(player: Player, code: number): number {
  // A refusal changes nothing, so the data is sent on success alone; the code passes through
  // unchanged into the reply.
  if (code === 0) tellMarriage(player);
  return code;
}

answer(messages.raiseChild, (player, [id]) => {
  const code = afterTelling(player, raiseChild(player, id));
  // The star is read after the raise, so the reply carries the new one, or the old one after a
  // refusal.
  player.send(messages.childRaised, [code, id, childStar(player, id)]);
});
answer(messages.sendChildToWar, (player, [slot, child]) =>
  player.send(messages.childSentToWar, [afterTelling(player, sendToWar(player, slot, child))]),
);
answer(messages.blessRing, (player, [way]) =>
  player.send(messages.ringBlessed, [afterTelling(player, bless(player, way))]),
);
answer(messages.raiseRingSkin, (player, [id]) =>
  player.send(messages.ringSkinRaised, [afterTelling(player, raiseLook(player, id))]),
);
// The entries are evaluated from left to right, so shownLook sees the look that showLook has just
// set.
answer(messages.showRingSkin, (player, [id]) =>
  player.send(messages.ringSkinShown, [afterTelling(player, showLook(player, id)), shownLook(player)]),
);
answer(messages.refineRing, (player, [kind, id]) =>
  player.send(messages.ringRefined, [afterTelling(player, refineLook(player, kind, id))]),
);

/** He has been married for a while; the other veteran looks for somebody, and two have asked him. */
veteran((player) => {
  const part = marriage(player);
  const samples = people(player.role.serverId).filter(({ role }) => role.sex !== player.role.sex);
  if (player.role.account === BACHELOR) {
    // The samples at places 2 and 3 are used, so the one at place 0, whom the other veteran
    // marries, isn't among the suitors.
    part.suitors = samples.slice(2, 4).map(({ id }) => id);
    give(player, [[PROPOSAL_TOKEN, 1]], 0);
    return;
  }
  part.partner = samples[0]?.id ?? 0;
  // An empty baseline is not null, so the tasks are listed, and each deed without an entry starts
  // at 0.
  part.before = {};
  const [first] = lifetimeRows();
  if (first) part.claimed.push(first.taskID);
});
