// Salt & Starlight, chapter 2: How to Hide a Star

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "旁白"
CONST Star = "VAR star_name"
//: Pim
CONST Pim = "皮姆"
//: Mrs. Delamere
CONST Delamere = "德拉梅尔夫人"

//: Ida
VAR player_name = "艾达"
//: Otto
VAR star_name = "奥托"

// From chapter 1: what he wears on his hands ("glove", "mittens", "cosy"), and whether he knows whose chair it is.
VAR net_cut = false
VAR hands = "mittens"
VAR told_truth = false

// Chapter 3 remembers how they came to the table.
VAR asked_to_stay = false

VAR is_switch = false
VAR scolded_sea = false

CMD PlayMusic herring
// Whoever reads this again may still wear the clothes of later chapters.
{outfit != "sl1_wrap":
  CMD ForceWearOutfit sl1_jersey
}
CMD ForceWearBag default
CMD FadeToBG kitchen
//: Narrator: Pim needs ten minutes to row over. You’ve spent nine looking for a lid that fits a man.
Narrator: 皮姆划过来要十分钟。有九分钟，你都在找一个扣得住大男人的锅盖。
//: Player: This lady. What does she want with you?
Player: 那位夫人，她找你干什么？
//: Star: We met on my way down. Very briefly.
Star: 我下来的时候，跟她打过一个照面。很短。
//: Player: Whatever happens, don’t laugh.
Player: 不管出什么事，不许笑。
//: Star: Then don’t be funny.
Star: 那你别逗我。
//: Player: I’m never funny.
Player: 我从来不逗人。 #fe_angry
CMD TimerStart 10 3
//: Narrator: His ears light up. Somebody knocks.
Narrator: 他的耳朵亮了。有人敲门。
//: Into the cupboard
* [FREE sl2_jam 塞进橱柜]
  //: Pim: Evening! Your cupboard’s shining.
  Pim: 晚上好！你的橱柜在发光。
  //: Player: That’s the jam.
  Player: 是果酱。
  //: Pim: It just got brighter!
  Pim: 刚才又亮了一点！ #fe_surprised
  //: Player: It’s plum.
  Player: 李子味的。
  //: Narrator: Pim opens the cupboard. Your guest is sitting among the jars with a spoon.
  Narrator: 皮姆打开橱柜。你的客人坐在果酱瓶中间，手里拿着勺子。
  //: Player: My cousin. A distant one.
  Player: 我表哥。远房的。
  //: Star: Very.
  Star: 非常远。
//: Up to the lamp
* [FREE sl2_up 藏到灯那儿去]
  //: Pim: Evening! What’s wrong with your lamp? It gets brighter when you talk.
  Pim: 晚上好！你那盏灯怎么回事？你一开口，它就变亮。
  //: Player: Nonsense.
  Player: 胡说。
  //: Pim: There!
  Pim: 你看！ #fe_surprised
  //: Player: That’s my cousin. He’s up there, and he thinks I’m funny.
  Player: 是我表哥。他在上面，他觉得我好笑。
  //: Pim: You?
  Pim: 你？
  //: Star: Very. I had to hold on to the railing.
  Star: 非常好笑。我得抓着栏杆才站得住。
//: Think about it
* [FREE sl2_still 先想一想]
  ~ is_switch = true
  //: Narrator: You think, with the lid in your hand. He opens the door himself.
  Narrator: 你拿着锅盖，还在想。他自己去开了门。
  //: Star: Good evening. I’m the light.
  Star: 晚上好。我是灯光。
  //: Pim: Which light?
  Pim: 什么灯光？ #fe_surprised
  //: Player: The new one. From the Harbour Office. He’s the switch.
  Player: 新来的。港务局派的。他就是那个开关。
  //: Pim: I thought it would be smaller.
  Pim: 我还以为会小一点。
-
//: Pim: Where’s the lady? She got out before I’d thrown the rope.
Pim: 那位夫人呢？我缆绳还没抛，她就下船了。
//: Player: Nobody came in.
Player: 没人进来。
//: Pim: And since when is the sea on your stairs? I’ve tied up to your banister!
Pim: 还有，海是什么时候上你家楼梯的？我把船拴在你扶手上了！
CMD PlayMusic undertow
CMD PanToBG stairs
//: Narrator: Wet footprints come up the stairs, small, with good heels.
Narrator: 湿脚印顺着楼梯上来，小小的，鞋跟很讲究。
//: Narrator: On the ninth stair they stop. None go back down.
Narrator: 到第九级，脚印停了。没有一个是往回走的。
//: Star: Nine. Already.
Star: 九级。这么快。
CMD ChangeInnerMonologueMode 1
//: Player: He counts stairs the way I count coal in February.
Player: 他数台阶，就像我二月里数煤。
CMD ChangeInnerMonologueMode 0
//: Pim: I haven’t seen a thing. I won’t tell a soul.
Pim: 我什么都没看见。我谁也不告诉。

CMD PlayMusic herring
CMD FadeToBG kitchen
CMD Breadcrumb 1
//: Narrator: On Tuesday two boats come to look at your window. On Wednesday Pim sells tickets.
Narrator: 星期二，来了两条船，看你家窗户。星期三，皮姆卖起了票。
//: Player: From now on we’re boring. I’ll read you the tide tables.
Player: 从现在起，咱们做无聊的人。我给你念潮汐表。
//: Star: Please.
Star: 请念。
//: Player: Tuesday, high water at ten past four. Wednesday, at five.
Player: 星期二，满潮，四点十分。星期三，五点。
//: Star: Later every day?
Star: 每天都来得更晚？ #fe_surprised
//: Player: Every day.
Player: 每天。
//: Star: And nobody has ever had a word with it?
Star: 就没有人说说它？ #fe_happy
//: Narrator: You could thread a needle by him. Out on the water, somebody claps.
Narrator: 他亮得能照着穿针。海面上，有人鼓起掌来。
//: Player: That wasn’t a joke!
Player: 这不是笑话！ #fe_angry
//: Star: You read it out like a bill.
Star: 你念得像账单。 #fe_happy
//: Narrator: To calm down, he goes to cut some bread. He opens the bread tin.
Narrator: 为了冷静一下，他去切面包。他打开了面包盒。
CMD ShowItem letter
{is_switch:
  //: Star: It says here that I begin in March.
  Star: 这上面说，我三月份上班。
- else:
  //: Star: What is a switch?
  Star: 开关是什么？
}
//: Player: A switch does what I do. It just doesn’t eat.
Player: 我干什么，开关就干什么。只是不吃饭。
//: Star: Does it know the word?
Star: 那个词，它会说吗？
//: Player: No.
Player: 不会。 #fe_sad
//: Star: Then it’s only a light.
Star: 那它只是会亮而已。
//: Narrator: He puts the letter back under the bread, exactly as it was.
Narrator: 他把信放回面包底下，跟原来一模一样。

//: Narrator: At night he glows when he dreams. You sit by him and read. It’s your second book.
Narrator: 夜里，他一做梦就发光。你坐在旁边，借着他看书。这是第二本了。
//: Narrator: On Thursday the post boat comes. The sea is on stair thirty, and it’s low water.
Narrator: 星期四，邮船来了。海已经到了第三十级，而这会儿还是退潮。
//: Pim: Post boat! Is he coming with me?
Pim: 邮船到！他跟我走吗？
//: Player: You’re full.
Player: 你满员了。
//: Pim: I’ve got one sack of onions!
Pim: 我就拉了一袋洋葱！
//: Player: That’s what I mean.
Player: 所以说，满员了。 #fe_shy
//: Pim: Then bring him up to the observatory tonight. They’ve turned the telescope round.
Pim: 那今晚带他上天文台来。他们把望远镜掉了个头。
//: Pim: For eighty years it’s looked at the moon. Now it looks at your kitchen. I sell buns.
Pim: 它看了八十年月亮。现在看你家厨房。我在那儿卖小面包。
//: Player: So I’m replacing the moon. I’d better change.
Player: 这么说，我顶替了月亮。那得换身衣服。
CMD OpenCloset seen sl2_suit
//: Narrator: Your hair has had no plans since October.
Narrator: 从十月起，你的头发就没有过约会。
CMD OpenHairCloset seen long
//: Star: One doesn’t come with empty hands.
Star: 做客不能空着手。
CMD OpenBagCloset seen basket
{bag == "" or bag == "default":
  //: Player: I’m bringing you.
  Player: 我这不是带着你嘛。 #fe_shy
- else:
  //: Star: What’s in it?
  Star: 里面是什么？
  //: Player: Potatoes.
  Player: 土豆。 #fe_shy
}

CMD FadeToBG dome
CMD Breadcrumb 2
//: Narrator: Thirty people turn round. Then they take a great interest in the moon.
Narrator: 三十个人回过头来。接着，他们忽然都对月亮大感兴趣。
{isPremiumOutfitOn:
  //: Pim: You own a thing like that?
  Pim: 你还有这种衣服？ #fe_surprised
  //: Player: It’s for emergencies.
  Player: 应急用的。
- else:
  //: Pim: You’ve combed your hair! Who’s died?
  Pim: 你梳头了！谁死了？
  //: Player: Nobody yet.
  Player: 暂时还没有。
}
//: Star: Good evening, everybody. I’m extremely dull.
Star: 各位晚上好。我这个人，极其乏味。
//: Narrator: He explains to them how a stone cools. Soon they’re discussing the price of cod.
Narrator: 他给大家讲，一块石头是怎么变凉的。没多久，他们就聊起了鳕鱼的价钱。
//: Player: You were wonderful. I nearly fell asleep.
Player: 你太棒了。我差点睡着。 #fe_happy
CMD ShowNotice sl2_free
//: Star: Careful. My ears.
Star: 当心。我的耳朵。
//: Let him show you his street
* [PRICE_TIER 100 ID sl2_street 让他指给你看他那条街]
  CMD PlayMusic lamplight
  CMD PanToBG terrace
  //: Star: The red one sulks. Those two haven’t spoken since there was ice here.
  Star: 红的那颗在赌气。那两颗，从冰河期起就不说话了。
  //: Player: And who lives next to you?
  Player: 那你隔壁住着谁？
  //: Star: Nobody. So one looks down.
  Star: 没有人。所以，只好往下看。
  //: Player: What is there to see?
  Player: 下面有什么好看的？ #fe_shy
  //: Star: A woman who swears at the gulls. Then she feeds them.
  Star: 有个女人，天天骂海鸥。骂完了，又喂它们。
  //: Narrator: Thirty people are looking at the moon. He isn’t.
  Narrator: 三十个人都在看月亮。他没有。
  CMD PanToBG dome
//: Look at your own kitchen
* [FREE sl2_look 看看自己家的厨房]
  //: Pim: That’s three coins.
  Pim: 三个铜板。
  //: Player: It’s my kitchen!
  Player: 那是我家厨房！
  //: Pim: Two, then.
  Pim: 那就两个。
-
//: Narrator: You put your eye to the telescope. There’s your stove. There’s your table.
Narrator: 你把眼睛凑到望远镜上。那是你的炉子。那是你的桌子。
//: Player: There’s somebody at my table.
Player: 我的桌边坐着人。 #fe_surprised
//: Star: Is she drinking the tea?
Star: 她在喝茶吗？
//: Player: She’s pouring herself a second cup.
Player: 她在倒第二杯。
//: Star: Then it’s her.
Star: 那就是她。 #fe_sad
CMD PlayMusic undertow
{told_truth:
  //: Star: You told me whose chair it was. So I’ll tell you something, too.
  Star: 你告诉过我，那是谁的椅子。所以，我也告诉你一件事。
  //: Star: Look over the harbour mouth. What do you see?
  Star: 你看港口正上方。看见什么了？
  //: Player: Nothing. There’s a hole.
  Player: 什么也没有。一个窟窿。
  //: Star: That’s me. I’m not one of the small ones.
  Star: 那是我。我不是小的那种。
- else:
  //: Pim: Has anybody looked up since Monday? There’s a hole over the harbour mouth!
  Pim: 打星期一起，有谁抬头看过吗？港口上面，天缺了一块！
  //: Narrator: You look at your guest. He looks at his bun.
  Narrator: 你看着你的客人。他看着手里的小面包。
  //: Player: You said that nobody would miss you.
  Player: 你说过，少了你，没人会发现。 #fe_angry
  //: Star: You said that it was my chair.
  Star: 你说过，那是我的椅子。
}
//: Pim: The Nail’s gone! The whole coast comes home by that star!
Pim: 钉子星没了！整条海岸的船，都认着它回家！ #fe_surprised
//: Player: You left a whole coast for potatoes?
Player: 你为了几个土豆，扔下了整条海岸？ #fe_angry
//: Star: Everybody looks at me to find the way home. Nobody ever asked me in.
Star: 人人都看着我，找回家的路。没有一个人说过，进来坐坐。
//: Pim: The Marigold’s out there, with six people! One’s my sister!
Pim: 金盏花号还在外面，六个人！有一个是我妹妹！
//: Player: She has my lamp.
Player: 她看得见我的灯。
//: Pim: Your lamp shows her the reef. The Nail shows her the gap!
Pim: 你的灯告诉她哪儿有礁石。钉子星才告诉她哪儿能过！
//: Player: Then shine. Now.
Player: 那就亮啊。现在就亮。 #fe_angry
//: Star: I can’t. You’re looking at me as if I were the Harbour Office.
Star: 我亮不了。你看我的眼神，好像我是港务局。 #fe_sad

CMD FadeToBG lamp
CMD Breadcrumb 3
//: Narrator: Thirty-five stairs are under water. You run up the others.
Narrator: 三十五级台阶在水下。剩下的，你们跑着上去。
//: Narrator: The kitchen is empty. She has washed her cup and turned it over to dry.
Narrator: 厨房里没有人。她洗了杯子，倒扣着晾在那儿。
//: Star: I can’t do it to order. I’m not a switch.
Star: 我没法奉命发光。我又不是开关。 #fe_sad
CMD ChangeInnerMonologueMode 1
//: Player: Eleven years without an audience. And now six people drown if I’m not funny.
Player: 十一年没有观众。现在，我要是不好笑，六个人就得淹死。
CMD ChangeInnerMonologueMode 0
//: Player: Then listen.
Player: 那你听着。
//: Tell him how your boat sank
* [FREE sl2_boat 讲讲你的船怎么沉的]
  //: Player: I launched it with a speech about safety at sea.
  Player: 下水那天，我发表了讲话，题目是海上安全。
  //: Player: I was standing in it.
  Player: 我就站在那条船里。
  //: Star: And?
  Star: 然后呢？
  //: Player: I finished the speech.
  Player: 我把话讲完了。
//: Shout at the sea
* [FREE sl2_tides 冲着大海嚷嚷]
  ~ scolded_sea = true
  //: Narrator: You lean over the railing.
  Narrator: 你探出栏杆。
  //: Player: Fifty minutes late! Every single day! Haven’t you got a clock?
  Player: 晚五十分钟！天天都晚！你家没有钟吗？ #fe_angry
  //: Narrator: Below you a wave stops halfway up the rock. It seems to be thinking it over.
  Narrator: 脚下，一道浪爬到礁石半腰，停住了。它好像在反省。
  //: Star: You’ve embarrassed it.
  Star: 你让它难为情了。 #fe_happy
//: Dance with him
* [PRICE_TIER 2 ID sl2_dance 和他跳舞]
  CMD PlayMusic lamplight
  //: Player: Give me your hands. I can’t dance.
  Player: 手给我。我不会跳舞。
  //: Star: Nor can I. I’ve never moved.
  Star: 我也不会。我从来没有动过。
  //: Narrator: The gallery is as narrow as a shelf. You both begin with the same foot.
  Narrator: 塔顶的外廊窄得像块搁板。你们俩同时迈出了同一只脚。
  //: Star: Ow.
  Star: 哎哟。
  //: Player: That was me leading.
  Player: 刚才是我在带你。
  //: Narrator: You hum your father’s tune, with the last note. He counts. He stops counting.
  Narrator: 你哼父亲的曲子，带上了最后那个音。他数着拍子，数着数着，不数了。
  //: Narrator: There’s light between your fingers.
  Narrator: 你们的手指中间，有光。
  //: Player: But you’re not laughing.
  Player: 可是你没在笑。 #fe_surprised
  //: Star: No. It seems there’s another way.
  Star: 没有。看来，还有别的办法。 #fe_happy
-
//: Narrator: For a minute it’s day. Down in the bay every rock has a shadow.
Narrator: 有那么一分钟，天是亮的。海湾里，每块礁石都有了影子。
//: Narrator: Between two of them there’s a gap. A small boat turns its nose and comes through.
Narrator: 两块礁石之间，有一道豁口。一条小船掉转船头，钻了过来。
CMD ChangePhoneMode 1
//: Pim: She’s through! She’s swearing! She’s fine!
Pim: 她过来了！她在骂人！她好着呢！ #fe_happy
{is_switch:
  //: Pim: So that’s the switch? We’ll take it!
  Pim: 原来那就是开关？我们要了！
  //: Player: He eats, though.
  Player: 就是得管饭。
- else:
  //: Pim: The whole quay can see him. Is that your cousin?
  Pim: 整个码头都看得见他。那就是你表哥？
  //: Player: On my mother’s side.
  Player: 我妈那边的。
}
CMD ChangePhoneMode 0
//: Star: There’ll be a boat tomorrow, too. Somebody has to be the Nail.
Star: 明天还会有船。总得有谁来当钉子星。
//: Star: I could go back up. Or stand here, if you’re funny every night.
Star: 我可以回上面去。也可以站在这儿，只要你每天晚上都好笑。
//: Ask him to stay
* [FREE sl2_stay 让他留下]
  ~ asked_to_stay = true
  //: Player: Stay. I have eleven years of jokes that nobody’s heard.
  Player: 留下吧。我攒了十一年的笑话，还没人听过。
  //: Star: Are they good?
  Star: 好笑吗？
  //: Player: The gulls brought most of them back.
  Player: 大部分都让海鸥送回来了。 #fe_shy
  //: Narrator: He takes your hand. You go down to warm up the soup.
  Narrator: 他牵起你的手。你们下楼去热汤。
//: Send him home
* [FREE sl2_go 送他回家]
  //: Player: Go home. They need you up there.
  Player: 回家吧。上面离不开你。 #fe_sad
  //: Star: And you?
  Star: 那你呢？
  //: Player: I’m getting a switch.
  Player: 我有开关。
  //: Narrator: He nods. Home is up. He goes down.
  Narrator: 他点点头。他的家在上面。他往下走去。
  //: Narrator: The tape is off. In your kitchen, somebody is humming.
  Narrator: 收音机没开。你的厨房里，有人在哼歌。
-
CMD PlayMusic undertow
CMD FadeToBG kitchen
//: Narrator: The sea is at the kitchen door. At your table sits a lady in pearls.
Narrator: 海到了厨房门口。你的桌边，坐着一位戴珍珠的夫人。
//: Delamere: Good evening. What a very dry house.
Delamere: 晚上好。您这屋子，可真干。 #hidden_name
//: Delamere: Delamere. I live all round you.
Delamere: 德拉梅尔。我就住在您四周。
{scolded_sea:
  //: Delamere: I’m told that I’m late. I came as fast as I could.
  Delamere: 听说我总是迟到。这回，我已经尽快赶来了。
}
//: Delamere: I took the liberty. Your tea is excellent.
Delamere: 恕我自便了。您的茶，好喝极了。 #fe_happy
{bag == "shell":
  //: Delamere: And you’ve found my handbag. How kind.
  Delamere: 我的手提包也找着了。您真好心。 #fe_happy
}
{asked_to_stay:
  //: Star: I was going to tell you about her.
  Star: 我本来要跟你说她的事。 #fe_sad
- else:
  //: Star: I was just leaving.
  Star: 我正要走。 #fe_sad
}
//: Delamere: Whatever falls into me is mine. I’ve never made an exception.
Delamere: 凡是落到我这儿的，都归我。从来没有例外。
//: Player: He was in my net.
Player: 他是落在我网里的。 #fe_angry
{net_cut:
  //: Delamere: The one you cut? I’ve kept the pieces.
  Delamere: 您割开的那张？碎片我都收着呢。
- else:
  //: Delamere: And where was your net?
  Delamere: 那您的网，当时又在哪儿呢？
}
//: Delamere: But one doesn’t come with empty hands.
Delamere: 不过，做客不能空着手。
CMD ShowItem wetglove
//: Narrator: A man’s glove. The left one. It’s wet, and it’s warm.
Narrator: 一只男人的手套。左手的。湿的，却是温的。
{hands == "glove":
  //: Delamere: I see the young man is wearing the other.
  Delamere: 看来，另一只戴在这位年轻人手上。
- else:
  //: Delamere: The other one hangs above your stove, I believe.
  Delamere: 另一只，想必还挂在您的炉子上方。
}
//: Narrator: She stirs her tea and hums. She leaves out the last note.
Narrator: 她搅着茶，哼起歌来。她漏了最后一个音。
//: Delamere: He says he’s sorry he’s late for supper.
Delamere: 他说，对不起，晚饭他来晚了。
{asked_to_stay:
  //: Narrator: Beside you, a hand lets go of yours.
  Narrator: 在你身边，一只手松开了你的手。
- else:
  //: Narrator: You sent him away. Now you’re holding on to his sleeve.
  Narrator: 是你叫他走的。现在，你却攥着他的袖子。
}
-> END
