/*
 * Ties each report of signing in to its event name and the properties sent along.
 */
import { type Report, reportsOf, row } from '#/reports';

export const SensorsUtil = reportsOf({
  reportLoginPageShow: row('Login_Page_Show'),
  reportLoginPageClick: row('Login_Page_Click', 'btn_name'),
  reportLoginDialogShow: row('LoginDialogShow'),
  reportLoaded: (): Report => ({ event: 'Loaded', properties: { page_names: '登陆页', page_phone: 'android' } }),
  // The default reason holds when the caller gives only the type, as `googleLogin` does when it
  // ends up without an account.
  reportLoginError: (type: string, error = '取消登录'): Report => ({
    event: 'LoginError',
    properties: { login_type: type, reason: error },
  }),
  reportGenderDialogClose: row('GenderDialogClose'),
});
