import { createServer, type Server, type Socket } from 'node:net';

/** As much of a mail server as it takes to receive letters. */
export class Mailbox {
  readonly letters: string[] = [];
  private readonly server: Server = createServer(socket => this.receive(socket));

  /** The address under which letters can be sent to it. */
  async open(): Promise<string> {
    await new Promise<void>(resolve => this.server.listen(0, '127.0.0.1', resolve));
    const { port } = this.server.address() as { port: number };
    return `smtp://127.0.0.1:${port}`;
  }

  close(): void {
    this.server.close();
  }

  private receive(socket: Socket): void {
    let text = '';
    let isLetter = false;
    socket.write('220 Ready\r\n');
    socket.on('data', data => {
      text += data;
      if (!text.endsWith(isLetter ? '\r\n.\r\n' : '\r\n')) return;
      if (isLetter) this.letters.push(text.replace(/=\r\n/g, '').replaceAll('=3D', '='));
      isLetter = !isLetter && text.startsWith('DATA');
      if (text.startsWith('QUIT')) socket.end('221 Bye\r\n');
      else socket.write(isLetter ? '354 Go on\r\n' : '250 Good\r\n');
      text = '';
    });
  }
}
