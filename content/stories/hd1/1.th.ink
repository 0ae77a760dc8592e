// The House Gives Notice, chapter 1: Number Nine

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "ผู้เล่าเรื่อง"
//: Number Nine
CONST House = "บ้านเลขที่เก้า"

//: Hanna
VAR player_name = "ฮันนา"

VAR paint = false           // offered to paint her

CMD PlayMusic rain
CMD FadeToBG gap
//: Narrator: You come home. Between number seven and number eleven there is grass.
Narrator: คุณกลับถึงบ้าน ระหว่างเลขที่เจ็ดกับเลขที่สิบเอ็ดมีแต่หญ้า
//: Narrator: On the grass: your bed, your toothbrush and the hall mirror.
Narrator: บนหญ้ามีเตียงของคุณ แปรงสีฟันของคุณ กับกระจกจากโถงทางเดิน
CMD OpenFaceCloset
//: Narrator: Your neighbour saw it go. Towards the station, she says, and rather fast.
Narrator: เพื่อนบ้านเห็นมันเดินออกไป เธอว่ามันไปทางสถานี ท่าทางรีบเสียด้วย
CMD FadeToBG platform
//: House: Please, no scenes. I’ve left you the mirror.
House: ขอร้องล่ะ อย่าโวยวาย กระจกฉันก็ทิ้งไว้ให้แล้ว #hidden_name
//: Player: Do we know each other?
Player: เรารู้จักกันเหรอคะ
//: House: You’ve lived in me for six years.
House: คุณอยู่ในตัวฉันมาหกปี #hidden_name
//: Narrator: She smells of your staircase. Under her arm she’s carrying your doormat.
Narrator: ตัวเธอมีกลิ่นบันไดบ้านคุณ ใต้แขนหนีบพรมเช็ดเท้าของคุณไว้
//: Player: You’re my house.
Player: คุณคือบ้านของฉัน #fe_surprised
//: House: I was. I’m going to the sea. For ninety years I’ve been looking at a lamp post.
House: เคยเป็น ฉันจะไปทะเล มองเสาไฟต้นเดียวมาเก้าสิบปีแล้ว
//: House: You never even changed the name on the bell. What’s yours?
House: แม้แต่ชื่อตรงกริ่งคุณก็ไม่เคยเปลี่ยน สรุปแล้วคุณชื่ออะไร
//: What belongs on the bell?
CMD EnterName player_name ตรงกริ่งควรเขียนชื่ออะไร
//: House: {player_name}. So that’s who it was.
House: {player_name} อ๋อ คนนี้นี่เอง
//: Player: Stay. Please.
Player: อยู่ต่อเถอะ ฉันขอร้อง #fe_sad
//: House: What are you offering?
House: แล้วคุณมีอะไรมาเสนอ
//: “I’ll paint you.”
* [FREE hd1_paint “ฉันจะทาสีให้”]
  ~ paint = true
  //: House: What colour?
  House: สีอะไร
  //: Player: White?
  Player: ขาว... ไหม
  //: House: You’d say that to any house.
  House: คุณก็พูดแบบนี้กับบ้านทุกหลังนั่นแหละ #fe_sad
//: “I’ll sing more often.”
* [FREE hd1_sing “ฉันจะร้องเพลงบ่อยขึ้น”]
  //: House: You sing in the bath. I have other rooms.
  House: คุณร้องแต่ในห้องน้ำ ฉันมีห้องอื่นด้วยนะ #fe_sad
-
//: House: You’ve never once been in the blue room.
House: ห้องสีฟ้า คุณไม่เคยเข้าไปเลยสักครั้ง
//: Player: There is no blue room.
Player: บ้านเราไม่มีห้องสีฟ้านี่
//: House: You see?
House: เห็นไหมล่ะ
CMD ChangeInnerMonologueMode 1
//: Player: Kitchen, bath, bedroom, boxes. Four rooms. From the street, five windows.
Player: ครัว ห้องน้ำ ห้องนอน ห้องเก็บของ สี่ห้อง แต่มองจากถนน มีหน้าต่างห้าบาน
CMD ChangeInnerMonologueMode 0
//: Narrator: The train whistles. She gives you the doormat.
Narrator: รถไฟเปิดหวูด เธอยื่นพรมเช็ดเท้าคืนให้คุณ
//: Hold her by the sleeve
* [FREE hd1_hold ดึงแขนเสื้อเธอไว้]
  //: Narrator: It feels like wallpaper. Underneath, something is warm.
  Narrator: ผ้านั้นจับแล้วเหมือนวอลเปเปอร์ ข้างใต้มีอะไรอุ่น ๆ
//: Knock
* [FREE hd1_knock เคาะ]
  //: Narrator: You knock on her shoulder, twice. From inside, somebody knocks back.
  Narrator: คุณเคาะไหล่เธอสองที ข้างในมีคนเคาะตอบ
-
{ paint:
  //: House: He wanted blue. You wanted white. That’s how it began.
  House: เขาอยากได้สีฟ้า คุณอยากได้สีขาว เรื่องมันเริ่มจากตรงนั้น
- else:
  //: House: He likes it when you sing. He puts his ear to the wall.
  House: เขาชอบเวลาคุณร้องเพลงนะ เขาเอาหูแนบผนังฟังตลอด
}
//: Player: Who? I live alone.
Player: ใคร ฉันอยู่คนเดียวนะ #fe_surprised
//: House: You moved in together.
House: ก็ย้ายเข้ามาพร้อมกันนี่
-> END
