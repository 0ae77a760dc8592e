// Salt & Starlight, chapter 3: The Tide Wants Him Back

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "ผู้เล่าเรื่อง"
CONST Star = "VAR star_name"
//: Father
CONST Father = "พ่อ"
//: Pim
CONST Pim = "ปิม"
//: Mrs. Delamere
CONST Delamere = "คุณนายเดลาเมียร์"

//: Ida
VAR player_name = "ไอดา"
//: Otto
VAR star_name = "ออตโต"

// From chapters 1 and 2
VAR net_cut = false
VAR hands = "mittens"
VAR told_truth = false
VAR asked_to_stay = false
VAR is_switch = false
VAR scolded_sea = false

// Chapter 4 remembers these.
VAR words_back = false  // took the eleven words out of the sea's handbag
VAR button = false      // lent him a button, and wants it back
VAR gave = "tea"        // what she offered for him: tea, gulls, job
VAR wanted = "nobody"   // whom she asked for when the tide turned: father, star, nobody
VAR counted = false     // counted the stairs with him; otherwise she knocked on the water

VAR dressed = ""        // what she wore for soup, at four in the morning

CMD PlayMusic undertow
// Whoever reads this again may still wear the clothes of later chapters.
{outfit != "sl2_velvet":
  CMD ForceWearOutfit sl2_suit
}
CMD FadeToBG kitchen
//: Narrator: There are four cups on the table. You own three.
Narrator: บนโต๊ะมีถ้วยชาสี่ใบ บ้านคุณมีแค่สาม
//: Delamere: I brought one from the Augusta. They had finished.
Delamere: ใบนี้ดิฉันเอามาจากเรือออกัสตาค่ะ พวกเขาดื่มกันเสร็จแล้ว
//: Narrator: She pours for you, for your guest and for herself. Then she pours for the glove.
Narrator: เธอรินให้คุณ ให้แขกของคุณ ให้ตัวเอง แล้วก็รินให้ถุงมือ
//: Player: It’s still warm.
Player: มันยังอุ่นอยู่เลย #fe_surprised
//: Delamere: He’s only just taken it off.
Delamere: ก็เขาเพิ่งถอดนี่คะ
//: Player: Eleven years ago.
Player: เพิ่งเมื่อสิบเอ็ดปีที่แล้ว #fe_angry
//: Delamere: He hasn’t noticed. I keep things exactly as they fall.
Delamere: เขายังไม่ทันรู้ตัวค่ะ ตกลงมาอย่างไร ดิฉันก็เก็บไว้อย่างนั้น
//: Narrator: In all four cups, the tea leans a little towards her.
Narrator: ชาทั้งสี่ถ้วยเอียงเข้าหาเธอนิด ๆ
//: Delamere: Now, the young man. He fell into me on Sunday.
Delamere: ทีนี้เรื่องพ่อหนุ่มคนนี้ เขาตกลงมาหาดิฉันเมื่อวันอาทิตย์
//: Star: Only for a moment. I was on fire.
Star: แวบเดียวเองครับ ตอนนั้นผมไฟลุกอยู่
//: Delamere: One remembers that sort of thing.
Delamere: เรื่องแบบนั้นใครจะลืมลงคะ #fe_happy
{asked_to_stay:
  //: Player: He’s staying. I’ve asked him.
  Player: เขาจะอยู่ที่นี่ ฉันชวนไว้แล้ว #fe_angry
  //: Delamere: And I’ve climbed forty stairs.
  Delamere: ส่วนดิฉันขึ้นบันไดมาแล้วสี่สิบขั้นค่ะ
- else:
  //: Player: He’s going home. Upwards.
  Player: เขากำลังจะกลับบ้าน ขึ้นข้างบน #fe_angry
  //: Delamere: So I heard. He’s been going for an hour.
  Delamere: ได้ยินค่ะ จะกลับอยู่อย่างนี้มาชั่วโมงหนึ่งแล้ว
}
//: Player: The whole coast steers by him!
Player: คนทั้งชายฝั่งอาศัยเขากลับบ้านนะ! #fe_angry
//: Delamere: I know. Without him, people drop in so much more often.
Delamere: ทราบค่ะ พอไม่มีเขา ใคร ๆ ก็แวะลงมาหาดิฉันบ่อยขึ้นตั้งเยอะ #fe_happy
//: Player: What’s found on the shore belongs to the finder. That’s the law. Paragraph twelve.
Player: ของที่เจอบนหาดเป็นของคนเจอ กฎหมายว่าไว้ มาตราสิบสอง
//: Delamere: I was there before the paragraphs, dear.
Delamere: โธ่ แม่คุณ ดิฉันอยู่มาก่อนจะมีมาตราเสียอีกค่ะ
//: Delamere: But I’ve had your tea, and I don’t like to owe anybody anything.
Delamere: แต่ดิฉันดื่มชาของคุณไปแล้ว และดิฉันไม่ชอบติดค้างใคร
//: Delamere: So I’ll leave you one of them. One comes down with me, one stays for breakfast.
Delamere: เอาเป็นว่าดิฉันเหลือไว้ให้คนหนึ่งนะคะ คนหนึ่งลงไปกับดิฉัน คนหนึ่งอยู่กินข้าวเช้า
//: Narrator: She says it as one offers somebody the last biscuit.
Narrator: เธอพูดเหมือนคะยั้นคะยอให้หยิบขนมชิ้นสุดท้ายในจาน
//: Player: When?
Player: เมื่อไหร่
//: Delamere: When I turn.
Delamere: ตอนดิฉันกลับค่ะ
//: Player: At a quarter past six.
Player: หกโมงสิบห้า #fe_sad
//: Delamere: You know my hours!
Delamere: จำเวลาของดิฉันได้ด้วย! #fe_surprised
{scolded_sea:
  //: Delamere: And I do have a clock. I have four hundred. It’s just that they’ve all stopped.
  Delamere: อ้อ นาฬิกาที่บ้านดิฉันก็มีนะคะ มีตั้งสี่ร้อยเรือน เพียงแต่ตายหมดแล้ว
}
//: Delamere: You’ll want to hear him first. One shouldn’t take anything unheard.
Delamere: คุณคงอยากฟังเสียงเขาก่อน ของแบบนี้ควรลองฟังก่อนรับค่ะ
//: Narrator: She puts her cup on the radio. It begins to hiss, like a shell.
Narrator: เธอวางถ้วยลงบนวิทยุ วิทยุเริ่มซ่า เหมือนเอาเปลือกหอยแนบหู
CMD ChangePhoneMode 1
//: Father: Lighthouse? It’s thick as wool out here. I’ll be ten minutes late.
Father: ประภาคาร ได้ยินไหม ข้างนอกนี่หมอกหนาเป็นผ้านวมเลย พ่อช้าสักสิบนาทีนะ #fe_happy
//: Narrator: For eleven winters you’ve known what you would say.
Narrator: คำแรกที่จะพูดกับพ่อ คุณเตรียมไว้สิบเอ็ดฤดูหนาวแล้ว
//: Player: Have you got your scarf on?
Player: พ่อพันผ้าพันคอหรือเปล่า #fe_sad
//: Father: Yes, but I’ve lost a glove. The other’s with you, on the log. Don’t let the soup near it.
Father: พันแล้ว แต่ถุงมือหายไปข้างหนึ่ง อีกข้างอยู่กับลูก บนสมุดเวร อย่าให้เลอะซุปล่ะ
//: Player: I won’t.
Player: ไม่เลอะหรอก
//: Father: Are the three men home?
Father: สามคนนั้นถึงบ้านหรือยัง
//: Player: They’re home.
Player: ถึงแล้ว
//: Father: The small one, too? I lent him my cap.
Father: คนตัวเล็กด้วยใช่ไหม พ่อให้เขายืมหมวกไป
//: Player: He’s wearing it.
Player: เขาใส่อยู่
//: Father: I can’t see the lamp. Tell me that supper’s ready, and I’ll find the stairs.
Father: พ่อไม่เห็นตะเกียงเลย บอกพ่อสิ ว่าข้าวเย็นเสร็จแล้ว เดี๋ยวหาบันไดเจอเอง
//: Player: I’m telling you. I tell you every year!
Player: หนูบอกอยู่นี่ไง หนูบอกพ่อทุกปีเลยนะ! #fe_sad
//: Father: Nothing. Not a glimmer. Tell me ag...
Father: ไม่เห็นอะไรเลย สักแวบก็ไม่มี บอกพ่ออีก...
CMD ChangePhoneMode 0
//: Narrator: Then it’s only a radio.
Narrator: แล้วมันก็เป็นแค่วิทยุ
//: Player: He’s never seen it.
Player: พ่อไม่เคยเห็นเลยสักครั้ง
//: Delamere: How could he? It fell into me.
Delamere: จะเห็นได้อย่างไรคะ ก็มันตกลงมาหาดิฉันหมด #fe_surprised
{bag == "shell":
  //: Delamere: May I have my bag for a moment? You’ve carried it about all evening.
  Delamere: ขอกระเป๋าดิฉันสักครู่นะคะ คุณอุตส่าห์ถือให้ทั้งคืน
  CMD ForceWearBag default
- else:
  //: Delamere: Would you pass me my bag? The shell, behind your door.
  Delamere: รบกวนส่งกระเป๋าให้ดิฉันทีค่ะ ใบเปลือกหอย หลังประตูบ้านคุณ
  //: Player: That washed up in spring. I keep pegs in it.
  Player: นั่นมันลอยมาเกยหาดเมื่อฤดูใบไม้ผลิ ฉันเอาไว้ใส่ไม้หนีบผ้า
}
//: Narrator: It has always rattled. You thought that was sand.
Narrator: ข้างในมันดังกรุกกริกมาตลอด คุณนึกว่าทราย
//: Narrator: She shakes it. Ten small lights roll out between the cups. They go on and off.
Narrator: เธอเขย่ามัน แสงดวงเล็ก ๆ สิบดวงกลิ้งออกมากลางวงถ้วยชา ติด ๆ ดับ ๆ
//: Delamere: And this one’s from Sunday. I had it up my sleeve.
Delamere: ส่วนดวงนี้ของเมื่อวันอาทิตย์ค่ะ ดิฉันเก็บไว้ในแขนเสื้อ
//: Narrator: You’d know that wrist anywhere. One of them says “super”. You had a fever that winter.
Narrator: ลายข้อมือแบบนี้คุณจำได้แม่น มีดวงหนึ่งบอกว่า “ข่าวเย็น” หนาวนั้นคุณเป็นไข้
//: Star: So there was a queue.
Star: ผมว่าแล้วว่าต้องมีคิว
//: Player: Those were for my father!
Player: นั่นฉันส่งให้พ่อ! #fe_angry
//: Delamere: There was no name on them.
Delamere: ก็ไม่มีชื่อใครอยู่บนนั้นนี่คะ
//: Delamere: I’m not often asked out. I put them on my table. Nothing else burns down there.
Delamere: ไม่ค่อยมีใครชวนดิฉันไปไหน ดิฉันเลยตั้งไว้บนโต๊ะ ข้างล่างนั่นจุดอะไรก็ไม่ติดค่ะ #fe_sad
//: Take them back
* [FREE sl3_back ขอคืน]
  ~ words_back = true
  //: Narrator: You hold out your hand. She counts them into it, one by one.
  Narrator: คุณแบมือ เธอนับใส่มือคุณทีละดวง
  //: Delamere: Then it will stay dark at my table.
  Delamere: งั้นโต๊ะดิฉันก็คงมืดไปตลอด #fe_sad
  //: Player: It’s been dark at mine.
  Player: โต๊ะฉันก็มืดมาตลอด
//: Leave them to her
* [FREE sl3_leave ยกให้เธอ]
  //: Player: Keep them. It was only ever potato soup.
  Player: เก็บไว้เถอะ ที่จริงก็แค่ซุปมันฝรั่ง
  //: Delamere: I always wondered what there’d be.
  Delamere: ดิฉันสงสัยมาตลอดเลยค่ะ ว่าจะได้กินอะไร #fe_happy
-
//: Delamere: A quarter past six, then. I’ll wait on the stairs. Don’t get up.
Delamere: งั้นหกโมงสิบห้านะคะ ดิฉันรอที่บันได ไม่ต้องลุกมาส่งค่ะ
//: Narrator: She takes her cup with her. Outside, the sea moves over to make room for her.
Narrator: เธอถือถ้วยชาออกไปด้วย ข้างนอก ทะเลขยับที่ให้เธอนั่ง

CMD PlayMusic herring
CMD PanToBG stairs
CMD Breadcrumb 1
//: Narrator: At midnight you tiptoe past her, to the dinghy. It’s tied to your banister.
Narrator: เที่ยงคืน คุณย่องผ่านเธอไปที่เรือเล็ก มันผูกอยู่กับราวบันไดบ้านคุณ
CMD FadeToBG reef
//: Player: In half an hour we’ll be across. Not a sound.
Player: ครึ่งชั่วโมงก็ถึงฝั่งโน้น ห้ามมีเสียง
//: Star: May I ask what we’ll be rowing on?
Star: ขอถามได้ไหมครับ ว่าเราจะพายไปบนอะไร
//: Player: No.
Player: ไม่ได้
//: Row as hard as you can
* [FREE sl3_row จ้ำพายสุดแรง]
  //: Narrator: You row for an hour. The lighthouse gets no smaller.
  Narrator: คุณจ้ำอยู่หนึ่งชั่วโมง ประภาคารไม่เล็กลงเลย
  //: Star: It’s a very loyal house.
  Star: บ้านคุณติดเจ้าของมากนะครับ
//: Act like driftwood
* [FREE sl3_drift ทำตัวเป็นขอนไม้]
  //: Narrator: You lie flat and drift, in a casual way. The lighthouse drifts along.
  Narrator: คุณนอนราบ ลอยไปเรื่อย ๆ แบบไม่มีพิรุธ ประภาคารก็ลอยตามมา
  //: Star: Does driftwood talk?
  Star: ขอนไม้พูดได้ไหมครับ
  //: Player: No.
  Player: ไม่ได้
  //: Star: Then I won’t mention the wave behind you.
  Star: งั้นผมไม่พูดเรื่องคลื่นข้างหลังคุณนะครับ
-
//: Narrator: Over the reef he leans out to look.
Narrator: พอลอยมาเหนือหินโสโครก เขาก็ชะโงกลงไปดู
//: Player: Don’t fall in. Again.
Player: อย่าตกลงไปล่ะ ครั้งเดียวก็เกินพอ
//: Narrator: He laughs, and the light goes down, all forty fathoms.
Narrator: เขาหัวเราะ แล้วแสงก็ดิ่งลงไปจนถึงก้น สี่สิบวาเต็ม ๆ
//: Narrator: At the bottom stands a long white table. A man is walking round it. He’s setting out a second plate.
Narrator: ข้างล่างมีโต๊ะขาวตัวยาว ผู้ชายคนหนึ่งเดินรอบโต๊ะ วางจานใบที่สอง
//: Narrator: From up here, he’s as small as a spoon.
Narrator: มองจากตรงนี้ เขาตัวเท่าช้อน
//: Star: You’re leaning a long way out.
Star: คุณชะโงกออกไปไกลแล้วนะครับ #fe_surprised
//: Player: I’m only looking.
Player: แค่ดูเฉย ๆ
//: Narrator: He holds on to your belt until it’s dark again.
Narrator: เขาจับเข็มขัดคุณไว้ จนข้างล่างมืดลงอีกครั้ง
//: Narrator: Then there’s a lantern. It’s Pim in the post boat, at one in the morning.
Narrator: แล้วก็มีโคมลอยมาดวงหนึ่ง ปิมกับเรือไปรษณีย์ ตอนตีหนึ่ง
//: Pim: What are you doing here? Is that him? Are you eloping?
Pim: พี่มาทำอะไรตรงนี้! นั่นเขาเหรอ! หนีตามกันเหรอพี่! #fe_surprised
//: Player: What are you doing here?
Player: แล้วเธอล่ะ มาทำอะไร
//: Pim: Me? Fishing!
Pim: ผมเหรอ ตกปลา! #fe_shy
//: Narrator: He has no net and no rod. He has a rope, a blanket and a bun.
Narrator: อวนก็ไม่มี เบ็ดก็ไม่มี มีแต่เชือก ผ้าห่ม กับขนมปังก้อนหนึ่ง
//: Pim: I’ve sold eighty tickets for tomorrow! When does he shine? Does he do birthdays?
Pim: ตั๋วพรุ่งนี้ผมขายไปแปดสิบใบแล้วนะ! เขาส่องกี่โมงอะพี่ รับงานวันเกิดไหม
//: Player: Go home, Pim. And pull your cap down. It’s cold.
Player: กลับบ้านไป ปิม แล้วดึงหมวกลงมาปิดหูด้วย มันหนาว
//: Narrator: Then the sea picks up your boat, quite gently, and puts it back on your stairs.
Narrator: แล้วทะเลก็อุ้มเรือคุณขึ้นเบา ๆ เอามาวางคืนบนบันไดบ้านคุณ
CMD FadeToBG stairs
//: Delamere: Did you have a nice outing?
Delamere: ไปเที่ยวสนุกไหมคะ #fe_happy
//: Narrator: She hands you a towel. It’s wet.
Narrator: เธอยื่นผ้าเช็ดตัวให้ ผ้าเปียก

CMD PlayMusic lamplight
CMD FadeToBG lamp
//: Narrator: He goes as far from her as your house allows. He sits down on stair ninety-seven.
Narrator: เขาหนีเธอไปไกลเท่าที่บ้านคุณจะมีให้หนี แล้วนั่งลงตรงบันไดขั้นที่เก้าสิบเจ็ด
//: Star: Is there nothing above this one?
Star: เหนือขั้นนี้ไม่มีแล้วเหรอครับ
//: Player: They ran out of stone.
Player: หินหมด
{asked_to_stay:
  //: Star: You asked me to stay. But I’m sitting in somebody’s place.
  Star: คุณขอให้ผมอยู่ แต่ผมนั่งที่ของคนอื่นอยู่ครับ #fe_sad
  //: Player: You’re sitting on a stair.
  Player: คุณนั่งบันไดอยู่
- else:
  //: Star: I could go home her way. It’s the same, only in the other direction.
  Star: ผมกลับบ้านทางเธอก็ได้นะครับ เหมือนกันเลย แค่คนละทิศ #fe_sad
  //: Player: It’s wet.
  Player: ทางนั้นมันเปียก
}
//: Narrator: On the desk lies the log. He reads as he eats: everything, and in the right order.
Narrator: บนโต๊ะมีสมุดเวร เขาอ่านเหมือนที่เขากิน คือเรียงตามลำดับ และไม่เหลือ
//: Star: “Fog. Soup.” You’ve written that four thousand times.
Star: “หมอก ซุป” คุณเขียนแบบนี้ไว้สี่พันครั้ง
//: Player: It was foggy.
Player: ก็หมอกมันลง
//: Star: And here, on Monday: “Laughed.” On Tuesday, too. And twice on Wednesday.
Star: แล้วตรงนี้ วันจันทร์ “หัวเราะ” วันอังคารก็หัวเราะ วันพุธสองครั้ง
//: Player: I have to put down whatever’s unusual.
Player: เหตุผิดปกติต้องลงบันทึกทุกครั้ง #fe_shy
//: Narrator: He turns back eleven winters, to another handwriting. He closes the book.
Narrator: เขาพลิกย้อนไปสิบเอ็ดหน้าหนาว จนเจอลายมือของอีกคน แล้วเขาก็ปิดสมุด
//: Star: That night, there was fog.
Star: คืนนั้นหมอกลง
//: Player: How do you know?
Player: รู้ได้ยังไง #fe_surprised
//: Star: I was on duty.
Star: ผมเข้าเวรอยู่ครับ #fe_sad
//: Star: From above it was all white. I remember thinking how pretty it was.
Star: มองจากข้างบน มันขาวไปหมด จำได้ว่าผมยังคิดเลยว่าสวยดี
//: Narrator: You wipe the lens. It’s clean.
Narrator: คุณเช็ดเลนส์ เลนส์สะอาดอยู่แล้ว
//: Player: I swore at you, all that winter.
Player: หนาวนั้นฉันด่าคุณทั้งหนาว
//: Star: I thought that was for the gulls.
Star: ผมนึกว่าคุณด่านกนางนวล
//: Player: They got the rest.
Player: พวกนั้นได้ส่วนที่เหลือ #fe_shy
//: Narrator: It’s cold up here. His collar is open, as always.
Narrator: บนนี้หนาว คอเสื้อเขาเปิดอยู่เหมือนทุกที
//: Sew a button on his collar
* [PRICE_TIER 2 ID sl3_button เย็บกระดุมคอเสื้อให้เขา]
  ~ button = true
  //: Player: There’s a button missing.
  Player: กระดุมหายไปเม็ดหนึ่ง
  //: Star: There never was one. Most people are too far away to notice.
  Star: มันไม่เคยมีครับ ปกติคนอยู่ไกลเกินกว่าจะสังเกต
  //: Narrator: You have one from your father’s oilskin, with an anchor on it.
  Narrator: คุณมีอยู่เม็ดหนึ่ง จากเสื้อกันฝนของพ่อ เป็นรูปสมอ
  //: Player: I can’t thread it. The lamp keeps going away.
  Player: ร้อยเข็มไม่ได้ ตะเกียงมันหันไปทางอื่นเรื่อย
  //: Star: Then say something.
  Star: งั้นพูดอะไรหน่อยสิครับ
  //: Player: I’m good with people.
  Player: ฉันเป็นคนเข้ากับคนง่าย
  //: Star: I’m sorry. It’s the way you say it.
  Star: ขอโทษครับ มันอยู่ที่วิธีพูด #fe_happy
  //: Narrator: The thread goes through on the first try.
  Narrator: ด้ายเข้ารูเข็มในทีเดียว
  //: Player: Hold still.
  Player: อยู่นิ่ง ๆ
  //: Star: I held still for nine thousand years. It was easier.
  Star: ผมเคยอยู่นิ่งมาเก้าพันปี ตอนนั้นง่ายกว่านี้ครับ #fe_shy
  //: Narrator: To bite off the thread, you have to lean your head against him.
  Narrator: จะกัดด้ายให้ขาด คุณต้องเอาหัวพิงอกเขา
  //: Player: You’re ticking.
  Player: ในตัวคุณมีเสียงตึก ๆ #fe_surprised
  //: Star: It began on Monday. Is it dangerous?
  Star: เริ่มเมื่อวันจันทร์ครับ อันตรายไหม
  //: Player: Only at the end.
  Player: เฉพาะตอนมันหยุด
  //: Narrator: The thread is off. Your head stays where it is, in case there’s another one.
  Narrator: ด้ายขาดแล้ว หัวคุณยังอยู่ที่เดิม เผื่อมีอีกเส้น
  //: Player: That button’s only lent. I want it back.
  Player: กระดุมเม็ดนี้แค่ให้ยืม ต้องเอามาคืนนะ #fe_shy
  //: Star: Then I’ll have to bring it.
  Star: งั้นผมก็ต้องมาเอง
//: Carry up some coal
* [FREE sl3_coal ขนถ่านขึ้นมาเพิ่ม]
  //: Narrator: There’s enough coal for a week. You fetch some more, the two of you, without a word.
  Narrator: ถ่านมีพอใช้ทั้งอาทิตย์ คุณกับเขาลงไปขนขึ้นมาอีก ไม่มีใครพูดอะไร
  //: Star: Was something wrong with the old coal?
  Star: ถ่านกองเก่ามันเป็นอะไรเหรอครับ
  //: Player: It was lonely.
  Player: มันเหงา #fe_shy
  //: Narrator: He puts the last piece down very close to the others.
  Narrator: เขาวางก้อนสุดท้ายลง ชิดก้อนอื่นที่สุดเท่าที่จะชิดได้
-

CMD PlayMusic undertow
CMD FadeToBG stairs
CMD Breadcrumb 2
//: Narrator: At three in the morning you take her some tea. You sit down beside her, on stair thirty-nine.
Narrator: ตีสาม คุณยกชาลงไปให้เธอ แล้วนั่งลงข้าง ๆ ตรงบันไดขั้นที่สามสิบเก้า
{net_cut:
  //: Narrator: She’s mending your net. She has kept all the pieces.
  Narrator: เธอกำลังชุนอวนของคุณ เธอเก็บไว้ครบทุกชิ้นจริง ๆ
}
//: Player: Don’t you ever sleep?
Player: ไม่หลับไม่นอนบ้างหรือไง
//: Delamere: I turn over, twice a day.
Delamere: ดิฉันพลิกตัวค่ะ วันละสองหน
//: Player: Have you ever given anything back?
Player: เคยคืนอะไรใครบ้างไหม
//: Delamere: A ship, once. They were so rude about the state of it.
Delamere: เรือลำหนึ่งค่ะ ครั้งเดียว เขาบ่นเรื่องสภาพเรือเสียไม่มีชิ้นดี
//: Delamere: You’re very funny, by the way. I hear it all, through the well.
Delamere: ว่าแต่คุณตลกมากนะคะ ดิฉันได้ยินหมด ผ่านทางบ่อน้ำ
//: Player: In eleven years, nobody’s ever laughed.
Player: สิบเอ็ดปี ไม่เคยมีใครหัวเราะสักคน
//: Delamere: I have, dear. You took it for the surf.
Delamere: โธ่ แม่คุณ ก็ดิฉันไงคะ คุณนึกว่าเสียงคลื่น #fe_shy
//: Player: My father has set out a second plate.
Player: พ่อฉันวางจานใบที่สองไว้ #fe_sad
//: Delamere: Yes. At first I thought it was for me.
Delamere: ค่ะ ตอนแรกดิฉันนึกว่าวางให้ดิฉัน #fe_sad
//: Narrator: You both look into your cups. That’s what they’re for.
Narrator: คุณกับเธอก้มมองถ้วยชาของตัวเอง ถ้วยชามีไว้เพื่อการนี้
//: Player: What would you take for them? For both?
Player: ถ้าขอทั้งสองคน จะเอาอะไรแลก
//: Delamere: What have you got?
Delamere: คุณมีอะไรบ้างล่ะคะ
//: My tea
* [FREE sl3_tea ชาของฉัน]
  ~ gave = "tea"
  //: Player: All my tea. And the well.
  Player: ชาทั้งหมดที่มี แถมบ่อน้ำ
  //: Delamere: I’ve lived in your well for years, dear. Why do you think it tastes so good?
  Delamere: ดิฉันอยู่ในบ่อนั้นมาหลายปีแล้วค่ะ ไม่อย่างนั้นชาคุณจะอร่อยหรือคะ
//: My gulls
* [FREE sl3_gulls นกนางนวลของฉัน]
  ~ gave = "gulls"
  //: Player: Two hundred gulls. One of them comes when I swear.
  Player: นกนางนวลสองร้อยตัว มีตัวหนึ่งพอด่าแล้วมาหา
  //: Delamere: And what do they do?
  Delamere: แล้วพวกเขาทำอะไรเป็นบ้างคะ
  //: Player: They bring things back.
  Player: เอาของมาคืน
  //: Delamere: I’ve never seen the point of that.
  Delamere: ดิฉันไม่เคยเข้าใจเลยค่ะ ว่าจะคืนไปทำไม
//: My job
* [FREE sl3_job งานของฉัน]
  ~ gave = "job"
  CMD ShowItem letter
  //: Player: It’s a good job. It lasts until March.
  Player: งานดีนะ มั่นคงไปจนถึงเดือนมีนา
  //: Delamere: They’ve spelled your name wrong! Who does such a thing?
  Delamere: สะกดชื่อคุณผิดนี่คะ! ใครกันช่างทำได้ลงคอ #fe_surprised
  //: Player: The Harbour Office.
  Player: กรมเจ้าท่า
  //: Delamere: I don’t believe I’ve ever called on them.
  Delamere: ดิฉันยังไม่เคยแวะไปเยี่ยมเขาเลยนะคะ
-
//: Delamere: It isn’t enough, of course. But I’ll keep it.
Delamere: ไม่พอหรอกค่ะ แต่ดิฉันขอรับไว้
//: Delamere: I have your boat, too, and your speech about safety at sea. I’m so fond of the name.
Delamere: เรือของคุณก็อยู่กับดิฉัน สุนทรพจน์เรื่องความปลอดภัยทางทะเลก็ด้วย ชื่อเรือน่ารักเหลือเกินค่ะ
//: Player: We needn’t mention the name.
Player: เรื่องชื่อไม่ต้องพูดถึงก็ได้ #fe_shy

CMD LockCloset
CMD ForceWearOutfit wz2_nineteen
CMD ForceWearBag default
CMD ChangeRecallMode 1
CMD PlayMusic herring
CMD FadeToBG shore
//: Narrator: Ten summers ago. You’ve built a boat, and the whole harbour has come to look.
Narrator: สิบฤดูร้อนก่อน คุณต่อเรือเสร็จหนึ่งลำ คนทั้งท่าเรือพากันมาดู
//: Player: Safety at sea is a matter of preparation.
Player: ความปลอดภัยทางทะเล ขึ้นอยู่กับการเตรียมพร้อม #fe_happy
//: Narrator: You’ve packed a rope, a lantern and a pair of dry socks. They’re much too big for you.
Narrator: คุณเตรียมเชือก โคมไฟ กับถุงเท้าแห้งหนึ่งคู่ ถุงเท้าใหญ่กว่าเท้าคุณมาก
//: Narrator: At the word “preparation”, the boat begins to sink.
Narrator: พอถึงคำว่า “เตรียมพร้อม” เรือก็เริ่มจม
//: Player: Questions at the end, please.
Player: คำถามขอเก็บไว้ช่วงท้ายนะคะ
//: Narrator: The boy who held the bottle jumps in after you. His cap is much too big for him.
Narrator: เด็กชายที่ถือขวดรอฟาดหัวเรือ กระโดดตามลงมาช่วยคุณ หมวกใหญ่กว่าหัวเขามาก
CMD ChangeRecallMode 0
CMD PlayMusic undertow
CMD FadeToBG stairs
CMD ForceWearFormerOutfit
{somePreviousBag:
- "basket":
  CMD ForceWearBag basket
- "moon":
  CMD ForceWearBag moon
}
CMD UnlockCloset

//: Delamere: And the socks.
Delamere: แล้วก็ถุงเท้าคู่นั้นค่ะ #fe_sad
//: Narrator: Only when you get up do you notice that you’ve been sitting in the sea.
Narrator: พอลุกขึ้น คุณถึงรู้ตัวว่านั่งอยู่ในทะเลมาตลอด

CMD PlayMusic lamplight
CMD FadeToBG kitchen
CMD Breadcrumb 3
//: Narrator: On the kitchen door hangs a card, on a string. He has been reading it for a while.
Narrator: ที่ประตูครัวมีป้ายห้อยเชือกอยู่แผ่นหนึ่ง เขายืนอ่านมาพักใหญ่แล้ว
//: Star: “Back soon.” Whose is that?
Star: “เดี๋ยวมา” ป้ายของใครครับ
//: Player: My father’s. He hung it up whenever he rowed out.
Player: ของพ่อ แขวนไว้ทุกครั้งที่พายเรือออกไป
//: Star: How long is soon?
Star: “เดี๋ยว” นี่นานแค่ไหนครับ
//: Player: I’ll tell you when I know.
Player: รู้เมื่อไหร่แล้วจะบอก
//: Star: Where I come from, it’s after the next ice age.
Star: แถวบ้านผม “เดี๋ยว” แปลว่าหลังยุคน้ำแข็งรอบหน้าครับ
//: Player: Are you hungry?
Player: หิวไหม
//: Star: Is it supper?
Star: ข้าวเย็นเหรอครับ
//: Player: It’s four in the morning.
Player: นี่มันตีสี่
//: Star: Then we’re late.
Star: งั้นเราก็กินข้าวเย็นช้าไปหน่อยครับ
//: Narrator: You put the soup on. You’re wet to the hips, so you change. It has something to do with the visitor.
Narrator: คุณตั้งซุป คุณเปียกถึงเอวเลยต้องเปลี่ยนเสื้อผ้า คราวนี้เกี่ยวกับแขกอยู่บ้าง
CMD OpenCloset late sl1_jersey dressed
{dressed:
- "sl2_velvet":
  //: Star: Is it an emergency?
  Star: นี่ยามฉุกเฉินเหรอครับ #fe_surprised
  //: Player: The soup might burn.
  Player: ซุปมันอาจจะไหม้ #fe_shy
- "sl1_wrap":
  //: Star: Is that what one wears for soup?
  Star: เวลากินซุปเขาแต่งตัวกันแบบนี้เหรอครับ
  //: Player: It was on top.
  Player: มันอยู่บนสุดของกองพอดี #fe_shy
- else:
  //: Star: You’ve changed.
  Star: คุณเปลี่ยนไปนะครับ
  //: Player: It’s only a jersey.
  Player: ก็แค่เสื้อธรรมดา
  //: Star: This one has both elbows.
  Star: แต่ตัวนี้มีศอกครบสองข้าง #fe_shy
}
//: Star: Is supper always like this?
Star: ข้าวเย็นเป็นแบบนี้ทุกวันไหมครับ
//: Player: No. Usually I read the salt.
Player: เปล่า ปกติฉันนั่งอ่านฉลากเกลือ
//: Narrator: You eat slowly. As long as there’s something on the plates, nobody has to get up.
Narrator: คุณสองคนกินช้า ๆ ตราบที่จานยังไม่ว่าง ก็ไม่มีใครต้องลุก
//: Star: What comes after supper?
Star: หลังข้าวเย็นมีอะไรต่อครับ
//: Player: The washing-up.
Player: ล้างจาน
//: Star: And after that?
Star: แล้วหลังล้างจานล่ะครับ
//: Player: February. Everybody gets a cold. Then one paints the railing.
Player: เดือนกุมภา ทุกคนเป็นหวัด แล้วก็ทาสีราวระเบียง
//: Star: What colour?
Star: สีอะไรครับ
//: Player: White. It never lasts.
Player: ขาว แล้วก็ไม่เคยขาวได้นาน
//: Narrator: He nods, as if he were learning it by heart.
Narrator: เขาพยักหน้า เหมือนกำลังท่องให้ขึ้นใจ
//: Star: If your father came home, what would you say to him?
Star: ถ้าพ่อคุณกลับมาบ้าน คุณจะพูดว่าอะไรครับ
//: Player: Wipe your feet.
Player: เช็ดเท้าก่อน
//: Star: And what do people say when they’d like to stay?
Star: แล้วถ้าใครอยากอยู่ต่อ เขาพูดกันว่าอะไรครับ
//: Player: They say: “Is there any more soup?”
Player: เขาจะถามว่า “ยังมีซุปอีกไหม”
//: Narrator: He thinks about it.
Narrator: เขาคิดอยู่พักหนึ่ง
//: Star: Is there any more soup?
Star: ยังมีซุปอีกไหมครับ #fe_shy
//: Player: Yes.
Player: มี #fe_shy
//: Narrator: At six you get up for the salt. On the way, you put the clock back by fifty minutes.
Narrator: หกโมงเช้า คุณลุกไปหยิบเกลือ แล้วแวะหมุนนาฬิกาย้อนไปห้าสิบนาที

CMD PlayMusic undertow
CMD Breadcrumb 4
{scolded_sea:
  //: Delamere: Only ten past five? I do beg your pardon. After what you said, I go by the clock.
  Delamere: เพิ่งตีห้าสิบนาทีหรือคะ ขออภัยค่ะ ตั้งแต่โดนคุณดุ ดิฉันก็ยึดตามนาฬิกา #fe_shy
  //: Narrator: She sits down again. In the whole harbour, the tide waits.
  Narrator: เธอนั่งลงอีกครั้ง น้ำทั้งท่าเรือหยุดรอ
  //: Star: Is there any more soup?
  Star: ยังมีซุปอีกไหมครับ #fe_happy
  //: Narrator: It’s the best fifty minutes that anybody ever got for shouting.
  Narrator: ไม่เคยมีใครตะโกนด่าทะเล แล้วได้ห้าสิบนาทีที่คุ้มขนาดนี้
- else:
  //: Delamere: I go by the moon, dear. But it was a sweet thought.
  Delamere: โธ่ แม่คุณ ดิฉันดูเวลาจากพระจันทร์ค่ะ แต่น่าเอ็นดูมากที่อุตส่าห์ทำ
}
//: Narrator: Then, in all the cups, the tea begins to lean the other way.
Narrator: แล้วชาทุกถ้วยก็เริ่มเอียงไปอีกทาง
CMD TimerStart 10 3
//: Delamere: Well, my dears? Whom do I leave you?
Delamere: ว่ายังไงคะ ดิฉันควรเหลือใครไว้ให้ดี
//: “My father.”
* [FREE sl3_father “พ่อ”]
  ~ wanted = "father"
  //: Player: My father.
  Player: พ่อฉัน #fe_sad
  //: Star: Yes. That’s what I’d have said.
  Star: ครับ เป็นผมก็ตอบแบบนั้น
  //: Narrator: He says it at once. It must have been ready all night.
  Narrator: เขาพูดทันที คงเตรียมไว้ทั้งคืนแล้ว
//: “My guest.”
* [FREE sl3_star “แขกของฉัน”]
  ~ wanted = "star"
  //: Player: Him. He hasn’t finished.
  Player: คนนี้ เขายังกินไม่หมด #fe_angry
  //: Star: Me? Is that mine to keep?
  Star: ผมเหรอครับ คำนี้ให้ผมเก็บไว้เลยเหรอครับ #fe_surprised
  //: Narrator: Then he looks at the fourth cup. It’s still full.
  Narrator: แล้วเขาก็มองถ้วยที่สี่ มันยังเต็มอยู่
//: Say nothing
* [FREE sl3_nobody ไม่พูดอะไร]
  //: Narrator: You say nothing. You’ve had eleven winters to practise.
  Narrator: คุณไม่พูดอะไร เรื่องนี้คุณซ้อมมาสิบเอ็ดฤดูหนาว
  //: Delamere: Quite right. It’s a dreadful question.
  Delamere: ถูกแล้วค่ะ คำถามแบบนี้ไม่ควรมีใครถาม
-
//: Star: I’ve been practising, with the tea.
Star: เรื่องชา ผมฝึกมาตลอดเลยนะครับ #fe_sad
//: Player: And?
Player: แล้วเป็นไง
//: Star: It’s still terrible. I’d have needed another forty years.
Star: ยังแย่มากอยู่ครับ คงต้องใช้เวลาอีกสักสี่สิบปี
//: Narrator: You look for an answer. All you can find is the bread knife.
Narrator: คุณมองหาคำตอบ เจอแต่มีดหั่นขนมปัง
//: Star: It’s dark on the stairs, madam. May I light you down?
Star: บันไดมืดครับ คุณผู้หญิง ให้ผมส่องไฟไปส่งไหมครับ
//: Delamere: How charming. People mostly run.
Delamere: น่ารักจริง ส่วนใหญ่เขาวิ่งหนีกันค่ะ #fe_happy
{hands:
- "glove":
  //: Narrator: He takes off your father’s glove and lays it beside the other. Now there are two.
  Narrator: เขาถอดถุงมือของพ่อ วางไว้กับอีกข้าง ตอนนี้ครบคู่แล้ว
- "mittens":
  //: Narrator: He puts on your mittens, the one with the thumb and the one without.
  Narrator: เขาสวมถุงมือไหมพรมของคุณ ข้างที่มีนิ้วโป้ง แล้วก็ข้างที่ไม่มี
- else:
  //: Narrator: He puts both hands into the tea cosy, like a countess who has to leave early.
  Narrator: เขาสอดมือทั้งสองเข้าไปในผ้าคลุมกาน้ำชา ราวกับท่านเคาน์เตสที่ต้องขอตัวกลับก่อน
}
{star_name == player_name:
  //: Narrator: He leaves his spoon beside yours.
  Narrator: เขาวางช้อนไว้ข้างช้อนของคุณ
- else:
  //: Narrator: He leaves his spoon. The spoon stays here; you told him so yourself.
  Narrator: เขาทิ้งช้อนไว้ ก็คุณบอกเขาเอง ว่าช้อนวางไว้ตรงนั้น
}
//: Narrator: On the way out, he straightens the card on the door.
Narrator: ก่อนออกไป เขาขยับป้ายที่ประตูให้ตรง
CMD PanToBG stairs
//: Star: Forty. Thirty-nine. Thirty-eight.
Star: สี่สิบ... สามสิบเก้า... สามสิบแปด...
//: Player: That’s far enough! She knows the way!
Player: ส่งแค่นั้นก็พอ! เธอรู้ทางอยู่แล้ว! #fe_angry
//: Star: Thirty-seven.
Star: สามสิบเจ็ด...
//: Narrator: His light goes round the bend. The wall keeps it for a moment.
Narrator: แสงของเขาเลี้ยวลับโค้งบันได ผนังเก็บมันไว้อีกครู่หนึ่ง
//: Count with him
* [FREE sl3_count นับไปกับเขา]
  ~ counted = true
  //: Player: Thirty-six.
  Player: สามสิบหก
  //: Star: Thirty-five.
  Star: สามสิบห้า
  //: Narrator: So you go down together, taking turns. The last stair is his.
  Narrator: คุณกับเขาลงไปด้วยกันอย่างนั้น นับสลับกันคนละขั้น ขั้นสุดท้ายเป็นของเขา
//: Run after him
* [FREE sl3_run วิ่งตามเขาไป]
  //: Narrator: You get as far as stair nineteen. There the water stands, upright, like a door.
  Narrator: คุณวิ่งลงไปได้ถึงขั้นที่สิบเก้า น้ำยืนตรงอยู่ตรงนั้น เหมือนประตู
  //: Narrator: You knock. After a while, somebody knocks back.
  Narrator: คุณเคาะ สักพักหนึ่ง มีคนเคาะตอบ
-
//: Narrator: Then the sea goes down, stair by stair, like the hem of a dress. And nobody’s counting.
Narrator: แล้วทะเลก็ลงไปทีละขั้น เหมือนชายกระโปรง ไม่มีใครนับแล้ว
//: Narrator: The soup’s still on the fire. You don’t move.
Narrator: ซุปยังตั้งอยู่บนเตา คุณไม่ขยับ
//: Narrator: Boots. They’re coming up, heavy and wet. Somebody is humming.
Narrator: เสียงรองเท้าบูตเดินขึ้นมา ทั้งหนักทั้งเปียก มีคนกำลังฮัมเพลง
//: Narrator: He leaves out the last note.
Narrator: เขาเว้นโน้ตตัวสุดท้ายไว้
//: Father: I can smell it from here.
Father: พ่อได้กลิ่นถึงนี่เลย #fe_happy
-> END
