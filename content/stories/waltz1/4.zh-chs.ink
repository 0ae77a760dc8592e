// A Waltz for Thieves, chapter 4: We Have Never Met

INCLUDE ../player.ink

// The name above what each of them says
CONST Tilda = "VAR her_name"
//: Narrator
CONST Narrator = "旁白"
//: Zola
CONST Zola = "佐拉"
//: Noel
CONST Noel = "诺埃尔"
//: Finn
CONST Finn = "芬恩"
//: Vera
CONST Vera = "薇拉"

//: Rose
VAR player_name = "萝丝"

// from chapters 1 to 3
VAR gown = "wz1_page"
VAR tool = "thread"
VAR said = "cake"
VAR robbed_him = false
VAR last_act = "wz1_page"
VAR said_goodbye = false
VAR came_back = false

//: The Jeweller
VAR her_name = "珠宝匠"  // shown above what Tilda says
VAR told_vera = false          // has told Vera what he is afraid of
VAR told_jeweller = false      // has told the jeweller what she took from her grandmother

CMD PlayMusic suspense
// Whoever reads this again may still wear the clothes of later chapters.
{ last_act:
- "wz1_countess":
    CMD ForceWearOutfit wz1_countess
- "wz1_carmen":
    CMD ForceWearOutfit wz1_carmen
- else:
    CMD ForceWearOutfit wz1_page
}
CMD FadeToBG ballroom
//: Player: Gran?
Player: 外婆？ #fe_surprised
//: Tilda: How do you do? We’ve never met.
Tilda: 幸会。咱们没见过。
//: Finn: That’s what I always say.
Finn: 这是我的词儿啊。 #fe_surprised
//: Vera: We’ve never met, either. Tea?
Vera: 咱们俩也没见过。喝茶吗？ #fe_happy
//: Narrator: She pours it, with milk and three lumps of sugar. She hasn’t asked.
Narrator: 她倒了茶，加奶，放三块糖。问都没问。
{ said == "big":
    //: Narrator: Above the van, the chandelier is still swinging. The violins are playing from the kitchen.
    Narrator: 面包车上方，枝形吊灯还在晃。拉小提琴的都躲进厨房里去拉了。
    //: Vera: You were right, my dear. It is too big.
    Vera: 你说得对，亲爱的。是太大了。 #fe_happy
- else:
    //: Narrator: The van has stopped a finger’s width from the cake.
    Narrator: 面包车停住了，离蛋糕只差一根手指。
    //: Vera: Somebody was thinking of you, my dear.
    Vera: 有人惦记着你呢，亲爱的。 #fe_happy
}
//: Vera: This is my grandson. He says he’s a thief.
Vera: 这是我外孙。他说他是贼。
//: Tilda: They all say that, at his age.
Tilda: 这个岁数的，都爱这么说。
{ came_back:
    //: Narrator: Vera opens her handbag, and looks into it for some time.
    Narrator: 薇拉打开手提包，往里头看了好一会儿。
- else:
    //: Noel: Here it is. I’m sorry.
    Noel: 在这儿。对不起。 #fe_sad
    //: Tilda: And what has the young lady got in her roll?
    Tilda: 这位小姐的面包，是什么馅儿的？
    //: Narrator: You break it in half. Three garnets look at you, with cinnamon in their eyes.
    Narrator: 你把面包掰开。三颗石榴石望着你，眼睛里进了肉桂。
}
//: Vera: One necklace was stolen, and two have come back. I should be robbed more often.
Vera: 丢了一条，回来两条。我该多被偷几回。
//: Vera: Well? Which one is mine?
Vera: 怎么样？哪条是我的？
//: Narrator: The jeweller breathes on the first one. She holds it to her ear. She licks it.
Narrator: 珠宝匠朝第一条哈了口气。放到耳边听了听。又舔了一下。
//: Noel: That’s the glass one.
Noel: 那条是玻璃的。 #fe_sad
//: Player: She knows. She owns the other.
Player: 她知道。另一条就是她的。
//: Tilda: This one is genuine.
Tilda: 这条是真的。 #fe_happy
//: Noel: Ah.
Noel: 啊。 #fe_surprised
//: Vera: And that one?
Vera: 那条呢？
//: Tilda: A bottle. I’ll take it with me, as my fee.
Tilda: 酒瓶子。我带走，抵工钱。
//: Narrator: Your grandmother puts the real necklace into her pocket. Three hundred people clap.
Narrator: 你外婆把真项链揣进了兜里。三百个人鼓掌。
//: Noel: Has she done this before?
Noel: 她以前干过这行？ #fe_surprised
//: Player: She sews on buttons.
Player: 她是钉纽扣的。 #fe_surprised
//: Zola: The opera says thank you! It’s gorgeous.
Zola: 歌剧院谢谢您！美极了。 #fe_happy
//: Player: Zola, it’s glass.
Player: 佐拉，那是玻璃。
//: Zola: Of course it’s glass. It’s an opera.
Zola: 当然是玻璃。我们是歌剧院。

CMD PlayMusic waltz
CMD Breadcrumb 1
//: Vera: And now the last waltz. Everybody takes somebody they don’t know.
Vera: 好了，最后一支华尔兹。请各位找个不认识的人跳。
{ came_back:
    //: Noel: I know you.
    Noel: 我认识你。 #fe_sad
    { robbed_him:
        //: Player: You’re only my guest.
        Player: 你只是我带来的。
    - else:
        //: Player: Since nine o’clock. It hardly counts.
        Player: 九点才认识的。不怎么算。
    }
- else:
    //: Noel: You came back.
    Noel: 你回来了。 #fe_happy
    //: Player: I was driven.
    Player: 是车要回来的。
    { said_goodbye:
        //: Noel: Then we’ll have to do the goodbye again.
        Noel: 那道别又得重来了。
    }
}
//: Narrator: But Noel gets your grandmother, and you get his.
Narrator: 可一转眼，诺埃尔手里是你外婆，你手里是他外婆。
//: Vera: I lead. Tell me about my grandson. I only know him from postcards.
Vera: 我来带。讲讲我外孙吧。我只在明信片上认识他。
//: Player: He apologises to chairs.
Player: 他跟椅子道歉。
//: Vera: That was my chair. He was four. Does he eat?
Vera: 那是我的椅子。那年他四岁。他吃饭吗？
//: Player: Rolls.
Player: 吃小面包。
//: Vera: And does he still hum when he’s reading?
Vera: 看书的时候，还哼歌吗？
//: Player: I’ve only known him for four hours.
Player: 我才认识他四个钟头。
//: Vera: That’s four more than I’ve had.
Vera: 比我多四个钟头。 #fe_sad
//: Narrator: Behind you, your grandmother is counting for two.
Narrator: 在你身后，你外婆一个人数着两个人的拍子。
//: Noel: I once sold you something, madam. I asked too much.
Noel: 夫人，我卖给过您一样东西。价要高了。 #fe_shy
//: Tilda: You asked for a roof. What else should one ask for? Left foot.
Tilda: 你要的是个屋顶。人活着，不就要个屋顶？左脚。
//: Vera: Quick, before they turn round. Why doesn’t he come home?
Vera: 快，趁他们还没转过来。他为什么不回家？
//: “He’s afraid of breakfast.”
* [FREE wz4_breakfast “他怕吃早饭。”]
    ~ told_vera = true
    //: Player: He’s afraid of breakfast.
    Player: 他怕吃早饭。
    //: Vera: Of the eggs?
    Vera: 怕鸡蛋？ #fe_surprised
    //: Player: Of who sits behind them.
    Player: 怕鸡蛋后头坐着的那位。
    //: Narrator: She misses a step. It’s the first one in seventy-nine years.
    Narrator: 她跳错了一步。七十九年来，头一回。
//: “Have you asked him?”
* [FREE wz4_question “您问过他吗？”]
    //: Player: Have you asked him?
    Player: 您问过他吗？
    //: Vera: In this family, we don’t ask. We leave the door open, and complain about the draught.
    Vera: 我们家不兴问。只把门开着，再埋怨有穿堂风。
-
//: Narrator: She lets go of you at exactly the right moment. There he is again.
Narrator: 她松开了你，时机分毫不差。他又在你面前了。
{ not came_back:
    //: Noel: You still owed me this one.
    Noel: 这支舞，你还欠着我呢。 #fe_happy
    //: Player: I’m paying.
    Player: 这不正还着吗。
}
//: Noel: What did she want to know?
Noel: 她跟你打听什么了？
//: Player: If you hum. And mine?
Player: 你哼不哼歌。我外婆呢？
//: Noel: If I can sew.
Noel: 我会不会缝东西。 #fe_surprised
//: Player: Can you?
Player: 你会吗？
//: Noel: I said yes. I panicked.
Noel: 我说会。我慌了。 #fe_shy

CMD Breadcrumb 2
//: Tilda: And who did this young lady’s hair? The hedge?
Tilda: 这位小姐的头发，谁给梳的？树篱？
//: Player: It’s been a long evening.
Player: 今晚有点长。 #fe_shy
//: Tilda: Come outside. I can’t see anything in all this light.
Tilda: 跟我到外头来。这儿太亮，我什么都看不见。
CMD PlayMusic night
CMD FadeToBG terrace
//: Narrator: She has a comb in her pocket. You’ve known it since you had plaits.
Narrator: 她兜里有把梳子。你还扎小辫的时候，就认识它了。
CMD OpenHairCloset ball long
//: Tilda: Hold still. And who are you tonight?
Tilda: 别动。那，今晚你是哪一位？
{ last_act:
- "wz1_countess":
    //: Player: A countess. In the last act.
    Player: 伯爵夫人。最后一幕的。
    //: Tilda: The one who forgives everybody? That must be tiring.
    Tilda: 谁都原谅的那位？那得多累啊。
- "wz1_carmen":
    //: Player: Carmen.
    Player: 卡门。
    //: Tilda: Doesn’t she come to a bad end?
    Tilda: 她不是没有好下场吗？ #fe_surprised
    //: Player: Only on Thursdays.
    Player: 只在星期四。
- else:
    //: Player: A page. He jumps out of windows.
    Player: 小侍从。见了窗户就跳。
    //: Tilda: You always did. I mean, they always do.
    Tilda: 你从小就这样。我是说，小侍从都这样。 #fe_shy
}
//: Tilda: Have you got a grandmother?
Tilda: 你有外婆吗？
//: Player: One.
Player: 有一个。
//: Tilda: And what does she think you’re doing tonight?
Tilda: 她以为你今晚干什么去了？
//: Player: Mending curtains.
Player: 给人补窗帘。
//: Tilda: At one in the morning? She can’t be very bright.
Tilda: 半夜一点补窗帘？她怕是不太机灵。
//: Player: That’s what I thought.
Player: 我以前也这么想。 #fe_sad
//: Narrator: The comb finds a leaf. She puts it away, next to the necklace.
Narrator: 梳子梳出一片树叶。她把它收好，跟项链放在一块儿。
//: “I took something from her.”
* [FREE wz4_tell “我拿过她一样东西。”]
    ~ told_jeweller = true
    //: Player: I took something from her, once.
    Player: 有一回，我拿了她一样东西。 #fe_sad
    //: Narrator: The comb stops.
    Narrator: 梳子停了。
    //: Tilda: And where does she think it is?
    Tilda: 她以为那东西在哪儿？
    //: Player: At the cleaner’s.
    Player: 送去洗了。
    //: Tilda: Then it must have been dirty.
    Tilda: 那准是脏了。
    //: Player: Very.
    Player: 脏得很。 #fe_sad
    //: Tilda: And you’ve never told her?
    Tilda: 你一直没告诉她？
    //: Player: I was going to. On a Sunday.
    Player: 想说来着。挑个星期天。
    //: Narrator: The comb goes on. It’s slower than before.
    Narrator: 梳子又动了。比刚才慢。
//: “Have you got anybody?”
* [FREE wz4_ask “您家里还有谁？”]
    //: Player: And you? Have you got anybody?
    Player: 您呢？家里还有谁？
    //: Tilda: A granddaughter. I sew on her buttons. Once there was a tram ticket in her coat.
    Tilda: 有个外孙女。我给她钉纽扣。有一回，她大衣里有张电车票。
    //: Player: From where?
    Player: 哪儿的？ #fe_surprised
    //: Tilda: I don’t read other people’s tickets. From Lisbon.
    Tilda: 别人的车票，我不看。里斯本的。
    //: Player: And what did you do?
    Player: 那您怎么办？ #fe_sad
    //: Tilda: I sewed on the button.
    Tilda: 把纽扣钉上。
-
//: Tilda: There. Now people can look at you.
Tilda: 好了。这下，可以让人看了。

//: Narrator: Then Vera gives her an arm, and they go down to the vault, like people who’ve never met.
Narrator: 薇拉伸过一只胳膊，两人挽着下金库去了，像两个从没见过的人。
//: Noel: Why did she say that it was genuine?
Noel: 她为什么说那条是真的？ #fe_surprised
//: Player: She can’t see a hole without mending it.
Player: 她见不得窟窿，见了就要补。
//: Noel: And why have they taken the cake?
Noel: 那她们干吗把蛋糕也带走了？
//: Player: Come on.
Player: 走。
CMD PlayMusic suspense
CMD FadeToBG vault_door
CMD Breadcrumb 3
//: Narrator: The iron door stands open, as wide as a cat. A cake fork is holding the key. You sit down on the stairs.
Narrator: 铁门开着一道缝，刚够一只猫进去。一把蛋糕叉别住了钥匙。你们在楼梯上坐下。
//: Noel: Not on the third step!
Noel: 别坐第三级！
//: Narrator: It creaks. Behind the door, a teaspoon stops. Then it goes on stirring.
Narrator: 吱呀一声。门后，茶匙停了。然后又搅了起来。
CMD FadeToBG strongroom
//: Tilda: That’s a nice lamp. Is it a duck?
Tilda: 这盏灯好看。是只鸭子？
//: Vera: He hid it here when he was seven, in case he got locked in. I change the bulb at Christmas.
Vera: 他七岁那年藏的，怕又给锁在里头。每年圣诞节，我给它换个灯泡。 #show_as_player
//: Narrator: Beside you, Noel looks at his shoes.
Narrator: 在你身边，诺埃尔看着自己的鞋。
//: Vera: He came home. That’s a point for me.
Vera: 他回家了。我得一分。 #show_as_player
//: Tilda: He came to rob you.
Tilda: 他是回来偷你的。
//: Vera: He came.
Vera: 回来就算。 #show_as_player
//: Tilda: Mine broke into a house, so that she needn’t ask me a question.
Tilda: 我家那个，为了不问我一句话，闯进了别人家。
//: Vera: She did it very nicely.
Vera: 闯得挺漂亮。 #show_as_player
//: Tilda: She gets that from me.
Tilda: 随我。
//: Tilda: How did you know which one she was?
Tilda: 你怎么认出她来的？
//: Vera: The baker only has one number. I draw it every year, and see who blushes.
Vera: 那烤面包的就会印一个号。我年年抽它，看谁脸红。 #show_as_player
//: Tilda: Read me the one with the tram again.
Tilda: 有电车的那张，再给我念一遍。
//: Vera: You know it by heart.
Vera: 你都会背了。 #show_as_player
//: Tilda: Not the end.
Tilda: 结尾不会。
//: Vera: “The red tram climbs so slowly, dear Grandmother, that one could get off and walk home.”
Vera: “亲爱的外婆，红色的电车爬坡真慢，慢得够人下了车，走回家去。” #show_as_player
//: Tilda: And does he?
Tilda: 那他下车了吗？
//: Vera: It doesn’t say.
Vera: 上面没写。 #fe_sad #show_as_player
//: Player: They’re yellow.
Player: 是黄的。
//: Noel: Who is?
Noel: 谁？ #fe_surprised
//: Player: The trams.
Player: 电车。
//: Noel: Eleven postcards.
Noel: 我写了十一张红的。 #fe_sad
//: Tilda: And he really thinks that you believe him?
Tilda: 他真以为你信？
//: Vera: They come on Sundays, with the rolls. There’s no post on Sundays.
Vera: 明信片星期天到，跟小面包一块儿送来。星期天，邮局不送信。 #show_as_player
CMD TimerStart 6 2
//: Narrator: It smells of candles and old Christmas. Noel is going to sneeze.
Narrator: 里面飘出蜡烛的味道，还有很多年前的圣诞节。诺埃尔要打喷嚏了。
//: Hold his nose
* [FREE wz4_nose 捏住他的鼻子]
    //: Narrator: You hold his nose. There are tears in his eyes. It may be the dust.
    Narrator: 你捏住他的鼻子。他眼里有泪。也许是灰尘。
//: Let him sneeze
* [FREE wz4_sneeze 让他打喷嚏]
    //: Narrator: He sneezes like somebody who has written first to ask.
    Narrator: 他打了个喷嚏，客气得像是事先写信问过。
    //: Vera: Bless you, Otto.
    Vera: 有人想你了，奥托。 #show_as_player
    //: Noel: Thank you, madam.
    Noel: 谢谢您，夫人。 #fe_shy
-
//: Tilda: Mine has really been there. Nine years, and not a word. Not even about the weather.
Tilda: 我家那个，是真去过的。九年，一个字没提。连天气都没提。 #fe_sad
//: Vera: Perhaps it wasn’t worth it.
Vera: 也许是不值得。 #show_as_player
//: Tilda: That’s all I’d like to know.
Tilda: 我就想知道这个。
//: Narrator: Now you’re the one looking at your shoes. They’re Zola’s.
Narrator: 现在，轮到你看自己的鞋了。鞋是佐拉的。
//: Vera: Every Thursday you say that. What do you tell her, on Thursdays?
Vera: 这话你每个星期四都说。星期四出门，你跟她怎么讲？ #show_as_player
//: Tilda: That I’m at the dentist’s.
Tilda: 看牙去了。
//: Player: For two years! I thought she had a lot of teeth.
Player: 看了两年！我还当她牙多。 #fe_surprised
//: Vera: So the bet stands. Whichever of them talks first...
Vera: 那赌约照旧。他们俩，谁先开口…… #show_as_player
//: Tilda: ...her grandmother gets the window seat.
Tilda: ……靠窗的座，就归她外婆。
//: Vera: Or his. And no more cheating! You gave her the tin.
Vera: 没准归他外婆。不许再作弊！那盒子是你塞给她的。 #fe_angry #show_as_player
{ tool:
- "scissors":
    //: Tilda: She only took the scissors. She’s never had the patience for knots.
    Tilda: 她只拿了剪刀。碰上死结，她从小就没耐心解。
- "magnet":
    //: Tilda: She only took the magnet. As a child she hid my keys with it, so that I’d stay.
    Tilda: 她只拿了磁铁。小时候，她用它把我的钥匙藏起来，好让我别出门。
- else:
    //: Tilda: She only took the thread. So she wants to mend something.
    Tilda: 她只拿了线。可见，她有东西想补。
}
{ gown:
- "wz1_countess":
    //: Tilda: And who says “trams” to him, with her hand in somebody’s pocket?
    Tilda: 那是谁，手伸在人家口袋里，嘴上还跟他提“电车”？
- "wz1_carmen":
    //: Tilda: And who tells a corpse that he’s been in the sun?
    Tilda: 那是谁，跟一具尸体说他晒了两年太阳？
- else:
    //: Tilda: And who throws scarves out of windows?
    Tilda: 那是谁，从窗户里往外扔围巾？
}
//: Vera: I’m seventy-nine. I haven’t got time to be fair.
Vera: 我七十九了。没工夫讲公平。 #show_as_player

CMD FadeToBG vault_door
CMD Breadcrumb 4
//: Player: They’ve bet on us!
Player: 她们拿咱们打赌！ #fe_angry
//: Noel: What window seat?
Noel: 什么靠窗的座？
//: Narrator: You lean back. Something is sticking into your shoulder. It’s a box, with a label.
Narrator: 你往后一靠，有东西硌着肩膀。是个盒子，贴着标签。
//: Player: “Noel, answers.”
Player: “诺埃尔，回信。”
//: Noel: Answers to what? I never gave her an address.
Noel: 回什么信？我从来没给过她地址。 #fe_surprised
//: Read them with him
* [PRICE_TIER 2 ID wz4_answers 陪他一起看]
    CMD PlayMusic night
    //: Narrator: A hundred and four letters. You hold the candle.
    Narrator: 一百零四封信。你举着蜡烛。
    //: Noel: “Dear Noel, the roof is very good. I miss the dripping.”
    Noel: “亲爱的诺埃尔，屋顶好得很。我倒有点想念漏雨的声音。” #fe_shy
    //: Noel: “Dear Noel, you write that you’re brown. Nobody gets brown in a bakery.”
    Noel: “亲爱的诺埃尔，你说你晒黑了。面包店里会变黑的，只有面包。” #fe_surprised
    //: Player: “Dear Noel, today I saw you through the baker’s window. You were laughing. So I went home.”
    Player: “亲爱的诺埃尔，今天隔着面包店的窗，我看见你了。你在笑。我就回家了。”
    //: Narrator: He reads that one again. Then he reads all the others.
    Narrator: 这一封，他又看了一遍。然后，他看完了剩下的每一封。
    //: Player: They all end in the same way.
    Player: 每封信的结尾都一样。
    //: Noel: “Breakfast is at eight.”
    Noel: “八点吃早饭。” #fe_sad
    //: Narrator: The candle has nearly gone. So have the letters. His head is on your shoulder.
    Narrator: 蜡烛快烧完了，信也快看完了。他的头靠在你肩上。
    //: Noel: What time is it?
    Noel: 几点了？
    //: Player: Ten past two.
    Player: 两点十分。
    //: Noel: Then I’m early.
    Noel: 那我来早了。 #fe_happy
//: “Read them at breakfast.”
* [FREE wz4_later “吃早饭的时候再看。”]
    //: Player: Read them at breakfast.
    Player: 吃早饭的时候再看。
    //: Noel: Opposite her?
    Noel: 坐她对面？ #fe_surprised
    //: Player: That’s where people sit.
    Player: 人都坐那儿。
    //: Noel: She has it at eight.
    Noel: 她八点吃。 #fe_shy
    //: Narrator: He puts the box on his knees, and holds it like a very full cup.
    Narrator: 他把盒子放在膝上，捧着它，像捧着一杯倒得太满的水。
-
//: Player: They know everything. We needn’t say a word.
Player: 她们全知道。咱们一个字都不用说了。
//: Noel: What a relief.
Noel: 真是松了口气。 #fe_sad
//: Player: Yes.
Player: 是啊。 #fe_sad
//: Narrator: Nobody gets up.
Narrator: 谁也没站起来。
//: Player: On Sunday at four. In her kitchen. I’ll take a cake, and I’ll say it.
Player: 星期天，四点，她家厨房。我带个蛋糕去，把话说了。
//: Noel: She doesn’t want any speeches.
Noel: 她不许谁煽情。
//: Player: It’ll be a short one.
Player: 我就煽一小会儿。

CMD PlayMusic suspense
CMD FadeToBG strongroom
CMD Breadcrumb 5
//: Tilda
~ her_name = "蒂尔达"
//: Narrator: The third step creaks.
Narrator: 第三级台阶吱呀一声。
//: Vera: Now they’ve gone.
Vera: 这回走了。 #show_as_player
//: Tilda: Her shoes were sticking out the whole time.
Tilda: 她那双鞋，一直露在外头呢。
//: Vera: On Sunday at four they’ll be sitting in your kitchen, with a cake and a speech.
Vera: 星期天四点，他们会坐在你家厨房里，带着蛋糕，准备煽情。 #show_as_player
//: Tilda: Good. That gives us ten minutes.
Tilda: 好。那咱们有十分钟。 #fe_happy
-> END
