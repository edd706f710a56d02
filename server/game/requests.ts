import type { Body } from "../../src/net/codec";
import type { MessageId } from "../../src/net/message";
import type { Player } from "./Player";
import type { Session } from "./Session";

type Answer<T> = (player: Player, body: T) => void;
type GateAnswer<T> = (session: Session, body: T) => void;

const answers = new Map<number, Answer<never>>();
const gateAnswers = new Map<number, GateAnswer<never>>();
const entries: ((player: Player) => void)[] = [];

/** Answers a request of players. The body has passed the form that the request declares. */
export function answer<T extends Body>(id: MessageId<T>, handler: Answer<T>): void {
  answers.set(id, handler as Answer<never>);
}

/** Answers a request that also comes from clients without a role. */
export function answerAtGate<T extends Body>(id: MessageId<T>, handler: GateAnswer<T>): void {
  gateAnswers.set(id, handler as GateAnswer<never>);
}

/** Runs after every successful login, before other requests are answered. */
export function onEntry(run: (player: Player) => void): void {
  entries.push(run);
}

export function entered(player: Player): void {
  for (const run of entries) run(player);
}

/** False when nobody answers the id, or the client has no role yet. */
export function dispatch(session: Session, id: number, body: Body): boolean {
  const atGate = gateAnswers.get(id);
  if (atGate) {
    atGate(session, body as never);
    return true;
  }
  const inGame = answers.get(id);
  if (!inGame || !session.player) return false;
  inGame(session.player, body as never);
  return true;
}
