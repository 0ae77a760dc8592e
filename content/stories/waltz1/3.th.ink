// A Waltz for Thieves, chapter 3: Midnight, Unmasked

INCLUDE ../player.ink

// The name above what each of them says
//: Zola
CONST Zola = "โซลา"
//: Noel
CONST Mask = "โนเอล"
//: Noel
CONST Noel = "โนเอล"
//: Narrator
CONST Narrator = "ผู้เล่าเรื่อง"
//: Finn
CONST Finn = "ฟินน์"
//: Vera
CONST Vera = "วีรา"
//: The Jeweller
CONST Tilda = "ช่างเพชร"

//: Rose
VAR player_name = "โรส"

// from chapters 1 and 2
VAR gown = "wz1_page"
VAR tool = "thread"
VAR said = "cake"
VAR robbed_him = false
VAR held_on = false
VAR danced_in_dark = false
VAR saw_face = false
VAR stayed = false

VAR last_act = "wz1_page"  // who she is in the last act: wz1_countess, wz1_carmen, wz1_page
VAR said_goodbye = false   // took her time over it
VAR came_back = false      // stood up for him at midnight instead of running

CMD PlayMusic night
// Whoever reads this again may still wear the clothes of later chapters.
{ gown:
- "wz1_countess":
    CMD ForceWearOutfit wz1_countess
- "wz1_carmen":
    CMD ForceWearOutfit wz1_carmen
- else:
    CMD ForceWearOutfit wz1_page
}
CMD FadeToBG terrace
CMD ChangePhoneMode 1
//: Player: Zola, my grandmother’s tin. What’s on the lid?
Player: โซลา กล่องยายฉันน่ะ ฝาเป็นรูปอะไร
//: Zola: A windmill. I’ve told you twice tonight. Nobody listens to the van.
Zola: กังหันลม! คืนนี้บอกไปสองรอบแล้ว ไม่มีใครฟังคนในรถตู้เลย #fe_angry
//: Player: What’s under the buttons?
Player: แล้วใต้กระดุมมีอะไร
//: Zola: Smaller buttons. Then the bottom. It sounds hollow.
Zola: กระดุมเม็ดเล็กกว่า แล้วก็ก้นกล่อง เคาะแล้วเสียงกลวง ๆ
//: Player: Then it isn’t the bottom.
Player: งั้นนั่นก็ไม่ใช่ก้นกล่อง
//: Zola: Oh.
Zola: อุ๊ย #fe_surprised
//: Zola: Three red stones, and a really ugly...
Zola: หินแดงสามเม็ด แล้วก็ตะขอที่น่าเกลี...
//: Player: Don’t say it. Are they warm?
Player: ห้ามพูด แล้วหินมันอุ่นไหม
//: Zola: As a fish.
Zola: อุ่นอย่างกับปลาบนน้ำแข็ง
CMD ChangePhoneMode 0
//: Mask: So the old lady with the biscuit tin...
Mask: งั้นคุณยายกล่องคุกกี้คนนั้น...
//: Player: Will be eighty on Sunday.
Player: วันอาทิตย์นี้ครบแปดสิบ #fe_sad
//: Mask: I sold your grandmother her own necklace.
Mask: ผมขายสร้อยของยายคุณ... ให้ยายคุณ #fe_sad
//: Player: What did you ask for it?
Player: คุณเรียกไปเท่าไหร่
//: Mask: A roof.
Mask: หลังคาหนึ่งหลังครับ #fe_shy
//: Player: She sews on buttons for a living. Where would she get a roof?
Player: ยายรับจ้างเย็บกระดุม จะไปเอาหลังคามาจากไหน
//: Mask: She paid in small notes. One of them was a button.
Mask: ยายคุณจ่ายเป็นแบงก์ย่อยครับ ในนั้นมีใบหนึ่งเป็นกระดุม
//: Player: And you didn’t say anything?
Player: แล้วคุณก็ไม่พูดอะไรเลยเหรอ #fe_angry
//: Mask: I gave her change.
Mask: ผมทอนเงินให้ครับ #fe_shy
//: Player: Two years ago, her piano went to the tuner’s.
Player: สองปีก่อน เปียโนของยายถูกส่งไปร้านตั้งเสียง
//: Mask: And?
Mask: แล้วไงครับ
//: Player: It’s still there. She told me it was very flat.
Player: ป่านนี้ยังไม่กลับเลย ยายบอกว่ามันเพี้ยนมาก #fe_sad
CMD ChangePhoneMode 1
//: Zola: For two years? And you believed that?
Zola: สองปีแล้วเนี่ยนะ แล้วแกก็เชื่อ #fe_surprised
//: Player: She believed the cleaner’s.
Player: ก็ทีร้านซักแห้ง ยายยังเชื่อเลย
//: Zola: Did she?
Zola: เชื่อจริงเหรอ
CMD ChangePhoneMode 0
//: Narrator: Inside, three hundred people are laughing about something else.
Narrator: ในบ้าน คนสามร้อยคนกำลังหัวเราะเรื่องอื่น
CMD Breadcrumb 1
//: Mask: Take it home. It’s your grandmother’s.
Mask: เอากลับบ้านเถอะครับ มันเป็นของยายคุณ
//: Player: It’s your grandmother’s. She has the receipt.
Player: ของยายคุณต่างหาก ยายคุณมีใบเสร็จ #fe_angry
CMD ChangePhoneMode 1
//: Zola: An hour ago you both wanted it!
Zola: ชั่วโมงก่อนยังแย่งกันแทบตาย! #fe_angry
CMD ChangePhoneMode 0
//: Mask: Give me the glass one. I’ll put it back, and you’ll be gone before the jeweller comes.
Mask: ส่งเส้นปลอมมาครับ ผมจะเอาไปคืนที่เดิม ส่วนคุณรีบไปก่อนช่างเพชรมา
CMD ForceWearBag default
//: Player: And what will you tell the jeweller?
Player: แล้วคุณจะบอกช่างเพชรว่าไง
//: Mask: I’ve been thinking about that for two years.
Mask: เรื่องนี้ผมคิดมาสองปีแล้วครับ
//: Player: What have you thought of?
Player: แล้วคิดอะไรออกบ้าง
//: Mask: Lisbon.
Mask: ลิสบอนครับ #fe_shy
//: Narrator: It’s seven minutes to twelve.
Narrator: อีกเจ็ดนาทีเที่ยงคืน
//: Mask: Then this is goodbye.
Mask: งั้นก็... ลาก่อนครับ #fe_sad
//: Say it properly
* [PRICE_TIER 2 ID wz3_goodbye ลาให้เป็นเรื่องเป็นราว]
    ~ said_goodbye = true
    { danced_in_dark:
        //: Player: Last time, your mask got there first.
        Player: คราวที่แล้วหน้ากากคุณมาถึงก่อน
        //: Mask: It’s very keen.
        Mask: มันใจร้อนน่ะครับ #fe_shy
    - else:
        //: Player: Bend down. You’re too tall to say goodbye to.
        Player: ก้มลงมาหน่อย ตัวสูงแบบนี้ ฉันลาไม่ถึง
        //: Mask: People usually wave.
        Mask: ปกติเขาแค่โบกมือกันนะครับ #fe_shy
    }
    //: Narrator: You push the mask up to his forehead. It looks surprised there.
    Narrator: คุณดันหน้ากากขึ้นไปไว้บนหน้าผากเขา พออยู่บนนั้น มันดูตกใจ
    { saw_face:
        //: Player: Hello again.
        Player: เจอกันอีกแล้วนะ
        //: Noel: You said you couldn’t rob anybody next to this face.
        Noel: ไหนว่ามีหน้าแบบนี้อยู่ข้าง ๆ แล้วปล้นใครไม่ลงไงครับ #fe_shy
        //: Player: I’ve finished robbing.
        Player: ก็ปล้นเสร็จแล้วนี่
    - else:
        //: Player: So that’s you.
        Player: ที่แท้ก็หน้าตาแบบนี้เอง
        //: Noel: I’m afraid so.
        Noel: ต้องขอโทษด้วยครับ #fe_shy
    }
    CMD ShowItem goodbye
    //: Narrator: Behind the hedge, the watchman takes a great interest in his sandwich.
    Narrator: หลังพุ่มไม้ จู่ ๆ ยามก็สนใจแซนด์วิชในมือขึ้นมาเหลือเกิน
    CMD ChangePhoneMode 1
    //: Zola: Why is it so quiet? Is it a nice quiet?
    Zola: ทำไมเงียบจัง เงียบแบบดี ๆ หรือเปล่า #fe_happy
    CMD ChangePhoneMode 0
    //: Noel: Was that goodbye?
    Noel: เมื่อกี้คือลาแล้วเหรอครับ
    //: Player: I’m not sure that I did it right.
    Player: ไม่แน่ใจว่าฉันลาถูกวิธีหรือเปล่า #fe_shy
    //: Narrator: You do it again, to be on the safe side.
    Narrator: กันพลาด คุณเลยลาซ้ำอีกรอบ
//: Shake hands
* [FREE wz3_shake จับมือลา]
    //: Player: It was nice robbing you.
    Player: ยินดีที่ได้ปล้นคุณนะ
    //: Mask: Do come again.
    Mask: โอกาสหน้าเชิญใหม่ครับ #fe_happy
    //: Narrator: He shakes your hand for rather a long time. Then he gives it back.
    Narrator: เขาจับมือคุณไว้นานพอดู แล้วค่อยคืนให้
-
//: Finn: I was never here. But the lady in the van has sent you a necklace.
Finn: ผมไม่เคยมาที่นี่นะ แต่คุณผู้หญิงในรถตู้ฝากสร้อยมาให้
//: Player: Where is it?
Player: ไหนล่ะ
//: Finn: Nobody searches bread. It’s in a roll.
Finn: ขนมปังน่ะไม่มีใครค้นหรอก ผมยัดไว้ในก้อนหนึ่ง #fe_happy
//: Player: In which roll?
Player: ก้อนไหน
//: Finn: It’s a beautiful roll. It’s just that I was tired, and...
Finn: ก้อนสวยนะ สวยมาก เพียงแต่คืนนี้ผมง่วง แล้วก็...
//: Mask: Finn. Where are the rolls?
Mask: ฟินน์ครับ ขนมปังอยู่ไหน
//: Finn: In the ballroom. They’re going very well.
Finn: ในห้องเต้นรำ แขกแย่งกันหยิบใหญ่เลย #fe_shy
//: Narrator: You’ve said goodbye. Now you both have to go through the same door.
Narrator: ลากันเรียบร้อยแล้ว แต่ทั้งคู่ต้องเดินเข้าประตูเดียวกัน

CMD Breadcrumb 2
{ gown:
- "wz1_countess":
    //: Finn: But they’re all looking for the Countess. They want to hear the rest of her letter.
    Finn: แต่ทุกคนกำลังตามหาเคาน์เตสอยู่นะ เขาอยากฟังจดหมายรักต่อ
- "wz1_carmen":
    //: Finn: But they’re all looking for Carmen. They want to see the murder again.
    Finn: แต่ทุกคนกำลังตามหาคาร์เมนอยู่นะ เขาอยากดูฉากฆ่ากันอีกรอบ
- else:
    //: Finn: But they’re all looking for the page. The gardener has his footprint, in a rose.
    Finn: แต่ทุกคนกำลังตามหามหาดเล็กอยู่นะ คนสวนเจอรอยเท้า บนดอกกุหลาบ
}
//: Finn: So the lady in the van has sent the other costumes, too. They’re in the bread basket.
Finn: คุณผู้หญิงในรถตู้เลยส่งชุดที่เหลือมาด้วย อยู่ในตะกร้าขนมปัง
CMD OpenCloset ball wz1_page last_act
{ last_act == gown:
    //: Finn: But that’s exactly who they’re looking for!
    Finn: นั่นมันคนที่เขาตามหากันอยู่เลยนะ! #fe_surprised
    //: Player: Nobody looks for somebody who comes back.
    Player: ไม่มีใครตามหาคนที่เดินกลับมาเองหรอก
}
CMD ChangePhoneMode 1
{ last_act:
- "wz1_countess":
    //: Zola: The Countess, last act. She forgives them all. It takes her one line.
    Zola: เคาน์เตส องก์สุดท้าย นางให้อภัยทุกคน ใช้แค่ประโยคเดียว
    //: Player: It’s a very good line.
    Player: แต่ประโยคนั้นดีมาก
- "wz1_carmen":
    //: Zola: Carmen, last act. She could run away. She never does.
    Zola: คาร์เมน องก์สุดท้าย จะหนีก็หนีได้ แต่ไม่เคยหนีสักที
    //: Player: Every Thursday I think she will.
    Player: ทุกวันพฤหัส ฉันก็นึกว่านางจะหนี
- else:
    //: Zola: The page, last act. He goes into the garden and kisses the wrong person.
    Zola: มหาดเล็ก องก์สุดท้าย เดินเข้าไปในสวน แล้วจูบผิดคน
    //: Player: It was dark. It could happen to anybody.
    Player: มันมืดนี่ ใคร ๆ ก็เป็นกันได้ #fe_shy
}
CMD ChangePhoneMode 0

CMD PlayMusic suspense
CMD FadeToBG ballroom
//: Narrator: Forty guests are eating rolls. One of them will need a dentist.
Narrator: แขกสี่สิบคนกำลังกินขนมปัง อีกเดี๋ยวจะมีคนหนึ่งต้องไปหาหมอฟัน
{ tool:
- "scissors":
    //: Narrator: You cut thirty-nine rolls in half for thirty-nine people. They praise the service.
    Narrator: คุณเอากรรไกรตัดแบ่งขนมปังให้แขกสามสิบเก้าคน ทุกคนชมว่าบริการดี
    //: Mask: Nothing but cinnamon. Where’s the last one?
    Mask: มีแต่อบเชยครับ แล้วก้อนสุดท้ายล่ะ #fe_surprised
- "magnet":
    //: Narrator: You walk past the plates with the magnet in your glove. On one of them, a roll sits up.
    Narrator: คุณซ่อนแม่เหล็กไว้ในถุงมือ แล้วเดินผ่านไปทีละจาน ขนมปังก้อนหนึ่งลุกขึ้นนั่ง
    //: Player: The clasp is iron.
    Player: ตะขอมันเป็นเหล็ก #fe_happy
    //: Mask: I take back everything I’ve said about it. Whose plate is that?
    Mask: ที่ผมเคยว่าตะขอไว้ ผมขอถอนคำพูดครับ นั่นจานของใคร #fe_surprised
- else:
    //: Narrator: You stick your needle into thirty-nine rolls. “Not quite done,” you say each time.
    Narrator: คุณเอาเข็มจิ้มขนมปังสามสิบเก้าก้อน แล้วบอกทุกคนว่า “ยังไม่ค่อยสุกค่ะ”
    //: Mask: They’re thanking you. Where’s the last one?
    Mask: เขาขอบคุณคุณกันใหญ่เลยครับ แล้วก้อนสุดท้ายล่ะ #fe_surprised
}
CMD TimerStart 8 2
//: Vera: There you are. Sit down. I was just about to bite into something.
Vera: มาแล้วหรือ นั่งสิ ฉันกำลังจะกัดอะไรบางอย่างพอดี
//: “May I have your roll?”
* [FREE wz3_roll “ขอขนมปังก้อนนั้นได้ไหมคะ”]
    { said == "big":
        //: Vera: Is there something wrong with it?
        Vera: ก้อนนี้มันมีอะไรหรือ
        //: Player: It’s too big.
        Player: มันใหญ่เกินไปค่ะ #fe_shy
    - else:
        //: Vera: First my cake, and now my roll. Does nobody feed you?
        Vera: เค้กฉันก็แล้ว นี่ยังจะเอาขนมปังอีก ไม่มีใครหาข้าวให้หนูกินเลยหรือ
        //: Player: My grandmother. On Sundays.
        Player: มียายค่ะ เฉพาะวันอาทิตย์ #fe_shy
    }
//: Let her bite
* [FREE wz3_bite ปล่อยให้คุณนายกัด]
    //: Narrator: She bites. Something cracks. It isn’t the roll.
    Narrator: เธอกัดลงไป มีเสียงดังกร๊อบ ไม่ใช่เสียงขนมปัง
    //: Player: Is it good?
    Player: อร่อยไหมคะ #fe_shy
    //: Vera: It has character.
    Vera: สู้ฟันดี
-
//: Vera: Take it. It’s too hard for me.
Vera: เอาไปเถอะ แข็งแบบนี้ฉันเคี้ยวไม่ไหว
//: Vera: Give it to your grandmother. She has excellent teeth.
Vera: เอาไปฝากยายหนูสิ รายนั้นฟันดีจะตาย #fe_happy
CMD ChangeInnerMonologueMode 1
//: Player: How does she know about my grandmother’s teeth?
Player: คุณนายรู้เรื่องฟันยายฉันได้ยังไง #fe_surprised
CMD ChangeInnerMonologueMode 0

CMD Breadcrumb 3
//: Narrator: The clock strikes twelve, four minutes early. Vera takes her finger off it.
Narrator: นาฬิกาตีสิบสองครั้ง เร็วไปสี่นาที วีราเอานิ้วออกจากเข็ม
//: Vera: Midnight! That’s enough lying for one evening. Masks off!
Vera: เที่ยงคืน! คืนนี้โกหกกันพอแล้ว ถอดหน้ากาก!
CMD ForceWearDecor default
//: Mask: She can’t begin yet. I still have the glass one in my pocket!
Mask: ยายจะเริ่มตอนนี้ไม่ได้นะ เส้นปลอมยังอยู่ในกระเป๋าผมเลย! #fe_surprised
//: Vera: And here, for the opera’s new curtain, is my necklace.
Vera: และนี่ สร้อยของฉัน ขอยกให้โรงโอเปร่า เอาไปทำม่านผืนใหม่
//: Narrator: She opens the red case. It’s very red, and there’s nothing in it.
Narrator: เธอเปิดกล่องสีแดง ข้างในแดงสวยมาก แล้วก็ไม่มีอะไรเลย
//: Vera: How interesting. Shut the doors. One of you has taken something.
Vera: น่าสนใจ ปิดประตูซิ มีใครในนี้หยิบของไป
//: Narrator: All over the room, spoons are quietly put back on the tables.
Narrator: ทั่วทั้งห้อง ช้อนทยอยกลับมาวางบนโต๊ะเงียบ ๆ
//: Vera: Nineteen. Thank you. But I meant the necklace.
Vera: สิบเก้าคัน ขอบใจ แต่ฉันหมายถึงสร้อย
CMD ChangePhoneMode 1
//: Zola: Is it “chandelier”? It sounds like “chandelier”.
Zola: ถึงขั้น “โคมระย้า” หรือยัง ฟังแล้วมัน “โคมระย้า” มากเลยนะ
CMD ChangePhoneMode 0
//: Narrator: Somebody walks out into the light, and pulls at his mask.
Narrator: ใครคนหนึ่งเดินออกมากลางแสงไฟ แล้วดึงเชือกหน้ากาก
{ saw_face:
    //: Narrator: You tied that bow yourself. It opens at once, as if it had been waiting.
    Narrator: โบนั้นคุณผูกเองกับมือ มันคลายทันที อย่างกับรออยู่แล้ว
- else:
    //: Narrator: It’s a double knot. Three hundred people wait. Somebody lends him a fork.
    Narrator: ปมสองชั้น คนสามร้อยคนยืนรอ มีคนให้ยืมส้อม
}
//: Noel: I took it.
Noel: ผมเองครับ
//: Vera: You can’t have. You’re in Lisbon.
Vera: เป็นไปไม่ได้ แกอยู่ลิสบอน
//: Noel: I came back.
Noel: ผมกลับมาแล้วครับ #fe_shy
//: Vera: By tram?
Vera: นั่งรถรางมาหรือ
//: Noel: Ah.
Noel: อ้อ #fe_surprised
//: Vera: And where’s the lady you’re engaged to?
Vera: แล้วคู่หมั้นแกล่ะ
//: Noel: She had to catch a train.
Noel: เธอต้องรีบไปขึ้นรถไฟครับ #fe_sad
//: Narrator: He looks at everybody except you. So everybody else does, too.
Narrator: เขามองทุกคนยกเว้นคุณ ทุกคนก็เลยมองตามเขา
//: Narrator: Nobody has shut the terrace door. You have what you came for.
Narrator: ประตูระเบียงไม่มีใครปิด ของที่คุณมาเอาก็อยู่ในมือแล้ว
//: “I missed my train.”
* [FREE wz3_missed “ฉันตกรถไฟค่ะ”]
    ~ came_back = true
    //: Player: It left without me.
    Player: มันไม่รอฉันเลย #fe_shy
    //: Narrator: Six hundred eyes. It’s exactly as bad as you thought.
    Narrator: ดวงตาหกร้อยดวงหันมามอง แย่อย่างที่คิดไว้ไม่มีผิด
    { robbed_him:
        //: Vera: He has no card. Who let him in?
        Vera: พ่อหนุ่มนี่ไม่มีบัตรเชิญ ใครปล่อยเข้ามา
        //: Player: I did. He’s my guest.
        Player: ฉันเองค่ะ เขาเป็นแขกที่ฉันพามา
    - else:
        //: Vera: And what is this to you?
        Vera: แล้วมันเกี่ยวอะไรกับหนู
        //: Player: We’re engaged. We share everything.
        Player: เราหมั้นกันแล้วค่ะ มีอะไรก็ใช้ด้วยกัน
    }
    { last_act:
    - "wz1_countess":
        //: Vera: A countess who stays for a thief. I know that opera. It’s long.
        Vera: เคาน์เตสไม่ยอมหนีเพราะห่วงหัวขโมย โอเปร่าเรื่องนี้ฉันเคยดู ยาว
    - "wz1_carmen":
        //: Vera: Carmen. You know how it ends, if you stay?
        Vera: คาร์เมน ถ้าไม่หนี รู้ใช่ไหมว่าจบยังไง
        //: Player: Every Thursday.
        Player: รู้ทุกวันพฤหัสค่ะ
    - else:
        //: Vera: Two pairs of trousers. At last nobody will tread on a hem.
        Vera: กางเกงทั้งคู่ ในที่สุดก็ไม่มีใครเหยียบชายกระโปรงใคร #fe_happy
    }
    //: Vera: Then dance. I think better in three-four time.
    Vera: งั้นก็เต้นรำซะ ได้ยินเพลงวอลทซ์แล้วฉันหัวแล่น
    CMD PlayMusic waltz
    CMD ShowItem last_waltz
    //: Noel: The door was open.
    Noel: ประตูก็เปิดอยู่แท้ ๆ นะครับ #fe_surprised
    { said_goodbye:
        //: Noel: And we’d said goodbye. Twice.
        Noel: แถมเราลากันแล้วด้วย ตั้งสองรอบ
        //: Player: I told you that I wasn’t doing it right.
        Player: ก็บอกแล้วไงว่าฉันลาไม่ถูกวิธี #fe_shy
    }
    { robbed_him:
        //: Player: Your card says “and guest”.
        Player: บัตรคุณเขียนไว้ว่า “พร้อมผู้ติดตาม”
    - else:
        //: Player: You said June.
        Player: ก็ไหนว่าเดือนมิถุนา
    }
    { danced_in_dark:
        //: Noel: This time there’s music.
        Noel: คราวนี้มีดนตรีแล้วนะครับ #fe_happy
        //: Player: I liked it better when you counted.
        Player: ฉันชอบตอนคุณนับมากกว่า
    }
    { stayed:
        //: Noel: You’re always staying. How do you make a living?
        Noel: คุณไม่หนีสักที เป็นขโมยแบบนี้พอกินเหรอครับ #fe_happy
    - else:
        //: Noel: At the vault, you didn’t stay.
        Noel: ตอนอยู่ข้างล่าง คุณเอาตัวรอดก่อนนี่ครับ #fe_happy
        //: Player: I’m trying the other thing.
        Player: ก็อยากลองอีกแบบดู
    }
    //: Vera: Left foot, Noel. So who took it?
    Vera: เท้าซ้าย โนเอล แล้วตกลงใครเอาไป
    //: Player: I did.
    Player: ฉันเองค่ะ
    //: Noel: She didn’t. I did!
    Noel: ไม่ใช่ครับ ผมต่างหาก! #fe_angry
    //: Vera: In turn, please. It’s a waltz.
    Vera: ทีละคน นี่เพลงวอลทซ์นะ
    //: Narrator: She hugs you both. In her handbag, two hands meet.
    Narrator: เธอกอดคุณทั้งสองคนพร้อมกัน ในกระเป๋าถือของเธอ มือสองข้างมาเจอกัน
    //: Noel: That’s my thumb.
    Noel: นั่นนิ้วโป้งผม #fe_surprised
    //: Player: What are you doing in there?
    Player: คุณมาทำอะไรในนี้
    //: Noel: I’m putting the glass one back. And you?
    Noel: เอาเส้นปลอมมาคืนครับ แล้วคุณล่ะ
    //: Player: The real one. Now the jeweller can come.
    Player: เอาเส้นจริงมาใส่ ทีนี้ช่างเพชรจะมาก็มาเลย
    { held_on:
        //: Noel: At nine o’clock you fought me for this bag. Now you’re filling it.
        Noel: ตอนสามทุ่มคุณยังแย่งของในกระเป๋านี้กับผมอยู่เลย ตอนนี้กลับเอาของมาใส่ให้ #fe_sad
    - else:
        //: Noel: You’re letting go again.
        Noel: คุณปล่อยมืออีกแล้ว #fe_sad
    }
    //: Noel: And Sunday?
    Noel: แล้ววันอาทิตย์ล่ะครับ
    //: Player: I’ll think of something.
    Player: เดี๋ยวฉันก็คิดอะไรออก
    //: Noel: Not Lisbon.
    Noel: ขออย่าเป็นลิสบอนนะครับ
    CMD ChangePhoneMode 1
    //: Zola: There’s an old lady in the van. She says she’s the jeweller, and the gate’s shut.
    Zola: มีคุณยายมานั่งอยู่ในรถตู้ บอกว่าเป็นช่างเพชร แต่ประตูรั้วปิด เข้าไม่ได้
    //: Zola: And she says: “What a pretty chandelier.”
    Zola: แล้วคุณยายก็พูดว่า “โคมระย้าสวยจังเลย” #fe_surprised
    CMD ChangePhoneMode 0
    //: Player: Zola. No.
    Player: โซลา อย่านะ #fe_surprised
//: Run
* [FREE wz3_run หนี]
    //: Narrator: Nobody stops you. Nobody even looks. It’s the perfect burglary.
    Narrator: ไม่มีใครขวาง ไม่มีใครมองด้วยซ้ำ เป็นการย่องเบาที่ไร้ที่ติ
    CMD PlayMusic night
    CMD FadeToBG terrace
    //: Narrator: You run across the grass with a roll in your hand. Behind you they’re playing a waltz.
    Narrator: คุณวิ่งข้ามสนามหญ้า ในมือกำขนมปังก้อนหนึ่ง เพลงวอลทซ์ดังไล่หลังมา
    { last_act == "wz1_carmen":
        //: Narrator: So this is what it’s like when Carmen runs. Nobody has written any music for it.
        Narrator: พอคาร์เมนหนีขึ้นมาจริง ๆ มันเป็นแบบนี้เอง ฉากนี้ไม่เคยมีใครแต่งเพลงไว้ให้
    }
    //: Zola: Get in! There’s a lady on your seat. She says she’s the jeweller.
    Zola: ขึ้นรถเร็ว! มีคุณยายนั่งที่แกอยู่ บอกว่าเป็นช่างเพชร #fe_shy
    //: Tilda: You’ve been to a ball, and you bring home a roll?
    Tilda: ไปงานเต้นรำทั้งที ได้ขนมปังกลับมาก้อนเดียวหรือจ๊ะ
    //: Player: What are you doing here?
    Player: มาอยู่นี่ได้ยังไง #fe_surprised
    //: Tilda: I’m expected. Where’s the tall one?
    Tilda: มีคนเขารออยู่จ้ะ แล้วพ่อตัวสูงไปไหนล่ะ
    //: Player: He’s... still dancing.
    Player: เขา... ยังเต้นรำอยู่ #fe_sad
    //: Tilda: By himself?
    Tilda: เต้นคนเดียวน่ะหรือ
    //: Narrator: You look at your roll.
    Narrator: คุณก้มมองขนมปังในมือ
    //: Tilda: What a pretty chandelier they have up there.
    Tilda: โคมระย้าบนนั้นสวยจังเลยนะ
    //: Zola: She said it!
    Zola: พูดแล้ว! คุณยายพูดแล้ว! #fe_surprised
    //: Player: Zola, I’m already out!
    Player: โซลา ฉันออกมาแล้วนะ! #fe_surprised
-
//: Narrator: It was a small hedge.
Narrator: พุ่มไม้มันเล็กนิดเดียวจริง ๆ

CMD PlayMusic suspense
CMD FadeToBG ballroom
CMD Breadcrumb 4
//: Narrator: First the terrace door comes in, then the hedge, and then a baker’s van.
Narrator: ประตูระเบียงเข้ามาก่อน ตามด้วยพุ่มไม้ แล้วก็รถตู้ร้านขนมปัง
//: Finn: I’ve never seen that van. It has my name on it, but I’ve never seen it.
Finn: ผมไม่เคยเห็นรถตู้คันนี้นะ ข้างรถเป็นชื่อผมก็จริง แต่ผมไม่เคยเห็น #fe_shy
//: Vera: At last. The jeweller.
Vera: มาสักที ช่างเพชร
//: Narrator: Somebody small climbs out, with a magnifying glass, and with leaves in her hair.
Narrator: คนตัวเล็ก ๆ ปีนลงมาจากรถ ในมือมีแว่นขยาย บนผมมีใบไม้
//: Tilda: Good evening. Which of you is the necklace?
Tilda: สวัสดีจ้ะ ไหน ใครคือสร้อยคอ
//: Noel: That’s the lady with the tin.
Noel: นั่นคุณยายกล่องคุกกี้นี่ครับ #fe_surprised
//: Player: That’s my grandmother.
Player: นั่นยายฉัน
-> END
