// The Pear Tree, first scene

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "ผู้เล่าเรื่อง"
//: Marta
CONST Marta = "มาร์ทา"
//: Anton
CONST Anton = "อันตัน"

//: Rose
VAR player_name = "โรส"

// Anton always has #hidden_name: the village knows who he is, she doesn't.
VAR kissed = false   // how she welcomed him: kissed or slapped

CMD PlayMusic rain
CMD FadeToBG village_station
//: Narrator: The whole village is at the station. Your husband is coming home from the war.
Narrator: คนทั้งหมู่บ้านมารอที่สถานี สามีคุณกำลังจะกลับจากสงคราม
//: Narrator: You buried him in March, at night, and planted a pear tree on top of him.
Narrator: คุณฝังเขาไปแล้วเมื่อเดือนมีนา ตอนกลางคืน แล้วปลูกต้นแพร์ทับไว้
//: Narrator: You have come all the same. Anything else would look odd.
Narrator: แต่คุณก็มา ถ้าไม่มา คนจะว่าแปลก
//: Narrator: Since this morning you have been practising a face.
Narrator: คุณซ้อมทำหน้ามาตั้งแต่เช้า
CMD OpenFaceCloset
//: Marta: Stand up straight, girl. Let him see that somebody has waited.
Marta: ยืนตัวตรง ๆ สินังหนู ให้เขาเห็นว่ามีคนรอ
//: Player: Perhaps he has missed the train.
Player: เขาอาจจะตกรถไฟก็ได้นะคะแม่
//: Marta: My Anton? He’d rather miss his own funeral.
Marta: อันตันลูกฉันน่ะเรอะ ยอมพลาดงานศพตัวเองเสียยังดีกว่า
//: Narrator: A man gets off. He has your husband’s red hair, your husband’s coat and your husband’s limp.
Narrator: ชายคนหนึ่งก้าวลงมา ผมแดงของสามีคุณ เสื้อโค้ตของสามีคุณ ขากะเผลกของสามีคุณ
//: Narrator: Marta takes his face in both hands. She looks at it a little too long.
Narrator: มาร์ทาประคองหน้าเขาไว้ด้วยสองมือ เธอมองนานเกินไปนิดหนึ่ง
//: Marta: My boy.
Marta: ลูกแม่ #fe_happy
//: Narrator: Over her shoulder he looks at you and says your name.
Narrator: เขามองข้ามไหล่เธอมาที่คุณ แล้วเรียกชื่อคุณ
//: What does he call you?
CMD EnterName player_name เขาเรียกคุณว่าอะไร
//: Anton: {player_name}.
Anton: {player_name} #hidden_name
//: Marta: Well, go on, girl! The priest is watching.
Marta: เข้าไปสินังหนู! บาทหลวงมองอยู่
//: Kiss him
* [FREE uc1_kiss จูบเขา]
    ~ kissed = true
    //: Narrator: He tastes of aniseed. Your husband couldn’t stand aniseed.
    Narrator: ปากเขามีรสโป๊ยกั๊ก สามีคุณเกลียดโป๊ยกั๊ก
    //: Anton: You’re trembling. Good. From over there it looks like joy.
    Anton: คุณตัวสั่น ดีแล้ว มองจากตรงนั้นเหมือนคนดีใจ #hidden_name
//: Slap him
* [FREE uc1_slap ตบเขา]
    //: Narrator: The village cheers. Five years, and not one letter!
    Narrator: คนทั้งหมู่บ้านโห่ร้องสะใจ หายไปห้าปี จดหมายสักฉบับก็ไม่มี!
    //: Anton: Good. Now they’re looking at your hand, not at my face.
    Anton: ดี ทีนี้ทุกคนมองมือคุณ ไม่มองหน้าผม #hidden_name
-
CMD FadeToBG pear_garden
//: Narrator: He greets everybody by name. At your gate the dog lays its head on his boot.
Narrator: เขาทักทุกคนถูกชื่อหมด ที่หน้ารั้วบ้าน หมาเอาหัวมาเกยรองเท้าเขา
//: Marta: You see? A dog never forgets!
Marta: เห็นไหม หมาไม่เคยลืมเจ้าของ! #fe_happy
//: Narrator: When your husband came home, it used to hide.
Narrator: เมื่อก่อน พอสามีคุณกลับบ้าน มันจะไปซ่อน
//: Marta: I’ll heat the soup.
Marta: แม่ไปอุ่นซุปก่อนนะ
//: Narrator: For a moment you are alone with him.
Narrator: คุณอยู่กับเขาตามลำพังชั่วครู่
//: “Where do we keep the key?”
* [FREE uc1_key “เราเก็บกุญแจไว้ที่ไหน”]
    //: Narrator: He lifts the third flowerpot. You have only kept it there since April.
    Narrator: เขายกกระถางใบที่สามขึ้น กุญแจเพิ่งย้ายมาอยู่ตรงนั้นเมื่อเดือนเมษา
//: “What did you promise me?”
* [FREE uc1_promise “คุณเคยสัญญาอะไรกับฉัน”]
    //: Anton: That you’d never be rid of me.
    Anton: ว่าคุณจะไม่มีวันหนีผมพ้น #hidden_name #fe_happy
    //: Narrator: Word for word. That night in March, there was nobody else in the kitchen.
    Narrator: ตรงทุกคำ คืนนั้นในเดือนมีนา ในครัวไม่มีคนอื่นอยู่เลย
-
{ kissed:
    //: Anton: And next time, shut your eyes. His mother was watching.
    Anton: คราวหน้าหลับตาด้วยนะ แม่เขามองอยู่ #hidden_name
- else:
    //: Anton: And next time, cry a little afterwards. His mother was watching.
    Anton: คราวหน้าตบแล้วร้องไห้ด้วยนะ แม่เขามองอยู่ #hidden_name
}
//: Player: Who are you?
Player: คุณเป็นใคร #fe_angry
//: Anton: Your husband. Ask anybody.
Anton: สามีคุณไง ถามใครก็ได้ #hidden_name #fe_happy
//: Marta: Anton! Your soup!
Marta: อันตัน! ซุปร้อนแล้วลูก!
//: Anton: In a minute, Mother! First I want to see the pear tree.
Anton: เดี๋ยวครับแม่! ผมขอไปดูต้นแพร์ก่อน #hidden_name #fe_happy
-> END
