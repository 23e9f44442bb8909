/** The name above a field of a form, with the mark of those that must be filled in. */
export const FieldTitle = ({ required, children }: { required?: boolean; children: string }) => (
  <h2 className="flex gap-2 pb-10 font-semibold text-16 leading-24">
    {required && (
      <span aria-hidden className="text-main">
        *
      </span>
    )}
    {children}
  </h2>
);
