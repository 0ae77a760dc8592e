// Salt & Starlight, chapter 4: Late for Supper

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

// From the chapters before
VAR net_cut = false
VAR hands = "mittens"
VAR told_truth = false
VAR is_switch = false
VAR scolded_sea = false
VAR words_back = false
VAR button = false
VAR gave = "tea"
VAR wanted = "nobody"
VAR counted = false

// The second book remembers this.
VAR knot_opens = false  // tied him up with a knot that he can open

VAR evening = ""        // what she wore when the sea came to supper

CMD PlayMusic lamplight
// Whoever reads this again may still wear the clothes of later chapters.
{outfit == "wz2_nineteen" or outfit == "wz1_countess":
  CMD ForceWearOutfit sl1_jersey
}
CMD FadeToBG kitchen
//: Narrator: Your father has been at the bottom of the sea for eleven winters. Now he’s in the doorway, dripping.
Narrator: พ่อของคุณอยู่ก้นทะเลมาสิบเอ็ดฤดูหนาว ตอนนี้พ่อยืนน้ำหยดอยู่ที่ประตูครัว
//: Player: Wipe your feet.
Player: เช็ดเท้าก่อน #fe_sad
//: Narrator: He wipes his feet.
Narrator: พ่อเช็ดเท้า
//: Father: I’m sorry I’m late for supper.
Father: ขอโทษที่มากินข้าวเย็นช้าไปหน่อย
//: Player: A little.
Player: หน่อยเดียว
//: Father: You look tired.
Father: ลูกดูเหนื่อยนะ
//: Player: I waited up.
Player: หนูนั่งรอ ไม่ยอมนอน
//: Father: For ten minutes?
Father: แค่สิบนาทีเนี่ยนะ #fe_happy
//: Player: They were long ones.
Player: สิบนาทีมันนาน
{told_truth:
  //: Narrator: He sits down on his chair. Your guest always left it free.
  Narrator: พ่อนั่งลงบนเก้าอี้ตัวเดิม แขกของคุณเว้นไว้ให้ตลอด
- else:
  //: Father: Somebody’s kept my chair warm.
  Father: มีคนนั่งอุ่นเก้าอี้ไว้ให้พ่อด้วย #fe_surprised
}
//: Narrator: You’d like to touch his sleeve. You pass him the salt.
Narrator: คุณอยากแตะแขนเสื้อพ่อ คุณเลยส่งเกลือให้
//: Father: It’s burned.
Father: ซุปไหม้
//: Player: It isn’t!
Player: ไม่ได้ไหม้ซะหน่อย! #fe_sad
//: Father: Exactly as I left it.
Father: เหมือนตอนพ่อออกไปไม่มีผิด #fe_happy
//: Father: Did anything happen while I was out?
Father: ตอนพ่อไม่อยู่ มีอะไรไหม
//: Player: Coal’s gone up.
Player: ถ่านขึ้นราคา
//: Father: In ten minutes?
Father: ในสิบนาทีเนี่ยนะ
//: Narrator: He eats three plates. Then he gets up and reaches for the card on the door.
Narrator: พ่อกินไปสามจาน แล้วลุกขึ้น เอื้อมมือไปที่ป้ายบนประตู
//: Father: I’m back. This can come down.
Father: พ่อมาแล้ว เอาป้ายลงได้
//: Player: Leave it up.
Player: แขวนไว้ก่อน
//: Father: What for? Who else is out?
Father: แขวนไว้ทำไม ยังมีใครไม่กลับอีกเหรอ
//: Narrator: Beside his plate lies another spoon. It’s still warm.
Narrator: ข้างจานพ่อมีช้อนอีกคันหนึ่ง มันยังอุ่นอยู่
//: “Nobody.”
* [FREE sl4_nobody “ไม่มีใคร”]
  //: Player: Nobody.
  Player: ไม่มีใคร
  //: Father: Nobody’s spoon is still warm.
  Father: ช้อนของไม่มีใคร ยังอุ่นอยู่เลยนะ
  //: Player: He’s only just put it down.
  Player: ก็เขาเพิ่งวาง #fe_sad
//: “A guest.”
* [FREE sl4_guest “แขก”]
  //: Player: A guest. He lit somebody down the stairs.
  Player: แขก เขาส่องไฟไปส่งคนข้างล่าง
  //: Father: Then he’ll be up again in a minute.
  Father: งั้นเดี๋ยวก็มา
  //: Player: It’s a lot of stairs.
  Player: บันไดมันเยอะ #fe_sad
-
//: Narrator: Your father lets go of the card. Then he straightens it.
Narrator: พ่อปล่อยมือจากป้าย แล้วขยับมันให้ตรง

CMD PlayMusic herring
//: Pim: There’s a light under the water! It went right under my boat! I think it waved!
Pim: พี่! มีแสงอยู่ใต้น้ำ! มันลอดใต้เรือผมไปเลย! ผมว่ามันโบกมือให้ด้วย! #fe_surprised
//: Narrator: Then he sees who’s at the table. He holds on to his cap, though there’s no wind.
Narrator: แล้วเขาก็เห็นว่าใครนั่งอยู่ที่โต๊ะ เขาเอามือกดหมวกไว้ ทั้งที่ไม่มีลม
//: Father: That’s my cap.
Father: นั่นหมวกพ่อนี่
//: Narrator: Pim usually asks three things at once. Now he asks nothing.
Narrator: ปกติปิมถามทีเดียวสามเรื่อง ตอนนี้เขาไม่ถามสักเรื่อง
//: Father: I lent it to a boy, an hour ago. He came up to here.
Father: พ่อให้เด็กคนหนึ่งยืมไป เมื่อชั่วโมงก่อนนี่เอง ตัวแค่นี้
//: Narrator: He holds his hand beside his belt. He looks at the hand, and then at Pim.
Narrator: พ่อยกมือทาบไว้ข้างเข็มขัด มองมือตัวเอง แล้วมองปิม
//: Father: How late am I?
Father: พ่อมาช้าไปแค่ไหน
//: Player: Eat your soup.
Player: กินซุปเถอะพ่อ #fe_sad
//: Father: {player_name}.
Father: {player_name}
//: Player: Eleven winters.
Player: สิบเอ็ดหน้าหนาว
//: Narrator: He puts down his spoon. After a while he picks it up again.
Narrator: พ่อวางช้อนลง สักพักหนึ่ง ก็หยิบขึ้นมาใหม่
//: Father: No wonder it’s burned.
Father: มิน่า ซุปถึงไหม้
//: Pim: I thought you were behind me! I looked round on the quay, and there was only fog.
Pim: ผมนึกว่าลุงพายตามหลังมา! พอถึงท่าผมหันไปดู มีแต่หมอก #fe_sad
//: Pim: You wrote “three men” in the log. I was twelve.
Pim: ในสมุดเวรลุงเขียนว่า “สามคน” ผมเพิ่งสิบสองเอง นับได้แค่ครึ่งคน
//: Father: You were rowing.
Father: แต่พายเต็มคน
//: Pim: I go out there every night. In case. And I’ve never told anybody! I tell everybody everything!
Pim: ผมพายออกไปทุกคืนเลยลุง เผื่อไว้ แล้วผมไม่เคยบอกใครเลย! ทั้งที่ผมบอกทุกคนทุกเรื่อง! #fe_sad
//: “I know.”
* [FREE sl4_knew “พี่รู้”]
  //: Player: I know.
  Player: พี่รู้
  //: Pim: How?
  Pim: รู้ได้ไง #fe_surprised
  //: Player: I knitted that cap. You’ve worn it every Thursday for eleven years.
  Player: หมวกใบนั้นพี่ถักเอง เธอใส่มาทุกวันพฤหัส สิบเอ็ดปีแล้ว
  //: Pim: But you’ve never said a word! You only ever ordered onions!
  Pim: แต่พี่ไม่เคยพูดสักคำ! สั่งแต่หอมหัวใหญ่!
//: “Did you have enough light?”
* [FREE sl4_light “แสงพอไหม”]
  //: Player: Did you have enough light, out there?
  Player: ออกไปข้างนอกนั่น แสงพอไหม
  //: Pim: Always! It’s funny. The lamp used to stay with me a little longer than...
  Pim: พอทุกคืนเลยพี่! แปลกดี ตะเกียงพี่ชอบหยุดอยู่ที่ผม นานกว่าที่อื่นนิดนึง... #fe_surprised
  //: Narrator: He takes a long look at the cap. There’s a ball on top, to cover a hole. You’re bad at endings.
  Narrator: เขามองหมวกอยู่นาน ยอดหมวกมีปอมปอมปิดรูไว้ คุณไม่ถนัดตอนจบ
  //: Pim: You’ve always known! But you only ever ordered onions!
  Pim: พี่รู้มาตลอดเลย! แล้วก็สั่งแต่หอมหัวใหญ่เนี่ยนะ!
-
//: Player: I don’t like onions.
Player: พี่ไม่กินหอมหัวใหญ่ #fe_shy
//: Narrator: Pim holds out the cap. Your father puts it back on him, and pulls it down over his ears.
Narrator: ปิมยื่นหมวกคืน พ่อสวมกลับลงไปบนหัวเขา แล้วดึงลงมาปิดหูให้

CMD PlayMusic lamplight
//: Father: She doesn’t give people back. She exchanges them. Who went down for me?
Father: เธอไม่คืนคนให้ใครหรอก เธอแลก แล้วใครลงไปแทนพ่อ
//: Narrator: You wash the other spoon. Then you wash it again.
Narrator: คุณล้างช้อนอีกคัน แล้วก็ล้างซ้ำอีกรอบ
//: Player: Somebody who’d come for supper.
Player: คนที่มากินข้าวเย็น #fe_sad
//: Father: And you let him go without a coat?
Father: แล้วลูกก็ปล่อยเขาไป ไม่ให้เสื้อกันหนาวสักตัวเนี่ยนะ #fe_angry
{words_back:
  //: Narrator: You empty your pocket beside his plate. Eleven small lights go on and off.
  Narrator: คุณล้วงกระเป๋า เทลงข้างจานพ่อ แสงดวงเล็ก ๆ สิบเอ็ดดวง ติด ๆ ดับ ๆ
  //: Father: This one says “super”.
  Father: ดวงนี้บอกว่า “ข่าวเย็น”
  //: Player: I had a fever.
  Player: หนูเป็นไข้
  //: Narrator: He reads all eleven. It takes him a long time, for such a short word.
  Narrator: พ่ออ่านครบทั้งสิบเอ็ดดวง ใช้เวลานานมาก สำหรับคำสั้นแค่นั้น
- else:
  //: Father: She had candles down there. They kept going on and off. I thought it was the draught.
  Father: ข้างล่างนั่นเธอมีเทียน ติด ๆ ดับ ๆ ตลอด พ่อนึกว่าลมโกรก
  //: Player: That was me.
  Player: นั่นหนูเอง #fe_sad
  //: Narrator: He gets up and looks into the pot. He looks into it for a long time.
  Narrator: พ่อลุกไปดูในหม้อซุป แล้วก็ดูอยู่อย่างนั้นนานมาก
}

CMD FadeToBG lamp
CMD Breadcrumb 1
//: Narrator: At four it gets dark. You take the matches. He takes the coal.
Narrator: สี่โมงเย็นก็มืดแล้ว คุณหยิบไม้ขีด พ่อหยิบถ่าน
//: Narrator: Far out, under the water, something goes on and off. Short, short, short. Short, short, long.
Narrator: ไกลออกไป ใต้น้ำมีบางอย่างติด ๆ ดับ ๆ ยาว สั้น ยาว สั้น... สั้น สั้น สั้น ยาว
//: Father: Somebody’s hungry.
Father: มีคนหิว
//: Player: That’s my word.
Player: นั่นคำของหนู #fe_surprised
//: Narrator: For eleven winters you’ve sent it down. Now it’s coming up.
Narrator: สิบเอ็ดฤดูหนาวที่คุณส่งคำนั้นลงไป ตอนนี้มันกำลังขึ้นมา
//: Father: Then answer him!
Father: งั้นก็ตอบเขาไปสิ!
//: Player: What for? Whatever I say falls into her lap.
Player: ตอบไปก็เท่านั้น หนูพูดอะไรก็ตกลงไปหาเธอหมด #fe_angry
CMD ChangeInnerMonologueMode 1
//: Player: “There was no name on them.”
Player: “ก็ไม่มีชื่อใครอยู่บนนั้นนี่คะ”
//: Player: “I’m not often asked out.”
Player: “ไม่ค่อยมีใครชวนดิฉันไปไหน” #fe_surprised
CMD ChangeInnerMonologueMode 0
//: Player: How do you spell Delamere?
Player: พ่อ เดลาเมียร์สะกดยังไง
//: Father: The way it sounds. With an e at the end that drags a little.
Father: สะกดตามเสียงนั่นแหละ แล้วปิดท้ายด้วย ร เรือ หนึ่งลำ ที่เงียบไปแล้ว
//: Narrator: “Mrs. Delamere. Supper at seven. You may bring one guest.”
Narrator: “เรียนคุณนายเดลาเมียร์ ข้าวเย็นหนึ่งทุ่ม พาแขกมาได้หนึ่งคน”
//: Narrator: Forty-three letters. Until tonight, your wrist only knew six.
Narrator: ห้าสิบห้าตัวอักษร ก่อนคืนนี้ ข้อมือคุณรู้จักแค่แปดตัว
CMD ChangePhoneMode 1
//: Pim: The whole harbour’s reading it! Is she coming? What does she eat? Can I sell tickets?
Pim: ทั้งท่าอ่านกันอยู่เลยพี่! คุณนายจะมาเหรอ เขากินอะไรอะ ผมขายตั๋วได้ไหม #fe_surprised
//: Player: No. Bring something to sit on.
Player: ไม่ได้ แล้วหาอะไรมานั่งเองด้วย
//: Pim: I’ve only got onions!
Pim: ผมมีแต่หอมหัวใหญ่!
//: Player: Then bring onions.
Player: งั้นก็เอาหอมหัวใหญ่มา
CMD ChangePhoneMode 0
//: Narrator: Far out, the light goes out.
Narrator: ไกลออกไป แสงนั้นดับลง

CMD PlayMusic herring
CMD FadeToBG kitchen
CMD Breadcrumb 2
//: Player: What does one cook for the sea?
Player: จะทำอะไรให้ทะเลกินดี
//: Father: Not fish. She’d know them by name.
Father: อย่าทำปลา เธอรู้จักชื่อทุกตัว
//: Narrator: So it’s potatoes. Your only tablecloth is a signal flag.
Narrator: ก็เลยเป็นมันฝรั่ง ผ้าปูโต๊ะผืนเดียวที่คุณมี คือธงสัญญาณเรือ
//: Narrator: It means: “Keep clear of me. I’m manoeuvring with difficulty.”
Narrator: ธงแปลว่า “โปรดอยู่ห่างจากข้าพเจ้า ข้าพเจ้ากำลังบังคับตัวเองด้วยความลำบาก”
//: Father: And if she doesn’t bring him?
Father: แล้วถ้าเธอไม่พาเขามาล่ะ
//: Player: Cut the bread.
Player: พ่อหั่นขนมปังไปเถอะ #fe_sad
//: Father: I’ve cut it. You’ve had me cut three loaves.
Father: หั่นแล้ว ลูกให้พ่อหั่นไปสามก้อนแล้ว
//: Narrator: What does one wear for somebody who has everything?
Narrator: แขกมีทุกอย่างอยู่แล้ว จะแต่งตัวรับยังไงดี
CMD OpenCloset supper wz2_nineteen evening
{evening:
- "wz1_countess":
  //: Father: Where did you get that?
  Father: ไปเอาชุดนี้มาจากไหน
  //: Player: Out of a trunk. It washed up in May, quite dry.
  Player: ในหีบ ลอยมาเกยหาดเมื่อเดือนพฤษภา แห้งสนิท
  //: Father: Then she’ll be pleased that it fits.
  Father: งั้นเธอคงดีใจ ที่ลูกใส่ได้พอดี
- "sl2_velvet":
  //: Father: Is somebody getting married?
  Father: มีใครแต่งงานเหรอ #fe_surprised
  //: Player: Somebody’s getting soup.
  Player: มีคนจะกินซุป #fe_shy
- else:
  //: Father: There’s tar on those. What did you need a boat for?
  Father: เลอะชันยาเรือหมดเลย ลูกต่อเรือไปทำอะไร
  //: Player: I only wanted to go to the reef and back.
  Player: แค่จะไปหินโสโครกแล้วก็กลับ #fe_shy
  //: Narrator: He picks a thread off your shoulder. There isn’t one.
  Narrator: พ่อหยิบเศษด้ายออกจากบ่าคุณ ตรงนั้นไม่มีเศษด้าย
}
CMD PlayMusic undertow
//: Narrator: At seven, the sea knocks. She has never done that before.
Narrator: หนึ่งทุ่มตรง ทะเลเคาะประตู เธอไม่เคยเคาะมาก่อน
{scolded_sea:
  //: Delamere: On the stroke, I hope? I wouldn’t have you shout again.
  Delamere: ตรงเวลาใช่ไหมคะ ดิฉันไม่อยากโดนตะโกนใส่อีก
- else:
  //: Delamere: I hope I’m not too early.
  Delamere: ดิฉันมาเร็วไปหรือเปล่าคะ
}
//: Delamere: Nobody has ever put my name on anything. Only on charts. There they add “shallow”.
Delamere: ไม่เคยมีใครเขียนชื่อดิฉันลงบนอะไรเลยค่ะ นอกจากแผนที่เดินเรือ แล้วเขาก็เติมว่า “ตื้นเขิน” #fe_shy
{gave:
- "gulls":
  //: Delamere: I’ve brought your gulls back. They talk.
  Delamere: ดิฉันเอานกนางนวลมาคืนค่ะ พวกเขาช่างพูดเหลือเกิน
  //: Player: I know. They bring everything back.
  Player: รู้ พวกมันเก็บอะไรไม่เคยอยู่
- "job":
  //: Delamere: I called on your Harbour Office this morning. On all three floors.
  Delamere: เมื่อเช้าดิฉันแวะไปเยี่ยมกรมเจ้าท่ามาค่ะ ครบทั้งสามชั้น
  //: Player: And the switch?
  Player: แล้วสวิตช์ล่ะ #fe_surprised
  //: Delamere: Rust. It came on very suddenly.
  Delamere: สนิมกำเริบค่ะ กะทันหันมาก #fe_happy
- else:
  //: Delamere: And I’ve moved out of your well. One shouldn’t listen through somebody’s tea.
  Delamere: แล้วดิฉันก็ย้ายออกจากบ่อน้ำคุณแล้วนะคะ แอบฟังผ่านชาของคนอื่นมันไม่งาม
}
//: Delamere: You said that I might bring somebody. He’s the only one who’s dry.
Delamere: คุณว่าให้พาแขกมาได้หนึ่งคน ดิฉันมีเขาคนเดียวที่ยังแห้งค่ะ
//: Narrator: Behind her the stairs grow light, from below.
Narrator: ข้างหลังเธอ บันไดค่อย ๆ สว่างขึ้นมาจากข้างล่าง
//: Star: Thirty-nine. Forty.
Star: สามสิบเก้า... สี่สิบ
//: Star: Good evening. I’m sorry I’m late for supper.
Star: สวัสดีครับ ขอโทษที่มากินข้าวเย็นช้าไปหน่อย
//: Narrator: There are things that one says at such a moment. You’ve had all day to think of them.
Narrator: เวลาแบบนี้มีคำที่คนเขาพูดกัน คุณมีเวลาคิดมาทั้งวัน
//: Player: There’s potatoes.
Player: มีมันฝรั่ง #fe_shy
//: Star: Good.
Star: ดีครับ #fe_happy
//: Narrator: Every spoon in the kitchen throws a shadow. In the harbour, the roosters begin to crow.
Narrator: ช้อนทุกคันในครัวทอดเงา ที่ท่าเรือ ไก่เริ่มขัน
{wanted:
- "father":
  //: Star: You asked for your father. I’d have been worried otherwise.
  Star: คุณตอบว่าพ่อ ถ้าตอบอย่างอื่น ผมคงเป็นห่วงคุณ
- "star":
  //: Star: You said “him”. I’ve been shining ever since. The fish can’t sleep.
  Star: คุณพูดว่า “คนนี้” ผมสว่างมาตั้งแต่ตอนนั้น ปลาไม่ได้หลับไม่ได้นอนกันเลยครับ #fe_happy
- else:
  //: Star: You didn’t say anything. I’ve thought about it all day. It was very kind.
  Star: คุณไม่ได้พูดอะไรเลย ผมคิดเรื่องนั้นมาทั้งวัน คุณใจดีมากครับ
}
{hands == "mittens":
  //: Star: And look. She has knitted me the other thumb.
  Star: แล้วดูสิครับ เธอถักนิ้วโป้งอีกข้างให้ผมด้วย
}
{button:
  //: Delamere: There’s a button on him that isn’t mine. It pulled upwards all day.
  Delamere: บนตัวเขามีกระดุมเม็ดหนึ่งที่ไม่ใช่ของดิฉัน มันดึงขึ้นข้างบนทั้งวันเลยค่ะ
  //: Player: It’s only lent.
  Player: แค่ให้ยืม #fe_shy
}

CMD PlayMusic herring
CMD Breadcrumb 3
//: Narrator: You own three chairs. Pim sits on the onions, your father on the coal.
Narrator: บ้านคุณมีเก้าอี้สามตัว ปิมนั่งบนหอมหัวใหญ่ พ่อนั่งบนถ่าน
//: Delamere: I’ve been reading your tablecloth. I know the feeling.
Delamere: ดิฉันอ่านผ้าปูโต๊ะของคุณอยู่ค่ะ เข้าใจความรู้สึกนั้นดี
//: Delamere: And you’re the young man with the lantern. You row over me every night, with a bun.
Delamere: ส่วนคุณคือพ่อหนุ่มที่พายข้ามหัวดิฉันทุกคืน ถือโคม แล้วก็ขนมปังหนึ่งก้อน
//: Pim: That’s me, madam.
Pim: ผมเองครับ คุณนาย #fe_shy
//: Delamere: I always hoped that it was for me.
Delamere: ดิฉันแอบหวังมาตลอดค่ะ ว่าเอามาฝากดิฉัน
//: Narrator: Pim has sold buns to the whole coast. This one he takes out of his pocket and gives away.
Narrator: ปิมขายขนมปังมาแล้วทั้งชายฝั่ง ก้อนนี้เขาล้วงออกจากกระเป๋า แล้วให้เปล่า
//: Father: And you, young man? What do you do?
Father: แล้วพ่อหนุ่มล่ะ ทำมาหากินอะไร
//: Star: I hang over the harbour mouth, sir. People go home by me.
Star: ผมลอยอยู่เหนือปากอ่าวครับคุณพ่อ คนเขาดูผมแล้วกลับบ้านถูก
//: Father: Is that regular work?
Father: งานประจำหรือเปล่า
//: Star: Only nights. I was on duty when you... There was fog.
Star: เฉพาะกะกลางคืนครับ คืนที่คุณพ่อ... ผมเข้าเวรอยู่ หมอกมันลง #fe_sad
//: Narrator: Your father looks at him for a while.
Narrator: พ่อมองหน้าเขาอยู่พักหนึ่ง
//: Father: Did you order it?
Father: พ่อหนุ่มเป็นคนสั่งหมอกหรือเปล่า
//: Star: No.
Star: เปล่าครับ
//: Father: Then pass me the bread.
Father: งั้นส่งขนมปังมา
//: Open the plum brandy
* [PRICE_TIER 1 ID sl4_plum เปิดเหล้าลูกพลัม]
  //: Delamere: What’s this?
  Delamere: นี่อะไรคะ #fe_surprised
  //: Player: Plum. You must know it, from the ships.
  Player: เหล้าลูกพลัม น่าจะเคยชิมมาบ้าง จากเรือพวกนั้น
  //: Delamere: By the time it gets to me, it’s always so diluted.
  Delamere: กว่าจะลงมาถึงดิฉัน มันจางหมดทุกทีค่ะ
  //: Narrator: She has a second glass. Out in the bay, the waves begin to lean on each other.
  Narrator: เธอรับแก้วที่สอง ข้างนอกในอ่าว คลื่นเริ่มเดินกอดคอกัน
  //: Pim: The Marigold’s turning in circles! She’s tied up!
  Pim: เรือดาวเรืองหมุนติ้วเลย! ทั้งที่ผูกไว้นะ! #fe_surprised
  //: Delamere: Shall I tell you why I keep everything? Nobody ever comes to fetch it.
  Delamere: อยากรู้ไหมคะ ว่าทำไมดิฉันเก็บทุกอย่างไว้ ก็ไม่เคยมีใครมารับคืนเลยสักคน #fe_sad
  //: Narrator: Your father puts down his glass.
  Narrator: พ่อวางแก้วลง
  //: Father: I’ve come about my scarf.
  Father: ผมมาติดต่อขอรับผ้าพันคอครับ
  //: Narrator: She’s wearing it, under the shawl. She takes it off. It seems to be harder than a ship.
  Narrator: เธอพันมันอยู่ใต้ผ้าคลุมไหล่ เธอปลดออก ท่าทางจะยากกว่าคืนเรือทั้งลำ
  //: Father: It suits you. Keep it.
  Father: เข้ากับคุณดีนะ เก็บไว้เถอะ #fe_happy
  //: Delamere: Oh. So that’s how one does it.
  Delamere: อ้อ... เขาทำกันแบบนี้เอง #fe_shy
//: Pass her the salt
* [FREE sl4_salt ส่งเกลือให้เธอ]
  //: Player: Salt?
  Player: เกลือไหม
  //: Delamere: Do I look as if I needed any?
  Delamere: ดิฉันดูเหมือนคนขาดเกลือหรือคะ
  //: Narrator: Nobody dares to breathe. She looks from one to the other.
  Narrator: ไม่มีใครกล้าหายใจ เธอมองหน้าทีละคน
  //: Delamere: That was a joke. I’ve had it for some time.
  Delamere: เมื่อกี้มุกค่ะ ดิฉันเก็บไว้นานแล้ว #fe_shy
  //: Star: It’s very good.
  Star: มุกงามมากครับ #fe_happy
-
CMD PlayMusic undertow
//: Delamere: That was charming. But I should have turned an hour ago. Come, my dear.
Delamere: วิเศษมากค่ะ แต่ดิฉันควรจะกลับตั้งแต่ชั่วโมงที่แล้ว ไปกันเถอะ พ่อหนุ่ม
//: Narrator: He gets up. He’s very polite. On the stairs, the sea is holding the door for him.
Narrator: เขาลุกขึ้น เขาเป็นคนสุภาพมาก ที่บันได ทะเลเปิดประตูรอเขาอยู่
//: Star: Is there any more soup?
Star: ยังมีซุปอีกไหมครับ #fe_shy
//: Player: Yes.
Player: มี
//: Narrator: You fill his plate to the brim. Your father holds out his, too.
Narrator: คุณตักให้เขาจนปริ่มจาน พ่อก็ยื่นจานมาด้วย
//: Delamere: I think they’ve had enough.
Delamere: ดิฉันว่าเขาอิ่มกันแล้วนะคะ
//: Player: A guest goes when he’s had enough. Not when the one who brought him has.
Player: แขกจะกลับเมื่อแขกอิ่ม ไม่ใช่เมื่อคนที่พามาอิ่ม #fe_angry
//: Delamere: I see. You asked me to supper in order to rob me?
Delamere: อ้อ ที่ชวนดิฉันมากินข้าวเย็น ก็เพื่อจะปล้นดิฉันหรือคะ
//: Narrator: It grows very quiet. Under the table, the water is up to your knees, and it’s holding its breath.
Narrator: เงียบกริบ ใต้โต๊ะ น้ำสูงถึงเข่าคุณแล้ว และน้ำก็กำลังกลั้นหายใจ
//: Narrator: Your father hums, as he always does before the weather.
Narrator: พ่อฮัมเพลง เหมือนทุกครั้งก่อนอ่านพยากรณ์อากาศ
//: Father: Guests moderate, later rough. Soup good.
Father: แขกมีกำลังปานกลาง ช่วงค่ำมีกำลังแรง ซุปดี
//: “Yes.”
* [FREE sl4_yes “ใช่”]
  //: Player: Yes. That was at four o’clock.
  Player: ใช่ แต่นั่นมันตอนสี่โมงเย็น #fe_sad
  //: Delamere: And now?
  Delamere: แล้วตอนนี้ล่ะคะ
  //: Player: Now your plate’s empty.
  Player: ตอนนี้จานคุณว่าง
//: “Some more soup?”
* [FREE sl4_more “รับซุปเพิ่มไหม”]
  //: Player: Some more soup?
  Player: รับซุปเพิ่มไหม
  //: Delamere: I asked you something.
  Delamere: ดิฉันถามคุณอยู่นะคะ #fe_angry
  //: Player: So did I.
  Player: ฉันก็ถามคุณอยู่
-
//: Narrator: You fill it. Nobody has ever filled her plate twice. She looks at it for as long as a wave takes.
Narrator: คุณตักให้ ไม่เคยมีใครตักจานที่สองให้เธอ เธอมองมันอยู่นานเท่าคลื่นหนึ่งลูก
//: Delamere: Well. One can’t get up in the middle of one’s soup.
Delamere: แหม... จะลุกตอนซุปยังไม่หมด ก็กระไรอยู่ค่ะ #fe_shy
//: Narrator: She sits down. The water lies down under the table, like a dog.
Narrator: เธอนั่งลง น้ำหมอบลงใต้โต๊ะ เหมือนหมา
//: Narrator: Then she laughs. You’ve heard it every night for eleven years.
Narrator: แล้วเธอก็หัวเราะ เสียงนี้คุณได้ยินมาทุกคืน สิบเอ็ดปีแล้ว

CMD PlayMusic lamplight
//: Narrator: She leaves at ten, alone. At the door she turns round once more.
Narrator: สี่ทุ่ม เธอลากลับ คนเดียว ถึงประตูแล้วเธอหันมาอีกครั้ง
//: Delamere: What you said about the guest, and the one who brought him. Is that so at every table?
Delamere: ที่คุณว่าแขกจะกลับเมื่อแขกอิ่มน่ะค่ะ ใช้กับทุกโต๊ะไหมคะ
//: Player: At every table.
Player: ทุกโต๊ะ
//: Delamere: How interesting.
Delamere: น่าสนใจจริงค่ะ #fe_happy
{words_back:
  //: Narrator: You put the eleven lights into her bag. It’s dark at her table.
  Narrator: คุณใส่แสงทั้งสิบเอ็ดดวงลงในกระเป๋าเธอ โต๊ะเธอมืด
  //: Delamere: But there’s no name on them.
  Delamere: แต่ไม่มีชื่อใครอยู่บนนั้นนี่คะ
  //: Player: There is now.
  Player: ตอนนี้มีแล้ว
}
//: Narrator: This time, the wet footprints lead down. Under her cup lie five pearls.
Narrator: คราวนี้รอยเท้าเปียกเดินลงบันไดไป ใต้ถ้วยของเธอมีไข่มุกห้าเม็ด
CMD RandomReward sl4_pearls Diamonds 5
//: Star: Excuse me. Is it usual to leave one’s chair?
Star: ขอโทษครับ ปกติคนเราหลุดจากเก้าอี้ได้ไหมครับ
//: Narrator: There’s a hand’s breadth of air between him and it. Then there are two.
Narrator: ระหว่างเขากับเก้าอี้มีอากาศอยู่หนึ่งฝ่ามือ แล้วก็สองฝ่ามือ
//: Father: The sky has let go of him, and so has she. Nobody’s holding him.
Father: ฟ้าปล่อยมือเขาแล้ว ทะเลก็ปล่อยแล้ว ไม่มีใครจับเขาไว้เลย
//: Player: I am.
Player: หนูจับอยู่ #fe_surprised
//: Narrator: It’s only his foot. But it’s a beginning.
Narrator: จับได้แค่เท้าข้างเดียว แต่ก็ถือเป็นการเริ่มต้น
{is_switch:
  //: Pim: Is that normal, for a switch?
  Pim: สวิตช์ลอยได้นี่ปกติไหมพี่ #fe_surprised
  //: Player: It’s the new model.
  Player: รุ่นใหม่
}
//: Pim: And why don’t you float, sir?
Pim: แล้วทำไมลุงไม่ลอยล่ะครับ
//: Father: Five plates.
Father: ห้าจาน
//: Pim: There are nine boats out tonight! And there’s still a hole where the Nail was!
Pim: คืนนี้มีเรืออยู่กลางทะเลเก้าลำนะ! แล้วตรงดาวตะปูก็ยังเป็นรูโหว่อยู่เลย! #fe_surprised
//: Narrator: You look at your net. You look at your guest, whose hair is touching the ceiling.
Narrator: คุณมองอวน คุณมองแขกของคุณ ผมเขาแตะเพดานแล้ว
//: Player: Are you afraid of heights?
Player: คุณกลัวความสูงไหม
//: Star: Only of depths.
Star: กลัวแต่ความลึกครับ

CMD FadeToBG lamp
CMD Breadcrumb 4
{net_cut:
  //: Narrator: The net that you cut hangs over the railing. She has mended it, with smaller knots than yours.
  Narrator: อวนที่คุณตัดพาดอยู่บนราวระเบียง เธอชุนให้แล้ว ปมเล็กกว่าของคุณอีก
- else:
  //: Narrator: The net has sixty-one knots. You both know them by name.
  Narrator: อวนมีหกสิบเอ็ดปม คุณกับเขารู้จักชื่อทุกปม
}
//: Narrator: After the net comes the anchor rope, then the washing line, then eleven winters of wool.
Narrator: อวนหมดก็ต่อเชือกสมอ ต่อเชือกตากผ้า ต่อไหมพรมสิบเอ็ดหน้าหนาว
{counted:
  //: Star: You counted with me. So it was only half as deep.
  Star: คุณนับไปกับผม มันเลยลึกแค่ครึ่งเดียวครับ
- else:
  //: Star: You knocked. I knocked back. Did you hear it?
  Star: คุณเคาะ ผมเคาะตอบ คุณได้ยินไหมครับ
}
//: Player: Hold still. I’m tying you up.
Player: อยู่นิ่ง ๆ ฉันผูกคุณอยู่ #fe_shy
//: With a knot that holds
* [FREE sl4_tight ผูกปมที่ไม่มีวันหลุด]
  //: Star: I’ll never get that open.
  Star: แบบนี้ผมไม่มีวันแก้ออกเลยนะครับ
  //: Player: No.
  Player: ไม่มีวัน
  //: Star: Whole fleets have held on to me. It was never mutual.
  Star: กองเรือทั้งกองยึดผมเป็นหลักมาตลอด เพิ่งมีคนให้ผมยึดบ้างนี่แหละครับ #fe_happy
//: With a knot that he can open
* [FREE sl4_loose ผูกปมที่เขาแก้เองได้]
  ~ knot_opens = true
  //: Star: I could open that with one finger.
  Star: แบบนี้ผมใช้นิ้วเดียวก็แก้ออกนะครับ
  //: Player: I know.
  Player: รู้
  //: Star: Then what is it for?
  Star: แล้วผูกไว้ทำไมครับ
  //: Player: The wind.
  Player: กันลม #fe_shy
-
//: Go up with him
* [PRICE_TIER 3 ID sl4_up ขึ้นไปกับเขา]
  //: Father: Off with you. I’ve got the line.
  Father: ไปเถอะลูก เชือกพ่อจับเอง #fe_happy
  //: Narrator: You put your arms round his neck, for safety. At ninety-seven the stairs stop. You don’t.
  Narrator: คุณกอดคอเขาไว้ เพื่อความปลอดภัย บันไดหยุดที่ขั้นเก้าสิบเจ็ด คุณไม่หยุด
  CMD FadeToBG terrace
  //: Narrator: The wind takes you across the bay and puts you down at the observatory. Nobody’s there.
  Narrator: ลมพาคุณสองคนข้ามอ่าว ไปวางลงที่หอดูดาว ไม่มีใครอยู่เลย
  //: Narrator: The telescope is still looking at your kitchen.
  Narrator: กล้องยังส่องครัวคุณอยู่
  //: Star: What do you see?
  Star: เห็นอะไรครับ
  //: Player: Somebody’s waiting up.
  Player: มีคนนั่งรอไม่ยอมนอน #fe_shy
  //: Star: I’ve looked into windows for nine thousand years. I never heard what people say then.
  Star: ผมมองหน้าต่างบ้านคนมาเก้าพันปี ไม่เคยได้ยินสักทีว่าเขาพูดอะไรกัน
  //: Player: They don’t say anything.
  Player: ตอนแบบนี้เขาไม่พูดกัน
  //: Narrator: It’s a very quiet kiss. All along the coast, the roosters disagree.
  Narrator: เป็นจูบที่เงียบมาก ไก่ทั้งชายฝั่งไม่เห็นด้วย
  //: Star: But you weren’t funny.
  Star: แต่คุณไม่ได้ตลกเลยนี่ครับ #fe_happy
  //: Player: I can stop whenever I like.
  Player: ฉันจะเลิกตลกเมื่อไหร่ก็ได้
  CMD ChangePhoneMode 1
  //: Father: I don’t know what you’re doing up there. But the cod can read by it!
  Father: พ่อไม่รู้นะว่าข้างบนนั่นทำอะไรกัน แต่ปลาค็อดอ่านหนังสือได้แล้ว!
  CMD ChangePhoneMode 0
  CMD FadeToBG lamp
//: Hold the line
* [FREE sl4_hold จับเชือกไว้]
  //: Narrator: You let him up, an arm’s length at a time. The line runs warm through your hands.
  Narrator: คุณผ่อนเชือกให้เขาขึ้นไปทีละช่วงแขน เชือกวิ่งผ่านมือคุณ อุ่น ๆ
  //: Narrator: High above you, he pulls once. You pull once.
  Narrator: สูงขึ้นไปข้างบน เขากระตุกหนึ่งที คุณกระตุกหนึ่งที
  //: Pim: What does that mean?
  Pim: แปลว่าอะไรอะพี่
  //: Player: That it holds.
  Player: แปลว่าแน่นดี
  //: Narrator: He pulls twice.
  Narrator: เขากระตุกสองที
  //: Pim: And that?
  Pim: แล้วอันนั้นล่ะ
  //: Player: That he’s hungry.
  Player: แปลว่าหิว #fe_shy
-
//: Narrator: The Nail is back over the harbour mouth, a little lower than before. Nine boats come home by it.
Narrator: ดาวตะปูกลับมาอยู่เหนือปากอ่าว ต่ำลงนิดหน่อย เรือเก้าลำกลับบ้านถูกทุกลำ
//: Narrator: Your father is humming. He stops where he always stops.
Narrator: พ่อฮัมเพลง แล้วหยุดตรงที่หยุดทุกที
//: Narrator: In the wind, the line hums on. One note. It’s quite clear.
Narrator: กลางลม เชือกฮัมต่อ โน้ตตัวเดียว ไม่เพี้ยนเลย
//: Father: So that’s how it ends.
Father: มันจบแบบนี้นี่เอง #fe_sad

CMD PlayMusic herring
CMD FadeToBG kitchen
//: Narrator: At dawn you haul him in. He smells of frost, and he’s hungry.
Narrator: ฟ้าสาง คุณสาวเชือกพาเขาลงมา ตัวเขามีกลิ่นน้ำค้างแข็ง แล้วเขาก็หิว
//: Star: What comes after breakfast?
Star: หลังข้าวเช้ามีอะไรต่อครับ
//: Player: The washing-up.
Player: ล้างจาน
//: Star: Good.
Star: ดีครับ #fe_happy
//: Narrator: In the bread tin there’s a letter. It isn’t Thursday, and Pim’s asleep on the onions.
Narrator: ในกล่องขนมปังมีจดหมายฉบับหนึ่ง วันนี้ไม่ใช่วันพฤหัส และปิมยังหลับอยู่บนหอมหัวใหญ่
//: Narrator: It’s dry. And your name is spelled right.
Narrator: จดหมายแห้งสนิท และสะกดชื่อคุณถูก
//: Narrator: “Supper on Thursday, forty fathoms down. One dresses. You may bring one guest.”
Narrator: “ข้าวเย็นวันพฤหัส ลึกลงไปสี่สิบวา กรุณาแต่งตัวเต็มยศ พาแขกมาได้หนึ่งคน”
//: Pim: But that’s your own invitation! Nearly word for word!
Pim: นี่มันคำเชิญของพี่เองนี่! เกือบจะคำต่อคำเลย! #fe_happy
//: Father: I’ve eaten there. The fish looks at you.
Father: พ่อเคยกินที่นั่น ปลามันจ้องหน้าเรา
//: Star: One doesn’t come with empty hands. What shall we bring her?
Star: ไปบ้านคนอื่นไม่ควรไปมือเปล่าครับ เอาอะไรไปฝากเธอดี
CMD PlayMusic undertow
//: Narrator: Nobody looks at him.
Narrator: ไม่มีใครมองหน้าเขา
//: Star: Forty fathoms. How many stairs is that?
Star: สี่สิบวา... เท่ากับบันไดกี่ขั้นครับ
//: Player: None.
Player: ไม่มีสักขั้น #fe_sad
CMD FadeToBG shore
//: Narrator: Something knocks against the bottom stair. She has sent a boat.
Narrator: มีอะไรบางอย่างเคาะบันไดขั้นล่างสุด เธอส่งเรือมารับ
//: Narrator: You know it. You once stood in it and took questions at the end.
Narrator: คุณรู้จักเรือลำนี้ คุณเคยยืนอยู่ในนั้น แล้วขอเก็บคำถามไว้ช่วงท้าย
//: Narrator: The sea has polished the name. You can read it from here.
Narrator: ทะเลขัดชื่อเรือให้จนเงา อ่านได้จากตรงนี้เลย
//: Narrator: “Back Soon.”
Narrator: “เดี๋ยวมา”
-> END
