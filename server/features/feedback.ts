/*
 * Keeps each player's feedback and confirms it with a fixed text after a short wait. An entry goes
 * from WAITING to ANSWERED, by the timer or at the next look at the list, and to SEEN once the
 * player has read it. Entries are replaced through change and not altered in place. Suggestions
 * are just stored, without an answer.
 */
import {
  ANSWERED,
  askFeedback,
  type Feedback,
  feedbackEntry,
  feedbackList,
  feedbackSent,
  SEEN,
  seeFeedback,
  sendFeedback,
  sendSuggestion,
  WAITING,
} from "../../src/modules/feed_back/messages";
import { clock } from "../game/clock";
import { type Player, rolePart } from "../game/Player";
import { days } from "../game/periods";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { World } from "../game/World";

const TOO_SHORT = 44203;
const TOO_OFTEN = 44204;
const [SHORTEST, LONGEST] = [5, 50];
const TIMES_A_DAY = 10;
/**
 * Must not fall below TIMES_A_DAY, as the day's limit is counted from the kept entries.
 */
const KEPT = 30;
const ANSWER_MS = 8000;
const LONGEST_SUGGESTION = 200;
/** This machine has no staff: its service only confirms what it has got. */
const CONFIRMATION = "您的反馈已记录，我们会尽快核实处理，感谢支持！";

const kept = rolePart("feedback", () => ({
  next: 1,
  entries: [] as Feedback[],
  suggestions: [] as [number, string][],
}));

function add(player: Player, text: string): Feedback {
  const part = kept(player);
  // The number in the id only goes up, so ids stay unique after old entries have dropped out.
  const entry: Feedback = [`${player.id}-${part.next++}`, text, "", clock.now(), WAITING];
  part.entries = [...part.entries, entry].slice(-KEPT);
  return entry;
}

/** Answers what changes in an entry; one that has gone meanwhile stays away. */
function change(player: Player, uuid: string, how: (entry: Feedback) => Feedback): Feedback | null {
  const part = kept(player);
  const place = part.entries.findIndex(([known]) => known === uuid);
  const entry = part.entries[place];
  // Must come before the replacement: for an unknown id the place is -1, which with() would take
  // as the last entry.
  if (!entry) return null;
  const changed = how(entry);
  part.entries = part.entries.with(place, changed);
  return changed;
}

const confirm = (player: Player, uuid: string): Feedback | null =>
  change(player, uuid, ([id, text, , time]) => [id, text, CONFIRMATION, time, ANSWERED]);

answer(askFeedback, (player) => {
  // A restart has kept the service from its work.
  for (const [uuid, , , time, state] of kept(player).entries) {
    // The loop may confirm as it goes, because change puts a new array in place and leaves this
    // one as it was. The list sent below is therefore read afresh.
    if (state === WAITING && clock.now() - time > ANSWER_MS) confirm(player, uuid);
  }
  player.send(feedbackList, [kept(player).entries]);
});

answer(sendFeedback, (player, [, typed]) => {
  const text = typed.trim();
  const times = kept(player).entries.filter(([, , , time]) => time >= days().begin).length;
  // Measured after trimming, with both limits included: 5 and 50 characters pass.
  const isRight = text.length >= SHORTEST && text.length <= LONGEST;
  const refusal = isRight ? (times < TIMES_A_DAY ? 0 : TOO_OFTEN) : TOO_SHORT;
  if (refusal === 0) {
    const [uuid] = add(player, text);
    clock.after(ANSWER_MS, () => {
      const entry = confirm(player, uuid);
      // Null if the entry has dropped out during the wait; then there is nothing to tell.
      if (entry) player.send(feedbackEntry, [entry]);
      World.instance.store.changed();
    });
  }
  player.send(feedbackSent, [refusal]);
});

answer(seeFeedback, (player, [uuids]) => {
  for (const uuid of uuids) {
    // Only an answered entry becomes seen. One still waiting keeps its state and gets its answer
    // later.
    change(player, uuid, (entry) => (entry[4] === ANSWERED ? [entry[0], entry[1], entry[2], entry[3], SEEN] : entry));
  }
  if (uuids.length > 0) player.send(feedbackList, [kept(player).entries]);
});

answer(sendSuggestion, (player, [category, text]) => {
  const part = kept(player);
  part.suggestions = [...part.suggestions, [category, text.slice(0, LONGEST_SUGGESTION)] as [number, string]].slice(
    -KEPT,
  );
});

veteran((player) => {
  confirm(player, add(player, "希望古墓里能多一些机关，现在的有点容易了。")[0]);
  // Stays waiting without a timer; askFeedback confirms it once ANSWER_MS have passed.
  add(player, "跨服首领的刷新时间能不能提前提醒？");
});
