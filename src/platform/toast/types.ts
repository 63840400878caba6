export interface ToastRequest {
  type: 'customSuccess' | 'customError';
  text1: string;
  props?: { showIcon?: boolean };
}

export interface Toasts {
  /** Shows a message for a moment; a newer one takes its place. */
  show(toast: ToastRequest): void;
  /** The system's own short notice on Android, a plain message elsewhere. */
  showShort(text: string): void;
  /** For the one component that draws them. */
  onShow(listener: (toast: ToastRequest) => void): () => void;
}
