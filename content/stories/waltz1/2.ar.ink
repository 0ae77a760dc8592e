// A Waltz for Thieves, chapter 2: Two Masks, One Lock

INCLUDE ../player.ink

// The name above what each of them says
CONST Mask = "VAR his_name"
//: Narrator
CONST Narrator = "الراوي"
//: Zola
CONST Zola = "زولا"
//: Noel
CONST Noel = "نويل"
//: Finn
CONST Finn = "فين"
//: Vera
CONST Vera = "فيرا"

//: Rose
VAR player_name = "روز"

// from chapter 1
VAR gown = "wz1_page"
VAR tool = "thread"
VAR said = "cake"
VAR robbed_him = false
VAR held_on = false
VAR danced_in_dark = false

//: Black Mask
VAR his_name = "القناع الأسود"  // shown above what Mask says
VAR saw_face = false     // has seen him without his mask
VAR stayed = false       // stayed in the dark for him, or at the key
VAR told_truth = false   // has told him who sold the necklace

CMD PlayMusic night
// Whoever reads this again may still wear the clothes of later chapters.
{ gown:
- "wz1_countess":
    CMD ForceWearOutfit wz1_countess
- "wz1_carmen":
    CMD ForceWearOutfit wz1_carmen
- else:
    CMD ForceWearOutfit wz1_page
}
CMD ForceWearBag default
CMD FadeToBG vault_door
//: Player: Vera is your grandmother.
Player: فيرا جدتك. #fe_surprised
//: Mask: Only on my mother’s side.
Mask: من جهة أمي فقط.
//: Player: She bought that necklace in a shop. And the shop bought it from a thief.
Player: اشترت ذلك العِقد من محل. والمحل اشتراه من لص.
//: Mask: She has the receipt. She keeps every receipt. We’re a very honest family.
Mask: عندها الفاتورة. عندها كل الفواتير. نحن عائلة شريفة جدًا. #fe_happy
//: Player: You forged an invitation to your own house.
Player: زوّرتَ دعوة إلى بيتك.
//: Mask: Officially I’m in Lisbon.
Mask: أنا رسميًا في لشبونة. #fe_shy
CMD ChangeInnerMonologueMode 1
//: Player: Lisbon. Of all the cities in the world.
Player: لشبونة. من بين كل مدن العالم. #fe_sad
CMD ChangeInnerMonologueMode 0
//: Mask: She gets a postcard every Sunday. I write them in Finn’s bakery.
Mask: تصلها بطاقة بريدية كل أحد. أكتبها في مخبز فين.
//: Player: For how long?
Player: منذ متى؟
//: Mask: Two years. I have described the trams eleven times.
Mask: منذ سنتين. وصفتُ الترام إحدى عشرة مرة. #fe_sad
//: Noel
~ his_name = "نويل"
{ robbed_him:
    //: Player: I’ve read your card. It says “Noel”. Is that false, at least?
    Player: قرأتُ بطاقتك. مكتوب عليها «نويل». هل هذا مزوّر على الأقل؟
- else:
    //: Player: And what name did you put on your card?
    Player: وأي اسم كتبتَ على بطاقتك؟
    //: Mask: Noel.
    Mask: نويل.
    //: Player: I mean your false name.
    Player: أقصد اسمك المستعار.
}
//: Mask: I panicked.
Mask: ارتبكتُ. #fe_shy
{ danced_in_dark:
    //: Player: So it was her feet that you learned to waltz on.
    Player: إذن على قدميها هي تعلمتَ الفالس. #fe_happy
    //: Mask: She still limps a little. She blames the weather.
    Mask: ما زالت تعرج قليلًا. وتلوم الطقس.
}
//: Narrator: Upstairs, somebody taps on a glass.
Narrator: في الطابق الأعلى ينقر أحدهم على كأس.
//: Mask: Her speech. We have time. She thanks every violin by name.
Mask: خطابها. لدينا وقت. إنها تشكر كل كمان باسمه.
//: Player: That was a spoon.
Player: هذه ملعقة.
//: Mask: And?
Mask: وماذا في ذلك؟
//: Player: An hour ago it was this key.
Player: قبل ساعة كان هذا المفتاح.
//: Mask: Ah.
Mask: آه. #fe_surprised
CMD ChangePhoneMode 1
{ danced_in_dark:
    //: Zola: Oh, I’m allowed to listen again?
    Zola: أوه، هل صار يحق لي أن أسمع من جديد؟ #fe_angry
}
//: Zola: They’re closing the gates. I’ve hidden the van behind a hedge. It’s a small hedge.
Zola: إنهم يغلقون البوابات. خبّأتُ الشاحنة خلف سياج. سياج صغير.
//: Zola: And I’ve opened your tin. A windmill on the lid, and not one biscuit.
Zola: وفتحتُ علبتك. طاحونة هواء على الغطاء، ولا بسكويتة واحدة. #fe_angry
CMD ChangePhoneMode 0
//: Mask: Quickly, then. When this door opens, the necklace is yours.
Mask: بسرعة إذن. حين يُفتح هذا الباب يكون العِقد لك.
//: Player: Mine? You rob your own family and take nothing?
Player: لي؟ تسرق عائلتك ولا تأخذ شيئًا؟ #fe_surprised
//: Mask: I take the last dance. At midnight, in front of everybody.
Mask: آخذ الرقصة الأخيرة. عند منتصف الليل، أمام الجميع.
//: Untie his mask
* [PRICE_TIER 2 ID wz2_face فكّي قناعه]
    ~ saw_face = true
    //: Player: I don’t promise anything to a piece of cloth. Turn round.
    Player: أنا لا أعد قطعة قماش بشيء. استدِر.
    //: Mask: It’s a double knot.
    Mask: إنها عقدة مزدوجة.
    //: Player: It’s a disaster. Who tied this?
    Player: إنها كارثة. من عقدها؟
    //: Mask: I did. In a van full of rolls.
    Mask: أنا. في شاحنة مليئة بالخبز. #fe_shy
    CMD ShowItem knot
    //: Narrator: You need nine seconds for the knot. He doesn’t breathe in any of them.
    Narrator: تحتاجين إلى تسع ثوانٍ لفكّ العقدة. لا يتنفس في واحدة منها.
    //: Noel: Well?
    Noel: ما رأيك؟ #fe_shy
    //: Player: You look like somebody who apologises to chairs.
    Player: هذا وجه من يعتذر للكراسي. #fe_happy
    //: Noel: Only if it was my fault.
    Noel: فقط إذا كان الخطأ خطئي.
    //: Player: Put it on again. I can’t rob anybody next to that face.
    Player: ضعه من جديد. لا أستطيع أن أسرق وبجانبي هذا الوجه. #fe_shy
    //: Noel: You’ll have to tie it. You have ruined my knot.
    Noel: عليك أنتِ أن تعقديه. لقد أفسدتِ عقدتي. #fe_happy
    //: Player: There. A bow. And the dance is promised.
    Player: هكذا. عقدة فراشة. والرقصة وعد.
//: “Promised.”
* [FREE wz2_promise «أعدك.»]
    //: Player: Promised. If we aren’t in prison by then.
    Player: أعدك. إن لم نكن في السجن حينها.
    //: Mask: I’d ask you there as well.
    Mask: سأدعوك إلى الرقص هناك أيضًا. #fe_happy
//: “Nobody steals for a dance.”
* [FREE wz2_why «لا أحد يسرق من أجل رقصة.»]
    //: Player: Nobody steals for a dance. What’s wrong with this necklace?
    Player: لا أحد يسرق من أجل رقصة. ما خطب هذا العِقد؟
    //: Mask: It’s in the wrong house. That’s all I can say before midnight.
    Mask: إنه في البيت الخطأ. هذا كل ما أستطيع قوله قبل منتصف الليل. #fe_sad
    //: Player: Then you get your dance at midnight. And I get the rest of that sentence.
    Player: إذن لك رقصتك عند منتصف الليل. ولي بقية هذه الجملة.
-
CMD Breadcrumb 1
{ held_on:
    //: Mask: Now we work together. So please leave my fingers out of it.
    Mask: الآن نعمل معًا. فدعي أصابعي خارج الأمر من فضلك.
}
//: Mask: Both keys, at the same moment. On three?
Mask: المفتاحان، في اللحظة نفسها. عند ثلاثة؟
//: Player: On three, or after three?
Player: عند ثلاثة أم بعد ثلاثة؟
//: Mask: We’ve danced a waltz. On one.
Mask: لقد رقصنا الفالس. عند واحد. #fe_happy
//: Player: Don’t smile like that. I have to count.
Player: لا تبتسم هكذا. عليّ أن أعدّ. #fe_shy
//: Narrator: One, two, three, one. The door opens as wide as a cat.
Narrator: واحد، اثنان، ثلاثة، واحد. ينفتح الباب بعرض قطة.
//: Mask: Don’t let go! It stays open only while somebody holds a key.
Mask: لا تتركيه! لا يبقى الباب مفتوحًا إلا وأحدنا ممسك بمفتاح. #fe_surprised
//: Player: And if he lets go, the other one is locked in?
Player: وإذا تركه، حُبس الآخر في الداخل؟
//: Mask: My grandfather called it marriage.
Mask: كان جدي يسمّي هذا زواجًا.
//: Go in yourself
* [FREE wz2_go ادخلي بنفسك]
    CMD FadeToBG strongroom
    //: Player: She labels everything. “Silver.” “Christmas.” “Noel, milk teeth.”
    Player: تضع بطاقة على كل شيء. «فضيات». «العيد». «نويل، أسنان الحليب». #fe_happy
    //: Mask: Leave my teeth alone!
    Mask: دعي أسناني وشأنها! #fe_shy
    //: Player: There’s a red case behind them. I have it!
    Player: خلفها علبة حمراء. وجدتُه!
    CMD TimerStart 7 2
    //: Mask: Somebody’s coming. I have to let go of the key.
    Mask: أحدهم قادم. يجب أن أترك المفتاح. #fe_surprised
    //: Jump out
    * * [FREE wz2_jump اقفزي إلى الخارج]
        CMD FadeToBG vault_door
        //: Narrator: The door bites off a piece of hem. It belongs to the opera.
        Narrator: يقضم الباب طرف ثوبك. وهو ملك للأوبرا.
        //: Mask: I would have opened it again.
        Mask: كنتُ سأفتحه من جديد.
        //: Player: I’ve known you since nine o’clock.
        Player: أنا أعرفك منذ التاسعة.
        //: Mask: And I’ve been engaged to you since five past.
        Mask: وأنا خطيبك منذ التاسعة وخمس دقائق. #fe_sad
    //: Stay in the dark
    * * [FREE wz2_stay ابقي في الظلام]
        ~ stayed = true
        //: Narrator: The door shuts. It smells of candles and old Christmas.
        Narrator: ينغلق الباب. رائحة شموع وأعياد قديمة.
        CMD AudioCall Bundle noel_call CharacterName Mask PriceTier 102
        //: Player: Fifty-six. Fifty-seven. Fifty-eight.
        Player: ست وخمسون. سبع وخمسون. ثمانٍ وخمسون. #fe_sad
        CMD FadeToBG vault_door
        //: Mask: You’re still here.
        Mask: ما زلتِ هنا. #fe_happy
        //: Player: Where would I have gone? I was alone with your teeth.
        Player: وأين أذهب؟ كنتُ وحدي مع أسنانك.
        //: Mask: Finn took the other key. He turns on three. It took us four attempts.
        Mask: أمسك فين بالمفتاح الآخر. هو يدير عند ثلاثة. احتجنا إلى أربع محاولات.
//: Send him in
* [FREE wz2_send أرسليه هو]
    //: Mask: If you let go, I’m in there until Easter.
    Mask: إن تركتِ المفتاح فسأبقى في الداخل حتى الربيع.
    //: Player: Then be quick, and be polite.
    Player: إذن كن سريعًا، وكن مهذبًا.
    //: Mask: It’s still here. Behind my milk teeth.
    Mask: ما زال هنا. خلف أسنان الحليب. #fe_happy
    CMD TimerStart 7 2
    //: Player: Behind your what? Quiet. Somebody’s on the stairs.
    Player: خلف ماذا؟ اصمت. أحدهم على الدرج. #fe_surprised
    //: Let go and hide
    * * [FREE wz2_hide اتركي المفتاح واختبئي]
        //: Narrator: The door shuts. Behind it, somebody says a very short word.
        Narrator: ينغلق الباب. ومن خلفه يقول أحدهم كلمة قصيرة جدًا.
        //: Finn: It’s only me. Why is the wall swearing?
        Finn: هذا أنا فقط. لماذا يشتم الجدار؟ #fe_surprised
        //: Player: Take that key, Finn. We turn on one.
        Player: خذ ذلك المفتاح يا فين. ندير عند واحد. #fe_shy
        //: Mask: I was locked in there once, when I was seven. I counted the spoons.
        Mask: حُبستُ هناك مرة وأنا في السابعة. عددتُ الملاعق. #fe_sad
        //: Mask: There were more of them in those days.
        Mask: كانت أكثر في تلك الأيام.
    //: Hold the key
    * * [FREE wz2_hold تمسّكي بالمفتاح]
        ~ stayed = true
        //: Player: Good evening. I’m holding this wall.
        Player: مساء الخير. أنا أُسند هذا الجدار. #fe_shy
        //: Finn: Is it heavy?
        Finn: هل هو ثقيل؟ #fe_surprised
        //: Mask: You didn’t let go.
        Mask: لم تتركيه. #fe_surprised
        { tool:
        - "scissors":
            //: Player: My scissors were stuck in the lock.
            Player: علق مقصّي في القفل. #fe_shy
        - "magnet":
            //: Player: My magnet was stuck to the key.
            Player: التصق مغناطيسي بالمفتاح. #fe_shy
        - else:
            //: Player: My thread was caught on the key.
            Player: اشتبك خيطي بالمفتاح. #fe_shy
        }
-
CMD Breadcrumb 2
//: Finn: I was never here. She has noticed the key.
Finn: أنا لم أكن هنا قط. السيدة انتبهت إلى أمر المفتاح.
//: Finn: The garden door is locked, and they’re searching everybody on the stairs. Even Otto, the watchman.
Finn: باب الحديقة مقفل، وعلى الدرج يفتّشون الجميع. حتى الحارس أوتو. #fe_shy
{ said == "big":
    //: Finn: Only the honest one may pass, she says. Who on earth can she mean?
    Finn: تقول: لا تمرّ إلا الضيفة الصادقة. من تقصد يا ترى؟
- else:
    //: Finn: And she has kept a slice of cake for you. Nobody gets cake.
    Finn: وقد احتفظت لك بقطعة من الكعكة. وهي التي لا تعطي الكعكة لأحد.
}
//: Player: Is there a third way?
Player: هل من طريق ثالث؟
//: Mask: Not for people.
Mask: ليس للبشر.
//: Player: Then it’s lucky that I’m dressed for the opera.
Player: من حسن الحظ إذن أنني ألبس ثياب الأوبرا. #fe_happy
CMD FadeToBG ballroom
{ gown:
- "wz1_countess":
    //: Vera: Forgive me, my dear. Tonight everybody turns out their pockets.
    Vera: اعذريني يا عزيزتي. الليلة يُفرغ الجميع جيوبهم.
    //: Player: I haven’t got any.
    Player: ليس عندي جيوب.
    //: Vera: The Countess always has one. At the waist. I’ve seen her forty times.
    Vera: الكونتيسة عندها جيب دائمًا. عند الخصر. رأيتُها أربعين مرة. #fe_happy
    //: Narrator: Two fingers go in, pass the necklace, and come out with a love letter.
    Narrator: إصبعان تدخلان، وتمرّان بالعِقد، وتخرجان برسالة حب.
    //: Vera: “Tonight, under the pines.” From him?
    Vera: «الليلة، تحت أشجار الصنوبر». منه؟ #fe_surprised
    //: Mask: I write a lot.
    Mask: أكتب كثيرًا. #fe_shy
    //: Vera: And not one word about trams.
    Vera: ولا كلمة واحدة عن الترام. #fe_happy #show_as_player
    //: Narrator: She puts the letter back, and pats the pocket. Twice.
    Narrator: تعيد الرسالة إلى الجيب، وتربّت عليه. مرتين.
    CMD FadeToBG terrace
    //: Mask: Did she say “trams”?
    Mask: هل قالت «الترام»؟ #fe_surprised
- "wz1_carmen":
    //: Player: Do you trust me?
    Player: هل تثق بي؟
    //: Mask: As far as the next door.
    Mask: حتى الباب التالي.
    //: Player: This is the next door.
    Player: هذا هو الباب التالي.
    //: Narrator: You draw Carmen’s knife and stab him in front of three hundred guests.
    Narrator: تستلّين سكين كارمن وتطعنينه أمام ثلاثمئة ضيف.
    //: Mask: Ah! Tell my mother... tell her that the soup was cold.
    Mask: آه! قولوا لأمي… قولوا لها إن الحساء كان باردًا. #fe_sad
    //: Vera: He’s taking his time.
    Vera: إنه يأخذ وقته. #fe_surprised
    //: Player: He has only just begun.
    Player: هذه مجرد مقدمة. #fe_happy
    //: Narrator: The footmen need both hands to clap. You walk past them.
    Narrator: الخدم يحتاجون إلى اليدين معًا للتصفيق. تمرّين من أمامهم.
    //: Vera: Get up, young man. After two years in the sun you’ll catch cold.
    Vera: انهض أيها الشاب. بعد سنتين في الشمس ستصاب بالزكام. #fe_happy
    CMD FadeToBG terrace
    //: Mask: Did she say “two years”?
    Mask: هل قالت «سنتين»؟ #fe_surprised
- else:
    //: Player: Open that window. In act two I jump out of one.
    Player: افتح تلك النافذة. في الفصل الثاني أقفز من نافذة.
    //: Mask: In act two there’s a mattress.
    Mask: في الفصل الثاني هناك مرتبة.
    //: Player: And here?
    Player: وهنا؟
    //: Mask: My grandmother’s roses. They have won prizes.
    Mask: ورود جدتي. حازت جوائز. #fe_sad
    CMD FadeToBG terrace
    //: Narrator: First you jump. Then, after some thought, he does.
    Narrator: تقفزين أنتِ أولًا. ثم يقفز هو، بعد شيء من التفكير.
    //: Vera: Who is in my roses?
    Vera: من في ورودي؟ #fe_angry
    //: Mask: Only Otto, madam! The watchman!
    Mask: أوتو فقط يا سيدتي! الحارس! #fe_surprised
    //: Vera: Otto is standing next to me.
    Vera: أوتو واقف بجانبي.
    //: Narrator: The window closes. It opens again, and a child’s scarf falls out.
    Narrator: تُغلق النافذة. ثم تُفتح من جديد، ويسقط منها وشاح طفل.
    //: Mask: This is my scarf. I was nine.
    Mask: هذا وشاحي. كنتُ في التاسعة. #fe_surprised
}
CMD Breadcrumb 3
//: Player: Later. It’s ten to twelve. I want to see it.
Player: لاحقًا. بقيت عشر دقائق على منتصف الليل. أريد أن أراه.
CMD ShowItem necklace
CMD ChangeInnerMonologueMode 1
//: Player: Nine years. It’s smaller than I remember.
Player: تسع سنوات. إنه أصغر مما أذكر. #fe_sad
CMD ChangeInnerMonologueMode 0
//: Mask: Where will you keep it?
Mask: وأين ستحفظينه؟
//: Let him fasten it
* [PRICE_TIER 100 ID wz2_clasp دعيه يشبكه حول عنقك]
    //: Mask: Hold still. This clasp really is ugly.
    Mask: لا تتحركي. هذا المشبك قبيح فعلًا. #fe_happy
    //: Player: It wants a fingernail and a sigh. She always did it like that.
    Player: يحتاج إلى ظفر وتنهيدة. هكذا كانت تفعل دائمًا.
    //: Narrator: The fingernail is his. The sigh is yours.
    Narrator: الظفر منه. والتنهيدة منك.
    CMD ForceWearBag garnets
    //: Player: Well?
    Player: كيف أبدو؟ #fe_shy
    //: Mask: It suits you. That wasn’t part of the plan.
    Mask: يليق بك. هذا لم يكن في الخطة. #fe_shy
    //: Player: What was the plan?
    Player: وماذا كان في الخطة؟
    //: Mask: Not to look.
    Mask: ألا أنظر.
//: Hide it in your glove
* [FREE wz2_glove خبّئيه في قفازك]
    //: Player: In my glove. I don’t wear other people’s necklaces.
    Player: في قفازي. أنا لا ألبس عقود غيري.
    //: Mask: I thought it was your grandmother’s.
    Mask: ظننتُه لجدتك.
    //: Player: That’s what I mean.
    Player: هذا ما أقصده. #fe_sad
-
//: Mask: Who took it from her?
Mask: من أخذه منها؟

// Nine years ago she had other clothes, no mask, and nothing round her neck.
CMD LockCloset
CMD ForceWearOutfit wz2_nineteen
CMD ForceWearHaircut ponytail
CMD ForceWearDecor default
CMD ForceWearBag default
CMD ChangeRecallMode 1
CMD FadeToBG street
CMD ChangeInnerMonologueMode 1
//: Player: The man in the shop put it on his scales, like cheese.
Player: وضعه صاحب المحل على الميزان، كأنه جبن.
//: Player: He asked if I was sure. I was nineteen. I was sure of everything.
Player: سألني إن كنتُ متأكدة. كنتُ في التاسعة عشرة. متأكدة من كل شيء.
//: Player: It was worth one ticket to Lisbon. Second class.
Player: كان يساوي تذكرة واحدة إلى لشبونة. درجة ثانية. #fe_sad
CMD ChangeInnerMonologueMode 0
CMD ChangeRecallMode 0
CMD FadeToBG terrace
CMD ForceWearFormerOutfit
CMD ForceWearFormerHaircut
{ somePreviousDecorate:
- "mask_swan":
    CMD ForceWearDecor mask_swan
- "mask_fox":
    CMD ForceWearDecor mask_fox
- "mask_moth":
    CMD ForceWearDecor mask_moth
}
{ somePreviousBag == "garnets":
    CMD ForceWearBag garnets
}
CMD UnlockCloset

//: Mask: That’s a long silence for such a short question.
Mask: صمت طويل على سؤال قصير كهذا.
//: “I took it.”
* [FREE wz2_truth «أنا أخذتُه.»]
    ~ told_truth = true
    //: Player: I took it. I wanted to see Lisbon.
    Player: أنا أخذتُه. أردتُ أن أرى لشبونة. #fe_sad
    //: Mask: And? What’s it like?
    Mask: حقًا؟ وكيف هي؟ #fe_surprised
    //: Player: It rained for nine days. I looked at the trams.
    Player: أمطرت تسعة أيام. تفرّجتُ على الترام.
    //: Mask: So there are trams! I was never sure.
    Mask: إذن فيها ترام! لم أكن متأكدًا قط. #fe_happy
//: “A thief.”
* [FREE wz2_lie «لص.»]
    //: Player: A thief. You wouldn’t know her.
    Player: لص. لا أظنك تعرفها.
    //: Mask: Her?
    Mask: أعرفها؟ #fe_surprised
    //: Player: Or him. It was dark.
    Player: أو تعرفه. كان المكان مظلمًا. #fe_shy
    //: Mask: It always is.
    Mask: إنه مظلم دائمًا.
-
CMD Breadcrumb 4
//: Player: It’s warm.
Player: إنه دافئ. #fe_surprised
//: Mask: So are you.
Mask: وأنتِ أيضًا.
//: Player: Garnets stay cold. Glass gets warm.
Player: العقيق يبقى باردًا. الزجاج هو الذي يدفأ. #fe_angry
//: Mask: ...
Mask: …
//: Player: I glue glass on sopranos for a living, Noel. What is this?
Player: أنا أكسب رزقي بلصق الزجاج على المغنيات يا نويل. ما هذا؟
//: Mask: The roof was leaking into her bed. She called it refreshing.
Mask: كان السقف يقطر على سريرها. كانت تسمّي ذلك انتعاشًا. #fe_sad
//: Mask: I sold the real one and had this made. The roof is very good now.
Mask: بعتُ الأصلي وأوصيتُ بصنع هذا. السقف الآن ممتاز.
//: Player: And Lisbon?
Player: ولشبونة؟
//: Mask: I couldn’t sit opposite her at breakfast any more.
Mask: لم أعد أقدر على الجلوس أمامها عند الفطور. #fe_sad
//: Player: You robbed your own grandmother.
Player: سرقتَ جدتك. #fe_angry
{ told_truth:
    //: Mask: For a roof. You did it for trams.
    Mask: من أجل سقف. وأنتِ من أجل ترام. #fe_angry
    //: Player: I know what I did it for.
    Player: أعرف من أجل ماذا. #fe_sad
- else:
    CMD ChangeInnerMonologueMode 1
    //: Player: He did it for a roof. I did it for trams.
    Player: هو من أجل سقف. وأنا من أجل ترام. #fe_sad
    CMD ChangeInnerMonologueMode 0
}
//: Mask: At midnight she gives it to the opera, for a new curtain. A jeweller is coming.
Mask: عند منتصف الليل ستهديه إلى الأوبرا، من أجل ستارة جديدة. وسيأتي صائغ.
//: Player: So you didn’t need a partner. You needed a thief.
Player: إذن لم تكن تحتاج إلى شريكة. كنتَ تحتاج إلى لصة. #fe_angry
//: Mask: At nine o’clock, yes.
Mask: في التاسعة، نعم. #fe_shy
{ saw_face:
    //: Player: You’re making the face that you make at chairs. I can hear it.
    Player: أنت الآن بوجه من يعتذر للكراسي. أستطيع أن أسمعه.
}
{ stayed:
    //: Mask: You stayed, down there. I should have told you then.
    Mask: لقد بقيتِ، هناك في الأسفل. كان عليّ أن أخبرك حينها. #fe_sad
- else:
    //: Mask: You didn’t stay, down there. You were right.
    Mask: لم تبقي، هناك في الأسفل. كنتِ على حق. #fe_sad
}
//: Player: On Sunday I would have hung a bottle round her neck.
Player: يوم الأحد كنتُ سأعلّق في عنقها زجاجة. #fe_sad
//: Player: Who has the real one?
Player: وعند من الأصلي؟
//: Mask: An old lady. She paid in small notes, out of a biscuit tin.
Mask: عند سيدة عجوز. دفعت بأوراق نقدية صغيرة، من علبة بسكويت. #fe_sad
//: Player: What was on the lid?
Player: ماذا كان على الغطاء؟ #fe_surprised
//: Mask: On the lid? A windmill.
Mask: على الغطاء؟ طاحونة هواء.
-> END
