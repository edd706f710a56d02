/** Every digit goes on by one; 9 comes round to 0. */
export const roll = (digits: string): string => [...digits].map((digit) => `${(Number(digit) + 1) % 10}`).join("");
