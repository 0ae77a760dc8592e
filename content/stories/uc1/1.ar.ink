// The Pear Tree, first scene

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "الراوي"
//: Marta
CONST Marta = "مارتا"
//: Anton
CONST Anton = "أنطون"

//: Rose
VAR player_name = "روز"

// Anton always has #hidden_name: the village knows who he is, she doesn't.
VAR kissed = false   // how she welcomed him: kissed or slapped

CMD PlayMusic rain
CMD FadeToBG village_station
//: Narrator: The whole village is at the station. Your husband is coming home from the war.
Narrator: القرية كلها في المحطة. زوجك عائد من الحرب.
//: Narrator: You buried him in March, at night, and planted a pear tree on top of him.
Narrator: دفنتِه في مارس، ليلًا، وزرعتِ فوقه شجرة كمثرى.
//: Narrator: You have come all the same. Anything else would look odd.
Narrator: ومع ذلك جئتِ. لو لم تأتِ لبدا الأمر غريبًا.
//: Narrator: Since this morning you have been practising a face.
Narrator: منذ الصباح تتدرّبين على وجه.
CMD OpenFaceCloset
//: Marta: Stand up straight, girl. Let him see that somebody has waited.
Marta: قفي مستقيمة يا بنت. فليرَ أن هناك من انتظره.
//: Player: Perhaps he has missed the train.
Player: ربما فاته القطار.
//: Marta: My Anton? He’d rather miss his own funeral.
Marta: ابني أنطون؟ تفوته جنازته ولا يفوته قطار.
//: Narrator: A man gets off. He has your husband’s red hair, your husband’s coat and your husband’s limp.
Narrator: ينزل رجل. له شعر زوجك الأحمر، ومعطف زوجك، وعَرَج زوجك.
//: Narrator: Marta takes his face in both hands. She looks at it a little too long.
Narrator: تأخذ مارتا وجهه بين يديها. تنظر إليه أطول قليلًا مما يجب.
//: Marta: My boy.
Marta: ولدي. #fe_happy
//: Narrator: Over her shoulder he looks at you and says your name.
Narrator: ومن فوق كتفها ينظر إليك، ويقول اسمك.
//: What does he call you?
CMD EnterName player_name بماذا يناديك؟
//: Anton: {player_name}.
Anton: {player_name}. #hidden_name
//: Marta: Well, go on, girl! The priest is watching.
Marta: هيا يا بنت! القسّ ينظر.
//: Kiss him
* [FREE uc1_kiss قبّليه]
    ~ kissed = true
    //: Narrator: He tastes of aniseed. Your husband couldn’t stand aniseed.
    Narrator: طعمه يانسون. زوجك لم يكن يطيق اليانسون.
    //: Anton: You’re trembling. Good. From over there it looks like joy.
    Anton: أنتِ ترتجفين. جيد. من هناك يبدو ذلك فرحًا. #hidden_name
//: Slap him
* [FREE uc1_slap اصفعيه]
    //: Narrator: The village cheers. Five years, and not one letter!
    Narrator: تهلّل القرية. خمس سنوات، ولا رسالة واحدة!
    //: Anton: Good. Now they’re looking at your hand, not at my face.
    Anton: جيد. الآن ينظرون إلى يدك، لا إلى وجهي. #hidden_name
-
CMD FadeToBG pear_garden
//: Narrator: He greets everybody by name. At your gate the dog lays its head on his boot.
Narrator: يحيّي الجميع بأسمائهم. وعند بوابتك يضع الكلب رأسه على حذائه.
//: Marta: You see? A dog never forgets!
Marta: أرأيتِ؟ الكلب لا ينسى أبدًا! #fe_happy
//: Narrator: When your husband came home, it used to hide.
Narrator: حين كان زوجك يعود إلى البيت، كان الكلب يختبئ.
//: Marta: I’ll heat the soup.
Marta: سأسخّن الحساء.
//: Narrator: For a moment you are alone with him.
Narrator: للحظة تبقين وحدك معه.
//: “Where do we keep the key?”
* [FREE uc1_key «أين نضع المفتاح؟»]
    //: Narrator: He lifts the third flowerpot. You have only kept it there since April.
    Narrator: يرفع أصيص الزهور الثالث. أنتِ لم تضعيه هناك إلا منذ أبريل.
//: “What did you promise me?”
* [FREE uc1_promise «بماذا وعدتَني؟»]
    //: Anton: That you’d never be rid of me.
    Anton: بأنك لن تتخلّصي مني أبدًا. #hidden_name #fe_happy
    //: Narrator: Word for word. That night in March, there was nobody else in the kitchen.
    Narrator: كلمة بكلمة. تلك الليلة في مارس، لم يكن في المطبخ أحد آخر.
-
{ kissed:
    //: Anton: And next time, shut your eyes. His mother was watching.
    Anton: وفي المرة القادمة، أغمضي عينيك. أمه كانت تنظر. #hidden_name
- else:
    //: Anton: And next time, cry a little afterwards. His mother was watching.
    Anton: وفي المرة القادمة، ابكي قليلًا بعدها. أمه كانت تنظر. #hidden_name
}
//: Player: Who are you?
Player: من أنت؟ #fe_angry
//: Anton: Your husband. Ask anybody.
Anton: زوجك. اسألي من شئتِ. #hidden_name #fe_happy
//: Marta: Anton! Your soup!
Marta: أنطون! حساؤك!
//: Anton: In a minute, Mother! First I want to see the pear tree.
Anton: حالًا يا أمي! أريد أولًا أن أرى شجرة الكمثرى. #hidden_name #fe_happy
-> END
