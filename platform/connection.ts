/** Whether the device has a network. The game needs none once it has loaded; advertisements do. */
export interface Connection {
  readonly isOnline: boolean;
  onOnline(listener: () => void): void;
  onOffline(listener: () => void): void;
}

export const connection: Connection = {
  get isOnline() {
    return navigator.onLine;
  },
  onOnline: (listener) => window.addEventListener('online', listener),
  onOffline: (listener) => window.addEventListener('offline', listener),
};
