// If Found, Return to Me, first scene

INCLUDE ../player.ink

// The name above what each of them says
//: Emil
CONST Emil = "إميل"
//: Augusta
CONST Augusta = "أوغستا"
//: Narrator
CONST Narrator = "الراوي"

//: Rose
VAR player_name = "روز"

VAR form = "umbrella"   // the form on which she was taken in: umbrella, animal

CMD PlayMusic rain
CMD FadeToBG lost_property
//: Emil: Good evening. I’d like to hand in an old lady.
Emil: مساء الخير. أودّ أن أسلّم سيدة عجوزًا.
//: Augusta: He found me on the 8:15, behind a newspaper.
Augusta: وجدني في قطار الثامنة والربع، خلف جريدة. #fe_happy
//: Emil: I asked in every carriage whether anybody had lost her.
Emil: سألتُ في كل عربة إن كان أحد قد أضاعها.
//: Augusta: Forty people looked under their seats.
Augusta: أربعون شخصًا نظروا تحت مقاعدهم.
//: Augusta: Who’s in charge here? Come into the light, child.
Augusta: من المسؤول هنا؟ تعالي إلى الضوء يا صغيرتي.
CMD OpenFaceCloset
//: Augusta: Good. That’s a face that gives people their hats back.
Augusta: جيد. هذا وجه يعيد إلى الناس قبعاتهم. #fe_happy
//: Player: It’s my first day. I haven’t even got a badge.
Player: إنه يومي الأول. ليست عندي حتى شارة. #fe_shy
//: What goes on your badge?
CMD EnterName player_name ماذا يُكتب على شارتك؟
//: Narrator: You write it down and draw a snail behind it. You always do.
Narrator: تكتبينه وترسمين بعده حلزونًا. هكذا تفعلين دائمًا.
//: Emil: Does the railway know about the snail?
Emil: هل تعرف السكك الحديدية بأمر الحلزون؟
//: Player: It works out the timetable.
Player: هو الذي يضع جدول المواعيد. #fe_happy
//: Player: But this is the lost property office. We take umbrellas. Today, a trombone.
Player: لكن هذا مكتب المفقودات. نستلم المظلات. واليوم، ترومبون.
//: Augusta: Put me next to the trombone. I was married to one.
Augusta: ضعيني بجانب الترومبون. كنتُ متزوجة من واحد.
//: Player: I have only two forms. One for umbrellas, one for animals.
Player: ليس عندي إلا استمارتان. واحدة للمظلات، وواحدة للحيوانات.
//: Emil: She did growl at the ticket inspector.
Emil: لقد زمجرت فعلًا في وجه مفتش التذاكر. #fe_shy
//: Take the umbrella form
* [FREE ym1_umbrella خذي استمارة المظلات]
    //: Player: “Colour?”
    Player: «اللون؟»
    //: Augusta: Silver.
    Augusta: فضّي.
    //: Player: “Any damage?”
    Player: «هل من أضرار؟»
    //: Augusta: One knee. It knows when it’s going to rain.
    Augusta: ركبة واحدة. تعرف متى ستمطر.
//: Take the animal form
* [FREE ym1_animal خذي استمارة الحيوانات]
    ~ form = "animal"
    //: Player: “Does it bite?”
    Player: «هل يعضّ؟»
    //: Augusta: Only doctors.
    Augusta: الأطباء فقط.
    //: Player: “What does it eat?”
    Player: «ماذا يأكل؟»
    //: Augusta: Marzipan. Underline that.
    Augusta: حلوى اللوز. ضعي تحتها خطًا. #fe_happy
-
//: Emil: Well. That’s my train over there.
Emil: حسنًا. ذاك قطاري هناك. #fe_sad
//: Player: Wait. There’s something on the back of the form.
Player: انتظر. هناك شيء مكتوب على ظهر الاستمارة.
{ form == "umbrella":
    //: Player: “Whenever it rains, the finder must come and open it.”
    Player: «كلما أمطرت، على من وجدها أن يأتي ويفتحها.»
    //: Emil: It has been raining since April.
    Emil: إنها تمطر منذ أبريل. #fe_surprised
- else:
    //: Player: “The finder must take it for a walk twice a day.”
    Player: «على من وجده أن يخرج به للنزهة مرتين في اليوم.»
    //: Augusta: Three times. I’m a large breed.
    Augusta: ثلاث مرات. أنا من سلالة كبيرة. #fe_happy
}
//: Emil: So I’d have to come here every day. To you.
Emil: إذن عليّ أن آتي إلى هنا كل يوم. إليك.
//: Player: To her.
Player: إليها. #fe_shy
//: Emil: To her. Of course.
Emil: إليها. طبعًا. #fe_shy
//: Narrator: Behind his back, the train leaves. He doesn’t turn round.
Narrator: خلف ظهره يغادر القطار. هو لا يلتفت.
//: Augusta: And where do I sleep?
Augusta: وأنا، أين أنام؟
//: Here, among the scarves
* [FREE ym1_scarves هنا، بين الأوشحة]
    //: Narrator: You make her a bed out of sixty-one lost scarves.
    Narrator: تصنعين لها سريرًا من واحد وستين وشاحًا ضائعًا.
    //: Emil: The grey one is mine. I lost it in March.
    Emil: الرمادي وشاحي. أضعتُه في مارس. #fe_surprised
    //: Augusta: You see, child? Sooner or later, everything comes to your counter.
    Augusta: أرأيتِ يا صغيرتي؟ عاجلًا أم آجلًا، كل شيء يصل إلى شبّاكك. #fe_happy
//: At my place
* [FREE ym1_home في بيتي]
    //: Player: I have one bed and one cactus.
    Player: عندي سرير واحد وصبّارة واحدة.
    //: Augusta: I’ll take the bed. Who takes the cactus?
    Augusta: آخذ أنا السرير. ومن يأخذ الصبّارة؟
    //: Emil: I’m very good with cactuses.
    Emil: أنا بارع جدًا مع الصبّار. #fe_shy
-
//: Player: Now all you need is a label.
Player: لا ينقصك الآن إلا بطاقة.
//: Augusta: I’ve brought my own.
Augusta: أحضرتُ بطاقتي معي. #fe_happy
//: Narrator: It hangs from her jacket on a child’s shoelace. It must be twenty years old.
Narrator: إنها معلّقة بسترتها برباط حذاء طفل. لا بد أن عمرها عشرون عامًا.
//: Player: “If found, return to {player_name}.”
Player: «من وجدني فليُعدني إلى {player_name}.» #fe_surprised
//: Emil: To you? Then you know each other.
Emil: إليك أنتِ؟ إذن أنتما تعرفان بعضكما.
//: Player: I’ve never seen her before.
Player: لم أرها في حياتي.
//: Narrator: But behind the name, in red crayon, sits your snail.
Narrator: لكن بعد الاسم، بقلم شمع أحمر، يجلس حلزونك.
-> END
