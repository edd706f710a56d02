import { Queue } from "../../utils/collections/Queue";
import type { CommandHandlers } from "./CommandHandlers";
import type { DecodeCommand, DecodeCompleteCommand } from "./commands";

const BUDGET_MS = 5;

type Decode = (command: DecodeCommand) => DecodeCompleteCommand;

/** Unpacks files on the main thread, a few milliseconds in every frame, where there is no worker. */
export class FrontDecoder {
  private readonly queue = new Queue<DecodeCommand>(10);
  private decode: Decode | null = null;

  constructor(private readonly actor: CommandHandlers) {}

  addDecode(command: DecodeCommand): void {
    this.queue.push(command);
    // The decoders come only where they are needed.
    if (!this.decode)
      void import("../../routine/decodeCommand").then(({ decodeCommand }) => (this.decode = decodeCommand));
  }

  update(): void {
    if (!this.decode) return;
    const start = performance.now();
    while (performance.now() - start < BUDGET_MS) {
      const command = this.queue.pull();
      if (!command) return;
      this.actor.executeCommand(this.decode(command));
    }
  }
}
