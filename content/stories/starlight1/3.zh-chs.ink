// Salt & Starlight, chapter 3: The Tide Wants Him Back

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "旁白"
CONST Star = "VAR star_name"
//: Father
CONST Father = "父亲"
//: Pim
CONST Pim = "皮姆"
//: Mrs. Delamere
CONST Delamere = "德拉梅尔夫人"

//: Ida
VAR player_name = "艾达"
//: Otto
VAR star_name = "奥托"

// From chapters 1 and 2
VAR net_cut = false
VAR hands = "mittens"
VAR told_truth = false
VAR asked_to_stay = false
VAR is_switch = false
VAR scolded_sea = false

// Chapter 4 remembers these.
VAR words_back = false  // took the eleven words out of the sea's handbag
VAR button = false      // lent him a button, and wants it back
VAR gave = "tea"        // what she offered for him: tea, gulls, job
VAR wanted = "nobody"   // whom she asked for when the tide turned: father, star, nobody
VAR counted = false     // counted the stairs with him; otherwise she knocked on the water

VAR dressed = ""        // what she wore for soup, at four in the morning

CMD PlayMusic undertow
// Whoever reads this again may still wear the clothes of later chapters.
{outfit != "sl2_velvet":
  CMD ForceWearOutfit sl2_suit
}
CMD FadeToBG kitchen
//: Narrator: There are four cups on the table. You own three.
Narrator: 桌上有四只杯子。你家只有三只。
//: Delamere: I brought one from the Augusta. They had finished.
Delamere: 有一只，是我从奥古斯塔号上带来的。那边的人都喝完了。
//: Narrator: She pours for you, for your guest and for herself. Then she pours for the glove.
Narrator: 她给你倒茶，给你的客人倒，给自己倒。然后，给那只手套也倒了一杯。
//: Player: It’s still warm.
Player: 还是温的。 #fe_surprised
//: Delamere: He’s only just taken it off.
Delamere: 他刚摘下来。
//: Player: Eleven years ago.
Player: 十一年前摘的。 #fe_angry
//: Delamere: He hasn’t noticed. I keep things exactly as they fall.
Delamere: 他没察觉。落下来什么样，我就收着什么样。
//: Narrator: In all four cups, the tea leans a little towards her.
Narrator: 四只杯子里，茶都朝她那边歪着一点。
//: Delamere: Now, the young man. He fell into me on Sunday.
Delamere: 好了，说说这位年轻人。星期天，他落到了我这儿。
//: Star: Only for a moment. I was on fire.
Star: 就一小会儿。我当时着火了。
//: Delamere: One remembers that sort of thing.
Delamere: 这种事，谁忘得了呢。 #fe_happy
{asked_to_stay:
  //: Player: He’s staying. I’ve asked him.
  Player: 他不走。我留他了。 #fe_angry
  //: Delamere: And I’ve climbed forty stairs.
  Delamere: 我可是爬了四十级台阶。
- else:
  //: Player: He’s going home. Upwards.
  Player: 他要回家。往上走。 #fe_angry
  //: Delamere: So I heard. He’s been going for an hour.
  Delamere: 听说了。走了一个钟头，还在这儿。
}
//: Player: The whole coast steers by him!
Player: 整条海岸的船，都认着他走！ #fe_angry
//: Delamere: I know. Without him, people drop in so much more often.
Delamere: 我知道。他不在，下来坐坐的人多了不少。 #fe_happy
//: Player: What’s found on the shore belongs to the finder. That’s the law. Paragraph twelve.
Player: 岸上捡到的，归捡的人。这是法律。第十二条。
//: Delamere: I was there before the paragraphs, dear.
Delamere: 亲爱的，我在的时候，还没有第一条呢。
//: Delamere: But I’ve had your tea, and I don’t like to owe anybody anything.
Delamere: 不过，我喝了您的茶。我不喜欢欠人情。
//: Delamere: So I’ll leave you one of them. One comes down with me, one stays for breakfast.
Delamere: 所以，两个里头，我给您留一个。一个跟我下去，一个留下吃早饭。
//: Narrator: She says it as one offers somebody the last biscuit.
Narrator: 听她的口气，像在让人吃最后一块饼干。
//: Player: When?
Player: 什么时候？
//: Delamere: When I turn.
Delamere: 等我转身的时候。
//: Player: At a quarter past six.
Player: 六点一刻。 #fe_sad
//: Delamere: You know my hours!
Delamere: 您记得我的作息！ #fe_surprised
{scolded_sea:
  //: Delamere: And I do have a clock. I have four hundred. It’s just that they’ve all stopped.
  Delamere: 还有，我家是有钟的。四百只呢。只不过都停了。
}
//: Delamere: You’ll want to hear him first. One shouldn’t take anything unheard.
Delamere: 您总得先听听他的声音。没验过货，怎么好收呢。
//: Narrator: She puts her cup on the radio. It begins to hiss, like a shell.
Narrator: 她把杯子搁在收音机上。收音机沙沙地响起来，像一只海螺。
CMD ChangePhoneMode 1
//: Father: Lighthouse? It’s thick as wool out here. I’ll be ten minutes late.
Father: 灯塔吗？外头这雾，厚得能织毛衣。我晚十分钟到。 #fe_happy
//: Narrator: For eleven winters you’ve known what you would say.
Narrator: 第一句话该说什么，你想了十一个冬天。
//: Player: Have you got your scarf on?
Player: 围巾围上了吗？ #fe_sad
//: Father: Yes, but I’ve lost a glove. The other’s with you, on the log. Don’t let the soup near it.
Father: 围上了，可手套丢了一只。另一只在你那儿，搁在日志上。别让汤溅着。
//: Player: I won’t.
Player: 不会的。
//: Father: Are the three men home?
Father: 那三个人到家了吗？
//: Player: They’re home.
Player: 到家了。
//: Father: The small one, too? I lent him my cap.
Father: 小的那个呢？我把帽子借给他了。
//: Player: He’s wearing it.
Player: 他戴着呢。
//: Father: I can’t see the lamp. Tell me that supper’s ready, and I’ll find the stairs.
Father: 我看不见灯。你喊我吃晚饭，我就找得着台阶。
//: Player: I’m telling you. I tell you every year!
Player: 我在喊。我年年都喊！ #fe_sad
//: Father: Nothing. Not a glimmer. Tell me ag...
Father: 什么都没有。一点亮都没有。你再喊我一……
CMD ChangePhoneMode 0
//: Narrator: Then it’s only a radio.
Narrator: 然后，它又只是一台收音机了。
//: Player: He’s never seen it.
Player: 他从来没看见过。
//: Delamere: How could he? It fell into me.
Delamere: 他怎么看得见呢？都落到我这儿了。 #fe_surprised
{bag == "shell":
  //: Delamere: May I have my bag for a moment? You’ve carried it about all evening.
  Delamere: 我的手提包，能借我用一下吗？您都提了一晚上了。
  CMD ForceWearBag default
- else:
  //: Delamere: Would you pass me my bag? The shell, behind your door.
  Delamere: 麻烦您，把我的手提包递给我。门背后那只贝壳。
  //: Player: That washed up in spring. I keep pegs in it.
  Player: 那是春天冲上岸的。我拿它装衣夹。
}
//: Narrator: It has always rattled. You thought that was sand.
Narrator: 它一晃就响。你一直以为是沙子。
//: Narrator: She shakes it. Ten small lights roll out between the cups. They go on and off.
Narrator: 她抖了抖。十粒小小的光滚出来，落在杯子中间，一亮一灭。
//: Delamere: And this one’s from Sunday. I had it up my sleeve.
Delamere: 这一粒是星期天的。我还揣在袖子里。
//: Narrator: You’d know that wrist anywhere. One of them says “super”. You had a fever that winter.
Narrator: 自己的手笔，你一眼就认得。有一粒说的是“早饭”。那年冬天，你在发烧。
//: Star: So there was a queue.
Star: 原来，真的要排队。
//: Player: Those were for my father!
Player: 那是给我爸的！ #fe_angry
//: Delamere: There was no name on them.
Delamere: 上面没写名字。
//: Delamere: I’m not often asked out. I put them on my table. Nothing else burns down there.
Delamere: 很少有人请我吃饭。我把它们摆在桌上。下面别的都点不着。 #fe_sad
//: Take them back
* [FREE sl3_back 拿回来]
  ~ words_back = true
  //: Narrator: You hold out your hand. She counts them into it, one by one.
  Narrator: 你伸出手。她一粒一粒，数到你手心里。
  //: Delamere: Then it will stay dark at my table.
  Delamere: 那我桌上，又要黑着了。 #fe_sad
  //: Player: It’s been dark at mine.
  Player: 我桌上一直黑着。
//: Leave them to her
* [FREE sl3_leave 留给她]
  //: Player: Keep them. It was only ever potato soup.
  Player: 您留着吧。说来说去，也就是土豆汤。
  //: Delamere: I always wondered what there’d be.
  Delamere: 我一直在猜，会有什么吃的。 #fe_happy
-
//: Delamere: A quarter past six, then. I’ll wait on the stairs. Don’t get up.
Delamere: 那就六点一刻。我在楼梯上等。请留步。
//: Narrator: She takes her cup with her. Outside, the sea moves over to make room for her.
Narrator: 她把杯子也带走了。外面，海往边上挪了挪，给她腾地方。

CMD PlayMusic herring
CMD PanToBG stairs
CMD Breadcrumb 1
//: Narrator: At midnight you tiptoe past her, to the dinghy. It’s tied to your banister.
Narrator: 半夜，你们踮着脚，从她身边溜过去，上了小船。船就拴在你家扶手上。
CMD FadeToBG reef
//: Player: In half an hour we’ll be across. Not a sound.
Player: 半个钟头就到对岸。一点声音都别出。
//: Star: May I ask what we’ll be rowing on?
Star: 请问，我们是在什么上面划？
//: Player: No.
Player: 别问。
//: Row as hard as you can
* [FREE sl3_row 拼命划]
  //: Narrator: You row for an hour. The lighthouse gets no smaller.
  Narrator: 你划了一个钟头。灯塔一点也没变小。
  //: Star: It’s a very loyal house.
  Star: 你家这房子，真忠心。
//: Act like driftwood
* [FREE sl3_drift 装成浮木]
  //: Narrator: You lie flat and drift, in a casual way. The lighthouse drifts along.
  Narrator: 你们躺平了，漫不经心地漂着。灯塔也跟着漂。
  //: Star: Does driftwood talk?
  Star: 浮木会说话吗？
  //: Player: No.
  Player: 不会。
  //: Star: Then I won’t mention the wave behind you.
  Star: 那你背后那道浪，我就不提了。
-
//: Narrator: Over the reef he leans out to look.
Narrator: 到了礁石上方，他探出身子往下看。
//: Player: Don’t fall in. Again.
Player: 别掉下去。你有前科。
//: Narrator: He laughs, and the light goes down, all forty fathoms.
Narrator: 他笑了。光往下沉，一直沉到四十英寻的海底。
//: Narrator: At the bottom stands a long white table. A man is walking round it. He’s setting out a second plate.
Narrator: 海底摆着一张白色的长桌。有个人绕着桌子走。他在摆第二只碗。
//: Narrator: From up here, he’s as small as a spoon.
Narrator: 从上面看，他只有勺子那么大。
//: Star: You’re leaning a long way out.
Star: 你探得太远了。 #fe_surprised
//: Player: I’m only looking.
Player: 我就看看。
//: Narrator: He holds on to your belt until it’s dark again.
Narrator: 他攥着你的腰带，直到下面又黑了。
//: Narrator: Then there’s a lantern. It’s Pim in the post boat, at one in the morning.
Narrator: 接着，亮起一盏提灯。凌晨一点，是皮姆和他的邮船。
//: Pim: What are you doing here? Is that him? Are you eloping?
Pim: 你们在这儿干什么？那是他吗？你们要私奔？ #fe_surprised
//: Player: What are you doing here?
Player: 你在这儿干什么？
//: Pim: Me? Fishing!
Pim: 我？钓鱼！ #fe_shy
//: Narrator: He has no net and no rod. He has a rope, a blanket and a bun.
Narrator: 他没带渔网，也没带鱼竿。他带了一根绳子，一条毯子，一个小面包。
//: Pim: I’ve sold eighty tickets for tomorrow! When does he shine? Does he do birthdays?
Pim: 明天的票，我卖了八十张！他几点发光？过生日能请他吗？
//: Player: Go home, Pim. And pull your cap down. It’s cold.
Player: 回家吧，皮姆。帽子往下拉拉。天冷。
//: Narrator: Then the sea picks up your boat, quite gently, and puts it back on your stairs.
Narrator: 这时，海把你们的船轻轻托起来，放回了你家楼梯上。
CMD FadeToBG stairs
//: Delamere: Did you have a nice outing?
Delamere: 出去散心，还愉快吗？ #fe_happy
//: Narrator: She hands you a towel. It’s wet.
Narrator: 她递给你一条毛巾。湿的。

CMD PlayMusic lamplight
CMD FadeToBG lamp
//: Narrator: He goes as far from her as your house allows. He sits down on stair ninety-seven.
Narrator: 这屋子里，离她最远的地方，是第九十七级台阶。他坐在那儿。
//: Star: Is there nothing above this one?
Star: 这一级上面，没有了吗？
//: Player: They ran out of stone.
Player: 石头用完了。
{asked_to_stay:
  //: Star: You asked me to stay. But I’m sitting in somebody’s place.
  Star: 你让我留下。可我占了别人的位子。 #fe_sad
  //: Player: You’re sitting on a stair.
  Player: 你占的是台阶。
- else:
  //: Star: I could go home her way. It’s the same, only in the other direction.
  Star: 我也可以走她那条路回家。都一样，只是方向相反。 #fe_sad
  //: Player: It’s wet.
  Player: 那条路湿。
}
//: Narrator: On the desk lies the log. He reads as he eats: everything, and in the right order.
Narrator: 桌上放着日志。他看东西跟吃饭一样：按顺序来，一点不剩。
//: Star: “Fog. Soup.” You’ve written that four thousand times.
Star: “雾。汤。”你写了四千遍。
//: Player: It was foggy.
Player: 是有雾嘛。
//: Star: And here, on Monday: “Laughed.” On Tuesday, too. And twice on Wednesday.
Star: 还有这儿，星期一：“笑了。”星期二也是。星期三，两次。
//: Player: I have to put down whatever’s unusual.
Player: 异常情况，都得登记。 #fe_shy
//: Narrator: He turns back eleven winters, to another handwriting. He closes the book.
Narrator: 他往回翻了十一个冬天，翻到另一个人的笔迹。他把本子合上了。
//: Star: That night, there was fog.
Star: 那天夜里，有雾。
//: Player: How do you know?
Player: 你怎么知道？ #fe_surprised
//: Star: I was on duty.
Star: 那晚是我值班。 #fe_sad
//: Star: From above it was all white. I remember thinking how pretty it was.
Star: 从上面看，白茫茫一片。我记得，我当时还想：真好看。
//: Narrator: You wipe the lens. It’s clean.
Narrator: 你擦了擦透镜。透镜本来就是干净的。
//: Player: I swore at you, all that winter.
Player: 那一整个冬天，我都在骂你。
//: Star: I thought that was for the gulls.
Star: 我以为你骂的是海鸥。
//: Player: They got the rest.
Player: 剩下的才归它们。 #fe_shy
//: Narrator: It’s cold up here. His collar is open, as always.
Narrator: 塔顶上冷。他的领口照旧敞着。
//: Sew a button on his collar
* [PRICE_TIER 2 ID sl3_button 给他的领口缝颗扣子]
  ~ button = true
  //: Player: There’s a button missing.
  Player: 你少了颗扣子。
  //: Star: There never was one. Most people are too far away to notice.
  Star: 从来就没有过。一般人离得太远，看不出来。
  //: Narrator: You have one from your father’s oilskin, with an anchor on it.
  Narrator: 你有一颗，是你父亲雨衣上的，上面有个锚。
  //: Player: I can’t thread it. The lamp keeps going away.
  Player: 线穿不进去。这灯老是转走。
  //: Star: Then say something.
  Star: 那你说点什么。
  //: Player: I’m good with people.
  Player: 我这人，人缘很好。
  //: Star: I’m sorry. It’s the way you say it.
  Star: 对不起。你说得太一本正经了。 #fe_happy
  //: Narrator: The thread goes through on the first try.
  Narrator: 线一下就穿过去了。
  //: Player: Hold still.
  Player: 别动。
  //: Star: I held still for nine thousand years. It was easier.
  Star: 我九千年没动过。那时候容易多了。 #fe_shy
  //: Narrator: To bite off the thread, you have to lean your head against him.
  Narrator: 要咬断线头，就得把头靠到他身上。
  //: Player: You’re ticking.
  Player: 你在滴答响。 #fe_surprised
  //: Star: It began on Monday. Is it dangerous?
  Star: 星期一开始的。危险吗？
  //: Player: Only at the end.
  Player: 只有最后一下危险。
  //: Narrator: The thread is off. Your head stays where it is, in case there’s another one.
  Narrator: 线断了。你的头还靠在那儿，万一还有一根呢。
  //: Player: That button’s only lent. I want it back.
  Player: 扣子是借你的。要还。 #fe_shy
  //: Star: Then I’ll have to bring it.
  Star: 那我就得亲自来还。
//: Carry up some coal
* [FREE sl3_coal 再搬点煤上来]
  //: Narrator: There’s enough coal for a week. You fetch some more, the two of you, without a word.
  Narrator: 煤够烧一个星期。你们俩又去搬了些，一句话也没说。
  //: Star: Was something wrong with the old coal?
  Star: 原来的煤，有什么不好吗？
  //: Player: It was lonely.
  Player: 它们孤单。 #fe_shy
  //: Narrator: He puts the last piece down very close to the others.
  Narrator: 他放下最后一块，让它紧紧挨着别的煤。
-

CMD PlayMusic undertow
CMD FadeToBG stairs
CMD Breadcrumb 2
//: Narrator: At three in the morning you take her some tea. You sit down beside her, on stair thirty-nine.
Narrator: 凌晨三点，你给她端了杯茶去，在第三十九级台阶上，挨着她坐下。
{net_cut:
  //: Narrator: She’s mending your net. She has kept all the pieces.
  Narrator: 她在补你的网。碎片她都收着呢。
}
//: Player: Don’t you ever sleep?
Player: 您从来不睡觉吗？
//: Delamere: I turn over, twice a day.
Delamere: 翻翻身。一天两次。
//: Player: Have you ever given anything back?
Player: 您有没有还过什么东西？
//: Delamere: A ship, once. They were so rude about the state of it.
Delamere: 还过一条船。他们嫌它破了相，话说得可难听了。
//: Delamere: You’re very funny, by the way. I hear it all, through the well.
Delamere: 对了，您真风趣。我在井里，句句都听着呢。
//: Player: In eleven years, nobody’s ever laughed.
Player: 十一年了，从来没人笑过。
//: Delamere: I have, dear. You took it for the surf.
Delamere: 我笑过呀，亲爱的。您以为是浪。 #fe_shy
//: Player: My father has set out a second plate.
Player: 我爸摆了第二只碗。 #fe_sad
//: Delamere: Yes. At first I thought it was for me.
Delamere: 是啊。起先，我还以为是给我的。 #fe_sad
//: Narrator: You both look into your cups. That’s what they’re for.
Narrator: 你们俩都低头看杯子。杯子就是干这个用的。
//: Player: What would you take for them? For both?
Player: 您要什么才肯换？两个都换。
//: Delamere: What have you got?
Delamere: 您有什么呢？
//: My tea
* [FREE sl3_tea 我的茶]
  ~ gave = "tea"
  //: Player: All my tea. And the well.
  Player: 我所有的茶。还有那口井。
  //: Delamere: I’ve lived in your well for years, dear. Why do you think it tastes so good?
  Delamere: 亲爱的，那口井，我早就住进去了。不然您以为，茶怎么会那么好喝？
//: My gulls
* [FREE sl3_gulls 我的海鸥]
  ~ gave = "gulls"
  //: Player: Two hundred gulls. One of them comes when I swear.
  Player: 两百只海鸥。有一只，我一骂，它就来。
  //: Delamere: And what do they do?
  Delamere: 它们会做什么？
  //: Player: They bring things back.
  Player: 把东西送回来。
  //: Delamere: I’ve never seen the point of that.
  Delamere: 送回来？我从来想不通，那有什么意思。
//: My job
* [FREE sl3_job 我的差事]
  ~ gave = "job"
  CMD ShowItem letter
  //: Player: It’s a good job. It lasts until March.
  Player: 是份好差事。能干到三月。
  //: Delamere: They’ve spelled your name wrong! Who does such a thing?
  Delamere: 他们把您的名字写错了！这是谁干的？ #fe_surprised
  //: Player: The Harbour Office.
  Player: 港务局。
  //: Delamere: I don’t believe I’ve ever called on them.
  Delamere: 我好像还没登门拜访过他们。
-
//: Delamere: It isn’t enough, of course. But I’ll keep it.
Delamere: 当然，这不够。不过，我收下了。
//: Delamere: I have your boat, too, and your speech about safety at sea. I’m so fond of the name.
Delamere: 您的船也在我那儿，还有您那篇海上安全的讲话。船名我尤其喜欢。
//: Player: We needn’t mention the name.
Player: 船名就不必提了。 #fe_shy

CMD LockCloset
CMD ForceWearOutfit wz2_nineteen
CMD ForceWearBag default
CMD ChangeRecallMode 1
CMD PlayMusic herring
CMD FadeToBG shore
//: Narrator: Ten summers ago. You’ve built a boat, and the whole harbour has come to look.
Narrator: 十个夏天以前。你造了一条船，全港口的人都来看。
//: Player: Safety at sea is a matter of preparation.
Player: 海上安全，重在准备。 #fe_happy
//: Narrator: You’ve packed a rope, a lantern and a pair of dry socks. They’re much too big for you.
Narrator: 你带上了绳子、提灯，还有一双干袜子。袜子比你的脚大得多。
//: Narrator: At the word “preparation”, the boat begins to sink.
Narrator: 说到“准备”两个字，船开始往下沉。
//: Player: Questions at the end, please.
Player: 有问题，请留到最后。
//: Narrator: The boy who held the bottle jumps in after you. His cap is much too big for him.
Narrator: 捧香槟的男孩跟着你跳了下去。他的帽子，比他的头大得多。
CMD ChangeRecallMode 0
CMD PlayMusic undertow
CMD FadeToBG stairs
CMD ForceWearFormerOutfit
{somePreviousBag:
- "basket":
  CMD ForceWearBag basket
- "moon":
  CMD ForceWearBag moon
}
CMD UnlockCloset

//: Delamere: And the socks.
Delamere: 还有那双袜子。 #fe_sad
//: Narrator: Only when you get up do you notice that you’ve been sitting in the sea.
Narrator: 站起来的时候，你才发现，自己一直坐在海里。

CMD PlayMusic lamplight
CMD FadeToBG kitchen
CMD Breadcrumb 3
//: Narrator: On the kitchen door hangs a card, on a string. He has been reading it for a while.
Narrator: 厨房门上，用细绳挂着一块牌子。他已经看了好一会儿。
//: Star: “Back soon.” Whose is that?
Star: “去去就回。”这是谁的？
//: Player: My father’s. He hung it up whenever he rowed out.
Player: 我爸的。他每回划船出去，都挂上。
//: Star: How long is soon?
Star: “去去”是多久？
//: Player: I’ll tell you when I know.
Player: 等我知道了，告诉你。
//: Star: Where I come from, it’s after the next ice age.
Star: 在我们那儿，要等下一个冰河期过完。
//: Player: Are you hungry?
Player: 饿了吗？
//: Star: Is it supper?
Star: 是晚饭吗？
//: Player: It’s four in the morning.
Player: 现在是凌晨四点。
//: Star: Then we’re late.
Star: 那我们来晚了。
//: Narrator: You put the soup on. You’re wet to the hips, so you change. It has something to do with the visitor.
Narrator: 你把汤热上。腰以下又全湿了，所以得换身衣服。跟客人有点关系。
CMD OpenCloset late sl1_jersey dressed
{dressed:
- "sl2_velvet":
  //: Star: Is it an emergency?
  Star: 这算紧急情况吗？ #fe_surprised
  //: Player: The soup might burn.
  Player: 汤可能会糊。 #fe_shy
- "sl1_wrap":
  //: Star: Is that what one wears for soup?
  Star: 喝汤要穿成这样吗？
  //: Player: It was on top.
  Player: 它正好在最上面。 #fe_shy
- else:
  //: Star: You’ve changed.
  Star: 你换衣服了。
  //: Player: It’s only a jersey.
  Player: 不过是件毛衣。
  //: Star: This one has both elbows.
  Star: 这件，两个胳膊肘都在。 #fe_shy
}
//: Star: Is supper always like this?
Star: 晚饭都是这样的吗？
//: Player: No. Usually I read the salt.
Player: 不是。平时我看盐罐上的字。
//: Narrator: You eat slowly. As long as there’s something on the plates, nobody has to get up.
Narrator: 你们吃得很慢。碗里只要还有东西，就谁也不用站起来。
//: Star: What comes after supper?
Star: 吃完晚饭，做什么？
//: Player: The washing-up.
Player: 洗碗。
//: Star: And after that?
Star: 洗完碗呢？
//: Player: February. Everybody gets a cold. Then one paints the railing.
Player: 二月。人人都感冒。然后刷栏杆。
//: Star: What colour?
Star: 刷什么颜色？
//: Player: White. It never lasts.
Player: 白的。年年白刷。
//: Narrator: He nods, as if he were learning it by heart.
Narrator: 他点点头，像在用心背下来。
//: Star: If your father came home, what would you say to him?
Star: 要是你父亲回家了，你会对他说什么？
//: Player: Wipe your feet.
Player: 鞋底蹭干净。
//: Star: And what do people say when they’d like to stay?
Star: 那别人想留下来的时候，都怎么说？
//: Player: They say: “Is there any more soup?”
Player: 都说：“还有汤吗？”
//: Narrator: He thinks about it.
Narrator: 他想了想。
//: Star: Is there any more soup?
Star: 还有汤吗？ #fe_shy
//: Player: Yes.
Player: 有。 #fe_shy
//: Narrator: At six you get up for the salt. On the way, you put the clock back by fifty minutes.
Narrator: 六点，你起来拿盐。顺手，把钟往回拨了五十分钟。

CMD PlayMusic undertow
CMD Breadcrumb 4
{scolded_sea:
  //: Delamere: Only ten past five? I do beg your pardon. After what you said, I go by the clock.
  Delamere: 才五点十分？真对不起。自从您说过我，我就看钟了。 #fe_shy
  //: Narrator: She sits down again. In the whole harbour, the tide waits.
  Narrator: 她又坐下了。整个港口的潮水，都停下来等着。
  //: Star: Is there any more soup?
  Star: 还有汤吗？ #fe_happy
  //: Narrator: It’s the best fifty minutes that anybody ever got for shouting.
  Narrator: 嚷嚷一回，换来五十分钟。天底下没有比这更值的架。
- else:
  //: Delamere: I go by the moon, dear. But it was a sweet thought.
  Delamere: 我看的是月亮，亲爱的。不过，难为您有这份心。
}
//: Narrator: Then, in all the cups, the tea begins to lean the other way.
Narrator: 接着，每只杯子里的茶，都往另一边歪了过去。
CMD TimerStart 10 3
//: Delamere: Well, my dears? Whom do I leave you?
Delamere: 好了，亲爱的。两位里头，我给您留下谁？
//: “My father.”
* [FREE sl3_father “我爸。”]
  ~ wanted = "father"
  //: Player: My father.
  Player: 我爸。 #fe_sad
  //: Star: Yes. That’s what I’d have said.
  Star: 嗯。换了我，也会这么说。
  //: Narrator: He says it at once. It must have been ready all night.
  Narrator: 他马上就说了。这句话，准是备了一整夜。
//: “My guest.”
* [FREE sl3_star “我的客人。”]
  ~ wanted = "star"
  //: Player: Him. He hasn’t finished.
  Player: 他。他还没吃完。 #fe_angry
  //: Star: Me? Is that mine to keep?
  Star: 我？这句话，归我了吗？ #fe_surprised
  //: Narrator: Then he looks at the fourth cup. It’s still full.
  Narrator: 然后，他看了看第四只杯子。还是满的。
//: Say nothing
* [FREE sl3_nobody 什么也不说]
  //: Narrator: You say nothing. You’ve had eleven winters to practise.
  Narrator: 你什么也没说。你练了十一个冬天。
  //: Delamere: Quite right. It’s a dreadful question.
  Delamere: 说得是。这种问题，太不像话了。
-
//: Star: I’ve been practising, with the tea.
Star: 那个茶，我一直在练。 #fe_sad
//: Player: And?
Player: 练得怎么样？
//: Star: It’s still terrible. I’d have needed another forty years.
Star: 还是难喝极了。还差四十年。
//: Narrator: You look for an answer. All you can find is the bread knife.
Narrator: 你想找句话说。找来找去，只找到一把面包刀。
//: Star: It’s dark on the stairs, madam. May I light you down?
Star: 楼梯上黑，夫人。我给您照着路，送您下去？
//: Delamere: How charming. People mostly run.
Delamere: 您真周到。一般人见了我就跑。 #fe_happy
{hands:
- "glove":
  //: Narrator: He takes off your father’s glove and lays it beside the other. Now there are two.
  Narrator: 他摘下你父亲的手套，放在另一只旁边。现在是一双了。
- "mittens":
  //: Narrator: He puts on your mittens, the one with the thumb and the one without.
  Narrator: 他戴上你的连指手套，一只有大拇指，一只没有。
- else:
  //: Narrator: He puts both hands into the tea cosy, like a countess who has to leave early.
  Narrator: 他把两只手伸进茶壶的保暖套，像一位得提前离场的伯爵夫人。
}
{star_name == player_name:
  //: Narrator: He leaves his spoon beside yours.
  Narrator: 他把勺子留在你的勺子旁边。
- else:
  //: Narrator: He leaves his spoon. The spoon stays here; you told him so yourself.
  Narrator: 他把勺子留下了。勺子得留下，这话是你说的。
}
//: Narrator: On the way out, he straightens the card on the door.
Narrator: 出门的时候，他把门上的牌子扶正了。
CMD PanToBG stairs
//: Star: Forty. Thirty-nine. Thirty-eight.
Star: 四十。三十九。三十八。
//: Player: That’s far enough! She knows the way!
Player: 送到这儿就行了！她认得路！ #fe_angry
//: Star: Thirty-seven.
Star: 三十七。
//: Narrator: His light goes round the bend. The wall keeps it for a moment.
Narrator: 他的光拐过了弯。墙又把它留了一会儿。
//: Count with him
* [FREE sl3_count 跟他一起数]
  ~ counted = true
  //: Player: Thirty-six.
  Player: 三十六。
  //: Star: Thirty-five.
  Star: 三十五。
  //: Narrator: So you go down together, taking turns. The last stair is his.
  Narrator: 你们就这样一起往下走，你一级，他一级。最后一级是他的。
//: Run after him
* [FREE sl3_run 追上去]
  //: Narrator: You get as far as stair nineteen. There the water stands, upright, like a door.
  Narrator: 你追到第十九级。水立在那儿，直直的，像一扇门。
  //: Narrator: You knock. After a while, somebody knocks back.
  Narrator: 你敲了敲。过了一会儿，有人从那边敲了回来。
-
//: Narrator: Then the sea goes down, stair by stair, like the hem of a dress. And nobody’s counting.
Narrator: 接着，海退了下去，一级一级，像裙摆拖下楼梯。没有人在数。
//: Narrator: The soup’s still on the fire. You don’t move.
Narrator: 汤还在火上。你没有动。
//: Narrator: Boots. They’re coming up, heavy and wet. Somebody is humming.
Narrator: 靴子声。往上来，又沉又湿。有人在哼歌。
//: Narrator: He leaves out the last note.
Narrator: 他漏了最后一个音。
//: Father: I can smell it from here.
Father: 我在这儿都闻见了。 #fe_happy
-> END
