// Where Thursday Went, first scene

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "ผู้เล่าเรื่อง"
//: The Stranger
CONST Stranger = "หญิงแปลกหน้า"

//: Rose
VAR player_name = "โรส"

// The narrator is the town.
VAR stake = "sundays"   // what she plays for Thursday with: sundays, face

CMD PlayMusic lamplight
CMD FadeToBG calendar_street
//: Narrator: Our town lost its Thursday at cards. The mayor had three queens, and the stranger had four.
Narrator: เมืองเราเสียวันพฤหัสไปในวงไพ่ นายกมีควีนสามใบ หญิงแปลกหน้ามีสี่ใบ
//: Narrator: We only did the sum the next morning, and by then it was Friday.
Narrator: กว่าพวกเราจะบวกเลขกันก็เช้าวันรุ่งขึ้น ซึ่งเป็นวันศุกร์ไปเสียแล้ว
//: Narrator: One gets used to six days. There is less washing, and the holidays come sooner.
Narrator: สัปดาห์ละหกวัน อยู่ ๆ ไปก็ชิน ผ้าที่ต้องซักมีน้อยลง วันหยุดก็มาถึงเร็วขึ้น
//: Narrator: Only you never got used to it. You were nine, and your mother was leaning out of a train.
Narrator: มีแต่คุณที่ไม่เคยชิน ตอนนั้นคุณเก้าขวบ แม่คุณชะโงกตัวออกมาจากหน้าต่างรถไฟ
//: Narrator: “I’ll be back on Thursday!” she called. That was on the Monday before the game.
Narrator: “แม่จะกลับมาวันพฤหัส!” แม่ตะโกน นั่นคือวันจันทร์ ก่อนคืนวงไพ่
//: Narrator: Now you print our calendars. Between Wednesday and Friday you leave a gap, as wide as a day.
Narrator: ทุกวันนี้คุณพิมพ์ปฏิทินให้พวกเรา ระหว่างวันพุธกับวันศุกร์ คุณเว้นช่องว่างไว้เท่าหนึ่งวัน
//: Narrator: We have never said a word about it. But we buy them all, and we would know you anywhere.
Narrator: พวกเราไม่เคยพูดถึงมันสักคำ แต่ซื้อทุกแผ่น และอยู่ที่ไหนก็จำคุณได้
CMD OpenFaceCloset
//: Narrator: We’d know the apron, too. It’s full of ink.
Narrator: ผ้ากันเปื้อนของคุณ พวกเราก็จำได้ เปื้อนหมึกทั้งผืน
//: What name hangs above your shop?
CMD EnterName player_name หน้าร้านคุณเขียนชื่อว่าอะไร
//: Narrator: This morning a lady in a very large hat unfolds a card table in front of the bakery.
Narrator: เช้านี้ ผู้หญิงสวมหมวกใบโตคนหนึ่งมากางโต๊ะไพ่หน้าร้านขนมปัง
//: Narrator: We know her at once. In nineteen years she has grown exactly one day older.
Narrator: พวกเราจำเธอได้ทันที สิบเก้าปีผ่านไป เธอแก่ขึ้นหนึ่งวันพอดี
//: Stranger: Good morning. I’ve come about Friday. Does your new mayor play?
Stranger: อรุณสวัสดิ์ค่ะ ฉันมาเรื่องวันศุกร์ นายกคนใหม่เล่นไหมคะ
//: Player: Only the tuba.
Player: เล่นแต่ทูบา
//: Narrator: Behind forty windows, forty of us hold our breath. Friday is when we get paid.
Narrator: หลังหน้าต่างสี่สิบบาน พวกเราสี่สิบคนกลั้นหายใจ วันศุกร์เป็นวันเงินออก
//: Player: I’ll play. For Thursday.
Player: ฉันเล่นเอง เอาวันพฤหัสคืน #fe_angry
//: Stranger: The lady with the gap! Your calendar hangs in my kitchen.
Stranger: คุณคนเว้นช่องนี่เอง! ปฏิทินคุณแขวนอยู่ในครัวฉันเลยนะคะ #fe_happy
//: Stranger: And what will you stake?
Stranger: แล้วคุณจะวางอะไรเป็นเดิมพัน
//: All your Sundays
* [FREE nv1_sundays วันอาทิตย์ทั้งหมดของคุณ]
    //: Narrator: You say it the way one orders two rolls. Above us, the church bell clears its throat.
    Narrator: คุณพูดเหมือนสั่งขนมปังสองก้อน เหนือหัวพวกเรา ระฆังโบสถ์กระแอม
    //: Stranger: All of them? It’s the Saturday evenings that you’ll miss.
    Stranger: ทั้งหมดเลยหรือคะ ถึงเวลานั้น ที่คุณจะคิดถึงคือคืนวันเสาร์ต่างหาก
//: Your mother’s face
* [FREE nv1_face ใบหน้าของแม่คุณ]
    ~ stake = "face"
    //: Narrator: To stake it, you first have to remember it. It takes a while, and that frightens you more than she does.
    Narrator: จะวางเดิมพันได้ คุณต้องนึกมันให้ออกก่อน คุณนึกอยู่นาน และนั่นทำให้คุณกลัวยิ่งกว่ากลัวเธอ
    //: Stranger: A little worn. But I’ll take it.
    Stranger: เลือนไปหน่อย แต่ฉันรับค่ะ
-
//: Player: First show me that you still have Thursday.
Player: ขอดูก่อนว่าวันพฤหัสยังอยู่กับคุณ
//: Narrator: She draws the small suitcase across the table and opens it, just as wide as the gap in your calendars.
Narrator: เธอเลื่อนกระเป๋าเดินทางใบเล็กบนโต๊ะเข้ามา แล้วแง้มออก กว้างเท่าช่องว่างในปฏิทินคุณพอดี
CMD PlayMusic rain
CMD FadeToBG suitcase
//: Narrator: It’s raining in there. It smells of coal and wet wool, and the old lamps that we threw away are burning.
Narrator: ในนั้นฝนกำลังตก มีกลิ่นถ่านหินกับเสื้อไหมพรมเปียก โคมไฟเก่าที่พวกเราทิ้งไปแล้วยังจุดอยู่
//: Stranger: One Thursday, complete. I’ve only worn it once.
Stranger: วันพฤหัสหนึ่งวัน อยู่ครบค่ะ ฉันเพิ่งใส่ไปหนเดียวเอง #fe_happy
//: Narrator: Under the clock stands a woman with a suitcase. She said Thursday, and she has kept her word.
Narrator: ใต้นาฬิกามีผู้หญิงคนหนึ่งยืนถือกระเป๋าเดินทาง เธอบอกว่าวันพฤหัส และเธอก็รักษาคำพูด
{ stake == "face":
    //: Narrator: You had remembered everything correctly, except for the gap between her teeth.
    Narrator: คุณนึกถูกหมดทุกอย่าง ยกเว้นช่องระหว่างฟันหน้าของเธอ
- else:
    //: Narrator: She is wearing her Sunday coat. She must have put it on for you.
    Narrator: เธอสวมเสื้อโค้ตตัวที่เก็บไว้ใส่วันอาทิตย์ คงใส่มาเพื่อคุณ
}
//: Narrator: She is exactly as old as you are now.
Narrator: เธออายุเท่าคุณตอนนี้พอดี
//: Stranger: Look, but don’t touch. I’m shuffling.
Stranger: ดูได้ แต่ห้ามจับ ฉันสับไพ่อยู่
//: Step into Thursday
* [PRICE_TIER 1 ID nv1_inside ก้าวเข้าไปในวันพฤหัส]
    CMD FadeToBG umbrella
    //: Narrator: You put one foot in, as one does with cold water. Then you are standing on the platform, next to her.
    Narrator: คุณหย่อนเท้าลงไปข้างหนึ่งเหมือนลองน้ำเย็น แล้วคุณก็มายืนอยู่บนชานชาลา ข้าง ๆ เธอ
    //: Narrator: She holds half of her umbrella over you. “Are you waiting for somebody, too?”
    Narrator: เธอขยับร่มมาให้คุณครึ่งหนึ่ง “มารอใครเหมือนกันหรือคะ”
    //: Player: For nineteen years.
    Player: รอมาสิบเก้าปีแล้วค่ะ #fe_shy
    //: Narrator: “Then it must be somebody nice,” she says, and shares a hot chestnut with you.
    Narrator: “งั้นเขาต้องเป็นคนดีมากแน่ ๆ” เธอว่า แล้วบิเกาลัดร้อน ๆ ให้คุณครึ่งเม็ด
    CMD FadeToBG suitcase
    //: Stranger: I said don’t touch.
    Stranger: บอกแล้วใช่ไหมคะ ว่าห้ามจับ #fe_angry
    //: Narrator: A hand pulls you out by the collar. You have wet hair and half a chestnut.
    Narrator: มีมือมาคว้าคอเสื้อดึงคุณออกไป คุณเหลือผมเปียก ๆ กับเกาลัดครึ่งเม็ด
//: Hold out your hand to her
* [FREE nv1_hand ยื่นมือลงไปหาเธอ]
    //: Narrator: She isn’t surprised by a hand out of the clouds. She thinks it looks cold, and lends it her glove.
    Narrator: มีมือยื่นลงมาจากเมฆ เธอไม่ตกใจเลย เธอแค่เห็นว่ามือนั้นดูหนาว จึงให้ยืมถุงมือ
//: Call out to her
* [FREE nv1_call ตะโกนเรียกเธอ]
    //: Narrator: Down there, your voice is thunder. She looks up at you, and opens her umbrella.
    Narrator: ข้างล่างนั้น เสียงคุณคือฟ้าร้อง เธอเงยหน้ามองขึ้นมาที่คุณ แล้วก็กางร่ม
-
CMD FadeToBG calendar_street
//: Narrator: Then, out of the suitcase, we hear her ask the porter: “Has nobody come to fetch me?”
Narrator: แล้วพวกเราก็ได้ยินเสียงเธอจากในกระเป๋า ถามคนยกของว่า “ไม่มีใครมารับฉันเลยหรือคะ”
//: Stranger: Well, {player_name}? Shall I deal?
Stranger: ว่าไงคะ {player_name} แจกไพ่เลยไหม
-> END
