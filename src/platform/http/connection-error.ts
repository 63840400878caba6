/** No answer came: no network, no such server, or the time limit ran out. */
export class ConnectionError extends Error {
  constructor(message = 'Network request failed') {
    super(message);
    this.name = 'ConnectionError';
  }
}
