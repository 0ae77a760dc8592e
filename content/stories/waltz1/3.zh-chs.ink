// A Waltz for Thieves, chapter 3: Midnight, Unmasked

INCLUDE ../player.ink

// The name above what each of them says
//: Zola
CONST Zola = "佐拉"
//: Noel
CONST Mask = "诺埃尔"
//: Noel
CONST Noel = "诺埃尔"
//: Narrator
CONST Narrator = "旁白"
//: Finn
CONST Finn = "芬恩"
//: Vera
CONST Vera = "薇拉"
//: The Jeweller
CONST Tilda = "珠宝匠"

//: Rose
VAR player_name = "萝丝"

// from chapters 1 and 2
VAR gown = "wz1_page"
VAR tool = "thread"
VAR said = "cake"
VAR robbed_him = false
VAR held_on = false
VAR danced_in_dark = false
VAR saw_face = false
VAR stayed = false

VAR last_act = "wz1_page"  // who she is in the last act: wz1_countess, wz1_carmen, wz1_page
VAR said_goodbye = false   // took her time over it
VAR came_back = false      // stood up for him at midnight instead of running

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
CMD FadeToBG terrace
CMD ChangePhoneMode 1
//: Player: Zola, my grandmother’s tin. What’s on the lid?
Player: 佐拉，我外婆那个针线盒，盖子上画着什么？
//: Zola: A windmill. I’ve told you twice tonight. Nobody listens to the van.
Zola: 风车。今晚我都说两遍了。我在车里说话，就没人听。 #fe_angry
//: Player: What’s under the buttons?
Player: 纽扣底下呢？
//: Zola: Smaller buttons. Then the bottom. It sounds hollow.
Zola: 小一点的纽扣。再底下就是盒底。敲着是空的。
//: Player: Then it isn’t the bottom.
Player: 那就不是盒底。
//: Zola: Oh.
Zola: 哦。 #fe_surprised
//: Zola: Three red stones, and a really ugly...
Zola: 三颗红石头，还有一个丑得要命的……
//: Player: Don’t say it. Are they warm?
Player: 别说出来。石头热吗？
//: Zola: As a fish.
Zola: 热得像条鱼。
CMD ChangePhoneMode 0
//: Mask: So the old lady with the biscuit tin...
Mask: 所以，那位抱着饼干盒的老太太……
//: Player: Will be eighty on Sunday.
Player: 星期天满八十。 #fe_sad
//: Mask: I sold your grandmother her own necklace.
Mask: 我把你外婆的项链，卖给了你外婆。 #fe_sad
//: Player: What did you ask for it?
Player: 你要了多少？
//: Mask: A roof.
Mask: 一个屋顶。 #fe_shy
//: Player: She sews on buttons for a living. Where would she get a roof?
Player: 她靠给人钉纽扣过日子。上哪儿弄个屋顶去？
//: Mask: She paid in small notes. One of them was a button.
Mask: 她付的全是零钱。其中一枚，是纽扣。
//: Player: And you didn’t say anything?
Player: 你就没吭声？ #fe_angry
//: Mask: I gave her change.
Mask: 我还找了她零钱。 #fe_shy
//: Player: Two years ago, her piano went to the tuner’s.
Player: 两年前，她的钢琴送去调音了。
//: Mask: And?
Mask: 然后呢？
//: Player: It’s still there. She told me it was very flat.
Player: 到现在还没回来。她跟我说，难听得很。 #fe_sad
CMD ChangePhoneMode 1
//: Zola: For two years? And you believed that?
Zola: 调了两年？这你也信？ #fe_surprised
//: Player: She believed the cleaner’s.
Player: “送去洗了”，她不也信了？
//: Zola: Did she?
Zola: 她信了吗？
CMD ChangePhoneMode 0
//: Narrator: Inside, three hundred people are laughing about something else.
Narrator: 屋里，三百个人在笑。笑的是别的事。
CMD Breadcrumb 1
//: Mask: Take it home. It’s your grandmother’s.
Mask: 带回家吧。那是你外婆的。
//: Player: It’s your grandmother’s. She has the receipt.
Player: 那是你外婆的。她有发票。 #fe_angry
CMD ChangePhoneMode 1
//: Zola: An hour ago you both wanted it!
Zola: 一小时前，你们俩还抢来着！ #fe_angry
CMD ChangePhoneMode 0
//: Mask: Give me the glass one. I’ll put it back, and you’ll be gone before the jeweller comes.
Mask: 把玻璃的给我。我放回去。等珠宝匠来了，你早就走远了。
CMD ForceWearBag default
//: Player: And what will you tell the jeweller?
Player: 那你跟珠宝匠怎么说？
//: Mask: I’ve been thinking about that for two years.
Mask: 这个问题，我想了两年。
//: Player: What have you thought of?
Player: 想出什么来了？
//: Mask: Lisbon.
Mask: 里斯本。 #fe_shy
//: Narrator: It’s seven minutes to twelve.
Narrator: 差七分十二点。
//: Mask: Then this is goodbye.
Mask: 那么，该道别了。 #fe_sad
//: Say it properly
* [PRICE_TIER 2 ID wz3_goodbye 好好道个别]
    ~ said_goodbye = true
    { danced_in_dark:
        //: Player: Last time, your mask got there first.
        Player: 上回，你的面具抢先了一步。
        //: Mask: It’s very keen.
        Mask: 它性子急。 #fe_shy
    - else:
        //: Player: Bend down. You’re too tall to say goodbye to.
        Player: 弯下来点。你太高了，道个别都够不着。
        //: Mask: People usually wave.
        Mask: 一般人挥挥手就行。 #fe_shy
    }
    //: Narrator: You push the mask up to his forehead. It looks surprised there.
    Narrator: 你把面具推到他额头上。面具一脸惊讶。
    { saw_face:
        //: Player: Hello again.
        Player: 又见面了。
        //: Noel: You said you couldn’t rob anybody next to this face.
        Noel: 你说过，旁边摆着这么一张脸，你下不了手。 #fe_shy
        //: Player: I’ve finished robbing.
        Player: 我已经收手了。
    - else:
        //: Player: So that’s you.
        Player: 原来你长这样。
        //: Noel: I’m afraid so.
        Noel: 抱歉，就长这样。 #fe_shy
    }
    CMD ShowItem goodbye
    //: Narrator: Behind the hedge, the watchman takes a great interest in his sandwich.
    Narrator: 树篱后面，守夜人忽然对他的三明治产生了浓厚的兴趣。
    CMD ChangePhoneMode 1
    //: Zola: Why is it so quiet? Is it a nice quiet?
    Zola: 怎么这么安静？是好的那种安静吗？ #fe_happy
    CMD ChangePhoneMode 0
    //: Noel: Was that goodbye?
    Noel: 这就算道别了？
    //: Player: I’m not sure that I did it right.
    Player: 我也不知道，做得对不对。 #fe_shy
    //: Narrator: You do it again, to be on the safe side.
    Narrator: 保险起见，你们又道别了一遍。
//: Shake hands
* [FREE wz3_shake 握个手]
    //: Player: It was nice robbing you.
    Player: 很高兴偷到你家。
    //: Mask: Do come again.
    Mask: 欢迎下次光临。 #fe_happy
    //: Narrator: He shakes your hand for rather a long time. Then he gives it back.
    Narrator: 他握着你的手，握了好一会儿，才把手还给你。
-
//: Finn: I was never here. But the lady in the van has sent you a necklace.
Finn: 我没来过这儿啊。不过，车里那位让我给你捎条项链。
//: Player: Where is it?
Player: 在哪儿？
//: Finn: Nobody searches bread. It’s in a roll.
Finn: 谁也不会去搜面包。藏在一个小面包里了。 #fe_happy
//: Player: In which roll?
Player: 哪一个？
//: Finn: It’s a beautiful roll. It’s just that I was tired, and...
Finn: 面包是个好面包。就是刚才我太困，所以……
//: Mask: Finn. Where are the rolls?
Mask: 芬恩。面包呢？
//: Finn: In the ballroom. They’re going very well.
Finn: 在舞厅。大家抢着吃呢。 #fe_shy
//: Narrator: You’ve said goodbye. Now you both have to go through the same door.
Narrator: 你们刚道完别。现在，得进同一扇门。

CMD Breadcrumb 2
{ gown:
- "wz1_countess":
    //: Finn: But they’re all looking for the Countess. They want to hear the rest of her letter.
    Finn: 不过，人人都在找伯爵夫人。那封情书，他们想听下半段。
- "wz1_carmen":
    //: Finn: But they’re all looking for Carmen. They want to see the murder again.
    Finn: 不过，人人都在找卡门。那场凶杀，他们想再看一遍。
- else:
    //: Finn: But they’re all looking for the page. The gardener has his footprint, in a rose.
    Finn: 不过，人人都在找那个小侍从。园丁手里有他的脚印，印在一朵玫瑰上。
}
//: Finn: So the lady in the van has sent the other costumes, too. They’re in the bread basket.
Finn: 所以，车里那位把另外几套戏服也捎来了。就在面包筐里。
CMD OpenCloset ball wz1_page last_act
{ last_act == gown:
    //: Finn: But that’s exactly who they’re looking for!
    Finn: 可他们找的就是这一位啊！ #fe_surprised
    //: Player: Nobody looks for somebody who comes back.
    Player: 谁会去找一个自己走回来的人？
}
CMD ChangePhoneMode 1
{ last_act:
- "wz1_countess":
    //: Zola: The Countess, last act. She forgives them all. It takes her one line.
    Zola: 伯爵夫人，最后一幕。她原谅了所有人。只用了一句词。
    //: Player: It’s a very good line.
    Player: 那句词写得好。
- "wz1_carmen":
    //: Zola: Carmen, last act. She could run away. She never does.
    Zola: 卡门，最后一幕。她明明可以逃。她从来不逃。
    //: Player: Every Thursday I think she will.
    Player: 每个星期四，我都觉得她会。
- else:
    //: Zola: The page, last act. He goes into the garden and kisses the wrong person.
    Zola: 小侍从，最后一幕。他溜进花园，吻错了人。
    //: Player: It was dark. It could happen to anybody.
    Player: 天黑嘛，谁都难免。 #fe_shy
}
CMD ChangePhoneMode 0

CMD PlayMusic suspense
CMD FadeToBG ballroom
//: Narrator: Forty guests are eating rolls. One of them will need a dentist.
Narrator: 四十位客人在吃小面包。其中一位，回头得去看牙医。
{ tool:
- "scissors":
    //: Narrator: You cut thirty-nine rolls in half for thirty-nine people. They praise the service.
    Narrator: 你替三十九个人，把三十九个小面包一剪两半。他们夸这儿服务周到。
    //: Mask: Nothing but cinnamon. Where’s the last one?
    Mask: 除了肉桂，什么都没有。最后一个呢？ #fe_surprised
- "magnet":
    //: Narrator: You walk past the plates with the magnet in your glove. On one of them, a roll sits up.
    Narrator: 你把磁铁藏在手套里，从一只只盘子旁边走过。有只盘子里，小面包坐了起来。
    //: Player: The clasp is iron.
    Player: 搭扣是铁的。 #fe_happy
    //: Mask: I take back everything I’ve said about it. Whose plate is that?
    Mask: 我说过它的坏话，全部收回。那是谁的盘子？ #fe_surprised
- else:
    //: Narrator: You stick your needle into thirty-nine rolls. “Not quite done,” you say each time.
    Narrator: 你拿针扎了三十九个小面包，每扎一个都说：“还差点儿火候。”
    //: Mask: They’re thanking you. Where’s the last one?
    Mask: 他们还谢你呢。最后一个在哪儿？ #fe_surprised
}
CMD TimerStart 8 2
//: Vera: There you are. Sit down. I was just about to bite into something.
Vera: 你来啦。坐。我正要下嘴呢。
//: “May I have your roll?”
* [FREE wz3_roll “您的面包能给我吗？”]
    { said == "big":
        //: Vera: Is there something wrong with it?
        Vera: 它有什么毛病？
        //: Player: It’s too big.
        Player: 太大了。 #fe_shy
    - else:
        //: Vera: First my cake, and now my roll. Does nobody feed you?
        Vera: 先惦记我的蛋糕，又惦记我的面包。家里没人给你饭吃？
        //: Player: My grandmother. On Sundays.
        Player: 有，我外婆。星期天给。 #fe_shy
    }
//: Let her bite
* [FREE wz3_bite 让她咬]
    //: Narrator: She bites. Something cracks. It isn’t the roll.
    Narrator: 她一口咬下去。嘎嘣一声。不是面包。
    //: Player: Is it good?
    Player: 好吃吗？ #fe_shy
    //: Vera: It has character.
    Vera: 有骨气。
-
//: Vera: Take it. It’s too hard for me.
Vera: 拿去吧。我咬不动。
//: Vera: Give it to your grandmother. She has excellent teeth.
Vera: 带给你外婆。她牙口好着呢。 #fe_happy
CMD ChangeInnerMonologueMode 1
//: Player: How does she know about my grandmother’s teeth?
Player: 我外婆牙口好不好，她怎么知道？ #fe_surprised
CMD ChangeInnerMonologueMode 0

CMD Breadcrumb 3
//: Narrator: The clock strikes twelve, four minutes early. Vera takes her finger off it.
Narrator: 钟敲了十二下，早了四分钟。薇拉把手指从指针上拿开。
//: Vera: Midnight! That’s enough lying for one evening. Masks off!
Vera: 午夜到了！一个晚上，撒这么多谎也够了。摘面具！
CMD ForceWearDecor default
//: Mask: She can’t begin yet. I still have the glass one in my pocket!
Mask: 她现在还不能开始。玻璃的那条还在我口袋里！ #fe_surprised
//: Vera: And here, for the opera’s new curtain, is my necklace.
Vera: 为了歌剧院的新幕布，请看，我的项链。
//: Narrator: She opens the red case. It’s very red, and there’s nothing in it.
Narrator: 她打开红匣子。匣子真红。里面什么也没有。
//: Vera: How interesting. Shut the doors. One of you has taken something.
Vera: 有意思。把门关上。你们当中，有人拿了东西。
//: Narrator: All over the room, spoons are quietly put back on the tables.
Narrator: 满屋子的勺子，悄悄回到了桌上。
//: Vera: Nineteen. Thank you. But I meant the necklace.
Vera: 十九把。谢谢。不过，我说的是项链。
CMD ChangePhoneMode 1
//: Zola: Is it “chandelier”? It sounds like “chandelier”.
Zola: 这算“枝形吊灯”吗？我听着挺“枝形吊灯”的。
CMD ChangePhoneMode 0
//: Narrator: Somebody walks out into the light, and pulls at his mask.
Narrator: 有人走到灯光底下，伸手去扯自己的面具。
{ saw_face:
    //: Narrator: You tied that bow yourself. It opens at once, as if it had been waiting.
    Narrator: 那个蝴蝶结是你亲手系的。一扯就开，好像就等这一下。
- else:
    //: Narrator: It’s a double knot. Three hundred people wait. Somebody lends him a fork.
    Narrator: 打的是双结。三百个人等着。有人借了他一把叉子。
}
//: Noel: I took it.
Noel: 我拿的。
//: Vera: You can’t have. You’re in Lisbon.
Vera: 不可能。你在里斯本。
//: Noel: I came back.
Noel: 我回来了。 #fe_shy
//: Vera: By tram?
Vera: 坐电车回来的？
//: Noel: Ah.
Noel: 啊。 #fe_surprised
//: Vera: And where’s the lady you’re engaged to?
Vera: 跟你订婚的那位小姐呢？
//: Noel: She had to catch a train.
Noel: 她要赶火车。 #fe_sad
//: Narrator: He looks at everybody except you. So everybody else does, too.
Narrator: 他谁都看，就是不看你。于是别人也都不看你。
//: Narrator: Nobody has shut the terrace door. You have what you came for.
Narrator: 露台的门没人关。你要的东西，已经到手了。
//: “I missed my train.”
* [FREE wz3_missed “我没赶上火车。”]
    ~ came_back = true
    //: Player: It left without me.
    Player: 火车没等我。 #fe_shy
    //: Narrator: Six hundred eyes. It’s exactly as bad as you thought.
    Narrator: 六百只眼睛。果然跟你想的一样可怕。
    { robbed_him:
        //: Vera: He has no card. Who let him in?
        Vera: 他没有请柬。谁放他进来的？
        //: Player: I did. He’s my guest.
        Player: 我。他是我带来的。
    - else:
        //: Vera: And what is this to you?
        Vera: 这跟你有什么关系？
        //: Player: We’re engaged. We share everything.
        Player: 我们订婚了，什么都不分你我。
    }
    { last_act:
    - "wz1_countess":
        //: Vera: A countess who stays for a thief. I know that opera. It’s long.
        Vera: 为一个贼留下来的伯爵夫人。这出戏我看过。长着呢。
    - "wz1_carmen":
        //: Vera: Carmen. You know how it ends, if you stay?
        Vera: 卡门。留下来是什么下场，你知道吧？
        //: Player: Every Thursday.
        Player: 每星期四都来一回。
    - else:
        //: Vera: Two pairs of trousers. At last nobody will tread on a hem.
        Vera: 两个都穿裤子。总算没人踩裙摆了。 #fe_happy
    }
    //: Vera: Then dance. I think better in three-four time.
    Vera: 那就跳舞吧。一跳三拍子，我脑子就转得快。
    CMD PlayMusic waltz
    CMD ShowItem last_waltz
    //: Noel: The door was open.
    Noel: 门明明开着。 #fe_surprised
    { said_goodbye:
        //: Noel: And we’d said goodbye. Twice.
        Noel: 而且我们道过别了。两遍。
        //: Player: I told you that I wasn’t doing it right.
        Player: 我就说嘛，我做得不对。 #fe_shy
    }
    { robbed_him:
        //: Player: Your card says “and guest”.
        Player: 你请柬上写着“可携伴一位”。
    - else:
        //: Player: You said June.
        Player: 你说过，六月。
    }
    { danced_in_dark:
        //: Noel: This time there’s music.
        Noel: 这回有音乐了。 #fe_happy
        //: Player: I liked it better when you counted.
        Player: 我还是喜欢你数拍子。
    }
    { stayed:
        //: Noel: You’re always staying. How do you make a living?
        Noel: 你回回都不走。这样做贼，吃得上饭吗？ #fe_happy
    - else:
        //: Noel: At the vault, you didn’t stay.
        Noel: 在金库那会儿，你可没留下。 #fe_happy
        //: Player: I’m trying the other thing.
        Player: 这回，我试试留下。
    }
    //: Vera: Left foot, Noel. So who took it?
    Vera: 左脚，诺埃尔。说吧，谁拿的？
    //: Player: I did.
    Player: 我。
    //: Noel: She didn’t. I did!
    Noel: 不是她。是我！ #fe_angry
    //: Vera: In turn, please. It’s a waltz.
    Vera: 一个一个来。跳华尔兹呢。
    //: Narrator: She hugs you both. In her handbag, two hands meet.
    Narrator: 她一把搂住你们俩。在她的手提包里，两只手碰上了。
    //: Noel: That’s my thumb.
    Noel: 那是我的拇指。 #fe_surprised
    //: Player: What are you doing in there?
    Player: 你在里头干什么？
    //: Noel: I’m putting the glass one back. And you?
    Noel: 把玻璃的放回去。你呢？
    //: Player: The real one. Now the jeweller can come.
    Player: 放真的。珠宝匠可以来了。
    { held_on:
        //: Noel: At nine o’clock you fought me for this bag. Now you’re filling it.
        Noel: 九点钟，你为了这只包跟我动手。现在倒往里添东西。 #fe_sad
    - else:
        //: Noel: You’re letting go again.
        Noel: 你又松手了。 #fe_sad
    }
    //: Noel: And Sunday?
    Noel: 那星期天呢？
    //: Player: I’ll think of something.
    Player: 我会想出办法的。
    //: Noel: Not Lisbon.
    Noel: 别又想出个里斯本。
    CMD ChangePhoneMode 1
    //: Zola: There’s an old lady in the van. She says she’s the jeweller, and the gate’s shut.
    Zola: 车里来了位老太太。她说她是珠宝匠，可大门关着。
    //: Zola: And she says: “What a pretty chandelier.”
    Zola: 她还说：“多漂亮的枝形吊灯。” #fe_surprised
    CMD ChangePhoneMode 0
    //: Player: Zola. No.
    Player: 佐拉。别。 #fe_surprised
//: Run
* [FREE wz3_run 逃跑]
    //: Narrator: Nobody stops you. Nobody even looks. It’s the perfect burglary.
    Narrator: 没人拦你。连看都没人看。这一票，堪称完美。
    CMD PlayMusic night
    CMD FadeToBG terrace
    //: Narrator: You run across the grass with a roll in your hand. Behind you they’re playing a waltz.
    Narrator: 你跑过草地，手里攥着一个小面包。身后，华尔兹响了起来。
    { last_act == "wz1_carmen":
        //: Narrator: So this is what it’s like when Carmen runs. Nobody has written any music for it.
        Narrator: 原来卡门逃走，是这么回事。从来没人给这一段写过曲子。
    }
    //: Zola: Get in! There’s a lady on your seat. She says she’s the jeweller.
    Zola: 上车！有位老太太坐了你的位子。她说她是珠宝匠。 #fe_shy
    //: Tilda: You’ve been to a ball, and you bring home a roll?
    Tilda: 去了趟舞会，就带个面包回来？
    //: Player: What are you doing here?
    Player: 你怎么在这儿？ #fe_surprised
    //: Tilda: I’m expected. Where’s the tall one?
    Tilda: 人家等着我呢。那个高个儿呢？
    //: Player: He’s... still dancing.
    Player: 他……还在跳舞。 #fe_sad
    //: Tilda: By himself?
    Tilda: 一个人跳？
    //: Narrator: You look at your roll.
    Narrator: 你低头看了看手里的面包。
    //: Tilda: What a pretty chandelier they have up there.
    Tilda: 上头那盏枝形吊灯，多漂亮。
    //: Zola: She said it!
    Zola: 她说了！ #fe_surprised
    //: Player: Zola, I’m already out!
    Player: 佐拉，我都出来了！ #fe_surprised
-
//: Narrator: It was a small hedge.
Narrator: 树篱本来就不大。

CMD PlayMusic suspense
CMD FadeToBG ballroom
CMD Breadcrumb 4
//: Narrator: First the terrace door comes in, then the hedge, and then a baker’s van.
Narrator: 先进来的是露台的门，然后是树篱，最后是一辆货真价实的面包车。
//: Finn: I’ve never seen that van. It has my name on it, but I’ve never seen it.
Finn: 这车我没见过。上头写着我的名字，可我没见过。 #fe_shy
//: Vera: At last. The jeweller.
Vera: 总算来了。珠宝匠。
//: Narrator: Somebody small climbs out, with a magnifying glass, and with leaves in her hair.
Narrator: 车上爬下来一个小个子，手里拿着放大镜，头发里插着树叶。
//: Tilda: Good evening. Which of you is the necklace?
Tilda: 晚上好。哪位是项链？
//: Noel: That’s the lady with the tin.
Noel: 就是那位抱着饼干盒的老太太。 #fe_surprised
//: Player: That’s my grandmother.
Player: 那是我外婆。
-> END
