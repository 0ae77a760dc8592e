// Nobody Shoots the Moon, chapter 1: Eleven Metres

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "旁白"
//: Madame Blanc
CONST Blanc = "白朗夫人"
//: Odile
CONST Odile = "奥黛尔"

//: Louise
VAR player_name = "路易丝"

VAR kept_coat = false       // left the ham behind, not the coat

CMD PlayMusic undertow
CMD FadeToBG moon_hill
//: Narrator: Day ninety-nine of the siege. There was zebra for lunch.
Narrator: 围城第九十九天。午餐是斑马。
//: Blanc: Come into the light. On Monday we had a spy.
Blanc: 到亮处来。星期一来的那个，是间谍。
CMD OpenFaceCloset
//: Blanc: Good. Your name? It’s for the medal. Or for the headstone.
Blanc: 好。叫什么名字？奖章上要用。也可能是墓碑上。
//: What name shall we engrave?
CMD EnterName player_name 要刻什么名字？
//: Blanc: {player_name}, you’ll carry the post out of the city. Over the enemy.
Blanc: {player_name}，你把邮件送出城去。从敌人头顶上过。
//: Player: In a balloon. They’ll shoot at it.
Player: 坐气球。他们会朝它开枪的。
//: Blanc: At a balloon, yes. That’s why I’ve painted it like the moon.
Blanc: 朝气球，会。所以，我把它画成了月亮。 #fe_happy
//: Player: There’s already a moon up there.
Player: 天上已经有一个月亮了。 #fe_surprised
//: Blanc: We were promised clouds.
Blanc: 本来说好了有云的。
//: Odile: Who counts moons? Good evening. I’m the pilot.
Odile: 谁会去数月亮？晚上好。我是飞行员。 #fe_happy
//: Player: In that dress?
Player: 穿着这条裙子？
//: Odile: I’ve come straight from the trapeze.
Odile: 我刚从高空秋千上下来。
//: Blanc: We’ve run out of pilots. We still have acrobats.
Blanc: 飞行员用完了。杂技演员还有。
//: Player: Have you ever flown?
Player: 你飞过吗？
//: Odile: Every evening at eight. Eleven metres.
Odile: 每晚八点。十一米。
//: Blanc: You’re three kilos too heavy. The ham, or the fur coat?
Blanc: 你们超重三公斤。火腿，还是皮大衣？
//: Leave the ham
* [FREE nm1_ham 扔下火腿]
  ~ kept_coat = true
  //: Narrator: It’s the last ham in the city. You put it down like a baby.
  Narrator: 这是全城最后一条火腿。你把它放下，像放下一个婴儿。
  //: Blanc: We’ll bury it with honours. And with mustard.
  Blanc: 我们会为它举行国葬。配上芥末。 #fe_happy
//: Leave the coat
* [FREE nm1_coat 扔下大衣]
  //: Player: My aunt’s coat. It’s only rabbit.
  Player: 我姨妈的大衣。不过是兔子皮。
  //: Blanc: Rabbit? That’s Sunday lunch.
  Blanc: 兔子？星期天有着落了。 #fe_happy
-
//: Narrator: One rope still holds you. Odile has the knife, and doesn’t cut.
Narrator: 只剩一根绳子拴着你们。刀在奥黛尔手里，她没有割。
//: Odile: There has always been a net.
Odile: 以前，下面一直有网。 #fe_shy
//: Take her hand
* [FREE nm1_hand 牵住她的手]
  //: Odile: I need that hand for the knife.
  Odile: 这只手我得拿刀。
  //: Player: You have two.
  Player: 你有两只手。
  //: Narrator: She cuts with her left. It takes longer. Neither of you minds.
  Narrator: 她用左手割。慢一些。谁也没催谁。
//: Count to three
* [FREE nm1_count 数到三]
  //: Player: One...
  Player: 一……
  //: Narrator: The rope falls.
  Narrator: 绳子掉了下去。
  //: Player: I said one!
  Player: 我才数到一！ #fe_surprised
  //: Odile: At two I’d have climbed out.
  Odile: 数到二，我就爬出去了。
-
CMD FadeToBG basket
//: Narrator: The city sinks. Ten thousand soldiers look up and see two moons.
Narrator: 城市沉了下去。一万名士兵抬起头，看见两个月亮。
{ kept_coat:
  //: Odile: Was that a cannon?
  Odile: 刚才是大炮吗？ #fe_surprised
  //: Player: That was my stomach. I miss the ham.
  Player: 是我的肚子。它想念火腿。 #fe_shy
- else:
  //: Odile: Your teeth are chattering. Come here. Pilot’s orders.
  Odile: 你的牙齿在打架。过来。这是飞行员的命令。
  //: Player: You’re shaking, too.
  Player: 你也在抖。 #fe_shy
}
//: Narrator: A pigeon lands on the edge. It comes from outside the city, with a note on its leg.
Narrator: 一只鸽子落在吊篮边上。它是从城外飞来的，腿上绑着字条。
//: Odile: “Why don’t you answer? The war has been over since Tuesday.”
Odile: “你们为什么不回信？仗星期二就打完了。” #fe_surprised
//: Narrator: A bang. Now there’s a hole in the moon.
Narrator: 砰的一声。现在，月亮上有了个洞。
//: Player: Then who is shooting at us?
Player: 那是谁在朝我们开枪？ #fe_surprised
-> END
