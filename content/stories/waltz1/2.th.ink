// A Waltz for Thieves, chapter 2: Two Masks, One Lock

INCLUDE ../player.ink

// The name above what each of them says
CONST Mask = "VAR his_name"
//: Narrator
CONST Narrator = "ผู้เล่าเรื่อง"
//: Zola
CONST Zola = "โซลา"
//: Noel
CONST Noel = "โนเอล"
//: Finn
CONST Finn = "ฟินน์"
//: Vera
CONST Vera = "วีรา"

//: Rose
VAR player_name = "โรส"

// from chapter 1
VAR gown = "wz1_page"
VAR tool = "thread"
VAR said = "cake"
VAR robbed_him = false
VAR held_on = false
VAR danced_in_dark = false

//: Black Mask
VAR his_name = "หน้ากากดำ"  // shown above what Mask says
VAR saw_face = false     // has seen him without his mask
VAR stayed = false       // stayed in the dark for him, or at the key
VAR told_truth = false   // has told him who sold the necklace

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
CMD ForceWearBag default
CMD FadeToBG vault_door
//: Player: Vera is your grandmother.
Player: คุณนายวีราเป็นยายคุณ #fe_surprised
//: Mask: Only on my mother’s side.
Mask: ก็แค่ทางฝั่งแม่ครับ
//: Player: She bought that necklace in a shop. And the shop bought it from a thief.
Player: ยายคุณซื้อสร้อยเส้นนั้นมาจากร้าน ส่วนร้านรับซื้อมาจากหัวขโมย
//: Mask: She has the receipt. She keeps every receipt. We’re a very honest family.
Mask: ยายมีใบเสร็จครับ ยายเก็บใบเสร็จทุกใบ บ้านเราซื่อสัตย์กันมาก #fe_happy
//: Player: You forged an invitation to your own house.
Player: คุณปลอมบัตรเชิญเข้าบ้านตัวเอง
//: Mask: Officially I’m in Lisbon.
Mask: ตามเอกสาร ตอนนี้ผมอยู่ลิสบอนครับ #fe_shy
CMD ChangeInnerMonologueMode 1
//: Player: Lisbon. Of all the cities in the world.
Player: ลิสบอน ทั้งโลกมีเมืองตั้งเท่าไหร่ ทำไมต้องลิสบอน #fe_sad
CMD ChangeInnerMonologueMode 0
//: Mask: She gets a postcard every Sunday. I write them in Finn’s bakery.
Mask: ยายได้โปสการ์ดทุกวันอาทิตย์ ผมนั่งเขียนอยู่ในร้านขนมปังของฟินน์
//: Player: For how long?
Player: นานแค่ไหนแล้ว
//: Mask: Two years. I have described the trams eleven times.
Mask: สองปีครับ ผมบรรยายรถรางไปแล้วสิบเอ็ดรอบ #fe_sad
//: Noel
~ his_name = "โนเอล"
{ robbed_him:
    //: Player: I’ve read your card. It says “Noel”. Is that false, at least?
    Player: ฉันอ่านบัตรคุณแล้ว เขียนว่า “โนเอล” อย่างน้อยชื่อนี้ก็ปลอมใช่ไหม
- else:
    //: Player: And what name did you put on your card?
    Player: แล้วบนบัตรคุณใส่ชื่ออะไร
    //: Mask: Noel.
    Mask: โนเอล
    //: Player: I mean your false name.
    Player: ฉันหมายถึงชื่อปลอม
}
//: Mask: I panicked.
Mask: ก็คนมันลนนี่ครับ #fe_shy
{ danced_in_dark:
    //: Player: So it was her feet that you learned to waltz on.
    Player: งั้นหลังเท้าที่คุณยืนหัดวอลทซ์ก็คือเท้ายายนี่เอง #fe_happy
    //: Mask: She still limps a little. She blames the weather.
    Mask: ทุกวันนี้ยังกะเผลกอยู่นิด ๆ เลยครับ ยายโทษอากาศ
}
//: Narrator: Upstairs, somebody taps on a glass.
Narrator: ข้างบน มีใครบางคนเคาะแก้ว
//: Mask: Her speech. We have time. She thanks every violin by name.
Mask: ยายจะกล่าวขอบคุณแขก เรายังมีเวลา ยายเรียกชื่อไวโอลินครบทุกคันเลย
//: Player: That was a spoon.
Player: เมื่อกี้เสียงช้อน
//: Mask: And?
Mask: แล้วไงครับ
//: Player: An hour ago it was this key.
Player: ชั่วโมงก่อนยังเป็นเสียงกุญแจดอกนี้อยู่เลย
//: Mask: Ah.
Mask: อ้อ #fe_surprised
CMD ChangePhoneMode 1
{ danced_in_dark:
    //: Zola: Oh, I’m allowed to listen again?
    Zola: อ้าว ฟังต่อได้แล้วเหรอคะคุณเพื่อน #fe_angry
}
//: Zola: They’re closing the gates. I’ve hidden the van behind a hedge. It’s a small hedge.
Zola: เขากำลังปิดประตูรั้ว ฉันเอารถตู้ไปซ่อนหลังพุ่มไม้แล้ว พุ่มเล็กนิดเดียว
//: Zola: And I’ve opened your tin. A windmill on the lid, and not one biscuit.
Zola: แล้วฉันก็เปิดกล่องแกดูแล้วด้วย ฝาเป็นกังหันลม แต่คุกกี้ไม่มีสักชิ้น #fe_angry
CMD ChangePhoneMode 0
//: Mask: Quickly, then. When this door opens, the necklace is yours.
Mask: งั้นต้องรีบหน่อยครับ พอประตูเปิด สร้อยเป็นของคุณ
//: Player: Mine? You rob your own family and take nothing?
Player: ของฉันเหรอ คุณปล้นบ้านตัวเองทั้งที แล้วไม่เอาอะไรเลยเนี่ยนะ #fe_surprised
//: Mask: I take the last dance. At midnight, in front of everybody.
Mask: ผมขอเพลงสุดท้ายครับ ตอนเที่ยงคืน ต่อหน้าทุกคน
//: Untie his mask
* [PRICE_TIER 2 ID wz2_face แก้เชือกหน้ากากเขา]
    ~ saw_face = true
    //: Player: I don’t promise anything to a piece of cloth. Turn round.
    Player: ฉันไม่สัญญาอะไรกับเศษผ้าหรอก หันหลังไป
    //: Mask: It’s a double knot.
    Mask: ผมผูกปมสองชั้นนะครับ
    //: Player: It’s a disaster. Who tied this?
    Player: นี่ไม่ใช่ปม นี่มันหายนะ ฝีมือใครเนี่ย
    //: Mask: I did. In a van full of rolls.
    Mask: ผมเอง ในรถตู้ที่มีขนมปังอยู่เต็มคัน #fe_shy
    CMD ShowItem knot
    //: Narrator: You need nine seconds for the knot. He doesn’t breathe in any of them.
    Narrator: คุณใช้เวลาแก้ปมเก้าวินาที เขาไม่หายใจเลยสักวินาทีเดียว
    //: Noel: Well?
    Noel: เป็นไงครับ #fe_shy
    //: Player: You look like somebody who apologises to chairs.
    Player: หน้าคุณเหมือนคนที่เดินชนเก้าอี้แล้วขอโทษเก้าอี้ #fe_happy
    //: Noel: Only if it was my fault.
    Noel: เฉพาะตอนที่ผมเป็นฝ่ายผิดครับ
    //: Player: Put it on again. I can’t rob anybody next to that face.
    Player: ใส่กลับเดี๋ยวนี้เลย มีหน้าแบบนี้อยู่ข้าง ๆ ฉันปล้นใครไม่ลง #fe_shy
    //: Noel: You’ll have to tie it. You have ruined my knot.
    Noel: งั้นคุณต้องผูกให้นะครับ ปมเดิมคุณรื้อไปหมดแล้ว #fe_happy
    //: Player: There. A bow. And the dance is promised.
    Player: เอ้า ผูกเป็นโบเลย แล้วเรื่องเต้นรำ ฉันสัญญา
//: “Promised.”
* [FREE wz2_promise “สัญญา”]
    //: Player: Promised. If we aren’t in prison by then.
    Player: สัญญา ถ้าถึงตอนนั้นเรายังไม่ติดคุกนะ
    //: Mask: I’d ask you there as well.
    Mask: อยู่ในคุกผมก็จะขอคุณเต้นรำครับ #fe_happy
//: “Nobody steals for a dance.”
* [FREE wz2_why “ไม่มีใครขโมยของแลกเต้นรำหรอก”]
    //: Player: Nobody steals for a dance. What’s wrong with this necklace?
    Player: ไม่มีใครขโมยของแลกเต้นรำหรอก สร้อยเส้นนี้มีอะไรไม่ชอบมาพากล
    //: Mask: It’s in the wrong house. That’s all I can say before midnight.
    Mask: มันอยู่ผิดบ้านครับ ก่อนเที่ยงคืนผมพูดได้แค่นี้ #fe_sad
    //: Player: Then you get your dance at midnight. And I get the rest of that sentence.
    Player: งั้นเที่ยงคืนคุณได้เต้นรำ ส่วนฉันได้ฟังประโยคนั้นจนจบ
-
CMD Breadcrumb 1
{ held_on:
    //: Mask: Now we work together. So please leave my fingers out of it.
    Mask: คราวนี้เราอยู่ข้างเดียวกันแล้วนะครับ กรุณาเว้นนิ้วผมไว้สักครั้ง
}
//: Mask: Both keys, at the same moment. On three?
Mask: กุญแจสองดอก บิดพร้อมกัน นับสามนะครับ
//: Player: On three, or after three?
Player: บิดตรงสาม หรือหลังสาม
//: Mask: We’ve danced a waltz. On one.
Mask: เราเต้นวอลทซ์กันมาแล้วนี่ครับ บิดตรงหนึ่ง #fe_happy
//: Player: Don’t smile like that. I have to count.
Player: อย่ายิ้มแบบนั้นสิ ฉันต้องนับเลข #fe_shy
//: Narrator: One, two, three, one. The door opens as wide as a cat.
Narrator: หนึ่ง สอง สาม หนึ่ง ประตูแง้มออกกว้างเท่าแมวหนึ่งตัว
//: Mask: Don’t let go! It stays open only while somebody holds a key.
Mask: อย่าปล่อยนะ! ต้องมีคนจับกุญแจไว้ดอกหนึ่ง มันถึงจะเปิดค้าง #fe_surprised
//: Player: And if he lets go, the other one is locked in?
Player: ถ้าคนหนึ่งปล่อยมือ อีกคนก็ติดอยู่ข้างในเหรอ
//: Mask: My grandfather called it marriage.
Mask: ตาผมเรียกมันว่าชีวิตคู่
//: Go in yourself
* [FREE wz2_go เข้าไปเอง]
    CMD FadeToBG strongroom
    //: Player: She labels everything. “Silver.” “Christmas.” “Noel, milk teeth.”
    Player: ยายคุณติดป้ายทุกกล่องเลย “เครื่องเงิน” “คริสต์มาส” “ฟันน้ำนมโนเอล” #fe_happy
    //: Mask: Leave my teeth alone!
    Mask: อย่ายุ่งกับฟันผม! #fe_shy
    //: Player: There’s a red case behind them. I have it!
    Player: มีกล่องสีแดงอยู่ข้างหลัง ได้แล้ว!
    CMD TimerStart 7 2
    //: Mask: Somebody’s coming. I have to let go of the key.
    Mask: มีคนมา ผมต้องปล่อยกุญแจแล้วนะ #fe_surprised
    //: Jump out
    * * [FREE wz2_jump กระโดดออกมา]
        CMD FadeToBG vault_door
        //: Narrator: The door bites off a piece of hem. It belongs to the opera.
        Narrator: ประตูงับชายเสื้อคุณขาดไปชิ้นหนึ่ง ชิ้นนั้นเป็นของโรงโอเปร่า
        //: Mask: I would have opened it again.
        Mask: ยังไงผมก็ต้องกลับมาเปิดให้อยู่แล้ว
        //: Player: I’ve known you since nine o’clock.
        Player: ฉันเพิ่งรู้จักคุณตอนสามทุ่ม
        //: Mask: And I’ve been engaged to you since five past.
        Mask: ส่วนผมหมั้นกับคุณมาตั้งแต่สามทุ่มห้านาที #fe_sad
    //: Stay in the dark
    * * [FREE wz2_stay อยู่ต่อในความมืด]
        ~ stayed = true
        //: Narrator: The door shuts. It smells of candles and old Christmas.
        Narrator: ประตูปิดลง ในนี้มีกลิ่นเทียนกับคริสต์มาสเก่า ๆ
        CMD AudioCall Bundle noel_call CharacterName Mask PriceTier 102
        //: Player: Fifty-six. Fifty-seven. Fifty-eight.
        Player: ห้าสิบหก ห้าสิบเจ็ด ห้าสิบแปด #fe_sad
        CMD FadeToBG vault_door
        //: Mask: You’re still here.
        Mask: คุณยังอยู่ #fe_happy
        //: Player: Where would I have gone? I was alone with your teeth.
        Player: แล้วจะให้ไปไหนล่ะ ฉันอยู่กับฟันคุณสองต่อสอง
        //: Mask: Finn took the other key. He turns on three. It took us four attempts.
        Mask: ฟินน์มาช่วยบิดอีกดอกครับ แต่เขาบิดตรงสาม เลยต้องลองกันสี่รอบ
//: Send him in
* [FREE wz2_send ส่งเขาเข้าไป]
    //: Mask: If you let go, I’m in there until Easter.
    Mask: ถ้าคุณปล่อยมือ ผมได้อยู่ในนั้นยันปีหน้านะครับ
    //: Player: Then be quick, and be polite.
    Player: งั้นก็รีบ ๆ แล้วก็พูดกับฉันดี ๆ
    //: Mask: It’s still here. Behind my milk teeth.
    Mask: ยังอยู่ครับ หลังฟันน้ำนมผมเลย #fe_happy
    CMD TimerStart 7 2
    //: Player: Behind your what? Quiet. Somebody’s on the stairs.
    Player: หลังอะไรนะ ชู่ว์ มีคนลงบันไดมา #fe_surprised
    //: Let go and hide
    * * [FREE wz2_hide ปล่อยมือแล้วไปซ่อน]
        //: Narrator: The door shuts. Behind it, somebody says a very short word.
        Narrator: ประตูปิดลง ใครบางคนข้างในพูดคำสั้น ๆ ออกมาคำหนึ่ง
        //: Finn: It’s only me. Why is the wall swearing?
        Finn: ผมเอง เอ่อ... ทำไมกำแพงด่าคนได้ #fe_surprised
        //: Player: Take that key, Finn. We turn on one.
        Player: ฟินน์ มาจับกุญแจดอกนั้นที เราบิดตรงหนึ่งนะ #fe_shy
        //: Mask: I was locked in there once, when I was seven. I counted the spoons.
        Mask: ตอนเจ็ดขวบผมเคยติดอยู่ในนี้ทีหนึ่ง เลยนั่งนับช้อน #fe_sad
        //: Mask: There were more of them in those days.
        Mask: สมัยนั้นช้อนเยอะกว่านี้
    //: Hold the key
    * * [FREE wz2_hold จับกุญแจไว้]
        ~ stayed = true
        //: Player: Good evening. I’m holding this wall.
        Player: สวัสดีค่ะ พอดีฉันยืนค้ำกำแพงอยู่ #fe_shy
        //: Finn: Is it heavy?
        Finn: หนักไหมครับ #fe_surprised
        //: Mask: You didn’t let go.
        Mask: คุณไม่ปล่อยมือ #fe_surprised
        { tool:
        - "scissors":
            //: Player: My scissors were stuck in the lock.
            Player: กรรไกรฉันติดคารูกุญแจต่างหาก #fe_shy
        - "magnet":
            //: Player: My magnet was stuck to the key.
            Player: แม่เหล็กฉันติดกุญแจต่างหาก #fe_shy
        - else:
            //: Player: My thread was caught on the key.
            Player: ด้ายฉันพันกุญแจอยู่ต่างหาก #fe_shy
        }
-
CMD Breadcrumb 2
//: Finn: I was never here. She has noticed the key.
Finn: ผมไม่เคยมาที่นี่นะ คุณนายรู้แล้วว่ากุญแจหาย
//: Finn: The garden door is locked, and they’re searching everybody on the stairs. Even Otto, the watchman.
Finn: ประตูสวนก็ล็อก ตรงบันไดเขาก็ค้นตัวทุกคน ขนาดออตโตที่เป็นยามยังโดน #fe_shy
{ said == "big":
    //: Finn: Only the honest one may pass, she says. Who on earth can she mean?
    Finn: คุณนายว่าจะให้ผ่านคนเดียว คือแขกที่พูดความจริง หมายถึงใครกันนะ
- else:
    //: Finn: And she has kept a slice of cake for you. Nobody gets cake.
    Finn: แล้วคุณนายก็กันเค้กไว้ให้คุณชิ้นหนึ่งด้วย ปกติไม่มีใครได้เค้กเลยนะ
}
//: Player: Is there a third way?
Player: มีทางที่สามไหม
//: Mask: Not for people.
Mask: มีครับ แต่ไม่ได้ทำไว้ให้คน
//: Player: Then it’s lucky that I’m dressed for the opera.
Player: งั้นก็โชคดีที่ฉันแต่งมาเล่นโอเปร่า #fe_happy
CMD FadeToBG ballroom
{ gown:
- "wz1_countess":
    //: Vera: Forgive me, my dear. Tonight everybody turns out their pockets.
    Vera: ขอโทษนะแม่หนู คืนนี้ทุกคนต้องควักกระเป๋าให้ดู
    //: Player: I haven’t got any.
    Player: ชุดนี้ไม่มีกระเป๋าค่ะ
    //: Vera: The Countess always has one. At the waist. I’ve seen her forty times.
    Vera: ชุดเคาน์เตสต้องมีสิ อยู่ตรงเอว ฉันดูเรื่องนี้มาสี่สิบรอบ #fe_happy
    //: Narrator: Two fingers go in, pass the necklace, and come out with a love letter.
    Narrator: นิ้วสองนิ้วล้วงเข้าไป เลยสร้อยคอไป แล้วกลับออกมาพร้อมจดหมายรัก
    //: Vera: “Tonight, under the pines.” From him?
    Vera: “คืนนี้ ใต้ต้นสน” พ่อหนุ่มนี่เขียนหรือ #fe_surprised
    //: Mask: I write a lot.
    Mask: ผมเขียนบ่อยครับ #fe_shy
    //: Vera: And not one word about trams.
    Vera: แล้วไม่มีเรื่องรถรางเลยสักคำ #fe_happy #show_as_player
    //: Narrator: She puts the letter back, and pats the pocket. Twice.
    Narrator: เธอสอดจดหมายคืนที่เดิม แล้วตบกระเป๋าเบา ๆ สองที
    CMD FadeToBG terrace
    //: Mask: Did she say “trams”?
    Mask: เมื่อกี้ยายพูดว่า “รถราง” หรือเปล่า #fe_surprised
- "wz1_carmen":
    //: Player: Do you trust me?
    Player: คุณไว้ใจฉันไหม
    //: Mask: As far as the next door.
    Mask: แค่ถึงประตูบานถัดไป
    //: Player: This is the next door.
    Player: บานนี้แหละ บานถัดไป
    //: Narrator: You draw Carmen’s knife and stab him in front of three hundred guests.
    Narrator: คุณชักมีดของคาร์เมน แล้วแทงเขาต่อหน้าแขกสามร้อยคน
    //: Mask: Ah! Tell my mother... tell her that the soup was cold.
    Mask: อึก! ฝากบอกแม่ผมที... ว่าซุปมัน... เย็นชืด #fe_sad
    //: Vera: He’s taking his time.
    Vera: ตายช้าจริง #fe_surprised
    //: Player: He has only just begun.
    Player: เพิ่งเริ่มเองค่ะ #fe_happy
    //: Narrator: The footmen need both hands to clap. You walk past them.
    Narrator: คนเฝ้าประตูต้องใช้สองมือปรบมือ คุณก็เลยเดินผ่านไปเฉย ๆ
    //: Vera: Get up, young man. After two years in the sun you’ll catch cold.
    Vera: ลุกได้แล้วพ่อหนุ่ม ตากแดดมาตั้งสองปี มานอนพื้นเย็น ๆ เดี๋ยวก็เป็นหวัด #fe_happy
    CMD FadeToBG terrace
    //: Mask: Did she say “two years”?
    Mask: เมื่อกี้ยายพูดว่า “สองปี” หรือเปล่า #fe_surprised
- else:
    //: Player: Open that window. In act two I jump out of one.
    Player: เปิดหน้าต่างบานนั้นที องก์สองฉันต้องกระโดด
    //: Mask: In act two there’s a mattress.
    Mask: องก์สองเขามีฟูกรองนะครับ
    //: Player: And here?
    Player: แล้วที่นี่มีอะไรรอง
    //: Mask: My grandmother’s roses. They have won prizes.
    Mask: กุหลาบของยายครับ เคยประกวดได้รางวัลด้วย #fe_sad
    CMD FadeToBG terrace
    //: Narrator: First you jump. Then, after some thought, he does.
    Narrator: คุณกระโดดก่อน เขายืนคิดอยู่ครู่หนึ่ง แล้วก็กระโดดตาม
    //: Vera: Who is in my roses?
    Vera: ใครมาอยู่ในกอกุหลาบฉัน #fe_angry
    //: Mask: Only Otto, madam! The watchman!
    Mask: ออตโตเองครับคุณนาย! ที่เป็นยามไงครับ! #fe_surprised
    //: Vera: Otto is standing next to me.
    Vera: ออตโตยืนอยู่ข้างฉันนี่
    //: Narrator: The window closes. It opens again, and a child’s scarf falls out.
    Narrator: หน้าต่างปิด แล้วก็เปิดอีกครั้ง ผ้าพันคอเด็กผืนหนึ่งหล่นลงมา
    //: Mask: This is my scarf. I was nine.
    Mask: นี่มันผ้าพันคอผม ตอนเก้าขวบ #fe_surprised
}
CMD Breadcrumb 3
//: Player: Later. It’s ten to twelve. I want to see it.
Player: ไว้ก่อน อีกสิบนาทีเที่ยงคืน ขอดูมันหน่อย
CMD ShowItem necklace
CMD ChangeInnerMonologueMode 1
//: Player: Nine years. It’s smaller than I remember.
Player: เก้าปี... เล็กกว่าที่จำได้ #fe_sad
CMD ChangeInnerMonologueMode 0
//: Mask: Where will you keep it?
Mask: แล้วคุณจะเก็บไว้ไหนครับ
//: Let him fasten it
* [PRICE_TIER 100 ID wz2_clasp ให้เขาสวมให้]
    //: Mask: Hold still. This clasp really is ugly.
    Mask: อยู่นิ่ง ๆ ครับ ตะขอนี่น่าเกลียดจริง ๆ ด้วย #fe_happy
    //: Player: It wants a fingernail and a sigh. She always did it like that.
    Player: ต้องใช้เล็บงัดหนึ่งที ถอนใจหนึ่งที ยายทำแบบนั้นทุกครั้ง
    //: Narrator: The fingernail is his. The sigh is yours.
    Narrator: เล็บเป็นของเขา เสียงถอนใจเป็นของคุณ
    CMD ForceWearBag garnets
    //: Player: Well?
    Player: เป็นไงบ้าง #fe_shy
    //: Mask: It suits you. That wasn’t part of the plan.
    Mask: คุณใส่แล้วสวย อันนี้ไม่ได้อยู่ในแผน #fe_shy
    //: Player: What was the plan?
    Player: แล้วแผนคืออะไร
    //: Mask: Not to look.
    Mask: ไม่มอง
//: Hide it in your glove
* [FREE wz2_glove ซ่อนไว้ในถุงมือ]
    //: Player: In my glove. I don’t wear other people’s necklaces.
    Player: เก็บไว้ในถุงมือนี่แหละ ฉันไม่ใส่สร้อยคนอื่น
    //: Mask: I thought it was your grandmother’s.
    Mask: ไหนว่าเป็นของยายคุณ
    //: Player: That’s what I mean.
    Player: ก็นั่นน่ะสิ #fe_sad
-
//: Mask: Who took it from her?
Mask: แล้วใครเอามันไปจากยายคุณ

// Nine years ago she had other clothes, no mask, and nothing round her neck.
CMD LockCloset
CMD ForceWearOutfit wz2_nineteen
CMD ForceWearHaircut ponytail
CMD ForceWearDecor default
CMD ForceWearBag default
CMD ChangeRecallMode 1
CMD FadeToBG street
CMD ChangeInnerMonologueMode 1
//: Player: The man in the shop put it on his scales, like cheese.
Player: คนขายวางมันลงบนตาชั่ง อย่างกับชั่งชีส
//: Player: He asked if I was sure. I was nineteen. I was sure of everything.
Player: เขาถามว่าแน่ใจไหม ตอนนั้นฉันสิบเก้า ฉันแน่ใจไปหมดทุกเรื่อง
//: Player: It was worth one ticket to Lisbon. Second class.
Player: มันแลกตั๋วไปลิสบอนได้หนึ่งใบ ชั้นสอง #fe_sad
CMD ChangeInnerMonologueMode 0
CMD ChangeRecallMode 0
CMD FadeToBG terrace
CMD ForceWearFormerOutfit
CMD ForceWearFormerHaircut
{ somePreviousDecorate:
- "mask_swan":
    CMD ForceWearDecor mask_swan
- "mask_fox":
    CMD ForceWearDecor mask_fox
- "mask_moth":
    CMD ForceWearDecor mask_moth
}
{ somePreviousBag == "garnets":
    CMD ForceWearBag garnets
}
CMD UnlockCloset

//: Mask: That’s a long silence for such a short question.
Mask: ถามสั้นนิดเดียว ทำไมเงียบนานจัง
//: “I took it.”
* [FREE wz2_truth “ฉันเอง”]
    ~ told_truth = true
    //: Player: I took it. I wanted to see Lisbon.
    Player: ฉันเอง ฉันอยากเห็นลิสบอน #fe_sad
    //: Mask: And? What’s it like?
    Mask: แล้ว... มันเป็นยังไงครับ #fe_surprised
    //: Player: It rained for nine days. I looked at the trams.
    Player: ฝนตกเก้าวันติด ฉันเลยนั่งดูรถราง
    //: Mask: So there are trams! I was never sure.
    Mask: มีรถรางจริงด้วย! ผมไม่เคยแน่ใจเลย #fe_happy
//: “A thief.”
* [FREE wz2_lie “หัวขโมยคนหนึ่ง”]
    //: Player: A thief. You wouldn’t know her.
    Player: หัวขโมยคนหนึ่ง คุณไม่รู้จักยัยนั่นหรอก
    //: Mask: Her?
    Mask: ผู้หญิงเหรอครับ #fe_surprised
    //: Player: Or him. It was dark.
    Player: หรือผู้ชายก็ไม่รู้ ตอนนั้นมันมืด #fe_shy
    //: Mask: It always is.
    Mask: มันก็มืดทุกทีแหละครับ
-
CMD Breadcrumb 4
//: Player: It’s warm.
Player: มันอุ่น #fe_surprised
//: Mask: So are you.
Mask: คุณก็เหมือนกัน
//: Player: Garnets stay cold. Glass gets warm.
Player: โกเมนต้องเย็น ที่อุ่นน่ะแก้ว #fe_angry
//: Mask: ...
Mask: ...
//: Player: I glue glass on sopranos for a living, Noel. What is this?
Player: ฉันติดแก้วให้นักร้องโอเปร่าเป็นอาชีพนะ โนเอล นี่มันอะไร
//: Mask: The roof was leaking into her bed. She called it refreshing.
Mask: หลังคารั่วลงบนเตียงยาย ยายบอกว่าสดชื่นดี #fe_sad
//: Mask: I sold the real one and had this made. The roof is very good now.
Mask: ผมขายเส้นจริงไป แล้วสั่งทำเส้นนี้มาแทน ตอนนี้หลังคาดีมากครับ
//: Player: And Lisbon?
Player: แล้วลิสบอนล่ะ
//: Mask: I couldn’t sit opposite her at breakfast any more.
Mask: ผมนั่งกินข้าวเช้าตรงข้ามยายไม่ไหวอีกแล้ว #fe_sad
//: Player: You robbed your own grandmother.
Player: คุณขโมยของยายตัวเอง #fe_angry
{ told_truth:
    //: Mask: For a roof. You did it for trams.
    Mask: ผมทำเพื่อหลังคา คุณทำเพื่อรถราง #fe_angry
    //: Player: I know what I did it for.
    Player: ฉันรู้ว่าฉันทำเพื่ออะไร #fe_sad
- else:
    CMD ChangeInnerMonologueMode 1
    //: Player: He did it for a roof. I did it for trams.
    Player: เขาทำเพื่อหลังคา ฉันทำเพื่อรถราง #fe_sad
    CMD ChangeInnerMonologueMode 0
}
//: Mask: At midnight she gives it to the opera, for a new curtain. A jeweller is coming.
Mask: เที่ยงคืนนี้ยายจะยกมันให้โรงโอเปร่า เอาไปทำม่านผืนใหม่ มีช่างเพชรมาตรวจด้วย
//: Player: So you didn’t need a partner. You needed a thief.
Player: งั้นคุณก็ไม่ได้อยากได้คู่เต้นรำ คุณอยากได้ขโมย #fe_angry
//: Mask: At nine o’clock, yes.
Mask: ตอนสามทุ่ม... ใช่ครับ #fe_shy
{ saw_face:
    //: Player: You’re making the face that you make at chairs. I can hear it.
    Player: คุณกำลังทำหน้าขอโทษเก้าอี้อยู่ใช่ไหม ฟังเสียงก็รู้
}
{ stayed:
    //: Mask: You stayed, down there. I should have told you then.
    Mask: ตอนอยู่ข้างล่าง คุณไม่หนี ผมน่าจะบอกคุณตั้งแต่ตอนนั้น #fe_sad
- else:
    //: Mask: You didn’t stay, down there. You were right.
    Mask: ตอนอยู่ข้างล่าง คุณเอาตัวรอดก่อน คุณทำถูกแล้ว #fe_sad
}
//: Player: On Sunday I would have hung a bottle round her neck.
Player: วันอาทิตย์นี้ฉันเกือบเอาเศษขวดไปคล้องคอยายแล้ว #fe_sad
//: Player: Who has the real one?
Player: เส้นจริงอยู่กับใคร
//: Mask: An old lady. She paid in small notes, out of a biscuit tin.
Mask: คุณยายคนหนึ่งครับ ควักแบงก์ย่อยออกจากกล่องคุกกี้มาจ่ายทีละใบ #fe_sad
//: Player: What was on the lid?
Player: ฝากล่องเป็นรูปอะไร #fe_surprised
//: Mask: On the lid? A windmill.
Mask: ฝากล่องเหรอครับ... กังหันลม
-> END
