import type { Player } from "./Player";
import { personOf } from "./people";
import { World, worldPart } from "./World";

/** What players and sample people have reached in an event that runs. It outlasts a restart of the server. */
export class Entrants<T extends object> implements Iterable<readonly [Player, T]> {
  private readonly states: () => Record<number, T>;

  /** The name is that of a `worldPart`. */
  constructor(name: string) {
    this.states = worldPart(name, (): Record<number, T> => ({}));
  }

  get(player: Player): T | undefined {
    return this.states()[player.id];
  }

  set(player: Player, state: T): void {
    this.states()[player.id] = state;
    World.instance.store.changed();
  }

  clear(): void {
    const states = this.states();
    for (const id of Object.keys(states)) delete states[Number(id)];
    World.instance.store.changed();
  }

  *[Symbol.iterator](): Iterator<readonly [Player, T]> {
    for (const [id, state] of Object.entries(this.states())) {
      const person = personOf(Number(id));
      if (person) yield [person, state];
    }
  }
}
