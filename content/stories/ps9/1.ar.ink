// Long Live the Impostor, first scene

INCLUDE ../player.ink

// The name above what each of them says
//: The Chancellor
CONST Chancellor = "المستشارة"
//: Narrator
CONST Narrator = "الراوي"
//: The King
CONST King = "الملك"

//: The Empress
VAR player_name = "الإمبراطورة"

VAR asked = false   // asked the King whether the bite still hurts

CMD PlayMusic waltz
CMD FadeToBG throne_hall
//: Chancellor: In a moment, two thousand people will kneel. Don’t thank them.
Chancellor: بعد لحظة سيركع ألفا شخص. لا تشكريهم.
//: Chancellor: And now her face, please. Not yours.
Chancellor: والآن وجهها، من فضلك. لا وجهك.
CMD OpenFaceCloset
//: Chancellor: Good. I’d kneel myself, but not in this dress.
Chancellor: جيد. كنتُ سأركع أنا أيضًا، لكن ليس بهذا الفستان. #fe_happy
//: Player: What if the King notices?
Player: وماذا لو لاحظ الملك؟
//: Chancellor: They’ve met only once. She was five, and bit him on the ear.
Chancellor: لم يلتقيا إلا مرة. كانت في الخامسة، وعضّته في أذنه.
//: Chancellor: At midnight you’ll stand on the terrace, alone, in the light. The people love that.
Chancellor: عند منتصف الليل ستقفين على الشرفة، وحدك، في الضوء. الناس يحبون ذلك.
//: Player: And after that?
Player: وبعد ذلك؟
//: Chancellor: After that you’ll never have to wash her sheets again.
Chancellor: بعد ذلك لن تغسلي ملاءاتها أبدًا. #fe_happy
//: Narrator: The doors open. Two thousand knees touch the marble. It sounds like the sea.
Narrator: تُفتح الأبواب. ألفا ركبة تلمس الرخام. الصوت كصوت البحر.
//: Narrator: At the far end of the hall stands thirty years of war, in very good shoes.
Narrator: في آخر القاعة تقف ثلاثون عامًا من الحرب، بحذاء أنيق جدًا.
//: King: Majesty. You’ve grown since you bit me.
King: جلالتك. لقد كبرتِ منذ أن عضضتِني. #fe_happy
//: “Does it still hurt?”
* [FREE ps9_hurt «هل ما زالت تؤلمك؟»]
    ~ asked = true
    //: King: Only when it rains. Here, in the thumb.
    King: حين تمطر فقط. هنا، في الإبهام.
//: “I was hungry.”
* [FREE ps9_hungry «كنتُ جائعة.»]
    //: King: So was I. With that hand, I couldn’t hold a spoon for weeks.
    King: وأنا أيضًا. بقيت يدي أسابيع لا تمسك ملعقة.
-
//: Narrator: Before enemies sign, they have to dance. A footman takes your fan.
Narrator: قبل أن يوقّع الأعداء، عليهم أن يرقصوا. يأخذ خادم مروحتك.
//: Player: Thank you.
Player: شكرًا.
//: Narrator: The King misses a step.
Narrator: يخطئ الملك خطوة.
CMD PlayMusic night
CMD FadeToBG palace_terrace
//: King: You thanked the footman.
King: لقد شكرتِ الخادم.
//: Player: She bit the King on the ear.
Player: وهي عضّت الملك في أذنه.
//: King: Nobody told me that.
King: لم يخبرني أحد بذلك. #fe_surprised
//: Narrator: You look at each other like two burglars in the same wardrobe.
Narrator: ينظر كل منكما إلى الآخر كلصّين التقيا في خزانة واحدة.
{ asked:
    //: Player: Then what hurts when it rains?
    Player: إذن ما الذي يؤلمك حين تمطر؟
- else:
    //: Player: Then why couldn’t you hold a spoon?
    Player: إذن لماذا لم تمسك يدك ملعقة؟
}
//: King: A cuckoo clock bit me. I mend them for him.
King: عضّتني ساعة وقواق. أنا أصلح له الساعات. #fe_shy
//: Player: I do her laundry.
Player: وأنا أغسل ملاءاتها. #fe_shy
//: King: And what do they call you in the laundry?
King: وبماذا ينادونك في المغسلة؟
//: Rosina
~ player_name = "روزينا"
//: What is your real name?
CMD EnterName player_name ما اسمك الحقيقي؟
//: King: {player_name}. On the treaty you take up half a page.
King: {player_name}. في المعاهدة يأخذ اسمك نصف صفحة. #fe_happy
//: King: Ten minutes to midnight. Until then, two empires are ours.
King: بقيت عشر دقائق على منتصف الليل. حتى ذلك الحين، لنا إمبراطوريتان.
//: Rule for ten minutes
* [FREE ps9_rule احكمي عشر دقائق]
    //: Player: “All soldiers go home. At once.”
    Player: «يعود كل الجنود إلى بيوتهم. فورًا.»
    //: King: “In dry socks.”
    King: «بجوارب جافة.» #fe_happy
    //: Narrator: Two seals, and it’s done. In thirty years, nobody had found these four minutes.
    Narrator: ختمان، وانتهى الأمر. في ثلاثين عامًا لم يجد أحد هذه الدقائق الأربع.
//: Read the treaty
* [FREE ps9_treaty اقرئي المعاهدة]
    //: Player: Page one: “Eternal peace.” Page two is empty.
    Player: الصفحة الأولى: «سلام أبدي». الصفحة الثانية فارغة.
    //: King: A short eternity.
    King: أبدٌ قصير. #fe_happy
    //: Player: They’re all empty.
    Player: كلها فارغة. #fe_surprised
-
//: King: Why didn’t she come herself?
King: لماذا لم تأتِ بنفسها؟
//: Player: She has a cold.
Player: إنها مصابة بالزكام.
//: King: So has he.
King: وهو أيضًا. #fe_surprised
//: Player: At midnight I have to stand here, in the light. The people love that.
Player: عند منتصف الليل يجب أن أقف هنا، في الضوء. الناس يحبون ذلك.
//: King: That’s odd. At midnight I may stand anywhere but here.
King: غريب. عند منتصف الليل يحق لي أن أقف في أي مكان إلا هنا. #fe_sad
//: Narrator: The clock begins to strike.
Narrator: تبدأ الساعة بالدقّ.
-> END
