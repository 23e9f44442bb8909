import { action, observableRef, reaction } from 'mobx';
import { PageModel } from '#/nav';
import { readDocument, texts } from '#/texts';

export class DocumentModel extends PageModel {
  /** Empty until it is there. */
  @observableRef accessor text = '';
  @observableRef accessor failed = false;

  constructor(readonly name: 'protocol' | 'policy') {
    super();
    this.own(reaction(() => texts.code, this.load, { fireImmediately: true }));
  }

  load = async () => {
    this.set('', false);
    const text = await readDocument(this.name, texts.code).catch(() => '');
    this.set(text, !text);
  };

  @action private set(text: string, failed: boolean) {
    this.text = text;
    this.failed = failed;
  }
}
