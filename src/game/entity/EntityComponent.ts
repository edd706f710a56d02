import type { Entity } from "./Entity";
import type { MessageDispatcher } from "./MessageDispatcher";

interface Dispatcher {
  on(name: string, caller: object | null, handler: (...args: never[]) => unknown): unknown;
  off(name: string, caller: object | null, handler: (...args: never[]) => unknown): unknown;
}

/** A part of an entity, with a life of its own from the entity's entry to its end. */
export abstract class EntityComponent<O extends Entity = Entity> {
  private automatic: (() => void)[] = [];

  constructor(readonly owner: O) {}

  baseSetup(): void {}
  setup(): void {}
  baseTeardown(): void {}
  teardown(): void {}
  destory(): void {}

  /** Runs every frame; only components that have it are asked. */
  update?(): void;

  /** Listens until the owner leaves. */
  addAutoListener(
    dispatcher: Dispatcher | MessageDispatcher,
    name: string,
    caller: object,
    handler: (...args: never[]) => unknown,
  ): void {
    dispatcher.on(name, caller, handler);
    this.automatic.push(() => dispatcher.off(name, caller, handler));
  }

  removeListeners(): void {
    for (const remove of this.automatic.splice(0)) remove();
  }
}
