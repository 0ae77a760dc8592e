// The Volcano Overslept, chapter 1: Good Morning, Unfortunately

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "旁白"
//: Matteo
CONST Matteo = "马泰奥"
//: Dora
CONST Dora = "多拉"

//: Livia
VAR player_name = "莉维娅"

VAR asleep = false          // hid the professor among the sleepers

CMD PlayMusic herring
CMD FadeToBG volcano
//: Narrator: Last night at twelve, the volcano was supposed to bury the town.
Narrator: 昨晚十二点，火山本该埋掉这座小城。
//: Narrator: It’s ten to six in the morning. In the road, the mayor is asleep on a tuba.
Narrator: 现在是清晨五点五十。马路上，市长抱着低音号睡着了。
//: Narrator: You slept in your make-up. It wasn’t meant to last until today.
Narrator: 你昨晚没有卸妆。这个妆，本来没打算用到今天。
CMD OpenFaceCloset
//: Narrator: Now you have one arm in the post box, up to the shoulder.
Narrator: 此刻，你一条胳膊伸进了邮筒，只剩肩膀在外面。
//: Player: Come out. Come on!
Player: 出来。快出来！ #fe_angry
//: Matteo: Please don’t scream. I live under this table now.
Matteo: 请别叫。我现在住在这张桌子底下。 #hidden_name
//: Player: You’re the professor. You told us we’d all burn.
Player: 您就是那位教授。您说，我们全都会被烧死。 #fe_surprised
//: Matteo: I forgot a minus.
Matteo: 我漏了一个负号。 #fe_shy
//: Player: The mayor gave away his cows!
Player: 市长把他的牛全送人了！
//: Matteo: To me. Have you ever tried to flee with cows?
Matteo: 送给我了。您试过赶着一群牛逃命吗？ #fe_sad
//: Matteo: And what has the post box done to you?
Matteo: 那这个邮筒，又是怎么得罪您的？
//: Player: I teach the piano. Last night I wrote to all the parents.
Player: 我教钢琴。昨晚，我给所有的家长都写了信。
//: Matteo: What did you write?
Matteo: 您写了什么？
//: Player: The truth. Nineteen times.
Player: 真心话。写了十九遍。
//: Matteo: But you didn’t sign it.
Matteo: 可您没署名吧？ #fe_surprised
//: What name did you sign?
CMD EnterName player_name 信上署的什么名？
//: Player: “Sincerely, {player_name}.” I underlined “sincerely”.
Player: “您真诚的{player_name}”。“真诚”下面，我还画了线。 #fe_shy
//: Matteo: Somebody’s coming! They want to put me in the fountain.
Matteo: 有人来了！他们要把我扔进喷泉。
//: Lay him beside the mayor
* [FREE zt1_mayor 让他躺到市长身边]
  ~ asleep = true
  //: Player: Lie down by the mayor, and snore.
  Player: 躺到市长旁边去，打呼噜。
  //: Matteo: He’s taken my hand.
  Matteo: 他牵住了我的手。 #fe_surprised
  //: Player: Good. Hold his.
  Player: 好。你也牵着他。
//: Take him in your arms
* [FREE zt1_arms 把他搂进怀里]
  //: Player: We’re engaged. Hide your face in my hair.
  Player: 我们订婚了。把脸埋进我头发里。
  //: Matteo: How long have we been engaged?
  Matteo: 我们订婚多久了？ #fe_surprised
  //: Player: Since midnight. Like everybody else.
  Player: 从午夜开始。跟大家一样。
-
//: Dora: There’s post even today. And not a word about the dress!
Dora: 就算是今天，信也得照送。这条裙子，谁也不许提！
//: Dora: I wasn’t going to burn in uniform.
Dora: 我总不能穿着制服被烧死吧。
{ asleep:
  //: Dora: Look, the mayor has found somebody.
  Dora: 你瞧，市长找到伴了。 #fe_happy
- else:
  //: Dora: You two as well? I’ve been engaged to three men since midnight.
  Dora: 你们俩也是？从午夜到现在，我已经跟三个男人订了婚。 #fe_shy
}
//: Dora: Step aside, please. Six o’clock. The box gets emptied.
Dora: 劳驾让一让。六点整。开箱取信。
//: Player: Dora, I need a letter back. Only one.
Player: 多拉，有封信我得拿回来。就一封。
//: Matteo: One? You said nineteen.
Matteo: 一封？你说是十九封的。 #fe_surprised
{ asleep:
  //: Dora: He talks in his sleep. And he counts.
  Dora: 他说梦话。还带数数的。
- else:
  //: Dora: He listens to you! None of my three do.
  Dora: 他会听你说话！我那三个，没一个会听。 #fe_sad
}
//: Player: The thick one. The other eighteen had to be said.
Player: 厚的那封。另外十八封，早就该说了。
//: Dora: Post is post. It arrives on Monday.
Dora: 寄了就是寄了。星期一送到。
//: Tell her what’s in it
* [FREE zt1_tell 告诉她信里写了什么]
  //: Player: Monday’s too late. It’s to a man.
  Player: 星期一太晚了。是写给一个男人的。 #fe_shy
  //: Dora: A love letter!
  Dora: 情书！ #fe_happy
  //: Player: Arithmetic, mostly.
  Player: 主要是算术。
//: Snatch it from her
* [FREE zt1_snatch 从她手里抢过来]
  //: Narrator: You pull. Dora pulls. The envelope tears, and it’s full of sums.
  Narrator: 你扯。多拉也扯。信封裂开了，里面密密麻麻，全是算式。
  //: Player: Monday’s too late!
  Player: 星期一就太晚了！ #fe_angry
-
//: Dora: “To the professor on the volcano.”
Dora: “火山上的教授收。” #fe_surprised
{ asleep:
  //: Narrator: Beside the mayor, somebody sits up.
  Narrator: 市长旁边，有个人坐了起来。
}
//: Matteo: That’s me.
Matteo: 是我。
//: Narrator: In your pocket, an alarm clock begins to ring.
Narrator: 你的口袋里，有个闹钟响了。
//: Matteo: Who sets an alarm clock for the morning after the end?
Matteo: 世界末日的第二天早上，谁还会定闹钟？
//: Player: Somebody who has found your minus.
Player: 找到了你那个负号的人。 #fe_shy
//: Matteo: Then it isn’t coming?
Matteo: 那它不喷了？ #fe_happy
//: Player: It is. On Sunday.
Player: 喷。星期天。
-> END
