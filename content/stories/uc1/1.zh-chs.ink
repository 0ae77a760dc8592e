// The Pear Tree, first scene

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "旁白"
//: Marta
CONST Marta = "玛尔塔"
//: Anton
CONST Anton = "安东"

//: Rose
VAR player_name = "萝丝"

// Anton always has #hidden_name: the village knows who he is, she doesn't.
VAR kissed = false   // how she welcomed him: kissed or slapped

CMD PlayMusic rain
CMD FadeToBG village_station
//: Narrator: The whole village is at the station. Your husband is coming home from the war.
Narrator: 全村人都到了车站。仗打完了，你丈夫今天回家。
//: Narrator: You buried him in March, at night, and planted a pear tree on top of him.
Narrator: 三月里，你趁着夜色埋了他，又在他上面种了一棵梨树。
//: Narrator: You have come all the same. Anything else would look odd.
Narrator: 你还是来了。不来，反倒惹人起疑。
//: Narrator: Since this morning you have been practising a face.
Narrator: 从早上起，你就在练一张脸。
CMD OpenFaceCloset
//: Marta: Stand up straight, girl. Let him see that somebody has waited.
Marta: 站直了，丫头。得让他看看，家里有人等着他。
//: Player: Perhaps he has missed the train.
Player: 也许他没赶上火车。
//: Marta: My Anton? He’d rather miss his own funeral.
Marta: 我的安东？他宁可赶不上自己的葬礼。
//: Narrator: A man gets off. He has your husband’s red hair, your husband’s coat and your husband’s limp.
Narrator: 一个男人下了车。你丈夫的红头发，你丈夫的大衣，你丈夫的瘸腿。
//: Narrator: Marta takes his face in both hands. She looks at it a little too long.
Narrator: 玛尔塔双手捧住他的脸，看得稍微久了一点。
//: Marta: My boy.
Marta: 我的儿啊。 #fe_happy
//: Narrator: Over her shoulder he looks at you and says your name.
Narrator: 他越过她的肩膀看着你，叫出了你的名字。
//: What does he call you?
CMD EnterName player_name 他叫你什么？
//: Anton: {player_name}.
Anton: {player_name}。 #hidden_name
//: Marta: Well, go on, girl! The priest is watching.
Marta: 去呀，丫头！神父看着呢。
//: Kiss him
* [FREE uc1_kiss 吻他]
    ~ kissed = true
    //: Narrator: He tastes of aniseed. Your husband couldn’t stand aniseed.
    Narrator: 他嘴里有茴香味。你丈夫受不了茴香。
    //: Anton: You’re trembling. Good. From over there it looks like joy.
    Anton: 你在发抖。很好。从那边看，像是高兴。 #hidden_name
//: Slap him
* [FREE uc1_slap 给他一耳光]
    //: Narrator: The village cheers. Five years, and not one letter!
    Narrator: 全村叫好。五年了，连一封信都没有！
    //: Anton: Good. Now they’re looking at your hand, not at my face.
    Anton: 很好。现在他们看的是你的手，不是我的脸。 #hidden_name
-
CMD FadeToBG pear_garden
//: Narrator: He greets everybody by name. At your gate the dog lays its head on his boot.
Narrator: 他见人就打招呼，个个叫得出名字。到了你家门口，狗把脑袋搁在他靴子上。
//: Marta: You see? A dog never forgets!
Marta: 看见没有？狗是不会认错人的！ #fe_happy
//: Narrator: When your husband came home, it used to hide.
Narrator: 从前你丈夫一回家，它就躲起来。
//: Marta: I’ll heat the soup.
Marta: 我去热汤。
//: Narrator: For a moment you are alone with him.
Narrator: 有那么一会儿，只剩下你和他。
//: “Where do we keep the key?”
* [FREE uc1_key “咱家钥匙放哪儿？”]
    //: Narrator: He lifts the third flowerpot. You have only kept it there since April.
    Narrator: 他搬开第三个花盆。钥匙放在那儿，是四月以后的事。
//: “What did you promise me?”
* [FREE uc1_promise “你答应过我什么？”]
    //: Anton: That you’d never be rid of me.
    Anton: 你这辈子都别想甩掉我。 #hidden_name #fe_happy
    //: Narrator: Word for word. That night in March, there was nobody else in the kitchen.
    Narrator: 一字不差。三月的那个夜里，厨房里没有第三个人。
-
{ kissed:
    //: Anton: And next time, shut your eyes. His mother was watching.
    Anton: 还有，下回闭上眼睛。他母亲看着呢。 #hidden_name
- else:
    //: Anton: And next time, cry a little afterwards. His mother was watching.
    Anton: 还有，下回打完了，哭两声。他母亲看着呢。 #hidden_name
}
//: Player: Who are you?
Player: 你是谁？ #fe_angry
//: Anton: Your husband. Ask anybody.
Anton: 你丈夫。随便问谁。 #hidden_name #fe_happy
//: Marta: Anton! Your soup!
Marta: 安东！汤要凉了！
//: Anton: In a minute, Mother! First I want to see the pear tree.
Anton: 就来，妈！我想先去看看那棵梨树。 #hidden_name #fe_happy
-> END
