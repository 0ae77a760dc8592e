// A Third Opinion, first scene

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "الراوي"
//: Professor Bell
CONST Bell = "البروفيسورة بيل"

//: Clara
VAR player_name = "كلارا"

CMD PlayMusic night
CMD FadeToBG dome
CMD ForceWearPhenotype rose
//: Narrator: For eleven nights the comet has stood still above the dome.
Narrator: منذ إحدى عشرة ليلة والمذنّب واقف فوق القبّة.
//: Narrator: Professor Bell has moved in downstairs. To be near the comet, she says.
Narrator: انتقلت البروفيسورة بيل إلى الطابق الأسفل. لتكون قرب المذنّب، كما تقول.
//: Narrator: You still write to each other every day. The post takes four minutes, with the stairs.
Narrator: ما زلتما تتراسلان كل يوم. يحتاج البريد إلى أربع دقائق، مع الدرج.
//: Bell: Did you get my letter?
Bell: هل وصلتك رسالتي؟ #fe_shy
//: Player: That I’m wrong about marmalade? I’ve answered it.
Player: أنني مخطئة في أمر المربّى؟ لقد رددتُ عليها.
//: Bell: I know. I’ve answered your answer. It’s under your door.
Bell: أعرف. وأنا رددتُ على ردّك. إنه تحت بابك.
//: Narrator: The candle flickers. Then you see that the candle is out.
Narrator: ترتعش الشمعة. ثم تلاحظين أن الشمعة مطفأة.
//: Player: That’s the comet.
Player: هذا المذنّب. #fe_surprised
//: Bell: Comets don’t blink.
Bell: المذنّبات لا ترمش.
//: Player: They don’t stop, either. Write this down. Long, short, short.
Player: ولا تتوقف أيضًا. اكتبي. طويلة، قصيرة، قصيرة.
//: Narrator: It blinks for nine minutes. You call out, she writes. For nine minutes, nobody disagrees.
Narrator: يرمش تسع دقائق. أنتِ تُملين وهي تكتب. تسع دقائق بلا أي اعتراض.
//: Bell: It’s numbers. I know these numbers. They’re ours!
Bell: إنها أرقام. أعرف هذه الأرقام. إنها أرقامنا! #fe_surprised
//: Player: The comet’s path? Nobody has seen it. It never left this room.
Player: مسار المذنّب؟ لم يره أحد. لم يغادر هذه الغرفة قط.
//: Bell: You held it up to the window.
Bell: أنتِ رفعتِه أمام النافذة. #fe_angry
//: Player: The ink was wet!
Player: كان الحبر مبللًا! #fe_shy
//: Compare it with your paper
* [FREE lp2_mine قارنيها بورقتك]
    //: Player: Line four, line five, line six. All correct. It copies very neatly.
    Player: السطر الرابع، الخامس، السادس. كلها صحيحة. إنه ينسخ بأناقة.
    //: Bell: So did my last assistant. He sells hats now.
    Bell: وكذلك كان مساعدي الأخير. هو الآن يبيع القبعات.
//: Compare it with hers
* [FREE lp2_hers قارنيها بورقتها]
    //: Narrator: In the margin, very small, she has drawn a face.
    Narrator: في الهامش رسمت وجهًا، صغيرًا جدًا.
    //: Bell: That’s a crater.
    Bell: هذه فوّهة على القمر. #fe_shy
    //: Player: It’s wearing my collar.
    Player: إنها تلبس ياقتي. #fe_happy
-
//: Player: Wait. Line seven. We have a nine there. The comet has a four.
Player: مهلًا. السطر السابع. عندنا تسعة. وعند المذنّب أربعة.
//: Bell: Then the comet is wrong.
Bell: إذن المذنّب مخطئ. #fe_happy
//: Narrator: You both work it out again, back to back on one stool, until the ink runs low.
Narrator: تعيدان الحساب، ظهرًا إلى ظهر على مقعد واحد، حتى يكاد الحبر ينفد.
//: Bell: You first.
Bell: أنتِ أولًا. #fe_shy
//: Player: No, you. You discovered it.
Player: لا، أنتِ. أنتِ من اكتشفه.
//: Bell: On Tuesdays you say you did.
Bell: في أيام الثلاثاء تقولين إنك أنتِ من اكتشفه.
//: Player: It’s a four.
Player: إنها أربعة. #fe_sad
//: Bell: It’s a four.
Bell: إنها أربعة. #fe_sad
//: Player: So we both made the same mistake? In the same place?
Player: إذن وقعنا في الخطأ نفسه؟ في الموضع نفسه؟ #fe_surprised
//: Bell: I’ve never felt so close to anybody.
Bell: لم أشعر يومًا بهذا القرب من أحد. #fe_shy
//: Narrator: Above you, it begins to blink again. This time it’s letters.
Narrator: فوقكما يعود إلى الرمش. هذه المرة حروف.
//: Player: D, E, A, R.
Player: س، ي، د، ي. #fe_surprised
//: Bell: It wouldn’t dare.
Bell: لن يجرؤ.
//: Player: “Dear Sirs.”
Player: «سيديَّ العزيزين.» #fe_angry
//: Tell it you’re ladies
* [FREE lp2_ladies أخبريه أنكما سيدتان]
    //: Narrator: With a lamp and a hat, that takes a quarter of an hour.
    Narrator: بمصباح وقبعة يستغرق ذلك ربع ساعة.
    //: Narrator: The comet goes dark. Then it answers, rather fast: “So am I.”
    Narrator: يُظلم المذنّب. ثم يجيب، وبسرعة: «وأنا أيضًا».
//: Let it keep its two beards
* [FREE lp2_beards اتركي له اللحيتين]
    //: Bell: We needed nine years to find out. Why should it be easier for a comet?
    Bell: احتجنا إلى تسع سنوات لنكتشف ذلك. لماذا يكون الأمر أسهل على مذنّب؟
    //: Player: What does mine look like?
    Player: وكيف تبدو لحيتي؟ #fe_happy
    //: Bell: Long. There’s soup in it.
    Bell: طويلة. وفيها حساء. #fe_happy
-
CMD PlayMusic undertow
//: Narrator: Then Professor Bell writes the four where the nine was, and follows the path to its end.
Narrator: ثم تكتب الأربعة مكان التسعة، وتتبع المسار إلى آخره.
//: Bell: It doesn’t go past us. It never did.
Bell: إنه لا يمرّ من جانبنا. لم يكن سيمرّ أصلًا. #fe_surprised
//: Player: Where does it go?
Player: وإلى أين يذهب؟
//: Bell: Do you know the bench in your garden?
Bell: هل تعرفين المقعد الذي في حديقتك؟
//: Player: When?
Player: متى؟
//: Bell: Tomorrow. Shortly before tea.
Bell: غدًا. قبل الشاي بقليل. #fe_sad
//: Player: But it has written to us. What more does it want?
Player: لكنه كتب إلينا. فماذا يريد هنا بعد؟
//: Bell: What did you want, that night, with the horse?
Bell: وماذا كنتِ تريدين أنتِ، تلك الليلة، مع الحصان؟
//: Player: To say it to your face.
Player: أن أقولها في وجهك. #fe_surprised
-> END
