// Married to a Glove, chapter 1: Nine Minutes to Eight

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "旁白"
//: Mrs. Holm
CONST Holm = "霍尔姆太太"
//: Elias
CONST Elias = "伊莱亚斯"

//: Greta
VAR player_name = "格蕾塔"

VAR worn = false            // the stand-in wears the glove

CMD PlayMusic rain
CMD FadeToBG boat_train
//: Narrator: Your bridegroom came by post. He weighs sixty grams.
Narrator: 你的新郎是邮局送来的。净重六十克。
CMD ShowItem glove
//: Holm: Is that all of him?
Holm: 新郎就这么点儿？
//: Holm: And lift your veil, please. In May a man got the wrong sister.
Holm: 还有，请掀开面纱。五月份有位先生，把新娘的妹妹娶走了。
CMD OpenFaceCloset
//: Player: The rest of him is in Tasmania. He grows apples.
Player: 其余的部分在塔斯马尼亚。他种苹果。
//: Holm: And the ship takes only wives, I know. Your train leaves in nine minutes.
Holm: 而那条船只载太太，我知道。您的火车九分钟后开。
//: Holm: The law wants a glove and a man to hold it. Where’s the man?
Holm: 法律规定：手套一只，拿手套的男人一名。男人呢？
//: Elias: Here! I’m sorry. I was still getting married on platform two.
Elias: 来了！对不起。我刚才还在二号站台上结婚。 #fe_shy
//: Player: You were what?
Player: 您刚才在干什么？ #fe_surprised
//: Elias: The shipping line pays me. You’re my forty-second wife.
Elias: 轮船公司付我工钱。您是我的第四十二任妻子。
//: Player: And the other forty-one?
Player: 那前面的四十一位呢？
//: Elias: They wave. Most of them wave.
Elias: 车一开，她们会挥手。大部分会。
//: Holm: Eight minutes. The name of the bride?
Holm: 还剩八分钟。新娘姓名？
//: What name goes into the register?
CMD EnterName player_name 登记簿上写什么名字？
//: Holm: {player_name}. And you’ve never met your husband?
Holm: {player_name}。您从来没见过您丈夫？
//: Player: He asked in a letter what makes me laugh. Nobody had ever asked.
Player: 他来信问我，什么能逗我笑。从来没有人问过我。
//: Elias: And what does?
Elias: 那什么能呢？
//: Player: I wrote that I’d think about it.
Player: 我回信说，让我想一想。 #fe_shy
//: Elias: Shall I hold him, or put him on?
Elias: 我是拿着他，还是戴上他？
//: “Hold him.”
* [FREE sm1_hold “拿着他。”]
  //: Narrator: He takes the glove by the hand, like a child at a crossing.
  Narrator: 他牵起手套的手，像牵着一个过马路的孩子。
//: “Put him on.”
* [FREE sm1_wear “戴上他。”]
  ~ worn = true
  //: Narrator: He slips it on. It fits without a crease.
  Narrator: 他把手伸进去。严丝合缝，没有一道褶子。
  //: Elias: A good size, your husband.
  Elias: 您丈夫的尺码真合适。 #fe_happy
-
//: Holm: {player_name}, do you take this glove to be your husband?
Holm: {player_name}，您愿意嫁给这只手套吗？
//: Player: I do.
Player: 我愿意。
//: Holm: And does the glove?
Holm: 手套愿意吗？
{ worn:
  //: Narrator: The glove nods.
  Narrator: 手套点了点头。
- else:
  //: Elias: He does. I do. We do.
  Elias: 他愿意。我愿意。我们愿意。 #fe_shy
}
//: Holm: Now the law wants a kiss. It doesn’t say whom.
Holm: 按法律，接下来该有一个吻。吻谁，没写。
//: Kiss the stand-in
* [PRICE_TIER 1 ID sm1_kiss 吻替身]
  //: Player: My husband has no mouth. You’ll have to lend him yours.
  Player: 我丈夫没有嘴。您得把您的借给他。
  //: Elias: That isn’t in my contract.
  Elias: 我的合同里没有这一条。 #fe_surprised
  //: Player: Is it forbidden?
  Player: 不准吗？
  //: Elias: Nobody has ever thought of it.
  Elias: 没人想到过。
  //: Narrator: He puts the glove behind his back, so that it needn’t watch.
  Narrator: 他把手套藏到背后，免得它看见。
  //: Narrator: After one second the law is satisfied. You aren’t.
  Narrator: 一秒钟以后，法律满意了。你还没有。
  //: Player: Peppermint.
  Player: 薄荷糖。 #fe_shy
  //: Elias: The other forty-one shook my hand.
  Elias: 前面的四十一位，都是跟我握手。 #fe_shy
  //: Holm: Three minutes. I was looking at the clock. The whole time.
  Holm: 还剩三分钟。我在看钟。我一直在看钟。
//: Kiss the glove
* [FREE sm1_leather 吻手套]
  //: Narrator: It tastes of leather and peppermint.
  Narrator: 有皮革味，还有薄荷糖味。
  { worn:
    //: Elias: I’m sorry. I felt that.
    Elias: 对不起。我感觉到了。 #fe_shy
  - else:
    //: Player: He likes peppermints. He never wrote that.
    Player: 他爱吃薄荷糖。信里从来没提过。
  }
  //: Narrator: In his coat pocket, Elias quietly closes a little tin.
  Narrator: 大衣口袋里，伊莱亚斯悄悄合上了一个小铁盒。
-
//: Narrator: The whistle. You climb in, married, with one suitcase.
Narrator: 汽笛响了。你上了车：已婚，箱子一只。
//: Elias: Wait! You’re forgetting your husband.
Elias: 等一等！您忘了您丈夫！
{ worn:
  //: Elias: He won’t come off. Something’s sewn into the cuff. A name.
  Elias: 他摘不下来了。袖口里缝着东西。是个名字。
- else:
  //: Elias: There’s something sewn into the cuff. A name.
  Elias: 袖口里缝着东西。是个名字。
}
//: Player: His, I suppose. He has a careful mother.
Player: 是他的吧。他有个细心的母亲。
//: Narrator: The train begins to move. Elias walks beside it, then he runs.
Narrator: 火车开动了。伊莱亚斯跟着车走，然后跑了起来。
//: Elias: It’s my name.
Elias: 是我的名字。 #fe_surprised
-> END
