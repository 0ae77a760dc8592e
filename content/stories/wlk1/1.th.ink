// Tell My Sister, first scene

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "ผู้เล่าเรื่อง"
//: Cornelia
CONST Cornelia = "คอร์เนเลีย"
//: Beatrix
CONST Beatrix = "เบียทริกซ์"

//: Dorothy
VAR player_name = "โดโรธี"

// The twins share one picture. Beatrix always stands on the player's side: the chalk line runs down the screen.
VAR poker = false   // passed on the kind half of the message; now Beatrix has the poker

CMD PlayMusic herring
CMD FadeToBG dancing_school
CMD ForceWearPhenotype rose
//: Narrator: A chalk line divides the dancing school in two. This morning a dead man is lying across it.
Narrator: เส้นชอล์กแบ่งโรงเรียนสอนเต้นรำเป็นสองฝั่ง เช้านี้มีคนตายนอนพาดอยู่บนเส้น
//: Cornelia: Tell my sister that she has left a pupil lying about.
Cornelia: ฝากบอกน้องสาวฉันทีว่า หล่อนวางลูกศิษย์ทิ้งไว้เกะกะ
//: Beatrix: Tell my sister that only the feet are mine.
Beatrix: ฝากบอกน้องสาวฉันทีว่า ของฉันแค่เท้า #show_as_player
//: Cornelia: Tell my sister that he died of her tango. Nobody dies of a waltz.
Cornelia: ฝากบอกน้องสาวฉันทีว่า เขาตายเพราะแทงโก้ของหล่อน ไม่มีใครตายเพราะวอลทซ์
//: Player: Miss Beatrix, your sister says...
Player: คุณเบียทริกซ์คะ คุณคอร์เนเลียฝากบอกว่า...
//: Beatrix: I’m sixty-six, not deaf. Tell her that.
Beatrix: ฉันหกสิบหก ไม่ได้หูหนวก บอกหล่อนด้วย #show_as_player #fe_angry
//: Narrator: The twins haven’t spoken to each other since 1921. You are paid by the sentence.
Narrator: ฝาแฝดคู่นี้ไม่พูดกันมาตั้งแต่ปี 1921 คุณได้ค่าจ้างเป็นรายประโยค
//: Player: Shouldn’t we send the ten o’clock class home?
Player: ให้นักเรียนรอบสิบโมงกลับบ้านก่อนดีไหมคะ
//: Cornelia: Why? They’ve paid until eleven.
Cornelia: กลับทำไม เขาจ่ายไว้ถึงสิบเอ็ดโมง
//: Narrator: Under the arches, they go on dancing.
Narrator: ใต้ซุ้มโค้ง นักเรียนก็เต้นกันต่อไป
CMD ChangeInnerMonologueMode 1
//: Player: Good. So far nobody has looked at my shoes.
Player: ดี จนป่านนี้ยังไม่มีใครมองรองเท้าฉัน #fe_shy
CMD ChangeInnerMonologueMode 0
//: Cornelia: Tell my sister that she’s a goose. And that she should bolt her door tonight.
Cornelia: ฝากบอกน้องสาวฉันทีว่า หล่อนมันยัยบื้อ คืนนี้ลงกลอนประตูด้วย
//: Narrator: That’s two sentences. She only pays for one.
Narrator: นั่นมันสองประโยค เธอจ่ายแค่ประโยคเดียว
//: “She says you’re a goose.”
* [FREE wlk1_goose “เธอว่าคุณเป็นยัยบื้อค่ะ”]
    //: Beatrix: Tell her that I was born first. She’s only the copy.
    Beatrix: บอกหล่อนด้วยว่าฉันเกิดก่อน หล่อนมันแค่ฉบับสำเนา #show_as_player #fe_angry
    //: Cornelia: Four minutes! Tell her: four minutes!
    Cornelia: สี่นาที! บอกหล่อนไปว่าแค่สี่นาที! #fe_angry
//: “She says: bolt your door.”
* [FREE wlk1_door “เธอให้คุณลงกลอนประตูค่ะ”]
    ~ poker = true
    //: Beatrix: She said that?
    Beatrix: หล่อนพูดอย่างนั้นหรือ #show_as_player #fe_surprised
    //: Narrator: With one foot, Cornelia pushes her poker across the line.
    Narrator: คอร์เนเลียใช้ปลายเท้าดันเหล็กเขี่ยไฟของตัวเองข้ามเส้นมาให้
    //: Beatrix: Tell her... Tell her that she’ll need it herself.
    Beatrix: บอกหล่อน... บอกหล่อนว่า แล้วตัวเองจะใช้อะไร #show_as_player #fe_shy
-
//: Player: I’ll take a closer look at him.
Player: ขอฉันดูศพใกล้ ๆ หน่อยนะคะ
//: Look in his pocket
* [FREE wlk1_pocket ค้นกระเป๋าคนตาย]
    //: Player: A note. “At three, under the chandelier. The old goat will be asleep.”
    Player: มีกระดาษโน้ตค่ะ “ตีสาม ใต้โคมระย้า ยัยแก่นั่นคงหลับแล้ว”
    //: Cornelia: Tell my sister that this is her handwriting.
    Cornelia: ฝากบอกน้องสาวฉันทีว่า นี่มันลายมือหล่อน
    //: Beatrix: Tell my sister that it’s hers.
    Beatrix: ฝากบอกน้องสาวฉันทีว่า ลายมือหล่อนต่างหาก #show_as_player
    //: Narrator: They had the same governess.
    Narrator: ทั้งสองคนหัดเขียนกับครูคนเดียวกัน
//: Look at his watch
* [FREE wlk1_watch ดูนาฬิกาคนตาย]
    //: Player: It stopped at five past three.
    Player: มันหยุดเดินตอนตีสามห้านาทีค่ะ
    //: Cornelia: Tell my sister that I was asleep at five past three.
    Cornelia: ฝากบอกน้องสาวฉันทีว่า ตีสามห้านาทีฉันหลับอยู่
    //: Beatrix: Tell my sister that it’s true. I heard her through two walls.
    Beatrix: ฝากบอกน้องสาวฉันทีว่าจริง ฉันได้ยินเสียงกรนทะลุกำแพงสองชั้น #show_as_player
    //: Narrator: It’s the kindest thing anybody has said here since 1921.
    Narrator: นี่คือคำพูดที่อ่อนโยนที่สุดในโรงเรียนนี้ตั้งแต่ปี 1921
-
//: Beatrix: Tell my sister that the line is in the wrong place.
Beatrix: ฝากบอกน้องสาวฉันทีว่า เส้นมันอยู่ผิดที่ #show_as_player
//: Narrator: It has always run exactly under the chandelier. Now it runs two steps to the left.
Narrator: เส้นนี้เคยอยู่ใต้โคมระย้าพอดี ตอนนี้มันขยับไปทางซ้ายสองก้าว
//: Cornelia: Tell my sister that it wasn’t me.
Cornelia: ฝากบอกน้องสาวฉันทีว่า ไม่ใช่ฉัน
//: Beatrix: I know, Nelly. It wasn’t me, either.
Beatrix: รู้แล้ว เนลลี่ ฉันก็ไม่ได้ทำ #show_as_player
//: Narrator: Their first words to each other in forty-one years. You won’t be paid for them.
Narrator: สองคนนี้พูดกันเองเป็นครั้งแรกในรอบสี่สิบเอ็ดปี คุณไม่ได้ค่าจ้างสักประโยค
{ poker:
    //: Narrator: Beatrix picks up the poker.
    Narrator: เบียทริกซ์หยิบเหล็กเขี่ยไฟขึ้นมา
- else:
    //: Narrator: Cornelia turns the key in the door.
    Narrator: คอร์เนเลียหมุนกุญแจล็อกประตู
}
//: Narrator: Then they both look at your shoes. There is chalk on them.
Narrator: แล้วทั้งสองก็มองรองเท้าคุณพร้อมกัน บนนั้นมีผงชอล์ก
-> END
