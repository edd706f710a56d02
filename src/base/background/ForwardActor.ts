/*
 * Loads files on command and sees to it that packed ones are unpacked. HttpFileSystem fetches the
 * bytes; plain files go straight out in a LoadCompleteCommand, the others travel to the actor as a
 * DecodeCommand, and its answer ends in decoded. Decode work is held in waiting until settle
 * learns whether the worker lives, which a failure or too long a silence also decides. A damaged
 * file is fetched once more before it is answered with 404.
 */
import type { Actor } from "./Actor";
import { CommandHandlers } from "./CommandHandlers";
import {
  type Command,
  DecodeCommand,
  DecodeCompleteCommand,
  INFLATE,
  InitCommand,
  InitCompleteCommand,
  LoadCommand,
  LoadCompleteCommand,
} from "./commands";
import { HttpFileSystem } from "./HttpFileSystem";

const SIGN_OF_LIFE_MS = 5000;
const NEEDS_DECODING = /\.(png|jpg|til)$/i;

/** Turns requests for files into downloads and, where a file is packed, into work for the decoder. */
export class ForwardActor extends CommandHandlers {
  /** Until the worker has given a sign of life its work waits here, so that no file is lost with it. */
  private waiting: DecodeCommand[] | null = [];
  /**
   * An entry lives from the moment bytes need unpacking until decoded takes it out; an answer for
   * any other url is ignored.
   */
  private readonly loads = new Map<string, LoadCommand>();
  /** Files whose first copy was damaged. A second one of that kind is given up. */
  private readonly damaged = new Set<string>();

  constructor(private readonly actor: Actor) {
    super();
    actor.registerOpcode(InitCompleteCommand);
    actor.registerOpcode(DecodeCompleteCommand);
    actor.addCommandHandler(InitCompleteCommand, () => this.settle());
    actor.addCommandHandler(DecodeCompleteCommand, (command) => this.decoded(command));
    actor.onError = (event) => {
      console.warn("the background worker:", event);
      if (this.waiting) this.settle(false);
    };
    if (!actor.hasWorker) this.settle();
  }

  sendCommand(command: Command): void {
    if (command instanceof InitCommand) this.start(command);
    else if (command instanceof LoadCommand) this.load(command);
  }

  update(): void {
    this.actor.update();
    HttpFileSystem.cache.update();
  }

  private start(command: InitCommand): void {
    const { host, enableCache } = command;
    HttpFileSystem.init(host, enableCache, (status) => this.executeCommand(new InitCompleteCommand(status)));
    if (!this.waiting) return;
    this.actor.sendCommand(command);
    // Once settle has run, waiting is null, so a timer that fires late changes nothing.
    setTimeout(() => this.waiting && this.settle(false), SIGN_OF_LIFE_MS);
  }

  /** It is known now who unpacks. */
  private settle(workerLives = true): void {
    if (!workerLives) this.actor.useFront();
    // The list is taken before waiting becomes null; from then on loaded sends its work directly.
    const commands = this.waiting ?? [];
    this.waiting = null;
    for (const command of commands) this.actor.sendCommand(command);
  }

  private load(command: LoadCommand): void {
    HttpFileSystem.read(command.url, (url, status, data) => this.loaded(command, url, status, data));
  }

  private loaded(command: LoadCommand, url: string, status: number, data: ArrayBuffer | null): void {
    const { uncompress } = command;
    // No copy came, so the mark goes too; left in place, it would make a later load give up at its
    // first damaged copy.
    if (!data) this.damaged.delete(url);
    if (!data || (uncompress !== INFLATE && !NEEDS_DECODING.test(url))) {
      this.executeCommand(new LoadCompleteCommand(url, status, data));
      return;
    }
    this.loads.set(url, command);
    const decode = new DecodeCommand(url, uncompress, [data]);
    if (this.waiting) this.waiting.push(decode);
    else this.actor.sendCommand(decode);
  }

  private decoded({ url, bytes }: DecodeCompleteCommand): void {
    const command = this.loads.get(url);
    if (!command) return;
    this.loads.delete(url);
    if (bytes) {
      this.damaged.delete(url);
      this.executeCommand(new LoadCompleteCommand(url, 200, bytes));
    } else if (this.damaged.delete(url)) {
      // The url was already marked, so this is the second damaged copy. It is forgotten as well,
      // or the cache could offer it to a later load.
      HttpFileSystem.forget(url);
      this.executeCommand(new LoadCompleteCommand(url, 404, null));
    } else {
      this.damaged.add(url);
      // This has to come before the read: it leaves the mark that makes the read pass over the
      // cache.
      HttpFileSystem.forget(url);
      HttpFileSystem.read(url, (path, status, data) => this.loaded(command, path, status, data));
    }
  }
}
