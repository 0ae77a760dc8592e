// Salt & Starlight, chapter 2: How to Hide a Star

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "الراوي"
CONST Star = "VAR star_name"
//: Pim
CONST Pim = "بيم"
//: Mrs. Delamere
CONST Delamere = "السيدة ديلامير"

//: Ida
VAR player_name = "آيدا"
//: Otto
VAR star_name = "أوتو"

// From chapter 1: what he wears on his hands ("glove", "mittens", "cosy"), and whether he knows whose chair it is.
VAR net_cut = false
VAR hands = "mittens"
VAR told_truth = false

// Chapter 3 remembers how they came to the table.
VAR asked_to_stay = false

VAR is_switch = false
VAR scolded_sea = false

CMD PlayMusic herring
// Whoever reads this again may still wear the clothes of later chapters.
{outfit != "sl1_wrap":
  CMD ForceWearOutfit sl1_jersey
}
CMD ForceWearBag default
CMD FadeToBG kitchen
//: Narrator: Pim needs ten minutes to row over. You’ve spent nine looking for a lid that fits a man.
Narrator: يحتاج بيم إلى عشر دقائق ليصل. قضيتِ تسعًا منها تبحثين عن غطاء على مقاس رجل.
//: Player: This lady. What does she want with you?
Player: هذه السيدة. ماذا تريد منك؟
//: Star: We met on my way down. Very briefly.
Star: التقينا في طريقي إلى الأسفل. لقاءً قصيرًا جدًا.
//: Player: Whatever happens, don’t laugh.
Player: مهما حدث، لا تضحك.
//: Star: Then don’t be funny.
Star: إذن لا تكوني مضحكة.
//: Player: I’m never funny.
Player: أنا لستُ مضحكة أبدًا. #fe_angry
CMD TimerStart 10 3
//: Narrator: His ears light up. Somebody knocks.
Narrator: تضيء أذناه. يطرق أحدهم الباب.
//: Into the cupboard
* [FREE sl2_jam إلى الخزانة]
  //: Pim: Evening! Your cupboard’s shining.
  Pim: مساء الخير! خزانتك تضيء.
  //: Player: That’s the jam.
  Player: هذا المربّى.
  //: Pim: It just got brighter!
  Pim: لقد اشتدّ الضوء الآن! #fe_surprised
  //: Player: It’s plum.
  Player: مربّى برقوق.
  //: Narrator: Pim opens the cupboard. Your guest is sitting among the jars with a spoon.
  Narrator: يفتح بيم الخزانة. ضيفك جالس بين المرطبانات وفي يده ملعقة.
  //: Player: My cousin. A distant one.
  Player: هذا قريبي. قريب بعيد.
  //: Star: Very.
  Star: جدًا.
//: Up to the lamp
* [FREE sl2_up إلى المصباح]
  //: Pim: Evening! What’s wrong with your lamp? It gets brighter when you talk.
  Pim: مساء الخير! ما به مصباحك؟ يشتدّ ضوؤه كلما تكلمتِ.
  //: Player: Nonsense.
  Player: كلام فارغ.
  //: Pim: There!
  Pim: ها هو! #fe_surprised
  //: Player: That’s my cousin. He’s up there, and he thinks I’m funny.
  Player: هذا قريبي. إنه فوق، ويظنّني مضحكة.
  //: Pim: You?
  Pim: أنتِ؟
  //: Star: Very. I had to hold on to the railing.
  Star: جدًا. اضطررتُ إلى التمسّك بالدرابزين.
//: Think about it
* [FREE sl2_still فكّري قليلًا]
  ~ is_switch = true
  //: Narrator: You think, with the lid in your hand. He opens the door himself.
  Narrator: تفكّرين، والغطاء في يدك. فيفتح الباب بنفسه.
  //: Star: Good evening. I’m the light.
  Star: مساء الخير. أنا الضوء.
  //: Pim: Which light?
  Pim: أي ضوء؟ #fe_surprised
  //: Player: The new one. From the Harbour Office. He’s the switch.
  Player: الجديد. من مكتب الميناء. إنه الزر.
  //: Pim: I thought it would be smaller.
  Pim: ظننتُه أصغر.
-
//: Pim: Where’s the lady? She got out before I’d thrown the rope.
Pim: أين السيدة؟ نزلت من القارب قبل أن أرمي الحبل!
//: Player: Nobody came in.
Player: لم يدخل أحد.
//: Pim: And since when is the sea on your stairs? I’ve tied up to your banister!
Pim: ومنذ متى والبحر على درجك؟ لقد ربطتُ قاربي بدرابزينك!
CMD PlayMusic undertow
CMD PanToBG stairs
//: Narrator: Wet footprints come up the stairs, small, with good heels.
Narrator: آثار أقدام مبللة تصعد الدرج، صغيرة، بكعب أنيق.
//: Narrator: On the ninth stair they stop. None go back down.
Narrator: عند الدرجة التاسعة تتوقف. ولا أثر ينزل.
//: Star: Nine. Already.
Star: تسع. بهذه السرعة.
CMD ChangeInnerMonologueMode 1
//: Player: He counts stairs the way I count coal in February.
Player: يعدّ الدرجات كما أعدّ الفحم في فبراير.
CMD ChangeInnerMonologueMode 0
//: Pim: I haven’t seen a thing. I won’t tell a soul.
Pim: أنا لم أرَ شيئًا. لن أخبر أحدًا.

CMD PlayMusic herring
CMD FadeToBG kitchen
CMD Breadcrumb 1
//: Narrator: On Tuesday two boats come to look at your window. On Wednesday Pim sells tickets.
Narrator: يوم الثلاثاء يأتي قاربان للفرجة على نافذتك. يوم الأربعاء يبيع بيم التذاكر.
//: Player: From now on we’re boring. I’ll read you the tide tables.
Player: من الآن فصاعدًا نحن مملّان. سأقرأ لك جدول المدّ.
//: Star: Please.
Star: تفضّلي.
//: Player: Tuesday, high water at ten past four. Wednesday, at five.
Player: الثلاثاء، المدّ في الرابعة وعشر دقائق. الأربعاء، في الخامسة.
//: Star: Later every day?
Star: يتأخر كل يوم؟ #fe_surprised
//: Player: Every day.
Player: كل يوم.
//: Star: And nobody has ever had a word with it?
Star: ولم يكلّمه أحد في ذلك؟ #fe_happy
//: Narrator: You could thread a needle by him. Out on the water, somebody claps.
Narrator: على ضوئه يمكن إدخال خيط في إبرة. وفي عرض الماء يصفّق أحدهم.
//: Player: That wasn’t a joke!
Player: لم تكن هذه نكتة! #fe_angry
//: Star: You read it out like a bill.
Star: قرأتِه كأنه فاتورة. #fe_happy
//: Narrator: To calm down, he goes to cut some bread. He opens the bread tin.
Narrator: كي يهدأ، يذهب ليقطع بعض الخبز. يفتح علبة الخبز.
CMD ShowItem letter
{is_switch:
  //: Star: It says here that I begin in March.
  Star: مكتوب هنا أنني أبدأ في مارس.
- else:
  //: Star: What is a switch?
  Star: ما هو الزر؟
}
//: Player: A switch does what I do. It just doesn’t eat.
Player: الزر يفعل ما أفعله. لكنه لا يأكل.
//: Star: Does it know the word?
Star: وهل يعرف الكلمة؟
//: Player: No.
Player: لا. #fe_sad
//: Star: Then it’s only a light.
Star: إذن هو مجرد ضوء.
//: Narrator: He puts the letter back under the bread, exactly as it was.
Narrator: يعيد الرسالة تحت الخبز، كما كانت تمامًا.

//: Narrator: At night he glows when he dreams. You sit by him and read. It’s your second book.
Narrator: في الليل يتوهّج حين يحلم. تجلسين بجانبه وتقرئين. هذا كتابك الثاني.
//: Narrator: On Thursday the post boat comes. The sea is on stair thirty, and it’s low water.
Narrator: يوم الخميس يأتي قارب البريد. البحر عند الدرجة الثلاثين، وهذا وقت الجَزْر.
//: Pim: Post boat! Is he coming with me?
Pim: قارب البريد! هل يأتي معي؟
//: Player: You’re full.
Player: قاربك ممتلئ.
//: Pim: I’ve got one sack of onions!
Pim: ليس معي إلا كيس بصل!
//: Player: That’s what I mean.
Player: هذا ما أقصده. #fe_shy
//: Pim: Then bring him up to the observatory tonight. They’ve turned the telescope round.
Pim: إذن أحضريه الليلة إلى المرصد. لقد أداروا التلسكوب!
//: Pim: For eighty years it’s looked at the moon. Now it looks at your kitchen. I sell buns.
Pim: ثمانين عامًا نظر إلى القمر. والآن ينظر إلى مطبخك. وأنا أبيع الفطائر.
//: Player: So I’m replacing the moon. I’d better change.
Player: إذن أنا أحلّ محلّ القمر. عليّ أن أبدّل ثيابي.
CMD OpenCloset seen sl2_suit
//: Narrator: Your hair has had no plans since October.
Narrator: شعرك بلا مواعيد منذ أكتوبر.
CMD OpenHairCloset seen long
//: Star: One doesn’t come with empty hands.
Star: لا يأتي المرء ويداه فارغتان.
CMD OpenBagCloset seen basket
{bag == "" or bag == "default":
  //: Player: I’m bringing you.
  Player: سأُحضرك أنت. #fe_shy
- else:
  //: Star: What’s in it?
  Star: ماذا فيها؟
  //: Player: Potatoes.
  Player: بطاطا. #fe_shy
}

CMD FadeToBG dome
CMD Breadcrumb 2
//: Narrator: Thirty people turn round. Then they take a great interest in the moon.
Narrator: يلتفت ثلاثون شخصًا. ثم يهتمّون بالقمر اهتمامًا بالغًا.
{isPremiumOutfitOn:
  //: Pim: You own a thing like that?
  Pim: عندك شيء كهذا؟ #fe_surprised
  //: Player: It’s for emergencies.
  Player: إنه للطوارئ.
- else:
  //: Pim: You’ve combed your hair! Who’s died?
  Pim: مشّطتِ شعرك! من مات؟
  //: Player: Nobody yet.
  Player: لا أحد بعد.
}
//: Star: Good evening, everybody. I’m extremely dull.
Star: مساء الخير جميعًا. أنا مملّ للغاية.
//: Narrator: He explains to them how a stone cools. Soon they’re discussing the price of cod.
Narrator: يشرح لهم كيف يبرد الحجر. بعد قليل يتناقشون في سعر السمك.
//: Player: You were wonderful. I nearly fell asleep.
Player: كنتَ رائعًا. كدتُ أنام. #fe_happy
CMD ShowNotice sl2_free
//: Star: Careful. My ears.
Star: انتبهي. أذناي.
//: Let him show you his street
* [PRICE_TIER 100 ID sl2_street دعيه يريك شارعه]
  CMD PlayMusic lamplight
  CMD PanToBG terrace
  //: Star: The red one sulks. Those two haven’t spoken since there was ice here.
  Star: ذاك الأحمر كثير العبوس. وهذان لا يتكلمان منذ كان هنا جليد.
  //: Player: And who lives next to you?
  Player: ومن يسكن بجانبك؟
  //: Star: Nobody. So one looks down.
  Star: لا أحد. لهذا ينظر المرء إلى الأسفل.
  //: Player: What is there to see?
  Player: وماذا يرى هناك؟ #fe_shy
  //: Star: A woman who swears at the gulls. Then she feeds them.
  Star: امرأة تشتم النوارس. ثم تطعمها.
  //: Narrator: Thirty people are looking at the moon. He isn’t.
  Narrator: ثلاثون شخصًا ينظرون إلى القمر. أما هو فلا.
  CMD PanToBG dome
//: Look at your own kitchen
* [FREE sl2_look انظري إلى مطبخك أنتِ]
  //: Pim: That’s three coins.
  Pim: الحساب ثلاث قطع نقدية.
  //: Player: It’s my kitchen!
  Player: إنه مطبخي!
  //: Pim: Two, then.
  Pim: قطعتان إذن.
-
//: Narrator: You put your eye to the telescope. There’s your stove. There’s your table.
Narrator: تضعين عينك على التلسكوب. هذا موقدك. هذه مائدتك.
//: Player: There’s somebody at my table.
Player: هناك أحد جالس إلى مائدتي. #fe_surprised
//: Star: Is she drinking the tea?
Star: هل تشرب الشاي؟
//: Player: She’s pouring herself a second cup.
Player: إنها تصبّ لنفسها فنجانًا ثانيًا.
//: Star: Then it’s her.
Star: إذن هي. #fe_sad
CMD PlayMusic undertow
{told_truth:
  //: Star: You told me whose chair it was. So I’ll tell you something, too.
  Star: أخبرتِني لمن كان الكرسي. سأخبرك أنا أيضًا بشيء.
  //: Star: Look over the harbour mouth. What do you see?
  Star: انظري فوق مدخل الميناء. ماذا ترين؟
  //: Player: Nothing. There’s a hole.
  Player: لا شيء. هناك ثقب.
  //: Star: That’s me. I’m not one of the small ones.
  Star: ذلك أنا. أنا لستُ من الصغار.
- else:
  //: Pim: Has anybody looked up since Monday? There’s a hole over the harbour mouth!
  Pim: هل نظر أحد إلى السماء منذ الاثنين؟ هناك ثقب فوق مدخل الميناء!
  //: Narrator: You look at your guest. He looks at his bun.
  Narrator: تنظرين إلى ضيفك. ينظر إلى فطيرته.
  //: Player: You said that nobody would miss you.
  Player: أنت قلتَ إنه لن يفتقدك أحد. #fe_angry
  //: Star: You said that it was my chair.
  Star: وأنتِ قلتِ إنه كرسيّ أنا.
}
//: Pim: The Nail’s gone! The whole coast comes home by that star!
Pim: الوتد اختفى! الساحل كله يهتدي إلى بيته بذلك النجم! #fe_surprised
//: Player: You left a whole coast for potatoes?
Player: تركتَ ساحلًا كاملًا من أجل البطاطا؟ #fe_angry
//: Star: Everybody looks at me to find the way home. Nobody ever asked me in.
Star: الكل ينظر إليّ ليجد طريق البيت. ولم يدعُني أحد إلى الدخول قط.
//: Pim: The Marigold’s out there, with six people! One’s my sister!
Pim: «الأقحوانة» في عرض البحر، وعليها ستة! إحداهم أختي!
//: Player: She has my lamp.
Player: عندها مصباحي.
//: Pim: Your lamp shows her the reef. The Nail shows her the gap!
Pim: مصباحك يُريها الشعاب. والوتد يُريها الممرّ!
//: Player: Then shine. Now.
Player: إذن أضئ. الآن. #fe_angry
//: Star: I can’t. You’re looking at me as if I were the Harbour Office.
Star: لا أستطيع. تنظرين إليّ كأنني مكتب الميناء. #fe_sad

CMD FadeToBG lamp
CMD Breadcrumb 3
//: Narrator: Thirty-five stairs are under water. You run up the others.
Narrator: خمس وثلاثون درجة تحت الماء. تصعدين الباقي ركضًا.
//: Narrator: The kitchen is empty. She has washed her cup and turned it over to dry.
Narrator: المطبخ خالٍ. غسلت السيدة فنجانها وقلبته ليجفّ.
//: Star: I can’t do it to order. I’m not a switch.
Star: لا أستطيع ذلك بالأمر. أنا لستُ زرًا. #fe_sad
CMD ChangeInnerMonologueMode 1
//: Player: Eleven years without an audience. And now six people drown if I’m not funny.
Player: أحد عشر عامًا بلا جمهور. والآن يغرق ستة إن لم أكن مضحكة.
CMD ChangeInnerMonologueMode 0
//: Player: Then listen.
Player: اسمع إذن.
//: Tell him how your boat sank
* [FREE sl2_boat احكي له كيف غرق قاربك]
  //: Player: I launched it with a speech about safety at sea.
  Player: دشّنتُه بخطبة عن السلامة في البحر.
  //: Player: I was standing in it.
  Player: كنتُ واقفة فيه.
  //: Star: And?
  Star: وبعد ذلك؟
  //: Player: I finished the speech.
  Player: أكملتُ الخطبة.
//: Shout at the sea
* [FREE sl2_tides اصرخي في وجه البحر]
  ~ scolded_sea = true
  //: Narrator: You lean over the railing.
  Narrator: تميلين فوق الدرابزين.
  //: Player: Fifty minutes late! Every single day! Haven’t you got a clock?
  Player: خمسون دقيقة تأخير! كل يوم! أليس عندك ساعة؟ #fe_angry
  //: Narrator: Below you a wave stops halfway up the rock. It seems to be thinking it over.
  Narrator: تحتك تتوقف موجة في منتصف الصخرة. كأنها تفكّر في الأمر.
  //: Star: You’ve embarrassed it.
  Star: لقد أحرجتِه. #fe_happy
//: Dance with him
* [PRICE_TIER 2 ID sl2_dance ارقصي معه]
  CMD PlayMusic lamplight
  //: Player: Give me your hands. I can’t dance.
  Player: هاتِ يديك. أنا لا أجيد الرقص.
  //: Star: Nor can I. I’ve never moved.
  Star: ولا أنا. لم أتحرك في حياتي.
  //: Narrator: The gallery is as narrow as a shelf. You both begin with the same foot.
  Narrator: الشرفة ضيقة كالرفّ. تبدآن بالقدم نفسها.
  //: Star: Ow.
  Star: آي.
  //: Player: That was me leading.
  Player: كانت تلك قيادتي.
  //: Narrator: You hum your father’s tune, with the last note. He counts. He stops counting.
  Narrator: تدندنين لحن أبيك، بنغمته الأخيرة. هو يعدّ. ثم يكفّ عن العدّ.
  //: Narrator: There’s light between your fingers.
  Narrator: بين أصابعكما ضوء.
  //: Player: But you’re not laughing.
  Player: لكنك لا تضحك. #fe_surprised
  //: Star: No. It seems there’s another way.
  Star: لا. يبدو أن هناك طريقة أخرى. #fe_happy
-
//: Narrator: For a minute it’s day. Down in the bay every rock has a shadow.
Narrator: دقيقة واحدة من النهار. في الخليج صار لكل صخرة ظل.
//: Narrator: Between two of them there’s a gap. A small boat turns its nose and comes through.
Narrator: بين صخرتين منها ممرّ. قارب صغير يدير أنفه ويعبر.
CMD ChangePhoneMode 1
//: Pim: She’s through! She’s swearing! She’s fine!
Pim: عبَرَت! إنها تشتم! إنها بخير! #fe_happy
{is_switch:
  //: Pim: So that’s the switch? We’ll take it!
  Pim: أهذا هو الزر إذن؟ سنأخذه!
  //: Player: He eats, though.
  Player: لكنه يأكل.
- else:
  //: Pim: The whole quay can see him. Is that your cousin?
  Pim: الرصيف كله يراه. أهذا قريبك؟
  //: Player: On my mother’s side.
  Player: من جهة أمي.
}
CMD ChangePhoneMode 0
//: Star: There’ll be a boat tomorrow, too. Somebody has to be the Nail.
Star: غدًا أيضًا سيكون هناك قارب. لا بد لأحد أن يكون الوتد.
//: Star: I could go back up. Or stand here, if you’re funny every night.
Star: أستطيع أن أعود إلى فوق. أو أن أقف هنا، إن كنتِ مضحكة كل ليلة.
//: Ask him to stay
* [FREE sl2_stay اطلبي منه أن يبقى]
  ~ asked_to_stay = true
  //: Player: Stay. I have eleven years of jokes that nobody’s heard.
  Player: ابقَ. عندي نكات أحد عشر عامًا لم يسمعها أحد.
  //: Star: Are they good?
  Star: هل هي جيدة؟
  //: Player: The gulls brought most of them back.
  Player: النوارس أعادت معظمها. #fe_shy
  //: Narrator: He takes your hand. You go down to warm up the soup.
  Narrator: يأخذ يدك. تنزلان لتسخين الحساء.
//: Send him home
* [FREE sl2_go أرسليه إلى بيته]
  //: Player: Go home. They need you up there.
  Player: عُد إلى بيتك. هم يحتاجون إليك فوق. #fe_sad
  //: Star: And you?
  Star: وأنتِ؟
  //: Player: I’m getting a switch.
  Player: سيأتيني زر.
  //: Narrator: He nods. Home is up. He goes down.
  Narrator: يومئ برأسه. بيته فوق. لكنه ينزل.
  //: Narrator: The tape is off. In your kitchen, somebody is humming.
  Narrator: الشريط متوقف. وفي مطبخك أحد يدندن.
-
CMD PlayMusic undertow
CMD FadeToBG kitchen
//: Narrator: The sea is at the kitchen door. At your table sits a lady in pearls.
Narrator: البحر عند باب المطبخ. وإلى مائدتك تجلس سيدة في عنقها لؤلؤ.
//: Delamere: Good evening. What a very dry house.
Delamere: مساء الخير. يا له من بيت جاف. #hidden_name
//: Delamere: Delamere. I live all round you.
Delamere: ديلامير. أسكن حولك من كل جانب.
{scolded_sea:
  //: Delamere: I’m told that I’m late. I came as fast as I could.
  Delamere: قيل لي إنني متأخرة. جئتُ بأسرع ما أستطيع.
}
//: Delamere: I took the liberty. Your tea is excellent.
Delamere: سمحتُ لنفسي. شايك ممتاز. #fe_happy
{bag == "shell":
  //: Delamere: And you’ve found my handbag. How kind.
  Delamere: وقد وجدتِ حقيبة يدي. يا للطفك. #fe_happy
}
{asked_to_stay:
  //: Star: I was going to tell you about her.
  Star: كنتُ سأخبرك عنها. #fe_sad
- else:
  //: Star: I was just leaving.
  Star: كنتُ على وشك الذهاب. #fe_sad
}
//: Delamere: Whatever falls into me is mine. I’ve never made an exception.
Delamere: كل ما يسقط فيّ فهو لي. لم أستثنِ أحدًا قط.
//: Player: He was in my net.
Player: كان في شبكتي. #fe_angry
{net_cut:
  //: Delamere: The one you cut? I’ve kept the pieces.
  Delamere: التي قطعتِها؟ احتفظتُ بالقطع.
- else:
  //: Delamere: And where was your net?
  Delamere: وشبكتك، أين كانت؟
}
//: Delamere: But one doesn’t come with empty hands.
Delamere: ولكن، لا يأتي المرء ويداه فارغتان.
CMD ShowItem wetglove
//: Narrator: A man’s glove. The left one. It’s wet, and it’s warm.
Narrator: قفاز رجل. لليد اليسرى. إنه مبلل، وإنه دافئ.
{hands == "glove":
  //: Delamere: I see the young man is wearing the other.
  Delamere: أرى أن الشاب يلبس الآخر.
- else:
  //: Delamere: The other one hangs above your stove, I believe.
  Delamere: الآخر معلّق فوق موقدك، على ما أظن.
}
//: Narrator: She stirs her tea and hums. She leaves out the last note.
Narrator: تحرّك شايها وتدندن. وتترك النغمة الأخيرة.
//: Delamere: He says he’s sorry he’s late for supper.
Delamere: يقول إنه آسف، تأخر عن العشاء.
{asked_to_stay:
  //: Narrator: Beside you, a hand lets go of yours.
  Narrator: بجانبك، يدٌ تترك يدك.
- else:
  //: Narrator: You sent him away. Now you’re holding on to his sleeve.
  Narrator: أنتِ التي أبعدتِه. والآن تتشبّثين بكمّه.
}
-> END
