/**
 * Supplies the Turkish interface text as one nested object of plain strings, grouped by screen or
 * feature, with no logic of its own. Text is reached by key path, so renaming or moving a key
 * breaks lookups even though the wording survives. Double-brace tokens such as {{amount}} are
 * slots for runtime values: translate around them, but keep their names. Some sentences are split
 * across keys, and their leading or trailing spaces matter: under petLevelUp.readyToUpModal,
 * titleStart, titleLevelUp with level 5, and titleEnd join as "NFT'niz 5. Seviyeye Hazır". Without
 * `as const`, leaves are typed as string, so the compiler checks key structure, not wording or
 * tokens.
 */
export const tr = {
  createWalletPassphrase: {
    title: 'Tohum İfadeniz',
    text: 'Lütfen bu 12 kelimeyi bir kâğıda yazın. Yazarken sıralarına dikkat edin ve kâğıdı güvenli bir yerde saklayın.',
    button: 'Devam et',
    loading: 'Tohum ifadesi oluşturuluyor...',
  },
  createWalletVerification: {
    title: 'Doğrulama',
    text: 'Lütfen her numara için doğru kelimeyi seçin (önceki ekranda yazdığınız sıraya göre)',
    button: 'Devam et',
    errors: {
      passphraseNotCorrect: 'Kelimelerin sırası yanlış. Doğru kelimeleri sıralarına göre seçin',
    },
    loading: 'Tohum ifadesini kontrol ediyorum...',
  },
  createWalletFirst: {
    title: 'Tohum İfadenizi Not Edin',
    button: 'Hazırım, Devam Et',
    text: 'Cihazınızı kaybederseniz cüzdanınızı tohum ifadenizle geri yükleyebilirsiniz. Tohum ifadenizi de kaybederseniz cüzdanınızı geri yükleyemeyiz ve paranız kaybolur',
  },
  importWalletInit: {
    title: 'Hesabınızı Bulduk',
    text: 'Başka bir cihazdan giriş yaptınız ve bağlı cüzdana erişiminiz yok. Uygulamayı kullanmaya devam etmek için lütfen cüzdanınızın 12 kelimelik tohum ifadesini girin',
    pets: 'Evcil Hayvanlar',
    import: 'Cüzdanı İçe Aktar',
    loading: 'Cüzdan içe aktarılıyor...',
  },
  importWalletScreen: {
    title: 'Cüzdan İçe Aktar',
    text: 'Cüzdanınızı uygulamada kullanabilmek için 12 kelimelik tohum ifadenizi girin',
    listTitle: 'Tohum ifadesi',
    inputPlaceholder: 'Buraya yazın',
    clearAll: 'Tümünü Temizle',
    importWallet: 'İthalat',
    privateKeyButton: 'Özel Anahtarla İçe Aktar',
    privateKeyModal: {
      title: 'Özel Anahtarla İçe Aktar',
      text: 'Tohum ifadeniz yoksa cüzdanınızı özel anahtarınızla içe aktarabilirsiniz',
      label: 'Özel Anahtar',
      placeholder: 'Özel anahtarı girin',
      button: 'İthalat',
    },
    errors: {
      mnemonicError:
        'Bu 12 kelimelik tohum ifadesine ait bir cüzdan yok. Lütfen tekrar kontrol edin veya başka bir ifade girin',
      privateKeyError:
        'Bu özel anahtara ait bir cüzdan yok. Lütfen tekrar kontrol edin veya başka bir özel anahtar girin',
      walletNotEqual: 'Girdiğiniz cüzdan, hesabınızın cüzdanıyla eşleşmiyor',
      walletAlreadyVerified: 'Bu cüzdan başka bir hesaba ait, içe aktarılamaz',
    },
    success: 'Cüzdan başarıyla içe aktarıldı',
  },
  createWalletInit: {
    createButton: 'Cüzdan Oluştur',
    importButton: 'Cüzdan İçe Aktar',
    slider: {
      titleSlide1: 'Cüzdan Bağlayın',
      textSlide1: 'Yeni bir cüzdan oluşturun veya 12 kelimelik tohum ifadenizle mevcut cüzdanınızı içe aktarın',
      titleSlide2: 'Kendi Kendine Emanet Cüzdanlar',
      titleSlide3: 'Hesabı Geri Yükleme',
      textSlide3:
        'Cihazınıza erişiminizi ve tohum ifadenizi kaybederseniz cüzdanınızı geri yükleyemeyiz ve paranız kaybolur.',
      textSlide2:
        'Zolvane, kendi kendine emanet bir cüzdanla çalışır. Özel anahtarlarınızın kontrolü yalnızca sizdedir; bu anahtarlar kripto paranızı yönetir ve paranın size ait olduğunu kanıtlar',
    },
  },
  createWalletSuccess: {
    title: 'Cüzdan Oluşturuldu',
    text: 'Tebrikler! Cüzdanınız başarıyla oluşturuldu, hesabınızı artık kullanmaya başlayabilirsiniz',
    button: 'Son Adıma Geç',
    buttonNew: 'Devam et',
  },
  importWalletSuccess: {
    title: 'Cüzdan İthal',
    text: 'Tebrikler! Cüzdanınız başarıyla içe aktarıldı, hesabınızı kullanmaya başlayabilirsiniz',
    button: 'Devam et',
    buttonNew: 'Son Adıma Geç',
  },
  login: {
    facebook: 'Facebook ile devam edin',
    google: 'Google ile devam edin',
    apple: 'Apple ile devam edin',
    email: 'E-posta ile devam edin',
    twitter: 'Twitter ile devam edin',
    emailTitle: 'Giriş Yap / Kaydol',
    creatingAccount: 'Hesap oluşturarak kişisel verilerimin şu belgelere göre işlenmesini kabul ediyorum:',
    and: 've',
    privacyPolicy: 'Gizlilik Politikası',
    termsOfUse: 'Kullanım Koşulları',
    placeholderEmail: 'E-posta adresinizi girin',
    labelEmail: 'E-posta',
    placeholderVerificationCode: 'Doğrulama kodunu girin',
    labelVerificationCode: 'Doğrulama kodu e-posta adresinize gönderilecek',
    sendCode: 'Gönder',
    resendIn: 'Yeniden gönderim:',
    seconds: 'sn',
    welcomeTo: 'Hoş Geldiniz! Burası',
    codeSent: 'Tek Kullanımlık Şifre gönderildi!',
    errors: {
      invalidEmailAddress: 'Geçersiz e-posta adresi',
      emailIsRequired: 'E-posta alanı zorunludur',
      verificationCodeIsRequired: 'Hesabınıza giriş yapmak için tek seferlik şifre gerekiyor',
      verificationCodeIsBadOrExpired: 'Tek seferlik şifre yanlış veya süresi dolmuş. Tekrar deneyin',
      verificationCodeTooMuchAttempts: 'Çok fazla deneme yaptınız. Lütfen daha sonra tekrar deneyin',
      loginFailed: 'Giriş başarısız oldu',
      smthWentWrong: 'Giriş sırasında bir sorun oluştu. Daha sonra tekrar deneyin veya başka bir yöntem kullanın',
    },
    handedSession: {
      title: '{{name}} olarak devam edilsin mi?',
      text: 'Bu sayfa bu hesap için açıldı. Buraya kendi uygulamanızdan gelmediyseniz iptal edin',
      confirm: 'Devam Et',
      cancel: 'İptal',
    },
    loading: {
      sendingCode: 'Kod gönderiliyor...',
      loggingIn: 'Giriş yapıyorum...',
    },
  },
  mintPetRank: {
    title: 'Evcil Hayvanınızın Sıralamasını Seçin',
    text: 'Rütbe, evcil hayvanınızın günlük görevleri tamamladığında ne kadar ödül kazanacağını belirler',
    free: 'Ücretsiz',
    roi: 'ROI ≈ ',
    dailyReward: 'Günlük Ödül ≈ ',
    buttonNext: 'Sonraki Adıma Geç',
    disabled: 'Her hesapta yalnızca bir Ücretsiz Sıralama hakkı vardır',
    info: 'Rütbe Nedir?',
    whiteList: 'Beyaz Liste ({{amount}})',
    mysteryBox: 'Gizemli Kutu',
    mysteryBoxWithAmount: 'Gizemli Kutu ({{amount}})',
  },
  mintPickPhoto: {
    title: 'Evcil Hayvanınızın Fotoğrafını Seçin',
    text: 'Evcil hayvanınızın fotoğrafını çekin veya galeriden en sevdiğiniz kareyi seçin',
    or: 'veya',
    takePhoto: 'Kamerayı Aç',
    selectFromGallery: 'Galeriden Seç',
    tips: {
      title: 'Kusursuz Fotoğraf İçin İpuçları',
      visible: 'Doğru',
      cut: 'Kesik',
      blurry: 'Bulanık',
      glare: 'Parlama',
      tipOne: 'İyi ışık çok önemlidir',
      tipTwo: 'Fotoğrafı sade bir arka plan önünde çekmeye çalışın',
      tipThree: 'Fotoğrafta yalnızca evcil hayvanınızın olmasına dikkat edin',
    },
    analyzingPhoto: 'Fotoğrafınız analiz ediliyor...',
    errors: {
      explicitContent: {
        title: 'Yasaklı İçerik',
        text: 'Resimde yasaklı içerik var. Bu tür davranışlar hesabınızın engellenmesine yol açabilir',
      },
      uploadError: {
        title: 'Yükleme Başarısız',
        text: 'İnternet bağlantınızı kontrol edip tekrar deneyin',
      },
      processImageFailed: {
        title: 'Görüntü Hatası',
        text: 'Görüntünüz şu anda işlenemiyor. Tekrar deneyin veya başka bir fotoğraf kullanın',
      },
      notAnimal: {
        title: 'Burada Hayvan Yok',
        text: 'Algoritmalarımız fotoğrafınızda bir hayvan tanıyamadı. Lütfen başka bir fotoğrafla tekrar deneyin',
        try: 'Tekrar Deneyin',
        cancel: 'İptal',
      },
    },
  },
  mintEditPhoto: {
    title: 'Evcil Hayvanınızı Kişiselleştirin',
    text: 'NFT evcil hayvanınız için bir arka plan seçin',
    loading: 'Görüntünüz hazırlanıyor...',
  },
  mintNamePhoto: {
    title: 'Evcil Hayvanınıza İsim Verin',
    text: 'Evcil hayvanınız en güzel ismi hak ediyor. İsim 20 karakterden uzun olmasın',
    inputLabel: 'İsim',
    placeHolder: 'örn. Charlie',
    buttonNext: 'Sonraki Adıma Geç',
    infoText: 'Algoritmalarımız fotoğraflardaki hayvanları %99 olasılıkla tanıyabiliyor',
    deleteNFTphoto: 'Fotoğrafı Kaldır',
    deleteNFTphotoText: 'Çıkmak istediğinizden emin misiniz? İlerlemeniz kaybolacak',
    yesDelete: 'Evet, Geri Dön',
    noKeep: 'Hayır, Devam Et',
    errors: {
      startSpace: 'İsim boşlukla başlayamaz',
      specialCharacters: 'İsim özel karakter içeremez',
      latinCharacters: "Ad yalnızca A'dan Z'ye kadar olan harfleri içerebilir",
      numbers: 'İsim rakam içeremez',
      doubleSpaces: 'İsim art arda iki boşluk içeremez',
      maxLength: 'İsim 20 karakterden uzun olamaz',
      minLength: 'İsim 2 sembolden kısa olamaz',
      mint: {
        title: 'NFT Darphane Hatası',
        petRankWrongState: 'Bu rütbede NFT basılamıyor',
        obscenePetName: 'Evcil hayvanın ismi kötü söz içeremez. Hesabınız engellenebilir',
      },
    },
  },
  mintCheckout: {
    transaction: 'NFT Mint',
    rank: 'Rütbe',
    nftCustomization: 'NFT',
    successTitle: 'Yeni NFT Evcil Hayvanınız Yaratıldı',
    successText: 'Artık yeni bir evcil hayvanın gururlu sahibisiniz. Ona iyi bakmayı unutmayın!',
    backToPlaying: 'Oynamaya Başla',
    backToCollection: 'Koleksiyonu Gör',
  },
  wallet: {
    screenTitle: 'Cüzdan',
    loading: 'Cüzdan yükleniyor...',
    emptyTitle: 'Cüzdan Yüklenemiyor',
    emptyText: 'Cüzdan yüklenirken bir hata oluştu',
    total: 'Toplam',
    deposit: 'Depozito',
    withdraw: 'Geri Çekilme',
    trade: 'Takas',
    balances: 'Bakiyeler',
    exchanges: 'Borsalar',
    exchangesInfo: 'Jetonlarımızı aşağıdaki borsaların herhangi birinde alıp satabilirsiniz',
    available: 'Mevcut:',
    view: 'Gör',
    depositTo: 'Yatırılacak Adres',
    depositBEP: '{{coin}} Mevduatı (BEP-20)',
    testnet: 'Testnet',
    testnetWarning: 'Uygulama şu anda Testnet ağında çalışıyor, buraya gerçek jeton yatırmayın',
    howToPurchaseBNB: 'BNB Nasıl Satın Alınır?',
    howToPurchaseZLV: 'ZLV Nasıl Satın Alınır?',
    warning: 'Jetonlarınızı doğru adrese ve doğru ağa (BEP-20) yatırdığınızdan emin olun',
    withdrawFrom: 'Çekim Yapılacak Cüzdan',
    transactionHistory: 'İşlem Geçmişi',
    viewOnBscScan: "BscScan'de Gör",
    noTransactionYet: 'Henüz İşlem Yok',
    noTransactionYetInfo: 'Henüz hiç işlem yapmadınız',
    transactionDetails: 'İşlem Ayrıntıları',
    amount: 'Tutar',
    type: 'Tür',
    date: 'Tarih',
    fromAddress: 'Gönderen Adres',
    toAddress: 'Alıcı Adres',
    blockChainFee: 'Blockchain ücreti',
    loadingWithdraw: 'İşlem gönderiliyor.',
    payoutDearer: {
      title: 'Ücret Yükseldi',
      text: 'Ödemeniz bekliyor ve hiçbir şey kaybolmadı. Yeni tutarları kontrol edip tekrar onaylayın',
    },
    payoutGone: {
      title: 'Zaten Ödendi',
      text: 'Hiçbir şey gönderilmedi: önceki ödeme az önce tamamlandı. Yenisini istemeden önce bakiyenizi kontrol edin',
    },
    payoutWaiting: {
      title: 'Ödemeniz Bekliyor',
      text: '{{amount}} bakiyenizden çıktı ama cüzdanınıza ulaşmadı. Hiçbir şey kaybolmadı: almak için ödemeyi tamamlayın',
      button: 'Ödemeyi Tamamla',
    },
    transactions: {
      coin: {
        DEPOSIT: {
          name: 'Depozito',
          text: 'Cüzdanınıza kripto geldi. Daha fazla ayrıntı için işlem geçmişine bakın',
        },
        WITHDRAW: {
          name: 'Para Çekme',
          text: 'Cüzdanınızdan kripto gönderildi. İşlem makbuzunuz için lütfen alıcı platformla iletişime geçin',
        },
        SWAP: {
          name: 'Takas',
          text: 'Kripto, yerleşik DEX üzerinden başka bir kriptoyla takas edildi.',
        },
        CLAIM: {
          name: 'Talep Edilen Ödül',
          text: 'Ödül talep edildi ve cüzdan bakiyenize aktarıldı',
        },
        NFT_PAYMENT: {
          name: 'NFT Ödemesi',
          text: 'Kripto, uygulamada mint, iyileştirme veya yükseltme ödemesi için kullanıldı. Daha fazla ayrıntı için işlem geçmişine bakın',
        },
        UNKNOWN: {
          name: 'Diğer',
          text: 'Onay, ücret gibi diğer ağ işlemleri. Daha fazla ayrıntı için işlem geçmişine bakın',
        },
        CONFIRMED: {
          title: 'Tamamlandı',
        },
        FAILED: {
          title: 'Başarısız',
          text: 'Ağ sorunları nedeniyle işleminizi gerçekleştiremedik',
        },
        PENDING: {
          title: 'Beklemede',
          text: 'İşlem henüz ağ tarafından onaylanmadı. Onay genellikle 5 dakika ile 1 saat arasında sürer',
        },
      },
      nft: {
        DEPOSIT: {
          name: 'Depozito',
          text: 'Cüzdanınıza bir NFT geldi. Daha fazla ayrıntı için işlem geçmişine bakın',
        },
        WITHDRAW: {
          name: 'NFT Çekme',
          text: "NFT, Zolvane'den gönderildi. İşlem makbuzunuz için lütfen alıcı platformla iletişime geçin",
        },
        MINT: {
          name: 'Mint',
          text: 'NFT, Zolvane uygulamasında basıldı',
        },
        CONFIRMED: {
          title: 'Tamamlandı',
        },
        FAILED: {
          title: 'Başarısız',
          text: 'Ağdaki teknik çalışmalar nedeniyle işleminizi gerçekleştiremedik',
        },
        PENDING: {
          title: 'Beklemede',
          text: 'İşlem henüz ağ tarafından onaylanmadı. Onay genellikle 5 dakika ile 1 saat arasında sürer',
        },
      },
      reward: {
        GameIterationReward: {
          title: 'Görev Ödülü',
          text: 'Günlük görevleri tamamladığınız için verilen kilitli ödül',
        },
        ReferralReward: {
          title: 'Yönlendirme Ödülü',
          text: 'Davet ettiğiniz kullanıcının uygulamadaki etkinliği için yönlendirme ödülü',
        },
        Claim: {
          title: 'Ödül Talebi',
          text: 'Talep işlemi, kullanılabilir sanal VZLVP ödüllerinizi ZLVP olarak Ana Cüzdanınıza aktarır',
        },
        PetLevelUpPayment: {
          title: 'Evcil Hayvan Seviye Yükseltme',
          text: 'Evcil hayvanın seviyesini yükseltmek için dahili ödeme',
        },
        PetRankUpPayment: {
          title: 'Evcil Hayvan Rütbe Yükseltme',
          text: 'Evcil hayvanın rütbesini yükseltmek için dahili ödeme',
        },
        PetRevivePayment: {
          title: 'Pet Restore',
          text: 'Evcil hayvanı geri yüklemek için dahili ödeme',
        },
        PetHealUpPayment: {
          title: 'Evcil Hayvan İyileştirme',
          text: 'Evcil hayvanı iyileştirmek için dahili ödeme',
        },
        MintBonus: {
          title: 'Mint Bonusu',
          text: 'NFT mint işlemi için bonus ödül',
        },
        CharityDonation: {
          title: 'Hayır Kurumu Bağışı',
          text: 'Seçtiğiniz hayır kurumuna yapılan bağış',
        },
        GameIterationRewardSubtransaction: {
          title: 'Görev Ödülü',
          text: 'Günlük görevleri tamamladığınız için verilen kilitli ödül',
        },
        CONFIRMED: {
          title: 'Tamamlandı',
        },
        PENDING: {
          title: 'Beklemede',
          text: 'Talep işlemi başlatıldı ancak tamamlanmadı. Yeni bir talepte bulunmadan önce bu işlemi tamamlamanız gerekiyor',
        },
        UNLOCK: {
          title: 'Kilitli Ödüller',
          text: 'Bu ödüller beklemede. Kilitleri takviminize göre açılacak ve ardından ödülleri talep edebileceksiniz.',
          locked: '{{amount}} {{coin}} Kilitli',
        },
        unlockTransactions: {
          title: 'Kilidi Açılan İşlemler',
        },
        UNKNOWN: {
          name: 'Diğer',
          text: 'Diğer işlem türü',
        },
        GameRewardStakeBonus: {
          title: 'Artırma Bonusu',
          text: 'Artırma sayesinde kazanılan kilitli bonuslar',
        },
        GameRewardStakeBonusSubtransaction: {
          title: 'Artırma Bonusu',
          text: 'Artırma sayesinde kazanılan kilitli bonuslar',
        },
      },
    },
    nft: {
      nft: 'NFT',
      tokenId: 'Belirteç Kimliği',
      myCollection: 'Koleksiyonum',
      tooltip: 'NFT koleksiyonunuzu burada görebilirsiniz',
      noNFTYet: 'Koleksiyon Boş',
      noNFTYetInfo: 'Liste boş',
      mintNewNft: 'Mint Yeni NFT',
      NFTs: "{{balance}} NFT'ler",
      noNFTs: 'N/A',
      deposit: 'NFT Mevduatı',
      viewAll: 'Tümünü Gör',
      allNFTs: "Tüm NFT'ler",
      withdraw: "NFT'yi Geri Çek",
      withdrawNftLabelAddress: 'Adres',
      withdrawNftPlaceholderAddress: 'Adresi girin',
      withdrawNftTitle: "NFT'yi Geri Çek",
      blockchainFee: 'Blockchain ücreti',
      confirmButtonLabel: 'Çekimi Onayla',
      confirmModal: {
        title: 'NFT Çekimini Onaylayın',
        nftName: 'NFT',
        addressFrom: 'Gönderen (Cüzdan)',
        addressTo: 'Alıcı Adres',
        send: 'Onayla',
        cancel: 'İptal',
      },
      withdrawSuccess: {
        title: 'NFT Çekme İşlemi Sürüyor',
        text: '{{name}} adlı NFT başarıyla çekildi. Aktarım genellikle 5 dakika ile 1 saat arasında sürer',
        addressFrom: 'Gönderen (Cüzdan)',
        addressTo: 'Alıcı Adres',
        backToWallet: 'Cüzdana Dön',
      },
      transactionNft: 'NFT Çekme',
      withdrawWarningText:
        "Jetonlarınızı doğru adrese ve doğru ağa (BEP-20) çektiğinizden emin olun. NFT'nizi başka bir ağa veya borsa cüzdanına gönderirseniz onu kalıcı olarak kaybedebilirsiniz",
      transactionHistory: 'İşlem Geçmişi',
      noTransactionYet: 'Henüz İşlem Yok',
      noTransactionYetInfo: 'Henüz hiç işlem yapmadınız. Sorun değil, hemen şimdi başlayabilirsiniz',
    },
    rewards: {
      tooltipText:
        'Talep Et düğmesi, sanal ödül jetonlarınızı zincir üzerindeki ZLVP jetonlarına dönüştürmenizi sağlar. Bekleyen ödülleriniz olduğunda düğme kullanılabilir olur. ',
      claimButton: 'Talep Et',
      reclaimButton: 'Geri Kazanım',
      stakeButton: 'Artır',
      rewardsWallet: 'Ödül Cüzdanı',
      mainWallet: 'Ana Cüzdan',
      transactionHistoryText: 'İşlem Geçmişi',
      rewardsCarousel: {
        availableRewards: 'Kullanılabilir Ödüller',
        availableRewards_text: 'ZLVP jetonlarına dönüştürülebilecek ödüller',
        lockedRewards: 'Kilitli Ödüller',
        lockedRewards_text: 'Ödüller, kilit açma takviminize göre kullanılabilir olacak',
        pendingRewards: 'Talebi Bekleyen Ödüller',
        pendingRewards_text: 'Talep işleminizi tamamlayın',
        claimReward: 'Ödülü Talep Et',
      },
      transactionHistory: {
        Claim: 'Talep edilen ödül',
        GameIterationReward: 'Görev ödülü',
        ReferralReward: 'Yönlendirme ödülü',
        PetLevelUpPayment: 'Evcil Hayvan Seviye Yükseltme',
        PetRankUpPayment: 'Evcil Hayvan Rütbe Yükseltme',
        PetRevivePayment: 'Pet Restore',
        PetHealUpPayment: 'Evcil Hayvan İyileştirme',
        MintBonus: 'Mint Bonusu',
        CharityDonation: 'Hayır Kurumu Bağışı',
        GameIterationRewardSubtransaction: 'Kilit açma',
        GameRewardStakeBonus: 'Artırma Bonusu',
        GameRewardStakeBonusSubtransaction: 'Kilit açma',
      },
      filter: {
        title: 'Filtrele',
        ALL: 'Tümü',
        Claim: 'Talep Edilen Ödül',
        GameIterationReward: 'Görev Ödülü',
        ReferralReward: 'Yönlendirme Ödülü',
        MintBonus: 'Mint Bonusu',
        GameRewardStakeBonus: 'Artırma Bonusu',
      },
      empty: {
        title: 'Henüz İşlem Yok',
        text: 'Merak etmeyin, takipte kalın. Ödül kazandığınızda burada görünecek',
        button: 'Yenile',
      },
      confirmationModal: {
        title: 'Talebi Onaylayın',
        keys: {
          from: 'Gönderen',
          to: 'Alıcı (Cüzdan)',
          fee: 'Blockchain Ücreti',
          total: 'Genel Toplam',
        },
        values: {
          rewardsWallet: 'Ödül Cüzdanı',
          mainWallet: 'ZLVP Cüzdanı',
        },
        warning: "Benzin ücretini karşılayacak kadar paranız ve BNB'niz olduğundan emin olun",
      },
      claimSuccess: {
        title: 'Ödül Talebi İşleniyor',
        text: 'Ödül Cüzdanınızdan yeni bir talep işlemi başlattınız. İşlem genellikle 5 dakika ile 1 saat arasında sürer',
        backToWallet: 'Cüzdana Dön',
      },
      claimLoading: 'Talep işleniyor, uygulamayı kapatmayın...',
      claimBusy: 'Ağ şu anda yoğun, lütfen bir süre sonra tekrar deneyin',
    },
    gaming: {
      gamingWalletChangeFeatureText: "Bu, ZLV'den VZLV'ye yaklaşık dönüşüm oranıdır",
      gamingWalletCarousel: {
        AvailableWallet: {
          title: 'Kullanılabilir Cüzdan',
          text: 'Katılmak için oyun cüzdanınıza ZLV yükleyin',
        },
        PendingWallet: {
          title: 'Bekleyen Cüzdan',
          text: 'Jetonlar siz oyunu bitirene kadar dondurulur',
        },
      },
      gamingWalletButtons: {
        topUp: 'Tamamla',
        withdraw: 'Geri Çekilme',
      },
      TopUpGamingWalletScreen: {
        screenTitle: 'Tamamla',
        title: 'Oyun Cüzdanınıza Para Yükleyin',
        text: 'Katılmak için oyun cüzdanınıza ZLV yükleyin ve karşılığında VZLV alın',
        infoText: 'Nasıl Çalışır?',
        button: 'Ödeme',
        inputSection: {
          infoText: 'Satın almak istediğiniz miktarı girin veya seçin',
          errors: {
            digits: 'Yalnızca rakam girin',
            min: 'En az şu kadar girmelisiniz: {{limit}} {{coin}}',
            max: 'En fazla şu kadar girebilirsiniz: {{limit}} {{coin}}',
          },
        },
        howToModal: {
          title: 'Oyun Cüzdanınıza Para Yükleyin',
          text: 'Katılmak için oyun cüzdanınıza ZLV yükleyin ve karşılığında VZLV alın. Jeton yüklemek için aşağıdaki düğmeyi kullanın',
        },
      },
      SelectWithdrawTokenModal: {
        title: 'Çekilecek Jetonu Seçin',
        text: 'Ödüllerinizi Ana Cüzdanınızda hangi jetonla almak istediğinizi seçebilirsiniz',
        button: 'Seç',
      },
      TopUpSuccessScreen: {
        title: 'Yükleme Başarılı',
        text: 'Oyun Cüzdanınıza başarıyla jeton yüklediniz. Rekabetçi oyunlara şimdi katılın!',
        button: 'Oyunları Keşfet',
        buttonBack: 'Oyuna Dön',
        button2: 'İşlem Geçmişini Gör',
      },
      transactionHistory: {
        filter: {
          title: 'Filtrele',
          All: 'Tümü',
          Deposit: 'Tamamla',
          Withdraw: 'Geri Çekilme',
          RevertWithdraw: 'Revert Withdraw',
          MysteryLikesGamePayment: 'Ödeme',
          MysteryLikesGameRefund: 'Sona Erdi',
          MysteryLikesGameDraw: 'Beraberlik',
          MysteryLikesGameWin: 'Galibiyet',
          MysteryLikesGameFee: 'Ücret',
          DepositBonus: 'Yükleme Bonus',
        },
        transactions: {
          Deposit: {
            title: 'Tamamla',
            text: "Kripto, Oyun Cüzdanınıza aktarılıyor. Ayrıntılar için Bscscan'e bakın",
          },
          Withdraw: {
            title: 'Geri Çekilme',
            text: "Kripto, Oyun Cüzdanınızdan çıkıyor. Ayrıntılar için Bscscan'e bakın",
          },
          RevertWithdraw: {
            title: 'Sona Erdi',
            text: "Kripto, Oyun Cüzdanınızdan çıkıyor. Ayrıntılar için Bscscan'e bakın",
          },
          MysteryLikesGameDraw: {
            title: 'Ruz Uvadovu Ve Rozar Beraberlik',
            text: "Kripto, Oyun Cüzdanınıza aktarılıyor. Ayrıntılar için Bscscan'e bakın",
          },
          MysteryLikesGamePayment: {
            title: 'Ruz Uvadovu Ve Rozar Ödeme',
            text: "Kripto, Oyun Cüzdanınızdan çıkıyor. Ayrıntılar için Bscscan'e bakın",
          },
          MysteryLikesGameRefund: {
            title: 'Ruz Uvadovu Ve Rozar Expired',
            text: "Kripto, Oyun Cüzdanınıza aktarılıyor. Ayrıntılar için Bscscan'e bakın",
          },
          MysteryLikesGameWin: {
            title: 'Ruz Uvadovu Ve Rozar Galibiyet',
            text: "Kripto, Oyun Cüzdanınıza aktarılıyor. Ayrıntılar için Bscscan'e bakın",
          },
          MysteryLikesGameFee: {
            title: 'Ruz Uvadovu Ve Rozar Ücreti',
            text: "Kripto, Oyun Cüzdanınızdan çıkıyor. Ayrıntılar için Bscscan'e bakın",
          },
          DepositBonus: {
            title: 'Yükleme Bonus',
            text: "Kripto, Oyun Cüzdanınıza aktarılıyor. Ayrıntılar için Bscscan'e bakın",
          },
          DirectReferralDepositBonus: {
            title: 'Yükleme Bonus (Doğrudan)',
            text: "Kripto, Oyun Cüzdanınıza aktarılıyor. Ayrıntılar için Bscscan'e bakın",
          },
          IndirectReferralDepositBonus: {
            title: 'Yükleme Bonus (Dolaylı)',
            text: "Kripto, Oyun Cüzdanınıza aktarılıyor. Ayrıntılar için Bscscan'e bakın",
          },
          MysteryLikesGameDirectReferralBonus: {
            title: 'Yönlendirme Ödülü (Doğrudan)',
            text: "Kripto, Oyun Cüzdanınıza aktarılıyor. Ayrıntılar için Bscscan'e bakın",
          },
          MysteryLikesGameIndirectReferralBonus: {
            title: 'Yönlendirme Ödülü (Dolaylı)',
            text: "Kripto, Oyun Cüzdanınıza aktarılıyor. Ayrıntılar için Bscscan'e bakın",
          },
          Breeding: {
            title: 'DOD Edororevu Mint',
            text: "Kripto, Oyun Cüzdanınızdan çıkıyor. Ayrıntılar için Bscscan'e bakın",
          },
          GamesTurnoverReward: {
            title: 'PVP Bonusları',
            text: "Kripto, Oyun Cüzdanınıza aktarılıyor. Ayrıntılar için Bscscan'e bakın",
          },
          NftRoyaleGameDraw: {
            title: 'Dez Oderi Zoze - Beraberlik',
            text: "Kripto, Oyun Cüzdanınıza aktarılıyor. Ayrıntılar için Bscscan'e bakın",
          },
          NftRoyaleGamePayment: {
            title: 'Dez Oderi Zoze - Ödeme',
            text: "Kripto, Oyun Cüzdanınızdan çıkıyor. Ayrıntılar için Bscscan'e bakın",
          },
          NftRoyaleGameRefund: {
            title: 'Dez Oderi Zoze - Süresi doldu',
            text: "Kripto, Oyun Cüzdanınıza aktarılıyor. Ayrıntılar için Bscscan'e bakın",
          },
          NftRoyaleGameWin: {
            title: 'Dez Oderi Zoze - Galibiyet',
            text: "Kripto, Oyun Cüzdanınıza aktarılıyor. Ayrıntılar için Bscscan'e bakın",
          },
          NftRoyaleGameFee: {
            title: 'Dez Oderi Zoze - Ücret',
            text: "Kripto, Oyun Cüzdanınızdan çıkıyor. Ayrıntılar için Bscscan'e bakın",
          },
          LuckyStrikeGameWin: {
            title: 'Lucky Strike - Galibiyet',
            text: "Kripto, Oyun Cüzdanınıza aktarılıyor. Ayrıntılar için Bscscan'e bakın",
          },
          LuckyStrikeGamePayment: {
            title: 'Lucky Strike - Bilet',
            text: "Kripto, Oyun Cüzdanınızdan çıkıyor. Ayrıntılar için Bscscan'e bakın",
          },
          QuantumSpinReward: {
            title: 'Zerizod Orir - Ödül',
            text: "Kripto, Oyun Cüzdanınıza aktarılıyor. Ayrıntılar için Bscscan'e bakın",
          },
          QuantumSpin: {
            title: 'Zerizod Orir - Ödeme',
            text: "Kripto, Oyun Cüzdanınızdan çıkıyor. Ayrıntılar için Bscscan'e bakın",
          },
          TokentellerGamePredictWin: {
            title: 'Tokenteller - Ödül',
            text: "Kripto, Oyun Cüzdanınıza aktarılıyor. Ayrıntılar için Bscscan'e bakın",
          },
          TokentellerGamePredict: {
            title: 'Tokenteller - Ödeme',
            text: "Kripto, Oyun Cüzdanınızdan çıkıyor. Ayrıntılar için Bscscan'e bakın",
          },
          TokentellerGamePredictFee: {
            title: 'Tokenteller - Ücret',
            text: "Kripto, Oyun Cüzdanınızdan çıkıyor. Ayrıntılar için Bscscan'e bakın",
          },
          TokentellerGamePredictRefund: {
            title: 'Tokenteller - Beraberlik',
            text: "Kripto, Oyun Cüzdanınıza aktarılıyor. Ayrıntılar için Bscscan'e bakın",
          },
        },
      },
    },
    stakingBanner: {
      title: 'Ödülleri artırın, bonus kazanın!',
      text: 'ZLVP ile artırma artık Ödüller sekmesinde!',
      button: 'Artırmayı Etkinleştir',
    },
  },
  trade: {
    poweredBy: 'Altyapı:',
    from: 'Gönderilen',
    to: 'Alınan',
    estimate: ' (Tahmini)',
    enterAmount: 'Tutarı girin',
    available: 'Maks',
    selectToken: 'Belirteç Seçin',
    deposit: 'Depozito',
    trade: 'Takas',
    rate: 'Döviz Kuru',
    confirmTrade: 'Takas Onayı',
    cancel: 'İptal',
    settings: 'Ayarlar',
    settingTitle: 'Kayma Toleransı',
    slippageMainText: 'Fiyat aşağıdaki yüzdeden daha fazla aleyhinize değişirse işleminiz geri alınır',
    save: 'Kaydet',
    percentFour: 'Yüzde gir',
    inputWarning:
      'Kayma Toleransı yüzde {{minAmount}} ile {{maxAmount}} arasında olmalıdır. Lütfen başka bir yüzde girin',
    checkout: {
      estimate: 'Sen ödüyorsun',
      to: 'Alıyorsunuz',
    },
    processingTrade: 'Takas işleniyor..',
    calculatingTrade: 'Hesaplanıyor..',
    button: 'Takas Et',
    errors: {
      isRequired: 'Bu alan zorunludur.',
      maxAmountError: 'Bakiyenizde yeterli jeton yok. Lütfen başka bir tutar girin veya para yatırın',
      minLimit: 'Swap tutarı en az {{limit}} {{coin}} olmalıdır',
      bnbNotEnough: 'Bakiyenizdeki BNB gaz ücretini karşılamıyor. Lütfen başka bir tutar girin veya BNB yatırın',
      transaction: 'İşlem başarısız oldu',
      DS_MATH_SUB_UNDERFLOW: 'Jeton miktarı çok yüksek, başka bir tutar girmeyi deneyin',
    },
    tradeSuccess: {
      title: 'Takas Tamamlandı',
      text: 'Tebrikler! Jetonlarınızı başarıyla takas ettiniz. Yeni jetonlarınız bakiyenizde. Ayrıntılar için işlem geçmişine bakın',
      backToWallet: 'Cüzdana Dön',
      from: 'Gönderilen',
      to: 'Alınan',
      estimate: '(Tahmini)',
      blockchainFee: 'Blockchain Ücreti',
      totalSummary: 'Genel Toplam',
      back: 'Takasa Devam Et',
    },
  },
  tradingView: {
    title: 'Grafik',
    back: 'Takasa Dön',
  },
  walletSettings: {
    title: 'Cüzdan Ayarları',
    header: 'Güvenlik Ayarları',
    description: 'Tohum ifadenizi ve özel anahtarınızı buradan görebilir, parolanızı yönetebilirsiniz',
    backup: {
      title: 'Tohum İfadesi',
      description: 'Tohum ifadenizi asla kimseye göstermeyin! Tüm paranızın kontrolü ondadır',
      modal: {
        title: 'Cüzdan Kurtarma İfadesi / Anahtarı',
        text: 'Gizli verilerinizi kimsenin göremediğinden emin olun. Onları birine gösterirseniz paranızı kaybedebilirsiniz',
        yes: 'Gör',
        no: 'Geri',
        alert:
          'Zolvane ekibi sizden asla tohum ifadenizi veya özel anahtarınızı istemez. İsteyen kişi %100 dolandırıcıdır, dikkatli olun!',
        checkbox:
          'Tohum ifademi / özel anahtarımı biriyle paylaşırsam jetonlarımın ve evcil hayvanlarımın çalınacağını anladığımı kabul ediyorum',
      },
    },
    passcode: {
      title: 'Parola ve Biyometri',
      description: 'Parola belirleyin veya değiştirin, biyometrik tanımlamayı açın veya kapatın',
    },
  },
  passcode: {
    passcode: 'Parola',
    modal: {
      title: 'Parolayı Etkinleştir',
      subTitle: 'Dört haneli kod güvenliğinizi artırır ve önemli işlemleri onaylarken kullanılır',
    },
    welcome: {
      title: 'Parolayı Etkinleştir',
      subTitle: 'Uygulamaya girerken ve önemli işlemleri onaylarken kullanacağınız şifreyi girin',
    },
    new: {
      title: 'Parolayı Etkinleştir',
      subTitle: 'Uygulamaya girerken ve önemli işlemleri onaylarken kullanacağınız şifreyi girin',
    },
    confirm: {
      title: 'Parolayı Onayla',
      subTitle: 'Uygulamaya girerken ve önemli işlemleri onaylarken kullanacağınız şifreyi girin',
      error: 'Yanlış kod. Önceki adımda yazdığınız kodun aynısını girin',
    },
    check: {
      title: 'Şifreyi Gir',
      subTitle: 'Onaylamak için mevcut şifrenizi girin',
      error: 'Yanlış kod. Tekrar deneyin veya biyometrik tanımlamayı kullanın',
    },
    success: {
      title: 'Hesabınız Koruma Altında!',
      subTitle:
        "Zolvane hesabınız ve cüzdanınız artık kötü niyetli girişimlere karşı korunuyor. Parolayı istediğiniz zaman Ayarlar'dan değiştirebilirsiniz",
    },
    change: {
      title: 'Parolayı Değiştir',
      subTitle: 'Önemli işlemleri onaylarken kullanacağınız yeni şifreyi girin',
    },
    faceId: {
      title: 'Biyometrik Tanımlamayı Etkinleştir',
      subTitle: 'Önemli işlemleri daha kolay ve hızlı onaylayın. Bilgileriniz Zolvane tarafından toplanmaz',
    },
    settings: {
      turnOff: 'Parolayı Kapat',
      biometric: {
        title: 'Biyometrik Tanımlama',
        subTitle: "Uygulamadaki önemli işlemleri onaylamak için Face ID'yi veya parmak izinizi kullanın",
      },
    },
    modalRemove: {
      title: 'Parola Kapatılsın mı?',
      subTitle:
        'Tüm verileriniz parolayla güvende tutulur. Parolayı istediğiniz zaman ayarlardan yeniden belirleyebilirsiniz',
    },
    toasts: {
      turnOff: 'Başarılı! Parola kapatıldı!',
      biometricOff: 'Başarılı! Biyometri kapatıldı!',
      biometricOn: 'Başarılı! Biyometri açıldı!',
      change: 'Başarılı! Parola değiştirildi!',
      biometricError: 'Hata! Tekrar Deneyin!',
    },
  },
  walletSettingsBackup: {
    mnemonic: {
      title: 'Tohum İfadeniz',
      text: 'Lütfen bu 12 kelimeyi bir kâğıda yazın. Yazarken sıralarına dikkat edin ve kâğıdı güvenli bir yerde saklayın.',
      reveal: 'İfadeyi Görmek İçin Basılı Tutun',
    },
    privateKey: {
      title: 'Özel Anahtarınız',
      text: 'Özel anahtar, bir cüzdana bağlı tüm paranın kontrolünü kullanıcıya veren, rastgele üretilmiş bir sayıdır. Onu gizli tutun',
      reveal: 'Özel Anahtarı Görmek İçin Basılı Tutun',
    },
    privateKeyModal: {
      title: 'Özel Anahtar',
      text: 'Özel Anahtarınızı not edin ve güvenli bir yerde saklayın',
    },
    buttons: {
      hidden: 'Görmek İçin Basılı Tutun',
      visible: 'Gizle',
    },
    viewPrivateKey: 'Özel Anahtarınızı Görün',
    emptyTitle: 'Hata',
    emptyText: 'Cüzdan yüklenemiyor',
  },
  withdrawScreen: {
    title: 'Geri Çekilme:',
    labelAddress: 'Adres',
    labelAmount: 'Tutar',
    placeholderAddress: 'Adresi girin',
    placeholderAmount: 'Tutarı girin',
    labelAvailable: 'Mevcut',
    allButtonLabel: 'Maks',
    confirmButtonLabel: 'İşlemi Onayla',
    depositButtonLabel: 'Depozito',
    depositBEP: '{{coin}} Mevduatı (BEP-20)',
    blockchainFee: 'Blockchain ücreti',
    totalSummary: 'Genel Toplam',
    errors: {
      address: 'Adres boş bırakılamaz',
      amountRequired: 'Tutar boş bırakılamaz',
      invalidAddress: 'Geçersiz cüzdan adresi',
      contractAddress: 'Bu adrese gönderdiklerinizi kimse geri alamaz',
      sameWallet: 'Kendi cüzdanınıza çekim yapamazsınız',
      digits: 'Yalnızca rakam girin',
      maxAmountError: 'Bakiyenizde yeterli jeton yok. Lütfen başka bir tutar girin veya para yatırın',
      minLimit: 'Çekim tutarı en az {{limit}} {{coin}} olmalıdır',
      bnbNotEnough: 'Bakiyenizdeki BNB gaz ücretini karşılamıyor. Lütfen başka bir tutar girin veya BNB yatırın',
    },
    withdrawWarningText: 'Jetonlarınızı doğru adrese ve doğru ağa (BEP-20) çektiğinizden emin olun',
    withdrawWarningTextNFT:
      "NFT'nizi başka bir ağa veya borsa cüzdanına gönderirseniz onu kalıcı olarak kaybedebilirsiniz",
    transaction: 'Para Çekme',
    withdrawSuccess: {
      title: 'Para Çekme İşlemi Sürüyor',
      text: 'Cüzdanınızdan yeni bir para çekme işlemi başlattınız. İşlem genellikle 5 dakika ile 1 saat arasında sürer',
      backToWallet: 'Cüzdana Dön',
      viewTransactionHistory: 'İşlem Geçmişini Gör',
    },
  },
  ModalConfirmTransaction: {
    title: 'İşlemi Onaylayın',
    confirm: 'Onaylayın',
    cancel: 'İptal',
  },
  ModalCoinSelect: {
    select: 'Belirteç Seçin',
  },
  ModalCropImage: {
    title: 'Görüntüyü Kırp',
    crop: 'Kırp ve Devam Et',
  },
  qrCodeScanner: {
    openSettings: 'Ayarlar',
    noAccessToCamera: 'Kameraya erişim yok',
    title: 'QR kodunu çerçevenin içine getirin',
    wallet: {
      titleScanned: 'Adres tarandı',
      text: 'Jeton adresinin QR kodunu tarayın. Tüm ayrıntıların göründüğünden emin olun',
    },
    referral: {
      titleScanned: 'Yönlendirme kodu tarandı',
      text: 'Yönlendirme kodunun QR kodunu tarayın. Tüm ayrıntıların göründüğünden emin olun',
    },
    verify: {
      titleScanned: 'Doğrulama kodu tarandı',
      text: 'Doğrulama kodunun QR kodunu tarayın. Tüm ayrıntıların göründüğünden emin olun',
    },
  },
  nftSelectGeneration: {
    continue: 'Devam et',
    search: 'Ara',
    pageTitle: 'NFT Evcil Hayvanınızı Yaratın',
    pageInfo: "NFT'nizin nasıl yaratılacağını seçebilirsiniz",
    nftFromPhoto: 'Fotoğraftan NFT',
    nftFromPhotoText:
      'Kendi evcil hayvanınızın fotoğrafından güzel bir NFT yaratın. Yeni yoldaşınız için göz alıcı arka planlarımızdan birini seçin',
    nftFromImagination: 'Hayal Gücünüzden NFT',
    nftFromImaginationText:
      'AI / ML algoritmalarımız sanal evcil hayvanınızı tam hayal ettiğiniz gibi çizebilir. Evcil hayvanınızın özelliklerini anlatın ve sonucun tadını çıkarın',
    provideMoreInformation: 'Hayalinizdeki Evcil Hayvanı Anlatın',
    selectAccessories: 'Aksesuar Seçin',
    maximumAccessories: 'En fazla {{num}} aksesuar seçebilirsiniz',
    selectGeneratedNFT: 'Evcil Hayvanınızı Seçin',
    selectGeneratedNFTInfo: 'İsteğinize göre birkaç benzersiz evcil hayvan yarattık. En çok beğendiğinizi seçin',
    continueNextStep: 'Sonraki Adıma Geç',
    generateNewNFT: 'Tekrar Dene',
    generateNFTButton: 'NFT Oluşturun',
    loadingModalText: 'Yükleniyor...',
    randomize: 'Rastgele',
    clear: 'Temizle',
    select: 'Seç',
    noResult: 'Sonuç Yok',
    noResultText: '"{{query}}" için sonuç bulunamadı. Başka anahtar kelimelerle arayın',
    form: {
      animal: {
        label: 'Hayvan',
        placeHolder: 'Hayvan seçin',
        modalTitle: 'Hayvan Seçin',
      },
      'drawing-type': {
        label: 'Çizim Türü',
        placeHolder: 'Çizim türü seçin',
        modalTitle: 'Çizim Türü Seçin',
      },
      cat: {
        label: 'Kedi Cinsi',
        placeHolder: 'Kedi cinsi seçin',
        modalTitle: 'Kedi Cinsi Seçin',
      },
      dog: {
        label: 'Köpek Cinsi',
        placeHolder: 'Köpek cinsi seçin',
        modalTitle: 'Köpek Cinsi Seçin',
      },
      'maturity-size': {
        label: 'Olgunluk / Boyut',
        placeHolder: 'Olgunluk veya boyut seçin',
        modalTitle: 'Olgunluk veya Boyut Seçin',
      },
      color: {
        label: 'Renk',
        placeHolder: 'Renk seçin',
        modalTitle: 'Renk Seçin',
      },
      emotion: {
        label: 'Duygu',
        placeHolder: 'Duygu seçin',
        modalTitle: 'Duygu Seçin',
      },
      accessories: {
        label: 'Aksesuarlar',
        placeHolder: 'Aksesuar seçin',
        modalTitle: 'Aksesuar Seçin',
      },
      context: {
        label: 'Ortam',
        placeHolder: 'Ortam seçin',
        modalTitle: 'Ortam Seçin',
      },
      style: {
        label: 'Stil',
        placeHolder: 'Stil seçin',
        modalTitle: 'Stil Seçin',
      },
    },
    errors: {
      maintenance: {
        title: 'Yapay zeka modellerimiz aşırı yoğun',
        text: 'Maalesef yapay zeka modellerimiz şu anda isteğinizi karşılayamadı. Lütfen tekrar deneyin',
      },
    },
    provideMoreInformationInfo:
      'Aşağıdaki alanları doldurun, yapay zekamız sizin için aralarından seçim yapabileceğiniz birkaç evcil hayvan çizsin',
  },
  bottomNavigation: {
    play: 'Oyna',
    charity: 'Hayırseverlik',
    statistics: 'İstatistik',
    collection: 'Koleksiyon',
    marketplace: 'Mağaza',
  },
  playScreen: {
    timeToComplete: 'Oyun Turunun Bitimine Kalan',
    startPlaying: 'Oynamaya Başla',
    howToPlay: 'Nasıl Oynanır?',
    nftToPlay: 'Oynanacak NFT',
    edit: 'Düzenle',
    nftToPlayInfo: 'Oyuna katılıp ödül kazanacak evcil hayvanlarınızı seçin',
    noNFTyet: 'Burada Kimse Yaşamıyor',
    noNFTyetInfo: 'Maalesef henüz bir hayvan yoldaşınız yok. İlk evcil hayvanınızı edinin ve oynamaya başlayın',
    exploreShop: 'Mağazayı Keşfet',
    mintNew: 'İlk Evcil Hayvanınızı Edinin',
    dailyTasks: 'Günlük Görevler',
    dailyTasksInfo: 'Günlük görevlerinizi tamamlayarak Enerji kazanın, sonra onu jetona çevirin',
    timeLeftToComplete: 'Oyun Turunun Bitimine Kalan',
    selectNFT: 'Evcil Hayvan Ekle',
    playCards: {
      SHARE_title: 'Evcil Hayvanınızı Paylaşın ',
      SHARE_info: 'Evcil hayvanlarınız her gün ilgi ister.\nOnları sosyal medyada paylaşın',
      SHARE_button: 'Sosyal Görevi Aç',
      addSocialAccount: 'Sosyal Hesap Ekle',
      socialAlert:
        'Sosyal görevin doğrulanması 12 saate kadar sürebilir; görevi geç tamamlarsanız Enerji bir sonraki oyun yinelemesinde verilebilir',
      MOVE_title: 'Evcil Hayvanlarınızı Gezdirin',
      MOVE_info: 'Evcil hayvanlarınızın her gün yürümesi gerekir.\nOnlarla yürüyüşe çıkın',
      MOVE_button: 'Yürüme Görevini Aç',
      PLAY_title: 'Evcil Hayvanlarınızla Oynayın',
      PLAY_info: 'Evcil hayvanlarınızla, reflekslerinizi sınayan bir arcade mini oyunu oynayın',
      PLAY_button: 'Oyun Görevini Aç',
      VERIFY_title: 'Diğer Evcil Hayvanları Bulun',
      VERIFY_info: 'Diğer kullanıcıların evcil hayvanlarını sosyal medyada bulun',
      VERIFY_button1: 'Bulma Görevine Devam Et',
      VERIFY_button2: 'Evcil Hayvan Bul',
      completedEnergy: '{{energyRewarded}} / {{maxEnergyReward}} Enerji Toplandı',
      unsent: 'Sonucunuz yolda. Bağlantı kurulur kurulmaz gönderilecek',
      SHARE_failed_title: 'Gönderiniz Doğrulanmadı',
      SHARE_failed_text:
        'Diğer kullanıcılar gönderinizi doğrularken Evcil Hayvan Kimliğinizi bulamadı veya göremedi. Gönderiye biz de baktık ama doğrulayamadık. Maalesef bugün bu görevden Enerji alamayacaksınız. Lütfen bir dahaki sefere daha dikkatli olun',
      SHARE_failed_button: 'Oyuna Dön',
      knowledgeBase: 'Bilgi Bankasını Gör',
      SHARE_failed_reasons: {
        notEnoughFollowers:
          'Hesabınız yeterince aktif görünmüyor. Lütfen başka bir hesap seçin veya bu hesabı geliştirmeye çalışın',
        petIdNotFound:
          'Diğer kullanıcılar hesabınızda Evcil Hayvan Kimliğini bulamadıklarını söyledi. Lütfen bir dahaki sefere paylaşmayı unutmayın',
        petIdIncorrectPosition:
          'Evcil Hayvan Kimliğiniz, diğer kullanıcıların okuyamayacağı şekilde yerleştirilmiş. Bir dahaki sefere daha dikkatli olmaya çalışın',
        userNotFound: 'Ne kullanıcılar ne de yöneticiler hesabınızı bulabildi. Hesabınıza bir şey mi oldu?',
      },
      SHARE_success_title: 'Paylaşma Görevi Tamamlandı',
      SHARE_success_text: 'Tebrikler! Paylaştığınız fotoğraf doğrulamadan geçti. Yarın yine bekleriz',
      SHARE_success_button: 'Ayrıntıları Gör',
    },
    modalAllDead: {
      title: 'Evcil Hayvanlarınız Öldü',
      text: 'En az bir evcil hayvanınız sağlığına kavuşana kadar görevleri yapamazsınız. Evcil hayvanlarınızı canlandırıp geri gelin',
      button: 'Evcil Hayvanları Restore Et',
    },
    modalSomeDead: {
      title: 'Bazı Evcil Hayvanlarınız Öldü',
      text: 'Bazı evcil hayvanlarınız öldü ve ödül kazanmayacak. Devam etmek istediğinizden emin misiniz?',
      button: 'Evcil Hayvanları Restore Et',
      button2: 'Oynamaya Devam Et',
    },
    nftToPlayHint:
      'Evcil hayvanlarınızın sırası önemlidir. İlk sıradaki, Evcil Hayvan Kimliğinizde görünür ve en çok deneyimi kazanır',
  },
  collectionsScreen: {
    title: 'Koleksiyonum',
    text: 'Burası harika evcil hayvanlarınızın yuvası',
    mintNewNft: 'İlk Evcil Hayvanınızı Edinin',
    mintPet: 'Evcil Hayvan Yarat',
    noCollectionsYet: 'Burada Kimse Yaşamıyor',
    noCollectionsYetInfo: 'Maalesef henüz bir hayvan yoldaşınız yok. Evcil hayvansız yaşanır mı?',
    levelUp: 'Seviye Atla',
    rankUp: 'Rütbe Atla',
    restore: 'Geri Yükle',
    feed: 'Besle',
    healAllButtonTooltip:
      "Toplu iyileştirmeyi yalnızca sağlığı %100'ün altında olan en az 2 evcil hayvanınız varsa kullanabilirsiniz",
  },
  detailedPet: {
    headerSubtitle:
      'Bu sizin NFT evcil hayvanınız. Onunla günlük görevleri tamamlayıp jeton ödülleri kazanabilirsiniz. Ona iyi bakın',
    levelXP: {
      title: 'Seviye ve XP',
      textUpgrade:
        "{{level}}. seviyedeki tüm deneyimi topladınız. Daha fazla jeton kazanmak için NFT'nizi yeni seviyeye yükseltin",
      upgrade: '{{level}}. Seviyeye Yükselt',
      text: 'Evcil hayvanlar günlük görevlerde XP toplar ve her yeni seviye onlara daha çok ödül getirir',
    },
    animalType: {
      title: 'Hayvan Türü',
      text: 'Algoritmalarımız fotoğraflardaki hayvanları yüksek olasılıkla tanıyabiliyor',
    },
    rank: {
      title: 'Sıralama: {{rank}}',
      text: 'Rütbe, evcil hayvanın temel özelliklerinden biridir. Yüksek rütbeler daha çok ödül kazanır ve ödüllerinin kilidi daha hızlı açılır',
      upgrade: '"{{rank}}" Sıralamasına Yükselt',
      textUpgrade:
        '"{{rank}}" rütbesindeki tüm seviyelere ulaştınız. Daha fazla jeton kazanmak için yeni rütbeye yükseltin',
    },
    age: {
      button: "NFT'yi Geri Yükle",
      Baby: 'Bebek = {{current}} / {{max}} Gün',
      Young: 'Genç = {{current}} / {{max}} Gün',
      Adult: 'Yetişkin = {{current}} / {{max}} Gün',
      Old: 'Eski = {{current}} / {{max}} Gün',
      description:
        "Evcil hayvanınızın yaşı, yaratıldığı andan itibaren sayılır. NFT'niz yaşlanınca ölür ve onu Restore etmeniz gerekir",
      descriptionDead:
        'Evcil hayvanınız uzun ve mutlu bir hayat yaşadı ve aramızdan ayrıldı. Üzülmeyin, onu canlandırıp yeniden oynayabilirsiniz!',
      dailyUnlock: 'Günlük Kilit Açma = ',
      daysMore: 'gün daha',
      modalWhatIsAge: {
        title: 'Yaş Nedir?',
        feature: {
          title: 'Geri Yükleme İndirimi = {{discount}}%',
          text: 'NFT doğal nedenlerle öldükten sonra onu {{discount}}% indirimle geri yükleyebilirsiniz (rütbesi korunur)',
          alert:
            "Rütbe yükseltme, evcil hayvanınızın yaşını 0'a döndürür ve yükseltilen sanal evcil hayvan yeni rütbenin yaş sınırına göre yaşar. NFT'yi geri yükledikten sonra 1. seviyeden başlarsınız",
        },
        text: 'Evcil hayvanınız yaratıldığı andan itibaren her gün biraz daha yaşlanır. En yüksek yaşına geldiğinde ölür ve onu geri yüklemeniz gerekir. Ne kadar yaşayabileceği rütbesine bağlıdır',
      },
      modalNFTisAgeDead: {
        button: 'Geri Yükle',
        title: 'Evcil Hayvan Yaşlandı ve Öldü',
        text: '"{{name}}" adlı NFT evcil hayvan uzun ve mutlu bir hayat yaşadı ve aramızdan ayrıldı. Üzülmeyin, onu canlandırıp yeniden oynayabilirsiniz!',
        feature: {
          title: 'Geri Yükleme İndirimi = {{discount}}%',
          text: 'NFT doğal nedenlerle öldükten sonra onu {{discount}}% indirimle geri yükleyebilirsiniz (rütbesi korunur)',
          alert:
            "Rütbe yükseltme, evcil hayvanınızın yaşını 0'a döndürür ve yükseltilen sanal evcil hayvan yeni rütbenin yaş sınırına göre yaşar. NFT'yi geri yükledikten sonra 1. seviyeden başlarsınız",
        },
      },
      checkoutAgeRevive: {
        title: 'Evcil Hayvanı Geri Yükle',
        text: 'Evcil hayvanınız yaşlandı ve öldü. Günlük görevlere katılamıyor. Oynamak ve daha fazla jeton kazanmak için onu geri yükleyin',
        restoreTo: 'Geri Yüklenecek Rütbe',
        transaction: '"{{name}}" NFT Geri Yükleme',
        errors: {
          wrongState: 'Bir sorun var, evcil hayvanı canlandıramıyorum.',
        },
      },
      successAgeRevive: {
        title: 'Evcil Hayvan Geri Yüklendi!',
        text: 'Evcil hayvanınız başarıyla geri yüklendi. Günlük görevleri tamamlayın ve mutlu evcil hayvanınızla daha da fazla jeton kazanın',
        backToPet: 'Evcil Hayvanı Gör',
      },
    },
    earnings: {
      title: 'Kazançlar',
      text: "NFT'nin kazancı, evcil hayvanın rütbesine ve seviyesine bağlıdır",
      rank: 'Sıralama Kazancı = ',
      level: 'Seviye Bonusu = ',
    },
    matching: {
      title: 'Eşleşmeler',
      text: "Günlük görevlerde diğer kullanıcılar NFT'nizi değerlendirebilir ve birbirleriyle eşleşebilir",
      like: '{{like}} Beğeni',
      dislike: '{{dislike}} Beğenmeme',
    },
    health: {
      title: 'Sağlık',
      text: "Evcil hayvanınızı aç bırakmayın, yoksa sağlığı düşebilir. Sağlığı 0'a inerse evcil hayvanınız ölür",
      titleDead: 'NFT Öldü',
      textDead:
        'Hayvanınızı uzun süredir beslemediniz ve artık hayatta değil. Deneyim ve ödül toplayamaz, evcil hayvanınızla oynayamazsınız. Ama endişelenmeyin, onu canlandırıp oynamaya devam edebilirsiniz. Acele edin!',
      buttonFeed: 'Evcil Hayvan Besleme',
      buttonRestore: "NFT'yi Geri Yükle",
      modalWhatIsHealth: {
        title: 'Sağlık Nedir?',
        text: 'Beslemezseniz evcil hayvanınızın sağlığı her gün azalır. Daha çok kazanmak için sağlığını her zaman en yüksekte tutun.',
        card: {
          title: 'Evcil Hayvan Sağlığı = Günlük Ödül',
          text: "Ödüller HP ile orantılıdır; örneğin 80 HP ile ödüllerin %80'ini kazanırsınız. Evcil hayvanınıza iyi bakın!",
        },
      },
      modalNFTisDead: {
        title: 'NFT Öldü',
        text: 'Hayvanınız "{{petName}}" uzun süredir beslenmedi ve artık hayatta değil. Deneyim ve ödül toplayamaz, evcil hayvanınızla oynayamazsınız. Ama endişelenmeyin, onu canlandırıp oynamaya devam edebilirsiniz. Acele edin!',
        button: "NFT'yi Geri Yükle",
      },
      checkoutRevive: {
        title: "NFT'yi Geri Yükle",
        text: "NFT'niz günlük görevlere katılamıyor. Oynamak ve daha fazla jeton kazanmak için onu geri yükleyin",
        restoreTo: 'Geri Yüklenecek',
        transaction: '"{{name}}" NFT Geri Yükleme',
        max: '100 Sağlık',
        errors: {
          wrongState: 'Bir sorun var, evcil hayvanı canlandıramıyorum.',
        },
      },
      successRevive: {
        title: 'NFT Restore Edildi!',
        text: 'NFT başarıyla geri yüklendi. Günlük görevleri tamamlayın ve daha da fazla jeton kazanın',
        backToPet: 'Evcil Hayvanı Gör',
      },
      checkoutHealUp: {
        title: 'NFT Beslemesi',
        text: 'Hayvanınızın sağlığı günlük beslenmeye bağlıdır. Sağlığı tam olan hayvan daha çok jeton kazanır',
        restoreTo: 'Restore Edilecek',
        transaction: '"{{name}}" NFT Beslemesi',
        max: '{{amount}} Sağlık',
        errors: {
          wrongState: 'Bir sorun var, evcil hayvanı iyileştiremiyorum.',
        },
      },
      infoMultipleHealUp: {
        title: 'Birden Fazla Evcil Hayvanı Besle',
        text: 'Tüm evcil hayvanlarınızı tek düğmeyle besleyin! Evcil hayvanlar tek tek iyileştirilir. Tüm işlemler blok zincirinde yapılır, böylece onları takip edebilirsiniz',
        primaryButton: 'Evcil Hayvanları Besle',
        secondaryButton: 'Bunu bir daha gösterme',
      },
      checkoutMultipleHealUp: {
        title: 'Birden Fazla Evcil Hayvanı Besle',
        text: "Tüm evcil hayvanlarınızı iyileştirin. Sağlığı daha yüksek olan NFT'ler daha çok ödül kazanır",
        transaction: "{{count}} NFT'yi İyileştir",
      },
      proceedingMultipleHealUp: {
        title: 'Evcil Hayvanlar İyileştiriliyor',
        text: 'Lütfen tüm işlemler tamamlanana kadar biraz bekleyin. İşlemler başarısız olabileceği için ekrandan çıkmayın! Tamamlandığında çıkabilirsiniz',
        error: 'Bazı NFT işlemleri blok zinciri sorunları nedeniyle başarısız oldu. Tekrar deneyin',
      },
      multipleSuccessHealUp: {
        title: "NFT'ler İyileştirildi!",
        text: 'Evcil hayvanlarınız iyileştirildi. Her işlemin ayrıntıları için aşağıdaki düğmeye dokunun',
        backToCollection: 'Koleksiyona Dön',
        item: '{{length}} evcil hayvanı besleme',
      },
      successHealUp: {
        title: "NFT'nin Sağlığı Yenilendi!",
        text: 'NFT başarıyla beslendi ve sağlığına kavuştu. Günlük görevleri tamamlayın ve daha da fazla jeton kazanın',
        backToPet: 'Evcil Hayvanı Gör',
      },
      healUpAmountChoose: {
        title: 'Sağlığını Yenilemek İçin Besleyin',
        text: 'Yenilemek istediğiniz sağlık puanını seçin',
        button: 'Ödeme',
        loading: 'Özet hesaplanıyor...',
        label: 'Uygun sayıyı seçin',
        errors: {
          MAX: 'En fazla {{amount}} sağlık yenilenebilir',
          MIN: 'En az {{amount}} sağlık yenilenebilir',
        },
      },
      healthPetCollectionList: {
        health: '{{health}} Sağlık',
      },
      healAllLeave: {
        title: 'Çıkmak İstediğinizden Emin misiniz?',
        text: 'Evcil hayvanlarınız iyileştiriliyor. Şimdi çıkarsanız hatalar, çift harcama veya bakiyenizden yanlış kesinti olabilir. Dikkatli olun',
        leave: 'Yine de Çık',
        keep: 'İyileşmeyi Bitir',
      },
    },
    blockchainInfo: {
      tokenId: 'Belirteç Kimliği',
      title: "NFT'ye Genel Bakış",
      description: 'NFT evcil hayvanınız blok zincirinde saklanır. Onu istediğiniz zaman cüzdandan çekebilirsiniz',
      descriptionFree:
        "Evcil hayvanınız Ücretsiz rütbede ve gerçek bir NFT değil. Seviyesini yükselttiğinizde onu NFT'ye dönüştürebilirsiniz",
      warningText: 'NFT çekildikten sonra Cooldown moduna girer ve 24 saat boyunca oynayamaz',
      cooldown: 'Bekleme süresi:',
      withdraw: 'Geri Çekilme',
    },
  },
  mysteryBoxes: {
    title: 'Gizemli Kutular',
    emptyTitle: 'Henüz Gizemli Kutu Yok',
    emptyText: 'Hiç Gizemli Kutunuz yok',
    emptyButton: 'Kutu Satın Al',
    prepareToOpen: "Kutuyu açıyorum, ChainLink Oracle'dan rastgele sonucu bekliyorum...",
    banner: {
      isComing: {
        title: 'Gizemli Kutu Satışı Yaklaşıyor',
        text: ' kaldı',
      },
      isStart: {
        title: 'Gizemli Kutu Satın Alın',
        text: 'Şansınızı deneyin ve en yüksek sıralamaları kazanın',
      },
      isNotAvailable: {
        title: 'Gizemli Kutu Satışı Sona Erdi',
        text: 'Mystery Box satışları nadiren yapılır ve yeni bir duyuruya kadar kapalıdır',
      },
    },
    header: {
      title: 'Gizemli Kutular',
      text: 'Satın aldığınız kutular burada saklanır. Onları istediğiniz zaman açıp NFT basabilirsiniz',
    },
    mysteryBoxCard: {
      open: 'Kutuyu Aç',
      mint: 'NFT Mint Et',
    },
    error: {
      title: 'Hata',
      text: 'Bir sorun oluştu. Yeniden yüklemeyi deneyin',
    },
    openRank: {
      button: 'Ayrıntıları Gör',
    },
    openBoxModal: {
      title: 'Kutuyu Açmak İstiyor musunuz?',
      text: 'Kutuyu açtığınızda rastgele bir rütbe kazanır ve ücretsiz NFT basabilirsiniz',
      button1: 'Evet, Aç',
      button2: 'Hayır, İptal',
    },
    purchaseWelcome: {
      stepOne: {
        title: 'Gizemli Kutularla Şansınızı Deneyin',
        text: 'Gizemli Kutuyu açıp rastgele bir rütbe kazanın, ardından darphanede bu rütbeden ücretsiz bir NFT basın',
      },
      stepTwo: {
        title: 'En Yüksek Sıralamayı Kazanma Şansı',
        text: 'Gizemli Kutuya sabit bir fiyat ödersiniz ve şansınız yaver giderse içinden en iyi sıralamalardan biri çıkar',
      },
      stepThree: {
        title: 'Gerçek Rastgelelik',
        text: "Mystery Box'tan çıkacak sıralamayı, ChainLink Oracle'ın blok zincirine kaydettiği rastgele bir sayı belirler",
      },
      button: 'Kutu Sayısını Seç',
    },
    purchaseScreen: {
      title: 'Sayıyı Seçin',
      text: 'Tek seferde birden fazla kutu satın alabilirsiniz',
      label: 'Sayıyı girin veya seçin',
      labelNoInput: 'Gizemli Kutu sayısını seçin',
      errors: {
        max: 'En fazla 10 kutu alabilirsiniz',
        min: 'En az 1 kutu almalısınız',
        noSymbols: 'Yalnızca rakam girin',
      },
      button: 'Ödeme',
      loading: 'Özet hesaplanıyor...',
    },
    purchaseCheckout: {
      title: 'Gizemli Kutu Satın Alın',
      text: 'Gizemli Kutular, en iyi NFT sıralamasını sabit fiyata kazanma şansı verir. Şansınızı deneyin!',
      transactionDetails: {
        label: 'Kutu',
        text: '{{amount}} Gizemli Kutu',
        transaction: '{{amount}} Gizemli Kutu Satın Alma',
      },
    },
    purchaseSuccess: {
      title: 'Gizemli Kutular Satın Alındı!',
      text: 'Gizemli Kutular başarıyla satın alındı. Onları Gizemli Kutular sekmesinden açabilirsiniz',
      button: 'Tümünü Gör',
    },
    comingSoon: {
      title: 'Gizemli Kutular Çok Yakında',
      text: 'Gizemli Kutu satışı yaklaşıyor. Takipte kalın ve şansınızı deneyin!',
      timer: 'Kalan Süre',
    },
    saleClosed: {
      title: 'Gizemli Kutular Satışta Değil',
      text: 'Mystery Box satışı şu anda kapalı. Resmi duyuruları takip edin',
    },
    errors: {
      forbidden: {
        title: 'Satış Sona Erdi',
        text: 'Satış sona erdi, satın alınabilecek Gizemli Kutu kalmadı. Şansınızı bir dahaki sefere deneyin',
      },
    },
    modalMysteryBoxSaleInfo: {
      title: 'Gizemli Kutularla Şansınızı Deneyin',
      text: "NFT'nin değerinin Gizemli Kutu fiyatından düşük olmayacağı garanti edilir. Gizemli Kutuların satış fiyatı",
      timerTitle: 'Satışa Kalan Süre',
      timerText: 'Bu, sınırlı bir koleksiyonun sınırlı süreli satışıdır. Yalnızca ',
      timerAdditionalText: '{{amount}} NFT satışta',
      chanceTitle: 'Kazanma Şansı',
      chanceText: 'Belirli bir olasılıkla NFT kazanın. İşte olasılıklar:',
      button: 'Gizemli Kutulara Git',
    },
  },
  errorBoundary: {
    navigation: 'Hata',
    title: 'İstemci Hatası',
    text: 'Maalesef bizim tarafımızda bir sorun oluştu. Bu hatayı görmeye devam ederseniz lütfen destek ekibimizle iletişime geçin',
    button: 'Ana Sayfaya Git',
    reloadApp: 'Uygulamayı Yenile',
  },
  pullToRefresh: {
    reloadBalance: {
      text: 'Bakiye yenileniyor...',
      modalText: 'Yenileniyor...',
    },
    reloadPets: {
      text: 'Evcil hayvanlar yenileniyor...',
      modalText: 'Yenileniyor...',
    },
    reloadMysteryBox: {
      text: 'Gizemli kutular yenileniyor...',
      modalText: 'Yenileniyor...',
    },
    reloadTasks: {
      text: 'Görevler yenileniyor...',
      modalText: 'Yenileniyor...',
    },
    reloadVerifyUsers: {
      text: 'Evcil hayvanlar aranıyor...',
      modalText: 'Yenileniyor...',
    },
    reloadRewards: 'Ödüller yenileniyor...',
    reloadStatistics: 'İstatistikler yenileniyor...',
    reloadReferrals: 'Yönlendirmeler yenileniyor...',
    loading: 'Yenileniyor...',
    pulling: 'Yenilemek İçin Çekin',
    releasing: 'Bırakın',
  },
  petLevelUp: {
    readyToUpModal: {
      titleStart: "NFT'niz",
      titleLevelUp: ' {{level}}. Seviyeye ',
      titleEnd: 'Hazır',
      subTitleStart: "Tebrikler! Tüm deneyimi topladınız ve NFT'niz ",
      subTitleEnd: ' seviye atlamaya hazır',
      button: 'Yükseltme',
      featureRankEarnings: {
        title: 'Sıralama Kazancı ≈ {{zlvp}} ≈ ({{usd}}$)',
        text: 'Yalnızca rütbeden gelen temel değerdir',
      },
      featureLevelEarnings: {
        title: 'Seviye Kazancı',
        text: 'Sıralama kazancına ek olarak gelen değerdir',
      },
      featureNextRank: {
        title: '"{{rankName}}" için {{levels}} seviye(ler) daha',
        text: "NFT'nizi sonraki rütbeye yükseltebilmek için {{levels}} kez daha seviye atlatmanız gerekiyor",
      },
    },
    petLevelUpSuccess: {
      title: 'NFT Seviye Atladı!',
      text: "{{name}} adlı NFT başarıyla {{level}}. seviyeye yükseltildi. Günlük görevleri tamamlayın ve yükseltilmiş NFT'nizle daha da fazla jeton kazanın",
      backToPet: 'Evcil Hayvanı Gör',
      loading: 'Evcil hayvan güncelleniyor...',
    },
    headerTitle: 'NFT Seviye Yükseltme',
    checkout: {
      upgrade: 'Yükseltme',
      level: 'Seviye {{level}}',
      transaction: '{{name}} NFT Seviye Yükseltme',
    },
    errors: {
      PET_WRONG_STATE: 'Seviye yükseltme şu anda yapılamıyor',
    },
  },
  petRankUp: {
    readyToUpModal: {
      title: '{{rank}} Sıralamasına Yükseltme',
      subTitle: '{{rank}} rütbesindeki tüm seviyelere ulaştınız ve evcil hayvanınız yükselmeye hazır',
      button: 'Yükseltme',
    },
    petLevelUpSuccess: {
      title: 'NFT Rütbe Atladı!',
      text: "{{name}} adlı NFT başarıyla {{rank}} rütbesine yükseltildi. Günlük görevleri tamamlayın ve yükseltilmiş NFT'nizle daha da fazla jeton kazanın",
      backToCollection: 'Koleksiyona Dön',
      loading: 'Evcil hayvan güncelleniyor...',
    },
    headerTitle: 'NFT Seviye Yükseltme',
    checkout: {
      upgrade: 'Yükseltme',
      level: 'Seviye {{level}}',
      transaction: '{{name}} NFT Seviye Yükseltme',
    },
    errors: {
      PET_WRONG_STATE: 'Sıralama yükseltme şu anda yapılamıyor',
    },
  },
  petIsPlaying: {
    title: 'Evcil Hayvanınız Oynuyor',
    text: 'Görevleri tamamlamadan onu hesabınızdan çekerseniz bugünün ödüllerini alamazsınız ve evcil hayvanınız 24 saat boyunca Bekleme modunda kalır',
    button: 'Anladım',
  },
  petOnCooldown: {
    title: 'NFT Bekleme Süresi',
    text: "NFT'niz başka bir borsadan aktarılıyor ve henüz oynayamıyor; tahmini aktarım süresi yukarıda. Süreci hızlandırmak için elimizden geleni yapıyoruz, anlayışınız için teşekkür ederiz",
  },
  petIsDead: {
    title: 'NFT Öldü',
    text: 'Hayvanınız "{{petName}}" uzun süredir beslenmedi ve artık hayatta değil. Deneyim ve ödül toplayamaz, evcil hayvanınızla oynayamazsınız. Ama endişelenmeyin, onu canlandırıp oynamaya devam edebilirsiniz. Acele edin!',
    errors: {
      PET_WRONG_STATE: 'Evcil hayvan şu anda geri yüklenemiyor',
    },
  },
  socializeToEarn: {
    welcomeSlidesShare: {
      startSharing: 'Paylaşmaya Başla',
      sharing: 'Paylaşmak Güzeldir',
      sharingEnergy: ' Toplam Enerji',
      socialMedia: 'Evcil Hayvanınızı Sosyal Medyada Paylaşın',
      socialMediaEnergy: ' Toplam Enerji',
      referral: 'Yönlendirme Bağlantınızı Ekleyin',
      referralText:
        'Yönlendirme bağlantınız hikayede Evcil Hayvan Kimliğine eklenmelidir. Bağlantı yoksa diğer oyuncular görevinizi doğrulamaz!',
      errors: {
        FORBIDDEN: {
          text: 'Bu sosyal hesapla şu anda sosyal göreve başlayamazsınız. Yarın tekrar deneyin',
        },
      },
      sharingText: 'Arkadaşlarınız evcil hayvanınızla tanışır, siz de gönderiniz doğrulandığında Enerji toplarsınız',
      socialMediaText:
        'Evcil hayvanınızın fotoğrafını Evcil Hayvan Kimliğiyle birlikte paylaşın. Diğer oyuncular görevinizi doğrulamak için onu arayacak',
    },
    shareYourPetPhoto: {
      copyToClipboard: 'Kullanıcı adı panoya kopyalandı',
      title: 'Evcil Hayvanınızın Fotoğrafını Paylaşın',
      texts: {
        INSTAGRAM:
          "İçeriğinizi Evcil Hayvan Kimlik kartıyla birlikte Instagram'da paylaşın, diğer kullanıcılar evcil hayvanınızı bulsun",
        TIKTOK:
          "İçeriğinizi Evcil Hayvan Kimlik kartıyla birlikte TikTok'ta paylaşın, diğer kullanıcılar evcil hayvanınızı bulsun",
        TWITTER:
          "İçeriğinizi Evcil Hayvan Kimlik kartıyla birlikte Twitter'da paylaşın, diğer kullanıcılar evcil hayvanınızı bulsun",
        FACEBOOK:
          "İçeriğinizi Evcil Hayvan Kimlik kartıyla birlikte FACEBOOK'ta paylaşın, diğer kullanıcılar evcil hayvanınızı bulsun",
      },
      info: 'Nasıl Paylaşılır?',
      download: 'İndir',
      share: 'Paylaş',
      createPhoto: 'Düzenleyiciyi Aç',
      button: 'Paylaş ve Bitir',
      warningText:
        'Göreviniz tamamlanana kadar Evcil Hayvan Kimliğinizin diğer kullanıcılar için erişilebilir ve kolay bulunur olduğundan emin olun',
      selectCreationMethod: 'Fotoğraf Seç',
      creationMethod: {
        camera: 'Fotoğraf Çek',
        gallery: 'Galeriden Seç',
      },
      missing: {
        picture: 'Fotoğraf yüklenemedi',
        font: 'Yazı tipi yüklenemedi',
      },
      modalPetIdVisible: {
        title: 'Pet ID ve Bağlantı Görünüyor mu?',
        text: "Hikayeniz diğer kullanıcılar tarafından kontrol edilecek. Pet ID'yi veya bağlantıyı bulamaz ya da okuyamazlarsa göreviniz reddedilir",
        button1: 'Evet, Devam Et',
        button2: 'Hayır, Tekrar Kontrol Et',
      },
      modalShareYourPhoto: {
        title: 'Paylaşma Yöntemini Seçin',
        shareTemplate: {
          title: 'Şablonu Paylaş',
          text: 'Evcil Hayvan Kimliğinizi daha hızlı paylaşmak için hazırladığımız şablonu kullanın',
        },
        editToShare: {
          title: 'Düzenleyip Paylaş',
          text: 'Evcil Hayvan Kimliğini kendinize göre düzenlemek için galeriden bir görüntü yükleyin veya fotoğraf çekin',
        },
        downloadPetId: {
          title: 'Evcil Hayvan Kimliğini İndir',
          text: 'Gönderinizi bizim araçlarımızı kullanmadan dilediğiniz gibi hazırlayın',
        },
        submit: 'Evcil Hayvan Kimliğini Paylaştım',
        loading: 'İçerik hazırlanıyor...',
        saveSuccess: 'Fotoğraf başarıyla kaydedildi',
      },
      petIdVisibleLoading: 'Bulma Görevi oluşturuluyor...',
      shareSuccess: {
        title: 'Diğer Evcil Hayvanları Bulun',
        text: 'Evcil hayvanınızın fotoğrafını başarıyla paylaştınız. Göreviniz doğrulanıyor; bu genellikle 6 ile 12 saat arasında sürer. Şimdi sosyal medyada diğer evcil hayvanları bulma sırası sizde',
        button1: 'Evcil Hayvan Bul',
        button2: 'Paylaşıma Dön',
        button3: 'Görevlere Dön',
        toastSuccess: 'Tüm doğrulama görevleri tamamlandı',
      },
      alert: 'Görev, yalnızca uygulamanın bağlantısını eklerseniz tamamlanmış sayılır',
    },
    createShareTemplate: {
      screenTitle: 'Şablonla Paylaşım',
      title: 'Paylaşmak İçin Şablon Kullanın',
      text: 'İçeriğinizi hızlı ve kolay paylaşmak için hazır şablonumuzdan yararlanın',
      shareTemplate: {
        Default: 'Zolvane Oynuyorum ve\nKripto Kazanıyorum',
        BinanceNft: 'Sanal Evcil Hayvan Edinin ve Zolvane ile Kazanmaya Başlayın',
        BnbChain: 'Sanal Evcil Hayvan Edinin ve Zolvane ile Kazanmaya Başlayın',
        Okx: "ZLV Ay'a İniyor: OKX Borsasında Listeleniyor",
        KuCoin: "ZLV Ay'a İniyor: KUCOIN Borsasında Listeleniyor",
        Dazad: "Zolvane'ye Oy Verin\nve 121.000\nDolarlık Ödülü\nPaylaşın!",
      },
      placeForLink: 'Bağlantı Yeri',
      socialCardTemplate: {
        Default: 'Zolvane Oynuyorum ve\nKripto Kazanıyorum',
        Dazad: "Zolvane'ye Oy Verin\nve 121.000\nDolarlık Ödülü\nPaylaşın!",
      },
    },
    welcomeSlidesVerify: {
      startVerify: 'Bulma Görevini Başlat',
      find: 'Diğer Evcil Hayvanları Bulun',
      findEnergy: ' Toplam Enerji',
      beResponsible: 'Sorumlu Olun',
      beResponsibleEnergy: ' Toplam Enerji',
      findText:
        'Size diğer oyuncuların hesaplarını göstereceğiz. Gönderilerinde Evcil Hayvan Kimliğini bulun ve Enerji toplamak için uygulamaya girin',
      beResponsibleText:
        'Her gönderiye dikkatle bakın. Evcil Hayvan Kimliği oradayken bulunamadığını bildirirseniz Enerji kazanamazsınız ve uyarı alabilirsiniz ',
    },
    verifyUser: {
      title: 'Evcil Hayvanı Bulun',
      text: "Başka bir kullanıcının sosyal medyada paylaştığı Pet ID'yi bulup girin. Her başarılı eşleşme için {{energy}} Enerji kazanırsınız",
      info: 'Evcil Hayvan Kimliği Nasıl Bulunur?',
      label: 'Evcil Hayvan Kimliği',
      placeHolder: 'Evcil Hayvan Kimliğini girin',
      question: 'Evcil Hayvan Kimliği Nasıl Bulunur?',
      buttonVerify: 'Doğrulama',
      buttonNotFound: 'Evcil Hayvan Kimliği Bulunamadı',
      errorMessage: 'Evcil Hayvan Kimliği kodu yanlış. Lütfen tekrar deneyin. Kalan deneme hakkı: {{attempts}}!',
      loadingVerifyUser: 'Kontrol ediliyor...',
      errors: {
        noTasksText1: 'Şu anda görev yok',
        noTasksText2: 'Daha sonra tekrar gelin',
        gameIterationExists1: 'Bu oyun yinelemesinde',
        gameIterationExists2: 'daha fazla görev oluşturamazsınız',
      },
      toastNoPetVerification: {
        title: 'Hata',
        text: 'Doğrulanacak evcil hayvan yok ',
      },
      toastSuccess: 'Tebrikler! {{user}} adlı kullanıcı doğrulandı',
      toastFailedVerify: 'Başarısız! {{user}} adlı kullanıcı doğrulanamadı',
      regexError: 'Yalnızca rakamlar ve A-Z harfleri kullanılabilir',
      verifyEmpty: {
        title: 'Başka Evcil Hayvan Kalmadı',
        text: 'Görünüşe göre şu anda kimse oynamıyor. Yeni evcil hayvanlar geldiğinde size haber vereceğiz',
        button1: 'Diğer Görevleri Keşfet',
        button2: 'Tekrar Deneyin',
        refresh: 'Yenile',
      },
      verifyNotFound: {
        title: 'Evcil Hayvan Bulunamadı',
        text: 'Umarız haklısındır. Evcil hayvan gerçekten oradaysa sana bir uyarı göndereceğiz',
        button1: 'Sonrakini Bul',
        button2: 'Oyunu Bitir',
      },
      verifyAlreadyCompleted: {
        title: 'Zaten Tamamlandı',
        text: 'Bu görev zaten tamamlandı',
        button1: 'Sonrakini Doğrula',
        button2: 'Oyunu Bitir',
      },
      verifyMatch: {
        title: 'Evcil Hayvanlar Eşleşti!',
        text: {
          step1: 'Tebrikler! Evcil hayvanınız ',
          step2: ' şu evcil hayvanla eşleşti: ',
          step3: '! Artık uygulama içinde bağlantı kurabilirsiniz',
        },
        button1: 'Sonrakini Bul',
        button2: 'Oyunu Bitir',
        like: 'Beğen',
        dislike: 'Beğenme',
        alreadyRate: 'Kararınızı değiştiremezsiniz',
      },
      verifyFailed: {
        title: 'Başarısız',
        text: 'Maalesef doğru Evcil Hayvan Kimliği kodunu giremediniz',
        button1: 'Sonrakini Bul',
        button2: 'Oyunu Bitir',
      },
      modalPetIdNotFound: {
        title: 'Evcil Hayvan Kimliği Bulunamadı mı?',
        text: 'Lütfen kullanıcının fotoğrafında Evcil Hayvan Kimliğini bulmaya çalışın. Kimlik oradaysa ve siz girmediyseniz Enerji puanı kazanamazsınız ve uyarı alabilirsiniz.',
        button1: 'Evet, Onayla',
        button2: 'İptal',
      },
      tips: {
        title: 'Doğrulama İpuçları',
        alert: "Evcil Hayvan Kimliği kurallara uymuyorsa 'Evcil Hayvan Kimliği bulunamadı' düğmesine dokunun",
        post: 'Evcil Hayvan Kimliği bir hikayede yer almalıdır',
        picture: 'Evcil Hayvan Kimliği ve üzerindeki tüm bilgiler içerikte görünmelidir',
        changes: 'Evcil Hayvan Kimliği değiştirilebilir, ancak değişiklikler diğer kurallara aykırı olmamalıdır',
        cropping: 'Resmin veya parçalarının kırpılması ya da gizlenmesi yasaktır',
        overlaying: 'Üzerinin kapatılması veya aşırı küçültülmesi yasaktır',
      },
    },
    petCardId: {
      link: 'Zolvane uygulamasını buradan indirin: ',
      earnStart: 'Evcil hayvanlarım her gün ',
      earnEnd: ' kazanıyor',
      freeEarn: 'Ücretsiz evcil hayvanım her gün ',
      donateMessage: 'Kazancımın bir kısmı şuraya bağışlanıyor: ',
      bnbMessage: 'Zolvane x BNB Chain: Web3 ve sosyal medyanın yeni viral akımına katılın',
      okxKuCoinMessage: 'ZLV Jetonu Şurada Yayına Giriyor: ',
      defaultMessage: 'Yapay zeka destekli pazar yeri ve reklam ağının öncüsü — hemen katılın!',
    },
  },
  moveToEarn: {
    welcomeSlides: {
      walkPet: 'Evcil Hayvanlarınızı Gezdirin',
      energyTotal: ' Enerji Toplam',
      complete: 'Yürüyüş Hedefinizi Tamamlayın',
      antiCheating: 'Hileye Karşı Algoritmalar',
      antiCheatingText:
        'Algoritmalarımız kullanıcıların şüpheli etkinliklerini tespit edebilir. Hile yapan kullanıcılar Enerji puanlarını kaybeder',
      walkPetText:
        'Evcil hayvanlarınızın her gün yürüyüşe çıkması gerekir. Telefonunuzu yanınıza alın ve birlikte temiz havanın tadını çıkarın',
      completeText:
        'Ne kadar çok yürürseniz o kadar çok Enerji toplarsınız. Hepsini almak için süre dolmadan tüm mesafeyi yürüyün',
    },
    modals: {
      prepare: 'Yürüyüşe Hazırlanın',
      prepareText:
        'Yürüme görevini günde bir kez tamamlayabilirsiniz. Görevi bitirir veya kapatırsanız o gün bir daha oynayamazsınız',
      leave: 'Çıkmak İstiyor musunuz?',
      leaveText: 'Görevi şu anki Enerji ilerlemenizle bitirmiş olursunuz. Göreve yarın yeniden başlayabilirsiniz',
      leaveBtn1: 'Evet, Çık',
      leaveBtn2: 'Hayır, Devam Et',
      prepareBtn1: 'Yürüyüşe Başla',
      prepareBtn2: 'İptal',
      permissionsInfoText:
        'Zolvane, uygulama kapalıyken veya kullanılmıyorken de konum verisi toplar. Yürüme Görevinin çalışabilmesi için uygulama konumunuza arka planda erişebilir',
      permissionsInfoBtn1: 'Devam et',
      permissionsInfoBtn2: 'İptal',
      leaveWithOutFinish: 'Çıkmak İstiyor musunuz?',
      leaveWithOutFinishText: 'Görevi kapatırsanız ilerlemeniz silinir ve baştan başlamanız gerekir',
      leaveWithOutFinishBtn1: 'Çık',
      leaveWithOutFinishBtn2: 'İptal',
    },
    notSupported: {
      title: 'Konum Belirleme Kullanılamıyor',
      text: "Cihazınız konum belirleme API'sini desteklemiyor, Yürüme Görevini tamamlayamazsınız",
      button: 'TAMAM',
    },
    notPrecise: {
      title: 'Yalnızca Yaklaşık Konum',
      text: 'Cihazınız nerede olduğunuzu yalnızca yaklaşık olarak bildiriyor ve yürüyüş bununla ölçülemez. Ayarlardan tam konuma izin verip tekrar deneyin',
      button: 'TAMAM',
    },
    locationProblem: {
      title: 'Konum Belirleme Sorunu',
      text: 'Cihazınızın konum belirleme özelliğinin düzgün çalışmadığını fark ettik, görevi yeniden başlatmanız gerekiyor',
      button: 'Anladım',
    },
    elsewhere: {
      title: 'Zaten Yürüyorsunuz',
      text: 'Yürüyüşünüz başka bir pencerede sürüyor. Önce onu orada bitirin',
    },
    progress: {
      finish: 'Yürüyüşü bitir',
      pause: 'Duraklat',
      resume: 'Devam et',
      paused: 'Duraklatıldı',
      walking: 'Yürüyor',
      stopped: 'Durdu',
      tooFast: 'Çok Hızlı',
      title: 'Evcil Hayvanınızla Yürüyüş',
      timeLeft: 'Kalan Yürüyüş Süresi',
      tooFastMessage: 'Hızınız saatte 20 kilometreyi geçemez. Yavaşladığınızda ilerlemeniz kaldığı yerden sürer',
      walkStoppedMessage:
        'Yürümeyi bıraktınız gibi görünüyor. Yürümeye devam ettiğinizde ilerlemeniz kaldığı yerden sürer',
      unseenMessage: 'Oyun görünmezken yürüyüşünüz duraklatıldı',
    },
    summary: {
      title: 'Yürüyüş İstatistikleri',
      youEarned: 'Kazandın',
      energy: 'Enerji',
      subtitle: 'Tebrikler! Tüm evcil hayvanları buldunuz. Yarın yine bekleriz',
      distance: 'Mesafe',
      steps: 'Adım',
      averageSpeed: 'Ortalama Hız',
      viewMoreTasks: 'Diğer Görevleri Gör',
      finishPlaying: 'Oyunu Bitir',
    },
    startWalking: 'Yürüyüşe Başla',
    skip: 'Atlamak İçin Dokunun',
    km: 'km',
    kmH: 'km/h',
  },
  playToEarn: {
    welcomeSlides: {
      energy: 'Enerjinizi Yenileyin',
      energyTotal: ' Toplam Enerji',
      energyAgainTotal: 'Sandbox',
      avoid: 'Engellerden Kaçının',
      food: 'Yiyecek Toplayın',
      energyText:
        'Enerji toplamak için evcil hayvanınızla eğlenceli bir arcade oyunu oynayın. Dikkatli olun, günde yalnızca bir deneme hakkınız var',
      energyAgainText:
        'Bugün Enerji için zaten oynadınız. Görev günde bir kez yapılabilir, ancak oyunu istediğiniz zaman oynayabilirsiniz',
      avoidText: 'Canlarınızı korumak için zamanında zıplayın. Son canınızı kaybettiğinizde oyun biter',
      foodText: 'Evcil hayvanınız meyveye bayılır. Yol boyunca toplayabildiğiniz kadar toplayın',
    },
    modals: {
      prepareToPlay: {
        title: 'Oynamaya Hazırlanın',
        text: 'İlk oyununuzda Enerji yenilemek için oynarsınız. Tüm Enerjiyi toplayamazsanız oynamaya devam edebilirsiniz, ancak Enerji ilerlemeniz olmaz',
        accept: 'Oynamaya Başla',
        cancel: 'İptal',
      },
      playAgain: {
        title: 'Oynamaya Hazırlanın',
        text: 'Bugün bu oyundaki Enerjiyi zaten topladınız. Şimdi becerilerinizi sonraki günler için geliştirmek üzere oynayabilirsiniz',
        accept: 'Oynamaya Başla',
        cancel: 'İptal',
      },
      loading: {
        text: 'Oyun hazırlanıyor...',
      },
      gameTimer: {
        text: 'Engellerin üzerinden atlamak için dokunun. Puan kazanın ve meyve toplayın',
        textWebDesktop:
          'Engellerin üzerinden atlamak için boşluk tuşuna veya farenin sol tuşuna basın. Puan kazanın ve meyve toplayın',
        textWebMobile: 'Engellerin üzerinden atlamak için dokunun. Puan kazanın ve meyve toplayın',
      },
      pause: {
        title: 'Çıkmak İstiyor musunuz?',
        text: 'Şu anki ilerlemeniz Enerjiye dönüştürülür, ancak bugün bir daha oynayamazsınız',
        accept: 'Evet, Çık',
        cancel: 'Hayır, Devam Et',
      },
      win: {
        title: 'Görev Tamamlandı',
        text: 'Tebrikler! Günlük görevinizi başarıyla tamamladınız. Eğlence için oynamaya devam edebilirsiniz, ancak bu Enerji seviyenizi etkilemez',
        accept: 'Bitir',
        cancel: 'Oynamaya Devam Et',
      },
      loose: {
        title: 'Oyun Bitti',
        text: 'Günlük görevinizi tamamlayamadınız. Eğlence için oynamaya devam edebilirsiniz, ancak bu Enerji seviyenizi etkilemez',
        accept: 'Bitir',
        cancel: 'Oynamaya Devam Et',
      },
      score: 'Puanınız',
      energy: 'Yenilenen Enerji',
      savedLives: 'Kalan Can',
      fruitCollected: 'Toplanan Meyve',
    },
    summary: {
      title: 'Oyun İstatistikleri',
      score: 'Puanınız',
      lives: 'Kalan Can',
      fruitCollected: 'Toplanan Meyve',
    },
    startPlaying: 'Oynamaya Başla',
    loadingStatuses: {
      downloading: 'Dosyalar İndiriliyor',
      preparing: 'Dokular Hazırlanıyor',
      loadingGraphics: 'Grafikler Yükleniyor',
      spawning: 'Oyun Nesneleri Yerleştiriliyor',
      loading: 'Yükleniyor (Uygulamayı Kapatmayın)',
    },
  },
  editNFTsScreen: {
    title: 'Oynayacak Evcil Hayvanları Seçin',
    dragText: 'Oyunlara katılacak evcil hayvanlar. Sırayı değiştirmek için sürükleyin',
    selectList: 'Listeden evcil hayvan seçin',
    warningMessage: 'Sıradaki ilk evcil hayvan, Sosyal görevinizde Evcil Hayvan Kimliği olarak kullanılır',
    cooldownMessage: "NFT'niz Bekleme modunda ve oyuna katılamaz. Bekleme süresinin dolmasını bekleyin",
    remove: '{{name}} adlı hayvanı çıkar',
    button: 'Kaydet',
    errors: {
      saveChanges: {
        title: 'Kaydedilmemiş Değişiklikler',
        text: 'Kaydedilmemiş değişiklikleriniz var, çıkmak istediğinizden emin misiniz?',
        button1: 'Çık',
        button2: 'Geri Dön ve Kaydet',
      },
    },
    loading: 'Değişiklikler kaydediliyor...',
    success: 'NFT sırası kaydedildi!',
  },
  statuses: {
    COMPLETED: {
      title: 'Tamamlandı',
    },
    AWAITS_VERIFICATION: {
      title: 'Doğrulama bekleniyor',
    },
    MODERATOR_VERIFICATION_REQUIRED: {
      title: 'Doğrulama bekleniyor',
    },
    FAILED: {
      title: 'Başarısız',
    },
  },
  profile: {
    title: 'Ayarlar',
    logOut: 'Çıkış Yap',
    deleteAccount: 'Hesabı Sil',
    logOutModal: {
      title: 'Hemen Gidiyor musunuz?',
      description: 'Zolvane uygulamasını kullanmak için yeniden giriş yapmanız veya yeni bir hesap açmanız gerekecek',
      okText: 'Oturumu Kapat',
      cancelText: 'İptal',
    },
    deleteAccountModal: {
      title: 'Hesap Silinsin mi?',
      description:
        'Hesabınızı kalıcı olarak silebilirsiniz, ancak bundan sonra giriş yapamayacağınızı ve hesabı kullanamayacağınızı unutmayın',
      okText: 'Hesabı Sil',
      inputLabel: 'Onay İfadesi',
      placeholder: 'Onay ifadesini girin',
      preConfirmationPhrase: 'Şu kelimeyi yazın: ',
      afterConfirmationPhrase: ' (işlemi onaylamak için)',
      success: 'Hesabınız başarıyla silindi',
      loading: 'Hesabınız siliniyor...',
    },
    lightTheme: 'Açık',
    darkTheme: 'Koyu',
    menuItems: {
      admin: {
        title: 'Kullanıcıları doğrula',
        description: 'Kullanıcıların sosyal medya hesaplarını doğrulayın',
      },
      security: {
        title: 'Güvenlik',
        description: 'Güvenlik ayarlarınızı özelleştirin',
      },
      socialAccounts: {
        title: 'Sosyal Hesaplar',
        description: 'Sosyal oyuna katılmak için sosyal medya hesaplarınızı bağlayın',
      },
      assignRole: {
        title: 'Rol Atama',
        description: 'Kullanıcıya atanacak hesap rolünü seçin',
      },
      language: {
        title: 'Dil',
        description: 'Görüntüleme dilini ayarlayın',
      },
      theme: {
        title: 'Tema',
        description: 'Arayüz temasını seçin',
      },
      notifications: {
        title: 'Bildirimler',
        description: 'Uygulamadan almak istediğiniz bildirim türlerini seçin',
      },
      support: {
        title: 'Sohbetle destek',
        description: 'Talebinizi bırakın, uzmanımız sohbette yanıtlasın',
      },
      supportEmail: {
        title: 'E-postayla Destek',
        description: 'Yardıma ihtiyacınız olursa bize e-posta gönderin',
      },
      knowledgeBase: {
        title: 'Bilgi Bankası',
        description:
          'Zolvane uygulamasıyla ilgili diğer yararlı bilgilere göz atın, gizlilik yaklaşımımızı daha yakından tanıyın',
      },
      privacyPolicy: {
        title: 'Gizlilik Politikası',
        description: 'Gizlilik Politikamız hakkında daha fazla bilgi edinin',
      },
      termsOfUse: {
        title: 'Şartlar ve Koşullar',
        description: 'Kullanım Koşullarımız hakkında daha fazla bilgi edinin',
      },
      appVersion: {
        title: 'Uygulama sürümü',
        description: 'En yeni sürüm: {{version}}',
      },
      webVersion: {
        title: 'Web Uygulaması',
        description: 'Web uygulamasına giriş yapın',
      },
      accessibility: {
        title: 'Erişilebilirlik',
        description: 'Arayüzü tercihlerinize göre özelleştirin',
      },
      socialMedia: {
        title: 'Sosyal Medyamız',
        description: "Gelişmeleri kaçırmamak için Zolvane'yi sosyal medyada takip edin",
      },
      adminSendPushNotification: {
        title: 'Anında Bildirim Gönder',
        description: 'Tüm kullanıcılara gösterilecek tek seferlik bir bildirim oluşturun',
      },
      adminReverification: {
        title: 'Reverifikasyon',
        description: 'Yönetici olarak bir sosyal hesabı yeniden doğrulamaya gönderebilirsiniz',
      },
      adminBlockUser: {
        title: 'Kullanıcıyı Engelle',
        description: 'Zolvane oyun kurallarını ihlal eden kullanıcının hesabını engelleyin',
      },
      adminMaintenanceMode: {
        title: 'Bakım Modu',
        description: 'Teknik çalışma durumunda uygulamayı bakım moduna alın',
      },
      adminAssignWhiteList: {
        title: 'Beyaz Liste Atama',
        description: 'Kazanana beyaz liste göndermek için NFT sayısını ve rütbesini seçin',
      },
      wallet: {
        title: 'Cüzdan',
        description: 'Cüzdanınızın güvenlik ayarlarını yönetin',
      },
    },
    languageSettings: {
      title: 'Diller',
      subtitle: 'Dil Seçin',
      description: 'Zolvane uygulamasındaki içeriğin gösterileceği dili seçebilirsiniz',
      options: {
        pl: {
          name: 'Lehçe',
          change: 'Lehçe',
        },
        en: {
          name: 'İngilizce',
          change: 'İngilizce',
        },
        ru: {
          name: 'Rusça',
          change: 'Rusça',
        },
        uk: {
          name: 'Ukrayna',
          change: 'Ukrayna',
        },
        cn: {
          name: 'Çince',
          change: 'Çince',
        },
        id: {
          name: 'Endonezce',
          change: 'Endonezce',
        },
        es: {
          name: 'İspanyolca',
          change: 'İspanyolca',
        },
        tr: {
          name: 'Türkçe',
          change: 'Türkçe',
        },
      },
      switchLanguageModal: {
        title: '{{localeId}} Diline Geç',
        description:
          'Zolvane uygulamasındaki tüm içerik {{localeId}} diline çevrilecek. Bunu istediğiniz zaman değiştirebilirsiniz',
      },
    },
    notificationsSettings: {
      title: 'Bildirimler',
      pushNotificationTitle: 'Anlık Bildirimler',
      emailNotificationTitle: 'E-posta Bildirimleri',
      notifications: {
        pushDailyReminder: 'Günlük Hatırlatma',
        pushRewardEarned: 'Kazanılan Ödül',
        pushSocialTaskCompleted: 'Push: Sosyal Görev Tamamlandı',
        pushPetLowHealth: 'Push: Pet Sağlığı Düşük',
        pushPetDead: 'Push: Pet Öldü',
        pushMysteryLikesGame: 'Ruz Uvadovu Ve Rozar',
        emailPetDead: 'E-posta: Evcil Hayvan Öldü',
        emailSocialTaskCompleted: 'E-posta: Sosyal Görev Tamamlandı',
      },
      saved: 'Bildirim ayarları kaydedildi!',
    },
    socialAccountsSettings: {
      title: 'Sosyal Medya',
      headerTitle: 'Hesapları Bağlayın',
      headerText:
        'Sosyal görevleri tamamlayabilmek için sosyal medya hesabınızı bağlayın. Hesap koşulları hakkında daha fazla bilgiyi Bilgi Tabanımızda bulabilirsiniz',
      headerInfo: 'Bilgi Tabanını Gör',
      alert: 'Hesabınızı bağladıktan sonra, doğrulanması için sosyal görevi tamamlamanız gerekir',
      modal: {
        title: 'Doğrulamayı Tamamlayın',
        text: 'Sosyal hesabınızı başarıyla bağladınız. Hesabın doğrulanması için sosyal görevi tamamlayın!',
        button: 'Görevlere Git',
      },
    },
    roles: {
      PLAYER: 'Oyuncu',
      ADMIN: 'Yönetici',
      MODERATOR: 'Moderatör',
    },
    support: {
      success: {
        title: 'Mesaj gönderildi!',
        text: 'Size en kısa sürede dönüş yapacağız',
      },
      notSent: {
        text: 'Mesaj gönderilemedi',
      },
      errorOpen: {
        text: 'E-posta uygulaması açılırken hata oluştu',
      },
    },
    accessibilitySettings: {
      title: 'Erişilebilirlik',
      shake: 'Shaking ile Geri Bildirim Gönder',
      vibration: 'Titreşimli Yanıt',
      saved: 'Erişilebilirlik ayarları kaydedildi!',
    },
    socialMediaSettings: {
      screenTitle: 'Zolvane Medya',
      communities: {
        title: 'Resmi Topluluklar',
        text: 'Evcil hayvan severlerden oluşan harika topluluğumuza katılın, yardım alın ve sosyalleşin',
        socials: {
          discord: 'Discord',
          telegram: 'Telgraf',
        },
      },
      media: {
        title: 'Resmi Medya',
        text: 'Son dakika haberleri ve duyurular için sosyal medya kanallarımızı takip edin',
        socials: {
          twitter: 'Twitter',
          instagram: 'Instagram',
          youtube: 'Youtube',
          tiktok: 'TikTok',
          website: 'Web Sitesi',
          facebook: 'Facebook',
        },
      },
      telegram: {
        title: 'Telegram Toplulukları',
        main: 'Resmi Kanal',
        en: 'İngilizce Sohbet',
        uk: 'Ukrayna Sohbeti',
        ru: 'Rusça Sohbet',
        cn: 'Çince Sohbet',
        tr: 'Türkçe Sohbet',
        id: 'Endonezce Sohbet',
        kr: 'Korece Sohbet',
        jp: 'Japonca Sohbet',
        ab: 'Arapça Sohbet',
        in: 'Hindistan Sohbeti',
        pp: 'Filipinler Sohbeti',
        vt: 'Vietnam Sohbeti',
        bg: 'Bangladeş Sohbeti',
        pl: 'Lehçe Sohbet',
        es: 'İspanyolca Sohbet',
        fr: 'French Sohbet',
        pt: 'Portekizce Sohbet',
      },
    },
    adminSendPushNotification: {
      title: 'Anında Bildirim Gönder',
      text: 'Tüm kullanıcılara gösterilecek tek seferlik bir bildirim oluşturun',
      button: 'Gönder',
      selectLanguage: {
        label: 'Dil',
        placeHolder: 'Bildirim dilini seçin',
        modalTitle: 'Dil Seçin',
        button: 'Kaydet',
        title: '{{amount}} Dil Seçildi',
      },
      titleInput: {
        label: 'Başlık (en fazla {{amount}} karakter)',
        placeHolder: 'Yeni Güncelleme!',
      },
      bodyInput: {
        label: 'Açıklama (en fazla {{amount}} karakter)',
        placeHolder: 'Gizemli kutularla gelen yeni güncellememizi keşfedin',
      },
      errors: {
        required: 'Bu alan zorunludur',
      },
    },
    adminReverification: {
      screenTitle: 'Reverifikasyon',
      title: 'Reverifikasyona Gönder',
      text: 'Yeniden incelemeye göndermek için aşağıdan bir sosyal ağ seçin ve kullanıcının hesabını girin',
      button: 'Gönder',
      labelSocial: 'Sosyal Medya',
      labelInput: 'Hesap Bağlantısı',
      placeHolder: 'Hesap bağlantısını girin',
      socialMediaModal: {
        title: 'Sosyal Medya Seçin',
      },
      checkModal: {
        title: 'Profil Ayrıntılarını Kontrol Edin',
        text: 'Aşağıdaki sosyal hesaba bakın ve doğru hesap olup olmadığını kontrol edin. Bu işlem geri alınamaz, dikkatli olun',
        button1: 'Teyit İçin Gönder',
        button2: 'Yanlış Hesap, İptal',
      },
      toastSuccess: 'Hesap teyit için gönderildi',
    },
    adminBlockUser: {
      screenTitle: 'Kullanıcıyı Engelle',
      title: 'Cüzdan Adresini Girin',
      text: 'Zolvane kurallarını ihlal eden hesaba bağlı cüzdan adresini girin',
      button: 'Blok',
      modal: {
        title: 'Kullanıcı Engellensin mi?',
        text: 'Doğru kullanıcıyı engellediğinizden emin olun. Kullanıcıları engellerken çok dikkatli olmalısınız. Bu işlem geri alınamaz!',
        button1: 'Gönder',
        button2: 'İptal',
      },
      toastSuccess: 'Kullanıcı başarıyla engellendi',
      toastError: 'Kullanıcı bulunamadı',
      banReason: {
        screenTitle: 'Blok Nedenini Seçin',
        label: 'Blok Nedeni',
        placeHolder: 'Blok nedenini seçin',
      },
      banComment: {
        label: 'Yorum',
        placeHolder: 'Gerekirse yorum ekleyin',
      },
      error: {
        banComment: 'Yorum eklemelisiniz',
        banReason: 'Lütfen blok nedenini seçin',
      },
    },
    adminMaintenanceMode: {
      screenTitle: 'Bakım Modu',
      on: {
        title: 'Bakım Modunu Aç',
        text: 'Uygulamayı bakım moduna alabilirsiniz; bu durumda kullanıcılar uygulamaya erişemez. Yeniden erişime açmak için Ayarlar\'da "Bakım Modunu Kapat" seçeneğine dokunun',
        button: 'Açık',
        modal: {
          title: 'Bakım Modu Açılsın mı?',
          text: 'Bakım modunu etkinleştirirseniz kullanıcılar uygulamaya erişemez. Yeniden erişime açmak için Ayarlar\'da "Bakım Modunu Kapat" seçeneğine dokunun',
          button1: 'Açık',
          button2: 'İptal',
        },
        toastSuccess: 'Bakım Modu Açıldı',
      },
      off: {
        title: 'Bakım Modunu Kapat',
        text: 'Uygulama bakım modunda ve kullanıcılar şu anda erişemiyor. Teknik çalışma biter bitmez aşağıdaki düğmeyle bakım modunu kapatın. Onaylamayı unutmayın!',
        button: 'Kapat',
        modal: {
          title: 'Bakım Modu Kapatılsın mı?',
          text: 'Teknik çalışmanın bittiğinden ve uygulamanın düzgün çalışacağından emin olun. Uygulamayı yeniden erişime açmak için aşağıdaki düğmeye dokunun',
          button1: 'Kapat',
          button2: 'İptal',
        },
        toastSuccess: 'Bakım Modu Kapatıldı',
      },
    },
    adminAssignWhiteList: {
      screenTitle: 'Beyaz Liste Atama',
      button: 'Atama',
      title: 'Beyaz Liste Atama',
      text: "Kullanıcının cüzdan adresini girin, NFT'lerin rütbesini ve sayısını seçin",
      rank: {
        label: 'NFT Sıralaması',
        placeHolder: 'Rütbe seçin',
      },
      quantity: {
        label: 'Miktar',
      },
      modal: {
        screenTitle: 'Rütbe Seçin',
        title: 'Beyaz Liste Atansın mı?',
        text: 'Her şeyi dikkatle kontrol edin: NFT Sıralaması, NFT sayısı ve cüzdan adresi. Bu işlem geri alınamaz, bu yüzden onaylamadan önce emin olun',
        button1: 'Atama',
        button2: 'İptal',
      },
      toastSuccess: 'Beyaz Liste başarıyla atandı',
      error: {
        quantity: {
          max: 'Miktar en fazla {{quantity}} olabilir',
          min: 'Miktar en az {{quantity}} olmalıdır',
          numbers: 'Yalnızca rakam girin',
        },
        rank: 'Rütbe seçmelisiniz',
      },
      toastError: 'Kullanıcı bulunamadı',
    },
    adminAssignRole: {
      screenTitle: 'Rol Atama',
      button: 'Atama',
      title: 'Rol Atama',
      text: 'Kullanıcının cüzdan adresini girin ve atanacak rolü seçin',
      role: {
        label: 'Rol',
        placeHolder: 'Rol seçin',
      },
      roleModal: {
        title: 'Rol Seçin',
      },
      attentionModal: {
        title: 'Rol Atansın mı?',
        text: 'Girilen tüm bilgileri dikkatle kontrol edin: cüzdan adresi ve rol. Hata yapmadığınızdan emin olun. Bu işlem geri alınamaz!',
        button1: 'Atama',
        button2: 'İptal',
      },
      error: {
        role: 'Rol seçmelisiniz',
      },
      success: 'Rol başarıyla atandı',
      toastError: 'Kullanıcı bulunamadı',
      toastSuccess: 'Rol başarıyla atandı',
    },
    walletInput: {
      label: 'Cüzdan Adresi',
      placeHolder: 'Cüzdan adresini girin',
    },
    walletInputError: 'Bu bir cüzdan adresi değil',
  },
  admin: {
    title: 'Yönetici',
    verify: {
      title: 'Kullanıcıları Doğrula',
      subtitle: 'Kullanıcının sosyal medyasını doğrulayın',
      text: 'Sosyal medya hesabını açın ve doğrulama için Evcil Hayvan Kimliğini girin',
      emptyTitle: 'Başka Görev Kalmadı',
      emptyText: 'Doğrulanacak görev yok, daha sonra tekrar gelin',
      messages: {
        error: 'Evcil Hayvan Kimliği yanlış, tekrar deneyin',
        success: 'Tebrikler! Kullanıcı doğrulandı',
        notFound: 'Kullanıcı reddedildi',
        failed: 'Bir hata oluştu, lütfen yöneticiye bildirin',
      },
      modalPetIdNotFound: {
        title: 'Evcil Hayvan Kimliği Bulunamadı mı?',
        text: 'Lütfen Evcil Hayvan Kimliğini dikkatle inceleyin. Doğrulayamıyorsanız başarısızlık için aşağıdaki nedenlerden birini seçin',
        reasons: {
          notEnoughFollowers: {
            title: 'Yeterli Takipçi Yok',
            text: 'Hesabınız sosyal medyada yeterince aktif değil, herkese açık değil ve/veya az takipçisi var',
          },
          petIdNotFound: {
            title: 'Evcil Hayvan Kimliği Bulunamadı',
            text: 'Evcil Hayvan Kimliği resimde görünmüyor veya paylaşılmamış',
          },
          petIdIncorrectPosition: {
            title: 'Evcil Hayvan Kimliği Yanlış Yerde',
            text: 'Evcil Hayvan Kimliği kırpılmış veya yanlış yerleştirilmiş, kod görülemiyor',
          },
          userNotFound: {
            title: 'Kullanıcı Bulunamadı',
            text: 'Gönderinin bulunduğu hesap silinmiş veya yanlış bağlanmış, kontrol edilemiyor',
          },
        },
        button1: 'Evet, Onayla',
      },
      label: 'Evcil Hayvan Kimliği',
      placeHolder: 'Evcil Hayvan Kimliğini girin',
      buttonVerify: 'Doğrula',
      buttonNotFound: 'Evcil Hayvan Kimliği Bulunamadı',
      loadingVerifyUser: 'Kontrol ediliyor...',
      regexError: 'Yalnızca rakamlar ve A-Z harfleri kullanılabilir',
    },
  },
  socialMediaConnect: {
    addSocialAccount: 'Sosyal Hesap Ekle',
    selectAccountToShare: 'Paylaşım Yapılacak Hesabı Seçin',
    select: 'Seç',
    connect: 'Bağlan',
    disconnect: 'Bağlantıyı Kes',
    unavailable: 'Şu anda kullanılamıyor',
    status: {
      moderating: "Hesabınız eklendi. Sosyal görevi tamamlamak için Pet ID'yi paylaştığınızda kontrol edilecek!",
      success:
        'Hesap, moderatörlerimiz tarafından başarıyla doğrulandı. Artık onu Kazanmak için Sosyalleş görevinde kullanabilirsiniz',
      reject: 'Hesap, moderatörlerimiz tarafından onaylanmadı. Lütfen kurallarımıza uygun bir hesap bağlayın',
    },
    modalTerms: {
      start: 'Sosyal hesabımı bağlayarak şunları kabul ediyorum: ',
      and: ' ve ',
      privacyPolicy: 'Gizlilik Politikası',
      termOfUse: 'Kullanım Koşulları',
    },
    connectTiktokModal: {
      title: 'TikTok Hesabını Bağla',
      label: 'Kullanıcı Adı',
      placeHolder: 'TikTok kullanıcı adını girin',
      button: 'Bağlan',
      errors: {
        notExist: 'Böyle bir hesap yok. Lütfen geçerli bir TikTok kullanıcı adı girin',
        somethingWrong: 'Bir sorun oluştu, lütfen tekrar deneyin',
        likeFollowers: 'Hesabınızda yeterli etkinlik yok. Yalnızca aktif hesaplar bağlanabilir',
        cannotLoad: 'Kullanıcı hesabı yüklenemiyor. Lütfen tekrar deneyin',
        alreadyLinked: 'Bu kullanıcı adını başka bir kullanıcı kullanıyor',
        notLinked: 'Hesabın bağlantısı zaten kesilmiş',
      },
    },
    socialPreview: {
      checkProfile: 'Profilinizi Kontrol Edin',
      takeALook: 'Aşağıdaki sosyal medya hesabına bakın ve\nsize ait olup olmadığını kontrol edin',
      view: 'Gör',
    },
    connectInstagramModal: {
      title: 'Instagram Hesabını Bağla',
      label: 'Kullanıcı Adı',
      placeHolder: 'Hesap bağlantısını girin',
      addAccount: 'Bu Benim, Hesabı Ekle',
      cancel: 'Bu Ben Değilim, İptal',
      button: 'Bağlan',
      errors: {
        somethingWrong: 'Bir sorun oluştu, lütfen tekrar deneyin',
        alreadyLinked: 'Bu kullanıcı adını başka bir kullanıcı kullanıyor',
      },
      viaInstagram: 'veya Instagram ile giriş yapın',
    },
    connectTwitterModal: {
      title: 'Twitter Hesabını Bağla',
      label: 'Kullanıcı Adı',
      placeHolder: 'Twitter kullanıcı adını girin',
      button: 'Bağlan',
      errors: {
        notExist: 'Böyle bir hesap yok. Lütfen geçerli bir Twitter kullanıcı adı girin',
        alreadyLinked: 'Bu kullanıcı adını başka bir kullanıcı kullanıyor',
        somethingWrong: 'Bir sorun oluştu, lütfen tekrar deneyin',
      },
    },
    connectFacebookModal: {
      title: 'Facebook Hesabını Bağla',
      label: 'Kullanıcı Adı',
      placeHolder: 'Facebook kullanıcı adını girin',
      button: 'Bağlan',
      errors: {
        shareLink:
          'Bu bağlantı profilinize değil, paylaşılan bir içeriğe götürüyor. Profilinizi açıp adresini kopyalayın',
        notExist: 'Böyle bir hesap yok. Lütfen geçerli bir Facebook kullanıcı adı girin',
        alreadyLinked: 'Bu kullanıcı adını başka bir kullanıcı kullanıyor',
        somethingWrong: 'Bir sorun oluştu, lütfen tekrar deneyin',
      },
      via: 'veya Facebook ile giriş yapın',
    },
    terms: {
      instagram: {
        one: 'Herkese açık profil',
        two: 'En az 100 takipçisi olan aktif hesap',
        three: '3 aydan eski en az 5 gönderi',
      },
      tikTok: {
        one: 'En az 500 takipçi',
        two: '3 aydan eski en az 5 videosu olan aktif hesap',
        three: 'Hesapta en az 500 beğeni',
      },
      twitter: {
        one: 'Herkese açık profil',
        two: 'En az 500 takipçisi olan aktif hesap',
        three: '3 aydan eski en az 5 gönderi',
      },
      facebook: {
        one: 'Herkese açık profil',
        two: 'En az 100 arkadaşı olan aktif hesap',
        three: '3 aydan eski en az 5 gönderi',
        four: 'Hikayeler herkese açık olmalı',
      },
    },
    errors: {
      duplicate: {
        title: '{{social}} profiliniz zaten başka bir hesaba bağlı',
        text: 'Sosyal medya profiliniz başka bir hesaba bağlı. Önce o bağlantıyı kesin, sonra tekrar deneyin',
        button: 'Kapat',
      },
      disconnect: {
        title: 'Hesabın Bağlantısı Kesilsin mi?',
        text: 'Sosyal görev için yeni hesabınızı, yeni oyun günü başladığında kullanabileceksiniz',
        button1: 'Evet, Bağlantıyı Kes',
        button2: 'Hayır, Kalsın',
      },
      userNameError: 'Geçersiz karakter. Yalnızca Latin harfleri, rakamlar, nokta ve alt çizgi kullanılabilir',
    },
    success: {
      linkInstagram: 'Instagram başarıyla bağlandı',
      unLinkInstagram: 'Instagram bağlantısı kesildi',
      linkTiktok: 'TikTok başarıyla bağlandı',
      unLinkTiktok: 'TikTok bağlantısı kesildi',
      linkTwitter: 'Twitter başarıyla bağlandı',
      unLinkTwitter: 'Twitter bağlantısı kesildi',
      linkFacebook: 'Facebook başarıyla bağlandı',
      unLinkFacebook: 'Facebook bağlantısı kesildi',
    },
  },
  playTasksHistory: {
    title: 'Görev Geçmişi',
    info: 'Görevlerinizin geçmişini ve ilerlemenizi burada görebilirsiniz',
    historyCard: {
      SocialTask: 'Sosyal Görev',
      VerificationTask: 'Görev Bul',
      MoveTask: 'Yürüme Görevi',
      PlayTask: 'Oyun Görevi',
    },
    emptyState: {
      title: 'Henüz Görev Yok',
      text: 'Henüz hiç günlük görev tamamlamadınız. Sorun değil, hemen şimdi başlayalım',
      button: 'Oynamaya Başla',
    },
    historyTaskDetails: {
      title: 'Görev Ayrıntıları',
      text: 'Toplanan Enerji, Ödül Cüzdanınızda jeton ödüllerine dönüştürülür. Görevle ilgili diğer ayrıntılar aşağıda',
      collectedEnergy: '{{earnedEnergy}} / {{maxEnergy}} Enerji Toplandı',
      viewRewardWaller: 'Ödül Cüzdanında Gör',
      details: {
        type: 'Tür:',
        type_SocialTask: 'Sosyal Görev',
        type_VerificationTask: 'Görev Bul',
        type_MoveTask: 'Yürüme Görevi',
        type_PlayTask: 'Oyun Görevi',
        petExp: 'Evcil Hayvan Deneyimi:',
        exp: '{{exp}} XP',
        date: 'Tarih:',
      },
    },
  },
  successTaskEnergyBlock: {
    text: 'Enerji',
    collectedEnergy: '{{earnedEnergy}} / {{maxEnergy}} Enerji Toplandı',
  },
  successTaskPetsExp: {
    text: 'Toplanan XP',
    collectedExp: '{{collectedExp}} XP',
  },
  checkout: {
    title: 'İşlemi Doğrulayın',
    text: 'Bilgileri tekrar kontrol edin ve işleminizi onaylayın',
    confirm: 'Onayla ve Satın Al',
    try: 'Tekrar Deneyin',
    cancel: 'İptal',
    purchasingFrom: 'Ödeme Yöntemi',
    available: 'Bakiye',
    deposit: 'Depozito',
    wallet: '{{coin}} Cüzdanı',
    loadingPurchasing: 'İşlem tamamlanıyor, lütfen uygulamayı kapatmayın...',
    free: 'Ücretsiz',
    whiteList: 'Beyaz Liste (1)',
    explorerUrl: "BscScan'de Gör",
    fields: {
      transaction: 'İşlem',
      value: 'Değer',
      amount: 'Tutar',
      totalSummary: 'Genel Toplam',
      from: 'Gönderen (Cüzdan)',
      to: 'Alıcı Adres',
      fee: 'Blockchain ücreti',
      modalTitle: 'İşlemi Onaylayın',
      toWallet: 'Alıcı (Cüzdan)',
      gamingWallet: 'Oyun Cüzdanı',
      mainWallet: 'Ana Cüzdan',
      confirm: 'Onayla',
      commissionFee: 'Komisyon Ücreti',
      nft: 'NFT',
      nftWallet: 'NFT Cüzdanı',
      nftMarketplace: 'NFT Pazar Yeri',
      gamePayment: '{{game}}: {{amount}} ödeme',
    },
    errors: {
      notEnoughCoinFunds: 'Yeterli paranız yok. Cüzdanınıza para yatırın',
      notEnoughCoinFundsMulti: 'Yeterli paranız yok. Başka bir ödeme yöntemi seçin veya cüzdanınıza para yatırın',
      bnbNotEnough: 'Bakiyenizdeki BNB gaz ücretini karşılamıyor. Lütfen cüzdanınıza BNB yatırın',
      notEnoughBalanceFunds: 'Yeterli paranız yok',
      notEnoughBalanceFundsMulti: 'Yeterli paranız yok. Başka bir ödeme yöntemi seçin',
      insufficientVirtualBalance: 'Sanal bakiyenizde yeterli para yok',
      notCharged: 'Ücret cüzdanınızdan alınmadı, yalnızca ağ ücreti alınmış olabilir',
      unsafeRequest: {
        title: 'Güvenliğiniz İçin Reddedildi',
        text: 'Oyun sunucusu, onayladığınızdan farklı bir şey istedi. Hiçbir şey imzalanmadı veya gönderilmedi',
      },
      priceRisen: {
        title: 'Fiyat Yükseldi',
        text: 'Ödeme gerçekleşmedi. Yeni fiyatı ve ücreti kontrol edip tekrar onaylayın',
      },
      anotherPayment: {
        title: 'Başka Bir Ödeme Sürüyor',
        text: 'Bu ödeme yapılmadı ve bunun için hiçbir tutar alınmadı. Diğerinin sonuçlanmasını bekleyip tekrar deneyin',
      },
      noAnswer: 'Blok zinciri yanıt vermedi. Hiçbir ödeme yapılmadı. Lütfen tekrar deneyin',
      chargePending: {
        title: 'Ödeme Bekleniyor',
        text: 'Bakiyenizden ödeme alınıp alınmadığı henüz belli değil. Size haber verilecek ve iki kez ödemeyeceksiniz',
      },
      balanceNotCharged: 'Bakiyenizden ödeme alınmadı. Lütfen tekrar deneyin',
    },
    purchasingFromCoins: {
      coins: 'Jetonlar',
      virtual: 'E-cüzdan',
      inapp: {
        ios: 'Apple',
        android: 'Google Pay',
      },
    },
    storePurchase: {
      loadings: {
        PURCHASE: 'Ödeme tamamlanıyor, lütfen uygulamayı kapatmayın...',
        FINALIZE: 'İşlem tamamlanıyor, lütfen uygulamayı kapatmayın...',
      },
      button: 'Tamam',
      storePurchaseError: {
        PURCHASE: {
          title: 'Bir Sorun Oluştu',
          message: 'Satın alma sırasında bir sorun oluştu. Lütfen tekrar deneyin\nHata Kodu: {{code}}',
        },
        FINALIZE: {
          title: 'Bir Sorun Oluştu',
          message: 'İşlem tamamlanırken bir sorun oluştu. Lütfen tekrar deneyin',
        },
      },
    },
  },
  charity: {
    title: 'Hayırseverlik',
    description:
      'Zolvane kullanıcıları, günlük gelirlerinin bir kısmını önceden seçtikleri bir hayır kurumuna bağışlar',
    current: 'Seçimim',
    dailyDonation: 'Ödüllerinizden Günlük Bağış',
    howItWorks: 'Nasıl Çalışır?',
    selectedOrganization: 'Seçilen Kuruluş',
    edit: 'Düzenle',
    organizations: 'Kuruluşlar',
    viewAll: 'Tümünü Gör',
    donated: 'Bağışlandı',
    buttonSave: 'Kaydet',
    loadingPercentage: 'İşleniyor.',
    saveSuccess: 'Günlük bağış yüzdesi değiştirildi',
    organizationsTitle: 'Tüm Kuruluşlar',
    infoRows: {
      address: 'Adres',
      website: 'Web Sitesi',
      email: 'E-posta',
      instagram: 'Instagram',
      twitter: 'Twitter',
    },
    readMore: 'Devamını Oku',
    hide: 'Gizle',
    donations: 'Bağışlar',
    totalSummary: 'Genel Toplam',
    time: {
      minuteAgo: 'dakika önce',
      minutesAgo: 'dakika önce',
      hourAgo: 'saat önce',
      hoursAgo: 'saat önce',
      dayAgo: 'gün önce',
      daysAgo: 'gün önce',
    },
    payout: 'Hayır Kurumu Ödemesi',
    noDonations: 'Henüz Bağış Yok',
    allDonations: 'Tüm Bağışlar',
    modals: {
      confirmPercentage: {
        title: 'İşleminizi Onaylayın',
        text: 'Bağış yüzdesi kazancınızı etkiler; bu pay doğrudan hayır kurumuna aktarılır. Bağış oranınızı değiştirmek istediğinizden emin misiniz?',
      },
    },
    editOrganization: 'Kuruluşu Düzenle',
    editOrganizationNotChosen: 'Bağış yapmak için en az bir kuruluş seçmelisiniz',
    loadingOrganizationChange: 'İşleniyor.',
    changeOrganizationSuccess: 'Hayır kurumu kaydedildi',
    organizationDetails: 'Kuruluş Ayrıntıları',
    selectDescription: 'Aşağıdaki listeden bir kuruluş seçin',
    chooseOrganization: 'Kuruluş Seç',
  },
  Marketplace: {
    title: 'Pazar Yeri',
    text: 'Pazar yerinde diğer kullanıcılardan evcil hayvan alabilir veya onlara satabilirsiniz',
    description: 'Çok yakında',
  },
  Feed: {
    title: 'Sosyal Akış',
    text: 'Tüm evcil hayvanları görebilir ve onlarla etkileşime geçebilirsiniz',
    description: 'Çok yakında',
  },
  Leaderboard: {
    LeaderboardDailyTasks: {
      title: 'Görev Liderleri',
      text: 'Diğer kullanıcıların ilerlemesini takip edin ve günlük görevlerde onlarla yarışın',
      emptyList: {
        title: 'Görev Liderleri Arasında Kimse Yok',
        text: 'Maalesef henüz hiçbir kullanıcı görev tamamlamadı. Ama endişelenmeyin, bu yakında değişir',
      },
      energy: 'Toplanan Enerji',
      task: 'Tamamlanan Görev',
    },
    LeaderboardPvpGames: {
      title: 'PvP Liderleri',
      text: 'Diğer kullanıcıların ilerlemesini takip edin, PvP oyunları oynayıp kazanarak onlarla yarışın',
      emptyList: {
        title: 'PvP Liderleri Arasında Kimse Yok',
        text: 'Maalesef henüz hiçbir kullanıcı oyun tamamlamadı. Ama endişelenmeyin, bu yakında değişir',
      },
      turnover: 'ZLV Ciro',
      totalTurnover: 'Toplam ZLV Cirosu',
      pnl: 'PNL (kazanç/kayıp)',
      games: 'Oynanan PvP Oyunu',
    },
    emptyScreen: {
      title: 'Oops!',
      text: 'Bir sorun var ama yakında düzelir. Ekranı aşağı çekmeyi dene.',
    },
  },
  playCollectedExperience: {
    screenTitle: 'Toplanan Deneyim',
    title: 'Evcil Hayvan Deneyimi',
    text: 'Tamamladığınız görev sayesinde evcil hayvanlarınız seviye atlamak için yeni XP topladı',
  },
  playSuccessScreen: {
    button: 'Diğer Görevleri Gör',
    button2: 'Ana Ekrana Dön',
    emptyStates: {
      VERIFY: {
        title: 'Bulma Görevi Tamamlandı',
        text: 'Tebrikler! Bugünkü Bulma görevini tamamladınız. Yarın yine bekleriz',
        failTitle: 'Bulma Görevi Başarısız',
        failText: 'Bugünkü Bulma görevi tamamlanamadı. Yarın yine gel',
      },
      MOVE: {
        title: 'Yürüme Görevi Tamamlandı',
        text: 'Tebrikler! Görev için gereken mesafenin tamamını yürüdünüz. Yarın yine bekleriz',
        failTitle: 'Yürüme Görevi Başarısız',
        failText: 'Bugünkü Yürüme görevini tamamlayamadınız. Yarın gelip yeniden deneyin',
      },
      SOCIAL: {
        title: 'Paylaşma Görevi Tamamlandı',
        text: 'Tebrikler! Paylaştığınız fotoğraf doğrulamadan geçti. Yarın yine bekleriz',
      },
      PLAY: {
        title: 'Oyun Tamamlandı',
        text: 'Tebrikler! Bugünkü oyunu tamamladınız. Yarın yine bekleriz',
        failTitle: 'Oyun Başarısız',
        failText: 'Maalesef oyunu tamamlayamadınız. Bir dahaki sefere daha iyisini yapabilirsiniz',
      },
    },
  },
  general: {
    howItWorks: 'Nasıl Çalışır?',
    comingSoon: 'Çok yakında',
    comingSoonDesc: 'Bu özellik henüz hazır değil.',
    copy: 'Kopyala',
    copiedToClipboard: 'Panoya Kopyalandı',
    createPet: 'Evcil Hayvan Yarat',
    next: 'İleri',
    or: 'veya',
    ok: 'TAMAM',
    loading: 'Yükleniyor.',
    loadMore: 'Daha Fazla Yükle',
    errors: {
      unknown: {
        title: 'Bilinmeyen Hata',
        message: 'Lütfen tekrar deneyin',
      },
      error: {
        title: 'Hata',
      },
      networkRequestFailed: {
        title: 'Ağ Hatası',
        message: 'Ağ isteği başarısız oldu. Tekrar deneyin',
      },
      TASK_WRONG_STATE: {
        title: 'Hata',
        message: 'Görevin süresi doldu, lütfen tekrar deneyin',
      },
      TASK_CREATE_FORBIDDEN: {
        title: 'Hata',
        message: 'Görevin süresi doldu, lütfen tekrar deneyin',
      },
      UNPREDICTABLE_GAS_LIMIT: {
        title: 'Cüzdan Sorunu',
        message:
          "Gaz ücreti hesaplanamıyor, işlem gerçekleşmeyecek. Gaz ücretini karşılayacak kadar paranız ve BNB'niz olduğundan emin olup tekrar deneyin",
      },
      INSUFFICIENT_FUNDS: {
        title: 'Yeterli Paranız Yok',
        message:
          "İşlem ücretini karşılayacak kadar paranız ve BNB'niz olduğundan emin olun. Cüzdanınıza kripto yatırıp tekrar deneyin",
      },
      fileIsTooBig: {
        title: 'Dosya Çok Büyük',
        text: "Görüntü dosyası {{size}} MB'den küçük olmalıdır",
      },
      cantOpenUrl: {
        text: "Cihazınız {{url}} URL'sini açamıyor. URL'yi kopyalayıp kendiniz açın",
      },
      gameAlreadyStarted: {
        text1: 'Oyun zaten başladı',
        text2: 'Lütfen başka bir oyun seçin',
      },
      gameBanned: {
        text1: 'Bu oyunu oynaman yasaklandı',
        text2: 'Yasak, yeni bir duyuruya kadar sürecek',
      },
      wrongGameStatus: {
        text: 'Oyun durumu hatalı',
      },
      emptyErrorScreen: {
        title: 'Oops!',
        text: 'Bir sorun var. Ama endişelenmeyin, kısa sürede düzelecek',
      },
      ops: {
        text1: 'Oops!',
        text2: 'Bir şeyler ters gitti :(',
      },
    },
    success: {
      title: 'Başarılı',
    },
    socialLoading: 'Bağlanıyor...',
    cancel: 'İptal',
    back: 'Geri',
    current: 'Mevcut',
    knowledgeBaseButton: 'Bilgi Bankasında Daha Fazlası',
    timerTitle: 'Kalan Süre',
    hint: '{{hint}}/{{maxHints}} İpucu',
    continue: 'Devam et',
    skip: 'Atla',
    steps: 'Adımlar',
    BUTTONS: {
      mintNewNft: 'Yeni NFT Mint Et',
      continue: 'Devam et',
      continueLater: 'Daha Sonra Devam Edin',
      mintNft: 'NFT Mint Et',
      select: 'Seç',
      startPlaying: 'Oynamaya Başla',
      start: 'Başlatma',
      learnMore: 'Daha Fazla Bilgi',
      playPvpGames: 'PVP Oyunları Oyna',
      goToWallet: 'Cüzdana Git',
      createNewOrder: 'Yeni Sipariş Oluştur',
      apply: 'Uygula',
      clear: 'Temizle',
      viewProfile: 'Profili Gör',
      buyForWithAmount: 'Satın Al: {{amount}}',
      cancel: 'İptal',
      delistNft: "NFT'yi Liste Dışı Bırak",
      delist: 'Liste Dışı Bırak',
      viewMarketplace: 'Pazar Yerini Gör',
      getStarted: 'Başlayın',
      reloadApp: 'Uygulamayı Yenile',
      createNewGame: 'Yeni Oyun Oluştur',
      exploreMoreGames: 'Diğer Oyunları Keşfet',
      viewGamesHistory: 'Oyun Geçmişini Gör',
      viewStatistics: 'İstatistikleri Gör',
      tryAgain: 'Tekrar Deneyin',
      createGame: 'Oyun Oluştur',
      topUpBalance: 'Bakiye Yükleme',
      continueToNextStep: 'Sonraki Adıma Geç',
      continueShopping: 'Alışverişe Devam Et',
      enableNow: 'Şimdi Etkinleştir',
      maybeLater: 'Belki Daha Sonra',
      backToSettings: 'Ayarlara Dön',
      turnOff: 'Kapat',
      purchaseFor: 'Satın Al: {{amount}}',
      purchase: 'Satın Alma',
      viewAll: 'Tümünü Gör',
      view: 'Gör',
      purchaseMore: 'Daha Fazla Satın Alın',
      viewDetails: 'Ayrıntıları Gör',
      readMore: 'Devamını Oku',
      hide: 'Gizle',
      viewChart: 'Grafiği Gör',
    },
    KEYS: {
      ranks: 'Rütbeler',
      price: 'Fiyat',
      chance: 'Olasılık',
      rank: 'Rütbe',
      sortedBy: 'Sırala',
      typeOfNft: 'NFT Türü',
      totalSummary: 'Genel Toplam',
      totalSuccessfulOrders: 'Toplam Başarılı Sipariş',
      totalPurchasesSummary: 'Toplam Satın Alma Tutarı',
      NFTs: 'NFT',
      profile: 'Profil',
      details: 'Ayrıntılar',
      numberAndLevel: '{{level}}. Seviye',
      numberAndHealth: '{{health}} Sağlık',
      deadByAge: 'Evcil Hayvan Yaşlandı ve Öldü',
      numberAndDaysAge: '{{days}} Günlük',
      yourNFT: "NFT'niz",
      vs: 'VS',
      opponentsNFT: "Rakibin NFT'si",
      yourPoints: 'Puanınız',
      opponentsPoints: 'Rakibin Puanı',
      type: 'Tür',
      gameSettings: 'Oyun Ayarları',
      difficulty: 'Zorluk',
      mode: 'Mod',
      livesCount: 'Can Sayısı',
      yourAccount: 'Hesabınız',
      leaderboardPlace: 'Liderlik Tablosundaki Yer',
      timeLeft: 'Kaldı',
      ticketsAmount: 'Bilet Sayısı',
      tickets: 'Biletler',
      winner: 'Kazanan',
      prizes: 'Ödüller',
      won: 'Kazanıldı',
      hash: 'Hash',
      date: 'Tarih',
      roundId: 'Tur Kimliği',
      chainResults: 'Sonuçlar',
      globalSeed: 'Global Tohum',
      gamesHistory: 'Oyun Tarihi',
      users: 'Kullanıcı',
    },
    FILTERS: {
      byDate: {
        Day: 'Bugün',
        Week: 'Son 7 gün',
        Month: 'Son 30 gün',
      },
    },
    ALERTS: {
      notEnoughCoinsOnGamingWallet:
        'Oyun cüzdanınızda oyuna katılmak için yeterli jeton yok. Oynamaya başlamak için yükleme yapın',
    },
    MERGED: {
      selectText: '{{text}} Seçin',
    },
    DECLINATION: {
      Ticket: {
        one: 'Bilet',
        two: 'Biletler',
        five: 'Biletler',
      },
    },
  },
  modal: {
    mintPetLeave: {
      title: 'Çıkmak İstiyor musunuz?',
      text: 'Evcil hayvanınızı yaratmayı neredeyse bitirdiniz. Şimdi vazgeçmeyin!',
      keep: 'Evcil Hayvanı Tamamla',
      leave: 'Evet, Çık',
    },
    ModalFreeRank: {
      title: 'Büyük Bir Bonusu Kaçırıyorsunuz!',
      text: "Darphanede en yüksek rütbeli NFT'leri basanlara verilen {{amount}} ZLVP (${{dollarValue}}) tutarındaki bonusu kaçırmak istediğinizden emin misiniz?",
      highest: 'Bonusumu Al',
      proceed: 'Bonussuz Devam Et',
    },
    askForPermissions: 'İzin İste',
    goToSettings: 'Ayarlara Git',
    try: 'Tekrar Deneyin',
    cancel: 'İptal',
    deletePhoto: 'NFT Fotoğrafı Silinsin mi?',
    deletePhotoInfo: 'Fotoğrafınızı silmek istediğinizden emin misiniz?',
    yesDelete: 'Evet, Sil',
    noCancel: 'Hayır, İptal',
    changeRank: 'Rütbeyi Değiştirmek İstiyor musunuz?',
    changeRankInfo: 'Darphane sürecinin ilk adımına döneceksiniz',
    changeRankGo: 'Rütbeyi Değiştir',
    upgradeRank: {
      title: '"{{slug}}" Sıralamasına Yükselt',
      text: 'Bazı özellikler daha yüksek rütbelerde açılır. Bu özelliğe erişmek için rütbenizi yükseltin',
      upgradeToRank: 'Sıralamayı Yükselt',
      cancel: 'İptal',
    },
    savingName: 'İsim kaydediliyor, bu biraz zaman alabilir. Lütfen uygulamayı kapatmayın',
    generatingNFT: 'Biraz sihir yapıyorum. Bu genellikle birkaç dakika sürer...',
    generateNewNFT: {
      title: 'Önceki Adıma Dönülsün mü?',
      text: 'Geri dönerseniz ilerlemenizi kaybedersiniz. Evcil hayvanınız benzersiz, tıpatıp aynısını yeniden yaratamayız',
      yesGenerate: 'Evet, Geri Dön',
      noKeep: 'Hayır, Burada Kal',
    },
    askForCameraPermissions: {
      title: 'Kamera İzni Yok',
      text: 'Bu özelliği kullanabilmek için kamera izni vermeniz gerekir',
    },
    askForLocationPermissions: {
      title: 'Konum İzni Yok',
      text: 'Bu özelliği kullanabilmek için konum izni vermeniz gerekir',
    },
    askForCameraRollPermissions: {
      title: 'Film Rulosu İzni Yok',
      text: 'Bu özelliği kullanabilmek için Film Rulosu izni vermeniz gerekir',
    },
    askForLocationPermissionsWeb: {
      title: 'Konum İzni Yok',
      text: 'Bu özelliği kullanabilmek için konum izni vermeniz gerekir',
      additionalText: '. Ayarlara gidip konum iznini açın',
      button: 'Kapat',
    },
    nftPreview: {
      title: 'NFT Önizlemesi',
      text: 'Bu, evcil hayvanınızın önizlemesi',
    },
    confirmation: {
      title: 'Emin misiniz?',
      text: 'Devam etmek için lütfen işleminizi onaylayın',
      yes: 'Evet, Onayla',
      cancel: 'İptal',
    },
    modalChangeLanguage: {
      screenTitle: 'Dili Değiştir',
      button: 'Değiştirme',
    },
  },
  navigationBar: {
    wallet: {
      MAIN: 'Ana',
      NFT: 'NFT',
      REWARDS: 'Ödüller',
      GAMING: 'Oyun',
    },
    tasks: {
      active: 'Aktif',
      history: 'Tarih',
    },
    admin: {
      verify: 'Doğrula',
      dashboard: 'Panel',
    },
    referrals: {
      invites: 'Davetler',
      all: 'Tavsiyelerim',
    },
    collections: {
      collection: 'Koleksiyon',
      mystery: 'Gizemli Kutular',
    },
    tooltip:
      'Burası cüzdan sekmesi. Bakiyenizi ve ödüllerinizi burada görebilir; jeton çekebilir, yatırabilir, talep edebilir ve takas edebilirsiniz',
  },
  AppState: {
    GameMaintenanceState: {
      title: 'Oyun Bakımda',
      text: 'Zolvane görevleri bakımda olduğu için şu anda kullanılamıyor. Rahatsızlık için özür dileriz, kısa süre sonra tekrar gelin',
      button: 'Anladım',
    },
    FullMaintenanceState: {
      title: 'Uygulama Bakımda',
      text: 'Zolvane uygulaması bakımda olduğu için şu anda kullanılamıyor. Rahatsızlık için özür dileriz, kısa süre sonra tekrar gelin. Gelişmeleri sosyal medyamızdan takip edin',
    },
    GlobalErrorState: {
      title: 'Planlanmamış Bakım',
      text: 'Zolvane uygulaması geliştirilmeye devam ediyor ve şu anda planlanmamış bir bakım yapıyoruz. Rahatsızlık için özür dileriz, kısa süre sonra tekrar gelin',
      button: 'Tekrar Dene',
    },
    UpdateRequiredState: {
      title: 'Güncelleme Mevcut',
      text: "Uygulamanın bu sürümü güncel değil. Kullanmaya devam etmek için lütfen uygulamayı {{store}} Store'dan güncelleyin",
      button: 'Güncelleme',
      cancel: 'Şimdi Değil',
      error: "Bağlantıyı açamıyorum. {{store}} Store'u kendiniz açın ve en yeni sürümü indirin",
    },
    UpdateRequiredStateWeb: {
      title: 'Uygulama Güncelleniyor...',
      text: 'Uygulama şu anda güncelleniyor, lütfen birkaç dakika sonra tekrar deneyin',
      button: 'Tekrar Deneyin',
    },
    NoNetworkConnectionState: {
      title: 'Bağlantı Yok',
      text: 'İnternet bağlantınızda bir sorun var gibi görünüyor. Uygulamanın düzgün çalışması için internet gerekir',
      button: 'Anladım',
      reconnected: 'Yeniden bağlanıldı!',
      reconnecting: 'Bağlantı kesildi. Yeniden bağlanılıyor.',
    },
  },
  ranks: {
    rankLongTitle: 'Sıralama: {{rank}}',
    level: '{{level}} LVL',
    upgradeRankButton: 'Sıralamayı Yükselt',
    upgradeText:
      'Şu anki rütbenizdeki tüm seviyelere ulaştınız. {{rank}} Rütbesine yükselip performansınızı artırmanın zamanı geldi',
    lockedText: '{{rank}} Rütbesi darphanede sunulmuyor. Ona seviye atlayıp oyunda ilerleyerek ulaşabilirsiniz',
    perDay: 'Günlük',
    dailyUnlock: 'Günlük Kilit Açma',
    foodConsumption: 'Günlük Tüketim',
    maxAge: 'Max. Yaş',
    days: 'Gün',
    list: {
      free: {
        title: 'Ücretsiz',
        infoText:
          'Ücretsiz Rütbe, uygulamayı ve özelliklerini keşfetme fırsatı verir. Ancak bir NFT satın almadan veya evcil hayvanınızın rütbesini yükseltmeden ödül talep edemez ya da çekemezsiniz',
      },
      starter: {
        title: 'Başlangıç',
      },
      common: {
        title: 'Ortak',
      },
      uncommon: {
        title: 'Yaygın olmayan',
      },
      unusual: {
        title: 'Olağandışı',
      },
      rare: {
        title: 'Nadir',
      },
      mystical: {
        title: 'Mistik',
      },
      legendary: {
        title: 'Efsanevi',
      },
      epic: {
        title: 'Destansı',
      },
      exotic: {
        title: 'Egzotik',
      },
      royal: {
        title: 'Kraliyet',
      },
      diamond: {
        title: 'Elmas',
      },
    },
    ranksDetailedInfoScreen: {
      button: 'NFT Mint Et',
      current: 'Mevcut',
    },
    rankDetailedInfo: {
      reward: {
        title: 'Günlük Ödül ≈ {{reward}} ≈ {{usd}}',
        text: 'Tüm günlük görevler tamamlandığında kazanılan tahmini günlük jeton ödülü',
        warning: 'Bu değer, evcil hayvanın kazanma kapasitesine ilişkin yalnızca bir tahmindir ve değişebilir',
        warningFree:
          'Ücretsiz rütbe, oyunda rastgele ödül kazanma şansı verir. Ücretsiz rütbe için garantili ödül yoktur',
      },
      rate: {
        title: 'Günlük Kilit Açma Oranı ≈ {{reward}} ({{rate}}) ≈ {{usd}}',
        text: 'Kullanılabilir VZLVP ödüllerinizin {{percent}}% kadarını ana cüzdanınıza aktarabilirsiniz. Talep ettiğiniz jetonları takas edebilir, başka bir cüzdana gönderebilir veya çekebilirsiniz',
        alert: 'Geri kalan VZLVP jetonları beklemededir ve Kilitli Cüzdanda saklanır',
      },
      consumption: {
        title: 'Mama Tüketimi = {{consumption}}',
        text: 'Evcil hayvanınız her gün jeton tüketir. Zamanında beslenmezse sağlığını kaybeder ve ölebilir',
      },
      age: {
        title: 'En Yüksek Yaş = {{maxAge}} Gün',
        text: "NFT'niz bu yaşa gelince ölür ve onu geri yüklemeniz gerekir",
        alert:
          "Rütbe yükseltme, evcil hayvanınızın yaşını 0'a döndürür ve yükseltilen sanal evcil hayvan yeni rütbenin yaş sınırına göre yaşar. NFT'yi geri yükledikten sonra 1. seviyeden başlarsınız",
      },
    },
    modalWhatIsRank: {
      title: 'Rütbe Nedir?',
      buttonAvailable: 'Mevcut Rütbeleri Gör',
      buttonAll: 'Tüm Rütbeleri Gör',
      text: 'Rütbe, evcil hayvanınızın temel özelliklerinden biridir. Günlük ödülü, ödüllerin kilidinin ne kadar hızlı açıldığını, evcil hayvanınızın ne kadar mama istediğini ve ne kadar yaşayabileceğini etkiler',
    },
    checkoutUpgradeRank: {
      title: 'Sıralamayı Yükselt',
      text: 'Rütbe ne kadar yüksekse evcil hayvanınız o kadar çok ödül kazanır',
      upgradeTo: 'Yükseltme',
      transaction: '"{{name}}" NFT\'sini {{rank}} Rütbesine Yükseltme',
    },
    successUpgradeRank: {
      title: 'Sıralama Yükseltildi!',
      text: "NFT'nin rütbesi başarıyla yükseltildi. Günlük görevleri tamamlayın ve daha da fazla ödül kazanın",
      backToPet: 'Evcil Hayvanı Gör',
    },
  },
  localNotifications: {
    moveToEarnFinished: {
      title: 'Yürüme görevi bitti',
      message: 'Uygulamayı açın ve ne kadar Enerji topladığınızı görün',
    },
    noPets: {
      title: 'Evcil hayvanınızı edinmek için acele edin',
      message: "İlk evcil hayvanınızı edinin ve Zolvane'deki harika yolculuğunuza başlayın",
    },
  },
  monthPicker: {
    month1: 'Ocak',
    month2: 'Şubat',
    month3: 'Mart',
    month4: 'Nisan',
    month5: 'Mayıs',
    month6: 'Haziran',
    month7: 'Temmuz',
    month8: 'Ağustos',
    month9: 'Eylül',
    month10: 'Ekim',
    month11: 'Kasım',
    month12: 'Aralık',
    selectMonth: 'Seç',
  },
  staking: {
    stakeLoading: 'Artırma etkinleştiriliyor, uygulamayı kapatmayın...',
    unStakeLoading: 'Artırma kaldırılıyor, uygulamayı kapatmayın...',
    general: {
      dailyBoost: 'Günlük Takviye',
      ended: 'Bitiş Tarihi',
      summary: 'Toplam',
      days: '{{days}} Gün',
      current: 'Mevcut Takviye',
    },
    plans: {
      text: 'Her Artırma seçeneği, kilit süresini ve bonusu belirler',
      days: ' Günler',
      boost: 'En Fazla {{boost}}% Artış',
      title: 'Artırma Seçenekleri',
    },
    welcomeScreen: {
      title: 'Artırma',
      headerTitleStart: 'Ek Kazanç: ',
      headerTitleCenter: 'En Fazla {{number}}%',
      headerTitleEnd: ' Artırma ile',
      headerText: 'Jetonlarınızı belirli bir süre kilitleyerek oyun içi ödüllerinizi artırabilirsiniz',
      stake: {
        title: 'Artırma Seçenekleri',
        text: 'Ödül desteği veya faiz için ZLV ve ZLVP jetonlarınızı yatırın',
      },
      lock: {
        title: 'Kilit Dönemi',
        text: 'Jetonlarınız, seçenekte belirtilen süre boyunca kilitli kalır',
      },
      calculation: {
        title: 'Güçlendirme Hesaplaması',
        text: 'Güçlendirme, günlük ödüllerinize göre her gün yeniden hesaplanır',
        alert: 'Ödülleriniz değişirse destek de değişir. Mevcut desteği her zaman görebilirsiniz',
      },
      button: 'Artırmayı Etkinleştir',
    },
    optionsScreen: {
      toastAlready: 'Artırma seçeneği zaten etkin',
      button: 'Devam et',
      screenTitle: 'Artırma Seçeneği',
      title: 'Artırma Seçeneğini Seçin',
      text: 'Jetonlarınız için bir artırma seçeneği belirleyin. Aynı anda birden fazla seçenek kullanabilirsiniz',
      ZLVP: {
        title: 'ZLVP ile Artırma',
        text: 'ZLVP jetonlarınızı belirli bir süre kilitleyin, günlük ödülleriniz için destek alın!',
      },
    },
    plansScreen: {
      selectPlan: 'Opsiyon Seçiniz',
      title: 'Artırma Seçeneğini Seçiniz',
      headerTitle: 'Opsiyon Seçiniz',
      headerText:
        'Seçtiğiniz tutar, dönem sonuna kadar akıllı sözleşmede kilitli kalır. Aynı anda yalnızca bir plana yatırım yapabilirsiniz',
      headerInfoText: 'Hangi Planı Seçmeli?',
      lock: {
        title: 'Kilit Süresi = {{days}} Gün',
        description: 'Kilit süresi, jetonlarınızın kilitli kaldığı ve bonusun etkin olduğu süredir',
      },
      boost: {
        title: 'Boost = ~{{boost}} %',
        description: 'Ödül desteği, oyun içi ödüllerinizi belirli bir yüzdeyle artırır',
      },
      calculation: {
        title: 'Boost = ~{{boost}} %',
        description: 'Destek, ödüllerinize göre her gün yeniden hesaplanır',
        alert: 'Ödülleriniz değişirse destek de değişir. Mevcut desteği her zaman görebilirsiniz',
      },
      button: 'Devam et',
    },
    coinsInputScreen: {
      title: 'Jeton Miktarını Seçin',
      button: 'Günlük Takviyeyi Hesaplayın',
      button2: 'Adımı Atla',
      loading: 'Günlük takviye hesaplanıyor...',
      available: 'Mevcut: ',
      maxButton: 'Maks',
      errors: {
        digits: 'Yalnızca rakam girin',
        max: 'Bakiyenizde yeterli jeton yok. Lütfen başka bir tutar girin veya para yatırın',
        min: 'Tutar en az {{limit}} {{coin}} olmalıdır',
        maxStack: 'Tutar en fazla {{limit}} {{coin}} olabilir',
      },
      maxBoost: 'Artış almak için {{amount}} {{coin}} kilitleyin',
      maxBoostModal: {
        title: 'Güçlendirmenizi En Üst Düzeye Çıkarın',
        text: 'Önerilen tutarı kilitleyin ve bu seçenekteki en yüksek desteği alın!',
        button: 'Madeni Para Ekle',
        deposit: {
          title: 'Optimal Mevduat = {{amount}} {{coin}}',
          text: 'En yüksek getiri için en uygun jeton sayısı. Değer, evcil hayvanlarınızın sayısına ve özelliklerine bağlıdır',
        },
        boost: {
          title: 'En Yüksek Günlük Artış = {{boost}}%',
          text: 'Artış, ödüllerinize göre her gün yeniden hesaplanır. Onu yükseltmek için daha fazla jeton ekleyebilirsiniz, ancak kilit süresi baştan başlar',
        },
      },
    },
    dailyBoostScreen: {
      title: 'Günlük Takviye',
      headerTitle: 'Daily Boost = ',
      headerText: 'Destek, seçeneğin kilit süresi boyunca etkin olur; süre sonunda jetonları talep edebilirsiniz',
      button: 'Onayla',
      confirmationModal: {
        title: 'Onayla',
        keys: {
          from: 'Gönderen',
          duration: 'Süre',
          endingOn: 'Bitiş Tarihi',
          dailyBoost: 'Günlük Takviye',
          summary: 'Tutar',
        },
        values: {
          from: 'Ana Cüzdan',
          duration: '{{plan}}, {{days}} Gün',
        },
      },
    },
    successScreen: {
      title: 'Artırma Başarıyla Etkinleştirildi',
      button: 'Cüzdana Dön',
      text: 'Jetonlarınız yatırıldı ve plan sonuna kadar kilitli kalacak. Plan bittiğinde, jetonları cüzdanınıza geri almak için "Jetonları Alın" düğmesini kullanmanız gerekir',
    },
    successUnStakeScreen: {
      title: 'Artırma Başarıyla Kaldırıldı',
      text: 'Jetonlarınızın kilidini başarıyla kaldırdınız. Jetonlar Ana Cüzdanınıza iade edildi',
      button: 'Cüzdana Dön',
    },
    alreadyScreen: {
      title: 'Artırma',
      headerTitle: 'Plan Ayrıntıları',
      headerText:
        'Jetonlarınız yatırıldı ve plan sonuna kadar kilitli kalacak. Plan bittiğinde jetonları Ana Cüzdanınıza aktarabilirsiniz',
      headerInfoText: 'Nasıl Çalışır?',
      confirmationModal: {
        title: 'İşlemi Onaylayın',
        keys: {
          from: 'Alıcı Cüzdan',
          duration: 'Süre',
          endingOn: 'Bitiş Tarihi',
          dailyBoost: 'Günlük Takviye',
          summary: 'Genel Toplam',
        },
        values: {
          from: 'Ödül Cüzdanı',
          duration: '{{plan}}, {{days}} Gün',
        },
      },
      staked: {
        title: '{{coin}} Artırma',
        text: 'Etkin plan. Daha fazla jeton ekleyebilirsiniz',
        timerTitle: 'Kalan Süre',
        staking: 'Artırma:',
        deposit: 'Yatırma Tarihi:',
        end: 'Bitiş Tarihi:',
        boost: 'Daily Boost:',
        summary: 'Toplam:',
        buttonAdd: 'Daha Fazla Jeton Ekleyin',
        buttonUpgrade: 'Planı Yükselt',
        buttonUnstake: 'Jetonları Alın',
        modalAddCoins: {
          title: 'Daha Fazla Jeton Eklensin mi?',
          text: 'Jeton eklediğinizde artırma seçeneğiniz yatırılan tutara göre yeniden hesaplanır ve sayaç baştan başlar',
          button1: 'Jeton Ekle',
          button2: 'İptal',
        },
        modalUpgrade: {
          title: 'Plan Yükseltilsin mi?',
          text: 'Artırma seçeneğinizi yükselttiğinizde, yatırılan tutara göre yeniden hesaplanır ve sayaç baştan başlar',
          button1: 'Yükselt',
          button2: 'İptal',
        },
      },
    },
  },
  timer: {
    captions: {
      day: 'Günler',
      hour: 'Saatler',
      min: 'Min',
      sec: 'Sec',
    },
    newDay: 'Yeni gün',
    refreshed: 'Görevleriniz yenilendi',
  },
  referrals: {
    myReferrer: 'Sizi bu kullanıcı davet etti',
    referralCode: 'Sizin Ref. Kodunuz',
    referralLink: 'Ref. Bağlantınız',
    header: {
      title: 'Yeni Kullanıcılar Davet Edin',
      text: 'Başka kullanıcılar davet edin ve tavsiye programımızla daha da fazla kazanın. Nasıl çalıştığını aşağıda görebilirsiniz',
      infoText: 'Nasıl Çalışır?',
    },
    direct: {
      title: 'Doğrudan Yönlendirme - {{directPercentage}}%',
      text: 'Arkadaşlarınızın kazandığı tüm ödüllerden {{directPercentage}}% pay alırsınız',
    },
    indirect: {
      title: 'Dolaylı Yönlendirme - {{inDirectPercentage}}%',
      text: 'Arkadaşlarınızın arkadaşlarının kazandığı tüm ödüllerden {{inDirectPercentage}}% pay alırsınız',
    },
    gaming: {
      title: 'Oyun Bonusları',
      text: 'Yönlendirme bonusları hem PvP oyunlarında hem de oyun görevlerinde geçerlidir',
    },
    buttonShare: 'Kullanıcı Davet Et',
    invitedReferrals: {
      card: {
        direct: 'Doğrudan Yönlendirmeler',
        indirect: 'Dolaylı Yönlendirmeler',
        active: 'Aktif Yönlendirmeler (Doğrudan)',
        turnover: 'Toplam Ciro',
      },
      viewReward: 'Ödülleri Gör',
      indirectModal: {
        title: 'Dolaylı Yönlendirme',
        text: 'Bu kullanıcıyı arkadaşlarınızdan biri davet etti',
      },
      header: {
        title: 'Davet Edilen Yönlendirmeler',
        text: 'Davet ettiğiniz tüm yönlendirmeleri burada görebilirsiniz. Tüm koşulları yerine getirdiyseniz günlük artışınız da burada görünür',
        infoText: 'Daily Boost Nasıl Çalışır?',
        list: 'Yönlendirmeler',
        sort: 'Sırala',
        filter: {
          CreatedAt: 'En Yeni',
          UserEnergy: 'Enerji',
        },
      },
    },
    emptyScreen: {
      title: 'Oops!',
      text: 'Bir sorun var. Ama endişelenmeyin, kısa sürede düzelecek. Ekranı aşağı çekmeyi deneyin.',
    },
    emptyList: {
      title: ' Henüz Davet Edilen Yönlendirme Yok',
      text: 'Henüz hiç kullanıcı davet etmediniz. Sorun değil, hemen şimdi başlayalım',
    },
    allInvitedReferralsScreen: {
      title: 'Davet Edilen Tüm Yönlendirmeler',
    },
    inviteUsersScreen: {
      title: 'Kullanıcı Davet Et',
      text: 'Zolvane uygulamasını indirin ve yönlendirme kodunu girin',
      myNFT: "Evcil Hayvan NFT'm",
      collectedEnergy: 'Toplanan Enerji',
      leaderBoard: 'Liderlik Tablosundaki Yer',
      button: 'Kodu Paylaş',
      download: 'Zolvane Uygulamasını İndirin:',
    },
    referralCard: {
      title: 'Yönlendirme Kodu Kullanın',
      text: 'Ek bonuslar kazanmak için yönlendirme kodunu girin',
      button: 'Kodu Girin',
    },
    referrerModal: {
      title: 'Yönlendirme Kodu',
      text: 'Yönlendirme kodunu girin, çeşitli indirimler ve bonuslar kazanın',
      label: 'Yönlendirme Kodu',
      placeHolder: 'Yönlendirme kodunu girin',
      noCode: 'Kodunuz yok mu? ',
      apply: 'Yönlendirmeler hakkında bilgi edinin',
      button: 'Yönlendirme Kodunu Gönder',
      success: {
        toastSuccess: {
          title: 'Yönlendirme kodu gönderildi',
          text: 'Artık tüm özellikleri kullanabilirsiniz',
        },
      },
      error: {
        empty: 'Yönlendirme kodu boş bırakılamaz',
        incorrectCode: 'Yanlış kod. Yönlendirme kodu mevcut değil veya süresi dolmuş',
        toastError: {
          title: 'Yanlış Kod',
          text: 'Yönlendirme kodu mevcut değil veya süresi dolmuş',
        },
        forbidden: 'Bu cihazda yönlendirme kodu kullanılamaz',
        toastForbidden: {
          title: 'İzin Verilmiyor',
          text: 'Bu cihazda yönlendirme kodu kullanılamaz',
        },
        toastAlreadyLinked: {
          title: 'Zaten Kullanıldı',
          text: 'Hesabınızda daha önce bir yönlendirme kodu kullanıldı',
        },
      },
    },
    boostCards: {
      cardTitle: 'Günlük Artış = {{boost}}%',
      cardText: 'Davet etmeniz gereken: ',
      users: ' Kullanıcılar',
      text: 'Ne kadar çok kullanıcı davet ederseniz günlük artışınız o kadar yükselir',
      button: 'Ödülleri Gör',
    },
    howBoostWorks: {
      title: 'Günlük Ödülleriniz İçin Artış Kazanın',
      text: 'Kullanıcı davet edin ve belirli bir yönlendirme sayısına ulaştığınızda günlük ödülleriniz için destek alın. Destek, bu sayıya ulaştığınızda otomatik olarak uygulanır',
      alert:
        'Destek her gün yeniden hesaplanır ve yalnızca her gün oynayıp {{rewardEnergyThreshold}} Enerjiye ulaşan aktif yönlendirmeler için geçerlidir',
    },
    modalReferee: {
      title: 'Yönlendirmenizle Tanışın',
      text: 'Davet ettiğiniz kullanıcının sosyal medyasını ziyaret ederek onu daha yakından tanıyabilirsiniz',
      energy: 'Toplanan Enerji (24 sa)',
    },
  },
  aiQuoteInfo: {
    alertCard: {
      overload: {
        title: 'Sistem Aşırı Yüklü',
      },
      dailyAttempts: {
        title: 'Kalan Girişimler: {{attempts}}',
      },
    },
    modalInfo: {
      title: 'Hayal Gücünüzden NFT',
      text: 'Yapay zeka teknolojisiyle NFT oluşturabilirsiniz, ancak bu çok maliyetli bir işlemdir. Yoğunluk nedeniyle bazen geçici olarak kullanılamayabilir',
      daily: 'Son 24 Saatteki Kullanım = ',
      dailyText:
        '24 saat içinde yapay zeka teknolojisiyle en fazla {{amount}} benzersiz evcil hayvan oluşturabilirsiniz',
      systemLoad: 'Sistem Yükü = {{load}}',
      systemLoadText: 'Yoğun talep nedeniyle sistem bazen aşırı yüklenebilir. Biraz beklemeniz gerekir',
      load: {
        low: 'Düşük',
        medium: 'Orta',
        high: 'Yüksek',
        overloaded: 'Aşırı Yüklü',
      },
      systemUsage: 'Sistem Kullanımı = {{percentage}}%',
      systemUsageText: 'Sistem Beta sürümündedir ve şu anda günde yalnızca sınırlı sayıda kullanılabilir',
    },
    modalErrorNoMints: {
      title: 'Mint Hakkı Kalmadı',
      text: 'Üzgünüz, bugünkü darphane haklarının tümü kullanıldı. Ama endişelenmeyin, yapay zekayla NFT basmayı yarın deneyebilirsiniz',
      button1: 'Fotoğraftan Mint Et',
    },
    modalErrorOverLoad: {
      title: 'Sistem Aşırı Yüklü',
      text: 'Üzgünüz, diğer kullanıcıların yoğunluğu nedeniyle yapay zeka darphanesi şu anda aşırı yüklü. Yeniden kullanılabildiğinde size haber vereceğiz',
      button1: 'Fotoğraftan Mint Et',
    },
  },
  howTo: {
    fee: {
      stepOne: {
        title: 'Blockchain Ücreti Yaklaşıktır',
        text: 'Ücret BNB ile ödenir. Kesin tutar ancak işlem gerçekleştiğinde belli olur',
      },
      stepTwo: {
        title: 'Jetonlarda Daha Yüksek Ücret',
        text: 'BNB ile ödeme tek işlemde tamamlanır. Diğer jetonlar için onay ve gerçekleştirme olmak üzere iki işlem gerekir, bu yüzden daha yüksek ücret ödersiniz',
      },
    },
    charity: {
      stepOne: {
        title: 'Hayvan Kuruluşlarına Yardım Edin',
        text: 'Listeden bir hayır kurumu seçin ve günlük ödüllerinizin bir kısmını ona bağışlayın',
      },
      stepTwo: {
        title: 'İstediğiniz Yüzdeyi Belirleyin',
        text: 'Günlük ödüllerinizin %1 ile %100 arasındaki bir bölümünü bağışlayın. Yüzdeyi istediğiniz zaman değiştirebilirsiniz',
      },
    },
    play: {
      button: 'Oynamaya Başla',
      stepOne: {
        title: 'Görevler İçin Evcil Hayvanlarınızı Seçin',
        text: 'Katılacak evcil hayvanları seçin. Sıradaki ilk evcil hayvan Sosyal Görevi yapar ve ana evcil hayvanınız olarak gösterilir',
      },
      stepTwo: {
        title: 'Enerji Yenileyin',
        text: 'Enerjinizi yenilemek için görevleri 24 saat içinde tamamlayın. 100 Enerji puanıyla, evcil hayvanlarınızın kazanabileceği en yüksek ödülü alırsınız. Sayaç 00:00 olduğunda Enerji sıfırlanır',
      },
      stepThree: {
        title: 'Ödül Kazanın',
        text: 'Oyun turu bittiğinde Enerjiniz ödüllerle değiştirilir. Miktar, evcil hayvanlarınızın rütbelerine, seviyelerine ve diğer özelliklerine bağlıdır',
      },
      stepFour: {
        title: "NFT'lerinizi Güçlendirin",
        text: 'Daha çok ödül almak ve liderlik tablosunda yükselmek için evcil hayvanlarınıza seviye atlatın, rütbelerini yükseltin ve yenilerini basın',
      },
    },
    referrals: {
      button: 'Kullanıcı Davet Et',
      stepOne: {
        title: 'Yönlendirme Kodunuzu Paylaşın',
        text: 'Zolvane uygulamasına kullanıcı davet edin, onlar oynadıkça siz de kazanın. Doğrudan tavsiyelerden {{direct}}%, dolaylı tavsiyelerden {{inDirect}}% pay alırsınız',
      },
      stepTwo: {
        title: 'Günlük Görevler İçin Destek Alın',
        text: 'Günlük ödüllerinize destek almak için belirli sayıda aktif kullanıcı davet edin. Ayrıntıları "Tavsiyelerim" sekmesinde bulabilirsiniz',
      },
      stepThree: {
        title: 'Daha Fazla İndirim Kazanın',
        text: "Yeni kullanıcılar davet edin, NFT'lerde mint indirimi kazanın. Kodunuzu giren kullanıcılar da indirim alır",
      },
      stepFour: {
        title: 'Oyun Bonusları Kazanın',
        text: 'Kazanılan her oyun ve yapılan her yükleme için doğrudan tavsiyeler size tutardan {{direct}}%, dolaylı tavsiyeler ise {{inDirect}}% pay kazandırır',
      },
    },
    availableRewards: {
      stepOne: {
        titleOne: 'Ödüllerinizin ',
        titleTwo: "'ini Talep Edin",
        text: 'Kullanılabilir VZLVP ödüllerinizin {{percent}}% kadarını ana cüzdanınıza aktarabilirsiniz. Talep ettiğiniz jetonları takas edebilir, başka bir cüzdana gönderebilir veya çekebilirsiniz',
      },
      stepTwo: {
        title: 'Talep İşlemi',
        text: "Talep, VZLVP'nizi ZLVP'ye dönüştürüp Ana Cüzdanınıza aktaran bir blok zinciri işlemidir. İşlem tamamlanır tamamlanmaz jetonları kullanabilirsiniz",
      },
      stepThree: {
        title: "VZLVP'yi Şununla Takas Edin: ",
        text: 'Yapay zeka destekli pazar yerimiz açıldığında ödüllerinizi ZLVAI ile takas edebileceksiniz',
      },
      stepFour: {
        title: 'Negatif Bakiye',
        text: 'İyileştirme, seviye yükseltme ve diğer oyun içi işlemleri kilitli ödüllerinizle ödeyebilirsiniz. Bu durumda kullanılabilir bakiyeniz sıfırın altına inebilir, ancak kilitli tutarınızdan fazla eksiye düşmez',
      },
      alert: 'Geri kalan VZLVP jetonları beklemededir ve Kilitli Cüzdanda saklanır',
    },
    lockedRewards: {
      stepOne: {
        title: 'Kilitli Ödüller',
        text: 'Yeni ödüller, evcil hayvanlarınızın rütbesine ve seviyesine bağlı olarak bir süre kilitli kalır. Bu süreyi kısaltmak için evcil hayvanlarınızı yükseltin',
      },
      stepTwo: {
        title: 'Kullanılabilir Ödüllere Dönüşüm',
        text: 'Kilitli ödüllerin kilidi kademeli olarak açılır ve kullanılabilir bakiyenize eklenir. Sizin bir şey yapmanız gerekmez',
      },
      stepThree: {
        title: "VZLVP'yi Şununla Takas Edin: ",
        text: 'Yapay zeka destekli pazar yerimiz açıldığında ödüllerinizi ZLVAI ile takas edebileceksiniz',
      },
    },
    socializeToEarn: {
      CONFIRMED: 'Doğru',
      FAILED: 'Yanlış',
      step: {
        title: 'Zolvane Bağlantısı Eklenmiş',
        text: 'Zolvane uygulamasının bağlantısı doğrudan hikayeye eklenmiş. Bağlantıyı paylaşım ekranında bulabilirsiniz',
      },
      stepOne: {
        title: 'Pet ID ve Bağlantı Tamamen Görünüyor',
        text: "Diğer oyuncular Pet ID'nin tamamını okuyabiliyor ve dokunduklarında bağlantı çalışıyor",
      },
      stepTwo: {
        title: 'Küçük Değişiklikler Sorun Değil',
        text: "Bağlantıyla birlikte tamamen görünür kaldığı sürece Pet ID'nin boyutunu, rengini veya eğimini biraz değiştirebilirsiniz",
      },
      stepThree: {
        title: 'Pet ID Zor Okunuyor',
        text: 'Resmi veya herhangi bir parçasını kırpmayın ve gizlemeyin',
      },
      stepFour: {
        title: "Pet ID'nin Üzeri Kapalı",
        text: "Pet ID'nin üzerine bir şey yerleştirmeyin, üzerini boyamayın ve onu çok küçültmeyin",
      },
    },
    verifyUser: {
      stepOne: {
        title: 'Sosyal Medyada Pet ID Bulun',
        text: "Diğer oyuncunun hesabını açın ve gönderilerine göz atın. Pet ID'yi gördüğünüzde kodunu uygulamaya yazın",
      },
      stepTwo: {
        title: "Bulduğunuz Pet ID'yi Girin",
        text: 'Kodu girin veya QR kodunu tarayın. Pet ID yoksa "Evcil Hayvan Kimliği Bulunamadı" düğmesine dokunun. Görevi bitirmek için her oyuncuyu kontrol edin',
      },
      stepThree: {
        title: 'Sorumlu Olun',
        text: 'Dürüst oynayın. Yanlış Pet ID girerseniz veya Pet ID oradayken bulunamadığını bildirirseniz hesabınız işaretlenebilir veya engellenebilir',
      },
    },
    purchaseBNB: {
      screenTitle: 'BNB Nasıl Satın Alınır?',
      title: "Binance'te BNB Satın Alın",
      guideBlock: {
        title: 'Satın Alma ve Çekme Kılavuzu',
        fiveStepOne: 'Çekim yapmak istediğiniz adresi yapıştırın ve ağı seçin: ',
        fiveBold: 'BNB Akıllı Zincir (BEP-20)',
        first: 'Binance uygulamasına giriş yapın veya henüz hesabınız yoksa kaydolun',
        second: 'Kartınızla veya p2p üzerinden diğer kullanıcılardan BNB satın alın',
        third: 'Cüzdan sekmesini açın ve para çekme düğmesine dokunun',
        fourth: "Çekilecek kripto para olarak BNB'yi seçin",
        fiveStepTwo: '. Adresiniz Zolvane uygulamasının cüzdan sekmesindedir ve 0x ile başlar',
        six: 'İşlem tamamlanana kadar birkaç saniye bekleyin',
      },
      resourceBlock: {
        title: 'Yararlı Kaynaklar',
        buy: 'BNB (BNB) Satın Alma Kılavuzu',
        withdraw: "Binance'ten Nasıl Çekim Yapılır?",
        status: 'Blok Zincirinde Kripto Para İşleminin Durumu Nasıl Kontrol Edilir?',
      },
      text: "Uygulamamızın çalıştığı blok zinciri olan BNB Akıllı Zincir'de işlem ücretlerini ödemek için BNB gerekir. Nasıl satın alacağınızı öğrenmek için aşağıdaki videoyu izleyin",
    },
    petOrderId: {
      title: 'Evcil Hayvanları Sıraya Koyun',
      cardFeatureInfo: {
        title: 'Evcil Hayvan Önceliği',
        text: 'Oynayabilecek durumdaki ilk evcil hayvan sizi Evcil Hayvan Kimliğinde, oylamada ve liderlik tablosunda temsil eder',
      },
      button: 'Sırayı Değiştir',
      text: '"Oynanacak NFT" bölümünde, oynayacak evcil hayvanları seçip sıralayın. Her birinin ne kadar XP kazanacağını bu sıra belirler',
    },
    howToGamingAvailableWallet: {
      screenTitle: 'Kullanılabilir Cüzdan',
      button: 'Tamamla',
      stepOne: {
        title: 'Rekabetçi Oyunlar Oynayın',
        text: 'ZLV ödülleri için diğer oyuncularla yarışın. Kendi jetonlarınızla oynadığınız için onları kaybedebilirsiniz de',
      },
      stepTwo: {
        title: 'Oyun Cüzdanınıza Para Yükleyin',
        text: 'ZLV yatırın ve oynarken kullanacağınız VZLV jetonlarını alın',
      },
      stepThree: {
        title: 'Ana Cüzdana Çekin',
        text: 'Kazancınız Oyun Cüzdanında kalır, onu istediğiniz zaman çekebilirsiniz. Her çekimde komisyon ücreti alınır',
      },
      stepFour: {
        title: 'Tavsiyelerden Bonus Kazanın',
        text: 'Kazanılan her oyun ve yapılan her yükleme için doğrudan tavsiyeler size tutardan {{direct}}%, dolaylı tavsiyeler ise {{indirect}}% pay kazandırır',
      },
    },
    howToGamingPendingWallet: {
      screenTitle: 'Bekleyen Cüzdan',
      alert:
        "Bekleyen Oyun Cüzdanındaki jetonlar Zolvane'de tutulmaz, oyun süresince bir akıllı sözleşmede kilitli kalır",
      stepOne: {
        title: 'Oynarken Dondurulur',
        text: 'Bahsiniz oyun bitene kadar dondurulur. Bu, oyuncuları dolandırıcılığa karşı korur',
      },
      stepTwo: {
        title: 'Otomatik Çözülme',
        text: 'Kazanırsanız jetonlar Oyun Cüzdanınıza döner. Kaybederseniz kazanana gider',
      },
    },
    howToCommissionFee: {
      screenTitle: 'Komisyon Ücreti',
      stepOne: {
        title: ' Komisyon Ücreti',
        text: 'Oyun Cüzdanından yapılan her çekimde {{commission}}% komisyon ücreti alırız',
      },
      stepTwo: {
        title: 'Geliştirilmiş Tokenomi',
        text: 'Komisyon ücreti, PvP oyunlarımızın dayandığı GameFi havuzunun ekonomisini güçlendirir',
      },
    },
    HowToCollections: {
      stepOne: {
        title: 'Sanal Evcil Hayvan Dostunuz',
        text: 'Yapay zekanın yardımıyla veya gerçek evcil hayvanınızın fotoğrafından kendi NFT evcil hayvanınızı yaratın',
      },
      stepTwo: {
        title: 'Enerji Yenileyin',
        text: 'Enerjinizi yenilemek için görevleri 24 saat içinde tamamlayın. 100 Enerji puanıyla, evcil hayvanlarınızın kazanabileceği en yüksek ödülü alırsınız. Sayaç 00:00 olduğunda Enerji sıfırlanır',
      },
      stepThree: {
        title: "VZLVP'yi Şununla Takas Edin: ",
        text: 'Yapay zeka destekli pazar yerimiz açıldığında ödüllerinizi ZLVAI ile takas edebileceksiniz',
      },
    },
  },
  energyInfoScreen: {
    title: 'Enerji Toplayın ve Jetonla Değiştirin',
    text: 'Enerji/ZLVP dönüşüm oranınız evcil hayvan sayınıza, rütbelere, seviyelere ve artırma gibi diğer etkenlere bağlıdır',
    button: 'Oynamaya Başla',
    features: {
      first: {
        title: '1 Enerji ≈ {{amount}} ZLVP',
        text: 'Bu, farklı koşullara göre değişebilen yaklaşık dönüşüm oranıdır',
      },
      second: {
        title: 'Enerji eşiği = {{energy}}',
        text: 'En az {{energy}} Enerji puanına ulaşamazsanız Enerji puanlarınızın yarısı yakılır, diğer yarısı ertesi güne aktarılır',
      },
    },
  },
  initial: {
    initialMint: {
      title: 'İlk Evcil Hayvanınızı Yaratın ve Zolvane Yolculuğunuza Başlayın',
      button: 'İlk Evcil Hayvanınızı Yaratın',
      text: 'Bu, maceranız başlamadan önceki son adım. Evcil hayvanınıza iyi bakın ve ödül kazanmak için günlük görevleri tamamlayın',
    },
    initialReferral: {
      title: 'Referral Mint İndiriminin Tadını Çıkarın!',
      button: 'Devam et',
      text: "Sizi Zolvane'ye başka bir oyuncu davet etti. Davetinizle birlikte indirimler de geliyor. NFT evcil hayvanınızı yaratın ve onlardan yararlanın",
    },
  },
  ModalShareOrSave: {
    title: 'İçeriğinizi Kaydedin',
    text: 'En sevdiğiniz Zolvane içeriğini Film Rulosuna kaydedin veya arkadaşlarınızla paylaşın',
    save: 'Film Rulosuna Kaydet',
    share: 'Paylaş',
    loading: 'İçerik hazırlanıyor...',
    saveSuccess: 'İçerik Film Rulosuna kaydedildi',
  },
  RelatedApps: {
    downloadApp: {
      titleiOS: "Uygulama iOS'ta kullanılabilir",
      titleAndroid: "Uygulama Android'de kullanılabilir",
      description: 'Mobil uygulamada daha iyi bir deneyim yaşayın',
      buttonOk: 'Uygulamayı İndir',
      buttonCancel: 'Şimdi Değil',
    },
    switchToApp: {
      titleiOS: 'iOS Uygulamasına Geç',
      titleAndroid: 'Android Uygulamasına Geç',
      description: 'Mobil uygulamada daha iyi bir deneyim yaşayın',
      buttonOk: 'Uygulamaya Geç',
      buttonCancel: 'Şimdi Değil',
    },
  },
  ShareYourFeedback: {
    title: 'Geri Bildiriminizi Paylaşın',
    text: 'Geri bildiriminizi bizimle paylaşabilirsiniz. Formu gönderdiğinizde istemci günlükleriniz de bize iletilir, böylece sorununuzu belirleyebiliriz',
    placeholder: 'Sorununuzu ayrıntılı olarak anlatın',
    button: 'Gönder',
    loading: 'Gönderiyorum...',
    accessibility: '"Shaking ile Geri Bildirim Gönder" özelliğini kapat',
  },
  ModalMainnet: {
    title: 'Özellik Kullanılamıyor',
    text: 'ZLV borsalarda işlem görmeye başlayana kadar bu özellik kullanılamaz. Kesin listeleme tarihi yakında duyurulacak',
    button: 'TAMAM',
  },
  ModalDailyRewards: {
    Bonus: {
      title: 'PvP Bonusu Yatırıldı',
      text: 'PvP oyunlarındaki etkinliğiniz için bir bonus kazandınız. Bonus doğrudan Oyun Cüzdanınıza yatırıldı',
    },
    Daily: {
      title: 'Günlük Ödülünüz Cüzdanınızda',
      text: 'Dünkü görevlerinizin ödülleri geldi!',
    },
    Both: {
      title: 'Günlük Ödül ve PvP Bonusu Aldınız',
      text: 'Günlük ödülleriniz geldi ve kilitleri açılmaya başladı! PvP oyunları oynadığınız için bonus jetonlar da aldınız',
    },
    dailyReward: {
      title: 'Kullanılabilir Ödüller {{availableAmount}} / {{totalAmount}} ZLVP',
      text: '{{availableAmount}} ZLVP cüzdanınızda hemen kullanılabilir',
    },
    unlocks: {
      title: 'Kilitli Jetonlar',
      text: "{{restAmount}} ZLVP'nin kilidi, kilit açma dönemi boyunca kademeli olarak açılacak",
    },
  },
  MintBonusScreen: {
    mintSuccess: {
      title: 'Bonus Programı',
      text: 'Mint Bonusu',
    },
    BonusMintRanksDetailedInfoScreen: {
      title: 'Mint NFT - Anında ZLVP Bonusu Kazanın',
      button1: 'Sonraki Adıma Geç',
      button2: 'Tüm Bonusları Gör',
      timeRemaining: 'Kalan Süre',
      features: {
        bonus: {
          key: 'Rütbe Bonusu = {{amount}} ZLVP (${{dollarValue}})',
          value: 'NFT başarıyla basıldıktan sonra hesabınıza yatırılacak jetonlar',
        },
        lock: {
          key: 'Kilit Süresi = {{days}} Gün',
          value: 'Kilit süresi dolduğunda jetonları çekebilirsiniz',
        },
      },
      text: "Bonusu almak için süre dolmadan NFT'nizi basın. Bonus başta kilitlidir, daha sonra çekebilirsiniz",
    },
    BonusMintRanksCarouselScreen: {
      screenTitle: 'Rütbe Bonusu',
      title: '{{slug}} Rütbesi',
      button1: 'Rütbe Seç',
      features: {
        bonus: {
          key: 'Rütbe Bonusu = {{amount}} ZLVP (${{dollarValue}})',
          value: 'NFT başarıyla basıldıktan sonra hesabınıza yatırılacak jetonlar',
        },
        lock: {
          key: 'Kilit Süresi = {{days}} Gün',
          value: 'Kilit süresi dolduğunda jetonları çekebilirsiniz',
        },
      },
    },
  },
  YourPetsAreHungry: {
    title: 'Evcil Hayvanlarınız Aç!',
    text: "Sağlık kaybı ödüllerinizi azaltır ve bir süre sonra NFT'lerinizi kullanılamaz hale getirebilir. Düzenli kazanmak için evcil hayvanlarınızı besleyin!",
  },
  priceUpModal: {
    title: 'Fiyat Artışı En Fazla ',
    priceUpdate: 'Fiyat Artışına Kalan Süre',
    button: 'Yeni NFT Mint Et',
    text: "NFT'lerimizin fiyatlarını yakında artırıyoruz. Yeni bir evcil hayvan düşünüyorsanız süre dolana kadar onu hâlâ mevcut fiyattan basabilirsiniz",
  },
  updateModal: {
    banner: {
      title: 'Yeni Güncelleme Çıktı!',
      text: 'Uygulamanın yeni {{version}} sürümüne göz atın',
    },
    screen: {
      screenTitle: 'Yeni Güncelleme',
      title: 'Yeni Güncelleme Çıktı!',
      text: 'Zolvane ekibi, uygulama deneyiminizi iyileştirmek ve yeni özellikler geliştirmek için çok çalıştı. Bu yeniliklerin tadını yeni{{version}} sürümde çıkarın',
      button: 'Oynamaya Başla',
    },
  },
  communityModal: {
    title: 'Topluluğumuzdan Yardım Alın',
    button1: 'Resmi Kanalları Gör',
    button2: 'Bir Daha Gösterme',
    text: 'Bir sorunuz mu var, yoksa deneyiminizi mi paylaşmak istiyorsunuz? Resmi sosyal medya kanallarımıza katılın ve diğer oyuncularla konuşun',
  },
  gameIterationText: {
    text: 'Dünün ödülleri hesaplanıyor, bu genellikle yaklaşık {{minutes}} dakika sürer. İşlem bittiğinde yeniden oynayabilirsiniz',
    toastErrorTitle: 'Dünün ödülleri hesaplanıyor',
  },
  howConnectFacebookModal: {
    info: 'Nasıl Bağlanır?',
    screenTitle: 'Facebook Nasıl Bağlanır?',
    title: 'Facebook Kimliğini Bulma',
    button: 'Hesabı Bağla',
    text: 'Facebook profilinizi açın ve bağlantısına bakın. Facebook Kimliğiniz, "facebook.com/" ifadesinden sonra gelen kısımdır',
  },
  listingZlv: {
    zlvListing: 'ZLV Listelemesi',
    title: ' şuna hazırlanıyor: ',
    textOne: '{{exchange}} borsasındaki listeleme tarihi: ',
    textTwo: '. Kemerlerinizi bağlayın Dazozovu, havalanıyoruz!',
    button: 'Borsada Keşfet',
    listed: {
      title: ' şurada listelendi: ',
      text: "Bekleyiş sona erdi. ZLV'yi {{exchange}} borsasında hemen şimdi satın alabilirsiniz",
    },
  },
  dazadVote: {
    title1: "ZLV'ye Oy Verin, ",
    title2: ' Dolarlık Ödülü Paylaşın!',
    banner: {
      title1: '',
      title2: "'dan Pay Almak İçin Oy Verin",
    },
    button: 'Daha Fazla Bilgi',
    text: "Zolvane, en çok oy alan projenin DaZad borsasında listelendiği DaVotes'a katılıyor. ZLV'ye oy verin ve ödül kazanın",
  },
  howToPurchaseZLV: {
    modalTitle: 'ZLV Nasıl Satın Alınır?',
    exchangesModalTitle: 'Borsalardan ZLV Satın Alın',
    cardDeposit: {
      title: 'Depozito',
      text: 'Desteklenen jetonları herhangi bir BSC BEP-20 cüzdanından yatırabilirsiniz',
    },
    cardExchange: {
      title: 'Borsalardan Satın Alın',
      text: "ZLV'yi listelendiği borsalarda alıp satın",
    },
    cardTrade: {
      title: 'Uygulamada Takas Edin',
      text: "ZLV'yi doğrudan uygulamada hızlı ve kolayca takas edin",
    },
  },
  howToClaimFreePet: {
    title: 'Talep Etmek İçin NFT Satın Alın',
    alert: 'Daha önce kazandığınız tüm ödüller kaydedilir. Satın alma işleminden sonra onları talep edebilirsiniz',
    button: 'Yeni NFT Mint Et',
    text: "NFT'niz olmadan ödül talep edemezsiniz. Ücretsiz Evcil Hayvan blok zincirinde saklanmadığı için NFT değildir. Bir NFT satın alın veya evcil hayvanınızın derecesini yükseltin, böylece talepte bulunabilirsiniz",
  },
  howToClaimOnButton: {
    titleOne: 'Ödüllerinizin ',
    titleTwo: "'ini Talep Edin",
    text: 'Kullanılabilir VZLVP ödüllerinizin {{percent}}% kadarını ana cüzdanınıza aktarabilirsiniz. Talep ettiğiniz jetonları takas edebilir, başka bir cüzdana gönderebilir veya çekebilirsiniz',
    alert: 'Geri kalan VZLVP jetonları beklemededir ve Kilitli Cüzdanda saklanır',
    button: 'Ödülünüzü Talep Edin',
  },
  onBoarding: {
    mainWallet: {
      title: 'Ana Cüzdan',
      stepOne: {
        title: 'Tüm Kriptonuz Burada',
        text: 'Bu cüzdanda jetonlarınızı yatırabilir, saklayabilir ve çekebilirsiniz. Talep ettiğiniz ödüller de buraya gelir',
      },
      stepTwo: {
        title: 'Cüzdanlar Arasında Geçiş Yapın',
        text: 'Şu anda "Ana Cüzdan" bölümündesiniz. NFT Cüzdanınızı, Ödül Cüzdanınızı veya Oyun Cüzdanınızı açmak için üstteki sekmeleri kullanın',
      },
    },
    login: {
      stepOne: {
        title: 'Kripto Kazanmanın Yeni Yolu',
        text: 'Günlük görevleri tamamlayarak belirteç kazanın: evcil hayvanınızı paylaşın, yürüyüşe çıkarın ve arcade oyunu oynayın',
      },
      stepTwo: {
        title: 'Sanal Evcil Hayvan Dostunuz',
        text: 'Yapay zekanın yardımıyla veya gerçek evcil hayvanınızın fotoğrafından kendi NFT evcil hayvanınızı yaratın',
      },
      stepThree: {
        title: 'Rekabetçi Oyunlar',
        text: 'PvP oyunlarında diğer oyunculara meydan okuyun: beğenileri tahmin edin, engelli koşuda yarışın, jeton fiyatlarını öngörün ve daha fazlası',
      },
      stepFour: {
        title: 'Hayvanlar İçin Bağış',
        text: "Günlük ödüllerinizin %1'i hayvanların refahına gider. Destekleyeceğiniz kuruluşu seçebilirsiniz",
      },
      stepFive: {
        title: 'Gelecek Ürünler',
        text: 'Uygulama yalnızca bir başlangıç. Yapay zeka destekli bir pazar yeri ve bir reklam ağı üzerinde de çalışıyoruz',
      },
    },
  },
  HomeScreen: {
    MemsModal: {
      title1: 'Mezori Discord Kanalında ',
      button1: "Discord'a Katıl",
      button2: 'Web Sitesini Keşfet',
      banner: {
        title: '$450.000 Airdrop',
        text: "$MZRI'nin arkasındaki ekip Mezori, Discord sunucusunda NFT dağıtıyor",
      },
      title2: ' Airdrop: Hemen Katılın!',
      text: "$MZRI'nin arkasındaki ekip Mezori, Discord sunucusunda NFT dağıtıyor. Katılmak için sunucuya girin",
    },
    exploreGames: 'Oyunları Keşfet',
    minimalBet: {
      title: 'En Düşük Bahis = {{amount}}',
      text: 'Bir oyuna yatırabileceğiniz en küçük tutar',
    },
    WelcomeHeader: {
      title: 'Tekrar Hoş Geldiniz!',
      text: 'Her Gün Oynayın ve Kripto Kazanın',
    },
    ModalGameComingSoon: {
      title: 'Oyun Çok Yakında',
      text: 'Ekibimiz yeni PvP oyunu üzerinde çok çalışıyor, oyun yakında yayında olacak. Kütüphanemizdeki diğer eğlenceli oyunlara göz atın!',
    },
    GamesBlock: {
      header: 'Rekabetçi Oyunlar',
      button: 'Oyna',
      buttonContinue: 'Oynamaya Devam Et',
      buttonComingSoon: 'Çok Yakında...',
      orders: '{{orders}} Oda',
      games: {
        MysteriousLikes: {
          title: 'Ruz Uvadovu ve Rozar',
          text: "Bir NFT'nin beğeni sayısını doğru tahmin edin",
        },
        NftRoyale: {
          title: 'Dez Oderi Zoze',
          text: 'Tehlikeli engellerle dolu, meyveli yolda zafere koşun',
        },
        Breeding: {
          title: 'DOD Edororevu',
          text: 'Üreme için iki NFT seçin ve rastgele rütbede bir NFT kazanın',
        },
        LuckyStrike: {
          title: 'Lucky Strike',
          text: 'Biletleri kapın, heyecan dolu bu şans oyununda hepsini kazanın',
        },
        QuantumSpin: {
          title: 'Zerizod Orir',
          text: 'Kuantum çarkınızı çevirin, şansınız dönsün',
        },
        Tokenteller: {
          title: 'Tokenteller',
          text: 'Kristal kürenizi alın ve gelecekteki ZLV fiyatlarını tahmin edin',
        },
        socialProof: '{{game}} PvP oyununda az önce {{amount}} kazanıldı',
      },
    },
    GamesFeatures: {
      orders: 'Boş Oyun Odaları',
      prizePool: 'Toplam Ödül Havuzu',
      turnover: '{{coin}} Cirosu',
      totalSlots: 'Toplam tur',
    },
    VacantRoomsEmpty: {
      title: 'Boş Oda Yok',
      text: 'Şu anda etkin oyun isteği yok. Sen bir oyun oluşturmak ister misin? Herhangi bir oyuncu sana meydan okuyabilir',
    },
    EmptyGameHistory: {
      title: 'Henüz Oyun Yok',
      text: 'Henüz hiç oyun oynamadınız veya oluşturmadınız. Hemen bir oyun oluşturun, rastgele bir oyuncu size meydan okusun!',
    },
    GamesNavigationBar: {
      ORDERS: 'Boş Odalar',
      HISTORY: 'Geçmiş',
      ROUNDS: 'Turlar',
      WHEEL: 'Disk',
    },
    ActiveOrdersFilters: {
      title: 'Boş Odalar',
      modalTitle: 'Sırala',
      Newest: 'En Yeni',
      Oldest: 'En Eski',
      Highest: 'En Yüksek Ödül',
      Lowest: 'En Düşük Ödül',
    },
    ConfirmPlayModal: {
      title: 'Bahis Yatırılsın mı: ',
      title2: 'Çark Çevrilsin mi: ',
      text: 'Oyuna katılarak bahis tutarının The Pending Game Wallet cüzdanına aktarılmasını onaylarsınız',
    },
    GamesCreateWelcome: {
      screenTitle: '"{{game}}" Oyunu Oluştur',
      title: 'Rakiplere Meydan Okuyun',
      text: 'İstediğiniz bahisle bir oyun oluşturun ve onu bitirin; böylece diğer oyuncular size meydan okuyabilir',
    },
    MaxMinimalBetFeature: {
      title: 'En Düşük Bahis = {{min}}, En Yüksek Bahis = {{max}}',
      text: 'Bir oyuna yatırabileceğiniz en küçük ve en büyük tutar',
    },
    GameTermination: {
      title: 'Otomatik Sonlandırma = {{days}} Gün',
      text: 'Başka bir oyuncu size meydan okumazsa oyunun süresi bu kadar gün sonra dolar',
      alert:
        'Yedi gün içinde kimse size meydan okumazsa oyun otomatik olarak silinir ve yatırdığınız tutar bakiyenize iade edilir',
    },
    EnterCoinsAmountScreen: {
      screenTitle: 'Jeton Miktarını Girin',
      error: {
        max: 'Bakiyenizde yeterli jeton yok, devam etmek için yükleme yapın',
        maxStake: 'En yüksek bahis {{amount}}, lütfen bahsi düşürün',
        minStake: 'En düşük bahis {{amount}}, lütfen bahsi artırın',
        digits: 'Yalnızca rakam girin',
      },
      confirmTransaction: {
        valueType: '"{{game}}" oyunu oluşturma',
      },
    },
    PreviousGameModal: {
      title: 'Önceki Oyun Bitirilsin mi?',
      text: 'Diğer kullanıcıların size meydan okuyabilmesi için katıldığınız oyunu tamamlayın. Oyunun süresi {{days}} gün sonra otomatik olarak dolar',
      button1: 'Önceki Oyunu Bitir',
    },
    GameHistoryScreen: {
      title: 'Geçmiş',
      text: 'Tamamladığınız oyunların geçmişi burada. Onları aylara göre görebilirsiniz',
      status: {
        WaitingForMyself: 'Sıra Sende',
        WaitingForOpponent: 'Rakip Bekleniyor',
        Refund: 'Oyunun Süresi Doldu',
      },
    },
    MysteryGamesBanner: {
      oneGame: {
        title: 'Oynamaya Devam Edin!',
        text: '"{{game}}" oyununu bitirin',
      },
      more: {
        title: 'Oynamaya Devam Edin!',
        text: '2 bitmemiş oyununuz var',
      },
    },
    MysteryGamesContinueModal: {
      title: 'Oynamaya Devam Edin',
      text: 'Sonuçlarını öğrenmek için tamamlamanız gereken 2 bitmemiş oyununuz var',
    },
    MysteryLikes: {
      MysteryLikesHowItWorks: {
        stepOne: {
          title: 'Beğeni Sayısını Tahmin Edin',
          text: 'Her turda diğer oyuncuya karşı {{gamesAmount}} oyun oynarsınız. Kazanmak için rakibinizden daha çok doğru tahmin yapın',
        },
        stepTwo: {
          title: 'Oyunlara Katılın, Oyun Oluşturun',
          text: 'Açık bir oyuna katılın veya kendi oyununuzu oluşturun. VZLV cinsinden bahsi, oyunu oluşturan oyuncu belirler. Bir oyuna katıldığınızda siz de aynı tutarı yatırırsınız',
        },
        stepThree: {
          title: 'Hile Yapmak İmkânsız',
          text: 'Beğeni sayısını ne siz ne de rakibiniz görebilir. Elinizdeki tek şey sezgileriniz. Şans bugün sizden yana değilse sonraki oyunda olabilir',
        },
      },
      MysteryLikesCreateGameSuccess: {
        title: 'Oyun Oluşturuldu!',
        text: 'Oyunu başarıyla oluşturdunuz! Cevaplarınızı gelecekteki rakibinizinkilerle karşılaştırabilmemiz için lütfen turu bitirin',
        button: 'Oynamaya Başla',
      },
      MysteryLikesSelectRange: {
        title: 'Aralığı Seçin',
        text: 'Doğru beğeni sayısını içeren aralığı seçin',
        button: 'Sonraki Görüntüye Geç',
        toastError: 'Zaten oy verildi',
        buttonFinish: 'Oyunu Bitir',
        tooltip1:
          "Bu, rakibinin NFT'si. Kaç beğeni aldığını tahmin etmelisin. Beğenileri ne sen görebilirsin ne de rakibin",
        tooltip2: 'Beğeni sayısını seçmek için kartlardan birine dokunun ve aşağıdaki düğmeyle sonraki resme geçin',
      },
      MysteryLikesSelectRangeFinish: {
        WaitingForOpponent: {
          title: 'Rakip Bekleniyor',
          text: 'Oyunu tamamladınız, geriye rakibinizin katılmasını beklemek kaldı. Yedi gün içinde kimse size meydan okumazsa oyun otomatik olarak silinir ve yatırdığınız tutar iade edilir',
        },
        Won: {
          title: 'Sen kazandın!',
          textOne: 'Tebrikler! Rakibini alt etmeyi başardın. ',
          textTwo: ' hemen cüzdanına aktarılacak',
        },
        Draw: {
          title: 'Vay, Berabere!',
          text: 'İnanması zor ama ikiniz de eşit puan aldınız. Bahsin cüzdanına iade edildi. Bir tur daha oynamak ister misin?',
        },
        Lost: {
          title: 'Kaybettin :(',
          text: 'Maalesef bu turda rakibin seni alt etti. Bahsin onun cüzdanına aktarıldı. Olsun, bir dahaki sefere sen kazanabilirsin!',
        },
        statistics: 'İstatistikleriniz',
        alert:
          'Yedi gün içinde kimse size meydan okumazsa oyun otomatik olarak silinir ve yatırdığınız tutar bakiyenize iade edilir',
        likes: 'Beğeni',
        Refund: {
          title: 'Oyunun Süresi Doldu',
          text: 'Bu oyun zamanında bitmedi. Bahsin cüzdanına iade edildi',
        },
      },
      MysteryLikesConfirmPlay: {
        warning: "Kullanıcılar bir NFT'nin beğeni sayısını göremez, bu yüzden hile yapmak mümkün değildir",
      },
      MysteryLikesLoadingScreen: {
        prepare: {
          title: "NFT'ler Hazırlanıyor",
          text: 'Resimleri karıştırıyoruz. Beğeni sayısı her iki oyuncudan da gizlenir. Lütfen oyundan çıkmayın ve uygulamayı kapatmayın',
        },
        complete: {
          title: 'Sonuçlar Analiz Ediliyor',
          text: 'Her iki oyuncunun cevaplarını işliyoruz. Lütfen oyundan çıkmayın ve uygulamayı kapatmayın',
        },
      },
    },
    NftEvolution: {
      breedCost: {
        title: 'Üreme Maliyeti{{amount}}',
        text: "Üreme sonrasında, bir üst rütbedeki NFT'nin %40 indirimli maliyeti",
        alert: 'Bir üst rütbenin çıkacağı garanti edilmez',
      },
      WelcomeNftEvolution: {
        BestRankToBreed: {
          title: 'Üreme İçin En İyi Rütbeler',
          text: 'Üreme için en iyi rütbe kombinasyonlarının listesi',
        },
        stepOne: {
          title: "NFT'leri Çiftleştirin",
          text: 'İki NFT seçin ve yeni bir NFT alın. Rütbesi rastgeledir ve her rütbenin kendi olasılığı vardır. Seçtiğiniz iki NFT sizde kalır',
        },
        stepTwo: {
          title: 'DNA Klonlama',
          text: "Ölü NFT'leri de çiftleştirebilirsiniz. Üreme onların sağlığını yenilemez",
        },
        stepThree: {
          title: 'Rütbe Olasılıkları',
          text: 'Yeni NFT, ebeveynlerininkinden daha yüksek olanlar dahil her rütbeyi alabilir',
        },
        stepFour: {
          title: 'Üreme Maliyeti',
          text: "Bir üst rütbedeki NFT'nin fiyatını %40 indirimle ödersiniz. Yeni NFT'nin resmini yapay zeka oluşturur, bu yüzden fotoğraf kullanamazsınız",
        },
      },
      NftEvolutionSelectPets: {
        text: 'Üreme için en iyi rütbe kombinasyonlarının listesi',
        button: 'Olasılıkları Hesapla',
        emptyCard: {
          first: "Üreme için ilk NFT'yi seçin",
          second: "Üreme için ikinci NFT'yi seçin",
        },
        loading: 'Analiz ediliyor...',
      },
      NftEvolutionSelectPet: {
        title: 'NFT Seç',
      },
      NftEvolutionCheckout: {
        title: 'Üreme Olasılıkları',
        text: 'Üreme sonucunda ne elde edebileceğinizi öğrenin',
        button: 'Çiftleştir: {{amount}}',
        loading: {
          title: 'Üreme Sürüyor',
          text: "Lütfen NFT'ler ürerken bekleyin. Uygulamayı kapatmayın ve sekmeden çıkmayın. Üreme genellikle beş dakika kadar sürer",
        },
      },
      ConfirmBreedModal: {
        title: 'Çiftleştirilsin mi: ',
        text: "Oyuna katılarak, rastgele rütbede yeni bir NFT almak için iki NFT'yi çiftleştirmeyi kabul edersiniz",
      },
      NftEvolutionSuccess: {
        title: '{{rank}} Rütbeli NFT Yaratıldı!',
        text: "Tebrikler! NFT'lerinizi başarıyla çiftleştirdiniz ve {{rank}} Rütbesinde bir NFT kazandınız",
      },
      alreadyMinted: {
        title: 'Zaten Mint Edildi',
        text: 'Bu evcil hayvan başka bir pencerede mint edildi. Koleksiyonunuzda bulabilirsiniz',
      },
      NftEvolutionMintPet: {
        title: "Yeni NFT'nizi Kişiselleştirin",
        text: "NFT'nizin dört görüntüsünü sizin için otomatik olarak oluşturduk. Göz atın, en iyisini seçin ve yeni NFT'nizin ismini yazın",
      },
      noPetModal: {
        title: 'Oynamak İçin Yeni NFT Mint Et',
        text: 'Oyuna katılmak için en az iki evcil hayvan gerekir. Yeni bir tane bas ve oynamaya başla',
      },
    },
    NftRoyal: {
      lockPeriodWarning: 'Hileyi önlemek için akıllı bir hile algılama sistemi kullanıyoruz',
      NftRoyalHowItWorks: {
        stepOne: {
          title: 'Eğlenceli Bir Arcade Oyunu Oynayın',
          text: 'Günlük görevlerdeki oyunun yeni bir yorumu. Bu kez karşında güçlü bir rakip var. Birkaç mod arasından dilediğini seç!',
        },
        stepTwo: {
          title: 'Oyunlara Katılın, Oyun Oluşturun',
          text: 'Açık bir oyuna katılın veya kendi oyununuzu oluşturun. VZLV cinsinden bahsi, oyunu oluşturan oyuncu belirler. Bir oyuna katıldığınızda siz de aynı tutarı yatırırsınız',
        },
        stepThree: {
          title: 'Hile Yapmak İmkânsız',
          text: 'Hileye karşı sistemimiz, kazananı yalnızca beceri ve şansın belirlemesini sağlar',
        },
      },
      NftRoyalGameSettings: {
        gameMode: {
          Score: {
            title: 'Puan',
            text: 'Oyuncular puan için yarışır',
          },
          Fruits: {
            title: 'Meyve',
            text: 'Oyuncular meyve için yarışır',
          },
        },
        difficultyType: {
          Easy: {
            title: 'Kolay',
            text: 'Düşük hız, az sayıda kaktüs',
          },
          Medium: {
            title: 'Orta',
            text: 'Orta hız, orta sayıda kaktüs',
          },
          Hard: {
            title: 'Zor',
            text: 'Yüksek hız, çok sayıda kaktüs',
          },
        },
        lives: 'Oyundaki en yüksek can sayısı',
      },
      NftRoyalGameSettingsModal: {
        title: 'Oyun Ayarları',
        text: 'Daha heyecanlı bir oyun için çeşitli ayarlar sunulur',
        feature: {
          mode: {
            description: 'Puan modunda puan için, meyve modunda toplanan meyve sayısı için yarışırsınız',
          },
          difficulty: {
            description: 'Üç zorluk seviyesi (kolay, orta ve zor) hızı ve kaktüslerin çıkma sıklığını belirler',
          },
          livesCount: {
            description: 'Oyundaki can sayısı. Oyunculardan biri son canını kaybettiğinde oyun biter',
          },
        },
      },
      NftRoyalCreateGameSuccess: {
        title: 'Oyunu başarıyla oluşturdunuz!',
        text: 'Sonuçlarınızı gelecekteki rakibinizinkilerle karşılaştırabilmemiz için lütfen oyunu bitirin',
      },
      NftRoyalGameHistory: {
        WaitingForOpponent: {
          title: 'Rakip Bekleniyor',
          text: 'Oyunu tamamladınız, geriye rakibinizin katılmasını beklemek kaldı. Yedi gün içinde kimse size meydan okumazsa oyun otomatik olarak silinir ve yatırdığınız tutar iade edilir',
        },
        Won: {
          title: 'Sen kazandın!',
          textOne: 'Tebrikler! Rakibini alt etmeyi başardın. ',
          textTwo: ' hemen Oyun Cüzdanına aktarılacak',
        },
        Draw: {
          title: 'Vay, Berabere!',
          text: 'İnanması zor ama ikiniz de eşit puan aldınız. Bahsin cüzdanına iade edildi. Bir tur daha oynamak ister misin?',
        },
        Lost: {
          title: 'Kaybettin :(',
          text: 'Maalesef bu turda rakibin seni alt etti. Bahsin onun cüzdanına aktarıldı. Olsun, bir dahaki sefere sen kazanabilirsin!',
        },
        GameStatistics: {
          title: 'Oyun İstatistikleri',
          score: 'Puanınız',
          lives: 'Hayatlar',
          fruitCollected: 'Toplanan Meyve',
        },
        Refund: {
          title: 'Oyunun Süresi Doldu',
          text: 'Bu oyun zamanında bitmedi. Bahsin cüzdanına iade edildi',
        },
      },
      NftRoyalLoadingScreen: {
        prepare: {
          title: 'Oyun Hazırlanıyor',
          text: 'Oyunu sizin için hazırlıyoruz. Oyunun yapısı hileyi önler. Lütfen oyundan çıkmayın ve uygulamayı kapatmayın',
        },
        complete: {
          title: 'Sonuçlar Analiz Ediliyor',
          text: 'Her iki oyuncunun sonuçlarını işliyoruz. Lütfen oyundan çıkmayın ve uygulamayı kapatmayın',
        },
      },
      emptyScreen: {
        title: 'Oops!',
        text: 'Bir sorun var. Ama endişelenmeyin, kısa sürede düzelecek',
      },
    },
    LuckyStrike: {
      keys: {
        participants: 'Katılımcılar',
        winners: 'Şanslı Kazananlar',
      },
      purchaseTicket: 'Bilet Al',
      ticketsGrabbed: 'Alınan Bilet',
      soldOut: 'Tüm Biletler Tükendi',
      LuckyStrikeTimerBlock: {
        title: 'Bitişe Kalan Süre',
        text: 'Tur bu sürenin sonunda biter',
      },
      HashSecuritySystem: {
        title: 'Güvenli Kod Sistemi',
        text: 'Her biletin diğer oyunculardan gizlenen benzersiz bir kodu vardır. Kazananı bu kod belirler!',
      },
      LuckyStrikePricePool: {
        title: 'Ödül = {{text}}',
        text: 'Bilet primlerinden toplanan toplam havuz. Tek bir kazanan hepsini alır. Ödül, Oyun Cüzdanına ödenir',
      },
      LuckyStrikeParticipants: {
        title: 'Katılımcılar = {{text}}',
        text: 'Katılan oyuncular ve oyuncu sınırı. Sınıra ulaşıldığında yeni bilet alınamaz',
      },
      LuckyStrikeHowItWorks: {
        stepOne: {
          title: 'Karşınızda Lucky Strike',
          text: 'Turun ödülü için oynamak üzere bir bilet alın. Eklediğiniz her bilet kazanma şansınızı artırır',
        },
        stepTwo: {
          title: 'Şansını Artır',
          text: 'Bilet primleri ödül havuzunu oluşturur ve tek bir kazanan hepsini alır. Ne kadar çok biletin olursa şansın o kadar yüksek olur',
        },
        stepThree: {
          title: 'Hile Yapmak İmkânsız',
          text: 'Her biletin diğer oyunculardan gizlenen benzersiz bir kodu vardır. Kazananı bu kod belirler',
        },
      },
      LuckyStrikeMain: {
        title: 'Şanslı Turlar',
        text: 'Turların süresi, oyuncu sayısı ve kazanma şansı farklıdır',
        emptyList: {
          title: 'Kazananlar Arasında Kimse Yok',
          text: 'Maalesef henüz hiçbir kullanıcı bir tur kazanmadı. Ama endişelenmeyin, bu yakında değişir',
        },
      },
      LuckyStrikeWinners: {
        title: 'Şanslı Kazananlar',
        text: 'Şanslı kazananlara göz atın',
      },
      LuckyStrikePurchaseModal: {
        title: '"{{type}}" Bileti Al',
        alert:
          'Hileyi önlemek ve oyun deneyimini iyileştirmek için oyun başına en fazla {{maxTickets}} bilet alabilirsiniz',
        text: "Bilet primleri ödül havuzunu oluşturur. Kazananı bilet hash'i belirler ve kazanan tüm havuzu alır. Ne kadar çok bilet alırsanız şansınız o kadar yüksek olur",
      },
      LuckyStrikeWaitingForResult: {
        title: 'Sonuçlar Bekleniyor!',
        text: 'Oyunun sonucunu öğrenmek için turun bitmesini bekleyin. Kazanma şansınızı artırmak için daha fazla bilet alabilirsiniz',
      },
      LuckyStrikeUserTickets: {
        text: 'Her biletin, diğer oyunculardan gizlenen ve oyunun adil olmasını sağlayan benzersiz bir kodu vardır',
        alert: 'Oyun başına izin verilen en fazla bilet sayısına ulaştınız: {{text}}',
      },
      LuckyStrikeHistoryItem: {
        Won: '{{round}} Kazandı',
        Lost: '{{round}} Kaybetti',
        WaitingForResults: 'Sonuçlar Bekleniyor',
      },
      LuckyStrikeHistoryBlockHeader: {
        Won: {
          title: 'Sen kazandın!',
          textOne: 'Tebrikler! Şanslı bilet seninki, tüm ödül havuzunu kazandın. ',
          textTwo: ' hemen cüzdanına yatırılacak',
        },
        Lost: {
          title: 'Kaybettin :(',
          text: 'Maalesef bu sefer turu kazanamadın. Sonraki turda bol şans!',
        },
      },
      LuckyStrikeGameHistoryInfo: {
        gameType: 'Oyun Türü',
        correctTicket: 'Doğru Bilet',
        yourTicket: 'Biletiniz',
        yourTickets: 'Biletleriniz',
      },
      toasts: {
        soldOut: {
          text1: 'Hata!',
          text2: 'Tüm biletler tükendi!',
        },
        gameExpired: {
          text1: 'Hata!',
          text2: 'Turun süresi doldu!',
        },
        gamePending: {
          text1: 'Oops!',
          text2: 'Bir şeyler ters gitti',
        },
      },
    },
    QuantumSpin: {
      keys: {
        spin: 'Çevir',
        spinning: 'Dönüyor',
      },
      QuantumSpinProvablyFair: {
        card: {
          title: 'Kesinlikle Adil',
          text: "Sonuçlar birbirine zincirlenir, bu yüzden sistemi kandırmak imkânsızdır. İlk hash'i Twitter'da yayınladığımız için sonuçların adil olduğunu kendiniz kanıtlayabilirsiniz",
        },
        title: 'Kesinlikle Adil',
        text: 'Tüm sonuçlar, oyunun adil olduğunu herkesin kontrol edebilmesini sağlayan bir kriptografik fonksiyonla hesaplanır',
        algorithm: {
          title: 'Algoritma',
          text: "Sonraki {{rounds}} turun sonuçları önceden belirlenmiştir. Her turdan önce sonucun karmasını açıklarız, böylece sonuç sonradan değiştirilemez.\n\nTüm sonuçlar tek bir zincirde birbirine bağlıdır. İlk karmayı Twitter'da yayınladık ve ona gelecekteki bir Bitcoin bloğunun, o sırada kimsenin bilemeyeceği karmasını kattık.\n\nZincir, rastgele bir 256 bitlik değerle başlar. Sonraki her değer, bir öncekinin BLAKE2b karmasıdır.\n\nZincir sondan başa doğru oynanır. Son değer ilk tur için, ondan önceki değer ikinci tur için kullanılır ve böyle devam eder. Bu sayede geçmiş turları doğrulayabilirsiniz, ancak gelecek turları tahmin edemezsiniz.\n\nBir turu belirleyen değeri bulmak için zincir değerini global tohuma ekler ve ikisinin BLAKE2b karmasını yeniden alırız. Global tohum, kazılmadan önce duyurduğumuz bir Bitcoin bloğunun karmasıdır.",
        },
        verification: {
          title: 'Verification Example',
          text: 'Anyone can verify that the outcomes of all prior game rounds were generated using the Kesinlikle Adil algorithm with the following python code',
        },
      },
      QuantumSpinHowItWorks: {
        stepOne: {
          title: 'Kuantum Çarkını Çevirin',
          text: 'Çark süperpozisyonda, ne getireceğini bilmiyoruz. Belirsizliği bozmak ve en büyük ödülü kapmak için çarkı döndürün',
        },
        stepTwo: {
          title: 'Her çevirme için enerjiye, yani jetona ihtiyacın var',
          text: 'Ödülünün değeri bahsinden düşük veya yüksek olabilir. Elbette dev bir ödül de kazanabilirsin!',
        },
        stepThree: {
          title: 'Hile Yapmak İmkânsız',
          text: 'Çevirmenin sonucu tam oyun anında rastgele bir süreçle belirlenir ve ekibimiz tarafından bilinmez. Adalete ve şeffaflığa önem veriyoruz',
        },
      },
      QuantumSuccess: {
        coin: 'Tebrikler! {{coin}} ödül kazandınız, ödülünüz hemen cüzdanınıza aktarılacak. Şansınızı tekrar deneyin ve sonuçlarınızı sosyal medyada paylaşın',
        rank: "Tebrikler! {{rank}} Rütbesinde bir NFT kazandınız, NFT'niz hemen cüzdanınıza aktarılacak. Şansınızı tekrar deneyin ve sonuçlarınızı sosyal medyada paylaşın",
      },
      QuantumSpinGameHistory: {
        again: 'Tekrar çevir',
      },
      QuantumSpinDetailsModal: {
        button: 'Diske Dön',
      },
      QuantumSpinHistory: {
        title: 'Henüz Geçmiş Yok',
        text: 'Henüz hiç oyun oynamadınız',
      },
    },
    Tokenteller: {
      predictPrice: 'Fiyatı Tahmin Et',
      addMoreTokens: 'Daha Fazla Jeton Ekle',
      priceDirection: 'Fiyat Yönü',
      Up: 'YUKARI',
      Down: 'AŞAĞI',
      TokenTellerConfirmationModal: {
        Up: 'YUKARI Çarpanı',
        Down: 'AŞAĞI Çarpanı',
      },
      TokenTellerHowItWorks: {
        stepOne: {
          title: 'Karşınızda Tokenteller',
          text: 'Bu hızlı oyunda tahmin becerilerinizi sınayın. {{min}} dakikalık turda ZLV fiyatının yönünü tahmin edin. Her yol serbest: kristal küreler, kâhin hayvanlar, hatta kara büyü',
        },
        stepTwo: {
          title: 'Ödül Miktarı',
          text: 'Bir oyunda YUKARI veya AŞAĞI yönünü seçersiniz. Ödülünüzün miktarı çarpana, yani yükseliş havuzunun düşüş havuzuna oranına bağlıdır. Çarpan, Tahmin sekmesinde gösterilir ve tur başlayana kadar değişebilir',
        },
        stepThree: {
          title: 'Hile Yapmak İmkânsız',
          text: 'Güncel {{coin}} fiyatını borsalardan alan güvenilir bir oracle kullanıyoruz. Fiyatı istediğiniz zaman bir borsadan kontrol edebilirsiniz',
        },
      },
      TokenTellerMainScreen: {
        title: 'Turlar',
        text: 'Yalnızca yaklaşan bir tura katılabilirsiniz',
      },
      TokenTellerPurchaseModal: {
        title: 'Fiyat Hareketini Tahmin Edin',
        text: '{{coin}} fiyatının nereye gideceğini tahmin etmek için bir tura katılın. Aşağıdan bahsi ve yönü seçin',
        alert:
          'Jetonun {{direction}} gideceğini zaten tahmin ettiniz. Artık yalnızca bu yöndeki pozisyonunuzu artırabilirsiniz',
      },
      TokenTellerPricePool: {
        title: 'Havuz = {{text}}',
        text: 'Havuz, kullanıcıların bahislerinden toplanır. Ödül, yükseliş ve düşüş bahislerinin toplamları arasındaki orana bağlıdır',
      },
      TokenTellerUpPayout: {
        title: 'YUKARI Çarpanı = {{coefficient}}X',
        text: 'Fiyat YUKARI giderse kazananların çarpanı',
      },
      TokenTellerDownPayout: {
        title: 'AŞAĞI Çarpanı = {{coefficient}}X',
        text: 'Fiyat AŞAĞI giderse kazananların çarpanı',
      },
      TokenTellerParticipants: {
        title: 'Katılımcılar = {{text}}',
        text: 'Tura katılan oyuncu sayısı',
      },
      TokenTellerTimerBlock: {
        Pending: {
          title: 'Turun Başlamasına Kalan',
        },
        Closed: {
          title: 'Turun Bitmesine Kalan',
        },
      },
      TokenTellerHistoryItem: {
        Won: 'Kazandın',
        Lost: 'Kaybettin',
        WaitingForResults: 'Sonuç Bekleniyor',
        Refund: 'Beraberlik',
      },
      TokenTellerHistoryBlockHeader: {
        Won: {
          title: 'Sen kazandın!',
          textOne: 'Tebrikler! Fiyat hareketini doğru tahmin ettin. ',
          textTwo: ' hemen cüzdanına yatırılacak',
        },
        Lost: {
          title: 'Kaybettin :(',
          text: 'Maalesef bu sefer kazanamadın. Sonraki tur kendini kanıtlamak için iyi bir fırsat!',
        },
        Refund: {
          title: 'Vay, Berabere!',
          text: 'İnanması zor ama sonuç berabere. Bahsin cüzdanına iade edildi. Bir tur daha oynamak ister misin?',
        },
      },
      TokenTellerGameHistoryInfoItem: {
        zlvBefore: 'Başlangıç Fiyatı',
        zlvAfter: 'Kapanış Fiyatı',
        prediction: 'Pozisyon',
        totalPool: 'Toplam Havuz',
        participants: 'Katılımcılar',
        upPayout: 'YUKARI Çarpanı',
        downPayout: 'AŞAĞI Çarpanı',
      },
    },
    DailyTasks: {
      header: 'Günlük Görevler',
      collected: '{{collectedEnergy}} / {{maxEnergy}} Toplandı',
      SocialTask: {
        title: 'Sosyal Görev',
        text: 'Sosyal medyada gönderi paylaşın',
      },
      VerificationTask: {
        title: 'Bulma Görevi',
        text: 'Diğer kullanıcıların gönderilerini kontrol edin',
      },
      MoveTask: {
        title: 'Yürüme Görevi',
        text: 'Evcil hayvanınızla açık havada yürüyüşün tadını çıkarın',
      },
      PlayTask: {
        title: 'Oyun Görevi',
        text: 'Eğlenceli bir arcade oyunu oynayın',
      },
    },
    ReferralCard: {
      title: 'NFT fiyatlarında {{percent}}% indirim!',
      text: "Zolvane uygulamasına yeni kullanıcılar davet edin, NFT'lerde mint indirimi kazanın",
      button: 'Kullanıcı Davet Et',
    },
    TimerTopUp: {
      title: 'Bonus Her Yüklemede',
      text1: 'Şimdi jeton yükleyin, cüzdanınıza {{percent}}% daha fazla {{coin}} alın! Kalan süre:',
      text2: 'Yeni rekabetçi oyunlarımızı oynamaya başlayın, bakiyenize bonus jetonlar kazanın!',
    },
  },
  pvpBonus: {
    cardButton: 'PVP Bonusu',
    title: 'PvP Bonuslar',
    text: 'NFT sahipleri PvP oynadıkları için ödüllendirilir. Şimdi başlayın ve bonuslarınızı hemen alın!',
    pvpBonusModal: {
      title: "PvP'de Nasıl Daha Fazla Kazanılır?",
      features: {
        games: {
          title: 'Oyun Sayacı = {{games}}',
          text: 'Bugün oynadığın oyunlar. Sakın durma!',
        },
        bonus: {
          title: 'PvP Bonuslar = {{amount}}',
          text: 'Bunlar, PvP oyunları oynadığınız için aldığınız ek jetonlar. Başkalarıyla kapışın ve daha da fazla kazanın!',
        },
      },
      text: "Zolvane, PvP oyunlarından elde ettiği geliri cironuzla orantılı olarak sizinle paylaşır. Bir NFT'niz varsa bonusu otomatik olarak alırsınız",
    },
    pvpBonusModalFreePet: {
      title: "PvP'de Daha Fazla Jeton İçin Sıralamanızı Yükseltin",
      text: 'PvP bonuslarından yararlanabilmek için Serbest Derecedeki evcil hayvanınızı daha yüksek bir dereceye yükseltmeniz gerekir',
    },
  },
  MarketPlace: {
    navigationBar: {
      ORDERS: 'Aktif Siparişler',
      MY_PROFILE: 'Profilim',
    },
    MarketPlaceActiveOrdersScreen: {
      title: 'Pazar Yeri',
      text: "NFT'lerin alınıp satıldığı yer",
      empty: {
        title: 'Satılık NFT yok',
        text: 'Henüz satış emri oluşturulmadı. İlk oluşturan siz olun!',
      },
      notFound: {
        title: 'Sonuç bulunamadı',
        text: 'Böyle bir sipariş bulamadık. Aramak için başka bir anahtar kelime girin',
      },
    },
    MarketPlaceSearch: {
      modalTitle: 'Filtreler',
      placeHolder: 'Nft, koleksiyon, kullanıcı arayın...',
      typeSection: {
        AISystem: 'AI Sistemi',
        FromPhoto: 'Fotoğraftan',
        Alive: 'Canlı',
        Dead: 'Ölü',
      },
      sortBySection: {
        FromHighestPrice: 'Önce En Yüksek Fiyat',
        FromLowestPrice: 'Önce En Düşük Fiyat',
        RecentlyListed: 'Yeni Listelenenler',
        EndingSoon: 'Yakında Bitecekler',
      },
    },
    MarketPlaceWelcomeCreateOrderScreen: {
      screenTitle: 'Yeni Sipariş Oluştur',
      title: "NFT'nizi Dünyaya Tanıtın",
      text: "NFT'nizi burada listeleyip satabilirsiniz",
      features: {
        rank: {
          title: 'En Düşük Derece – {{rank}}',
          text: "NFT'nizin derecesi {{lowRank}} derecesinden yüksek olmalıdır. Pazar yerinde yalnızca uygulamadan satın alınan NFT'ler alınıp satılabilir",
        },
        termination: {
          title: 'Otomatik Sonlandırma = {{days}} Gün',
          text: 'Daha önce satın alınmazsa siparişin süresi bu kadar gün sonra dolar',
          alert:
            "{{days}} gün içinde NFT'yi kimse satın almazsa sipariş Marketplace listesinden otomatik olarak kaldırılır. Listeleme sürerken oynamaya ve kazanmaya devam edebilirsiniz",
        },
        commission: {
          title: 'Komisyon Ücreti = {{commission}}%',
          text: 'Satılan her NFT için {{commission}}% komisyon ücreti alınır',
        },
      },
    },
    MarketPlaceModalNoPet: {
      title: 'Satmak İçin Bir NFT Darp Edin',
      text: 'NFT satabilmek için en az bir evcil hayvanınız olmalıdır. Hemen bir tane darp edin!',
    },
    MarketPlaceSelectNftScreen: {
      screenTitle: 'NFT Seç',
    },
    MarketPlaceSelectNftPriceScreen: {
      screenTitle: 'NFT Fiyatını Girin',
      approval: 'NFT satış izni. "{{name}}" henüz listelenmedi',
    },
    MarketPlaceCreateOrderSuccessScreen: {
      earlierText: 'Zaten {{price}} karşılığında satışta. Başka bir fiyat istemek için önce listeden çıkarın',
      title: 'NFT Pazar Yerinde Listelendi',
      text: "NFT'nizi başarıyla listelediniz. Artık diğer kullanıcılar onu satın alabilir",
    },
    navigationBarOverview: {
      OVERVIEW: 'Genel Bakış',
      OWNER_HISTORY: 'Sahip Geçmişi',
    },
    MarketPlaceOverview: {
      text: "Bu, başka bir kullanıcının NFT'si. Özelliklerini aşağıda görebilirsiniz:",
      textOwner: "Bu senin NFT'n. Özelliklerini aşağıda görebilirsiniz:",
      OverviewOwnerSection: {
        profileLabel: 'Sahibinin Profili',
      },
      proceedToCheckoutModal: {
        title: 'Ödemeye Geçilsin mi?',
        text: 'Satın aldığınız NFT 24 saat boyunca bekleme modunda kalır. Satın almadan önce tüm özelliklerini kontrol ettiğinizden emin olun',
      },
    },
    DelistNftModal: {
      sold: {
        title: 'NFT Satıldı',
        text: 'Siz listeden çıkarmadan hemen önce satın alındı',
      },
      title: 'NFT Liste Dışı Bırakılsın mı?',
      text: 'Liste dışı bırakılan NFT pazar yerinden çıkar ve artık satın alınamaz',
    },
    MarketplaceProfile: {
      joined: 'Katılım: {{date}}',
      myNFTs: "NFT'lerim",
      exploreNFTs: "NFT'leri Keşfet",
      emptyUser: {
        title: 'Sipariş yok',
        text: 'Henüz pazar yeri siparişi oluşturulmadı',
      },
      empty: {
        title: 'Sipariş yok',
        text: 'Bu kullanıcı henüz sipariş oluşturmadı',
      },
    },
    MarketPlaceDelistSuccessScreen: {
      title: '"{{name}}" adlı NFT pazar yerinde başarıyla liste dışı bırakıldı',
    },
    MarketPlaceBuyCheckout: {
      gone: {
        title: 'NFT Artık Yok',
        text: 'Bu arada satıldı veya geri çekildi. Hiçbir ödeme yapılmadı',
      },
    },
    MarketPlaceBuySuccessScreen: {
      title: 'Aileye Yeni Bir NFT Katıldı!',
      text: "Yeni bir NFT'yi başarıyla satın aldınız! Koleksiyonunuz yeni üyesiyle artık çok daha güçlü",
    },
    MarketPlaceOverviewOwnerHistoryScreen: {
      empty: {
        title: 'NFT geçmişi yok',
        text: 'Bu NFT henüz alınıp satılmadı. İlk satın alan siz olabilirsiniz!',
      },
    },
    MarketPlaceNoTradeAvalibleScreen: {
      title: 'Dahili Pazar Yeri Açıldı!',
      description: 'Dahili pazar yeri hizmete girdi! Onu Web App üzerinden açın ve ilk siparişinizi verin.',
      button: 'Web Uygulamasında Keşfet',
    },
  },
  SpaceId: {
    card: {
      title: 'SPACE Kimliği Alın',
      text: 'Size özel takma adınızı uygulamada ve ötesinde her yerde gösterin',
    },
    how: {
      screenTitle: 'SPACE ID Nasıl Kullanılır?',
      title: 'Dijital Kimliğinizi Kaydedin',
      text: 'Karmaşık, okunmaz adreslerden bıktınız mı? SPACE ID ile adresinizi kolay okunan bir kimliğe (alan adına) dönüştürün!',
      guideBlock: {
        second: 'BEP-20 ağını ekleyin ve cüzdanınızı web sitesine bağlayın',
        third: 'İstediğiniz alan adını web sitesinde arayın',
        alert: 'Alan adı satın almak için cüzdanınızda biraz BNB olmalıdır',
        first:
          'Zolvane cüzdanınızı tohum ifadenizle Trustwallet veya Metamask gibi herhangi bir emanetsiz DeFi cüzdanına aktarın',
        fourth:
          'Alan adını satın alın ve Zolvane uygulamasını güncelleyin. Takma adınız cüzdanda, liderlik tablosunda ve diğer yerlerde görünecek',
      },
      button1: 'SPACE ID Etki Alanlarını Keşfet',
    },
    modal: {
      title: 'Benzersiz SPACE ID!',
      link: 'SPACE ID Hakkında Daha Fazla Bilgi',
      text: 'Size özel alan adınız kaydedildi. Adı artık uygulamanın her yerinde gösteriliyor. Gerçek adresiniz aynı kalır, onu cüzdandaki "Kopyala" düğmesiyle kopyalayabilirsiniz',
    },
  },
  Achievements: {
    title: 'Başarılar',
    text: 'Size özel ilerlemenizi takip eden, becerilerinizi ve oyun deneyiminizi sergilemenizi sağlayan heyecanlı görevler',
    unlocked: '{{achievement}} Kilidi Açıldı!',
    unlockedText: 'Tebrikler! Bir başarının kilidini açtınız. Bunu sosyal medyada arkadaşlarınızla paylaşın!',
    button: 'Başarıyı Paylaş',
    modal: {
      title: 'Başarılarla Öne Çıkın',
      text: 'Başarı kazanmak için görevleri tamamlayın. Biraz mücadele ve göğsünüz dolusu madalyayla oynamak çok daha eğlenceli',
    },
  },
  socialTooltip: {
    text: 'Hesabınızın veya Evcil Hayvan Kimliğinizin neden reddedildiğini öğrenmek için "Başarısız" etiketine dokunun. Oradan bilgi bankasını açıp ne yapacağınızı görebilirsiniz',
  },
};
