// Tell My Sister, first scene

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "旁白"
//: Cornelia
CONST Cornelia = "科妮莉亚"
//: Beatrix
CONST Beatrix = "碧翠丝"

//: Dorothy
VAR player_name = "多萝西"

// The twins share one picture. Beatrix always stands on the player's side: the chalk line runs down the screen.
VAR poker = false   // passed on the kind half of the message; now Beatrix has the poker

CMD PlayMusic herring
CMD FadeToBG dancing_school
CMD ForceWearPhenotype rose
//: Narrator: A chalk line divides the dancing school in two. This morning a dead man is lying across it.
Narrator: 一道粉笔线，把舞蹈学校分成两半。今天早上，一个死人横躺在线上。
//: Cornelia: Tell my sister that she has left a pupil lying about.
Cornelia: 转告我妹妹，她的学生，用完请收好。
//: Beatrix: Tell my sister that only the feet are mine.
Beatrix: 转告我妹妹，只有脚归我。 #show_as_player
//: Cornelia: Tell my sister that he died of her tango. Nobody dies of a waltz.
Cornelia: 转告我妹妹，他是跳她的探戈跳死的。没人会死于华尔兹。
//: Player: Miss Beatrix, your sister says...
Player: 碧翠丝小姐，那边说……
//: Beatrix: I’m sixty-six, not deaf. Tell her that.
Beatrix: 我六十六，不聋。这句也转告她。 #show_as_player #fe_angry
//: Narrator: The twins haven’t spoken to each other since 1921. You are paid by the sentence.
Narrator: 自1921年起，这对双胞胎就没跟对方说过一句话。你的工钱，按句算。
//: Player: Shouldn’t we send the ten o’clock class home?
Player: 十点钟的那个班，要不要让他们先回家？
//: Cornelia: Why? They’ve paid until eleven.
Cornelia: 为什么？他们的学费交到十一点。
//: Narrator: Under the arches, they go on dancing.
Narrator: 拱廊下面，他们接着跳。
CMD ChangeInnerMonologueMode 1
//: Player: Good. So far nobody has looked at my shoes.
Player: 很好。到现在，还没有人看我的鞋。 #fe_shy
CMD ChangeInnerMonologueMode 0
//: Cornelia: Tell my sister that she’s a goose. And that she should bolt her door tonight.
Cornelia: 转告我妹妹，她是只呆鹅。还有，今晚把门闩好。
//: Narrator: That’s two sentences. She only pays for one.
Narrator: 这是两句话。她只付一句的钱。
//: “She says you’re a goose.”
* [FREE wlk1_goose “她说，您是只呆鹅。”]
    //: Beatrix: Tell her that I was born first. She’s only the copy.
    Beatrix: 告诉她，先生下来的是我。她才是妹妹，照着我描的。 #show_as_player #fe_angry
    //: Cornelia: Four minutes! Tell her: four minutes!
    Cornelia: 四分钟！告诉她，就四分钟！ #fe_angry
//: “She says: bolt your door.”
* [FREE wlk1_door “她说，把门闩好。”]
    ~ poker = true
    //: Beatrix: She said that?
    Beatrix: 她这么说？ #show_as_player #fe_surprised
    //: Narrator: With one foot, Cornelia pushes her poker across the line.
    Narrator: 科妮莉亚伸出一只脚，把自己的拨火棍推过了线。
    //: Beatrix: Tell her... Tell her that she’ll need it herself.
    Beatrix: 告诉她……告诉她，她自己也用得着。 #show_as_player #fe_shy
-
//: Player: I’ll take a closer look at him.
Player: 我去仔细看看他。
//: Look in his pocket
* [FREE wlk1_pocket 翻翻他的口袋]
    //: Player: A note. “At three, under the chandelier. The old goat will be asleep.”
    Player: 一张字条。“三点，吊灯下见。那头老山羊会睡得很死。”
    //: Cornelia: Tell my sister that this is her handwriting.
    Cornelia: 转告我妹妹，这是她的字。
    //: Beatrix: Tell my sister that it’s hers.
    Beatrix: 转告我妹妹，是她的。 #show_as_player
    //: Narrator: They had the same governess.
    Narrator: 她们的字，是同一位家庭教师教的。
//: Look at his watch
* [FREE wlk1_watch 看看他的表]
    //: Player: It stopped at five past three.
    Player: 停在三点零五分。
    //: Cornelia: Tell my sister that I was asleep at five past three.
    Cornelia: 转告我妹妹，三点零五分，我在睡觉。
    //: Beatrix: Tell my sister that it’s true. I heard her through two walls.
    Beatrix: 转告我妹妹，这话不假。隔着两堵墙，我都听见了。 #show_as_player
    //: Narrator: It’s the kindest thing anybody has said here since 1921.
    Narrator: 自1921年以来，这屋里还没有人说过这么暖心的话。
-
//: Beatrix: Tell my sister that the line is in the wrong place.
Beatrix: 转告我妹妹，线的位置不对。 #show_as_player
//: Narrator: It has always run exactly under the chandelier. Now it runs two steps to the left.
Narrator: 它从来都正对着吊灯。现在，往左偏了两步。
//: Cornelia: Tell my sister that it wasn’t me.
Cornelia: 转告我妹妹，不是我干的。
//: Beatrix: I know, Nelly. It wasn’t me, either.
Beatrix: 我知道，妮莉。也不是我。 #show_as_player
//: Narrator: Their first words to each other in forty-one years. You won’t be paid for them.
Narrator: 四十一年来，她们对彼此说的头一句话。这一句，没人付你钱。
{ poker:
    //: Narrator: Beatrix picks up the poker.
    Narrator: 碧翠丝拿起了拨火棍。
- else:
    //: Narrator: Cornelia turns the key in the door.
    Narrator: 科妮莉亚转动钥匙，锁上了门。
}
//: Narrator: Then they both look at your shoes. There is chalk on them.
Narrator: 然后，她们一起看向你的鞋。鞋上有粉笔灰。
-> END
