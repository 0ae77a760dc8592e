// Word for Word, chapter 1: You Do Both Voices

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "旁白"
//: Amara
CONST Amara = "阿玛拉"
//: Milo
CONST Milo = "米洛"

//: Judith
VAR player_name = "朱迪思"

VAR exact = false           // told him what she thinks of his singing

CMD PlayMusic waltz
CMD FadeToBG dining_room
//: Narrator: They’ve been happily married for a year, without one word in common.
Narrator: 他们结婚一年，非常幸福，对方的话一个字也听不懂。
//: Narrator: For their anniversary they’ve hired an interpreter.
Narrator: 周年纪念日，他们请来了一位翻译。
//: Narrator: “An interpreter has no face,” says your rule book.
Narrator: “翻译没有脸。”你的职业守则上写着。
CMD OpenFaceCloset
//: Amara: At last! What’s your name? You’ll hear things I don’t tell my mother.
Amara: 可算来了！你叫什么？你马上要听到的话，我连我妈都没告诉过。
//: What is the interpreter called?
CMD EnterName player_name 这位翻译叫什么名字？
//: Amara: {player_name}, ask him why he puts salt in my coffee.
Amara: {player_name}，你问他，为什么往我咖啡里放盐。
//: Player: She’s asking about the salt in her coffee.
Player: 她问，她咖啡里的盐是怎么回事。
//: Milo: She loves it! On the first morning she wept for joy.
Milo: 她特别爱喝！第一天早上，她高兴得都哭了。 #fe_happy
//: Player: He thinks you love it.
Player: 他以为您爱喝。
//: Amara: For a year I thought it was his religion.
Amara: 这一年，我还以为是他们教里的规矩。 #fe_surprised
//: Amara: And at night he sings for me. Tell him it’s terrible.
Amara: 还有，他每天晚上给我唱歌。你告诉他，难听死了。
//: Translate every word
* [FREE bt1_exact 一个字一个字地翻译]
  ~ exact = true
  //: Player: She says your singing is terrible.
  Player: 她说，您唱歌难听死了。
  //: Milo: I know. But it makes her laugh.
  Milo: 我知道。可是她一听就笑。 #fe_shy
//: Translate it kindly
* [FREE bt1_kind 往好听里翻译]
  //: Player: She says your singing is unforgettable.
  Player: 她说，您的歌声令人难忘。
  //: Milo: Then tonight I’ll do all the verses.
  Milo: 那今晚，我要把每一段都唱了。 #fe_happy
-
//: Milo: Say I hate her soup. No! Say I’d die for her.
Milo: 告诉她，我讨厌她的汤。不！告诉她，我愿意为她去死。
//: Translate the soup
* [FREE bt1_soup 翻译汤那句]
  //: Player: He hates your soup.
  Player: 他讨厌您的汤。
  //: Amara: So do I! Who has been eating it all year?
  Amara: 我也讨厌！那这一年，汤都是谁喝的？ #fe_surprised
//: Translate the dying
* [FREE bt1_die 翻译去死那句]
  //: Player: He says he’d die for you.
  Player: 他说，他愿意为您去死。
  //: Amara: He needn’t. He eats my soup.
  Amara: 不用了。他都肯喝我的汤了。 #fe_shy
-
//: Narrator: Over the cake they have their first quarrel. You do both voices.
Narrator: 切蛋糕的时候，他们吵了婚后第一架。两个人的话，都由你来说。
CMD PlayMusic night
//: Narrator: Amara goes to ask the band for a song. Milo leans across the table.
Narrator: 阿玛拉去找乐队点歌。米洛隔着桌子凑了过来。
//: Milo: I’ve learned her language. Eleven months, in the cellar.
Milo: 她的话，我学会了。十一个月，在地窖里学的。 #fe_shy
//: Player: You understand her?
Player: 您听得懂她？ #fe_surprised
//: Milo: I’ve understood every word, all evening. It was meant to be her present.
Milo: 整个晚上，每个字我都听懂了。这本来是送她的礼物。
{ exact:
  //: Milo: “Terrible.” I heard it twice. You said it more kindly.
  Milo: “难听死了。”我听了两遍。你说得还温柔些。 #fe_sad
- else:
  //: Milo: She said “terrible”. You said “unforgettable”. Thank you.
  Milo: 她说“难听死了”。你说“令人难忘”。谢谢你。 #fe_sad
}
//: Player: Then give it to her!
Player: 那就把礼物送给她呀！
//: Milo: Now? Not a word to her.
Milo: 现在？一个字都别告诉她。
//: Narrator: He goes to look for her. She comes back by the other door.
Narrator: 他去找她了。她从另一扇门走了进来。
//: Amara: Quick! I have a present for him, and now I can’t give it to him.
Amara: 快！我给他准备了一份礼物，现在送不出手了。 #fe_sad
//: Player: Please, not you as well.
Player: 求您了，别告诉我您也是。
//: Amara: I’ve understood every word, all evening. Not a word to him.
Amara: 整个晚上，每个字我都听懂了。一个字都别告诉他。
-> END
