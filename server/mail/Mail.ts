import { createTransport } from 'nodemailer';

/** Milliseconds to wait for the mail server. A parent is waiting, too. */
const PATIENCE = 10_000;

/** Letters to parents, sent through the mail account that an SMTP address names. */
export class Mail {
  private readonly transport;
  private readonly sender: string;

  constructor(address: string) {
    const { username, hostname, searchParams } = new URL(address);
    const login = decodeURIComponent(username);
    this.sender = searchParams.get('from') ?? (login.includes('@') ? login : `zendry@${hostname}`);
    this.transport = createTransport({
      url: address,
      connectionTimeout: PATIENCE,
      greetingTimeout: PATIENCE,
      socketTimeout: PATIENCE,
    });
  }

  /** Whether the mail server can be reached and accepts the login. */
  async isReady(): Promise<boolean> {
    try {
      return await this.transport.verify();
    } catch (error) {
      console.error(`No letter can be sent: ${(error as Error).message}`);
      return false;
    }
  }

  async send(receiver: string, subject: string, text: string): Promise<void> {
    await this.transport.sendMail({
      from: { name: 'Zendry', address: this.sender },
      // An object, as one text could be read as several addresses.
      to: { name: '', address: receiver },
      subject,
      text,
    });
  }
}
