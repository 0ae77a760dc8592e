// Not Before Breakfast, first scene

INCLUDE ../player.ink

// The name above what each of them says
//: Aurel
CONST Aurel = "奥雷尔"
//: Bastian
CONST Bastian = "巴斯蒂安"
//: Narrator
CONST Narrator = "旁白"

//: Madeleine
VAR player_name = "玛德琳"

VAR butter = false   // gave them rolls; otherwise their pistols are in the oven

CMD PlayMusic herring
CMD FadeToBG street
CMD ForceWearPhenotype rose
//: Aurel: Would you kindly step aside, madam? We’re about to shoot each other.
Aurel: 夫人，能否劳驾您让一让？我们马上要互相开枪了。
//: Player: Not in front of my window. I’m still paying for it.
Player: 别在我的橱窗前面。钱还没付清呢。 #fe_angry
//: Bastian: This is a matter of honour.
Bastian: 夫人，事关荣誉。
//: Player: And that is a matter of glass.
Player: 先生，事关玻璃。
//: Aurel: We could stand further to the left.
Aurel: 我们可以再往左边站一点。
//: Player: My geraniums.
Player: 我的天竺葵。
//: Bastian: Further to the right?
Bastian: 那往右边？
//: Player: My customers. From six o’clock.
Player: 我的客人。六点开门。
//: Aurel: By six we’ll be finished.
Aurel: 六点以前，我们就完事了。
//: Bastian: One of us will.
Bastian: 总有一个要完。 #fe_sad
//: Player: And you want to do that on an empty stomach?
Player: 就这么空着肚子打？
//: Bring them hot rolls
* [FREE zyr1_rolls 给他们端来热面包]
    ~ butter = true
    //: Narrator: Nobody can hold a pistol and a hot roll. They choose the rolls.
    Narrator: 谁也没法同时拿住手枪和热面包。他们选了面包。
    //: Bastian: Might there be some butter?
    Bastian: 请问，有没有黄油？ #fe_shy
//: Take away their pistols
* [FREE zyr1_oven 没收他们的手枪]
    //: Player: Give me those. They’re damp. I’ll dry them in the oven.
    Player: 拿来。都受潮了。我放烤炉里烘一烘。
    //: Narrator: They are so well brought up that they obey.
    Narrator: 他们家教太好，乖乖交了出来。
    //: Bastian: Did she say “oven”?
    Bastian: 她刚才是说“烤炉”？ #fe_surprised
-
//: Aurel: I’ll aim at your sleeve. It would be a pity to spoil the waistcoat.
Aurel: 我会瞄准您的袖子。马甲打坏了，怪可惜的。
//: Bastian: You noticed it? I bought it on Tuesday.
Bastian: 您注意到了？星期二刚买的。 #fe_shy
//: Aurel: It’s a very good green.
Aurel: 绿得非常好。 #fe_shy
//: Player: So you know each other.
Player: 原来你们认识。
//: Bastian: He buys his rolls at six. I come at ten past.
Bastian: 他六点来买面包。我六点十分来。
//: Aurel: For two years. We have never spoken.
Aurel: 两年了。我们一句话也没说过。
//: Player: Then how did he insult you?
Player: 那他是怎么侮辱您的？
//: Aurel: By letter.
Aurel: 写信。
//: Bastian: I did? You wrote to me!
Bastian: 我？明明是您写给我的！ #fe_angry
{ butter:
    //: Narrator: They reach for their pistols. A buttered pistol flies as far as the fountain.
    Narrator: 他们伸手去抓枪。抹了黄油的手枪，能一直飞到喷泉那儿。
    //: Bastian: Yours flew further.
    Bastian: 您那把飞得更远。 #fe_shy
- else:
    //: Narrator: Behind you, the oven fires. It hits a wedding cake.
    Narrator: 在你背后，烤炉开火了。打中了一个婚礼蛋糕。
    //: Player: That was for Saturday.
    Player: 那是星期六要用的。 #fe_sad
}
//: Aurel: You wrote: “At dawn, in front of the bakery. You know why.”
Aurel: 您写的是：“黎明，面包店前见。你知道为什么。”
//: “That sounds tender.”
* [FREE zyr1_tender “听着挺温柔的。”]
    //: Bastian: Tender?
    Bastian: 温柔？ #fe_surprised
    //: Aurel: If I’d known that, I’d have worn the blue coat.
    Aurel: 早知道，我就穿那件蓝外套来了。 #fe_shy
    //: Bastian: The blue one is magnificent.
    Bastian: 蓝的那件，真是好看极了。 #fe_shy
//: “That sounds terrible.”
* [FREE zyr1_terrible “听着挺吓人的。”]
    //: Aurel: I made my will last night. I’ve left him my umbrella.
    Aurel: 我昨晚立了遗嘱。雨伞留给他。
    //: Bastian: Me? Why?
    Bastian: 我？为什么？ #fe_surprised
    //: Aurel: You never have one.
    Aurel: 您从来不带伞。 #fe_shy
-
//: Narrator: They hold the two letters side by side. It’s the same handwriting.
Narrator: 他们把两封信并排一放。是同一个人的字。
//: Bastian: So somebody wrote to us both.
Bastian: 这么说，有人给我们俩都写了信。 #fe_surprised
//: Aurel: Then we’ll find him and shoot him. Together.
Aurel: 那就找到这个人，毙了他。一起。
//: Bastian: Together.
Bastian: 一起。 #fe_happy
//: Narrator: They shake hands on it, and forget to let go.
Narrator: 他们握手为定，握完忘了松开。
//: Narrator: You step in front of your price list. You wrote it yourself.
Narrator: 你往价目表前面一站，挡住它。上面的字，是你写的。
CMD ChangeInnerMonologueMode 1
//: Player: I thought they’d bring flowers.
Player: 我还以为，他们会带花来。 #fe_shy
CMD ChangeInnerMonologueMode 0
-> END
