import { Buffer } from 'node:buffer';
import { request } from 'node:http';
import { nothing } from './answers';

export class EventEmitter {
  private listeners = new Map<(...given: unknown[]) => void, string>();
  addListener(name: string, listen: (...given: unknown[]) => void) {
    this.listeners.set(listen, name);
    return { remove: () => this.listeners.delete(listen) };
  }
  emit(name: string, ...given: unknown[]) {
    for (const [listen, heard] of [...this.listeners]) if (heard === name) listen(...given);
  }
  removeAllListeners() {
    this.listeners.clear();
  }
}

export class SharedObject extends EventEmitter {
  release() {}
}

export class NativeResponse extends SharedObject {
  status = 0;
  statusText = '';
  url = '';
  redirected = false;
  _rawHeaders: [string, string][] = [];
  data = Buffer.alloc(0);
  async arrayBuffer() {
    return new Uint8Array(this.data).buffer;
  }
  async startStreaming() {
    return new Uint8Array(this.data);
  }
  async text() {
    return this.data.toString();
  }
}

export class NativeRequest extends SharedObject {
  private response: NativeResponse;
  cancel = nothing;
  constructor(response: NativeResponse) {
    super();
    this.response = response;
  }
  start(url: string, { method, headers }: { method: string; headers: [string, string][] }, body?: Uint8Array) {
    return new Promise<void>((resolve, reject) => {
      const asked = request(url, { method, headers: Object.fromEntries(headers) }, answer => {
        const parts: Buffer[] = [];
        answer.on('data', part => parts.push(part));
        answer.on('end', () => {
          Object.assign(this.response, {
            status: answer.statusCode,
            url,
            _rawHeaders: Object.entries(answer.headers),
            data: Buffer.concat(parts),
          });
          resolve();
        });
      });
      this.cancel = () => asked.destroy();
      asked.on('error', reject).end(body);
    });
  }
}
