// Salt & Starlight, chapter 2: How to Hide a Star

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "ผู้เล่าเรื่อง"
CONST Star = "VAR star_name"
//: Pim
CONST Pim = "ปิม"
//: Mrs. Delamere
CONST Delamere = "คุณนายเดลาเมียร์"

//: Ida
VAR player_name = "ไอดา"
//: Otto
VAR star_name = "ออตโต"

// From chapter 1: what he wears on his hands ("glove", "mittens", "cosy"), and whether he knows whose chair it is.
VAR net_cut = false
VAR hands = "mittens"
VAR told_truth = false

// Chapter 3 remembers how they came to the table.
VAR asked_to_stay = false

VAR is_switch = false
VAR scolded_sea = false

CMD PlayMusic herring
// Whoever reads this again may still wear the clothes of later chapters.
{outfit != "sl1_wrap":
  CMD ForceWearOutfit sl1_jersey
}
CMD ForceWearBag default
CMD FadeToBG kitchen
//: Narrator: Pim needs ten minutes to row over. You’ve spent nine looking for a lid that fits a man.
Narrator: ปิมพายเรือข้ามมาใช้เวลาสิบนาที คุณหมดไปแล้วเก้า กับการหาฝาหม้อที่ครอบผู้ชายได้ทั้งตัว
//: Player: This lady. What does she want with you?
Player: คุณนายคนนั้นน่ะ เขาต้องการอะไรจากคุณ
//: Star: We met on my way down. Very briefly.
Star: เราเจอกันตอนผมร่วงลงมาครับ แวบเดียวเอง
//: Player: Whatever happens, don’t laugh.
Player: ไม่ว่าจะเกิดอะไรขึ้น ห้ามหัวเราะ
//: Star: Then don’t be funny.
Star: งั้นคุณก็ห้ามตลก
//: Player: I’m never funny.
Player: ฉันไม่เคยตลก #fe_angry
CMD TimerStart 10 3
//: Narrator: His ears light up. Somebody knocks.
Narrator: หูเขาสว่างวาบ มีคนเคาะประตู
//: Into the cupboard
* [FREE sl2_jam ยัดเข้าตู้กับข้าว]
  //: Pim: Evening! Your cupboard’s shining.
  Pim: หวัดดีพี่! ตู้พี่เรืองแสงอะ
  //: Player: That’s the jam.
  Player: แยมน่ะ
  //: Pim: It just got brighter!
  Pim: เฮ้ย สว่างขึ้นอีก! #fe_surprised
  //: Player: It’s plum.
  Player: แยมลูกพลัม
  //: Narrator: Pim opens the cupboard. Your guest is sitting among the jars with a spoon.
  Narrator: ปิมเปิดตู้ แขกของคุณนั่งถือช้อนอยู่กลางกองขวดแยม
  //: Player: My cousin. A distant one.
  Player: ญาติฉันเอง ญาติห่าง ๆ
  //: Star: Very.
  Star: ห่างมากครับ
//: Up to the lamp
* [FREE sl2_up ไล่ขึ้นไปห้องตะเกียง]
  //: Pim: Evening! What’s wrong with your lamp? It gets brighter when you talk.
  Pim: หวัดดีพี่! ตะเกียงพี่เป็นอะไรอะ พอพี่พูดทีมันก็สว่างขึ้นที
  //: Player: Nonsense.
  Player: เหลวไหล
  //: Pim: There!
  Pim: นั่นไง! #fe_surprised
  //: Player: That’s my cousin. He’s up there, and he thinks I’m funny.
  Player: นั่นญาติฉัน เขาอยู่ข้างบน แล้วเขาคิดว่าฉันตลก
  //: Pim: You?
  Pim: พี่เนี่ยนะ
  //: Star: Very. I had to hold on to the railing.
  Star: ตลกมากครับ ผมต้องเกาะราวไว้เลย
//: Think about it
* [FREE sl2_still ขอคิดก่อน]
  ~ is_switch = true
  //: Narrator: You think, with the lid in your hand. He opens the door himself.
  Narrator: คุณยืนคิด ในมือถือฝาหม้อ เขาเดินไปเปิดประตูเอง
  //: Star: Good evening. I’m the light.
  Star: สวัสดีครับ ผมเป็นแสง
  //: Pim: Which light?
  Pim: แสงไหน #fe_surprised
  //: Player: The new one. From the Harbour Office. He’s the switch.
  Player: แสงใหม่ กรมเจ้าท่าส่งมา เขาคือสวิตช์
  //: Pim: I thought it would be smaller.
  Pim: ผมนึกว่าจะตัวเล็กกว่านี้
-
//: Pim: Where’s the lady? She got out before I’d thrown the rope.
Pim: แล้วคุณนายล่ะ ผมยังไม่ทันโยนเชือก เขาก็ลงจากเรือไปแล้ว
//: Player: Nobody came in.
Player: ไม่มีใครเข้ามานะ
//: Pim: And since when is the sea on your stairs? I’ve tied up to your banister!
Pim: แล้วทะเลมาอยู่บนบันไดพี่ตั้งแต่เมื่อไหร่ ผมต้องผูกเรือไว้กับราวบันไดเลยเนี่ย!
CMD PlayMusic undertow
CMD PanToBG stairs
//: Narrator: Wet footprints come up the stairs, small, with good heels.
Narrator: มีรอยเท้าเปียกเดินขึ้นบันไดมา รอยเล็ก ส้นรองเท้าอย่างดี
//: Narrator: On the ninth stair they stop. None go back down.
Narrator: ถึงขั้นที่เก้าก็หยุด ไม่มีรอยเดินกลับลงไป
//: Star: Nine. Already.
Star: เก้าขั้น... เก้าขั้นแล้วครับ
CMD ChangeInnerMonologueMode 1
//: Player: He counts stairs the way I count coal in February.
Player: เขานับบันไดเหมือนที่ฉันนับถ่านตอนปลายหนาว
CMD ChangeInnerMonologueMode 0
//: Pim: I haven’t seen a thing. I won’t tell a soul.
Pim: ผมไม่เห็นอะไรเลยนะพี่ ผมไม่บอกใครแน่นอน

CMD PlayMusic herring
CMD FadeToBG kitchen
CMD Breadcrumb 1
//: Narrator: On Tuesday two boats come to look at your window. On Wednesday Pim sells tickets.
Narrator: วันอังคาร มีเรือสองลำมาลอยดูหน้าต่างคุณ วันพุธ ปิมขายตั๋ว
//: Player: From now on we’re boring. I’ll read you the tide tables.
Player: ตั้งแต่นี้ไปเราต้องน่าเบื่อ ฉันจะอ่านตารางน้ำให้ฟัง
//: Star: Please.
Star: เชิญครับ
//: Player: Tuesday, high water at ten past four. Wednesday, at five.
Player: วันอังคาร น้ำขึ้นสี่โมงสิบนาที วันพุธ น้ำขึ้นห้าโมง
//: Star: Later every day?
Star: มาสายขึ้นทุกวันเลยเหรอครับ #fe_surprised
//: Player: Every day.
Player: ทุกวัน
//: Star: And nobody has ever had a word with it?
Star: แล้วไม่เคยมีใครเรียกมันมาตักเตือนเลยเหรอครับ #fe_happy
//: Narrator: You could thread a needle by him. Out on the water, somebody claps.
Narrator: เขาสว่างจนคุณร้อยเข็มได้ กลางน้ำมีเสียงคนปรบมือ
//: Player: That wasn’t a joke!
Player: นั่นไม่ใช่มุก! #fe_angry
//: Star: You read it out like a bill.
Star: คุณอ่านเหมือนอ่านใบทวงหนี้เลยครับ #fe_happy
//: Narrator: To calm down, he goes to cut some bread. He opens the bread tin.
Narrator: เขาลุกไปหั่นขนมปังสงบสติอารมณ์ แล้วเปิดกล่องขนมปัง
CMD ShowItem letter
{is_switch:
  //: Star: It says here that I begin in March.
  Star: ในนี้บอกว่าผมเริ่มงานเดือนมีนาครับ
- else:
  //: Star: What is a switch?
  Star: สวิตช์คืออะไรครับ
}
//: Player: A switch does what I do. It just doesn’t eat.
Player: สวิตช์ทำงานเหมือนฉันทุกอย่าง แค่ไม่กินข้าว
//: Star: Does it know the word?
Star: มันพูดคำนั้นเป็นไหมครับ
//: Player: No.
Player: ไม่เป็น #fe_sad
//: Star: Then it’s only a light.
Star: งั้นมันก็เป็นแค่แสง
//: Narrator: He puts the letter back under the bread, exactly as it was.
Narrator: เขาวางจดหมายคืนไว้ใต้ขนมปัง ตรงที่เดิมเป๊ะ

//: Narrator: At night he glows when he dreams. You sit by him and read. It’s your second book.
Narrator: ตอนกลางคืน เวลาฝันเขาจะเรืองแสง คุณนั่งอ่านหนังสืออยู่ข้าง ๆ นี่เล่มที่สองแล้ว
//: Narrator: On Thursday the post boat comes. The sea is on stair thirty, and it’s low water.
Narrator: วันพฤหัส เรือไปรษณีย์มา ทะเลขึ้นมาถึงขั้นที่สามสิบ ทั้งที่น้ำกำลังลง
//: Pim: Post boat! Is he coming with me?
Pim: เรือไปรษณีย์มาแล้ว! เขาจะไปกับผมใช่ไหมพี่
//: Player: You’re full.
Player: เรือเธอเต็มแล้ว
//: Pim: I’ve got one sack of onions!
Pim: ผมมีหอมหัวใหญ่กระสอบเดียวเองนะ!
//: Player: That’s what I mean.
Player: ก็นั่นไง เต็ม #fe_shy
//: Pim: Then bring him up to the observatory tonight. They’ve turned the telescope round.
Pim: งั้นคืนนี้พาเขาขึ้นไปหอดูดาวสิ เขาหมุนกล้องกลับด้านกันแล้ว
//: Pim: For eighty years it’s looked at the moon. Now it looks at your kitchen. I sell buns.
Pim: ส่องพระจันทร์มาแปดสิบปี ตอนนี้ส่องครัวพี่ ผมขายขนมปังอยู่หน้ากล้อง
//: Player: So I’m replacing the moon. I’d better change.
Player: แปลว่าฉันมาแทนพระจันทร์ งั้นเปลี่ยนชุดหน่อยดีกว่า
CMD OpenCloset seen sl2_suit
//: Narrator: Your hair has had no plans since October.
Narrator: ผมของคุณไม่มีนัดที่ไหนเลยตั้งแต่เดือนตุลา
CMD OpenHairCloset seen long
//: Star: One doesn’t come with empty hands.
Star: มาบ้านคนอื่นไม่ควรมามือเปล่าครับ
CMD OpenBagCloset seen basket
{bag == "" or bag == "default":
  //: Player: I’m bringing you.
  Player: ก็พาคุณไปด้วยไง #fe_shy
- else:
  //: Star: What’s in it?
  Star: ข้างในมีอะไรครับ
  //: Player: Potatoes.
  Player: มันฝรั่ง #fe_shy
}

CMD FadeToBG dome
CMD Breadcrumb 2
//: Narrator: Thirty people turn round. Then they take a great interest in the moon.
Narrator: คนสามสิบคนหันมามอง แล้วทุกคนก็เกิดสนใจพระจันทร์ขึ้นมาทันที
{isPremiumOutfitOn:
  //: Pim: You own a thing like that?
  Pim: พี่มีของแบบนี้ด้วยเหรอ #fe_surprised
  //: Player: It’s for emergencies.
  Player: เอาไว้ใช้ยามฉุกเฉิน
- else:
  //: Pim: You’ve combed your hair! Who’s died?
  Pim: พี่หวีผม! ใครตาย
  //: Player: Nobody yet.
  Player: ยังไม่มี
}
//: Star: Good evening, everybody. I’m extremely dull.
Star: สวัสดีครับทุกคน ผมเป็นคนน่าเบื่อที่สุด
//: Narrator: He explains to them how a stone cools. Soon they’re discussing the price of cod.
Narrator: เขาอธิบายว่าก้อนหินเย็นลงได้อย่างไร ไม่นานทุกคนก็หันไปคุยเรื่องราคาปลาค็อด
//: Player: You were wonderful. I nearly fell asleep.
Player: คุณเก่งมาก ฉันเกือบหลับ #fe_happy
CMD ShowNotice sl2_free
//: Star: Careful. My ears.
Star: ระวังครับ หูผม
//: Let him show you his street
* [PRICE_TIER 100 ID sl2_street ให้เขาพาเดินดูซอยบ้านเขา]
  CMD PlayMusic lamplight
  CMD PanToBG terrace
  //: Star: The red one sulks. Those two haven’t spoken since there was ice here.
  Star: ดวงสีแดงนั่นขี้งอน ส่วนสองดวงโน้นไม่พูดกันมาตั้งแต่ยุคน้ำแข็ง
  //: Player: And who lives next to you?
  Player: แล้วข้างบ้านคุณล่ะ ใครอยู่
  //: Star: Nobody. So one looks down.
  Star: ไม่มีใครครับ ผมก็เลยมองลงข้างล่าง
  //: Player: What is there to see?
  Player: ข้างล่างมีอะไรให้ดู #fe_shy
  //: Star: A woman who swears at the gulls. Then she feeds them.
  Star: มีผู้หญิงคนหนึ่งยืนด่านกนางนวล ด่าเสร็จก็ให้ข้าวมันกิน
  //: Narrator: Thirty people are looking at the moon. He isn’t.
  Narrator: คนสามสิบคนกำลังมองพระจันทร์ เขาไม่ได้มอง
  CMD PanToBG dome
//: Look at your own kitchen
* [FREE sl2_look ส่องครัวตัวเอง]
  //: Pim: That’s three coins.
  Pim: สามเหรียญพี่
  //: Player: It’s my kitchen!
  Player: นั่นครัวฉันนะ!
  //: Pim: Two, then.
  Pim: งั้นสอง
-
//: Narrator: You put your eye to the telescope. There’s your stove. There’s your table.
Narrator: คุณแนบตากับกล้อง นั่นเตาของคุณ นั่นโต๊ะของคุณ
//: Player: There’s somebody at my table.
Player: มีคนนั่งอยู่ที่โต๊ะฉัน #fe_surprised
//: Star: Is she drinking the tea?
Star: เธอดื่มชาหรือเปล่าครับ
//: Player: She’s pouring herself a second cup.
Player: กำลังรินถ้วยที่สอง
//: Star: Then it’s her.
Star: งั้นก็ใช่เธอ #fe_sad
CMD PlayMusic undertow
{told_truth:
  //: Star: You told me whose chair it was. So I’ll tell you something, too.
  Star: คุณบอกผมแล้วว่าเก้าอี้นั่นของใคร ผมก็มีเรื่องจะบอกคุณเหมือนกัน
  //: Star: Look over the harbour mouth. What do you see?
  Star: มองฟ้าเหนือปากอ่าวสิครับ เห็นอะไรไหม
  //: Player: Nothing. There’s a hole.
  Player: ไม่เห็น มีแต่รูโหว่
  //: Star: That’s me. I’m not one of the small ones.
  Star: นั่นที่ของผมครับ ผมไม่ใช่ดวงเล็ก ๆ
- else:
  //: Pim: Has anybody looked up since Monday? There’s a hole over the harbour mouth!
  Pim: ตั้งแต่วันจันทร์มีใครเงยหน้าดูฟ้าบ้างไหม เหนือปากอ่าวมีรูโหว่!
  //: Narrator: You look at your guest. He looks at his bun.
  Narrator: คุณมองแขก แขกมองขนมปังในมือ
  //: Player: You said that nobody would miss you.
  Player: ไหนคุณว่าหายไปก็ไม่มีใครรู้ #fe_angry
  //: Star: You said that it was my chair.
  Star: ไหนคุณว่าเก้าอี้นั่นของผม
}
//: Pim: The Nail’s gone! The whole coast comes home by that star!
Pim: ดาวตะปูหายไป! คนทั้งชายฝั่งอาศัยดวงนั้นกลับบ้านนะ! #fe_surprised
//: Player: You left a whole coast for potatoes?
Player: คุณทิ้งคนทั้งชายฝั่งมาเพื่อมันฝรั่งเนี่ยนะ #fe_angry
//: Star: Everybody looks at me to find the way home. Nobody ever asked me in.
Star: ทุกคนมองผมเพื่อหาทางกลับบ้าน ไม่เคยมีใครชวนผมเข้าบ้าน
//: Pim: The Marigold’s out there, with six people! One’s my sister!
Pim: เรือดาวเรืองยังอยู่กลางทะเล หกคน! พี่สาวผมก็อยู่ในนั้น!
//: Player: She has my lamp.
Player: ก็ยังมีตะเกียงฉัน
//: Pim: Your lamp shows her the reef. The Nail shows her the gap!
Pim: ตะเกียงพี่บอกว่าหินอยู่ไหน แต่ดาวตะปูบอกว่าช่องอยู่ไหน!
//: Player: Then shine. Now.
Player: งั้นก็ส่องแสงสิ เดี๋ยวนี้ #fe_angry
//: Star: I can’t. You’re looking at me as if I were the Harbour Office.
Star: ไม่ไหวครับ คุณมองผมเหมือนผมเป็นกรมเจ้าท่า #fe_sad

CMD FadeToBG lamp
CMD Breadcrumb 3
//: Narrator: Thirty-five stairs are under water. You run up the others.
Narrator: บันไดสามสิบห้าขั้นอยู่ใต้น้ำ คุณวิ่งขึ้นขั้นที่เหลือ
//: Narrator: The kitchen is empty. She has washed her cup and turned it over to dry.
Narrator: ในครัวไม่มีใคร เธอล้างถ้วยแล้วคว่ำผึ่งไว้เรียบร้อย
//: Star: I can’t do it to order. I’m not a switch.
Star: สั่งให้สว่างผมทำไม่ได้ครับ ผมไม่ใช่สวิตช์ #fe_sad
CMD ChangeInnerMonologueMode 1
//: Player: Eleven years without an audience. And now six people drown if I’m not funny.
Player: สิบเอ็ดปีไม่เคยมีคนดู พอมีขึ้นมา ถ้าฉันไม่ตลก คนหกคนจะจมน้ำ
CMD ChangeInnerMonologueMode 0
//: Player: Then listen.
Player: งั้นฟังนะ
//: Tell him how your boat sank
* [FREE sl2_boat เล่าว่าเรือคุณจมยังไง]
  //: Player: I launched it with a speech about safety at sea.
  Player: วันปล่อยเรือลงน้ำ ฉันกล่าวสุนทรพจน์เรื่องความปลอดภัยทางทะเล
  //: Player: I was standing in it.
  Player: ฉันยืนพูดอยู่ในเรือ
  //: Star: And?
  Star: แล้วไงครับ
  //: Player: I finished the speech.
  Player: ฉันพูดจนจบ
//: Shout at the sea
* [FREE sl2_tides ตะโกนด่าทะเล]
  ~ scolded_sea = true
  //: Narrator: You lean over the railing.
  Narrator: คุณชะโงกข้ามราวระเบียงออกไป
  //: Player: Fifty minutes late! Every single day! Haven’t you got a clock?
  Player: สายห้าสิบนาที! ทุกวันเลยนะ! ที่บ้านไม่มีนาฬิกาหรือไง #fe_angry
  //: Narrator: Below you a wave stops halfway up the rock. It seems to be thinking it over.
  Narrator: ข้างล่าง คลื่นลูกหนึ่งชะงักอยู่กลางโขดหิน ดูเหมือนกำลังทบทวนตัวเอง
  //: Star: You’ve embarrassed it.
  Star: มันอายแล้วครับ #fe_happy
//: Dance with him
* [PRICE_TIER 2 ID sl2_dance เต้นรำกับเขา]
  CMD PlayMusic lamplight
  //: Player: Give me your hands. I can’t dance.
  Player: ส่งมือมา ฉันเต้นรำไม่เป็น
  //: Star: Nor can I. I’ve never moved.
  Star: ผมก็ไม่เป็นครับ ทั้งชีวิตผมไม่เคยขยับเลย
  //: Narrator: The gallery is as narrow as a shelf. You both begin with the same foot.
  Narrator: ระเบียงแคบเท่าชั้นวางของ คุณกับเขาก้าวเท้าข้างเดียวกันพร้อมกัน
  //: Star: Ow.
  Star: โอ๊ย
  //: Player: That was me leading.
  Player: เมื่อกี้คือฉันเป็นฝ่ายนำ
  //: Narrator: You hum your father’s tune, with the last note. He counts. He stops counting.
  Narrator: คุณฮัมเพลงของพ่อ รวมโน้ตตัวสุดท้ายด้วย เขานับจังหวะ แล้วเขาก็เลิกนับ
  //: Narrator: There’s light between your fingers.
  Narrator: มีแสงลอดออกมาตามง่ามนิ้วคุณ
  //: Player: But you’re not laughing.
  Player: แต่คุณไม่ได้หัวเราะนี่ #fe_surprised
  //: Star: No. It seems there’s another way.
  Star: ครับ ดูเหมือนมันจะมีอีกวิธี #fe_happy
-
//: Narrator: For a minute it’s day. Down in the bay every rock has a shadow.
Narrator: หนึ่งนาทีนั้นเป็นกลางวัน หินทุกก้อนในอ่าวมีเงา
//: Narrator: Between two of them there’s a gap. A small boat turns its nose and comes through.
Narrator: ระหว่างหินสองก้อนมีช่อง เรือลำเล็ก ๆ เบนหัว แล้วลอดเข้ามา
CMD ChangePhoneMode 1
//: Pim: She’s through! She’s swearing! She’s fine!
Pim: ผ่านแล้ว! พี่สาวผมด่าลั่นเลย! แปลว่าไม่เป็นไร! #fe_happy
{is_switch:
  //: Pim: So that’s the switch? We’ll take it!
  Pim: นั่นเหรอสวิตช์ พวกเราเอา!
  //: Player: He eats, though.
  Player: แต่กินข้าวนะ
- else:
  //: Pim: The whole quay can see him. Is that your cousin?
  Pim: คนทั้งท่าเห็นเขากันหมดแล้ว นั่นญาติพี่จริงเหรอ
  //: Player: On my mother’s side.
  Player: ญาติฝั่งแม่
}
CMD ChangePhoneMode 0
//: Star: There’ll be a boat tomorrow, too. Somebody has to be the Nail.
Star: พรุ่งนี้ก็มีเรืออีก ต้องมีใครสักคนเป็นดาวตะปูครับ
//: Star: I could go back up. Or stand here, if you’re funny every night.
Star: ผมกลับขึ้นไปก็ได้ หรือจะยืนตรงนี้ก็ได้ ถ้าคุณจะตลกให้ผมทุกคืน
//: Ask him to stay
* [FREE sl2_stay ขอให้เขาอยู่]
  ~ asked_to_stay = true
  //: Player: Stay. I have eleven years of jokes that nobody’s heard.
  Player: อยู่เถอะ ฉันมีมุกที่ไม่เคยมีใครฟัง เก็บไว้สิบเอ็ดปี
  //: Star: Are they good?
  Star: ตลกไหมครับ
  //: Player: The gulls brought most of them back.
  Player: ส่วนใหญ่นกนางนวลเอามาคืน #fe_shy
  //: Narrator: He takes your hand. You go down to warm up the soup.
  Narrator: เขาจับมือคุณ แล้วคุณสองคนก็ลงไปอุ่นซุป
//: Send him home
* [FREE sl2_go ส่งเขากลับบ้าน]
  //: Player: Go home. They need you up there.
  Player: กลับบ้านเถอะ ที่ข้างบนขาดคุณไม่ได้ #fe_sad
  //: Star: And you?
  Star: แล้วคุณล่ะครับ
  //: Player: I’m getting a switch.
  Player: เดี๋ยวฉันก็มีสวิตช์แล้ว
  //: Narrator: He nods. Home is up. He goes down.
  Narrator: เขาพยักหน้า บ้านเขาอยู่ข้างบน แต่เขาเดินลงข้างล่าง
  //: Narrator: The tape is off. In your kitchen, somebody is humming.
  Narrator: เทปปิดอยู่ แต่ในครัวคุณมีคนกำลังฮัมเพลง
-
CMD PlayMusic undertow
CMD FadeToBG kitchen
//: Narrator: The sea is at the kitchen door. At your table sits a lady in pearls.
Narrator: ทะเลมาถึงหน้าประตูครัว ที่โต๊ะคุณมีสุภาพสตรีสวมไข่มุกนั่งอยู่
//: Delamere: Good evening. What a very dry house.
Delamere: สวัสดีค่ะ บ้านคุณแห้งจังเลยนะคะ #hidden_name
//: Delamere: Delamere. I live all round you.
Delamere: เดลาเมียร์ค่ะ ดิฉันอยู่รอบ ๆ บ้านคุณนี่เอง
{scolded_sea:
  //: Delamere: I’m told that I’m late. I came as fast as I could.
  Delamere: ได้ยินว่าดิฉันมาสาย นี่ก็เร่งสุดความสามารถแล้วนะคะ
}
//: Delamere: I took the liberty. Your tea is excellent.
Delamere: ดิฉันถือวิสาสะรินเองไปแล้ว ชาของคุณเลิศรสจริง ๆ ค่ะ #fe_happy
{bag == "shell":
  //: Delamere: And you’ve found my handbag. How kind.
  Delamere: แล้วก็เจอกระเป๋าของดิฉันด้วย ใจดีจริงค่ะ #fe_happy
}
{asked_to_stay:
  //: Star: I was going to tell you about her.
  Star: ผมตั้งใจจะเล่าเรื่องเธอให้คุณฟังอยู่แล้ว #fe_sad
- else:
  //: Star: I was just leaving.
  Star: ผมกำลังจะไปพอดีครับ #fe_sad
}
//: Delamere: Whatever falls into me is mine. I’ve never made an exception.
Delamere: สิ่งใดตกลงมาหาดิฉัน สิ่งนั้นเป็นของดิฉันค่ะ ไม่เคยมีข้อยกเว้น
//: Player: He was in my net.
Player: เขาติดอวนฉัน #fe_angry
{net_cut:
  //: Delamere: The one you cut? I’ve kept the pieces.
  Delamere: ผืนที่คุณตัดทิ้งน่ะหรือคะ ดิฉันเก็บไว้ครบทุกชิ้นค่ะ
- else:
  //: Delamere: And where was your net?
  Delamere: แล้วอวนคุณอยู่ในอะไรคะ
}
//: Delamere: But one doesn’t come with empty hands.
Delamere: แต่มาบ้านคนอื่นไม่ควรมามือเปล่าค่ะ
CMD ShowItem wetglove
//: Narrator: A man’s glove. The left one. It’s wet, and it’s warm.
Narrator: ถุงมือผู้ชาย ข้างซ้าย มันเปียก และมันอุ่น
{hands == "glove":
  //: Delamere: I see the young man is wearing the other.
  Delamere: อีกข้าง พ่อหนุ่มคนนี้สวมอยู่สินะคะ
- else:
  //: Delamere: The other one hangs above your stove, I believe.
  Delamere: อีกข้างแขวนอยู่เหนือเตาคุณ ถ้าดิฉันจำไม่ผิด
}
//: Narrator: She stirs her tea and hums. She leaves out the last note.
Narrator: เธอคนชาไป ฮัมเพลงไป เธอเว้นโน้ตตัวสุดท้ายไว้
//: Delamere: He says he’s sorry he’s late for supper.
Delamere: เขาฝากขอโทษค่ะ ที่มากินข้าวเย็นช้าไปหน่อย
{asked_to_stay:
  //: Narrator: Beside you, a hand lets go of yours.
  Narrator: ข้างตัวคุณ มือข้างหนึ่งปล่อยจากมือคุณ
- else:
  //: Narrator: You sent him away. Now you’re holding on to his sleeve.
  Narrator: คุณเป็นคนบอกให้เขาไป แต่ตอนนี้คุณกำแขนเสื้อเขาไว้แน่น
}
-> END
