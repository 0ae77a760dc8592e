// A Widow by Friday, chapter 1: The Seventh Dress

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "ผู้เล่าเรื่อง"
//: Mr. Hale
CONST Hale = "คุณเฮล"

//: Agnes
VAR player_name = "แอกเนส"

VAR accused = false         // asked whether he kills them

CMD PlayMusic night
CMD FadeToBG great_house
//: Narrator: Six new widows this winter. You sewed all their dresses.
Narrator: หน้าหนาวนี้มีหญิงม่ายเพิ่มขึ้นหกคน คุณเย็บชุดให้ทุกคน
//: Narrator: The same gentleman ordered them. Always a week before the husband died.
Narrator: คนสั่งเป็นสุภาพบุรุษคนเดียวกัน สั่งก่อนสามีตายหนึ่งสัปดาห์ทุกครั้ง
//: Narrator: Tonight he has sent his carriage. Its black window shows only you.
Narrator: คืนนี้เขาส่งรถม้ามารับ กระจกหน้าต่างมืดสนิท เห็นแต่เงาคุณ
CMD OpenFaceCloset
//: Hale: Forgive the hour. My guests wanted to dance.
Hale: ขออภัยที่รบกวนดึกป่านนี้ แขกของผมเขาอยากเต้นรำ
//: Player: Which of them is it?
Player: คนไหนล่ะคะ
//: Hale: You never used to ask.
Hale: เมื่อก่อนคุณไม่เคยถาม
//: Player: I had the rent to pay.
Player: เมื่อก่อนฉันค้างค่าเช่า
//: Hale: Six dresses, and I don’t even know your first name.
Hale: หกชุดแล้ว ผมยังไม่ทราบชื่อคุณเลย
//: What is your first name?
CMD EnterName player_name คุณชื่ออะไร
//: Hale: {player_name}. Thank you. Now ask me the other thing.
Hale: {player_name} ขอบคุณครับ ทีนี้ถามเรื่องนั้นมาเถอะ
//: “Do you kill them?”
* [FREE ex1_kill “คุณฆ่าพวกเขาหรือ”]
  ~ accused = true
  //: Hale: No. I warn them. They change doctors. The day stays the same.
  Hale: เปล่าครับ ผมเตือนพวกเขา พวกเขาเปลี่ยนหมอ แต่วันก็ยังเป็นวันเดิม
//: “How do you know?”
* [FREE ex1_know “คุณรู้ได้อย่างไร”]
  //: Hale: How do you know when a seam will go?
  Hale: แล้วคุณรู้ได้อย่างไรว่าตะเข็บไหนจะขาด
  //: Player: I see the thread.
  Player: ฉันมองเห็นด้าย
  //: Hale: So do I.
  Hale: ผมก็เหมือนกัน
-
//: Narrator: Behind the glass a hundred people waltz. You look for the one who’ll be missing.
Narrator: หลังบานกระจก คนนับร้อยกำลังเต้นวอลทซ์ คุณมองหาคนที่ใกล้จะไม่อยู่แล้ว
//: Hale: Black silk. A high collar, no lace. She can’t bear lace.
Hale: ผ้าไหมดำ คอตั้งสูง ไม่เอาลูกไม้ เธอทนลูกไม้ไม่ได้
//: Player: At last a woman of taste. You know her well?
Player: ในที่สุดก็มีผู้หญิงรสนิยมดีเสียที คุณรู้จักเธอดีหรือคะ
//: Hale: Not as well as I’d like.
Hale: ยังไม่ดีเท่าที่อยากจะรู้จัก #fe_shy
{ accused:
  //: Player: And him? Have you warned him?
  Player: แล้วสามีเธอล่ะ คุณเตือนเขาหรือยัง
  //: Hale: Yes. He’s taking it rather well.
  Hale: เตือนแล้วครับ เขาทำใจได้ดีทีเดียว
- else:
  //: Player: And the husband’s thread?
  Player: แล้วด้ายของสามีเธอล่ะ
  //: Hale: Short. But he has had good use of it.
  Hale: สั้นครับ แต่เขาใช้คุ้มแล้ว
}
//: Narrator: He holds out a folded sheet. The measurements.
Narrator: เขายื่นกระดาษพับแผ่นหนึ่งมาให้ ในนั้นคือตัวเลขวัดตัว
//: Take it
* [FREE ex1_take รับไว้]
  //: Player: When do you need it?
  Player: จะเอาเมื่อไหร่คะ
  //: Hale: By Friday.
  Hale: วันศุกร์
//: Leave it in his hand
* [FREE ex1_refuse ปล่อยไว้ในมือเขา]
  //: Player: Not again. Find another dressmaker.
  Player: พอแล้วค่ะ ไปหาช่างคนอื่นเถอะ
  //: Hale: No other has these measurements. See for yourself.
  Hale: ช่างคนอื่นไม่มีใครตรงกับตัวเลขพวกนี้ ดูเองสิครับ
-
//: Narrator: You unfold it. Shoulder, waist, sleeve, in his careful hand.
Narrator: คุณคลี่กระดาษออก ไหล่ เอว แขน เขียนด้วยลายมือบรรจงของเขา
//: Narrator: You know them. You cut to them every spring, for yourself.
Narrator: คุณจำตัวเลขพวกนี้ได้ คุณตัดผ้าตามนี้ทุกฤดูใบไม้ผลิ ให้ตัวเอง
//: Player: These are my measurements.
Player: นี่มันตัวเลขของฉัน #fe_surprised
//: Hale: Yes.
Hale: ครับ
//: Player: I have no husband, Mr. Hale.
Player: ฉันไม่มีสามีนะคะ คุณเฮล
//: Hale: I know. We have until Friday.
Hale: ผมทราบ เรามีเวลาถึงวันศุกร์
-> END
