import { type AddressInfo, connect, createServer, type Socket } from 'node:net';

/** Where the line breaks when the next message goes over it. */
export type Break = 'question' | 'answer' | 'reply';

const isMessage = (sent: Buffer) => sent.includes('/base/AiChat/chat?');

/** The line between phone and service, which can break at any byte. */
export class Line {
  port = 0;
  private next?: Break;
  private readonly server = createServer(phone => this.join(phone));

  constructor(private readonly to: number) {}

  async open() {
    await new Promise<void>(resolve => this.server.listen(0, '127.0.0.1', resolve));
    this.port = (this.server.address() as AddressInfo).port;
  }

  /** The next message doesn't get through. */
  breakAt(next?: Break) {
    this.next = next;
  }

  close() {
    this.server.close();
  }

  private join(phone: Socket) {
    const service = connect(this.to, '127.0.0.1');
    let reply = false;
    const cut = () => {
      this.next = undefined;
      phone.destroy();
      service.destroy();
    };
    phone.on('data', sent => {
      const breaks = isMessage(sent) ? this.next : undefined;
      if (breaks === 'question') return cut();
      service.write(sent);
      // It arrives, and nobody hears what becomes of it.
      if (breaks === 'answer') setTimeout(cut, 30);
      reply = breaks === 'reply';
    });
    service.on('data', said => {
      if (!reply || !said.includes('data:')) return phone.write(said);
      phone.write(said.subarray(0, said.length / 2));
      setTimeout(cut, 10);
    });
    for (const [one, other] of [[phone, service] as const, [service, phone] as const])
      one.on('error', () => other.destroy()).on('close', () => other.destroy());
  }
}
