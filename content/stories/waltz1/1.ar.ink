// A Waltz for Thieves, chapter 1: The Uninvited Guest

INCLUDE ../player.ink

// The name above what each of them says
//: Zola
CONST Zola = "زولا"
//: Vera
CONST Vera = "فيرا"
//: Finn
CONST Finn = "فين"
//: Narrator
CONST Narrator = "الراوي"
//: Black Mask
CONST Mask = "القناع الأسود"

//: Rose
VAR player_name = "روز"

VAR gown = "wz1_page"       // what she wears to the ball: wz1_countess, wz1_carmen, wz1_page
VAR tool = "thread"         // what she took from the tin: scissors, magnet, thread
VAR said = "cake"           // what she said about the chandelier: big, cake
VAR robbed_him = false      // took his invitation instead of his hand
VAR held_on = false         // won the key in the handbag
VAR danced_in_dark = false  // danced with him on the terrace

CMD PlayMusic rain
CMD ForceWearOutfit wz1_blouse
CMD ForceWearDecor default
CMD ForceWearBag default
CMD FadeToBG platform
//: Zola: Stop smiling. It’s the photo for a forged invitation.
Zola: كفّي عن الابتسام. هذه صورة لدعوة مزوّرة.
//: Zola: Give me the face that has never stolen anything.
Zola: أعطيني الوجه الذي لم يسرق شيئًا في حياته.
CMD OpenFaceCloset
//: Zola: That face stole my umbrella in May. Perfect.
Zola: هذا الوجه سرق مظلتي في مايو. ممتاز. #fe_happy
//: Zola: Now a false name. Something with a castle behind it.
Zola: والآن اسم مستعار. شيء تقف خلفه قلعة.
//: What name goes on the card?
CMD EnterName player_name أي اسم نكتب على البطاقة؟
//: Rose
{ player_name == "روز":
    //: Zola: {player_name}. That is your real name.
    Zola: {player_name}. هذا اسمك الحقيقي. #fe_surprised
- else:
    //: Zola: {player_name}? And that’s the false one?
    Zola: {player_name}؟ وهذا هو المستعار؟ #fe_surprised
}
//: Player: I panicked.
Player: ارتبكتُ. #fe_shy
//: Zola: I have already written it down. In ink.
Zola: وأنا كتبتُه وانتهى الأمر. بالحبر. #fe_angry
//: Vera
{ player_name == "فيرا":
    //: Zola: And it is the name of the lady we are robbing.
    Zola: وهو أيضًا اسم السيدة التي سنسرقها.
}
//: Player: Nobody reads names at a ball. They read clothes.
Player: لا أحد يقرأ الأسماء في الحفلات. يقرؤون الثياب.
//: Zola: Then it’s lucky that I emptied a wardrobe at the opera.
Zola: من حسن الحظ إذن أنني أفرغتُ خزانة في الأوبرا. #fe_happy
CMD ShowNotice wz1_gown
//: Player: Borrowed.
Player: بل استعرتِ.
//: Zola: Borrowed. All three costumes have to sing again next week.
Zola: بل استعرتُ. الأزياء الثلاثة عليها أن تغنّي من جديد الأسبوع المقبل.
CMD OpenCloset ball wz1_page gown
{ gown:
- "wz1_countess":
    //: Zola: The Countess. She has a secret pocket for love letters.
    Zola: الكونتيسة. عندها جيب سرّي لرسائل الحب.
    //: Player: I sewed it. A necklace fits in as well.
    Player: أنا من خاطه. وهو يتسع لعِقد أيضًا. #fe_happy
- "wz1_carmen":
    //: Zola: Carmen. Careful, there is a knife in the garter.
    Zola: كارمن. انتبهي، في رباط الجورب سكين.
    //: Player: The blade slides into the handle. She dies of it every Thursday.
    Player: نصلها يختفي في المقبض. تموت بها كل خميس. #fe_happy
- else:
    //: Zola: The page. In act two he jumps out of a window.
    Zola: الوصيف. في الفصل الثاني يقفز من نافذة.
    //: Player: That’s why he is the only one with sensible trousers.
    Player: لهذا هو الوحيد الذي يلبس بنطالًا معقولًا. #fe_happy
}
//: Zola: And your hair must hide the thing in your ear. That thing is me.
Zola: وعلى شعرك أن يخفي ما في أذنك. ما في أذنك هو أنا.
CMD OpenHairCloset ball long
CMD Breadcrumb 1
//: Zola: What’s that in your bag? A windmill on the lid. That means biscuits!
Zola: ماذا في حقيبتك؟ طاحونة هواء على الغطاء. هذا يعني بسكويتًا! #fe_happy
CMD ShowItem tin
//: Player: That means buttons. It’s my grandmother’s sewing tin.
Player: هذا يعني أزرارًا. إنها علبة خياطة جدتي.
//: Zola: You’re taking your grandmother’s tin to a burglary?
Zola: تأخذين علبة جدتك إلى عملية سطو؟ #fe_surprised
//: Player: She put it in my bag herself. She thinks I’m mending curtains.
Player: هي من وضعتها في حقيبتي. تظن أنني أرفو ستائر.
//: Zola: It’s heavy, for buttons.
Zola: ثقيلة على أزرار.
//: Player: She has a lot of buttons.
Player: عندها أزرار كثيرة.
//: Zola: And where does she think her necklace is?
Zola: وأين عِقدها في رأيها؟
//: Player: At the cleaner’s.
Player: في محل التنظيف. #fe_shy
//: Zola: For nine years?
Zola: منذ تسع سنوات؟
//: Player: I told her it was very dirty.
Player: قلتُ لها إنه كان متسخًا جدًا.
//: Zola: Who took it from her, anyway?
Zola: ومن أخذه منها أصلًا؟
//: Player: A thief.
Player: لص.
CMD ChangeInnerMonologueMode 1
//: Player: A thief with exactly my shoe size.
Player: لص يلبس مقاس حذائي بالضبط. #fe_sad
CMD ChangeInnerMonologueMode 0
//: Player: She’ll be eighty on Sunday. She wants to wear it, and she wants no speeches.
Player: يوم الأحد تبلغ الثمانين. تريد أن تلبسه، ولا تريد خطابات.
//: Zola: Then the tin stays here with me. Take one thing for your glove.
Zola: إذن تبقى العلبة معي. خذي منها شيئًا واحدًا لقفازك.
CMD StartChooseItem One thing fits in your glove
* [FREE wz1_scissors scissors]
    ~ tool = "scissors"
    //: Player: Her scissors. They have been through forty wedding dresses and one groom.
    Player: مقصّها. مرّ على أربعين فستان زفاف وعريس واحد.
* [FREE wz1_magnet magnet]
    ~ tool = "magnet"
    //: Player: Her magnet. It finds pins, needles and other people’s keys.
    Player: مغناطيسها. يجد الدبابيس والإبر ومفاتيح الآخرين.
* [FREE wz1_thread thread]
    ~ tool = "thread"
    //: Player: Black thread. It once held up a tenor’s trousers for a whole act.
    Player: خيط أسود. رفع ذات ليلة بنطال مغنّي الأوبرا فصلًا كاملًا.
-
//: Zola: And five diamonds, from the crown of the Queen of the Night. For luck.
Zola: وخمس ألماسات من تاج ملكة الليل. للحظ. #fe_happy
CMD RandomReward wz1_queen Diamonds 5
//: Player: Glass. Already warm, you see? Real stones stay cold in your hand.
Player: زجاج. دفئ بسرعة، أترين؟ الأحجار الحقيقية تبقى باردة في اليد.
//: Zola: I’ll wait in the baker’s van. If you’re in danger, say “chandelier”.
Zola: سأنتظر في شاحنة الخباز. إن وقعتِ في خطر فقولي «ثريّا».
//: Player: Who says “chandelier”?
Player: ومن يقول «ثريّا»؟
//: Zola: Nobody. That’s the idea. And the one rule?
Zola: لا أحد. هذه هي الفكرة. والقاعدة الوحيدة؟
//: Player: Nobody looks at me. Zola, you don’t have to wait.
Player: لا أحد ينظر إليّ. زولا، لستِ مضطرة إلى الانتظار.
//: Zola: You drove the car when I ran away from my wedding. I’ll wait.
Zola: أنتِ قدتِ السيارة يوم هربتُ من عرسي. سأنتظر. #fe_happy
//: Zola: Now run. That’s your train, and those are my good shoes.
Zola: والآن اركضي. القطار قطارك، أما الحذاء فحذائي. #fe_surprised

CMD PlayMusic waltz
CMD FadeToBG ballroom
CMD Breadcrumb 2
//: Vera: Good evening. I’m Vera. The house is mine, the draught is older.
Vera: مساء الخير. أنا فيرا. البيت بيتي، أما تيار الهواء فأقدم مني.
//: Vera: Your invitation smells of cinnamon.
Vera: دعوتك تفوح منها القرفة.
//: Player: They all do this year.
Player: كلها هكذا هذا العام. #fe_shy
//: Vera: And no mask? Take one. People lie better with something on their nose.
Vera: وبلا قناع؟ خذي واحدًا. يحسن الناس الكذب وعلى أنوفهم شيء.
CMD OpenDecorCloset masks mask_swan
{ decorate == "" or decorate == "default":
    //: Vera: None? Then I shall have to believe your face.
    Vera: لا تريدين؟ سأضطر إذن إلى تصديق وجهك.
}
//: Vera: Now say something about my chandelier. Everybody does.
Vera: والآن قولي شيئًا عن الثريّا. الجميع يفعل.
CMD ChangePhoneMode 1
//: Zola: She said it! Does it count if she says it?
Zola: قالتها! هل تُحسب إن قالتها هي؟ #fe_surprised
CMD ChangePhoneMode 0
//: Vera: Well? I’m seventy-nine. Be quick.
Vera: هيا، أنا في التاسعة والسبعين. أسرعي.
//: “It’s too big.”
* [FREE wz1_big «إنها أكبر من اللازم.»]
    ~ said = "big"
    //: Player: It’s too big. One day it will kill a violinist.
    Player: إنها أكبر من اللازم. ذات يوم ستقتل عازف كمان.
    //: Vera: Forty years of compliments, and at last an honest guest.
    Vera: أربعون عامًا من المجاملات، وأخيرًا ضيفة صادقة. #fe_happy
//: “I’m here for the cake.”
* [FREE wz1_cake «جئتُ من أجل الكعكة.»]
    ~ said = "cake"
    //: Player: I didn’t see it. I was looking for the cake.
    Player: لم أرها. كنتُ أبحث عن الكعكة.
    //: Vera: So was I. The doctor is guarding it. We’ll talk later.
    Vera: وأنا أيضًا. الطبيب يحرسها. نتحدث لاحقًا. #fe_happy
-
//: Finn: Don’t turn round. We have never met. I’m only the baker.
Finn: لا تلتفتي. نحن لم نلتقِ قط. ما أنا إلا الخباز. #fe_shy
//: Player: You’re the baker who forged my invitation, Finn.
Player: أنت الخباز الذي زوّر دعوتي يا فين.
//: Finn: Not so loud! I print where I bake. Listen, about your number.
Finn: اخفضي صوتك! أنا أطبع حيث أخبز. اسمعي، بخصوص رقمك. #fe_surprised
//: Player: A hundred and twelve. What about it?
Player: مئة واثنا عشر. ما به؟
//: Finn: It’s a beautiful number. It’s just that I was tired, and...
Finn: رقم جميل. كل ما في الأمر أنني كنتُ متعبًا، و…
//: Narrator: An iron key rings against a glass. Three hundred people fall silent.
Narrator: مفتاح حديدي يرنّ على كأس. ثلاثمئة ضيف يصمتون.
CMD ChangeInnerMonologueMode 1
//: Player: The key to the vault. She taps her champagne with it.
Player: مفتاح الخزنة. إنها تنقر به على كأسها. #fe_surprised
CMD ChangeInnerMonologueMode 0
//: Vera: Friends! As always, I draw a number, and that guest opens the ball.
Vera: أصدقائي! كالعادة أسحب رقمًا، وصاحبه يفتتح الرقص.
//: Vera: One hundred and twelve! Ah, there she is. The lady with the cinnamon.
Vera: مئة واثنا عشر! ها هي ذي. سيدة القرفة. #fe_happy
CMD ChangePhoneMode 1
//: Zola: Why is it so quiet? Is somebody looking at you?
Zola: ما هذا الصمت؟ هل ينظر إليك أحد؟
CMD ChangePhoneMode 0
//: Player: Everybody.
Player: الجميع. #fe_shy
//: Mask: Excuse me. One hundred and twelve is my number.
Mask: عفوًا. مئة واثنا عشر رقمي أنا. #hidden_name
//: Narrator: Behind you, Finn drops forty rolls.
Narrator: خلفك يُسقط فين أربعين رغيفًا.
//: Vera: The same number twice?
Vera: الرقم نفسه مرتين؟ #fe_surprised #show_as_player
//: Mask: Naturally. We’re engaged. We share everything.
Mask: طبعًا. نحن مخطوبان. نتقاسم كل شيء. #fe_happy
//: Mask: Dance with me, before she starts to count.
Mask: ارقصي معي قبل أن تبدأ بالعدّ.
//: Take his hand
* [FREE wz1_hand خذي يده]
    //: Player: One dance. Then we break it off.
    Player: رقصة واحدة. ثم نفسخ الخطوبة.
    //: Mask: A pity. I was hoping for June.
    Mask: خسارة. كنتُ أفكر في يونيو. #fe_happy
//: Take his invitation
* [FREE wz1_card خذي دعوته]
    ~ robbed_him = true
    //: Narrator: He bows. When he straightens up, his card is in your glove.
    Narrator: ينحني. وحين يستقيم تكون بطاقته في قفازك.
    //: Player: Now there’s only one number 112, and it’s me. You’re my guest.
    Player: الآن لهذا الرقم صاحبة واحدة، وهي أنا. أنت ضيفي.
    //: Mask: Engaged for nine seconds, and already I own nothing.
    Mask: مخطوب منذ تسع ثوانٍ، ولم أعد أملك شيئًا. #fe_surprised
-
CMD Breadcrumb 3
//: Mask: Smile. They think we’re in love.
Mask: ابتسمي. يظنوننا عاشقين.
//: Player: I am smiling.
Player: أنا أبتسم.
//: Mask: That’s how people smile at dentists.
Mask: هكذا يبتسم الناس لطبيب الأسنان.
//: Player: Why did you step forward? Nobody had noticed you.
Player: لماذا تقدّمت؟ لم يكن أحد قد لاحظك.
//: Mask: You were about to run. When one thief runs, they search us all.
Mask: كنتِ على وشك الهرب. وإذا هرب لص فتّشونا كلنا.
CMD ChangePhoneMode 1
//: Zola: Who is that? He sounds tall.
Zola: من هذا؟ صوته طويل القامة. #fe_happy
CMD ChangePhoneMode 0
//: Mask: You smell of cinnamon.
Mask: تفوح منك القرفة.
//: Player: So do you.
Player: ومنك أيضًا.
//: Mask: Finn.
Mask: فين. #fe_surprised
//: Player: He told me I was his only customer.
Player: قال لي إنني زبونته الوحيدة.
//: Mask: He told me that, too. It hurts more than I expected.
Mask: وقال لي الشيء نفسه. هذا يؤلم أكثر مما توقّعتُ. #fe_sad
//: Mask: So what are you here for? The silver?
Mask: وما الذي جاء بك؟ الفضيات؟
//: Player: The cake.
Player: الكعكة.
//: Mask: You’ve looked at four doors and one handbag. Never at the cake.
Mask: نظرتِ إلى أربعة أبواب وحقيبة يد. ولا مرة إلى الكعكة.
//: Player: And you?
Player: وأنت؟
//: Mask: A necklace. Three garnets and an ugly clasp.
Mask: عِقد. ثلاث حبات عقيق ومشبك قبيح.
//: Player: The clasp is not ugly.
Player: المشبك ليس قبيحًا. #fe_angry
//: Mask: Ah.
Mask: آه. #fe_surprised #instant_emotion
CMD ChangePhoneMode 1
//: Zola: Cake. All you had to say was cake.
Zola: كعكة. لم يكن عليك إلا أن تقولي: كعكة. #fe_angry
CMD ChangePhoneMode 0
//: Player: I was here first.
Player: كنتُ هنا قبلك.
//: Mask: We have the same number. Come, we must thank the hostess. She hugs.
Mask: رقمنا واحد. تعالي نشكر المضيفة. إنها تحب العناق.
//: Narrator: Vera hugs you both at once. In her handbag, two hands meet.
Narrator: تعانقكما فيرا معًا. وفي حقيبتها تلتقي يدان.
//: Mask: That’s my thumb.
Mask: هذا إبهامي.
//: Player: That’s my key.
Player: هذا مفتاحي.
CMD TimerStart 8 2
//: Vera: How sweet. You’re both blushing!
Vera: ما ألطفكما. احمرّ وجهاكما! #fe_happy
//: Hold on to the key
* [FREE wz1_hold تمسّكي بالمفتاح]
    ~ held_on = true
    { tool:
    - "scissors":
        //: Mask: You stabbed me. At our own engagement.
        Mask: طعنتِني. في حفل خطوبتنا. #fe_surprised
        //: Player: With very small scissors.
        Player: بمقص صغير جدًا.
    - "magnet":
        //: Mask: I had it. I had it in my hand!
        Mask: كان معي. كان في يدي! #fe_surprised
        //: Player: You had her lipstick. My magnet had the key.
        Player: كان في يدك أحمر شفاهها. المفتاح كان مع مغناطيسي.
    - else:
        //: Mask: You’ve tied my finger to her handbag.
        Mask: ربطتِ إصبعي بحقيبتها. #fe_surprised
        //: Player: With a bow.
        Player: بعقدة فراشة. #fe_happy
    }
    //: Mask: Keep it. You’ll need me anyway. That door wants two thieves.
    Mask: احتفظي به. ستحتاجين إليّ على أي حال. ذلك الباب يريد لصّين.
//: Let go
* [FREE wz1_let_go اتركيه]
    //: Mask: You let go. Nobody ever lets go.
    Mask: تركتِه. لا أحد يترك أبدًا. #fe_surprised
    //: Player: She was looking at my elbow.
    Player: كانت تنظر إلى مرفقي.
    //: Mask: Here, take it. I can’t use it alone. That door wants two thieves.
    Mask: هاكِ، خذيه. لا ينفعني وحدي. ذلك الباب يريد لصّين.
-

CMD PlayMusic night
CMD FadeToBG terrace
CMD Breadcrumb 4
//: Mask: Where have you put the key?
Mask: أين وضعتِ المفتاح؟
{ gown:
- "wz1_countess":
    //: Player: Between two love letters.
    Player: بين رسالتَي حب.
- "wz1_carmen":
    //: Player: Next to a knife.
    Player: بجانب سكين.
- else:
    //: Player: In a pocket. Trousers are a great invention.
    Player: في جيب. البنطال اختراع عظيم.
}
//: Mask: And the necklace, if you win? What will you do with it?
Mask: والعِقد إن فزتِ به؟ ماذا ستفعلين به؟
//: Player: Sell it. And you?
Player: أبيعه. وأنت؟
//: Mask: The same.
Mask: وأنا كذلك.
CMD ChangeInnerMonologueMode 1
//: Player: He lies better than I do. But he lies.
Player: يكذب أفضل مني. لكنه يكذب.
CMD ChangeInnerMonologueMode 0
//: Mask: The vault is under the dome. The watchman needs four minutes to go by.
Mask: الخزنة تحت القبة. والحارس يحتاج إلى أربع دقائق كي يمرّ.
//: Player: And what do thieves do for four minutes?
Player: وماذا يفعل اللصوص في أربع دقائق؟
//: Dance in the dark
* [PRICE_TIER 2 ID wz1_dark_waltz ارقصي معه في الظلام]
    ~ danced_in_dark = true
    CMD ChangePhoneMode 1
    //: Zola: What’s that rustling? Are you taking me out of your ear? Don’t you d...
    Zola: ما هذه الخشخشة؟ هل تنزعينني من أذنك؟ إياك أن ت… #fe_angry
    CMD ChangePhoneMode 0
    //: Mask: There’s no music out here.
    Mask: لا موسيقى هنا.
    //: Player: Then count.
    Player: إذن عُدّ.
    CMD ShowItem dance
    //: Mask: One, two, three. I learned this at five, standing on somebody’s feet.
    Mask: واحد، اثنان، ثلاثة. تعلمتُها في الخامسة، واقفًا على قدمَي أحدهم. #fe_shy
    //: Player: I learned it with a dressmaker’s dummy. It led.
    Player: تعلمتُها مع دمية خياطة. كانت هي التي تقود. #fe_happy
    //: Mask: And who is leading now?
    Mask: ومن يقود الآن؟
    //: Player: Nobody. That’s why it works.
    Player: لا أحد. لهذا ننجح.
    //: Narrator: You both lean in. His mask gets there first.
    Narrator: يميل كل منكما نحو الآخر. قناعه يصل أولًا.
    CMD ShowItem noses
    //: Player: Ow. Take that thing off.
    Player: آي. اخلع هذا الشيء. #fe_shy
    //: Mask: Then I’d have to be somebody.
    Mask: عندها يجب أن أكون شخصًا ما. #fe_sad
    //: Narrator: A torch goes by behind the hedge. You have both stopped counting.
    Narrator: خلف السياج يمرّ ضوء مصباح. كلاكما توقف عن العدّ.
//: Watch the watchman
* [FREE wz1_watch راقبي الحارس]
    //: Mask: One torch. One dog. One cheese sandwich.
    Mask: مصباح واحد. كلب واحد. شطيرة جبن واحدة.
    //: Player: How do you know that it’s cheese?
    Player: وكيف تعرف أنها جبن؟
    //: Mask: Otto always has... He looks like a man who has cheese.
    Mask: أوتو دائمًا يحمل… شكله شكل رجل يحمل جبنًا. #fe_shy
    //: Player: He looks like an Otto, too?
    Player: وشكله شكل أوتو أيضًا؟
    //: Mask: Very much. Come on, he’s gone.
    Mask: جدًا. تعالي، لقد ذهب.
-
CMD PanToBG dome
//: Player: You found that door in the dark.
Player: وجدتَ ذلك الباب في الظلام.
//: Mask: Beginner’s luck. Mind the third step, it’s loose.
Mask: حظ المبتدئين. انتبهي للدرجة الثالثة، إنها مخلخلة. #fe_happy

CMD FadeToBG vault_door
CMD Breadcrumb 5
//: Player: It fits. It turns. And nothing happens.
Player: يدخل. يدور. ولا يحدث شيء. #fe_sad
//: Mask: Because there’s a second keyhole. Over there, four metres away.
Mask: لأن هناك ثقبًا آخر. هناك، على بُعد أربعة أمتار.
//: Player: Who builds a lock like that?
Player: من يصنع قفلًا كهذا؟
//: Mask: A man who trusted nobody with long arms.
Mask: رجل لم يكن يثق بأصحاب الأذرع الطويلة.
//: Player: And the second key?
Player: والمفتاح الثاني؟
CMD ShowItem keyring
//: Player: You keep the key to a vault next to your bicycle key?
Player: تحمل مفتاح خزنة مع مفتاح دراجتك؟ #fe_surprised
//: Mask: Otherwise I’d lose it. Ready?
Mask: وإلا أضعتُه. جاهزة؟ #fe_happy
//: Mask: But tell me one thing. She has bigger stones. Why this necklace?
Mask: لكن أخبريني بشيء. عندها أحجار أكبر. لماذا هذا العِقد؟
//: Player: It was my grandmother’s.
Player: كان لجدتي.
//: Narrator: He lets go of his key.
Narrator: يترك مفتاحه.
//: Mask: That can’t be.
Mask: هذا مستحيل. #fe_surprised
//: Player: Why not?
Player: ولماذا؟
//: Mask: Because it’s my grandmother’s.
Mask: لأنه لجدتي أنا.
-> END
