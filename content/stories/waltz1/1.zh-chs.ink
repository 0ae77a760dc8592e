// A Waltz for Thieves, chapter 1: The Uninvited Guest

INCLUDE ../player.ink

// The name above what each of them says
//: Zola
CONST Zola = "佐拉"
//: Vera
CONST Vera = "薇拉"
//: Finn
CONST Finn = "芬恩"
//: Narrator
CONST Narrator = "旁白"
//: Black Mask
CONST Mask = "黑面具"

//: Rose
VAR player_name = "萝丝"

VAR gown = "wz1_page"       // what she wears to the ball: wz1_countess, wz1_carmen, wz1_page
VAR tool = "thread"         // what she took from the tin: scissors, magnet, thread
VAR said = "cake"           // what she said about the chandelier: big, cake
VAR robbed_him = false      // took his invitation instead of his hand
VAR held_on = false         // won the key in the handbag
VAR danced_in_dark = false  // danced with him on the terrace

CMD PlayMusic rain
CMD ForceWearOutfit wz1_blouse
CMD ForceWearDecor default
CMD ForceWearBag default
CMD FadeToBG platform
//: Zola: Stop smiling. It’s the photo for a forged invitation.
Zola: 别笑。这是伪造请柬用的照片。
//: Zola: Give me the face that has never stolen anything.
Zola: 来一张这辈子没偷过东西的脸。
CMD OpenFaceCloset
//: Zola: That face stole my umbrella in May. Perfect.
Zola: 这张脸五月份偷过我的伞。就它了。 #fe_happy
//: Zola: Now a false name. Something with a castle behind it.
Zola: 再来个假名字。要一听就有座城堡的那种。
//: What name goes on the card?
CMD EnterName player_name 请柬上写什么名字？
//: Rose
{ player_name == "萝丝":
    //: Zola: {player_name}. That is your real name.
    Zola: {player_name}。这是你的真名。 #fe_surprised
- else:
    //: Zola: {player_name}? And that’s the false one?
    Zola: {player_name}？这就是假名？ #fe_surprised
}
//: Player: I panicked.
Player: 我慌了。 #fe_shy
//: Zola: I have already written it down. In ink.
Zola: 我已经写上去了。钢笔写的。 #fe_angry
//: Vera
{ player_name == "薇拉":
    //: Zola: And it is the name of the lady we are robbing.
    Zola: 而且，跟咱们要偷的那位夫人同名。
}
//: Player: Nobody reads names at a ball. They read clothes.
Player: 舞会上没人看名字，都看衣裳。
//: Zola: Then it’s lucky that I emptied a wardrobe at the opera.
Zola: 幸好我把歌剧院一个衣柜搬空了。 #fe_happy
CMD ShowNotice wz1_gown
//: Player: Borrowed.
Player: 借的。
//: Zola: Borrowed. All three costumes have to sing again next week.
Zola: 借的。这三套戏服，下星期还得上台唱歌。
CMD OpenCloset ball wz1_page gown
{ gown:
- "wz1_countess":
    //: Zola: The Countess. She has a secret pocket for love letters.
    Zola: 伯爵夫人。她有个暗袋，专放情书。
    //: Player: I sewed it. A necklace fits in as well.
    Player: 我缝的。放条项链也正好。 #fe_happy
- "wz1_carmen":
    //: Zola: Carmen. Careful, there is a knife in the garter.
    Zola: 卡门。当心，吊袜带里别着刀。
    //: Player: The blade slides into the handle. She dies of it every Thursday.
    Player: 刀刃会缩进刀柄。她每星期四都死在这把刀下。 #fe_happy
- else:
    //: Zola: The page. In act two he jumps out of a window.
    Zola: 小侍从。第二幕他要跳窗。
    //: Player: That’s why he is the only one with sensible trousers.
    Player: 所以全剧就他一个人穿了条像样的裤子。 #fe_happy
}
//: Zola: And your hair must hide the thing in your ear. That thing is me.
Zola: 头发得遮住你耳朵里那玩意儿。那玩意儿就是我。
CMD OpenHairCloset ball long
CMD Breadcrumb 1
//: Zola: What’s that in your bag? A windmill on the lid. That means biscuits!
Zola: 你包里是什么？盖子上画着风车。是饼干！ #fe_happy
CMD ShowItem tin
//: Player: That means buttons. It’s my grandmother’s sewing tin.
Player: 是纽扣。这是我外婆的针线盒。
//: Zola: You’re taking your grandmother’s tin to a burglary?
Zola: 你带着外婆的针线盒去偷东西？ #fe_surprised
//: Player: She put it in my bag herself. She thinks I’m mending curtains.
Player: 她自己塞我包里的。她以为我去给人补窗帘。
//: Zola: It’s heavy, for buttons.
Zola: 纽扣可没这么沉。
//: Player: She has a lot of buttons.
Player: 她纽扣多。
//: Zola: And where does she think her necklace is?
Zola: 那她以为自己的项链在哪儿？
//: Player: At the cleaner’s.
Player: 送去洗了。 #fe_shy
//: Zola: For nine years?
Zola: 洗了九年？
//: Player: I told her it was very dirty.
Player: 我跟她说，脏得很。
//: Zola: Who took it from her, anyway?
Zola: 到底是谁拿走的？
//: Player: A thief.
Player: 一个贼。
CMD ChangeInnerMonologueMode 1
//: Player: A thief with exactly my shoe size.
Player: 一个鞋码跟我分毫不差的贼。 #fe_sad
CMD ChangeInnerMonologueMode 0
//: Player: She’ll be eighty on Sunday. She wants to wear it, and she wants no speeches.
Player: 星期天她满八十。她要戴上它，还不许谁煽情。
//: Zola: Then the tin stays here with me. Take one thing for your glove.
Zola: 那盒子留在我这儿。你挑一样，塞手套里带走。
CMD StartChooseItem One thing fits in your glove
* [FREE wz1_scissors scissors]
    ~ tool = "scissors"
    //: Player: Her scissors. They have been through forty wedding dresses and one groom.
    Player: 外婆的剪刀。剪过四十件婚纱，还有一个新郎。
* [FREE wz1_magnet magnet]
    ~ tool = "magnet"
    //: Player: Her magnet. It finds pins, needles and other people’s keys.
    Player: 外婆的磁铁。专找大头针、缝衣针，还有别人家的钥匙。
* [FREE wz1_thread thread]
    ~ tool = "thread"
    //: Player: Black thread. It once held up a tenor’s trousers for a whole act.
    Player: 黑线。有一回，整整一幕戏，男高音的裤子全靠它。
-
//: Zola: And five diamonds, from the crown of the Queen of the Night. For luck.
Zola: 再给你五颗钻石，夜后王冠上抠下来的。讨个彩头。 #fe_happy
CMD RandomReward wz1_queen Diamonds 5
//: Player: Glass. Already warm, you see? Real stones stay cold in your hand.
Player: 玻璃的。你摸，都焐热了。真宝石攥在手里是凉的。
//: Zola: I’ll wait in the baker’s van. If you’re in danger, say “chandelier”.
Zola: 我在面包店的车里等你。有危险，就说“枝形吊灯”。
//: Player: Who says “chandelier”?
Player: 谁没事说“枝形吊灯”？
//: Zola: Nobody. That’s the idea. And the one rule?
Zola: 没人说，这才好。咱们唯一的规矩呢？
//: Player: Nobody looks at me. Zola, you don’t have to wait.
Player: 不能有人看我。佐拉，你不用等的。
//: Zola: You drove the car when I ran away from my wedding. I’ll wait.
Zola: 我逃婚那天，开车的是你。我等。 #fe_happy
//: Zola: Now run. That’s your train, and those are my good shoes.
Zola: 快跑！那是你的火车，你脚上是我最好的鞋。 #fe_surprised

CMD PlayMusic waltz
CMD FadeToBG ballroom
CMD Breadcrumb 2
//: Vera: Good evening. I’m Vera. The house is mine, the draught is older.
Vera: 晚上好。我是薇拉。房子是我的，穿堂风来得比我早。
//: Vera: Your invitation smells of cinnamon.
Vera: 你的请柬有股肉桂味。
//: Player: They all do this year.
Player: 今年的都这个味儿。 #fe_shy
//: Vera: And no mask? Take one. People lie better with something on their nose.
Vera: 面具也没戴？挑一个。鼻子上架点东西，撒谎更自在。
CMD OpenDecorCloset masks mask_swan
{ decorate == "" or decorate == "default":
    //: Vera: None? Then I shall have to believe your face.
    Vera: 一个都不要？那我只好相信你的脸了。
}
//: Vera: Now say something about my chandelier. Everybody does.
Vera: 好了，夸夸我的枝形吊灯吧。人人都得夸两句。
CMD ChangePhoneMode 1
//: Zola: She said it! Does it count if she says it?
Zola: 她说了！她自己说的，算不算？ #fe_surprised
CMD ChangePhoneMode 0
//: Vera: Well? I’m seventy-nine. Be quick.
Vera: 怎么样？我七十九了，说快点。
//: “It’s too big.”
* [FREE wz1_big “太大了。”]
    ~ said = "big"
    //: Player: It’s too big. One day it will kill a violinist.
    Player: 太大了。早晚砸死个拉小提琴的。
    //: Vera: Forty years of compliments, and at last an honest guest.
    Vera: 听了四十年好话，总算来了个老实人。 #fe_happy
//: “I’m here for the cake.”
* [FREE wz1_cake “我是来吃蛋糕的。”]
    ~ said = "cake"
    //: Player: I didn’t see it. I was looking for the cake.
    Player: 没看见什么灯。我在找蛋糕。
    //: Vera: So was I. The doctor is guarding it. We’ll talk later.
    Vera: 我也在找。医生守着它呢。咱们回头聊。 #fe_happy
-
//: Finn: Don’t turn round. We have never met. I’m only the baker.
Finn: 别回头。咱们没见过。我就是个烤面包的。 #fe_shy
//: Player: You’re the baker who forged my invitation, Finn.
Player: 你是给我伪造请柬的那个烤面包的，芬恩。
//: Finn: Not so loud! I print where I bake. Listen, about your number.
Finn: 小点声！我那屋又烤又印，串味儿。对了，你那个号码…… #fe_surprised
//: Player: A hundred and twelve. What about it?
Player: 一百一十二号。怎么了？
//: Finn: It’s a beautiful number. It’s just that I was tired, and...
Finn: 号码是个好号码。就是那天我太困，所以……
//: Narrator: An iron key rings against a glass. Three hundred people fall silent.
Narrator: 一把铁钥匙敲响了酒杯。三百个人安静下来。
CMD ChangeInnerMonologueMode 1
//: Player: The key to the vault. She taps her champagne with it.
Player: 金库的钥匙。她拿它敲香槟。 #fe_surprised
CMD ChangeInnerMonologueMode 0
//: Vera: Friends! As always, I draw a number, and that guest opens the ball.
Vera: 朋友们！老规矩，我抽个号，抽到谁，谁跳开场舞。
//: Vera: One hundred and twelve! Ah, there she is. The lady with the cinnamon.
Vera: 一百一十二号！啊，在那儿。那位肉桂味的小姐。 #fe_happy
CMD ChangePhoneMode 1
//: Zola: Why is it so quiet? Is somebody looking at you?
Zola: 怎么这么安静？有人在看你吗？
CMD ChangePhoneMode 0
//: Player: Everybody.
Player: 所有人。 #fe_shy
//: Mask: Excuse me. One hundred and twelve is my number.
Mask: 抱歉。一百一十二号是我。 #hidden_name
//: Narrator: Behind you, Finn drops forty rolls.
Narrator: 在你身后，芬恩打翻了四十个小面包。
//: Vera: The same number twice?
Vera: 两个一样的号？ #fe_surprised #show_as_player
//: Mask: Naturally. We’re engaged. We share everything.
Mask: 当然。我们订婚了，什么都不分你我。 #fe_happy
//: Mask: Dance with me, before she starts to count.
Mask: 跟我跳舞，趁她还没开始数人头。
//: Take his hand
* [FREE wz1_hand 牵住他的手]
    //: Player: One dance. Then we break it off.
    Player: 就一支舞。跳完退婚。
    //: Mask: A pity. I was hoping for June.
    Mask: 可惜。我还想着六月办喜事呢。 #fe_happy
//: Take his invitation
* [FREE wz1_card 拿走他的请柬]
    ~ robbed_him = true
    //: Narrator: He bows. When he straightens up, his card is in your glove.
    Narrator: 他鞠了一躬。等他直起身，他的请柬已经在你手套里了。
    //: Player: Now there’s only one number 112, and it’s me. You’re my guest.
    Player: 现在只剩一个一百一十二号，就是我。你是我带来的。
    //: Mask: Engaged for nine seconds, and already I own nothing.
    Mask: 订婚才九秒，我已经倾家荡产了。 #fe_surprised
-
CMD Breadcrumb 3
//: Mask: Smile. They think we’re in love.
Mask: 笑。他们以为我们在热恋。
//: Player: I am smiling.
Player: 我在笑。
//: Mask: That’s how people smile at dentists.
Mask: 那是见了牙医的笑法。
//: Player: Why did you step forward? Nobody had noticed you.
Player: 你站出来干什么？又没人注意你。
//: Mask: You were about to run. When one thief runs, they search us all.
Mask: 你刚才想跑。一个贼跑了，剩下的贼全得挨搜。
CMD ChangePhoneMode 1
//: Zola: Who is that? He sounds tall.
Zola: 那是谁？听声音，个子挺高。 #fe_happy
CMD ChangePhoneMode 0
//: Mask: You smell of cinnamon.
Mask: 你身上有肉桂味。
//: Player: So do you.
Player: 你也有。
//: Mask: Finn.
Mask: 芬恩。 #fe_surprised
//: Player: He told me I was his only customer.
Player: 他说我是他唯一的客人。
//: Mask: He told me that, too. It hurts more than I expected.
Mask: 他也这么跟我说。没想到还挺伤人。 #fe_sad
//: Mask: So what are you here for? The silver?
Mask: 说吧，你冲什么来的？银器？
//: Player: The cake.
Player: 蛋糕。
//: Mask: You’ve looked at four doors and one handbag. Never at the cake.
Mask: 你看了四扇门、一只手提包，就没看过蛋糕一眼。
//: Player: And you?
Player: 那你呢？
//: Mask: A necklace. Three garnets and an ugly clasp.
Mask: 一条项链。三颗石榴石，一个丑搭扣。
//: Player: The clasp is not ugly.
Player: 搭扣不丑。 #fe_angry
//: Mask: Ah.
Mask: 啊。 #fe_surprised #instant_emotion
CMD ChangePhoneMode 1
//: Zola: Cake. All you had to say was cake.
Zola: 蛋糕。你就说蛋糕，有那么难吗？ #fe_angry
CMD ChangePhoneMode 0
//: Player: I was here first.
Player: 是我先来的。
//: Mask: We have the same number. Come, we must thank the hostess. She hugs.
Mask: 我们是同一个号。走，该去谢谢女主人了。她见人就抱。
//: Narrator: Vera hugs you both at once. In her handbag, two hands meet.
Narrator: 薇拉一把搂住你们俩。在她的手提包里，两只手碰上了。
//: Mask: That’s my thumb.
Mask: 那是我的拇指。
//: Player: That’s my key.
Player: 那是我的钥匙。
CMD TimerStart 8 2
//: Vera: How sweet. You’re both blushing!
Vera: 真般配。瞧，两个都脸红了！ #fe_happy
//: Hold on to the key
* [FREE wz1_hold 攥住钥匙不放]
    ~ held_on = true
    { tool:
    - "scissors":
        //: Mask: You stabbed me. At our own engagement.
        Mask: 你拿刀扎我。在咱们自己的订婚舞会上。 #fe_surprised
        //: Player: With very small scissors.
        Player: 剪刀而已。很小的。
    - "magnet":
        //: Mask: I had it. I had it in my hand!
        Mask: 我拿到了。我明明都拿到手了！ #fe_surprised
        //: Player: You had her lipstick. My magnet had the key.
        Player: 你拿到的是她的口红。钥匙跟我的磁铁走了。
    - else:
        //: Mask: You’ve tied my finger to her handbag.
        Mask: 你把我的手指拴在她包上了。 #fe_surprised
        //: Player: With a bow.
        Player: 还打了个蝴蝶结。 #fe_happy
    }
    //: Mask: Keep it. You’ll need me anyway. That door wants two thieves.
    Mask: 你留着吧。反正你少不了我。那扇门，得两个贼才打得开。
//: Let go
* [FREE wz1_let_go 松手]
    //: Mask: You let go. Nobody ever lets go.
    Mask: 你松手了。从来没人肯松手。 #fe_surprised
    //: Player: She was looking at my elbow.
    Player: 她在看我的胳膊肘。
    //: Mask: Here, take it. I can’t use it alone. That door wants two thieves.
    Mask: 给，拿着。我一个人用不了。那扇门，得两个贼才打得开。
-

CMD PlayMusic night
CMD FadeToBG terrace
CMD Breadcrumb 4
//: Mask: Where have you put the key?
Mask: 钥匙你放哪儿了？
{ gown:
- "wz1_countess":
    //: Player: Between two love letters.
    Player: 两封情书中间。
- "wz1_carmen":
    //: Player: Next to a knife.
    Player: 挨着一把刀。
- else:
    //: Player: In a pocket. Trousers are a great invention.
    Player: 口袋里。裤子真是伟大的发明。
}
//: Mask: And the necklace, if you win? What will you do with it?
Mask: 要是你赢了，那条项链，你打算怎么办？
//: Player: Sell it. And you?
Player: 卖掉。你呢？
//: Mask: The same.
Mask: 一样。
CMD ChangeInnerMonologueMode 1
//: Player: He lies better than I do. But he lies.
Player: 他撒谎比我高明。可他在撒谎。
CMD ChangeInnerMonologueMode 0
//: Mask: The vault is under the dome. The watchman needs four minutes to go by.
Mask: 金库在穹顶底下。守夜人走过去，要四分钟。
//: Player: And what do thieves do for four minutes?
Player: 这四分钟，做贼的一般干什么？
//: Dance in the dark
* [PRICE_TIER 2 ID wz1_dark_waltz 摸黑跳支舞]
    ~ danced_in_dark = true
    CMD ChangePhoneMode 1
    //: Zola: What’s that rustling? Are you taking me out of your ear? Don’t you d...
    Zola: 什么东西窸窸窣窣的？你要把我从耳朵里拿出来？你敢…… #fe_angry
    CMD ChangePhoneMode 0
    //: Mask: There’s no music out here.
    Mask: 这儿没有音乐。
    //: Player: Then count.
    Player: 那你数拍子。
    CMD ShowItem dance
    //: Mask: One, two, three. I learned this at five, standing on somebody’s feet.
    Mask: 一，二，三。我五岁学的，踩在别人的脚上。 #fe_shy
    //: Player: I learned it with a dressmaker’s dummy. It led.
    Player: 我跟裁缝铺的假人学的。它带我。 #fe_happy
    //: Mask: And who is leading now?
    Mask: 那现在谁带谁？
    //: Player: Nobody. That’s why it works.
    Player: 谁也不带谁。所以才跳得成。
    //: Narrator: You both lean in. His mask gets there first.
    Narrator: 你们同时凑近。他的面具抢先了一步。
    CMD ShowItem noses
    //: Player: Ow. Take that thing off.
    Player: 哎哟。把那玩意儿摘了。 #fe_shy
    //: Mask: Then I’d have to be somebody.
    Mask: 摘了，我就有名有姓了。 #fe_sad
    //: Narrator: A torch goes by behind the hedge. You have both stopped counting.
    Narrator: 手电光从树篱后面晃过去。你们俩早就不数拍子了。
//: Watch the watchman
* [FREE wz1_watch 守着守夜人]
    //: Mask: One torch. One dog. One cheese sandwich.
    Mask: 一支手电，一条狗，一个奶酪三明治。
    //: Player: How do you know that it’s cheese?
    Player: 你怎么知道是奶酪的？
    //: Mask: Otto always has... He looks like a man who has cheese.
    Mask: 奥托每次都带……他长着一张爱吃奶酪的脸。 #fe_shy
    //: Player: He looks like an Otto, too?
    Player: 还长着一张叫奥托的脸？
    //: Mask: Very much. Come on, he’s gone.
    Mask: 像极了。走吧，他过去了。
-
CMD PanToBG dome
//: Player: You found that door in the dark.
Player: 黑灯瞎火的，你一下就摸到了门。
//: Mask: Beginner’s luck. Mind the third step, it’s loose.
Mask: 新手运气。小心第三级台阶，松了。 #fe_happy

CMD FadeToBG vault_door
CMD Breadcrumb 5
//: Player: It fits. It turns. And nothing happens.
Player: 插得进。转得动。然后，没了。 #fe_sad
//: Mask: Because there’s a second keyhole. Over there, four metres away.
Mask: 因为还有一个锁眼。在那边，四米开外。
//: Player: Who builds a lock like that?
Player: 谁会造这种锁？
//: Mask: A man who trusted nobody with long arms.
Mask: 一个信不过长胳膊的人。
//: Player: And the second key?
Player: 那第二把钥匙呢？
CMD ShowItem keyring
//: Player: You keep the key to a vault next to your bicycle key?
Player: 你把金库钥匙和自行车钥匙串在一起？ #fe_surprised
//: Mask: Otherwise I’d lose it. Ready?
Mask: 不然会弄丢的。准备好了？ #fe_happy
//: Mask: But tell me one thing. She has bigger stones. Why this necklace?
Mask: 不过，先告诉我一件事。她有的是更大的宝石。为什么偏要这条项链？
//: Player: It was my grandmother’s.
Player: 它本来是我外婆的。
//: Narrator: He lets go of his key.
Narrator: 他松开了自己那把钥匙。
//: Mask: That can’t be.
Mask: 不可能。 #fe_surprised
//: Player: Why not?
Player: 为什么？
//: Mask: Because it’s my grandmother’s.
Mask: 因为它是我外婆的。
-> END
