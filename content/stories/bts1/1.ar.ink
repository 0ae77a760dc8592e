// Word for Word, chapter 1: You Do Both Voices

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "الراوي"
//: Amara
CONST Amara = "أمارا"
//: Milo
CONST Milo = "ميلو"

//: Judith
VAR player_name = "جوديث"

VAR exact = false           // told him what she thinks of his singing

CMD PlayMusic waltz
CMD FadeToBG dining_room
//: Narrator: They’ve been happily married for a year, without one word in common.
Narrator: زوجان سعيدان منذ عام، ولا كلمة واحدة مشتركة بينهما.
//: Narrator: For their anniversary they’ve hired an interpreter.
Narrator: في ذكرى زواجهما استأجرا مترجمة.
//: Narrator: “An interpreter has no face,” says your rule book.
Narrator: «المترجمة لا وجه لها»، هكذا يقول كتاب القواعد.
CMD OpenFaceCloset
//: Amara: At last! What’s your name? You’ll hear things I don’t tell my mother.
Amara: أخيرًا! ما اسمك؟ ستسمعين أشياء لا أقولها لأمي.
//: What is the interpreter called?
CMD EnterName player_name ما اسم المترجمة؟
//: Amara: {player_name}, ask him why he puts salt in my coffee.
Amara: {player_name}، اسأليه لماذا يضع الملح في قهوتي.
//: Player: She’s asking about the salt in her coffee.
Player: تسأل عن الملح في قهوتها.
//: Milo: She loves it! On the first morning she wept for joy.
Milo: إنها تعشقه! في الصباح الأول بكت من الفرح. #fe_happy
//: Player: He thinks you love it.
Player: يظن أنك تحبينه.
//: Amara: For a year I thought it was his religion.
Amara: ظننتُ عامًا كاملًا أنه من شعائر دينه. #fe_surprised
//: Amara: And at night he sings for me. Tell him it’s terrible.
Amara: وفي الليل يغنّي لي. قولي له إن غناءه فظيع.
//: Translate every word
* [FREE bt1_exact ترجمي كل كلمة]
  ~ exact = true
  //: Player: She says your singing is terrible.
  Player: تقول إن غناءك فظيع.
  //: Milo: I know. But it makes her laugh.
  Milo: أعرف. لكنه يُضحكها. #fe_shy
//: Translate it kindly
* [FREE bt1_kind ترجمي بلطف]
  //: Player: She says your singing is unforgettable.
  Player: تقول إن غناءك لا يُنسى.
  //: Milo: Then tonight I’ll do all the verses.
  Milo: إذن سأغنّي الليلة كل المقاطع. #fe_happy
-
//: Milo: Say I hate her soup. No! Say I’d die for her.
Milo: قولي إنني أكره حساءها. لا! قولي إنني أموت من أجلها.
//: Translate the soup
* [FREE bt1_soup ترجمي الحساء]
  //: Player: He hates your soup.
  Player: إنه يكره حساءك.
  //: Amara: So do I! Who has been eating it all year?
  Amara: وأنا أيضًا! من كان يأكله طوال العام؟ #fe_surprised
//: Translate the dying
* [FREE bt1_die ترجمي الموت]
  //: Player: He says he’d die for you.
  Player: يقول إنه يموت من أجلك.
  //: Amara: He needn’t. He eats my soup.
  Amara: لا داعي. إنه يأكل حسائي. #fe_shy
-
//: Narrator: Over the cake they have their first quarrel. You do both voices.
Narrator: عند الكعكة يتشاجران لأول مرة. وأنتِ تؤدّين الصوتين.
CMD PlayMusic night
//: Narrator: Amara goes to ask the band for a song. Milo leans across the table.
Narrator: تذهب أمارا لتطلب أغنية من الفرقة. ينحني ميلو فوق الطاولة.
//: Milo: I’ve learned her language. Eleven months, in the cellar.
Milo: لقد تعلمتُ لغتها. أحد عشر شهرًا، في القبو. #fe_shy
//: Player: You understand her?
Player: أنت تفهمها؟ #fe_surprised
//: Milo: I’ve understood every word, all evening. It was meant to be her present.
Milo: فهمتُ كل كلمة، طوال السهرة. كانت هذه هديتي لها.
{ exact:
  //: Milo: “Terrible.” I heard it twice. You said it more kindly.
  Milo: «فظيع». سمعتُها مرتين. وكانت منك ألطف. #fe_sad
- else:
  //: Milo: She said “terrible”. You said “unforgettable”. Thank you.
  Milo: هي قالت «فظيع». وأنتِ قلتِ «لا يُنسى». شكرًا. #fe_sad
}
//: Player: Then give it to her!
Player: إذن أعطها هديتها!
//: Milo: Now? Not a word to her.
Milo: الآن؟ ولا كلمة لها.
//: Narrator: He goes to look for her. She comes back by the other door.
Narrator: يذهب ليبحث عنها. فتعود هي من الباب الآخر.
//: Amara: Quick! I have a present for him, and now I can’t give it to him.
Amara: بسرعة! عندي له هدية، والآن لا أستطيع أن أعطيه إياها. #fe_sad
//: Player: Please, not you as well.
Player: أرجوك، ليس أنتِ أيضًا.
//: Amara: I’ve understood every word, all evening. Not a word to him.
Amara: فهمتُ كل كلمة، طوال السهرة. ولا كلمة له.
-> END
