// Her Husband Objects, chapter 1: Please Look at the Camera

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "ผู้เล่าเรื่อง"
//: Henrietta
CONST Henrietta = "เฮนเรียตตา"
//: Robin
CONST Robin = "โรบิน"

//: Nora
VAR player_name = "นอรา"

VAR stepped_aside = false   // asked the dead man to step to the left

CMD PlayMusic lamplight
CMD FadeToBG wedding_room
//: Narrator: You take one picture of yourself first, to test the light.
Narrator: คุณถ่ายรูปตัวเองก่อนหนึ่งใบ ลองแสง
CMD OpenFaceCloset
//: Henrietta: I’m seventy-eight, he’s thirty. Make it sharp. It’s for my children.
Henrietta: ฉันเจ็ดสิบแปด เขาสามสิบ ถ่ายให้ชัด ๆ เลยนะ จะเอาไปให้ลูก ๆ ดู
//: Robin: They think I’m after her money.
Robin: พวกเขาคิดว่าผมหวังเงินครับ #fe_sad
//: Henrietta: And I’m after his pancakes.
Henrietta: ส่วนฉันหวังแพนเค้กฝีมือเขา #fe_happy
//: Henrietta: Sign in large letters. They’ll want to know whom to sue.
Henrietta: เซ็นชื่อตัวโต ๆ นะหนู พวกเขาจะได้รู้ว่าต้องฟ้องใคร
//: How do you sign your pictures?
CMD EnterName player_name คุณเซ็นชื่อบนรูปว่าอะไร
//: Narrator: Click.
Narrator: แชะ
//: Player: Robin, I’ve lost you at the edge. Closer, please.
Player: คุณโรบินตกขอบไปแล้วค่ะ ชิดเข้ามาอีกนิดนะคะ
//: Robin: I’m sorry. I never come out well.
Robin: ขอโทษครับ ผมเป็นคนถ่ายรูปไม่ขึ้น #fe_shy
//: Narrator: Click.
Narrator: แชะ
CMD ChangeInnerMonologueMode 1
//: Player: Who’s that behind her? Dark suit, hair combed back, very cross.
Player: ใครอยู่ข้างหลังเธอ สูทดำ ผมเรียบแปล้ หน้าบึ้งมาก #fe_surprised
//: Player: There’s nobody behind her.
Player: แต่ข้างหลังเธอไม่มีใครเลย
CMD ChangeInnerMonologueMode 0
//: Henrietta: Did I blink?
Henrietta: ฉันหลับตาหรือเปล่า
//: “Who’s the man in the suit?”
* [FREE sn1_ask “ผู้ชายใส่สูทนั่นใครคะ”]
  //: Henrietta: Does he look as if his soup has gone cold?
  Henrietta: ทำหน้าเหมือนได้ซุปเย็นชืดใช่ไหม
  //: Player: Exactly like that.
  Player: แบบนั้นเป๊ะเลยค่ะ #fe_surprised
//: Take another one
* [FREE sn1_again ถ่ายอีกใบ]
  //: Narrator: Click. Now he’s standing beside her, shaking his head.
  Narrator: แชะ คราวนี้เขายืนอยู่ข้างเธอ กำลังส่ายหน้า
  //: Henrietta: You’re quite pale. Show me. Oh, not now!
  Henrietta: หน้าซีดเชียวหนู ไหนขอดูซิ ตายจริง อย่าเพิ่งมาตอนนี้สิ! #fe_angry
-
//: Henrietta: That’s Anselm, my husband. He died in 1976.
Henrietta: นั่นอันเซล์ม สามีฉันเอง ตายไปตั้งแต่ปี 1976
//: Robin: He’s very welcome.
Robin: ยินดีต้อนรับเลยครับ #fe_happy
//: Henrietta: He’s against it. He was against the dishwasher, too.
Henrietta: เขามาคัดค้าน ตอนฉันซื้อเครื่องล้างจานเขาก็คัดค้าน
//: Player: And what shall I do with him?
Player: แล้วจะให้ฉันทำยังไงกับเขาดีคะ
//: Leave him in the picture
* [FREE sn1_stay ปล่อยเขาไว้ในรูป]
  //: Player: There’s room for three.
  Player: สามคนก็ยังพอดีกรอบค่ะ
  //: Henrietta: Then stand up straight, Anselm.
  Henrietta: งั้นก็ยืนให้มันตรง ๆ หน่อย อันเซล์ม
//: Ask him to step aside
* [FREE sn1_aside ขอให้เขาขยับออกไป]
  ~ stepped_aside = true
  //: Player: Sir? One step to the left, please.
  Player: คุณผู้ชายคะ ขอซ้ายหนึ่งก้าวค่ะ
  //: Henrietta: He never did that for me.
  Henrietta: ทีฉันพูดไม่เคยทำตามเลย
-
{ stepped_aside:
  //: Narrator: Click. He has taken one step to the left. He’s pointing at something.
  Narrator: แชะ เขาขยับไปทางซ้ายหนึ่งก้าวแล้ว และกำลังชี้อะไรบางอย่าง
- else:
  //: Narrator: Click. He’s standing up straight. He’s pointing at something.
  Narrator: แชะ เขายืนตัวตรงแล้ว และกำลังชี้อะไรบางอย่าง
}
//: Player: He means your left hand, Henrietta. What’s in it?
Player: เขาชี้มือซ้ายคุณเฮนเรียตตาค่ะ ในมือมีอะไรคะ
//: Henrietta: Robin’s. What else?
Henrietta: มือโรบินสิ จะมีอะไรล่ะ #fe_happy
//: Narrator: You enlarge the picture. Her hand is holding nothing.
Narrator: คุณขยายภาพดู ในมือเธอไม่มีอะไรเลย
CMD ChangeInnerMonologueMode 1
//: Player: The dead man is in every picture. The living one is in none.
Player: คนตายอยู่ในรูปทุกใบ คนเป็นไม่อยู่เลยสักใบ
CMD ChangeInnerMonologueMode 0
//: Robin: Have I come out well, for once? May I see?
Robin: คราวนี้ผมถ่ายรูปขึ้นไหมครับ ขอดูหน่อยสิ #fe_happy
-> END
