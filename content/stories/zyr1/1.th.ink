// Not Before Breakfast, first scene

INCLUDE ../player.ink

// The name above what each of them says
//: Aurel
CONST Aurel = "ออเรล"
//: Bastian
CONST Bastian = "บาสเตียน"
//: Narrator
CONST Narrator = "ผู้เล่าเรื่อง"

//: Madeleine
VAR player_name = "มาเดอเลน"

VAR butter = false   // gave them rolls; otherwise their pistols are in the oven

CMD PlayMusic herring
CMD FadeToBG street
CMD ForceWearPhenotype rose
//: Aurel: Would you kindly step aside, madam? We’re about to shoot each other.
Aurel: รบกวนคุณผู้หญิงถอยไปสักนิดได้ไหมครับ เรากำลังจะยิงกัน
//: Player: Not in front of my window. I’m still paying for it.
Player: อย่ามายิงหน้ากระจกร้านฉัน ยังผ่อนไม่หมด #fe_angry
//: Bastian: This is a matter of honour.
Bastian: นี่เป็นเรื่องของเกียรติครับ
//: Player: And that is a matter of glass.
Player: ส่วนนี่เป็นเรื่องของกระจก
//: Aurel: We could stand further to the left.
Aurel: งั้นเราขยับไปทางซ้ายก็ได้ครับ
//: Player: My geraniums.
Player: กระถางดอกไม้ฉัน
//: Bastian: Further to the right?
Bastian: ไปทางขวาล่ะครับ
//: Player: My customers. From six o’clock.
Player: ลูกค้าฉัน มาตอนหกโมง
//: Aurel: By six we’ll be finished.
Aurel: ก่อนหกโมงก็เสร็จแล้วครับ
//: Bastian: One of us will.
Bastian: คนหนึ่งน่ะเสร็จแน่ #fe_sad
//: Player: And you want to do that on an empty stomach?
Player: แล้วนี่จะยิงกันทั้งที่ท้องว่างเนี่ยนะ
//: Bring them hot rolls
* [FREE zyr1_rolls เสิร์ฟขนมปังร้อน ๆ]
    ~ butter = true
    //: Narrator: Nobody can hold a pistol and a hot roll. They choose the rolls.
    Narrator: ไม่มีใครถือปืนกับขนมปังร้อน ๆ พร้อมกันได้ ทั้งคู่เลือกขนมปัง
    //: Bastian: Might there be some butter?
    Bastian: พอจะมีเนยไหมครับ #fe_shy
//: Take away their pistols
* [FREE zyr1_oven ยึดปืน]
    //: Player: Give me those. They’re damp. I’ll dry them in the oven.
    Player: ส่งมานี่ ปืนชื้นหมดแล้ว เดี๋ยวฉันเอาไปอบให้
    //: Narrator: They are so well brought up that they obey.
    Narrator: ทั้งคู่ถูกอบรมมาดีเสียจนยอมส่งให้
    //: Bastian: Did she say “oven”?
    Bastian: เมื่อกี้เธอพูดว่า “อบ” หรือเปล่าครับ #fe_surprised
-
//: Aurel: I’ll aim at your sleeve. It would be a pity to spoil the waistcoat.
Aurel: ผมจะเล็งที่แขนเสื้อนะครับ เสียดายเสื้อกั๊ก
//: Bastian: You noticed it? I bought it on Tuesday.
Bastian: คุณสังเกตด้วยหรือครับ ผมเพิ่งซื้อเมื่อวันอังคาร #fe_shy
//: Aurel: It’s a very good green.
Aurel: เป็นสีเขียวที่สวยมากครับ #fe_shy
//: Player: So you know each other.
Player: อ้าว รู้จักกันนี่
//: Bastian: He buys his rolls at six. I come at ten past.
Bastian: เขามาซื้อขนมปังตอนหกโมง ผมมาตอนหกโมงสิบนาที
//: Aurel: For two years. We have never spoken.
Aurel: สองปีแล้วครับ ไม่เคยพูดกันเลย
//: Player: Then how did he insult you?
Player: แล้วเขาไปดูหมิ่นคุณตอนไหน
//: Aurel: By letter.
Aurel: ทางจดหมายครับ
//: Bastian: I did? You wrote to me!
Bastian: ผมหรือ คุณต่างหากที่เขียนมาหาผม! #fe_angry
{ butter:
    //: Narrator: They reach for their pistols. A buttered pistol flies as far as the fountain.
    Narrator: ทั้งคู่คว้าปืน ปืนทาเนยลื่นหลุดมือกระเด็นไปถึงน้ำพุ
    //: Bastian: Yours flew further.
    Bastian: ของคุณไปไกลกว่าครับ #fe_shy
- else:
    //: Narrator: Behind you, the oven fires. It hits a wedding cake.
    Narrator: ข้างหลังคุณ เตาอบลั่นไก โดนเค้กแต่งงานเข้าเต็ม ๆ
    //: Player: That was for Saturday.
    Player: นั่นของลูกค้าวันเสาร์ #fe_sad
}
//: Aurel: You wrote: “At dawn, in front of the bakery. You know why.”
Aurel: คุณเขียนว่า “รุ่งสาง หน้าร้านขนมปัง คุณก็รู้ว่าทำไม”
//: “That sounds tender.”
* [FREE zyr1_tender “ฟังดูหวานออก”]
    //: Bastian: Tender?
    Bastian: หวานหรือครับ #fe_surprised
    //: Aurel: If I’d known that, I’d have worn the blue coat.
    Aurel: ถ้ารู้แบบนี้ ผมใส่เสื้อโค้ตสีน้ำเงินมาแล้ว #fe_shy
    //: Bastian: The blue one is magnificent.
    Bastian: ตัวสีน้ำเงินนั่นสง่ามากครับ #fe_shy
//: “That sounds terrible.”
* [FREE zyr1_terrible “ฟังดูน่ากลัวออก”]
    //: Aurel: I made my will last night. I’ve left him my umbrella.
    Aurel: เมื่อคืนผมทำพินัยกรรม ยกร่มให้เขาครับ
    //: Bastian: Me? Why?
    Bastian: ยกให้ผมหรือ ทำไมล่ะครับ #fe_surprised
    //: Aurel: You never have one.
    Aurel: คุณไม่เคยพกมาเลย #fe_shy
-
//: Narrator: They hold the two letters side by side. It’s the same handwriting.
Narrator: ทั้งคู่เอาจดหมายสองฉบับมาเทียบกัน ลายมือเดียวกัน
//: Bastian: So somebody wrote to us both.
Bastian: แปลว่ามีคนเขียนถึงเราทั้งคู่ #fe_surprised
//: Aurel: Then we’ll find him and shoot him. Together.
Aurel: งั้นเราไปตามหาตัวแล้วยิงเขากันครับ ไปด้วยกัน
//: Bastian: Together.
Bastian: ไปด้วยกันครับ #fe_happy
//: Narrator: They shake hands on it, and forget to let go.
Narrator: ทั้งคู่จับมือสัญญากัน แล้วก็ลืมปล่อย
//: Narrator: You step in front of your price list. You wrote it yourself.
Narrator: คุณขยับไปยืนบังป้ายราคา ป้ายนั้นคุณเขียนเอง
CMD ChangeInnerMonologueMode 1
//: Player: I thought they’d bring flowers.
Player: ฉันนึกว่าพวกเขาจะหอบดอกไม้มา #fe_shy
CMD ChangeInnerMonologueMode 0
-> END
