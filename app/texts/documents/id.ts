/**
 * Holds the Indonesian terms and privacy text, seven sections in the first and five in the second,
 * as in English. The file name has to be the code that readDocument is given. Some devices still
 * report Indonesian as "in"; languageCode turns "in-ID" into "in" and then into "id", which is the
 * name used here. Under another name the file would go unread and the English texts would be
 * served without an error.
 */
export const protocol = `# Apa itu Melvo
Dengan Melvo, Anda bisa mengobrol dengan karakter. Semuanya orang dewasa, dan semuanya rekaan. Sebuah program menulis kata-kata mereka; tidak ada orang di ujung sana.
# Apa yang bukan Melvo
Karakter bisa mengatakan hal yang salah dengan penuh percaya diri. Jangan jadikan kata-kata mereka sebagai nasihat tentang kesehatan, hukum, atau uang. Jika ada yang dalam bahaya, mintalah pertolongan di tempat Anda tinggal.
# Akun Anda
Anda menggunakan Melvo dengan akun perangkat ini atau dengan akun yang Anda pilih saat masuk. Siapa pun yang memegang perangkat ini dapat membuka akunnya. Anda dapat menghapus akun di Pengaturan kapan saja.
# Apa yang Anda tulis
Kata-kata dan gambar Anda tetap milik Anda. Jangan gunakan Melvo untuk hal yang melanggar hukum atau menyakiti orang lain. Tidak boleh ada konten seksual tentang anak di bawah umur, selamanya.
# Usia Anda
Beri tahu kami usia Anda yang sebenarnya. Jika Anda berusia di bawah 18 tahun, Anda tidak akan bertemu karakter atau melihat gambar yang dibuat untuk orang dewasa.
# Koin
Koin dipakai untuk membayar fitur tambahan di Melvo. Koin tidak memerlukan biaya, tidak bernilai di luar aplikasi, dan tidak dapat diuangkan.
# Tanpa janji
Melvo disediakan apa adanya. Bisa saja ada kesalahan, dan apa yang disimpannya bisa hilang. Salinlah apa yang tidak ingin Anda kehilangan.`;

/**
 * Keeps the form of the other languages: a heading line with "# ", then its paragraph on a single
 * line. A paragraph broken in two would carry that break into the text. The reader is addressed as
 * "Anda" throughout, and "Pengaturan" is the place for deleting the account in both documents, so
 * a new wording belongs in both.
 */
export const policy = `# Di mana data Anda
Semua yang Melvo ketahui tentang Anda tersimpan di komputer yang menjalankannya: milik Anda sendiri, atau milik orang yang memberi Anda alamatnya. Siapa pun yang mengelola komputer itu dapat membacanya. Melvo tidak mengirimkannya kepada siapa pun lagi.
# Apa yang disimpan di sana
Profil, obrolan, gambar yang Anda unggah, koin, dan pengaturan Anda. Jika Anda masuk dengan akun lain: nama dan alamat email yang diberikan akun itu. Melvo juga menghitung seberapa sering halaman dan tombol digunakan, tetapi tidak mencatat oleh siapa.
# Apa yang disimpan di perangkat ini
Status masuk, pengaturan, dan salinan dari apa yang terakhir Anda lihat, agar aplikasi cepat terbuka. Untuk menghapusnya, bersihkan data situs ini di browser Anda.
# Mikrofon, kamera, dan notifikasi
Melvo meminta izin sebelum menggunakannya, dan hanya saat Anda menginginkan sesuatu yang memerlukannya. Browser Anda mengubah ucapan Anda menjadi teks; untuk itu, beberapa browser mengirim suara Anda ke pembuatnya.
# Cara menghapusnya
Hapus akun Anda di Pengaturan. Profil, obrolan, dan gambar Anda langsung hilang, dan tidak ada yang dapat mengembalikannya.`;
