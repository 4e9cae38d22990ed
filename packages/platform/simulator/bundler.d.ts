declare module '*.css';

declare namespace NodeJS {
  interface Require {
    /** Metro's import of every file that matches a pattern. */
    context<T>(folder: string, isDeep: boolean, pattern: RegExp): { keys(): string[]; (key: string): T };
  }
}

declare module 'react-native-web/dist/modules/AccessibilityUtil' {
  const AccessibilityUtil: { propsToAccessibilityComponent(props?: object): string | undefined };
  export default AccessibilityUtil;
}
