// A Third Opinion, first scene

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "旁白"
//: Professor Bell
CONST Bell = "贝尔教授"

//: Clara
VAR player_name = "克拉拉"

CMD PlayMusic night
CMD FadeToBG dome
CMD ForceWearPhenotype rose
//: Narrator: For eleven nights the comet has stood still above the dome.
Narrator: 十一个夜晚了，彗星停在穹顶上方，一动不动。
//: Narrator: Professor Bell has moved in downstairs. To be near the comet, she says.
Narrator: 贝尔教授搬进了楼下。为了离彗星近一些，她说。
//: Narrator: You still write to each other every day. The post takes four minutes, with the stairs.
Narrator: 你们还是天天通信。一封信要走四分钟，连楼梯算在内。
//: Bell: Did you get my letter?
Bell: 我的信，你收到了吗？ #fe_shy
//: Player: That I’m wrong about marmalade? I’ve answered it.
Player: 说我在橘子酱的问题上错了？我回了。
//: Bell: I know. I’ve answered your answer. It’s under your door.
Bell: 我知道。你的回信，我也回了。在你门缝底下。
//: Narrator: The candle flickers. Then you see that the candle is out.
Narrator: 烛光闪了闪。然后你发现，蜡烛是灭的。
//: Player: That’s the comet.
Player: 是彗星。 #fe_surprised
//: Bell: Comets don’t blink.
Bell: 彗星不会眨眼。
//: Player: They don’t stop, either. Write this down. Long, short, short.
Player: 彗星也不会停。你记。长，短，短。
//: Narrator: It blinks for nine minutes. You call out, she writes. For nine minutes, nobody disagrees.
Narrator: 它眨了九分钟。你报，她记。整整九分钟，没有人唱反调。
//: Bell: It’s numbers. I know these numbers. They’re ours!
Bell: 是数字。这些数字我认得。是我们的！ #fe_surprised
//: Player: The comet’s path? Nobody has seen it. It never left this room.
Player: 彗星的轨道？那张纸谁也没看过，从来没出过这间屋子。
//: Bell: You held it up to the window.
Bell: 你把它举到窗户上过。 #fe_angry
//: Player: The ink was wet!
Player: 墨水没干嘛！ #fe_shy
//: Compare it with your paper
* [FREE lp2_mine 跟你的草稿对一对]
    //: Player: Line four, line five, line six. All correct. It copies very neatly.
    Player: 第四行，第五行，第六行。全对。它抄得很工整。
    //: Bell: So did my last assistant. He sells hats now.
    Bell: 我上一个助手也是。他现在卖帽子。
//: Compare it with hers
* [FREE lp2_hers 跟她的草稿对一对]
    //: Narrator: In the margin, very small, she has drawn a face.
    Narrator: 纸边上，她画了一张脸，很小很小。
    //: Bell: That’s a crater.
    Bell: 那是环形山。 #fe_shy
    //: Player: It’s wearing my collar.
    Player: 这座环形山，戴着我的领子。 #fe_happy
-
//: Player: Wait. Line seven. We have a nine there. The comet has a four.
Player: 等等。第七行。我们写的是九。彗星写的是四。
//: Bell: Then the comet is wrong.
Bell: 那就是彗星错了。 #fe_happy
//: Narrator: You both work it out again, back to back on one stool, until the ink runs low.
Narrator: 你们又各算了一遍，背靠背坐在一张凳子上，直到墨水快用光。
//: Bell: You first.
Bell: 你先说。 #fe_shy
//: Player: No, you. You discovered it.
Player: 不，你先说。它是你发现的。
//: Bell: On Tuesdays you say you did.
Bell: 逢星期二，你都说是你发现的。
//: Player: It’s a four.
Player: 是四。 #fe_sad
//: Bell: It’s a four.
Bell: 是四。 #fe_sad
//: Player: So we both made the same mistake? In the same place?
Player: 这么说，我们俩犯了同一个错？连地方都一样？ #fe_surprised
//: Bell: I’ve never felt so close to anybody.
Bell: 我这辈子，还没跟谁这么亲近过。 #fe_shy
//: Narrator: Above you, it begins to blink again. This time it’s letters.
Narrator: 头顶上，它又眨起眼来。这一回，是字。
//: Player: D, E, A, R.
Player: “两”，“位”，“先”…… #fe_surprised
//: Bell: It wouldn’t dare.
Bell: 它敢。
//: Player: “Dear Sirs.”
Player: “两位先生台鉴。” #fe_angry
//: Tell it you’re ladies
* [FREE lp2_ladies 告诉它，你们是女士]
    //: Narrator: With a lamp and a hat, that takes a quarter of an hour.
    Narrator: 手边只有一盏灯、一顶帽子，说清这件事花了一刻钟。
    //: Narrator: The comet goes dark. Then it answers, rather fast: “So am I.”
    Narrator: 彗星暗了下去。然后，它答得飞快：“我也是。”
//: Let it keep its two beards
* [FREE lp2_beards 胡子就给它留着]
    //: Bell: We needed nine years to find out. Why should it be easier for a comet?
    Bell: 我们花了九年才弄明白。凭什么彗星就该快一点？
    //: Player: What does mine look like?
    Player: 我的胡子是什么样的？ #fe_happy
    //: Bell: Long. There’s soup in it.
    Bell: 很长。上面有汤。 #fe_happy
-
CMD PlayMusic undertow
//: Narrator: Then Professor Bell writes the four where the nine was, and follows the path to its end.
Narrator: 然后，贝尔教授在九的位置写上四，顺着轨道，一直算到尽头。
//: Bell: It doesn’t go past us. It never did.
Bell: 它不是从我们旁边经过。从来都不是。 #fe_surprised
//: Player: Where does it go?
Player: 那它去哪儿？
//: Bell: Do you know the bench in your garden?
Bell: 你家花园里那张长椅，你知道吧？
//: Player: When?
Player: 什么时候？
//: Bell: Tomorrow. Shortly before tea.
Bell: 明天。下午茶之前。 #fe_sad
//: Player: But it has written to us. What more does it want?
Player: 可它已经写信来了。还要亲自来干什么？
//: Bell: What did you want, that night, with the horse?
Bell: 那天晚上，你骑着马赶来，又是要干什么？
//: Player: To say it to your face.
Player: 当面告诉你。 #fe_surprised
-> END
