// Salt & Starlight, chapter 1: Be Careful What You Wish Upon

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "الراوي"
CONST Star = "VAR star_name"
//: Father
CONST Father = "الأب"
//: Pim
CONST Pim = "بيم"

//: Ida
VAR player_name = "آيدا"
//: Otto
VAR star_name = "أوتو"

// Chapter 2 remembers these.
VAR net_cut = false
VAR hands = ""
VAR told_truth = false

CMD PlayMusic lamplight
// Whoever reads this again may still wear the clothes of later chapters.
CMD ForceWearOutfit sl1_jersey
CMD ForceWearBag default
CMD FadeToBG lamp
//: Narrator: The letter has four lines. Three of them praise the switch that will replace you.
Narrator: في الرسالة أربعة أسطر. ثلاثة منها تمدح الزر الذي سيحلّ محلك.
//: Narrator: From March it will light the lamp at dusk. It needs no coal, no wages and no soup.
Narrator: ابتداءً من مارس يشعل المصباح عند الغروب. بلا فحم ولا أجر ولا حساء.
//: Narrator: In the dark window you can see what it will replace.
Narrator: وفي النافذة المعتمة ترين التي سيحلّ محلها.
CMD OpenFaceCloset
//: Narrator: There’s no switch on it. You’ve looked.
Narrator: ليس في هذا الوجه زر. بحثتِ عنه.
//: Who keeps the light?
CMD EnterName player_name من تحرس الضوء؟
//: Player: Eleven winters. And they’ve spelled my name wrong.
Player: أحد عشر شتاءً. وأخطؤوا في كتابة اسمي. #fe_angry
//: Narrator: You hide the letter in the bread tin. You live alone.
Narrator: تخبّئين الرسالة في علبة الخبز. أنتِ تعيشين وحدك.
CMD Breadcrumb 1
//: Narrator: On this one night of the year, you make the lamp say a word.
Narrator: في هذه الليلة وحدها من كل عام، تجعلين المصباح يقول كلمة.
//: Narrator: It’s forbidden. The harbour believes that your shutter sticks in the frost.
Narrator: هذا ممنوع. يظن أهل الميناء أن مصراع المصباح يعلق في الصقيع.
//: Player: What will they do? Replace me?
Player: وماذا سيفعلون؟ يستغنون عني؟
//: Narrator: One word, again and again, until your wrist aches. Nobody answers. Nobody ever has.
Narrator: كلمة واحدة، مرة بعد مرة، حتى يؤلمك معصمك. لا أحد يجيب. لم يجب أحد قط.
//: Player: All right. Then I’ll ask further up.
Player: حسنًا. سأسأل إذن في الطابق الأعلى. #fe_angry
//: Player: Company. One person. I’m not particular.
Player: رفقة. شخص واحد. لستُ صعبة الإرضاء.
//: Narrator: You bend down to wind the clockwork. Behind your back, a star lets go.
Narrator: تنحنين لتدوير الآلية. وخلف ظهرك، يترك نجمٌ السماء.

CMD PlayMusic herring
CMD FadeToBG shore
//: Narrator: In the morning the net is heavy. Cod, you think.
Narrator: في الصباح تكون الشبكة ثقيلة. سمكة كبيرة، تقولين لنفسك.
//: Narrator: Then the cod sneezes.
Narrator: ثم تعطس السمكة.
//: Star: Good morning. I’m sorry I’m late for supper.
Star: صباح الخير. آسف، تأخرتُ عن العشاء. #hidden_name
//: Narrator: You drop the boathook on your own foot.
Narrator: يسقط الخُطّاف من يدك على قدمك.
//: Player: Late for what?
Player: عن ماذا؟ #fe_surprised
//: Star: Supper. You did ask. It’s just a very long way down.
Star: عن العشاء. أنتِ دعوتِ إليه. لكن الطريق إلى الأسفل طويل جدًا. #hidden_name
//: Player: I never asked anybody. Who are you?
Player: أنا لم أدعُ أحدًا في حياتي. من أنت؟
//: Star: A star. One of the small ones. Nobody will miss me.
Star: نجم. من الصغار. لن يفتقدني أحد. #hidden_name
//: Player: You’re sitting on my herring.
Player: أنت جالس على رنجتي. #fe_angry
//: Star: They’ve been very decent about it.
Star: لم تعترض. إنها مهذبة جدًا. #hidden_name
CMD ChangeInnerMonologueMode 1
//: Player: No boat. No boots. And his hair is dry.
Player: لا قارب. لا حذاء. وشعره جاف.
//: Player: One of us has been hit on the head. I’d remember.
Player: أحدنا تلقّى ضربة على رأسه. لو كنتُ أنا لتذكّرتُ.
CMD ChangeInnerMonologueMode 0
//: Star: Something is holding my knee. Is that how you say hello?
Star: شيء ما يمسك بركبتي. أهكذا تقولون مرحبًا؟ #hidden_name
//: Cut the net
* [FREE sl1_cut اقطعي الشبكة]
  ~ net_cut = true
  //: Player: I knotted this for three winters. Hold still.
  Player: عقدتُها في ثلاثة شتاءات. لا تتحرك.
  //: Star: And you’re cutting it for a stranger?
  Star: وتقطعينها من أجل غريب؟ #hidden_name #fe_surprised
  //: Player: For the herring.
  Player: من أجل الرنجة.
//: Undo it knot by knot
* [FREE sl1_knots فكّيها عقدة عقدة]
  //: Narrator: Sixty knots. By the fiftieth your fingers have stopped being cold.
  Narrator: ستون عقدة. عند الخمسين لم تعد أصابعك باردة.
  //: Star: Sixty-one. You tied one of them again.
  Star: إحدى وستون. واحدة منها عقدتِها من جديد. #hidden_name
  //: Player: It was loose.
  Player: كانت رخوة. #fe_shy
-
//: Narrator: By now the tide should be out. It’s waiting at your bottom stair.
Narrator: كان على البحر أن ينحسر الآن. لكنه ينتظر عند أسفل درجك.
//: Star: How many stairs do you have?
Star: كم درجة عندك؟ #hidden_name
//: Player: Forty to the kitchen, ninety-seven to the lamp. Why?
Player: أربعون إلى المطبخ، وسبع وتسعون إلى المصباح. لماذا؟
//: Star: That’s good. That’s a lot of stairs.
Star: هذا جيد. هذه درجات كثيرة. #hidden_name

CMD FadeToBG kitchen
CMD Breadcrumb 2
//: Narrator: You’re wet to the hips, so you change. It has nothing to do with the visitor.
Narrator: أنتِ مبللة حتى الخصر، فتبدّلين ثيابك. لا علاقة لهذا بالضيف.
CMD OpenCloset tea sl1_jersey
CMD UnlockCloset
{isPremiumOutfitOn:
  //: Star: Is that what one wears for tea?
  Star: أهذا ما يُلبس مع الشاي؟ #hidden_name #show_closet_tip
  //: Player: It was on top.
  Player: كان أول ما وجدتُه. #fe_shy
- else:
  //: Star: Is that what keepers wear?
  Star: أهذا ما يلبسه حرّاس المنارات؟ #hidden_name #show_closet_tip
  //: Player: The dry ones.
  Player: الجافّون منهم.
}
//: Narrator: You give him tea. He drinks, looks into the cup, and then under it.
Narrator: تقدّمين له الشاي. يشرب، وينظر في الفنجان، ثم تحته.
//: Star: Thank you. It’s terrible.
Star: شكرًا. إنه فظيع. #hidden_name
//: Player: There’s some sea in the well. People get used to it.
Player: في البئر شيء من البحر. الناس يعتادون.
//: Star: What people?
Star: أي ناس؟ #hidden_name
//: Narrator: You wipe the table. It’s clean.
Narrator: تمسحين الطاولة. الطاولة نظيفة.
//: Player: Last night I said something to the sky. That had nothing to do with you.
Player: ليلة أمس قلتُ شيئًا للسماء. لا علاقة لك بذلك.
//: Star: A wish? We can’t hear those. Everybody mumbles.
Star: أمنية؟ لا نستطيع سماعها. الكل يتمتم. #hidden_name
//: Player: Good. I’d have ordered somebody who likes tea.
Player: أحسن. وإلا لطلبتُ شخصًا يحب الشاي.
//: Star: I can practise.
Star: أستطيع أن أتمرّن. #hidden_name
//: Player: What do I call you?
Player: بماذا أناديك؟
//: Star: People mostly point.
Star: الناس عادةً يشيرون بالإصبع. #hidden_name
//: Player: I’ve only ever named a boat. It sank.
Player: لم أسمِّ في حياتي إلا قاربًا. وغرق.
//: What do you call a star?
CMD EnterName star_name بماذا تسمّين نجمًا؟
{star_name == player_name:
  //: Star: But that’s your name.
  Star: لكن هذا اسمك.
  //: Player: I hardly use it.
  Player: قلّما أستعمله. #fe_shy
- else:
  //: Star: Is it mine to keep?
  Star: هل يبقى لي؟ #fe_shy
  //: Player: The name, yes. The spoon stays here.
  Player: الاسم، نعم. الملعقة تبقى هنا.
}
//: Star: Is it usual for hands to hurt? I’ve never had any before.
Star: هل من المعتاد أن تؤلم الأيدي؟ لم تكن عندي أيدٍ من قبل.
//: Player: They’re blue. Put something on them.
Player: إنها زرقاء. ضع عليها شيئًا.
//: Narrator: Above the stove hang your mittens, the tea cosy and one glove, a man’s.
Narrator: فوق الموقد قفازاك الصوفيان، وغطاء إبريق الشاي، وفردة قفاز رجالي.
CMD StartChooseItem hands
* [FREE sl1_glove glove]
  ~ hands = "glove"
  //: Narrator: It has hung there for eleven winters. It still has the shape of a hand.
  Narrator: إنه معلّق هنا منذ أحد عشر شتاءً. وما زال على شكل يد.
  //: Star: There’s only one.
  Star: لا يوجد إلا واحد.
  //: Player: Yes.
  Player: نعم.
  //: Narrator: He puts it on, and the other hand in his pocket. He doesn’t ask.
  Narrator: يلبسه، ويضع اليد الأخرى في جيبه. لا يسأل.
* [FREE sl1_mittens mittens]
  ~ hands = "mittens"
  //: Star: This one has no thumb.
  Star: هذا بلا إبهام.
  //: Player: I knitted it in the dark. There was nobody here to tell me.
  Player: حكتُه في الظلام. لم يكن هنا من ينبّهني.
  //: Star: Then my thumbs will take turns.
  Star: إذن يتناوب إبهاماي.
* [FREE sl1_cosy cosy]
  ~ hands = "cosy"
  //: Narrator: He puts both hands into it, like a countess at the opera.
  Narrator: يُدخل فيه يديه معًا، ككونتيسة في الأوبرا.
  //: Star: Won’t the tea get cold?
  Star: ألن يبرد الشاي؟
  //: Player: Would that hurt it?
  Player: وهل سيضرّه ذلك؟
-
//: Player: The post boat comes on Thursday. You’ll be on it.
Player: يأتي قارب البريد يوم الخميس. ستكون على متنه.
//: Star: How many tides is that?
Star: كم مدًّا بقي إذن؟
//: Player: Six. You ask strange questions.
Player: ستة. أسئلتك غريبة.
//: Star: I’m new. What do you do all day?
Star: أنا جديد. ماذا تفعلين طوال النهار؟
//: Player: I wait until it gets dark.
Player: أنتظر أن يحلّ الظلام.
//: Star: And then?
Star: وبعد ذلك؟
//: Player: I object.
Player: أعترض.
//: Narrator: At four it gets dark. You take the matches.
Narrator: في الرابعة يحلّ الظلام. تأخذين الكبريت.
//: Star: May I come? The lamp and I have looked at each other for years.
Star: هل آتي معك؟ أنا والمصباح نتبادل النظرات منذ سنين.
//: Introduce him to the lamp
* [PRICE_TIER 1 ID sl1_lamp عرّفيه إلى المصباح]
  CMD PlayMusic lamplight
  CMD FadeToBG lamp
  //: Narrator: To light the lamp you climb inside the lens. It was built for one.
  Narrator: لإشعال المصباح تدخلين في العدسة. صُنعت لشخص واحد.
  //: Star: Good evening, madam. I thought you’d be taller.
  Star: مساء الخير يا سيدي. ظننتُك أطول.
  //: Player: Hold the matches. And don’t breathe on her.
  Player: أمسك الكبريت. ولا تتنفس عليه.
  //: Narrator: The glass shows you forty of him and forty of you, and hardly any air in between.
  Narrator: يُريك الزجاج أربعين منه وأربعين منك، ولا يكاد يبقى بينكم هواء.
  //: Player: What does she look like from up there?
  Player: كيف يبدو من هناك، من فوق؟
  //: Star: Like a window where somebody has waited up.
  Star: كنافذة سهر خلفها أحد ينتظر.
  //: Narrator: The match burns down to your fingers.
  Narrator: يحترق عود الكبريت حتى أصابعك.
  //: Star: Is that how it’s done?
  Star: أهكذا يُشعَل؟
  //: Player: I usually need only one.
  Player: عادةً يكفيني عود واحد. #fe_shy
//: Leave him the potatoes
* [FREE sl1_potatoes اتركي له البطاطا]
  //: Player: You can peel the potatoes.
  Player: يمكنك أن تقشّر البطاطا.
  //: Narrator: When you come back he has peeled eleven. Together they make one.
  Narrator: حين تعودين يكون قد قشّر إحدى عشرة حبة. مجموعها حبة واحدة.
  //: Star: There was always a smaller one inside.
  Star: كانت في داخلها دائمًا واحدة أصغر.
-
CMD PlayMusic herring
CMD FadeToBG kitchen
CMD Breadcrumb 3
//: Narrator: Soup. You have to wash the dust off the second plate.
Narrator: حساء. عليك أن تمسحي الغبار عن الصحن الثاني.
//: Star: All this time I’ve wondered what supper was. It’s potatoes.
Star: طوال هذا الوقت كنتُ أتساءل ما العشاء. إنه بطاطا.
//: Player: You’re disappointed.
Player: خاب أملك.
//: Star: I’m having more.
Star: سآخذ المزيد.
//: Narrator: Beside his plate he lays five small stones. They’re still warm.
Narrator: يضع بجانب صحنه خمسة أحجار صغيرة. ما زالت دافئة.
CMD RandomReward sl1_stones Diamonds 5
//: Player: What are those?
Player: ما هذه؟ #fe_surprised
//: Star: Crumbs. One doesn’t come with empty hands.
Star: فتات. لا يأتي المرء ويداه فارغتان.
//: Player: Why did you come at all?
Player: ولماذا أتيتَ أصلًا؟
//: Star: People look up, say something nice, and go in. You said supper.
Star: ينظر الناس إلى السماء، ويقولون شيئًا لطيفًا، ويدخلون. أنتِ قلتِ: عشاء.
//: Star: Every year, on the same night. I thought there’d be a queue.
Star: كل عام، في الليلة نفسها. ظننتُ أنني سأجد طابورًا.
CMD ChangeInnerMonologueMode 1
//: Player: Nobody can read that. That’s why I say it with the lamp.
Player: لا أحد يستطيع قراءة ذلك. لهذا أقوله بالمصباح. #fe_sad
CMD ChangeInnerMonologueMode 0

// Eleven years ago she didn't wear what the reader has chosen for tea.
CMD LockCloset
CMD ForceWearOutfit sl1_jersey
CMD ChangeRecallMode 1
CMD PlayMusic lamplight
CMD FadeToBG lamp
//: Narrator: Eleven winters ago. Your father takes off one glove to write in the log.
Narrator: قبل أحد عشر شتاءً. يخلع أبوك أحد قفازيه ليكتب في السجل.
//: Father: Seven o’clock. Boat on the reef, three men. Soup burning.
Father: الساعة السابعة. قارب على الشعاب، ثلاثة رجال. الحساء يحترق.
//: Player: It isn’t burning!
Player: إنه لا يحترق! #fe_angry
//: Father: I can smell it from here.
Father: أشمّه من هنا. #fe_happy
//: Player: There’s fog. How will you find the landing?
Player: هناك ضباب. كيف ستجد المرسى؟
//: Father: Tell me that supper’s ready. I’ve never missed that.
Father: قولي لي إن العشاء جاهز. لم يفُتني عشاء قط.
//: Narrator: He goes down the stairs humming. The glove stays on the log.
Narrator: ينزل الدرج وهو يدندن. ويبقى القفاز على السجل.
//: Narrator: The three men were home before midnight. They thought he was behind them.
Narrator: وصل الرجال الثلاثة إلى بيوتهم قبل منتصف الليل. ظنّوه خلفهم.
//: Narrator: You worked the shutter until it was light. One word.
Narrator: بقيتِ تحرّكين المصراع حتى طلع النهار. كلمة واحدة.
CMD ChangeRecallMode 0
CMD FadeToBG kitchen
CMD ForceWearFormerOutfit
CMD UnlockCloset

//: Narrator: He has put down his spoon.
Narrator: لقد وضع ملعقته جانبًا.
//: Star: I’m sitting in somebody’s chair.
Star: أنا جالس على كرسي أحدهم.
//: It’s my father’s
* [FREE sl1_true إنه كرسي أبي]
  ~ told_truth = true
  //: Player: My father’s. He’s late, too.
  Player: كرسي أبي. هو أيضًا تأخر.
  //: Star: Very late?
  Star: تأخر كثيرًا؟
  //: Player: Eleven years.
  Player: أحد عشر عامًا.
  //: Narrator: He takes his plate and moves to the other side of the table.
  Narrator: يأخذ صحنه وينتقل إلى الجانب الآخر من المائدة.
//: It’s yours
* [FREE sl1_kind إنه كرسيك]
  //: Player: It’s yours. Who else reads lamps?
  Player: إنه كرسيك. من غيرك يقرأ المصابيح؟
  //: Star: Good. I’d hate to eat another man’s potatoes.
  Star: جيد. أكره أن آكل بطاطا رجل آخر.
  //: Narrator: You fill his plate again, so that you needn’t look at him.
  Narrator: تملئين صحنه من جديد، كي لا تضطري إلى النظر إليه.
-
//: Narrator: Between you stands the radio. It died in spring. He lays a finger on it.
Narrator: بينكما المذياع. مات في الربيع. يضع ضيفك عليه إصبعًا.
//: Narrator: It wakes up, and the old tape with it. A man is humming, a little flat.
Narrator: يستيقظ، ويستيقظ معه الشريط القديم. رجل يدندن، بنشاز خفيف.
{told_truth:
  //: Star: Is that him?
  Star: أهذا هو؟
- else:
  //: Star: Who is that?
  Star: من هذا؟
}
//: Player: That’s the weather. He always hummed before he read it.
Player: هذه نشرة الطقس. كان دائمًا يدندن قبل أن يقرأها.
// He hums, reads the weather and hums again. Both times the last note is missing.
CMD AudioCall Bundle father_weather CharacterName Father PriceTier 0
//: Star: He leaves out the last note.
Star: إنه يترك النغمة الأخيرة.
//: Player: He never could reach it.
Player: لم يبلغها يومًا.
//: Narrator: The tape runs out and goes on turning. Neither of you eats.
Narrator: ينتهي الشريط ويواصل الدوران. لا يأكل أحد منكما.
//: Player: I burned a soup once. I kept it for nine days.
Player: أحرقتُ حساءً ذات مرة. احتفظتُ به تسعة أيام.
//: Star: And then?
Star: وبعد ذلك؟
//: Player: I gave it to the gulls.
Player: أعطيتُه للنوارس.
//: Star: That was kind.
Star: هذا لطف منك.
//: Player: They brought it back.
Player: أعادته.
CMD PlayMusic herring
//: Narrator: He laughs, and every spoon in the kitchen throws a shadow.
Narrator: يضحك، فيصير لكل ملعقة في المطبخ ظل.
//: Player: You’re shining.
Player: أنت تضيء. #fe_surprised
//: Star: I’m laughing. I’ve never done it indoors.
Star: أنا أضحك. لم أفعلها تحت سقف من قبل. #fe_happy
//: Narrator: Across the water, the roosters begin to crow.
Narrator: على الضفة الأخرى تبدأ الديوك بالصياح.
CMD ChangePhoneMode 1
//: Pim: Lighthouse? Pim here. There’s a sunrise in your kitchen. It’s nine in the evening.
Pim: المنارة؟ هنا بيم. الشمس تشرق في مطبخك. والساعة التاسعة مساءً! #fe_surprised
//: Player: That’s the stove.
Player: هذا الموقد.
//: Pim: Our hens are up! What are you burning?
Pim: دجاجنا استيقظ! ماذا تحرقين؟
CMD ChangePhoneMode 0
//: Player: Stop it. Think of something sad.
Player: توقف. فكّر في شيء حزين. #fe_angry
//: Star: Your tea.
Star: شايك. #fe_happy
//: Narrator: It gets brighter.
Narrator: يزداد الضوء.
CMD ChangePhoneMode 1
//: Pim: Stay there, I’m rowing over. There’s a lady here who says that light is hers.
Pim: ابقي مكانك، أنا قادم بالقارب. هنا سيدة تقول إن هذا الضوء لها.
CMD ChangePhoneMode 0
//: Narrator: The kitchen goes dark.
Narrator: يُظلم المطبخ.
//: Star: How many stairs did you say you had?
Star: كم درجة قلتِ إن عندك؟ #fe_sad #instant_emotion
-> END
