// A Widow by Friday, chapter 1: The Seventh Dress

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "旁白"
//: Mr. Hale
CONST Hale = "黑尔先生"

//: Agnes
VAR player_name = "阿格尼丝"

VAR accused = false         // asked whether he kills them

CMD PlayMusic night
CMD FadeToBG great_house
//: Narrator: Six new widows this winter. You sewed all their dresses.
Narrator: 这个冬天，城里添了六位寡妇。她们的丧服，都是你缝的。
//: Narrator: The same gentleman ordered them. Always a week before the husband died.
Narrator: 来订做的，是同一位先生。每次都在那位丈夫去世前一周。
//: Narrator: Tonight he has sent his carriage. Its black window shows only you.
Narrator: 今晚，他派了马车来接你。漆黑的车窗里，只有你自己。
CMD OpenFaceCloset
//: Hale: Forgive the hour. My guests wanted to dance.
Hale: 请原谅，这么晚了。我的客人们想跳舞。
//: Player: Which of them is it?
Player: 是他们当中的哪一位？
//: Hale: You never used to ask.
Hale: 您以前从来不问。
//: Player: I had the rent to pay.
Player: 以前，我得交房租。
//: Hale: Six dresses, and I don’t even know your first name.
Hale: 六条裙子了，我连您的名字都不知道。
//: What is your first name?
CMD EnterName player_name 你叫什么名字？
//: Hale: {player_name}. Thank you. Now ask me the other thing.
Hale: {player_name}。谢谢。现在，问另外那句吧。
//: “Do you kill them?”
* [FREE ex1_kill “是您杀了他们？”]
  ~ accused = true
  //: Hale: No. I warn them. They change doctors. The day stays the same.
  Hale: 不是。我提醒他们。他们就换一个医生。日子从来不换。
//: “How do you know?”
* [FREE ex1_know “您是怎么知道的？”]
  //: Hale: How do you know when a seam will go?
  Hale: 一道缝快要开线，您是怎么知道的？
  //: Player: I see the thread.
  Player: 我看得见那根线。
  //: Hale: So do I.
  Hale: 我也看得见。
-
//: Narrator: Behind the glass a hundred people waltz. You look for the one who’ll be missing.
Narrator: 玻璃后面，一百个人在跳华尔兹。你在找，不久以后会少了谁。
//: Hale: Black silk. A high collar, no lace. She can’t bear lace.
Hale: 黑绸。高领，不要花边。她受不了花边。
//: Player: At last a woman of taste. You know her well?
Player: 总算有位太太懂得穿衣。您跟她很熟？
//: Hale: Not as well as I’d like.
Hale: 还想再熟一些。 #fe_shy
{ accused:
  //: Player: And him? Have you warned him?
  Player: 那他呢？您提醒他了吗？
  //: Hale: Yes. He’s taking it rather well.
  Hale: 提醒了。他倒是很想得开。
- else:
  //: Player: And the husband’s thread?
  Player: 那她丈夫的线呢？
  //: Hale: Short. But he has had good use of it.
  Hale: 很短。不过，他没有白用。
}
//: Narrator: He holds out a folded sheet. The measurements.
Narrator: 他递过来一张折好的纸。是尺寸。
//: Take it
* [FREE ex1_take 接过来]
  //: Player: When do you need it?
  Player: 您什么时候要？
  //: Hale: By Friday.
  Hale: 星期五。
//: Leave it in his hand
* [FREE ex1_refuse 不接]
  //: Player: Not again. Find another dressmaker.
  Player: 我不做了。您另找裁缝吧。
  //: Hale: No other has these measurements. See for yourself.
  Hale: 别的裁缝，没有这个尺寸。您自己看。
-
//: Narrator: You unfold it. Shoulder, waist, sleeve, in his careful hand.
Narrator: 你展开那张纸。肩宽，腰围，袖长，他写得一笔一画。
//: Narrator: You know them. You cut to them every spring, for yourself.
Narrator: 你认得这些数字。每年春天，你都照着它们裁一件，给自己。
//: Player: These are my measurements.
Player: 这是我的尺寸。 #fe_surprised
//: Hale: Yes.
Hale: 是的。
//: Player: I have no husband, Mr. Hale.
Player: 我没有丈夫，黑尔先生。
//: Hale: I know. We have until Friday.
Hale: 我知道。到星期五，还来得及。
-> END
