/** A script for the page: notes whether the database's worker still has messages to answer. */
export const watchDatabase = () => {
  const unanswered = new Set<unknown>();
  const note = () => {
    document.documentElement.dataset.database = unanswered.size > 0 ? 'busy' : 'idle';
  };
  globalThis.Worker = new Proxy(Worker, {
    construct(type, given: ConstructorParameters<typeof Worker>) {
      const worker = new type(...given);
      worker.addEventListener('message', ({ data }) => {
        unanswered.delete(data?.id);
        note();
      });
      return worker;
    },
  });
  Worker.prototype.postMessage = new Proxy(Worker.prototype.postMessage, {
    apply(post, worker, [message, ...options]) {
      Reflect.apply(post, worker, [message, ...options]);
      // Only the database numbers its messages.
      if (message?.id === undefined) return;
      unanswered.add(message.id);
      note();
    },
  });
};

export const isDatabaseBusy = () => document.documentElement.dataset.database === 'busy';
