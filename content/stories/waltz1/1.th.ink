// A Waltz for Thieves, chapter 1: The Uninvited Guest

INCLUDE ../player.ink

// The name above what each of them says
//: Zola
CONST Zola = "โซลา"
//: Vera
CONST Vera = "วีรา"
//: Finn
CONST Finn = "ฟินน์"
//: Narrator
CONST Narrator = "ผู้เล่าเรื่อง"
//: Black Mask
CONST Mask = "หน้ากากดำ"

//: Rose
VAR player_name = "โรส"

VAR gown = "wz1_page"       // what she wears to the ball: wz1_countess, wz1_carmen, wz1_page
VAR tool = "thread"         // what she took from the tin: scissors, magnet, thread
VAR said = "cake"           // what she said about the chandelier: big, cake
VAR robbed_him = false      // took his invitation instead of his hand
VAR held_on = false         // won the key in the handbag
VAR danced_in_dark = false  // danced with him on the terrace

CMD PlayMusic rain
CMD ForceWearOutfit wz1_blouse
CMD ForceWearDecor default
CMD ForceWearBag default
CMD FadeToBG platform
//: Zola: Stop smiling. It’s the photo for a forged invitation.
Zola: หุบยิ้มเดี๋ยวนี้ นี่รูปติดบัตรเชิญปลอมนะ
//: Zola: Give me the face that has never stolen anything.
Zola: ขอหน้าแบบคนที่ชาตินี้ไม่เคยขโมยอะไรเลยซิ
CMD OpenFaceCloset
//: Zola: That face stole my umbrella in May. Perfect.
Zola: หน้านี้แหละที่ฉกร่มฉันไปเมื่อเดือนพฤษภา เป๊ะมาก #fe_happy
//: Zola: Now a false name. Something with a castle behind it.
Zola: ทีนี้ก็ชื่อปลอม เอาแบบที่ฟังแล้วเห็นปราสาทลอยมาเลยนะ
//: What name goes on the card?
CMD EnterName player_name จะใส่ชื่ออะไรบนบัตรดี
//: Rose
{ player_name == "โรส":
    //: Zola: {player_name}. That is your real name.
    Zola: {player_name} นั่นมันชื่อจริงแกนี่ #fe_surprised
- else:
    //: Zola: {player_name}? And that’s the false one?
    Zola: {player_name} เหรอ นี่คือชื่อปลอมแล้วใช่ไหม #fe_surprised
}
//: Player: I panicked.
Player: ก็คนมันลน #fe_shy
//: Zola: I have already written it down. In ink.
Zola: ฉันเขียนลงไปแล้ว ปากกาหมึกซึมด้วย #fe_angry
//: Vera
{ player_name == "วีรา":
    //: Zola: And it is the name of the lady we are robbing.
    Zola: แถมยังชื่อเดียวกับคุณนายที่เรากำลังจะไปปล้นอีก
}
//: Player: Nobody reads names at a ball. They read clothes.
Player: ในงานเต้นรำไม่มีใครอ่านชื่อหรอก เขาอ่านเสื้อผ้า
//: Zola: Then it’s lucky that I emptied a wardrobe at the opera.
Zola: งั้นก็โชคดีไป ฉันกวาดตู้เสื้อผ้าโรงโอเปร่ามาเกลี้ยงเลย #fe_happy
CMD ShowNotice wz1_gown
//: Player: Borrowed.
Player: เขาเรียกว่ายืม
//: Zola: Borrowed. All three costumes have to sing again next week.
Zola: เออ ยืม อาทิตย์หน้าทั้งสามชุดต้องกลับไปขึ้นเวทีร้องเพลงต่อ
CMD OpenCloset ball wz1_page gown
{ gown:
- "wz1_countess":
    //: Zola: The Countess. She has a secret pocket for love letters.
    Zola: ท่านเคาน์เตส มีกระเป๋าลับไว้ซ่อนจดหมายรักด้วยนะ
    //: Player: I sewed it. A necklace fits in as well.
    Player: ฉันเย็บเองกับมือ ใส่สร้อยคอได้พอดีเลย #fe_happy
- "wz1_carmen":
    //: Zola: Carmen. Careful, there is a knife in the garter.
    Zola: คาร์เมน ระวังล่ะ ตรงสายรัดถุงน่องมีมีดเหน็บอยู่
    //: Player: The blade slides into the handle. She dies of it every Thursday.
    Player: ใบมีดมันหดเข้าด้าม นางตายด้วยเล่มนี้ทุกวันพฤหัส #fe_happy
- else:
    //: Zola: The page. In act two he jumps out of a window.
    Zola: มหาดเล็ก พอถึงองก์สองเขาต้องกระโดดหน้าต่าง
    //: Player: That’s why he is the only one with sensible trousers.
    Player: ทั้งเรื่องเลยมีเขาคนเดียว ที่ใส่กางเกงเข้าท่า #fe_happy
}
//: Zola: And your hair must hide the thing in your ear. That thing is me.
Zola: แล้วทำผมให้ปิดไอ้ที่อยู่ในหูแกด้วย ไอ้ที่ว่านั่นคือฉันเอง
CMD OpenHairCloset ball long
CMD Breadcrumb 1
//: Zola: What’s that in your bag? A windmill on the lid. That means biscuits!
Zola: นั่นอะไรในกระเป๋าแก ฝากล่องรูปกังหันลม แปลว่าคุกกี้! #fe_happy
CMD ShowItem tin
//: Player: That means buttons. It’s my grandmother’s sewing tin.
Player: แปลว่ากระดุม กล่องเย็บผ้าของยายฉันเอง
//: Zola: You’re taking your grandmother’s tin to a burglary?
Zola: ไปย่องเบาทั้งที แกพกกล่องเย็บผ้าของยายเนี่ยนะ #fe_surprised
//: Player: She put it in my bag herself. She thinks I’m mending curtains.
Player: ยายยัดใส่กระเป๋ามาให้เอง นึกว่าฉันจะไปซ่อมผ้าม่าน
//: Zola: It’s heavy, for buttons.
Zola: กระดุมอะไรหนักขนาดนี้
//: Player: She has a lot of buttons.
Player: ยายมีกระดุมเยอะ
//: Zola: And where does she think her necklace is?
Zola: แล้วยายนึกว่าสร้อยตัวเองอยู่ไหน
//: Player: At the cleaner’s.
Player: ร้านซักแห้ง #fe_shy
//: Zola: For nine years?
Zola: มาเก้าปีแล้วเนี่ยนะ
//: Player: I told her it was very dirty.
Player: ฉันบอกยายว่ามันสกปรกมาก
//: Zola: Who took it from her, anyway?
Zola: ว่าแต่ใครเอามันไปจากยาย
//: Player: A thief.
Player: หัวขโมยคนหนึ่ง
CMD ChangeInnerMonologueMode 1
//: Player: A thief with exactly my shoe size.
Player: หัวขโมยที่ใส่รองเท้าเบอร์เดียวกับฉันเป๊ะ #fe_sad
CMD ChangeInnerMonologueMode 0
//: Player: She’ll be eighty on Sunday. She wants to wear it, and she wants no speeches.
Player: วันอาทิตย์นี้ยายครบแปดสิบ ยายขอแค่สองอย่าง ได้ใส่สร้อย กับไม่ต้องฟังใครกล่าวอวยพร
//: Zola: Then the tin stays here with me. Take one thing for your glove.
Zola: งั้นกล่องอยู่กับฉันนี่แหละ แกหยิบของซุกถุงมือไปอย่างเดียวพอ
CMD StartChooseItem One thing fits in your glove
* [FREE wz1_scissors scissors]
    ~ tool = "scissors"
    //: Player: Her scissors. They have been through forty wedding dresses and one groom.
    Player: กรรไกรของยาย ผ่านมาแล้วสี่สิบชุดเจ้าสาว กับหนึ่งเจ้าบ่าว
* [FREE wz1_magnet magnet]
    ~ tool = "magnet"
    //: Player: Her magnet. It finds pins, needles and other people’s keys.
    Player: แม่เหล็กของยาย ดูดได้ทั้งเข็มหมุด เข็มเย็บผ้า แล้วก็กุญแจชาวบ้าน
* [FREE wz1_thread thread]
    ~ tool = "thread"
    //: Player: Black thread. It once held up a tenor’s trousers for a whole act.
    Player: ด้ายดำ เคยรั้งกางเกงพระเอกโอเปร่าไว้ได้ทั้งองก์
-
//: Zola: And five diamonds, from the crown of the Queen of the Night. For luck.
Zola: เอ้า เพชรห้าเม็ด แกะมาจากมงกุฎราชินีแห่งรัตติกาล เอาไปถือเป็นเคล็ด #fe_happy
CMD RandomReward wz1_queen Diamonds 5
//: Player: Glass. Already warm, you see? Real stones stay cold in your hand.
Player: แก้วทั้งนั้น อุ่นแล้วเห็นไหม ของจริงกำไว้นานแค่ไหนก็ยังเย็น
//: Zola: I’ll wait in the baker’s van. If you’re in danger, say “chandelier”.
Zola: ฉันรออยู่ในรถตู้ร้านขนมปังนะ ถ้าเข้าตาจน ให้พูดว่า “โคมระย้า”
//: Player: Who says “chandelier”?
Player: ใครที่ไหนเขาพูดคำว่า “โคมระย้า” กัน
//: Zola: Nobody. That’s the idea. And the one rule?
Zola: ไม่มีไง ถึงได้เลือกคำนี้ แล้วกฎข้อเดียวของเราล่ะ
//: Player: Nobody looks at me. Zola, you don’t have to wait.
Player: ห้ามให้ใครมองฉัน โซลา... แกไม่ต้องรอก็ได้นะ
//: Zola: You drove the car when I ran away from my wedding. I’ll wait.
Zola: ตอนฉันหนีงานแต่งของตัวเอง แกเป็นคนขับรถ ฉันรอได้ #fe_happy
//: Zola: Now run. That’s your train, and those are my good shoes.
Zola: วิ่งสิยะ! นั่นรถไฟแก แล้วนั่นก็รองเท้าคู่เก่งของฉัน #fe_surprised

CMD PlayMusic waltz
CMD FadeToBG ballroom
CMD Breadcrumb 2
//: Vera: Good evening. I’m Vera. The house is mine, the draught is older.
Vera: สวัสดี ฉันวีรา บ้านเป็นของฉัน ส่วนลมโกรกนี่อยู่มาก่อนฉันอีก
//: Vera: Your invitation smells of cinnamon.
Vera: บัตรเชิญหนูมีกลิ่นอบเชยนะ
//: Player: They all do this year.
Player: ปีนี้กลิ่นนี้ทุกใบค่ะ #fe_shy
//: Vera: And no mask? Take one. People lie better with something on their nose.
Vera: แล้วไม่มีหน้ากากหรือ หยิบไปสักอัน คนเราโกหกเก่งขึ้นถ้ามีอะไรเกาะอยู่บนจมูก
CMD OpenDecorCloset masks mask_swan
{ decorate == "" or decorate == "default":
    //: Vera: None? Then I shall have to believe your face.
    Vera: ไม่เอาหรือ งั้นฉันก็ต้องเชื่อหน้าหนูแล้วล่ะ
}
//: Vera: Now say something about my chandelier. Everybody does.
Vera: ทีนี้พูดถึงโคมระย้าของฉันสักคำซิ ใครมาก็พูดกันทั้งนั้น
CMD ChangePhoneMode 1
//: Zola: She said it! Does it count if she says it?
Zola: พูดแล้ว! คุณนายพูดเองแบบนี้นับไหม #fe_surprised
CMD ChangePhoneMode 0
//: Vera: Well? I’m seventy-nine. Be quick.
Vera: ว่าไง ฉันเจ็ดสิบเก้าแล้วนะ เร็วหน่อย
//: “It’s too big.”
* [FREE wz1_big “มันใหญ่เกินไปค่ะ”]
    ~ said = "big"
    //: Player: It’s too big. One day it will kill a violinist.
    Player: มันใหญ่เกินไปค่ะ สักวันต้องหล่นทับนักไวโอลินตาย
    //: Vera: Forty years of compliments, and at last an honest guest.
    Vera: ฟังคำชมมาสี่สิบปี ในที่สุดก็มีแขกที่พูดความจริงสักคน #fe_happy
//: “I’m here for the cake.”
* [FREE wz1_cake “ฉันมาเพราะเค้กค่ะ”]
    ~ said = "cake"
    //: Player: I didn’t see it. I was looking for the cake.
    Player: ไม่ทันเห็นเลยค่ะ มัวแต่มองหาเค้ก
    //: Vera: So was I. The doctor is guarding it. We’ll talk later.
    Vera: ฉันก็หาอยู่ หมอยืนเฝ้าไม่ให้ฉันเข้าใกล้ เดี๋ยวเราค่อยคุยกัน #fe_happy
-
//: Finn: Don’t turn round. We have never met. I’m only the baker.
Finn: อย่าหันมา เราไม่เคยรู้จักกัน ผมเป็นแค่คนทำขนมปัง #fe_shy
//: Player: You’re the baker who forged my invitation, Finn.
Player: คนทำขนมปังที่ปลอมบัตรเชิญให้ฉันไง ฟินน์
//: Finn: Not so loud! I print where I bake. Listen, about your number.
Finn: เบา ๆ สิ! เตาอบกับแท่นพิมพ์มันอยู่ห้องเดียวกัน ฟังนะ เรื่องหมายเลขของคุณน่ะ #fe_surprised
//: Player: A hundred and twelve. What about it?
Player: ร้อยสิบสอง ทำไมเหรอ
//: Finn: It’s a beautiful number. It’s just that I was tired, and...
Finn: เลขสวยนะ สวยมาก เพียงแต่คืนนั้นผมง่วง แล้วก็...
//: Narrator: An iron key rings against a glass. Three hundred people fall silent.
Narrator: เสียงกุญแจเหล็กเคาะแก้วดังกังวาน คนสามร้อยคนเงียบกริบ
CMD ChangeInnerMonologueMode 1
//: Player: The key to the vault. She taps her champagne with it.
Player: กุญแจห้องนิรภัย! คุณนายเอามันมาเคาะแก้วแชมเปญ #fe_surprised
CMD ChangeInnerMonologueMode 0
//: Vera: Friends! As always, I draw a number, and that guest opens the ball.
Vera: มิตรสหายทั้งหลาย! ธรรมเนียมเดิม ฉันจับได้หมายเลขไหน คนนั้นเปิดฟลอร์
//: Vera: One hundred and twelve! Ah, there she is. The lady with the cinnamon.
Vera: หนึ่งร้อยสิบสอง! นั่นไง อยู่นั่นเอง แม่หนูกลิ่นอบเชย #fe_happy
CMD ChangePhoneMode 1
//: Zola: Why is it so quiet? Is somebody looking at you?
Zola: ทำไมเงียบจัง มีใครมองแกอยู่หรือเปล่า
CMD ChangePhoneMode 0
//: Player: Everybody.
Player: ทุกคนเลย #fe_shy
//: Mask: Excuse me. One hundred and twelve is my number.
Mask: ขอโทษนะครับ หนึ่งร้อยสิบสองเป็นหมายเลขของผม #hidden_name
//: Narrator: Behind you, Finn drops forty rolls.
Narrator: ข้างหลังคุณ ฟินน์ทำขนมปังหล่นสี่สิบก้อน
//: Vera: The same number twice?
Vera: เลขเดียวกันสองคนเลยหรือ #fe_surprised #show_as_player
//: Mask: Naturally. We’re engaged. We share everything.
Mask: แน่นอนครับ เราหมั้นกันแล้ว มีอะไรก็ใช้ด้วยกัน #fe_happy
//: Mask: Dance with me, before she starts to count.
Mask: เต้นรำกับผมเถอะ ก่อนที่ท่านจะเริ่มนับหัวแขก
//: Take his hand
* [FREE wz1_hand จับมือเขา]
    //: Player: One dance. Then we break it off.
    Player: เพลงเดียวนะ จบแล้วถอนหมั้น
    //: Mask: A pity. I was hoping for June.
    Mask: เสียดายจัง ผมกะจะแต่งเดือนมิถุนา #fe_happy
//: Take his invitation
* [FREE wz1_card ฉกบัตรเชิญของเขา]
    ~ robbed_him = true
    //: Narrator: He bows. When he straightens up, his card is in your glove.
    Narrator: เขาโค้งคำนับ พอยืดตัวขึ้น บัตรของเขาก็มาอยู่ในถุงมือคุณแล้ว
    //: Player: Now there’s only one number 112, and it’s me. You’re my guest.
    Player: ทีนี้ร้อยสิบสองก็เหลือฉันคนเดียว ส่วนคุณเป็นแขกที่ฉันพามา
    //: Mask: Engaged for nine seconds, and already I own nothing.
    Mask: หมั้นได้เก้าวินาที ผมก็หมดตัวซะแล้ว #fe_surprised
-
CMD Breadcrumb 3
//: Mask: Smile. They think we’re in love.
Mask: ยิ้มสิครับ เขานึกว่าเรารักกันอยู่
//: Player: I am smiling.
Player: ก็ยิ้มอยู่นี่ไง
//: Mask: That’s how people smile at dentists.
Mask: นั่นเขาไว้ยิ้มให้หมอฟัน
//: Player: Why did you step forward? Nobody had noticed you.
Player: แล้วคุณเสนอตัวออกมาทำไม ไม่มีใครสังเกตเห็นคุณสักหน่อย
//: Mask: You were about to run. When one thief runs, they search us all.
Mask: ก็คุณทำท่าจะวิ่ง พอขโมยวิ่งคนหนึ่ง ที่เหลือก็โดนค้นตัวกันหมดสิครับ
CMD ChangePhoneMode 1
//: Zola: Who is that? He sounds tall.
Zola: ใครอะ เสียงแบบนี้ต้องตัวสูงแน่ #fe_happy
CMD ChangePhoneMode 0
//: Mask: You smell of cinnamon.
Mask: ตัวคุณมีกลิ่นอบเชย
//: Player: So do you.
Player: คุณก็มี
//: Mask: Finn.
Mask: ฟินน์ #fe_surprised
//: Player: He told me I was his only customer.
Player: เขาบอกว่าฉันเป็นลูกค้าคนเดียวของเขา
//: Mask: He told me that, too. It hurts more than I expected.
Mask: เขาก็บอกผมแบบนั้น เจ็บกว่าที่คิดนะครับเนี่ย #fe_sad
//: Mask: So what are you here for? The silver?
Mask: แล้วคุณมาเอาอะไร เครื่องเงินเหรอ
//: Player: The cake.
Player: เค้ก
//: Mask: You’ve looked at four doors and one handbag. Never at the cake.
Mask: คุณมองประตูสี่บาน กระเป๋าถือหนึ่งใบ แต่เค้กนี่ไม่มองเลยสักครั้ง
//: Player: And you?
Player: แล้วคุณล่ะ
//: Mask: A necklace. Three garnets and an ugly clasp.
Mask: สร้อยคอครับ โกเมนสามเม็ดกับตะขอน่าเกลียด ๆ
//: Player: The clasp is not ugly.
Player: ตะขอมันไม่ได้น่าเกลียดนะ #fe_angry
//: Mask: Ah.
Mask: อ้อ #fe_surprised #instant_emotion
CMD ChangePhoneMode 1
//: Zola: Cake. All you had to say was cake.
Zola: เค้ก! แกแค่ต้องพูดว่าเค้ก! #fe_angry
CMD ChangePhoneMode 0
//: Player: I was here first.
Player: ฉันมาก่อน
//: Mask: We have the same number. Come, we must thank the hostess. She hugs.
Mask: เราหมายเลขเดียวกันนะครับ มาเถอะ ไปขอบคุณเจ้าของบ้านกัน ท่านชอบกอดคน
//: Narrator: Vera hugs you both at once. In her handbag, two hands meet.
Narrator: วีรากอดคุณทั้งสองคนพร้อมกัน ในกระเป๋าถือของเธอ มือสองข้างมาเจอกัน
//: Mask: That’s my thumb.
Mask: นั่นนิ้วโป้งผม
//: Player: That’s my key.
Player: นั่นกุญแจฉัน
CMD TimerStart 8 2
//: Vera: How sweet. You’re both blushing!
Vera: น่าเอ็นดูจริง หน้าแดงกันทั้งคู่เลย! #fe_happy
//: Hold on to the key
* [FREE wz1_hold กำกุญแจไว้ให้แน่น]
    ~ held_on = true
    { tool:
    - "scissors":
        //: Mask: You stabbed me. At our own engagement.
        Mask: คุณแทงผม ในงานหมั้นของเราเองแท้ ๆ #fe_surprised
        //: Player: With very small scissors.
        Player: กรรไกรเล่มนิดเดียวเอง
    - "magnet":
        //: Mask: I had it. I had it in my hand!
        Mask: ผมได้มันแล้วนะ มันอยู่ในมือผมแล้วแท้ ๆ! #fe_surprised
        //: Player: You had her lipstick. My magnet had the key.
        Player: ในมือคุณคือลิปสติก ส่วนกุญแจติดแม่เหล็กฉันมา
    - else:
        //: Mask: You’ve tied my finger to her handbag.
        Mask: คุณผูกนิ้วผมติดกับกระเป๋าถือท่าน #fe_surprised
        //: Player: With a bow.
        Player: ผูกเป็นโบให้ด้วยนะ #fe_happy
    }
    //: Mask: Keep it. You’ll need me anyway. That door wants two thieves.
    Mask: เก็บไว้เถอะครับ ยังไงคุณก็ต้องพึ่งผม ประตูบานนั้นต้องใช้ขโมยสองคน
//: Let go
* [FREE wz1_let_go ปล่อยมือ]
    //: Mask: You let go. Nobody ever lets go.
    Mask: คุณปล่อย... ไม่เคยมีใครยอมปล่อยเลยนะ #fe_surprised
    //: Player: She was looking at my elbow.
    Player: ก็คุณนายจ้องข้อศอกฉันอยู่
    //: Mask: Here, take it. I can’t use it alone. That door wants two thieves.
    Mask: เอาไปเถอะครับ ผมคนเดียวก็ใช้ไม่ได้ ประตูบานนั้นต้องใช้ขโมยสองคน
-

CMD PlayMusic night
CMD FadeToBG terrace
CMD Breadcrumb 4
//: Mask: Where have you put the key?
Mask: คุณเอากุญแจไปซ่อนไว้ไหน
{ gown:
- "wz1_countess":
    //: Player: Between two love letters.
    Player: คั่นไว้ในจดหมายรัก
- "wz1_carmen":
    //: Player: Next to a knife.
    Player: ข้าง ๆ มีด
- else:
    //: Player: In a pocket. Trousers are a great invention.
    Player: ในกระเป๋ากางเกง คนคิดค้นกางเกงนี่ควรได้เหรียญนะ
}
//: Mask: And the necklace, if you win? What will you do with it?
Mask: แล้วสร้อยล่ะ ถ้าคุณชนะ จะเอาไปทำอะไร
//: Player: Sell it. And you?
Player: ขาย คุณล่ะ
//: Mask: The same.
Mask: เหมือนกันครับ
CMD ChangeInnerMonologueMode 1
//: Player: He lies better than I do. But he lies.
Player: เขาโกหกเก่งกว่าฉัน แต่ก็โกหกอยู่ดี
CMD ChangeInnerMonologueMode 0
//: Mask: The vault is under the dome. The watchman needs four minutes to go by.
Mask: ห้องนิรภัยอยู่ใต้โดม กว่ายามจะเดินพ้นไปก็อีกสี่นาที
//: Player: And what do thieves do for four minutes?
Player: แล้วระหว่างสี่นาทีนี่ หัวขโมยเขาทำอะไรกัน
//: Dance in the dark
* [PRICE_TIER 2 ID wz1_dark_waltz เต้นรำในความมืด]
    ~ danced_in_dark = true
    CMD ChangePhoneMode 1
    //: Zola: What’s that rustling? Are you taking me out of your ear? Don’t you d...
    Zola: เสียงกุกกักอะไร นี่แกกำลังจะถอดฉันออกจากหูเหรอ อย่านะ อย่าบัง... #fe_angry
    CMD ChangePhoneMode 0
    //: Mask: There’s no music out here.
    Mask: ข้างนอกนี่ไม่มีดนตรีนะครับ
    //: Player: Then count.
    Player: งั้นก็นับสิ
    CMD ShowItem dance
    //: Mask: One, two, three. I learned this at five, standing on somebody’s feet.
    Mask: หนึ่ง สอง สาม... ผมหัดตอนห้าขวบ ยืนอยู่บนหลังเท้าของคนคนหนึ่ง #fe_shy
    //: Player: I learned it with a dressmaker’s dummy. It led.
    Player: ฉันหัดกับหุ่นลองเสื้อ หุ่นเป็นฝ่ายนำ #fe_happy
    //: Mask: And who is leading now?
    Mask: แล้วตอนนี้ใครนำครับ
    //: Player: Nobody. That’s why it works.
    Player: ไม่มีใครนำ มันถึงได้ไปกันได้ไง
    //: Narrator: You both lean in. His mask gets there first.
    Narrator: ต่างคนต่างโน้มหน้าเข้าหากัน หน้ากากของเขามาถึงก่อน
    CMD ShowItem noses
    //: Player: Ow. Take that thing off.
    Player: โอ๊ย ถอดไอ้นั่นออกซะที #fe_shy
    //: Mask: Then I’d have to be somebody.
    Mask: ถอดแล้วผมก็ต้องเป็นใครสักคนน่ะสิ #fe_sad
    //: Narrator: A torch goes by behind the hedge. You have both stopped counting.
    Narrator: แสงไฟฉายลอยผ่านหลังพุ่มไม้ไป ไม่มีใครนับจังหวะอีกแล้ว
//: Watch the watchman
* [FREE wz1_watch เฝ้าดูยาม]
    //: Mask: One torch. One dog. One cheese sandwich.
    Mask: ไฟฉายหนึ่งกระบอก หมาหนึ่งตัว แซนด์วิชชีสหนึ่งชิ้น
    //: Player: How do you know that it’s cheese?
    Player: รู้ได้ไงว่าไส้ชีส
    //: Mask: Otto always has... He looks like a man who has cheese.
    Mask: ก็ออตโตเขากินแต่... เอ่อ หน้าเขาเหมือนคนกินชีสน่ะครับ #fe_shy
    //: Player: He looks like an Otto, too?
    Player: หน้าเหมือนคนชื่อออตโตด้วยเหรอ
    //: Mask: Very much. Come on, he’s gone.
    Mask: เหมือนมากครับ ไปเถอะ เขาไปแล้ว
-
CMD PanToBG dome
//: Player: You found that door in the dark.
Player: มืดขนาดนี้คุณยังหาประตูเจอ
//: Mask: Beginner’s luck. Mind the third step, it’s loose.
Mask: ดวงมือใหม่น่ะครับ ระวังบันไดขั้นที่สามนะ มันโยก #fe_happy

CMD FadeToBG vault_door
CMD Breadcrumb 5
//: Player: It fits. It turns. And nothing happens.
Player: เสียบได้ บิดได้ แล้วก็... ไม่มีอะไรเกิดขึ้น #fe_sad
//: Mask: Because there’s a second keyhole. Over there, four metres away.
Mask: เพราะมันมีรูกุญแจอีกรูครับ อยู่โน่น ห่างไปสี่เมตร
//: Player: Who builds a lock like that?
Player: ใครเขาทำประตูแบบนี้กัน
//: Mask: A man who trusted nobody with long arms.
Mask: คนที่ไม่ไว้ใจคนแขนยาวครับ
//: Player: And the second key?
Player: แล้วกุญแจอีกดอกล่ะ
CMD ShowItem keyring
//: Player: You keep the key to a vault next to your bicycle key?
Player: คุณคล้องกุญแจห้องนิรภัยไว้กับกุญแจจักรยานเนี่ยนะ #fe_surprised
//: Mask: Otherwise I’d lose it. Ready?
Mask: ไม่งั้นผมทำหายครับ พร้อมไหม #fe_happy
//: Mask: But tell me one thing. She has bigger stones. Why this necklace?
Mask: แต่ขอถามอย่างหนึ่ง ท่านมีเม็ดใหญ่กว่านี้ตั้งเยอะ ทำไมต้องเป็นเส้นนี้
//: Player: It was my grandmother’s.
Player: มันเคยเป็นของยายฉัน
//: Narrator: He lets go of his key.
Narrator: เขาปล่อยมือจากกุญแจ
//: Mask: That can’t be.
Mask: เป็นไปไม่ได้ #fe_surprised
//: Player: Why not?
Player: ทำไมล่ะ
//: Mask: Because it’s my grandmother’s.
Mask: เพราะมันเป็นของยายผม
-> END
