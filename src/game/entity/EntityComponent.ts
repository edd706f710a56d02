import type { GameDispatcher, GameEvent, GameListener } from "../../base/GameEvents";
import type { AnyDispatcher, Listener } from "../../engine/events/EventDispatcher";
import type { Entity } from "./Entity";
import type { MessageDispatcher } from "./MessageDispatcher";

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
  addAutoListener(dispatcher: MessageDispatcher, name: string, caller: object, handler: Listener): void;
  addAutoListener<K extends GameEvent>(
    dispatcher: GameDispatcher,
    name: K,
    caller: object,
    handler: GameListener<K>,
  ): void;
  addAutoListener(dispatcher: AnyDispatcher, name: string, caller: object, handler: Listener): void {
    dispatcher.on(name, caller, handler);
    this.automatic.push(() => dispatcher.off(name, caller, handler));
  }

  removeListeners(): void {
    for (const remove of this.automatic.splice(0)) remove();
  }
}
