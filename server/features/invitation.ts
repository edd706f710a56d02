/*
 * Rewards a role for sharing the game and for the friends it brings. Shares, friends and lasting
 * claims are kept with the role, the share of today and its claims with the day; the states of
 * gift and awards are worked out from them when they are sent. A claim is checked, noted as taken
 * and then paid, and its code is answered.
 */
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { acceptInvitation } from "../../src/modules/createRole/messages";
import { FRIENDS, TODAY } from "../../src/modules/invitation/InvitationModel";
import * as messages from "../../src/modules/invitation/messages";
import { ClaimState } from "../../src/modules/widgets/Claimable";
import { clock } from "../game/clock";
import { keepsTold } from "../game/keepsTold";
import { type Player, rolePart } from "../game/Player";
import { personOf } from "../game/people";
import { dayPart } from "../game/periods";
import { NO_ROOM, REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { give, hasRoom } from "./bag";
import { TOLD } from "./gains";

/**
 * The first parameter limits the number of gifts, the second lists what a gift holds.
 */
const [MOST, GIFT] = [45001, 45003];
const HOUR = 3_600_000;
const DAY = 24 * HOUR;

/**
 * isDue says that a counted share still waits for its gift. It is a flag, not a count, so two
 * shares without a claim between them bring one gift.
 */
const own = rolePart("invitation", () => ({
  /** When a share counted last. */
  sharedAt: 0,
  shares: 0,
  isDue: false,
  gifts: 0,
  friends: [] as number[],
  /** Who has invited the role itself. */
  inviter: 0,
  claimed: [] as number[],
}));
const today = dayPart("invitationDay", () => ({ isShared: false, claimed: [] as number[] }));

function tellGift(player: Player): void {
  const { gifts, sharedAt, isDue } = own(player);
  const state = isDue && gifts < (BlendCfg.instance.getIntParam(MOST)?.[0] ?? 0) ? ClaimState.ready : ClaimState.notYet;
  // What is left of the hour, in milliseconds: 20 minutes after a share it is 2,400,000. Once the
  // hour is over the difference turns negative and is sent as 0.
  player.send(messages.inviteGift, [gifts, Math.max(0, sharedAt + HOUR - clock.now()), state]);
}
answer(messages.askInviteGift, tellGift);

/** A share counts once an hour. */
answer(messages.friendInvited, (player) => {
  const part = own(player);
  // A share within the hour changes nothing and gets no answer.
  if (part.sharedAt + HOUR > clock.now()) return;
  Object.assign(part, { sharedAt: clock.now(), shares: part.shares + 1, isDue: true });
  tellGift(player);
  tellAwards(player);
});

answer(messages.claimInviteGift, (player) => {
  const parts = BlendCfg.instance.getIntParam(GIFT) ?? [];
  // The parameter is a flat list of ids and counts by turns: 7, 2, 8, 5 becomes 7 twice and 8 five
  // times. A last id without a count stands for one piece.
  const items = parts.flatMap((id, i) => (i % 2 === 0 ? [[id, parts[i + 1] ?? 1] as const] : []));
  const part = own(player);
  const isDue = part.isDue && part.gifts < (BlendCfg.instance.getIntParam(MOST)?.[0] ?? 0);
  const code = !isDue ? REFUSED : hasRoom(player, items) ? 0 : NO_ROOM;
  if (code === 0) {
    // The flag falls before the items are given, so one share can't pay twice.
    Object.assign(part, { isDue: false, gifts: part.gifts + 1 });
    give(player, items, TOLD);
  }
  player.send(messages.inviteGiftClaimed, [code]);
  tellGift(player);
});

// ---- awards

function awardOf(player: Player, id: number): messages.InviteAward {
  const { type = 0, need = 1 } = DataCfg.getCfgById("invite_award", id) ?? {};
  const { shares, friends, claimed } = own(player);
  const isDaily = type === TODAY;
  // A daily award knows only 0 or 1, the others count friends or shares.
  const progress = isDaily ? Number(today(player).isShared) : type === FRIENDS ? friends.length : shares;
  const isClaimed = (isDaily ? today(player).claimed : claimed).includes(id);
  return [id, isClaimed ? ClaimState.claimed : progress >= need ? ClaimState.ready : ClaimState.notYet, progress];
}
const tellAwards = (player: Player): void =>
  player.send(messages.inviteAwards, [DataCfg.rows("invite_award").map(({ id }) => awardOf(player, id))]);
answer(messages.askInviteAwards, tellAwards);

answer(messages.sharedToday, (player) => {
  today(player).isShared = true;
  tellAwards(player);
});

answer(messages.claimInviteAward, (player, [id]) => {
  const row = DataCfg.getCfgById("invite_award", id);
  // The state already covers earlier claims, so a claimed award is refused here like one that
  // isn't reached.
  const isDue = row && awardOf(player, id)[1] === ClaimState.ready;
  const code = !isDue ? REFUSED : hasRoom(player, row.rewards) ? 0 : NO_ROOM;
  if (row && code === 0) {
    // Must be the same list that awardOf reads for this type, or the award would stay ready.
    (row.type === TODAY ? today(player) : own(player)).claimed.push(id);
    give(player, row.rewards, TOLD);
  }
  player.send(messages.inviteAwardClaimed, [code]);
});

/**
 * Who has come by a link names his inviter, once and soon after his beginning. Everybody can read the link, so it proves
 * nothing: an account never invites itself.
 */
answer(acceptInvitation, (player, [inviterId]) => {
  const inviter = personOf(inviterId);
  // Less than 24 hours since the role was created; at exactly 24 hours it is too late.
  const isNew = clock.now() - player.role.createdAt < DAY;
  const isOther = !!inviter && inviter.role.account !== "" && inviter.role.account !== player.role.account;
  // An inviter of 0 means that none was named yet, so a later link can't replace the first.
  const counts = isOther && isNew && own(player).inviter === 0;
  if (inviter && counts) {
    own(player).inviter = inviter.id;
    // The friend is entered even if the inviter is away; only one with a session is told at once.
    own(inviter).friends.push(player.id);
    if (inviter.session) tellAwards(inviter);
  }
  player.send(messages.inviterKnown, [counts ? 0 : REFUSED]);
});

keepsTold((player) => {
  tellGift(player);
  tellAwards(player);
});

/** Two friends have come. */
veteran((player) => {
  Object.assign(own(player), { shares: 4, friends: [1, 2], claimed: [1, 11] });
});
