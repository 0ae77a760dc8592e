// Not Before Breakfast, first scene

INCLUDE ../player.ink

// The name above what each of them says
//: Aurel
CONST Aurel = "أوريل"
//: Bastian
CONST Bastian = "باستيان"
//: Narrator
CONST Narrator = "الراوي"

//: Madeleine
VAR player_name = "مادلين"

VAR butter = false   // gave them rolls; otherwise their pistols are in the oven

CMD PlayMusic herring
CMD FadeToBG street
CMD ForceWearPhenotype rose
//: Aurel: Would you kindly step aside, madam? We’re about to shoot each other.
Aurel: هلّا تنحّيتِ قليلًا يا سيدتي؟ نحن على وشك تبادل إطلاق النار.
//: Player: Not in front of my window. I’m still paying for it.
Player: ليس أمام واجهتي. ما زلتُ أسدّد ثمنها. #fe_angry
//: Bastian: This is a matter of honour.
Bastian: هذه مسألة شرف.
//: Player: And that is a matter of glass.
Player: وتلك مسألة زجاج.
//: Aurel: We could stand further to the left.
Aurel: يمكننا أن نقف إلى اليسار قليلًا.
//: Player: My geraniums.
Player: هناك أزهاري.
//: Bastian: Further to the right?
Bastian: إلى اليمين قليلًا؟
//: Player: My customers. From six o’clock.
Player: هناك زبائني. من السادسة.
//: Aurel: By six we’ll be finished.
Aurel: في السادسة نكون قد انتهينا.
//: Bastian: One of us will.
Bastian: أحدنا يكون قد انتهى. #fe_sad
//: Player: And you want to do that on an empty stomach?
Player: وتريدان أن تفعلا ذلك على معدة خاوية؟
//: Bring them hot rolls
* [FREE zyr1_rolls أحضري لهما خبزًا ساخنًا]
    ~ butter = true
    //: Narrator: Nobody can hold a pistol and a hot roll. They choose the rolls.
    Narrator: لا أحد يستطيع أن يمسك مسدسًا وخبزًا ساخنًا. فيختاران الخبز.
    //: Bastian: Might there be some butter?
    Bastian: هل نجد عندك بعض الزبدة؟ #fe_shy
//: Take away their pistols
* [FREE zyr1_oven خذي منهما المسدسين]
    //: Player: Give me those. They’re damp. I’ll dry them in the oven.
    Player: أعطياني هذين. إنهما رطبان. سأجفّفهما في الفرن.
    //: Narrator: They are so well brought up that they obey.
    Narrator: إنهما مهذبان جدًا، فيطيعان.
    //: Bastian: Did she say “oven”?
    Bastian: هل قالت «الفرن»؟ #fe_surprised
-
//: Aurel: I’ll aim at your sleeve. It would be a pity to spoil the waistcoat.
Aurel: سأصوّب إلى كمّك. خسارة أن تُثقب الصدريّة.
//: Bastian: You noticed it? I bought it on Tuesday.
Bastian: لاحظتَها؟ اشتريتُها يوم الثلاثاء. #fe_shy
//: Aurel: It’s a very good green.
Aurel: خضرتها جميلة جدًا. #fe_shy
//: Player: So you know each other.
Player: إذن أنتما تعرفان بعضكما.
//: Bastian: He buys his rolls at six. I come at ten past.
Bastian: هو يشتري خبزه في السادسة. وأنا آتي بعده بعشر دقائق.
//: Aurel: For two years. We have never spoken.
Aurel: منذ سنتين. ولم نتكلم قط.
//: Player: Then how did he insult you?
Player: فكيف أهانك إذن؟
//: Aurel: By letter.
Aurel: برسالة.
//: Bastian: I did? You wrote to me!
Bastian: أنا؟ أنت الذي كتبتَ إليّ! #fe_angry
{ butter:
    //: Narrator: They reach for their pistols. A buttered pistol flies as far as the fountain.
    Narrator: يمدّان أيديهما إلى المسدسين. والمسدس المدهون بالزبدة يطير حتى النافورة.
    //: Bastian: Yours flew further.
    Bastian: مسدسك طار أبعد. #fe_shy
- else:
    //: Narrator: Behind you, the oven fires. It hits a wedding cake.
    Narrator: خلفك يطلق الفرن النار. يصيب كعكة زفاف.
    //: Player: That was for Saturday.
    Player: كانت ليوم السبت. #fe_sad
}
//: Aurel: You wrote: “At dawn, in front of the bakery. You know why.”
Aurel: كتبتَ: «عند الفجر، أمام المخبز. أنت تعرف السبب.»
//: “That sounds tender.”
* [FREE zyr1_tender «هذا كلام رقيق.»]
    //: Bastian: Tender?
    Bastian: رقيق؟ #fe_surprised
    //: Aurel: If I’d known that, I’d have worn the blue coat.
    Aurel: لو عرفتُ ذلك للبستُ المعطف الأزرق. #fe_shy
    //: Bastian: The blue one is magnificent.
    Bastian: الأزرق بديع. #fe_shy
//: “That sounds terrible.”
* [FREE zyr1_terrible «هذا كلام فظيع.»]
    //: Aurel: I made my will last night. I’ve left him my umbrella.
    Aurel: كتبتُ وصيّتي ليلة أمس. وتركتُ له مظلتي.
    //: Bastian: Me? Why?
    Bastian: لي أنا؟ لماذا؟ #fe_surprised
    //: Aurel: You never have one.
    Aurel: أنت لا تحمل مظلة أبدًا. #fe_shy
-
//: Narrator: They hold the two letters side by side. It’s the same handwriting.
Narrator: يضعان الرسالتين جنبًا إلى جنب. الخطّ واحد.
//: Bastian: So somebody wrote to us both.
Bastian: إذن هناك من كتب إلينا نحن الاثنين. #fe_surprised
//: Aurel: Then we’ll find him and shoot him. Together.
Aurel: إذن نجده ونطلق عليه النار. معًا.
//: Bastian: Together.
Bastian: معًا. #fe_happy
//: Narrator: They shake hands on it, and forget to let go.
Narrator: يتصافحان على ذلك، وينسيان أن يترك أحدهما يد الآخر.
//: Narrator: You step in front of your price list. You wrote it yourself.
Narrator: تخطين خطوة فتحجبين قائمة أسعارك. أنتِ كتبتِها بخطّ يدك.
CMD ChangeInnerMonologueMode 1
//: Player: I thought they’d bring flowers.
Player: ظننتُ أنهما سيحضران زهورًا. #fe_shy
CMD ChangeInnerMonologueMode 0
-> END
