// Married to a Glove, chapter 1: Nine Minutes to Eight

INCLUDE ../player.ink

// The name above what each of them says
CONST Narrator = "Narrator"
CONST Holm = "Mrs. Holm"
CONST Elias = "Elias"

VAR player_name = "Greta"

VAR worn = false            // the stand-in wears the glove

CMD PlayMusic rain
CMD FadeToBG boat_train
Narrator: Your bridegroom came by post. He weighs sixty grams.
CMD ShowItem glove
Holm: Is that all of him?
Holm: And lift your veil, please. In May a man got the wrong sister.
CMD OpenFaceCloset
Player: The rest of him is in Tasmania. He grows apples.
Holm: And the ship takes only wives, I know. Your train leaves in nine minutes.
Holm: The law wants a glove and a man to hold it. Where’s the man?
Elias: Here! I’m sorry. I was still getting married on platform two. #fe_shy
Player: You were what? #fe_surprised
Elias: The shipping line pays me. You’re my forty-second wife.
Player: And the other forty-one?
Elias: They wave. Most of them wave.
Holm: Eight minutes. The name of the bride?
CMD EnterName player_name What name goes into the register?
Holm: {player_name}. And you’ve never met your husband?
Player: He asked in a letter what makes me laugh. Nobody had ever asked.
Elias: And what does?
Player: I wrote that I’d think about it. #fe_shy
Elias: Shall I hold him, or put him on?
* [FREE sm1_hold “Hold him.”]
  Narrator: He takes the glove by the hand, like a child at a crossing.
* [FREE sm1_wear “Put him on.”]
  ~ worn = true
  Narrator: He slips it on. It fits without a crease.
  Elias: A good size, your husband. #fe_happy
-
Holm: {player_name}, do you take this glove to be your husband?
Player: I do.
Holm: And does the glove?
{ worn:
  Narrator: The glove nods.
- else:
  Elias: He does. I do. We do. #fe_shy
}
Holm: Now the law wants a kiss. It doesn’t say whom.
* [PRICE_TIER 1 ID sm1_kiss Kiss the stand-in]
  Player: My husband has no mouth. You’ll have to lend him yours.
  Elias: That isn’t in my contract. #fe_surprised
  Player: Is it forbidden?
  Elias: Nobody has ever thought of it.
  Narrator: He puts the glove behind his back, so that it needn’t watch.
  Narrator: After one second the law is satisfied. You aren’t.
  Player: Peppermint. #fe_shy
  Elias: The other forty-one shook my hand. #fe_shy
  Holm: Three minutes. I was looking at the clock. The whole time.
* [FREE sm1_leather Kiss the glove]
  Narrator: It tastes of leather and peppermint.
  { worn:
    Elias: I’m sorry. I felt that. #fe_shy
  - else:
    Player: He likes peppermints. He never wrote that.
  }
  Narrator: In his coat pocket, Elias quietly closes a little tin.
-
Narrator: The whistle. You climb in, married, with one suitcase.
Elias: Wait! You’re forgetting your husband.
{ worn:
  Elias: He won’t come off. Something’s sewn into the cuff. A name.
- else:
  Elias: There’s something sewn into the cuff. A name.
}
Player: His, I suppose. He has a careful mother.
Narrator: The train begins to move. Elias walks beside it, then he runs.
Elias: It’s my name. #fe_surprised
-> END
