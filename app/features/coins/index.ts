export { InviteRow, openTasks } from './openTasks';
export { showTaskNotice } from './showTaskNotice';
export { TaskHomeInView } from './TaskHomeInView';
