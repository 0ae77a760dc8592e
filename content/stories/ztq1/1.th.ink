// The Volcano Overslept, chapter 1: Good Morning, Unfortunately

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "ผู้เล่าเรื่อง"
//: Matteo
CONST Matteo = "มัตเตโอ"
//: Dora
CONST Dora = "ดอรา"

//: Livia
VAR player_name = "ลิเวีย"

VAR asleep = false          // hid the professor among the sleepers

CMD PlayMusic herring
CMD FadeToBG volcano
//: Narrator: Last night at twelve, the volcano was supposed to bury the town.
Narrator: ภูเขาไฟมีกำหนดฝังเมืองนี้เมื่อคืน ตอนเที่ยงคืนตรง
//: Narrator: It’s ten to six in the morning. In the road, the mayor is asleep on a tuba.
Narrator: ตอนนี้ตีห้าห้าสิบ นายกเทศมนตรีนอนกอดทูบาหลับอยู่กลางถนน
//: Narrator: You slept in your make-up. It wasn’t meant to last until today.
Narrator: คุณหลับไปทั้งที่ยังแต่งหน้าอยู่ เครื่องสำอางนี่ไม่ได้กะให้อยู่ถึงวันนี้
CMD OpenFaceCloset
//: Narrator: Now you have one arm in the post box, up to the shoulder.
Narrator: ตอนนี้แขนคุณข้างหนึ่งอยู่ในตู้ไปรษณีย์ ลึกถึงหัวไหล่
//: Player: Come out. Come on!
Player: ออกมา ออกมาสิ! #fe_angry
//: Matteo: Please don’t scream. I live under this table now.
Matteo: อย่าเพิ่งกรี๊ดนะครับ ตอนนี้ผมอาศัยอยู่ใต้โต๊ะตัวนี้ #hidden_name
//: Player: You’re the professor. You told us we’d all burn.
Player: คุณคือศาสตราจารย์คนนั้น คนที่บอกว่าเราจะไหม้กันทั้งเมือง #fe_surprised
//: Matteo: I forgot a minus.
Matteo: ผมลืมใส่เครื่องหมายลบครับ #fe_shy
//: Player: The mayor gave away his cows!
Player: นายกยกวัวให้คนอื่นไปหมดแล้วนะ!
//: Matteo: To me. Have you ever tried to flee with cows?
Matteo: ยกให้ผมนี่แหละครับ คุณเคยลองจูงวัวหนีตายไหม #fe_sad
//: Matteo: And what has the post box done to you?
Matteo: แล้วตู้ไปรษณีย์ไปทำอะไรให้คุณครับ
//: Player: I teach the piano. Last night I wrote to all the parents.
Player: ฉันเป็นครูสอนเปียโน เมื่อคืนฉันเขียนจดหมายถึงผู้ปกครองทุกคน
//: Matteo: What did you write?
Matteo: เขียนว่าอะไรครับ
//: Player: The truth. Nineteen times.
Player: ความจริง สิบเก้าฉบับ
//: Matteo: But you didn’t sign it.
Matteo: แต่คุณไม่ได้ลงชื่อใช่ไหม #fe_surprised
//: What name did you sign?
CMD EnterName player_name คุณลงชื่อว่าอะไร
//: Player: “Sincerely, {player_name}.” I underlined “sincerely”.
Player: “จากใจจริง {player_name}” ขีดเส้นใต้คำว่า “จริง” ด้วย #fe_shy
//: Matteo: Somebody’s coming! They want to put me in the fountain.
Matteo: มีคนมา! พวกเขาจะจับผมโยนน้ำพุ
//: Lay him beside the mayor
* [FREE zt1_mayor ให้เขานอนข้างนายก]
  ~ asleep = true
  //: Player: Lie down by the mayor, and snore.
  Player: นอนลงข้างนายก แล้วกรน
  //: Matteo: He’s taken my hand.
  Matteo: เขาจับมือผม #fe_surprised
  //: Player: Good. Hold his.
  Player: ดี จับตอบ
//: Take him in your arms
* [FREE zt1_arms ดึงเขาเข้ามากอด]
  //: Player: We’re engaged. Hide your face in my hair.
  Player: เราหมั้นกันแล้ว เอาหน้าซุกผมฉันไว้
  //: Matteo: How long have we been engaged?
  Matteo: เราหมั้นกันมานานหรือยังครับ #fe_surprised
  //: Player: Since midnight. Like everybody else.
  Player: ตั้งแต่เที่ยงคืน เหมือนทุกคนในเมือง
-
//: Dora: There’s post even today. And not a word about the dress!
Dora: ต่อให้เป็นวันนี้ไปรษณีย์ก็ต้องมา แล้วห้ามพูดเรื่องชุดฉันนะ!
//: Dora: I wasn’t going to burn in uniform.
Dora: เรื่องอะไรฉันจะยอมไหม้ทั้งเครื่องแบบ
{ asleep:
  //: Dora: Look, the mayor has found somebody.
  Dora: ดูสิ นายกมีคู่กับเขาแล้ว #fe_happy
- else:
  //: Dora: You two as well? I’ve been engaged to three men since midnight.
  Dora: พวกเธอก็ด้วยเหรอ ตั้งแต่เที่ยงคืนฉันหมั้นไปแล้วสามคน #fe_shy
}
//: Dora: Step aside, please. Six o’clock. The box gets emptied.
Dora: หลบหน่อยจ้ะ หกโมงแล้ว ได้เวลาไขตู้
//: Player: Dora, I need a letter back. Only one.
Player: ดอรา ฉันขอจดหมายคืนหน่อย ฉบับเดียวเอง
//: Matteo: One? You said nineteen.
Matteo: ฉบับเดียวเหรอ ไหนว่าสิบเก้า #fe_surprised
{ asleep:
  //: Dora: He talks in his sleep. And he counts.
  Dora: เขาละเมอ นับเลขได้ด้วย
- else:
  //: Dora: He listens to you! None of my three do.
  Dora: เขาฟังเธอด้วย! ของฉันสามคนไม่มีใครฟังสักคน #fe_sad
}
//: Player: The thick one. The other eighteen had to be said.
Player: ฉบับหนา ๆ น่ะ อีกสิบแปดฉบับ สมควรโดนแล้ว
//: Dora: Post is post. It arrives on Monday.
Dora: ลงตู้แล้วก็คือลงตู้ ถึงผู้รับวันจันทร์จ้ะ
//: Tell her what’s in it
* [FREE zt1_tell บอกว่าข้างในเขียนอะไร]
  //: Player: Monday’s too late. It’s to a man.
  Player: วันจันทร์ไม่ทัน ฉบับนั้นถึงผู้ชายคนหนึ่ง #fe_shy
  //: Dora: A love letter!
  Dora: จดหมายรัก! #fe_happy
  //: Player: Arithmetic, mostly.
  Player: ส่วนใหญ่เป็นเลขคณิต
//: Snatch it from her
* [FREE zt1_snatch แย่งจากมือเธอ]
  //: Narrator: You pull. Dora pulls. The envelope tears, and it’s full of sums.
  Narrator: คุณดึง ดอราดึง ซองขาด ข้างในมีแต่ตัวเลข
  //: Player: Monday’s too late!
  Player: วันจันทร์มันไม่ทัน! #fe_angry
-
//: Dora: “To the professor on the volcano.”
Dora: “ถึงศาสตราจารย์บนภูเขาไฟ” #fe_surprised
{ asleep:
  //: Narrator: Beside the mayor, somebody sits up.
  Narrator: ข้างตัวนายก มีคนลุกพรวดขึ้นนั่ง
}
//: Matteo: That’s me.
Matteo: ผมเองครับ
//: Narrator: In your pocket, an alarm clock begins to ring.
Narrator: ในกระเป๋าเสื้อคุณ นาฬิกาปลุกดังขึ้น
//: Matteo: Who sets an alarm clock for the morning after the end?
Matteo: ใครเขาตั้งนาฬิกาปลุกไว้เช้าหลังวันสิ้นโลกกันครับ
//: Player: Somebody who has found your minus.
Player: คนที่เจอเครื่องหมายลบของคุณ #fe_shy
//: Matteo: Then it isn’t coming?
Matteo: งั้นมันก็ไม่ระเบิดแล้วใช่ไหมครับ #fe_happy
//: Player: It is. On Sunday.
Player: ระเบิดสิ วันอาทิตย์นี้
-> END
