// Salt & Starlight, chapter 4: Late for Supper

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

// From the chapters before
VAR net_cut = false
VAR hands = "mittens"
VAR told_truth = false
VAR is_switch = false
VAR scolded_sea = false
VAR words_back = false
VAR button = false
VAR gave = "tea"
VAR wanted = "nobody"
VAR counted = false

// The second book remembers this.
VAR knot_opens = false  // tied him up with a knot that he can open

VAR evening = ""        // what she wore when the sea came to supper

CMD PlayMusic lamplight
// Whoever reads this again may still wear the clothes of later chapters.
{outfit == "wz2_nineteen" or outfit == "wz1_countess":
  CMD ForceWearOutfit sl1_jersey
}
CMD FadeToBG kitchen
//: Narrator: Your father has been at the bottom of the sea for eleven winters. Now he’s in the doorway, dripping.
Narrator: 你父亲在海底待了十一个冬天。现在，他站在门口，滴着水。
//: Player: Wipe your feet.
Player: 鞋底蹭干净。 #fe_sad
//: Narrator: He wipes his feet.
Narrator: 他把鞋底蹭干净了。
//: Father: I’m sorry I’m late for supper.
Father: 对不起，晚饭我来晚了。
//: Player: A little.
Player: 晚了一点。
//: Father: You look tired.
Father: 你看着有点累。
//: Player: I waited up.
Player: 等门等的。
//: Father: For ten minutes?
Father: 才十分钟？ #fe_happy
//: Player: They were long ones.
Player: 这十分钟挺长的。
{told_truth:
  //: Narrator: He sits down on his chair. Your guest always left it free.
  Narrator: 他坐到自己的椅子上。你的客人一直给他空着。
- else:
  //: Father: Somebody’s kept my chair warm.
  Father: 有人把我的椅子焐热了。 #fe_surprised
}
//: Narrator: You’d like to touch his sleeve. You pass him the salt.
Narrator: 你想碰碰他的袖子。你把盐递了过去。
//: Father: It’s burned.
Father: 糊了。
//: Player: It isn’t!
Player: 没糊！ #fe_sad
//: Father: Exactly as I left it.
Father: 跟我走的时候一模一样。 #fe_happy
//: Father: Did anything happen while I was out?
Father: 我出去这会儿，有什么事吗？
//: Player: Coal’s gone up.
Player: 煤涨价了。
//: Father: In ten minutes?
Father: 十分钟就涨了？
//: Narrator: He eats three plates. Then he gets up and reaches for the card on the door.
Narrator: 他喝了三碗。然后站起来，伸手去摘门上的牌子。
//: Father: I’m back. This can come down.
Father: 我回来了。这个可以摘了。
//: Player: Leave it up.
Player: 挂着吧。
//: Father: What for? Who else is out?
Father: 挂着干什么？还有谁在外头？
//: Narrator: Beside his plate lies another spoon. It’s still warm.
Narrator: 他的碗旁边，还有一把勺子。还是温的。
//: “Nobody.”
* [FREE sl4_nobody “没谁。”]
  //: Player: Nobody.
  Player: 没谁。
  //: Father: Nobody’s spoon is still warm.
  Father: 没谁的勺子还是温的。
  //: Player: He’s only just put it down.
  Player: 他刚放下。 #fe_sad
//: “A guest.”
* [FREE sl4_guest “一位客人。”]
  //: Player: A guest. He lit somebody down the stairs.
  Player: 一位客人。他给人照路，送下楼去了。
  //: Father: Then he’ll be up again in a minute.
  Father: 那他一会儿就上来了。
  //: Player: It’s a lot of stairs.
  Player: 台阶真不少。 #fe_sad
-
//: Narrator: Your father lets go of the card. Then he straightens it.
Narrator: 你父亲松开了牌子。然后，又把它扶正了。

CMD PlayMusic herring
//: Pim: There’s a light under the water! It went right under my boat! I think it waved!
Pim: 水底下有光！从我船底下钻过去的！好像还冲我招手了！ #fe_surprised
//: Narrator: Then he sees who’s at the table. He holds on to his cap, though there’s no wind.
Narrator: 接着，他看见了桌边坐着谁。他按住了帽子。屋里没有风。
//: Father: That’s my cap.
Father: 那是我的帽子。
//: Narrator: Pim usually asks three things at once. Now he asks nothing.
Narrator: 皮姆平时一开口，就是三个问题。这回，一个也没有。
//: Father: I lent it to a boy, an hour ago. He came up to here.
Father: 一个钟头前，我借给了一个男孩。他才到我这儿。
//: Narrator: He holds his hand beside his belt. He looks at the hand, and then at Pim.
Narrator: 他把手比在腰带边上。他看看那只手，又看看皮姆。
//: Father: How late am I?
Father: 我晚了多久？
//: Player: Eat your soup.
Player: 喝汤。 #fe_sad
//: Father: {player_name}.
Father: {player_name}。
//: Player: Eleven winters.
Player: 十一个冬天。
//: Narrator: He puts down his spoon. After a while he picks it up again.
Narrator: 他放下了勺子。过了一会儿，又拿了起来。
//: Father: No wonder it’s burned.
Father: 难怪糊了。
//: Pim: I thought you were behind me! I looked round on the quay, and there was only fog.
Pim: 我以为您就在我后面！到了码头，我一回头，只有雾。 #fe_sad
//: Pim: You wrote “three men” in the log. I was twelve.
Pim: 您在日志里写了“三个人”。我那年十二岁，顶多算半个。
//: Father: You were rowing.
Father: 你划桨了。
//: Pim: I go out there every night. In case. And I’ve never told anybody! I tell everybody everything!
Pim: 我每天夜里都划到那儿去。万一呢。这事我谁也没说过！我什么事都跟人说的！ #fe_sad
//: “I know.”
* [FREE sl4_knew “我知道。”]
  //: Player: I know.
  Player: 我知道。
  //: Pim: How?
  Pim: 你怎么知道的？ #fe_surprised
  //: Player: I knitted that cap. You’ve worn it every Thursday for eleven years.
  Player: 那顶帽子是我织的。你每个星期四都戴着来，戴了十一年。
  //: Pim: But you’ve never said a word! You only ever ordered onions!
  Pim: 可你一个字也没提过！你就知道订洋葱！
//: “Did you have enough light?”
* [FREE sl4_light “那儿够亮吗？”]
  //: Player: Did you have enough light, out there?
  Player: 你在那儿，够亮吗？
  //: Pim: Always! It’s funny. The lamp used to stay with me a little longer than...
  Pim: 一直够亮！说来也怪。灯照到我这儿，总要多停一会儿，比别处…… #fe_surprised
  //: Narrator: He takes a long look at the cap. There’s a ball on top, to cover a hole. You’re bad at endings.
  Narrator: 他盯着帽子，看了很久。顶上有个毛线球，是遮窟窿的。你不会收尾。
  //: Pim: You’ve always known! But you only ever ordered onions!
  Pim: 你早就知道！那你还光订洋葱！
-
//: Player: I don’t like onions.
Player: 我不爱吃洋葱。 #fe_shy
//: Narrator: Pim holds out the cap. Your father puts it back on him, and pulls it down over his ears.
Narrator: 皮姆把帽子递过去。你父亲又给他戴上，往下一拉，盖住了耳朵。

CMD PlayMusic lamplight
//: Father: She doesn’t give people back. She exchanges them. Who went down for me?
Father: 她从来不还人。她只换人。谁替我下去了？
//: Narrator: You wash the other spoon. Then you wash it again.
Narrator: 你把另一把勺子洗了。然后，又洗了一遍。
//: Player: Somebody who’d come for supper.
Player: 一个来吃晚饭的。 #fe_sad
//: Father: And you let him go without a coat?
Father: 你就让他走了？连件外套都没穿？ #fe_angry
{words_back:
  //: Narrator: You empty your pocket beside his plate. Eleven small lights go on and off.
  Narrator: 你掏空了口袋，都放在他碗边。十一粒小小的光，一亮一灭。
  //: Father: This one says “super”.
  Father: 这一粒说的是“早饭”。
  //: Player: I had a fever.
  Player: 那年我发烧。
  //: Narrator: He reads all eleven. It takes him a long time, for such a short word.
  Narrator: 十一粒，他都读了。就两个字，他读了很久。
- else:
  //: Father: She had candles down there. They kept going on and off. I thought it was the draught.
  Father: 她那儿有蜡烛。老是一亮一灭。我还以为是漏风。
  //: Player: That was me.
  Player: 那是我。 #fe_sad
  //: Narrator: He gets up and looks into the pot. He looks into it for a long time.
  Narrator: 他站起来，往锅里看。看了很久。
}

CMD FadeToBG lamp
CMD Breadcrumb 1
//: Narrator: At four it gets dark. You take the matches. He takes the coal.
Narrator: 四点，天黑了。你拿起火柴。他拎起煤。
//: Narrator: Far out, under the water, something goes on and off. Short, short, short. Short, short, long.
Narrator: 远处，水底下，有什么在一亮一灭。短，短，短。短，短，长。
//: Father: Somebody’s hungry.
Father: 有人饿了。
//: Player: That’s my word.
Player: 那是我的词。 #fe_surprised
//: Narrator: For eleven winters you’ve sent it down. Now it’s coming up.
Narrator: 十一个冬天，你把它往下送。现在，它上来了。
//: Father: Then answer him!
Father: 那你倒是回他呀！
//: Player: What for? Whatever I say falls into her lap.
Player: 有什么用？我说什么，都掉进她怀里。 #fe_angry
CMD ChangeInnerMonologueMode 1
//: Player: “There was no name on them.”
Player: “上面没写名字。”
//: Player: “I’m not often asked out.”
Player: “很少有人请我吃饭。” #fe_surprised
CMD ChangeInnerMonologueMode 0
//: Player: How do you spell Delamere?
Player: “德拉梅尔”怎么写？
//: Father: The way it sounds. With an e at the end that drags a little.
Father: 怎么念，就怎么写。末尾那个“尔”，拖一拖。
//: Narrator: “Mrs. Delamere. Supper at seven. You may bring one guest.”
Narrator: “德拉梅尔夫人：今晚七点，请来吃晚饭。可携一位客人。”
//: Narrator: Forty-three letters. Until tonight, your wrist only knew six.
Narrator: 二十一个字。今晚以前，你的手腕只会两个。
CMD ChangePhoneMode 1
//: Pim: The whole harbour’s reading it! Is she coming? What does she eat? Can I sell tickets?
Pim: 全港口都在看！她来吗？她吃什么？我能卖票吗？ #fe_surprised
//: Player: No. Bring something to sit on.
Player: 不能。带点能坐的东西来。
//: Pim: I’ve only got onions!
Pim: 我只有洋葱！
//: Player: Then bring onions.
Player: 那就带洋葱。
CMD ChangePhoneMode 0
//: Narrator: Far out, the light goes out.
Narrator: 远处，那点光灭了。

CMD PlayMusic herring
CMD FadeToBG kitchen
CMD Breadcrumb 2
//: Player: What does one cook for the sea?
Player: 请大海吃饭，该做什么菜？
//: Father: Not fish. She’d know them by name.
Father: 别做鱼。条条她都叫得出名字。
//: Narrator: So it’s potatoes. Your only tablecloth is a signal flag.
Narrator: 那就土豆。家里唯一的桌布，是一面信号旗。
//: Narrator: It means: “Keep clear of me. I’m manoeuvring with difficulty.”
Narrator: 它的意思是：“请与我保持距离。我进退困难。”
//: Father: And if she doesn’t bring him?
Father: 她要是不带他来呢？
//: Player: Cut the bread.
Player: 切面包。 #fe_sad
//: Father: I’ve cut it. You’ve had me cut three loaves.
Father: 切了。你都让我切三条了。
//: Narrator: What does one wear for somebody who has everything?
Narrator: 客人什么都有。见这样的客人，该穿什么？
CMD OpenCloset supper wz2_nineteen evening
{evening:
- "wz1_countess":
  //: Father: Where did you get that?
  Father: 这是哪儿来的？
  //: Player: Out of a trunk. It washed up in May, quite dry.
  Player: 箱子里的。五月冲上岸的，一点没湿。
  //: Father: Then she’ll be pleased that it fits.
  Father: 那她会高兴的。你穿着正合身。
- "sl2_velvet":
  //: Father: Is somebody getting married?
  Father: 有人要结婚？ #fe_surprised
  //: Player: Somebody’s getting soup.
  Player: 有人要喝汤。 #fe_shy
- else:
  //: Father: There’s tar on those. What did you need a boat for?
  Father: 这裤子上有焦油。你要船干什么？
  //: Player: I only wanted to go to the reef and back.
  Player: 我就想去礁石那儿看一眼，再回来。 #fe_shy
  //: Narrator: He picks a thread off your shoulder. There isn’t one.
  Narrator: 他从你肩上拈掉一根线头。那儿本来就没有线头。
}
CMD PlayMusic undertow
//: Narrator: At seven, the sea knocks. She has never done that before.
Narrator: 七点，海敲了门。这还是头一回。
{scolded_sea:
  //: Delamere: On the stroke, I hope? I wouldn’t have you shout again.
  Delamere: 没来晚吧？可不敢再惹您嚷嚷。
- else:
  //: Delamere: I hope I’m not too early.
  Delamere: 但愿我没有来得太早。
}
//: Delamere: Nobody has ever put my name on anything. Only on charts. There they add “shallow”.
Delamere: 从来没有人写过我的名字。只有海图上写。后面还要加个“浅”字。 #fe_shy
{gave:
- "gulls":
  //: Delamere: I’ve brought your gulls back. They talk.
  Delamere: 您的海鸥，我送回来了。它们嘴不严。
  //: Player: I know. They bring everything back.
  Player: 我知道。它们什么都往回送。
- "job":
  //: Delamere: I called on your Harbour Office this morning. On all three floors.
  Delamere: 今天早上，我去拜访了您那个港务局。三层楼都走到了。
  //: Player: And the switch?
  Player: 那个开关呢？ #fe_surprised
  //: Delamere: Rust. It came on very suddenly.
  Delamere: 锈了。走得很突然。 #fe_happy
- else:
  //: Delamere: And I’ve moved out of your well. One shouldn’t listen through somebody’s tea.
  Delamere: 还有，我从您井里搬出来了。隔着人家的茶偷听，不像话。
}
//: Delamere: You said that I might bring somebody. He’s the only one who’s dry.
Delamere: 您说可以带一位。我那儿只有他是干的。
//: Narrator: Behind her the stairs grow light, from below.
Narrator: 她身后，楼梯亮了起来，从下往上。
//: Star: Thirty-nine. Forty.
Star: 三十九。四十。
//: Star: Good evening. I’m sorry I’m late for supper.
Star: 晚上好。对不起，晚饭我来晚了。
//: Narrator: There are things that one says at such a moment. You’ve had all day to think of them.
Narrator: 这种时候该说什么，你想了整整一天。
//: Player: There’s potatoes.
Player: 有土豆。 #fe_shy
//: Star: Good.
Star: 那就好。 #fe_happy
//: Narrator: Every spoon in the kitchen throws a shadow. In the harbour, the roosters begin to crow.
Narrator: 厨房里，每把勺子都有了影子。港口那边，公鸡打起鸣来。
{wanted:
- "father":
  //: Star: You asked for your father. I’d have been worried otherwise.
  Star: 你要的是你父亲。你要是不这么说，我倒要担心你了。
- "star":
  //: Star: You said “him”. I’ve been shining ever since. The fish can’t sleep.
  Star: 你说的是“他”。从那时候起，我就一直亮着。鱼都没法睡觉。 #fe_happy
- else:
  //: Star: You didn’t say anything. I’ve thought about it all day. It was very kind.
  Star: 你什么也没说。我想了一整天。你心肠真好。
}
{hands == "mittens":
  //: Star: And look. She has knitted me the other thumb.
  Star: 你看。她把另一个大拇指给我织上了。
}
{button:
  //: Delamere: There’s a button on him that isn’t mine. It pulled upwards all day.
  Delamere: 他身上有颗扣子，不是我的。一整天都在往上拽。
  //: Player: It’s only lent.
  Player: 那是借他的。 #fe_shy
}

CMD PlayMusic herring
CMD Breadcrumb 3
//: Narrator: You own three chairs. Pim sits on the onions, your father on the coal.
Narrator: 家里只有三把椅子。皮姆坐洋葱，你父亲坐煤。
//: Delamere: I’ve been reading your tablecloth. I know the feeling.
Delamere: 您的桌布，我拜读了。深有同感。
//: Delamere: And you’re the young man with the lantern. You row over me every night, with a bun.
Delamere: 您就是那位提灯的年轻人吧。每天夜里，从我上面划过去，揣着一个小面包。
//: Pim: That’s me, madam.
Pim: 是我，夫人。 #fe_shy
//: Delamere: I always hoped that it was for me.
Delamere: 我总盼着，那是给我的。
//: Narrator: Pim has sold buns to the whole coast. This one he takes out of his pocket and gives away.
Narrator: 皮姆的小面包，卖遍了整条海岸。这一个，他从口袋里掏出来，送给了她。
//: Father: And you, young man? What do you do?
Father: 你呢，小伙子？做什么的？
//: Star: I hang over the harbour mouth, sir. People go home by me.
Star: 我挂在港口正上方，先生。大家认着我回家。
//: Father: Is that regular work?
Father: 工作稳定吗？
//: Star: Only nights. I was on duty when you... There was fog.
Star: 只上夜班。那晚也是我值班。您……当时有雾。 #fe_sad
//: Narrator: Your father looks at him for a while.
Narrator: 你父亲看了他一会儿。
//: Father: Did you order it?
Father: 雾是你叫来的？
//: Star: No.
Star: 不是。
//: Father: Then pass me the bread.
Father: 那把面包递给我。
//: Open the plum brandy
* [PRICE_TIER 1 ID sl4_plum 开那瓶李子酒]
  //: Delamere: What’s this?
  Delamere: 这是什么？ #fe_surprised
  //: Player: Plum. You must know it, from the ships.
  Player: 李子酒。船上都有，您一定喝过。
  //: Delamere: By the time it gets to me, it’s always so diluted.
  Delamere: 到了我那儿，总是兑了太多的水。
  //: Narrator: She has a second glass. Out in the bay, the waves begin to lean on each other.
  Narrator: 她又喝了一杯。外面海湾里，浪开始你靠着我，我靠着你。
  //: Pim: The Marigold’s turning in circles! She’s tied up!
  Pim: 金盏花号在打转！它还拴着呢！ #fe_surprised
  //: Delamere: Shall I tell you why I keep everything? Nobody ever comes to fetch it.
  Delamere: 知道我为什么什么都收着吗？从来没有人来取。 #fe_sad
  //: Narrator: Your father puts down his glass.
  Narrator: 你父亲放下了酒杯。
  //: Father: I’ve come about my scarf.
  Father: 我是来取围巾的。
  //: Narrator: She’s wearing it, under the shawl. She takes it off. It seems to be harder than a ship.
  Narrator: 围巾就在她身上，披肩底下。她解了下来。看样子，比退还一条船难多了。
  //: Father: It suits you. Keep it.
  Father: 您戴着好看。留着吧。 #fe_happy
  //: Delamere: Oh. So that’s how one does it.
  Delamere: 哦。原来，送东西是这样的。 #fe_shy
//: Pass her the salt
* [FREE sl4_salt 把盐递给她]
  //: Player: Salt?
  Player: 要盐吗？
  //: Delamere: Do I look as if I needed any?
  Delamere: 您看我像缺盐的吗？
  //: Narrator: Nobody dares to breathe. She looks from one to the other.
  Narrator: 谁也不敢喘气。她看看这个，又看看那个。
  //: Delamere: That was a joke. I’ve had it for some time.
  Delamere: 这是个笑话。我收着有些年头了。 #fe_shy
  //: Star: It’s very good.
  Star: 好笑极了。 #fe_happy
-
CMD PlayMusic undertow
//: Delamere: That was charming. But I should have turned an hour ago. Come, my dear.
Delamere: 今晚真愉快。不过，我一个钟头前就该转身了。走吧，亲爱的。
//: Narrator: He gets up. He’s very polite. On the stairs, the sea is holding the door for him.
Narrator: 他站了起来。他很有礼貌。楼梯上，海替他扶着门。
//: Star: Is there any more soup?
Star: 还有汤吗？ #fe_shy
//: Player: Yes.
Player: 有。
//: Narrator: You fill his plate to the brim. Your father holds out his, too.
Narrator: 你给他盛了满满一碗。你父亲也把碗伸了过来。
//: Delamere: I think they’ve had enough.
Delamere: 我看，他们都吃好了。
//: Player: A guest goes when he’s had enough. Not when the one who brought him has.
Player: 客人自己吃好了才走。带他来的人吃好了，不算。 #fe_angry
//: Delamere: I see. You asked me to supper in order to rob me?
Delamere: 明白了。您请我吃晚饭，是为了打劫？
//: Narrator: It grows very quiet. Under the table, the water is up to your knees, and it’s holding its breath.
Narrator: 屋里静极了。桌子底下，水没到了你的膝盖。水也屏着气。
//: Narrator: Your father hums, as he always does before the weather.
Narrator: 你父亲哼起歌来，跟每次念天气预报之前一样。
//: Father: Guests moderate, later rough. Soup good.
Father: 客人，中浪转大浪。汤，良好。
//: “Yes.”
* [FREE sl4_yes “是。”]
  //: Player: Yes. That was at four o’clock.
  Player: 是。四点钟那会儿，是这么想的。 #fe_sad
  //: Delamere: And now?
  Delamere: 那现在呢？
  //: Player: Now your plate’s empty.
  Player: 现在，您的碗空了。
//: “Some more soup?”
* [FREE sl4_more “再来点汤？”]
  //: Player: Some more soup?
  Player: 再来点汤？
  //: Delamere: I asked you something.
  Delamere: 我在问您话。 #fe_angry
  //: Player: So did I.
  Player: 我也在问您。
-
//: Narrator: You fill it. Nobody has ever filled her plate twice. She looks at it for as long as a wave takes.
Narrator: 你给她盛上。从来没有人给她盛过第二碗。她看着那碗汤，看了一道浪的工夫。
//: Delamere: Well. One can’t get up in the middle of one’s soup.
Delamere: 好吧。汤喝到一半，总不好起身。 #fe_shy
//: Narrator: She sits down. The water lies down under the table, like a dog.
Narrator: 她坐下了。水也在桌子底下趴了下来，像一条狗。
//: Narrator: Then she laughs. You’ve heard it every night for eleven years.
Narrator: 接着，她笑了。这声音，你每天夜里都听见，听了十一年。

CMD PlayMusic lamplight
//: Narrator: She leaves at ten, alone. At the door she turns round once more.
Narrator: 十点，她走了，一个人。到了门口，她又回过身来。
//: Delamere: What you said about the guest, and the one who brought him. Is that so at every table?
Delamere: 您刚才说的，客人，还有带他来的人。是不是谁家的饭桌上，都是这个规矩？
//: Player: At every table.
Player: 谁家都是。
//: Delamere: How interesting.
Delamere: 真有意思。 #fe_happy
{words_back:
  //: Narrator: You put the eleven lights into her bag. It’s dark at her table.
  Narrator: 你把十一粒光放进她的手提包。她桌上太黑。
  //: Delamere: But there’s no name on them.
  Delamere: 可上面没写名字。
  //: Player: There is now.
  Player: 现在写了。
}
//: Narrator: This time, the wet footprints lead down. Under her cup lie five pearls.
Narrator: 这一回，湿脚印是往下走的。她的杯子底下，有五颗珍珠。
CMD RandomReward sl4_pearls Diamonds 5
//: Star: Excuse me. Is it usual to leave one’s chair?
Star: 请问，坐着坐着离开了椅子，这正常吗？
//: Narrator: There’s a hand’s breadth of air between him and it. Then there are two.
Narrator: 他和椅子之间，隔着一掌宽的空气。接着，是两掌。
//: Father: The sky has let go of him, and so has she. Nobody’s holding him.
Father: 天松了手，她也松了手。没人拽着他了。
//: Player: I am.
Player: 我拽着呢。 #fe_surprised
//: Narrator: It’s only his foot. But it’s a beginning.
Narrator: 只是一只脚。不过，总算开了个头。
{is_switch:
  //: Pim: Is that normal, for a switch?
  Pim: 开关会飘，这正常吗？ #fe_surprised
  //: Player: It’s the new model.
  Player: 这是新款。
}
//: Pim: And why don’t you float, sir?
Pim: 先生，那您怎么不飘？
//: Father: Five plates.
Father: 五碗汤。
//: Pim: There are nine boats out tonight! And there’s still a hole where the Nail was!
Pim: 今晚外面有九条船！钉子星那儿，还是个窟窿！ #fe_surprised
//: Narrator: You look at your net. You look at your guest, whose hair is touching the ceiling.
Narrator: 你看看你的网。你看看你的客人。他的头发已经碰到天花板了。
//: Player: Are you afraid of heights?
Player: 你怕高吗？
//: Star: Only of depths.
Star: 只怕深。

CMD FadeToBG lamp
CMD Breadcrumb 4
{net_cut:
  //: Narrator: The net that you cut hangs over the railing. She has mended it, with smaller knots than yours.
  Narrator: 你割开的那张网，搭在栏杆上。她补好了，结打得比你还细。
- else:
  //: Narrator: The net has sixty-one knots. You both know them by name.
  Narrator: 这张网有六十一个结。每一个，你们俩都叫得出名字。
}
//: Narrator: After the net comes the anchor rope, then the washing line, then eleven winters of wool.
Narrator: 网接上锚绳，锚绳接上晾衣绳，再接上十一个冬天的毛线。
{counted:
  //: Star: You counted with me. So it was only half as deep.
  Star: 你陪我一起数了。所以，只有一半深。
- else:
  //: Star: You knocked. I knocked back. Did you hear it?
  Star: 你敲了。我也敲了。你听见了吗？
}
//: Player: Hold still. I’m tying you up.
Player: 别动。我在拴你。 #fe_shy
//: With a knot that holds
* [FREE sl4_tight 打一个死结]
  //: Star: I’ll never get that open.
  Star: 这个，我永远也解不开。
  //: Player: No.
  Player: 是解不开。
  //: Star: Whole fleets have held on to me. It was never mutual.
  Star: 多少船队都拴在我身上。互相拴着，还是头一回。 #fe_happy
//: With a knot that he can open
* [FREE sl4_loose 打一个活结]
  ~ knot_opens = true
  //: Star: I could open that with one finger.
  Star: 这个，我一根手指就解开了。
  //: Player: I know.
  Player: 我知道。
  //: Star: Then what is it for?
  Star: 那拴着干什么？
  //: Player: The wind.
  Player: 防风。 #fe_shy
-
//: Go up with him
* [PRICE_TIER 3 ID sl4_up 跟他一起上去]
  //: Father: Off with you. I’ve got the line.
  Father: 去吧。绳子有我呢。 #fe_happy
  //: Narrator: You put your arms round his neck, for safety. At ninety-seven the stairs stop. You don’t.
  Narrator: 你搂住他的脖子，为了安全。到第九十七级，台阶停了。你们没停。
  CMD FadeToBG terrace
  //: Narrator: The wind takes you across the bay and puts you down at the observatory. Nobody’s there.
  Narrator: 风带着你们过了海湾，在天文台上放下。那儿一个人也没有。
  //: Narrator: The telescope is still looking at your kitchen.
  Narrator: 望远镜还在看你家厨房。
  //: Star: What do you see?
  Star: 你看见什么了？
  //: Player: Somebody’s waiting up.
  Player: 有人在等门。 #fe_shy
  //: Star: I’ve looked into windows for nine thousand years. I never heard what people say then.
  Star: 我往窗户里看了九千年。到了这种时候，里面的人说些什么，我从来听不见。
  //: Player: They don’t say anything.
  Player: 什么也不说。
  //: Narrator: It’s a very quiet kiss. All along the coast, the roosters disagree.
  Narrator: 这个吻静悄悄的。整条海岸的公鸡都不同意。
  //: Star: But you weren’t funny.
  Star: 可你没逗我。 #fe_happy
  //: Player: I can stop whenever I like.
  Player: 我想停就能停。
  CMD ChangePhoneMode 1
  //: Father: I don’t know what you’re doing up there. But the cod can read by it!
  Father: 我不知道你们在上头干什么。可鳕鱼都能借着光看书了！
  CMD ChangePhoneMode 0
  CMD FadeToBG lamp
//: Hold the line
* [FREE sl4_hold 拽住绳子]
  //: Narrator: You let him up, an arm’s length at a time. The line runs warm through your hands.
  Narrator: 你一臂一臂，把他放上去。绳子从手心里滑过，温温的。
  //: Narrator: High above you, he pulls once. You pull once.
  Narrator: 高处，他拽了一下。你也拽了一下。
  //: Pim: What does that mean?
  Pim: 这是什么意思？
  //: Player: That it holds.
  Player: 拴牢了。
  //: Narrator: He pulls twice.
  Narrator: 他拽了两下。
  //: Pim: And that?
  Pim: 那这个呢？
  //: Player: That he’s hungry.
  Player: 他饿了。 #fe_shy
-
//: Narrator: The Nail is back over the harbour mouth, a little lower than before. Nine boats come home by it.
Narrator: 钉子星又回到了港口上方，比从前低一点。九条船，认着它回了家。
//: Narrator: Your father is humming. He stops where he always stops.
Narrator: 你父亲在哼歌。哼到老地方，停了。
//: Narrator: In the wind, the line hums on. One note. It’s quite clear.
Narrator: 风里，绳子接着哼了下去。一个音。清清楚楚。
//: Father: So that’s how it ends.
Father: 原来是这么收尾的。 #fe_sad

CMD PlayMusic herring
CMD FadeToBG kitchen
//: Narrator: At dawn you haul him in. He smells of frost, and he’s hungry.
Narrator: 天亮了，你把他收回来。他一身霜气，肚子也饿了。
//: Star: What comes after breakfast?
Star: 吃完早饭，做什么？
//: Player: The washing-up.
Player: 洗碗。
//: Star: Good.
Star: 那就好。 #fe_happy
//: Narrator: In the bread tin there’s a letter. It isn’t Thursday, and Pim’s asleep on the onions.
Narrator: 面包盒里有一封信。今天不是星期四，皮姆也还在洋葱上睡着。
//: Narrator: It’s dry. And your name is spelled right.
Narrator: 信是干的。你的名字也没写错。
//: Narrator: “Supper on Thursday, forty fathoms down. One dresses. You may bring one guest.”
Narrator: “星期四，水下四十英寻，请来吃晚饭。请着正装。可携一位客人。”
//: Pim: But that’s your own invitation! Nearly word for word!
Pim: 这不就是你请她的那几句嘛！几乎一字不差！ #fe_happy
//: Father: I’ve eaten there. The fish looks at you.
Father: 我在那儿吃过。盘子里的鱼会看着你。
//: Star: One doesn’t come with empty hands. What shall we bring her?
Star: 做客不能空着手。我们给她带点什么？
CMD PlayMusic undertow
//: Narrator: Nobody looks at him.
Narrator: 没有人看他。
//: Star: Forty fathoms. How many stairs is that?
Star: 四十英寻。那是多少级台阶？
//: Player: None.
Player: 一级也没有。 #fe_sad
CMD FadeToBG shore
//: Narrator: Something knocks against the bottom stair. She has sent a boat.
Narrator: 有什么东西碰着最底下那级台阶，一下，又一下。她派了一条船来。
//: Narrator: You know it. You once stood in it and took questions at the end.
Narrator: 你认得它。你在里面站过，还请大家把问题留到最后。
//: Narrator: The sea has polished the name. You can read it from here.
Narrator: 海把船名擦得锃亮。从这儿就看得清。
//: Narrator: “Back Soon.”
Narrator: “去去就回。”
-> END
