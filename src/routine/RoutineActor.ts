/*
 * Answers init and decode commands in the worker. Answers go into a queue that a timer empties,
 * and each is then passed to executeCommand.
 */
import { CommandHandlers } from "../base/background/CommandHandlers";
import {
  type Command,
  type CommandClass,
  DecodeCommand,
  DecodeCompleteCommand,
  InitCommand,
  InitCompleteCommand,
} from "../base/background/commands";
import { decodeInWorker } from "./decodeCommand";
import { FileDecodeSystem } from "./FileDecodeSystem";

/** The worker's side: answers what the main thread asks. */
export class RoutineActor extends CommandHandlers {
  readonly classes = new Map<number, CommandClass>();
  private queue: Command[] = [];

  constructor() {
    super();
    FileDecodeSystem.init();
    for (const Class of [InitCommand, DecodeCommand, DecodeCompleteCommand]) this.registerOpcode(Class);
    this.addCommandHandler(InitCommand, () => this.sendCommand(new InitCompleteCommand(0)));
    // Decoding is asynchronous, so answers leave in the order in which files are finished, not in
    // which they were asked for.
    this.addCommandHandler(
      DecodeCommand,
      (command) => void decodeInWorker(command).then((answer) => this.sendCommand(answer)),
    );
  }

  registerOpcode(Class: CommandClass): void {
    this.classes.set(Class.opcode, Class);
  }

  /** What is sent in one turn is delivered together. */
  sendCommand(command: Command): void {
    // Only the command that finds the queue empty sets a timer; later ones go along with it.
    if (this.queue.push(command) === 1) setTimeout(() => this.deliver(), 0);
  }

  private deliver(): void {
    // The queue is emptied before the first command runs, so anything sent meanwhile gets a timer
    // of its own.
    for (const command of this.queue.splice(0)) this.executeCommand(command);
  }
}
