type Stop = () => void;

/**
 * The server's time: nothing in `server` reads another clock. The setting CLOCK names the moment at which it begins, as
 * "2027-02-01 23:59". Checks that have no patience take it over.
 */
export const clock = {
  /** How far it goes before the machine's own, in milliseconds. */
  ahead: aheadBy(process.env.CLOCK),
  now: (): number => Date.now() + clock.ahead,
  after(ms: number, run: () => void): Stop {
    const timer = setTimeout(run, ms).unref();
    return () => clearTimeout(timer);
  },
  every(ms: number, run: () => void): Stop {
    const timer = setInterval(run, ms).unref();
    return () => clearInterval(timer);
  },
};

function aheadBy(moment: string | undefined): number {
  if (!moment) return 0;
  const begins = Date.parse(moment);
  if (Number.isNaN(begins)) throw new Error(`CLOCK is no moment like "2027-02-01 23:59": ${moment}`);
  return begins - Date.now();
}
