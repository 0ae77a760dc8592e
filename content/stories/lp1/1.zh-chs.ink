// Dear Sir, You’re Wrong, first scene

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "旁白"
//: Professor Bell
CONST Bell = "贝尔教授"

//: Clara
VAR player_name = "克拉拉"

VAR crumb = false   // insisted that Bell's moon was a crumb on the lens

CMD PlayMusic night
CMD FadeToBG terrace
CMD ForceWearPhenotype rose
//: Narrator: For nine years you have been writing to tell Professor Bell that he is wrong.
Narrator: 九年来，你一直写信告诉贝尔教授：他错了。
//: Narrator: He answers by return of post, and he’s always ruder than you.
Narrator: 他见信即复，而且每一封都比你更不客气。
//: Narrator: Tonight you’ll tell him to his face. On the way here you practised on the horse.
Narrator: 今晚，你要当面告诉他。来的路上，你先拿马练了练。
//: Bell: Good evening. Have you seen an old man with a beard and no manners?
Bell: 晚上好。您有没有看见一个老头？有胡子，没礼貌。 #hidden_name
//: Player: I’m looking for one myself. What has yours done?
Player: 我也在找一个。您那位干了什么？
//: Bell: I discovered a moon. He wrote that it was a crumb on my lens.
Bell: 我发现了一颗卫星。他来信说，那是我镜片上的一粒渣。 #hidden_name #fe_angry
//: Player: But it was a crumb.
Player: 可那就是一粒渣。
//: Narrator: It grows very quiet. Even the crickets are working it out.
Narrator: 四下里静极了。连蟋蟀都在心算。
//: Bell: “Dear Sir.”
Bell: “尊敬的先生。” #fe_surprised
//: Player: “Dear Sir.”
Player: “尊敬的先生。” #fe_surprised
//: Bell: You have no beard.
Bell: 您没有胡子。
//: Player: You wrote “we men of science”. In every letter!
Player: 您信里写的是“我辈须眉”。每一封都写！
//: Bell: Only because you did.
Bell: 那是因为您这么写。
//: Player: I did it because you did.
Player: 我这么写，是因为您这么写。 #fe_shy
//: Bell: Nine years. Go on, say it to my face.
Bell: 九年了。来吧，当面说。
//: “It was a crumb.”
* [FREE lp1_crumb “是一粒渣。”]
    ~ crumb = true
    //: Player: A crumb. Cheese, I think.
    Player: 一粒渣。奶酪的，我看。
    //: Bell: There you are. I was afraid you’d be polite.
    Bell: 这才对。我真怕您跟我客气。 #fe_happy
//: “It was a moon.”
* [FREE lp1_moon “是一颗卫星。”]
    //: Player: I saw it myself, in March. I burned four letters about it.
    Player: 三月里，我自己也看见了。为这件事，我烧了四封信。 #fe_shy
    //: Bell: Then write a fifth. I don’t believe your voice yet.
    Bell: 那就写第五封。您的声音，我还信不过。 #fe_shy
-
//: Bell: But the comet is mine. I saw it on Tuesday, at two in the morning.
Bell: 不过，彗星是我的。星期二，凌晨两点，我看见的。
//: Player: I saw it at two minutes to two.
Player: 我一点五十八分就看见了。
//: Bell: Your clock is slow. You complained about it in 1881.
Bell: 您的钟慢。1881年，您来信抱怨过。
//: Player: You remember that?
Player: 您还记得？ #fe_surprised
//: Bell: I know all your letters by heart. Out of spite.
Bell: 您的信，我封封会背。纯粹是记仇。 #fe_shy
CMD PanToBG dome
//: Narrator: One telescope, one candle, one stool.
Narrator: 一架望远镜，一支蜡烛，一张凳子。
//: Share the stool
* [FREE lp1_stool 合坐一张凳子]
    //: Bell: Your hair is in my comet.
    Bell: 您的头发在我的彗星里。
    //: Player: My hair is in my comet.
    Player: 是我的头发，在我的彗星里。
    //: Narrator: Neither of you gets up.
    Narrator: 谁也没有起身。
//: Hold the candle for her
* [FREE lp1_candle 替她举着蜡烛]
    //: Bell: You’re humming.
    Bell: 您在哼歌。
    //: Player: I always hum when I disagree.
    Player: 我不同意的时候，总要哼歌。
    //: Bell: So that’s the noise between your lines.
    Bell: 原来您字里行间的那个声音，就是它。 #fe_happy
-
//: Narrator: Each of you works out the comet’s path. Then you exchange papers, as always.
Narrator: 你们各算各的彗星轨道。然后照老规矩，交换草稿。
//: Bell: We have the same result.
Bell: 我们的结果一样。 #fe_surprised
//: Player: That has never happened before.
Player: 这可从来没有过。
//: Bell: Then there must be a mistake in it.
Bell: 那准是哪儿错了。
//: Player: I hope so. Comets don’t slow down.
Player: 但愿如此。彗星是不会减速的。
//: Bell: No. So tell me I’m wrong. You always do.
Bell: 不会。所以，你快说我错了。你向来都这么说。 #fe_sad
{ crumb:
    //: Player: It’s a crumb.
    Player: 是一粒渣。 #fe_sad
    //: Bell: You’ve wiped the lens three times.
    Bell: 镜片你已经擦了三遍。
- else:
    //: Player: You’re right. Shall I put it in a letter?
    Player: 你是对的。要我写封信告诉你吗？ #fe_sad
    //: Bell: No. Tonight I believe your voice.
    Bell: 不用。今晚，你的声音我信。
}
//: Narrator: At fourteen minutes past two, right above the dome, the comet stops.
Narrator: 两点十四分，就在穹顶正上方，彗星停住了。
-> END
