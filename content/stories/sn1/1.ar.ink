// Her Husband Objects, chapter 1: Please Look at the Camera

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "الراوي"
//: Henrietta
CONST Henrietta = "هنرييتا"
//: Robin
CONST Robin = "روبن"

//: Nora
VAR player_name = "نورا"

VAR stepped_aside = false   // asked the dead man to step to the left

CMD PlayMusic lamplight
CMD FadeToBG wedding_room
//: Narrator: You take one picture of yourself first, to test the light.
Narrator: تلتقطين أولًا صورة لنفسك، لتجربة الضوء.
CMD OpenFaceCloset
//: Henrietta: I’m seventy-eight, he’s thirty. Make it sharp. It’s for my children.
Henrietta: أنا في الثامنة والسبعين، وهو في الثلاثين. أريدها واضحة. إنها لأولادي.
//: Robin: They think I’m after her money.
Robin: يظنون أنني أركض خلف مالها. #fe_sad
//: Henrietta: And I’m after his pancakes.
Henrietta: وأنا أركض خلف فطائره. #fe_happy
//: Henrietta: Sign in large letters. They’ll want to know whom to sue.
Henrietta: وقّعي بحروف كبيرة. سيريدون أن يعرفوا من يقاضون.
//: How do you sign your pictures?
CMD EnterName player_name كيف توقّعين صورك؟
//: Narrator: Click.
Narrator: كليك.
//: Player: Robin, I’ve lost you at the edge. Closer, please.
Player: روبن، لقد ضعتَ مني عند الحافة. اقترب من فضلك.
//: Robin: I’m sorry. I never come out well.
Robin: آسف. أنا لا أظهر جيدًا أبدًا. #fe_shy
//: Narrator: Click.
Narrator: كليك.
CMD ChangeInnerMonologueMode 1
//: Player: Who’s that behind her? Dark suit, hair combed back, very cross.
Player: من هذا الذي خلفها؟ بدلة داكنة، شعر إلى الخلف، وغاضب جدًا. #fe_surprised
//: Player: There’s nobody behind her.
Player: لا أحد خلفها.
CMD ChangeInnerMonologueMode 0
//: Henrietta: Did I blink?
Henrietta: هل أغمضتُ عينيّ؟
//: “Who’s the man in the suit?”
* [FREE sn1_ask «من الرجل ذو البدلة؟»]
  //: Henrietta: Does he look as if his soup has gone cold?
  Henrietta: هل يبدو كأن الحساء بارد؟
  //: Player: Exactly like that.
  Player: هكذا بالضبط. #fe_surprised
//: Take another one
* [FREE sn1_again التقطي صورة أخرى]
  //: Narrator: Click. Now he’s standing beside her, shaking his head.
  Narrator: كليك. الآن يقف بجانبها، ويهزّ رأسه رافضًا.
  //: Henrietta: You’re quite pale. Show me. Oh, not now!
  Henrietta: لقد شحب لونك. أريني. أوه، ليس الآن! #fe_angry
-
//: Henrietta: That’s Anselm, my husband. He died in 1976.
Henrietta: هذا أنسلم، زوجي. مات عام 1976.
//: Robin: He’s very welcome.
Robin: على الرحب والسعة. #fe_happy
//: Henrietta: He’s against it. He was against the dishwasher, too.
Henrietta: إنه معترض. واعترض على غسّالة الصحون أيضًا.
//: Player: And what shall I do with him?
Player: وماذا أفعل به؟
//: Leave him in the picture
* [FREE sn1_stay اتركيه في الصورة]
  //: Player: There’s room for three.
  Player: المكان يتسع لثلاثة.
  //: Henrietta: Then stand up straight, Anselm.
  Henrietta: إذن قف مستقيمًا يا أنسلم.
//: Ask him to step aside
* [FREE sn1_aside اطلبي منه أن يتنحّى]
  ~ stepped_aside = true
  //: Player: Sir? One step to the left, please.
  Player: سيدي؟ خطوة إلى اليسار، من فضلك.
  //: Henrietta: He never did that for me.
  Henrietta: لم يفعلها من أجلي يومًا.
-
{ stepped_aside:
  //: Narrator: Click. He has taken one step to the left. He’s pointing at something.
  Narrator: كليك. لقد تنحّى خطوة إلى اليسار. إنه يشير إلى شيء.
- else:
  //: Narrator: Click. He’s standing up straight. He’s pointing at something.
  Narrator: كليك. إنه يقف مستقيمًا. إنه يشير إلى شيء.
}
//: Player: He means your left hand, Henrietta. What’s in it?
Player: يقصد يدك اليسرى يا هنرييتا. ماذا فيها؟
//: Henrietta: Robin’s. What else?
Henrietta: يد روبن. وماذا غيرها؟ #fe_happy
//: Narrator: You enlarge the picture. Her hand is holding nothing.
Narrator: تكبّرين الصورة. يدها لا تمسك شيئًا.
CMD ChangeInnerMonologueMode 1
//: Player: The dead man is in every picture. The living one is in none.
Player: الميت في كل الصور. والحي ليس في أي صورة.
CMD ChangeInnerMonologueMode 0
//: Robin: Have I come out well, for once? May I see?
Robin: هل ظهرتُ جيدًا هذه المرة؟ هل أرى؟ #fe_happy
-> END
