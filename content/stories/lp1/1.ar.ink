// Dear Sir, You’re Wrong, first scene

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "الراوي"
//: Professor Bell
CONST Bell = "البروفيسورة بيل"

//: Clara
VAR player_name = "كلارا"

VAR crumb = false   // insisted that Bell's moon was a crumb on the lens

CMD PlayMusic night
CMD FadeToBG terrace
CMD ForceWearPhenotype rose
//: Narrator: For nine years you have been writing to tell Professor Bell that he is wrong.
Narrator: منذ تسع سنوات تكتبين إلى البروفيسور بيل أنه مخطئ.
//: Narrator: He answers by return of post, and he’s always ruder than you.
Narrator: يردّ عليك في اليوم نفسه، ودائمًا بوقاحة أكبر من وقاحتك.
//: Narrator: Tonight you’ll tell him to his face. On the way here you practised on the horse.
Narrator: الليلة ستقولينها في وجهه. في الطريق تدرّبتِ على الحصان.
//: Bell: Good evening. Have you seen an old man with a beard and no manners?
Bell: مساء الخير. هل رأيتِ عجوزًا له لحية وليس له أدب؟ #hidden_name
//: Player: I’m looking for one myself. What has yours done?
Player: أنا أبحث عن واحد مثله. ماذا فعل صاحبك؟
//: Bell: I discovered a moon. He wrote that it was a crumb on my lens.
Bell: اكتشفتُ قمرًا. فكتب إليّ أنه فتاتة على عدستي. #hidden_name #fe_angry
//: Player: But it was a crumb.
Player: لكنه كان فتاتة.
//: Narrator: It grows very quiet. Even the crickets are working it out.
Narrator: يسود صمت عميق. حتى صراصير الليل تُجري الحساب.
//: Bell: “Dear Sir.”
Bell: «سيدي العزيز.» #fe_surprised
//: Player: “Dear Sir.”
Player: «سيدي العزيز.» #fe_surprised
//: Bell: You have no beard.
Bell: ليست لك لحية.
//: Player: You wrote “we men of science”. In every letter!
Player: كتبتِ «نحن رجال العلم». في كل رسالة!
//: Bell: Only because you did.
Bell: فقط لأنك كتبتِها.
//: Player: I did it because you did.
Player: وأنا كتبتُها لأنك كتبتِها. #fe_shy
//: Bell: Nine years. Go on, say it to my face.
Bell: تسع سنوات. هيا، قوليها في وجهي.
//: “It was a crumb.”
* [FREE lp1_crumb «كان فتاتة.»]
    ~ crumb = true
    //: Player: A crumb. Cheese, I think.
    Player: فتاتة. جبن، على ما أظن.
    //: Bell: There you are. I was afraid you’d be polite.
    Bell: ها أنتِ ذي. خفتُ أن تكوني مهذبة. #fe_happy
//: “It was a moon.”
* [FREE lp1_moon «كان قمرًا.»]
    //: Player: I saw it myself, in March. I burned four letters about it.
    Player: رأيتُه بنفسي، في مارس. وأحرقتُ أربع رسائل بسببه. #fe_shy
    //: Bell: Then write a fifth. I don’t believe your voice yet.
    Bell: اكتبي الخامسة إذن. أنا لا أصدّق صوتك بعد. #fe_shy
-
//: Bell: But the comet is mine. I saw it on Tuesday, at two in the morning.
Bell: لكن المذنّب لي. رأيتُه يوم الثلاثاء، في الثانية صباحًا.
//: Player: I saw it at two minutes to two.
Player: رأيتُه في الثانية إلا دقيقتين.
//: Bell: Your clock is slow. You complained about it in 1881.
Bell: ساعتك تتأخر. اشتكيتِ منها عام 1881.
//: Player: You remember that?
Player: ما زلتِ تذكرين ذلك؟ #fe_surprised
//: Bell: I know all your letters by heart. Out of spite.
Bell: أحفظ رسائلك كلها عن ظهر قلب. نكايةً فيك. #fe_shy
CMD PanToBG dome
//: Narrator: One telescope, one candle, one stool.
Narrator: تلسكوب واحد، وشمعة واحدة، ومقعد واحد.
//: Share the stool
* [FREE lp1_stool تقاسمي المقعد معها]
    //: Bell: Your hair is in my comet.
    Bell: شعرك في مذنّبي.
    //: Player: My hair is in my comet.
    Player: شعري في مذنّبي.
    //: Narrator: Neither of you gets up.
    Narrator: لا تقوم أي منكما.
//: Hold the candle for her
* [FREE lp1_candle أمسكي لها الشمعة]
    //: Bell: You’re humming.
    Bell: أنتِ تدندنين.
    //: Player: I always hum when I disagree.
    Player: أدندن دائمًا حين أعترض.
    //: Bell: So that’s the noise between your lines.
    Bell: إذن هذا هو الصوت الذي بين سطورك. #fe_happy
-
//: Narrator: Each of you works out the comet’s path. Then you exchange papers, as always.
Narrator: تحسب كل منكما مسار المذنّب. ثم تتبادلان الورقتين، كالعادة.
//: Bell: We have the same result.
Bell: النتيجة واحدة. #fe_surprised
//: Player: That has never happened before.
Player: لم يحدث هذا من قبل.
//: Bell: Then there must be a mistake in it.
Bell: إذن لا بد أن فيها خطأ.
//: Player: I hope so. Comets don’t slow down.
Player: أرجو ذلك. المذنّبات لا تبطئ.
//: Bell: No. So tell me I’m wrong. You always do.
Bell: لا. فقولي لي إنني مخطئة. أنتِ تقولينها دائمًا. #fe_sad
{ crumb:
    //: Player: It’s a crumb.
    Player: إنه فتاتة. #fe_sad
    //: Bell: You’ve wiped the lens three times.
    Bell: لقد مسحتِ العدسة ثلاث مرات.
- else:
    //: Player: You’re right. Shall I put it in a letter?
    Player: أنتِ على حق. هل أكتبها لك في رسالة؟ #fe_sad
    //: Bell: No. Tonight I believe your voice.
    Bell: لا. الليلة أصدّق صوتك.
}
//: Narrator: At fourteen minutes past two, right above the dome, the comet stops.
Narrator: في الثانية وأربع عشرة دقيقة، فوق القبة تمامًا، يتوقف المذنّب.
-> END
