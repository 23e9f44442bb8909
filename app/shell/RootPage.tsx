/** The first page: decides what a user sees when the app opens. */
export function RootPage() {
  return (
    <div className="grid h-full place-items-center">
      <img src="/icon.svg" alt="Melvo" className="size-96" />
    </div>
  );
}
