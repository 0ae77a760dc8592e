// The House Gives Notice, chapter 1: Number Nine

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "الراوي"
//: Number Nine
CONST House = "رقم تسعة"

//: Hanna
VAR player_name = "هانا"

VAR paint = false           // offered to paint her

CMD PlayMusic rain
CMD FadeToBG gap
//: Narrator: You come home. Between number seven and number eleven there is grass.
Narrator: تعودين إلى بيتك. بين رقم سبعة ورقم أحد عشر يوجد عشب.
//: Narrator: On the grass: your bed, your toothbrush and the hall mirror.
Narrator: وعلى العشب: سريرك، وفرشاة أسنانك، ومرآة المدخل.
CMD OpenFaceCloset
//: Narrator: Your neighbour saw it go. Towards the station, she says, and rather fast.
Narrator: جارتك رأت البيت يرحل. نحو المحطة، كما تقول، وبسرعة لا بأس بها.
CMD FadeToBG platform
//: House: Please, no scenes. I’ve left you the mirror.
House: رجاءً، بلا فضائح. لقد تركتُ لك المرآة. #hidden_name
//: Player: Do we know each other?
Player: هل نعرف بعضنا؟
//: House: You’ve lived in me for six years.
House: سكنتِ فيّ ست سنوات. #hidden_name
//: Narrator: She smells of your staircase. Under her arm she’s carrying your doormat.
Narrator: تفوح منها رائحة درجك. وتحت ذراعها دوّاسة بابك.
//: Player: You’re my house.
Player: أنتِ بيتي. #fe_surprised
//: House: I was. I’m going to the sea. For ninety years I’ve been looking at a lamp post.
House: كنتُ. أنا ذاهبة إلى البحر. تسعون عامًا وأنا أنظر إلى عمود إنارة.
//: House: You never even changed the name on the bell. What’s yours?
House: لم تغيّري حتى الاسم الذي على الجرس. ما اسمك؟
//: What belongs on the bell?
CMD EnterName player_name أي اسم يُكتب على الجرس؟
//: House: {player_name}. So that’s who it was.
House: {player_name}. إذن هذه أنتِ.
//: Player: Stay. Please.
Player: ابقي. أرجوك. #fe_sad
//: House: What are you offering?
House: وماذا تعرضين؟
//: “I’ll paint you.”
* [FREE hd1_paint «سأطلي جدرانك.»]
  ~ paint = true
  //: House: What colour?
  House: بأي لون؟
  //: Player: White?
  Player: الأبيض؟
  //: House: You’d say that to any house.
  House: هذا ما تقولينه لكل بيت. #fe_sad
//: “I’ll sing more often.”
* [FREE hd1_sing «سأغنّي أكثر.»]
  //: House: You sing in the bath. I have other rooms.
  House: أنتِ تغنّين في الحمّام. وعندي غرف أخرى. #fe_sad
-
//: House: You’ve never once been in the blue room.
House: لم تدخلي الغرفة الزرقاء ولو مرة.
//: Player: There is no blue room.
Player: لا توجد غرفة زرقاء.
//: House: You see?
House: أرأيتِ؟
CMD ChangeInnerMonologueMode 1
//: Player: Kitchen, bath, bedroom, boxes. Four rooms. From the street, five windows.
Player: المطبخ، الحمّام، غرفة النوم، غرفة الصناديق. أربع غرف. ومن الشارع خمس نوافذ.
CMD ChangeInnerMonologueMode 0
//: Narrator: The train whistles. She gives you the doormat.
Narrator: يصفّر القطار. تعطيك دوّاسة الباب.
//: Hold her by the sleeve
* [FREE hd1_hold أمسكيها من كمّها]
  //: Narrator: It feels like wallpaper. Underneath, something is warm.
  Narrator: ملمسه كورق الجدران. وتحته شيء دافئ.
//: Knock
* [FREE hd1_knock اطرقي]
  //: Narrator: You knock on her shoulder, twice. From inside, somebody knocks back.
  Narrator: تطرقين على كتفها مرتين. ومن الداخل يردّ أحدهم بطرقتين.
-
{ paint:
  //: House: He wanted blue. You wanted white. That’s how it began.
  House: هو أراد الأزرق. وأنتِ أردتِ الأبيض. هكذا بدأ الأمر.
- else:
  //: House: He likes it when you sing. He puts his ear to the wall.
  House: إنه يحب غناءك. يضع أذنه على الجدار.
}
//: Player: Who? I live alone.
Player: من؟ أنا أعيش وحدي. #fe_surprised
//: House: You moved in together.
House: لقد سكنتما فيّ معًا.
-> END
