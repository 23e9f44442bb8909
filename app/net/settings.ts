/** Where the service is: at the app's own address unless the build says otherwise. */
export const host: string = import.meta.env.VITE_API_HOST || `${location.origin}/api`;
/** Where uploads go. The storage's client puts the bucket and its region in. */
export const storageDomain: string =
  import.meta.env.VITE_STORAGE_DOMAIN || `${new URL(host).host}/cos/{Bucket}/{Region}`;
export const appVersion = '3.0.6';
export const packageName = 'app.melvo';
