/** Tests see what is stored and let a call fail: `secureStore.get.mockRejectedValueOnce(...)`. */
export const contents = new Map<string, string>();

export const secureStore = {
  get: jest.fn(async (name: string) => contents.get(name) ?? null),
  set: jest.fn(async (name: string, text: string) => void contents.set(name, text)),
  delete: jest.fn(async (name: string) => void contents.delete(name)),
};

export const secureNotes = secureStore;
