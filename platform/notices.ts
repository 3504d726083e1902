/** Short messages with one button, for the grown-up next to the child. */
export interface Notices {
  /** Covers the game until the button is tapped. */
  block(text: string, button?: string): Promise<void>;
  /** A line at the foot of the page. Tells whether its button was tapped before it went by itself. */
  tell(text: string, button: string, seconds?: number): Promise<boolean>;
}

export const notices: Notices = {
  async block(text, button = 'OK') {
    await show(text, button, (notice) => notice.showModal());
  },
  tell: (text, button, seconds) =>
    show(text, button, (notice) => {
      notice.show();
      if (seconds) setTimeout(() => notice.close(), seconds * 1000);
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
