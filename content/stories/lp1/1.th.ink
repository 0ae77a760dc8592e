// Dear Sir, You’re Wrong, first scene

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "ผู้เล่าเรื่อง"
//: Professor Bell
CONST Bell = "ศาสตราจารย์เบลล์"

//: Clara
VAR player_name = "คลารา"

VAR crumb = false   // insisted that Bell's moon was a crumb on the lens

CMD PlayMusic night
CMD FadeToBG terrace
CMD ForceWearPhenotype rose
//: Narrator: For nine years you have been writing to tell Professor Bell that he is wrong.
Narrator: เก้าปีมาแล้วที่คุณเขียนจดหมายไปบอกศาสตราจารย์เบลล์ว่าเขาผิด
//: Narrator: He answers by return of post, and he’s always ruder than you.
Narrator: เขาตอบกลับโดยด่วนทุกฉบับ และหยาบคายกว่าคุณทุกครั้ง
//: Narrator: Tonight you’ll tell him to his face. On the way here you practised on the horse.
Narrator: คืนนี้คุณจะบอกเขาต่อหน้า ระหว่างทางคุณซ้อมกับม้ามาแล้ว
//: Bell: Good evening. Have you seen an old man with a beard and no manners?
Bell: สวัสดีค่ะ เห็นตาแก่มีเคราแต่ไม่มีมารยาทแถวนี้บ้างไหมคะ #hidden_name
//: Player: I’m looking for one myself. What has yours done?
Player: ฉันก็กำลังหาอยู่คนหนึ่งค่ะ ของคุณไปทำอะไรไว้
//: Bell: I discovered a moon. He wrote that it was a crumb on my lens.
Bell: ฉันค้นพบดวงจันทร์ดวงหนึ่ง เขาเขียนมาว่ามันคือเศษขนมปังติดเลนส์ #hidden_name #fe_angry
//: Player: But it was a crumb.
Player: ก็มันเศษขนมปังจริง ๆ
//: Narrator: It grows very quiet. Even the crickets are working it out.
Narrator: รอบข้างเงียบกริบ แม้แต่จิ้งหรีดก็กำลังคิดตาม
//: Bell: “Dear Sir.”
Bell: “เรียนท่านที่นับถือ” #fe_surprised
//: Player: “Dear Sir.”
Player: “เรียนท่านที่นับถือ” #fe_surprised
//: Bell: You have no beard.
Bell: คุณไม่มีเครา
//: Player: You wrote “we men of science”. In every letter!
Player: ก็คุณเขียนว่า “เราชายชาติวิทยาศาสตร์” ทุกฉบับเลย!
//: Bell: Only because you did.
Bell: ฉันเขียนเพราะคุณเขียน
//: Player: I did it because you did.
Player: ฉันก็เขียนเพราะคุณเขียน #fe_shy
//: Bell: Nine years. Go on, say it to my face.
Bell: เก้าปี เอาเลย พูดต่อหน้าฉันนี่แหละ
//: “It was a crumb.”
* [FREE lp1_crumb “มันคือเศษขนมปัง”]
    ~ crumb = true
    //: Player: A crumb. Cheese, I think.
    Player: เศษขนมปัง น่าจะทาชีสด้วย
    //: Bell: There you are. I was afraid you’d be polite.
    Bell: ใช่คุณจริง ๆ ฉันกลัวแทบแย่ว่าคุณจะสุภาพ #fe_happy
//: “It was a moon.”
* [FREE lp1_moon “มันคือดวงจันทร์”]
    //: Player: I saw it myself, in March. I burned four letters about it.
    Player: ฉันเห็นกับตาเมื่อเดือนมีนา เขียนไปบอกคุณสี่ฉบับ แล้วก็เผาทิ้งทั้งสี่ฉบับ #fe_shy
    //: Bell: Then write a fifth. I don’t believe your voice yet.
    Bell: งั้นเขียนฉบับที่ห้ามา เสียงคุณฉันยังไม่เชื่อ #fe_shy
-
//: Bell: But the comet is mine. I saw it on Tuesday, at two in the morning.
Bell: แต่ดาวหางเป็นของฉัน ฉันเห็นมันวันอังคาร ตอนตีสอง
//: Player: I saw it at two minutes to two.
Player: ฉันเห็นตอนตีหนึ่งห้าสิบแปด
//: Bell: Your clock is slow. You complained about it in 1881.
Bell: นาฬิกาคุณเดินช้า คุณบ่นไว้เองเมื่อปี 1881
//: Player: You remember that?
Player: คุณจำได้ด้วยหรือ #fe_surprised
//: Bell: I know all your letters by heart. Out of spite.
Bell: จดหมายคุณฉันท่องได้ทุกฉบับ ด้วยความแค้น #fe_shy
CMD PanToBG dome
//: Narrator: One telescope, one candle, one stool.
Narrator: กล้องหนึ่งตัว เทียนหนึ่งเล่ม เก้าอี้หนึ่งตัว
//: Share the stool
* [FREE lp1_stool แบ่งเก้าอี้กันนั่ง]
    //: Bell: Your hair is in my comet.
    Bell: ผมคุณบังดาวหางฉัน
    //: Player: My hair is in my comet.
    Player: ผมฉันบังดาวหางฉันต่างหาก
    //: Narrator: Neither of you gets up.
    Narrator: ไม่มีใครลุก
//: Hold the candle for her
* [FREE lp1_candle ถือเทียนให้เธอ]
    //: Bell: You’re humming.
    Bell: คุณฮัมเพลงอยู่
    //: Player: I always hum when I disagree.
    Player: เวลาไม่เห็นด้วย ฉันฮัมเพลงทุกที
    //: Bell: So that’s the noise between your lines.
    Bell: ที่แท้เสียงที่ได้ยินระหว่างบรรทัดก็คือเพลงนี้เอง #fe_happy
-
//: Narrator: Each of you works out the comet’s path. Then you exchange papers, as always.
Narrator: ต่างคนต่างคำนวณเส้นทางของดาวหาง แล้วแลกกระดาษกันตรวจเหมือนทุกที
//: Bell: We have the same result.
Bell: เราได้คำตอบเดียวกัน #fe_surprised
//: Player: That has never happened before.
Player: ไม่เคยมีเรื่องแบบนี้มาก่อน
//: Bell: Then there must be a mistake in it.
Bell: งั้นต้องมีที่ผิด
//: Player: I hope so. Comets don’t slow down.
Player: ขอให้ผิดเถอะ ดาวหางที่ไหนเขาชะลอความเร็วกัน
//: Bell: No. So tell me I’m wrong. You always do.
Bell: ไม่มีหรอก เพราะงั้นบอกฉันทีว่าฉันผิด คุณบอกมาตลอดนี่ #fe_sad
{ crumb:
    //: Player: It’s a crumb.
    Player: มันคือเศษขนมปัง #fe_sad
    //: Bell: You’ve wiped the lens three times.
    Bell: คุณเช็ดเลนส์ไปสามรอบแล้ว
- else:
    //: Player: You’re right. Shall I put it in a letter?
    Player: คุณถูก ให้ฉันเขียนเป็นจดหมายไหม #fe_sad
    //: Bell: No. Tonight I believe your voice.
    Bell: ไม่ต้อง คืนนี้ฉันเชื่อเสียงคุณ
}
//: Narrator: At fourteen minutes past two, right above the dome, the comet stops.
Narrator: ตีสองสิบสี่นาที ตรงเหนือโดมพอดี ดาวหางหยุด
-> END
