// Salt & Starlight, chapter 4: Late for Supper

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

// From the chapters before
VAR net_cut = false
VAR hands = "mittens"
VAR told_truth = false
VAR is_switch = false
VAR scolded_sea = false
VAR words_back = false
VAR button = false
VAR gave = "tea"
VAR wanted = "nobody"
VAR counted = false

// The second book remembers this.
VAR knot_opens = false  // tied him up with a knot that he can open

VAR evening = ""        // what she wore when the sea came to supper

CMD PlayMusic lamplight
// Whoever reads this again may still wear the clothes of later chapters.
{outfit == "wz2_nineteen" or outfit == "wz1_countess":
  CMD ForceWearOutfit sl1_jersey
}
CMD FadeToBG kitchen
//: Narrator: Your father has been at the bottom of the sea for eleven winters. Now he’s in the doorway, dripping.
Narrator: قضى أبوك أحد عشر شتاءً في قاع البحر. وها هو عند الباب، يقطر ماءً.
//: Player: Wipe your feet.
Player: امسح قدميك. #fe_sad
//: Narrator: He wipes his feet.
Narrator: يمسح قدميه.
//: Father: I’m sorry I’m late for supper.
Father: آسف، تأخرتُ عن العشاء.
//: Player: A little.
Player: قليلًا.
//: Father: You look tired.
Father: تبدين متعبة.
//: Player: I waited up.
Player: سهرتُ أنتظرك.
//: Father: For ten minutes?
Father: عشر دقائق؟ #fe_happy
//: Player: They were long ones.
Player: كانت طويلة.
{told_truth:
  //: Narrator: He sits down on his chair. Your guest always left it free.
  Narrator: يجلس على كرسيه. ضيفك تركه خاليًا دائمًا.
- else:
  //: Father: Somebody’s kept my chair warm.
  Father: هناك من أبقى كرسيّ دافئًا. #fe_surprised
}
//: Narrator: You’d like to touch his sleeve. You pass him the salt.
Narrator: تودّين أن تلمسي كمّه. تناولينه الملح.
//: Father: It’s burned.
Father: لقد احترق.
//: Player: It isn’t!
Player: لم يحترق! #fe_sad
//: Father: Exactly as I left it.
Father: تمامًا كما تركتُه. #fe_happy
//: Father: Did anything happen while I was out?
Father: هل حدث شيء في غيابي؟
//: Player: Coal’s gone up.
Player: ارتفع سعر الفحم.
//: Father: In ten minutes?
Father: في عشر دقائق؟
//: Narrator: He eats three plates. Then he gets up and reaches for the card on the door.
Narrator: يأكل ثلاثة صحون. ثم يقوم ويمدّ يده إلى اللافتة على الباب.
//: Father: I’m back. This can come down.
Father: ها قد عدتُ. لم يعد لها داعٍ.
//: Player: Leave it up.
Player: اتركها.
//: Father: What for? Who else is out?
Father: لماذا؟ من بقي في الخارج؟
//: Narrator: Beside his plate lies another spoon. It’s still warm.
Narrator: بجانب صحنه ملعقة أخرى. ما زالت دافئة.
//: “Nobody.”
* [FREE sl4_nobody «لا أحد.»]
  //: Player: Nobody.
  Player: لا أحد.
  //: Father: Nobody’s spoon is still warm.
  Father: ملعقة لا أحد ما زالت دافئة.
  //: Player: He’s only just put it down.
  Player: وضعها قبل لحظة. #fe_sad
//: “A guest.”
* [FREE sl4_guest «ضيف.»]
  //: Player: A guest. He lit somebody down the stairs.
  Player: ضيف. نزل ينير الدرج لأحدهم.
  //: Father: Then he’ll be up again in a minute.
  Father: إذن سيصعد بعد قليل.
  //: Player: It’s a lot of stairs.
  Player: إنها درجات كثيرة. #fe_sad
-
//: Narrator: Your father lets go of the card. Then he straightens it.
Narrator: يترك أبوك اللافتة. ثم يعدّلها.

CMD PlayMusic herring
//: Pim: There’s a light under the water! It went right under my boat! I think it waved!
Pim: هناك ضوء تحت الماء! مرّ تحت قاربي تمامًا! أظن أنه لوّح لي! #fe_surprised
//: Narrator: Then he sees who’s at the table. He holds on to his cap, though there’s no wind.
Narrator: ثم يرى من يجلس إلى المائدة. يمسك بقبعته، مع أنه لا ريح هنا.
//: Father: That’s my cap.
Father: هذه قبعتي.
//: Narrator: Pim usually asks three things at once. Now he asks nothing.
Narrator: عادةً يسأل بيم ثلاثة أسئلة دفعة واحدة. الآن لا يسأل شيئًا.
//: Father: I lent it to a boy, an hour ago. He came up to here.
Father: أعرتُها لصبي، قبل ساعة. كان يصل إلى هنا.
//: Narrator: He holds his hand beside his belt. He looks at the hand, and then at Pim.
Narrator: يضع يده عند حزامه. ينظر إلى يده، ثم إلى بيم.
//: Father: How late am I?
Father: كم تأخرتُ؟
//: Player: Eat your soup.
Player: كُل حساءك. #fe_sad
//: Father: {player_name}.
Father: {player_name}.
//: Player: Eleven winters.
Player: أحد عشر شتاءً.
//: Narrator: He puts down his spoon. After a while he picks it up again.
Narrator: يضع ملعقته. بعد مدة يرفعها من جديد.
//: Father: No wonder it’s burned.
Father: لا عجب أنه احترق.
//: Pim: I thought you were behind me! I looked round on the quay, and there was only fog.
Pim: ظننتُك خلفي! التفتُّ عند الرصيف، فلم أجد إلا الضباب. #fe_sad
//: Pim: You wrote “three men” in the log. I was twelve.
Pim: كتبتَ في السجل «ثلاثة رجال». كنتُ في الثانية عشرة.
//: Father: You were rowing.
Father: كنتَ تجدّف.
//: Pim: I go out there every night. In case. And I’ve never told anybody! I tell everybody everything!
Pim: أخرج إلى هناك كل ليلة. لعلّ وعسى. ولم أخبر أحدًا! أنا الذي يخبر الجميع بكل شيء! #fe_sad
//: “I know.”
* [FREE sl4_knew «أعرف.»]
  //: Player: I know.
  Player: أعرف.
  //: Pim: How?
  Pim: كيف؟ #fe_surprised
  //: Player: I knitted that cap. You’ve worn it every Thursday for eleven years.
  Player: أنا حكتُ هذه القبعة. تلبسها كل خميس منذ أحد عشر عامًا.
  //: Pim: But you’ve never said a word! You only ever ordered onions!
  Pim: لكنك لم تقولي كلمة! لم تطلبي مني يومًا إلا البصل!
//: “Did you have enough light?”
* [FREE sl4_light «هل كان الضوء يكفيك؟»]
  //: Player: Did you have enough light, out there?
  Player: هل كان الضوء يكفيك هناك، في الليل؟
  //: Pim: Always! It’s funny. The lamp used to stay with me a little longer than...
  Pim: دائمًا! شيء غريب. كان المصباح يبقى معي أطول قليلًا من... #fe_surprised
  //: Narrator: He takes a long look at the cap. There’s a ball on top, to cover a hole. You’re bad at endings.
  Narrator: يخلع القبعة وينظر إليها طويلًا. فوقها كرة صوف تغطي ثقبًا. أنتِ لا تجيدين النهايات.
  //: Pim: You’ve always known! But you only ever ordered onions!
  Pim: كنتِ تعرفين دائمًا! لكنك لم تطلبي مني يومًا إلا البصل!
-
//: Player: I don’t like onions.
Player: أنا لا أحب البصل. #fe_shy
//: Narrator: Pim holds out the cap. Your father puts it back on him, and pulls it down over his ears.
Narrator: يمدّ بيم القبعة. يُلبسه أبوك إياها من جديد، ويشدّها على أذنيه.

CMD PlayMusic lamplight
//: Father: She doesn’t give people back. She exchanges them. Who went down for me?
Father: إنها لا تعيد أحدًا. إنها تقايض. من نزل مكاني؟
//: Narrator: You wash the other spoon. Then you wash it again.
Narrator: تغسلين الملعقة الأخرى. ثم تغسلينها مرة ثانية.
//: Player: Somebody who’d come for supper.
Player: شخص جاء للعشاء. #fe_sad
//: Father: And you let him go without a coat?
Father: وتركتِه يخرج بلا معطف؟ #fe_angry
{words_back:
  //: Narrator: You empty your pocket beside his plate. Eleven small lights go on and off.
  Narrator: تفرغين جيبك بجانب صحنه. أحد عشر ضوءًا صغيرًا تشتعل وتنطفئ.
  //: Father: This one says “super”.
  Father: هذا يقول «غداء».
  //: Player: I had a fever.
  Player: كنتُ محمومة.
  //: Narrator: He reads all eleven. It takes him a long time, for such a short word.
  Narrator: يقرؤها كلها. يحتاج إلى وقت طويل، لكلمة بهذا القصر.
- else:
  //: Father: She had candles down there. They kept going on and off. I thought it was the draught.
  Father: كانت عندها شموع هناك. تشتعل وتنطفئ طوال الوقت. ظننتُه تيار هواء.
  //: Player: That was me.
  Player: كنتُ أنا. #fe_sad
  //: Narrator: He gets up and looks into the pot. He looks into it for a long time.
  Narrator: يقوم وينظر في القدر. ينظر فيها طويلًا.
}

CMD FadeToBG lamp
CMD Breadcrumb 1
//: Narrator: At four it gets dark. You take the matches. He takes the coal.
Narrator: في الرابعة يحلّ الظلام. تأخذين الكبريت. ويأخذ أبوك الفحم.
//: Narrator: Far out, under the water, something goes on and off. Short, short, short. Short, short, long.
Narrator: بعيدًا، تحت الماء، ومضات. قصيرة، طويلة، قصيرة، طويلة. ثم أربع طويلات.
//: Father: Somebody’s hungry.
Father: أحدهم جائع.
//: Player: That’s my word.
Player: هذه كلمتي. #fe_surprised
//: Narrator: For eleven winters you’ve sent it down. Now it’s coming up.
Narrator: أحد عشر شتاءً وأنتِ ترسلينها إلى الأسفل. والآن تصعد.
//: Father: Then answer him!
Father: أجيبيه إذن!
//: Player: What for? Whatever I say falls into her lap.
Player: وما الفائدة؟ كل ما أقوله يسقط في حجرها. #fe_angry
CMD ChangeInnerMonologueMode 1
//: Player: “There was no name on them.”
Player: «لم يكن عليها اسم.»
//: Player: “I’m not often asked out.”
Player: «قلّما يدعوني أحد.» #fe_surprised
CMD ChangeInnerMonologueMode 0
//: Player: How do you spell Delamere?
Player: كيف تُكتب ديلامير؟
//: Father: The way it sounds. With an e at the end that drags a little.
Father: كما تُنطق. ولا تنسي المدّ.
//: Narrator: “Mrs. Delamere. Supper at seven. You may bring one guest.”
Narrator: «السيدة ديلامير. العشاء في السابعة. يمكنك أن تصحبي ضيفًا واحدًا.»
//: Narrator: Forty-three letters. Until tonight, your wrist only knew six.
Narrator: تسعة وأربعون حرفًا. حتى الليلة لم يكن معصمك يعرف إلا أربعة.
CMD ChangePhoneMode 1
//: Pim: The whole harbour’s reading it! Is she coming? What does she eat? Can I sell tickets?
Pim: الميناء كله يقرؤها! هل ستأتي؟ ماذا تأكل؟ هل أبيع تذاكر؟ #fe_surprised
//: Player: No. Bring something to sit on.
Player: لا. أحضر شيئًا تجلس عليه.
//: Pim: I’ve only got onions!
Pim: ليس عندي إلا البصل!
//: Player: Then bring onions.
Player: إذن أحضر البصل.
CMD ChangePhoneMode 0
//: Narrator: Far out, the light goes out.
Narrator: بعيدًا، ينطفئ الضوء.

CMD PlayMusic herring
CMD FadeToBG kitchen
CMD Breadcrumb 2
//: Player: What does one cook for the sea?
Player: ماذا يُطبخ للبحر؟
//: Father: Not fish. She’d know them by name.
Father: أي شيء إلا السمك. إنها تعرفهم بالاسم.
//: Narrator: So it’s potatoes. Your only tablecloth is a signal flag.
Narrator: إذن بطاطا. ومفرش مائدتك الوحيد علم من أعلام الإشارة.
//: Narrator: It means: “Keep clear of me. I’m manoeuvring with difficulty.”
Narrator: معناه: «ابتعدوا عني. أناور بصعوبة.»
//: Father: And if she doesn’t bring him?
Father: وإن لم تُحضره معها؟
//: Player: Cut the bread.
Player: قطّع الخبز. #fe_sad
//: Father: I’ve cut it. You’ve had me cut three loaves.
Father: قطّعتُه. جعلتِني أقطّع ثلاثة أرغفة.
//: Narrator: What does one wear for somebody who has everything?
Narrator: ماذا يُلبس لمن عندها كل شيء؟
CMD OpenCloset supper wz2_nineteen evening
{evening:
- "wz1_countess":
  //: Father: Where did you get that?
  Father: من أين لك هذا؟
  //: Player: Out of a trunk. It washed up in May, quite dry.
  Player: من صندوق. ألقاه الموج في مايو، جافًا تمامًا.
  //: Father: Then she’ll be pleased that it fits.
  Father: إذن سيسرّها أنه على مقاسك.
- "sl2_velvet":
  //: Father: Is somebody getting married?
  Father: هل عندنا عرس؟ #fe_surprised
  //: Player: Somebody’s getting soup.
  Player: عندنا حساء. #fe_shy
- else:
  //: Father: There’s tar on those. What did you need a boat for?
  Father: على ثيابك قطران. لماذا احتجتِ إلى قارب؟
  //: Player: I only wanted to go to the reef and back.
  Player: أردتُ فقط أن أذهب إلى الشعاب وأعود. #fe_shy
  //: Narrator: He picks a thread off your shoulder. There isn’t one.
  Narrator: ينزع خيطًا عن كتفك. لا يوجد خيط.
}
CMD PlayMusic undertow
//: Narrator: At seven, the sea knocks. She has never done that before.
Narrator: في السابعة يطرق البحر الباب. لم يفعلها من قبل.
{scolded_sea:
  //: Delamere: On the stroke, I hope? I wouldn’t have you shout again.
  Delamere: في الموعد بالدقيقة، أليس كذلك؟ لا أحب أن تضطري إلى الصراخ ثانية.
- else:
  //: Delamere: I hope I’m not too early.
  Delamere: أرجو ألا أكون قد بكّرتُ.
}
//: Delamere: Nobody has ever put my name on anything. Only on charts. There they add “shallow”.
Delamere: لم يكتب أحد اسمي على شيء قط. إلا على الخرائط. وهناك يضيفون: «ضحلة». #fe_shy
{gave:
- "gulls":
  //: Delamere: I’ve brought your gulls back. They talk.
  Delamere: أعدتُ إليك نوارسك. إنها تتكلم.
  //: Player: I know. They bring everything back.
  Player: أعرف. تعيد كل شيء.
- "job":
  //: Delamere: I called on your Harbour Office this morning. On all three floors.
  Delamere: زرتُ مكتب الميناء هذا الصباح. بطوابقه الثلاثة.
  //: Player: And the switch?
  Player: والزر؟ #fe_surprised
  //: Delamere: Rust. It came on very suddenly.
  Delamere: صدأ مفاجئ. لم يتعذّب. #fe_happy
- else:
  //: Delamere: And I’ve moved out of your well. One shouldn’t listen through somebody’s tea.
  Delamere: وقد انتقلتُ من بئرك. لا يليق بالمرء أن يتنصّت من شاي غيره.
}
//: Delamere: You said that I might bring somebody. He’s the only one who’s dry.
Delamere: قلتِ إن لي أن أصحب أحدًا. هو الجاف الوحيد عندي.
//: Narrator: Behind her the stairs grow light, from below.
Narrator: خلفها يضيء الدرج، من الأسفل.
//: Star: Thirty-nine. Forty.
Star: تسع وثلاثون. أربعون.
//: Star: Good evening. I’m sorry I’m late for supper.
Star: مساء الخير. آسف، تأخرتُ عن العشاء.
//: Narrator: There are things that one says at such a moment. You’ve had all day to think of them.
Narrator: هناك كلام يُقال في لحظة كهذه. كان أمامك النهار كله لتجديه.
//: Player: There’s potatoes.
Player: عندنا بطاطا. #fe_shy
//: Star: Good.
Star: جيد. #fe_happy
//: Narrator: Every spoon in the kitchen throws a shadow. In the harbour, the roosters begin to crow.
Narrator: يصير لكل ملعقة في المطبخ ظل. وفي الميناء تبدأ الديوك بالصياح.
{wanted:
- "father":
  //: Star: You asked for your father. I’d have been worried otherwise.
  Star: طلبتِ أباك. لو لم تفعلي لقلقتُ عليك.
- "star":
  //: Star: You said “him”. I’ve been shining ever since. The fish can’t sleep.
  Star: قلتِ: «هو». وأنا أضيء منذ ذلك الحين. السمك لا يستطيع النوم. #fe_happy
- else:
  //: Star: You didn’t say anything. I’ve thought about it all day. It was very kind.
  Star: لم تقولي شيئًا. فكّرتُ في ذلك طوال النهار. كان لطفًا كبيرًا منك.
}
{hands == "mittens":
  //: Star: And look. She has knitted me the other thumb.
  Star: وانظري. لقد حاكت لي الإبهام الآخر.
}
{button:
  //: Delamere: There’s a button on him that isn’t mine. It pulled upwards all day.
  Delamere: عليه زر ليس لي. ظل يشدّ إلى الأعلى طوال النهار.
  //: Player: It’s only lent.
  Player: إنه إعارة فقط. #fe_shy
}

CMD PlayMusic herring
CMD Breadcrumb 3
//: Narrator: You own three chairs. Pim sits on the onions, your father on the coal.
Narrator: عندك ثلاثة كراسي. يجلس بيم على البصل، وأبوك على الفحم.
//: Delamere: I’ve been reading your tablecloth. I know the feeling.
Delamere: كنتُ أقرأ مفرشك. أعرف هذا الشعور.
//: Delamere: And you’re the young man with the lantern. You row over me every night, with a bun.
Delamere: وأنت الشاب صاحب الفانوس. تجدّف فوقي كل ليلة، ومعك فطيرة.
//: Pim: That’s me, madam.
Pim: أنا هو يا سيدتي. #fe_shy
//: Delamere: I always hoped that it was for me.
Delamere: كنتُ أرجو دائمًا أن تكون الفطيرة لي.
//: Narrator: Pim has sold buns to the whole coast. This one he takes out of his pocket and gives away.
Narrator: باع بيم الفطائر للساحل كله. هذه يخرجها من جيبه ويهديها.
//: Father: And you, young man? What do you do?
Father: وأنت أيها الشاب؟ ما عملك؟
//: Star: I hang over the harbour mouth, sir. People go home by me.
Star: أنا معلّق فوق مدخل الميناء يا سيدي. الناس يهتدون بي إلى بيوتهم.
//: Father: Is that regular work?
Father: وهل هو عمل ثابت؟
//: Star: Only nights. I was on duty when you... There was fog.
Star: في الليل فقط. كانت نوبتي حين كنتَ... كان هناك ضباب. #fe_sad
//: Narrator: Your father looks at him for a while.
Narrator: ينظر إليه أبوك طويلًا.
//: Father: Did you order it?
Father: هل أنت من طلبه؟
//: Star: No.
Star: لا.
//: Father: Then pass me the bread.
Father: إذن ناولني الخبز.
//: Open the plum brandy
* [PRICE_TIER 1 ID sl4_plum افتحي شراب البرقوق المعتّق]
  //: Delamere: What’s this?
  Delamere: ما هذا؟ #fe_surprised
  //: Player: Plum. You must know it, from the ships.
  Player: برقوق. لا بد أنك تعرفينه من السفن.
  //: Delamere: By the time it gets to me, it’s always so diluted.
  Delamere: حين يصل إليّ يكون دائمًا مخففًا جدًا.
  //: Narrator: She has a second glass. Out in the bay, the waves begin to lean on each other.
  Narrator: تشرب كأسًا ثانية. وفي الخليج صارت الأمواج يتكئ بعضها على بعض.
  //: Pim: The Marigold’s turning in circles! She’s tied up!
  Pim: «الأقحوانة» تدور حول نفسها! وهي مربوطة! #fe_surprised
  //: Delamere: Shall I tell you why I keep everything? Nobody ever comes to fetch it.
  Delamere: هل أقول لكم لماذا أحتفظ بكل شيء؟ لا أحد يأتي ليسأل عنه. #fe_sad
  //: Narrator: Your father puts down his glass.
  Narrator: يضع أبوك كأسه.
  //: Father: I’ve come about my scarf.
  Father: جئتُ أسأل عن وشاحي.
  //: Narrator: She’s wearing it, under the shawl. She takes it off. It seems to be harder than a ship.
  Narrator: إنه على عنقها، تحت الشال. تخلعه. يبدو ذلك أصعب عليها من سفينة.
  //: Father: It suits you. Keep it.
  Father: إنه يليق بك. احتفظي به. #fe_happy
  //: Delamere: Oh. So that’s how one does it.
  Delamere: آه. هكذا يفعلونها إذن. #fe_shy
//: Pass her the salt
* [FREE sl4_salt ناوليها الملح]
  //: Player: Salt?
  Player: ملح؟
  //: Delamere: Do I look as if I needed any?
  Delamere: وهل يبدو أن الملح ينقصني؟
  //: Narrator: Nobody dares to breathe. She looks from one to the other.
  Narrator: لا أحد يجرؤ على التنفس. تنظر إليكم واحدًا واحدًا.
  //: Delamere: That was a joke. I’ve had it for some time.
  Delamere: كانت هذه نكتة. أحتفظ بها منذ زمن. #fe_shy
  //: Star: It’s very good.
  Star: إنها جيدة جدًا. #fe_happy
-
CMD PlayMusic undertow
//: Delamere: That was charming. But I should have turned an hour ago. Come, my dear.
Delamere: كانت أمسية ساحرة. لكن كان عليّ أن أنقلب راجعة قبل ساعة. هيا يا عزيزي.
//: Narrator: He gets up. He’s very polite. On the stairs, the sea is holding the door for him.
Narrator: يقوم. إنه مهذب جدًا. وعلى الدرج يمسك له البحر الباب.
//: Star: Is there any more soup?
Star: هل بقي حساء؟ #fe_shy
//: Player: Yes.
Player: بقي.
//: Narrator: You fill his plate to the brim. Your father holds out his, too.
Narrator: تملئين صحنه حتى الحافة. ويمدّ أبوك صحنه أيضًا.
//: Delamere: I think they’ve had enough.
Delamere: أظن أنهما شبعا.
//: Player: A guest goes when he’s had enough. Not when the one who brought him has.
Player: الضيف يقوم حين يشبع هو. لا حين يشبع من جاء به. #fe_angry
//: Delamere: I see. You asked me to supper in order to rob me?
Delamere: فهمتُ. دعوتِني إلى العشاء لتسرقيني؟
//: Narrator: It grows very quiet. Under the table, the water is up to your knees, and it’s holding its breath.
Narrator: يسود الصمت. تحت المائدة وصل الماء إلى ركبتيك، وهو يحبس أنفاسه.
//: Narrator: Your father hums, as he always does before the weather.
Narrator: يدندن أبوك، كما يفعل دائمًا قبل نشرة الطقس.
//: Father: Guests moderate, later rough. Soup good.
Father: الضيوف معتدلون، ثم هائجون. الحساء جيد.
//: “Yes.”
* [FREE sl4_yes «نعم.»]
  //: Player: Yes. That was at four o’clock.
  Player: نعم. كان ذلك في الرابعة. #fe_sad
  //: Delamere: And now?
  Delamere: والآن؟
  //: Player: Now your plate’s empty.
  Player: الآن صحنك فارغ.
//: “Some more soup?”
* [FREE sl4_more «مزيد من الحساء؟»]
  //: Player: Some more soup?
  Player: مزيد من الحساء؟
  //: Delamere: I asked you something.
  Delamere: كان ذلك سؤالًا. #fe_angry
  //: Player: So did I.
  Player: وهذا أيضًا.
-
//: Narrator: You fill it. Nobody has ever filled her plate twice. She looks at it for as long as a wave takes.
Narrator: تملئين صحنها. لم يملأه لها أحد مرتين من قبل. تنظر إليه بقدر ما تستغرقه موجة.
//: Delamere: Well. One can’t get up in the middle of one’s soup.
Delamere: حسنًا. لا يقوم المرء في منتصف حسائه. #fe_shy
//: Narrator: She sits down. The water lies down under the table, like a dog.
Narrator: تجلس. ويستلقي الماء تحت المائدة، ككلب.
//: Narrator: Then she laughs. You’ve heard it every night for eleven years.
Narrator: ثم تضحك. سمعتِ هذه الضحكة كل ليلة، أحد عشر عامًا.

CMD PlayMusic lamplight
//: Narrator: She leaves at ten, alone. At the door she turns round once more.
Narrator: تنصرف في العاشرة، وحدها. عند الباب تلتفت مرة أخرى.
//: Delamere: What you said about the guest, and the one who brought him. Is that so at every table?
Delamere: ما قلتِه عن الضيف، وعمّن جاء به. أهو كذلك على كل مائدة؟
//: Player: At every table.
Player: على كل مائدة.
//: Delamere: How interesting.
Delamere: كم هذا مفيد. #fe_happy
{words_back:
  //: Narrator: You put the eleven lights into her bag. It’s dark at her table.
  Narrator: تضعين الأضواء الأحد عشر في حقيبتها. فمائدتها مظلمة.
  //: Delamere: But there’s no name on them.
  Delamere: لكن ليس عليها اسم.
  //: Player: There is now.
  Player: صار عليها.
}
//: Narrator: This time, the wet footprints lead down. Under her cup lie five pearls.
Narrator: هذه المرة تنزل آثار الأقدام المبللة. وتحت فنجانها خمس لآلئ.
CMD RandomReward sl4_pearls Diamonds 5
//: Star: Excuse me. Is it usual to leave one’s chair?
Star: المعذرة. هل من المعتاد أن يفارق المرء كرسيه؟
//: Narrator: There’s a hand’s breadth of air between him and it. Then there are two.
Narrator: بينه وبين الكرسي شبر من الهواء. ثم شبران.
//: Father: The sky has let go of him, and so has she. Nobody’s holding him.
Father: السماء تركته، وهي تركته. لا أحد يمسك به.
//: Player: I am.
Player: أنا أمسك به. #fe_surprised
//: Narrator: It’s only his foot. But it’s a beginning.
Narrator: إنها قدمه فقط. لكنها بداية.
{is_switch:
  //: Pim: Is that normal, for a switch?
  Pim: أهذا طبيعي، بالنسبة إلى زر؟ #fe_surprised
  //: Player: It’s the new model.
  Player: إنه الطراز الجديد.
}
//: Pim: And why don’t you float, sir?
Pim: وأنت يا سيدي، لماذا لا تطفو؟
//: Father: Five plates.
Father: خمسة صحون.
//: Pim: There are nine boats out tonight! And there’s still a hole where the Nail was!
Pim: تسعة قوارب في البحر الليلة! وما زال في مكان الوتد ثقب! #fe_surprised
//: Narrator: You look at your net. You look at your guest, whose hair is touching the ceiling.
Narrator: تنظرين إلى شبكتك. تنظرين إلى ضيفك، وشعره يلامس السقف.
//: Player: Are you afraid of heights?
Player: هل تخاف المرتفعات؟
//: Star: Only of depths.
Star: الأعماق فقط.

CMD FadeToBG lamp
CMD Breadcrumb 4
{net_cut:
  //: Narrator: The net that you cut hangs over the railing. She has mended it, with smaller knots than yours.
  Narrator: الشبكة التي قطعتِها معلّقة على الدرابزين. رتقتها السيدة، بعُقد أصغر من عُقدك.
- else:
  //: Narrator: The net has sixty-one knots. You both know them by name.
  Narrator: في الشبكة إحدى وستون عقدة. تعرفانها كلها بالاسم.
}
//: Narrator: After the net comes the anchor rope, then the washing line, then eleven winters of wool.
Narrator: بعد الشبكة يأتي حبل المرساة، ثم حبل الغسيل، ثم صوف أحد عشر شتاءً.
{counted:
  //: Star: You counted with me. So it was only half as deep.
  Star: عددتِ معي. فنقص العمق إلى النصف.
- else:
  //: Star: You knocked. I knocked back. Did you hear it?
  Star: أنتِ طرقتِ. وأنا طرقتُ. هل سمعتِني؟
}
//: Player: Hold still. I’m tying you up.
Player: لا تتحرك. أنا أربطك. #fe_shy
//: With a knot that holds
* [FREE sl4_tight بعقدة لا تنحلّ]
  //: Star: I’ll never get that open.
  Star: لن أستطيع فكّها أبدًا.
  //: Player: No.
  Player: لا.
  //: Star: Whole fleets have held on to me. It was never mutual.
  Star: أساطيل كاملة تعلّقت بي. لم يكن ذلك متبادلًا قط. #fe_happy
//: With a knot that he can open
* [FREE sl4_loose بعقدة يستطيع فكّها]
  ~ knot_opens = true
  //: Star: I could open that with one finger.
  Star: أستطيع فكّها بإصبع واحد.
  //: Player: I know.
  Player: أعرف.
  //: Star: Then what is it for?
  Star: فما نفعها إذن؟
  //: Player: The wind.
  Player: للريح. #fe_shy
-
//: Go up with him
* [PRICE_TIER 3 ID sl4_up اصعدي معه]
  //: Father: Off with you. I’ve got the line.
  Father: هيا، اصعدا. الحبل معي. #fe_happy
  //: Narrator: You put your arms round his neck, for safety. At ninety-seven the stairs stop. You don’t.
  Narrator: تطوّقين عنقه بذراعيك، من أجل السلامة. عند السابعة والتسعين ينتهي الدرج. أما أنتما فلا.
  CMD FadeToBG terrace
  //: Narrator: The wind takes you across the bay and puts you down at the observatory. Nobody’s there.
  Narrator: تحملكما الريح فوق الخليج وتضعكما عند المرصد. لا أحد هناك.
  //: Narrator: The telescope is still looking at your kitchen.
  Narrator: ما زال التلسكوب ينظر إلى مطبخك.
  //: Star: What do you see?
  Star: ماذا ترين؟
  //: Player: Somebody’s waiting up.
  Player: هناك من سهر ينتظر. #fe_shy
  //: Star: I’ve looked into windows for nine thousand years. I never heard what people say then.
  Star: نظرتُ في النوافذ تسعة آلاف سنة. ولم أسمع قط ماذا يقول الناس عندها.
  //: Player: They don’t say anything.
  Player: لا يقولون شيئًا.
  //: Narrator: It’s a very quiet kiss. All along the coast, the roosters disagree.
  Narrator: إنها قبلة هادئة جدًا. على طول الساحل، للديوك رأي آخر.
  //: Star: But you weren’t funny.
  Star: لكنك لم تكوني مضحكة. #fe_happy
  //: Player: I can stop whenever I like.
  Player: أستطيع أن أتوقف متى شئتُ.
  CMD ChangePhoneMode 1
  //: Father: I don’t know what you’re doing up there. But the cod can read by it!
  Father: لا أدري ماذا تفعلان فوق. لكن السمك صار يقرأ على هذا الضوء!
  CMD ChangePhoneMode 0
  CMD FadeToBG lamp
//: Hold the line
* [FREE sl4_hold أمسكي الحبل]
  //: Narrator: You let him up, an arm’s length at a time. The line runs warm through your hands.
  Narrator: ترخين له الحبل، ذراعًا ذراعًا. يمرّ دافئًا بين يديك.
  //: Narrator: High above you, he pulls once. You pull once.
  Narrator: عاليًا فوقك، يشدّ مرة. تشدّين مرة.
  //: Pim: What does that mean?
  Pim: ماذا يعني هذا؟
  //: Player: That it holds.
  Player: أن الحبل متين.
  //: Narrator: He pulls twice.
  Narrator: يشدّ مرتين.
  //: Pim: And that?
  Pim: وهذا؟
  //: Player: That he’s hungry.
  Player: أنه جائع. #fe_shy
-
//: Narrator: The Nail is back over the harbour mouth, a little lower than before. Nine boats come home by it.
Narrator: عاد الوتد فوق مدخل الميناء، أخفض قليلًا مما كان. تسعة قوارب تهتدي به إلى بيوتها.
//: Narrator: Your father is humming. He stops where he always stops.
Narrator: أبوك يدندن. يتوقف حيث يتوقف دائمًا.
//: Narrator: In the wind, the line hums on. One note. It’s quite clear.
Narrator: وفي الريح يكمل الحبل الدندنة. نغمة واحدة. واضحة تمامًا.
//: Father: So that’s how it ends.
Father: هكذا ينتهي إذن. #fe_sad

CMD PlayMusic herring
CMD FadeToBG kitchen
//: Narrator: At dawn you haul him in. He smells of frost, and he’s hungry.
Narrator: عند الفجر تسحبينه إلى الداخل. تفوح منه رائحة الصقيع، وهو جائع.
//: Star: What comes after breakfast?
Star: ماذا يأتي بعد الفطور؟
//: Player: The washing-up.
Player: غسل الصحون.
//: Star: Good.
Star: جيد. #fe_happy
//: Narrator: In the bread tin there’s a letter. It isn’t Thursday, and Pim’s asleep on the onions.
Narrator: في علبة الخبز رسالة. اليوم ليس الخميس، وبيم نائم على البصل.
//: Narrator: It’s dry. And your name is spelled right.
Narrator: إنها جافة. واسمك مكتوب كما يجب.
//: Narrator: “Supper on Thursday, forty fathoms down. One dresses. You may bring one guest.”
Narrator: «العشاء يوم الخميس، على عمق أربعين قامة. اللباس رسمي. يمكنك أن تصحبي ضيفًا واحدًا.»
//: Pim: But that’s your own invitation! Nearly word for word!
Pim: لكن هذه دعوتك أنتِ! كلمة بكلمة تقريبًا! #fe_happy
//: Father: I’ve eaten there. The fish looks at you.
Father: أكلتُ هناك. السمك ينظر إليك.
//: Star: One doesn’t come with empty hands. What shall we bring her?
Star: لا يأتي المرء ويداه فارغتان. ماذا نحضر لها؟
CMD PlayMusic undertow
//: Narrator: Nobody looks at him.
Narrator: لا أحد ينظر إليه.
//: Star: Forty fathoms. How many stairs is that?
Star: أربعون قامة. كم درجة هذه؟
//: Player: None.
Player: ولا درجة. #fe_sad
CMD FadeToBG shore
//: Narrator: Something knocks against the bottom stair. She has sent a boat.
Narrator: شيء يطرق الدرجة السفلى. لقد أرسلت السيدة قاربًا.
//: Narrator: You know it. You once stood in it and took questions at the end.
Narrator: تعرفينه. وقفتِ فيه ذات يوم، وتركتِ الأسئلة إلى النهاية.
//: Narrator: The sea has polished the name. You can read it from here.
Narrator: لمّع البحر اسم القارب. يمكنك أن تقرئيه من هنا.
//: Narrator: “Back Soon.”
Narrator: «أعود بعد قليل.»
-> END
