// Nobody Shoots the Moon, chapter 1: Eleven Metres

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "ผู้เล่าเรื่อง"
//: Madame Blanc
CONST Blanc = "มาดามบล็องก์"
//: Odile
CONST Odile = "โอดีล"

//: Louise
VAR player_name = "ลูอีส"

VAR kept_coat = false       // left the ham behind, not the coat

CMD PlayMusic undertow
CMD FadeToBG moon_hill
//: Narrator: Day ninety-nine of the siege. There was zebra for lunch.
Narrator: วันที่เก้าสิบเก้าของการปิดล้อม มื้อเที่ยงเป็นม้าลาย
//: Blanc: Come into the light. On Monday we had a spy.
Blanc: มายืนตรงที่สว่าง คนที่มาเมื่อวันจันทร์เป็นสายลับ
CMD OpenFaceCloset
//: Blanc: Good. Your name? It’s for the medal. Or for the headstone.
Blanc: ใช้ได้ ชื่ออะไร จะเอาไปสลักเหรียญกล้าหาญ หรือไม่ก็ป้ายหลุมศพ
//: What name shall we engrave?
CMD EnterName player_name จะให้สลักชื่อว่าอะไร
//: Blanc: {player_name}, you’ll carry the post out of the city. Over the enemy.
Blanc: {player_name} เธอต้องขนจดหมายออกจากเมือง ข้ามหัวข้าศึกไป
//: Player: In a balloon. They’ll shoot at it.
Player: ด้วยบอลลูนหรือคะ เขาก็ยิงสิคะ
//: Blanc: At a balloon, yes. That’s why I’ve painted it like the moon.
Blanc: ถ้าเป็นบอลลูนน่ะยิงแน่ ฉันถึงทาสีให้เป็นดวงจันทร์ไง #fe_happy
//: Player: There’s already a moon up there.
Player: ข้างบนนั่นมีดวงจันทร์อยู่แล้วนะคะ #fe_surprised
//: Blanc: We were promised clouds.
Blanc: เขารับปากว่าคืนนี้จะมีเมฆ
//: Odile: Who counts moons? Good evening. I’m the pilot.
Odile: ใครจะไปนั่งนับดวงจันทร์ สวัสดีค่ะ ฉันเป็นนักบิน #fe_happy
//: Player: In that dress?
Player: ในชุดนั้นน่ะหรือคะ
//: Odile: I’ve come straight from the trapeze.
Odile: ฉันเพิ่งลงมาจากชิงช้าละครสัตว์ค่ะ
//: Blanc: We’ve run out of pilots. We still have acrobats.
Blanc: นักบินหมดแล้ว นักกายกรรมยังพอมี
//: Player: Have you ever flown?
Player: แล้วคุณเคยบินไหม
//: Odile: Every evening at eight. Eleven metres.
Odile: ทุกคืนตอนสองทุ่ม สิบเอ็ดเมตร
//: Blanc: You’re three kilos too heavy. The ham, or the fur coat?
Blanc: น้ำหนักเกินไปสามกิโล แฮม หรือเสื้อขนสัตว์
//: Leave the ham
* [FREE nm1_ham ทิ้งแฮม]
  ~ kept_coat = true
  //: Narrator: It’s the last ham in the city. You put it down like a baby.
  Narrator: แฮมขาสุดท้ายของทั้งเมือง คุณวางมันลงเหมือนวางเด็กอ่อน
  //: Blanc: We’ll bury it with honours. And with mustard.
  Blanc: เราจะส่งมันอย่างสมเกียรติ พร้อมมัสตาร์ด #fe_happy
//: Leave the coat
* [FREE nm1_coat ทิ้งเสื้อขนสัตว์]
  //: Player: My aunt’s coat. It’s only rabbit.
  Player: เสื้อของป้าฉันค่ะ แค่ขนกระต่ายเอง
  //: Blanc: Rabbit? That’s Sunday lunch.
  Blanc: กระต่ายหรือ วันอาทิตย์นี้เรารอดแล้ว #fe_happy
-
//: Narrator: One rope still holds you. Odile has the knife, and doesn’t cut.
Narrator: เหลือเชือกเส้นเดียวที่รั้งคุณไว้ โอดีลถือมีด แต่ไม่ตัด
//: Odile: There has always been a net.
Odile: ที่ผ่านมา... มันมีตาข่ายตลอด #fe_shy
//: Take her hand
* [FREE nm1_hand จับมือเธอ]
  //: Odile: I need that hand for the knife.
  Odile: มือข้างนั้นฉันต้องใช้ถือมีด
  //: Player: You have two.
  Player: คุณมีตั้งสองข้าง
  //: Narrator: She cuts with her left. It takes longer. Neither of you minds.
  Narrator: เธอตัดเชือกด้วยมือซ้าย ช้ากว่ากันมาก แต่ไม่มีใครว่าอะไร
//: Count to three
* [FREE nm1_count นับถึงสาม]
  //: Player: One...
  Player: หนึ่ง...
  //: Narrator: The rope falls.
  Narrator: เชือกร่วงลงไป
  //: Player: I said one!
  Player: ฉันเพิ่งนับหนึ่ง! #fe_surprised
  //: Odile: At two I’d have climbed out.
  Odile: ถ้ารอถึงสอง ฉันคงปีนลงไปแล้ว
-
CMD FadeToBG basket
//: Narrator: The city sinks. Ten thousand soldiers look up and see two moons.
Narrator: เมืองจมหายไปข้างล่าง ทหารหมื่นนายเงยหน้าขึ้นมา เห็นดวงจันทร์สองดวง
{ kept_coat:
  //: Odile: Was that a cannon?
  Odile: นั่นเสียงปืนใหญ่หรือเปล่า #fe_surprised
  //: Player: That was my stomach. I miss the ham.
  Player: เสียงท้องฉัน ฉันคิดถึงแฮม #fe_shy
- else:
  //: Odile: Your teeth are chattering. Come here. Pilot’s orders.
  Odile: ฟันคุณกระทบกันดังกึก ๆ มานี่ นี่เป็นคำสั่งนักบิน
  //: Player: You’re shaking, too.
  Player: คุณก็ตัวสั่นเหมือนกันนี่ #fe_shy
}
//: Narrator: A pigeon lands on the edge. It comes from outside the city, with a note on its leg.
Narrator: นกพิราบตัวหนึ่งบินมาเกาะขอบตะกร้า มาจากนอกเมือง มีจดหมายผูกขามาด้วย
//: Odile: “Why don’t you answer? The war has been over since Tuesday.”
Odile: “ทำไมไม่ตอบจดหมายเลย สงครามจบไปตั้งแต่วันอังคารแล้ว” #fe_surprised
//: Narrator: A bang. Now there’s a hole in the moon.
Narrator: เสียงดังปัง ดวงจันทร์เป็นรู
//: Player: Then who is shooting at us?
Player: แล้วนี่ใครยิงเรา #fe_surprised
-> END
