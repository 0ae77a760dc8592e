// Tell My Sister, first scene

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "الراوي"
//: Cornelia
CONST Cornelia = "كورنيليا"
//: Beatrix
CONST Beatrix = "بياتريكس"

//: Dorothy
VAR player_name = "دوروثي"

// The twins share one picture. Beatrix always stands on the player's side: the chalk line runs down the screen.
VAR poker = false   // passed on the kind half of the message; now Beatrix has the poker

CMD PlayMusic herring
CMD FadeToBG dancing_school
CMD ForceWearPhenotype rose
//: Narrator: A chalk line divides the dancing school in two. This morning a dead man is lying across it.
Narrator: خط طباشير يقسم مدرسة الرقص نصفين. هذا الصباح يتمدّد فوقه رجل ميت.
//: Cornelia: Tell my sister that she has left a pupil lying about.
Cornelia: قولي لأختي إنها تركت أحد تلاميذها ملقى هنا.
//: Beatrix: Tell my sister that only the feet are mine.
Beatrix: قولي لأختي إن ما يخصّني منه قدماه فقط. #show_as_player
//: Cornelia: Tell my sister that he died of her tango. Nobody dies of a waltz.
Cornelia: قولي لأختي إن تانغوها هو ما قتله. لا أحد يموت من الفالس.
//: Player: Miss Beatrix, your sister says...
Player: آنسة بياتريكس، أختك تقول…
//: Beatrix: I’m sixty-six, not deaf. Tell her that.
Beatrix: أنا في السادسة والستين، ولستُ صمّاء. قولي لها ذلك. #show_as_player #fe_angry
//: Narrator: The twins haven’t spoken to each other since 1921. You are paid by the sentence.
Narrator: التوأمتان لم تتبادلا كلمة منذ عام 1921. وأنتِ تتقاضين أجرك بالجملة.
//: Player: Shouldn’t we send the ten o’clock class home?
Player: ألا يجدر بنا أن نصرف صف العاشرة؟
//: Cornelia: Why? They’ve paid until eleven.
Cornelia: ولماذا؟ لقد دفعوا حتى الحادية عشرة.
//: Narrator: Under the arches, they go on dancing.
Narrator: تحت الأقواس يواصلون الرقص.
CMD ChangeInnerMonologueMode 1
//: Player: Good. So far nobody has looked at my shoes.
Player: جيد. حتى الآن لم ينظر أحد إلى حذائي. #fe_shy
CMD ChangeInnerMonologueMode 0
//: Cornelia: Tell my sister that she’s a goose. And that she should bolt her door tonight.
Cornelia: قولي لأختي إنها إوزّة. وإن عليها أن توصد بابها الليلة.
//: Narrator: That’s two sentences. She only pays for one.
Narrator: هاتان جملتان. وهي لا تدفع إلا ثمن واحدة.
//: “She says you’re a goose.”
* [FREE wlk1_goose «تقول إنك إوزّة.»]
    //: Beatrix: Tell her that I was born first. She’s only the copy.
    Beatrix: قولي لها إنني وُلدتُ أولًا. وما هي إلا النسخة. #show_as_player #fe_angry
    //: Cornelia: Four minutes! Tell her: four minutes!
    Cornelia: أربع دقائق! قولي لها: أربع دقائق! #fe_angry
//: “She says: bolt your door.”
* [FREE wlk1_door «تقول: أوصدي بابك.»]
    ~ poker = true
    //: Beatrix: She said that?
    Beatrix: هي قالت ذلك؟ #show_as_player #fe_surprised
    //: Narrator: With one foot, Cornelia pushes her poker across the line.
    Narrator: بطرف قدمها تدفع كورنيليا مِسعر مدفأتها إلى ما وراء الخط.
    //: Beatrix: Tell her... Tell her that she’ll need it herself.
    Beatrix: قولي لها… قولي لها إنها ستحتاج إليه بنفسها. #show_as_player #fe_shy
-
//: Player: I’ll take a closer look at him.
Player: سألقي عليه نظرة من قريب.
//: Look in his pocket
* [FREE wlk1_pocket انظري في جيبه]
    //: Player: A note. “At three, under the chandelier. The old goat will be asleep.”
    Player: رسالة. «في الثالثة، تحت الثريّا. ستكون العنزة العجوز نائمة.»
    //: Cornelia: Tell my sister that this is her handwriting.
    Cornelia: قولي لأختي إن هذا خطّ يدها.
    //: Beatrix: Tell my sister that it’s hers.
    Beatrix: قولي لأختي إنه خطّ يدها هي. #show_as_player
    //: Narrator: They had the same governess.
    Narrator: كانت لهما المربّية نفسها.
//: Look at his watch
* [FREE wlk1_watch انظري إلى ساعته]
    //: Player: It stopped at five past three.
    Player: توقفت عند الثالثة وخمس دقائق.
    //: Cornelia: Tell my sister that I was asleep at five past three.
    Cornelia: قولي لأختي إنني كنتُ نائمة في الثالثة وخمس دقائق.
    //: Beatrix: Tell my sister that it’s true. I heard her through two walls.
    Beatrix: قولي لأختي إن هذا صحيح. سمعتُها عبر جدارين. #show_as_player
    //: Narrator: It’s the kindest thing anybody has said here since 1921.
    Narrator: هذا ألطف ما قاله أحد هنا منذ عام 1921.
-
//: Beatrix: Tell my sister that the line is in the wrong place.
Beatrix: قولي لأختي إن الخط في غير مكانه. #show_as_player
//: Narrator: It has always run exactly under the chandelier. Now it runs two steps to the left.
Narrator: كان دائمًا يمرّ تحت الثريّا تمامًا. وهو الآن على بُعد خطوتين إلى اليسار.
//: Cornelia: Tell my sister that it wasn’t me.
Cornelia: قولي لأختي إنني لم أفعلها.
//: Beatrix: I know, Nelly. It wasn’t me, either.
Beatrix: أعرف يا نيلي. ولا أنا. #show_as_player
//: Narrator: Their first words to each other in forty-one years. You won’t be paid for them.
Narrator: أول كلام بينهما منذ واحد وأربعين عامًا. لن تتقاضي عنه شيئًا.
{ poker:
    //: Narrator: Beatrix picks up the poker.
    Narrator: ترفع بياتريكس المِسعر.
- else:
    //: Narrator: Cornelia turns the key in the door.
    Narrator: تدير كورنيليا المفتاح في الباب.
}
//: Narrator: Then they both look at your shoes. There is chalk on them.
Narrator: ثم تنظر كلتاهما إلى حذائك. عليه طباشير.
-> END
