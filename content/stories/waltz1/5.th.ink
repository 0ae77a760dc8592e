// A Waltz for Thieves, chapter 5: At the Cleaner’s

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "ผู้เล่าเรื่อง"
//: Noel
CONST NoelSunday = "โนเอล"
//: Zola
CONST Zola = "โซลา"
//: Finn
CONST Finn = "ฟินน์"
//: Vera
CONST VeraSunday = "วีรา"
//: Tilda
CONST Tilda = "ทิลดา"

//: Rose
VAR player_name = "โรส"

// from chapters 1 to 4
VAR tool = "thread"
VAR robbed_him = false
VAR last_act = "wz1_page"
VAR told_vera = false
VAR told_jeweller = false

VAR dress = "wz1_blouse"          // what she wears to confess: wz1_blouse, wz2_nineteen, wz5_sunday
VAR drove_past = false            // didn't stop for the necklace
VAR through_window = "umbrella"   // what she gave her grandmother: umbrella, ticket, cake

CMD PlayMusic morning
CMD ForceWearOutfit wz1_blouse
CMD FadeToBG street
//: Narrator: On Saturday, at ten past eight, somebody rings you up from a pantry.
Narrator: วันเสาร์ แปดโมงสิบนาที โนเอลแอบโทรมาจากห้องเก็บอาหาร เขาสารภาพกับยายแล้ว แต่พูดกับขวดเกลือเป็นส่วนใหญ่
CMD AudioCall Bundle noel_breakfast CharacterName NoelSunday PriceTier 0
//: Zola: Well? What did she do to him?
Zola: แล้วยายทำอะไรเขา
//: Player: She gave him an egg.
Player: ให้ไข่ต้มเขาฟองหนึ่ง
//: Zola: Is that good?
Zola: แปลว่าดีเหรอ
//: Player: It was hers.
Player: ฟองนั้นของยายเองเลยนะ #fe_happy
//: Narrator: On Sunday at three, Zola is being your grandmother.
Narrator: วันอาทิตย์ บ่ายสามโมง โซลารับบทเป็นยายของคุณ
//: Zola: Again. And look at me, not at the cake.
Zola: เอาใหม่ แล้วมองหน้าฉัน ไม่ใช่มองเค้ก
//: “Gran, nine years ago I...”
* [FREE wz5_gran “ยาย เก้าปีก่อน หนู...”]
    //: Player: Gran, nine years ago I... Is that marzipan?
    Player: ยาย เก้าปีก่อน หนู... นั่นครีมสดใช่ไหม #fe_surprised
//: “Is that marzipan?”
* [FREE wz5_marzipan “นั่นครีมสดใช่ไหม”]
    //: Player: Is that marzipan?
    Player: นั่นครีมสดใช่ไหม #fe_surprised
    //: Zola: You’ve left out nine years.
    Zola: แกข้ามไปเก้าปีนะ #fe_angry
-
//: Finn: Don’t touch it! It’s not for eating. It’s for confessing.
Finn: อย่าแตะ! ก้อนนี้ไม่ได้ไว้กิน ไว้สารภาพ #fe_surprised
//: Narrator: On the cake it says “80”, and below that, very small, “sorry”.
Narrator: บนเค้กเขียนว่า “80” ข้างล่างมีตัวจิ๋วเขียนว่า “ขอโทษ”
//: Finn: I didn’t know how far you’d get.
Finn: ผมไม่รู้ว่าคุณจะพูดไปได้ถึงไหน #fe_shy
//: Player: How did you begin, Noel?
Player: โนเอล ตอนนั้นคุณเริ่มยังไง
//: NoelSunday: “Dear Grandmother, the weather is fine.”
NoelSunday: “สวัสดีครับยาย ที่นี่อากาศดี” #fe_shy
//: Zola: That’s a postcard.
Zola: นั่นมันโปสการ์ด
//: NoelSunday: She said that, too.
NoelSunday: ยายก็ว่างั้นครับ
//: Zola: And what does one wear to a confession?
Zola: แล้วไปสารภาพผิดนี่เขาใส่ชุดอะไรกัน
//: Player: Nothing with pockets.
Player: อะไรก็ได้ที่ไม่มีกระเป๋า
CMD OpenCloset sunday wz1_blouse dress
{ dress:
- "wz2_nineteen":
    //: Zola: You’ve kept that?
    Zola: แกยังเก็บตัวนี้ไว้อีกเหรอ #fe_surprised
    //: Player: It was there. It’s my witness.
    Player: วันนั้นมันก็อยู่ด้วย ฉันเอามาเป็นพยาน
- "wz5_sunday":
    //: NoelSunday: I was going to say something. It’s gone.
    NoelSunday: เมื่อกี้ผมจะพูดอะไรนะ... ลืมไปแล้วครับ #fe_surprised
    //: Player: She made it for me, for an occasion. There’s never been one.
    Player: ยายตัดให้ไว้ใส่ในโอกาสพิเศษ แต่ไม่เคยมีโอกาสสักที #fe_shy
- else:
    //: Zola: You wore that to my wedding.
    Zola: ตัวนี้แกใส่ไปงานแต่งฉันนี่
    //: Player: We didn’t stay long.
    Player: เราอยู่กันแป๊บเดียวเอง
}
//: Zola: And that’s my umbrella. You stole it in May.
Zola: แล้วนั่นก็ร่มฉัน ที่แกฉกไปเมื่อเดือนพฤษภา #fe_angry
//: Player: Borrowed.
Player: เขาเรียกว่ายืม

CMD FadeToBG small_kitchen
CMD Breadcrumb 1
//: Narrator: Four o’clock. The stool is there, and on the wall a pale patch, as big as a piano.
Narrator: สี่โมงเย็น เก้าอี้เปียโนยังอยู่ ส่วนเปียโนเหลือแค่รอยซีด ๆ บนผนัง
//: NoelSunday: Nobody here. But both cups are still warm.
NoelSunday: ไม่มีใครอยู่ครับ แต่ถ้วยชายังอุ่นทั้งสองใบ #fe_surprised
//: Player: She never goes out on Sundays.
Player: วันอาทิตย์ยายไม่เคยออกไปไหนนะ
//: Narrator: On the table stands the tin.
Narrator: บนโต๊ะมีกล่องใบนั้นวางอยู่
CMD ShowItem tin
{ tool:
- "scissors":
    //: Player: Her scissors go here. Forty wedding dresses, one groom and thirty-nine rolls.
    Player: กรรไกรของยาย คืนที่เดิม ผ่านมาแล้วสี่สิบชุดเจ้าสาว หนึ่งเจ้าบ่าว กับขนมปังสามสิบเก้าก้อน
- "magnet":
    //: Player: Her magnet goes here. It can do rolls now, too.
    Player: แม่เหล็กของยาย คืนที่เดิม ตอนนี้ดูดขนมปังเป็นแล้วด้วย
- else:
    //: Player: Her thread goes here. There’s still enough for a tenor.
    Player: ด้ายของยาย คืนที่เดิม ยังเหลือพอรั้งกางเกงพระเอกได้อีกตัว
}
//: Player: Buttons. Smaller buttons. And the bottom that isn’t one.
Player: กระดุม กระดุมเม็ดเล็กกว่า แล้วก็ก้นกล่องที่ไม่ใช่ก้นกล่อง
//: Narrator: There’s no necklace under it. There are five little stones, and two notes.
Narrator: ใต้นั้นไม่มีสร้อย มีแต่หินเม็ดจิ๋วห้าเม็ด กับกระดาษสองแผ่น
//: NoelSunday: “For the young man. His change.” Is that glass?
NoelSunday: “เงินทอนของพ่อหนุ่ม” นี่แก้วเหรอครับ #fe_shy
//: Player: It’s cold.
Player: มันเย็น #fe_surprised
CMD RandomReward wz5_stones Diamonds 5
//: NoelSunday: And the other note?
NoelSunday: แล้วอีกแผ่นล่ะครับ
//: Player: “It’s at the cleaner’s.”
Player: “อยู่ร้านซักแห้ง”
//: NoelSunday: On a Sunday?
NoelSunday: วันอาทิตย์เนี่ยนะครับ
//: Player: She’s sold it.
Player: ยายขายมันไปแล้ว #fe_surprised
//: NoelSunday: How do you know?
NoelSunday: รู้ได้ไงครับ
//: Player: I invented that sentence.
Player: ประโยคนี้ฉันแต่งเอง #fe_shy

// The morning when she said it.
CMD LockCloset
CMD ForceWearOutfit wz2_nineteen
CMD ForceWearHaircut ponytail
CMD ChangeRecallMode 1
CMD PlayMusic night
CMD FadeToBG piano_kitchen
//: Narrator: Nine years ago, at this table. There was a piano then.
Narrator: เก้าปีก่อน ที่โต๊ะตัวนี้ ตอนนั้นยังมีเปียโน
//: Tilda: Where’s my necklace?
Tilda: สร้อยยายไปไหนล่ะลูก
//: Player: At the cleaner’s.
Player: อยู่ร้านซักแห้งค่ะ #fe_shy
//: Tilda: At the cleaner’s?
Tilda: ร้านซักแห้งหรือ #fe_surprised
//: Player: It was very dirty.
Player: มันสกปรกมากค่ะ
//: Narrator: She buttered a slice of bread, right into the corners.
Narrator: ยายทาเนยบนขนมปังแผ่นหนึ่ง ทาจนสุดทุกมุม
//: Tilda: Then put on a coat when you go and fetch it. One never knows how far it is.
Tilda: งั้นตอนไปรับก็ใส่เสื้อโค้ตไปด้วยนะลูก ไม่รู้มันไกลแค่ไหน
CMD ChangeRecallMode 0
CMD FadeToBG small_kitchen
CMD ForceWearFormerOutfit
CMD ForceWearFormerHaircut
CMD UnlockCloset

//: NoelSunday: What is it?
NoelSunday: มีอะไรครับ
//: Player: She made me take a coat.
Player: ยายให้ฉันใส่เสื้อโค้ตไป #fe_surprised
//: NoelSunday: Did you need it?
NoelSunday: แล้วได้ใช้ไหมครับ
//: Player: For nine days.
Player: ใช้ทั้งเก้าวัน #fe_sad
CMD ChangePhoneMode 1
//: Finn: You didn’t hear this from me. Two old ladies have just bought forty rolls, for a journey.
Finn: ผมไม่ได้เป็นคนบอกนะ เมื่อกี้คุณยายสองคนมาซื้อขนมปังสี่สิบก้อน ไว้กินระหว่างเดินทาง
//: Player: What journey?
Player: เดินทางไปไหน #fe_surprised
//: Finn: The ten past four. They wanted to know if it has windows.
Finn: ขบวนสี่โมงสิบ เห็นถามกันด้วยว่ามีหน้าต่างไหม
CMD ChangePhoneMode 0
//: NoelSunday: It’s two minutes past.
NoelSunday: นี่สี่โมงสองนาทีแล้วครับ #fe_surprised

CMD PlayMusic suspense
CMD FadeToBG street
CMD Breadcrumb 2
//: Zola: You drove when I ran away from my wedding. Now hold on to something.
Zola: ตอนฉันหนีงานแต่งของตัวเอง แกเป็นคนขับรถ คราวนี้ตาฉัน หาอะไรเกาะไว้ #fe_happy
//: Narrator: There’s still some hedge on the van. It takes the corner on two wheels.
Narrator: รถตู้ยังมีพุ่มไม้ติดอยู่หน่อยหนึ่ง มันเข้าโค้งแบบสองล้อ
//: Zola: There! In the shop window!
Zola: นั่นไง! ในตู้โชว์ร้านนั้น! #fe_surprised
CMD ShowItem necklace
CMD TimerStart 6 2
//: Zola: Quick, do I stop?
Zola: เร็ว จะให้จอดไหม #fe_surprised
//: “Stop!”
* [FREE wz5_stop “จอด!”]
    //: Narrator: You press your nose against the glass. “Closed on Sundays.”
    Narrator: คุณเอาจมูกแนบกระจก “หยุดทุกวันอาทิตย์”
    //: NoelSunday: What does he want for it?
    NoelSunday: เขาขายเท่าไหร่ครับ
    //: Player: Our train. Drive!
    Player: แลกกับรถไฟเราทั้งขบวน ออกรถเลย! #fe_angry
//: “Drive on!”
* [FREE wz5_drive “ขับต่อไป!”]
    ~ drove_past = true
    //: Zola: You broke into a house for that!
    Zola: แกงัดบ้านเขาก็เพราะไอ้นั่นนะ! #fe_surprised
    //: Player: Not for that. Drive!
    Player: ไม่ใช่เพราะไอ้นั่นสักหน่อย ไปเร็ว! #fe_angry
-
CMD PlayMusic rain
CMD FadeToBG platform
CMD Breadcrumb 3
//: Narrator: Eight minutes past four. Otto has carried the suitcases. He’s crying into his sandwich.
Narrator: สี่โมงแปดนาที ออตโตแบกกระเป๋ามาส่ง กำลังร้องไห้ใส่แซนด์วิช
//: VeraSunday: You’re early. You should be in the kitchen, making a speech.
VeraSunday: มาก่อนเวลานี่ ป่านนี้ต้องอยู่ในครัว กล่าวอะไรสั้น ๆ กันอยู่สิ
//: NoelSunday: Grandmother! Where are you going?
NoelSunday: ยาย! จะไปไหนกันครับ #fe_surprised
//: VeraSunday: To Lisbon. I’ve read so much about it.
VeraSunday: ลิสบอน อ่านเรื่องมันมาเยอะแล้ว #fe_happy
//: NoelSunday: Ah.
NoelSunday: อ้อ #fe_shy
{ told_jeweller:
    //: VeraSunday: And she has the window seat. Your young lady talked first.
    VeraSunday: แล้วยายเขาก็ได้นั่งริมหน้าต่าง แม่หนูของแกดันพูดก่อน #fe_angry
    //: Player: But that was to the jeweller.
    Player: แต่หนูพูดกับช่างเพชรนะ #fe_surprised
    //: Tilda: She told me.
    Tilda: ช่างเพชรมาเล่าให้ยายฟังจ้ะ #fe_happy
- else:
    //: VeraSunday: And I have the window seat. You talked first. With your mouth full.
    VeraSunday: แล้วยายก็ได้นั่งริมหน้าต่าง แกพูดก่อน ทั้งที่ขนมปังเต็มปาก #fe_happy
    //: Tilda: We change at the border.
    Tilda: พอถึงชายแดนก็สลับที่กันจ้ะ
}
{ told_vera:
    //: NoelSunday: Why did you give me your egg?
    NoelSunday: ทำไมยายยกไข่ต้มของยายให้ผมครับ #fe_shy
    //: VeraSunday: I’d heard that you were afraid of breakfast.
    VeraSunday: ได้ข่าวว่าแกกลัวข้าวเช้า
}
//: VeraSunday: I’ll write to you every Sunday.
VeraSunday: ยายจะเขียนถึงแกทุกวันอาทิตย์
//: NoelSunday: There’s no post on Sundays.
NoelSunday: วันอาทิตย์ไปรษณีย์หยุดครับ
//: VeraSunday: That never stopped you.
VeraSunday: แกยังส่งมาได้ทุกอาทิตย์เลย #fe_happy
//: NoelSunday: Nor you.
NoelSunday: ยายก็ยังตอบได้ทุกอาทิตย์เลยครับ #fe_shy
//: VeraSunday: And here. One key for you, and one for her. The house needs two.
VeraSunday: เอ้านี่ กุญแจของแกดอกหนึ่ง ของแม่หนูดอกหนึ่ง บ้านหลังนี้ต้องใช้สองคน
CMD ShowItem keyring
//: NoelSunday: Grandfather used to call that...
NoelSunday: ตาเคยเรียกมันว่า...
//: VeraSunday: I know what he called it.
VeraSunday: ยายรู้ว่าตาเรียกว่าอะไร #fe_happy
{ dress:
- "wz2_nineteen":
    //: Tilda: I know those dungarees. They went out early one morning, with a hand in the pocket.
    Tilda: ยายจำเอี๊ยมตัวนี้ได้ เช้าวันหนึ่งมันออกจากบ้านไปแต่มืด มือซุกอยู่ในกระเป๋า #fe_sad
- "wz5_sunday":
    //: Tilda: You’re wearing it! What’s the occasion?
    Tilda: ใส่ตัวนั้นด้วย! โอกาสอะไรล่ะลูก #fe_surprised
    //: Player: You are.
    Player: ยายไงคะ #fe_shy
- else:
    //: Tilda: Your top button is loose. Come here.
    Tilda: กระดุมเม็ดบนจะหลุดแล้ว มานี่ซิลูก
    //: Narrator: She sews it on through the train window, and bites off the thread.
    Narrator: ยายเย็บให้ทางหน้าต่างรถไฟ แล้วใช้ฟันกัดด้ายขาด
}
//: Player: You’ve sold the necklace!
Player: ยายขายสร้อยไปแล้ว!
//: Tilda: Didn’t you find my note?
Tilda: ไม่เห็นกระดาษที่ยายเขียนไว้หรือ
//: Player: That’s my sentence.
Player: นั่นมันประโยคของหนู #fe_angry
//: Tilda: Is it?
Tilda: งั้นหรือจ๊ะ
//: Player: And you wanted to wear it today.
Player: แล้ววันนี้ยายก็อยากใส่มันด้วย #fe_sad
//: Tilda: With that clasp?
Tilda: ตะขอแบบนั้นน่ะหรือ #fe_surprised
//: Player: It’s in the shop window. I’ve seen it.
Player: มันอยู่ในตู้โชว์ร้านนั้น หนูเห็นมากับตา
{ drove_past:
    //: Tilda: And you didn’t stop?
    Tilda: แล้วไม่จอดหรือ
    //: Player: I was in a hurry.
    Player: หนูรีบ #fe_shy
- else:
    //: Tilda: I know. It has left a mark on your nose.
    Tilda: ยายรู้ รอยกระจกยังติดจมูกหนูอยู่เลย
}
//: Tilda: The man with the scales still remembered you. He gave you far too little, that time.
Tilda: คนขายที่มีตาชั่งน่ะ เขายังจำหนูได้ คราวนั้นเขากดราคาหนูไว้เยอะ
//: Tilda: So I went in and fetched the rest.
Tilda: ยายเลยเข้าไปเอาส่วนที่เหลือ
//: Narrator: You had prepared four sentences. You can’t find any of them.
Narrator: คุณเตรียมมาสี่ประโยค ตอนนี้หาไม่เจอสักประโยค
//: NoelSunday: But whose is it, really?
NoelSunday: แล้วจริง ๆ สร้อยเป็นของใครกันแน่ครับ
//: Tilda: My grandmother’s.
Tilda: ของยายของยายจ้ะ
//: Player: She gave it to you.
Player: แล้วท่านก็ยกให้ยาย
//: Tilda: She thought it was at the cleaner’s.
Tilda: ท่านนึกว่ามันอยู่ร้านซักแห้ง
//: Narrator: Somewhere up ahead, somebody blows a whistle.
Narrator: ที่หัวขบวน มีคนเป่านกหวีด
//: Player: Did you ever tell her?
Player: แล้วยายเคยบอกท่านไหม #fe_surprised
//: Tilda: I was going to. On a Sunday.
Tilda: ว่าจะบอกจ้ะ วันอาทิตย์สักวัน #fe_sad
//: Narrator: The train begins to move. You walk along beside it.
Narrator: รถไฟเริ่มขยับ คุณเดินตามไปข้าง ๆ
CMD StartChooseItem One thing fits through the window
* [FREE wz5_umbrella umbrella]
    //: Player: Take this. It rains there. For nine days.
    Player: เอานี่ไปด้วย ที่นั่นฝนตก ตั้งเก้าวัน #fe_sad
    //: Zola: That’s my umbrella!
    Zola: นั่นร่มฉัน! #fe_surprised
* [FREE wz5_ticket ticket]
    ~ through_window = "ticket"
    //: Narrator: A tram ticket. You don’t trust pockets today, so it was in your shoe.
    Narrator: ตั๋วรถรางหนึ่งใบ วันนี้คุณไม่ไว้ใจกระเป๋า เลยเก็บไว้ในรองเท้า
    //: Player: It’s still good for one ride. Sit on the left.
    Player: ยังขึ้นได้อีกเที่ยวหนึ่ง นั่งฝั่งซ้ายนะยาย #fe_sad
* [FREE wz5_cake cake]
    ~ through_window = "cake"
    //: Narrator: Half of it fits. It’s the half that says “sorry”.
    Narrator: เข้าไปได้ครึ่งก้อน ครึ่งที่เขียนว่า “ขอโทษ”
    //: Tilda: Is that marzipan?
    Tilda: นั่นครีมสดใช่ไหม #fe_surprised
-
//: Tilda: And Lisbon? Was it worth it?
Tilda: แล้วลิสบอนล่ะลูก คุ้มไหม
//: Player: Not by myself.
Player: ไปคนเดียวไม่คุ้มค่ะ #fe_sad
//: Narrator: Now you have to run.
Narrator: ตอนนี้คุณต้องวิ่งแล้ว
//: Player: Gran, nine years ago I...
Player: ยาย เก้าปีก่อน หนู...
//: Tilda: I know. It was very dirty.
Tilda: ยายรู้ มันสกปรกมาก #fe_happy
//: Narrator: Then there’s no more platform.
Narrator: แล้วชานชาลาก็หมดลงตรงนั้น
{ through_window:
- "umbrella":
    //: Narrator: Far away, an umbrella opens inside a train.
    Narrator: ไกลออกไป มีร่มคันหนึ่งกางออกในรถไฟ
- "ticket":
    //: Narrator: Far away, two old ladies are moving over to the left.
    Narrator: ไกลออกไป คุณยายสองคนกำลังย้ายไปนั่งฝั่งซ้าย
- else:
    //: Narrator: Far away, two old ladies are looking for a fork.
    Narrator: ไกลออกไป คุณยายสองคนกำลังหาส้อม
}
{ last_act:
- "wz1_countess":
    //: Zola: One line.
    Zola: ใช้แค่ประโยคเดียว #fe_sad
    //: Player: It’s a very good line.
    Player: แต่ประโยคนั้นดีมาก #fe_happy
- "wz1_carmen":
    //: Zola: She’s run away.
    Zola: นางหนีไปแล้ว #fe_surprised
    //: Player: I always thought she would.
    Player: ฉันนึกอยู่แล้วว่านางจะหนี #fe_happy
- else:
    //: Zola: Are you crying?
    Zola: แกร้องไห้เหรอ
    //: Player: It’s raining. It could happen to anybody.
    Player: ฝนตกนี่ ใคร ๆ ก็เป็นกันได้ #fe_happy
}
{ through_window == "cake":
    //: Zola: I’ll wait in the van. I’m used to it.
    Zola: ฉันไปรอในรถตู้นะ ชินแล้ว
- else:
    //: Zola: I’ll wait in the van. Somebody has to eat the “sorry”.
    Zola: ฉันไปรอในรถตู้นะ ต้องมีคนกิน “ขอโทษ” ให้หมด
}
CMD Breadcrumb 4
{ robbed_him:
    //: NoelSunday: I’m still your guest, by the way. You have my card.
    NoelSunday: ผมยังเป็นแขกที่คุณพามาอยู่นะครับ บัตรผมอยู่กับคุณ
- else:
    //: NoelSunday: One dance, you said. Then we break it off.
    NoelSunday: ไหนว่าเพลงเดียว จบแล้วถอนหมั้นไงครับ
}
//: Dance on the platform
* [PRICE_TIER 2 ID wz5_dance เต้นรำบนชานชาลา]
    //: NoelSunday: There’s no music out here.
    NoelSunday: ข้างนอกนี่ไม่มีดนตรีนะครับ
    //: Player: Then count.
    Player: งั้นก็นับสิ
    CMD PlayMusic waltz
    //: NoelSunday: One, two, three. Who’s leading?
    NoelSunday: หนึ่ง สอง สาม... ใครนำครับ #fe_happy
    //: Player: I am. Mind the edge.
    Player: ฉันเอง ระวังขอบชานชาลาด้วย
    //: Narrator: The half past four comes in. People get out, and walk round you with their suitcases.
    Narrator: ขบวนสี่โมงครึ่งเข้าเทียบ ผู้คนลงจากรถ แล้วลากกระเป๋าเดินอ้อมคุณสองคนไป
    //: NoelSunday: They’re all looking at you.
    NoelSunday: ทุกคนมองคุณอยู่นะครับ #fe_surprised
    //: Player: I know.
    Player: ฉันรู้ #fe_happy
    //: Narrator: Both your noses are wet. It doesn’t bother them.
    Narrator: จมูกเปียกฝนทั้งสองจมูก แต่ไม่มีจมูกไหนบ่น
//: Run for the van
* [FREE wz5_van วิ่งไปขึ้นรถตู้]
    //: Narrator: The van is full of hedge. There’s room in it for one and a half.
    Narrator: ในรถตู้มีแต่พุ่มไม้ เหลือที่ให้นั่งได้คนครึ่ง
    //: NoelSunday: That’s my thumb.
    NoelSunday: นั่นนิ้วโป้งผม
    //: Player: I know.
    Player: ฉันรู้ #fe_happy
    //: Zola: Why is it so quiet back there?
    Zola: ข้างหลังทำไมเงียบจัง #fe_happy
-

CMD PlayMusic morning
CMD FadeToBG street
CMD Breadcrumb 5
//: Narrator: One can’t buy a curtain with a glass necklace. So now you’re mending the old one.
Narrator: สร้อยแก้วซื้อม่านใหม่ไม่ได้ ตอนนี้คุณเลยได้ซ่อมผ้าม่านจริง ๆ
//: Player: Noel, you’ve sewn your sleeve to it.
Player: โนเอล คุณเย็บแขนเสื้อตัวเองติดกับม่านแล้ว #fe_surprised
//: NoelSunday: I know. I thought I’d stay.
NoelSunday: รู้ครับ ผมกะจะอยู่ยาว #fe_shy
{ robbed_him:
    //: Player: For how long?
    Player: ยาวแค่ไหน
- else:
    //: Player: Until June?
    Player: ถึงเดือนมิถุนาเหรอ
}
//: NoelSunday: It’s a big curtain.
NoelSunday: ม่านผืนใหญ่นะครับ #fe_happy
//: Narrator: On the ninth day a postcard comes. It’s a Tuesday. It comes with the post.
Narrator: วันที่เก้า มีโปสการ์ดมาใบหนึ่ง มาวันอังคาร มากับไปรษณีย์
//: Finn: It has a stamp. A real one! I had nothing to do with it.
Finn: มีแสตมป์ด้วย ของจริง! ผมไม่เกี่ยวเลยนะ #fe_surprised
CMD ShowItem postcard
//: VeraSunday: “Dear Noel, the trams are yellow. Apart from that, you were quite right.”
VeraSunday: “โนเอล รถรางสีเหลือง นอกนั้นแกเขียนถูกหมด”
{ through_window:
- "umbrella":
    //: Tilda: “It rains. We’re both under the umbrella. It leads.”
    Tilda: “ฝนตก ยายสองคนใช้ร่มคันเดียวกัน ร่มเป็นฝ่ายนำ”
- "ticket":
    //: Tilda: “The conductor says that your ticket is nine years late. I said, who isn’t?”
    Tilda: “คนตรวจตั๋วบอกว่าตั๋วหนูช้าไปเก้าปี ยายเลยถามว่า แล้วมีใครไม่ช้าบ้าง”
- else:
    //: Tilda: “At the border they asked what was in the cake. I said, one word.”
    Tilda: “ที่ชายแดนเขาถามว่าในเค้กมีอะไร ยายตอบว่า มีอยู่คำเดียว”
}
//: Tilda: “The piano is at the tuner’s. No, really. Fetch it, and then come. Bring the tall one.”
Tilda: “เปียโนอยู่ร้านตั้งเสียง คราวนี้จริง ๆ ไปรับมันกลับบ้าน แล้วตามมานะ พาพ่อตัวสูงมาด้วย”
//: Zola: The necklace has gone from the shop window.
Zola: สร้อยหายไปจากตู้โชว์แล้ว #fe_surprised
//: Player: Who’s bought it?
Player: ใครซื้อไป
//: Finn: Nobody. The man has asked his granddaughter. She says it’s at the cleaner’s.
Finn: ไม่มีใครซื้อ คนขายถามหลานสาวเขาแล้ว หลานบอกว่าอยู่ร้านซักแห้ง

CMD PlayMusic rain
CMD FadeToBG platform
//: Zola: Who’s holding the lamp?
Zola: ใครถือไฟอยู่
//: Finn: I am. I’m here.
Finn: ผมเอง ผมอยู่ที่นี่ #fe_happy
//: Rose
{ player_name == "โรส":
    //: Zola: {player_name}. That is your real name.
    Zola: {player_name} นั่นมันชื่อจริงแกนี่ #fe_surprised
    //: Player: I know.
    Player: รู้แล้ว
- else:
    //: Zola: {player_name}? And that’s the real one?
    Zola: {player_name} เหรอ นี่คือชื่อจริงแล้วใช่ไหม #fe_surprised
    //: Player: It is now.
    Player: ตอนนี้ใช่แล้ว
}
//: Zola: Then stop smiling. It’s the photo for a passport.
Zola: งั้นหุบยิ้มเดี๋ยวนี้ นี่รูปติดหนังสือเดินทางนะ
//: Player: I can’t.
Player: หุบไม่ลง #fe_happy
-> END
