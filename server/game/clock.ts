type Stop = () => void;

/** The time of the scenes and their fights. Checks that have no patience take it over. */
export const clock = {
  now: (): number => Date.now(),
  after(ms: number, run: () => void): Stop {
    const timer = setTimeout(run, ms).unref();
    return () => clearTimeout(timer);
  },
  every(ms: number, run: () => void): Stop {
    const timer = setInterval(run, ms).unref();
    return () => clearInterval(timer);
  },
};
