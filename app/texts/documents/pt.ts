/**
 * Holds the Portuguese wording of two documents for users as plain strings: the terms of use here
 * and, below, what is stored about them. In both, a line that begins with "# " is a title and the
 * single line after it is its whole text, with no blank lines between. Keep to that pattern when
 * editing, since nothing else in the strings marks a section. A template literal keeps line breaks
 * and indentation as typed, so the text has to start at the left edge.
 */
export const protocol = `# O que é o Melvo
Com o Melvo, você conversa com personagens. Todos são adultos e todos são inventados. Quem escreve o que eles dizem é um programa; não há ninguém do outro lado.
# O que ele não é
Personagens dizem coisas erradas com toda a confiança. Não tome as palavras deles como conselho sobre saúde, leis ou dinheiro. Se alguém estiver em perigo, peça ajuda onde você mora.
# Sua conta
Você usa o Melvo com a conta deste dispositivo ou com uma que escolher ao entrar. Quem estiver com este dispositivo pode abrir a conta dele. Você pode excluir sua conta em Configurações a qualquer momento.
# O que você escreve
Suas palavras e imagens continuam sendo suas. Não use o Melvo para nada que viole a lei ou machuque alguém. Nada de conteúdo sexual sobre menores, nunca.
# Sua idade
Informe sua idade verdadeira. Se você tem menos de 18 anos, não vai encontrar personagens nem ver imagens feitas para adultos.
# Moedas
As moedas pagam extras dentro do Melvo. Elas não custam nada, não valem nada fora do app e não podem ser trocadas por dinheiro.
# Sem promessas
O Melvo é oferecido como está. Ele pode ter falhas, e o que guarda pode se perder. Copie o que você não quer perder.`;

/**
 * These statements have to agree with what the app stores and sends. Both documents name
 * Configurações as the place to delete the account, so a new name for it must be changed in each.
 */
export const policy = `# Onde estão seus dados
Tudo o que o Melvo sabe sobre você fica no computador em que ele roda: o seu ou o de quem lhe deu o endereço. Quem cuida desse computador pode ler esses dados. O Melvo não os envia a mais ninguém.
# O que fica guardado lá
Seu perfil, seus chats, as imagens que você envia, suas moedas e suas configurações. Se você entrar com outra conta: o nome e o e-mail que ela fornece. O Melvo também conta quantas vezes as páginas e os botões são usados, mas não por quem.
# O que fica guardado neste dispositivo
Seu login, suas configurações e cópias do que você viu por último, para que o app abra rápido. Para removê-los, limpe os dados deste site no seu navegador.
# Microfone, câmera e notificações
O Melvo pede permissão antes de usá-los, e só quando você quer algo que precisa deles. Seu navegador transforma o que você diz em texto; para isso, alguns navegadores enviam o som ao fabricante deles.
# Como excluir tudo
Exclua sua conta em Configurações. Seu perfil, seus chats e suas imagens somem na hora, e ninguém pode trazê-los de volta.`;
