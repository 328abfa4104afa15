import { type AddressInfo, connect, createServer, type Server, type Socket } from 'node:net';

/**
 * A connection between one device and the backend. `cut` also breaks open sockets, which browsers keep when a test sets
 * them offline.
 */
export class Line {
  private isCut = false;
  private readonly ends = new Set<Socket>();

  private constructor(
    private readonly server: Server,
    readonly url: string,
  ) {}

  static async open(backendUrl: string): Promise<Line> {
    const server = createServer();
    await new Promise<void>(resolve => server.listen(0, resolve));
    const line = new Line(server, `http://localhost:${(server.address() as AddressInfo).port}`);
    server.on('connection', device => line.lead(device, connect(Number(new URL(backendUrl).port), 'localhost')));
    return line;
  }

  cut(): void {
    this.isCut = true;
    for (const end of this.ends) end.resetAndDestroy();
  }

  mend(): void {
    this.isCut = false;
  }

  close(): void {
    this.server.close();
    this.cut();
  }

  private lead(device: Socket, backend: Socket): void {
    for (const [end, other] of [
      [device, backend],
      [backend, device],
    ]) {
      this.ends.add(end);
      end.on('error', () => other.destroy());
      end.on('close', () => {
        this.ends.delete(end);
        other.destroy();
      });
      end.pipe(other);
    }
    if (this.isCut) this.cut();
  }
}
