/** Whether the device has a network. The game needs none once it has loaded; advertisements do. */
import { bridge } from './bridge';

export interface Connection {
  readonly isOnline: boolean;
  onOnline(listener: () => void): void;
  onOffline(listener: () => void): void;
}

/** The shell of the packaged app has said so. Its browser may not know. */
let isCutOff = false;

export const connection: Connection = {
  get isOnline() {
    return navigator.onLine && !isCutOff;
  },
  onOnline(listener) {
    window.addEventListener('online', listener);
    bridge.onOnline(listener);
  },
  onOffline(listener) {
    window.addEventListener('offline', listener);
    bridge.onOffline(listener);
  },
};

bridge.onOffline(() => {
  isCutOff = true;
});
connection.onOnline(() => {
  isCutOff = false;
});
