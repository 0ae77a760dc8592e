// Salt & Starlight, chapter 1: Be Careful What You Wish Upon

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "ผู้เล่าเรื่อง"
CONST Star = "VAR star_name"
//: Father
CONST Father = "พ่อ"
//: Pim
CONST Pim = "ปิม"

//: Ida
VAR player_name = "ไอดา"
//: Otto
VAR star_name = "ออตโต"

// Chapter 2 remembers these.
VAR net_cut = false
VAR hands = ""
VAR told_truth = false

CMD PlayMusic lamplight
// Whoever reads this again may still wear the clothes of later chapters.
CMD ForceWearOutfit sl1_jersey
CMD ForceWearBag default
CMD FadeToBG lamp
//: Narrator: The letter has four lines. Three of them praise the switch that will replace you.
Narrator: จดหมายมีสี่บรรทัด สามบรรทัดชมสวิตช์ที่จะมาทำงานแทนคุณ
//: Narrator: From March it will light the lamp at dusk. It needs no coal, no wages and no soup.
Narrator: ตั้งแต่เดือนมีนา มันจะจุดตะเกียงเองทุกเย็น ไม่กินถ่าน ไม่กินเงินเดือน ไม่กินซุป
//: Narrator: In the dark window you can see what it will replace.
Narrator: ในกระจกหน้าต่างมืด ๆ คุณมองเห็นว่ามันจะมาแทนใคร
CMD OpenFaceCloset
//: Narrator: There’s no switch on it. You’ve looked.
Narrator: คนนี้ไม่มีสวิตช์ คุณหาดูแล้ว
//: Who keeps the light?
CMD EnterName player_name คนเฝ้าตะเกียงชื่ออะไร
//: Player: Eleven winters. And they’ve spelled my name wrong.
Player: เฝ้ามาสิบเอ็ดหน้าหนาว ยังสะกดชื่อฉันผิดอีก #fe_angry
//: Narrator: You hide the letter in the bread tin. You live alone.
Narrator: คุณเอาจดหมายไปซ่อนในกล่องขนมปัง บ้านนี้มีคุณอยู่คนเดียว
CMD Breadcrumb 1
//: Narrator: On this one night of the year, you make the lamp say a word.
Narrator: คืนนี้เป็นคืนเดียวในรอบปี ที่คุณให้ตะเกียงพูดอะไรสักคำ
//: Narrator: It’s forbidden. The harbour believes that your shutter sticks in the frost.
Narrator: ผิดระเบียบแน่นอน แต่คนที่ท่าเรือนึกว่าบานเกล็ดตะเกียงฝืดเพราะอากาศหนาว
//: Player: What will they do? Replace me?
Player: เขาจะทำอะไรได้ หาคนมาแทนฉันหรือไง
//: Narrator: One word, again and again, until your wrist aches. Nobody answers. Nobody ever has.
Narrator: คำเดียว ซ้ำไปซ้ำมาจนปวดข้อมือ ไม่มีใครตอบ ไม่เคยมีใครตอบ
//: Player: All right. Then I’ll ask further up.
Player: ได้ งั้นฉันร้องเรียนขึ้นเบื้องบน #fe_angry
//: Player: Company. One person. I’m not particular.
Player: ขอเพื่อน คนเดียวพอ ไม่เรื่องมาก
//: Narrator: You bend down to wind the clockwork. Behind your back, a star lets go.
Narrator: คุณก้มลงไขลาน ข้างหลังคุณ ดาวดวงหนึ่งปล่อยมือจากฟ้า

CMD PlayMusic herring
CMD FadeToBG shore
//: Narrator: In the morning the net is heavy. Cod, you think.
Narrator: ตอนเช้า อวนหนักผิดปกติ ปลาค็อดแน่ คุณคิด
//: Narrator: Then the cod sneezes.
Narrator: แล้วปลาค็อดก็จาม
//: Star: Good morning. I’m sorry I’m late for supper.
Star: อรุณสวัสดิ์ครับ ขอโทษที่มากินข้าวเย็นช้าไปหน่อย #hidden_name
//: Narrator: You drop the boathook on your own foot.
Narrator: คุณทำตะขอเกี่ยวเรือหล่นใส่เท้าตัวเอง
//: Player: Late for what?
Player: มากินอะไรนะ #fe_surprised
//: Star: Supper. You did ask. It’s just a very long way down.
Star: ข้าวเย็นครับ คุณชวนไว้ เพียงแต่ทางลงมามันไกลมาก #hidden_name
//: Player: I never asked anybody. Who are you?
Player: ฉันไม่เคยชวนใคร คุณเป็นใครเนี่ย
//: Star: A star. One of the small ones. Nobody will miss me.
Star: ดาวครับ ดวงเล็ก ๆ หายไปก็ไม่มีใครรู้หรอก #hidden_name
//: Player: You’re sitting on my herring.
Player: คุณนั่งทับปลาเฮร์ริงฉันอยู่ #fe_angry
//: Star: They’ve been very decent about it.
Star: พวกเขามีน้ำใจมากครับ ไม่บ่นสักคำ #hidden_name
CMD ChangeInnerMonologueMode 1
//: Player: No boat. No boots. And his hair is dry.
Player: เรือก็ไม่มี รองเท้าก็ไม่มี แถมหัวแห้งสนิท
//: Player: One of us has been hit on the head. I’d remember.
Player: ต้องมีใครสักคนหัวกระแทกมา ถ้าเป็นฉัน ฉันก็ต้องจำได้สิ
CMD ChangeInnerMonologueMode 0
//: Star: Something is holding my knee. Is that how you say hello?
Star: มีอะไรจับเข่าผมอยู่ คนที่นี่ทักทายกันแบบนี้เหรอครับ #hidden_name
//: Cut the net
* [FREE sl1_cut ตัดอวน]
  ~ net_cut = true
  //: Player: I knotted this for three winters. Hold still.
  Player: ฉันถักผืนนี้อยู่สามหน้าหนาว อยู่นิ่ง ๆ
  //: Star: And you’re cutting it for a stranger?
  Star: แล้วคุณก็ตัดมันเพื่อคนแปลกหน้าเหรอครับ #hidden_name #fe_surprised
  //: Player: For the herring.
  Player: เพื่อปลาเฮร์ริง
//: Undo it knot by knot
* [FREE sl1_knots แก้ทีละปม]
  //: Narrator: Sixty knots. By the fiftieth your fingers have stopped being cold.
  Narrator: หกสิบปม พอถึงปมที่ห้าสิบ นิ้วคุณก็หายหนาวแล้ว
  //: Star: Sixty-one. You tied one of them again.
  Star: หกสิบเอ็ดครับ มีปมหนึ่งคุณผูกกลับเข้าไปใหม่ #hidden_name
  //: Player: It was loose.
  Player: ก็มันหลวม #fe_shy
-
//: Narrator: By now the tide should be out. It’s waiting at your bottom stair.
Narrator: ป่านนี้น้ำควรจะลงไปไกลแล้ว แต่มันรออยู่ที่บันไดขั้นล่างสุดของคุณ
//: Star: How many stairs do you have?
Star: บ้านคุณมีบันไดกี่ขั้นครับ #hidden_name
//: Player: Forty to the kitchen, ninety-seven to the lamp. Why?
Player: ถึงครัวสี่สิบ ถึงตะเกียงเก้าสิบเจ็ด ถามทำไม
//: Star: That’s good. That’s a lot of stairs.
Star: ดีครับ บันไดเยอะดี #hidden_name

CMD FadeToBG kitchen
CMD Breadcrumb 2
//: Narrator: You’re wet to the hips, so you change. It has nothing to do with the visitor.
Narrator: คุณเปียกถึงเอวเลยต้องเปลี่ยนเสื้อผ้า ไม่เกี่ยวอะไรกับแขกทั้งนั้น
CMD OpenCloset tea sl1_jersey
CMD UnlockCloset
{isPremiumOutfitOn:
  //: Star: Is that what one wears for tea?
  Star: เวลาดื่มชาเขาแต่งตัวกันแบบนี้เหรอครับ #hidden_name #show_closet_tip
  //: Player: It was on top.
  Player: มันอยู่บนสุดของกองพอดี #fe_shy
- else:
  //: Star: Is that what keepers wear?
  Star: คนเฝ้าประภาคารแต่งแบบนี้เหรอครับ #hidden_name #show_closet_tip
  //: Player: The dry ones.
  Player: เฉพาะคนที่ตัวแห้ง
}
//: Narrator: You give him tea. He drinks, looks into the cup, and then under it.
Narrator: คุณรินชาให้เขา เขาดื่ม ก้มมองในถ้วย แล้วยกขึ้นดูใต้ถ้วย
//: Star: Thank you. It’s terrible.
Star: ขอบคุณครับ รสชาติแย่มาก #hidden_name
//: Player: There’s some sea in the well. People get used to it.
Player: บ่อน้ำมีทะเลปนอยู่นิดหน่อย ใคร ๆ ก็ชินไปเอง
//: Star: What people?
Star: ใคร ๆ นี่ใครครับ #hidden_name
//: Narrator: You wipe the table. It’s clean.
Narrator: คุณเช็ดโต๊ะ โต๊ะสะอาดอยู่แล้ว
//: Player: Last night I said something to the sky. That had nothing to do with you.
Player: เมื่อคืนฉันพูดอะไรกับท้องฟ้าไปนิดหน่อย ไม่เกี่ยวกับคุณนะ
//: Star: A wish? We can’t hear those. Everybody mumbles.
Star: คำอธิษฐานเหรอครับ พวกเราไม่ได้ยินหรอก ทุกคนชอบพูดงึมงำ #hidden_name
//: Player: Good. I’d have ordered somebody who likes tea.
Player: ก็ดี เพราะถ้าสั่งได้ ฉันคงสั่งคนที่ชอบดื่มชา
//: Star: I can practise.
Star: ผมฝึกได้ครับ #hidden_name
//: Player: What do I call you?
Player: จะให้เรียกคุณว่าอะไร
//: Star: People mostly point.
Star: ส่วนใหญ่เขาชี้เอาครับ #hidden_name
//: Player: I’ve only ever named a boat. It sank.
Player: ทั้งชีวิตฉันเคยตั้งชื่อแค่เรือลำเดียว มันจม
//: What do you call a star?
CMD EnterName star_name จะตั้งชื่อดวงดาวว่าอะไรดี
{star_name == player_name:
  //: Star: But that’s your name.
  Star: แต่นั่นมันชื่อคุณนี่ครับ
  //: Player: I hardly use it.
  Player: ฉันแทบไม่ได้ใช้ #fe_shy
- else:
  //: Star: Is it mine to keep?
  Star: ให้ผมเก็บไว้เลยเหรอครับ #fe_shy
  //: Player: The name, yes. The spoon stays here.
  Player: ชื่อน่ะใช่ ส่วนช้อนวางไว้ตรงนั้น
}
//: Star: Is it usual for hands to hurt? I’ve never had any before.
Star: มือนี่ปกติมันต้องเจ็บไหมครับ ผมเพิ่งเคยมี
//: Player: They’re blue. Put something on them.
Player: ม่วงหมดแล้ว หาอะไรมาใส่ซะ
//: Narrator: Above the stove hang your mittens, the tea cosy and one glove, a man’s.
Narrator: เหนือเตามีของแขวนอยู่สามอย่าง ถุงมือไหมพรมของคุณ ผ้าคลุมกาน้ำชา กับถุงมือผู้ชายข้างเดียว
CMD StartChooseItem hands
* [FREE sl1_glove glove]
  ~ hands = "glove"
  //: Narrator: It has hung there for eleven winters. It still has the shape of a hand.
  Narrator: มันแขวนอยู่ตรงนั้นมาสิบเอ็ดฤดูหนาว ยังเป็นรูปมืออยู่เลย
  //: Star: There’s only one.
  Star: มีข้างเดียวนะครับ
  //: Player: Yes.
  Player: ใช่
  //: Narrator: He puts it on, and the other hand in his pocket. He doesn’t ask.
  Narrator: เขาสวมมัน แล้วซุกมืออีกข้างลงกระเป๋า เขาไม่ถาม
* [FREE sl1_mittens mittens]
  ~ hands = "mittens"
  //: Star: This one has no thumb.
  Star: ข้างนี้ไม่มีนิ้วโป้งครับ
  //: Player: I knitted it in the dark. There was nobody here to tell me.
  Player: ฉันถักตอนมืด ไม่มีใครอยู่คอยบอก
  //: Star: Then my thumbs will take turns.
  Star: งั้นนิ้วโป้งผมจะผลัดเวรกันครับ
* [FREE sl1_cosy cosy]
  ~ hands = "cosy"
  //: Narrator: He puts both hands into it, like a countess at the opera.
  Narrator: เขาสอดมือเข้าไปทั้งสองข้าง ราวกับท่านเคาน์เตสไปดูโอเปร่า
  //: Star: Won’t the tea get cold?
  Star: แล้วชาไม่เย็นแย่เหรอครับ
  //: Player: Would that hurt it?
  Player: มันยังจะแย่ได้กว่านี้อีกเหรอ
-
//: Player: The post boat comes on Thursday. You’ll be on it.
Player: วันพฤหัสเรือไปรษณีย์มา คุณต้องขึ้นเรือลำนั้น
//: Star: How many tides is that?
Star: อีกกี่น้ำขึ้นครับ
//: Player: Six. You ask strange questions.
Player: หก คุณถามอะไรแปลก ๆ
//: Star: I’m new. What do you do all day?
Star: ผมเพิ่งมาใหม่ครับ วัน ๆ คุณทำอะไรบ้าง
//: Player: I wait until it gets dark.
Player: รอให้มืด
//: Star: And then?
Star: แล้วพอมืดล่ะครับ
//: Player: I object.
Player: ฉันก็ไม่ยอม
//: Narrator: At four it gets dark. You take the matches.
Narrator: สี่โมงเย็นก็มืดแล้ว คุณหยิบไม้ขีด
//: Star: May I come? The lamp and I have looked at each other for years.
Star: ขอไปด้วยได้ไหมครับ ผมกับตะเกียงมองหน้ากันมาหลายปีแล้ว
//: Introduce him to the lamp
* [PRICE_TIER 1 ID sl1_lamp พาเขาไปรู้จักกับตะเกียง]
  CMD PlayMusic lamplight
  CMD FadeToBG lamp
  //: Narrator: To light the lamp you climb inside the lens. It was built for one.
  Narrator: จะจุดตะเกียงต้องมุดเข้าไปในเลนส์ ข้างในมีที่สำหรับคนเดียว
  //: Star: Good evening, madam. I thought you’d be taller.
  Star: สวัสดีครับคุณผู้หญิง ผมนึกว่าคุณจะสูงกว่านี้
  //: Player: Hold the matches. And don’t breathe on her.
  Player: ถือไม้ขีดไว้ แล้วอย่าหายใจรดเธอ
  //: Narrator: The glass shows you forty of him and forty of you, and hardly any air in between.
  Narrator: ในเลนส์มีเขาสี่สิบคน มีคุณสี่สิบคน และแทบไม่มีอากาศเหลืออยู่ตรงกลาง
  //: Player: What does she look like from up there?
  Player: มองจากข้างบนนั่น เธอเป็นยังไง
  //: Star: Like a window where somebody has waited up.
  Star: เหมือนหน้าต่างบ้านที่มีคนนั่งรอไม่ยอมนอน
  //: Narrator: The match burns down to your fingers.
  Narrator: ไม้ขีดไหม้ลงมาจนถึงนิ้วคุณ
  //: Star: Is that how it’s done?
  Star: เขาจุดกันแบบนี้เหรอครับ
  //: Player: I usually need only one.
  Player: ปกติฉันใช้ก้านเดียว #fe_shy
//: Leave him the potatoes
* [FREE sl1_potatoes ให้เขาอยู่กับมันฝรั่ง]
  //: Player: You can peel the potatoes.
  Player: คุณอยู่ปอกมันฝรั่งไป
  //: Narrator: When you come back he has peeled eleven. Together they make one.
  Narrator: พอคุณกลับมา เขาปอกไปแล้วสิบเอ็ดหัว รวมกันได้หนึ่งหัว
  //: Star: There was always a smaller one inside.
  Star: ข้างในมันมีหัวเล็กกว่าซ่อนอยู่ทุกทีเลยครับ
-
CMD PlayMusic herring
CMD FadeToBG kitchen
CMD Breadcrumb 3
//: Narrator: Soup. You have to wash the dust off the second plate.
Narrator: มื้อนี้ซุป คุณต้องล้างฝุ่นออกจากจานใบที่สองก่อน
//: Star: All this time I’ve wondered what supper was. It’s potatoes.
Star: ผมสงสัยมาตลอดว่าข้าวเย็นคืออะไร ที่แท้ก็มันฝรั่ง
//: Player: You’re disappointed.
Player: ผิดหวังล่ะสิ
//: Star: I’m having more.
Star: ขอเติมครับ
//: Narrator: Beside his plate he lays five small stones. They’re still warm.
Narrator: เขาวางหินเม็ดเล็ก ๆ ห้าเม็ดไว้ข้างจาน มันยังอุ่นอยู่
CMD RandomReward sl1_stones Diamonds 5
//: Player: What are those?
Player: นี่อะไร #fe_surprised
//: Star: Crumbs. One doesn’t come with empty hands.
Star: เศษดาวครับ มาบ้านคนอื่นไม่ควรมามือเปล่า
//: Player: Why did you come at all?
Player: แล้วคุณลงมาทำไม
//: Star: People look up, say something nice, and go in. You said supper.
Star: คนอื่นเงยหน้าขึ้นมา พูดอะไรเพราะ ๆ แล้วก็เดินเข้าบ้าน แต่คุณพูดว่าข้าวเย็น
//: Star: Every year, on the same night. I thought there’d be a queue.
Star: ทุกปี คืนเดียวกันทุกครั้ง ผมนึกว่าจะต้องต่อคิวด้วยซ้ำ
CMD ChangeInnerMonologueMode 1
//: Player: Nobody can read that. That’s why I say it with the lamp.
Player: ไม่มีใครอ่านออกหรอก ฉันถึงให้ตะเกียงพูดแทน #fe_sad
CMD ChangeInnerMonologueMode 0

// Eleven years ago she didn't wear what the reader has chosen for tea.
CMD LockCloset
CMD ForceWearOutfit sl1_jersey
CMD ChangeRecallMode 1
CMD PlayMusic lamplight
CMD FadeToBG lamp
//: Narrator: Eleven winters ago. Your father takes off one glove to write in the log.
Narrator: สิบเอ็ดฤดูหนาวก่อน พ่อถอดถุงมือข้างหนึ่งเพื่อเขียนสมุดเวร
//: Father: Seven o’clock. Boat on the reef, three men. Soup burning.
Father: หนึ่งทุ่ม เรือเกยหินโสโครก สามคน ซุปไหม้
//: Player: It isn’t burning!
Player: ไม่ได้ไหม้ซะหน่อย! #fe_angry
//: Father: I can smell it from here.
Father: พ่อได้กลิ่นถึงนี่เลย #fe_happy
//: Player: There’s fog. How will you find the landing?
Player: หมอกลงนะพ่อ แล้วพ่อจะหาทางกลับท่าเจอได้ยังไง
//: Father: Tell me that supper’s ready. I’ve never missed that.
Father: ก็บอกพ่อสิว่าข้าวเย็นเสร็จแล้ว เรื่องนั้นพ่อไม่เคยพลาด
//: Narrator: He goes down the stairs humming. The glove stays on the log.
Narrator: พ่อฮัมเพลงเดินลงบันไดไป ถุงมือยังวางอยู่บนสมุดเวร
//: Narrator: The three men were home before midnight. They thought he was behind them.
Narrator: สามคนนั้นถึงบ้านก่อนเที่ยงคืน พวกเขานึกว่าพ่อพายตามหลังมา
//: Narrator: You worked the shutter until it was light. One word.
Narrator: คุณโยกบานเกล็ดอยู่จนฟ้าสว่าง คำเดียว
CMD ChangeRecallMode 0
CMD FadeToBG kitchen
CMD ForceWearFormerOutfit
CMD UnlockCloset

//: Narrator: He has put down his spoon.
Narrator: เขาวางช้อนลงแล้ว
//: Star: I’m sitting in somebody’s chair.
Star: ผมนั่งเก้าอี้ของใครบางคนอยู่ใช่ไหมครับ
//: It’s my father’s
* [FREE sl1_true ของพ่อฉัน]
  ~ told_truth = true
  //: Player: My father’s. He’s late, too.
  Player: ของพ่อฉัน พ่อก็มาช้าเหมือนกัน
  //: Star: Very late?
  Star: ช้ามากไหมครับ
  //: Player: Eleven years.
  Player: สิบเอ็ดปี
  //: Narrator: He takes his plate and moves to the other side of the table.
  Narrator: เขายกจาน ย้ายไปนั่งอีกฝั่งของโต๊ะ
//: It’s yours
* [FREE sl1_kind ของคุณนั่นแหละ]
  //: Player: It’s yours. Who else reads lamps?
  Player: ของคุณนั่นแหละ จะมีใครอีกที่อ่านตะเกียงออก
  //: Star: Good. I’d hate to eat another man’s potatoes.
  Star: ค่อยยังชั่ว ผมไม่อยากแย่งมันฝรั่งใคร
  //: Narrator: You fill his plate again, so that you needn’t look at him.
  Narrator: คุณตักเติมให้เขาอีก จะได้ไม่ต้องมองหน้า
-
//: Narrator: Between you stands the radio. It died in spring. He lays a finger on it.
Narrator: ระหว่างคุณกับเขามีวิทยุเครื่องหนึ่ง ตายไปตั้งแต่ฤดูใบไม้ผลิ เขาเอานิ้วแตะมัน
//: Narrator: It wakes up, and the old tape with it. A man is humming, a little flat.
Narrator: วิทยุตื่นขึ้นมา เทปเก่าข้างในก็ตื่นด้วย ผู้ชายคนหนึ่งกำลังฮัมเพลง เพี้ยนนิด ๆ
{told_truth:
  //: Star: Is that him?
  Star: นั่นพ่อคุณเหรอครับ
- else:
  //: Star: Who is that?
  Star: นั่นใครครับ
}
//: Player: That’s the weather. He always hummed before he read it.
Player: นั่นพยากรณ์อากาศ เขาฮัมเพลงก่อนอ่านทุกครั้ง
// He hums, reads the weather and hums again. Both times the last note is missing.
CMD AudioCall Bundle father_weather CharacterName Father PriceTier 0
//: Star: He leaves out the last note.
Star: เขาเว้นโน้ตตัวสุดท้ายไว้
//: Player: He never could reach it.
Player: เขาขึ้นไม่ถึงสักที
//: Narrator: The tape runs out and goes on turning. Neither of you eats.
Narrator: เทปหมดม้วนแล้วแต่ยังหมุนต่อ ไม่มีใครแตะซุปเลย
//: Player: I burned a soup once. I kept it for nine days.
Player: ฉันเคยทำซุปไหม้หม้อหนึ่ง เก็บไว้เก้าวัน
//: Star: And then?
Star: แล้วยังไงต่อครับ
//: Player: I gave it to the gulls.
Player: ก็ให้นกนางนวลไป
//: Star: That was kind.
Star: ใจดีจังครับ
//: Player: They brought it back.
Player: พวกมันเอามาคืน
CMD PlayMusic herring
//: Narrator: He laughs, and every spoon in the kitchen throws a shadow.
Narrator: เขาหัวเราะ แล้วช้อนทุกคันในครัวก็ทอดเงา
//: Player: You’re shining.
Player: คุณเรืองแสง #fe_surprised
//: Star: I’m laughing. I’ve never done it indoors.
Star: ผมหัวเราะครับ ไม่เคยทำในบ้านมาก่อน #fe_happy
//: Narrator: Across the water, the roosters begin to crow.
Narrator: อีกฟากของน้ำ ไก่เริ่มขัน
CMD ChangePhoneMode 1
//: Pim: Lighthouse? Pim here. There’s a sunrise in your kitchen. It’s nine in the evening.
Pim: ประภาคาร! นี่ปิมนะ! พี่ พระอาทิตย์ขึ้นในครัวพี่! นี่มันสามทุ่มนะพี่! #fe_surprised
//: Player: That’s the stove.
Player: เตาน่ะ
//: Pim: Our hens are up! What are you burning?
Pim: ไก่ตื่นกันทั้งเล้าแล้ว! พี่เผาอะไรอยู่
CMD ChangePhoneMode 0
//: Player: Stop it. Think of something sad.
Player: หยุดเลย คิดถึงเรื่องเศร้า ๆ เข้าไว้ #fe_angry
//: Star: Your tea.
Star: ชาของคุณ #fe_happy
//: Narrator: It gets brighter.
Narrator: สว่างกว่าเดิม
CMD ChangePhoneMode 1
//: Pim: Stay there, I’m rowing over. There’s a lady here who says that light is hers.
Pim: อยู่นั่นนะพี่ เดี๋ยวผมพายไปหา มีคุณนายคนหนึ่งบอกว่าแสงนั่นเป็นของเขา
CMD ChangePhoneMode 0
//: Narrator: The kitchen goes dark.
Narrator: ครัวมืดลงทันที
//: Star: How many stairs did you say you had?
Star: บ้านคุณ... มีบันไดกี่ขั้นนะครับ #fe_sad #instant_emotion
-> END
