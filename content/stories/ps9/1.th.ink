// Long Live the Impostor, first scene

INCLUDE ../player.ink

// The name above what each of them says
//: The Chancellor
CONST Chancellor = "ท่านอัครเสนาบดี"
//: Narrator
CONST Narrator = "ผู้เล่าเรื่อง"
//: The King
CONST King = "พระราชา"

//: The Empress
VAR player_name = "จักรพรรดินี"

VAR asked = false   // asked the King whether the bite still hurts

CMD PlayMusic waltz
CMD FadeToBG throne_hall
//: Chancellor: In a moment, two thousand people will kneel. Don’t thank them.
Chancellor: อีกครู่เดียว คนสองพันคนจะคุกเข่าให้เธอ ห้ามขอบคุณ
//: Chancellor: And now her face, please. Not yours.
Chancellor: เอาล่ะ ขอพระพักตร์ของพระองค์ ไม่ใช่หน้าเธอ
CMD OpenFaceCloset
//: Chancellor: Good. I’d kneel myself, but not in this dress.
Chancellor: ดีมาก ฉันเกือบจะคุกเข่าเองแล้ว ถ้าไม่ติดว่าใส่ชุดนี้อยู่ #fe_happy
//: Player: What if the King notices?
Player: แล้วถ้าพระราชาจับได้ล่ะคะ
//: Chancellor: They’ve met only once. She was five, and bit him on the ear.
Chancellor: สองพระองค์เคยพบกันหนเดียว ตอนนั้นพระองค์ห้าพรรษา ทรงกัดหูเขา
//: Chancellor: At midnight you’ll stand on the terrace, alone, in the light. The people love that.
Chancellor: เที่ยงคืนเธอต้องออกไปยืนที่ระเบียง คนเดียว กลางแสงไฟ ประชาชนชอบ
//: Player: And after that?
Player: แล้วหลังจากนั้นล่ะคะ
//: Chancellor: After that you’ll never have to wash her sheets again.
Chancellor: หลังจากนั้น เธอจะไม่ต้องซักผ้าปูให้พระองค์อีกเลย #fe_happy
//: Narrator: The doors open. Two thousand knees touch the marble. It sounds like the sea.
Narrator: ประตูเปิดออก เข่าสองพันข้างแตะพื้นหินอ่อน เสียงเหมือนคลื่นทะเล
//: Narrator: At the far end of the hall stands thirty years of war, in very good shoes.
Narrator: ที่สุดปลายห้องโถง สงครามสามสิบปียืนรออยู่ ในรองเท้าชั้นดี
//: King: Majesty. You’ve grown since you bit me.
King: ฝ่าบาท ทรงเจริญวัยขึ้นมาก นับแต่ครั้งที่ทรงกัดข้าพเจ้า #fe_happy
//: “Does it still hurt?”
* [FREE ps9_hurt “ยังทรงเจ็บอยู่หรือไม่”]
    ~ asked = true
    //: King: Only when it rains. Here, in the thumb.
    King: เฉพาะเวลาฝนตก ตรงนี้ ที่นิ้วโป้ง
//: “I was hungry.”
* [FREE ps9_hungry “ตอนนั้นข้าพเจ้าหิว”]
    //: King: So was I. With that hand, I couldn’t hold a spoon for weeks.
    King: ข้าพเจ้าก็หิว มือเจ็บจนถือช้อนไม่ได้ไปหลายสัปดาห์
-
//: Narrator: Before enemies sign, they have to dance. A footman takes your fan.
Narrator: ก่อนลงนาม ศัตรูต้องเต้นรำกันก่อน มหาดเล็กเข้ามารับพัดไปจากมือคุณ
//: Player: Thank you.
Player: ขอบคุณค่ะ
//: Narrator: The King misses a step.
Narrator: พระราชาก้าวพลาดไปหนึ่งจังหวะ
CMD PlayMusic night
CMD FadeToBG palace_terrace
//: King: You thanked the footman.
King: ฝ่าบาททรงขอบคุณมหาดเล็ก
//: Player: She bit the King on the ear.
Player: จักรพรรดินีทรงกัดหูพระราชา ไม่ใช่มือ
//: King: Nobody told me that.
King: เอ้า ไม่เห็นมีใครบอกผม #fe_surprised
//: Narrator: You look at each other like two burglars in the same wardrobe.
Narrator: คุณกับเขามองหน้ากัน เหมือนหัวขโมยสองคนที่มาเจอกันในตู้เสื้อผ้าใบเดียวกัน
{ asked:
    //: Player: Then what hurts when it rains?
    Player: แล้วที่เจ็บเวลาฝนตกนั่นไปโดนอะไรมา
- else:
    //: Player: Then why couldn’t you hold a spoon?
    Player: แล้วทำไมถึงถือช้อนไม่ได้
}
//: King: A cuckoo clock bit me. I mend them for him.
King: นาฬิกานกกุ๊กกูมันงับเอาครับ ผมเป็นช่างซ่อมนาฬิกาของพระองค์ #fe_shy
//: Player: I do her laundry.
Player: ฉันเป็นคนซักผ้าของพระองค์ค่ะ #fe_shy
//: King: And what do they call you in the laundry?
King: แล้วที่โรงซักผ้าเขาเรียกคุณว่าอะไรครับ
//: Rosina
~ player_name = "โรซินา"
//: What is your real name?
CMD EnterName player_name ชื่อจริงของคุณคืออะไร
//: King: {player_name}. On the treaty you take up half a page.
King: {player_name} ส่วนในสนธิสัญญา ชื่อคุณยาวตั้งครึ่งหน้า #fe_happy
//: King: Ten minutes to midnight. Until then, two empires are ours.
King: อีกสิบนาทีเที่ยงคืน ระหว่างนี้สองจักรวรรดิเป็นของเราครับ
//: Rule for ten minutes
* [FREE ps9_rule ครองแผ่นดินสิบนาที]
    //: Player: “All soldiers go home. At once.”
    Player: “ให้ทหารทุกนายกลับบ้าน เดี๋ยวนี้”
    //: King: “In dry socks.”
    King: “พร้อมถุงเท้าแห้ง ๆ” #fe_happy
    //: Narrator: Two seals, and it’s done. In thirty years, nobody had found these four minutes.
    Narrator: ประทับตราสองดวง เป็นอันเสร็จ สามสิบปีมานี้ ไม่มีใครเจียดเวลาสี่นาทีนี้ได้เลย
//: Read the treaty
* [FREE ps9_treaty อ่านสนธิสัญญา]
    //: Player: Page one: “Eternal peace.” Page two is empty.
    Player: หน้าแรก “สันติภาพชั่วนิรันดร์” หน้าสองว่าง
    //: King: A short eternity.
    King: ชั่วนิรันดร์นี่สั้นจังครับ #fe_happy
    //: Player: They’re all empty.
    Player: มันว่างทุกหน้าเลย #fe_surprised
-
//: King: Why didn’t she come herself?
King: แล้วทำไมพระองค์ไม่เสด็จมาเองล่ะครับ
//: Player: She has a cold.
Player: ทรงเป็นหวัดค่ะ
//: King: So has he.
King: ของผมก็ทรงเป็นหวัด #fe_surprised
//: Player: At midnight I have to stand here, in the light. The people love that.
Player: เที่ยงคืนฉันต้องมายืนตรงนี้ กลางแสงไฟ เขาว่าประชาชนชอบ
//: King: That’s odd. At midnight I may stand anywhere but here.
King: แปลกจัง เที่ยงคืนเขาให้ผมยืนตรงไหนก็ได้ ยกเว้นตรงนี้ #fe_sad
//: Narrator: The clock begins to strike.
Narrator: นาฬิกาเริ่มตีบอกเวลา
-> END
