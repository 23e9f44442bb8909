export { openCreateCharacterFast } from './openFast';
export { editCharacter, openCreateCharacter, openEditor } from './openForm';
