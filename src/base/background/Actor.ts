/*
 * Sends commands to a background worker and hands its answers to the registered handlers.
 * sendCommand packs and posts a command; what comes back is unpacked with the classes given to
 * registerOpcode and goes through executeCommand. Without a worker a FrontDecoder takes the
 * DecodeCommands, driven by update, and other commands are dropped. The change to the main thread
 * can come later too, but there is no way back.
 */
import { Platform } from "../../engine/platform/Platform";
import { miniGameHost } from "../platform/MiniGameHost";
import { CommandHandlers } from "./CommandHandlers";
import { type Command, type CommandClass, DecodeCommand } from "./commands";
import { FrontDecoder } from "./FrontDecoder";
import { type Message, pack, unpack } from "./wire";

/** A worker of the browser or of the host. */
export interface WorkerLike {
  postMessage(message: Message, moved: ArrayBuffer[]): void;
  onmessage: ((event: { readonly data: Message }) => void) | null;
  onerror: ((event: unknown) => void) | null;
  terminate?(): void;
}

const WITHOUT_WORKER = ["isApp", "isDouyin", "isQQ", "isHuawei", "isMeituan", "isAlipay"] as const;

export function startWorker(path: string): WorkerLike {
  const host = miniGameHost.createWorker?.(path || "worker/routine.js");
  // The time in the address makes it a new one at each start, so the browser doesn't take an old
  // script from its cache.
  if (!host) return new Worker(path || `_webres/routine.js?v=${Date.now()}`) as unknown as WorkerLike;
  const worker: WorkerLike = {
    onmessage: null,
    onerror: null,
    postMessage: (message) => host.postMessage(message),
    terminate: () => host.terminate(),
  };
  // The handler is looked up for each message, because Actor sets it only after this function has
  // returned.
  host.onMessage((data) => worker.onmessage?.({ data }));
  return worker;
}

/** The main thread's side of the background worker. Without one the main thread unpacks files itself. */
export class Actor extends CommandHandlers {
  private readonly classes = new Map<number, CommandClass>();
  private worker: WorkerLike | null = null;
  private front: FrontDecoder | null = null;

  constructor(path = "", start: (path: string) => WorkerLike = startWorker) {
    super();
    if (WITHOUT_WORKER.some((flag) => Platform[flag])) {
      this.useFront();
      return;
    }
    try {
      this.worker = start(path);
      this.worker.onmessage = ({ data }) => this.receive(data);
    } catch (error) {
      console.warn("there is no background worker:", error);
      this.useFront();
    }
  }

  get hasWorker(): boolean {
    return this.worker !== null;
  }

  set onError(handler: (event: unknown) => void) {
    if (this.worker) this.worker.onerror = handler;
  }

  /** From now on the main thread does the work. */
  useFront(): void {
    // What the worker hasn't answered yet is not sent again. A second call changes nothing: the
    // decoder stays the same.
    this.worker?.terminate?.();
    this.worker = null;
    this.front ??= new FrontDecoder(this);
  }

  /** Only what a worker answers has to be made again from its bytes. */
  registerOpcode(Class: CommandClass): void {
    if (this.worker) this.classes.set(Class.opcode, Class);
  }

  sendCommand(command: Command): void {
    if (this.worker) {
      // A browser's worker takes over the buffers in `moved`, so the sender can't read them
      // afterwards.
      const { message, moved } = pack([command]);
      this.worker.postMessage(message, moved);
    } else if (command instanceof DecodeCommand) {
      this.front?.addDecode(command);
    }
  }

  update(): void {
    this.front?.update();
  }

  private receive(message: Message): void {
    for (const command of unpack(message, this.classes)) this.executeCommand(command);
  }
}
