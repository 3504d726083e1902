/** Resolves when so many milliseconds have passed. */
export const after = (ms: number): Promise<unknown> => new Promise((resolve) => setTimeout(resolve, ms));
