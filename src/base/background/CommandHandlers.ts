import type { Command, CommandClass } from "./commands";

export type Handler<T extends Command = Command> = (command: T) => void;

/** Who wants to hear of which commands. */
export class CommandHandlers {
  private readonly lists = new Map<number, Handler[]>();

  /** A handler that is there already is not added again. */
  addCommandHandler<T extends Command>({ opcode }: CommandClass<T>, handler: Handler<T>): void {
    const list = this.lists.get(opcode) ?? [];
    if (!list.includes(handler as Handler)) list.push(handler as Handler);
    this.lists.set(opcode, list);
  }

  removeCommandHandler<T extends Command>({ opcode }: CommandClass<T>, handler: Handler<T>): void {
    const list = this.lists.get(opcode);
    const at = list?.indexOf(handler as Handler) ?? -1;
    if (at >= 0) list?.splice(at, 1);
  }

  /** Calls the handlers of a command now. */
  executeCommand(command: Command): void {
    for (const handler of [...(this.lists.get(command.opcode) ?? [])]) {
      try {
        handler(command);
      } catch (error) {
        console.error("command", command.opcode, error);
      }
    }
  }
}
