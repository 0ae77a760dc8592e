// A Waltz for Thieves, chapter 4: We Have Never Met

INCLUDE ../player.ink

// The name above what each of them says
CONST Tilda = "VAR her_name"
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

// from chapters 1 to 3
VAR gown = "wz1_page"
VAR tool = "thread"
VAR said = "cake"
VAR robbed_him = false
VAR last_act = "wz1_page"
VAR said_goodbye = false
VAR came_back = false

//: The Jeweller
VAR her_name = "ช่างเพชร"  // shown above what Tilda says
VAR told_vera = false          // has told Vera what he is afraid of
VAR told_jeweller = false      // has told the jeweller what she took from her grandmother

CMD PlayMusic suspense
// Whoever reads this again may still wear the clothes of later chapters.
{ last_act:
- "wz1_countess":
    CMD ForceWearOutfit wz1_countess
- "wz1_carmen":
    CMD ForceWearOutfit wz1_carmen
- else:
    CMD ForceWearOutfit wz1_page
}
CMD FadeToBG ballroom
//: Player: Gran?
Player: ยาย! #fe_surprised
//: Tilda: How do you do? We’ve never met.
Tilda: ยินดีที่ได้รู้จักจ้ะ เราไม่เคยรู้จักกัน
//: Finn: That’s what I always say.
Finn: นั่นมันประโยคของผมนี่ #fe_surprised
//: Vera: We’ve never met, either. Tea?
Vera: ฉันกับเธอก็ไม่เคยรู้จักกัน ชาไหม #fe_happy
//: Narrator: She pours it, with milk and three lumps of sugar. She hasn’t asked.
Narrator: เธอรินชา ใส่นม ใส่น้ำตาลสามก้อน โดยไม่ถามสักคำ
{ said == "big":
    //: Narrator: Above the van, the chandelier is still swinging. The violins are playing from the kitchen.
    Narrator: เหนือรถตู้ โคมระย้ายังแกว่งไปแกว่งมา ไวโอลินทั้งวงย้ายไปเล่นอยู่ในครัว
    //: Vera: You were right, my dear. It is too big.
    Vera: แม่หนูพูดถูก มันใหญ่เกินไปจริง ๆ #fe_happy
- else:
    //: Narrator: The van has stopped a finger’s width from the cake.
    Narrator: รถตู้จอดสนิท ห่างจากเค้กหนึ่งนิ้ว
    //: Vera: Somebody was thinking of you, my dear.
    Vera: มีคนเบรกเผื่อแม่หนูด้วยนะ #fe_happy
}
//: Vera: This is my grandson. He says he’s a thief.
Vera: นี่หลานฉัน เขาว่าเขาเป็นขโมย
//: Tilda: They all say that, at his age.
Tilda: วัยนี้ก็พูดแบบนี้กันทุกคนแหละจ้ะ
{ came_back:
    //: Narrator: Vera opens her handbag, and looks into it for some time.
    Narrator: วีราเปิดกระเป๋าถือ แล้วก้มมองข้างในอยู่นาน
- else:
    //: Noel: Here it is. I’m sorry.
    Noel: อยู่นี่ครับ ผมขอโทษ #fe_sad
    //: Tilda: And what has the young lady got in her roll?
    Tilda: แล้วคุณหนูคนนี้ล่ะจ๊ะ มีอะไรอยู่ในขนมปัง
    //: Narrator: You break it in half. Three garnets look at you, with cinnamon in their eyes.
    Narrator: คุณบิขนมปังออก โกเมนสามเม็ดมองหน้าคุณ ทั้งที่มีอบเชยเข้าตา
}
//: Vera: One necklace was stolen, and two have come back. I should be robbed more often.
Vera: หายไปเส้นเดียว ได้คืนมาสองเส้น ฉันน่าจะโดนปล้นบ่อย ๆ
//: Vera: Well? Which one is mine?
Vera: ว่าไง เส้นไหนของฉัน
//: Narrator: The jeweller breathes on the first one. She holds it to her ear. She licks it.
Narrator: ช่างเพชรเป่าลมรดสร้อยเส้นแรก ยกขึ้นแนบหู แล้วก็เลีย
//: Noel: That’s the glass one.
Noel: เส้นนั้นของปลอมครับ #fe_sad
//: Player: She knows. She owns the other.
Player: ยายรู้อยู่แล้ว ก็อีกเส้นเป็นของยาย
//: Tilda: This one is genuine.
Tilda: เส้นนี้ของแท้จ้ะ #fe_happy
//: Noel: Ah.
Noel: อ้อ #fe_surprised
//: Vera: And that one?
Vera: แล้วเส้นนั้นล่ะ
//: Tilda: A bottle. I’ll take it with me, as my fee.
Tilda: เศษขวดจ้ะ ฉันขอเอาไปเป็นค่าแรงก็แล้วกัน
//: Narrator: Your grandmother puts the real necklace into her pocket. Three hundred people clap.
Narrator: ยายของคุณหย่อนสร้อยเส้นจริงลงกระเป๋า คนสามร้อยคนปรบมือ
//: Noel: Has she done this before?
Noel: ยายคุณเคยทำแบบนี้มาก่อนเหรอครับ #fe_surprised
//: Player: She sews on buttons.
Player: ยายรับจ้างเย็บกระดุมนะ #fe_surprised
//: Zola: The opera says thank you! It’s gorgeous.
Zola: โรงโอเปร่าขอขอบพระคุณค่ะ! งามเหลือเกิน #fe_happy
//: Player: Zola, it’s glass.
Player: โซลา นั่นมันแก้ว
//: Zola: Of course it’s glass. It’s an opera.
Zola: ก็ต้องแก้วสิยะ นี่โอเปร่านะ

CMD PlayMusic waltz
CMD Breadcrumb 1
//: Vera: And now the last waltz. Everybody takes somebody they don’t know.
Vera: ต่อไป วอลทซ์เพลงสุดท้าย ทุกคนต้องจับคู่กับคนที่ไม่รู้จัก
{ came_back:
    //: Noel: I know you.
    Noel: แต่ผมรู้จักคุณ #fe_sad
    { robbed_him:
        //: Player: You’re only my guest.
        Player: คุณเป็นแค่แขกที่ฉันพามา
    - else:
        //: Player: Since nine o’clock. It hardly counts.
        Player: รู้จักกันตอนสามทุ่มเอง ยังไม่นับ
    }
- else:
    //: Noel: You came back.
    Noel: คุณกลับมา #fe_happy
    //: Player: I was driven.
    Player: มีคนขับรถมาส่งน่ะ
    { said_goodbye:
        //: Noel: Then we’ll have to do the goodbye again.
        Noel: งั้นเราต้องลากันใหม่แล้วละครับ
    }
}
//: Narrator: But Noel gets your grandmother, and you get his.
Narrator: แต่โนเอลได้คู่กับยายของคุณ ส่วนคุณได้คู่กับยายของเขา
//: Vera: I lead. Tell me about my grandson. I only know him from postcards.
Vera: ฉันนำเอง เล่าเรื่องหลานฉันให้ฟังหน่อย ฉันรู้จักเขาแค่ในโปสการ์ด
//: Player: He apologises to chairs.
Player: เขาเดินชนเก้าอี้แล้วขอโทษเก้าอี้ค่ะ
//: Vera: That was my chair. He was four. Does he eat?
Vera: นั่นเก้าอี้ฉัน ตอนนั้นเขาสี่ขวบ แล้วกินข้าวบ้างไหม
//: Player: Rolls.
Player: กินขนมปังค่ะ
//: Vera: And does he still hum when he’s reading?
Vera: แล้วเวลาอ่านหนังสือ ยังฮัมเพลงอยู่หรือเปล่า
//: Player: I’ve only known him for four hours.
Player: ฉันเพิ่งรู้จักเขาสี่ชั่วโมงเองค่ะ
//: Vera: That’s four more than I’ve had.
Vera: มากกว่าฉันสี่ชั่วโมง #fe_sad
//: Narrator: Behind you, your grandmother is counting for two.
Narrator: ข้างหลังคุณ ยายของคุณกำลังนับจังหวะเผื่อสองคน
//: Noel: I once sold you something, madam. I asked too much.
Noel: ผมเคยขายของให้คุณยายชิ้นหนึ่งครับ ผมเรียกแพงไป #fe_shy
//: Tilda: You asked for a roof. What else should one ask for? Left foot.
Tilda: ขอแค่หลังคา จะแพงตรงไหนล่ะจ๊ะ เท้าซ้าย
//: Vera: Quick, before they turn round. Why doesn’t he come home?
Vera: เร็วเข้า ก่อนคู่นั้นจะหมุนมา ทำไมเขาไม่กลับบ้าน
//: “He’s afraid of breakfast.”
* [FREE wz4_breakfast “เขากลัวข้าวเช้าค่ะ”]
    ~ told_vera = true
    //: Player: He’s afraid of breakfast.
    Player: เขากลัวข้าวเช้าค่ะ
    //: Vera: Of the eggs?
    Vera: กลัวไข่ต้มหรือ #fe_surprised
    //: Player: Of who sits behind them.
    Player: กลัวคนที่นั่งอยู่หลังไข่ต้มค่ะ
    //: Narrator: She misses a step. It’s the first one in seventy-nine years.
    Narrator: เธอก้าวพลาดไปหนึ่งก้าว ก้าวแรกในรอบเจ็ดสิบเก้าปี
//: “Have you asked him?”
* [FREE wz4_question “เคยถามเขาไหมคะ”]
    //: Player: Have you asked him?
    Player: เคยถามเขาไหมคะ
    //: Vera: In this family, we don’t ask. We leave the door open, and complain about the draught.
    Vera: บ้านนี้เขาไม่ถามกัน เขาเปิดประตูทิ้งไว้ แล้วบ่นว่าลมโกรก
-
//: Narrator: She lets go of you at exactly the right moment. There he is again.
Narrator: เธอปล่อยมือคุณตรงจังหวะพอดี แล้วเขาก็อยู่ตรงหน้าคุณอีกครั้ง
{ not came_back:
    //: Noel: You still owed me this one.
    Noel: คุณยังติดผมอยู่เพลงหนึ่งนะครับ #fe_happy
    //: Player: I’m paying.
    Player: ก็ใช้หนี้อยู่นี่ไง
}
//: Noel: What did she want to know?
Noel: ยายผมถามอะไรบ้างครับ
//: Player: If you hum. And mine?
Player: ถามว่าคุณยังฮัมเพลงไหม แล้วยายฉันล่ะ
//: Noel: If I can sew.
Noel: ถามว่าผมเย็บผ้าเป็นไหม #fe_surprised
//: Player: Can you?
Player: แล้วเป็นไหม
//: Noel: I said yes. I panicked.
Noel: ผมตอบว่าเป็น ก็คนมันลนนี่ครับ #fe_shy

CMD Breadcrumb 2
//: Tilda: And who did this young lady’s hair? The hedge?
Tilda: แล้วผมของคุณหนูคนนี้ใครทำให้จ๊ะ พุ่มไม้หรือ
//: Player: It’s been a long evening.
Player: คืนนี้เจอมาเยอะค่ะ #fe_shy
//: Tilda: Come outside. I can’t see anything in all this light.
Tilda: ออกไปข้างนอกกันเถอะ ในนี้สว่างเกินไป มองอะไรไม่เห็นเลย
CMD PlayMusic night
CMD FadeToBG terrace
//: Narrator: She has a comb in her pocket. You’ve known it since you had plaits.
Narrator: ในกระเป๋าของช่างเพชรมีหวีอยู่เล่มหนึ่ง คุณรู้จักมันมาตั้งแต่สมัยยังถักเปีย
CMD OpenHairCloset ball long
//: Tilda: Hold still. And who are you tonight?
Tilda: อยู่นิ่ง ๆ นะจ๊ะ แล้วคืนนี้คุณหนูเป็นใครล่ะ
{ last_act:
- "wz1_countess":
    //: Player: A countess. In the last act.
    Player: เป็นเคาน์เตสค่ะ องก์สุดท้าย
    //: Tilda: The one who forgives everybody? That must be tiring.
    Tilda: คนที่ให้อภัยทุกคนน่ะหรือ คงเหนื่อยแย่เลย
- "wz1_carmen":
    //: Player: Carmen.
    Player: เป็นคาร์เมนค่ะ
    //: Tilda: Doesn’t she come to a bad end?
    Tilda: คนนั้นตอนจบไม่ตายดีไม่ใช่หรือ #fe_surprised
    //: Player: Only on Thursdays.
    Player: เฉพาะวันพฤหัสค่ะ
- else:
    //: Player: A page. He jumps out of windows.
    Player: เป็นมหาดเล็กค่ะ คนที่ชอบโดดหน้าต่าง
    //: Tilda: You always did. I mean, they always do.
    Tilda: ก็ชอบโดดมาตั้งแต่เล็ก... มหาดเล็กน่ะ ฉันหมายถึงมหาดเล็ก #fe_shy
}
//: Tilda: Have you got a grandmother?
Tilda: คุณหนูมียายไหมจ๊ะ
//: Player: One.
Player: มีอยู่คนเดียวค่ะ
//: Tilda: And what does she think you’re doing tonight?
Tilda: แล้วยายนึกว่าคืนนี้คุณหนูทำอะไรอยู่
//: Player: Mending curtains.
Player: ซ่อมผ้าม่านค่ะ
//: Tilda: At one in the morning? She can’t be very bright.
Tilda: ตอนตีหนึ่งน่ะหรือ ยายคนนี้ท่าจะไม่ค่อยฉลาดนะ
//: Player: That’s what I thought.
Player: ฉันก็เคยนึกอย่างนั้นค่ะ #fe_sad
//: Narrator: The comb finds a leaf. She puts it away, next to the necklace.
Narrator: หวีเจอใบไม้ใบหนึ่ง เธอเก็บมันลงกระเป๋า ไว้ข้าง ๆ สร้อย
//: “I took something from her.”
* [FREE wz4_tell “ฉันเคยเอาของของยายไปค่ะ”]
    ~ told_jeweller = true
    //: Player: I took something from her, once.
    Player: ฉันเคยเอาของของยายไปค่ะ นานแล้ว #fe_sad
    //: Narrator: The comb stops.
    Narrator: หวีหยุด
    //: Tilda: And where does she think it is?
    Tilda: แล้วยายนึกว่ามันอยู่ไหน
    //: Player: At the cleaner’s.
    Player: ร้านซักแห้งค่ะ
    //: Tilda: Then it must have been dirty.
    Tilda: งั้นมันก็คงสกปรก
    //: Player: Very.
    Player: มากค่ะ #fe_sad
    //: Tilda: And you’ve never told her?
    Tilda: แล้วไม่เคยบอกยายเลยหรือ
    //: Player: I was going to. On a Sunday.
    Player: ว่าจะบอกค่ะ วันอาทิตย์สักวัน
    //: Narrator: The comb goes on. It’s slower than before.
    Narrator: หวีเริ่มขยับอีกครั้ง ช้ากว่าเดิม
//: “Have you got anybody?”
* [FREE wz4_ask “แล้วคุณยายมีหลานไหมคะ”]
    //: Player: And you? Have you got anybody?
    Player: แล้วคุณยายล่ะคะ มีหลานไหม
    //: Tilda: A granddaughter. I sew on her buttons. Once there was a tram ticket in her coat.
    Tilda: มีหลานสาวคนหนึ่งจ้ะ ฉันเย็บกระดุมให้เขา ทีหนึ่งเจอตั๋วรถรางอยู่ในเสื้อโค้ต
    //: Player: From where?
    Player: ตั๋วของเมืองไหนคะ #fe_surprised
    //: Tilda: I don’t read other people’s tickets. From Lisbon.
    Tilda: ฉันไม่อ่านตั๋วคนอื่นหรอกจ้ะ ลิสบอน
    //: Player: And what did you do?
    Player: แล้วคุณยายทำยังไงคะ #fe_sad
    //: Tilda: I sewed on the button.
    Tilda: ก็เย็บกระดุมจ้ะ
-
//: Tilda: There. Now people can look at you.
Tilda: เอ้า เสร็จแล้ว ทีนี้ใครจะมองก็มองได้

//: Narrator: Then Vera gives her an arm, and they go down to the vault, like people who’ve never met.
Narrator: แล้ววีราก็ยื่นแขนให้เธอควง สองคนเดินลงไปห้องนิรภัย อย่างคนที่ไม่เคยรู้จักกัน
//: Noel: Why did she say that it was genuine?
Noel: ทำไมยายคุณบอกว่าเส้นปลอมเป็นของแท้ครับ #fe_surprised
//: Player: She can’t see a hole without mending it.
Player: ยายเห็นอะไรขาดเป็นไม่ได้ ต้องปะทุกที
//: Noel: And why have they taken the cake?
Noel: แล้วทำไมต้องเอาเค้กลงไปด้วยครับ
//: Player: Come on.
Player: ตามไปดูกัน
CMD PlayMusic suspense
CMD FadeToBG vault_door
CMD Breadcrumb 3
//: Narrator: The iron door stands open, as wide as a cat. A cake fork is holding the key. You sit down on the stairs.
Narrator: ประตูเหล็กแง้มอยู่ กว้างเท่าแมวหนึ่งตัว มีส้อมเค้กค้ำกุญแจไว้ คุณสองคนนั่งลงตรงบันได
//: Noel: Not on the third step!
Noel: อย่านั่งขั้นที่สาม!
//: Narrator: It creaks. Behind the door, a teaspoon stops. Then it goes on stirring.
Narrator: มันลั่นเอี๊ยด เสียงช้อนในถ้วยชาหลังประตูเงียบไป แล้วก็ดังต่อ
CMD FadeToBG strongroom
//: Tilda: That’s a nice lamp. Is it a duck?
Tilda: โคมไฟน่ารักจัง เป็ดหรือจ๊ะ
//: Vera: He hid it here when he was seven, in case he got locked in. I change the bulb at Christmas.
Vera: โนเอลซ่อนไว้ตอนเจ็ดขวบ เผื่อติดอยู่ในนี้อีก ฉันเปลี่ยนหลอดให้ทุกคริสต์มาส #show_as_player
//: Narrator: Beside you, Noel looks at his shoes.
Narrator: ข้าง ๆ คุณ โนเอลก้มมองรองเท้าตัวเอง
//: Vera: He came home. That’s a point for me.
Vera: เขากลับบ้านแล้ว ฉันได้หนึ่งแต้ม #show_as_player
//: Tilda: He came to rob you.
Tilda: เขากลับมาปล้นเธอนะ
//: Vera: He came.
Vera: ก็กลับมา #show_as_player
//: Tilda: Mine broke into a house, so that she needn’t ask me a question.
Tilda: หลานฉันยอมงัดบ้านคนอื่น ดีกว่าต้องพูดกับฉันคำเดียว
//: Vera: She did it very nicely.
Vera: งัดได้เรียบร้อยดี #show_as_player
//: Tilda: She gets that from me.
Tilda: เรื่องนั้นได้เชื้อฉัน
//: Tilda: How did you know which one she was?
Tilda: แล้วเธอรู้ได้ยังไงว่าคนไหนหลานฉัน
//: Vera: The baker only has one number. I draw it every year, and see who blushes.
Vera: คนทำขนมปังปลอมเป็นอยู่เลขเดียว ฉันจับเลขนั้นทุกปี แล้วดูว่าใครหน้าแดง #show_as_player
//: Tilda: Read me the one with the tram again.
Tilda: อ่านใบที่มีรถรางให้ฟังอีกทีสิ
//: Vera: You know it by heart.
Vera: เธอท่องได้ขึ้นใจแล้วนี่ #show_as_player
//: Tilda: Not the end.
Tilda: ตอนจบยังไม่ได้
//: Vera: “The red tram climbs so slowly, dear Grandmother, that one could get off and walk home.”
Vera: “รถรางสีแดงไต่เขาช้ามากครับยาย ช้าจนลงเดินกลับบ้านยังได้เลย” #show_as_player
//: Tilda: And does he?
Tilda: แล้วเขาลงไหม
//: Vera: It doesn’t say.
Vera: ไม่ได้เขียนไว้ #fe_sad #show_as_player
//: Player: They’re yellow.
Player: สีเหลือง
//: Noel: Who is?
Noel: อะไรครับ #fe_surprised
//: Player: The trams.
Player: รถรางน่ะ
//: Noel: Eleven postcards.
Noel: โปสการ์ดตั้งสิบเอ็ดใบ #fe_sad
//: Tilda: And he really thinks that you believe him?
Tilda: แล้วเขานึกว่าเธอเชื่อจริง ๆ หรือ
//: Vera: They come on Sundays, with the rolls. There’s no post on Sundays.
Vera: โปสการ์ดมาทุกวันอาทิตย์ พร้อมขนมปัง วันอาทิตย์ไปรษณีย์หยุด #show_as_player
CMD TimerStart 6 2
//: Narrator: It smells of candles and old Christmas. Noel is going to sneeze.
Narrator: มีกลิ่นเทียนกับคริสต์มาสเก่า ๆ โนเอลทำท่าจะจาม
//: Hold his nose
* [FREE wz4_nose บีบจมูกเขาไว้]
    //: Narrator: You hold his nose. There are tears in his eyes. It may be the dust.
    Narrator: คุณบีบจมูกเขาไว้ เขาน้ำตาคลอ คงเป็นเพราะฝุ่น
//: Let him sneeze
* [FREE wz4_sneeze ปล่อยให้เขาจาม]
    //: Narrator: He sneezes like somebody who has written first to ask.
    Narrator: เขาจามอย่างคนที่เขียนจดหมายมาขออนุญาตไว้ก่อนแล้ว
    //: Vera: Bless you, Otto.
    Vera: ระวังเป็นหวัดนะ ออตโต #show_as_player
    //: Noel: Thank you, madam.
    Noel: ขอบคุณครับคุณนาย #fe_shy
-
//: Tilda: Mine has really been there. Nine years, and not a word. Not even about the weather.
Tilda: หลานฉันสิไปมาจริง ๆ เก้าปีแล้วไม่เคยเล่าสักคำ เรื่องอากาศก็ไม่เล่า #fe_sad
//: Vera: Perhaps it wasn’t worth it.
Vera: บางทีมันอาจไม่คุ้ม #show_as_player
//: Tilda: That’s all I’d like to know.
Tilda: ฉันก็อยากรู้อยู่แค่นั้นแหละ
//: Narrator: Now you’re the one looking at your shoes. They’re Zola’s.
Narrator: คราวนี้คุณก้มมองรองเท้าบ้าง มันเป็นของโซลา
//: Vera: Every Thursday you say that. What do you tell her, on Thursdays?
Vera: เธอพูดแบบนี้ทุกวันพฤหัส แล้ววันพฤหัสเธอบอกหลานว่าไปไหน #show_as_player
//: Tilda: That I’m at the dentist’s.
Tilda: ไปหาหมอฟัน
//: Player: For two years! I thought she had a lot of teeth.
Player: ตั้งสองปี! ฉันก็นึกว่ายายฟันเยอะ #fe_surprised
//: Vera: So the bet stands. Whichever of them talks first...
Vera: งั้นพนันก็ยังเหมือนเดิม หลานใครพูดก่อน... #show_as_player
//: Tilda: ...her grandmother gets the window seat.
Tilda: ...ยายคนนั้นได้นั่งริมหน้าต่าง
//: Vera: Or his. And no more cheating! You gave her the tin.
Vera: ก็คือฉัน แล้วห้ามโกงอีกนะ! กล่องนั่นเธอยัดให้หลานเอง #fe_angry #show_as_player
{ tool:
- "scissors":
    //: Tilda: She only took the scissors. She’s never had the patience for knots.
    Tilda: เขาหยิบไปแค่กรรไกร เด็กคนนี้ไม่เคยใจเย็นพอจะแก้ปม
- "magnet":
    //: Tilda: She only took the magnet. As a child she hid my keys with it, so that I’d stay.
    Tilda: เขาหยิบไปแค่แม่เหล็ก ตอนเล็ก ๆ เขาใช้มันซ่อนกุญแจฉัน ฉันจะได้ไม่ไปไหน
- else:
    //: Tilda: She only took the thread. So she wants to mend something.
    Tilda: เขาหยิบไปแค่ด้าย แปลว่าเขาอยากซ่อมอะไรสักอย่าง
}
{ gown:
- "wz1_countess":
    //: Tilda: And who says “trams” to him, with her hand in somebody’s pocket?
    Tilda: แล้วใครล่ะ ล้วงกระเป๋าแขกอยู่แท้ ๆ ยังพูดเรื่องรถรางใส่หลาน
- "wz1_carmen":
    //: Tilda: And who tells a corpse that he’s been in the sun?
    Tilda: แล้วใครล่ะ ไปทักศพว่าตากแดดมาสองปี
- else:
    //: Tilda: And who throws scarves out of windows?
    Tilda: แล้วใครล่ะ โยนผ้าพันคอลงมาจากหน้าต่าง
}
//: Vera: I’m seventy-nine. I haven’t got time to be fair.
Vera: ฉันเจ็ดสิบเก้าแล้ว ไม่มีเวลามาเล่นตามกติกา #show_as_player

CMD FadeToBG vault_door
CMD Breadcrumb 4
//: Player: They’ve bet on us!
Player: ยาย ๆ เอาเราไปพนันกัน! #fe_angry
//: Noel: What window seat?
Noel: ริมหน้าต่างอะไรครับ
//: Narrator: You lean back. Something is sticking into your shoulder. It’s a box, with a label.
Narrator: คุณเอนหลัง มีอะไรทิ่มไหล่ เป็นกล่องใบหนึ่ง ติดป้ายไว้ด้วย
//: Player: “Noel, answers.”
Player: “โนเอล จดหมายตอบ”
//: Noel: Answers to what? I never gave her an address.
Noel: ตอบอะไรครับ ผมไม่เคยให้ที่อยู่ยายเลย #fe_surprised
//: Read them with him
* [PRICE_TIER 2 ID wz4_answers นั่งอ่านเป็นเพื่อนเขา]
    CMD PlayMusic night
    //: Narrator: A hundred and four letters. You hold the candle.
    Narrator: จดหมายหนึ่งร้อยสี่ฉบับ คุณเป็นคนถือเทียน
    //: Noel: “Dear Noel, the roof is very good. I miss the dripping.”
    Noel: “โนเอล หลังคาดีมาก ยายคิดถึงเสียงน้ำหยด” #fe_shy
    //: Noel: “Dear Noel, you write that you’re brown. Nobody gets brown in a bakery.”
    Noel: “โนเอล แกเขียนมาว่าตากแดดจนดำ ในร้านขนมปังไม่มีแดด” #fe_surprised
    //: Player: “Dear Noel, today I saw you through the baker’s window. You were laughing. So I went home.”
    Player: “โนเอล วันนี้ยายเห็นแกผ่านกระจกร้านขนมปัง แกกำลังหัวเราะ ยายเลยกลับบ้าน”
    //: Narrator: He reads that one again. Then he reads all the others.
    Narrator: เขาอ่านฉบับนั้นซ้ำอีกรอบ แล้วก็อ่านที่เหลือจนหมด
    //: Player: They all end in the same way.
    Player: ทุกฉบับลงท้ายเหมือนกันหมดเลย
    //: Noel: “Breakfast is at eight.”
    Noel: “ข้าวเช้าแปดโมง” #fe_sad
    //: Narrator: The candle has nearly gone. So have the letters. His head is on your shoulder.
    Narrator: เทียนใกล้หมดแล้ว จดหมายก็ใกล้หมดแล้ว หัวของเขาซบอยู่บนไหล่คุณ
    //: Noel: What time is it?
    Noel: กี่โมงแล้วครับ
    //: Player: Ten past two.
    Player: ตีสองสิบนาที
    //: Noel: Then I’m early.
    Noel: งั้นผมก็มาก่อนเวลา #fe_happy
//: “Read them at breakfast.”
* [FREE wz4_later “เอาไว้อ่านตอนกินข้าวเช้า”]
    //: Player: Read them at breakfast.
    Player: เอาไว้อ่านตอนกินข้าวเช้า
    //: Noel: Opposite her?
    Noel: ตรงข้ามยายเหรอครับ #fe_surprised
    //: Player: That’s where people sit.
    Player: คนเขาก็นั่งกันตรงนั้นแหละ
    //: Noel: She has it at eight.
    Noel: ยายกินแปดโมงครับ #fe_shy
    //: Narrator: He puts the box on his knees, and holds it like a very full cup.
    Narrator: เขายกกล่องมาวางบนตัก ประคองไว้เหมือนถ้วยที่น้ำปริ่มขอบ
-
//: Player: They know everything. We needn’t say a word.
Player: ยาย ๆ รู้หมดทุกอย่างแล้ว เราไม่ต้องพูดสักคำ
//: Noel: What a relief.
Noel: โล่งอกไปทีนะครับ #fe_sad
//: Player: Yes.
Player: อืม โล่งอก #fe_sad
//: Narrator: Nobody gets up.
Narrator: ไม่มีใครลุก
//: Player: On Sunday at four. In her kitchen. I’ll take a cake, and I’ll say it.
Player: วันอาทิตย์ สี่โมงเย็น ในครัวของยาย ฉันจะถือเค้กไป แล้วฉันจะพูด
//: Noel: She doesn’t want any speeches.
Noel: ยายคุณไม่อยากฟังใครกล่าวอะไรนี่ครับ
//: Player: It’ll be a short one.
Player: ฉันจะกล่าวสั้น ๆ

CMD PlayMusic suspense
CMD FadeToBG strongroom
CMD Breadcrumb 5
//: Tilda
~ her_name = "ทิลดา"
//: Narrator: The third step creaks.
Narrator: บันไดขั้นที่สามลั่นเอี๊ยด
//: Vera: Now they’ve gone.
Vera: ไปกันแล้ว #show_as_player
//: Tilda: Her shoes were sticking out the whole time.
Tilda: รองเท้าหลานฉันโผล่ออกมาตลอดเลย
//: Vera: On Sunday at four they’ll be sitting in your kitchen, with a cake and a speech.
Vera: วันอาทิตย์ สี่โมงเย็น สองคนนั้นจะนั่งอยู่ในครัวเธอ พร้อมเค้กกับคำกล่าวสั้น ๆ #show_as_player
//: Tilda: Good. That gives us ten minutes.
Tilda: ดีจ้ะ งั้นเรามีเวลาสิบนาที #fe_happy
-> END
