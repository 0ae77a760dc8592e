// Her Husband Objects, chapter 1: Please Look at the Camera

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "旁白"
//: Henrietta
CONST Henrietta = "亨丽埃塔"
//: Robin
CONST Robin = "罗宾"

//: Nora
VAR player_name = "诺拉"

VAR stepped_aside = false   // asked the dead man to step to the left

CMD PlayMusic lamplight
CMD FadeToBG wedding_room
//: Narrator: You take one picture of yourself first, to test the light.
Narrator: 你先给自己拍一张，试试光。
CMD OpenFaceCloset
//: Henrietta: I’m seventy-eight, he’s thirty. Make it sharp. It’s for my children.
Henrietta: 我七十八，他三十。拍清楚点。给我那几个孩子看的。
//: Robin: They think I’m after her money.
Robin: 他们觉得，我图的是她的钱。 #fe_sad
//: Henrietta: And I’m after his pancakes.
Henrietta: 我图的是他的煎饼。 #fe_happy
//: Henrietta: Sign in large letters. They’ll want to know whom to sue.
Henrietta: 签名签大一点。他们得知道该告谁。
//: How do you sign your pictures?
CMD EnterName player_name 你在照片上签什么名字？
//: Narrator: Click.
Narrator: 咔嚓。
//: Player: Robin, I’ve lost you at the edge. Closer, please.
Player: 罗宾，你到画面外头去了。靠近一点。
//: Robin: I’m sorry. I never come out well.
Robin: 对不起。我从来都不上相。 #fe_shy
//: Narrator: Click.
Narrator: 咔嚓。
CMD ChangeInnerMonologueMode 1
//: Player: Who’s that behind her? Dark suit, hair combed back, very cross.
Player: 她后面那是谁？深色西装，头发往后梳，脸色很难看。 #fe_surprised
//: Player: There’s nobody behind her.
Player: 她后面没有人。
CMD ChangeInnerMonologueMode 0
//: Henrietta: Did I blink?
Henrietta: 我闭眼了？
//: “Who’s the man in the suit?”
* [FREE sn1_ask “穿西装的男人是谁？”]
  //: Henrietta: Does he look as if his soup has gone cold?
  Henrietta: 他那副表情，是不是像汤凉了？
  //: Player: Exactly like that.
  Player: 一模一样。 #fe_surprised
//: Take another one
* [FREE sn1_again 再拍一张]
  //: Narrator: Click. Now he’s standing beside her, shaking his head.
  Narrator: 咔嚓。现在，他站到了她旁边，正在摇头。
  //: Henrietta: You’re quite pale. Show me. Oh, not now!
  Henrietta: 你脸都白了。给我看看。哎呀，偏偏挑今天！ #fe_angry
-
//: Henrietta: That’s Anselm, my husband. He died in 1976.
Henrietta: 那是安塞尔姆，我丈夫。1976年走的。
//: Robin: He’s very welcome.
Robin: 非常欢迎他来。 #fe_happy
//: Henrietta: He’s against it. He was against the dishwasher, too.
Henrietta: 他反对。当年买洗碗机，他也反对。
//: Player: And what shall I do with him?
Player: 那我拿他怎么办？
//: Leave him in the picture
* [FREE sn1_stay 让他留在照片里]
  //: Player: There’s room for three.
  Player: 站得下三个人。
  //: Henrietta: Then stand up straight, Anselm.
  Henrietta: 那你站直了，安塞尔姆。
//: Ask him to step aside
* [FREE sn1_aside 请他让一步]
  ~ stepped_aside = true
  //: Player: Sir? One step to the left, please.
  Player: 先生？麻烦您往左让一步。
  //: Henrietta: He never did that for me.
  Henrietta: 他这辈子都没给我让过一步。
-
{ stepped_aside:
  //: Narrator: Click. He has taken one step to the left. He’s pointing at something.
  Narrator: 咔嚓。他往左让了一步。他指着什么东西。
- else:
  //: Narrator: Click. He’s standing up straight. He’s pointing at something.
  Narrator: 咔嚓。他站直了。他指着什么东西。
}
//: Player: He means your left hand, Henrietta. What’s in it?
Player: 他指的是您的左手，亨丽埃塔。您手里是什么？
//: Henrietta: Robin’s. What else?
Henrietta: 罗宾的手呀。还能是什么？ #fe_happy
//: Narrator: You enlarge the picture. Her hand is holding nothing.
Narrator: 你把照片放大。她的手里，什么也没有。
CMD ChangeInnerMonologueMode 1
//: Player: The dead man is in every picture. The living one is in none.
Player: 死人，每一张里都有他。活人，一张也没有。
CMD ChangeInnerMonologueMode 0
//: Robin: Have I come out well, for once? May I see?
Robin: 这回，我总算上相了吧？能看看吗？ #fe_happy
-> END
