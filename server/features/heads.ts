/*
 * Heads, frames and chat frames are pieces with levels, bought and raised by one request and worn
 * by another, one for each kind. Both requests write to the role's part and then call changed(),
 * which sends the pieces, the looks and the attributes anew. Other features read the part through
 * the functions registered here for attributes and looks.
 */
import * as messages from "../../src/modules/player_head/messages";
import { allOfKind, attrsAt, KINDS, pieceOf } from "../../src/modules/player_head/pieces";
import { type Player, rolePart } from "../game/Player";
import { eachPerson } from "../game/people";
import { REFUSED, TOO_FEW } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { looks } from "../scene/showRecord";
import { strengthens, tellAttributes } from "./attributes";
import { spend } from "./bag";
import { isFunctionOpen } from "./functions";
import { tellLooks } from "./scene";

const { Kind, State } = messages;
const FUNCTION = 238;

/** Levels by pieces, and what is worn by kinds. */
const heads = rolePart("heads", () => ({ levels: {} as Record<number, number>, worn: {} as Record<number, number> }));

/**
 * A piece that has no entry is at level 0, which means not owned.
 */
const levelOf = (player: Player, id: number): number => heads(player).levels[id] ?? 0;
const wornOf = (player: Player, kind: number): number => heads(player).worn[kind] ?? 0;

export const chatFrameOf = (player: Player): number => wornOf(player, Kind.chat);

// Each piece counts at its level whether it is worn or not, so wearing another one changes no
// attributes here.
strengthens((player) =>
  KINDS.flatMap((kind) => allOfKind(kind).flatMap((piece) => attrsAt(piece, levelOf(player, piece.id)))),
);
looks.push((player) => ({ headIcon: wornOf(player, Kind.icon), headShot: wornOf(player, Kind.frame) }));

function state(player: Player) {
  const pieces = KINDS.flatMap((kind) =>
    allOfKind(kind).map(({ id }) => {
      const level = levelOf(player, id);
      const isWorn = wornOf(player, kind) === id;
      return [kind, id, level === 0 ? State.locked : isWorn ? State.worn : State.owned, level] as const;
    }),
  );
  return [pieces, wornOf(player, Kind.icon), wornOf(player, Kind.frame), wornOf(player, Kind.chat)] as const;
}

/**
 * To be called after the part has been written, since all three messages are built from what it
 * holds by then.
 */
function changed(player: Player): void {
  player.send(messages.headsChanged, state(player));
  tellLooks(player);
  tellAttributes(player);
}

answer(messages.askHeads, (player) => player.send(messages.heads, state(player)));

answer(messages.activateHead, (player, [kind, id]) =>
  player.send(messages.headActivated, [activate(player, kind, id), kind, id]),
);

function activate(player: Player, kind: number, id: number): number {
  const piece = pieceOf(kind, id);
  const level = levelOf(player, id);
  // Level 0 may be raised too, so this one request both unlocks and improves. With a top of 2 it
  // succeeds twice and then is refused before any payment.
  if (!piece || level >= piece.topLevel || !isFunctionOpen(player, FUNCTION)) return REFUSED;
  const [item = 0, count = 0] = piece.cost;
  if (!spend(player, [[item, count]])) return TOO_FEW;
  heads(player).levels[id] = level + 1;
  changed(player);
  return 0;
}

answer(messages.wearHead, (player, [kind, id]) => {
  // The piece is looked up under the kind asked for, so an icon can't end up in the place of a
  // frame.
  const canWear = pieceOf(kind, id) !== null && levelOf(player, id) > 0;
  if (canWear) {
    heads(player).worn[kind] = id;
    changed(player);
  }
  player.send(messages.headWorn, [canWear ? 0 : REFUSED, kind, id]);
});

eachPerson((person, place) => {
  for (const kind of KINDS) {
    const pieces = allOfKind(kind);
    // Every third of them has kept what all begin with.
    const piece = (place + kind) % 3 === 0 ? undefined : pieces[place % pieces.length];
    // For place 4 and kind 1, 5 % 3 is 2, so the person gets a piece: with three to choose from,
    // the one at 1. A kind without pieces gives none and is passed over too.
    if (!piece) continue;
    heads(person).levels[piece.id] = 1;
    heads(person).worn[kind] = piece.id;
  }
});

veteran((player) => {
  heads(player).levels = { 1001: 5, 1002: 2, 1005: 1, 2001: 3, 2002: 1, 3001: 1 };
});
