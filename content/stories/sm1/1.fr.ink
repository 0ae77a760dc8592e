// Married to a Glove, chapter 1: Nine Minutes to Eight

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "Narrateur"
//: Mrs. Holm
CONST Holm = "Madame Holm"
//: Elias
CONST Elias = "Elias"

//: Greta
VAR player_name = "Greta"

VAR worn = false            // the stand-in wears the glove

CMD PlayMusic rain
CMD FadeToBG boat_train
//: Narrator: Your bridegroom came by post. He weighs sixty grams.
Narrator: Votre fiancé est arrivé par la poste. Il pèse soixante grammes.
CMD ShowItem glove
//: Holm: Is that all of him?
Holm: Il est là en entier ?
//: Holm: And lift your veil, please. In May a man got the wrong sister.
Holm: Et relevez votre voile, je vous prie. En mai, un monsieur a eu la mauvaise sœur.
CMD OpenFaceCloset
//: Player: The rest of him is in Tasmania. He grows apples.
Player: Le reste est en Tasmanie. Il cultive des pommes.
//: Holm: And the ship takes only wives, I know. Your train leaves in nine minutes.
Holm: Et le bateau ne prend que les épouses, je sais. Votre train part dans neuf minutes.
//: Holm: The law wants a glove and a man to hold it. Where’s the man?
Holm: La loi veut un gant, et un homme pour le tenir. Où est l’homme ?
//: Elias: Here! I’m sorry. I was still getting married on platform two.
Elias: Ici ! Pardon. J’étais encore en train de me marier, quai numéro deux. #fe_shy
//: Player: You were what?
Player: En train de quoi ? #fe_surprised
//: Elias: The shipping line pays me. You’re my forty-second wife.
Elias: La compagnie maritime me paie. Vous êtes ma quarante-deuxième épouse.
//: Player: And the other forty-one?
Player: Et les quarante et une autres ?
//: Elias: They wave. Most of them wave.
Elias: Elles agitent leur mouchoir. La plupart.
//: Holm: Eight minutes. The name of the bride?
Holm: Huit minutes. Le nom de la mariée ?
//: What name goes into the register?
CMD EnterName player_name Quel nom met-on dans le registre ?
//: Holm: {player_name}. And you’ve never met your husband?
Holm: {player_name}. Et vous n’avez jamais vu votre mari ?
//: Player: He asked in a letter what makes me laugh. Nobody had ever asked.
Player: Dans une lettre, il m’a demandé ce qui me faisait rire. Personne ne me l’avait jamais demandé.
//: Elias: And what does?
Elias: Et qu’est-ce qui vous fait rire ?
//: Player: I wrote that I’d think about it.
Player: J’ai répondu que j’allais y réfléchir. #fe_shy
//: Elias: Shall I hold him, or put him on?
Elias: Je le tiens, ou je l’enfile ?
//: “Hold him.”
* [FREE sm1_hold « Tenez-le. »]
  //: Narrator: He takes the glove by the hand, like a child at a crossing.
  Narrator: Il prend le gant par la main, comme un enfant qu’on fait traverser.
//: “Put him on.”
* [FREE sm1_wear « Enfilez-le. »]
  ~ worn = true
  //: Narrator: He slips it on. It fits without a crease.
  Narrator: Il l’enfile. Le gant lui va comme un gant.
  //: Elias: A good size, your husband.
  Elias: Il est juste à ma taille, votre mari. #fe_happy
-
//: Holm: {player_name}, do you take this glove to be your husband?
Holm: {player_name}, voulez-vous prendre ce gant pour époux ?
//: Player: I do.
Player: Je le veux.
//: Holm: And does the glove?
Holm: Et le gant ?
{ worn:
  //: Narrator: The glove nods.
  Narrator: Le gant fait oui.
- else:
  //: Elias: He does. I do. We do.
  Elias: Il le veut. Je le veux. Nous le voulons. #fe_shy
}
//: Holm: Now the law wants a kiss. It doesn’t say whom.
Holm: Maintenant, la loi veut un baiser. Elle ne dit pas à qui.
//: Kiss the stand-in
* [PRICE_TIER 1 ID sm1_kiss Embrasser le remplaçant]
  //: Player: My husband has no mouth. You’ll have to lend him yours.
  Player: Mon mari n’a pas de bouche. Il faudra lui prêter la vôtre.
  //: Elias: That isn’t in my contract.
  Elias: Ce n’est pas dans mon contrat. #fe_surprised
  //: Player: Is it forbidden?
  Player: C’est interdit ?
  //: Elias: Nobody has ever thought of it.
  Elias: Personne n’y a jamais pensé.
  //: Narrator: He puts the glove behind his back, so that it needn’t watch.
  Narrator: Il met le gant derrière son dos, pour lui épargner le spectacle.
  //: Narrator: After one second the law is satisfied. You aren’t.
  Narrator: Au bout d’une seconde, la loi est satisfaite. Pas vous.
  //: Player: Peppermint.
  Player: Menthe. #fe_shy
  //: Elias: The other forty-one shook my hand.
  Elias: Les quarante et une autres m’ont serré la main. #fe_shy
  //: Holm: Three minutes. I was looking at the clock. The whole time.
  Holm: Trois minutes. Je regardais l’horloge. Tout le temps.
//: Kiss the glove
* [FREE sm1_leather Embrasser le gant]
  //: Narrator: It tastes of leather and peppermint.
  Narrator: Il a un goût de cuir et de menthe.
  { worn:
    //: Elias: I’m sorry. I felt that.
    Elias: Pardon. Je l’ai senti. #fe_shy
  - else:
    //: Player: He likes peppermints. He never wrote that.
    Player: Il aime les pastilles à la menthe. Il ne me l’a jamais écrit.
  }
  //: Narrator: In his coat pocket, Elias quietly closes a little tin.
  Narrator: Dans la poche de son manteau, Elias referme tout doucement une petite boîte.
-
//: Narrator: The whistle. You climb in, married, with one suitcase.
Narrator: Coup de sifflet. Vous montez, mariée, avec une valise.
//: Elias: Wait! You’re forgetting your husband.
Elias: Attendez ! Vous oubliez votre mari.
{ worn:
  //: Elias: He won’t come off. Something’s sewn into the cuff. A name.
  Elias: Il ne s’enlève plus. Il y a quelque chose de cousu à l’intérieur. Un nom.
- else:
  //: Elias: There’s something sewn into the cuff. A name.
  Elias: Il y a quelque chose de cousu à l’intérieur. Un nom.
}
//: Player: His, I suppose. He has a careful mother.
Player: Le sien, j’imagine. Il a une mère prévoyante.
//: Narrator: The train begins to move. Elias walks beside it, then he runs.
Narrator: Le train s’ébranle. Elias marche à côté, puis il court.
//: Elias: It’s my name.
Elias: C’est mon nom. #fe_surprised
-> END
