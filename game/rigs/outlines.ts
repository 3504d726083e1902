/** The outlines in a picture, from back to front, so that what the game draws itself is cut from the same cloth. */
export const pathsOf = (svg: string): string[] => [...svg.matchAll(/<path[^>]*? d="([^"]+)"/g)].map(([, path]) => path);
