// If Found, Return to Me, first scene

INCLUDE ../player.ink

// The name above what each of them says
//: Emil
CONST Emil = "เอมิล"
//: Augusta
CONST Augusta = "ออกัสตา"
//: Narrator
CONST Narrator = "ผู้เล่าเรื่อง"

//: Rose
VAR player_name = "โรส"

VAR form = "umbrella"   // the form on which she was taken in: umbrella, animal

CMD PlayMusic rain
CMD FadeToBG lost_property
//: Emil: Good evening. I’d like to hand in an old lady.
Emil: สวัสดีครับ ผมเก็บคุณยายได้ท่านหนึ่ง เลยเอามาส่ง
//: Augusta: He found me on the 8:15, behind a newspaper.
Augusta: เขาเจอฉันในเที่ยวสองทุ่มสิบห้า อยู่หลังหนังสือพิมพ์ #fe_happy
//: Emil: I asked in every carriage whether anybody had lost her.
Emil: ผมถามทุกโบกี้แล้วครับว่ามีใครทำคุณยายหายไหม
//: Augusta: Forty people looked under their seats.
Augusta: สี่สิบคนก้มดูใต้ที่นั่งตัวเอง
//: Augusta: Who’s in charge here? Come into the light, child.
Augusta: ใครเป็นคนดูแลที่นี่ มายืนตรงที่สว่างซิหนู
CMD OpenFaceCloset
//: Augusta: Good. That’s a face that gives people their hats back.
Augusta: ดี หน้าตาแบบนี้เก็บหมวกใครได้ก็ต้องเอาไปคืน #fe_happy
//: Player: It’s my first day. I haven’t even got a badge.
Player: ฉันเพิ่งมาทำงานวันแรกค่ะ ป้ายชื่อยังไม่มีเลย #fe_shy
//: What goes on your badge?
CMD EnterName player_name จะเขียนชื่ออะไรบนป้าย
//: Narrator: You write it down and draw a snail behind it. You always do.
Narrator: คุณเขียนชื่อ แล้ววาดหอยทากต่อท้าย คุณทำแบบนี้ทุกครั้ง
//: Emil: Does the railway know about the snail?
Emil: การรถไฟทราบเรื่องหอยทากหรือยังครับ
//: Player: It works out the timetable.
Player: มันเป็นคนจัดตารางเดินรถค่ะ #fe_happy
//: Player: But this is the lost property office. We take umbrellas. Today, a trombone.
Player: แต่ที่นี่แผนกของหายนะคะ ปกติเรารับร่ม วันนี้มีทรอมโบนตัวหนึ่ง
//: Augusta: Put me next to the trombone. I was married to one.
Augusta: วางฉันไว้ข้างทรอมโบนก็ได้ ฉันเคยมีสามีเป็นทรอมโบน
//: Player: I have only two forms. One for umbrellas, one for animals.
Player: แบบฟอร์มมีแค่สองแบบเองค่ะ แบบร่มกับแบบสัตว์
//: Emil: She did growl at the ticket inspector.
Emil: คุณยายคำรามใส่นายตรวจตั๋วด้วยนะครับ #fe_shy
//: Take the umbrella form
* [FREE ym1_umbrella ใช้แบบฟอร์มร่ม]
    //: Player: “Colour?”
    Player: “สี”
    //: Augusta: Silver.
    Augusta: เงินยวง
    //: Player: “Any damage?”
    Player: “รอยชำรุด”
    //: Augusta: One knee. It knows when it’s going to rain.
    Augusta: เข่าข้างหนึ่ง มันรู้ก่อนใครว่าฝนจะตก
//: Take the animal form
* [FREE ym1_animal ใช้แบบฟอร์มสัตว์]
    ~ form = "animal"
    //: Player: “Does it bite?”
    Player: “กัดหรือไม่”
    //: Augusta: Only doctors.
    Augusta: เฉพาะหมอ
    //: Player: “What does it eat?”
    Player: “อาหารที่กิน”
    //: Augusta: Marzipan. Underline that.
    Augusta: มาร์ซิปัน ขีดเส้นใต้ด้วย #fe_happy
-
//: Emil: Well. That’s my train over there.
Emil: เอ่อ... รถไฟผมจอดอยู่ตรงโน้นแล้วครับ #fe_sad
//: Player: Wait. There’s something on the back of the form.
Player: เดี๋ยวค่ะ ด้านหลังมีข้อความต่อ
{ form == "umbrella":
    //: Player: “Whenever it rains, the finder must come and open it.”
    Player: “เมื่อฝนตก ผู้พบต้องมากางให้ทุกครั้ง”
    //: Emil: It has been raining since April.
    Emil: ฝนตกทุกวันมาตั้งแต่เดือนเมษาแล้วนะครับ #fe_surprised
- else:
    //: Player: “The finder must take it for a walk twice a day.”
    Player: “ผู้พบต้องพาไปเดินเล่นวันละสองครั้ง”
    //: Augusta: Three times. I’m a large breed.
    Augusta: สามครั้ง ฉันพันธุ์ใหญ่ #fe_happy
}
//: Emil: So I’d have to come here every day. To you.
Emil: แปลว่าผมต้องมาที่นี่ทุกวัน มาหาคุณ
//: Player: To her.
Player: มาหาคุณยายค่ะ #fe_shy
//: Emil: To her. Of course.
Emil: มาหาคุณยาย แน่นอนครับ #fe_shy
//: Narrator: Behind his back, the train leaves. He doesn’t turn round.
Narrator: ข้างหลังเขา รถไฟออกไปแล้ว เขาไม่หันไปมอง
//: Augusta: And where do I sleep?
Augusta: แล้วฉันนอนไหน
//: Here, among the scarves
* [FREE ym1_scarves ตรงนี้แหละ ในกองผ้าพันคอ]
    //: Narrator: You make her a bed out of sixty-one lost scarves.
    Narrator: คุณปูที่นอนให้เธอด้วยผ้าพันคอไร้เจ้าของหกสิบเอ็ดผืน
    //: Emil: The grey one is mine. I lost it in March.
    Emil: ผืนสีเทานั่นของผม หายไปตั้งแต่เดือนมีนา #fe_surprised
    //: Augusta: You see, child? Sooner or later, everything comes to your counter.
    Augusta: เห็นไหมหนู ไม่ช้าก็เร็ว ทุกอย่างมาถึงเคาน์เตอร์หนูเอง #fe_happy
//: At my place
* [FREE ym1_home ที่ห้องของฉัน]
    //: Player: I have one bed and one cactus.
    Player: ห้องฉันมีเตียงเดียวกับกระบองเพชรหนึ่งต้นค่ะ
    //: Augusta: I’ll take the bed. Who takes the cactus?
    Augusta: ฉันเอาเตียง แล้วใครเอากระบองเพชร
    //: Emil: I’m very good with cactuses.
    Emil: ผมเข้ากับกระบองเพชรได้ดีมากครับ #fe_shy
-
//: Player: Now all you need is a label.
Player: ทีนี้ก็เหลือแค่ติดป้าย
//: Augusta: I’ve brought my own.
Augusta: ฉันมีมาเอง #fe_happy
//: Narrator: It hangs from her jacket on a child’s shoelace. It must be twenty years old.
Narrator: ป้ายห้อยอยู่กับเสื้อเธอด้วยเชือกผูกรองเท้าเด็ก ดูแล้วเก่าสักยี่สิบปีได้
//: Player: “If found, return to {player_name}.”
Player: “พบแล้วโปรดส่งคืน {player_name}” #fe_surprised
//: Emil: To you? Then you know each other.
Emil: ส่งคืนคุณเหรอครับ งั้นก็รู้จักกันสิ
//: Player: I’ve never seen her before.
Player: ฉันไม่เคยเห็นคุณยายมาก่อนเลย
//: Narrator: But behind the name, in red crayon, sits your snail.
Narrator: แต่ท้ายชื่อนั้นมีหอยทากของคุณเกาะอยู่ วาดด้วยสีเทียนสีแดง
-> END
