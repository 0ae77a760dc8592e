// Salt & Starlight, chapter 1: Be Careful What You Wish Upon

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "旁白"
CONST Star = "VAR star_name"
//: Father
CONST Father = "父亲"
//: Pim
CONST Pim = "皮姆"

//: Ida
VAR player_name = "艾达"
//: Otto
VAR star_name = "奥托"

// Chapter 2 remembers these.
VAR net_cut = false
VAR hands = ""
VAR told_truth = false

CMD PlayMusic lamplight
// Whoever reads this again may still wear the clothes of later chapters.
CMD ForceWearOutfit sl1_jersey
CMD ForceWearBag default
CMD FadeToBG lamp
//: Narrator: The letter has four lines. Three of them praise the switch that will replace you.
Narrator: 信有四行。三行都在夸那个要来顶替你的开关。
//: Narrator: From March it will light the lamp at dusk. It needs no coal, no wages and no soup.
Narrator: 从三月起，天一黑，它会自己点灯。不烧煤，不领工钱，也不喝汤。
//: Narrator: In the dark window you can see what it will replace.
Narrator: 黑漆漆的窗玻璃上，映着它要顶替的那个人。
CMD OpenFaceCloset
//: Narrator: There’s no switch on it. You’ve looked.
Narrator: 那人身上没有开关。你找过了。
//: Who keeps the light?
CMD EnterName player_name 守灯塔的人叫什么名字？
//: Player: Eleven winters. And they’ve spelled my name wrong.
Player: 十一个冬天。他们还把我的名字写错了。 #fe_angry
//: Narrator: You hide the letter in the bread tin. You live alone.
Narrator: 你把信藏进面包盒。你一个人住。
CMD Breadcrumb 1
//: Narrator: On this one night of the year, you make the lamp say a word.
Narrator: 一年里只有这一夜，你让灯说一个词。
//: Narrator: It’s forbidden. The harbour believes that your shutter sticks in the frost.
Narrator: 这不合规定。港口那边都以为，是你的遮光板冻住了。
//: Player: What will they do? Replace me?
Player: 他们能拿我怎样？找个人顶替我？
//: Narrator: One word, again and again, until your wrist aches. Nobody answers. Nobody ever has.
Narrator: 一个词，一遍又一遍，直到手腕发酸。没有人回答。从来没有。
//: Player: All right. Then I’ll ask further up.
Player: 好吧。那我再往上头问问。 #fe_angry
//: Player: Company. One person. I’m not particular.
Player: 给我个伴。一个就行。我不挑。
//: Narrator: You bend down to wind the clockwork. Behind your back, a star lets go.
Narrator: 你弯下腰，去给转灯的钟机上弦。在你背后，一颗星星松了手。

CMD PlayMusic herring
CMD FadeToBG shore
//: Narrator: In the morning the net is heavy. Cod, you think.
Narrator: 早上，渔网很沉。准是鳕鱼。
//: Narrator: Then the cod sneezes.
Narrator: 接着，鳕鱼打了个喷嚏。
//: Star: Good morning. I’m sorry I’m late for supper.
Star: 早上好。对不起，晚饭我来晚了。 #hidden_name
//: Narrator: You drop the boathook on your own foot.
Narrator: 船钩从你手里滑下去，砸在你自己脚上。
//: Player: Late for what?
Player: 什么晚饭？ #fe_surprised
//: Star: Supper. You did ask. It’s just a very long way down.
Star: 您请的那顿。只是从上面下来，路实在太长。 #hidden_name
//: Player: I never asked anybody. Who are you?
Player: 我谁也没请。你是什么人？
//: Star: A star. One of the small ones. Nobody will miss me.
Star: 一颗星星。小的那种。少了我，没人会发现。 #hidden_name
//: Player: You’re sitting on my herring.
Player: 你坐在我的鲱鱼上。 #fe_angry
//: Star: They’ve been very decent about it.
Star: 它们倒是很大度。 #hidden_name
CMD ChangeInnerMonologueMode 1
//: Player: No boat. No boots. And his hair is dry.
Player: 没有船。没有靴子。头发还是干的。
//: Player: One of us has been hit on the head. I’d remember.
Player: 我们俩当中，有一个撞坏了脑袋。要是我，我会记得。
CMD ChangeInnerMonologueMode 0
//: Star: Something is holding my knee. Is that how you say hello?
Star: 有什么东西抱着我的膝盖。你们这儿是这样打招呼的吗？ #hidden_name
//: Cut the net
* [FREE sl1_cut 割开渔网]
  ~ net_cut = true
  //: Player: I knotted this for three winters. Hold still.
  Player: 这张网，我织了三个冬天。别动。
  //: Star: And you’re cutting it for a stranger?
  Star: 为一个陌生人，您就把它割了？ #hidden_name #fe_surprised
  //: Player: For the herring.
  Player: 为了鲱鱼。
//: Undo it knot by knot
* [FREE sl1_knots 一个结一个结地解]
  //: Narrator: Sixty knots. By the fiftieth your fingers have stopped being cold.
  Narrator: 六十个结。解到第五十个，手指已经不冷了。
  //: Star: Sixty-one. You tied one of them again.
  Star: 六十一个。有一个，您又系回去了。 #hidden_name
  //: Player: It was loose.
  Player: 它松了。 #fe_shy
-
//: Narrator: By now the tide should be out. It’s waiting at your bottom stair.
Narrator: 这个时辰，潮水早该退了。它却等在你家最底下那级台阶上。
//: Star: How many stairs do you have?
Star: 您家有多少级台阶？ #hidden_name
//: Player: Forty to the kitchen, ninety-seven to the lamp. Why?
Player: 到厨房四十级，到灯九十七级。怎么了？
//: Star: That’s good. That’s a lot of stairs.
Star: 那就好。台阶真不少。 #hidden_name

CMD FadeToBG kitchen
CMD Breadcrumb 2
//: Narrator: You’re wet to the hips, so you change. It has nothing to do with the visitor.
Narrator: 你腰以下全湿了，所以得换身衣服。跟客人毫无关系。
CMD OpenCloset tea sl1_jersey
CMD UnlockCloset
{isPremiumOutfitOn:
  //: Star: Is that what one wears for tea?
  Star: 喝茶要穿成这样吗？ #hidden_name #show_closet_tip
  //: Player: It was on top.
  Player: 它正好在最上面。 #fe_shy
- else:
  //: Star: Is that what keepers wear?
  Star: 守灯塔的都这么穿吗？ #hidden_name #show_closet_tip
  //: Player: The dry ones.
  Player: 干的就这件。
}
//: Narrator: You give him tea. He drinks, looks into the cup, and then under it.
Narrator: 你给他倒了茶。他喝一口，看看杯里，又看看杯底下。
//: Star: Thank you. It’s terrible.
Star: 谢谢。难喝极了。 #hidden_name
//: Player: There’s some sea in the well. People get used to it.
Player: 井里掺了点海。大家喝着喝着就惯了。
//: Star: What people?
Star: “大家”是谁？ #hidden_name
//: Narrator: You wipe the table. It’s clean.
Narrator: 你擦了擦桌子。桌子本来就是干净的。
//: Player: Last night I said something to the sky. That had nothing to do with you.
Player: 昨晚我冲天上说了句话。那跟你没关系。
//: Star: A wish? We can’t hear those. Everybody mumbles.
Star: 许愿吗？我们听不见的。人人都说得含含糊糊。 #hidden_name
//: Player: Good. I’d have ordered somebody who likes tea.
Player: 那就好。不然我就点个爱喝茶的了。
//: Star: I can practise.
Star: 我可以练。 #hidden_name
//: Player: What do I call you?
Player: 我怎么叫你？
//: Star: People mostly point.
Star: 一般，大家拿手一指就行。 #hidden_name
//: Player: I’ve only ever named a boat. It sank.
Player: 我这辈子只给一条船起过名字。它沉了。
//: What do you call a star?
CMD EnterName star_name 给星星起个什么名字？
{star_name == player_name:
  //: Star: But that’s your name.
  Star: 可这是您的名字。
  //: Player: I hardly use it.
  Player: 我很少用。 #fe_shy
- else:
  //: Star: Is it mine to keep?
  Star: 归我了吗？ #fe_shy
  //: Player: The name, yes. The spoon stays here.
  Player: 名字归你。勺子得留下。
}
//: Star: Is it usual for hands to hurt? I’ve never had any before.
Star: 手都是会疼的吗？我以前没长过。
//: Player: They’re blue. Put something on them.
Player: 都冻青了。找点东西套上。
//: Narrator: Above the stove hang your mittens, the tea cosy and one glove, a man’s.
Narrator: 炉子上方挂着你的连指手套、茶壶的保暖套，和一只男人的手套。
CMD StartChooseItem hands
* [FREE sl1_glove glove]
  ~ hands = "glove"
  //: Narrator: It has hung there for eleven winters. It still has the shape of a hand.
  Narrator: 它在那儿挂了十一个冬天，还留着一只手的形状。
  //: Star: There’s only one.
  Star: 只有一只。
  //: Player: Yes.
  Player: 嗯。
  //: Narrator: He puts it on, and the other hand in his pocket. He doesn’t ask.
  Narrator: 他戴上它，把另一只手揣进口袋。他什么也没问。
* [FREE sl1_mittens mittens]
  ~ hands = "mittens"
  //: Star: This one has no thumb.
  Star: 这一只没有大拇指。
  //: Player: I knitted it in the dark. There was nobody here to tell me.
  Player: 摸黑织的。旁边也没人提醒我。
  //: Star: Then my thumbs will take turns.
  Star: 那就让两个大拇指轮班。
* [FREE sl1_cosy cosy]
  ~ hands = "cosy"
  //: Narrator: He puts both hands into it, like a countess at the opera.
  Narrator: 他把两只手都伸了进去，像歌剧院里的伯爵夫人。
  //: Star: Won’t the tea get cold?
  Star: 茶不会凉吗？
  //: Player: Would that hurt it?
  Player: 凉了还能更难喝？
-
//: Player: The post boat comes on Thursday. You’ll be on it.
Player: 邮船星期四来。你坐它走。
//: Star: How many tides is that?
Star: 到那时候，要涨几次潮？
//: Player: Six. You ask strange questions.
Player: 六次。你净问怪问题。
//: Star: I’m new. What do you do all day?
Star: 我刚来。您一整天都做些什么？
//: Player: I wait until it gets dark.
Player: 等天黑。
//: Star: And then?
Star: 天黑了呢？
//: Player: I object.
Player: 我不同意。
//: Narrator: At four it gets dark. You take the matches.
Narrator: 四点，天黑了。你拿起火柴。
//: Star: May I come? The lamp and I have looked at each other for years.
Star: 我能一起去吗？我和那盏灯，对望了好多年。
//: Introduce him to the lamp
* [PRICE_TIER 1 ID sl1_lamp 带他去见见灯]
  CMD PlayMusic lamplight
  CMD FadeToBG lamp
  //: Narrator: To light the lamp you climb inside the lens. It was built for one.
  Narrator: 点灯得钻进透镜里面。那里只容得下一个人。
  //: Star: Good evening, madam. I thought you’d be taller.
  Star: 晚上好，夫人。我还以为您会再高一些。
  //: Player: Hold the matches. And don’t breathe on her.
  Player: 拿好火柴。别往她身上哈气。
  //: Narrator: The glass shows you forty of him and forty of you, and hardly any air in between.
  Narrator: 玻璃里有四十个他，四十个你，中间几乎没有空气。
  //: Player: What does she look like from up there?
  Player: 从上面看，她是什么样子？
  //: Star: Like a window where somebody has waited up.
  Star: 像一扇窗。里面有人还没睡，在等门。
  //: Narrator: The match burns down to your fingers.
  Narrator: 火柴一直烧到你的指尖。
  //: Star: Is that how it’s done?
  Star: 灯是这样点的吗？
  //: Player: I usually need only one.
  Player: 我平时一根就够了。 #fe_shy
//: Leave him the potatoes
* [FREE sl1_potatoes 把土豆留给他]
  //: Player: You can peel the potatoes.
  Player: 你可以削土豆。
  //: Narrator: When you come back he has peeled eleven. Together they make one.
  Narrator: 等你回来，他削好了十一个。拼起来，够一个。
  //: Star: There was always a smaller one inside.
  Star: 里面总还有一个更小的。
-
CMD PlayMusic herring
CMD FadeToBG kitchen
CMD Breadcrumb 3
//: Narrator: Soup. You have to wash the dust off the second plate.
Narrator: 喝汤。第二只碗，得先洗掉灰。
//: Star: All this time I’ve wondered what supper was. It’s potatoes.
Star: 这么多年，我一直在想晚饭是什么。原来是土豆。
//: Player: You’re disappointed.
Player: 你失望了。
//: Star: I’m having more.
Star: 我再来一碗。
//: Narrator: Beside his plate he lays five small stones. They’re still warm.
Narrator: 他在碗边放下五颗小石子。还是温的。
CMD RandomReward sl1_stones Diamonds 5
//: Player: What are those?
Player: 这是什么？ #fe_surprised
//: Star: Crumbs. One doesn’t come with empty hands.
Star: 一点碎渣。做客不能空着手。
//: Player: Why did you come at all?
Player: 你到底为什么要来？
//: Star: People look up, say something nice, and go in. You said supper.
Star: 别人抬头看看，说句好听的，就进屋了。您说的是“晚饭”。
//: Star: Every year, on the same night. I thought there’d be a queue.
Star: 年年都说，都是同一个晚上。我还以为要排队呢。
CMD ChangeInnerMonologueMode 1
//: Player: Nobody can read that. That’s why I say it with the lamp.
Player: 没人看得懂的。就因为这样，我才用灯说。 #fe_sad
CMD ChangeInnerMonologueMode 0

// Eleven years ago she didn't wear what the reader has chosen for tea.
CMD LockCloset
CMD ForceWearOutfit sl1_jersey
CMD ChangeRecallMode 1
CMD PlayMusic lamplight
CMD FadeToBG lamp
//: Narrator: Eleven winters ago. Your father takes off one glove to write in the log.
Narrator: 十一个冬天以前。你父亲摘下一只手套，写值班日志。
//: Father: Seven o’clock. Boat on the reef, three men. Soup burning.
Father: 七点整。礁石上一条船，三个人。汤糊了。
//: Player: It isn’t burning!
Player: 没糊！ #fe_angry
//: Father: I can smell it from here.
Father: 我在这儿都闻见了。 #fe_happy
//: Player: There’s fog. How will you find the landing?
Player: 有雾。你怎么找得到码头？
//: Father: Tell me that supper’s ready. I’ve never missed that.
Father: 你就喊我吃晚饭。这一声，我从来没漏听过。
//: Narrator: He goes down the stairs humming. The glove stays on the log.
Narrator: 他哼着歌下楼去了。手套留在日志上。
//: Narrator: The three men were home before midnight. They thought he was behind them.
Narrator: 那三个人，午夜前就到了家。他们以为他跟在后面。
//: Narrator: You worked the shutter until it was light. One word.
Narrator: 你扳着遮光板，一直扳到天亮。只说一个词。
CMD ChangeRecallMode 0
CMD FadeToBG kitchen
CMD ForceWearFormerOutfit
CMD UnlockCloset

//: Narrator: He has put down his spoon.
Narrator: 他放下了勺子。
//: Star: I’m sitting in somebody’s chair.
Star: 我坐了别人的椅子。
//: It’s my father’s
* [FREE sl1_true 是我爸的]
  ~ told_truth = true
  //: Player: My father’s. He’s late, too.
  Player: 我爸的。他也来晚了。
  //: Star: Very late?
  Star: 晚很久吗？
  //: Player: Eleven years.
  Player: 十一年。
  //: Narrator: He takes his plate and moves to the other side of the table.
  Narrator: 他端起碗，挪到了桌子另一边。
//: It’s yours
* [FREE sl1_kind 是你的]
  //: Player: It’s yours. Who else reads lamps?
  Player: 是你的。除了你，还有谁看得懂灯？
  //: Star: Good. I’d hate to eat another man’s potatoes.
  Star: 那就好。我可不想吃别人的土豆。
  //: Narrator: You fill his plate again, so that you needn’t look at him.
  Narrator: 你又给他盛了一碗。这样，就不用看着他。
-
//: Narrator: Between you stands the radio. It died in spring. He lays a finger on it.
Narrator: 你们中间摆着收音机。它春天就坏了。他伸出一根手指，放在上面。
//: Narrator: It wakes up, and the old tape with it. A man is humming, a little flat.
Narrator: 它醒了，里面的旧磁带也醒了。一个男人在哼歌，有点走调。
{told_truth:
  //: Star: Is that him?
  Star: 是他吗？
- else:
  //: Star: Who is that?
  Star: 这是谁？
}
//: Player: That’s the weather. He always hummed before he read it.
Player: 是天气预报。每次念之前，他都要哼一段。
// He hums, reads the weather and hums again. Both times the last note is missing.
CMD AudioCall Bundle father_weather CharacterName Father PriceTier 0
//: Star: He leaves out the last note.
Star: 他漏了最后一个音。
//: Player: He never could reach it.
Player: 他从来都唱不上去。
//: Narrator: The tape runs out and goes on turning. Neither of you eats.
Narrator: 磁带放完了，还在转。你们谁也没动勺子。
//: Player: I burned a soup once. I kept it for nine days.
Player: 有一回，我烧糊了一锅汤。留了九天。
//: Star: And then?
Star: 后来呢？
//: Player: I gave it to the gulls.
Player: 喂海鸥了。
//: Star: That was kind.
Star: 您心肠真好。
//: Player: They brought it back.
Player: 它们又给送回来了。
CMD PlayMusic herring
//: Narrator: He laughs, and every spoon in the kitchen throws a shadow.
Narrator: 他笑了。厨房里，每把勺子都有了影子。
//: Player: You’re shining.
Player: 你在发光。 #fe_surprised
//: Star: I’m laughing. I’ve never done it indoors.
Star: 我在笑。我还从没在屋里笑过。 #fe_happy
//: Narrator: Across the water, the roosters begin to crow.
Narrator: 海湾对岸，公鸡打起鸣来。
CMD ChangePhoneMode 1
//: Pim: Lighthouse? Pim here. There’s a sunrise in your kitchen. It’s nine in the evening.
Pim: 灯塔吗？我是皮姆。你家厨房出太阳了。现在是晚上九点。 #fe_surprised
//: Player: That’s the stove.
Player: 是炉子。
//: Pim: Our hens are up! What are you burning?
Pim: 我们这儿母鸡都起床了！你在烧什么呀？
CMD ChangePhoneMode 0
//: Player: Stop it. Think of something sad.
Player: 别笑了。想点难过的事。 #fe_angry
//: Star: Your tea.
Star: 你的茶。 #fe_happy
//: Narrator: It gets brighter.
Narrator: 更亮了。
CMD ChangePhoneMode 1
//: Pim: Stay there, I’m rowing over. There’s a lady here who says that light is hers.
Pim: 待着别动，我划过来。这儿有位夫人，说那光是她的。
CMD ChangePhoneMode 0
//: Narrator: The kitchen goes dark.
Narrator: 厨房一下子黑了。
//: Star: How many stairs did you say you had?
Star: 你刚才说，有多少级台阶？ #fe_sad #instant_emotion
-> END
