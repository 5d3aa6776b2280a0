/**
 * Supplies the Indonesian interface texts as one nested object literal, grouped by screen, dialog
 * or feature, with no logic of its own. Names in double braces, such as {{amount}}, are slots for
 * runtime values, so rewording a text must keep their spelling. Some sentences are split into
 * pieces whose outer spaces matter: in petLevelUp.readyToUpModal, titleStart, titleLevelUp with
 * level 5 and titleEnd join to "NFT Siap untuk 5 Level Naik", and trimming the middle piece would
 * run the words together. Without "as const" the values are typed as plain string, so typeof id
 * captures the key structure, not the wording.
 */
export const id = {
  createWalletPassphrase: {
    title: 'Frasa Benih Anda',
    text: 'Tuliskan 12 kata ini di selembar kertas. Perhatikan urutannya saat mencatat, lalu simpan di tempat yang aman.',
    button: 'Lanjutkan',
    loading: 'Membuat frasa benih..',
  },
  createWalletVerification: {
    title: 'Verifikasi',
    text: 'Pilih kata yang benar sesuai nomornya (urutan kata di layar sebelumnya)',
    button: 'Lanjutkan',
    errors: {
      passphraseNotCorrect: 'Urutan kata salah. Pilih kata yang benar sesuai urutannya',
    },
    loading: 'Memeriksa frasa benih..',
  },
  createWalletFirst: {
    title: 'Catat Frasa Benih Anda',
    button: 'Saya Siap, Lanjutkan',
    text: 'Jika perangkat Anda hilang, Anda dapat memulihkan dompet dengan frasa benih. Jika frasa benih juga hilang, kami tidak dapat memulihkan dompet Anda dan dana di dalamnya akan hilang',
  },
  importWalletInit: {
    title: 'Kami Menemukan Akun Anda',
    text: 'Anda masuk dari perangkat lain dan belum memiliki akses ke dompet yang terhubung. Masukkan 12 kata frasa benih dompet Anda untuk melanjutkan',
    pets: 'Hewan Peliharaan',
    import: 'Impor Dompet',
    loading: 'Mengimpor dompet..',
  },
  importWalletScreen: {
    title: 'Impor Dompet',
    text: 'Masukkan 12 kata frasa benih agar Anda dapat menggunakan dompet di dalam aplikasi',
    listTitle: 'Frasa benih',
    inputPlaceholder: 'Ketik di sini',
    clearAll: 'Bersihkan semua',
    importWallet: 'Impor',
    privateKeyButton: 'Impor dari Kunci Pribadi',
    privateKeyModal: {
      title: 'Impor dari Kunci Pribadi',
      text: 'Jika tidak memiliki frasa benih, Anda dapat mengimpor dompet dengan kunci pribadi',
      label: 'Kunci Pribadi',
      placeholder: 'Masukkan kunci pribadi',
      button: 'Impor',
    },
    errors: {
      mnemonicError: 'Dompet dengan 12 kata frasa benih ini tidak ditemukan. Periksa kembali atau masukkan frasa lain',
      privateKeyError:
        'Dompet dengan kunci pribadi ini tidak ditemukan. Periksa kembali atau masukkan kunci pribadi lain',
      walletNotEqual: 'Dompet yang Anda masukkan tidak cocok dengan dompet akun ini',
      walletAlreadyVerified: 'Dompet ini milik akun lain dan tidak dapat diimpor',
    },
    success: 'Dompet berhasil diimpor',
  },
  createWalletInit: {
    createButton: 'Buat Dompet',
    importButton: 'Impor Dompet',
    slider: {
      titleSlide1: 'Hubungkan Dompet',
      textSlide1: 'Buat dompet baru atau impor dompet yang sudah ada dengan 12 kata frasa benih Anda',
      titleSlide2: 'Dompet dalam Kendali Anda',
      titleSlide3: 'Pulihkan Akun',
      textSlide3:
        'Jika Anda kehilangan akses ke perangkat dan frasa benih, kami tidak dapat memulihkan dompet Anda dan dana di dalamnya akan hilang.',
      textSlide2:
        'Zolvane menggunakan dompet nonkustodial: hanya Anda yang memegang kunci pribadi. Kunci itu mengendalikan kripto Anda dan membuktikan bahwa dana tersebut milik Anda',
    },
  },
  createWalletSuccess: {
    title: 'Dompet Berhasil Dibuat',
    text: 'Selamat! Dompet Anda berhasil dibuat. Anda dapat mulai menggunakan akun sekarang',
    button: 'Ke Langkah Terakhir',
    buttonNew: 'Lanjutkan',
  },
  importWalletSuccess: {
    title: 'Dompet Berhasil Diimpor',
    text: 'Selamat! Dompet Anda berhasil diimpor. Anda dapat mulai menggunakan akun',
    button: 'Lanjutkan',
    buttonNew: 'Ke Langkah Terakhir',
  },
  login: {
    facebook: 'Lanjutkan dengan Facebook',
    google: 'Lanjutkan dengan Google',
    apple: 'Lanjutkan dengan Apple',
    email: 'Lanjutkan dengan Email',
    twitter: 'Lanjutkan dengan Twitter',
    emailTitle: 'Masuk / Daftar',
    creatingAccount: 'Dengan membuat akun, saya menyetujui pemrosesan data pribadi saya sesuai dengan',
    and: 'dan',
    privacyPolicy: 'Kebijakan Privasi',
    termsOfUse: 'Ketentuan Penggunaan',
    placeholderEmail: 'Masukkan email',
    labelEmail: 'Email',
    placeholderVerificationCode: 'Masukkan kode verifikasi',
    labelVerificationCode: 'Kode verifikasi akan dikirim ke email Anda',
    sendCode: 'Kirim',
    resendIn: 'Kirim ulang',
    seconds: 'sec',
    welcomeTo: 'Selamat datang di',
    codeSent: 'Kode OTP terkirim!',
    errors: {
      invalidEmailAddress: 'Alamat email tidak valid',
      emailIsRequired: 'Email wajib diisi',
      verificationCodeIsRequired: 'Kode OTP diperlukan untuk masuk ke akun Anda',
      verificationCodeIsBadOrExpired: 'Kode OTP salah atau sudah kedaluwarsa. Coba lagi',
      verificationCodeTooMuchAttempts: 'Terlalu banyak percobaan. Silakan coba lagi nanti',
      loginFailed: 'Gagal masuk',
      smthWentWrong: 'Terjadi kesalahan saat masuk. Coba lagi nanti atau gunakan cara lain',
    },
    handedSession: {
      title: 'Lanjutkan sebagai {{name}}?',
      text: 'Halaman ini dibuka untuk akun ini. Jika Anda tidak datang dari aplikasi Anda sendiri, batalkan',
      confirm: 'Lanjutkan',
      cancel: 'Batal',
    },
    loading: {
      sendingCode: 'Mengirim kode..',
      loggingIn: 'Sedang masuk.',
    },
  },
  mintPetRank: {
    title: 'Pilih Peringkat Hewan Peliharaan Anda',
    text: 'Peringkat menentukan seberapa banyak hadiah yang diperoleh hewan peliharaan Anda dari tugas harian',
    free: 'Gratis',
    roi: 'ROI ≈ ',
    dailyReward: 'Hadiah Harian ≈ ',
    buttonNext: 'Ke Langkah Berikutnya',
    disabled: 'Hanya satu peringkat Gratis yang diizinkan per akun',
    info: 'Apa Itu Peringkat?',
    whiteList: 'Daftar putih ({{amount}})',
    mysteryBox: 'Kotak Misteri',
    mysteryBoxWithAmount: 'Kotak Misteri ({{amount}})',
  },
  mintPickPhoto: {
    title: 'Pilih Foto Hewan Peliharaan Anda',
    text: 'Ambil foto hewan peliharaan Anda atau pilih foto favorit dari galeri',
    or: 'atau',
    takePhoto: 'Buka Kamera',
    selectFromGallery: 'Pilih dari Galeri',
    tips: {
      title: 'Panduan Foto Sempurna',
      visible: 'Benar',
      cut: 'Terpotong',
      blurry: 'Buram',
      glare: 'Silau',
      tipOne: 'Pencahayaan yang baik itu penting',
      tipTwo: 'Usahakan memotret dengan latar belakang netral',
      tipThree: 'Pastikan hanya ada hewan peliharaan Anda di dalam foto',
    },
    analyzingPhoto: 'Menganalisis foto Anda..',
    errors: {
      explicitContent: {
        title: 'Konten Terlarang',
        text: 'Gambar ini memuat konten terlarang. Tindakan seperti ini dapat membuat akun Anda diblokir',
      },
      uploadError: {
        title: 'Gagal Mengunggah',
        text: 'Periksa koneksi internet Anda dan coba lagi',
      },
      processImageFailed: {
        title: 'Kesalahan Gambar',
        text: 'Gambar Anda tidak dapat diproses saat ini. Coba lagi atau gunakan foto lain',
      },
      notAnimal: {
        title: 'Tidak Ada Hewan di Sini',
        text: 'Algoritme kami tidak dapat mengenali hewan di foto Anda. Silakan coba lagi dengan foto lain',
        try: 'Coba Lagi',
        cancel: 'Batal',
      },
    },
  },
  mintEditPhoto: {
    title: 'Hias Hewan Peliharaan Anda',
    text: 'Pilih latar belakang untuk hewan peliharaan NFT Anda',
    loading: 'Menyiapkan gambar Anda..',
  },
  mintNamePhoto: {
    title: 'Beri Nama Hewan Peliharaan Anda',
    text: 'Hewan peliharaan Anda layak mendapat nama terbaik. Gunakan paling banyak 20 karakter',
    inputLabel: 'Nama',
    placeHolder: 'mis. Charlie',
    buttonNext: 'Ke Langkah Berikutnya',
    infoText: 'Algoritme kami dapat mengenali hewan pada gambar dengan akurasi 99%',
    deleteNFTphoto: 'Hapus Foto',
    deleteNFTphotoText: 'Apakah Anda yakin ingin keluar? Progres Anda akan hilang',
    yesDelete: 'Ya, Kembali',
    noKeep: 'Tidak, Lanjutkan',
    errors: {
      startSpace: 'Nama tidak boleh diawali spasi',
      specialCharacters: 'Nama tidak boleh mengandung karakter khusus',
      latinCharacters: 'Nama hanya boleh berisi huruf A sampai Z',
      numbers: 'Nama tidak boleh mengandung angka',
      doubleSpaces: 'Nama tidak boleh mengandung spasi ganda',
      maxLength: 'Nama tidak boleh lebih dari 20 karakter',
      minLength: 'Nama tidak boleh kurang dari 2 karakter',
      mint: {
        title: 'Gagal untuk Mint NFT',
        petRankWrongState: 'Peringkat hewan peliharaan ini tidak tersedia untuk mint',
        obscenePetName: 'Nama hewan peliharaan tidak boleh mengandung kata kasar. Akun Anda dapat diblokir',
      },
    },
  },
  mintCheckout: {
    transaction: 'Mint NFT',
    rank: 'Pangkat',
    nftCustomization: 'NFT',
    successTitle: 'Hewan Peliharaan NFT Baru Dibuat',
    successText: 'Anda kini memiliki hewan peliharaan baru. Jangan lupa merawatnya dengan baik!',
    backToPlaying: 'Mulai Bermain',
    backToCollection: 'Lihat Koleksi',
  },
  wallet: {
    screenTitle: 'Dompet',
    loading: 'Memuat dompet..',
    emptyTitle: 'Dompet tidak dapat dimuat',
    emptyText: 'Terjadi kesalahan saat memuat dompet',
    total: 'Total',
    deposit: 'Deposit',
    withdraw: 'Menarik diri',
    trade: 'Perdagangan',
    balances: 'Timbangan',
    exchanges: 'Bursa',
    exchangesInfo: 'Anda dapat memperdagangkan token kami di bursa berikut',
    available: 'Tersedia:',
    view: 'Lihat',
    depositTo: 'Deposit ke',
    depositBEP: 'Deposit {{coin}} (BEP-20)',
    testnet: 'Testnet',
    testnetWarning: 'Aplikasi sedang berjalan di jaringan Testnet. Jangan setor token asli di sini',
    howToPurchaseBNB: 'Cara Membeli BNB',
    howToPurchaseZLV: 'Cara Membeli ZLV',
    warning: 'Pastikan Anda menyetor token ke alamat dan jaringan yang benar (BEP-20)',
    withdrawFrom: 'Tarik dari',
    transactionHistory: 'Riwayat transaksi',
    viewOnBscScan: 'Lihat di BscScan',
    noTransactionYet: 'Belum Ada Transaksi',
    noTransactionYetInfo: 'Anda belum melakukan transaksi apa pun',
    transactionDetails: 'Detail Transaksi',
    amount: 'Jumlah',
    type: 'Jenis',
    date: 'Tanggal',
    fromAddress: 'Dari Alamat',
    toAddress: 'Ke Alamat',
    blockChainFee: 'Biaya Blockchain',
    loadingWithdraw: 'Mengirim transaksi..',
    payoutDearer: {
      title: 'Biaya Telah Naik',
      text: 'Pembayaran Anda menunggu dan tidak ada yang hilang. Periksa jumlah yang baru, lalu konfirmasi lagi',
    },
    payoutGone: {
      title: 'Sudah Dibayarkan',
      text: 'Tidak ada yang dikirim: pembayaran sebelumnya baru saja selesai. Periksa saldo Anda sebelum meminta yang baru',
    },
    payoutWaiting: {
      title: 'Pembayaran Anda Menunggu',
      text: '{{amount}} sudah keluar dari saldo, tetapi belum sampai ke dompet Anda. Tidak ada yang hilang: selesaikan pembayaran untuk menerimanya',
      button: 'Selesaikan Pembayaran',
    },
    transactions: {
      coin: {
        DEPOSIT: {
          name: 'Deposit',
          text: 'Kripto telah masuk ke dompet Anda. Lihat riwayat transaksi untuk detail selengkapnya',
        },
        WITHDRAW: {
          name: 'Penarikan',
          text: 'Kripto telah dikirim dari dompet Anda. Silakan hubungi platform penerima untuk mendapatkan bukti transaksi',
        },
        SWAP: {
          name: 'Tukar',
          text: 'Kripto telah ditukar dengan kripto lain melalui DEX bawaan.',
        },
        CLAIM: {
          name: 'Hadiah Diklaim',
          text: 'Hadiah telah diklaim dan ditransfer ke saldo dompet Anda',
        },
        NFT_PAYMENT: {
          name: 'Pembayaran NFT',
          text: 'Kripto digunakan di aplikasi untuk membayar mint, pemulihan kesehatan, atau peningkatan. Lihat riwayat transaksi untuk detail selengkapnya',
        },
        UNKNOWN: {
          name: 'Lainnya',
          text: 'Transaksi jaringan lainnya, termasuk persetujuan, biaya, dan sebagainya. Lihat riwayat transaksi untuk detail selengkapnya',
        },
        CONFIRMED: {
          title: 'Selesai',
        },
        FAILED: {
          title: 'Gagal',
          text: 'Karena gangguan jaringan, transaksi Anda tidak dapat diproses',
        },
        PENDING: {
          title: 'Pending',
          text: 'Transaksi belum dikonfirmasi oleh jaringan. Biasanya perlu waktu 5 menit hingga 1 jam',
        },
      },
      nft: {
        DEPOSIT: {
          name: 'Deposit',
          text: 'NFT telah masuk ke dompet Anda. Lihat riwayat transaksi untuk detail selengkapnya',
        },
        WITHDRAW: {
          name: 'Penarikan NFT',
          text: 'NFT telah dikirim dari Zolvane. Silakan hubungi platform penerima untuk mendapatkan bukti transaksi',
        },
        MINT: {
          name: 'Mint',
          text: 'NFT telah dicetak di aplikasi Zolvane',
        },
        CONFIRMED: {
          title: 'Selesai',
        },
        FAILED: {
          title: 'Gagal',
          text: 'Karena pemeliharaan teknis pada jaringan, transaksi Anda tidak dapat diproses',
        },
        PENDING: {
          title: 'Pending',
          text: 'Transaksi belum dikonfirmasi oleh jaringan. Biasanya perlu waktu 5 menit hingga 1 jam',
        },
      },
      reward: {
        GameIterationReward: {
          title: 'Hadiah Tugas',
          text: 'Hadiah terkunci dari penyelesaian tugas harian',
        },
        ReferralReward: {
          title: 'Hadiah Rujukan',
          text: 'Hadiah rujukan atas aktivitas pengguna lain di aplikasi',
        },
        Claim: {
          title: 'Klaim Hadiah',
          text: 'Transaksi klaim mengubah hadiah virtual VZLVP Anda yang tersedia menjadi ZLVP di Dompet Utama',
        },
        PetLevelUpPayment: {
          title: 'Hewan Naik Level',
          text: 'Pembayaran internal untuk menaikkan level hewan peliharaan',
        },
        PetRankUpPayment: {
          title: 'Hewan Naik Peringkat',
          text: 'Pembayaran internal untuk menaikkan peringkat hewan peliharaan',
        },
        PetRevivePayment: {
          title: 'Hewan Hidup Kembali',
          text: 'Pembayaran internal untuk menghidupkan kembali hewan peliharaan',
        },
        PetHealUpPayment: {
          title: 'Pemulihan Kesehatan',
          text: 'Pembayaran internal untuk memulihkan kesehatan hewan peliharaan',
        },
        MintBonus: {
          title: 'Bonus Mint',
          text: 'Hadiah bonus untuk mint NFT',
        },
        CharityDonation: {
          title: 'Donasi Amal',
          text: 'Donasi kepada organisasi amal pilihan Anda',
        },
        GameIterationRewardSubtransaction: {
          title: 'Hadiah Tugas',
          text: 'Hadiah terkunci dari penyelesaian tugas harian',
        },
        CONFIRMED: {
          title: 'Selesai',
        },
        PENDING: {
          title: 'Pending',
          text: 'Transaksi klaim sudah dibuat tetapi belum selesai. Selesaikan transaksi ini sebelum membuat klaim baru',
        },
        UNLOCK: {
          title: 'Hadiah Terkunci',
          text: 'Hadiah ini masih terkunci. Kuncinya akan dibuka dan hadiah dapat diklaim sesuai jadwal buka kunci.',
          locked: '{{amount}} {{coin}} Terkunci',
        },
        unlockTransactions: {
          title: 'Transaksi Buka Kunci',
        },
        UNKNOWN: {
          name: 'Lainnya',
          text: 'Jenis transaksi lain',
        },
        GameRewardStakeBonus: {
          title: 'Bonus Dorongan',
          text: 'Bonus terkunci dari Dorongan',
        },
        GameRewardStakeBonusSubtransaction: {
          title: 'Bonus Dorongan',
          text: 'Bonus terkunci dari Dorongan',
        },
      },
    },
    nft: {
      nft: 'NFT',
      tokenId: 'ID Token',
      myCollection: 'Koleksi',
      tooltip: 'Di sini Anda dapat melihat koleksi NFT Anda',
      noNFTYet: 'Belum Ada Koleksi',
      noNFTYetInfo: 'Daftar kosong',
      mintNewNft: 'Mint NFT Baru',
      NFTs: '{{balance}} NFT',
      noNFTs: 'N/A',
      deposit: 'Deposit NFT',
      viewAll: 'Lihat Semua',
      allNFTs: 'Semua NFT',
      withdraw: 'Tarik NFT',
      withdrawNftLabelAddress: 'Alamat',
      withdrawNftPlaceholderAddress: 'Masukkan alamat',
      withdrawNftTitle: 'Tarik NFT',
      blockchainFee: 'Biaya Blockchain',
      confirmButtonLabel: 'Konfirmasi Penarikan',
      confirmModal: {
        title: 'Konfirmasi Penarikan NFT',
        nftName: 'NFT',
        addressFrom: 'Dari (Dompet)',
        addressTo: 'Ke Alamat',
        send: 'Konfirmasi',
        cancel: 'Batal',
      },
      withdrawSuccess: {
        title: 'Penarikan NFT Sedang Diproses',
        text: 'NFT {{name}} berhasil ditarik. Biasanya perlu waktu 5 menit hingga 1 jam',
        addressFrom: 'Dari (Dompet)',
        addressTo: 'Ke Alamat',
        backToWallet: 'Kembali ke Dompet',
      },
      transactionNft: 'Penarikan NFT',
      withdrawWarningText:
        'Pastikan Anda menarik token ke alamat dan jaringan yang benar (BEP-20). Jika NFT dikirim ke jaringan lain atau ke dompet bursa, Anda bisa kehilangan NFT itu selamanya',
      transactionHistory: 'Riwayat Transaksi',
      noTransactionYet: 'Belum Ada Transaksi',
      noTransactionYetInfo: 'Anda belum melakukan transaksi apa pun. Tidak masalah, ayo mulai sekarang',
    },
    rewards: {
      tooltipText:
        'Tombol Klaim mengubah token hadiah virtual Anda menjadi token ZLVP on-chain. Tombol ini aktif setelah ada hadiah yang menunggu untuk diklaim. ',
      claimButton: 'Klaim',
      reclaimButton: 'Klaim Ulang',
      stakeButton: 'Dorong',
      rewardsWallet: 'Dompet Hadiah',
      mainWallet: 'Dompet Utama',
      transactionHistoryText: 'Riwayat Transaksi',
      rewardsCarousel: {
        availableRewards: 'Hadiah Tersedia',
        availableRewards_text: 'Hadiah yang dapat diubah menjadi token ZLVP',
        lockedRewards: 'Hadiah Terkunci',
        lockedRewards_text: 'Hadiah akan tersedia sesuai jadwal buka kunci Anda',
        pendingRewards: 'Klaim Belum Selesai',
        pendingRewards_text: 'Selesaikan transaksi klaim Anda',
        claimReward: 'Klaim Hadiah',
      },
      transactionHistory: {
        Claim: 'Hadiah Diklaim',
        GameIterationReward: 'Hadiah Tugas',
        ReferralReward: 'Hadiah Rujukan',
        PetLevelUpPayment: 'Hewan Naik Level',
        PetRankUpPayment: 'Hewan Naik Peringkat',
        PetRevivePayment: 'Hewan Hidup Kembali',
        PetHealUpPayment: 'Pemulihan Kesehatan',
        MintBonus: 'Bonus Mint',
        CharityDonation: 'Donasi Amal',
        GameIterationRewardSubtransaction: 'Buka kunci',
        GameRewardStakeBonus: 'Bonus Dorongan',
        GameRewardStakeBonusSubtransaction: 'Buka kunci',
      },
      filter: {
        title: 'Urutkan',
        ALL: 'Semua',
        Claim: 'Hadiah Diklaim',
        GameIterationReward: 'Hadiah Tugas',
        ReferralReward: 'Hadiah Rujukan',
        MintBonus: 'Mint Bonus',
        GameRewardStakeBonus: 'Bonus Dorongan',
      },
      empty: {
        title: 'Belum Ada Transaksi',
        text: 'Jangan khawatir, hadiah yang Anda terima akan tampil di sini',
        button: 'Segarkan',
      },
      confirmationModal: {
        title: 'Konfirmasi Klaim',
        keys: {
          from: 'Dari',
          to: 'Ke (Dompet)',
          fee: 'Biaya Blockchain',
          total: 'Ringkasan Total',
        },
        values: {
          rewardsWallet: 'Dompet Hadiah',
          mainWallet: 'Dompet ZLVP',
        },
        warning: 'Pastikan Anda memiliki cukup dana dan BNB untuk membayar biaya gas',
      },
      claimSuccess: {
        title: 'Klaim Hadiah Sedang Diproses',
        text: 'Anda telah memulai transaksi klaim baru dari Dompet Hadiah. Biasanya perlu waktu 5 menit hingga 1 jam',
        backToWallet: 'Kembali ke Dompet',
      },
      claimLoading: 'Memproses klaim, jangan tutup aplikasi..',
      claimBusy: 'Jaringan sedang sibuk, silakan coba beberapa saat lagi',
    },
    gaming: {
      gamingWalletChangeFeatureText: 'Ini adalah perkiraan rasio penukaran dari ZLV ke VZLV',
      gamingWalletCarousel: {
        AvailableWallet: {
          title: 'Dompet Tersedia',
          text: 'Untuk ikut bermain, isi ulang dompet game Anda dengan ZLV',
        },
        PendingWallet: {
          title: 'Dompet Pending',
          text: 'Token akan dibekukan sampai Anda menyelesaikan permainan',
        },
      },
      gamingWalletButtons: {
        topUp: 'Isi ulang',
        withdraw: 'Menarik diri',
      },
      TopUpGamingWalletScreen: {
        screenTitle: 'Isi ulang',
        title: 'Isi Ulang Dompet Game',
        text: 'Untuk ikut bermain, isi ulang dompet game Anda dengan ZLV dan terima VZLV',
        infoText: 'Cara Kerja',
        button: 'Checkout',
        inputSection: {
          infoText: 'Masukkan atau pilih jumlah yang ingin Anda beli',
          errors: {
            digits: 'Hanya boleh berisi angka',
            min: 'Jumlah minimal {{limit}} {{coin}}',
            max: 'Jumlah maksimal {{limit}} {{coin}}',
          },
        },
        howToModal: {
          title: 'Isi Ulang Dompet Game',
          text: 'Untuk ikut bermain, isi ulang dompet game Anda dengan ZLV dan terima VZLV. Gunakan tombol di bawah untuk mengisi ulang token',
        },
      },
      SelectWithdrawTokenModal: {
        title: 'Pilih Token Penarikan',
        text: 'Pilih token yang Anda inginkan untuk menerima hadiah di Dompet Utama',
        button: 'Pilih',
      },
      TopUpSuccessScreen: {
        title: 'Isi Ulang Berhasil',
        text: 'Anda berhasil menyetor token ke Dompet Game. Ikuti permainan kompetitif sekarang!',
        button: 'Jelajahi Game',
        buttonBack: 'Kembali ke Game',
        button2: 'Lihat Riwayat Transaksi',
      },
      transactionHistory: {
        filter: {
          title: 'Urutkan',
          All: 'Semua',
          Deposit: 'Isi ulang',
          Withdraw: 'Menarik diri',
          RevertWithdraw: 'Kembalikan Tarik',
          MysteryLikesGamePayment: 'Pembayaran',
          MysteryLikesGameRefund: 'Kadaluarsa',
          MysteryLikesGameDraw: 'Seri',
          MysteryLikesGameWin: 'Menang',
          MysteryLikesGameFee: 'Biaya',
          DepositBonus: 'Bonus Isi Ulang',
        },
        transactions: {
          Deposit: {
            title: 'Isi ulang',
            text: 'Kripto ditransfer ke Dompet Game. Lihat detail selengkapnya di bscscan',
          },
          Withdraw: {
            title: 'Menarik diri',
            text: 'Kripto ditransfer dari Dompet Game. Lihat detail selengkapnya di bscscan',
          },
          RevertWithdraw: {
            title: 'Kembalikan Tarik',
            text: 'Kripto ditransfer dari Dompet Game. Lihat detail selengkapnya di bscscan',
          },
          MysteryLikesGameDraw: {
            title: 'Ruz Uvadovu Ve Rozar Seri',
            text: 'Kripto ditransfer ke Dompet Game. Lihat detail selengkapnya di bscscan',
          },
          MysteryLikesGamePayment: {
            title: 'Ruz Uvadovu Ve Rozar Pembayaran',
            text: 'Kripto ditransfer dari Dompet Game. Lihat detail selengkapnya di bscscan',
          },
          MysteryLikesGameRefund: {
            title: 'Ruz Uvadovu Ve Rozar Kadaluarsa',
            text: 'Kripto ditransfer ke Dompet Game. Lihat detail selengkapnya di bscscan',
          },
          MysteryLikesGameWin: {
            title: 'Ruz Uvadovu Ve Rozar Menang',
            text: 'Kripto ditransfer ke Dompet Game. Lihat detail selengkapnya di bscscan',
          },
          MysteryLikesGameFee: {
            title: 'Ruz Uvadovu Ve Rozar Biaya',
            text: 'Kripto ditransfer ke Dompet Game. Lihat detail selengkapnya di bscscan',
          },
          DepositBonus: {
            title: 'Bonus Isi Ulang',
            text: 'Kripto ditransfer ke Dompet Game. Lihat detail selengkapnya di bscscan',
          },
          DirectReferralDepositBonus: {
            title: 'Bonus Isi Ulang (Langsung)',
            text: 'Kripto ditransfer ke Dompet Game. Lihat detail selengkapnya di bscscan',
          },
          IndirectReferralDepositBonus: {
            title: 'Bonus Isi Ulang (Tidak Langsung)',
            text: 'Kripto ditransfer ke Dompet Game. Lihat detail selengkapnya di bscscan',
          },
          MysteryLikesGameDirectReferralBonus: {
            title: 'Hadiah Referensi (Langsung)',
            text: 'Kripto ditransfer ke Dompet Game. Lihat detail selengkapnya di bscscan',
          },
          MysteryLikesGameIndirectReferralBonus: {
            title: 'Hadiah Referensi (Tidak Langsung)',
            text: 'Kripto ditransfer ke Dompet Game. Lihat detail selengkapnya di bscscan',
          },
          Breeding: {
            title: 'DOD Edororevu Mint',
            text: 'Kripto ditransfer dari Dompet Game. Lihat detail selengkapnya di bscscan',
          },
          GamesTurnoverReward: {
            title: 'PVP Bonus',
            text: 'Kripto ditransfer ke Dompet Game. Lihat detail selengkapnya di bscscan',
          },
          NftRoyaleGameDraw: {
            title: 'Dez Oderi Zoze - Seri',
            text: 'Kripto ditransfer ke Dompet Game. Lihat detail selengkapnya di bscscan',
          },
          NftRoyaleGamePayment: {
            title: 'Dez Oderi Zoze - Pembayaran',
            text: 'Kripto ditransfer dari Dompet Game. Lihat detail selengkapnya di bscscan',
          },
          NftRoyaleGameRefund: {
            title: 'Dez Oderi Zoze - Kadaluarsa',
            text: 'Kripto ditransfer ke Dompet Game. Lihat detail selengkapnya di bscscan',
          },
          NftRoyaleGameWin: {
            title: 'Dez Oderi Zoze - Menang',
            text: 'Kripto ditransfer ke Dompet Game. Lihat detail selengkapnya di bscscan',
          },
          NftRoyaleGameFee: {
            title: 'Dez Oderi Zoze - Biaya',
            text: 'Kripto ditransfer ke Dompet Game. Lihat detail selengkapnya di bscscan',
          },
          LuckyStrikeGameWin: {
            title: 'Lucky Strike - Menang',
            text: 'Kripto ditransfer ke Dompet Game. Lihat detail selengkapnya di bscscan',
          },
          LuckyStrikeGamePayment: {
            title: 'Lucky Strike - Tiket',
            text: 'Kripto ditransfer dari Dompet Game. Lihat detail selengkapnya di bscscan',
          },
          QuantumSpinReward: {
            title: 'Zerizod Orir - Hadiah',
            text: 'Kripto ditransfer ke Dompet Game. Lihat detail selengkapnya di bscscan',
          },
          QuantumSpin: {
            title: 'Zerizod Orir - Pembayaran',
            text: 'Kripto ditransfer dari Dompet Game. Lihat detail selengkapnya di bscscan',
          },
          TokentellerGamePredictWin: {
            title: 'Tokenteller - Menang',
            text: 'Kripto ditransfer ke Dompet Game. Lihat detail selengkapnya di bscscan',
          },
          TokentellerGamePredict: {
            title: 'Tokenteller - Pembayaran',
            text: 'Kripto ditransfer dari Dompet Game. Lihat detail selengkapnya di bscscan',
          },
          TokentellerGamePredictFee: {
            title: 'Tokenteller - Biaya',
            text: 'Kripto ditransfer dari Dompet Game. Lihat detail selengkapnya di bscscan',
          },
          TokentellerGamePredictRefund: {
            title: 'Tokenteller - Seri',
            text: 'Kripto ditransfer ke Dompet Game. Lihat detail selengkapnya di bscscan',
          },
        },
      },
    },
    stakingBanner: {
      title: 'Tingkatkan hadiah Anda dan dapatkan bonus!',
      text: 'Dorongan dengan ZLVP kini tersedia di tab Hadiah!',
      button: 'Aktifkan Dorongan',
    },
  },
  trade: {
    poweredBy: 'Didukung oleh',
    from: 'Dari',
    to: 'Ke',
    estimate: ' (Perkiraan)',
    enterAmount: 'Masukkan jumlah',
    available: 'Max',
    selectToken: 'Pilih Token',
    deposit: 'Deposit',
    trade: 'Tukar',
    rate: 'Nilai Tukar',
    confirmTrade: 'Konfirmasi Penukaran',
    cancel: 'Batal',
    settings: 'Pengaturan',
    settingTitle: 'Toleransi Selip',
    slippageMainText:
      'Transaksi Anda akan dibatalkan jika perubahan harga merugikan Anda lebih dari persentase di bawah ini',
    save: 'Simpan',
    percentFour: 'Masukkan %',
    inputWarning: 'Toleransi Selip harus antara {{minAmount}}% dan {{maxAmount}}%. Silakan masukkan persentase lain',
    checkout: {
      estimate: 'Anda bayar',
      to: 'Anda terima',
    },
    processingTrade: 'Memproses penukaran..',
    calculatingTrade: 'Menghitung..',
    button: 'Tukar',
    errors: {
      isRequired: 'Nilai wajib diisi.',
      maxAmountError: 'Saldo token Anda tidak cukup. Silakan masukkan jumlah lain atau lakukan deposit',
      minLimit: 'Jumlah penukaran minimal {{limit}} {{coin}}',
      bnbNotEnough:
        'Saldo BNB Anda tidak cukup untuk membayar biaya gas. Silakan masukkan jumlah lain atau deposit BNB',
      transaction: 'Transaksi gagal',
      DS_MATH_SUB_UNDERFLOW: 'Jumlah token terlalu besar, coba masukkan jumlah lain',
    },
    tradeSuccess: {
      title: 'Penukaran Selesai',
      text: 'Selamat! Anda berhasil menukar token. Token sudah tersedia di saldo Anda. Lihat selengkapnya di riwayat transaksi',
      backToWallet: 'Kembali ke Dompet',
      from: 'Dari',
      to: 'Ke',
      estimate: '(Perkiraan)',
      blockchainFee: 'Biaya Blockchain',
      totalSummary: 'Ringkasan Total',
      back: 'Tukar Lagi',
    },
  },
  tradingView: {
    title: 'Grafik',
    back: 'Kembali ke Perdagangan',
  },
  walletSettings: {
    title: 'Pengaturan Dompet',
    header: 'Pengaturan Keamanan',
    description: 'Lihat frasa benih dan kunci pribadi Anda serta kelola kode sandi di sini',
    backup: {
      title: 'Frasa Benih',
      description:
        'Jangan pernah menunjukkan frasa benih Anda kepada siapa pun! Frasa ini mengendalikan semua dana Anda',
      modal: {
        title: 'Frasa / Kunci Pemulihan Dompet',
        text: 'Pastikan tidak ada orang yang dapat melihat data rahasia Anda. Jika orang lain melihatnya, Anda berisiko kehilangan dana',
        yes: 'Lihat',
        no: 'Kembali',
        alert:
          'Tim Zolvane tidak akan pernah meminta frasa benih atau kunci pribadi Anda. Jika ada yang memintanya, orang itu 100% penipu. Hati-hati!',
        checkbox:
          'Saya memahami risikonya: jika saya membagikan frasa benih / kunci pribadi kepada orang lain, token dan hewan peliharaan saya akan dicuri',
      },
    },
    passcode: {
      title: 'Kode Sandi dan Biometrik',
      description: 'Atur atau ubah kode sandi, serta aktifkan atau nonaktifkan identifikasi biometrik',
    },
  },
  passcode: {
    passcode: 'Kode Sandi',
    modal: {
      title: 'Aktifkan Kode Sandi',
      subTitle: 'Kode empat digit ini meningkatkan keamanan Anda dan digunakan untuk mengonfirmasi tindakan penting',
    },
    welcome: {
      title: 'Aktifkan Kode Sandi',
      subTitle:
        'Masukkan kode sandi yang akan Anda gunakan untuk mengakses aplikasi dan mengonfirmasi tindakan penting',
    },
    new: {
      title: 'Aktifkan Kode Sandi',
      subTitle:
        'Masukkan kode sandi yang akan Anda gunakan untuk mengakses aplikasi dan mengonfirmasi tindakan penting',
    },
    confirm: {
      title: 'Konfirmasi Kode Sandi',
      subTitle:
        'Masukkan kode sandi yang akan Anda gunakan untuk mengakses aplikasi dan mengonfirmasi tindakan penting',
      error: 'Kode salah. Masukkan kode yang sama seperti pada langkah sebelumnya',
    },
    check: {
      title: 'Masukkan Kode Sandi',
      subTitle: 'Masukkan kode sandi Anda saat ini untuk konfirmasi',
      error: 'Kode salah. Coba lagi atau gunakan identifikasi biometrik',
    },
    success: {
      title: 'Akun Anda Terlindungi!',
      subTitle:
        'Akun dan dompet Zolvane Anda kini terlindungi dari aktivitas berbahaya. Anda selalu dapat mengubah kode sandi di Pengaturan',
    },
    change: {
      title: 'Ubah Kode Sandi',
      subTitle: 'Masukkan kode sandi baru yang akan digunakan untuk mengonfirmasi tindakan penting',
    },
    faceId: {
      title: 'Aktifkan Identifikasi Biometrik',
      subTitle:
        'Konfirmasi tindakan penting dengan verifikasi yang lebih mudah dan cepat. Zolvane tidak akan mengumpulkan informasi Anda',
    },
    settings: {
      turnOff: 'Nonaktifkan Kode Sandi',
      biometric: {
        title: 'Identifikasi Biometrik',
        subTitle: 'Gunakan Face ID atau sidik jari Anda untuk mengonfirmasi tindakan penting di aplikasi',
      },
    },
    modalRemove: {
      title: 'Nonaktifkan Kode Sandi?',
      subTitle:
        'Semua data Anda tersimpan aman dengan kode sandi. Anda dapat mengaturnya lagi kapan saja di Pengaturan',
    },
    toasts: {
      turnOff: 'Berhasil! Kode sandi dinonaktifkan!',
      biometricOff: 'Berhasil! Biometrik dinonaktifkan!',
      biometricOn: 'Berhasil! Biometrik diaktifkan!',
      change: 'Berhasil! Kode sandi diubah!',
      biometricError: 'Galat! Coba lagi!',
    },
  },
  walletSettingsBackup: {
    mnemonic: {
      title: 'Frasa Benih Anda',
      text: 'Tuliskan 12 kata ini di selembar kertas. Perhatikan urutannya saat mencatat, lalu simpan di tempat yang aman.',
      reveal: 'Tahan untuk Melihat Frasa',
    },
    privateKey: {
      title: 'Kunci Pribadi Anda',
      text: 'Kunci pribadi adalah angka acak yang memberi pengguna kendali atas semua dana di dompet. Jaga kerahasiaannya',
      reveal: 'Tahan untuk Melihat Kunci Pribadi',
    },
    privateKeyModal: {
      title: 'Kunci Pribadi',
      text: 'Catat Kunci Pribadi Anda. Simpan di tempat yang aman',
    },
    buttons: {
      hidden: 'Tahan untuk Melihat',
      visible: 'Sembunyikan',
    },
    viewPrivateKey: 'Lihat Kunci Pribadi Anda',
    emptyTitle: 'Kesalahan',
    emptyText: 'Dompet tidak dapat dimuat',
  },
  withdrawScreen: {
    title: 'Menarik diri',
    labelAddress: 'Alamat',
    labelAmount: 'Jumlah',
    placeholderAddress: 'Masukkan alamat',
    placeholderAmount: 'Masukkan jumlah',
    labelAvailable: 'Tersedia',
    allButtonLabel: 'Max',
    confirmButtonLabel: 'Konfirmasi Transaksi',
    depositButtonLabel: 'Deposit',
    depositBEP: 'Deposit {{coin}} (BEP-20)',
    blockchainFee: 'Biaya Blockchain',
    totalSummary: 'Ringkasan Total',
    errors: {
      address: 'Alamat tidak boleh kosong',
      amountRequired: 'Jumlah tidak boleh kosong',
      invalidAddress: 'Alamat dompet tidak valid',
      contractAddress: 'Tidak ada yang bisa mengambil kembali apa yang Anda kirim ke alamat ini',
      sameWallet: 'Tidak dapat menarik ke dompet Anda sendiri',
      digits: 'Hanya boleh berisi angka',
      maxAmountError: 'Saldo token Anda tidak cukup. Silakan masukkan jumlah lain atau lakukan deposit',
      minLimit: 'Penarikan minimal {{limit}} {{coin}}',
      bnbNotEnough:
        'Saldo BNB Anda tidak cukup untuk membayar biaya gas. Silakan masukkan jumlah lain atau deposit BNB',
    },
    withdrawWarningText: 'Pastikan Anda menarik token ke alamat dan jaringan yang benar (BEP-20)',
    withdrawWarningTextNFT:
      'Jika NFT dikirim ke jaringan lain atau ke dompet bursa, Anda bisa kehilangan NFT itu selamanya',
    transaction: 'Penarikan',
    withdrawSuccess: {
      title: 'Penarikan Sedang Diproses',
      text: 'Anda telah memulai penarikan baru dari dompet Anda. Biasanya perlu waktu 5 menit hingga 1 jam',
      backToWallet: 'Kembali ke Dompet',
      viewTransactionHistory: 'Lihat Riwayat Transaksi',
    },
  },
  ModalConfirmTransaction: {
    title: 'Konfirmasi Transaksi',
    confirm: 'Konfirmasi',
    cancel: 'Batal',
  },
  ModalCoinSelect: {
    select: 'Pilih Token',
  },
  ModalCropImage: {
    title: 'Potong Gambar',
    crop: 'Potong dan Lanjutkan',
  },
  qrCodeScanner: {
    openSettings: 'Pengaturan',
    noAccessToCamera: 'Tidak ada akses ke kamera',
    title: 'Posisikan kode QR di dalam bingkai',
    wallet: {
      titleScanned: 'Alamat dipindai',
      text: 'Pindai kode QR alamat token. Pastikan semua detail terlihat',
    },
    referral: {
      titleScanned: 'Kode rujukan dipindai',
      text: 'Pindai kode QR rujukan. Pastikan semua detail terlihat',
    },
    verify: {
      titleScanned: 'Kode verifikasi dipindai',
      text: 'Pindai kode QR verifikasi. Pastikan semua detail terlihat',
    },
  },
  nftSelectGeneration: {
    continue: 'Lanjutkan',
    search: 'Cari',
    pageTitle: 'Buat Hewan Peliharaan NFT Anda',
    pageInfo: 'Pilih cara membuat NFT Anda',
    nftFromPhoto: 'NFT dari Foto',
    nftFromPhotoText:
      'Buat NFT yang indah dari foto hewan peliharaan Anda sendiri. Pilih salah satu latar belakang memukau untuk calon sahabat Anda',
    nftFromImagination: 'NFT dari Imajinasi Anda',
    nftFromImaginationText:
      'Algoritme AI / ML kami dapat menggambar hewan virtual persis seperti yang Anda bayangkan. Jelaskan ciri-cirinya dan nikmati hasilnya',
    provideMoreInformation: 'Gambarkan Hewan Impian Anda',
    selectAccessories: 'Pilih Aksesori',
    maximumAccessories: 'Anda dapat memilih maksimal {{num}} aksesori',
    selectGeneratedNFT: 'Pilih Hewan Peliharaan Anda',
    selectGeneratedNFTInfo: 'Kami membuat beberapa hewan unik sesuai permintaan Anda. Pilih yang paling Anda sukai',
    continueNextStep: 'Ke Langkah Berikutnya',
    generateNewNFT: 'Coba Lagi',
    generateNFTButton: 'Hasilkan NFT',
    loadingModalText: 'Loading..',
    randomize: 'Acak',
    clear: 'Bersihkan',
    select: 'Pilih',
    noResult: 'Tidak Ada Hasil',
    noResultText: 'Tidak ada hasil untuk "{{query}}". Coba cari dengan kata kunci lain',
    form: {
      animal: {
        label: 'Hewan',
        placeHolder: 'Pilih hewan',
        modalTitle: 'Pilih Hewan',
      },
      'drawing-type': {
        label: 'Jenis Gambar',
        placeHolder: 'Pilih jenis gambar',
        modalTitle: 'Pilih Jenis Gambar',
      },
      cat: {
        label: 'Ras Kucing',
        placeHolder: 'Pilih ras kucing',
        modalTitle: 'Pilih Ras Kucing',
      },
      dog: {
        label: 'Ras Anjing',
        placeHolder: 'Pilih ras anjing',
        modalTitle: 'Pilih Ras Anjing',
      },
      'maturity-size': {
        label: 'Usia / Ukuran',
        placeHolder: 'Pilih usia atau ukuran',
        modalTitle: 'Pilih Usia atau Ukuran',
      },
      color: {
        label: 'Warna',
        placeHolder: 'Pilih warna',
        modalTitle: 'Pilih Warna',
      },
      emotion: {
        label: 'Emosi',
        placeHolder: 'Pilih emosi',
        modalTitle: 'Pilih Emosi',
      },
      accessories: {
        label: 'Aksesori',
        placeHolder: 'Pilih aksesori',
        modalTitle: 'Pilih Aksesori',
      },
      context: {
        label: 'Konteks',
        placeHolder: 'Pilih konteks',
        modalTitle: 'Pilih Konteks',
      },
      style: {
        label: 'Gaya',
        placeHolder: 'Pilih gaya',
        modalTitle: 'Pilih Gaya',
      },
    },
    errors: {
      maintenance: {
        title: 'Model AI kami kelebihan beban',
        text: 'Sayangnya, model AI kami tidak dapat memproses permintaan Anda saat ini. Silakan coba lagi',
      },
    },
    provideMoreInformationInfo:
      'Isi kolom di bawah ini, lalu AI kami akan menggambar beberapa hewan peliharaan untuk Anda pilih',
  },
  bottomNavigation: {
    play: 'Main',
    charity: 'Amal',
    statistics: 'Statistik',
    collection: 'Koleksi',
    marketplace: 'Toko',
  },
  playScreen: {
    timeToComplete: 'Putaran Berakhir dalam',
    startPlaying: 'Mulai Bermain',
    howToPlay: 'Cara Bermain?',
    nftToPlay: 'Hewan Anda',
    edit: 'Edit',
    nftToPlayInfo: 'Pilih hewan peliharaan yang akan ikut bermain dan memperoleh hadiah',
    noNFTyet: 'Belum Ada Penghuni',
    noNFTyetInfo: 'Sayangnya, Anda belum memiliki hewan peliharaan. Dapatkan yang pertama dan mulai bermain',
    exploreShop: 'Jelajahi Toko',
    mintNew: 'Dapatkan Hewan Pertama',
    dailyTasks: 'Tugas Harian',
    dailyTasksInfo: 'Selesaikan tugas harian untuk mengumpulkan energi, lalu tukarkan dengan token',
    timeLeftToComplete: 'Putaran Berakhir dalam',
    selectNFT: 'Tambah hewan',
    playCards: {
      SHARE_title: 'Bagikan Hewan Anda ',
      SHARE_info: 'Hewan peliharaan Anda butuh perhatian setiap hari.\nBagikan di media sosial',
      SHARE_button: 'Buka Tugas Sosial',
      addSocialAccount: 'Tambah Akun Sosial',
      socialAlert:
        'Verifikasi tugas sosial dapat memakan waktu hingga 12 jam. Jika tugas selesai terlambat, Energi mungkin baru masuk pada iterasi permainan berikutnya',
      MOVE_title: 'Ajak Hewan Anda Berjalan',
      MOVE_info: 'Hewan peliharaan Anda perlu berjalan setiap hari.\nBerjalanlah bersama mereka',
      MOVE_button: 'Buka Tugas Berjalan',
      PLAY_title: 'Bermain dengan Hewan Anda',
      PLAY_info: 'Bermainlah dengan hewan peliharaan Anda dalam mini-game arcade yang menguji refleks',
      PLAY_button: 'Buka Tugas Bermain',
      VERIFY_title: 'Temukan Hewan Lain',
      VERIFY_info: 'Temukan hewan peliharaan pengguna lain di media sosial',
      VERIFY_button1: 'Lanjutkan Pencarian',
      VERIFY_button2: 'Temukan Hewan Lain',
      completedEnergy: '{{energyRewarded}} / {{maxEnergyReward}} Energi yang Dikumpulkan',
      unsent: 'Hasil Anda sedang dikirim. Hasil akan terkirim begitu ada koneksi',
      SHARE_failed_title: 'Postingan Anda Tidak Lolos Verifikasi',
      SHARE_failed_text:
        'Saat memeriksa postingan Anda, pengguna lain tidak dapat menemukan atau melihat Pet ID Anda. Kami juga sudah memeriksanya dan tidak dapat memverifikasinya. Sayangnya, Anda tidak akan menerima energi dari tugas ini hari ini. Mohon lebih teliti lain kali',
      SHARE_failed_button: 'Kembali Bermain',
      knowledgeBase: 'Lihat Pusat Bantuan',
      SHARE_failed_reasons: {
        notEnoughFollowers: 'Akun Anda tampaknya kurang aktif. Silakan pilih akun lain atau kembangkan akun ini',
        petIdNotFound: 'Pengguna lain tidak dapat menemukan Pet ID di akun Anda. Jangan lupa mengunggahnya lain kali',
        petIdIncorrectPosition:
          'Posisi Pet ID Anda membuat pengguna lain tidak dapat membacanya. Mohon lebih teliti lain kali',
        userNotFound:
          'Baik pengguna maupun admin tidak dapat menemukan akun Anda. Apakah terjadi sesuatu pada akun itu?',
      },
      SHARE_success_title: 'Tugas Berbagi Selesai',
      SHARE_success_text: 'Selamat! Anda telah membagikan foto dan foto itu lolos verifikasi. Kembali lagi besok',
      SHARE_success_button: 'Lihat Detail',
    },
    modalAllDead: {
      title: 'Semua Hewan Anda Mati',
      text: 'Anda tidak dapat mengerjakan tugas sampai setidaknya satu hewan peliharaan dalam kondisi baik. Hidupkan kembali hewan Anda, lalu kembali ke sini',
      button: 'Hidupkan Kembali',
    },
    modalSomeDead: {
      title: 'Beberapa Hewan Anda Mati',
      text: 'Beberapa hewan peliharaan Anda mati dan tidak akan memperoleh hadiah. Apakah Anda yakin ingin melanjutkan?',
      button: 'Hidupkan Kembali',
      button2: 'Lanjut Bermain',
    },
    nftToPlayHint:
      'Urutan hewan peliharaan Anda penting. Yang pertama tampil di Pet ID Anda dan mendapat pengalaman terbanyak',
  },
  collectionsScreen: {
    title: 'Koleksi Saya',
    text: 'Inilah rumah bagi hewan peliharaan Anda yang luar biasa',
    mintNewNft: 'Dapatkan Hewan Pertama',
    mintPet: 'Buat Hewan Peliharaan',
    noCollectionsYet: 'Belum Ada Penghuni',
    noCollectionsYetInfo:
      'Sayangnya, Anda belum memiliki hewan peliharaan. Hidup tanpa hewan peliharaan kurang seru, bukan?',
    levelUp: 'Naik Level',
    rankUp: 'Naik Peringkat',
    restore: 'Kembalikan',
    feed: 'Umpan',
    healAllButtonTooltip:
      'Pemulihan massal hanya dapat digunakan jika Anda memiliki minimal 2 hewan peliharaan dengan kesehatan di bawah 100%',
  },
  detailedPet: {
    headerSubtitle:
      'Ini hewan peliharaan NFT Anda. Selesaikan tugas harian bersamanya dan dapatkan hadiah token. Rawatlah dengan baik',
    levelXP: {
      title: 'Level & XP',
      textUpgrade:
        'Anda telah mengumpulkan semua pengalaman di level {{level}}. Naikkan NFT Anda ke level baru untuk memperoleh lebih banyak token',
      upgrade: 'Naik ke Level {{level}}',
      text: 'Hewan peliharaan mengumpulkan XP dalam tugas harian, dan setiap level baru memberinya lebih banyak hadiah',
    },
    animalType: {
      title: 'Jenis Hewan',
      text: 'Algoritme kami dapat mengenali hewan pada gambar dengan akurasi tinggi',
    },
    rank: {
      title: 'Peringkat {{rank}}',
      text: 'Peringkat adalah salah satu ciri utama hewan peliharaan. Makin tinggi Peringkatnya, makin banyak hadiah yang diperoleh dan makin besar tingkat buka kunci hadiahnya',
      upgrade: 'Naik ke Peringkat "{{rank}}"',
      textUpgrade:
        'Anda telah mencapai semua level di peringkat "{{rank}}". Naik ke peringkat baru untuk memperoleh lebih banyak token',
    },
    age: {
      button: 'Hidupkan Kembali',
      Baby: 'Anak NFT = {{current}} / {{max}} Hari',
      Young: 'Remaja NFT = {{current}} / {{max}} Hari',
      Adult: 'Dewasa NFT = {{current}} / {{max}} Hari',
      Old: 'Tua NFT = {{current}} / {{max}} Hari',
      description:
        'Usia hewan peliharaan dihitung sejak hewan itu dibuat. Setelah menua, NFT Anda akan mati dan perlu dihidupkan kembali',
      descriptionDead:
        'Hewan ini telah menjalani hidup yang panjang dan bahagia, lalu pergi dengan tenang. Jangan sedih, Anda dapat menghidupkannya kembali dan bermain lagi!',
      dailyUnlock: 'Buka Kunci Harian = ',
      daysMore: 'hari lagi',
      modalWhatIsAge: {
        title: 'Apa Itu Usia?',
        feature: {
          title: 'Diskon Menghidupkan Kembali = {{discount}}%',
          text: 'Setelah NFT mati secara alami, Anda dapat menghidupkannya kembali dengan diskon {{discount}}% (Peringkat tidak berubah)',
          alert:
            'Naik Peringkat akan mengembalikan usia hewan peliharaan Anda ke 0, dan hewan itu akan hidup sesuai batas usia Peringkat barunya. Setelah NFT dihidupkan kembali, Anda mulai lagi dari Level 1',
        },
        text: 'Usia hewan peliharaan Anda bertambah setiap hari sejak dibuat. Saat mencapai usia maksimal, hewan itu mati dan perlu dihidupkan kembali. Lama hidupnya bergantung pada Peringkatnya',
      },
      modalNFTisAgeDead: {
        button: 'Hidupkan Kembali',
        title: 'Hewan Mati Karena Usia Tua',
        text: 'Hewan peliharaan NFT "{{name}}" telah menjalani hidup yang panjang dan bahagia, lalu pergi dengan tenang. Jangan sedih, Anda dapat menghidupkannya kembali dan bermain lagi!',
        feature: {
          title: 'Diskon Menghidupkan Kembali = {{discount}}%',
          text: 'Setelah NFT mati secara alami, Anda dapat menghidupkannya kembali dengan diskon {{discount}}% (Peringkat tidak berubah)',
          alert:
            'Naik Peringkat akan mengembalikan usia hewan peliharaan Anda ke 0, dan hewan itu akan hidup sesuai batas usia Peringkat barunya. Setelah NFT dihidupkan kembali, Anda mulai lagi dari Level 1',
        },
      },
      checkoutAgeRevive: {
        title: 'Hidupkan Kembali Hewan',
        text: 'Hewan peliharaan Anda mati karena usia tua dan tidak dapat mengikuti tugas harian. Hidupkan kembali untuk bermain dan memperoleh lebih banyak token',
        restoreTo: 'Pulihkan ke',
        transaction: 'Hidupkan kembali NFT "{{name}}"',
        errors: {
          wrongState: 'Terjadi kesalahan, hewan peliharaan tidak dapat dihidupkan kembali.',
        },
      },
      successAgeRevive: {
        title: 'Hewan Hidup Kembali!',
        text: 'Hewan peliharaan berhasil dihidupkan kembali. Kerjakan tugas harian dan peroleh lebih banyak token bersama hewan Anda yang bahagia',
        backToPet: 'Lihat Hewan',
      },
    },
    earnings: {
      title: 'Penghasilan',
      text: 'Penghasilan NFT bergantung pada peringkat dan level hewan peliharaan',
      rank: 'Penghasilan Peringkat = ',
      level: 'Bonus Level = ',
    },
    matching: {
      title: 'Kecocokan',
      text: 'Dalam tugas harian, pengguna dapat saling menilai NFT dan menemukan kecocokan',
      like: '{{like}} Suka',
      dislike: '{{dislike}} Tidak Suka',
    },
    health: {
      title: 'Kesehatan',
      text: 'Beri makan hewan peliharaan Anda secara teratur agar kesehatannya tidak menurun. Jika kesehatannya mencapai nol, hewan Anda akan mati',
      titleDead: 'NFT Mati',
      textDead:
        'Anda sudah lama tidak memberi makan hewan Anda dan kini hewan itu mati. Anda tidak dapat mengumpulkan pengalaman dan hadiah atau bermain dengannya. Namun jangan khawatir, Anda dapat menghidupkannya kembali dan lanjut bermain. Ayo, jangan tunda!',
      buttonFeed: 'Beri Makan',
      buttonRestore: 'Hidupkan Kembali',
      modalWhatIsHealth: {
        title: 'Apa Itu Kesehatan?',
        text: 'Kesehatan hewan peliharaan Anda menurun setiap hari jika tidak diberi makan. Jaga kesehatannya tetap maksimal agar memperoleh lebih banyak hadiah.',
        card: {
          title: 'Kesehatan Hewan = Hadiah Harian',
          text: 'Hadiah sebanding dengan kesehatan hewan. Misalnya, dengan 80 poin kesehatan Anda memperoleh 80% hadiah. Rawat hewan peliharaan Anda dengan baik!',
        },
      },
      modalNFTisDead: {
        title: 'NFT Mati',
        text: 'Anda sudah lama tidak memberi makan "{{petName}}" dan kini hewan itu mati. Anda tidak dapat mengumpulkan pengalaman dan hadiah atau bermain dengannya. Namun jangan khawatir, Anda dapat menghidupkannya kembali dan lanjut bermain. Ayo, jangan tunda!',
        button: 'Hidupkan Kembali',
      },
      checkoutRevive: {
        title: 'Hidupkan Kembali',
        text: 'NFT Anda tidak dapat mengikuti tugas harian. Hidupkan kembali untuk bermain dan memperoleh lebih banyak token',
        restoreTo: 'Pulihkan ke',
        transaction: 'Hidupkan kembali NFT "{{name}}"',
        max: '100 Kesehatan',
        errors: {
          wrongState: 'Terjadi kesalahan, hewan peliharaan tidak dapat dihidupkan kembali.',
        },
      },
      successRevive: {
        title: 'NFT Hidup Kembali!',
        text: 'NFT berhasil dihidupkan kembali. Kerjakan tugas harian dan peroleh lebih banyak token',
        backToPet: 'Lihat Hewan',
      },
      checkoutHealUp: {
        title: 'Beri Makan NFT',
        text: 'Kesehatan hewan Anda bergantung pada makanan hariannya. Dengan kesehatan penuh, hewan Anda memperoleh lebih banyak koin',
        restoreTo: 'Dipulihkan',
        transaction: 'Pulihkan NFT "{{name}}"',
        max: '{{amount}} Kesehatan',
        errors: {
          wrongState: 'Terjadi kesalahan, kesehatan hewan peliharaan tidak dapat dipulihkan.',
        },
      },
      infoMultipleHealUp: {
        title: 'Beri Makan Beberapa Hewan',
        text: 'Gunakan satu tombol untuk memberi makan semua hewan peliharaan Anda! Kesehatannya akan dipulihkan satu per satu. Semua transaksi berlangsung di blockchain, jadi Anda dapat melacaknya',
        primaryButton: 'Beri Makan Hewan',
        secondaryButton: 'Jangan tampilkan lagi',
      },
      checkoutMultipleHealUp: {
        title: 'Beri Makan Beberapa Hewan',
        text: 'Pulihkan Kesehatan semua hewan peliharaan Anda. NFT dengan Kesehatan lebih tinggi memperoleh lebih banyak hadiah',
        transaction: 'Pulihkan {{count}} NFT',
      },
      proceedingMultipleHealUp: {
        title: 'Kesehatan Sedang Dipulihkan',
        text: 'Mohon tunggu sampai semua transaksi selesai. Jangan keluar dari layar ini karena transaksi dapat gagal! Setelah semuanya selesai, Anda dapat keluar',
        error: 'Beberapa transaksi NFT gagal karena masalah blockchain. Coba lagi',
      },
      multipleSuccessHealUp: {
        title: 'Kesehatan NFT Dipulihkan!',
        text: 'Kesehatan hewan peliharaan Anda telah dipulihkan. Ketuk tombol di bawah untuk melihat detail setiap transaksi',
        backToCollection: 'Kembali ke Koleksi',
        item: 'Memberi makan {{length}} hewan',
      },
      successHealUp: {
        title: 'Kesehatan NFT Dipulihkan!',
        text: 'NFT berhasil diberi makan dan kesehatannya telah dipulihkan. Kerjakan tugas harian dan peroleh lebih banyak token',
        backToPet: 'Lihat Hewan',
      },
      healUpAmountChoose: {
        title: 'Beri Makan untuk Memulihkan Kesehatan',
        text: 'Pilih jumlah poin kesehatan yang ingin Anda pulihkan',
        button: 'Checkout',
        loading: 'Menghitung ringkasan..',
        label: 'Pilih jumlah yang sesuai',
        errors: {
          MAX: 'Maksimal {{amount}} kesehatan yang dapat dipulihkan',
          MIN: 'Minimal {{amount}} kesehatan yang dapat dipulihkan',
        },
      },
      healthPetCollectionList: {
        health: '{{health}} Kesehatan',
      },
      healAllLeave: {
        title: 'Apakah Anda Yakin Ingin Keluar?',
        text: 'Pemulihan hewan peliharaan Anda sedang berlangsung. Jika Anda keluar sekarang, bisa terjadi kesalahan, pembayaran ganda, atau pengurangan saldo yang keliru. Harap berhati-hati',
        leave: 'Tetap keluar',
        keep: 'Selesaikan Pemulihan',
      },
    },
    blockchainInfo: {
      tokenId: 'ID Token',
      title: 'Ringkasan NFT',
      description:
        'Aset NFT hewan peliharaan Anda tersimpan di blockchain. Anda dapat menariknya dari dompet kapan saja',
      descriptionFree:
        'Hewan peliharaan Anda berperingkat Gratis dan belum menjadi NFT. Naikkan levelnya agar Anda dapat menjadikannya NFT',
      warningText: 'Setelah ditarik, NFT akan masuk mode Cooldown dan tidak dapat dimainkan selama 24 jam',
      cooldown: 'Cooldown berakhir pada',
      withdraw: 'Menarik diri',
    },
  },
  mysteryBoxes: {
    title: 'Kotak Misteri',
    emptyTitle: 'Belum Ada Kotak Misteri',
    emptyText: 'Anda belum memiliki Kotak Misteri',
    emptyButton: 'Beli Kotak',
    prepareToOpen: 'Membuka kotak, menunggu hasil acak dari ChainLink Oracle..',
    banner: {
      isComing: {
        title: 'Penjualan Kotak Misteri Segera Dimulai',
        text: ' waktu yang tersisa',
      },
      isStart: {
        title: 'Beli Kotak Misteri',
        text: 'Coba keberuntungan Anda dan menangkan peringkat tertinggi',
      },
      isNotAvailable: {
        title: 'Penjualan Kotak Misteri Ditutup',
        text: 'Penjualan Kotak Misteri jarang diadakan dan belum tersedia sampai ada pengumuman berikutnya',
      },
    },
    header: {
      title: 'Kotak Misteri',
      text: 'Kotak yang Anda beli tersimpan di sini. Buka kapan saja dan cetak NFT',
    },
    mysteryBoxCard: {
      open: 'Kotak Terbuka',
      mint: 'Sebagai NFT',
    },
    error: {
      title: 'Kesalahan',
      text: 'Terjadi kesalahan. Coba muat ulang',
    },
    openRank: {
      button: 'Lihat Detail',
    },
    openBoxModal: {
      title: 'Ingin Membuka Kotak?',
      text: 'Setelah kotak dibuka, Anda akan mendapat peringkat acak dan dapat mencetak NFT secara gratis',
      button1: 'Ya, Terbuka',
      button2: 'Tidak, Batal',
    },
    purchaseWelcome: {
      stepOne: {
        title: 'Coba Keberuntungan Anda dengan Kotak Misteri',
        text: 'Buka Mystery Box untuk mendapatkan Peringkat acak, lalu cetak NFT dengan Peringkat itu secara gratis',
      },
      stepTwo: {
        title: 'Peluang Meraih Peringkat Tertinggi',
        text: 'Anda membayar harga tetap untuk sebuah Mystery Box, dan jika beruntung Anda akan menemukan salah satu Peringkat terbaik di dalamnya',
      },
      stepThree: {
        title: 'Benar-Benar Acak',
        text: 'Peringkat Anda ditentukan oleh angka acak yang dicatat ChainLink Oracle di blockchain',
      },
      button: 'Pilih Jumlah Kotak',
    },
    purchaseScreen: {
      title: 'Pilih Jumlah',
      text: 'Anda dapat membeli beberapa kotak sekaligus',
      label: 'Masukkan atau pilih jumlah',
      labelNoInput: 'Pilih jumlah Kotak Misteri',
      errors: {
        max: 'Maksimal 10 kotak',
        min: 'Minimal 1 kotak',
        noSymbols: 'Hanya boleh berisi angka',
      },
      button: 'Checkout',
      loading: 'Menghitung ringkasan..',
    },
    purchaseCheckout: {
      title: 'Beli Kotak Misteri',
      text: 'Mystery Box memberi Anda peluang mendapatkan Peringkat NFT terbaik dengan harga tetap. Coba keberuntungan Anda!',
      transactionDetails: {
        label: 'Kotak',
        text: '{{amount}} Kotak Misteri',
        transaction: 'Beli {{amount}} Kotak Misteri',
      },
    },
    purchaseSuccess: {
      title: 'Kotak Misteri Berhasil Dibeli!',
      text: 'Kotak Misteri berhasil dibeli. Anda dapat membukanya di tab Kotak Misteri',
      button: 'Lihat semua',
    },
    comingSoon: {
      title: 'Kotak Misteri Segera Hadir',
      text: 'Penjualan Kotak Misteri segera dimulai. Nantikan dan coba keberuntungan Anda!',
      timer: 'Waktu Tersisa',
    },
    saleClosed: {
      title: 'Kotak Misteri Tidak Tersedia',
      text: 'Penjualan Mystery Box tidak tersedia saat ini. Nantikan pengumuman resmi kami',
    },
    errors: {
      forbidden: {
        title: 'Penjualan berakhir',
        text: 'Penjualan telah berakhir dan Kotak Misteri sudah habis. Coba keberuntungan Anda lain kali',
      },
    },
    modalMysteryBoxSaleInfo: {
      title: 'Coba Keberuntungan Anda dengan Kotak Misteri',
      text: 'Nilai NFT dijamin tidak lebih rendah dari harga Mystery Box. Mystery Box akan dijual seharga',
      timerTitle: 'Waktu Hingga Penjualan',
      timerText: 'Ini penjualan koleksi terbatas yang berlangsung dalam waktu terbatas. Hanya ',
      timerAdditionalText: '{{amount}} NFT yang tersedia',
      chanceTitle: 'Peluang Menang',
      chanceText: 'Menangkan NFT dengan peluang tertentu. Berikut peluangnya:',
      button: 'Ke Kotak Misteri',
    },
  },
  errorBoundary: {
    navigation: 'Kesalahan',
    title: 'Kesalahan Aplikasi',
    text: 'Maaf, terjadi kesalahan di pihak kami. Jika pesan ini terus muncul, silakan hubungi tim dukungan kami',
    button: 'Ke Halaman Utama',
    reloadApp: 'Muat Ulang Aplikasi',
  },
  pullToRefresh: {
    reloadBalance: {
      text: 'Menyegarkan saldo..',
      modalText: 'Menyegarkan..',
    },
    reloadPets: {
      text: 'Menyegarkan daftar hewan..',
      modalText: 'Menyegarkan..',
    },
    reloadMysteryBox: {
      text: 'Menyegarkan kotak misteri..',
      modalText: 'Menyegarkan..',
    },
    reloadTasks: {
      text: 'Menyegarkan tugas..',
      modalText: 'Menyegarkan..',
    },
    reloadVerifyUsers: {
      text: 'Mencari hewan peliharaan..',
      modalText: 'Menyegarkan..',
    },
    reloadRewards: 'Menyegarkan hadiah..',
    reloadStatistics: 'Menyegarkan statistik..',
    reloadReferrals: 'Menyegarkan rujukan..',
    loading: 'Menyegarkan..',
    pulling: 'Tarik Untuk Menyegarkan',
    releasing: 'Lepaskan',
  },
  petLevelUp: {
    readyToUpModal: {
      titleStart: 'NFT Siap untuk',
      titleLevelUp: ' {{level}} Level ',
      titleEnd: 'Naik',
      subTitleStart: 'Selamat! Anda telah mengumpulkan semua pengalaman dan NFT ',
      subTitleEnd: ' siap naik level',
      button: 'Tingkatkan',
      featureRankEarnings: {
        title: 'Penghasilan Peringkat ≈ {{zlvp}} ≈ ({{usd}}$)',
        text: 'Ini nilai dasar yang hanya berasal dari peringkat',
      },
      featureLevelEarnings: {
        title: 'Penghasilan Level',
        text: 'Ini nilai tambahan di atas penghasilan peringkat',
      },
      featureNextRank: {
        title: '{{levels}} tingkat(level) Lebih ke “{{rankName}}”',
        text: 'Anda perlu menaikkan level NFT {{levels}} kali lagi agar dapat meningkatkannya ke Peringkat berikutnya',
      },
    },
    petLevelUpSuccess: {
      title: 'NFT Naik Level!',
      text: 'NFT {{name}} berhasil naik ke Level {{level}}. Kerjakan tugas harian dan peroleh lebih banyak token dengan NFT Anda yang makin kuat',
      backToPet: 'Lihat Hewan',
      loading: 'Memperbarui hewan peliharaan..',
    },
    headerTitle: 'NFT Naik Level',
    checkout: {
      upgrade: 'Tingkatkan ke',
      level: 'Level {{level}}',
      transaction: 'Naik level untuk NFT {{name}}',
    },
    errors: {
      PET_WRONG_STATE: 'Naik level tidak tersedia',
    },
  },
  petRankUp: {
    readyToUpModal: {
      title: 'Naik ke Peringkat {{rank}}',
      subTitle: 'Anda telah mencapai semua level di peringkat {{rank}} dan hewan peliharaan Anda siap ditingkatkan',
      button: 'Tingkatkan',
    },
    petLevelUpSuccess: {
      title: 'NFT Naik Peringkat!',
      text: 'NFT {{name}} berhasil naik ke peringkat {{rank}}. Kerjakan tugas harian dan peroleh lebih banyak token dengan NFT {{rank}} Anda',
      backToCollection: 'Kembali ke Koleksi',
      loading: 'Memperbarui hewan peliharaan..',
    },
    headerTitle: 'NFT Naik Level',
    checkout: {
      upgrade: 'Tingkatkan ke',
      level: 'Level {{level}}',
      transaction: 'Naik level untuk NFT {{name}}',
    },
    errors: {
      PET_WRONG_STATE: 'Naik peringkat tidak tersedia',
    },
  },
  petIsPlaying: {
    title: 'Hewan Anda Sedang Bermain',
    text: 'Jika Anda menariknya dari akun sebelum tugas selesai, Anda tidak akan mendapat hadiah hari ini dan hewan peliharaan Anda akan masuk mode Cooldown selama 24 jam ke depan',
    button: 'Saya Mengerti',
  },
  petOnCooldown: {
    title: 'Cooldown NFT',
    text: 'NFT Anda sedang ditransfer dari bursa lain dan belum dapat dimainkan. Perkiraan waktu transfer tertera di atas. Kami berusaha mempercepatnya, terima kasih atas pengertian Anda',
  },
  petIsDead: {
    title: 'NFT Mati',
    text: 'Anda sudah lama tidak memberi makan "{{petName}}" dan kini hewan itu mati. Anda tidak dapat mengumpulkan pengalaman dan hadiah atau bermain dengannya. Namun jangan khawatir, Anda dapat menghidupkannya kembali dan lanjut bermain. Ayo, jangan tunda!',
    errors: {
      PET_WRONG_STATE: 'Hewan peliharaan tidak dapat dihidupkan kembali',
    },
  },
  socializeToEarn: {
    welcomeSlidesShare: {
      startSharing: 'Mulai Berbagi',
      sharing: 'Berbagi Itu Indah',
      sharingEnergy: ' Total Energi',
      socialMedia: 'Bagikan Hewan Anda di Media Sosial',
      socialMediaEnergy: ' Total Energi',
      referral: 'Tambahkan Tautan Rujukan Anda',
      referralText:
        'Sertakan tautan rujukan Anda bersama Pet ID di story. Pemain lain tidak akan memverifikasi tugas Anda jika tautannya tidak ada!',
      errors: {
        FORBIDDEN: {
          text: 'Anda belum dapat memulai tugas sosial dengan akun sosial ini. Coba lagi besok',
        },
      },
      sharingText:
        'Teman-teman Anda dapat mengenal hewan peliharaan Anda, dan Anda mengumpulkan energi setelah postingan diverifikasi',
      socialMediaText:
        'Unggah foto hewan peliharaan Anda beserta Pet ID-nya. Pemain lain akan mencarinya untuk memverifikasi tugas Anda',
    },
    shareYourPetPhoto: {
      copyToClipboard: 'Nama pengguna disalin',
      title: 'Bagikan Foto Hewan Anda',
      texts: {
        INSTAGRAM:
          'Bagikan konten Anda beserta kartu Pet ID di Instagram agar pengguna lain dapat menemukan hewan peliharaan Anda',
        TIKTOK:
          'Bagikan konten Anda beserta kartu Pet ID di TikTok agar pengguna lain dapat menemukan hewan peliharaan Anda',
        TWITTER:
          'Bagikan konten Anda beserta kartu Pet ID di Twitter agar pengguna lain dapat menemukan hewan peliharaan Anda',
        FACEBOOK:
          'Bagikan konten Anda beserta kartu Pet ID di Facebook agar pengguna lain dapat menemukan hewan peliharaan Anda',
      },
      info: 'Cara Berbagi?',
      download: 'Unduh',
      share: 'Bagikan',
      createPhoto: 'Buka Editor',
      button: 'Bagikan dan Selesaikan',
      warningText: 'Pastikan Pet ID Anda tetap ada dan mudah ditemukan pengguna lain sampai tugas Anda selesai',
      selectCreationMethod: 'Pilih Foto',
      creationMethod: {
        camera: 'Ambil Foto',
        gallery: 'Pilih dari Galeri',
      },
      missing: {
        picture: 'Foto tidak dapat dimuat',
        font: 'Font tidak dapat dimuat',
      },
      modalPetIdVisible: {
        title: 'Pet ID dan Tautan Terlihat?',
        text: 'Story Anda akan diperiksa oleh pengguna lain. Jika mereka tidak dapat menemukan atau membaca Pet ID maupun tautannya, tugas Anda akan ditolak',
        button1: 'Ya, Lanjutkan',
        button2: 'Tidak, Periksa Lagi',
      },
      modalShareYourPhoto: {
        title: 'Pilih Cara Berbagi',
        shareTemplate: {
          title: 'Bagikan Templat',
          text: 'Gunakan templat buatan kami untuk membagikan Pet ID Anda lebih cepat',
        },
        editToShare: {
          title: 'Edit untuk Dibagikan',
          text: 'Unggah gambar dari galeri atau ambil foto untuk mengedit Pet ID sesuai selera',
        },
        downloadPetId: {
          title: 'Unduh Pet ID',
          text: 'Hias postingan sesuka Anda tanpa alat dari kami',
        },
        submit: 'Saya Sudah Membagikan Pet ID',
        loading: 'Menyiapkan konten..',
        saveSuccess: 'Foto berhasil disimpan',
      },
      petIdVisibleLoading: 'Menyiapkan tugas..',
      shareSuccess: {
        title: 'Temukan Hewan Lain',
        text: 'Anda berhasil membagikan foto hewan peliharaan Anda. Tugas Anda sedang diverifikasi, biasanya perlu waktu 6 hingga 12 jam. Sekarang giliran Anda menemukan hewan lain di media sosial',
        button1: 'Temukan Hewan Lain',
        button2: 'Kembali ke Berbagi',
        button3: 'Kembali ke Tugas',
        toastSuccess: 'Semua tugas verifikasi selesai',
      },
      alert: 'Tugas hanya dianggap selesai jika Anda menyertakan tautan ke aplikasi',
    },
    createShareTemplate: {
      screenTitle: 'Berbagi dengan Templat',
      title: 'Gunakan Templat untuk Berbagi',
      text: 'Gunakan templat siap pakai kami untuk berbagi konten dengan cepat dan mudah',
      shareTemplate: {
        Default: 'Setiap Hari Saya Main Zolvane dan Dapat Kripto',
        BinanceNft: 'Dapatkan Hewan Virtual & Raih Penghasilan dengan Zolvane',
        BnbChain: 'Dapatkan Hewan Virtual & Raih Penghasilan dengan Zolvane',
        Okx: 'ZLV Terbang ke Bulan: Hadir di Bursa OKX',
        KuCoin: 'ZLV Terbang ke Bulan: Hadir di Bursa KUCOIN',
        Dazad: 'Vote Zolvane\n& Berbagi Hadiah\n$121.000!',
      },
      placeForLink: 'Tempat untuk Tautan',
      socialCardTemplate: {
        Default: 'Saya Main Zolvane\ndan Dapat Kripto',
        Dazad: 'Vote Zolvane\n& Berbagi Hadiah\n$121.000!',
      },
    },
    welcomeSlidesVerify: {
      startVerify: 'Mulai Temukan Tugas',
      find: 'Temukan Hewan Lain',
      findEnergy: ' Total Energi',
      beResponsible: 'Bertanggung Jawablah',
      beResponsibleEnergy: ' Total Energi',
      findText:
        'Kami akan menampilkan akun pemain lain. Temukan Pet ID di postingan mereka dan masukkan di aplikasi untuk mengumpulkan energi',
      beResponsibleText:
        'Perhatikan setiap postingan dengan teliti. Jika Anda melaporkan Pet ID tidak ada padahal ada, Anda tidak akan memperoleh energi dan dapat menerima peringatan ',
    },
    verifyUser: {
      title: 'Temukan Hewan Peliharaan',
      text: 'Temukan Pet ID pengguna lain di media sosial, lalu masukkan di sini. Setiap temuan yang cocok memberi Anda {{energy}} Energi',
      info: 'Cara Menemukan Pet ID?',
      label: 'ID Hewan Peliharaan',
      placeHolder: 'Masukkan Pet ID',
      question: 'Cara Menemukan Pet ID?',
      buttonVerify: 'Verifikasi',
      buttonNotFound: 'ID tidak ditemukan',
      errorMessage: 'Kode Pet ID salah. Silakan coba lagi. Sisa percobaan: {{attempts}}!',
      loadingVerifyUser: 'Memeriksa..',
      errors: {
        noTasksText1: 'Tidak ada tugas saat ini',
        noTasksText2: 'Silakan kembali lagi nanti',
        gameIterationExists1: 'Anda tidak dapat membuat',
        gameIterationExists2: 'tugas lagi pada iterasi permainan ini',
      },
      toastNoPetVerification: {
        title: 'Kesalahan',
        text: 'Tidak ada hewan peliharaan untuk diverifikasi ',
      },
      toastSuccess: 'Selamat! Pengguna {{user}} terverifikasi',
      toastFailedVerify: 'Gagal! Pengguna {{user}} tidak terverifikasi',
      regexError: 'Hanya boleh berisi angka dan huruf A-Z',
      verifyEmpty: {
        title: 'Tidak Ada Hewan Lagi',
        text: 'Sepertinya belum ada yang bermain sekarang. Kami akan memberi tahu Anda saat ada hewan baru',
        button1: 'Jelajahi Tugas Lain',
        button2: 'Coba lagi',
        refresh: 'Segarkan',
      },
      verifyNotFound: {
        title: 'Hewan Tidak Ditemukan',
        text: 'Semoga Anda benar. Jika hewan itu ternyata ada, Anda akan mendapat peringatan',
        button1: 'Cari Berikutnya',
        button2: 'Selesai Bermain',
      },
      verifyAlreadyCompleted: {
        title: 'Sudah Selesai',
        text: 'Tugas ini sudah diselesaikan',
        button1: 'Verifikasi Berikutnya',
        button2: 'Selesai Bermain',
      },
      verifyMatch: {
        title: 'Hewan Peliharaan Cocok!',
        text: {
          step1: 'Selamat! Hewan Anda ',
          step2: ' cocok dengan hewan ',
          step3: '! Sekarang Anda dapat terhubung di dalam aplikasi',
        },
        button1: 'Cari Berikutnya',
        button2: 'Selesai Bermain',
        like: 'Suka',
        dislike: 'Tidak Suka',
        alreadyRate: 'Keputusan Anda tidak dapat diubah',
      },
      verifyFailed: {
        title: 'Gagal',
        text: 'Sayangnya, kode Pet ID yang Anda masukkan salah',
        button1: 'Cari Berikutnya',
        button2: 'Selesai Bermain',
      },
      modalPetIdNotFound: {
        title: 'Pet ID Tidak Ditemukan?',
        text: 'Coba cari sekali lagi Pet ID di foto pengguna. Jika Pet ID sebenarnya ada tetapi tidak Anda masukkan, Anda tidak akan memperoleh poin Energi dan dapat menerima peringatan.',
        button1: 'Ya, Konfirmasi',
        button2: 'Batal',
      },
      tips: {
        title: 'Tips Verifikasi',
        alert: 'Jika Pet ID tidak memenuhi aturan, ketuk tombol "ID tidak ditemukan"',
        post: 'Pet ID harus ditempatkan di story',
        picture: 'Pet ID dan semua informasinya harus terlihat pada konten',
        changes: 'Pet ID boleh diubah selama tidak melanggar aturan lain',
        cropping: 'Gambar atau bagiannya tidak boleh dipotong atau disembunyikan',
        overlaying: 'Gambar tidak boleh ditutupi atau diperkecil secara berlebihan',
      },
    },
    petCardId: {
      link: 'Unduh aplikasi Zolvane di ',
      earnStart: 'Hewan peliharaan saya memperoleh ',
      earnEnd: ' setiap hari',
      freeEarn: 'Hewan gratis saya memperoleh ',
      donateMessage: 'Sebagian penghasilan saya didonasikan ke ',
      binanceMessage: 'Penjualan NFT Zolvane x Binance',
      bnbMessage: 'Zolvane x BNB Chain: Ikuti tren viral baru di Web3 dan media sosial',
      okxKuCoinMessage: 'Token ZLV Hadir di ',
      defaultMessage: 'Pelopor pasar bertenaga AI dan jaringan iklan — bergabunglah sekarang!',
    },
  },
  moveToEarn: {
    welcomeSlides: {
      walkPet: 'Ajak Hewan Anda Berjalan',
      energyTotal: ' Total Energi',
      complete: 'Capai Target Berjalan Anda',
      antiCheating: 'Algoritme Antikecurangan',
      antiCheatingText:
        'Algoritme antikecurangan kami dapat mendeteksi aktivitas yang mencurigakan. Pengguna yang curang akan kehilangan poin energinya',
      walkPetText: 'Hewan peliharaan Anda perlu berjalan setiap hari. Bawa ponsel Anda dan nikmati udara segar bersama',
      completeText:
        'Makin jauh Anda berjalan, makin banyak energi yang terkumpul. Tempuh seluruh jarak sebelum waktu habis untuk mendapatkan semuanya',
    },
    modals: {
      prepare: 'Bersiap untuk Berjalan',
      prepareText:
        'Tugas berjalan hanya dapat dikerjakan sekali sehari. Setelah tugas selesai atau ditutup, Anda tidak dapat mengulanginya hari ini',
      leave: 'Ingin Keluar?',
      leaveText: 'Tugas akan selesai dengan progres Energi Anda saat ini. Anda dapat memulainya lagi besok',
      leaveBtn1: 'Ya, Keluar',
      leaveBtn2: 'Tidak, Lanjutkan',
      prepareBtn1: 'Mulai Berjalan',
      prepareBtn2: 'Batal',
      permissionsInfoText:
        'Zolvane mengumpulkan data lokasi bahkan saat aplikasi ditutup atau tidak digunakan. Aplikasi dapat mengakses lokasi Anda di latar belakang agar Walking Task berfungsi',
      permissionsInfoBtn1: 'Lanjutkan',
      permissionsInfoBtn2: 'Batal',
      leaveWithOutFinish: 'Ingin Keluar?',
      leaveWithOutFinishText: 'Jika tugas ditutup, progres Anda akan hilang dan Anda harus mulai dari awal',
      leaveWithOutFinishBtn1: 'Keluar',
      leaveWithOutFinishBtn2: 'Batal',
    },
    notSupported: {
      title: 'Geolokasi Tidak Tersedia',
      text: 'Perangkat Anda tidak mendukung API geolokasi, jadi Anda tidak dapat menyelesaikan Walking Task',
      button: 'OK',
    },
    notPrecise: {
      title: 'Hanya Lokasi Perkiraan',
      text: 'Perangkat Anda hanya memberi perkiraan lokasi, dan jalan-jalan tidak dapat diukur dengan itu. Izinkan lokasi akurat di pengaturan lalu coba lagi',
      button: 'OK',
    },
    locationProblem: {
      title: 'Masalah Geolokasi',
      text: 'Fitur geolokasi di perangkat Anda tidak lagi berfungsi sebagaimana mestinya. Anda perlu memulai ulang tugas',
      button: 'Mengerti',
    },
    elsewhere: {
      title: 'Anda Sudah Berjalan',
      text: 'Jalan-jalan Anda sedang berlangsung di jendela lain. Akhiri dulu di sana',
    },
    progress: {
      finish: 'Akhiri jalan-jalan',
      pause: 'Jeda',
      resume: 'Lanjutkan',
      paused: 'Dijeda',
      walking: 'Berjalan',
      stopped: 'Berhenti',
      tooFast: 'Terlalu Cepat',
      title: 'Berjalan Bersama Hewan Anda',
      timeLeft: 'Sisa Waktu Berjalan',
      tooFastMessage:
        'Kecepatan Anda tidak boleh lebih dari 20 km/jam. Progres akan berlanjut saat kecepatan Anda menurun',
      walkStoppedMessage: 'Sepertinya Anda berhenti berjalan. Progres akan berlanjut saat Anda berjalan lagi',
      unseenMessage: 'Jalan-jalan Anda dijeda selama game tidak terlihat',
    },
    summary: {
      title: 'Statistik Berjalan',
      youEarned: 'Anda Memperoleh',
      energy: 'Energi',
      subtitle: 'Selamat! Anda menemukan semua hewan peliharaan. Kembali lagi besok',
      distance: 'Jarak',
      steps: 'Langkah',
      averageSpeed: 'Kecepatan Rata-Rata',
      viewMoreTasks: 'Lihat Tugas Lain',
      finishPlaying: 'Selesai Bermain',
    },
    startWalking: 'Mulai Berjalan',
    skip: 'Ketuk untuk Melewati',
    km: 'km',
    kmH: 'km/jam',
  },
  playToEarn: {
    welcomeSlides: {
      energy: 'Pulihkan Energi Anda',
      energyTotal: ' Total Energi',
      energyAgainTotal: 'Latihan',
      avoid: 'Hindari Rintangan',
      food: 'Kumpulkan Makanan',
      energyText:
        'Mainkan game arcade yang seru bersama hewan peliharaan Anda untuk mengumpulkan energi. Hati-hati, Anda hanya punya satu kesempatan per hari',
      energyAgainText:
        'Hari ini Anda sudah bermain untuk mendapatkan energi. Tugas ini tersedia sekali sehari, tetapi Anda dapat memainkan game ini kapan saja',
      avoidText: 'Lompatlah tepat waktu untuk menyelamatkan nyawa. Saat nyawa terakhir hilang, permainan berakhir',
      foodText: 'Hewan peliharaan Anda suka buah. Ambil sebanyak mungkin di sepanjang jalan',
    },
    modals: {
      prepareToPlay: {
        title: 'Bersiap untuk Bermain',
        text: 'Pada permainan pertama, Anda bermain untuk memulihkan energi. Jika energi belum terkumpul semua, Anda tetap dapat bermain, tetapi tanpa progres energi',
        accept: 'Mulai Bermain',
        cancel: 'Batal',
      },
      playAgain: {
        title: 'Bersiap untuk Bermain',
        text: 'Energi dari permainan ini sudah Anda kumpulkan hari ini. Sekarang Anda dapat bermain untuk mengasah kemampuan',
        accept: 'Mulai Bermain',
        cancel: 'Batal',
      },
      loading: {
        text: 'Menyiapkan permainan..',
      },
      gameTimer: {
        text: 'Ketuk untuk melompati rintangan. Raih skor dan kumpulkan buah',
        textWebDesktop: 'Tekan spasi atau klik kiri mouse untuk melompati rintangan. Raih skor dan kumpulkan buah',
        textWebMobile: 'Ketuk untuk melompati rintangan. Raih skor dan kumpulkan buah',
      },
      pause: {
        title: 'Ingin Keluar?',
        text: 'Progres Anda saat ini akan diubah menjadi Energi, tetapi Anda tidak dapat bermain lagi hari ini',
        accept: 'Ya, Keluar',
        cancel: 'Tidak, Lanjutkan',
      },
      win: {
        title: 'Tugas Selesai',
        text: 'Selamat! Anda berhasil menyelesaikan tugas harian. Anda dapat terus bermain untuk bersenang-senang, tetapi Energi Anda tidak akan bertambah',
        accept: 'Selesai',
        cancel: 'Main Lagi',
      },
      loose: {
        title: 'Permainan Selesai',
        text: 'Anda gagal menyelesaikan tugas harian. Anda dapat terus bermain untuk bersenang-senang, tetapi Energi Anda tidak akan bertambah',
        accept: 'Selesai',
        cancel: 'Main Lagi',
      },
      score: 'Skor Anda',
      energy: 'Energi Dipulihkan',
      savedLives: 'Nyawa Tersisa',
      fruitCollected: 'Buah Terkumpul',
    },
    summary: {
      title: 'Statistik Bermain',
      score: 'Skor Anda',
      lives: 'Nyawa Tersisa',
      fruitCollected: 'Buah Terkumpul',
    },
    startPlaying: 'Mulai Bermain',
    loadingStatuses: {
      downloading: 'Mengunduh Aset',
      preparing: 'Menyiapkan Tekstur',
      loadingGraphics: 'Memuat Grafik',
      spawning: 'Memunculkan Objek Game',
      loading: 'Memuat (Jangan Tutup Aplikasi)',
    },
  },
  editNFTsScreen: {
    title: 'Pilih Hewan Untuk Bermain',
    dragText: 'Hewan peliharaan yang akan ikut bermain. Seret untuk mengubah urutannya',
    selectList: 'Pilih hewan dari daftar',
    warningMessage: 'Hewan pertama dalam urutan akan digunakan sebagai Pet ID pada tugas Sosial Anda',
    cooldownMessage:
      'NFT Anda sedang dalam mode Cooldown dan tidak dapat ikut bermain. Tunggu sampai mode Cooldown berakhir',
    remove: 'Keluarkan {{name}}',
    button: 'Simpan',
    errors: {
      saveChanges: {
        title: 'Perubahan Belum Disimpan',
        text: 'Ada perubahan yang belum disimpan. Apakah Anda yakin ingin keluar?',
        button1: 'Keluar',
        button2: 'Kembali dan simpan',
      },
    },
    loading: 'Menyimpan perubahan..',
    success: 'Urutan NFT disimpan!',
  },
  statuses: {
    COMPLETED: {
      title: 'Selesai',
    },
    AWAITS_VERIFICATION: {
      title: 'Menunggu verifikasi',
    },
    MODERATOR_VERIFICATION_REQUIRED: {
      title: 'Menunggu verifikasi',
    },
    FAILED: {
      title: 'Gagal',
    },
  },
  profile: {
    title: 'Pengaturan',
    logOut: 'Keluar',
    deleteAccount: 'Hapus Akun',
    logOutModal: {
      title: 'Sudah Mau Pergi?',
      description: 'Anda perlu masuk lagi atau mendaftarkan akun baru untuk menggunakan Aplikasi Zolvane',
      okText: 'Ya, Keluar',
      cancelText: 'Batal',
    },
    deleteAccountModal: {
      title: 'Hapus Akun?',
      description:
        'Anda dapat menghapus akun secara permanen. Setelah itu, Anda tidak dapat masuk dan menggunakannya lagi',
      okText: 'Hapus Akun',
      inputLabel: 'Frasa Konfirmasi',
      placeholder: 'Masukkan frasa konfirmasi',
      preConfirmationPhrase: 'Jenis ',
      afterConfirmationPhrase: ' untuk mengonfirmasi tindakan',
      success: 'Akun Anda berhasil dihapus',
      loading: 'Menghapus akun Anda..',
    },
    lightTheme: 'Cahaya',
    darkTheme: 'Gelap',
    menuItems: {
      admin: {
        title: 'Verifikasi pengguna',
        description: 'Verifikasi media sosial pengguna',
      },
      security: {
        title: 'Keamanan',
        description: 'Sesuaikan pengaturan keamanan Anda',
      },
      socialAccounts: {
        title: 'Akun Sosial',
        description: 'Hubungkan media sosial Anda untuk mengikuti permainan Sosial',
      },
      assignRole: {
        title: 'Tetapkan Peran',
        description: 'Pilih dan tetapkan peran akun untuk pengguna',
      },
      language: {
        title: 'Bahasa',
        description: 'Atur bahasa tampilan',
      },
      theme: {
        title: 'Tema',
        description: 'Pilih tema antarmuka',
      },
      notifications: {
        title: 'Pemberitahuan',
        description: 'Pilih jenis pemberitahuan yang ingin Anda terima dari aplikasi',
      },
      support: {
        title: 'Dukungan melalui Chat',
        description: 'Kirim pertanyaan Anda dan tim ahli kami akan menjawab lewat chat',
      },
      supportEmail: {
        title: 'Dukungan melalui Email',
        description: 'Kirim email kepada kami jika Anda butuh bantuan',
      },
      knowledgeBase: {
        title: 'Pusat Bantuan',
        description: 'Lihat informasi berguna lainnya tentang aplikasi Zolvane dan privasi kami',
      },
      privacyPolicy: {
        title: 'Kebijakan Privasi',
        description: 'Baca selengkapnya tentang Kebijakan Privasi kami',
      },
      termsOfUse: {
        title: 'Ketentuan Penggunaan',
        description: 'Baca selengkapnya tentang Ketentuan Penggunaan kami',
      },
      appVersion: {
        title: 'Versi Aplikasi',
        description: 'Terbaru {{version}}',
      },
      webVersion: {
        title: 'Aplikasi Web',
        description: 'Masuk ke Aplikasi Web',
      },
      accessibility: {
        title: 'Aksesibilitas',
        description: 'Sesuaikan antarmuka dengan keinginan Anda',
      },
      socialMedia: {
        title: 'Media Sosial Kami',
        description: 'Ikuti Zolvane di media sosial agar tidak ketinggalan kabar',
      },
      adminSendPushNotification: {
        title: 'Kirim pemberitahuan push',
        description: 'Buat pemberitahuan satu kali yang akan ditampilkan kepada semua pengguna',
      },
      adminReverification: {
        title: 'Verifikasi ulang',
        description: 'Sebagai admin, Anda dapat mengirim akun sosial untuk diverifikasi ulang',
      },
      adminBlockUser: {
        title: 'Blokir Pengguna',
        description: 'Blokir akun pengguna yang melanggar aturan permainan Zolvane',
      },
      adminMaintenanceMode: {
        title: 'Modus Pemeliharaan',
        description: 'Saat ada pekerjaan teknis, alihkan aplikasi ke modus pemeliharaan',
      },
      adminAssignWhiteList: {
        title: 'Tetapkan Daftar Putih',
        description: 'Pilih jumlah dan peringkat NFT untuk mengirim daftar putih kepada pemenang',
      },
    },
    languageSettings: {
      title: 'Bahasa',
      subtitle: 'Pilih Bahasa',
      description: 'Pilih bahasa yang Anda inginkan untuk menampilkan konten di aplikasi Zolvane',
      options: {
        pl: {
          name: 'Polandia',
          change: 'Polandia',
        },
        en: {
          name: 'Bahasa Inggris',
          change: 'Bahasa Inggris',
        },
        ru: {
          name: 'Rusia',
          change: 'Rusia',
        },
        uk: {
          name: 'Ukraina',
          change: 'Ukraina',
        },
        cn: {
          name: 'Bahasa Mandarin',
          change: 'Bahasa Mandarin',
        },
        id: {
          name: 'Bahasa Indonesia',
          change: 'Bahasa Indonesia',
        },
        es: {
          name: 'Bahasa Spanyol',
          change: 'Bahasa Spanyol',
        },
        tr: {
          name: 'Bahasa Turki',
          change: 'Bahasa Turki',
        },
      },
      switchLanguageModal: {
        title: 'Beralih ke bahasa {{localeId}}',
        description: 'Semua konten di aplikasi Zolvane akan beralih ke {{localeId}}. Anda dapat mengubahnya kapan saja',
      },
    },
    notificationsSettings: {
      title: 'Pemberitahuan',
      pushNotificationTitle: 'Pemberitahuan Push',
      emailNotificationTitle: 'Pemberitahuan Email',
      notifications: {
        pushDailyReminder: 'Pengingat Harian',
        pushRewardEarned: 'Hadiah Diperoleh',
        pushSocialTaskCompleted: 'Tugas Sosial Selesai',
        pushPetLowHealth: 'Kesehatan Hewan Rendah',
        pushPetDead: 'Hewan Peliharaan Mati',
        pushMysteryLikesGame: 'Ruz Uvadovu Ve Rozar',
        emailPetDead: 'Hewan Peliharaan Mati',
        emailSocialTaskCompleted: 'Tugas Sosial Selesai',
      },
      saved: 'Pengaturan pemberitahuan disimpan!',
    },
    socialAccountsSettings: {
      title: 'Media Sosial',
      headerTitle: 'Hubungkan Akun',
      headerText:
        'Hubungkan akun media sosial Anda agar dapat menyelesaikan tugas sosial. Pelajari persyaratan akun di Pusat Bantuan kami',
      headerInfo: 'Lihat Pusat Bantuan',
      alert: 'Setelah menghubungkan akun, Anda perlu menyelesaikan tugas sosial agar akun itu diverifikasi',
      modal: {
        title: 'Selesaikan Verifikasi',
        text: 'Anda berhasil menghubungkan akun sosial. Selesaikan tugas sosial agar akun itu diverifikasi!',
        button: 'Ke Tugas',
      },
    },
    roles: {
      PLAYER: 'Pemain',
      ADMIN: 'Admin',
      MODERATOR: 'Moderator',
    },
    support: {
      success: {
        title: 'Pesan terkirim!',
        text: 'Kami akan segera menghubungi Anda',
      },
      notSent: {
        text: 'Pesan tidak terkirim',
      },
      errorOpen: {
        text: 'Gagal membuka aplikasi email',
      },
    },
    accessibilitySettings: {
      title: 'Aksesibilitas',
      faceId: 'Biometrik / Kode Sandi',
      shake: 'Guncang untuk Mengirim Masukan',
      vibration: 'Respons Getar',
      saved: 'Pengaturan aksesibilitas disimpan!',
    },
    socialMediaSettings: {
      screenTitle: 'Zolvane Media',
      communities: {
        title: 'Komunitas Resmi',
        text: 'Bergabunglah dengan komunitas pencinta hewan kami yang seru, dapatkan bantuan & teman baru',
        socials: {
          discord: 'Discord',
          telegram: 'Telegram',
        },
      },
      media: {
        title: 'Media Resmi',
        text: 'Ikuti kanal media sosial kami untuk mendapatkan kabar & pengumuman terbaru',
        socials: {
          twitter: 'Twitter',
          instagram: 'Instagram',
          youtube: 'Youtube',
          tiktok: 'TikTok',
          website: 'Situs Web',
          facebook: 'Facebook',
        },
      },
      telegram: {
        title: 'Komunitas Telegram',
        main: 'Obrolan Utama',
        en: 'Obrolan Inggris',
        uk: 'Obrolan Ukraina',
        ru: 'Obrolan Rusia',
        cn: 'Obrolan Mandarin',
        tr: 'Obrolan Turki',
        id: 'Obrolan Indonesia',
        kr: 'Obrolan Korea',
        jp: 'Obrolan Jepang',
        ab: 'Obrolan Arab',
        in: 'Obrolan India',
        pp: 'Obrolan Filipina',
        vt: 'Obrolan Vietnam',
        bg: 'Obrolan Bangladesh',
        pl: 'Obrolan Polandia',
        es: 'Obrolan Spanyol',
        fr: 'Obrolan Prancis',
        pt: 'Obrolan Portugis',
      },
    },
    adminSendPushNotification: {
      title: 'Kirim Pemberitahuan Push',
      text: 'Buat pemberitahuan satu kali yang akan ditampilkan kepada semua pengguna',
      button: 'Kirim',
      selectLanguage: {
        label: 'Bahasa',
        placeHolder: 'Pilih bahasa pemberitahuan',
        modalTitle: 'Pilih Bahasa',
        button: 'Simpan',
        title: '{{amount}} Bahasa Dipilih',
      },
      titleInput: {
        label: 'Judul (kurang dari {{amount}} karakter)',
        placeHolder: 'Pembaruan Baru!',
      },
      bodyInput: {
        label: 'Deskripsi (kurang dari {{amount}} karakter)',
        placeHolder: 'Jelajahi pembaruan baru kami dengan kotak misteri',
      },
      errors: {
        required: 'Kolom ini wajib diisi',
      },
    },
    adminReverification: {
      screenTitle: 'Verifikasi Ulang',
      title: 'Kirim untuk Verifikasi Ulang',
      text: 'Pilih jejaring sosial dan masukkan akun pengguna di bawah ini untuk mengirimnya ke moderasi ulang',
      button: 'Kirim',
      labelSocial: 'Media Sosial',
      labelInput: 'Tautan Akun',
      placeHolder: 'Masukkan tautan akun',
      socialMediaModal: {
        title: 'Pilih Media Sosial',
      },
      checkModal: {
        title: 'Periksa Detail Profil',
        text: 'Lihat akun sosial di bawah ini dan pastikan akunnya benar. Harap teliti karena tindakan ini tidak dapat dibatalkan',
        button1: 'Kirim untuk Verifikasi Ulang',
        button2: 'Akun Salah, Batal',
      },
      toastSuccess: 'Akun telah dikirim untuk verifikasi ulang',
    },
    adminBlockUser: {
      screenTitle: 'Blokir Pengguna',
      title: 'Masukkan Alamat Dompet',
      text: 'Masukkan alamat dompet yang terhubung dengan akun pelanggar aturan Zolvane',
      button: 'Blokir',
      modal: {
        title: 'Blokir Pengguna?',
        text: 'Pastikan Anda memblokir pengguna yang tepat. Berhati-hatilah saat memblokir pengguna. Tindakan ini tidak dapat dibatalkan!',
        button1: 'Kirim',
        button2: 'Batal',
      },
      toastSuccess: 'Pengguna berhasil diblokir',
      toastError: 'Pengguna tidak ditemukan',
      banReason: {
        screenTitle: 'Pilih Alasan Pemblokiran',
        label: 'Alasan pemblokiran',
        placeHolder: 'Pilih alasan pemblokiran',
      },
      banComment: {
        label: 'Komentar',
        placeHolder: 'Tambahkan komentar jika perlu',
      },
      error: {
        banComment: 'Komentar wajib diisi',
        banReason: 'Silakan pilih alasan pemblokiran',
      },
    },
    adminMaintenanceMode: {
      screenTitle: 'Modus Pemeliharaan',
      on: {
        title: 'Aktifkan Modus Pemeliharaan',
        text: 'Anda dapat mengalihkan aplikasi ke modus pemeliharaan sehingga pengguna tidak dapat mengaksesnya. Agar aplikasi tersedia lagi bagi pengguna, ketuk Nonaktifkan Modus Pemeliharaan di Pengaturan',
        button: 'Aktifkan',
        modal: {
          title: 'Aktifkan Modus Pemeliharaan?',
          text: 'Pengguna tidak dapat mengakses aplikasi jika Anda mengaktifkan modus pemeliharaan. Agar aplikasi tersedia lagi, ketuk Nonaktifkan Modus Pemeliharaan di Pengaturan',
          button1: 'Aktifkan',
          button2: 'Batal',
        },
        toastSuccess: 'Modus Pemeliharaan Aktif',
      },
      off: {
        title: 'Nonaktifkan Modus Pemeliharaan',
        text: 'Aplikasi sedang dalam modus pemeliharaan dan tidak dapat diakses pengguna. Segera setelah pekerjaan teknis selesai, nonaktifkan dengan mengetuk tombol di bawah. Jangan lupa mengonfirmasi!',
        button: 'Nonaktifkan',
        modal: {
          title: 'Nonaktifkan Modus Pemeliharaan?',
          text: 'Pastikan pekerjaan teknis sudah selesai dan aplikasi akan berfungsi dengan benar. Agar aplikasi tersedia lagi, ketuk tombol di bawah',
          button1: 'Nonaktifkan',
          button2: 'Batal',
        },
        toastSuccess: 'Modus Pemeliharaan Nonaktif',
      },
    },
    adminAssignWhiteList: {
      screenTitle: 'Tetapkan Daftar Putih',
      button: 'Tetapkan',
      title: 'Tetapkan Daftar Putih',
      text: 'Masukkan alamat dompet pengguna, lalu pilih peringkat dan jumlah NFT',
      rank: {
        label: 'Peringkat NFT',
        placeHolder: 'Pilih peringkat',
      },
      quantity: {
        label: 'Jumlah',
      },
      modal: {
        screenTitle: 'Pilih Peringkat',
        title: 'Tetapkan Daftar Putih?',
        text: 'Periksa semuanya dengan teliti: Peringkat NFT, jumlah NFT, dan alamat dompet. Pastikan Anda yakin sebelum mengonfirmasi karena tindakan ini tidak dapat dibatalkan',
        button1: 'Tetapkan',
        button2: 'Batal',
      },
      toastSuccess: 'Daftar Putih berhasil ditetapkan',
      error: {
        quantity: {
          max: 'Jumlah maksimal {{quantity}}',
          min: 'Jumlah minimal {{quantity}}',
          numbers: 'Hanya angka',
        },
        rank: 'Peringkat harus dipilih',
      },
      toastError: 'Pengguna tidak ditemukan',
    },
    adminAssignRole: {
      screenTitle: 'Tetapkan Peran',
      button: 'Tetapkan',
      title: 'Tetapkan Peran',
      text: 'Masukkan alamat dompet pengguna dan pilih peran yang akan ditetapkan',
      role: {
        label: 'Peran',
        placeHolder: 'Pilih peran',
      },
      roleModal: {
        title: 'Pilih peran',
      },
      attentionModal: {
        title: 'Tetapkan Peran?',
        text: 'Periksa semua data dengan teliti: alamat dompet dan peran. Pastikan tidak ada kesalahan. Tindakan ini tidak dapat dibatalkan!',
        button1: 'Tetapkan',
        button2: 'Batal',
      },
      error: {
        role: 'Peran harus dipilih',
      },
      success: 'Peran berhasil ditetapkan',
      toastError: 'Pengguna tidak ditemukan',
      toastSuccess: 'Peran berhasil ditetapkan',
    },
    walletInput: {
      label: 'Alamat Dompet',
      placeHolder: 'Masukkan alamat dompet',
    },
    walletInputError: 'Is not wallet address',
  },
  admin: {
    title: 'Admin',
    verify: {
      title: 'Verifikasi Pengguna',
      subtitle: 'Verifikasi media sosial pengguna',
      text: 'Buka akun media sosial dan masukkan Pet ID agar verifikasi berhasil',
      emptyTitle: 'Tidak ada tugas lagi',
      emptyText: 'Tidak ada tugas untuk diverifikasi, silakan kembali lagi nanti',
      messages: {
        error: 'Pet ID salah, coba lagi',
        success: 'Selamat! Pengguna terverifikasi',
        notFound: 'Pengguna ditolak',
        failed: 'Terjadi kesalahan, silakan laporkan ke admin',
      },
      modalPetIdNotFound: {
        title: 'Pet ID Tidak Ditemukan?',
        text: 'Periksa Pet ID dengan teliti. Jika Anda tidak dapat memverifikasinya, pilih salah satu alasan kegagalan berikut',
        reasons: {
          notEnoughFollowers: {
            title: 'Not Enough Followers',
            text: 'Your account is not active enough on social media, is not open and/or has few followers',
          },
          petIdNotFound: {
            title: 'Pet ID Not Found',
            text: 'Pet ID is not visible in the picture or has not been posted',
          },
          petIdIncorrectPosition: {
            title: 'Pet ID Incorrect Position',
            text: 'Pet ID is cropped or is incorrectly placed, so that it is not possible to see the code',
          },
          userNotFound: {
            title: 'User Could Not Be Found',
            text: 'The account with the post has been either deleted or linked incorrectly and can not be checked',
          },
        },
        button1: 'Ya, Konfirmasi',
      },
      label: 'ID Hewan Peliharaan',
      placeHolder: 'Masukkan Pet ID',
      buttonVerify: 'Verifikasi',
      buttonNotFound: 'ID tidak ditemukan',
      loadingVerifyUser: 'Memeriksa..',
      regexError: 'Hanya boleh berisi angka dan huruf A-Z',
    },
  },
  socialMediaConnect: {
    addSocialAccount: 'Tambah Akun Sosial',
    selectAccountToShare: 'Pilih Akun untuk Berbagi',
    select: 'Pilih',
    connect: 'Hubungkan',
    disconnect: 'Putuskan',
    unavailable: 'Saat ini tidak tersedia',
    status: {
      moderating:
        'Akun Anda telah ditambahkan dan akan diperiksa setelah Anda memposting Pet ID untuk menyelesaikan tugas sosial!',
      success:
        'Akun ini berhasil diverifikasi oleh moderator kami. Kini Anda dapat menggunakannya untuk menyelesaikan tugas Socialize to Earn',
      reject: 'Akun ini tidak disetujui oleh moderator kami. Silakan hubungkan akun yang sesuai dengan aturan kami',
    },
    modalTerms: {
      start: 'Dengan menghubungkan akun sosial, saya menyetujui ',
      and: ' dan ',
      privacyPolicy: 'Kebijakan Privasi',
      termOfUse: 'Ketentuan Penggunaan',
    },
    connectTiktokModal: {
      title: 'Hubungkan Akun TikTok',
      label: 'Nama Pengguna',
      placeHolder: 'Masukkan nama pengguna TikTok',
      button: 'Hubungkan',
      errors: {
        notExist: 'Akun ini tidak ada. Silakan masukkan nama pengguna TikTok yang valid',
        somethingWrong: 'Terjadi kesalahan, silakan coba lagi',
        likeFollowers: 'Aktivitas di akun Anda belum cukup. Hanya akun aktif yang dapat dihubungkan',
        cannotLoad: 'Akun pengguna tidak dapat dimuat. Silakan coba lagi',
        alreadyLinked: 'Nama pengguna ini sudah digunakan oleh pengguna lain',
        notLinked: 'Sambungan akun ini sudah diputus',
      },
    },
    socialPreview: {
      checkProfile: 'Periksa Profil Anda',
      takeALook: 'Lihat akun media sosial di bawah ini dan\npastikan akun itu milik Anda',
      view: 'Lihat',
    },
    connectInstagramModal: {
      title: 'Hubungkan Akun Instagram',
      label: 'Nama Pengguna',
      placeHolder: 'Masukkan tautan akun',
      addAccount: 'Ini Saya, Tambah Akun',
      cancel: 'Bukan Saya, Batal',
      button: 'Hubungkan',
      errors: {
        somethingWrong: 'Terjadi kesalahan, silakan coba lagi',
        alreadyLinked: 'Nama pengguna ini sudah digunakan oleh pengguna lain',
      },
      viaInstagram: 'atau Masuk melalui Instagram',
    },
    connectTwitterModal: {
      title: 'Hubungkan Akun Twitter',
      label: 'Nama Pengguna',
      placeHolder: 'Masukkan nama pengguna Twitter',
      button: 'Hubungkan',
      errors: {
        notExist: 'Akun ini tidak ada. Silakan masukkan nama pengguna Twitter yang valid',
        alreadyLinked: 'Nama pengguna ini sudah digunakan oleh pengguna lain',
        somethingWrong: 'Terjadi kesalahan, silakan coba lagi',
      },
    },
    connectFacebookModal: {
      title: 'Hubungkan Akun Facebook',
      label: 'Nama Pengguna',
      placeHolder: 'Masukkan nama pengguna Facebook',
      button: 'Hubungkan',
      errors: {
        shareLink:
          'Tautan ini mengarah ke sesuatu yang dibagikan, bukan ke profil Anda. Buka profil Anda dan salin alamatnya',
        notExist: 'Akun ini tidak ada. Silakan masukkan nama pengguna Facebook yang valid',
        alreadyLinked: 'Nama pengguna ini sudah digunakan oleh pengguna lain',
        somethingWrong: 'Terjadi kesalahan, silakan coba lagi',
      },
      via: 'atau Masuk melalui Facebook',
    },
    terms: {
      instagram: {
        one: 'Profil publik',
        two: 'Akun aktif dengan minimal 100 pengikut',
        three: 'Minimal 5 postingan yang berusia lebih dari 3 bulan',
      },
      tikTok: {
        one: 'Minimal 500 pengikut',
        two: 'Akun aktif dengan minimal 5 video yang berusia lebih dari 3 bulan',
        three: 'Minimal 500 suka di akun',
      },
      twitter: {
        one: 'Profil publik',
        two: 'Akun aktif dengan minimal 500 pengikut',
        three: 'Minimal 5 postingan yang berusia lebih dari 3 bulan',
      },
      facebook: {
        one: 'Profil publik',
        two: 'Akun aktif dengan minimal 100 teman',
        three: 'Minimal 5 postingan yang berusia lebih dari 3 bulan',
        four: 'Story harus bersifat publik',
      },
    },
    errors: {
      duplicate: {
        title: '{{social}} Anda sudah terhubung ke akun lain',
        text: 'Profil media sosial Anda terhubung ke akun lain. Putuskan terlebih dahulu, lalu coba lagi',
        button: 'Tutup',
      },
      disconnect: {
        title: 'Putuskan Akun?',
        text: 'Anda dapat menggunakan akun baru untuk menyelesaikan tugas sosial setelah hari permainan baru dimulai',
        button1: 'Ya, Putuskan',
        button2: 'Tidak, Biarkan',
      },
      userNameError: 'Ada simbol yang tidak diizinkan. Hanya boleh huruf Latin, angka, titik, dan garis bawah',
    },
    success: {
      linkInstagram: 'Instagram berhasil dihubungkan',
      unLinkInstagram: 'Sambungan Instagram telah diputus',
      linkTiktok: 'TikTok berhasil dihubungkan',
      unLinkTiktok: 'Sambungan TikTok telah diputus',
      linkTwitter: 'Twitter berhasil dihubungkan',
      unLinkTwitter: 'Sambungan Twitter telah diputus',
      linkFacebook: 'Facebook berhasil dihubungkan',
      unLinkFacebook: 'Sambungan Facebook telah diputus',
    },
  },
  playTasksHistory: {
    title: 'Riwayat Tugas',
    info: 'Di sini Anda dapat melihat riwayat tugas dan progres Anda',
    historyCard: {
      SocialTask: 'Tugas Sosial',
      VerificationTask: 'Temukan Tugas',
      MoveTask: 'Tugas Berjalan',
      PlayTask: 'Tugas Bermain',
    },
    emptyState: {
      title: 'Belum Ada Tugas',
      text: 'Anda belum menyelesaikan tugas harian apa pun. Tidak masalah, ayo mulai sekarang',
      button: 'Mulai Bermain',
    },
    historyTaskDetails: {
      title: 'Detail Tugas',
      text: 'Energi yang terkumpul akan diubah menjadi hadiah token di Dompet Hadiah Anda. Lihat detail tugas selengkapnya di bawah',
      collectedEnergy: '{{earnedEnergy}} / {{maxEnergy}} Energi yang Terkumpul',
      viewRewardWaller: 'Lihat di Dompet Hadiah',
      details: {
        type: 'Jenis:',
        type_SocialTask: 'Tugas Sosial',
        type_VerificationTask: 'Temukan Tugas',
        type_MoveTask: 'Tugas Berjalan',
        type_PlayTask: 'Tugas Bermain',
        petExp: 'Pengalaman Hewan Peliharaan:',
        exp: '{{exp}} XP',
        date: 'Tanggal:',
      },
    },
  },
  successTaskEnergyBlock: {
    text: 'Energi',
    collectedEnergy: '{{earnedEnergy}} / {{maxEnergy}} Energi yang Terkumpul',
  },
  successTaskPetsExp: {
    text: 'XP yang Dikumpulkan',
    collectedExp: '{{collectedExp}} XP',
  },
  checkout: {
    title: 'Verifikasi Transaksi',
    text: 'Periksa kembali informasinya dan konfirmasi transaksi Anda',
    confirm: 'Konfirmasi dan Pembelian',
    try: 'Coba Lagi',
    cancel: 'Batal',
    purchasingFrom: 'Cara Pembayaran',
    available: 'Saldo',
    deposit: 'Deposit',
    wallet: '{{coin}} Dompet',
    loadingPurchasing: 'Menyelesaikan transaksi, mohon jangan tutup aplikasi..',
    free: 'Gratis',
    whiteList: 'Daftar putih (1)',
    explorerUrl: 'Lihat di BscScan',
    fields: {
      transaction: 'Transaksi',
      value: 'Nilai',
      amount: 'Jumlah',
      totalSummary: 'Ringkasan Total',
      from: 'Dari (Dompet)',
      to: 'Ke Alamat',
      fee: 'Biaya Blockchain',
      modalTitle: 'Konfirmasi Transaksi',
      toWallet: 'Ke (Dompet)',
      gamingWallet: 'Dompet Game',
      mainWallet: 'Dompet Utama',
      confirm: 'Konfirmasi',
      commissionFee: 'Biaya Komisi',
      nft: 'NFT',
      nftWallet: 'Dompet NFT',
      nftMarketplace: 'Pasar NFT',
      gamePayment: '{{game}}: pembayaran {{amount}}',
    },
    errors: {
      notEnoughCoinFunds: 'Dana tidak cukup. Setor dana ke dompet Anda',
      notEnoughCoinFundsMulti: 'Dana tidak cukup. Pilih cara pembayaran lain atau setor dana ke dompet Anda',
      bnbNotEnough: 'Saldo BNB Anda tidak cukup untuk membayar biaya gas. Silakan setor BNB ke dompet Anda',
      notEnoughBalanceFunds: 'Dana tidak cukup',
      notEnoughBalanceFundsMulti: 'Dana tidak cukup. Pilih cara pembayaran lain',
      insufficientVirtualBalance: 'Saldo virtual Anda tidak cukup',
      notCharged: 'Harga tidak diambil dari dompet Anda, mungkin hanya biaya jaringan',
      unsafeRequest: {
        title: 'Ditolak Demi Keamanan Anda',
        text: 'Server game meminta sesuatu yang berbeda dari yang telah Anda konfirmasi. Tidak ada yang ditandatangani atau dikirim',
      },
      priceRisen: {
        title: 'Harga Telah Naik',
        text: 'Pembayaran tidak dilakukan. Periksa harga dan biaya yang baru, lalu konfirmasi lagi',
      },
      anotherPayment: {
        title: 'Pembayaran Lain Sedang Berjalan',
        text: 'Pembayaran ini tidak dilakukan dan tidak ada yang dipotong. Tunggu hingga pembayaran yang lain selesai, lalu coba lagi',
      },
      noAnswer: 'Blockchain tidak merespons. Tidak ada yang dibayarkan. Silakan coba lagi',
      chargePending: {
        title: 'Pembayaran Tertunda',
        text: 'Belum diketahui apakah saldo Anda sudah terpotong. Anda akan diberi tahu, dan tidak akan membayar dua kali',
      },
      balanceNotCharged: 'Saldo Anda tidak terpotong. Silakan coba lagi',
    },
    purchasingFromCoins: {
      coins: 'Token',
      virtual: 'E-Wallet',
      inapp: {
        ios: 'Apple',
        android: 'Google Pay',
      },
    },
    storePurchase: {
      loadings: {
        PURCHASE: 'Menyelesaikan pembayaran, mohon jangan tutup aplikasi..',
        FINALIZE: 'Menyelesaikan transaksi, mohon jangan tutup aplikasi..',
      },
      button: 'Oke',
      storePurchaseError: {
        PURCHASE: {
          title: 'Terjadi Kesalahan',
          message: 'Terjadi kesalahan saat proses pembelian. Silakan coba lagi\nKode Kesalahan: {{code}}',
        },
        FINALIZE: {
          title: 'Terjadi Kesalahan',
          message: 'Terjadi kesalahan saat menyelesaikan transaksi. Silakan coba lagi',
        },
      },
    },
  },
  charity: {
    title: 'Amal',
    description: 'Pengguna Zolvane berdonasi dari penghasilan hariannya kepada satu organisasi Amal pilihan',
    current: 'Pilihan Saya',
    dailyDonation: 'Donasi Harian dari Hadiah Anda',
    howItWorks: 'Cara Kerjanya?',
    selectedOrganization: 'Organisasi Pilihan',
    edit: 'Edit',
    organizations: 'Organisasi',
    viewAll: 'Lihat Semua',
    donated: 'Disumbangkan',
    buttonSave: 'Simpan',
    loadingPercentage: 'Memproses..',
    saveSuccess: 'Persentase donasi harian telah diubah',
    organizationsTitle: 'Semua Organisasi',
    infoRows: {
      address: 'Alamat',
      website: 'Situs Web',
      email: 'Email',
      instagram: 'Instagram',
      twitter: 'Twitter',
    },
    readMore: 'Selengkapnya',
    hide: 'Sembunyikan',
    donations: 'Donasi',
    totalSummary: 'Ringkasan Total',
    time: {
      minuteAgo: 'menit yang lalu',
      minutesAgo: 'menit yang lalu',
      hourAgo: 'jam yang lalu',
      hoursAgo: 'jam yang lalu',
      dayAgo: 'hari yang lalu',
      daysAgo: 'hari yang lalu',
    },
    payout: 'Penyaluran Amal',
    noDonations: 'Belum Ada Donasi',
    allDonations: 'Semua Donasi',
    modals: {
      confirmPercentage: {
        title: 'Konfirmasi Tindakan Anda',
        text: 'Persentase donasi memengaruhi penghasilan Anda karena bagian itu langsung ditransfer ke organisasi amal. Apakah Anda yakin ingin mengubah persentase donasi?',
      },
    },
    editOrganization: 'Edit Organisasi',
    editOrganizationNotChosen: 'Anda perlu memilih minimal satu organisasi untuk berdonasi',
    loadingOrganizationChange: 'Memproses..',
    changeOrganizationSuccess: 'Organisasi amal disimpan',
    organizationDetails: 'Detail Organisasi',
    selectDescription: 'Pilih organisasi dari daftar di bawah ini',
    chooseOrganization: 'Pilih Organisasi',
  },
  Marketplace: {
    title: 'Pasar',
    text: 'Anda dapat membeli hewan peliharaan atau menjualnya kepada pengguna lain di pasar',
    description: 'Segera hadir',
  },
  Feed: {
    title: 'Umpan Sosial',
    text: 'Anda dapat melihat semua hewan peliharaan yang tersedia dan berinteraksi dengannya',
    description: 'Segera hadir',
  },
  Leaderboard: {
    LeaderboardDailyTasks: {
      title: 'Pemimpin Tugas',
      text: 'Ikuti progres pengguna lain dan bersainglah dalam tugas harian',
      emptyList: {
        title: 'Belum Ada Pemimpin Tugas',
        text: 'Sayangnya, belum ada pengguna yang menyelesaikan tugas. Jangan khawatir, ini akan segera berubah',
      },
      energy: 'Energi yang Terkumpul',
      task: 'Tugas Diselesaikan',
    },
    LeaderboardPvpGames: {
      title: 'Pemimpin PvP',
      text: 'Ikuti progres pengguna lain dan bersainglah dengan memenangkan permainan PvP',
      emptyList: {
        title: 'Belum Ada Pemimpin PvP',
        text: 'Sayangnya, belum ada pengguna yang menyelesaikan permainan. Jangan khawatir, ini akan segera berubah',
      },
      turnover: 'Omzet ZLV',
      totalTurnover: 'Total Omzet ZLV',
      pnl: 'PNL (menang/kalah)',
      games: 'Game PvP Dimainkan',
    },
    emptyScreen: {
      title: 'Ups!',
      text: 'Terjadi kesalahan. Jangan khawatir, ini akan segera diperbaiki. Coba tarik layar ke bawah.',
    },
  },
  playCollectedExperience: {
    screenTitle: 'Pengalaman yang Terkumpul',
    title: 'Pengalaman Hewan Peliharaan',
    text: 'Setelah tugas selesai, hewan peliharaan Anda mengumpulkan XP baru untuk naik level',
  },
  playSuccessScreen: {
    button: 'Lihat Tugas Lain',
    button2: 'Ke Halaman Utama',
    emptyStates: {
      VERIFY: {
        title: 'Tugas Pencarian Selesai',
        text: 'Selamat! Anda telah menyelesaikan tugas pencarian hewan hari ini. Kembali lagi besok',
        failTitle: 'Tugas Pencarian Gagal',
        failText: 'Anda gagal dalam tugas pencarian hewan hari ini. Coba lagi besok',
      },
      MOVE: {
        title: 'Tugas Berjalan Selesai',
        text: 'Selamat! Anda telah menempuh seluruh jarak dan menyelesaikan tugas. Kembali lagi besok',
        failTitle: 'Tugas Berjalan Gagal',
        failText: 'Anda gagal dalam tugas berjalan hari ini. Coba lagi besok',
      },
      SOCIAL: {
        title: 'Tugas Berbagi Selesai',
        text: 'Selamat! Anda telah membagikan foto dan foto itu lolos verifikasi. Kembali lagi besok',
      },
      PLAY: {
        title: 'Permainan Selesai',
        text: 'Selamat! Anda telah menyelesaikan permainan hari ini. Kembali lagi besok',
        failTitle: 'Permainan Gagal',
        failText: 'Sayangnya, Anda gagal dalam permainan ini. Semoga berhasil lain kali',
      },
    },
  },
  general: {
    howItWorks: 'Cara Kerja',
    comingSoon: 'Segera hadir',
    comingSoonDesc: 'Fitur ini belum siap.',
    copy: 'Salin',
    copiedToClipboard: 'Berhasil Disalin',
    createPet: 'Buat Hewan Peliharaan',
    next: 'Berikutnya',
    or: 'atau',
    ok: 'OK',
    loading: 'Memuat..',
    loadMore: 'Muat Lainnya',
    errors: {
      unknown: {
        title: 'Kesalahan tidak diketahui',
        message: 'Silakan coba lagi',
      },
      error: {
        title: 'Kesalahan',
      },
      networkRequestFailed: {
        title: 'Kesalahan jaringan',
        message: 'Permintaan jaringan gagal. Coba lagi',
      },
      TASK_WRONG_STATE: {
        title: 'Kesalahan',
        message: 'Tugas sudah kedaluwarsa, silakan coba lagi',
      },
      TASK_CREATE_FORBIDDEN: {
        title: 'Kesalahan',
        message: 'Tugas sudah kedaluwarsa, silakan coba lagi',
      },
      UNPREDICTABLE_GAS_LIMIT: {
        title: 'Masalah Dompet',
        message:
          'Biaya gas tidak dapat diperkirakan sehingga transaksi tidak akan berhasil. Pastikan Anda memiliki cukup dana dan BNB untuk membayar biaya gas, lalu coba lagi',
      },
      INSUFFICIENT_FUNDS: {
        title: 'Dana Tidak Cukup',
        message:
          'Pastikan Anda memiliki cukup dana dan BNB untuk membayar biaya transaksi. Setor kripto ke dompet Anda, lalu coba lagi',
      },
      fileIsTooBig: {
        title: 'File terlalu besar',
        text: 'Ukuran file gambar harus kurang dari {{size}} MB',
      },
      cantOpenUrl: {
        text: 'Perangkat Anda tidak dapat membuka URL {{url}}. Salin URL itu dan buka secara manual',
      },
      gameAlreadyStarted: {
        text1: 'Permainan sudah dimulai',
        text2: 'Silakan pilih permainan lain',
      },
      gameBanned: {
        text1: 'Anda dilarang memainkan permainan ini',
        text2: 'Tunggu sampai ada pemberitahuan berikutnya',
      },
      wrongGameStatus: {
        text: 'Status permainan salah',
      },
      emptyErrorScreen: {
        title: 'Ups!',
        text: 'Terjadi kesalahan. Jangan khawatir, ini akan segera diperbaiki',
      },
      ops: {
        text1: 'Ups!',
        text2: 'Terjadi kesalahan :(',
      },
    },
    success: {
      title: 'Berhasil',
    },
    socialLoading: 'Menghubungkan..',
    cancel: 'Batal',
    back: 'Kembali',
    current: 'Saat Ini',
    knowledgeBaseButton: 'Selengkapnya di Pusat Bantuan',
    timerTitle: 'Waktu Tersisa',
    hint: 'Petunjuk {{hint}}/{{maxHints}}',
    continue: 'Lanjutkan',
    skip: 'Lewati',
    steps: 'Langkah',
    BUTTONS: {
      mintNewNft: 'Mint NFT Baru',
      continue: 'Lanjutkan',
      continueLater: 'Lanjutkan Nanti',
      mintNft: 'Mint NFT',
      select: 'Pilih',
      startPlaying: 'Mulai Bermain',
      start: 'Mulai',
      learnMore: 'Selengkapnya',
      playPvpGames: 'Main Game PvP',
      goToWallet: 'Ke Dompet',
      createNewOrder: 'Buat Pesanan Baru',
      apply: 'Terapkan',
      clear: 'Bersihkan',
      viewProfile: 'Lihat Profil',
      buyForWithAmount: 'Beli seharga {{amount}}',
      cancel: 'Batalkan',
      delistNft: 'Hapus dari Pasar',
      delist: 'Hapus',
      viewMarketplace: 'Lihat Pasar',
      getStarted: 'Mulai',
      reloadApp: 'Muat Ulang Aplikasi',
      createNewGame: 'Buat Game Baru',
      exploreMoreGames: 'Jelajahi Game Lain',
      viewGamesHistory: 'Lihat Riwayat Game',
      viewStatistics: 'Lihat Statistik',
      tryAgain: 'Coba Lagi',
      createGame: 'Buat Game',
      topUpBalance: 'Isi Ulang Saldo',
      continueToNextStep: 'Ke Langkah Berikutnya',
      continueShopping: 'Lanjut Belanja',
      enableNow: 'Aktifkan Sekarang',
      maybeLater: 'Nanti Saja',
      backToSettings: 'Kembali ke Pengaturan',
      turnOff: 'Nonaktifkan',
      purchaseFor: 'Beli seharga {{amount}}',
      purchase: 'Beli',
      viewAll: 'Lihat Semua',
      view: 'Lihat',
      purchaseMore: 'Beli Lagi',
      viewDetails: 'Lihat Detail',
      readMore: 'Selengkapnya',
      hide: 'Sembunyikan',
      viewChart: 'Lihat Grafik',
    },
    KEYS: {
      ranks: 'Peringkat',
      price: 'Harga',
      chance: 'Peluang',
      rank: 'Peringkat',
      sortedBy: 'Urutkan',
      typeOfNft: 'Jenis NFT',
      totalSummary: 'Ringkasan Total',
      totalSuccessfulOrders: 'Total Pesanan Berhasil',
      totalPurchasesSummary: 'Ringkasan Total Pembelian',
      NFTs: 'NFT',
      profile: 'Profil',
      details: 'Detail',
      numberAndLevel: '{{level}} Level',
      numberAndHealth: '{{health}} Kesehatan',
      deadByAge: 'Hewan Mati Karena Usia Tua',
      numberAndDaysAge: '{{days}} Usia Hari',
      yourNFT: 'NFT Anda',
      vs: 'VS',
      opponentsNFT: 'NFT Lawan',
      yourPoints: 'Poin Anda',
      opponentsPoints: 'Poin Lawan',
      type: 'Jenis',
      gameSettings: 'Pengaturan Permainan',
      difficulty: 'Tingkat Kesulitan',
      mode: 'Mode',
      livesCount: 'Jumlah Nyawa',
      yourAccount: 'Akun Anda',
      leaderboardPlace: 'Posisi Papan Peringkat',
      timeLeft: 'Waktu tersisa',
      ticketsAmount: 'Jumlah Tiket',
      tickets: 'Tiket',
      winner: 'Pemenang',
      prizes: 'Hadiah',
      won: 'Menang',
      hash: 'Hash',
      date: 'Tanggal',
      roundId: 'ID Putaran',
      chainResults: 'Hasil',
      globalSeed: 'Seed Global',
      gamesHistory: 'Riwayat Permainan',
      users: 'Pengguna',
    },
    FILTERS: {
      byDate: {
        Day: 'Hari ini',
        Week: '7 hari terakhir',
        Month: '30 hari terakhir',
      },
    },
    ALERTS: {
      notEnoughCoinsOnGamingWallet: 'Koin di dompet game tidak cukup untuk ikut bermain. Isi ulang untuk mulai bermain',
    },
    MERGED: {
      selectText: 'Pilih {{text}}',
    },
    DECLINATION: {
      Ticket: {
        one: 'Tiket',
        two: 'Tiket',
        five: 'Tiket',
      },
    },
  },
  modal: {
    mintPetLeave: {
      title: 'Ingin Keluar?',
      text: 'Hewan peliharaan Anda hampir jadi. Jangan menyerah sekarang!',
      keep: 'Selesaikan Pembuatan',
      leave: 'Ya, Keluar',
    },
    ModalFreeRank: {
      title: 'Anda Melewatkan Bonus Besar!',
      text: 'Apakah Anda yakin ingin melewatkan bonus {{amount}} ZLVP (${{dollarValue}}) untuk mint peringkat tertinggi?',
      highest: 'Ambil Bonus Saya',
      proceed: 'Lanjutkan Tanpa Bonus',
    },
    askForPermissions: 'Minta Izin',
    goToSettings: 'Ke Pengaturan',
    try: 'Coba Lagi',
    cancel: 'Batal',
    deletePhoto: 'Hapus Foto NFT?',
    deletePhotoInfo: 'Apakah Anda yakin ingin menghapus foto Anda?',
    yesDelete: 'Ya, Hapus',
    noCancel: 'Tidak, Batal',
    changeRank: 'Ingin Mengubah Peringkat?',
    changeRankInfo: 'Anda akan diarahkan ke langkah pertama proses mint',
    changeRankGo: 'Ubah Peringkat',
    upgradeRank: {
      title: 'Naik ke Peringkat "{{slug}}"',
      text: 'Beberapa fitur terbuka pada Peringkat yang lebih tinggi. Tingkatkan Peringkat Anda untuk mengakses fitur ini',
      upgradeToRank: 'Naik ke Peringkat',
      cancel: 'Batal',
    },
    savingName: 'Menyimpan nama, mohon tunggu sebentar. Jangan tutup aplikasi',
    generatingNFT: 'Sedang menyiapkan keajaiban. Biasanya perlu waktu hingga beberapa menit..',
    generateNewNFT: {
      title: 'Kembali ke Langkah Sebelumnya?',
      text: 'Anda akan kembali dan kehilangan progres saat ini. Hewan peliharaan Anda unik, kami tidak dapat membuat yang persis sama',
      yesGenerate: 'Ya, Kembali',
      noKeep: 'Tidak, Tetap di Sini',
    },
    askForCameraPermissions: {
      title: 'Tidak Ada Izin Kamera',
      text: 'Anda harus memberikan izin kamera untuk menggunakan fitur ini',
    },
    askForLocationPermissions: {
      title: 'Tidak Ada Izin Lokasi',
      text: 'Anda harus memberikan izin lokasi untuk menggunakan fitur ini',
    },
    askForCameraRollPermissions: {
      title: 'Tidak Ada Izin Galeri',
      text: 'Anda harus memberikan izin galeri untuk menggunakan fitur ini',
    },
    askForLocationPermissionsWeb: {
      title: 'Tidak Ada Izin Lokasi',
      text: 'Anda harus memberikan izin lokasi untuk menggunakan fitur ini',
      additionalText: '. Buka pengaturan dan aktifkan izin lokasi',
      button: 'Tutup',
    },
    nftPreview: {
      title: 'Pratinjau NFT',
      text: 'Ini pratinjau hewan peliharaan Anda',
    },
    confirmation: {
      title: 'Apakah Anda yakin?',
      text: 'Silakan konfirmasi tindakan Anda untuk melanjutkan',
      yes: 'Ya, Konfirmasi',
      cancel: 'Batal',
    },
    modalChangeLanguage: {
      screenTitle: 'Ubah Bahasa',
      button: 'Ubah',
    },
  },
  navigationBar: {
    wallet: {
      MAIN: 'Utama',
      NFT: 'NFT',
      REWARDS: 'Hadiah',
      GAMING: 'Permainan',
    },
    tasks: {
      active: 'Aktif',
      history: 'Sejarah',
    },
    admin: {
      verify: 'Verifikasi',
      dashboard: 'Dasbor',
    },
    referrals: {
      invites: 'Undangan',
      all: 'Rujukan Saya',
    },
    collections: {
      collection: 'Koleksi',
      mystery: 'Kotak Misteri',
    },
    tooltip:
      'Ini tab dompet. Buka tab ini untuk melihat saldo dan hadiah Anda. Di sini Anda dapat menarik, menyetor, mengklaim, dan menukar token',
  },
  AppState: {
    GameMaintenanceState: {
      title: 'Pemeliharaan Permainan',
      text: 'Tugas Zolvane sedang dalam pemeliharaan dan saat ini tidak tersedia. Maaf atas ketidaknyamanannya, silakan kembali lagi nanti',
      button: 'Dapat',
    },
    FullMaintenanceState: {
      title: 'Aplikasi Sedang dalam Pemeliharaan',
      text: 'Aplikasi Zolvane sedang dalam pemeliharaan dan saat ini tidak tersedia. Maaf atas ketidaknyamanannya, silakan kembali lagi nanti. Ikuti kabar kami di media sosial',
    },
    GlobalErrorState: {
      title: 'Pemeliharaan Tak Terjadwal',
      text: 'Aplikasi Zolvane terus dikembangkan dan saat ini sedang ada pemeliharaan tak terencana. Maaf atas ketidaknyamanannya, silakan kembali lagi nanti',
      button: 'Coba Lagi',
    },
    UpdateRequiredState: {
      title: 'Pembaruan Tersedia',
      text: 'Versi aplikasi ini sudah usang. Silakan perbarui aplikasi dari {{store}} Store untuk terus menggunakannya',
      button: 'Pembaruan',
      cancel: 'Nanti Saja',
      error: 'Tautan tidak dapat dibuka. Buka {{store}} Store secara manual dan unduh versi terbaru',
    },
    UpdateRequiredStateWeb: {
      title: 'Memperbarui Aplikasi..',
      text: 'Aplikasi sedang diperbarui, silakan coba lagi dalam beberapa menit',
      button: 'Coba lagi',
    },
    NoNetworkConnectionState: {
      title: 'Tidak ada koneksi',
      text: 'Sepertinya koneksi internet Anda bermasalah. Aplikasi memerlukan internet agar dapat berfungsi dengan baik',
      button: 'Dapat',
      reconnected: 'Terhubung kembali!',
      reconnecting: 'Koneksi terputus. Menghubungkan kembali..',
    },
  },
  ranks: {
    rankLongTitle: '{{rank}} Pangkat',
    level: '{{level}} LVL',
    upgradeRankButton: 'Tingkatkan Peringkat',
    upgradeText:
      'Anda telah mencapai semua Level di Peringkat saat ini. Saatnya naik ke Peringkat {{rank}} dan meraih hasil yang lebih baik',
    lockedText:
      'Peringkat {{rank}} tidak tersedia untuk mint. Anda dapat mencapainya dengan naik level dan terus bermain',
    perDay: 'Harian',
    dailyUnlock: 'Buka Kunci Harian',
    foodConsumption: 'Konsumsi Harian',
    maxAge: 'Max. Usia',
    days: 'Hari',
    list: {
      free: {
        title: 'Gratis',
        infoText:
          'Peringkat Gratis memberi Anda kesempatan menjelajahi aplikasi dan fungsinya. Namun, Anda tidak dapat mengklaim atau menarik hadiah sebelum membeli NFT atau menaikkan peringkatnya',
      },
      starter: {
        title: 'Starter',
      },
      common: {
        title: 'Common',
      },
      uncommon: {
        title: 'Uncommon',
      },
      unusual: {
        title: 'Unusual',
      },
      rare: {
        title: 'Rare',
      },
      mystical: {
        title: 'Mystical',
      },
      legendary: {
        title: 'Legendary',
      },
      epic: {
        title: 'Epic',
      },
      exotic: {
        title: 'Exotic',
      },
      royal: {
        title: 'Royal',
      },
      diamond: {
        title: 'Diamond',
      },
    },
    ranksDetailedInfoScreen: {
      button: 'Mint NFT',
      current: 'Saat Ini',
    },
    rankDetailedInfo: {
      reward: {
        title: 'Hadiah Harian ≈ {{reward}} ≈ {{usd}}',
        text: 'Perkiraan hadiah harian dalam token jika semua tugas harian diselesaikan',
        warning: 'Nilai ini hanya perkiraan penghasilan hewan peliharaan dan dapat berubah',
        warningFree:
          'Peringkat Gratis memiliki peluang acak untuk memperoleh hadiah di permainan. Hadiah untuk peringkat Gratis tidak dijamin',
      },
      rate: {
        title: 'Tingkat Buka Kunci Harian ≈ {{reward}} ({{rate}}) ≈ {{usd}}',
        text: 'Anda dapat mentransfer {{percent}}% dari hadiah VZLVP yang tersedia ke dompet utama Anda. Setelah diklaim, token dapat ditukar, dikirim ke dompet lain, atau ditarik',
        alert: 'Sisa token VZLVP masih tertunda dan akan disimpan di Dompet Terkunci',
      },
      consumption: {
        title: 'Konsumsi Makanan = {{consumption}}',
        text: 'Hewan peliharaan Anda mengonsumsi token setiap hari. Jika tidak diberi makan tepat waktu, kesehatannya menurun dan hewan itu dapat mati',
      },
      age: {
        title: 'Usia Maksimal = {{maxAge}} Hari',
        text: 'Saat mencapai usia ini, NFT Anda akan mati dan perlu dihidupkan kembali',
        alert:
          'Naik Peringkat akan mengembalikan usia hewan peliharaan Anda ke 0, dan hewan itu akan hidup sesuai batas usia Peringkat barunya. Setelah NFT dihidupkan kembali, Anda mulai lagi dari Level 1',
      },
    },
    modalWhatIsRank: {
      title: 'Apa Itu Peringkat?',
      buttonAvailable: 'Lihat Peringkat yang Tersedia',
      buttonAll: 'Lihat Semua Peringkat',
      text: 'Peringkat adalah salah satu ciri utama hewan peliharaan Anda. Peringkat memengaruhi hadiah harian, kecepatan terbukanya hadiah, jumlah makanan yang dibutuhkan, dan lama hidup hewan Anda',
    },
    checkoutUpgradeRank: {
      title: 'Tingkatkan Peringkat',
      text: 'Makin tinggi peringkatnya, makin banyak hadiah yang diperoleh hewan peliharaan Anda',
      upgradeTo: 'Tingkatkan ke',
      transaction: 'Naik ke Peringkat {{rank}} untuk NFT "{{name}}"',
    },
    successUpgradeRank: {
      title: 'Peringkat Ditingkatkan!',
      text: 'Peringkat NFT berhasil ditingkatkan. Kerjakan tugas harian dan peroleh lebih banyak hadiah',
      backToPet: 'Lihat Hewan',
    },
  },
  localNotifications: {
    moveToEarnFinished: {
      title: 'Tugas berjalan selesai',
      message: 'Buka aplikasi dan lihat berapa banyak Energi yang Anda kumpulkan',
    },
    noPets: {
      title: 'Ayo dapatkan hewan peliharaan Anda',
      message: 'Dapatkan hewan peliharaan pertama Anda dan mulai petualangan seru di Zolvane',
    },
  },
  monthPicker: {
    month1: 'Januari',
    month2: 'Februari',
    month3: 'Maret',
    month4: 'April',
    month5: 'Mei',
    month6: 'Juni',
    month7: 'Juli',
    month8: 'Agustus',
    month9: 'September',
    month10: 'Oktober',
    month11: 'November',
    month12: 'Desember',
    selectMonth: 'Pilih',
  },
  staking: {
    stakeLoading: 'Mengaktifkan dorongan, jangan tutup aplikasi...',
    unStakeLoading: 'Menghapus dorongan, jangan tutup aplikasi...',
    general: {
      dailyBoost: 'Peningkatan Harian',
      ended: 'Berakhir pada',
      summary: 'Total',
      days: '{{days}} Hari',
      current: 'Dorongan Saat Ini',
    },
    plans: {
      text: 'Setiap opsi Dorongan menentukan periode penguncian dan bonusnya',
      days: ' Hari',
      boost: 'Dorongan hingga {{boost}}%',
      title: 'Opsi Dorongan',
    },
    welcomeScreen: {
      title: 'Dorongan',
      headerTitleStart: 'Hasilkan ',
      headerTitleCenter: 'Hingga {{number}}%',
      headerTitleEnd: ' dengan Dorongan',
      headerText: 'Anda dapat meningkatkan hadiah dalam game dengan mengunci token selama jangka waktu tertentu',
      stake: {
        title: 'Opsi Dorongan',
        text: 'Investasikan token ZLV dan ZLVP Anda untuk mendapatkan dorongan hadiah atau bunga',
      },
      lock: {
        title: 'Periode Penguncian',
        text: 'Token Anda akan dikunci selama jangka waktu yang tertera pada opsi',
      },
      calculation: {
        title: 'Perhitungan Dorongan',
        text: 'Dorongan dihitung ulang setiap hari berdasarkan hadiah harian Anda',
        alert: 'Jika hadiah Anda berubah, dorongan juga akan berubah. Anda selalu dapat melihat dorongan saat ini',
      },
      button: 'Aktifkan Dorongan',
    },
    optionsScreen: {
      toastAlready: 'Opsi dorongan ini sudah aktif',
      button: 'Lanjutkan',
      screenTitle: 'Opsi Dorongan',
      title: 'Pilih Opsi Dorongan',
      text: 'Pilih opsi dorongan untuk token Anda. Anda dapat menggunakan beberapa opsi dorongan sekaligus',
      ZLVP: {
        title: 'Dorong dengan ZLVP',
        text: 'Kunci ZLVP Anda selama jangka waktu tertentu dan dapatkan dorongan untuk hadiah harian Anda!',
      },
    },
    plansScreen: {
      selectPlan: 'Pilih Opsi',
      title: 'Pilih Opsi Dorongan',
      headerTitle: 'Pilih Opsi',
      headerText:
        'Jumlah yang Anda pilih akan dikunci dalam smart contract hingga akhir periode. Anda hanya dapat menggunakan satu opsi dalam satu waktu',
      headerInfoText: 'Opsi Mana yang Harus Dipilih?',
      lock: {
        title: 'Periode Penguncian = {{days}} Hari',
        description: 'Periode penguncian adalah jangka waktu saat token Anda dikunci dan bonusnya aktif',
      },
      boost: {
        title: 'Dorongan = ~{{boost}} %',
        description: 'Dorongan Hadiah menambah hadiah Anda dalam game sebesar persentase tertentu',
      },
      calculation: {
        title: 'Dorongan = ~{{boost}} %',
        description: 'Dorongan dihitung ulang setiap hari berdasarkan hadiah Anda',
        alert: 'Jika hadiah Anda berubah, dorongan juga akan berubah. Anda selalu dapat melihat dorongan saat ini',
      },
      button: 'Lanjutkan',
    },
    coinsInputScreen: {
      title: 'Pilih Jumlah Token',
      button: 'Hitung Peningkatan Harian',
      button2: 'Lewati Langkah',
      loading: 'Menghitung peningkatan harian..',
      available: 'Tersedia ',
      maxButton: 'Max',
      errors: {
        digits: 'Hanya boleh berisi angka',
        max: 'Saldo token Anda tidak cukup. Silakan masukkan jumlah lain atau lakukan deposit',
        min: 'Jumlah minimal {{limit}} {{coin}}',
        maxStack: 'Jumlah maksimal {{limit}} {{coin}}',
      },
      maxBoost: 'Investasikan {{amount}} {{coin}} untuk Mendapatkan Dorongan {{boost}}%',
      maxBoostModal: {
        title: 'Maksimalkan dorongan Anda',
        text: 'Kunci jumlah yang disarankan dan dapatkan dorongan maksimal dalam opsi ini!',
        button: 'Tambah Koin',
        deposit: {
          title: 'Deposit Optimal = {{amount}} {{coin}}',
          text: 'Jumlah token yang optimal untuk hasil tertinggi. Nilainya bergantung pada jumlah hewan peliharaan dan statistiknya',
        },
        boost: {
          title: 'Peningkatan Harian Maksimal = {{boost}}%',
          text: 'Dorongan dihitung ulang setiap hari berdasarkan hadiah Anda. Anda dapat menambah token untuk menaikkannya, tetapi periode penguncian akan dimulai dari awal',
        },
      },
    },
    dailyBoostScreen: {
      title: 'Peningkatan Harian',
      headerTitle: 'Daily Boost = ',
      headerText: 'Dorongan akan aktif selama periode penguncian. Setelah itu, token dapat diklaim',
      button: 'Konfirmasi',
      confirmationModal: {
        title: 'Konfirmasi',
        keys: {
          from: 'Dari',
          duration: 'Durasi',
          endingOn: 'Berakhir pada',
          dailyBoost: 'Peningkatan Harian',
          summary: 'Jumlah',
        },
        values: {
          from: 'Dompet Utama',
          duration: '{{plan}}, {{days}} Hari',
        },
      },
    },
    successScreen: {
      title: 'Dorongan Berhasil Diaktifkan',
      button: 'Kembali ke Dompet',
      text: 'Token Anda telah diinvestasikan dan akan ditahan hingga akhir rencana. Setelah itu, gunakan tombol "Dapatkan Token" untuk mencairkan token ke dompet Anda',
    },
    successUnStakeScreen: {
      title: 'Dorongan Berhasil Dihapus',
      text: 'Anda berhasil menghapus dorongan. Token dikembalikan ke Dompet Utama Anda',
      button: 'Kembali ke Dompet',
    },
    alreadyScreen: {
      title: 'Dorongan',
      headerTitle: 'Detail Rencana',
      headerText:
        'Token Anda telah diinvestasikan dan akan ditahan hingga akhir rencana. Setelah itu, token dapat dicairkan ke Dompet Utama',
      headerInfoText: 'Cara Kerjanya?',
      confirmationModal: {
        title: 'Konfirmasi Transaksi',
        keys: {
          from: 'Ke Dompet',
          duration: 'Durasi',
          endingOn: 'Berakhir pada',
          dailyBoost: 'Peningkatan Harian',
          summary: 'Ringkasan Total',
        },
        values: {
          from: 'Dompet Hadiah',
          duration: '{{plan}}, {{days}} Hari',
        },
      },
      staked: {
        title: 'Dorongan {{coin}}',
        text: 'Rencana aktif. Anda dapat menambah token',
        timerTitle: 'Waktu Tersisa',
        staking: 'Dorongan:',
        deposit: 'Disetor pada:',
        end: 'Berakhir pada:',
        boost: 'Peningkatan Harian:',
        summary: 'Ringkasan:',
        buttonAdd: 'Tambah Token',
        buttonUpgrade: 'Paket Peningkatan',
        buttonUnstake: 'Dapatkan Token',
        modalAddCoins: {
          title: 'Tambah Token?',
          text: 'Setelah Anda menambah token, opsi dorongan akan dihitung ulang berdasarkan jumlah yang disetor dan waktunya akan dimulai dari awal',
          button1: 'Tambah Token',
          button2: 'Batal',
        },
        modalUpgrade: {
          title: 'Tingkatkan Rencana?',
          text: 'Setelah Anda meningkatkan opsi dorongan, opsi itu akan dihitung ulang berdasarkan jumlah yang disetor dan waktunya akan dimulai dari awal',
          button1: 'Tingkatkan',
          button2: 'Batal',
        },
      },
    },
  },
  timer: {
    captions: {
      day: 'Hari',
      hour: 'Jam',
      min: 'Min',
      sec: 'Sec',
    },
    newDay: 'Hari baru',
    refreshed: 'Tugas Anda telah diperbarui',
  },
  referrals: {
    myReferrer: 'Anda diundang oleh pengguna ini',
    referralCode: 'Kode Rujukan Anda',
    referralLink: 'Tautan Rujukan Anda',
    header: {
      title: 'Undang Pengguna Baru',
      text: 'Undang pengguna lain dan peroleh lebih banyak hadiah dengan program rujukan kami. Lihat cara kerjanya di bawah',
      infoText: 'Cara Kerjanya?',
    },
    direct: {
      title: 'Rujukan Langsung - {{directPercentage}}%',
      text: 'Anda akan mendapat {{directPercentage}}% dari semua hadiah yang diperoleh teman Anda',
    },
    indirect: {
      title: 'Rujukan Tidak Langsung - {{inDirectPercentage}}%',
      text: 'Anda akan mendapat {{inDirectPercentage}}% dari semua hadiah yang diperoleh teman dari teman Anda',
    },
    gaming: {
      title: 'Bonus Permainan',
      text: 'Bonus rujukan berlaku untuk game PvP maupun tugas permainan',
    },
    buttonShare: 'Mengundang Pengguna',
    invitedReferrals: {
      card: {
        direct: 'Rujukan Langsung',
        indirect: 'Rujukan Tidak Langsung',
        active: 'Rujukan Aktif (Langsung)',
        turnover: 'Total Omzet',
      },
      viewReward: 'Lihat Hadiah',
      indirectModal: {
        title: 'Rujukan Tidak Langsung',
        text: 'Pengguna ini diundang oleh salah satu teman Anda',
      },
      header: {
        title: 'Rujukan yang Diundang',
        text: 'Di sini Anda dapat melihat semua rujukan yang diundang dan peningkatan harian Anda jika semua syarat terpenuhi',
        infoText: 'Cara Kerja Peningkatan Harian?',
        list: 'Rujukan',
        sort: 'Urutkan',
        filter: {
          CreatedAt: 'Terbaru',
          UserEnergy: 'Energi',
        },
      },
    },
    emptyScreen: {
      title: 'Ups!',
      text: 'Terjadi kesalahan. Jangan khawatir, ini akan segera diperbaiki. Coba tarik layar ke bawah.',
    },
    emptyList: {
      title: ' Belum Ada Rujukan',
      text: 'Anda belum mengundang pengguna mana pun. Tidak masalah, ayo mulai sekarang',
    },
    allInvitedReferralsScreen: {
      title: 'Semua Rujukan yang Diundang',
    },
    inviteUsersScreen: {
      title: 'Undang Pengguna',
      text: 'Unduh aplikasi Zolvane dan masukkan kode rujukan',
      myNFT: 'Hewan NFT Saya',
      collectedEnergy: 'Energi yang Terkumpul',
      leaderBoard: 'Posisi Papan Peringkat',
      button: 'Bagikan Kode',
      download: 'Unduh Aplikasi Zolvane',
    },
    referralCard: {
      title: 'Gunakan Kode Rujukan',
      text: 'Masukkan kode rujukan untuk mendapat bonus tambahan',
      button: 'Masukkan Kode',
    },
    referrerModal: {
      title: 'Kode Rujukan',
      text: 'Masukkan kode rujukan untuk mendapat berbagai diskon dan bonus',
      label: 'Kode Rujukan',
      placeHolder: 'Masukkan kode rujukan',
      noCode: 'Belum punya kode?',
      apply: 'Baca selengkapnya tentang rujukan',
      button: 'Kirim Kode Rujukan',
      success: {
        toastSuccess: {
          title: 'Kode rujukan terkirim',
          text: 'Kini semua fungsi tersedia untuk Anda',
        },
      },
      error: {
        empty: 'Kode rujukan tidak boleh kosong',
        incorrectCode: 'Kode Salah. Kode rujukan tidak ada atau sudah kedaluwarsa',
        toastError: {
          title: 'Kode Salah',
          text: 'Kode rujukan tidak ada atau sudah kedaluwarsa',
        },
        forbidden: 'Kode rujukan tidak dapat digunakan di perangkat ini',
        toastForbidden: {
          title: 'Tidak Diizinkan',
          text: 'Kode rujukan tidak dapat digunakan di perangkat ini',
        },
        toastAlreadyLinked: {
          title: 'Sudah digunakan',
          text: 'Akun Anda sudah menggunakan kode rujukan',
        },
      },
    },
    boostCards: {
      cardTitle: 'Peningkatan Harian = {{boost}}%',
      cardText: 'Anda perlu mengundang ',
      users: ' Pengguna',
      text: 'Makin banyak pengguna yang Anda undang, makin besar peningkatan harian Anda',
      button: 'Lihat Hadiah',
    },
    howBoostWorks: {
      title: 'Dapatkan Dorongan untuk Hadiah Harian',
      text: 'Undang pengguna dan dapatkan dorongan untuk hadiah harian setelah mencapai jumlah rujukan tertentu. Dorongan langsung diterapkan begitu jumlah itu tercapai',
      alert:
        'Dorongan dihitung ulang setiap hari dan hanya berlaku untuk rujukan aktif yang bermain setiap hari dan mencapai {{rewardEnergyThreshold}} Energi',
    },
    modalReferee: {
      title: 'Kenali Rujukan Anda',
      text: 'Kunjungi media sosial pengguna yang diundang untuk mengenal rujukan Anda lebih dekat',
      energy: 'Energi yang Terkumpul (24 jam)',
    },
  },
  aiQuoteInfo: {
    alertCard: {
      overload: {
        title: 'Sistem Kelebihan Beban',
      },
      dailyAttempts: {
        title: '{{attempts}} Upaya yang tersisa',
      },
    },
    modalInfo: {
      title: 'NFT dari Imajinasi Anda',
      text: 'Anda dapat membuat NFT dengan teknologi AI, tetapi proses ini sangat mahal. Saat beban tinggi, fitur ini kadang tidak tersedia untuk sementara',
      daily: 'Penggunaan 24 jam terakhir = ',
      dailyText: 'Anda dapat membuat paling banyak {{amount}} hewan peliharaan unik dengan teknologi AI dalam 24 jam',
      systemLoad: 'Beban Sistem = {{load}}',
      systemLoadText: 'Kadang sistem kelebihan beban karena tingginya permintaan. Anda perlu menunggu sebentar',
      load: {
        low: 'Rendah',
        medium: 'Sedang',
        high: 'Tinggi',
        overloaded: 'OverLoaded',
      },
      systemUsage: 'Penggunaan Sistem = {{percentage}}%',
      systemUsageText: 'Sistem ini masih versi Beta dan saat ini hanya tersedia dalam jumlah tertentu per hari',
    },
    modalErrorNoMints: {
      title: 'Tidak Ada Mint yang Tersisa',
      text: 'Maaf, semua mint untuk hari ini sudah habis. Jangan khawatir, Anda dapat mencoba mint NFT dengan teknologi AI lagi besok',
      button1: 'Mint dari Foto',
    },
    modalErrorOverLoad: {
      title: 'Sistem Kelebihan Beban',
      text: 'Maaf, mint AI sedang kelebihan beban karena banyaknya pengguna. Kami akan memberi tahu Anda saat sudah tersedia',
      button1: 'Mint dari Foto',
    },
  },
  howTo: {
    fee: {
      stepOne: {
        title: 'Biaya Blockchain Hanya Perkiraan',
        text: 'Biaya dibayar dalam BNB. Jumlah pastinya baru diketahui saat transaksi dijalankan',
      },
      stepTwo: {
        title: 'Biaya Lebih Tinggi untuk Token',
        text: 'Pembayaran dengan BNB hanya memerlukan satu transaksi. Token lain memerlukan dua, yaitu persetujuan dan eksekusi, sehingga biayanya lebih tinggi',
      },
    },
    charity: {
      stepOne: {
        title: 'Bantu Organisasi Hewan',
        text: 'Pilih organisasi amal dari daftar dan donasikan sebagian hadiah harian Anda',
      },
      stepTwo: {
        title: 'Atur Persentase Pilihan Anda',
        text: 'Donasikan 1% hingga 100% dari hadiah harian Anda. Persentasenya dapat diubah kapan saja',
      },
    },
    play: {
      button: 'Mulai Bermain',
      stepOne: {
        title: 'Pilih Hewan untuk Menyelesaikan Tugas',
        text: 'Pilih hewan peliharaan yang akan ikut bermain. Hewan pertama dalam urutan mengerjakan Tugas Sosial dan tampil sebagai hewan utama Anda',
      },
      stepTwo: {
        title: 'Pulihkan Energi',
        text: 'Selesaikan tugas dalam 24 jam untuk memulihkan energi Anda. Dengan energi 100%, Anda mendapat hadiah maksimal yang dapat diperoleh hewan peliharaan Anda. Saat penghitung waktu mencapai 00:00, energi diatur ulang',
      },
      stepThree: {
        title: 'Peroleh Hadiah',
        text: 'Saat putaran permainan berakhir, energi Anda ditukar dengan hadiah. Jumlahnya bergantung pada Peringkat, level, dan statistik lain hewan peliharaan Anda',
      },
      stepFour: {
        title: 'Tingkatkan NFT Anda',
        text: 'Naikkan level dan Peringkat hewan peliharaan Anda, lalu cetak yang baru untuk mendapatkan lebih banyak hadiah dan naik di papan peringkat',
      },
    },
    referrals: {
      button: 'Undang Pengguna',
      stepOne: {
        title: 'Bagikan Kode Rujukan Anda',
        text: 'Undang pengguna ke aplikasi Zolvane dan peroleh hadiah dari permainan mereka. Anda akan mendapat {{direct}}% dari rujukan langsung dan {{inDirect}}% dari rujukan tidak langsung',
      },
      stepTwo: {
        title: 'Dapatkan Dorongan untuk Tugas Harian',
        text: 'Undang sejumlah pengguna aktif untuk mendapatkan dorongan bagi hadiah harian Anda. Detailnya ada di tab "Rujukan Saya"',
      },
      stepThree: {
        title: 'Terima Lebih Banyak Diskon',
        text: 'Undang pengguna baru dan dapatkan diskon mint NFT. Pengguna yang memasukkan kode Anda juga mendapat diskon',
      },
      stepFour: {
        title: 'Dapatkan Bonus Permainan',
        text: 'Untuk setiap permainan yang dimenangkan dan setiap isi ulang, rujukan langsung memberi Anda {{direct}}% dari jumlahnya, sedangkan rujukan tidak langsung {{inDirect}}%',
      },
    },
    availableRewards: {
      stepOne: {
        titleOne: 'Klaim ',
        titleTwo: ' Dari Hadiah Anda',
        text: 'Anda dapat mentransfer {{percent}}% dari hadiah VZLVP yang tersedia ke dompet utama Anda. Setelah diklaim, token dapat ditukar, dikirim ke dompet lain, atau ditarik',
      },
      stepTwo: {
        title: 'Operasi Klaim',
        text: 'Klaim adalah transaksi blockchain yang mengubah VZLVP Anda menjadi ZLVP di Dompet Utama. Setelah selesai, token dapat langsung digunakan',
      },
      stepThree: {
        title: 'Tukar VZLVP dengan ',
        text: 'Anda dapat menukar hadiah dengan ZLVAI setelah pasar bertenaga AI kami dibuka',
      },
      stepFour: {
        title: 'Saldo Negatif',
        text: 'Anda dapat membayar pemulihan kesehatan, naik level, dan operasi lain dalam game dengan hadiah terkunci. Saldo tersedia Anda kemudian bisa menjadi minus, tetapi minusnya tidak pernah melebihi jumlah yang terkunci',
      },
      alert: 'Sisa token VZLVP masih tertunda dan akan disimpan di Dompet Terkunci',
    },
    lockedRewards: {
      stepOne: {
        title: 'Hadiah Terkunci',
        text: 'Hadiah baru dikunci selama beberapa waktu, tergantung Peringkat dan level hewan peliharaan Anda. Tingkatkan hewan Anda untuk mempersingkat waktu ini',
      },
      stepTwo: {
        title: 'Menjadi Hadiah Tersedia',
        text: 'Hadiah terkunci dibuka secara bertahap dan ditambahkan ke saldo tersedia Anda. Anda tidak perlu melakukan apa pun',
      },
      stepThree: {
        title: 'Tukar VZLVP dengan ',
        text: 'Anda dapat menukar hadiah dengan ZLVAI setelah pasar bertenaga AI kami dibuka',
      },
    },
    socializeToEarn: {
      CONFIRMED: 'Benar',
      FAILED: 'Salah',
      step: {
        title: 'Tautan Zolvane Ditambahkan',
        text: 'Tautan ke aplikasi Zolvane disertakan langsung di story. Tautan itu dapat ditemukan di layar berbagi',
      },
      stepOne: {
        title: 'Pet ID dan Tautan Terlihat Sepenuhnya',
        text: 'Pemain lain dapat membaca seluruh Pet ID, dan tautannya berfungsi saat diketuk',
      },
      stepTwo: {
        title: 'Sedikit perubahan boleh saja',
        text: 'Anda boleh sedikit mengubah ukuran, warna, atau kemiringan Pet ID, asalkan Pet ID dan tautannya tetap terlihat sepenuhnya',
      },
      stepThree: {
        title: 'Pet ID sulit dibaca',
        text: 'Jangan memotong atau menyembunyikan gambar maupun bagiannya',
      },
      stepFour: {
        title: 'Pet ID tertutup',
        text: 'Jangan meletakkan apa pun di atas Pet ID, mencoretnya, atau membuatnya terlalu kecil',
      },
    },
    verifyUser: {
      stepOne: {
        title: 'Temukan Pet ID di media sosial',
        text: 'Buka akun pemain lain dan lihat postingannya. Begitu menemukan Pet ID, ketik kodenya di aplikasi',
      },
      stepTwo: {
        title: 'Masukkan Pet ID yang Ditemukan',
        text: 'Masukkan kode atau pindai kode QR. Jika tidak ada Pet ID, ketuk "ID tidak ditemukan". Periksa semua pemain untuk menyelesaikan tugas',
      },
      stepThree: {
        title: 'Bertanggung Jawablah',
        text: 'Bermainlah dengan jujur. Jika Anda memasukkan Pet ID yang salah atau melaporkan Pet ID tidak ada padahal ada, akun Anda dapat ditandai atau diblokir',
      },
    },
    purchaseBNB: {
      screenTitle: 'Cara Membeli BNB',
      title: 'Beli BNB di Binance',
      guideBlock: {
        title: 'Panduan Pembelian & Penarikan',
        fiveStepOne: 'Tempelkan alamat tujuan penarikan dan pilih jaringan: ',
        fiveBold: 'BNB Smart Chain (BEP-20)',
        first: 'Masuk ke aplikasi Binance atau daftar jika Anda belum punya akun',
        second: 'Beli BNB dengan kartu Anda atau dari pengguna lain melalui p2p',
        third: 'Buka tab Wallet dan ketuk Withdraw',
        fourth: 'Pilih BNB sebagai koin yang akan ditarik',
        fiveStepTwo: '. Alamat Anda ada di tab dompet aplikasi Zolvane dan diawali dengan 0x',
        six: 'Tunggu beberapa detik hingga transaksi selesai',
      },
      resourceBlock: {
        title: 'Tautan Berguna',
        buy: 'Panduan Cara Membeli BNB (BNB)',
        withdraw: 'Cara Menarik Dana dari Binance',
        status: 'Cara Memeriksa Status Transaksi Kripto di Blockchain',
      },
      text: 'Anda memerlukan BNB untuk membayar biaya transaksi di BNB Smart Chain, blockchain yang digunakan aplikasi kami. Tonton video di bawah ini untuk mempelajari cara membelinya',
    },
    petOrderId: {
      title: 'Atur Urutan Hewan Peliharaan',
      cardFeatureInfo: {
        title: 'Prioritas Hewan',
        text: 'Hewan pertama yang ikut bermain mewakili Anda di Pet ID, pemungutan suara, dan papan peringkat',
      },
      button: 'Ubah Urutan Hewan',
      text: 'Di bagian "Hewan Anda", pilih hewan yang akan bermain dan atur urutannya. Urutan menentukan berapa banyak XP yang diperoleh setiap hewan',
    },
    howToGamingAvailableWallet: {
      screenTitle: 'Dompet Tersedia',
      button: 'Isi ulang',
      stepOne: {
        title: 'Mainkan Permainan Kompetitif',
        text: 'Bersainglah dengan pemain lain untuk hadiah ZLV. Anda bermain dengan token sendiri, jadi token itu juga bisa hilang',
      },
      stepTwo: {
        title: 'Isi Ulang Dompet Game',
        text: 'Setor ZLV dan terima VZLV, token yang Anda pakai untuk bermain',
      },
      stepThree: {
        title: 'Tarik ke Dompet Utama',
        text: 'Hasil kemenangan Anda tersimpan di Dompet Game dan dapat ditarik kapan saja. Setiap penarikan dikenai biaya komisi',
      },
      stepFour: {
        title: 'Dapatkan Bonus dari Rujukan',
        text: 'Untuk setiap permainan yang dimenangkan dan setiap isi ulang, rujukan langsung memberi Anda {{direct}}% dari jumlahnya, sedangkan rujukan tidak langsung {{indirect}}%',
      },
    },
    howToGamingPendingWallet: {
      screenTitle: 'Dompet Pending',
      alert:
        'Token di Dompet Game Pending tidak disimpan oleh Zolvane, melainkan dikunci dalam smart contract selama permainan berlangsung',
      stepOne: {
        title: 'Dibekukan Selama Bermain',
        text: 'Taruhan Anda dibekukan sampai permainan berakhir. Cara ini melindungi pemain dari penipuan',
      },
      stepTwo: {
        title: 'Dicairkan Otomatis',
        text: 'Jika Anda menang, token kembali ke Dompet Game Anda. Jika kalah, token menjadi milik pemenang',
      },
    },
    howToCommissionFee: {
      screenTitle: 'Biaya Komisi',
      stepOne: {
        title: ' Biaya Komisi',
        text: 'Kami mengenakan biaya komisi {{commission}}% untuk setiap penarikan dari Dompet Game',
      },
      stepTwo: {
        title: 'Tokenomik yang Lebih Baik',
        text: 'Biaya komisi memperkuat ekonomi pool GameFi yang menjadi dasar game PvP kami',
      },
    },
    HowToCollections: {
      stepOne: {
        title: 'Sahabat Hewan Virtual',
        text: 'Buat hewan peliharaan NFT Anda sendiri dengan bantuan AI atau dari foto hewan asli Anda',
      },
      stepTwo: {
        title: 'Pulihkan Energi',
        text: 'Selesaikan tugas dalam 24 jam untuk memulihkan energi Anda. Dengan energi 100%, Anda mendapat hadiah maksimal yang dapat diperoleh hewan peliharaan Anda. Saat penghitung waktu mencapai 00:00, energi diatur ulang',
      },
      stepThree: {
        title: 'Tukar VZLVP dengan ',
        text: 'Anda dapat menukar hadiah dengan ZLVAI setelah pasar bertenaga AI kami dibuka',
      },
    },
  },
  energyInfoScreen: {
    title: 'Kumpulkan Energi dan Tukarkan dengan Token',
    text: 'Nilai tukar Energi/ZLVP Anda bergantung pada jumlah hewan peliharaan, peringkat, level, dan faktor lain seperti dorongan',
    button: 'Mulai Bermain',
    features: {
      first: {
        title: '1 Energi ≈ {{amount}} ZLVP',
        text: 'Ini adalah perkiraan nilai tukar yang dapat berubah tergantung berbagai kondisi',
      },
      second: {
        title: 'Ambang batas energi = {{energy}}',
        text: 'Jika Anda tidak mencapai ambang batas minimal {{energy}} poin Energi, separuh poin Energi Anda akan hangus dan separuh lainnya dipindahkan ke hari berikutnya',
      },
    },
  },
  initial: {
    initialMint: {
      title: 'Buat Hewan Peliharaan Pertamamu dan Mulai Petualangan di Zolvane',
      button: 'Buat Hewan Pertama',
      text: 'Ini langkah terakhir sebelum petualangan dimulai. Rawat hewan peliharaan dengan baik dan selesaikan tugas harian untuk memperoleh hadiah',
    },
    initialReferral: {
      title: 'Nikmati Diskon Mint dari Rujukan!',
      button: 'Lanjutkan',
      text: 'Anda diundang ke Zolvane oleh pemain lain. Undangan ini disertai diskon. Buat hewan peliharaan NFT Anda dan manfaatkan diskonnya',
    },
  },
  ModalShareOrSave: {
    title: 'Simpan Konten Anda',
    text: 'Simpan konten Zolvane favorit Anda ke galeri atau bagikan kepada teman',
    save: 'Simpan ke Galeri',
    share: 'Bagikan',
    loading: 'Menyiapkan konten..',
    saveSuccess: 'Konten disimpan ke Galeri',
  },
  RelatedApps: {
    downloadApp: {
      titleiOS: 'Aplikasi tersedia di iOS',
      titleAndroid: 'Aplikasi tersedia di Android',
      description: 'Nikmati pengalaman yang lebih baik di aplikasi seluler',
      buttonOk: 'Unduh Aplikasi',
      buttonCancel: 'Nanti Saja',
    },
    switchToApp: {
      titleiOS: 'Beralih ke Aplikasi iOS',
      titleAndroid: 'Beralih ke Aplikasi Android',
      description: 'Nikmati pengalaman yang lebih baik di aplikasi seluler',
      buttonOk: 'Beralih ke Aplikasi',
      buttonCancel: 'Nanti Saja',
    },
  },
  ShareYourFeedback: {
    title: 'Kirim Masukan Anda',
    text: 'Anda dapat mengirim masukan kepada kami. Dengan mengirim formulir ini, log aplikasi Anda juga terkirim agar kami dapat membantu menemukan masalahnya',
    placeholder: 'Jelaskan masalah Anda secara rinci',
    button: 'Kirim',
    loading: 'Mengirim..',
    accessibility: 'Nonaktifkan fitur "Guncang untuk Mengirim Masukan"',
  },
  ModalMainnet: {
    title: 'Fitur Tidak Tersedia',
    text: 'Fitur ini belum tersedia sampai ZLV diperdagangkan di bursa. Tanggal pasti listing akan segera diumumkan',
    button: 'OK',
  },
  ModalDailyRewards: {
    Bonus: {
      title: 'Bonus PvP Dikreditkan',
      text: 'Atas aktivitas Anda di game PvP, Anda mendapat bonus yang langsung disetor ke Dompet Game',
    },
    Daily: {
      title: 'Hadiah Harian Tersedia Di Dompet Anda',
      text: 'Hadiah Anda untuk tugas kemarin sudah tiba!',
    },
    Both: {
      title: 'Anda Menerima Hadiah Harian & Bonus PvP',
      text: 'Hadiah harian Anda sudah tiba dan kuncinya mulai dibuka! Anda juga menerima token bonus dari bermain game PvP',
    },
    dailyReward: {
      title: 'Hadiah yang Tersedia {{availableAmount}} / {{totalAmount}} ZLVP',
      text: '{{availableAmount}} ZLVP langsung tersedia di dompet Anda',
    },
    unlocks: {
      title: 'Token Terkunci',
      text: '{{restAmount}} ZLVP akan tersedia secara bertahap selama periode buka kunci',
    },
  },
  MintBonusScreen: {
    mintSuccess: {
      title: 'Program Bonus',
      text: 'Bonus Mint',
    },
    BonusMintRanksDetailedInfoScreen: {
      title: 'Mint NFT - Dapatkan Bonus ZLVP Instan',
      button1: 'Ke Langkah Berikutnya',
      button2: 'Lihat Semua Bonus',
      timeRemaining: 'Waktu Tersisa',
      features: {
        bonus: {
          key: 'Bonus Peringkat = {{amount}} ZLVP (${{dollarValue}})',
          value: 'Token yang akan dikreditkan ke akun Anda setelah mint berhasil',
        },
        lock: {
          key: 'Periode Penguncian = {{days}} Hari',
          value: 'Token dapat ditarik setelah periode penguncian berakhir',
        },
      },
      text: 'Selesaikan mint sebelum waktu habis untuk mendapatkan bonus. Bonus awalnya terkunci dan dapat ditarik nanti',
    },
    BonusMintRanksCarouselScreen: {
      screenTitle: 'Bonus Peringkat',
      title: 'Peringkat {{slug}}',
      button1: 'Pilih Peringkat',
      features: {
        bonus: {
          key: 'Bonus Peringkat = {{amount}} ZLVP (${{dollarValue}})',
          value: 'Token yang akan dikreditkan ke akun Anda setelah mint berhasil',
        },
        lock: {
          key: 'Periode Penguncian = {{days}} Hari',
          value: 'Token dapat ditarik setelah periode penguncian berakhir',
        },
      },
    },
  },
  YourPetsAreHungry: {
    title: 'Hewan Peliharaan Anda Lapar!',
    text: 'Kesehatan yang menurun mengurangi hadiah Anda dan lama-kelamaan membuat NFT Anda tidak dapat digunakan. Beri makan hewan peliharaan Anda agar terus memperoleh hadiah!',
  },
  priceUpModal: {
    title: 'Harga Naik Hingga ',
    priceUpdate: 'Harga Naik dalam',
    button: 'Mint NFT Baru',
    text: 'Harga NFT kami akan segera naik. Jika Anda sedang memikirkan hewan peliharaan baru, Anda masih dapat mencetaknya dengan harga saat ini sampai waktu habis',
  },
  updateModal: {
    banner: {
      title: 'Pembaruan Baru keluar!',
      text: 'Periksa versi {{version}} baru dari aplikasi',
    },
    screen: {
      screenTitle: 'Pembaruan Baru',
      title: 'Pembaruan Baru Keluar!',
      text: 'Tim Zolvane telah bekerja keras untuk meningkatkan pengalaman Anda di aplikasi dan mengembangkan fitur baru. Nikmati semua peningkatan ini di versi{{version}} yang baru',
      button: 'Mulai Bermain',
    },
  },
  communityModal: {
    title: 'Dapatkan Bantuan dari Komunitas Kami',
    button1: 'Lihat Lainnya',
    button2: 'Jangan Tampilkan Lagi',
    text: 'Punya pertanyaan atau ingin berbagi pengalaman? Bergabunglah dengan obrolan komunitas kami dan mengobrol dengan pemain lain',
  },
  gameIterationText: {
    text: 'Hadiah kemarin sedang dihitung, biasanya perlu waktu sekitar {{minutes}} menit. Anda dapat bermain lagi setelah proses ini selesai',
    toastErrorTitle: 'Hadiah kemarin sedang dihitung',
  },
  howConnectFacebookModal: {
    info: 'Cara Menghubungkan',
    screenTitle: 'Cara Menghubungkan Facebook',
    title: 'Menemukan ID Facebook',
    button: 'Hubungkan Akun',
    text: 'Buka profil Facebook Anda dan lihat tautannya. ID Facebook Anda adalah bagian setelah "facebook.com/"',
  },
  listingZlv: {
    zlvListing: 'Listing ZLV',
    title: ' sedang bersiap untuk ',
    textOne: 'Listing di bursa {{exchange}} akan berlangsung pada ',
    textTwo: '. Kencangkan sabuk pengaman, Dazozovu, kita lepas landas!',
    button: 'Jelajahi di Bursa',
    listed: {
      title: ' sudah terdaftar di ',
      text: 'Penantian telah berakhir. Anda dapat membeli ZLV di bursa {{exchange}} sekarang juga',
    },
  },
  dazadVote: {
    title1: 'Vote ZLV & Berbagi Hadiah ',
    title2: '!',
    banner: {
      title1: 'Vote ZLV & Berbagi Hadiah ',
      title2: '',
    },
    button: 'Selengkapnya',
    text: 'Zolvane mengikuti DaVotes, tempat proyek dengan suara terbanyak terdaftar di bursa DaZad. Berikan suara untuk ZLV dan terima hadiah',
  },
  howToPurchaseZLV: {
    modalTitle: 'Cara Membeli ZLV',
    exchangesModalTitle: 'Beli ZLV di Bursa',
    cardDeposit: {
      title: 'Deposit',
      text: 'Anda dapat menyetor token yang didukung dari dompet BSC BEP-20 mana pun',
    },
    cardExchange: {
      title: 'Beli di Bursa',
      text: 'Beli & perdagangkan ZLV di bursa tempat ZLV terdaftar',
    },
    cardTrade: {
      title: 'Tukar di Aplikasi',
      text: 'Tukar ZLV dengan cepat & mudah langsung di aplikasi',
    },
  },
  howToClaimFreePet: {
    title: 'Beli NFT untuk Klaim',
    alert: 'Semua hadiah yang sudah Anda peroleh tercatat dan dapat diklaim setelah pembelian',
    button: 'Mint NFT Baru',
    text: 'Anda tidak dapat mengklaim hadiah tanpa NFT. Hewan peliharaan Gratis bukan NFT karena tidak tersimpan di blockchain. Beli NFT atau naikkan peringkat hewan Anda agar dapat mengklaim',
  },
  howToClaimOnButton: {
    titleOne: 'Klaim ',
    titleTwo: ' Dari Hadiah Anda',
    text: 'Anda dapat mentransfer {{percent}}% dari hadiah VZLVP yang tersedia ke dompet utama Anda. Setelah diklaim, token dapat ditukar, dikirim ke dompet lain, atau ditarik',
    alert: 'Sisa token VZLVP masih tertunda dan akan disimpan di Dompet Terkunci',
    button: 'Klaim Hadiah Anda',
  },
  onBoarding: {
    mainWallet: {
      title: 'Dompet Utama',
      stepOne: {
        title: 'Semua Kripto Anda Ada di Sini',
        text: 'Setor, simpan, dan tarik token Anda di dompet ini. Hadiah Anda juga masuk ke sini setelah diklaim',
      },
      stepTwo: {
        title: 'Berpindah Antardompet',
        text: 'Anda sekarang berada di "Dompet Utama". Gunakan tab di bagian atas untuk membuka Dompet NFT, Dompet Hadiah, atau Dompet Game',
      },
    },
    login: {
      stepOne: {
        title: 'Cara Baru Mendapatkan Kripto',
        text: 'Dapatkan token dengan menyelesaikan tugas harian: bagikan hewan peliharaan Anda, ajak berjalan, dan mainkan game arcade',
      },
      stepTwo: {
        title: 'Sahabat Hewan Virtual',
        text: 'Buat hewan peliharaan NFT Anda sendiri dengan bantuan AI atau dari foto hewan asli Anda',
      },
      stepThree: {
        title: 'Permainan Kompetitif',
        text: 'Tantang pemain lain dalam game PvP: tebak jumlah suka, ikuti balapan rintangan, prediksi harga token, dan banyak lagi',
      },
      stepFour: {
        title: 'Donasi untuk Hewan',
        text: '1% dari hadiah harian Anda disalurkan untuk kesejahteraan hewan. Anda dapat memilih organisasi yang ingin didukung',
      },
      stepFive: {
        title: 'Produk Mendatang',
        text: 'Aplikasi ini baru permulaan. Kami juga sedang mengembangkan pasar bertenaga AI dan jaringan iklan',
      },
    },
  },
  HomeScreen: {
    MemsModal: {
      title1: 'Airdrop ',
      button1: 'Gabung Discord',
      button2: 'Jelajahi Situs Web',
      banner: {
        title: 'Airdrop $450.000',
        text: 'Mezori, tim di balik $MZRI, membagikan NFT di server Discord-nya',
      },
      title2: ' di Discord Mezori: Gabung Sekarang!',
      text: 'Mezori, tim di balik $MZRI, membagikan NFT di server Discord-nya. Gabung ke server itu untuk ikut serta',
    },
    exploreGames: 'Jelajahi Game',
    minimalBet: {
      title: 'Taruhan Minimal = {{amount}}',
      text: 'Jumlah terkecil yang dapat Anda pertaruhkan dalam satu permainan',
    },
    WelcomeHeader: {
      title: 'Selamat Datang Kembali!',
      text: 'Main & Dapatkan Kripto Setiap Hari',
    },
    ModalGameComingSoon: {
      title: 'Permainan Segera Hadir',
      text: 'Tim kami sedang menyiapkan game PvP baru yang akan segera dirilis. Lihat permainan seru lainnya di koleksi kami!',
    },
    GamesBlock: {
      header: 'Permainan Kompetitif',
      button: 'Bermain Game',
      buttonContinue: 'Lanjutkan Bermain',
      buttonComingSoon: 'Segera Hadir...',
      orders: '{{orders}} Kamar',
      games: {
        MysteriousLikes: {
          title: 'Ruz Uvadovu ve Rozar',
          text: 'Tebak jumlah suka yang tepat untuk sebuah NFT',
        },
        NftRoyale: {
          title: 'Dez Oderi Zoze',
          text: 'Berpaculah menuju kemenangan di lintasan penuh buah dan rintangan berbahaya',
        },
        Breeding: {
          title: 'DOD Edororevu',
          text: 'Pilih dua NFT untuk dibiakkan dan dapatkan NFT dengan Peringkat acak',
        },
        LuckyStrike: {
          title: 'Lucky Strike',
          text: 'Ambil tiket, uji keberuntungan, dan menangkan semuanya dalam permainan yang mendebarkan',
        },
        QuantumSpin: {
          title: 'Zerizod Orir',
          text: 'Putar disk kuantum Anda dan pikat sang keberuntungan',
        },
        Tokenteller: {
          title: 'Tokenteller',
          text: 'Ambil bola kristal Anda dan tebak harga ZLV berikutnya',
        },
        socialProof: '{{amount}} baru saja dimenangkan di game PvP {{game}}',
      },
    },
    GamesFeatures: {
      orders: 'Kamar Game Kosong',
      prizePool: 'Total Hadiah Pool',
      turnover: 'Omzet dalam {{coin}}',
      totalSlots: 'Total Putaran',
    },
    VacantRoomsEmpty: {
      title: 'Tidak Ada Kamar Kosong',
      text: 'Saat ini tidak ada permainan yang menunggu lawan. Ingin membuatnya? Setiap pemain akan dapat menantang Anda',
    },
    EmptyGameHistory: {
      title: 'Belum Ada Permainan',
      text: 'Anda belum memainkan atau membuat permainan. Buat sekarang dan biarkan pemain acak menantang Anda!',
    },
    GamesNavigationBar: {
      ORDERS: 'Kamar Kosong',
      HISTORY: 'Sejarah',
      ROUNDS: 'Putaran',
      WHEEL: 'Disk',
    },
    ActiveOrdersFilters: {
      title: 'Kamar Kosong',
      modalTitle: 'Urutkan',
      Newest: 'Hadiah Terbaru',
      Oldest: 'Tertua',
      Highest: 'Tertinggi',
      Lowest: 'Terendah',
    },
    ConfirmPlayModal: {
      title: 'Taruhan ',
      title2: 'Putaran untuk ',
      text: 'Dengan mengikuti permainan, Anda menyetujui taruhan dipindahkan ke The Pending Game Wallet',
    },
    GamesCreateWelcome: {
      screenTitle: 'Buat Permainan "{{game}}"',
      title: 'Tantang Pemain Lain',
      text: 'Buat permainan dengan taruhan pilihan Anda, lalu selesaikan agar pemain lain dapat menerima tantangan Anda',
    },
    MaxMinimalBetFeature: {
      title: 'Taruhan Minimal = {{min}}, Taruhan Maksimal = {{max}}',
      text: 'Jumlah terkecil dan terbesar yang dapat Anda pertaruhkan dalam satu permainan',
    },
    GameTermination: {
      title: 'Berakhir Otomatis = {{days}} Hari',
      text: 'Waktu hingga permainan kedaluwarsa jika tidak ada pemain lain yang menantang Anda',
      alert:
        'Jika tidak ada yang menantang Anda dalam tujuh hari, permainan akan dihapus otomatis dan deposit dikembalikan ke saldo Anda',
    },
    EnterCoinsAmountScreen: {
      screenTitle: 'Masukkan Jumlah Koin',
      error: {
        max: 'Saldo token tidak cukup, isi ulang untuk melanjutkan',
        maxStake: 'Taruhan maksimal {{amount}}, silakan kurangi jumlah taruhan',
        minStake: 'Taruhan minimal {{amount}}, silakan tambah jumlah taruhan',
        digits: 'Hanya boleh berisi angka',
      },
      confirmTransaction: {
        valueType: 'Pembuatan permainan "{{game}}"',
      },
    },
    PreviousGameModal: {
      title: 'Selesaikan Permainan Sebelumnya?',
      text: 'Selesaikan permainan yang sudah Anda ikuti agar pengguna lain dapat menantang Anda. Permainan akan kedaluwarsa otomatis dalam {{days}} hari',
      button1: 'Selesaikan permainan',
    },
    GameHistoryScreen: {
      title: 'Sejarah',
      text: 'Ini riwayat permainan yang telah Anda selesaikan. Anda dapat melihatnya per bulan',
      status: {
        WaitingForMyself: 'Menunggu giliran Anda',
        WaitingForOpponent: 'Menunggu lawan',
        Refund: 'Permainan telah kedaluwarsa',
      },
    },
    MysteryGamesBanner: {
      oneGame: {
        title: 'Lanjutkan Bermain!',
        text: 'Selesaikan permainan "{{game}}"',
      },
      more: {
        title: 'Lanjutkan Bermain!',
        text: 'Ada 2 permainan yang belum selesai',
      },
    },
    MysteryGamesContinueModal: {
      title: 'Lanjutkan Bermain',
      text: 'Ada 2 permainan yang perlu Anda selesaikan untuk mengetahui hasilnya',
    },
    MysteryLikes: {
      MysteryLikesHowItWorks: {
        stepOne: {
          title: 'Tebak Jumlah Suka',
          text: 'Setiap putaran terdiri dari {{gamesAmount}} permainan melawan pemain lain. Untuk menang, tebak dengan benar lebih sering daripada lawan Anda',
        },
        stepTwo: {
          title: 'Ikuti dan Buat Permainan',
          text: 'Ikuti permainan yang terbuka atau buat sendiri. Pembuat permainan menentukan taruhan dalam token VZLV. Saat mengikuti permainan, Anda bertaruh dengan jumlah yang sama',
        },
        stepThree: {
          title: 'Mustahil Berbuat Curang',
          text: 'Baik Anda maupun lawan tidak dapat melihat jumlah suka. Anda hanya bisa mengandalkan intuisi. Jika hari ini belum beruntung, mungkin di permainan berikutnya',
        },
      },
      MysteryLikesCreateGameSuccess: {
        title: 'Permainan Berhasil Dibuat!',
        text: 'Anda berhasil membuat permainan! Silakan selesaikan putarannya agar kami dapat membandingkan jawaban Anda dengan jawaban calon lawan Anda',
        button: 'Mulai Bermain',
      },
      MysteryLikesSelectRange: {
        title: 'Pilih Rentang',
        text: 'Pilih rentang yang memuat jumlah suka yang benar',
        button: 'Ke Gambar Berikutnya',
        toastError: 'Sudah Dipilih',
        buttonFinish: 'Selesaikan Game',
        tooltip1:
          'Ini NFT lawan Anda. Anda perlu menebak jumlah sukanya. Jumlah suka tidak terlihat oleh Anda maupun lawan',
        tooltip2:
          'Untuk memilih jumlah suka, ketuk salah satu kartu, lalu lanjutkan ke gambar berikutnya dengan tombol di bawah',
      },
      MysteryLikesSelectRangeFinish: {
        WaitingForOpponent: {
          title: 'Menunggu Lawan',
          text: 'Anda telah menyelesaikan permainan dan kini tinggal menunggu lawan bergabung. Jika tidak ada yang menantang Anda dalam tujuh hari, permainan akan dihapus otomatis dan deposit dikembalikan',
        },
        Won: {
          title: 'Anda Menang!',
          textOne: 'Selamat! Anda berhasil mengungguli lawan. ',
          textTwo: ' akan segera ditransfer ke dompet Anda',
        },
        Draw: {
          title: 'Wah, Hasilnya Seri!',
          text: 'Meski jarang terjadi, Anda berdua meraih poin yang sama. Taruhan Anda telah dikembalikan ke dompet. Mau main satu putaran lagi?',
        },
        Lost: {
          title: 'Kamu Kalah :(',
          text: 'Sayangnya, lawan lebih unggul di putaran ini. Taruhan Anda telah ditransfer ke dompet lawan. Tenang, masih ada kesempatan untuk menang lain kali!',
        },
        statistics: 'Statistik Anda',
        alert:
          'Jika tidak ada yang menantang Anda dalam tujuh hari, permainan akan dihapus otomatis dan deposit dikembalikan ke saldo Anda',
        likes: 'Suka',
        Refund: {
          title: 'Permainan telah kedaluwarsa',
          text: 'Permainan ini tidak selesai tepat waktu. Taruhan Anda telah dikembalikan ke dompet',
        },
      },
      MysteryLikesConfirmPlay: {
        warning: 'Jumlah suka sebuah NFT tidak dapat dilihat pengguna, jadi tidak mungkin ada kecurangan',
      },
      MysteryLikesLoadingScreen: {
        prepare: {
          title: 'Menyiapkan NFT',
          text: 'Kami sedang mengacak gambar. Jumlah suka tersembunyi dari kedua pemain. Mohon jangan keluar dari permainan atau menutup aplikasi',
        },
        complete: {
          title: 'Menganalisis Hasil',
          text: 'Kami sedang memproses jawaban kedua pemain. Mohon jangan keluar dari permainan atau menutup aplikasi',
        },
      },
    },
    NftEvolution: {
      breedCost: {
        title: 'Biaya Pembiakan{{amount}}',
        text: 'Harga NFT Peringkat berikutnya setelah pembiakan, dengan diskon 40%',
        alert: 'Peringkat berikutnya tidak dijamin',
      },
      WelcomeNftEvolution: {
        BestRankToBreed: {
          title: 'Peringkat Terbaik untuk Dibiakkan',
          text: 'Berikut daftar kombinasi Peringkat terbaik untuk pembiakan',
        },
        stepOne: {
          title: 'Biakkan NFT',
          text: 'Pilih dua NFT dan dapatkan yang baru. Peringkatnya acak, dan setiap Peringkat memiliki peluangnya sendiri. Kedua NFT yang Anda pilih tetap menjadi milik Anda',
        },
        stepTwo: {
          title: 'Kloning DNA',
          text: 'NFT yang mati juga dapat dibiakkan. Pembiakan tidak memulihkan kesehatannya',
        },
        stepThree: {
          title: 'Peluang Peringkat',
          text: 'NFT baru dapat memiliki Peringkat apa pun, termasuk yang lebih tinggi dari induknya',
        },
        stepFour: {
          title: 'Biaya Pembiakan',
          text: 'Anda membayar harga NFT Peringkat berikutnya dengan diskon 40%. Gambar NFT baru dibuat oleh AI, jadi Anda tidak dapat menggunakan foto',
        },
      },
      NftEvolutionSelectPets: {
        text: 'Berikut daftar kombinasi Peringkat terbaik untuk pembiakan',
        button: 'Hitung Peluang',
        emptyCard: {
          first: 'Pilih NFT pertama untuk pembiakan',
          second: 'Pilih NFT kedua untuk pembiakan',
        },
        loading: 'Menganalisis...',
      },
      NftEvolutionSelectPet: {
        title: 'Pilih NFT',
      },
      NftEvolutionCheckout: {
        title: 'Peluang Pembiakan',
        text: 'Lihat apa yang akan Anda dapatkan dari pembiakan',
        button: 'Biakkan seharga {{amount}}',
        loading: {
          title: 'Pembiakan',
          text: 'Mohon tunggu selama NFT dibiakkan. Jangan tutup aplikasi atau keluar dari tab ini. Proses pembiakan biasanya memakan waktu hingga lima menit',
        },
      },
      ConfirmBreedModal: {
        title: 'Berkembang biak Untuk ',
        text: 'Dengan mengikuti permainan, Anda setuju untuk membiakkan dua NFT dan menerima NFT baru dengan Peringkat acak',
      },
      NftEvolutionSuccess: {
        title: 'NFT Peringkat {{rank}} Dibuat!',
        text: 'Selamat! Anda berhasil membiakkan NFT Anda dan menerima NFT dengan Peringkat {{rank}}',
      },
      alreadyMinted: {
        title: 'Sudah Di-mint',
        text: 'Hewan ini sudah di-mint di jendela lain. Anda bisa menemukannya di koleksi Anda',
      },
      NftEvolutionMintPet: {
        title: 'Hias NFT Baru',
        text: 'Kami telah membuat empat gambar NFT secara otomatis untuk Anda. Lihat semuanya, pilih yang terbaik, lalu ketik nama NFT baru Anda',
      },
      noPetModal: {
        title: 'Mint NFT Baru untuk Bermain',
        text: 'Untuk ikut bermain, Anda memerlukan minimal dua hewan peliharaan. Cetak yang baru dan mulai bermain',
      },
    },
    NftRoyal: {
      lockPeriodWarning: 'Untuk mencegah kecurangan, kami menggunakan sistem deteksi antikecurangan yang cerdas',
      NftRoyalHowItWorks: {
        stepOne: {
          title: 'Mainkan Game Arcade yang Seru',
          text: 'Ini versi baru dari permainan di tugas harian Anda. Kali ini, Anda menghadapi satu lawan tangguh. Ada beberapa mode yang dapat dipilih',
        },
        stepTwo: {
          title: 'Ikuti dan Buat Permainan',
          text: 'Ikuti permainan yang terbuka atau buat sendiri. Pembuat permainan menentukan taruhan dalam token VZLV. Saat mengikuti permainan, Anda bertaruh dengan jumlah yang sama',
        },
        stepThree: {
          title: 'Mustahil Berbuat Curang',
          text: 'Sistem antikecurangan kami memastikan hanya kemampuan dan keberuntungan yang menentukan pemenangnya',
        },
      },
      NftRoyalGameSettings: {
        gameMode: {
          Score: {
            title: 'Poin',
            text: 'Pemain bersaing mengumpulkan poin',
          },
          Fruits: {
            title: 'Buah',
            text: 'Pemain bersaing mengumpulkan buah',
          },
        },
        difficultyType: {
          Easy: {
            title: 'Mudah',
            text: 'Kecepatan rendah dan kaktus jarang muncul',
          },
          Medium: {
            title: 'Sedang',
            text: 'Kecepatan sedang dan kaktus cukup sering muncul',
          },
          Hard: {
            title: 'Keras',
            text: 'Kecepatan tinggi dan kaktus sering muncul',
          },
        },
        lives: 'Jumlah nyawa maksimal dalam permainan',
      },
      NftRoyalGameSettingsModal: {
        title: 'Pengaturan Permainan',
        text: 'Ada berbagai parameter untuk membuat permainan lebih seru',
        feature: {
          mode: {
            description:
              'Dalam mode poin Anda bersaing mengumpulkan poin, dan dalam mode buah Anda bersaing mengumpulkan buah terbanyak',
          },
          difficulty: {
            description: 'Tiga tingkat kesulitan (mudah, sedang, dan keras) mengatur kecepatan dan kemunculan kaktus',
          },
          livesCount: {
            description:
              'Jumlah nyawa dalam permainan. Permainan berakhir saat salah satu pemain kehilangan nyawa terakhirnya',
          },
        },
      },
      NftRoyalCreateGameSuccess: {
        title: 'Anda berhasil membuat permainan!',
        text: 'Silakan selesaikan permainan agar kami dapat membandingkan hasil Anda dengan hasil calon lawan Anda',
      },
      NftRoyalGameHistory: {
        WaitingForOpponent: {
          title: 'Menunggu Lawan',
          text: 'Anda telah menyelesaikan permainan dan kini tinggal menunggu lawan bergabung. Jika tidak ada yang menantang Anda dalam tujuh hari, permainan akan dihapus otomatis dan deposit dikembalikan',
        },
        Won: {
          title: 'Anda Menang!',
          textOne: 'Selamat! Anda berhasil mengungguli lawan. ',
          textTwo: ' akan segera ditransfer ke Dompet Game Anda',
        },
        Draw: {
          title: 'Wah, Hasilnya Seri!',
          text: 'Meski jarang terjadi, Anda berdua meraih poin yang sama. Taruhan Anda telah dikembalikan ke dompet. Mau main satu putaran lagi?',
        },
        Lost: {
          title: 'Kamu Kalah :(',
          text: 'Sayangnya, lawan lebih unggul di putaran ini. Taruhan Anda telah ditransfer ke dompet lawan. Tenang, masih ada kesempatan untuk menang lain kali!',
        },
        GameStatistics: {
          title: 'Statistik Bermain',
          score: 'Skor Anda',
          lives: 'Nyawa Tersisa',
          fruitCollected: 'Buah Terkumpul',
        },
        Refund: {
          title: 'Permainan telah kedaluwarsa',
          text: 'Permainan ini tidak selesai tepat waktu. Taruhan Anda telah dikembalikan ke dompet',
        },
      },
      NftRoyalLoadingScreen: {
        prepare: {
          title: 'Menyiapkan Permainan',
          text: 'Kami sedang menyiapkan permainan untuk Anda. Konfigurasinya mencegah kecurangan. Mohon jangan keluar dari permainan atau menutup aplikasi',
        },
        complete: {
          title: 'Menganalisis Hasil',
          text: 'Kami sedang memproses hasil kedua pemain. Mohon jangan keluar dari permainan atau menutup aplikasi',
        },
      },
      emptyScreen: {
        title: 'Ups!',
        text: 'Terjadi kesalahan. Jangan khawatir, ini akan segera diperbaiki',
      },
    },
    LuckyStrike: {
      keys: {
        participants: 'Peserta',
        winners: 'Pemenang Beruntung',
      },
      purchaseTicket: 'Ambil Tiket',
      ticketsGrabbed: 'Tiket Diambil',
      soldOut: 'Semua Tiket Terjual Habis',
      LuckyStrikeTimerBlock: {
        title: 'Waktu Hingga Berakhir',
        text: 'Putaran akan berakhir dalam waktu berikut',
      },
      HashSecuritySystem: {
        title: 'Sistem Kode Aman',
        text: 'Setiap tiket memiliki kode unik yang tersembunyi dari pemain lain. Kode itulah yang menentukan pemenangnya!',
      },
      LuckyStrikePricePool: {
        title: 'Hadiah = {{text}}',
        text: 'Total dana yang terkumpul dari pembelian tiket. Satu pemenang mengambil semuanya. Hadiah dibayarkan ke Dompet Game',
      },
      LuckyStrikeParticipants: {
        title: 'Peserta = {{text}}',
        text: 'Jumlah pemain yang ikut dan batas maksimalnya. Setelah batas tercapai, tiket baru tidak tersedia lagi',
      },
      LuckyStrikeHowItWorks: {
        stepOne: {
          title: 'Mengenal Lucky Strike',
          text: 'Ambil tiket untuk memperebutkan hadiah putaran. Setiap tiket tambahan memperbesar peluang Anda untuk menang',
        },
        stepTwo: {
          title: 'Tingkatkan Peluang Anda',
          text: 'Hasil pembelian tiket menjadi hadiah putaran, dan satu pemenang mengambil semuanya. Makin banyak tiket Anda, makin besar peluangnya',
        },
        stepThree: {
          title: 'Mustahil Berbuat Curang',
          text: 'Setiap tiket memiliki kode unik yang tersembunyi dari pemain lain. Kode itulah yang menentukan pemenangnya',
        },
      },
      LuckyStrikeMain: {
        title: 'Putaran Beruntung',
        text: 'Setiap putaran berbeda dalam durasi, jumlah pemain, dan peluang menang',
        emptyList: {
          title: 'Belum Ada Pemenang',
          text: 'Sayangnya, belum ada pengguna yang memenangkan putaran. Jangan khawatir, ini akan segera berubah',
        },
      },
      LuckyStrikeWinners: {
        title: 'Pemenang Beruntung',
        text: 'Lihat para pemenang beruntung',
      },
      LuckyStrikePurchaseModal: {
        title: 'Ambil Tiket "{{type}}"',
        alert:
          'Anda dapat mengambil maksimal {{maxTickets}} tiket per permainan untuk mencegah kecurangan dan membuat permainan lebih nyaman',
        text: 'Hasil pembelian tiket menjadi hadiah putaran. Pemenangnya ditentukan oleh hash tiket dan mengambil semuanya. Makin banyak tiket yang Anda ambil, makin besar peluangnya',
      },
      LuckyStrikeWaitingForResult: {
        title: 'Menunggu Hasil!',
        text: 'Tunggu hingga putaran berakhir untuk mengetahui hasilnya. Anda dapat mengambil lebih banyak tiket untuk memperbesar peluang menang',
      },
      LuckyStrikeUserTickets: {
        text: 'Setiap tiket memiliki kode unik yang tersembunyi dari pemain lain dan membantu kami menjamin keadilan permainan',
        alert: 'Anda sudah memiliki jumlah maksimal tiket per permainan: {{text}}',
      },
      LuckyStrikeHistoryItem: {
        Won: '{{round}} Dimenangkan',
        Lost: '{{round}} Kalah',
        WaitingForResults: 'Menunggu Hasil',
      },
      LuckyStrikeHistoryBlockHeader: {
        Won: {
          title: 'Anda Menang!',
          textOne: 'Selamat! Tiket Anda beruntung dan Anda memenangkan seluruh hadiah. ',
          textTwo: ' akan langsung disetor ke dompet Anda',
        },
        Lost: {
          title: 'Anda Kalah :(',
          text: 'Sayangnya, kali ini Anda belum berhasil memenangkan putaran. Semoga beruntung di putaran berikutnya!',
        },
      },
      LuckyStrikeGameHistoryInfo: {
        gameType: 'Jenis Permainan',
        correctTicket: 'Tiket Pemenang',
        yourTicket: 'Tiket Anda',
        yourTickets: 'Tiket Anda',
      },
      toasts: {
        soldOut: {
          text1: 'Galat!',
          text2: 'Semua Tiket Terjual Habis!',
        },
        gameExpired: {
          text1: 'Galat!',
          text2: 'Putaran Kedaluwarsa!',
        },
        gamePending: {
          text1: 'Ups!',
          text2: 'Terjadi kesalahan',
        },
      },
    },
    QuantumSpin: {
      keys: {
        spin: 'Putaran',
        spinning: 'Berputar',
      },
      QuantumSpinProvablyFair: {
        card: {
          title: 'Terbukti Adil',
          text: 'Semua hasil dihitung dengan fungsi kriptografi, sehingga siapa pun dapat memeriksa keadilan permainan',
        },
        title: 'Terbukti Adil',
        text: 'Semua hasil saling terhubung dalam rantai, sehingga sistem tidak mungkin dicurangi. Karena hash pertama telah kami rilis di Twitter, Anda dapat membuktikan sendiri keadilan hasilnya',
        algorithm: {
          title: 'Algoritme',
          text: 'Hasil {{rounds}} putaran berikutnya sudah ditetapkan sebelumnya. Sebelum setiap putaran, kami menampilkan hash hasilnya, sehingga hasil itu tidak dapat diubah lagi.\n\nSemua hasil terhubung dalam satu rantai. Kami memublikasikan hash pertama di Twitter dan mencampurkan hash blok Bitcoin mendatang, yang saat itu tidak mungkin diketahui siapa pun.\n\nRantai ini dimulai dari nilai acak 256-bit. Setiap nilai berikutnya adalah hash BLAKE2b dari nilai sebelumnya.\n\nRantai dimainkan dari ujungnya. Nilai terakhir digunakan untuk putaran pertama, nilai sebelumnya untuk putaran kedua, dan seterusnya. Dengan cara ini, Anda dapat memverifikasi putaran yang lalu, tetapi tidak dapat menggunakannya untuk memprediksi putaran mendatang.\n\nUntuk mendapatkan nilai yang menentukan suatu putaran, kami menambahkan nilai rantai ke seed global dan menghitung hash-nya sekali lagi dengan BLAKE2b. Seed global adalah hash blok Bitcoin yang kami umumkan sebelum blok itu ditambang.',
        },
        verification: {
          title: 'Contoh Verifikasi',
          text: 'Siapa pun dapat memverifikasi bahwa hasil semua putaran sebelumnya dibuat dengan algoritme yang terbukti adil menggunakan kode python berikut',
        },
      },
      QuantumSpinHowItWorks: {
        stepOne: {
          title: 'Putar Disk Kuantum',
          text: 'Disk berada dalam superposisi — kita tidak tahu apa yang akan dibawanya. Putar disk untuk memecah ketidakpastian dan memikat hadiah terbesar',
        },
        stepTwo: {
          title: 'Setiap putaran memerlukan energi, yaitu token',
          text: 'Hadiah Anda dapat bernilai lebih rendah atau lebih tinggi dari taruhan Anda. Tentu saja, Anda bisa memenangkan hadiah besar!',
        },
        stepThree: {
          title: 'Mustahil Berbuat Curang',
          text: 'Hasil putaran ditentukan tepat pada saat permainan melalui proses acak dan tidak diketahui oleh tim. Kami menjunjung keadilan dan transparansi',
        },
      },
      QuantumSuccess: {
        coin: 'Selamat! Anda memenangkan hadiah {{coin}} yang akan segera ditransfer ke dompet Anda. Coba lagi keberuntungan Anda dan bagikan hasilnya di media sosial',
        rank: 'Selamat! Anda memenangkan NFT Peringkat {{rank}} yang akan segera ditransfer ke dompet Anda. Coba lagi keberuntungan Anda dan bagikan hasilnya di media sosial',
      },
      QuantumSpinGameHistory: {
        again: 'Putar Lagi',
      },
      QuantumSpinDetailsModal: {
        button: 'Kembali ke Disk',
      },
      QuantumSpinHistory: {
        title: 'Belum Ada Riwayat',
        text: 'Anda belum memainkan permainan apa pun',
      },
    },
    Tokenteller: {
      predictPrice: 'Prediksi Harga',
      addMoreTokens: 'Tambah Token',
      priceDirection: 'Arah Harga',
      Up: 'ATAS',
      Down: 'BAWAH',
      TokenTellerConfirmationModal: {
        Up: 'Pengganda ATAS',
        Down: 'Pengganda BAWAH',
      },
      TokenTellerHowItWorks: {
        stepOne: {
          title: 'Mengenal Tokenteller',
          text: 'Uji kemampuan prediksi Anda dalam permainan serbacepat ini. Prediksi pergerakan harga ZLV dalam putaran {{min}} menit. Gunakan alat apa pun: bola kristal, ramalan hewan, bahkan ilmu hitam',
        },
        stepTwo: {
          title: 'Besar Hadiah',
          text: 'Dalam satu permainan, Anda memilih naik atau turun. Besar hadiah bergantung pada pengganda, yaitu perbandingan kolam naik dengan kolam turun. Pengganda ditampilkan di tab Prediksi dan dapat berubah sampai putaran dimulai',
        },
        stepThree: {
          title: 'Mustahil Berbuat Curang',
          text: 'Kami menggunakan oracle tepercaya yang mengambil harga {{coin}} saat ini dari bursa. Anda selalu dapat memeriksa harganya di bursa',
        },
      },
      TokenTellerMainScreen: {
        title: 'Putaran',
        text: 'Anda hanya dapat mengikuti putaran mendatang',
      },
      TokenTellerPurchaseModal: {
        title: 'Prediksi Pergerakan Harga',
        text: 'Ikuti putaran untuk memprediksi arah {{coin}}. Pilih taruhan dan arahnya di bawah ini',
        alert:
          'Anda sudah memprediksi bahwa token akan bergerak ke {{direction}}. Sekarang Anda hanya dapat menambah posisi ke arah ini',
      },
      TokenTellerPricePool: {
        title: 'Kolam = {{text}}',
        text: 'Kolam terkumpul dari taruhan pengguna. Hadiahnya bergantung pada perbandingan total taruhan naik dan turun',
      },
      TokenTellerUpPayout: {
        title: 'Pengganda ATAS = {{coefficient}}X',
        text: 'Pengganda bagi pemenang jika harga bergerak ke ATAS',
      },
      TokenTellerDownPayout: {
        title: 'Pengganda BAWAH = {{coefficient}}X',
        text: 'Pengganda bagi pemenang jika harga bergerak ke BAWAH',
      },
      TokenTellerParticipants: {
        title: 'Peserta = {{text}}',
        text: 'Jumlah pemain yang mengikuti putaran ini',
      },
      TokenTellerTimerBlock: {
        Pending: {
          title: 'Putaran Dimulai dalam',
        },
        Closed: {
          title: 'Putaran Berakhir dalam',
        },
      },
      TokenTellerHistoryItem: {
        Won: 'Menang',
        Lost: 'Kalah',
        WaitingForResults: 'Menunggu Hasil',
        Refund: 'Seri',
      },
      TokenTellerHistoryBlockHeader: {
        Won: {
          title: 'Anda Menang!',
          textOne: 'Selamat! Anda memprediksi pergerakan harga dengan tepat. ',
          textTwo: ' akan langsung disetor ke dompet Anda',
        },
        Lost: {
          title: 'Anda Kalah :(',
          text: 'Sayangnya, kali ini Anda belum berhasil menang. Saatnya membuktikan diri di putaran berikutnya!',
        },
        Refund: {
          title: 'Wah, Hasilnya Seri!',
          text: 'Meski jarang terjadi, hasilnya seri. Taruhan Anda telah dikembalikan ke dompet. Mau main satu putaran lagi?',
        },
      },
      TokenTellerGameHistoryInfoItem: {
        zlvBefore: 'Harga Awal',
        zlvAfter: 'Harga Penutupan',
        prediction: 'Posisi',
        totalPool: 'Total Kolam',
        participants: 'Peserta',
        upPayout: 'Pengganda ATAS',
        downPayout: 'Pengganda BAWAH',
      },
    },
    DailyTasks: {
      header: 'Tugas Harian',
      collected: '{{collectedEnergy}} / {{maxEnergy}} Terkumpul',
      SocialTask: {
        title: 'Tugas Sosial',
        text: 'Buat postingan di media sosial',
      },
      VerificationTask: {
        title: 'Tugas Pencarian',
        text: 'Periksa postingan pengguna lain',
      },
      MoveTask: {
        title: 'Tugas Berjalan',
        text: 'Nikmati jalan-jalan di luar bersama hewan Anda',
      },
      PlayTask: {
        title: 'Tugas Bermain',
        text: 'Mainkan game arcade yang seru',
      },
    },
    ReferralCard: {
      title: 'Diskon {{percent}}% untuk NFT!',
      text: 'Undang pengguna baru ke aplikasi Zolvane dan dapatkan diskon mint NFT',
      button: 'Undang Pengguna',
    },
    TimerTopUp: {
      title: 'untuk Setiap Top-Up',
      text1: 'Setor token sekarang dan terima {{coin}} {{percent}}% lebih banyak di dompet Anda! Berakhir dalam:',
      text2: 'Mulai mainkan permainan kompetitif baru kami dan dapatkan token bonus di saldo Anda!',
    },
  },
  pvpBonus: {
    cardButton: 'Bonus PvP',
    title: 'Bonus PvP',
    text: 'Pemilik NFT berhak atas bonus dari bermain PvP. Mulai sekarang dan langsung dapatkan bonus Anda!',
    pvpBonusModal: {
      title: 'Cara Memperoleh Lebih Banyak di PvP',
      features: {
        games: {
          title: 'Jumlah Permainan = {{games}}',
          text: 'Permainan yang kamu mainkan hari ini. Jangan berhenti sekarang!',
        },
        bonus: {
          title: 'Bonus PvP = {{amount}}',
          text: 'Ini token tambahan dari bermain game PvP. Tantang pemain lain dan peroleh lebih banyak lagi!',
        },
      },
      text: 'Zolvane berbagi hasil game PvP dengan Anda sesuai omzet Anda. Jika Anda memiliki NFT, bonus diberikan secara otomatis',
    },
    pvpBonusModalFreePet: {
      title: 'Naikkan Peringkat untuk Menerima Lebih Banyak Token di PvP',
      text: 'Hewan peliharaan Anda berperingkat Gratis dan perlu dinaikkan ke Peringkat lebih tinggi agar Anda berhak atas bonus PvP',
    },
  },
  MarketPlace: {
    navigationBar: {
      ORDERS: 'Pesanan Aktif',
      MY_PROFILE: 'Profil saya',
    },
    MarketPlaceActiveOrdersScreen: {
      title: 'Pasar',
      text: 'Di sini tempat memperdagangkan NFT',
      empty: {
        title: 'Tidak Ada NFT Untuk Dijual',
        text: 'Belum ada pesanan jual. Jadilah yang pertama membuatnya!',
      },
      notFound: {
        title: 'Tidak Ada Hasil',
        text: 'Kami tidak menemukan pesanan seperti itu. Coba cari dengan kata kunci lain',
      },
    },
    MarketPlaceSearch: {
      modalTitle: 'Penyaring',
      placeHolder: 'Cari NFT, koleksi, pengguna...',
      typeSection: {
        AISystem: 'Sistem AI',
        FromPhoto: 'Dari Foto',
        Alive: 'Hidup',
        Dead: 'Mati',
      },
      sortBySection: {
        FromHighestPrice: 'Dari Harga Tertinggi',
        FromLowestPrice: 'Dari Harga Terendah',
        RecentlyListed: 'Baru Saja Terdaftar',
        EndingSoon: 'Segera berakhir',
      },
    },
    MarketPlaceWelcomeCreateOrderScreen: {
      screenTitle: 'Buat Pesanan Baru',
      title: 'Perkenalkan NFT Anda ke Dunia Luas',
      text: 'Di sini Anda dapat mendaftarkan NFT dan menjualnya',
      features: {
        rank: {
          title: 'Peringkat Minimal – {{rank}}',
          text: 'NFT Anda harus memiliki Peringkat lebih tinggi dari Peringkat {{lowRank}}. Hanya NFT yang dibeli di aplikasi yang dapat diperdagangkan di pasar',
        },
        termination: {
          title: 'Berakhir Otomatis = {{days}} Hari',
          text: 'Waktu hingga pesanan kedaluwarsa jika belum dibeli',
          alert:
            'Jika tidak ada yang membeli NFT dalam {{days}} hari, pesanan akan otomatis dihapus dari Marketplace. Selama NFT terdaftar, Anda dapat terus bermain dan memperoleh hadiah',
        },
        commission: {
          title: 'Biaya Komisi = {{commission}}%',
          text: 'Setiap NFT yang terjual dikenai biaya komisi {{commission}}%',
        },
      },
    },
    MarketPlaceModalNoPet: {
      title: 'Mint NFT untuk Dijual',
      text: 'Untuk menjual NFT, Anda perlu memiliki minimal satu hewan peliharaan. Cetak sekarang!',
    },
    MarketPlaceSelectNftScreen: {
      screenTitle: 'Pilih NFT',
    },
    MarketPlaceSelectNftPriceScreen: {
      screenTitle: 'Masukkan Harga NFT',
      approval: 'Izin untuk menjual NFT. "{{name}}" masih harus didaftarkan',
    },
    MarketPlaceCreateOrderSuccessScreen: {
      earlierText: 'NFT sudah terdaftar seharga {{price}}. Hapus dulu dari pasar untuk meminta harga lain',
      title: 'NFT Terdaftar di Pasar',
      text: 'Anda berhasil mendaftarkan NFT. Sekarang pengguna lain dapat membelinya',
    },
    navigationBarOverview: {
      OVERVIEW: 'Ringkasan',
      OWNER_HISTORY: 'Sejarah Pemilik',
    },
    MarketPlaceOverview: {
      text: 'Ini NFT milik pengguna lain. Anda dapat melihat ciri-cirinya di bawah ini:',
      textOwner: 'Ini NFT Anda. Anda dapat melihat ciri-cirinya di bawah ini:',
      OverviewOwnerSection: {
        profileLabel: 'Profil Pemilik',
      },
      proceedToCheckoutModal: {
        title: 'Lanjut ke Checkout?',
        text: 'Setelah dibeli, NFT akan berada dalam mode Cooldown selama 24 jam. Pastikan Anda telah memeriksa semua cirinya sebelum membeli',
      },
    },
    DelistNftModal: {
      sold: {
        title: 'NFT Sudah Terjual',
        text: 'Seseorang membelinya sesaat sebelum Anda menghapusnya',
      },
      title: 'Hapus NFT?',
      text: 'NFT akan dihapus dari pasar dan tidak lagi tersedia untuk dibeli',
    },
    MarketplaceProfile: {
      joined: 'Bergabung {{date}}',
      myNFTs: 'NFT Saya',
      exploreNFTs: 'Jelajahi NFT',
      emptyUser: {
        title: 'Tidak Ada Pesanan',
        text: 'Belum ada pesanan yang dibuat di pasar',
      },
      empty: {
        title: 'Tidak Ada Pesanan',
        text: 'Pengguna ini belum membuat pesanan',
      },
    },
    MarketPlaceDelistSuccessScreen: {
      title: 'NFT "{{name}}" berhasil dihapus dari pasar',
    },
    MarketPlaceBuyCheckout: {
      gone: {
        title: 'NFT Sudah Tidak Ada',
        text: 'NFT ini sudah terjual atau ditarik. Tidak ada yang dibayar',
      },
    },
    MarketPlaceBuySuccessScreen: {
      title: 'NFT Baru Bergabung dengan Keluarga!',
      text: 'Anda berhasil membeli NFT baru! Kini koleksi Anda punya anggota baru dan makin kuat',
    },
    MarketPlaceOverviewOwnerHistoryScreen: {
      empty: {
        title: 'Belum Ada Riwayat NFT',
        text: 'NFT ini belum pernah diperdagangkan. Anda dapat menjadi pembeli pertamanya!',
      },
    },
    MarketPlaceNoTradeAvalibleScreen: {
      title: 'Marketplace Telah Keluar!',
      description: 'Marketplace sudah dibuka! Buka di aplikasi web dan buat pesanan pertama Anda.',
      button: 'Jelajahi di Aplikasi Web',
    },
  },
  SpaceId: {
    card: {
      title: 'Dapatkan ID SPASI',
      text: 'Pamerkan nama panggilan Anda di seluruh aplikasi dan di luarnya',
    },
    how: {
      screenTitle: 'Cara Menggunakan SPACE ID',
      title: 'Daftarkan Identitas Digital',
      text: 'Bosan dengan alamat rumit yang sulit dibaca? Ganti alamat Anda dengan identitas yang mudah dibaca (nama domain) dari SPACE ID!',
      guideBlock: {
        second: 'Tambahkan jaringan BEP-20 dan hubungkan dompet Anda ke situs web',
        third: 'Cari nama domain yang Anda inginkan di situs web',
        alert: 'Untuk membeli domain, Anda perlu memiliki sejumlah BNB di dompet',
        first:
          'Impor dompet Zolvane Anda ke dompet DeFi nonkustodial mana pun, seperti Trustwallet atau Metamask, dengan frasa benih Anda',
        fourth:
          'Beli domain dan perbarui aplikasi Zolvane. Nama panggilan Anda akan muncul di dompet, papan peringkat, dan tempat lainnya',
      },
      button1: 'Jelajahi domain SPACE ID',
    },
    modal: {
      title: 'SPACE ID yang Unik!',
      link: 'Selengkapnya di SPACE ID',
      text: 'Domain Anda sudah terdaftar. Namanya kini tampil di seluruh aplikasi. Alamat asli Anda tetap sama dan dapat disalin dengan tombol "Salin" di dompet',
    },
  },
  Achievements: {
    title: 'Prestasi',
    text: 'Tugas mendebarkan yang mencatat progres unik Anda dan memungkinkan Anda memamerkan kemampuan serta pengalaman bermain',
    unlocked: '{{achievement}} Terbuka!',
    unlockedText: 'Selamat! Anda berhasil membuka prestasi. Bagikan kepada teman-teman Anda di media sosial!',
    button: 'Bagikan Prestasi',
    modal: {
      title: 'Tampil beda dengan prestasi',
      text: 'Selesaikan tugas untuk mendapatkan prestasi. Bermain jauh lebih seru dengan sedikit tantangan dan dada penuh medali',
    },
  },
  socialTooltip: {
    text: 'Ketuk label "Gagal" untuk mengetahui alasan akun atau Pet ID Anda ditolak. Dari sana, Anda dapat membuka pusat bantuan dan melihat langkah berikutnya',
  },
};
