/** A short word on a picture. */
export const HomeCategoryTag = ({ text }: { text: string }) =>
  text && (
    <span className="block h-18 max-w-full truncate rounded-6 border-1 border-white/20 bg-black/30 px-6 text-10 leading-16 text-white">
      {text}
    </span>
  );
