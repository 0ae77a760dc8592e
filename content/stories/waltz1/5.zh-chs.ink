// A Waltz for Thieves, chapter 5: At the Cleaner’s

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "旁白"
//: Noel
CONST NoelSunday = "诺埃尔"
//: Zola
CONST Zola = "佐拉"
//: Finn
CONST Finn = "芬恩"
//: Vera
CONST VeraSunday = "薇拉"
//: Tilda
CONST Tilda = "蒂尔达"

//: Rose
VAR player_name = "萝丝"

// from chapters 1 to 4
VAR tool = "thread"
VAR robbed_him = false
VAR last_act = "wz1_page"
VAR told_vera = false
VAR told_jeweller = false

VAR dress = "wz1_blouse"          // what she wears to confess: wz1_blouse, wz2_nineteen, wz5_sunday
VAR drove_past = false            // didn't stop for the necklace
VAR through_window = "umbrella"   // what she gave her grandmother: umbrella, ticket, cake

CMD PlayMusic morning
CMD ForceWearOutfit wz1_blouse
CMD FadeToBG street
//: Narrator: On Saturday, at ten past eight, somebody rings you up from a pantry.
Narrator: 星期六早上八点十分，有人躲在储藏室里给你打电话。
CMD AudioCall Bundle noel_breakfast CharacterName NoelSunday PriceTier 0
//: Zola: Well? What did she do to him?
Zola: 怎么样？她把他怎么着了？
//: Player: She gave him an egg.
Player: 给了他一个鸡蛋。
//: Zola: Is that good?
Zola: 这算好事？
//: Player: It was hers.
Player: 是她自己的那个。 #fe_happy
//: Narrator: On Sunday at three, Zola is being your grandmother.
Narrator: 星期天三点，佐拉正在当你外婆。
//: Zola: Again. And look at me, not at the cake.
Zola: 再来一遍。看我，别看蛋糕。
//: “Gran, nine years ago I...”
* [FREE wz5_gran “外婆，九年前，我……”]
    //: Player: Gran, nine years ago I... Is that marzipan?
    Player: 外婆，九年前，我……那是杏仁糖吗？ #fe_surprised
//: “Is that marzipan?”
* [FREE wz5_marzipan “那是杏仁糖吗？”]
    //: Player: Is that marzipan?
    Player: 那是杏仁糖吗？ #fe_surprised
    //: Zola: You’ve left out nine years.
    Zola: 你跳过了九年。 #fe_angry
-
//: Finn: Don’t touch it! It’s not for eating. It’s for confessing.
Finn: 别碰！这不是吃的，是认错用的。 #fe_surprised
//: Narrator: On the cake it says “80”, and below that, very small, “sorry”.
Narrator: 蛋糕上写着“80”，底下还有三个字，很小：“对不起”。
//: Finn: I didn’t know how far you’d get.
Finn: 我拿不准你能说到哪儿。 #fe_shy
//: Player: How did you begin, Noel?
Player: 诺埃尔，你是怎么开头的？
//: NoelSunday: “Dear Grandmother, the weather is fine.”
NoelSunday: “亲爱的外婆，这里天气很好。” #fe_shy
//: Zola: That’s a postcard.
Zola: 那是明信片。
//: NoelSunday: She said that, too.
NoelSunday: 她也这么说。
//: Zola: And what does one wear to a confession?
Zola: 认错该穿什么？
//: Player: Nothing with pockets.
Player: 没口袋的。
CMD OpenCloset sunday wz1_blouse dress
{ dress:
- "wz2_nineteen":
    //: Zola: You’ve kept that?
    Zola: 这身你还留着？ #fe_surprised
    //: Player: It was there. It’s my witness.
    Player: 那天它在场。它是我的证人。
- "wz5_sunday":
    //: NoelSunday: I was going to say something. It’s gone.
    NoelSunday: 我刚要说什么来着？忘了。 #fe_surprised
    //: Player: She made it for me, for an occasion. There’s never been one.
    Player: 她给我做的，说等大日子穿。一直没等到。 #fe_shy
- else:
    //: Zola: You wore that to my wedding.
    Zola: 我结婚那天，你穿的就是这件。
    //: Player: We didn’t stay long.
    Player: 咱们没待多久。
}
//: Zola: And that’s my umbrella. You stole it in May.
Zola: 那把伞是我的。你五月份偷的。 #fe_angry
//: Player: Borrowed.
Player: 借的。

CMD FadeToBG small_kitchen
CMD Breadcrumb 1
//: Narrator: Four o’clock. The stool is there, and on the wall a pale patch, as big as a piano.
Narrator: 四点整。琴凳还在。墙上有一块浅色的印子，钢琴那么大。
//: NoelSunday: Nobody here. But both cups are still warm.
NoelSunday: 没人。可两只杯子都还热着。 #fe_surprised
//: Player: She never goes out on Sundays.
Player: 星期天，她从来不出门。
//: Narrator: On the table stands the tin.
Narrator: 桌上放着那个针线盒。
CMD ShowItem tin
{ tool:
- "scissors":
    //: Player: Her scissors go here. Forty wedding dresses, one groom and thirty-nine rolls.
    Player: 剪刀放这儿。四十件婚纱，一个新郎，三十九个小面包。
- "magnet":
    //: Player: Her magnet goes here. It can do rolls now, too.
    Player: 磁铁放这儿。它现在连面包都会找了。
- else:
    //: Player: Her thread goes here. There’s still enough for a tenor.
    Player: 线放这儿。剩下的，还够一个男高音用。
}
//: Player: Buttons. Smaller buttons. And the bottom that isn’t one.
Player: 纽扣。小一点的纽扣。还有不是盒底的盒底。
//: Narrator: There’s no necklace under it. There are five little stones, and two notes.
Narrator: 底下没有项链。只有五颗小石头，两张字条。
//: NoelSunday: “For the young man. His change.” Is that glass?
NoelSunday: “给小伙子：找你的零钱。”是玻璃吧？ #fe_shy
//: Player: It’s cold.
Player: 是凉的。 #fe_surprised
CMD RandomReward wz5_stones Diamonds 5
//: NoelSunday: And the other note?
NoelSunday: 另一张呢？
//: Player: “It’s at the cleaner’s.”
Player: “送去洗了。”
//: NoelSunday: On a Sunday?
NoelSunday: 星期天送去洗？
//: Player: She’s sold it.
Player: 她把它卖了。 #fe_surprised
//: NoelSunday: How do you know?
NoelSunday: 你怎么知道？
//: Player: I invented that sentence.
Player: 这句话是我发明的。 #fe_shy

// The morning when she said it.
CMD LockCloset
CMD ForceWearOutfit wz2_nineteen
CMD ForceWearHaircut ponytail
CMD ChangeRecallMode 1
CMD PlayMusic night
CMD FadeToBG piano_kitchen
//: Narrator: Nine years ago, at this table. There was a piano then.
Narrator: 九年前，也是这张桌子。那时候，钢琴还在。
//: Tilda: Where’s my necklace?
Tilda: 我的项链呢？
//: Player: At the cleaner’s.
Player: 送去洗了。 #fe_shy
//: Tilda: At the cleaner’s?
Tilda: 送去洗了？ #fe_surprised
//: Player: It was very dirty.
Player: 脏得很。
//: Narrator: She buttered a slice of bread, right into the corners.
Narrator: 她拿了片面包抹黄油，一直抹到四个角。
//: Tilda: Then put on a coat when you go and fetch it. One never knows how far it is.
Tilda: 那你去取的时候，穿件大衣。谁知道有多远呢。
CMD ChangeRecallMode 0
CMD FadeToBG small_kitchen
CMD ForceWearFormerOutfit
CMD ForceWearFormerHaircut
CMD UnlockCloset

//: NoelSunday: What is it?
NoelSunday: 怎么了？
//: Player: She made me take a coat.
Player: 她非让我带上大衣。 #fe_surprised
//: NoelSunday: Did you need it?
NoelSunday: 用上了吗？
//: Player: For nine days.
Player: 用了九天。 #fe_sad
CMD ChangePhoneMode 1
//: Finn: You didn’t hear this from me. Two old ladies have just bought forty rolls, for a journey.
Finn: 不是我说的啊。刚才有两位老太太，买了四十个小面包，说是路上吃。
//: Player: What journey?
Player: 去哪儿的路上？ #fe_surprised
//: Finn: The ten past four. They wanted to know if it has windows.
Finn: 四点十分那趟火车。她们还打听，车上有没有窗户。
CMD ChangePhoneMode 0
//: NoelSunday: It’s two minutes past.
NoelSunday: 现在四点零二。 #fe_surprised

CMD PlayMusic suspense
CMD FadeToBG street
CMD Breadcrumb 2
//: Zola: You drove when I ran away from my wedding. Now hold on to something.
Zola: 我逃婚那天，开车的是你。今天换我。抓稳了。 #fe_happy
//: Narrator: There’s still some hedge on the van. It takes the corner on two wheels.
Narrator: 车上还挂着点树篱。拐弯的时候，只有两个轮子着地。
//: Zola: There! In the shop window!
Zola: 看！橱窗里！ #fe_surprised
CMD ShowItem necklace
CMD TimerStart 6 2
//: Zola: Quick, do I stop?
Zola: 快说，停不停？ #fe_surprised
//: “Stop!”
* [FREE wz5_stop “停车！”]
    //: Narrator: You press your nose against the glass. “Closed on Sundays.”
    Narrator: 你把鼻子贴在玻璃上。“星期天不营业。”
    //: NoelSunday: What does he want for it?
    NoelSunday: 他要多少钱？
    //: Player: Our train. Drive!
    Player: 得赔上咱们那趟火车。快开！ #fe_angry
//: “Drive on!”
* [FREE wz5_drive “接着开！”]
    ~ drove_past = true
    //: Zola: You broke into a house for that!
    Zola: 你为了它，闯进过别人家！ #fe_surprised
    //: Player: Not for that. Drive!
    Player: 不是为了它。快开！ #fe_angry
-
CMD PlayMusic rain
CMD FadeToBG platform
CMD Breadcrumb 3
//: Narrator: Eight minutes past four. Otto has carried the suitcases. He’s crying into his sandwich.
Narrator: 四点零八分。行李是奥托扛来的。他正对着三明治哭。
//: VeraSunday: You’re early. You should be in the kitchen, making a speech.
VeraSunday: 来早了。这会儿，你们该在厨房里煽情。
//: NoelSunday: Grandmother! Where are you going?
NoelSunday: 外婆！您要去哪儿？ #fe_surprised
//: VeraSunday: To Lisbon. I’ve read so much about it.
VeraSunday: 里斯本。拜读了两年，总得去看看。 #fe_happy
//: NoelSunday: Ah.
NoelSunday: 啊。 #fe_shy
{ told_jeweller:
    //: VeraSunday: And she has the window seat. Your young lady talked first.
    VeraSunday: 靠窗的座归她。你那位小姐先开的口。 #fe_angry
    //: Player: But that was to the jeweller.
    Player: 可我是跟珠宝匠说的。 #fe_surprised
    //: Tilda: She told me.
    Tilda: 珠宝匠告诉我了。 #fe_happy
- else:
    //: VeraSunday: And I have the window seat. You talked first. With your mouth full.
    VeraSunday: 靠窗的座归我。你先开的口。嘴里还塞着吃的。 #fe_happy
    //: Tilda: We change at the border.
    Tilda: 过了边境就换。
}
{ told_vera:
    //: NoelSunday: Why did you give me your egg?
    NoelSunday: 您为什么把鸡蛋给我？ #fe_shy
    //: VeraSunday: I’d heard that you were afraid of breakfast.
    VeraSunday: 听说你怕吃早饭。
}
//: VeraSunday: I’ll write to you every Sunday.
VeraSunday: 每个星期天，我给你写信。
//: NoelSunday: There’s no post on Sundays.
NoelSunday: 星期天，邮局不送信。
//: VeraSunday: That never stopped you.
VeraSunday: 你不也没耽误？ #fe_happy
//: NoelSunday: Nor you.
NoelSunday: 您也没耽误。 #fe_shy
//: VeraSunday: And here. One key for you, and one for her. The house needs two.
VeraSunday: 拿着。钥匙，一把给你，一把给她。那房子，得两个人。
CMD ShowItem keyring
//: NoelSunday: Grandfather used to call that...
NoelSunday: 外公管这叫……
//: VeraSunday: I know what he called it.
VeraSunday: 他管这叫什么，我知道。 #fe_happy
{ dress:
- "wz2_nineteen":
    //: Tilda: I know those dungarees. They went out early one morning, with a hand in the pocket.
    Tilda: 这条背带裤，我认识。有天一大早，它出了门，一只手揣在兜里。 #fe_sad
- "wz5_sunday":
    //: Tilda: You’re wearing it! What’s the occasion?
    Tilda: 你穿上了！今天是什么大日子？ #fe_surprised
    //: Player: You are.
    Player: 见你的日子。 #fe_shy
- else:
    //: Tilda: Your top button is loose. Come here.
    Tilda: 最上头那颗扣子松了。过来。
    //: Narrator: She sews it on through the train window, and bites off the thread.
    Narrator: 她隔着车窗把扣子钉牢，咬断了线。
}
//: Player: You’ve sold the necklace!
Player: 你把项链卖了！
//: Tilda: Didn’t you find my note?
Tilda: 没看见我的字条？
//: Player: That’s my sentence.
Player: 那句话是我的。 #fe_angry
//: Tilda: Is it?
Tilda: 是吗？
//: Player: And you wanted to wear it today.
Player: 你不是今天要戴它吗？ #fe_sad
//: Tilda: With that clasp?
Tilda: 就那搭扣？ #fe_surprised
//: Player: It’s in the shop window. I’ve seen it.
Player: 它摆在橱窗里。我看见了。
{ drove_past:
    //: Tilda: And you didn’t stop?
    Tilda: 你没停下？
    //: Player: I was in a hurry.
    Player: 我赶时间。 #fe_shy
- else:
    //: Tilda: I know. It has left a mark on your nose.
    Tilda: 我知道。你鼻子上还有个印儿呢。
}
//: Tilda: The man with the scales still remembered you. He gave you far too little, that time.
Tilda: 拿秤的那个人还记得你。那回，他给你的太少了。
//: Tilda: So I went in and fetched the rest.
Tilda: 我就进去，把剩下的要回来了。
//: Narrator: You had prepared four sentences. You can’t find any of them.
Narrator: 你准备了四句话。现在一句也找不着。
//: NoelSunday: But whose is it, really?
NoelSunday: 可它到底是谁的？
//: Tilda: My grandmother’s.
Tilda: 我外婆的。
//: Player: She gave it to you.
Player: 她传给你的。
//: Tilda: She thought it was at the cleaner’s.
Tilda: 她以为，送去洗了。
//: Narrator: Somewhere up ahead, somebody blows a whistle.
Narrator: 前头，有人吹响了哨子。
//: Player: Did you ever tell her?
Player: 你后来告诉她了吗？ #fe_surprised
//: Tilda: I was going to. On a Sunday.
Tilda: 想说来着。挑个星期天。 #fe_sad
//: Narrator: The train begins to move. You walk along beside it.
Narrator: 火车动了。你跟着它走。
CMD StartChooseItem One thing fits through the window
* [FREE wz5_umbrella umbrella]
    //: Player: Take this. It rains there. For nine days.
    Player: 拿着。那边下雨。一下就是九天。 #fe_sad
    //: Zola: That’s my umbrella!
    Zola: 那是我的伞！ #fe_surprised
* [FREE wz5_ticket ticket]
    ~ through_window = "ticket"
    //: Narrator: A tram ticket. You don’t trust pockets today, so it was in your shoe.
    Narrator: 一张电车票。今天你信不过口袋，把它藏在了鞋里。
    //: Player: It’s still good for one ride. Sit on the left.
    Player: 还能坐一趟。坐左边。 #fe_sad
* [FREE wz5_cake cake]
    ~ through_window = "cake"
    //: Narrator: Half of it fits. It’s the half that says “sorry”.
    Narrator: 塞进去半个。是写着“对不起”的那半个。
    //: Tilda: Is that marzipan?
    Tilda: 那是杏仁糖吗？ #fe_surprised
-
//: Tilda: And Lisbon? Was it worth it?
Tilda: 里斯本呢？值得吗？
//: Player: Not by myself.
Player: 一个人去，不值得。 #fe_sad
//: Narrator: Now you have to run.
Narrator: 现在，你得跑了。
//: Player: Gran, nine years ago I...
Player: 外婆，九年前，我……
//: Tilda: I know. It was very dirty.
Tilda: 我知道。脏得很。 #fe_happy
//: Narrator: Then there’s no more platform.
Narrator: 然后，站台没有了。
{ through_window:
- "umbrella":
    //: Narrator: Far away, an umbrella opens inside a train.
    Narrator: 远处，一把伞在火车里撑开了。
- "ticket":
    //: Narrator: Far away, two old ladies are moving over to the left.
    Narrator: 远处，两位老太太正往左边挪。
- else:
    //: Narrator: Far away, two old ladies are looking for a fork.
    Narrator: 远处，两位老太太在找叉子。
}
{ last_act:
- "wz1_countess":
    //: Zola: One line.
    Zola: 就一句词。 #fe_sad
    //: Player: It’s a very good line.
    Player: 那句词写得好。 #fe_happy
- "wz1_carmen":
    //: Zola: She’s run away.
    Zola: 她逃走了。 #fe_surprised
    //: Player: I always thought she would.
    Player: 我一直都觉得她会。 #fe_happy
- else:
    //: Zola: Are you crying?
    Zola: 你哭了？
    //: Player: It’s raining. It could happen to anybody.
    Player: 下雨嘛，谁都难免。 #fe_happy
}
{ through_window == "cake":
    //: Zola: I’ll wait in the van. I’m used to it.
    Zola: 我在车里等。我习惯了。
- else:
    //: Zola: I’ll wait in the van. Somebody has to eat the “sorry”.
    Zola: 我在车里等。那句“对不起”，总得有人吃掉。
}
CMD Breadcrumb 4
{ robbed_him:
    //: NoelSunday: I’m still your guest, by the way. You have my card.
    NoelSunday: 对了，我还是你带来的。请柬在你那儿。
- else:
    //: NoelSunday: One dance, you said. Then we break it off.
    NoelSunday: 你说过，就一支舞。跳完退婚。
}
//: Dance on the platform
* [PRICE_TIER 2 ID wz5_dance 在站台上跳舞]
    //: NoelSunday: There’s no music out here.
    NoelSunday: 这儿没有音乐。
    //: Player: Then count.
    Player: 那你数拍子。
    CMD PlayMusic waltz
    //: NoelSunday: One, two, three. Who’s leading?
    NoelSunday: 一，二，三。谁带谁？ #fe_happy
    //: Player: I am. Mind the edge.
    Player: 我带你。当心站台边。
    //: Narrator: The half past four comes in. People get out, and walk round you with their suitcases.
    Narrator: 四点半的火车进站了。下车的人提着行李，绕着你们走。
    //: NoelSunday: They’re all looking at you.
    NoelSunday: 他们都在看你。 #fe_surprised
    //: Player: I know.
    Player: 我知道。 #fe_happy
    //: Narrator: Both your noses are wet. It doesn’t bother them.
    Narrator: 两个鼻子都是湿的。谁也不嫌谁。
//: Run for the van
* [FREE wz5_van 跑回车上]
    //: Narrator: The van is full of hedge. There’s room in it for one and a half.
    Narrator: 车里全是树篱。剩下的地方，够坐一个半人。
    //: NoelSunday: That’s my thumb.
    NoelSunday: 那是我的拇指。
    //: Player: I know.
    Player: 我知道。 #fe_happy
    //: Zola: Why is it so quiet back there?
    Zola: 后头怎么这么安静？ #fe_happy
-

CMD PlayMusic morning
CMD FadeToBG street
CMD Breadcrumb 5
//: Narrator: One can’t buy a curtain with a glass necklace. So now you’re mending the old one.
Narrator: 玻璃项链换不来新幕布，你只好补旧的。说到底，还真是补窗帘。
//: Player: Noel, you’ve sewn your sleeve to it.
Player: 诺埃尔，你把自己的袖子缝上去了。 #fe_surprised
//: NoelSunday: I know. I thought I’d stay.
NoelSunday: 我知道。我想着，就留下吧。 #fe_shy
{ robbed_him:
    //: Player: For how long?
    Player: 留多久？
- else:
    //: Player: Until June?
    Player: 留到六月？
}
//: NoelSunday: It’s a big curtain.
NoelSunday: 这幕布大着呢。 #fe_happy
//: Narrator: On the ninth day a postcard comes. It’s a Tuesday. It comes with the post.
Narrator: 第九天，来了一张明信片。那天是星期二。是邮局送来的。
//: Finn: It has a stamp. A real one! I had nothing to do with it.
Finn: 上面有邮票。真邮票！跟我没关系啊。 #fe_surprised
CMD ShowItem postcard
//: VeraSunday: “Dear Noel, the trams are yellow. Apart from that, you were quite right.”
VeraSunday: “亲爱的诺埃尔，电车是黄的。别的，你都写对了。”
{ through_window:
- "umbrella":
    //: Tilda: “It rains. We’re both under the umbrella. It leads.”
    Tilda: “下雨。我们俩打一把伞。它带我们。”
- "ticket":
    //: Tilda: “The conductor says that your ticket is nine years late. I said, who isn’t?”
    Tilda: “查票员说，你这张票晚了九年。我说，谁不晚呢？”
- else:
    //: Tilda: “At the border they asked what was in the cake. I said, one word.”
    Tilda: “过边境的时候，他们问蛋糕里有什么。我说，三个字。”
}
//: Tilda: “The piano is at the tuner’s. No, really. Fetch it, and then come. Bring the tall one.”
Tilda: “钢琴送去调音了。这回是真的。取回来，你就来。带上那个高个儿。”
//: Zola: The necklace has gone from the shop window.
Zola: 橱窗里的项链不见了。 #fe_surprised
//: Player: Who’s bought it?
Player: 谁买走了？
//: Finn: Nobody. The man has asked his granddaughter. She says it’s at the cleaner’s.
Finn: 没人买。店里那人问外孙女，项链呢？她说，送去洗了。

CMD PlayMusic rain
CMD FadeToBG platform
//: Zola: Who’s holding the lamp?
Zola: 谁在打灯？
//: Finn: I am. I’m here.
Finn: 我。我在这儿。 #fe_happy
//: Rose
{ player_name == "萝丝":
    //: Zola: {player_name}. That is your real name.
    Zola: {player_name}。这是你的真名。 #fe_surprised
    //: Player: I know.
    Player: 我知道。
- else:
    //: Zola: {player_name}? And that’s the real one?
    Zola: {player_name}？这就是真名？ #fe_surprised
    //: Player: It is now.
    Player: 现在是了。
}
//: Zola: Then stop smiling. It’s the photo for a passport.
Zola: 那就别笑。这是护照用的照片。
//: Player: I can’t.
Player: 忍不住。 #fe_happy
-> END
