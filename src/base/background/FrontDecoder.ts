import { Queue } from "../../utils/collections/Queue";
import type { CommandHandlers } from "./CommandHandlers";
import { type DecodeCommand, DecodeCompleteCommand } from "./commands";

const BUDGET_MS = 5;

type Decode = (command: DecodeCommand) => DecodeCompleteCommand;

/** Unpacks files on the main thread, a few milliseconds in every frame, where there is no worker. */
export class FrontDecoder {
  private readonly queue = new Queue<DecodeCommand>(10);
  private decode: Decode | null = null;

  constructor(private readonly actor: CommandHandlers) {}

  addDecode(command: DecodeCommand): void {
    this.queue.push(command);
    if (!this.decode) void this.fetchDecoders();
  }

  update(): void {
    if (!this.decode) return;
    const start = performance.now();
    while (performance.now() - start < BUDGET_MS) {
      const command = this.queue.pull();
      if (!command) return;
      console.log("frontDecode", command.url);
      this.actor.executeCommand(this.decode(command));
    }
  }

  /** The decoders come only where they are needed. Without them the files can't be had, and whoever waits is told. */
  private async fetchDecoders(): Promise<void> {
    try {
      this.decode = (await import("../../routine/decodeCommand")).decodeCommand;
    } catch (error) {
      console.error("the decoders:", error);
      for (let command = this.queue.pull(); command; command = this.queue.pull()) {
        this.actor.executeCommand(new DecodeCompleteCommand(command.url, null));
      }
    }
  }
}
