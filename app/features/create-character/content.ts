import type { CharacterDraft, RoleInfo } from '#wire';

/** All that can be said about somebody before they are made, as drafts keep it. */
export const nobody = {
  avatar: '',
  bigAvatar: '',
  nickname: '',
  /** "1" male, "2" female, "0" non-binary. */
  sex: '',
  introduce: '',
  description: '',
  initialMessage: '',
  exampleDialogs: '',
  /** "1" for the user alone. */
  roleType: '0',
  roleVoice: '',
  roleVoiceName: '',

  // How they look
  imagePrompt: '',
  roleStyle: '',
  ethnicity: '',
  hairStyle: '',
  hairColor: '',
  bodyType: '',

  // What nobody is asked for any more, and older characters have
  relationship: '',
  occupation: '',
  hobbies: '',
  definition: '',
  personality: '',
};
export type Content = typeof nobody;

export const fromDraft = ({ draftContent }: CharacterDraft): Content => {
  const { sex = '' } = draftContent;
  const known = Object.entries(draftContent).filter(([, value]) => value);
  return { ...nobody, ...Object.fromEntries(known), sex: sex === '-1' ? '' : sex };
};

export const fromRole = (role: RoleInfo): Content => ({
  ...nobody,
  avatar: role.avatar,
  bigAvatar: role.bigAvatar,
  nickname: role.nickname,
  sex: role.sex,
  introduce: role.roleDesc,
  description: role.background,
  initialMessage: role.initialMessage,
  exampleDialogs: role.exampleDialogs,
  roleType: role.isPrivate ? '1' : '0',
  relationship: role.relationship,
  occupation: role.occupation,
  hobbies: role.hobbies.join(),
  definition: role.definition,
  personality: role.personality,
});
