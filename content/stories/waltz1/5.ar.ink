// A Waltz for Thieves, chapter 5: At the Cleaner’s

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "الراوي"
//: Noel
CONST NoelSunday = "نويل"
//: Zola
CONST Zola = "زولا"
//: Finn
CONST Finn = "فين"
//: Vera
CONST VeraSunday = "فيرا"
//: Tilda
CONST Tilda = "تيلدا"

//: Rose
VAR player_name = "روز"

// from chapters 1 to 4
VAR tool = "thread"
VAR robbed_him = false
VAR last_act = "wz1_page"
VAR told_vera = false
VAR told_jeweller = false

VAR dress = "wz1_blouse"          // what she wears to confess: wz1_blouse, wz2_nineteen, wz5_sunday
VAR drove_past = false            // didn't stop for the necklace
VAR through_window = "umbrella"   // what she gave her grandmother: umbrella, ticket, cake

CMD PlayMusic morning
CMD ForceWearOutfit wz1_blouse
CMD FadeToBG street
//: Narrator: On Saturday, at ten past eight, somebody rings you up from a pantry.
Narrator: يوم السبت، في الثامنة وعشر دقائق، يتصل بك أحدهم من غرفة المؤونة.
CMD AudioCall Bundle noel_breakfast CharacterName NoelSunday PriceTier 0
//: Zola: Well? What did she do to him?
Zola: هيا، ماذا فعلت به جدته؟
//: Player: She gave him an egg.
Player: أعطته بيضة.
//: Zola: Is that good?
Zola: وهل هذا جيد؟
//: Player: It was hers.
Player: كانت بيضتها هي. #fe_happy
//: Narrator: On Sunday at three, Zola is being your grandmother.
Narrator: يوم الأحد في الثالثة تقوم زولا بدور جدتك.
//: Zola: Again. And look at me, not at the cake.
Zola: أعيدي. وانظري إليّ، لا إلى الكعكة.
//: “Gran, nine years ago I...”
* [FREE wz5_gran «جدتي، قبل تسع سنوات أنا…»]
    //: Player: Gran, nine years ago I... Is that marzipan?
    Player: جدتي، قبل تسع سنوات أنا… أهذا مارزيبان؟ #fe_surprised
//: “Is that marzipan?”
* [FREE wz5_marzipan «أهذا مارزيبان؟»]
    //: Player: Is that marzipan?
    Player: أهذا مارزيبان؟ #fe_surprised
    //: Zola: You’ve left out nine years.
    Zola: لقد قفزتِ فوق تسع سنوات. #fe_angry
-
//: Finn: Don’t touch it! It’s not for eating. It’s for confessing.
Finn: لا تلمسيها! هذه ليست للأكل. هذه للاعتراف. #fe_surprised
//: Narrator: On the cake it says “80”, and below that, very small, “sorry”.
Narrator: على الكعكة مكتوب «80»، وتحته، بخط صغير جدًا، «آسفة».
//: Finn: I didn’t know how far you’d get.
Finn: لم أعرف إلى أين ستصلين. #fe_shy
//: Player: How did you begin, Noel?
Player: وأنت يا نويل، كيف بدأتَ؟
//: NoelSunday: “Dear Grandmother, the weather is fine.”
NoelSunday: «جدتي العزيزة، الطقس جميل.» #fe_shy
//: Zola: That’s a postcard.
Zola: هذه بطاقة بريدية.
//: NoelSunday: She said that, too.
NoelSunday: هي أيضًا قالت هذا.
//: Zola: And what does one wear to a confession?
Zola: وماذا يلبس الناس للاعتراف؟
//: Player: Nothing with pockets.
Player: شيئًا بلا جيوب.
CMD OpenCloset sunday wz1_blouse dress
{ dress:
- "wz2_nineteen":
    //: Zola: You’ve kept that?
    Zola: ما زلتِ تحتفظين به؟ #fe_surprised
    //: Player: It was there. It’s my witness.
    Player: كان حاضرًا يومها. إنه شاهدي.
- "wz5_sunday":
    //: NoelSunday: I was going to say something. It’s gone.
    NoelSunday: كنتُ سأقول شيئًا. طار من رأسي. #fe_surprised
    //: Player: She made it for me, for an occasion. There’s never been one.
    Player: خاطته لي جدتي من أجل مناسبة. ولم تأتِ مناسبة قط. #fe_shy
- else:
    //: Zola: You wore that to my wedding.
    Zola: لبستِ هذه في عرسي.
    //: Player: We didn’t stay long.
    Player: لم نبقَ طويلًا.
}
//: Zola: And that’s my umbrella. You stole it in May.
Zola: وهذه مظلتي. سرقتِها في مايو. #fe_angry
//: Player: Borrowed.
Player: بل استعرتُ.

CMD FadeToBG small_kitchen
CMD Breadcrumb 1
//: Narrator: Four o’clock. The stool is there, and on the wall a pale patch, as big as a piano.
Narrator: الرابعة. كرسي البيانو في مكانه. أما البيانو فبقعة فاتحة على الجدار.
//: NoelSunday: Nobody here. But both cups are still warm.
NoelSunday: لا أحد هنا. لكن الفنجانين ما زالا دافئين. #fe_surprised
//: Player: She never goes out on Sundays.
Player: إنها لا تخرج أبدًا يوم الأحد.
//: Narrator: On the table stands the tin.
Narrator: وعلى الطاولة العلبة.
CMD ShowItem tin
{ tool:
- "scissors":
    //: Player: Her scissors go here. Forty wedding dresses, one groom and thirty-nine rolls.
    Player: هنا مكان مقصّها. أربعون فستان زفاف، وعريس واحد، وتسعة وثلاثون رغيفًا.
- "magnet":
    //: Player: Her magnet goes here. It can do rolls now, too.
    Player: هنا مكان مغناطيسها. صار يجد الأرغفة أيضًا.
- else:
    //: Player: Her thread goes here. There’s still enough for a tenor.
    Player: هنا مكان خيطها. ما زال فيه ما يكفي لمغنّي أوبرا.
}
//: Player: Buttons. Smaller buttons. And the bottom that isn’t one.
Player: أزرار. أزرار أصغر. ثم القاع الذي ليس قاعًا.
//: Narrator: There’s no necklace under it. There are five little stones, and two notes.
Narrator: ليس تحته عِقد. تحته خمسة أحجار صغيرة، وورقتان.
//: NoelSunday: “For the young man. His change.” Is that glass?
NoelSunday: «للشاب: الباقي لك.» أهذا زجاج؟ #fe_shy
//: Player: It’s cold.
Player: إنه بارد. #fe_surprised
CMD RandomReward wz5_stones Diamonds 5
//: NoelSunday: And the other note?
NoelSunday: والورقة الأخرى؟
//: Player: “It’s at the cleaner’s.”
Player: «في محل التنظيف.»
//: NoelSunday: On a Sunday?
NoelSunday: يوم الأحد؟
//: Player: She’s sold it.
Player: لقد باعته. #fe_surprised
//: NoelSunday: How do you know?
NoelSunday: وكيف عرفتِ؟
//: Player: I invented that sentence.
Player: أنا من اخترع هذه الجملة. #fe_shy

// The morning when she said it.
CMD LockCloset
CMD ForceWearOutfit wz2_nineteen
CMD ForceWearHaircut ponytail
CMD ChangeRecallMode 1
CMD PlayMusic night
CMD FadeToBG piano_kitchen
//: Narrator: Nine years ago, at this table. There was a piano then.
Narrator: قبل تسع سنوات، إلى هذه الطاولة. كان هناك بيانو يومها.
//: Tilda: Where’s my necklace?
Tilda: أين عِقدي؟
//: Player: At the cleaner’s.
Player: في محل التنظيف. #fe_shy
//: Tilda: At the cleaner’s?
Tilda: في محل التنظيف؟ #fe_surprised
//: Player: It was very dirty.
Player: كان متسخًا جدًا.
//: Narrator: She buttered a slice of bread, right into the corners.
Narrator: دهنت شريحة خبز بالزبدة، حتى آخر زاوية.
//: Tilda: Then put on a coat when you go and fetch it. One never knows how far it is.
Tilda: إذن البسي معطفًا حين تذهبين لإحضاره. لا أحد يدري كم هو بعيد.
CMD ChangeRecallMode 0
CMD FadeToBG small_kitchen
CMD ForceWearFormerOutfit
CMD ForceWearFormerHaircut
CMD UnlockCloset

//: NoelSunday: What is it?
NoelSunday: ما بك؟
//: Player: She made me take a coat.
Player: هي من ألبسني المعطف. #fe_surprised
//: NoelSunday: Did you need it?
NoelSunday: وهل احتجتِ إليه؟
//: Player: For nine days.
Player: تسعة أيام. #fe_sad
CMD ChangePhoneMode 1
//: Finn: You didn’t hear this from me. Two old ladies have just bought forty rolls, for a journey.
Finn: أنتِ لم تسمعي هذا مني. سيدتان عجوزان اشترتا الآن أربعين رغيفًا، زادًا للطريق.
//: Player: What journey?
Player: أي طريق؟ #fe_surprised
//: Finn: The ten past four. They wanted to know if it has windows.
Finn: قطار الرابعة وعشر دقائق. سألتاني هل فيه نوافذ.
CMD ChangePhoneMode 0
//: NoelSunday: It’s two minutes past.
NoelSunday: إنها الرابعة ودقيقتان. #fe_surprised

CMD PlayMusic suspense
CMD FadeToBG street
CMD Breadcrumb 2
//: Zola: You drove when I ran away from my wedding. Now hold on to something.
Zola: أنتِ قدتِ السيارة يوم هربتُ من عرسي. والآن تمسّكي بشيء. #fe_happy
//: Narrator: There’s still some hedge on the van. It takes the corner on two wheels.
Narrator: ما زال على الشاحنة بعض السياج. تنعطف على عجلتين.
//: Zola: There! In the shop window!
Zola: هناك! في واجهة المحل! #fe_surprised
CMD ShowItem necklace
CMD TimerStart 6 2
//: Zola: Quick, do I stop?
Zola: بسرعة، هل أتوقف؟ #fe_surprised
//: “Stop!”
* [FREE wz5_stop «توقفي!»]
    //: Narrator: You press your nose against the glass. “Closed on Sundays.”
    Narrator: تلصقين أنفك بالزجاج. «مغلق يوم الأحد.»
    //: NoelSunday: What does he want for it?
    NoelSunday: وكم يطلب ثمنًا له؟
    //: Player: Our train. Drive!
    Player: قطارنا. انطلقي! #fe_angry
//: “Drive on!”
* [FREE wz5_drive «لا تتوقفي!»]
    ~ drove_past = true
    //: Zola: You broke into a house for that!
    Zola: لقد سطوتِ على بيت من أجله! #fe_surprised
    //: Player: Not for that. Drive!
    Player: ليس من أجله. انطلقي! #fe_angry
-
CMD PlayMusic rain
CMD FadeToBG platform
CMD Breadcrumb 3
//: Narrator: Eight minutes past four. Otto has carried the suitcases. He’s crying into his sandwich.
Narrator: الرابعة وثماني دقائق. أوتو حمل الحقائب. وها هو يبكي على شطيرته.
//: VeraSunday: You’re early. You should be in the kitchen, making a speech.
VeraSunday: جئتما مبكرين. مكانكما الآن في المطبخ، مع الخطاب.
//: NoelSunday: Grandmother! Where are you going?
NoelSunday: جدتي! إلى أين؟ #fe_surprised
//: VeraSunday: To Lisbon. I’ve read so much about it.
VeraSunday: إلى لشبونة. قرأتُ عنها كثيرًا. #fe_happy
//: NoelSunday: Ah.
NoelSunday: آه. #fe_shy
{ told_jeweller:
    //: VeraSunday: And she has the window seat. Your young lady talked first.
    VeraSunday: ومقعد النافذة لها. خطيبتك تكلمت أولًا. #fe_angry
    //: Player: But that was to the jeweller.
    Player: لكنني تكلمتُ مع الصائغة. #fe_surprised
    //: Tilda: She told me.
    Tilda: وهي أخبرتني. #fe_happy
- else:
    //: VeraSunday: And I have the window seat. You talked first. With your mouth full.
    VeraSunday: ومقعد النافذة لي. أنت تكلمتَ أولًا. وفمك ممتلئ. #fe_happy
    //: Tilda: We change at the border.
    Tilda: نتبادل المقاعد عند الحدود.
}
{ told_vera:
    //: NoelSunday: Why did you give me your egg?
    NoelSunday: لماذا أعطيتِني بيضتك؟ #fe_shy
    //: VeraSunday: I’d heard that you were afraid of breakfast.
    VeraSunday: سمعتُ أنك تخاف من الفطور.
}
//: VeraSunday: I’ll write to you every Sunday.
VeraSunday: سأكتب إليك كل أحد.
//: NoelSunday: There’s no post on Sundays.
NoelSunday: لا بريد يوم الأحد.
//: VeraSunday: That never stopped you.
VeraSunday: لم يمنعك هذا قط. #fe_happy
//: NoelSunday: Nor you.
NoelSunday: ولا منعكِ أنتِ. #fe_shy
//: VeraSunday: And here. One key for you, and one for her. The house needs two.
VeraSunday: وخذ هذين. مفتاح لك، ومفتاح لها. البيت يريد اثنين.
CMD ShowItem keyring
//: NoelSunday: Grandfather used to call that...
NoelSunday: كان جدي يسمّي هذا…
//: VeraSunday: I know what he called it.
VeraSunday: أعرف ماذا كان يسمّيه. #fe_happy
{ dress:
- "wz2_nineteen":
    //: Tilda: I know those dungarees. They went out early one morning, with a hand in the pocket.
    Tilda: أعرف هذا الأفرول. خرج ذات صباح باكرًا، ويد في جيبه. #fe_sad
- "wz5_sunday":
    //: Tilda: You’re wearing it! What’s the occasion?
    Tilda: لبستِه! ما المناسبة؟ #fe_surprised
    //: Player: You are.
    Player: أنتِ. #fe_shy
- else:
    //: Tilda: Your top button is loose. Come here.
    Tilda: زرّك الأعلى مرتخٍ. اقتربي.
    //: Narrator: She sews it on through the train window, and bites off the thread.
    Narrator: تخيطه لك من نافذة القطار، وتقطع الخيط بأسنانها.
}
//: Player: You’ve sold the necklace!
Player: لقد بعتِ العِقد!
//: Tilda: Didn’t you find my note?
Tilda: ألم تجدي ورقتي؟
//: Player: That’s my sentence.
Player: تلك جملتي أنا. #fe_angry
//: Tilda: Is it?
Tilda: حقًا؟
//: Player: And you wanted to wear it today.
Player: وكنتِ تريدين أن تلبسيه اليوم. #fe_sad
//: Tilda: With that clasp?
Tilda: بذلك المشبك؟ #fe_surprised
//: Player: It’s in the shop window. I’ve seen it.
Player: إنه في واجهة المحل. رأيتُه.
{ drove_past:
    //: Tilda: And you didn’t stop?
    Tilda: ولم تتوقفي؟
    //: Player: I was in a hurry.
    Player: كنتُ مستعجلة. #fe_shy
- else:
    //: Tilda: I know. It has left a mark on your nose.
    Tilda: أعرف. ترك أثرًا على أنفك.
}
//: Tilda: The man with the scales still remembered you. He gave you far too little, that time.
Tilda: صاحب الميزان ما زال يذكرك. لقد بخسك الثمن يومها.
//: Tilda: So I went in and fetched the rest.
Tilda: فدخلتُ وأخذتُ الباقي.
//: Narrator: You had prepared four sentences. You can’t find any of them.
Narrator: كنتِ قد حضّرتِ أربع جمل. لا تجدين منها واحدة.
//: NoelSunday: But whose is it, really?
NoelSunday: لكن لمن هو في الأصل؟
//: Tilda: My grandmother’s.
Tilda: لجدتي أنا.
//: Player: She gave it to you.
Player: وهي أهدته إليك.
//: Tilda: She thought it was at the cleaner’s.
Tilda: كانت تظنه في محل التنظيف.
//: Narrator: Somewhere up ahead, somebody blows a whistle.
Narrator: من مقدمة القطار تنطلق صفارة.
//: Player: Did you ever tell her?
Player: وهل أخبرتِها يومًا؟ #fe_surprised
//: Tilda: I was going to. On a Sunday.
Tilda: كنتُ سأخبرها. يوم أحد. #fe_sad
//: Narrator: The train begins to move. You walk along beside it.
Narrator: يتحرك القطار. تمشين بمحاذاته.
CMD StartChooseItem One thing fits through the window
* [FREE wz5_umbrella umbrella]
    //: Player: Take this. It rains there. For nine days.
    Player: خذي هذه. هناك تمطر. تسعة أيام. #fe_sad
    //: Zola: That’s my umbrella!
    Zola: هذه مظلتي! #fe_surprised
* [FREE wz5_ticket ticket]
    ~ through_window = "ticket"
    //: Narrator: A tram ticket. You don’t trust pockets today, so it was in your shoe.
    Narrator: تذكرة ترام. أنتِ اليوم لا تثقين بالجيوب، فكانت في حذائك.
    //: Player: It’s still good for one ride. Sit on the left.
    Player: ما زالت صالحة لرحلة واحدة. اجلسي إلى اليسار. #fe_sad
* [FREE wz5_cake cake]
    ~ through_window = "cake"
    //: Narrator: Half of it fits. It’s the half that says “sorry”.
    Narrator: لا يمرّ إلا نصفها. النصف المكتوب عليه «آسفة».
    //: Tilda: Is that marzipan?
    Tilda: أهذا مارزيبان؟ #fe_surprised
-
//: Tilda: And Lisbon? Was it worth it?
Tilda: ولشبونة؟ هل كانت تستحق؟
//: Player: Not by myself.
Player: ليس وأنا وحدي. #fe_sad
//: Narrator: Now you have to run.
Narrator: الآن عليك أن تركضي.
//: Player: Gran, nine years ago I...
Player: جدتي، قبل تسع سنوات أنا…
//: Tilda: I know. It was very dirty.
Tilda: أعرف. كان متسخًا جدًا. #fe_happy
//: Narrator: Then there’s no more platform.
Narrator: ثم ينتهي الرصيف.
{ through_window:
- "umbrella":
    //: Narrator: Far away, an umbrella opens inside a train.
    Narrator: في البعيد تنفتح مظلة داخل قطار.
- "ticket":
    //: Narrator: Far away, two old ladies are moving over to the left.
    Narrator: في البعيد تنتقل سيدتان عجوزان إلى جهة اليسار.
- else:
    //: Narrator: Far away, two old ladies are looking for a fork.
    Narrator: في البعيد تبحث سيدتان عجوزان عن شوكة.
}
{ last_act:
- "wz1_countess":
    //: Zola: One line.
    Zola: جملة واحدة. #fe_sad
    //: Player: It’s a very good line.
    Player: إنها جملة جيدة جدًا. #fe_happy
- "wz1_carmen":
    //: Zola: She’s run away.
    Zola: لقد هربتْ. #fe_surprised
    //: Player: I always thought she would.
    Player: كنتُ أقول دائمًا: ستفعلها. #fe_happy
- else:
    //: Zola: Are you crying?
    Zola: هل تبكين؟
    //: Player: It’s raining. It could happen to anybody.
    Player: إنها تمطر. يحدث هذا لأي إنسان. #fe_happy
}
{ through_window == "cake":
    //: Zola: I’ll wait in the van. I’m used to it.
    Zola: سأنتظر في الشاحنة. تعوّدتُ.
- else:
    //: Zola: I’ll wait in the van. Somebody has to eat the “sorry”.
    Zola: سأنتظر في الشاحنة. لا بدّ أن يأكل أحدنا «آسفة».
}
CMD Breadcrumb 4
{ robbed_him:
    //: NoelSunday: I’m still your guest, by the way. You have my card.
    NoelSunday: بالمناسبة، ما زلتُ ضيفك. بطاقتي معك.
- else:
    //: NoelSunday: One dance, you said. Then we break it off.
    NoelSunday: قلتِ: رقصة واحدة. ثم نفسخ الخطوبة.
}
//: Dance on the platform
* [PRICE_TIER 2 ID wz5_dance ارقصي معه على الرصيف]
    //: NoelSunday: There’s no music out here.
    NoelSunday: لا موسيقى هنا.
    //: Player: Then count.
    Player: إذن عُدّ.
    CMD PlayMusic waltz
    //: NoelSunday: One, two, three. Who’s leading?
    NoelSunday: واحد، اثنان، ثلاثة. ومن يقود الآن؟ #fe_happy
    //: Player: I am. Mind the edge.
    Player: أنا. انتبه للحافة.
    //: Narrator: The half past four comes in. People get out, and walk round you with their suitcases.
    Narrator: يصل قطار الرابعة والنصف. ينزل الناس، ويدورون حولكما بحقائبهم.
    //: NoelSunday: They’re all looking at you.
    NoelSunday: الجميع ينظر إليك. #fe_surprised
    //: Player: I know.
    Player: أعرف. #fe_happy
    //: Narrator: Both your noses are wet. It doesn’t bother them.
    Narrator: أنفك مبلّل، وأنفه مبلّل. وهما لا يمانعان.
//: Run for the van
* [FREE wz5_van اركضي إلى الشاحنة]
    //: Narrator: The van is full of hedge. There’s room in it for one and a half.
    Narrator: الشاحنة مليئة بالسياج. لا تتسع إلا لشخص ونصف.
    //: NoelSunday: That’s my thumb.
    NoelSunday: هذا إبهامي.
    //: Player: I know.
    Player: أعرف. #fe_happy
    //: Zola: Why is it so quiet back there?
    Zola: ما هذا الصمت في الخلف؟ #fe_happy
-

CMD PlayMusic morning
CMD FadeToBG street
CMD Breadcrumb 5
//: Narrator: One can’t buy a curtain with a glass necklace. So now you’re mending the old one.
Narrator: عِقد من زجاج لا يشتري ستارة. لذلك أنتِ الآن ترفين القديمة.
//: Player: Noel, you’ve sewn your sleeve to it.
Player: نويل، لقد خطتَ كمّك بها. #fe_surprised
//: NoelSunday: I know. I thought I’d stay.
NoelSunday: أعرف. قلتُ أبقى. #fe_shy
{ robbed_him:
    //: Player: For how long?
    Player: إلى متى؟
- else:
    //: Player: Until June?
    Player: حتى يونيو؟
}
//: NoelSunday: It’s a big curtain.
NoelSunday: إنها ستارة كبيرة. #fe_happy
//: Narrator: On the ninth day a postcard comes. It’s a Tuesday. It comes with the post.
Narrator: في اليوم التاسع تصل بطاقة بريدية. اليوم ثلاثاء. وقد جاءت بالبريد.
//: Finn: It has a stamp. A real one! I had nothing to do with it.
Finn: عليها طابع. طابع حقيقي! لا يد لي في الأمر. #fe_surprised
CMD ShowItem postcard
//: VeraSunday: “Dear Noel, the trams are yellow. Apart from that, you were quite right.”
VeraSunday: «عزيزي نويل، الترام أصفر. ما عدا ذلك كنتَ على حق تمامًا.»
{ through_window:
- "umbrella":
    //: Tilda: “It rains. We’re both under the umbrella. It leads.”
    Tilda: «إنها تمطر. كلتانا تحت المظلة. وهي التي تقود.»
- "ticket":
    //: Tilda: “The conductor says that your ticket is nine years late. I said, who isn’t?”
    Tilda: «يقول المحصّل إن تذكرتك متأخرة تسع سنوات. قلتُ له: ومن منا لم يتأخر؟»
- else:
    //: Tilda: “At the border they asked what was in the cake. I said, one word.”
    Tilda: «سألونا عند الحدود ماذا في الكعكة. قلتُ: كلمة واحدة.»
}
//: Tilda: “The piano is at the tuner’s. No, really. Fetch it, and then come. Bring the tall one.”
Tilda: «البيانو في محل الدوزنة. حقًا هذه المرة. أحضريه، ثم تعالي. وهاتي الطويل معك.»
//: Zola: The necklace has gone from the shop window.
Zola: اختفى العِقد من واجهة المحل. #fe_surprised
//: Player: Who’s bought it?
Player: من اشتراه؟
//: Finn: Nobody. The man has asked his granddaughter. She says it’s at the cleaner’s.
Finn: لا أحد. الرجل سأل حفيدته. تقول إنه في محل التنظيف.

CMD PlayMusic rain
CMD FadeToBG platform
//: Zola: Who’s holding the lamp?
Zola: من يمسك المصباح؟
//: Finn: I am. I’m here.
Finn: أنا. أنا هنا. #fe_happy
//: Rose
{ player_name == "روز":
    //: Zola: {player_name}. That is your real name.
    Zola: {player_name}. هذا اسمك الحقيقي. #fe_surprised
    //: Player: I know.
    Player: أعرف.
- else:
    //: Zola: {player_name}? And that’s the real one?
    Zola: {player_name}؟ وهذا هو الحقيقي؟ #fe_surprised
    //: Player: It is now.
    Player: الآن، نعم.
}
//: Zola: Then stop smiling. It’s the photo for a passport.
Zola: إذن كفّي عن الابتسام. هذه صورة لجواز سفر.
//: Player: I can’t.
Player: لا أستطيع. #fe_happy
-> END
