/**
 * Holds the Spanish terms and privacy text, with the same headings in the same order as the
 * English ones. readDocument finds the file by its name, so the code "es" leads here; languageCode
 * makes that out of a device's "es-MX" too. The fallback to English works for a whole file, not
 * for a single export: if one were missing here, the reader would get undefined, and the compiler
 * wouldn't notice, since the glob is simply declared to have the English shape.
 */
export const protocol = `# Qué es Melvo
En Melvo chateas con personajes. Todos son adultos y todos son inventados. Lo que dicen lo escribe un programa; no hay nadie al otro lado.
# Qué no es
Los personajes dicen cosas equivocadas con toda seguridad. No tomes sus palabras como consejos sobre salud, leyes o dinero. Si alguien está en peligro, pide ayuda donde vives.
# Tu cuenta
Usas Melvo con la cuenta de este dispositivo o con la que elijas al iniciar sesión. Quien tenga este dispositivo puede abrir su cuenta. Puedes eliminar tu cuenta en Configuraciones en cualquier momento.
# Lo que escribes
Tus palabras y tus imágenes siguen siendo tuyas. No uses Melvo para nada que viole la ley o lastime a alguien. Nada sexual sobre menores, nunca.
# Tu edad
Dinos tu edad verdadera. Si tienes menos de 18 años, no encontrarás personajes ni verás imágenes para adultos.
# Monedas
Las monedas pagan los extras dentro de Melvo. No cuestan nada, no valen nada fuera de la app y no se pueden cambiar por dinero.
# Sin promesas
Melvo se ofrece tal como es. Puede tener fallas, y lo que guarda puede perderse. Haz una copia de lo que no quieras perder.`;

/**
 * Its five sections match the English policy one by one, so a fact changed there has to change
 * here as well. Both texts send the reader to "Configuraciones" to delete the account.
 */
export const policy = `# Dónde están tus datos
Todo lo que Melvo sabe de ti está en la computadora que lo ejecuta: la tuya o la de quien te dio su dirección. Quien administra esa computadora puede leerlo. Melvo no se lo envía a nadie más.
# Qué se guarda allí
Tu perfil, tus chats, las imágenes que subes, tus monedas y tu configuración. Si inicias sesión con otra cuenta: el nombre y el correo electrónico que esta proporciona. Melvo también cuenta cuántas veces se usan las páginas y los botones, pero no quién los usa.
# Qué se guarda en este dispositivo
Tu inicio de sesión, tu configuración y copias de lo último que viste, para que la app se abra rápido. Para quitarlos, borra los datos de este sitio en tu navegador.
# Micrófono, cámara y notificaciones
Melvo pide permiso antes de usarlos, y solo cuando quieres algo que los necesita. Tu navegador convierte en texto lo que dices; para eso, algunos navegadores envían el sonido a su fabricante.
# Cómo eliminarlo
Elimina tu cuenta en Configuraciones. Tu perfil, tus chats y tus imágenes desaparecen al instante, y nadie puede recuperarlos.`;
