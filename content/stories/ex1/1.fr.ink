// A Widow by Friday, chapter 1: The Seventh Dress

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "Narrateur"
//: Mr. Hale
CONST Hale = "Monsieur Hale"

//: Agnes
VAR player_name = "Agnès"

VAR accused = false         // asked whether he kills them

CMD PlayMusic night
CMD FadeToBG great_house
//: Narrator: Six new widows this winter. You sewed all their dresses.
Narrator: Six nouvelles veuves cet hiver. Vous avez cousu toutes leurs robes.
//: Narrator: The same gentleman ordered them. Always a week before the husband died.
Narrator: Le même monsieur les a toutes commandées. Chaque fois une semaine avant la mort du mari.
//: Narrator: Tonight he has sent his carriage. Its black window shows only you.
Narrator: Ce soir, il vous a envoyé sa voiture. La vitre noire ne montre que vous.
CMD OpenFaceCloset
//: Hale: Forgive the hour. My guests wanted to dance.
Hale: Pardonnez l’heure. Mes invités voulaient danser.
//: Player: Which of them is it?
Player: C’est lequel ?
//: Hale: You never used to ask.
Hale: Avant, vous ne demandiez jamais.
//: Player: I had the rent to pay.
Player: J’avais un loyer à payer.
//: Hale: Six dresses, and I don’t even know your first name.
Hale: Six robes, et je ne sais même pas votre prénom.
//: What is your first name?
CMD EnterName player_name Quel est votre prénom ?
//: Hale: {player_name}. Thank you. Now ask me the other thing.
Hale: {player_name}. Merci. Et maintenant, posez-moi l’autre question.
//: “Do you kill them?”
* [FREE ex1_kill « Vous les tuez ? »]
  ~ accused = true
  //: Hale: No. I warn them. They change doctors. The day stays the same.
  Hale: Non. Je les préviens. Ils changent de médecin. Ils ne changent pas de jour.
//: “How do you know?”
* [FREE ex1_know « Comment le savez-vous ? »]
  //: Hale: How do you know when a seam will go?
  Hale: Comment savez-vous qu’une couture va lâcher ?
  //: Player: I see the thread.
  Player: Je vois le fil.
  //: Hale: So do I.
  Hale: Moi aussi.
-
//: Narrator: Behind the glass a hundred people waltz. You look for the one who’ll be missing.
Narrator: Derrière les vitres, cent invités valsent. Vous cherchez celui qui va manquer.
//: Hale: Black silk. A high collar, no lace. She can’t bear lace.
Hale: Soie noire. Col montant, sans dentelle. Elle a horreur de la dentelle.
//: Player: At last a woman of taste. You know her well?
Player: Enfin une femme de goût. Vous la connaissez bien ?
//: Hale: Not as well as I’d like.
Hale: Moins que je ne voudrais. #fe_shy
{ accused:
  //: Player: And him? Have you warned him?
  Player: Et lui ? Vous l’avez prévenu ?
  //: Hale: Yes. He’s taking it rather well.
  Hale: Oui. Il le prend plutôt bien.
- else:
  //: Player: And the husband’s thread?
  Player: Et son fil, à lui ?
  //: Hale: Short. But he has had good use of it.
  Hale: Court. Mais il en aura fait bon usage.
}
//: Narrator: He holds out a folded sheet. The measurements.
Narrator: Il vous tend une feuille pliée. Les mesures.
//: Take it
* [FREE ex1_take La prendre]
  //: Player: When do you need it?
  Player: La robe, c’est pour quand ?
  //: Hale: By Friday.
  Hale: Vendredi.
//: Leave it in his hand
* [FREE ex1_refuse La laisser dans sa main]
  //: Player: Not again. Find another dressmaker.
  Player: C’est fini. Trouvez une autre couturière.
  //: Hale: No other has these measurements. See for yourself.
  Hale: Aucune autre n’a ces mesures. Voyez vous-même.
-
//: Narrator: You unfold it. Shoulder, waist, sleeve, in his careful hand.
Narrator: Vous dépliez la feuille. Épaule, taille, manche, de son écriture soignée.
//: Narrator: You know them. You cut to them every spring, for yourself.
Narrator: Vous les connaissez. Ce sont celles de la robe que vous vous faites chaque printemps.
//: Player: These are my measurements.
Player: Ce sont mes mesures. #fe_surprised
//: Hale: Yes.
Hale: Oui.
//: Player: I have no husband, Mr. Hale.
Player: Je n’ai pas de mari, monsieur Hale.
//: Hale: I know. We have until Friday.
Hale: Je sais. Nous avons jusqu’à vendredi.
-> END
