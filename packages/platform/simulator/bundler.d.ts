declare module '*.css';

declare namespace NodeJS {
  interface Require {
    /** Metro's import of every file that matches a pattern. */
    context<T>(folder: string, isDeep: boolean, pattern: RegExp): { keys(): string[]; (key: string): T };
  }
}
