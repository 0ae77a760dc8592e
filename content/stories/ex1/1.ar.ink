// A Widow by Friday, chapter 1: The Seventh Dress

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "الراوي"
//: Mr. Hale
CONST Hale = "السيد هيل"

//: Agnes
VAR player_name = "أغنيس"

VAR accused = false         // asked whether he kills them

CMD PlayMusic night
CMD FadeToBG great_house
//: Narrator: Six new widows this winter. You sewed all their dresses.
Narrator: ست أرامل جديدات هذا الشتاء. أنتِ من خاط فساتينهن كلها.
//: Narrator: The same gentleman ordered them. Always a week before the husband died.
Narrator: سيد واحد طلبها جميعًا. ودائمًا قبل وفاة الزوج بأسبوع.
//: Narrator: Tonight he has sent his carriage. Its black window shows only you.
Narrator: الليلة أرسل إليك عربته. نافذتها السوداء لا تُظهر أحدًا سواك.
CMD OpenFaceCloset
//: Hale: Forgive the hour. My guests wanted to dance.
Hale: اعذريني على تأخر الوقت. ضيوفي أرادوا الرقص.
//: Player: Which of them is it?
Player: من منهم؟
//: Hale: You never used to ask.
Hale: لم تكوني تسألين من قبل.
//: Player: I had the rent to pay.
Player: كان عليّ إيجار البيت.
//: Hale: Six dresses, and I don’t even know your first name.
Hale: ستة فساتين، ولا أعرف حتى اسمك الأول.
//: What is your first name?
CMD EnterName player_name ما اسمك الأول؟
//: Hale: {player_name}. Thank you. Now ask me the other thing.
Hale: {player_name}. شكرًا. والآن اسأليني السؤال الآخر.
//: “Do you kill them?”
* [FREE ex1_kill «هل تقتلهم؟»]
  ~ accused = true
  //: Hale: No. I warn them. They change doctors. The day stays the same.
  Hale: لا. أنا أحذّرهم. فيغيّرون الطبيب. أما الموعد فلا يتغيّر.
//: “How do you know?”
* [FREE ex1_know «وكيف تعرف؟»]
  //: Hale: How do you know when a seam will go?
  Hale: كيف تعرفين أن درزة ستنفتق؟
  //: Player: I see the thread.
  Player: أرى الخيط.
  //: Hale: So do I.
  Hale: وأنا أيضًا.
-
//: Narrator: Behind the glass a hundred people waltz. You look for the one who’ll be missing.
Narrator: خلف الزجاج مئة شخص يرقصون الفالس. تبحثين عمّن سيغيب.
//: Hale: Black silk. A high collar, no lace. She can’t bear lace.
Hale: حرير أسود. ياقة عالية، بلا دانتيل. إنها لا تطيق الدانتيل.
//: Player: At last a woman of taste. You know her well?
Player: أخيرًا امرأة لها ذوق. هل تعرفها جيدًا؟
//: Hale: Not as well as I’d like.
Hale: ليس كما أتمنى. #fe_shy
{ accused:
  //: Player: And him? Have you warned him?
  Player: وهو؟ هل حذّرتَه؟
  //: Hale: Yes. He’s taking it rather well.
  Hale: نعم. وقد تقبّل الأمر بصدر رحب.
- else:
  //: Player: And the husband’s thread?
  Player: وخيط الزوج؟
  //: Hale: Short. But he has had good use of it.
  Hale: قصير. لكنه أحسن استعماله.
}
//: Narrator: He holds out a folded sheet. The measurements.
Narrator: يمدّ إليك ورقة مطوية. المقاسات.
//: Take it
* [FREE ex1_take خذيها]
  //: Player: When do you need it?
  Player: متى تحتاج إليه؟
  //: Hale: By Friday.
  Hale: يوم الجمعة.
//: Leave it in his hand
* [FREE ex1_refuse اتركيها في يده]
  //: Player: Not again. Find another dressmaker.
  Player: لن أفعلها ثانية. ابحث عن خيّاطة غيري.
  //: Hale: No other has these measurements. See for yourself.
  Hale: ليس لغيرك هذه الأرقام. انظري بنفسك.
-
//: Narrator: You unfold it. Shoulder, waist, sleeve, in his careful hand.
Narrator: تفتحين الورقة. الكتف، الخصر، الكمّ، بخطّه المتأنّي.
//: Narrator: You know them. You cut to them every spring, for yourself.
Narrator: أنتِ تعرفينها. تقصّين عليها كل ربيع، لنفسك.
//: Player: These are my measurements.
Player: هذه مقاساتي أنا. #fe_surprised
//: Hale: Yes.
Hale: نعم.
//: Player: I have no husband, Mr. Hale.
Player: ليس لي زوج يا سيد هيل.
//: Hale: I know. We have until Friday.
Hale: أعرف. أمامنا حتى الجمعة.
-> END
