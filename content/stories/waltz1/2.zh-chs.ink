// A Waltz for Thieves, chapter 2: Two Masks, One Lock

INCLUDE ../player.ink

// The name above what each of them says
CONST Mask = "VAR his_name"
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

// from chapter 1
VAR gown = "wz1_page"
VAR tool = "thread"
VAR said = "cake"
VAR robbed_him = false
VAR held_on = false
VAR danced_in_dark = false

//: Black Mask
VAR his_name = "黑面具"  // shown above what Mask says
VAR saw_face = false     // has seen him without his mask
VAR stayed = false       // stayed in the dark for him, or at the key
VAR told_truth = false   // has told him who sold the necklace

CMD PlayMusic night
// Whoever reads this again may still wear the clothes of later chapters.
{ gown:
- "wz1_countess":
    CMD ForceWearOutfit wz1_countess
- "wz1_carmen":
    CMD ForceWearOutfit wz1_carmen
- else:
    CMD ForceWearOutfit wz1_page
}
CMD ForceWearBag default
CMD FadeToBG vault_door
//: Player: Vera is your grandmother.
Player: 薇拉是你外婆。 #fe_surprised
//: Mask: Only on my mother’s side.
Mask: 外婆嘛，带个“外”字，算远亲。
//: Player: She bought that necklace in a shop. And the shop bought it from a thief.
Player: 那条项链，她是从店里买的。店里是从贼手里收的。
//: Mask: She has the receipt. She keeps every receipt. We’re a very honest family.
Mask: 发票她留着。她每张发票都留着。我们家世代本分。 #fe_happy
//: Player: You forged an invitation to your own house.
Player: 你伪造请柬，混进自己家？
//: Mask: Officially I’m in Lisbon.
Mask: 官方说法是，我人在里斯本。 #fe_shy
CMD ChangeInnerMonologueMode 1
//: Player: Lisbon. Of all the cities in the world.
Player: 里斯本。世上那么多城市，偏偏是它。 #fe_sad
CMD ChangeInnerMonologueMode 0
//: Mask: She gets a postcard every Sunday. I write them in Finn’s bakery.
Mask: 她每个星期天收到一张明信片。我在芬恩的面包店里写的。
//: Player: For how long?
Player: 写了多久？
//: Mask: Two years. I have described the trams eleven times.
Mask: 两年。单是电车，我就写过十一回。 #fe_sad
//: Noel
~ his_name = "诺埃尔"
{ robbed_him:
    //: Player: I’ve read your card. It says “Noel”. Is that false, at least?
    Player: 你的请柬我看过了，上面写着“诺埃尔”。这总该是假名吧？
- else:
    //: Player: And what name did you put on your card?
    Player: 那你请柬上写的什么名字？
    //: Mask: Noel.
    Mask: 诺埃尔。
    //: Player: I mean your false name.
    Player: 我问的是假名。
}
//: Mask: I panicked.
Mask: 我慌了。 #fe_shy
{ danced_in_dark:
    //: Player: So it was her feet that you learned to waltz on.
    Player: 原来你学华尔兹，踩的是她的脚。 #fe_happy
    //: Mask: She still limps a little. She blames the weather.
    Mask: 她到现在还有点瘸，非说是天气闹的。
}
//: Narrator: Upstairs, somebody taps on a glass.
Narrator: 楼上，有人敲了敲酒杯。
//: Mask: Her speech. We have time. She thanks every violin by name.
Mask: 她要致辞了。时间够用。每一把小提琴，她都要点名道谢。
//: Player: That was a spoon.
Player: 刚才那是勺子。
//: Mask: And?
Mask: 怎么了？
//: Player: An hour ago it was this key.
Player: 一小时前，她敲的是这把钥匙。
//: Mask: Ah.
Mask: 啊。 #fe_surprised
CMD ChangePhoneMode 1
{ danced_in_dark:
    //: Zola: Oh, I’m allowed to listen again?
    Zola: 哟，又准我听了？ #fe_angry
}
//: Zola: They’re closing the gates. I’ve hidden the van behind a hedge. It’s a small hedge.
Zola: 他们在关大门。我把车藏在树篱后头了。树篱不大。
//: Zola: And I’ve opened your tin. A windmill on the lid, and not one biscuit.
Zola: 还有，你那盒子我打开了。盖子上画着风车，里头连一块饼干都没有。 #fe_angry
CMD ChangePhoneMode 0
//: Mask: Quickly, then. When this door opens, the necklace is yours.
Mask: 那得抓紧。这扇门一开，项链归你。
//: Player: Mine? You rob your own family and take nothing?
Player: 归我？你偷自己家，什么都不拿？ #fe_surprised
//: Mask: I take the last dance. At midnight, in front of everybody.
Mask: 我要最后一支舞。午夜，当着所有人的面。
//: Untie his mask
* [PRICE_TIER 2 ID wz2_face 解下他的面具]
    ~ saw_face = true
    //: Player: I don’t promise anything to a piece of cloth. Turn round.
    Player: 要我答应一块布？没门。转过去。
    //: Mask: It’s a double knot.
    Mask: 打的是双结。
    //: Player: It’s a disaster. Who tied this?
    Player: 这不叫结，这叫事故。谁系的？
    //: Mask: I did. In a van full of rolls.
    Mask: 我自己。在一车小面包中间。 #fe_shy
    CMD ShowItem knot
    //: Narrator: You need nine seconds for the knot. He doesn’t breathe in any of them.
    Narrator: 解这个结，你用了九秒。九秒里，他一口气都没喘。
    //: Noel: Well?
    Noel: 怎么样？ #fe_shy
    //: Player: You look like somebody who apologises to chairs.
    Player: 你看上去，像个会跟椅子道歉的人。 #fe_happy
    //: Noel: Only if it was my fault.
    Noel: 是我的错我才道歉。
    //: Player: Put it on again. I can’t rob anybody next to that face.
    Player: 戴回去。旁边摆着这么一张脸，我下不了手。 #fe_shy
    //: Noel: You’ll have to tie it. You have ruined my knot.
    Noel: 得你来系。我的结被你毁了。 #fe_happy
    //: Player: There. A bow. And the dance is promised.
    Player: 好了。蝴蝶结。舞，也答应你了。
//: “Promised.”
* [FREE wz2_promise “一言为定。”]
    //: Player: Promised. If we aren’t in prison by then.
    Player: 一言为定。只要那时候我们没在坐牢。
    //: Mask: I’d ask you there as well.
    Mask: 在牢里，我也会请你跳。 #fe_happy
//: “Nobody steals for a dance.”
* [FREE wz2_why “没人为一支舞做贼。”]
    //: Player: Nobody steals for a dance. What’s wrong with this necklace?
    Player: 没人为一支舞做贼。这项链到底怎么了？
    //: Mask: It’s in the wrong house. That’s all I can say before midnight.
    Mask: 它待错了人家。午夜之前，我只能说这么多。 #fe_sad
    //: Player: Then you get your dance at midnight. And I get the rest of that sentence.
    Player: 那说好了。到了午夜，你得你的舞，我得你的后半句。
-
CMD Breadcrumb 1
{ held_on:
    //: Mask: Now we work together. So please leave my fingers out of it.
    Mask: 现在咱们是搭档了。所以，请放过我的手指。
}
//: Mask: Both keys, at the same moment. On three?
Mask: 两把钥匙，同时转。数到三？
//: Player: On three, or after three?
Player: 说“三”的时候转，还是说完“三”再转？
//: Mask: We’ve danced a waltz. On one.
Mask: 咱们可是跳过华尔兹的。数到一就转。 #fe_happy
//: Player: Don’t smile like that. I have to count.
Player: 别那么笑。我还得数数呢。 #fe_shy
//: Narrator: One, two, three, one. The door opens as wide as a cat.
Narrator: 一，二，三，一。门开了一道缝，刚够一只猫进去。
//: Mask: Don’t let go! It stays open only while somebody holds a key.
Mask: 别松手！得有人攥着钥匙，门才不会关上。 #fe_surprised
//: Player: And if he lets go, the other one is locked in?
Player: 他一松手，里头那个就锁死了？
//: Mask: My grandfather called it marriage.
Mask: 我外公管这叫婚姻。
//: Go in yourself
* [FREE wz2_go 自己进去]
    CMD FadeToBG strongroom
    //: Player: She labels everything. “Silver.” “Christmas.” “Noel, milk teeth.”
    Player: 她什么都贴标签。“银器”，“圣诞节”，“诺埃尔的乳牙”。 #fe_happy
    //: Mask: Leave my teeth alone!
    Mask: 别动我的牙！ #fe_shy
    //: Player: There’s a red case behind them. I have it!
    Player: 后面有个红匣子。拿到了！
    CMD TimerStart 7 2
    //: Mask: Somebody’s coming. I have to let go of the key.
    Mask: 有人来了。钥匙我攥不住了。 #fe_surprised
    //: Jump out
    * * [FREE wz2_jump 跳出来]
        CMD FadeToBG vault_door
        //: Narrator: The door bites off a piece of hem. It belongs to the opera.
        Narrator: 门咬掉了一角衣摆。那可是歌剧院的。
        //: Mask: I would have opened it again.
        Mask: 我本来会再给你开门的。
        //: Player: I’ve known you since nine o’clock.
        Player: 我九点才认识你。
        //: Mask: And I’ve been engaged to you since five past.
        Mask: 九点零五分，我就跟你订婚了。 #fe_sad
    //: Stay in the dark
    * * [FREE wz2_stay 留在黑暗里]
        ~ stayed = true
        //: Narrator: The door shuts. It smells of candles and old Christmas.
        Narrator: 门关上了。里面有蜡烛的味道，还有很多年前的圣诞节。
        CMD AudioCall Bundle noel_call CharacterName Mask PriceTier 102
        //: Player: Fifty-six. Fifty-seven. Fifty-eight.
        Player: 五十六。五十七。五十八。 #fe_sad
        CMD FadeToBG vault_door
        //: Mask: You’re still here.
        Mask: 你还在。 #fe_happy
        //: Player: Where would I have gone? I was alone with your teeth.
        Player: 我能去哪儿？屋里就我，和你的牙。
        //: Mask: Finn took the other key. He turns on three. It took us four attempts.
        Mask: 另一把钥匙是芬恩转的。他数到三才转。我们试了四回。
//: Send him in
* [FREE wz2_send 让他进去]
    //: Mask: If you let go, I’m in there until Easter.
    Mask: 你要是松手，我就得在里面待到复活节。
    //: Player: Then be quick, and be polite.
    Player: 那就手快一点，嘴甜一点。
    //: Mask: It’s still here. Behind my milk teeth.
    Mask: 还在。就在我的乳牙后面。 #fe_happy
    CMD TimerStart 7 2
    //: Player: Behind your what? Quiet. Somebody’s on the stairs.
    Player: 在你的什么后面？嘘。楼梯上有人。 #fe_surprised
    //: Let go and hide
    * * [FREE wz2_hide 松手躲起来]
        //: Narrator: The door shuts. Behind it, somebody says a very short word.
        Narrator: 门关上了。门后传来一个字，不是什么好字。
        //: Finn: It’s only me. Why is the wall swearing?
        Finn: 是我呀。这墙怎么骂人？ #fe_surprised
        //: Player: Take that key, Finn. We turn on one.
        Player: 拿上那把钥匙，芬恩。数到一就转。 #fe_shy
        //: Mask: I was locked in there once, when I was seven. I counted the spoons.
        Mask: 七岁那年，我被锁在里面过。我就数勺子。 #fe_sad
        //: Mask: There were more of them in those days.
        Mask: 那时候，勺子比现在多。
    //: Hold the key
    * * [FREE wz2_hold 攥住钥匙]
        ~ stayed = true
        //: Player: Good evening. I’m holding this wall.
        Player: 晚上好。我在扶墙。 #fe_shy
        //: Finn: Is it heavy?
        Finn: 沉吗？ #fe_surprised
        //: Mask: You didn’t let go.
        Mask: 你没松手。 #fe_surprised
        { tool:
        - "scissors":
            //: Player: My scissors were stuck in the lock.
            Player: 我的剪刀卡在锁眼里了。 #fe_shy
        - "magnet":
            //: Player: My magnet was stuck to the key.
            Player: 我的磁铁吸在钥匙上了。 #fe_shy
        - else:
            //: Player: My thread was caught on the key.
            Player: 我的线缠在钥匙上了。 #fe_shy
        }
-
CMD Breadcrumb 2
//: Finn: I was never here. She has noticed the key.
Finn: 我没来过这儿啊。她发现钥匙不见了。
//: Finn: The garden door is locked, and they’re searching everybody on the stairs. Even Otto, the watchman.
Finn: 花园的门锁了，楼梯上见人就搜，连守夜的奥托都搜了。 #fe_shy
{ said == "big":
    //: Finn: Only the honest one may pass, she says. Who on earth can she mean?
    Finn: 她说，只有那个老实人可以过。这说的到底是谁呢？
- else:
    //: Finn: And she has kept a slice of cake for you. Nobody gets cake.
    Finn: 她还给你留了一块蛋糕。她的蛋糕，从来没人有份。
}
//: Player: Is there a third way?
Player: 有第三条路吗？
//: Mask: Not for people.
Mask: 人走的，没有。
//: Player: Then it’s lucky that I’m dressed for the opera.
Player: 幸亏我穿的是歌剧院的行头。 #fe_happy
CMD FadeToBG ballroom
{ gown:
- "wz1_countess":
    //: Vera: Forgive me, my dear. Tonight everybody turns out their pockets.
    Vera: 对不住了，亲爱的。今晚，人人都得翻口袋。
    //: Player: I haven’t got any.
    Player: 我没有口袋。
    //: Vera: The Countess always has one. At the waist. I’ve seen her forty times.
    Vera: 伯爵夫人向来有一个。在腰上。这出戏我看过四十遍。 #fe_happy
    //: Narrator: Two fingers go in, pass the necklace, and come out with a love letter.
    Narrator: 两根手指伸进去，绕过项链，夹出来一封情书。
    //: Vera: “Tonight, under the pines.” From him?
    Vera: “今晚，松树下。”他写的？ #fe_surprised
    //: Mask: I write a lot.
    Mask: 我挺爱写信的。 #fe_shy
    //: Vera: And not one word about trams.
    Vera: 倒是一个字没提电车。 #fe_happy #show_as_player
    //: Narrator: She puts the letter back, and pats the pocket. Twice.
    Narrator: 她把信放回去，拍了拍那个口袋。拍了两下。
    CMD FadeToBG terrace
    //: Mask: Did she say “trams”?
    Mask: 她刚才是说“电车”？ #fe_surprised
- "wz1_carmen":
    //: Player: Do you trust me?
    Player: 你信得过我吗？
    //: Mask: As far as the next door.
    Mask: 最多到下一扇门为止。
    //: Player: This is the next door.
    Player: 这就是下一扇门。
    //: Narrator: You draw Carmen’s knife and stab him in front of three hundred guests.
    Narrator: 你拔出卡门的刀，当着三百位宾客，一刀捅进他胸口。
    //: Mask: Ah! Tell my mother... tell her that the soup was cold.
    Mask: 啊！告诉我母亲……告诉她，汤是凉的。 #fe_sad
    //: Vera: He’s taking his time.
    Vera: 他死得可真不着急。 #fe_surprised
    //: Player: He has only just begun.
    Player: 他才刚开了个头。 #fe_happy
    //: Narrator: The footmen need both hands to clap. You walk past them.
    Narrator: 男仆们得腾出两只手来鼓掌。你们从他们身边走了过去。
    //: Vera: Get up, young man. After two years in the sun you’ll catch cold.
    Vera: 起来吧，年轻人。晒了两年太阳，当心着凉。 #fe_happy
    CMD FadeToBG terrace
    //: Mask: Did she say “two years”?
    Mask: 她刚才是说“两年”？ #fe_surprised
- else:
    //: Player: Open that window. In act two I jump out of one.
    Player: 打开那扇窗。第二幕，我得跳窗。
    //: Mask: In act two there’s a mattress.
    Mask: 第二幕，窗下有床垫。
    //: Player: And here?
    Player: 这儿呢？
    //: Mask: My grandmother’s roses. They have won prizes.
    Mask: 我外婆的玫瑰。得过奖的。 #fe_sad
    CMD FadeToBG terrace
    //: Narrator: First you jump. Then, after some thought, he does.
    Narrator: 你先跳。他想了想，也跳了。
    //: Vera: Who is in my roses?
    Vera: 谁在我的玫瑰里？ #fe_angry
    //: Mask: Only Otto, madam! The watchman!
    Mask: 是奥托，夫人！守夜的奥托！ #fe_surprised
    //: Vera: Otto is standing next to me.
    Vera: 奥托就站在我旁边。
    //: Narrator: The window closes. It opens again, and a child’s scarf falls out.
    Narrator: 窗户关上了。又打开，掉下来一条小孩的围巾。
    //: Mask: This is my scarf. I was nine.
    Mask: 这是我的围巾。九岁那年的。 #fe_surprised
}
CMD Breadcrumb 3
//: Player: Later. It’s ten to twelve. I want to see it.
Player: 以后再说。差十分十二点。我先看看项链。
CMD ShowItem necklace
CMD ChangeInnerMonologueMode 1
//: Player: Nine years. It’s smaller than I remember.
Player: 九年了。比我记得的小。 #fe_sad
CMD ChangeInnerMonologueMode 0
//: Mask: Where will you keep it?
Mask: 你打算放哪儿？
//: Let him fasten it
* [PRICE_TIER 100 ID wz2_clasp 让他给你戴上]
    //: Mask: Hold still. This clasp really is ugly.
    Mask: 别动。这搭扣是真丑。 #fe_happy
    //: Player: It wants a fingernail and a sigh. She always did it like that.
    Player: 得用指甲掐一下，再叹口气。她从来都是这么扣的。
    //: Narrator: The fingernail is his. The sigh is yours.
    Narrator: 指甲是他的。叹气的是你。
    CMD ForceWearBag garnets
    //: Player: Well?
    Player: 怎么样？ #fe_shy
    //: Mask: It suits you. That wasn’t part of the plan.
    Mask: 你戴着好看。这不在计划里。 #fe_shy
    //: Player: What was the plan?
    Player: 计划是什么？
    //: Mask: Not to look.
    Mask: 不看你。
//: Hide it in your glove
* [FREE wz2_glove 藏进手套里]
    //: Player: In my glove. I don’t wear other people’s necklaces.
    Player: 就放手套里。别人的项链，我不戴。
    //: Mask: I thought it was your grandmother’s.
    Mask: 我以为是你外婆的。
    //: Player: That’s what I mean.
    Player: 我就是这个意思。 #fe_sad
-
//: Mask: Who took it from her?
Mask: 到底是谁拿走的？

// Nine years ago she had other clothes, no mask, and nothing round her neck.
CMD LockCloset
CMD ForceWearOutfit wz2_nineteen
CMD ForceWearHaircut ponytail
CMD ForceWearDecor default
CMD ForceWearBag default
CMD ChangeRecallMode 1
CMD FadeToBG street
CMD ChangeInnerMonologueMode 1
//: Player: The man in the shop put it on his scales, like cheese.
Player: 店里那人把它往秤上一放，像称奶酪。
//: Player: He asked if I was sure. I was nineteen. I was sure of everything.
Player: 他问我想好了没有。我十九岁，什么都想好了。
//: Player: It was worth one ticket to Lisbon. Second class.
Player: 换了一张去里斯本的车票。二等座。 #fe_sad
CMD ChangeInnerMonologueMode 0
CMD ChangeRecallMode 0
CMD FadeToBG terrace
CMD ForceWearFormerOutfit
CMD ForceWearFormerHaircut
{ somePreviousDecorate:
- "mask_swan":
    CMD ForceWearDecor mask_swan
- "mask_fox":
    CMD ForceWearDecor mask_fox
- "mask_moth":
    CMD ForceWearDecor mask_moth
}
{ somePreviousBag == "garnets":
    CMD ForceWearBag garnets
}
CMD UnlockCloset

//: Mask: That’s a long silence for such a short question.
Mask: 问题这么短，你沉默了这么久。
//: “I took it.”
* [FREE wz2_truth “我拿的。”]
    ~ told_truth = true
    //: Player: I took it. I wanted to see Lisbon.
    Player: 我拿的。我想看看里斯本。 #fe_sad
    //: Mask: And? What’s it like?
    Mask: 然后呢？里斯本什么样？ #fe_surprised
    //: Player: It rained for nine days. I looked at the trams.
    Player: 下了九天雨。我就看电车。
    //: Mask: So there are trams! I was never sure.
    Mask: 原来真有电车！我心里一直没底。 #fe_happy
//: “A thief.”
* [FREE wz2_lie “一个贼。”]
    //: Player: A thief. You wouldn’t know her.
    Player: 一个贼。你不认识她。
    //: Mask: Her?
    Mask: “她”？ #fe_surprised
    //: Player: Or him. It was dark.
    Player: 也许是“他”。天太黑了。 #fe_shy
    //: Mask: It always is.
    Mask: 这种时候，天总是黑的。
-
CMD Breadcrumb 4
//: Player: It’s warm.
Player: 它是热的。 #fe_surprised
//: Mask: So are you.
Mask: 你也是。
//: Player: Garnets stay cold. Glass gets warm.
Player: 石榴石是凉的。玻璃才会热。 #fe_angry
//: Mask: ...
Mask: ……
//: Player: I glue glass on sopranos for a living, Noel. What is this?
Player: 我就是靠给女高音粘玻璃吃饭的，诺埃尔。这是什么？
//: Mask: The roof was leaking into her bed. She called it refreshing.
Mask: 屋顶漏雨，直接漏在她床上。她说，清爽。 #fe_sad
//: Mask: I sold the real one and had this made. The roof is very good now.
Mask: 我把真的卖了，照样子做了这条。现在屋顶好得很。
//: Player: And Lisbon?
Player: 那里斯本呢？
//: Mask: I couldn’t sit opposite her at breakfast any more.
Mask: 早饭桌上，我没法再坐在她对面。 #fe_sad
//: Player: You robbed your own grandmother.
Player: 你偷你自己外婆的东西。 #fe_angry
{ told_truth:
    //: Mask: For a roof. You did it for trams.
    Mask: 为了屋顶。你呢，为了电车。 #fe_angry
    //: Player: I know what I did it for.
    Player: 我为了什么，我自己清楚。 #fe_sad
- else:
    CMD ChangeInnerMonologueMode 1
    //: Player: He did it for a roof. I did it for trams.
    Player: 他为了屋顶。我为了电车。 #fe_sad
    CMD ChangeInnerMonologueMode 0
}
//: Mask: At midnight she gives it to the opera, for a new curtain. A jeweller is coming.
Mask: 午夜，她要把它捐给歌剧院，换一块新幕布。会有珠宝匠来验货。
//: Player: So you didn’t need a partner. You needed a thief.
Player: 所以你要的不是搭档。你要的是个贼。 #fe_angry
//: Mask: At nine o’clock, yes.
Mask: 九点钟的时候，是。 #fe_shy
{ saw_face:
    //: Player: You’re making the face that you make at chairs. I can hear it.
    Player: 你又摆出那张跟椅子道歉的脸了。我听得出来。
}
{ stayed:
    //: Mask: You stayed, down there. I should have told you then.
    Mask: 刚才在下面，你没有走。那时候我就该告诉你。 #fe_sad
- else:
    //: Mask: You didn’t stay, down there. You were right.
    Mask: 刚才在下面，你没留下。你做得对。 #fe_sad
}
//: Player: On Sunday I would have hung a bottle round her neck.
Player: 差一点，星期天我就给外婆挂上个酒瓶子了。 #fe_sad
//: Player: Who has the real one?
Player: 真的在谁手里？
//: Mask: An old lady. She paid in small notes, out of a biscuit tin.
Mask: 一位老太太。付的全是零钱，从饼干盒里一张一张数出来的。 #fe_sad
//: Player: What was on the lid?
Player: 盒盖上画着什么？ #fe_surprised
//: Mask: On the lid? A windmill.
Mask: 盒盖上？一架风车。
-> END
