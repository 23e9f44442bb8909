/*
 * Holds one document in the current language and reads it again whenever `texts.code` changes.
 */
import { observableRef, reaction } from 'mobx';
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

  /**
   * An arrow function, because `reaction` calls it detached. A failed read and an empty text both
   * end as `failed`.
   */
  load = async () => {
    this.text = '';
    this.failed = false;
    this.text = await readDocument(this.name, texts.code).catch(() => '');
    this.failed = !this.text;
  };
}
