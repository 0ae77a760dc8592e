// A Third Opinion, first scene

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "ผู้เล่าเรื่อง"
//: Professor Bell
CONST Bell = "ศาสตราจารย์เบลล์"

//: Clara
VAR player_name = "คลารา"

CMD PlayMusic night
CMD FadeToBG dome
CMD ForceWearPhenotype rose
//: Narrator: For eleven nights the comet has stood still above the dome.
Narrator: สิบเอ็ดคืนแล้วที่ดาวหางลอยนิ่งอยู่เหนือโดม
//: Narrator: Professor Bell has moved in downstairs. To be near the comet, she says.
Narrator: ศาสตราจารย์เบลล์ย้ายมาอยู่ชั้นล่าง เธอว่าจะได้อยู่ใกล้ดาวหาง
//: Narrator: You still write to each other every day. The post takes four minutes, with the stairs.
Narrator: คุณกับเธอยังเขียนจดหมายถึงกันทุกวัน ไปรษณีย์ใช้เวลาสี่นาที รวมขึ้นบันไดแล้ว
//: Bell: Did you get my letter?
Bell: ได้รับจดหมายฉันหรือยัง #fe_shy
//: Player: That I’m wrong about marmalade? I’ve answered it.
Player: ที่ว่าฉันผิดเรื่องแยมส้มน่ะหรือ ฉันตอบไปแล้ว
//: Bell: I know. I’ve answered your answer. It’s under your door.
Bell: รู้แล้ว ฉันตอบคำตอบของคุณไปแล้วด้วย สอดไว้ใต้ประตู
//: Narrator: The candle flickers. Then you see that the candle is out.
Narrator: แสงเทียนกะพริบ แล้วคุณก็เห็นว่าเทียนดับอยู่
//: Player: That’s the comet.
Player: นั่นดาวหาง #fe_surprised
//: Bell: Comets don’t blink.
Bell: ดาวหางไม่กะพริบ
//: Player: They don’t stop, either. Write this down. Long, short, short.
Player: ดาวหางก็ไม่หยุดเหมือนกันนั่นแหละ จดเร็ว ยาว สั้น สั้น
//: Narrator: It blinks for nine minutes. You call out, she writes. For nine minutes, nobody disagrees.
Narrator: มันกะพริบอยู่เก้านาที คุณบอก เธอจด เก้านาทีเต็ม ๆ ที่ไม่มีใครเถียงใคร
//: Bell: It’s numbers. I know these numbers. They’re ours!
Bell: เป็นตัวเลข ฉันรู้จักเลขพวกนี้ นี่มันเลขของเรา! #fe_surprised
//: Player: The comet’s path? Nobody has seen it. It never left this room.
Player: เส้นทางดาวหางน่ะหรือ ไม่มีใครเคยเห็นนะ มันไม่เคยออกจากห้องนี้
//: Bell: You held it up to the window.
Bell: คุณเอามันไปชูที่หน้าต่าง #fe_angry
//: Player: The ink was wet!
Player: ก็หมึกมันยังไม่แห้ง! #fe_shy
//: Compare it with your paper
* [FREE lp2_mine เทียบกับกระดาษของคุณ]
    //: Player: Line four, line five, line six. All correct. It copies very neatly.
    Player: บรรทัดสี่ บรรทัดห้า บรรทัดหก ถูกหมด มันลอกเรียบร้อยดีมาก
    //: Bell: So did my last assistant. He sells hats now.
    Bell: ผู้ช่วยคนก่อนของฉันก็แบบนี้ ตอนนี้ขายหมวกอยู่
//: Compare it with hers
* [FREE lp2_hers เทียบกับกระดาษของเธอ]
    //: Narrator: In the margin, very small, she has drawn a face.
    Narrator: ที่ขอบกระดาษ เธอแอบวาดใบหน้าเล็ก ๆ ไว้
    //: Bell: That’s a crater.
    Bell: นั่นหลุมอุกกาบาต #fe_shy
    //: Player: It’s wearing my collar.
    Player: หลุมใส่คอเสื้อเหมือนฉันเลย #fe_happy
-
//: Player: Wait. Line seven. We have a nine there. The comet has a four.
Player: เดี๋ยว บรรทัดเจ็ด ของเราเป็นเลขเก้า ของดาวหางเป็นเลขสี่
//: Bell: Then the comet is wrong.
Bell: งั้นดาวหางก็ผิด #fe_happy
//: Narrator: You both work it out again, back to back on one stool, until the ink runs low.
Narrator: คุณสองคนนั่งหลังชนกันบนเก้าอี้ตัวเดียว คำนวณใหม่จนหมึกเกือบหมดขวด
//: Bell: You first.
Bell: คุณบอกก่อน #fe_shy
//: Player: No, you. You discovered it.
Player: คุณสิ คุณเป็นคนค้นพบ
//: Bell: On Tuesdays you say you did.
Bell: ทีวันอังคารคุณบอกว่าคุณเป็นคนค้นพบ
//: Player: It’s a four.
Player: เลขสี่ #fe_sad
//: Bell: It’s a four.
Bell: เลขสี่ #fe_sad
//: Player: So we both made the same mistake? In the same place?
Player: เราผิดเหมือนกันทั้งคู่ ผิดที่เดียวกันด้วยหรือ #fe_surprised
//: Bell: I’ve never felt so close to anybody.
Bell: ฉันไม่เคยรู้สึกใกล้ชิดกับใครขนาดนี้ #fe_shy
//: Narrator: Above you, it begins to blink again. This time it’s letters.
Narrator: ข้างบนนั้น มันเริ่มกะพริบอีกครั้ง คราวนี้เป็นตัวอักษร
//: Player: D, E, A, R.
Player: สระเอ ร เรือ สระอี ย ยักษ์ น หนู #fe_surprised
//: Bell: It wouldn’t dare.
Bell: มันไม่กล้าหรอก
//: Player: “Dear Sirs.”
Player: “เรียนท่านสุภาพบุรุษทั้งสอง” #fe_angry
//: Tell it you’re ladies
* [FREE lp2_ladies บอกมันว่าเราเป็นสุภาพสตรี]
    //: Narrator: With a lamp and a hat, that takes a quarter of an hour.
    Narrator: ใช้ตะเกียงหนึ่งดวงกับหมวกหนึ่งใบ กว่าจะส่งจบก็สิบห้านาที
    //: Narrator: The comet goes dark. Then it answers, rather fast: “So am I.”
    Narrator: ดาวหางมืดไป แล้วก็ตอบกลับมาเร็วผิดปกติ “ดิฉันก็เช่นกันค่ะ”
//: Let it keep its two beards
* [FREE lp2_beards ปล่อยให้มันนึกว่าเรามีเครา]
    //: Bell: We needed nine years to find out. Why should it be easier for a comet?
    Bell: เราเองยังใช้เวลาตั้งเก้าปี เรื่องอะไรจะให้ดาวหางรู้ง่าย ๆ
    //: Player: What does mine look like?
    Player: เคราฉันหน้าตาเป็นยังไง #fe_happy
    //: Bell: Long. There’s soup in it.
    Bell: ยาว มีซุปติดอยู่ #fe_happy
-
CMD PlayMusic undertow
//: Narrator: Then Professor Bell writes the four where the nine was, and follows the path to its end.
Narrator: แล้วศาสตราจารย์เบลล์ก็ขีดเลขเก้าทิ้ง ใส่เลขสี่ แล้วไล่เส้นทางไปจนสุด
//: Bell: It doesn’t go past us. It never did.
Bell: มันไม่ได้จะผ่านเราไป ตั้งแต่แรกแล้ว #fe_surprised
//: Player: Where does it go?
Player: แล้วมันจะไปไหน
//: Bell: Do you know the bench in your garden?
Bell: ม้านั่งในสวนคุณน่ะ นึกออกไหม
//: Player: When?
Player: เมื่อไหร่
//: Bell: Tomorrow. Shortly before tea.
Bell: พรุ่งนี้ ก่อนเวลาน้ำชานิดหน่อย #fe_sad
//: Player: But it has written to us. What more does it want?
Player: แต่มันก็เขียนมาหาเราแล้วนี่ ยังจะมาถึงที่อีกทำไม
//: Bell: What did you want, that night, with the horse?
Bell: แล้วคืนที่คุณซ้อมกับม้าน่ะ คุณมาหาฉันทำไม
//: Player: To say it to your face.
Player: มาพูดต่อหน้าคุณ #fe_surprised
-> END
