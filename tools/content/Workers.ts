import { availableParallelism } from "node:os";
import { Worker } from "node:worker_threads";
import type { Task } from "./worker";

interface Waiting {
  readonly task: Task;
  readonly resolve: () => void;
  readonly reject: (error: Error) => void;
}

/** Threads that draw, started as they are needed. */
export class Workers {
  /** One more than the machine has cores where there is only one, so that what is asked for never waits for the rest. */
  readonly count = Math.max(2, availableParallelism());
  private readonly threads = new Set<Worker>();
  private readonly free: Worker[] = [];
  private readonly waiting: Waiting[] = [];
  private readonly calm: (() => void)[] = [];
  private closed = false;

  run(task: Task): Promise<void> {
    if (this.closed) return Promise.reject(new Error("the content store is closed"));
    return new Promise((resolve, reject) => {
      this.waiting.push({ task, resolve, reject });
      this.next();
    });
  }

  /** Settles when no task waits for a thread. */
  async whenCalm(): Promise<void> {
    while (this.waiting.length > 0) await new Promise<void>((resolve) => this.calm.push(resolve));
  }

  /** Lets go of the threads that have nothing to do; each holds some 100 MB. */
  async rest(): Promise<void> {
    const idle = this.free.splice(0);
    for (const thread of idle) this.threads.delete(thread);
    await Promise.all(idle.map((thread) => thread.terminate()));
  }

  async close(): Promise<void> {
    this.closed = true;
    for (const { reject } of this.waiting.splice(0)) reject(new Error("the content store is closed"));
    this.next();
    await Promise.all([...this.threads].map((thread) => thread.terminate()));
  }

  private next(): void {
    while (this.waiting.length > 0) {
      const thread = this.free.pop() ?? (this.threads.size < this.count ? this.start() : undefined);
      if (!thread) return;
      const waiting = this.waiting.shift();
      if (waiting) this.give(thread, waiting);
    }
    for (const resolve of this.calm.splice(0)) resolve();
  }

  private start(): Worker {
    const thread = new Worker(new URL("./worker.mjs", import.meta.url));
    this.threads.add(thread);
    return thread;
  }

  private give(thread: Worker, { task, resolve, reject }: Waiting): void {
    // Idle threads don't keep the program alive.
    thread.ref();
    const done = (problem: string | null): void => {
      thread.off("exit", ended).off("error", failed).unref();
      this.free.push(thread);
      if (problem === null) resolve();
      else reject(new Error(problem));
      this.next();
    };
    let cause: unknown;
    const failed = (error: unknown): void => {
      cause = error;
    };
    const ended = (): void => {
      this.threads.delete(thread);
      reject(new Error("a drawing thread ended", { cause }));
      this.next();
    };
    thread.once("message", done).once("error", failed).once("exit", ended);
    thread.postMessage(task);
  }
}
