// Ways out of the account.
import { get } from '../endpoint';

export const settings = {
  logout: get('/user/login/loginOut'),
  deleteAccount: get('/user/Center/loginOff'),
};
