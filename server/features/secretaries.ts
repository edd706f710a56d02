/*
 * Keeps for each player the secretaries with their level and uncovered pieces, and the bonds tied
 * between them. A request to raise one pays with items from the bag, stores the new state and
 * tells the client; a bond can be activated once the levels it needs are reached. Both feed the
 * function given to `strengthens`, which turns levels, pieces and bonds into attributes. The
 * player's part is the shared state, and it has to be changed before `tellChange`, which reads it
 * again.
 */
import { calcAttr } from "../../src/modules/common/AttrUtil";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { SecretaryCfg } from "../../src/modules/config/SecretaryCfg";
import * as messages from "../../src/modules/secretary/messages";
import { pieceNumbers } from "../../src/modules/secretary/mosaic";
import { developedAttrs } from "../../src/modules/secretary/pieces";
import { type Player, rolePart } from "../game/Player";
import { REFUSED, TOO_FEW } from "../game/refusals";
import { answer } from "../game/requests";
import { veteran } from "../game/veteran";
import { strengthens, tellAttributes } from "./attributes";
import { countOf, give, spend } from "./bag";
import { isFunctionOpen } from "./functions";

const SECRETARIES = 622;
const SILENT = 0;

interface Secretary {
  level: number;
  /** Uncovered pieces of her portrait, before she is won. */
  pieces: number;
}

/**
 * `known` holds a secretary from her first uncovered piece on; `bonds` holds the ids of activated
 * rows.
 */
const part = rolePart("secretaries", () => ({ known: {} as Record<number, Secretary>, bonds: [] as number[] }));
/**
 * For an unknown id this is a fresh object that isn't stored, so writing to it would be lost.
 * `raise` therefore puts a whole new record into `known`.
 */
const secretaryOf = (player: Player, id: number): Secretary => part(player).known[id] ?? { level: 0, pieces: 0 };

strengthens((player) => {
  const cfg = SecretaryCfg.instance;
  const hers = cfg.getGroupList().flatMap((id) => {
    const { level, pieces } = secretaryOf(player, id);
    // Pieces strengthen before she is won: at level 0 the second argument brings in what they have
    // developed so far.
    return calcAttr(cfg.getCfgByGroupAndLv(id, level)?.attr ?? [], developedAttrs(id, level, pieces));
  });
  const { bonds } = part(player);
  return [...hers, ...DataCfg.rows("secretary_trammels").flatMap(({ id, attr }) => (bonds.includes(id) ? attr : []))];
}, "女神");

/**
 * Someone unknown counts as level 0, and a bond without needs is ready at once.
 */
const isReady = (player: Player, needs: readonly (readonly [id: number, level: number])[]): boolean =>
  needs.every(([id, level]) => secretaryOf(player, id).level >= level);

function infoOf(player: Player): messages.Secretaries {
  const { known, bonds } = part(player);
  // Activated bonds drop out here, which is also what keeps a bond from being activated twice.
  const ready = DataCfg.rows("secretary_trammels").filter(
    ({ id, needs }) => !bonds.includes(id) && isReady(player, needs),
  );
  return [
    Object.entries(known).map(([id, { level, pieces }]) => [Number(id), level, pieces]),
    bonds,
    isFunctionOpen(player, SECRETARIES) ? ready.map(({ id }) => id) : [],
  ];
}

function tellChange(player: Player): void {
  player.send(messages.secretaries, infoOf(player));
  tellAttributes(player);
}

answer(messages.askSecretaries, (player) => player.send(messages.secretaries, infoOf(player)));

// `raise` runs while the reply is being built, so the new list and attributes are sent before the
// code.
answer(messages.raiseSecretary, (player, [id]) => player.send(messages.secretaryRaised, [raise(player, id)]));

/** Each item uncovers a piece; with the last one she is won. After that a level costs all that its row asks. */
function raise(player: Player, id: number): number {
  const secretary = secretaryOf(player, id);
  const { level, pieces } = secretary;
  const [item = 0, count = 0] = SecretaryCfg.instance.getCfgByGroupAndLv(id, level)?.items ?? [];
  // The top level has no row after it, and there is nothing left to rise to.
  const hasNext = SecretaryCfg.instance.getCfgByGroupAndLv(id, level + 1) !== null;
  if (!hasNext || count === 0 || !isFunctionOpen(player, SECRETARIES)) return REFUSED;
  // At level 0 the count in the row isn't the price. With 8 of 20 pieces uncovered and 14 letters
  // held, min(14, 12) takes 12 and leaves 2.
  const given = level > 0 ? count : Math.min(countOf(player, item), pieceNumbers.length - pieces);
  // An empty bag at level 0 ends here before anything is spent. The record changes after the
  // payment has worked, so a failed one costs no progress.
  if (given === 0 || !spend(player, [[item, given]])) return TOO_FEW;
  // Above level 0 one payment is one level; at level 0 the last piece makes the rise.
  const isRisen = level > 0 || pieces + given >= pieceNumbers.length;
  part(player).known[id] = isRisen ? { level: level + 1, pieces: 0 } : { level, pieces: pieces + given };
  tellChange(player);
  return 0;
}

answer(messages.activateBond, (player, [id]) => {
  // Asks the same list that the client is shown, so a closed function, missing levels, an unknown
  // id and a tied bond are all refused alike.
  const canActivate = infoOf(player)[2].includes(id);
  if (canActivate) {
    part(player).bonds.push(id);
    tellChange(player);
  }
  player.send(messages.bondActivated, [canActivate ? 0 : REFUSED]);
});

/** One he knows well, one is about to come, one he has never met. */
veteran((player) => {
  const [first = 0, second = 0] = SecretaryCfg.instance.getGroupList();
  part(player).known = { [first]: { level: 3, pieces: 0 }, [second]: { level: 0, pieces: 7 } };
  part(player).bonds = DataCfg.rows("secretary_trammels")
    .slice(0, 1)
    .map(({ id }) => id);
  // The item that each of the two asks for at level 0; a secretary without such a row adds
  // nothing.
  const items = [first, second].flatMap((id) => SecretaryCfg.instance.getCfgByGroupAndLv(id, 0)?.items[0] ?? []);
  give(
    player,
    items.map((id) => [id, 5]),
    SILENT,
  );
});
