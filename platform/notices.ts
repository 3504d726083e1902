/** Short messages with one button, for the grown-up next to the child. */
export interface Notices {
  /** Covers the game until the button is tapped. */
  block(text: string): Promise<void>;
  /**
   * A line at the top of the page, in place of an earlier one. It stays until its button is tapped, and only so many
   * seconds, or while it is needed. Tells whether the button was tapped.
   */
  tell(text: string, button: string, stay: number | (() => boolean)): Promise<boolean>;
}

/** The last line told. */
let line: HTMLDialogElement | undefined;

export const notices: Notices = {
  async block(text) {
    await show(text, 'OK', (notice) => notice.showModal());
  },
  tell: (text, button, stay) =>
    show(text, button, (notice) => {
      line?.close();
      line = notice;
      notice.classList.add('line');
      notice.show();
      const told = Date.now();
      const isOver = () => (typeof stay === 'number' ? Date.now() > told + stay * 1000 : !stay());
      const check = setInterval(() => isOver() && notice.close(), 250);
      notice.addEventListener('close', () => clearInterval(check));
    }),
};

function show(text: string, button: string, open: (notice: HTMLDialogElement) => void): Promise<boolean> {
  const notice = document.createElement('dialog');
  const words = document.createElement('p');
  const answer = document.createElement('button');
  notice.className = 'notice';
  words.textContent = text;
  answer.textContent = button;
  answer.addEventListener('click', () => notice.close('tapped'));
  notice.append(words, answer);
  document.body.append(notice);
  open(notice);
  return new Promise((resolve) =>
    notice.addEventListener('close', () => {
      notice.remove();
      resolve(notice.returnValue === 'tapped');
    }),
  );
}
