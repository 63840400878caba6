/** Lines that go along with a crash report. They never hold a token, a password or card data. */
export interface CrashLog {
  log(line: string): void;
}
