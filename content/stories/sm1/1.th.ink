// Married to a Glove, chapter 1: Nine Minutes to Eight

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "ผู้เล่าเรื่อง"
//: Mrs. Holm
CONST Holm = "คุณนายโฮล์ม"
//: Elias
CONST Elias = "เอเลียส"

//: Greta
VAR player_name = "เกรตา"

VAR worn = false            // the stand-in wears the glove

CMD PlayMusic rain
CMD FadeToBG boat_train
//: Narrator: Your bridegroom came by post. He weighs sixty grams.
Narrator: เจ้าบ่าวของคุณมาทางไปรษณีย์ น้ำหนักหกสิบกรัม
CMD ShowItem glove
//: Holm: Is that all of him?
Holm: มีแค่นี้เองหรือคะ
//: Holm: And lift your veil, please. In May a man got the wrong sister.
Holm: แล้วกรุณาเปิดผ้าคลุมหน้าด้วยค่ะ เดือนก่อนมีเจ้าบ่าวได้พี่เมียไปแทน
CMD OpenFaceCloset
//: Player: The rest of him is in Tasmania. He grows apples.
Player: ส่วนที่เหลืออยู่แทสเมเนียค่ะ เขาปลูกแอปเปิล
//: Holm: And the ship takes only wives, I know. Your train leaves in nine minutes.
Holm: แล้วเรือก็รับเฉพาะผู้หญิงที่มีสามีแล้ว ฉันทราบ อีกเก้านาทีรถไฟคุณออก
//: Holm: The law wants a glove and a man to hold it. Where’s the man?
Holm: กฎหมายต้องการถุงมือหนึ่งข้าง กับผู้ชายมาถือมันหนึ่งคน ผู้ชายอยู่ไหนคะ
//: Elias: Here! I’m sorry. I was still getting married on platform two.
Elias: มาแล้วครับ! ขอโทษที ผมติดแต่งงานอยู่ที่ชานชาลาสอง #fe_shy
//: Player: You were what?
Player: ติดอะไรนะคะ #fe_surprised
//: Elias: The shipping line pays me. You’re my forty-second wife.
Elias: บริษัทเรือเขาจ้างผมครับ คุณเป็นภรรยาคนที่สี่สิบสองของผม
//: Player: And the other forty-one?
Player: แล้วอีกสี่สิบเอ็ดคนล่ะ
//: Elias: They wave. Most of them wave.
Elias: ก็โบกมือลาครับ เอ่อ... ส่วนใหญ่นะครับที่โบก
//: Holm: Eight minutes. The name of the bride?
Holm: แปดนาที ชื่อเจ้าสาวคะ
//: What name goes into the register?
CMD EnterName player_name จะลงชื่อในทะเบียนว่าอะไร
//: Holm: {player_name}. And you’ve never met your husband?
Holm: {player_name} แล้วคุณไม่เคยพบสามีเลยหรือคะ
//: Player: He asked in a letter what makes me laugh. Nobody had ever asked.
Player: เขาเขียนมาถามว่าอะไรทำให้ฉันหัวเราะ ไม่เคยมีใครถามฉันเรื่องนี้
//: Elias: And what does?
Elias: แล้วอะไรล่ะครับ
//: Player: I wrote that I’d think about it.
Player: ฉันเขียนตอบไปว่าขอคิดดูก่อน #fe_shy
//: Elias: Shall I hold him, or put him on?
Elias: จะให้ผมจูงเขา หรือสวมเขาดีครับ
//: “Hold him.”
* [FREE sm1_hold “จูงเขา”]
  //: Narrator: He takes the glove by the hand, like a child at a crossing.
  Narrator: เขาจูงมือถุงมือไว้ เหมือนพาเด็กข้ามถนน
//: “Put him on.”
* [FREE sm1_wear “สวมเขา”]
  ~ worn = true
  //: Narrator: He slips it on. It fits without a crease.
  Narrator: เขาสอดมือเข้าไป พอดีจนไม่มีรอยย่น
  //: Elias: A good size, your husband.
  Elias: สามีคุณขนาดกำลังดีเลยครับ #fe_happy
-
//: Holm: {player_name}, do you take this glove to be your husband?
Holm: {player_name} คุณจะรับถุงมือข้างนี้เป็นสามีหรือไม่
//: Player: I do.
Player: รับค่ะ
//: Holm: And does the glove?
Holm: แล้วถุงมือล่ะคะ
{ worn:
  //: Narrator: The glove nods.
  Narrator: ถุงมือพยักหน้า
- else:
  //: Elias: He does. I do. We do.
  Elias: เขารับครับ ผมรับครับ เรารับครับ #fe_shy
}
//: Holm: Now the law wants a kiss. It doesn’t say whom.
Holm: ต่อไป กฎหมายต้องการจูบหนึ่งครั้ง ไม่ได้ระบุว่าจูบใคร
//: Kiss the stand-in
* [PRICE_TIER 1 ID sm1_kiss จูบตัวแทนเจ้าบ่าว]
  //: Player: My husband has no mouth. You’ll have to lend him yours.
  Player: สามีฉันไม่มีปาก คุณให้เขายืมหน่อยแล้วกัน
  //: Elias: That isn’t in my contract.
  Elias: ในสัญญาจ้างผมไม่มีข้อนี้นะครับ #fe_surprised
  //: Player: Is it forbidden?
  Player: แล้วมีข้อห้ามไหม
  //: Elias: Nobody has ever thought of it.
  Elias: ไม่เคยมีใครคิดไปถึงตรงนั้นครับ
  //: Narrator: He puts the glove behind his back, so that it needn’t watch.
  Narrator: เขาเอาถุงมือไพล่ไว้ข้างหลัง มันจะได้ไม่ต้องเห็น
  //: Narrator: After one second the law is satisfied. You aren’t.
  Narrator: ผ่านไปหนึ่งวินาที กฎหมายพอใจแล้ว คุณยัง
  //: Player: Peppermint.
  Player: ลูกอมมินต์ #fe_shy
  //: Elias: The other forty-one shook my hand.
  Elias: อีกสี่สิบเอ็ดคนเขาแค่จับมือผม #fe_shy
  //: Holm: Three minutes. I was looking at the clock. The whole time.
  Holm: สามนาที ฉันมองนาฬิกาอยู่ค่ะ มองอยู่ตลอด
//: Kiss the glove
* [FREE sm1_leather จูบถุงมือ]
  //: Narrator: It tastes of leather and peppermint.
  Narrator: มันมีรสหนังกับลูกอมมินต์
  { worn:
    //: Elias: I’m sorry. I felt that.
    Elias: ขอโทษครับ ผมรู้สึกด้วย #fe_shy
  - else:
    //: Player: He likes peppermints. He never wrote that.
    Player: เขาชอบลูกอมมินต์ด้วย ไม่เห็นเคยเขียนมาเล่า
  }
  //: Narrator: In his coat pocket, Elias quietly closes a little tin.
  Narrator: ในกระเป๋าเสื้อโค้ต เอเลียสปิดฝาตลับลูกอมเบา ๆ
-
//: Narrator: The whistle. You climb in, married, with one suitcase.
Narrator: เสียงนกหวีดดัง คุณก้าวขึ้นรถไฟ มีสามีแล้วหนึ่งคน กับกระเป๋าหนึ่งใบ
//: Elias: Wait! You’re forgetting your husband.
Elias: เดี๋ยวครับ! คุณลืมสามี
{ worn:
  //: Elias: He won’t come off. Something’s sewn into the cuff. A name.
  Elias: เขาถอดไม่ออกครับ มีอะไรปักอยู่ข้างในด้วย เป็นชื่อคน
- else:
  //: Elias: There’s something sewn into the cuff. A name.
  Elias: มีอะไรปักอยู่ข้างในครับ เป็นชื่อคน
}
//: Player: His, I suppose. He has a careful mother.
Player: คงชื่อเขาแหละค่ะ แม่เขาเป็นคนรอบคอบ
//: Narrator: The train begins to move. Elias walks beside it, then he runs.
Narrator: รถไฟเริ่มเคลื่อน เอเลียสเดินตาม แล้วเขาก็วิ่ง
//: Elias: It’s my name.
Elias: มันเป็นชื่อผม #fe_surprised
-> END
