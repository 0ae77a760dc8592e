// If Found, Return to Me, first scene

INCLUDE ../player.ink

// The name above what each of them says
//: Emil
CONST Emil = "埃米尔"
//: Augusta
CONST Augusta = "奥古斯塔"
//: Narrator
CONST Narrator = "旁白"

//: Rose
VAR player_name = "萝丝"

VAR form = "umbrella"   // the form on which she was taken in: umbrella, animal

CMD PlayMusic rain
CMD FadeToBG lost_property
//: Emil: Good evening. I’d like to hand in an old lady.
Emil: 晚上好。我来交一位老太太。
//: Augusta: He found me on the 8:15, behind a newspaper.
Augusta: 他在八点一刻那班车上捡到我的，一张报纸后面。 #fe_happy
//: Emil: I asked in every carriage whether anybody had lost her.
Emil: 每节车厢我都问过了，有没有人丢了她。
//: Augusta: Forty people looked under their seats.
Augusta: 四十个人，都低头看了看座位底下。
//: Augusta: Who’s in charge here? Come into the light, child.
Augusta: 这儿谁管事？到亮处来，孩子。
CMD OpenFaceCloset
//: Augusta: Good. That’s a face that gives people their hats back.
Augusta: 好。一看就是会把帽子还给人家的脸。 #fe_happy
//: Player: It’s my first day. I haven’t even got a badge.
Player: 我第一天上班，连胸牌都还没有呢。 #fe_shy
//: What goes on your badge?
CMD EnterName player_name 胸牌上写什么名字？
//: Narrator: You write it down and draw a snail behind it. You always do.
Narrator: 你写好名字，又在后面画了一只蜗牛。你一向这么画。
//: Emil: Does the railway know about the snail?
Emil: 铁路局知道这只蜗牛吗？
//: Player: It works out the timetable.
Player: 列车时刻表就是它排的。 #fe_happy
//: Player: But this is the lost property office. We take umbrellas. Today, a trombone.
Player: 可这里是失物招领处。我们收雨伞。今天，还收了一支长号。
//: Augusta: Put me next to the trombone. I was married to one.
Augusta: 把我放在长号旁边。我嫁过一支。
//: Player: I have only two forms. One for umbrellas, one for animals.
Player: 表格只有两种。一种填雨伞，一种填动物。
//: Emil: She did growl at the ticket inspector.
Emil: 她确实冲检票员低吼来着。 #fe_shy
//: Take the umbrella form
* [FREE ym1_umbrella 填雨伞那张]
    //: Player: “Colour?”
    Player: “颜色？”
    //: Augusta: Silver.
    Augusta: 银色。
    //: Player: “Any damage?”
    Player: “有无损坏？”
    //: Augusta: One knee. It knows when it’s going to rain.
    Augusta: 膝盖一处。快下雨的时候，它先知道。
//: Take the animal form
* [FREE ym1_animal 填动物那张]
    ~ form = "animal"
    //: Player: “Does it bite?”
    Player: “是否咬人？”
    //: Augusta: Only doctors.
    Augusta: 只咬医生。
    //: Player: “What does it eat?”
    Player: “以何为食？”
    //: Augusta: Marzipan. Underline that.
    Augusta: 杏仁糖。下面给我画条线。 #fe_happy
-
//: Emil: Well. That’s my train over there.
Emil: 那我走了。那边是我的车。 #fe_sad
//: Player: Wait. There’s something on the back of the form.
Player: 等等。表格背面还有字。
{ form == "umbrella":
    //: Player: “Whenever it rains, the finder must come and open it.”
    Player: “每逢下雨，拾获者须到场将其撑开。”
    //: Emil: It has been raining since April.
    Emil: 从四月起，雨就没停过。 #fe_surprised
- else:
    //: Player: “The finder must take it for a walk twice a day.”
    Player: “拾获者每日须遛两次。”
    //: Augusta: Three times. I’m a large breed.
    Augusta: 三次。我是大型犬。 #fe_happy
}
//: Emil: So I’d have to come here every day. To you.
Emil: 那我就得天天到这儿来了。来看你。
//: Player: To her.
Player: 来看她。 #fe_shy
//: Emil: To her. Of course.
Emil: 来看她。那当然。 #fe_shy
//: Narrator: Behind his back, the train leaves. He doesn’t turn round.
Narrator: 在他背后，火车开走了。他没有回头。
//: Augusta: And where do I sleep?
Augusta: 那我睡哪儿？
//: Here, among the scarves
* [FREE ym1_scarves 就睡这儿，围巾堆里]
    //: Narrator: You make her a bed out of sixty-one lost scarves.
    Narrator: 你用六十一条没人认领的围巾，给她铺了一张床。
    //: Emil: The grey one is mine. I lost it in March.
    Emil: 灰的那条是我的。三月份丢的。 #fe_surprised
    //: Augusta: You see, child? Sooner or later, everything comes to your counter.
    Augusta: 看见了吧，孩子？早晚有一天，什么都会到你的柜台上来。 #fe_happy
//: At my place
* [FREE ym1_home 睡我家]
    //: Player: I have one bed and one cactus.
    Player: 我家有一张床，一盆仙人掌。
    //: Augusta: I’ll take the bed. Who takes the cactus?
    Augusta: 床归我。仙人掌归谁？
    //: Emil: I’m very good with cactuses.
    Emil: 我特别会照顾仙人掌。 #fe_shy
-
//: Player: Now all you need is a label.
Player: 现在，就差一张标签了。
//: Augusta: I’ve brought my own.
Augusta: 我自己带了。 #fe_happy
//: Narrator: It hangs from her jacket on a child’s shoelace. It must be twenty years old.
Narrator: 标签挂在她外套上，穿着一根小孩的鞋带。少说也有二十年了。
//: Player: “If found, return to {player_name}.”
Player: “拾到请还给{player_name}。” #fe_surprised
//: Emil: To you? Then you know each other.
Emil: 还给你？那你们认识。
//: Player: I’ve never seen her before.
Player: 我从来没见过她。
//: Narrator: But behind the name, in red crayon, sits your snail.
Narrator: 可名字后面，有人用红蜡笔画了一只蜗牛。是你的蜗牛。
-> END
