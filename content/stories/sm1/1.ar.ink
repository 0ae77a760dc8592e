// Married to a Glove, chapter 1: Nine Minutes to Eight

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "الراوي"
//: Mrs. Holm
CONST Holm = "السيدة هولم"
//: Elias
CONST Elias = "إلياس"

//: Greta
VAR player_name = "غريتا"

VAR worn = false            // the stand-in wears the glove

CMD PlayMusic rain
CMD FadeToBG boat_train
//: Narrator: Your bridegroom came by post. He weighs sixty grams.
Narrator: وصل عريسك بالبريد. وزنه ستون غرامًا.
CMD ShowItem glove
//: Holm: Is that all of him?
Holm: أهذا هو كاملًا؟
//: Holm: And lift your veil, please. In May a man got the wrong sister.
Holm: وارفعي الطرحة من فضلك. في مايو أخذ رجل الأخت الخطأ.
CMD OpenFaceCloset
//: Player: The rest of him is in Tasmania. He grows apples.
Player: بقيته في تسمانيا. يزرع التفاح.
//: Holm: And the ship takes only wives, I know. Your train leaves in nine minutes.
Holm: والسفينة لا تأخذ إلا الزوجات، أعرف. قطارك يغادر بعد تسع دقائق.
//: Holm: The law wants a glove and a man to hold it. Where’s the man?
Holm: القانون يريد قفازًا، ورجلًا يمسكه. أين الرجل؟
//: Elias: Here! I’m sorry. I was still getting married on platform two.
Elias: هنا! آسف. كنتُ لا أزال أتزوج على الرصيف الثاني. #fe_shy
//: Player: You were what?
Player: كنتَ ماذا؟ #fe_surprised
//: Elias: The shipping line pays me. You’re my forty-second wife.
Elias: شركة السفن تدفع لي. أنتِ زوجتي الثانية والأربعون.
//: Player: And the other forty-one?
Player: والإحدى والأربعون الأخريات؟
//: Elias: They wave. Most of them wave.
Elias: يلوّحن لي. معظمهن يلوّحن.
//: Holm: Eight minutes. The name of the bride?
Holm: ثماني دقائق. اسم العروس؟
//: What name goes into the register?
CMD EnterName player_name أي اسم يُكتب في السجل؟
//: Holm: {player_name}. And you’ve never met your husband?
Holm: {player_name}. ولم تلتقي بزوجك قط؟
//: Player: He asked in a letter what makes me laugh. Nobody had ever asked.
Player: سألني في رسالة عما يُضحكني. لم يسألني أحد ذلك من قبل.
//: Elias: And what does?
Elias: وما الذي يُضحكك؟
//: Player: I wrote that I’d think about it.
Player: كتبتُ أنني سأفكر في الأمر. #fe_shy
//: Elias: Shall I hold him, or put him on?
Elias: هل أمسكه أم ألبسه؟
//: “Hold him.”
* [FREE sm1_hold «أمسكه.»]
  //: Narrator: He takes the glove by the hand, like a child at a crossing.
  Narrator: يمسك القفاز من يده، كطفل يعبر الشارع.
//: “Put him on.”
* [FREE sm1_wear «البسه.»]
  ~ worn = true
  //: Narrator: He slips it on. It fits without a crease.
  Narrator: يلبسه. على المقاس، بلا تجعيدة.
  //: Elias: A good size, your husband.
  Elias: مقاسه جيد، زوجك. #fe_happy
-
//: Holm: {player_name}, do you take this glove to be your husband?
Holm: {player_name}، هل تقبلين هذا القفاز زوجًا؟
//: Player: I do.
Player: أقبل.
//: Holm: And does the glove?
Holm: وهل يقبل القفاز؟
{ worn:
  //: Narrator: The glove nods.
  Narrator: يومئ القفاز.
- else:
  //: Elias: He does. I do. We do.
  Elias: يقبل. أقبل. نقبل. #fe_shy
}
//: Holm: Now the law wants a kiss. It doesn’t say whom.
Holm: والآن يريد القانون قبلة. لا يقول لمن.
//: Kiss the stand-in
* [PRICE_TIER 1 ID sm1_kiss قبّلي البديل]
  //: Player: My husband has no mouth. You’ll have to lend him yours.
  Player: زوجي بلا فم. عليك أن تعيره فمك.
  //: Elias: That isn’t in my contract.
  Elias: هذا ليس في عقد عملي. #fe_surprised
  //: Player: Is it forbidden?
  Player: هل هو ممنوع؟
  //: Elias: Nobody has ever thought of it.
  Elias: لم يخطر ذلك ببال أحد.
  //: Narrator: He puts the glove behind his back, so that it needn’t watch.
  Narrator: يضع القفاز خلف ظهره، كي لا يضطر إلى المشاهدة.
  //: Narrator: After one second the law is satisfied. You aren’t.
  Narrator: بعد ثانية واحدة يكتفي القانون. أنتِ لا تكتفين.
  //: Player: Peppermint.
  Player: نعناع. #fe_shy
  //: Elias: The other forty-one shook my hand.
  Elias: الإحدى والأربعون الأخريات صافحنني. #fe_shy
  //: Holm: Three minutes. I was looking at the clock. The whole time.
  Holm: ثلاث دقائق. كنتُ أنظر إلى الساعة. طوال الوقت.
//: Kiss the glove
* [FREE sm1_leather قبّلي القفاز]
  //: Narrator: It tastes of leather and peppermint.
  Narrator: طعمه جلد ونعناع.
  { worn:
    //: Elias: I’m sorry. I felt that.
    Elias: آسف. لقد شعرتُ بها. #fe_shy
  - else:
    //: Player: He likes peppermints. He never wrote that.
    Player: إنه يحب النعناع. لم يكتب لي ذلك قط.
  }
  //: Narrator: In his coat pocket, Elias quietly closes a little tin.
  Narrator: في جيب معطفه، يغلق إلياس علبة صغيرة بهدوء.
-
//: Narrator: The whistle. You climb in, married, with one suitcase.
Narrator: الصافرة. تصعدين، متزوجة، بحقيبة واحدة.
//: Elias: Wait! You’re forgetting your husband.
Elias: انتظري! نسيتِ زوجك.
{ worn:
  //: Elias: He won’t come off. Something’s sewn into the cuff. A name.
  Elias: إنه لا يُخلع. وفي حافته شيء مخيط. اسم.
- else:
  //: Elias: There’s something sewn into the cuff. A name.
  Elias: في حافته شيء مخيط. اسم.
}
//: Player: His, I suppose. He has a careful mother.
Player: اسمه، على ما أظن. أمه امرأة حريصة.
//: Narrator: The train begins to move. Elias walks beside it, then he runs.
Narrator: يتحرك القطار. يمشي إلياس بجانبه، ثم يركض.
//: Elias: It’s my name.
Elias: إنه اسمي. #fe_surprised
-> END
