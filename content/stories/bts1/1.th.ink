// Word for Word, chapter 1: You Do Both Voices

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "ผู้เล่าเรื่อง"
//: Amara
CONST Amara = "อมารา"
//: Milo
CONST Milo = "ไมโล"

//: Judith
VAR player_name = "จูดิธ"

VAR exact = false           // told him what she thinks of his singing

CMD PlayMusic waltz
CMD FadeToBG dining_room
//: Narrator: They’ve been happily married for a year, without one word in common.
Narrator: สองคนนี้ครองรักกันหวานชื่นมาหนึ่งปี ทั้งที่พูดกันไม่รู้เรื่องสักคำ
//: Narrator: For their anniversary they’ve hired an interpreter.
Narrator: วันครบรอบ พวกเขาจ้างล่าม
//: Narrator: “An interpreter has no face,” says your rule book.
Narrator: “ล่ามต้องไม่มีหน้าตา” คู่มือของคุณเขียนไว้แบบนั้น
CMD OpenFaceCloset
//: Amara: At last! What’s your name? You’ll hear things I don’t tell my mother.
Amara: มาสักที! คุณชื่ออะไรคะ เดี๋ยวคุณจะได้ฟังเรื่องที่ฉันไม่เคยเล่าให้แม่ฟัง
//: What is the interpreter called?
CMD EnterName player_name ล่ามชื่ออะไร
//: Amara: {player_name}, ask him why he puts salt in my coffee.
Amara: {player_name} ช่วยถามเขาทีว่าทำไมต้องใส่เกลือในกาแฟฉัน
//: Player: She’s asking about the salt in her coffee.
Player: เธอถามเรื่องเกลือในกาแฟค่ะ
//: Milo: She loves it! On the first morning she wept for joy.
Milo: เธอชอบมากครับ! เช้าวันแรกเธอดื่มแล้วถึงกับน้ำตาไหล #fe_happy
//: Player: He thinks you love it.
Player: เขานึกว่าคุณชอบค่ะ
//: Amara: For a year I thought it was his religion.
Amara: ฉันก็นึกมาทั้งปีว่าเป็นศาสนาของเขา #fe_surprised
//: Amara: And at night he sings for me. Tell him it’s terrible.
Amara: แล้วตอนกลางคืนเขาชอบร้องเพลงให้ฟัง บอกเขาทีว่าแย่มาก
//: Translate every word
* [FREE bt1_exact แปลทุกคำ]
  ~ exact = true
  //: Player: She says your singing is terrible.
  Player: เธอบอกว่าคุณร้องเพลงแย่มากค่ะ
  //: Milo: I know. But it makes her laugh.
  Milo: ผมรู้ครับ แต่เธอหัวเราะทุกที #fe_shy
//: Translate it kindly
* [FREE bt1_kind แปลให้นุ่มนวล]
  //: Player: She says your singing is unforgettable.
  Player: เธอบอกว่าเสียงร้องของคุณลืมไม่ลงค่ะ
  //: Milo: Then tonight I’ll do all the verses.
  Milo: งั้นคืนนี้ผมจัดให้ครบทุกท่อนเลย #fe_happy
-
//: Milo: Say I hate her soup. No! Say I’d die for her.
Milo: บอกเธอว่าผมเกลียดซุปเธอ เฮ้ย ไม่! บอกว่าผมยอมตายเพื่อเธอ
//: Translate the soup
* [FREE bt1_soup แปลเรื่องซุป]
  //: Player: He hates your soup.
  Player: เขาเกลียดซุปคุณค่ะ
  //: Amara: So do I! Who has been eating it all year?
  Amara: ฉันก็เกลียด! แล้วทั้งปีนี้ใครเป็นคนกิน #fe_surprised
//: Translate the dying
* [FREE bt1_die แปลเรื่องยอมตาย]
  //: Player: He says he’d die for you.
  Player: เขาบอกว่ายอมตายเพื่อคุณค่ะ
  //: Amara: He needn’t. He eats my soup.
  Amara: ไม่ต้องถึงขั้นนั้นหรอก เขากินซุปฉันอยู่แล้ว #fe_shy
-
//: Narrator: Over the cake they have their first quarrel. You do both voices.
Narrator: พอถึงเค้ก ทั้งคู่ก็ทะเลาะกันเป็นครั้งแรก คุณพากย์ทั้งสองเสียง
CMD PlayMusic night
//: Narrator: Amara goes to ask the band for a song. Milo leans across the table.
Narrator: อมาราเดินไปขอเพลงกับวงดนตรี ไมโลโน้มตัวข้ามโต๊ะมาหาคุณ
//: Milo: I’ve learned her language. Eleven months, in the cellar.
Milo: ผมแอบเรียนภาษาเธอครับ สิบเอ็ดเดือน ในห้องใต้ดิน #fe_shy
//: Player: You understand her?
Player: คุณฟังเธอออกเหรอคะ #fe_surprised
//: Milo: I’ve understood every word, all evening. It was meant to be her present.
Milo: คืนนี้ผมฟังออกทุกคำ กะว่าจะเป็นของขวัญให้เธอ
{ exact:
  //: Milo: “Terrible.” I heard it twice. You said it more kindly.
  Milo: “แย่มาก” ผมได้ยินตั้งสองรอบ ของคุณฟังนุ่มนวลกว่า #fe_sad
- else:
  //: Milo: She said “terrible”. You said “unforgettable”. Thank you.
  Milo: เธอพูดว่า “แย่มาก” คุณพูดว่า “ลืมไม่ลง” ขอบคุณนะครับ #fe_sad
}
//: Player: Then give it to her!
Player: งั้นก็ให้ของขวัญเธอสิคะ!
//: Milo: Now? Not a word to her.
Milo: ให้ตอนนี้เนี่ยนะครับ อย่าบอกเธอแม้แต่คำเดียว
//: Narrator: He goes to look for her. She comes back by the other door.
Narrator: เขาเดินออกไปตามหาเธอ เธอกลับเข้ามาทางประตูอีกบาน
//: Amara: Quick! I have a present for him, and now I can’t give it to him.
Amara: เร็วเข้า! ฉันมีของขวัญจะให้เขา แต่ตอนนี้ให้ไม่ได้แล้ว #fe_sad
//: Player: Please, not you as well.
Player: อย่าบอกนะคะว่าคุณก็ด้วย
//: Amara: I’ve understood every word, all evening. Not a word to him.
Amara: คืนนี้ฉันฟังออกทุกคำ อย่าบอกเขาแม้แต่คำเดียว
-> END
