// The Volcano Overslept, chapter 1: Good Morning, Unfortunately

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "الراوي"
//: Matteo
CONST Matteo = "ماتيو"
//: Dora
CONST Dora = "دورا"

//: Livia
VAR player_name = "ليفيا"

VAR asleep = false          // hid the professor among the sleepers

CMD PlayMusic herring
CMD FadeToBG volcano
//: Narrator: Last night at twelve, the volcano was supposed to bury the town.
Narrator: ليلة أمس، عند الثانية عشرة، كان على البركان أن يدفن البلدة.
//: Narrator: It’s ten to six in the morning. In the road, the mayor is asleep on a tuba.
Narrator: إنها السادسة صباحًا إلا عشر دقائق. في الطريق ينام العمدة فوق توبا.
//: Narrator: You slept in your make-up. It wasn’t meant to last until today.
Narrator: نمتِ بمساحيقك. لم يكن مطلوبًا منها أن تصمد حتى اليوم.
CMD OpenFaceCloset
//: Narrator: Now you have one arm in the post box, up to the shoulder.
Narrator: والآن ذراعك في صندوق البريد، حتى الكتف.
//: Player: Come out. Come on!
Player: اخرجي. هيا! #fe_angry
//: Matteo: Please don’t scream. I live under this table now.
Matteo: أرجوك لا تصرخي. أنا أسكن الآن تحت هذه الطاولة. #hidden_name
//: Player: You’re the professor. You told us we’d all burn.
Player: أنت البروفيسور. قلتَ لنا إننا سنحترق جميعًا. #fe_surprised
//: Matteo: I forgot a minus.
Matteo: نسيتُ علامة ناقص. #fe_shy
//: Player: The mayor gave away his cows!
Player: لقد وهب العمدة أبقاره!
//: Matteo: To me. Have you ever tried to flee with cows?
Matteo: لي أنا. هل جرّبتِ الهرب مع أبقار؟ #fe_sad
//: Matteo: And what has the post box done to you?
Matteo: وأنتِ، ماذا فعل بك صندوق البريد؟
//: Player: I teach the piano. Last night I wrote to all the parents.
Player: أنا معلّمة بيانو. ليلة أمس كتبتُ إلى جميع الأهالي.
//: Matteo: What did you write?
Matteo: وماذا كتبتِ؟
//: Player: The truth. Nineteen times.
Player: الحقيقة. تسع عشرة مرة.
//: Matteo: But you didn’t sign it.
Matteo: لكنك لم توقّعي. #fe_surprised
//: What name did you sign?
CMD EnterName player_name بماذا وقّعتِ؟
//: Player: “Sincerely, {player_name}.” I underlined “sincerely”.
Player: «بكل صدق، {player_name}.» ووضعتُ خطًا تحت «صدق». #fe_shy
//: Matteo: Somebody’s coming! They want to put me in the fountain.
Matteo: أحدهم قادم! يريدون أن يرموني في النافورة.
//: Lay him beside the mayor
* [FREE zt1_mayor مدّديه بجانب العمدة]
  ~ asleep = true
  //: Player: Lie down by the mayor, and snore.
  Player: تمدّد بجانب العمدة، واشخر.
  //: Matteo: He’s taken my hand.
  Matteo: لقد أمسك يدي. #fe_surprised
  //: Player: Good. Hold his.
  Player: جيد. أمسك يده.
//: Take him in your arms
* [FREE zt1_arms خذيه بين ذراعيك]
  //: Player: We’re engaged. Hide your face in my hair.
  Player: نحن مخطوبان. خبّئ وجهك في شعري.
  //: Matteo: How long have we been engaged?
  Matteo: منذ متى ونحن مخطوبان؟ #fe_surprised
  //: Player: Since midnight. Like everybody else.
  Player: منذ منتصف الليل. مثل الجميع.
-
//: Dora: There’s post even today. And not a word about the dress!
Dora: البريد يصل حتى في يوم كهذا. ولا كلمة عن الفستان!
//: Dora: I wasn’t going to burn in uniform.
Dora: لم أكن لأحترق بالزيّ الرسمي.
{ asleep:
  //: Dora: Look, the mayor has found somebody.
  Dora: انظري، العمدة وجد نصفه الآخر. #fe_happy
- else:
  //: Dora: You two as well? I’ve been engaged to three men since midnight.
  Dora: أنتما أيضًا؟ أنا مخطوبة لثلاثة رجال منذ منتصف الليل. #fe_shy
}
//: Dora: Step aside, please. Six o’clock. The box gets emptied.
Dora: تنحّي من فضلك. الساعة السادسة. موعد تفريغ الصندوق.
//: Player: Dora, I need a letter back. Only one.
Player: دورا، أريد أن أستردّ رسالة. واحدة فقط.
//: Matteo: One? You said nineteen.
Matteo: واحدة؟ قلتِ تسع عشرة. #fe_surprised
{ asleep:
  //: Dora: He talks in his sleep. And he counts.
  Dora: إنه يتكلم في نومه. ويعدّ أيضًا.
- else:
  //: Dora: He listens to you! None of my three do.
  Dora: إنه يصغي إليك! لا أحد من الثلاثة يصغي إليّ. #fe_sad
}
//: Player: The thick one. The other eighteen had to be said.
Player: السميكة. الثماني عشرة الأخرى كان لا بد منها.
//: Dora: Post is post. It arrives on Monday.
Dora: البريد بريد. تصل يوم الاثنين.
//: Tell her what’s in it
* [FREE zt1_tell أخبريها بما فيها]
  //: Player: Monday’s too late. It’s to a man.
  Player: الاثنين بعد فوات الأوان. إنها إلى رجل. #fe_shy
  //: Dora: A love letter!
  Dora: رسالة حب! #fe_happy
  //: Player: Arithmetic, mostly.
  Player: عمليات حسابية، في معظمها.
//: Snatch it from her
* [FREE zt1_snatch اخطفيها منها]
  //: Narrator: You pull. Dora pulls. The envelope tears, and it’s full of sums.
  Narrator: أنتِ تشدّين. ودورا تشدّ. يتمزّق الظرف، فإذا هو مليء بالأرقام.
  //: Player: Monday’s too late!
  Player: الاثنين بعد فوات الأوان! #fe_angry
-
//: Dora: “To the professor on the volcano.”
Dora: «إلى البروفيسور الذي على البركان.» #fe_surprised
{ asleep:
  //: Narrator: Beside the mayor, somebody sits up.
  Narrator: بجانب العمدة، ينهض أحدهم جالسًا.
}
//: Matteo: That’s me.
Matteo: هذا أنا.
//: Narrator: In your pocket, an alarm clock begins to ring.
Narrator: في جيبك يبدأ منبّه بالرنين.
//: Matteo: Who sets an alarm clock for the morning after the end?
Matteo: من يضبط منبّهًا على صباح ما بعد النهاية؟
//: Player: Somebody who has found your minus.
Player: التي وجدت علامتك الناقصة. #fe_shy
//: Matteo: Then it isn’t coming?
Matteo: إذن لن ينفجر؟ #fe_happy
//: Player: It is. On Sunday.
Player: بل سينفجر. يوم الأحد.
-> END
