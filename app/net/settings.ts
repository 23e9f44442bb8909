/** Where the service is: at the app's own address unless the build says otherwise. */
export const host: string = import.meta.env.VITE_API_HOST || `${location.origin}/api`;
export const appVersion = '3.0.6';
export const packageName = 'app.melvo';
