// Where Thursday Went, first scene

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "旁白"
//: The Stranger
CONST Stranger = "陌生女人"

//: Rose
VAR player_name = "萝丝"

// The narrator is the town.
VAR stake = "sundays"   // what she plays for Thursday with: sundays, face

CMD PlayMusic lamplight
CMD FadeToBG calendar_street
//: Narrator: Our town lost its Thursday at cards. The mayor had three queens, and the stranger had four.
Narrator: 我们镇打牌输掉了星期四。镇长有三张王后，陌生女人有四张。
//: Narrator: We only did the sum the next morning, and by then it was Friday.
Narrator: 这笔账，我们第二天早上才算过来，那时候已经是星期五了。
//: Narrator: One gets used to six days. There is less washing, and the holidays come sooner.
Narrator: 一个星期六天，过着过着也就惯了。衣服洗得少些，过节来得快些。
//: Narrator: Only you never got used to it. You were nine, and your mother was leaning out of a train.
Narrator: 只有你一直没过惯。那年你九岁，你母亲从火车窗口探出身子。
//: Narrator: “I’ll be back on Thursday!” she called. That was on the Monday before the game.
Narrator: “我星期四回来！”她喊道。那是打牌前的那个星期一。
//: Narrator: Now you print our calendars. Between Wednesday and Friday you leave a gap, as wide as a day.
Narrator: 如今，我们的日历都归你印。星期三和星期五之间，你总留一道空白，正好一天宽。
//: Narrator: We have never said a word about it. But we buy them all, and we would know you anywhere.
Narrator: 这件事，我们一个字也没提过。可日历我们全买了，你这张脸，走到哪儿我们都认得。
CMD OpenFaceCloset
//: Narrator: We’d know the apron, too. It’s full of ink.
Narrator: 那条围裙，我们也认得。上面全是墨。
//: What name hangs above your shop?
CMD EnterName player_name 你的铺子上挂着谁的名字？
//: Narrator: This morning a lady in a very large hat unfolds a card table in front of the bakery.
Narrator: 今天早上，一位戴着大帽子的女士，在面包店门前支起了一张牌桌。
//: Narrator: We know her at once. In nineteen years she has grown exactly one day older.
Narrator: 我们一眼就认出了她。十九年，她不多不少，老了一天。
//: Stranger: Good morning. I’ve come about Friday. Does your new mayor play?
Stranger: 早上好。我是为星期五来的。你们的新镇长，打牌吗？
//: Player: Only the tuba.
Player: 只吹低音号。
//: Narrator: Behind forty windows, forty of us hold our breath. Friday is when we get paid.
Narrator: 四十扇窗后，我们四十个人屏住呼吸。星期五，是发工钱的日子。
//: Player: I’ll play. For Thursday.
Player: 我来打。赌星期四。 #fe_angry
//: Stranger: The lady with the gap! Your calendar hangs in my kitchen.
Stranger: 是留空白的那位！你的日历，就挂在我厨房里。 #fe_happy
//: Stranger: And what will you stake?
Stranger: 那你押什么？
//: All your Sundays
* [FREE nv1_sundays 你所有的星期天]
    //: Narrator: You say it the way one orders two rolls. Above us, the church bell clears its throat.
    Narrator: 你说得像是要两个小面包。头顶上，教堂的钟清了清嗓子。
    //: Stranger: All of them? It’s the Saturday evenings that you’ll miss.
    Stranger: 全部？到时候你舍不得的，是星期六的晚上。
//: Your mother’s face
* [FREE nv1_face 你母亲的脸]
    ~ stake = "face"
    //: Narrator: To stake it, you first have to remember it. It takes a while, and that frightens you more than she does.
    Narrator: 要押它，先得想起它。你想了一会儿。这比对面的女人更叫你害怕。
    //: Stranger: A little worn. But I’ll take it.
    Stranger: 有点旧了。不过，我收。
-
//: Player: First show me that you still have Thursday.
Player: 先让我看看，星期四还在不在。
//: Narrator: She draws the small suitcase across the table and opens it, just as wide as the gap in your calendars.
Narrator: 她把桌上的小手提箱拉到面前，开了道缝，正好和你日历上的空白一样宽。
CMD PlayMusic rain
CMD FadeToBG suitcase
//: Narrator: It’s raining in there. It smells of coal and wet wool, and the old lamps that we threw away are burning.
Narrator: 里面在下雨。有煤烟和湿羊毛的气味。我们早就扔掉的那些旧路灯，都还亮着。
//: Stranger: One Thursday, complete. I’ve only worn it once.
Stranger: 星期四一个，完好无缺。我只穿过一次。 #fe_happy
//: Narrator: Under the clock stands a woman with a suitcase. She said Thursday, and she has kept her word.
Narrator: 大钟下面站着一个女人，提着箱子。她说过星期四，她说到做到。
{ stake == "face":
    //: Narrator: You had remembered everything correctly, except for the gap between her teeth.
    Narrator: 你记得一点不差，只漏了她门牙中间的那道缝。
- else:
    //: Narrator: She is wearing her Sunday coat. She must have put it on for you.
    Narrator: 她穿着星期天才穿的大衣。一定是为你穿的。
}
//: Narrator: She is exactly as old as you are now.
Narrator: 她正好是你现在的年纪。
//: Stranger: Look, but don’t touch. I’m shuffling.
Stranger: 看可以，别碰。我在洗牌。
//: Step into Thursday
* [PRICE_TIER 1 ID nv1_inside 走进星期四]
    CMD FadeToBG umbrella
    //: Narrator: You put one foot in, as one does with cold water. Then you are standing on the platform, next to her.
    Narrator: 你伸进去一只脚，像试凉水那样。接着，你就站在了站台上，在她身边。
    //: Narrator: She holds half of her umbrella over you. “Are you waiting for somebody, too?”
    Narrator: 她把伞让给你一半。“你也在等人？”
    //: Player: For nineteen years.
    Player: 等了十九年。 #fe_shy
    //: Narrator: “Then it must be somebody nice,” she says, and shares a hot chestnut with you.
    Narrator: “那一定是个很好的人。”她说着，把一颗热栗子掰了一半给你。
    CMD FadeToBG suitcase
    //: Stranger: I said don’t touch.
    Stranger: 我说过了，别碰。 #fe_angry
    //: Narrator: A hand pulls you out by the collar. You have wet hair and half a chestnut.
    Narrator: 一只手揪住你的领子，把你拎了出来。你头发湿着，手里攥着半颗栗子。
//: Hold out your hand to her
* [FREE nv1_hand 向她伸出手]
    //: Narrator: She isn’t surprised by a hand out of the clouds. She thinks it looks cold, and lends it her glove.
    Narrator: 云里伸出一只手，她并不惊讶。她觉得那只手看着挺冷，就把手套借给了它。
//: Call out to her
* [FREE nv1_call 喊她一声]
    //: Narrator: Down there, your voice is thunder. She looks up at you, and opens her umbrella.
    Narrator: 在那下面，你的声音是雷。她抬头望了望你，撑开了伞。
-
CMD FadeToBG calendar_street
//: Narrator: Then, out of the suitcase, we hear her ask the porter: “Has nobody come to fetch me?”
Narrator: 接着，我们听见手提箱里，她在问搬行李的人：“没有人来接我吗？”
//: Stranger: Well, {player_name}? Shall I deal?
Stranger: 怎么样，{player_name}？发牌吗？
-> END
