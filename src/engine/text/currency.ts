/** Amounts in yuan: digits or Chinese numerals right before "元", or the "元" alone. */
export const regexTTCurrency = /([0-9一二三四五六七八九]*)元/g;

export const chineseToArabicMap: Readonly<Record<string, number>> = {
  一: 1,
  二: 2,
  三: 3,
  四: 4,
  五: 5,
  六: 6,
  七: 7,
  八: 8,
  九: 9,
  零: 0,
  十: 10,
  百: 100,
  千: 1000,
  万: 10000,
};

/** The number that a Chinese numeral spells. */
export function chineseToArabic(chinese: string): number {
  let total = 0;
  let unit = 1;
  for (let i = chinese.length - 1; i >= 0; i--) {
    const letter = chinese.charAt(i);
    const value = chineseToArabicMap[letter] ?? (Number(letter) || 0);
    if (value < 10) total += value * unit;
    else if (i === 0) total += value;
    else unit = value > unit ? value : unit * value;
  }
  return total;
}

/** Turns every amount in yuan into ten times as many diamonds. */
export const replaceCurrency = (input: string): string =>
  input.replace(regexTTCurrency, (_, run: string) => {
    if (!run) return "钻";
    const digits = /^\d+/.exec(run)?.[0];
    return `${(digits ? Number(digits) : chineseToArabic(run)) * 10}钻`;
  });
