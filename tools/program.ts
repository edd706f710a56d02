import { type ChildProcess, spawn } from "node:child_process";

const GROUPS = process.platform !== "win32";
const running = new Set<ChildProcess>();

/** Ends a program with everything that it has started. */
function end(child: ChildProcess): void {
  try {
    if (GROUPS && child.pid) process.kill(-child.pid, "SIGKILL");
    else child.kill("SIGKILL");
  } catch {
    // It was faster.
  }
}

process.on("exit", () => running.forEach(end));
for (const signal of ["SIGINT", "SIGTERM"]) process.once(signal, () => process.exit(1));

interface Options {
  readonly minutes: number;
  /** Takes what the program writes; without, it goes straight to the screen. */
  readonly hear?: (text: string) => void;
}

/** Runs a module of the project or a package's command in a process of its own. Answers whether it went well. */
export function runProgram(file: string, args: readonly string[], { minutes, hear }: Options): Promise<boolean> {
  const child = spawn(process.execPath, [...(file.endsWith(".ts") ? ["--import", "tsx"] : []), file, ...args], {
    stdio: ["ignore", hear ? "pipe" : "inherit", hear ? "pipe" : "inherit"],
    detached: GROUPS,
  });
  running.add(child);
  child.stdout?.setEncoding("utf8").on("data", (text: string) => hear?.(text));
  child.stderr?.setEncoding("utf8").on("data", (text: string) => hear?.(text));
  return new Promise((ended) => {
    const done = (isWell: boolean): void => {
      clearTimeout(limit);
      running.delete(child);
      ended(isWell);
    };
    const limit = setTimeout(() => {
      const words = `${file} ${args.join(" ")} did not end within ${minutes} minutes`;
      if (hear) hear(`${words}\n`);
      else console.error(words);
      end(child);
    }, minutes * 60_000);
    child.once("error", (error) => {
      console.error(error);
      done(false);
    });
    child.once("close", (code) => done(code === 0));
  });
}
