// A Waltz for Thieves, chapter 4: We Have Never Met

INCLUDE ../player.ink

// The name above what each of them says
CONST Tilda = "VAR her_name"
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

// from chapters 1 to 3
VAR gown = "wz1_page"
VAR tool = "thread"
VAR said = "cake"
VAR robbed_him = false
VAR last_act = "wz1_page"
VAR said_goodbye = false
VAR came_back = false

//: The Jeweller
VAR her_name = "الصائغة"  // shown above what Tilda says
VAR told_vera = false          // has told Vera what he is afraid of
VAR told_jeweller = false      // has told the jeweller what she took from her grandmother

CMD PlayMusic suspense
// Whoever reads this again may still wear the clothes of later chapters.
{ last_act:
- "wz1_countess":
    CMD ForceWearOutfit wz1_countess
- "wz1_carmen":
    CMD ForceWearOutfit wz1_carmen
- else:
    CMD ForceWearOutfit wz1_page
}
CMD FadeToBG ballroom
//: Player: Gran?
Player: جدتي؟ #fe_surprised
//: Tilda: How do you do? We’ve never met.
Tilda: تشرّفنا. نحن لم نلتقِ قط.
//: Finn: That’s what I always say.
Finn: هذا كلامي أنا. #fe_surprised
//: Vera: We’ve never met, either. Tea?
Vera: ولا نحن التقينا قط. شاي؟ #fe_happy
//: Narrator: She pours it, with milk and three lumps of sugar. She hasn’t asked.
Narrator: تصبّه لها، مع حليب وثلاث قطع سكر. دون أن تسأل.
{ said == "big":
    //: Narrator: Above the van, the chandelier is still swinging. The violins are playing from the kitchen.
    Narrator: فوق الشاحنة ما زالت الثريّا تتأرجح. أما عازفو الكمان فيعزفون من المطبخ.
    //: Vera: You were right, my dear. It is too big.
    Vera: كنتِ على حق يا عزيزتي. إنها أكبر من اللازم. #fe_happy
- else:
    //: Narrator: The van has stopped a finger’s width from the cake.
    Narrator: توقفت الشاحنة على بُعد إصبع من الكعكة.
    //: Vera: Somebody was thinking of you, my dear.
    Vera: أحدهم كان يفكر فيك يا عزيزتي. #fe_happy
}
//: Vera: This is my grandson. He says he’s a thief.
Vera: هذا حفيدي. يقول إنه لص.
//: Tilda: They all say that, at his age.
Tilda: كلهم يقولون هذا في سنّه.
{ came_back:
    //: Narrator: Vera opens her handbag, and looks into it for some time.
    Narrator: تفتح فيرا حقيبتها، وتنظر فيها طويلًا.
- else:
    //: Noel: Here it is. I’m sorry.
    Noel: ها هو ذا. أنا آسف. #fe_sad
    //: Tilda: And what has the young lady got in her roll?
    Tilda: وماذا في رغيف الآنسة؟
    //: Narrator: You break it in half. Three garnets look at you, with cinnamon in their eyes.
    Narrator: تكسرينه نصفين. تنظر إليك ثلاث حبات عقيق، وفي عيونها قرفة.
}
//: Vera: One necklace was stolen, and two have come back. I should be robbed more often.
Vera: سُرق عِقد واحد، وعاد اثنان. ليتهم يسرقونني أكثر.
//: Vera: Well? Which one is mine?
Vera: والآن، أيهما لي؟
//: Narrator: The jeweller breathes on the first one. She holds it to her ear. She licks it.
Narrator: تنفخ الصائغة على الأول. تقرّبه من أذنها. تلعقه.
//: Noel: That’s the glass one.
Noel: هذا هو الزجاجي. #fe_sad
//: Player: She knows. She owns the other.
Player: إنها تعرف. الآخر ملكها.
//: Tilda: This one is genuine.
Tilda: هذا هو الأصلي. #fe_happy
//: Noel: Ah.
Noel: آه. #fe_surprised
//: Vera: And that one?
Vera: وذاك؟
//: Tilda: A bottle. I’ll take it with me, as my fee.
Tilda: زجاجة. آخذها معي، بدل أتعابي.
//: Narrator: Your grandmother puts the real necklace into her pocket. Three hundred people clap.
Narrator: تضع جدتك العِقد الأصلي في جيبها. ثلاثمئة ضيف يصفّقون.
//: Noel: Has she done this before?
Noel: هل فعلت هذا من قبل؟ #fe_surprised
//: Player: She sews on buttons.
Player: إنها تخيط أزرارًا. #fe_surprised
//: Zola: The opera says thank you! It’s gorgeous.
Zola: الأوبرا تشكركم! ما أروعه! #fe_happy
//: Player: Zola, it’s glass.
Player: زولا، إنه زجاج.
//: Zola: Of course it’s glass. It’s an opera.
Zola: طبعًا زجاج. هذه أوبرا.

CMD PlayMusic waltz
CMD Breadcrumb 1
//: Vera: And now the last waltz. Everybody takes somebody they don’t know.
Vera: والآن الفالس الأخير. كل واحد يرقص مع من لا يعرفه.
{ came_back:
    //: Noel: I know you.
    Noel: أنا أعرفك. #fe_sad
    { robbed_him:
        //: Player: You’re only my guest.
        Player: ما أنت إلا ضيفي.
    - else:
        //: Player: Since nine o’clock. It hardly counts.
        Player: منذ التاسعة فقط. هذا لا يُحسب.
    }
- else:
    //: Noel: You came back.
    Noel: عدتِ. #fe_happy
    //: Player: I was driven.
    Player: بل أعادوني.
    { said_goodbye:
        //: Noel: Then we’ll have to do the goodbye again.
        Noel: إذن علينا أن نعيد الوداع.
    }
}
//: Narrator: But Noel gets your grandmother, and you get his.
Narrator: لكن جدتك تقع من نصيب نويل، وجدته من نصيبك.
//: Vera: I lead. Tell me about my grandson. I only know him from postcards.
Vera: أنا أقود. حدّثيني عن حفيدي. لا أعرفه إلا من البطاقات البريدية.
//: Player: He apologises to chairs.
Player: إنه يعتذر للكراسي.
//: Vera: That was my chair. He was four. Does he eat?
Vera: كان ذلك كرسيي. وكان هو في الرابعة. هل يأكل؟
//: Player: Rolls.
Player: خبزًا.
//: Vera: And does he still hum when he’s reading?
Vera: وهل ما زال يدندن وهو يقرأ؟
//: Player: I’ve only known him for four hours.
Player: أنا لا أعرفه إلا منذ أربع ساعات.
//: Vera: That’s four more than I’ve had.
Vera: هذا أكثر مني بأربع. #fe_sad
//: Narrator: Behind you, your grandmother is counting for two.
Narrator: خلفك جدتك تعدّ عن اثنين.
//: Noel: I once sold you something, madam. I asked too much.
Noel: بعتُك شيئًا ذات يوم يا سيدتي. وكان سقف مطالبي عاليًا. #fe_shy
//: Tilda: You asked for a roof. What else should one ask for? Left foot.
Tilda: كان سقفًا يا بنيّ. وماذا يطلب المرء غير سقف؟ القدم اليسرى.
//: Vera: Quick, before they turn round. Why doesn’t he come home?
Vera: بسرعة، قبل أن يستديرا. لماذا لا يعود إلى البيت؟
//: “He’s afraid of breakfast.”
* [FREE wz4_breakfast «إنه يخاف من الفطور.»]
    ~ told_vera = true
    //: Player: He’s afraid of breakfast.
    Player: إنه يخاف من الفطور.
    //: Vera: Of the eggs?
    Vera: من البيض؟ #fe_surprised
    //: Player: Of who sits behind them.
    Player: ممّن يجلس خلف البيض.
    //: Narrator: She misses a step. It’s the first one in seventy-nine years.
    Narrator: تخطئ خطوة. إنها الأولى منذ تسع وسبعين سنة.
//: “Have you asked him?”
* [FREE wz4_question «هل سألتِه؟»]
    //: Player: Have you asked him?
    Player: هل سألتِه؟
    //: Vera: In this family, we don’t ask. We leave the door open, and complain about the draught.
    Vera: في عائلتنا لا نسأل. نترك الباب مفتوحًا، ونشكو من تيار الهواء.
-
//: Narrator: She lets go of you at exactly the right moment. There he is again.
Narrator: تتركك في اللحظة المناسبة تمامًا. وها هو أمامك من جديد.
{ not came_back:
    //: Noel: You still owed me this one.
    Noel: كنتِ مدينة لي بهذه الرقصة. #fe_happy
    //: Player: I’m paying.
    Player: ها أنا أسدّد.
}
//: Noel: What did she want to know?
Noel: ماذا أرادت أن تعرف؟
//: Player: If you hum. And mine?
Player: إن كنتَ تدندن. وجدتي؟
//: Noel: If I can sew.
Noel: إن كنتُ أجيد الخياطة. #fe_surprised
//: Player: Can you?
Player: وهل تجيدها؟
//: Noel: I said yes. I panicked.
Noel: قلتُ نعم. ارتبكتُ. #fe_shy

CMD Breadcrumb 2
//: Tilda: And who did this young lady’s hair? The hedge?
Tilda: ومن صفّف شعر الآنسة؟ السياج؟
//: Player: It’s been a long evening.
Player: كانت سهرة طويلة. #fe_shy
//: Tilda: Come outside. I can’t see anything in all this light.
Tilda: تعالي إلى الخارج. لا أرى شيئًا في كل هذا الضوء.
CMD PlayMusic night
CMD FadeToBG terrace
//: Narrator: She has a comb in her pocket. You’ve known it since you had plaits.
Narrator: في جيبها مشط. تعرفينه منذ أيام الضفائر.
CMD OpenHairCloset ball long
//: Tilda: Hold still. And who are you tonight?
Tilda: لا تتحركي. ومن أنتِ الليلة؟
{ last_act:
- "wz1_countess":
    //: Player: A countess. In the last act.
    Player: كونتيسة. في الفصل الأخير.
    //: Tilda: The one who forgives everybody? That must be tiring.
    Tilda: التي تسامح الجميع؟ لا بدّ أن هذا متعب.
- "wz1_carmen":
    //: Player: Carmen.
    Player: كارمن.
    //: Tilda: Doesn’t she come to a bad end?
    Tilda: أليست نهايتها سيئة؟ #fe_surprised
    //: Player: Only on Thursdays.
    Player: أيام الخميس فقط.
- else:
    //: Player: A page. He jumps out of windows.
    Player: وصيف. يقفز من النوافذ.
    //: Tilda: You always did. I mean, they always do.
    Tilda: كعادتك دائمًا. أقصد، كعادتهم. #fe_shy
}
//: Tilda: Have you got a grandmother?
Tilda: هل عندك جدة؟
//: Player: One.
Player: واحدة.
//: Tilda: And what does she think you’re doing tonight?
Tilda: وماذا تظنك تفعلين الليلة؟
//: Player: Mending curtains.
Player: أرفو ستائر.
//: Tilda: At one in the morning? She can’t be very bright.
Tilda: في الواحدة بعد منتصف الليل؟ لا أظنها شديدة الذكاء.
//: Player: That’s what I thought.
Player: هذا ما كنتُ أظنه. #fe_sad
//: Narrator: The comb finds a leaf. She puts it away, next to the necklace.
Narrator: يعثر المشط على ورقة شجر. تضعها في جيبها، بجانب العِقد.
//: “I took something from her.”
* [FREE wz4_tell «أخذتُ منها شيئًا.»]
    ~ told_jeweller = true
    //: Player: I took something from her, once.
    Player: أخذتُ منها شيئًا ذات يوم. #fe_sad
    //: Narrator: The comb stops.
    Narrator: يتوقف المشط.
    //: Tilda: And where does she think it is?
    Tilda: وأين هو في رأيها؟
    //: Player: At the cleaner’s.
    Player: في محل التنظيف.
    //: Tilda: Then it must have been dirty.
    Tilda: إذن لا بدّ أنه كان متسخًا.
    //: Player: Very.
    Player: جدًا. #fe_sad
    //: Tilda: And you’ve never told her?
    Tilda: ولم تخبريها قط؟
    //: Player: I was going to. On a Sunday.
    Player: كنتُ سأخبرها. يوم أحد.
    //: Narrator: The comb goes on. It’s slower than before.
    Narrator: يعود المشط إلى عمله. أبطأ من قبل.
//: “Have you got anybody?”
* [FREE wz4_ask «وأنتِ، هل عندك أحد؟»]
    //: Player: And you? Have you got anybody?
    Player: وأنتِ؟ هل عندك أحد؟
    //: Tilda: A granddaughter. I sew on her buttons. Once there was a tram ticket in her coat.
    Tilda: حفيدة. أخيط لها أزرارها. ذات مرة كانت في معطفها تذكرة ترام.
    //: Player: From where?
    Player: من أين؟ #fe_surprised
    //: Tilda: I don’t read other people’s tickets. From Lisbon.
    Tilda: أنا لا أقرأ تذاكر غيري. من لشبونة.
    //: Player: And what did you do?
    Player: وماذا فعلتِ؟ #fe_sad
    //: Tilda: I sewed on the button.
    Tilda: خطتُ الزر.
-
//: Tilda: There. Now people can look at you.
Tilda: هكذا. الآن يمكن للناس أن ينظروا إليك.

//: Narrator: Then Vera gives her an arm, and they go down to the vault, like people who’ve never met.
Narrator: ثم تتأبط جدتك ذراع فيرا، وتنزلان إلى الخزنة، كامرأتين لم تلتقيا قط.
//: Noel: Why did she say that it was genuine?
Noel: لماذا قالت إنه أصلي؟ #fe_surprised
//: Player: She can’t see a hole without mending it.
Player: إنها لا تطيق أن ترى ثقبًا دون أن ترفوه.
//: Noel: And why have they taken the cake?
Noel: ولماذا أخذتا الكعكة؟
//: Player: Come on.
Player: تعال.
CMD PlayMusic suspense
CMD FadeToBG vault_door
CMD Breadcrumb 3
//: Narrator: The iron door stands open, as wide as a cat. A cake fork is holding the key. You sit down on the stairs.
Narrator: الباب الحديدي مفتوح بعرض قطة. شوكة كعك تمسك بالمفتاح. تجلسان على الدرج.
//: Noel: Not on the third step!
Noel: ليس على الدرجة الثالثة!
//: Narrator: It creaks. Behind the door, a teaspoon stops. Then it goes on stirring.
Narrator: تصرّ الدرجة. خلف الباب تتوقف ملعقة شاي. ثم تعود إلى التحريك.
CMD FadeToBG strongroom
//: Tilda: That’s a nice lamp. Is it a duck?
Tilda: مصباح لطيف. أهو بطة؟
//: Vera: He hid it here when he was seven, in case he got locked in. I change the bulb at Christmas.
Vera: خبّأه هنا وهو في السابعة، خوفًا من أن يُحبس. أبدّل لمبته كل عيد. #show_as_player
//: Narrator: Beside you, Noel looks at his shoes.
Narrator: بجانبك ينظر نويل إلى حذائه.
//: Vera: He came home. That’s a point for me.
Vera: عاد إلى البيت. نقطة لي. #show_as_player
//: Tilda: He came to rob you.
Tilda: عاد ليسرقك.
//: Vera: He came.
Vera: عاد. #show_as_player
//: Tilda: Mine broke into a house, so that she needn’t ask me a question.
Tilda: أما حفيدتي فسطت على بيت، كي لا تسألني سؤالًا.
//: Vera: She did it very nicely.
Vera: كان سطوًا مهذبًا جدًا. #show_as_player
//: Tilda: She gets that from me.
Tilda: هذا أخذته عني.
//: Tilda: How did you know which one she was?
Tilda: وكيف عرفتِها بين الضيوف؟
//: Vera: The baker only has one number. I draw it every year, and see who blushes.
Vera: الخباز ليس عنده إلا رقم واحد. أسحبه كل عام، وأرى من يحمرّ وجهه. #show_as_player
//: Tilda: Read me the one with the tram again.
Tilda: اقرئي لي بطاقة الترام مرة أخرى.
//: Vera: You know it by heart.
Vera: أنتِ تحفظينها عن ظهر قلب. #show_as_player
//: Tilda: Not the end.
Tilda: إلا آخرها.
//: Vera: “The red tram climbs so slowly, dear Grandmother, that one could get off and walk home.”
Vera: «الترام الأحمر يصعد ببطء يا جدتي العزيزة، حتى ليمكن للمرء أن ينزل ويعود إلى البيت ماشيًا.» #show_as_player
//: Tilda: And does he?
Tilda: وهل يعود؟
//: Vera: It doesn’t say.
Vera: هذا لم يكتبه. #fe_sad #show_as_player
//: Player: They’re yellow.
Player: إنه أصفر.
//: Noel: Who is?
Noel: من؟ #fe_surprised
//: Player: The trams.
Player: الترام.
//: Noel: Eleven postcards.
Noel: إحدى عشرة بطاقة. #fe_sad
//: Tilda: And he really thinks that you believe him?
Tilda: وهو يظن حقًا أنك تصدّقينه؟
//: Vera: They come on Sundays, with the rolls. There’s no post on Sundays.
Vera: إنها تصل يوم الأحد، مع الخبز. ولا بريد يوم الأحد. #show_as_player
CMD TimerStart 6 2
//: Narrator: It smells of candles and old Christmas. Noel is going to sneeze.
Narrator: رائحة شموع وأعياد قديمة. نويل على وشك أن يعطس.
//: Hold his nose
* [FREE wz4_nose أمسكي أنفه]
    //: Narrator: You hold his nose. There are tears in his eyes. It may be the dust.
    Narrator: تمسكين أنفه. في عينيه دموع. ربما من الغبار.
//: Let him sneeze
* [FREE wz4_sneeze دعيه يعطس]
    //: Narrator: He sneezes like somebody who has written first to ask.
    Narrator: يعطس كمن استأذن كتابةً قبلها بأسبوع.
    //: Vera: Bless you, Otto.
    Vera: يرحمك الله يا أوتو. #show_as_player
    //: Noel: Thank you, madam.
    Noel: شكرًا يا سيدتي. #fe_shy
-
//: Tilda: Mine has really been there. Nine years, and not a word. Not even about the weather.
Tilda: حفيدتي كانت هناك فعلًا. تسع سنوات، ولا كلمة. ولا حتى عن الطقس. #fe_sad
//: Vera: Perhaps it wasn’t worth it.
Vera: لعل لشبونة لم تكن تستحق. #show_as_player
//: Tilda: That’s all I’d like to know.
Tilda: هذا كل ما أودّ أن أعرفه.
//: Narrator: Now you’re the one looking at your shoes. They’re Zola’s.
Narrator: جاء دورك في النظر إلى حذائك. وهو حذاء زولا.
//: Vera: Every Thursday you say that. What do you tell her, on Thursdays?
Vera: تقولين هذا كل خميس. وماذا تقولين لها هي، أيام الخميس؟ #show_as_player
//: Tilda: That I’m at the dentist’s.
Tilda: إنني عند طبيب الأسنان.
//: Player: For two years! I thought she had a lot of teeth.
Player: منذ سنتين! ظننتُ أن عندها أسنانًا كثيرة. #fe_surprised
//: Vera: So the bet stands. Whichever of them talks first...
Vera: الرهان قائم إذن. من يتكلم منهما أولًا… #show_as_player
//: Tilda: ...her grandmother gets the window seat.
Tilda: …تفوز جدتها بمقعد النافذة.
//: Vera: Or his. And no more cheating! You gave her the tin.
Vera: أو جدته. وكفى غشًّا! أنتِ من أعطاها العلبة. #fe_angry #show_as_player
{ tool:
- "scissors":
    //: Tilda: She only took the scissors. She’s never had the patience for knots.
    Tilda: لم تأخذ إلا المقص. لم تصبر في حياتها على فكّ عقدة.
- "magnet":
    //: Tilda: She only took the magnet. As a child she hid my keys with it, so that I’d stay.
    Tilda: لم تأخذ إلا المغناطيس. كانت في صغرها تخبّئ به مفاتيحي، كي أبقى.
- else:
    //: Tilda: She only took the thread. So she wants to mend something.
    Tilda: لم تأخذ إلا الخيط. إذن تريد أن تصلح شيئًا.
}
{ gown:
- "wz1_countess":
    //: Tilda: And who says “trams” to him, with her hand in somebody’s pocket?
    Tilda: ومن التي قالت له «الترام» ويدها في جيب غيرها؟
- "wz1_carmen":
    //: Tilda: And who tells a corpse that he’s been in the sun?
    Tilda: ومن التي قالت لجثة إنها كانت في الشمس؟
- else:
    //: Tilda: And who throws scarves out of windows?
    Tilda: ومن التي ترمي الأوشحة من النوافذ؟
}
//: Vera: I’m seventy-nine. I haven’t got time to be fair.
Vera: أنا في التاسعة والسبعين. ليس عندي وقت للإنصاف. #show_as_player

CMD FadeToBG vault_door
CMD Breadcrumb 4
//: Player: They’ve bet on us!
Player: لقد راهنتا علينا! #fe_angry
//: Noel: What window seat?
Noel: أي مقعد نافذة؟
//: Narrator: You lean back. Something is sticking into your shoulder. It’s a box, with a label.
Narrator: تسندين ظهرك. شيء ينغرز في كتفك. إنه صندوق عليه بطاقة.
//: Player: “Noel, answers.”
Player: «نويل، ردود».
//: Noel: Answers to what? I never gave her an address.
Noel: ردود على ماذا؟ لم أعطها عنوانًا قط. #fe_surprised
//: Read them with him
* [PRICE_TIER 2 ID wz4_answers اقرئيها معه]
    CMD PlayMusic night
    //: Narrator: A hundred and four letters. You hold the candle.
    Narrator: مئة وأربع رسائل. أنتِ تمسكين الشمعة.
    //: Noel: “Dear Noel, the roof is very good. I miss the dripping.”
    Noel: «عزيزي نويل، السقف ممتاز. أشتاق إلى القطرات.» #fe_shy
    //: Noel: “Dear Noel, you write that you’re brown. Nobody gets brown in a bakery.”
    Noel: «عزيزي نويل، تكتب أن الشمس سمّرتك. في المخابز لا يسمرّ إلا الخبز.» #fe_surprised
    //: Player: “Dear Noel, today I saw you through the baker’s window. You were laughing. So I went home.”
    Player: «عزيزي نويل، رأيتُك اليوم من نافذة المخبز. كنتَ تضحك. فعدتُ إلى البيت.»
    //: Narrator: He reads that one again. Then he reads all the others.
    Narrator: يقرأ هذه مرة أخرى. ثم يقرأ البقية كلها.
    //: Player: They all end in the same way.
    Player: كلها تنتهي بالجملة نفسها.
    //: Noel: “Breakfast is at eight.”
    Noel: «الفطور في الثامنة.» #fe_sad
    //: Narrator: The candle has nearly gone. So have the letters. His head is on your shoulder.
    Narrator: كادت الشمعة تنتهي. والرسائل أيضًا. رأسه على كتفك.
    //: Noel: What time is it?
    Noel: كم الساعة؟
    //: Player: Ten past two.
    Player: الثانية وعشر دقائق.
    //: Noel: Then I’m early.
    Noel: إذن جئتُ مبكرًا. #fe_happy
//: “Read them at breakfast.”
* [FREE wz4_later «اقرأها عند الفطور.»]
    //: Player: Read them at breakfast.
    Player: اقرأها عند الفطور.
    //: Noel: Opposite her?
    Noel: وأنا جالس أمامها؟ #fe_surprised
    //: Player: That’s where people sit.
    Player: هكذا يجلس الناس.
    //: Noel: She has it at eight.
    Noel: إنها تفطر في الثامنة. #fe_shy
    //: Narrator: He puts the box on his knees, and holds it like a very full cup.
    Narrator: يضع الصندوق على ركبتيه، ويمسكه كأنه فنجان مملوء حتى الحافة.
-
//: Player: They know everything. We needn’t say a word.
Player: إنهما تعرفان كل شيء. لا داعي لأن نقول كلمة.
//: Noel: What a relief.
Noel: يا لها من راحة. #fe_sad
//: Player: Yes.
Player: نعم. #fe_sad
//: Narrator: Nobody gets up.
Narrator: لا أحد ينهض.
//: Player: On Sunday at four. In her kitchen. I’ll take a cake, and I’ll say it.
Player: يوم الأحد في الرابعة. في مطبخها. سآخذ كعكة، وسأقولها.
//: Noel: She doesn’t want any speeches.
Noel: إنها لا تريد خطابات.
//: Player: It’ll be a short one.
Player: سيكون خطابًا قصيرًا.

CMD PlayMusic suspense
CMD FadeToBG strongroom
CMD Breadcrumb 5
//: Tilda
~ her_name = "تيلدا"
//: Narrator: The third step creaks.
Narrator: تصرّ الدرجة الثالثة.
//: Vera: Now they’ve gone.
Vera: الآن ذهبا. #show_as_player
//: Tilda: Her shoes were sticking out the whole time.
Tilda: كان حذاؤها ظاهرًا طوال الوقت.
//: Vera: On Sunday at four they’ll be sitting in your kitchen, with a cake and a speech.
Vera: يوم الأحد في الرابعة سيجلسان في مطبخك، ومعهما كعكة وخطاب. #show_as_player
//: Tilda: Good. That gives us ten minutes.
Tilda: ممتاز. أمامنا إذن عشر دقائق. #fe_happy
-> END
