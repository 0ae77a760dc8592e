// Where Thursday Went, first scene

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "الراوي"
//: The Stranger
CONST Stranger = "الغريبة"

//: Rose
VAR player_name = "روز"

// The narrator is the town.
VAR stake = "sundays"   // what she plays for Thursday with: sundays, face

CMD PlayMusic lamplight
CMD FadeToBG calendar_street
//: Narrator: Our town lost its Thursday at cards. The mayor had three queens, and the stranger had four.
Narrator: خسرت بلدتنا خميسها في لعبة ورق. كان مع العمدة ثلاث ملكات، ومع الغريبة أربع.
//: Narrator: We only did the sum the next morning, and by then it was Friday.
Narrator: لم نجمعها إلا في الصباح التالي، وكان قد صار الجمعة.
//: Narrator: One gets used to six days. There is less washing, and the holidays come sooner.
Narrator: يعتاد المرء ستة أيام. الغسيل أقل، والأعياد تأتي أسرع.
//: Narrator: Only you never got used to it. You were nine, and your mother was leaning out of a train.
Narrator: أنتِ وحدك لم تعتادي. كنتِ في التاسعة، وأمك تطلّ من نافذة قطار.
//: Narrator: “I’ll be back on Thursday!” she called. That was on the Monday before the game.
Narrator: نادت: «سأعود يوم الخميس!» كان ذلك يوم الاثنين الذي سبق اللعبة.
//: Narrator: Now you print our calendars. Between Wednesday and Friday you leave a gap, as wide as a day.
Narrator: أنتِ الآن تطبعين تقاويمنا. وبين الأربعاء والجمعة تتركين فراغًا، بعرض يوم.
//: Narrator: We have never said a word about it. But we buy them all, and we would know you anywhere.
Narrator: لم نقل كلمة واحدة عنه. لكننا نشتريها كلها، ونعرفك أينما رأيناك.
CMD OpenFaceCloset
//: Narrator: We’d know the apron, too. It’s full of ink.
Narrator: ونعرف مئزرك أيضًا. كله حبر.
//: What name hangs above your shop?
CMD EnterName player_name أي اسم معلّق فوق دكانك؟
//: Narrator: This morning a lady in a very large hat unfolds a card table in front of the bakery.
Narrator: هذا الصباح تفتح سيدة بقبعة كبيرة جدًا طاولة لعب أمام المخبز.
//: Narrator: We know her at once. In nineteen years she has grown exactly one day older.
Narrator: نعرفها في الحال. في تسعة عشر عامًا كبرت يومًا واحدًا بالضبط.
//: Stranger: Good morning. I’ve come about Friday. Does your new mayor play?
Stranger: صباح الخير. جئتُ من أجل الجمعة. هل يلعب عمدتكم الجديد؟
//: Player: Only the tuba.
Player: على التوبا فقط.
//: Narrator: Behind forty windows, forty of us hold our breath. Friday is when we get paid.
Narrator: خلف أربعين نافذة يحبس أربعون منا أنفاسهم. الجمعة يوم الرواتب.
//: Player: I’ll play. For Thursday.
Player: أنا ألعب. على الخميس. #fe_angry
//: Stranger: The lady with the gap! Your calendar hangs in my kitchen.
Stranger: سيدة الفراغ! تقويمك معلّق في مطبخي. #fe_happy
//: Stranger: And what will you stake?
Stranger: وبماذا تراهنين؟
//: All your Sundays
* [FREE nv1_sundays بكل أيام الأحد]
    //: Narrator: You say it the way one orders two rolls. Above us, the church bell clears its throat.
    Narrator: تقولينها كمن يطلب رغيفين. وفوقنا يتنحنح جرس الكنيسة.
    //: Stranger: All of them? It’s the Saturday evenings that you’ll miss.
    Stranger: كلها؟ ما ستشتاقين إليه هو أمسيات السبت.
//: Your mother’s face
* [FREE nv1_face بوجه أمك]
    ~ stake = "face"
    //: Narrator: To stake it, you first have to remember it. It takes a while, and that frightens you more than she does.
    Narrator: كي تراهني به، عليك أولًا أن تتذكّريه. يطول ذلك قليلًا، وهذا يخيفك أكثر منها.
    //: Stranger: A little worn. But I’ll take it.
    Stranger: باهت قليلًا. لكنني أقبله.
-
//: Player: First show me that you still have Thursday.
Player: أريني أولًا أن الخميس ما زال معك.
//: Narrator: She draws the small suitcase across the table and opens it, just as wide as the gap in your calendars.
Narrator: تسحب الحقيبة الصغيرة على الطاولة وتفتحها، بعرض الفراغ في تقاويمك تمامًا.
CMD PlayMusic rain
CMD FadeToBG suitcase
//: Narrator: It’s raining in there. It smells of coal and wet wool, and the old lamps that we threw away are burning.
Narrator: في داخلها مطر. ورائحة فحم وصوف مبلل، ومصابيحنا القديمة التي رميناها ما زالت مضاءة.
//: Stranger: One Thursday, complete. I’ve only worn it once.
Stranger: خميس واحد، كامل. لم ألبسه إلا مرة. #fe_happy
//: Narrator: Under the clock stands a woman with a suitcase. She said Thursday, and she has kept her word.
Narrator: تحت الساعة تقف امرأة معها حقيبة. قالت الخميس، ووفت بكلمتها.
{ stake == "face":
    //: Narrator: You had remembered everything correctly, except for the gap between her teeth.
    Narrator: كنتِ تذكرين كل شيء كما هو، إلا الفراغ بين أسنانها.
- else:
    //: Narrator: She is wearing her Sunday coat. She must have put it on for you.
    Narrator: إنها تلبس معطف الأعياد. لا بد أنها لبسته من أجلك.
}
//: Narrator: She is exactly as old as you are now.
Narrator: عمرها اليوم عمرك بالضبط.
//: Stranger: Look, but don’t touch. I’m shuffling.
Stranger: انظري ولا تلمسي. أنا أخلط الورق.
//: Step into Thursday
* [PRICE_TIER 1 ID nv1_inside ادخلي في الخميس]
    CMD FadeToBG umbrella
    //: Narrator: You put one foot in, as one does with cold water. Then you are standing on the platform, next to her.
    Narrator: تضعين قدمًا واحدة، كما يُفعل بالماء البارد. فإذا أنتِ واقفة على الرصيف، بجانبها.
    //: Narrator: She holds half of her umbrella over you. “Are you waiting for somebody, too?”
    Narrator: تمدّ فوقك نصف مظلتها. «هل تنتظرين أحدًا أنتِ أيضًا؟»
    //: Player: For nineteen years.
    Player: منذ تسعة عشر عامًا. #fe_shy
    //: Narrator: “Then it must be somebody nice,” she says, and shares a hot chestnut with you.
    Narrator: تقول: «لا بد أنه شخص عزيز»، وتقاسمك كستناءة ساخنة.
    CMD FadeToBG suitcase
    //: Stranger: I said don’t touch.
    Stranger: قلتُ: لا تلمسي. #fe_angry
    //: Narrator: A hand pulls you out by the collar. You have wet hair and half a chestnut.
    Narrator: تسحبك يد من ياقتك. شعرك مبلل، وفي يدك نصف كستناءة.
//: Hold out your hand to her
* [FREE nv1_hand مدّي إليها يدك]
    //: Narrator: She isn’t surprised by a hand out of the clouds. She thinks it looks cold, and lends it her glove.
    Narrator: لا تدهشها يد تخرج من الغيوم. تظنّها بردانة، فتعيرها قفازها.
//: Call out to her
* [FREE nv1_call نادي عليها]
    //: Narrator: Down there, your voice is thunder. She looks up at you, and opens her umbrella.
    Narrator: صوتك هناك في الأسفل رعد. ترفع عينيها إليك، وتفتح مظلتها.
-
CMD FadeToBG calendar_street
//: Narrator: Then, out of the suitcase, we hear her ask the porter: “Has nobody come to fetch me?”
Narrator: ثم نسمعها من داخل الحقيبة تسأل الحمّال: «ألم يأتِ أحد ليأخذني؟»
//: Stranger: Well, {player_name}? Shall I deal?
Stranger: والآن يا {player_name}؟ هل أوزّع الورق؟
-> END
