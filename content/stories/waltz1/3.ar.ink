// A Waltz for Thieves, chapter 3: Midnight, Unmasked

INCLUDE ../player.ink

// The name above what each of them says
//: Zola
CONST Zola = "زولا"
//: Noel
CONST Mask = "نويل"
//: Noel
CONST Noel = "نويل"
//: Narrator
CONST Narrator = "الراوي"
//: Finn
CONST Finn = "فين"
//: Vera
CONST Vera = "فيرا"
//: The Jeweller
CONST Tilda = "الصائغة"

//: Rose
VAR player_name = "روز"

// from chapters 1 and 2
VAR gown = "wz1_page"
VAR tool = "thread"
VAR said = "cake"
VAR robbed_him = false
VAR held_on = false
VAR danced_in_dark = false
VAR saw_face = false
VAR stayed = false

VAR last_act = "wz1_page"  // who she is in the last act: wz1_countess, wz1_carmen, wz1_page
VAR said_goodbye = false   // took her time over it
VAR came_back = false      // stood up for him at midnight instead of running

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
CMD FadeToBG terrace
CMD ChangePhoneMode 1
//: Player: Zola, my grandmother’s tin. What’s on the lid?
Player: زولا، علبة جدتي. ماذا على غطائها؟
//: Zola: A windmill. I’ve told you twice tonight. Nobody listens to the van.
Zola: طاحونة هواء. قلتُها مرتين الليلة. لا أحد يصغي إلى الشاحنة. #fe_angry
//: Player: What’s under the buttons?
Player: وماذا تحت الأزرار؟
//: Zola: Smaller buttons. Then the bottom. It sounds hollow.
Zola: أزرار أصغر. ثم القاع. صوته أجوف.
//: Player: Then it isn’t the bottom.
Player: إذن ليس هذا هو القاع.
//: Zola: Oh.
Zola: أوه. #fe_surprised
//: Zola: Three red stones, and a really ugly...
Zola: ثلاث حبات حمراء، ومشبك قبي…
//: Player: Don’t say it. Are they warm?
Player: لا تكمليها. هل الحبات دافئة؟
//: Zola: As a fish.
Zola: كالسمك.
CMD ChangePhoneMode 0
//: Mask: So the old lady with the biscuit tin...
Mask: إذن السيدة العجوز صاحبة علبة البسكويت…
//: Player: Will be eighty on Sunday.
Player: تبلغ الثمانين يوم الأحد. #fe_sad
//: Mask: I sold your grandmother her own necklace.
Mask: بعتُ لجدتك عِقدها. #fe_sad
//: Player: What did you ask for it?
Player: وكم طلبتَ ثمنًا له؟
//: Mask: A roof.
Mask: سقفًا. #fe_shy
//: Player: She sews on buttons for a living. Where would she get a roof?
Player: إنها تعيش من خياطة الأزرار. من أين لها بسقف؟
//: Mask: She paid in small notes. One of them was a button.
Mask: دفعت بأوراق نقدية صغيرة. واحدة منها كانت زرًّا.
//: Player: And you didn’t say anything?
Player: ولم تقل شيئًا؟ #fe_angry
//: Mask: I gave her change.
Mask: أعدتُ إليها الباقي. #fe_shy
//: Player: Two years ago, her piano went to the tuner’s.
Player: قبل سنتين ذهب بيانوها إلى محل الدوزنة.
//: Mask: And?
Mask: ثم ماذا؟
//: Player: It’s still there. She told me it was very flat.
Player: ما زال هناك. قالت لي إنه كان ناشزًا جدًا. #fe_sad
CMD ChangePhoneMode 1
//: Zola: For two years? And you believed that?
Zola: منذ سنتين؟ وصدّقتِ؟ #fe_surprised
//: Player: She believed the cleaner’s.
Player: هي أيضًا صدّقت محل التنظيف.
//: Zola: Did she?
Zola: وهل صدّقت؟
CMD ChangePhoneMode 0
//: Narrator: Inside, three hundred people are laughing about something else.
Narrator: في الداخل ثلاثمئة ضيف يضحكون من شيء آخر.
CMD Breadcrumb 1
//: Mask: Take it home. It’s your grandmother’s.
Mask: خذيه إلى البيت. إنه لجدتك.
//: Player: It’s your grandmother’s. She has the receipt.
Player: بل لجدتك أنت. عندها الفاتورة. #fe_angry
CMD ChangePhoneMode 1
//: Zola: An hour ago you both wanted it!
Zola: قبل ساعة كنتما تتخاطفانه! #fe_angry
CMD ChangePhoneMode 0
//: Mask: Give me the glass one. I’ll put it back, and you’ll be gone before the jeweller comes.
Mask: أعطيني الزجاجي. أعيده أنا إلى مكانه، وترحلين قبل أن يأتي الصائغ.
CMD ForceWearBag default
//: Player: And what will you tell the jeweller?
Player: وماذا ستقول للصائغ؟
//: Mask: I’ve been thinking about that for two years.
Mask: أفكر في هذا منذ سنتين.
//: Player: What have you thought of?
Player: وإلى أين وصلتَ؟
//: Mask: Lisbon.
Mask: إلى لشبونة. #fe_shy
//: Narrator: It’s seven minutes to twelve.
Narrator: بقيت سبع دقائق على منتصف الليل.
//: Mask: Then this is goodbye.
Mask: إذن هذا هو الوداع. #fe_sad
//: Say it properly
* [PRICE_TIER 2 ID wz3_goodbye ودّعيه كما يجب]
    ~ said_goodbye = true
    { danced_in_dark:
        //: Player: Last time, your mask got there first.
        Player: في المرة الماضية وصل قناعك أولًا.
        //: Mask: It’s very keen.
        Mask: إنه شديد الحماس. #fe_shy
    - else:
        //: Player: Bend down. You’re too tall to say goodbye to.
        Player: انحنِ. أنت أطول من أن تُودَّع.
        //: Mask: People usually wave.
        Mask: الناس عادةً يلوّحون بالأيدي. #fe_shy
    }
    //: Narrator: You push the mask up to his forehead. It looks surprised there.
    Narrator: ترفعين القناع إلى جبينه. ومن هناك يطلّ مندهشًا.
    { saw_face:
        //: Player: Hello again.
        Player: أهلًا من جديد.
        //: Noel: You said you couldn’t rob anybody next to this face.
        Noel: قلتِ إنك لا تستطيعين أن تسرقي وبجانبك هذا الوجه. #fe_shy
        //: Player: I’ve finished robbing.
        Player: انتهيتُ من السرقة.
    - else:
        //: Player: So that’s you.
        Player: إذن هذا أنت.
        //: Noel: I’m afraid so.
        Noel: مع الأسف. #fe_shy
    }
    CMD ShowItem goodbye
    //: Narrator: Behind the hedge, the watchman takes a great interest in his sandwich.
    Narrator: خلف السياج ينصرف الحارس إلى شطيرته باهتمام بالغ.
    CMD ChangePhoneMode 1
    //: Zola: Why is it so quiet? Is it a nice quiet?
    Zola: ما هذا الصمت؟ أهو صمت حلو؟ #fe_happy
    CMD ChangePhoneMode 0
    //: Noel: Was that goodbye?
    Noel: أكان هذا وداعًا؟
    //: Player: I’m not sure that I did it right.
    Player: لستُ متأكدة من أنني أتقنتُه. #fe_shy
    //: Narrator: You do it again, to be on the safe side.
    Narrator: تعيدينه، من باب الاحتياط.
//: Shake hands
* [FREE wz3_shake صافحيه]
    //: Player: It was nice robbing you.
    Player: سعدتُ بسرقتك.
    //: Mask: Do come again.
    Mask: البيت بيتك. #fe_happy
    //: Narrator: He shakes your hand for rather a long time. Then he gives it back.
    Narrator: يصافحك طويلًا بعض الشيء. ثم يعيد إليك يدك.
-
//: Finn: I was never here. But the lady in the van has sent you a necklace.
Finn: أنا لم أكن هنا قط. لكن سيدة الشاحنة أرسلت إليك عِقدًا.
//: Player: Where is it?
Player: وأين هو؟
//: Finn: Nobody searches bread. It’s in a roll.
Finn: لا أحد يفتّش الخبز. إنه في رغيف. #fe_happy
//: Player: In which roll?
Player: في أي رغيف؟
//: Finn: It’s a beautiful roll. It’s just that I was tired, and...
Finn: رغيف جميل. كل ما في الأمر أنني كنتُ متعبًا، و…
//: Mask: Finn. Where are the rolls?
Mask: فين. أين الأرغفة؟
//: Finn: In the ballroom. They’re going very well.
Finn: في قاعة الرقص. والإقبال عليها ممتاز. #fe_shy
//: Narrator: You’ve said goodbye. Now you both have to go through the same door.
Narrator: انتهى الوداع. والآن عليكما أن تدخلا من الباب نفسه.

CMD Breadcrumb 2
{ gown:
- "wz1_countess":
    //: Finn: But they’re all looking for the Countess. They want to hear the rest of her letter.
    Finn: لكن الجميع يبحث عن الكونتيسة. يريدون سماع بقية الرسالة.
- "wz1_carmen":
    //: Finn: But they’re all looking for Carmen. They want to see the murder again.
    Finn: لكن الجميع يبحث عن كارمن. يطالبون بإعادة الجريمة.
- else:
    //: Finn: But they’re all looking for the page. The gardener has his footprint, in a rose.
    Finn: لكن الجميع يبحث عن الوصيف. عند البستاني أثر قدمه، في وردة.
}
//: Finn: So the lady in the van has sent the other costumes, too. They’re in the bread basket.
Finn: لذلك أرسلت سيدة الشاحنة بقية الأزياء أيضًا. إنها في سلة الخبز.
CMD OpenCloset ball wz1_page last_act
{ last_act == gown:
    //: Finn: But that’s exactly who they’re looking for!
    Finn: لكنهم يبحثون عن هذا بالضبط! #fe_surprised
    //: Player: Nobody looks for somebody who comes back.
    Player: لا أحد يبحث عمّن يعود.
}
CMD ChangePhoneMode 1
{ last_act:
- "wz1_countess":
    //: Zola: The Countess, last act. She forgives them all. It takes her one line.
    Zola: الكونتيسة، الفصل الأخير. تسامحهم جميعًا. تكفيها جملة واحدة.
    //: Player: It’s a very good line.
    Player: إنها جملة جيدة جدًا.
- "wz1_carmen":
    //: Zola: Carmen, last act. She could run away. She never does.
    Zola: كارمن، الفصل الأخير. تستطيع أن تهرب. ولا تهرب أبدًا.
    //: Player: Every Thursday I think she will.
    Player: كل خميس أقول: هذه المرة ستفعلها.
- else:
    //: Zola: The page, last act. He goes into the garden and kisses the wrong person.
    Zola: الوصيف، الفصل الأخير. يخرج إلى الحديقة ويقبّل الشخص الخطأ.
    //: Player: It was dark. It could happen to anybody.
    Player: كان المكان مظلمًا. يحدث هذا لأي إنسان. #fe_shy
}
CMD ChangePhoneMode 0

CMD PlayMusic suspense
CMD FadeToBG ballroom
//: Narrator: Forty guests are eating rolls. One of them will need a dentist.
Narrator: أربعون ضيفًا يأكلون الأرغفة. أحدهم سيحتاج إلى طبيب أسنان.
{ tool:
- "scissors":
    //: Narrator: You cut thirty-nine rolls in half for thirty-nine people. They praise the service.
    Narrator: تقصّين تسعة وثلاثين رغيفًا لتسعة وثلاثين ضيفًا. كلهم يمدحون الخدمة.
    //: Mask: Nothing but cinnamon. Where’s the last one?
    Mask: لا شيء سوى القرفة. أين الأخير؟ #fe_surprised
- "magnet":
    //: Narrator: You walk past the plates with the magnet in your glove. On one of them, a roll sits up.
    Narrator: تمرّين بالصحون والمغناطيس في قفازك. في أحدها رغيف يعتدل في جلسته.
    //: Player: The clasp is iron.
    Player: المشبك من حديد. #fe_happy
    //: Mask: I take back everything I’ve said about it. Whose plate is that?
    Mask: أسحب كل ما قلتُه عنه. لمن هذا الصحن؟ #fe_surprised
- else:
    //: Narrator: You stick your needle into thirty-nine rolls. “Not quite done,” you say each time.
    Narrator: تغرزين إبرتك في تسعة وثلاثين رغيفًا. وفي كل مرة تقولين: «لم ينضج تمامًا.»
    //: Mask: They’re thanking you. Where’s the last one?
    Mask: إنهم يشكرونك. أين الأخير؟ #fe_surprised
}
CMD TimerStart 8 2
//: Vera: There you are. Sit down. I was just about to bite into something.
Vera: ها أنتِ ذي. اجلسي. كنتُ على وشك أن أقضم شيئًا.
//: “May I have your roll?”
* [FREE wz3_roll «هل لي برغيفك؟»]
    { said == "big":
        //: Vera: Is there something wrong with it?
        Vera: أفيه عيب؟
        //: Player: It’s too big.
        Player: إنه أكبر من اللازم. #fe_shy
    - else:
        //: Vera: First my cake, and now my roll. Does nobody feed you?
        Vera: كعكتي أولًا، والآن رغيفي. ألا يطعمك أحد؟
        //: Player: My grandmother. On Sundays.
        Player: جدتي. أيام الأحد. #fe_shy
    }
//: Let her bite
* [FREE wz3_bite دعيها تقضم]
    //: Narrator: She bites. Something cracks. It isn’t the roll.
    Narrator: تقضم. شيء يطقطق. ليس الرغيف.
    //: Player: Is it good?
    Player: هل هو لذيذ؟ #fe_shy
    //: Vera: It has character.
    Vera: شخصيته قوية.
-
//: Vera: Take it. It’s too hard for me.
Vera: خذيه. إنه قاسٍ عليّ.
//: Vera: Give it to your grandmother. She has excellent teeth.
Vera: أعطيه لجدتك. أسنانها ممتازة. #fe_happy
CMD ChangeInnerMonologueMode 1
//: Player: How does she know about my grandmother’s teeth?
Player: ومن أين تعرف أسنان جدتي؟ #fe_surprised
CMD ChangeInnerMonologueMode 0

CMD Breadcrumb 3
//: Narrator: The clock strikes twelve, four minutes early. Vera takes her finger off it.
Narrator: تدق الساعة الثانية عشرة، قبل أوانها بأربع دقائق. وترفع فيرا إصبعها عن العقرب.
//: Vera: Midnight! That’s enough lying for one evening. Masks off!
Vera: منتصف الليل! يكفي هذا القدر من الكذب لسهرة واحدة. اخلعوا الأقنعة!
CMD ForceWearDecor default
//: Mask: She can’t begin yet. I still have the glass one in my pocket!
Mask: لا يمكنها أن تبدأ الآن. الزجاجي ما زال في جيبي! #fe_surprised
//: Vera: And here, for the opera’s new curtain, is my necklace.
Vera: وإليكم عِقدي، من أجل ستارة الأوبرا الجديدة.
//: Narrator: She opens the red case. It’s very red, and there’s nothing in it.
Narrator: تفتح العلبة الحمراء. إنها حمراء جدًا، ولا شيء فيها.
//: Vera: How interesting. Shut the doors. One of you has taken something.
Vera: طريف. أغلقوا الأبواب. أحدكم أخذ شيئًا.
//: Narrator: All over the room, spoons are quietly put back on the tables.
Narrator: في أرجاء القاعة كلها تعود ملاعق إلى الطاولات، بهدوء.
//: Vera: Nineteen. Thank you. But I meant the necklace.
Vera: تسع عشرة. شكرًا. لكنني كنتُ أقصد العِقد.
CMD ChangePhoneMode 1
//: Zola: Is it “chandelier”? It sounds like “chandelier”.
Zola: أهذه «ثريّا»؟ أسمع ما يشبه «ثريّا».
CMD ChangePhoneMode 0
//: Narrator: Somebody walks out into the light, and pulls at his mask.
Narrator: أحدهم يتقدّم إلى الضوء، ويشدّ قناعه.
{ saw_face:
    //: Narrator: You tied that bow yourself. It opens at once, as if it had been waiting.
    Narrator: أنتِ من عقد عقدة الفراشة تلك. تنفكّ على الفور، كأنها كانت تنتظر.
- else:
    //: Narrator: It’s a double knot. Three hundred people wait. Somebody lends him a fork.
    Narrator: إنها عقدة مزدوجة. ثلاثمئة ضيف ينتظرون. أحدهم يعيره شوكة.
}
//: Noel: I took it.
Noel: أنا أخذتُه.
//: Vera: You can’t have. You’re in Lisbon.
Vera: مستحيل. أنت في لشبونة.
//: Noel: I came back.
Noel: عدتُ. #fe_shy
//: Vera: By tram?
Vera: بالترام؟
//: Noel: Ah.
Noel: آه. #fe_surprised
//: Vera: And where’s the lady you’re engaged to?
Vera: وأين خطيبتك؟
//: Noel: She had to catch a train.
Noel: كان عليها أن تلحق بقطار. #fe_sad
//: Narrator: He looks at everybody except you. So everybody else does, too.
Narrator: ينظر إلى الجميع إلا إليك. فيحذو الجميع حذوه.
//: Narrator: Nobody has shut the terrace door. You have what you came for.
Narrator: باب الشرفة لم يغلقه أحد. ومعك ما جئتِ من أجله.
//: “I missed my train.”
* [FREE wz3_missed «فاتني القطار.»]
    ~ came_back = true
    //: Player: It left without me.
    Player: ذهب من دوني. #fe_shy
    //: Narrator: Six hundred eyes. It’s exactly as bad as you thought.
    Narrator: ستمئة عين. والأمر سيئ بالقدر الذي توقّعتِه.
    { robbed_him:
        //: Vera: He has no card. Who let him in?
        Vera: لا بطاقة معه. من أدخله؟
        //: Player: I did. He’s my guest.
        Player: أنا. إنه ضيفي.
    - else:
        //: Vera: And what is this to you?
        Vera: وما شأنك أنتِ؟
        //: Player: We’re engaged. We share everything.
        Player: نحن مخطوبان. نتقاسم كل شيء.
    }
    { last_act:
    - "wz1_countess":
        //: Vera: A countess who stays for a thief. I know that opera. It’s long.
        Vera: كونتيسة تبقى من أجل لص. أعرف هذه الأوبرا. إنها طويلة.
    - "wz1_carmen":
        //: Vera: Carmen. You know how it ends, if you stay?
        Vera: كارمن. أتعرفين كيف تنتهي إن بقيتِ؟
        //: Player: Every Thursday.
        Player: كل خميس.
    - else:
        //: Vera: Two pairs of trousers. At last nobody will tread on a hem.
        Vera: بنطالان. أخيرًا رقصة لا يدوس فيها أحد ذيل ثوب. #fe_happy
    }
    //: Vera: Then dance. I think better in three-four time.
    Vera: ارقصا إذن. التفكير أسهل على إيقاع الفالس.
    CMD PlayMusic waltz
    CMD ShowItem last_waltz
    //: Noel: The door was open.
    Noel: كان الباب مفتوحًا. #fe_surprised
    { said_goodbye:
        //: Noel: And we’d said goodbye. Twice.
        Noel: والوداع كان قد تمّ. مرتين.
        //: Player: I told you that I wasn’t doing it right.
        Player: قلتُ لك إنني لم أتقنه. #fe_shy
    }
    { robbed_him:
        //: Player: Your card says “and guest”.
        Player: بطاقتك مكتوب عليها: «لشخصين».
    - else:
        //: Player: You said June.
        Player: أنت قلتَ يونيو.
    }
    { danced_in_dark:
        //: Noel: This time there’s music.
        Noel: هذه المرة هناك موسيقى. #fe_happy
        //: Player: I liked it better when you counted.
        Player: كان أحلى وأنت تعدّ.
    }
    { stayed:
        //: Noel: You’re always staying. How do you make a living?
        Noel: أنتِ تبقين كل مرة. فمن أين تعيشين؟ #fe_happy
    - else:
        //: Noel: At the vault, you didn’t stay.
        Noel: عند الخزنة لم تبقي. #fe_happy
        //: Player: I’m trying the other thing.
        Player: أجرّب العكس.
    }
    //: Vera: Left foot, Noel. So who took it?
    Vera: القدم اليسرى يا نويل. من أخذه إذن؟
    //: Player: I did.
    Player: أنا.
    //: Noel: She didn’t. I did!
    Noel: ليست هي. أنا! #fe_angry
    //: Vera: In turn, please. It’s a waltz.
    Vera: بالدور من فضلكما. هذا فالس.
    //: Narrator: She hugs you both. In her handbag, two hands meet.
    Narrator: تعانقكما معًا. وفي حقيبتها تلتقي يدان.
    //: Noel: That’s my thumb.
    Noel: هذا إبهامي. #fe_surprised
    //: Player: What are you doing in there?
    Player: وماذا يفعل هنا؟
    //: Noel: I’m putting the glass one back. And you?
    Noel: يعيد الزجاجي. وأنتِ؟
    //: Player: The real one. Now the jeweller can come.
    Player: أعيد الأصلي. الآن فليأتِ الصائغ.
    { held_on:
        //: Noel: At nine o’clock you fought me for this bag. Now you’re filling it.
        Noel: في التاسعة قاتلتِني على هذه الحقيبة. والآن تملئينها. #fe_sad
    - else:
        //: Noel: You’re letting go again.
        Noel: ها أنتِ تتركين من جديد. #fe_sad
    }
    //: Noel: And Sunday?
    Noel: ويوم الأحد؟
    //: Player: I’ll think of something.
    Player: سأجد مخرجًا.
    //: Noel: Not Lisbon.
    Noel: إلا لشبونة.
    CMD ChangePhoneMode 1
    //: Zola: There’s an old lady in the van. She says she’s the jeweller, and the gate’s shut.
    Zola: في الشاحنة سيدة عجوز. تقول إنها الصائغة، وإن البوابة مغلقة.
    //: Zola: And she says: “What a pretty chandelier.”
    Zola: وتقول أيضًا: «ما أجملها من ثريّا.» #fe_surprised
    CMD ChangePhoneMode 0
    //: Player: Zola. No.
    Player: زولا. لا. #fe_surprised
//: Run
* [FREE wz3_run اهربي]
    //: Narrator: Nobody stops you. Nobody even looks. It’s the perfect burglary.
    Narrator: لا أحد يوقفك. لا أحد ينظر إليك أصلًا. إنها السرقة الكاملة.
    CMD PlayMusic night
    CMD FadeToBG terrace
    //: Narrator: You run across the grass with a roll in your hand. Behind you they’re playing a waltz.
    Narrator: تركضين على العشب وفي يدك رغيف. وخلفك يعزفون الفالس.
    { last_act == "wz1_carmen":
        //: Narrator: So this is what it’s like when Carmen runs. Nobody has written any music for it.
        Narrator: هكذا إذن تهرب كارمن. لم يكتب أحد موسيقى لهذا.
    }
    //: Zola: Get in! There’s a lady on your seat. She says she’s the jeweller.
    Zola: اصعدي! على مقعدك سيدة. تقول إنها الصائغة. #fe_shy
    //: Tilda: You’ve been to a ball, and you bring home a roll?
    Tilda: تذهبين إلى حفلة راقصة، وتعودين برغيف؟
    //: Player: What are you doing here?
    Player: ماذا تفعلين هنا؟ #fe_surprised
    //: Tilda: I’m expected. Where’s the tall one?
    Tilda: إنهم ينتظرونني. أين الطويل؟
    //: Player: He’s... still dancing.
    Player: إنه… ما زال يرقص. #fe_sad
    //: Tilda: By himself?
    Tilda: وحده؟
    //: Narrator: You look at your roll.
    Narrator: تنظرين إلى رغيفك.
    //: Tilda: What a pretty chandelier they have up there.
    Tilda: ما أجملها من ثريّا، تلك التي عندهم.
    //: Zola: She said it!
    Zola: قالتها! #fe_surprised
    //: Player: Zola, I’m already out!
    Player: زولا، لقد خرجتُ وانتهى الأمر! #fe_surprised
-
//: Narrator: It was a small hedge.
Narrator: كان سياجًا صغيرًا.

CMD PlayMusic suspense
CMD FadeToBG ballroom
CMD Breadcrumb 4
//: Narrator: First the terrace door comes in, then the hedge, and then a baker’s van.
Narrator: يدخل باب الشرفة أولًا، ثم السياج، ثم شاحنة خباز.
//: Finn: I’ve never seen that van. It has my name on it, but I’ve never seen it.
Finn: لم أرَ هذه الشاحنة قط. عليها اسمي، لكنني لم أرها قط. #fe_shy
//: Vera: At last. The jeweller.
Vera: أخيرًا. الصائغة.
//: Narrator: Somebody small climbs out, with a magnifying glass, and with leaves in her hair.
Narrator: تنزل منها سيدة ضئيلة، بيدها عدسة مكبّرة، وفي شعرها أوراق شجر.
//: Tilda: Good evening. Which of you is the necklace?
Tilda: مساء الخير. من منكم العِقد؟
//: Noel: That’s the lady with the tin.
Noel: هذه سيدة العلبة. #fe_surprised
//: Player: That’s my grandmother.
Player: هذه جدتي.
-> END
