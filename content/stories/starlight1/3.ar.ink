// Salt & Starlight, chapter 3: The Tide Wants Him Back

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "الراوي"
CONST Star = "VAR star_name"
//: Father
CONST Father = "الأب"
//: Pim
CONST Pim = "بيم"
//: Mrs. Delamere
CONST Delamere = "السيدة ديلامير"

//: Ida
VAR player_name = "آيدا"
//: Otto
VAR star_name = "أوتو"

// From chapters 1 and 2
VAR net_cut = false
VAR hands = "mittens"
VAR told_truth = false
VAR asked_to_stay = false
VAR is_switch = false
VAR scolded_sea = false

// Chapter 4 remembers these.
VAR words_back = false  // took the eleven words out of the sea's handbag
VAR button = false      // lent him a button, and wants it back
VAR gave = "tea"        // what she offered for him: tea, gulls, job
VAR wanted = "nobody"   // whom she asked for when the tide turned: father, star, nobody
VAR counted = false     // counted the stairs with him; otherwise she knocked on the water

VAR dressed = ""        // what she wore for soup, at four in the morning

CMD PlayMusic undertow
// Whoever reads this again may still wear the clothes of later chapters.
{outfit != "sl2_velvet":
  CMD ForceWearOutfit sl2_suit
}
CMD FadeToBG kitchen
//: Narrator: There are four cups on the table. You own three.
Narrator: على المائدة أربعة فناجين. لا تملكين إلا ثلاثة.
//: Delamere: I brought one from the Augusta. They had finished.
Delamere: أحضرتُ واحدًا من السفينة «أوغستا». كانوا قد انتهوا.
//: Narrator: She pours for you, for your guest and for herself. Then she pours for the glove.
Narrator: تصبّ لك، ولضيفك، ولنفسها. ثم تصبّ للقفاز.
//: Player: It’s still warm.
Player: ما زال دافئًا. #fe_surprised
//: Delamere: He’s only just taken it off.
Delamere: لقد خلعه قبل لحظة.
//: Player: Eleven years ago.
Player: قبل أحد عشر عامًا. #fe_angry
//: Delamere: He hasn’t noticed. I keep things exactly as they fall.
Delamere: لم ينتبه. أنا أحفظ كل شيء كما سقط تمامًا.
//: Narrator: In all four cups, the tea leans a little towards her.
Narrator: في الفناجين الأربعة يميل الشاي نحوها قليلًا.
//: Delamere: Now, the young man. He fell into me on Sunday.
Delamere: أما الشاب، فقد سقط فيّ يوم الأحد.
//: Star: Only for a moment. I was on fire.
Star: للحظة فقط. كنتُ أحترق.
//: Delamere: One remembers that sort of thing.
Delamere: لحظة كهذه لا تُنسى. #fe_happy
{asked_to_stay:
  //: Player: He’s staying. I’ve asked him.
  Player: سيبقى. أنا طلبتُ منه ذلك. #fe_angry
  //: Delamere: And I’ve climbed forty stairs.
  Delamere: وأنا صعدتُ أربعين درجة.
- else:
  //: Player: He’s going home. Upwards.
  Player: سيعود إلى بيته. إلى فوق. #fe_angry
  //: Delamere: So I heard. He’s been going for an hour.
  Delamere: هذا ما سمعتُه. منذ ساعة وهو يعود.
}
//: Player: The whole coast steers by him!
Player: الساحل كله يهتدي به! #fe_angry
//: Delamere: I know. Without him, people drop in so much more often.
Delamere: أعرف. من دونه ينزل عليّ ضيوف أكثر بكثير. #fe_happy
//: Player: What’s found on the shore belongs to the finder. That’s the law. Paragraph twelve.
Player: ما يُعثر عليه على الشاطئ فهو لمن وجده. هذا هو القانون. المادة الثانية عشرة.
//: Delamere: I was there before the paragraphs, dear.
Delamere: كنتُ هنا قبل المواد يا عزيزتي.
//: Delamere: But I’ve had your tea, and I don’t like to owe anybody anything.
Delamere: لكنني شربتُ شايك، ولا أحب أن أكون مدينة لأحد.
//: Delamere: So I’ll leave you one of them. One comes down with me, one stays for breakfast.
Delamere: لذلك سأترك لك أحد الاثنين. واحد ينزل معي، وواحد يبقى للفطور.
//: Narrator: She says it as one offers somebody the last biscuit.
Narrator: تقولها كمن يعرض على جاره آخر قطعة بسكويت.
//: Player: When?
Player: متى؟
//: Delamere: When I turn.
Delamere: حين أنقلب راجعة.
//: Player: At a quarter past six.
Player: في السادسة والربع. #fe_sad
//: Delamere: You know my hours!
Delamere: تعرفين مواعيدي! #fe_surprised
{scolded_sea:
  //: Delamere: And I do have a clock. I have four hundred. It’s just that they’ve all stopped.
  Delamere: وعندي ساعة، بالمناسبة. عندي أربعمئة. كل ما في الأمر أنها توقفت.
}
//: Delamere: You’ll want to hear him first. One shouldn’t take anything unheard.
Delamere: تودّين أن تسمعيه أولًا، طبعًا. لا يشتري المرء سمكًا في الماء.
//: Narrator: She puts her cup on the radio. It begins to hiss, like a shell.
Narrator: تضع فنجانها على المذياع. فيوشوش كصدفة على الأذن.
CMD ChangePhoneMode 1
//: Father: Lighthouse? It’s thick as wool out here. I’ll be ten minutes late.
Father: المنارة؟ الضباب هنا كثيف كالصوف. سأتأخر عشر دقائق. #fe_happy
//: Narrator: For eleven winters you’ve known what you would say.
Narrator: منذ أحد عشر شتاءً وأنتِ تعرفين ماذا ستقولين.
//: Player: Have you got your scarf on?
Player: هل لففتَ وشاحك؟ #fe_sad
//: Father: Yes, but I’ve lost a glove. The other’s with you, on the log. Don’t let the soup near it.
Father: نعم، لكني أضعتُ قفازًا. الآخر عندك، على السجل. أبعدي الحساء عنه.
//: Player: I won’t.
Player: سأبعده.
//: Father: Are the three men home?
Father: هل وصل الرجال الثلاثة إلى بيوتهم؟
//: Player: They’re home.
Player: وصلوا.
//: Father: The small one, too? I lent him my cap.
Father: والصغير أيضًا؟ أعرتُه قبعتي.
//: Player: He’s wearing it.
Player: إنها على رأسه.
//: Father: I can’t see the lamp. Tell me that supper’s ready, and I’ll find the stairs.
Father: لا أرى المصباح. قولي لي إن العشاء جاهز، وسأجد الدرج.
//: Player: I’m telling you. I tell you every year!
Player: ها أنا أقولها. أقولها لك كل عام! #fe_sad
//: Father: Nothing. Not a glimmer. Tell me ag...
Father: لا شيء. ولا بصيص. قوليها مرة أخـ...
CMD ChangePhoneMode 0
//: Narrator: Then it’s only a radio.
Narrator: ثم لا يبقى إلا مذياع.
//: Player: He’s never seen it.
Player: لم يرَ الكلمة قط.
//: Delamere: How could he? It fell into me.
Delamere: وكيف يراها؟ لقد سقطت فيّ. #fe_surprised
{bag == "shell":
  //: Delamere: May I have my bag for a moment? You’ve carried it about all evening.
  Delamere: أتسمحين لي بحقيبتي لحظة؟ حملتِها عني طوال المساء.
  CMD ForceWearBag default
- else:
  //: Delamere: Would you pass me my bag? The shell, behind your door.
  Delamere: هلّا ناولتِني حقيبتي؟ الصدفة، خلف بابك.
  //: Player: That washed up in spring. I keep pegs in it.
  Player: هذه ألقاها الموج في الربيع. أحفظ فيها مشابك الغسيل.
}
//: Narrator: It has always rattled. You thought that was sand.
Narrator: كانت تخشخش دائمًا. ظننتِه رملًا.
//: Narrator: She shakes it. Ten small lights roll out between the cups. They go on and off.
Narrator: تهزّها. عشرة أضواء صغيرة تتدحرج بين الفناجين. تشتعل وتنطفئ.
//: Delamere: And this one’s from Sunday. I had it up my sleeve.
Delamere: وهذا من يوم الأحد. كان في كمّي.
//: Narrator: You’d know that wrist anywhere. One of them says “super”. You had a fever that winter.
Narrator: تميّزين معصمك بين ألف. أحدها يقول «غداء». كنتِ محمومة ذلك الشتاء.
//: Star: So there was a queue.
Star: كان هناك طابور إذن.
//: Player: Those were for my father!
Player: كانت هذه لأبي! #fe_angry
//: Delamere: There was no name on them.
Delamere: لم يكن عليها اسم.
//: Delamere: I’m not often asked out. I put them on my table. Nothing else burns down there.
Delamere: قلّما يدعوني أحد. وضعتُها على مائدتي. لا شيء غيرها يشتعل هناك في الأسفل. #fe_sad
//: Take them back
* [FREE sl3_back استرجعيها]
  ~ words_back = true
  //: Narrator: You hold out your hand. She counts them into it, one by one.
  Narrator: تمدّين يدك. تعدّها في كفّك، واحدًا واحدًا.
  //: Delamere: Then it will stay dark at my table.
  Delamere: إذن ستبقى مائدتي مظلمة. #fe_sad
  //: Player: It’s been dark at mine.
  Player: مائدتي أيضًا كانت مظلمة.
//: Leave them to her
* [FREE sl3_leave اتركيها لها]
  //: Player: Keep them. It was only ever potato soup.
  Player: احتفظي بها. لم تكن يومًا إلا حساء بطاطا.
  //: Delamere: I always wondered what there’d be.
  Delamere: كنتُ أتساءل دائمًا ماذا سيُقدَّم. #fe_happy
-
//: Delamere: A quarter past six, then. I’ll wait on the stairs. Don’t get up.
Delamere: في السادسة والربع إذن. سأنتظر على الدرج. لا تقومي من أجلي.
//: Narrator: She takes her cup with her. Outside, the sea moves over to make room for her.
Narrator: تأخذ فنجانها معها. في الخارج يتزحزح البحر ليفسح لها مكانًا.

CMD PlayMusic herring
CMD PanToBG stairs
CMD Breadcrumb 1
//: Narrator: At midnight you tiptoe past her, to the dinghy. It’s tied to your banister.
Narrator: عند منتصف الليل تمرّان بها على رؤوس أصابعكما، إلى الزورق. إنه مربوط بدرابزينك.
CMD FadeToBG reef
//: Player: In half an hour we’ll be across. Not a sound.
Player: بعد نصف ساعة نكون على الضفة الأخرى. ولا همسة.
//: Star: May I ask what we’ll be rowing on?
Star: هل لي أن أسأل فوق ماذا سنجدّف؟
//: Player: No.
Player: لا.
//: Row as hard as you can
* [FREE sl3_row جدّفي بكل قوتك]
  //: Narrator: You row for an hour. The lighthouse gets no smaller.
  Narrator: تجدّفين ساعة كاملة. المنارة لا تصغر.
  //: Star: It’s a very loyal house.
  Star: بيتك وفيّ جدًا.
//: Act like driftwood
* [FREE sl3_drift تظاهري بأنك خشبة]
  //: Narrator: You lie flat and drift, in a casual way. The lighthouse drifts along.
  Narrator: تستلقيان وتنجرفان، كأن الأمر لا يعنيكما. والمنارة تنجرف معكما.
  //: Star: Does driftwood talk?
  Star: هل يتكلم الخشب؟
  //: Player: No.
  Player: لا.
  //: Star: Then I won’t mention the wave behind you.
  Star: إذن لن أذكر الموجة التي خلفك.
-
//: Narrator: Over the reef he leans out to look.
Narrator: فوق الشعاب يميل على الحافة لينظر.
//: Player: Don’t fall in. Again.
Player: إياك أن تسقط. مرة ثانية.
//: Narrator: He laughs, and the light goes down, all forty fathoms.
Narrator: يضحك، فينزل الضوء حتى القاع، أربعين قامة كاملة.
//: Narrator: At the bottom stands a long white table. A man is walking round it. He’s setting out a second plate.
Narrator: في القاع مائدة طويلة بيضاء. رجل يدور حولها. إنه يضع صحنًا ثانيًا.
//: Narrator: From up here, he’s as small as a spoon.
Narrator: من هنا يبدو بحجم ملعقة.
//: Star: You’re leaning a long way out.
Star: أنتِ تميلين كثيرًا. #fe_surprised
//: Player: I’m only looking.
Player: أنظر فقط.
//: Narrator: He holds on to your belt until it’s dark again.
Narrator: يمسك بحزامك إلى أن يعود الظلام.
//: Narrator: Then there’s a lantern. It’s Pim in the post boat, at one in the morning.
Narrator: ثم يظهر فانوس. إنه بيم في قارب البريد، في الواحدة ليلًا.
//: Pim: What are you doing here? Is that him? Are you eloping?
Pim: ماذا تفعلين هنا؟ أهذا هو؟ هل تهربان لتتزوجا؟ #fe_surprised
//: Player: What are you doing here?
Player: وأنت، ماذا تفعل هنا؟
//: Pim: Me? Fishing!
Pim: أنا؟ أصطاد! #fe_shy
//: Narrator: He has no net and no rod. He has a rope, a blanket and a bun.
Narrator: لا شبكة معه ولا صنارة. معه حبل، وبطانية، وفطيرة.
//: Pim: I’ve sold eighty tickets for tomorrow! When does he shine? Does he do birthdays?
Pim: بعتُ ثمانين تذكرة لليلة الغد! متى يضيء؟ هل يحيي أعياد الميلاد؟
//: Player: Go home, Pim. And pull your cap down. It’s cold.
Player: عُد إلى بيتك يا بيم. وشدّ قبعتك على أذنيك. الجو بارد.
//: Narrator: Then the sea picks up your boat, quite gently, and puts it back on your stairs.
Narrator: ثم يرفع البحر زورقكما، برفق شديد، ويعيده إلى درجك.
CMD FadeToBG stairs
//: Delamere: Did you have a nice outing?
Delamere: هل كانت نزهة لطيفة؟ #fe_happy
//: Narrator: She hands you a towel. It’s wet.
Narrator: تناولك منشفة. مبللة.

CMD PlayMusic lamplight
CMD FadeToBG lamp
//: Narrator: He goes as far from her as your house allows. He sits down on stair ninety-seven.
Narrator: يبتعد عنها بقدر ما يسمح بيتك. يجلس على الدرجة السابعة والتسعين.
//: Star: Is there nothing above this one?
Star: أليس فوق هذه شيء؟
//: Player: They ran out of stone.
Player: نفدت الحجارة.
{asked_to_stay:
  //: Star: You asked me to stay. But I’m sitting in somebody’s place.
  Star: طلبتِ مني أن أبقى. لكنني جالس في مكان أحدهم. #fe_sad
  //: Player: You’re sitting on a stair.
  Player: أنت جالس على درجة.
- else:
  //: Star: I could go home her way. It’s the same, only in the other direction.
  Star: أستطيع أن أعود إلى بيتي من طريقها. إنه الطريق نفسه، لكن في الاتجاه الآخر. #fe_sad
  //: Player: It’s wet.
  Player: إنه مبلل.
}
//: Narrator: On the desk lies the log. He reads as he eats: everything, and in the right order.
Narrator: على المكتب سجل المنارة. يقرأ كما يأكل: كل شيء، وبالترتيب.
//: Star: “Fog. Soup.” You’ve written that four thousand times.
Star: «ضباب. حساء.» كتبتِها أربعة آلاف مرة.
//: Player: It was foggy.
Player: كان هناك ضباب.
//: Star: And here, on Monday: “Laughed.” On Tuesday, too. And twice on Wednesday.
Star: وهنا، يوم الاثنين: «ضحك.» والثلاثاء أيضًا. والأربعاء مرتين.
//: Player: I have to put down whatever’s unusual.
Player: عليّ أن أدوّن كل ما هو غير معتاد. #fe_shy
//: Narrator: He turns back eleven winters, to another handwriting. He closes the book.
Narrator: يقلّب إلى الوراء أحد عشر شتاءً، إلى خطّ يد آخر. ثم يغلق السجل.
//: Star: That night, there was fog.
Star: في تلك الليلة كان ضباب.
//: Player: How do you know?
Player: كيف عرفتَ؟ #fe_surprised
//: Star: I was on duty.
Star: كانت نوبتي. #fe_sad
//: Star: From above it was all white. I remember thinking how pretty it was.
Star: من فوق كان كل شيء أبيض. أذكر أنني قلتُ في نفسي: ما أجمله.
//: Narrator: You wipe the lens. It’s clean.
Narrator: تمسحين العدسة. العدسة نظيفة.
//: Player: I swore at you, all that winter.
Player: شتمتُك طوال ذلك الشتاء.
//: Star: I thought that was for the gulls.
Star: ظننتُ أن ذلك للنوارس.
//: Player: They got the rest.
Player: النوارس أخذت الباقي. #fe_shy
//: Narrator: It’s cold up here. His collar is open, as always.
Narrator: البرد شديد في الأعلى. وياقته مفتوحة، كالعادة.
//: Sew a button on his collar
* [PRICE_TIER 2 ID sl3_button ثبّتي زرًا في ياقته]
  ~ button = true
  //: Player: There’s a button missing.
  Player: ينقصك زر.
  //: Star: There never was one. Most people are too far away to notice.
  Star: لم يكن هناك زر قط. معظم الناس أبعد من أن يلاحظوا.
  //: Narrator: You have one from your father’s oilskin, with an anchor on it.
  Narrator: عندك زر من معطف أبيك المشمّع، عليه مرساة.
  //: Player: I can’t thread it. The lamp keeps going away.
  Player: لا أستطيع إدخال الخيط. المصباح يدير وجهه كل لحظة.
  //: Star: Then say something.
  Star: قولي شيئًا إذن.
  //: Player: I’m good with people.
  Player: أنا أجيد التعامل مع الناس.
  //: Star: I’m sorry. It’s the way you say it.
  Star: المعذرة. إنها طريقتك في قولها. #fe_happy
  //: Narrator: The thread goes through on the first try.
  Narrator: يدخل الخيط من أول محاولة.
  //: Player: Hold still.
  Player: لا تتحرك.
  //: Star: I held still for nine thousand years. It was easier.
  Star: لم أتحرك تسعة آلاف سنة. كان ذلك أسهل. #fe_shy
  //: Narrator: To bite off the thread, you have to lean your head against him.
  Narrator: كي تقطعي الخيط بأسنانك، عليك أن تسندي رأسك إليه.
  //: Player: You’re ticking.
  Player: أنت تدقّ. #fe_surprised
  //: Star: It began on Monday. Is it dangerous?
  Star: بدأ ذلك يوم الاثنين. هل هو خطير؟
  //: Player: Only at the end.
  Player: في النهاية فقط.
  //: Narrator: The thread is off. Your head stays where it is, in case there’s another one.
  Narrator: انقطع الخيط. يبقى رأسك حيث هو، فقد يكون هناك خيط آخر.
  //: Player: That button’s only lent. I want it back.
  Player: هذا الزر إعارة فقط. أريده أن يعود. #fe_shy
  //: Star: Then I’ll have to bring it.
  Star: إذن عليّ أن أعود معه.
//: Carry up some coal
* [FREE sl3_coal أحضري مزيدًا من الفحم]
  //: Narrator: There’s enough coal for a week. You fetch some more, the two of you, without a word.
  Narrator: الفحم يكفي أسبوعًا. تحضران المزيد معًا، دون كلمة.
  //: Star: Was something wrong with the old coal?
  Star: هل كان في الفحم القديم عيب؟
  //: Player: It was lonely.
  Player: كان وحيدًا. #fe_shy
  //: Narrator: He puts the last piece down very close to the others.
  Narrator: يضع آخر قطعة قريبة جدًا من أخواتها.
-

CMD PlayMusic undertow
CMD FadeToBG stairs
CMD Breadcrumb 2
//: Narrator: At three in the morning you take her some tea. You sit down beside her, on stair thirty-nine.
Narrator: في الثالثة فجرًا تحملين إليها شايًا. تجلسين بجانبها، على الدرجة التاسعة والثلاثين.
{net_cut:
  //: Narrator: She’s mending your net. She has kept all the pieces.
  Narrator: إنها ترتق شبكتك. احتفظت بالقطع كلها.
}
//: Player: Don’t you ever sleep?
Player: ألا تنامين أبدًا؟
//: Delamere: I turn over, twice a day.
Delamere: أتقلّب، مرتين في اليوم.
//: Player: Have you ever given anything back?
Player: هل أعدتِ شيئًا في حياتك؟
//: Delamere: A ship, once. They were so rude about the state of it.
Delamere: سفينة، ذات مرة. اشتكوا من حالتها. يا لقلة الذوق.
//: Delamere: You’re very funny, by the way. I hear it all, through the well.
Delamere: أنتِ مضحكة جدًا، بالمناسبة. أسمع كل شيء من البئر.
//: Player: In eleven years, nobody’s ever laughed.
Player: أحد عشر عامًا، ولم يضحك أحد.
//: Delamere: I have, dear. You took it for the surf.
Delamere: أنا ضحكتُ يا عزيزتي. ظننتِني الموج. #fe_shy
//: Player: My father has set out a second plate.
Player: أبي وضع صحنًا ثانيًا. #fe_sad
//: Delamere: Yes. At first I thought it was for me.
Delamere: نعم. في البداية ظننتُه لي. #fe_sad
//: Narrator: You both look into your cups. That’s what they’re for.
Narrator: تنظر كل منكما في فنجانها. لهذا وُجدت الفناجين.
//: Player: What would you take for them? For both?
Player: ماذا تأخذين مقابلهما؟ مقابل الاثنين؟
//: Delamere: What have you got?
Delamere: وماذا عندك؟
//: My tea
* [FREE sl3_tea شايي]
  ~ gave = "tea"
  //: Player: All my tea. And the well.
  Player: شايي كله. والبئر أيضًا.
  //: Delamere: I’ve lived in your well for years, dear. Why do you think it tastes so good?
  Delamere: أنا أسكن بئرك منذ سنين يا عزيزتي. من أين لشايك هذا الطعم الطيب برأيك؟
//: My gulls
* [FREE sl3_gulls نوارسي]
  ~ gave = "gulls"
  //: Player: Two hundred gulls. One of them comes when I swear.
  Player: مئتا نورس. أحدها يأتي حين أشتم.
  //: Delamere: And what do they do?
  Delamere: وماذا تفعل النوارس؟
  //: Player: They bring things back.
  Player: تعيد الأشياء.
  //: Delamere: I’ve never seen the point of that.
  Delamere: لم أفهم يومًا ما الفائدة من ذلك.
//: My job
* [FREE sl3_job وظيفتي]
  ~ gave = "job"
  CMD ShowItem letter
  //: Player: It’s a good job. It lasts until March.
  Player: إنها وظيفة جيدة. تدوم حتى مارس.
  //: Delamere: They’ve spelled your name wrong! Who does such a thing?
  Delamere: أخطؤوا في كتابة اسمك! من يفعل شيئًا كهذا؟ #fe_surprised
  //: Player: The Harbour Office.
  Player: مكتب الميناء.
  //: Delamere: I don’t believe I’ve ever called on them.
  Delamere: لا أظن أنني زرتُهم يومًا.
-
//: Delamere: It isn’t enough, of course. But I’ll keep it.
Delamere: هذا لا يكفي طبعًا. لكنني سأحتفظ به.
//: Delamere: I have your boat, too, and your speech about safety at sea. I’m so fond of the name.
Delamere: عندي أيضًا خطبتك عن السلامة في البحر، وعندي قاربك. كم أحب اسمه.
//: Player: We needn’t mention the name.
Player: لا داعي لذكر الاسم. #fe_shy

CMD LockCloset
CMD ForceWearOutfit wz2_nineteen
CMD ForceWearBag default
CMD ChangeRecallMode 1
CMD PlayMusic herring
CMD FadeToBG shore
//: Narrator: Ten summers ago. You’ve built a boat, and the whole harbour has come to look.
Narrator: قبل عشرة أصياف. بنيتِ قاربًا، وجاء الميناء كله ليتفرج.
//: Player: Safety at sea is a matter of preparation.
Player: السلامة في البحر مسألة استعداد. #fe_happy
//: Narrator: You’ve packed a rope, a lantern and a pair of dry socks. They’re much too big for you.
Narrator: حزمتِ حبلًا، وفانوسًا، وجوربين جافين. الجوربان أكبر من قدميك بكثير.
//: Narrator: At the word “preparation”, the boat begins to sink.
Narrator: عند كلمة «استعداد» يبدأ القارب بالغرق.
//: Player: Questions at the end, please.
Player: الأسئلة في النهاية، من فضلكم.
//: Narrator: The boy who held the bottle jumps in after you. His cap is much too big for him.
Narrator: الصبي الذي كان يحمل زجاجة التدشين يقفز وراءك. قبعته أكبر من رأسه بكثير.
CMD ChangeRecallMode 0
CMD PlayMusic undertow
CMD FadeToBG stairs
CMD ForceWearFormerOutfit
{somePreviousBag:
- "basket":
  CMD ForceWearBag basket
- "moon":
  CMD ForceWearBag moon
}
CMD UnlockCloset

//: Delamere: And the socks.
Delamere: والجوربان عندي أيضًا. #fe_sad
//: Narrator: Only when you get up do you notice that you’ve been sitting in the sea.
Narrator: تقومين، فتنتبهين: كنتِ جالسة في البحر.

CMD PlayMusic lamplight
CMD FadeToBG kitchen
CMD Breadcrumb 3
//: Narrator: On the kitchen door hangs a card, on a string. He has been reading it for a while.
Narrator: على باب المطبخ لافتة معلّقة بخيط. إنه يقرؤها منذ مدة.
//: Star: “Back soon.” Whose is that?
Star: «أعود بعد قليل.» لمن هذه؟
//: Player: My father’s. He hung it up whenever he rowed out.
Player: لأبي. كان يعلّقها كلما خرج بالقارب.
//: Star: How long is soon?
Star: وكم يطول القليل؟
//: Player: I’ll tell you when I know.
Player: سأخبرك حين أعرف.
//: Star: Where I come from, it’s after the next ice age.
Star: «بعد قليل» عندنا تعني بعد العصر الجليدي القادم.
//: Player: Are you hungry?
Player: هل أنت جائع؟
//: Star: Is it supper?
Star: هل حان العشاء؟
//: Player: It’s four in the morning.
Player: إنها الرابعة فجرًا.
//: Star: Then we’re late.
Star: إذن تأخرنا.
//: Narrator: You put the soup on. You’re wet to the hips, so you change. It has something to do with the visitor.
Narrator: تضعين الحساء على النار. أنتِ مبللة حتى الخصر، فتبدّلين ثيابك. لهذا علاقة بالضيف.
CMD OpenCloset late sl1_jersey dressed
{dressed:
- "sl2_velvet":
  //: Star: Is it an emergency?
  Star: هل هذه حالة طوارئ؟ #fe_surprised
  //: Player: The soup might burn.
  Player: قد يحترق الحساء. #fe_shy
- "sl1_wrap":
  //: Star: Is that what one wears for soup?
  Star: أهذا ما يُلبس مع الحساء؟
  //: Player: It was on top.
  Player: كان أول ما وجدتُه. #fe_shy
- else:
  //: Star: You’ve changed.
  Star: بدّلتِ ثيابك.
  //: Player: It’s only a jersey.
  Player: إنها مجرد كنزة.
  //: Star: This one has both elbows.
  Star: لكن هذه بمرفقين. #fe_shy
}
//: Star: Is supper always like this?
Star: هل العشاء هكذا دائمًا؟
//: Player: No. Usually I read the salt.
Player: لا. عادةً أقرأ علبة الملح.
//: Narrator: You eat slowly. As long as there’s something on the plates, nobody has to get up.
Narrator: تأكلان ببطء. ما دام في الصحون شيء، فلا أحد مضطر إلى القيام.
//: Star: What comes after supper?
Star: ماذا يأتي بعد العشاء؟
//: Player: The washing-up.
Player: غسل الصحون.
//: Star: And after that?
Star: وبعد ذلك؟
//: Player: February. Everybody gets a cold. Then one paints the railing.
Player: فبراير. الكل يُصاب بالزكام. ثم يُطلى الدرابزين.
//: Star: What colour?
Star: بأي لون؟
//: Player: White. It never lasts.
Player: أبيض. لا يدوم أبدًا.
//: Narrator: He nods, as if he were learning it by heart.
Narrator: يومئ برأسه، كأنه يحفظ ذلك عن ظهر قلب.
//: Star: If your father came home, what would you say to him?
Star: لو عاد أبوك إلى البيت، ماذا ستقولين له؟
//: Player: Wipe your feet.
Player: امسح قدميك.
//: Star: And what do people say when they’d like to stay?
Star: وماذا يقول الناس حين يودّون البقاء؟
//: Player: They say: “Is there any more soup?”
Player: يقولون: «هل بقي حساء؟»
//: Narrator: He thinks about it.
Narrator: يفكّر في الأمر.
//: Star: Is there any more soup?
Star: هل بقي حساء؟ #fe_shy
//: Player: Yes.
Player: بقي. #fe_shy
//: Narrator: At six you get up for the salt. On the way, you put the clock back by fifty minutes.
Narrator: في السادسة تقومين لتحضري الملح. وفي طريقك تؤخّرين الساعة خمسين دقيقة.

CMD PlayMusic undertow
CMD Breadcrumb 4
{scolded_sea:
  //: Delamere: Only ten past five? I do beg your pardon. After what you said, I go by the clock.
  Delamere: الخامسة وعشر دقائق فقط؟ أستميحك عذرًا. بعد ما قلتِه لي، صرتُ ألتزم بالساعة. #fe_shy
  //: Narrator: She sits down again. In the whole harbour, the tide waits.
  Narrator: تجلس من جديد. في الميناء كله ينتظر المدّ.
  //: Star: Is there any more soup?
  Star: هل بقي حساء؟ #fe_happy
  //: Narrator: It’s the best fifty minutes that anybody ever got for shouting.
  Narrator: أجمل خمسين دقيقة نالها إنسان بالصراخ.
- else:
  //: Delamere: I go by the moon, dear. But it was a sweet thought.
  Delamere: ساعتي هي القمر يا عزيزتي. لكنها لفتة حلوة.
}
//: Narrator: Then, in all the cups, the tea begins to lean the other way.
Narrator: ثم، في كل الفناجين، يبدأ الشاي يميل إلى الجهة الأخرى.
CMD TimerStart 10 3
//: Delamere: Well, my dears? Whom do I leave you?
Delamere: والآن يا عزيزتي؟ أيّهما أترك لك؟
//: “My father.”
* [FREE sl3_father «أبي.»]
  ~ wanted = "father"
  //: Player: My father.
  Player: أبي. #fe_sad
  //: Star: Yes. That’s what I’d have said.
  Star: نعم. هذا ما كنتُ سأقوله.
  //: Narrator: He says it at once. It must have been ready all night.
  Narrator: يقولها فورًا. لا بد أنها كانت جاهزة طوال الليل.
//: “My guest.”
* [FREE sl3_star «ضيفي.»]
  ~ wanted = "star"
  //: Player: Him. He hasn’t finished.
  Player: هو. لم يُكمل طعامه بعد. #fe_angry
  //: Star: Me? Is that mine to keep?
  Star: أنا؟ هل يبقى هذا لي؟ #fe_surprised
  //: Narrator: Then he looks at the fourth cup. It’s still full.
  Narrator: ثم ينظر إلى الفنجان الرابع. ما زال ممتلئًا.
//: Say nothing
* [FREE sl3_nobody لا تقولي شيئًا]
  //: Narrator: You say nothing. You’ve had eleven winters to practise.
  Narrator: لا تقولين شيئًا. كان عندك أحد عشر شتاءً لتتمرّني على ذلك.
  //: Delamere: Quite right. It’s a dreadful question.
  Delamere: معك حق. إنه سؤال فظيع.
-
//: Star: I’ve been practising, with the tea.
Star: لقد تمرّنتُ على الشاي. #fe_sad
//: Player: And?
Player: والنتيجة؟
//: Star: It’s still terrible. I’d have needed another forty years.
Star: ما زال فظيعًا. كنتُ سأحتاج إلى أربعين سنة أخرى.
//: Narrator: You look for an answer. All you can find is the bread knife.
Narrator: تبحثين عن جواب. لا تجدين إلا سكين الخبز.
//: Star: It’s dark on the stairs, madam. May I light you down?
Star: الدرج مظلم يا سيدتي. أتسمحين أن أنير لك الطريق؟
//: Delamere: How charming. People mostly run.
Delamere: يا للطفك. الناس عادةً يركضون. #fe_happy
{hands:
- "glove":
  //: Narrator: He takes off your father’s glove and lays it beside the other. Now there are two.
  Narrator: يخلع قفاز أبيك ويضعه بجانب الآخر. صارا اثنين.
- "mittens":
  //: Narrator: He puts on your mittens, the one with the thumb and the one without.
  Narrator: يلبس قفازيك، الذي له إبهام والذي بلا إبهام.
- else:
  //: Narrator: He puts both hands into the tea cosy, like a countess who has to leave early.
  Narrator: يُدخل يديه معًا في غطاء إبريق الشاي، ككونتيسة عليها أن تنصرف مبكرًا.
}
{star_name == player_name:
  //: Narrator: He leaves his spoon beside yours.
  Narrator: يترك ملعقته بجانب ملعقتك.
- else:
  //: Narrator: He leaves his spoon. The spoon stays here; you told him so yourself.
  Narrator: يترك ملعقته. الملعقة تبقى هنا. أنتِ التي قلتِ له ذلك.
}
//: Narrator: On the way out, he straightens the card on the door.
Narrator: وهو خارج، يعدّل اللافتة على الباب.
CMD PanToBG stairs
//: Star: Forty. Thirty-nine. Thirty-eight.
Star: أربعون. تسع وثلاثون. ثمانٍ وثلاثون.
//: Player: That’s far enough! She knows the way!
Player: هذا يكفي! هي تعرف الطريق! #fe_angry
//: Star: Thirty-seven.
Star: سبع وثلاثون.
//: Narrator: His light goes round the bend. The wall keeps it for a moment.
Narrator: يغيب ضوؤه عند المنعطف. يحتفظ به الجدار لحظة.
//: Count with him
* [FREE sl3_count عدّي معه]
  ~ counted = true
  //: Player: Thirty-six.
  Player: ستّ وثلاثون.
  //: Star: Thirty-five.
  Star: خمس وثلاثون.
  //: Narrator: So you go down together, taking turns. The last stair is his.
  Narrator: هكذا تنزلان معًا، درجة لك ودرجة له. والأخيرة له.
//: Run after him
* [FREE sl3_run اركضي وراءه]
  //: Narrator: You get as far as stair nineteen. There the water stands, upright, like a door.
  Narrator: تصلين إلى الدرجة التاسعة عشرة. هناك يقف الماء، منتصبًا كباب.
  //: Narrator: You knock. After a while, somebody knocks back.
  Narrator: تطرقين. بعد قليل يطرق أحدهم من الجهة الأخرى.
-
//: Narrator: Then the sea goes down, stair by stair, like the hem of a dress. And nobody’s counting.
Narrator: ثم ينزل البحر، درجة درجة، كذيل فستان. ولا أحد يعدّ.
//: Narrator: The soup’s still on the fire. You don’t move.
Narrator: الحساء ما زال على النار. أنتِ لا تتحركين.
//: Narrator: Boots. They’re coming up, heavy and wet. Somebody is humming.
Narrator: حذاء يصعد الدرج، ثقيل ومبلل. وأحدهم يدندن.
//: Narrator: He leaves out the last note.
Narrator: ويترك النغمة الأخيرة.
//: Father: I can smell it from here.
Father: أشمّه من هنا. #fe_happy
-> END
