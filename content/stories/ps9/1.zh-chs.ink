// Long Live the Impostor, first scene

INCLUDE ../player.ink

// The name above what each of them says
//: The Chancellor
CONST Chancellor = "首相"
//: Narrator
CONST Narrator = "旁白"
//: The King
CONST King = "国王"

//: The Empress
VAR player_name = "女皇"

VAR asked = false   // asked the King whether the bite still hurts

CMD PlayMusic waltz
CMD FadeToBG throne_hall
//: Chancellor: In a moment, two thousand people will kneel. Don’t thank them.
Chancellor: 再过一会儿，两千人会跪下。千万别道谢。
//: Chancellor: And now her face, please. Not yours.
Chancellor: 现在，摆出她的脸。别摆你的。
CMD OpenFaceCloset
//: Chancellor: Good. I’d kneel myself, but not in this dress.
Chancellor: 很好。连我都想跪了，可惜这条裙子不答应。 #fe_happy
//: Player: What if the King notices?
Player: 要是国王看出来了呢？
//: Chancellor: They’ve met only once. She was five, and bit him on the ear.
Chancellor: 他们只见过一面。她当时五岁，咬了他的耳朵。
//: Chancellor: At midnight you’ll stand on the terrace, alone, in the light. The people love that.
Chancellor: 午夜，你要站到露台上，一个人，站在灯光里。百姓爱看这个。
//: Player: And after that?
Player: 然后呢？
//: Chancellor: After that you’ll never have to wash her sheets again.
Chancellor: 然后，你就再也不用洗她的床单了。 #fe_happy
//: Narrator: The doors open. Two thousand knees touch the marble. It sounds like the sea.
Narrator: 门开了。两千双膝盖落在大理石上，声音像海。
//: Narrator: At the far end of the hall stands thirty years of war, in very good shoes.
Narrator: 大厅尽头，站着三十年的战争，穿着一双极好的鞋。
//: King: Majesty. You’ve grown since you bit me.
King: 陛下。上次您咬我的时候，还没这么高。 #fe_happy
//: “Does it still hurt?”
* [FREE ps9_hurt “还疼吗？”]
    ~ asked = true
    //: King: Only when it rains. Here, in the thumb.
    King: 下雨天才疼。这儿，大拇指。
//: “I was hungry.”
* [FREE ps9_hungry “当时我饿了。”]
    //: King: So was I. With that hand, I couldn’t hold a spoon for weeks.
    King: 我也饿。那只手，好几个星期都拿不住勺子。
-
//: Narrator: Before enemies sign, they have to dance. A footman takes your fan.
Narrator: 仇家签字之前，得先跳支舞。一名侍从接过你的扇子。
//: Player: Thank you.
Player: 谢谢。
//: Narrator: The King misses a step.
Narrator: 国王跳错了一步。
CMD PlayMusic night
CMD FadeToBG palace_terrace
//: King: You thanked the footman.
King: 您向侍从道谢了。
//: Player: She bit the King on the ear.
Player: 她咬的是国王的耳朵。
//: King: Nobody told me that.
King: 没人告诉我这个。 #fe_surprised
//: Narrator: You look at each other like two burglars in the same wardrobe.
Narrator: 你们看着对方，像两个小偷，躲进了同一个衣柜。
{ asked:
    //: Player: Then what hurts when it rains?
    Player: 那下雨天疼的，到底是什么？
- else:
    //: Player: Then why couldn’t you hold a spoon?
    Player: 那你到底为什么拿不住勺子？
}
//: King: A cuckoo clock bit me. I mend them for him.
King: 是布谷鸟钟咬的。我替他修钟。 #fe_shy
//: Player: I do her laundry.
Player: 我替她洗衣服。 #fe_shy
//: King: And what do they call you in the laundry?
King: 那在洗衣房里，大家叫你什么？
//: Rosina
~ player_name = "罗西娜"
//: What is your real name?
CMD EnterName player_name 你的真名叫什么？
//: King: {player_name}. On the treaty you take up half a page.
King: {player_name}。和约上的那个你，名字占了半页纸。 #fe_happy
//: King: Ten minutes to midnight. Until then, two empires are ours.
King: 离午夜还有十分钟。这十分钟，两个帝国归我们管。
//: Rule for ten minutes
* [FREE ps9_rule 治国十分钟]
    //: Player: “All soldiers go home. At once.”
    Player: “全体士兵回家。立刻。”
    //: King: “In dry socks.”
    King: “穿上干袜子。” #fe_happy
    //: Narrator: Two seals, and it’s done. In thirty years, nobody had found these four minutes.
    Narrator: 两枚大印一盖，成了。三十年里，谁也没抽出过这四分钟。
//: Read the treaty
* [FREE ps9_treaty 看看和约]
    //: Player: Page one: “Eternal peace.” Page two is empty.
    Player: 第一页：“永久和平。”第二页，空白。
    //: King: A short eternity.
    King: 这个永久，有点短。 #fe_happy
    //: Player: They’re all empty.
    Player: 后面全是空白。 #fe_surprised
-
//: King: Why didn’t she come herself?
King: 她自己为什么不来？
//: Player: She has a cold.
Player: 她感冒了。
//: King: So has he.
King: 他也感冒了。 #fe_surprised
//: Player: At midnight I have to stand here, in the light. The people love that.
Player: 午夜，我得站在这儿，站在灯光里。百姓爱看这个。
//: King: That’s odd. At midnight I may stand anywhere but here.
King: 怪了。午夜，我站哪儿都行，就是不能站这儿。 #fe_sad
//: Narrator: The clock begins to strike.
Narrator: 午夜的钟敲响了。
-> END
