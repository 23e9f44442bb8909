export { openCreateCharacterFast } from './openFast';
export { editCharacter, openCreateCharacter, openEditor } from './openForm';
export { OwnCharactersPart } from './own/OwnCharactersPart';
export { changePrivate, deleteCharacter } from './own/ownActions';
export { openVoices } from './voice/openVoices';
