import { completed, Player } from "./Player";
import { Store } from "./Store";

/** Who plays now, and where roles are kept. */
export class World {
  private static _instance: World | null = null;

  static get instance(): World {
    World._instance ??= new World(null);
    return World._instance;
  }

  static open(file: string | null): World {
    World._instance = new World(file);
    return World._instance;
  }

  readonly store: Store;
  readonly players = new Map<number, Player>();

  private constructor(file: string | null) {
    this.store = new Store(file);
  }

  get online(): Player[] {
    return [...this.players.values()].filter((player) => player.session !== null);
  }

  /** The player of a role, taken up again when he is still known. */
  take(role: Player["role"]): Player {
    let player = this.players.get(role.id);
    if (!player) this.players.set(role.id, (player = new Player(role)));
    return player;
  }
}

/**
 * Names what a feature keeps that belongs to no single role: `const guilds = worldPart("guilds", () => ({ all: {} }))`,
 * then `guilds()`. Where it changes outside of a request, `store.changed()` has it saved.
 */
export function worldPart<T extends object>(name: string, fresh: () => T): () => T {
  let known: Store | null = null;
  return () => {
    const { store } = World.instance;
    if (known !== store) {
      store.world[name] = completed(store.world[name], fresh());
      known = store;
      store.changed();
    }
    return store.world[name] as T;
  };
}
