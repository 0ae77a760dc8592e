// Her Husband Objects, chapter 1: Please Look at the Camera

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "Narrateur"
//: Henrietta
CONST Henrietta = "Henrietta"
//: Robin
CONST Robin = "Robin"

//: Nora
VAR player_name = "Nora"

VAR stepped_aside = false   // asked the dead man to step to the left

CMD PlayMusic lamplight
CMD FadeToBG wedding_room
//: Narrator: You take one picture of yourself first, to test the light.
Narrator: Vous faites d’abord une photo de vous, pour essayer la lumière.
CMD OpenFaceCloset
//: Henrietta: I’m seventy-eight, he’s thirty. Make it sharp. It’s for my children.
Henrietta: J’ai soixante-dix-huit ans, il en a trente. Qu’on le voie bien. C’est pour mes enfants.
//: Robin: They think I’m after her money.
Robin: Ils croient que j’en veux à son argent. #fe_sad
//: Henrietta: And I’m after his pancakes.
Henrietta: Et moi, j’en veux à ses crêpes. #fe_happy
//: Henrietta: Sign in large letters. They’ll want to know whom to sue.
Henrietta: Signez en grand. Ils voudront savoir à qui faire un procès.
//: How do you sign your pictures?
CMD EnterName player_name Comment signez-vous vos photos ?
//: Narrator: Click.
Narrator: Clic.
//: Player: Robin, I’ve lost you at the edge. Closer, please.
Player: Robin, vous sortez du cadre. Plus près, s’il vous plaît.
//: Robin: I’m sorry. I never come out well.
Robin: Pardon. En photo, je rends toujours mal. #fe_shy
//: Narrator: Click.
Narrator: Clic.
CMD ChangeInnerMonologueMode 1
//: Player: Who’s that behind her? Dark suit, hair combed back, very cross.
Player: Qui est-ce, derrière elle ? Costume sombre, cheveux plaqués, l’air très fâché. #fe_surprised
//: Player: There’s nobody behind her.
Player: Il n’y a personne derrière elle.
CMD ChangeInnerMonologueMode 0
//: Henrietta: Did I blink?
Henrietta: J’ai fermé les yeux ?
//: “Who’s the man in the suit?”
* [FREE sn1_ask « Qui est le monsieur en costume ? »]
  //: Henrietta: Does he look as if his soup has gone cold?
  Henrietta: A-t-il l’air d’un homme à qui l’on sert une soupe froide ?
  //: Player: Exactly like that.
  Player: Exactement cet air-là. #fe_surprised
//: Take another one
* [FREE sn1_again En prendre une autre]
  //: Narrator: Click. Now he’s standing beside her, shaking his head.
  Narrator: Clic. Maintenant, il est à côté d’elle, et il secoue la tête.
  //: Henrietta: You’re quite pale. Show me. Oh, not now!
  Henrietta: Vous êtes toute pâle. Montrez-moi. Ah non, pas maintenant ! #fe_angry
-
//: Henrietta: That’s Anselm, my husband. He died in 1976.
Henrietta: C’est Anselme, mon mari. Il est mort en 1976.
//: Robin: He’s very welcome.
Robin: Il est le bienvenu. #fe_happy
//: Henrietta: He’s against it. He was against the dishwasher, too.
Henrietta: Il est contre. Il était déjà contre le lave-vaisselle.
//: Player: And what shall I do with him?
Player: Et moi, qu’est-ce que j’en fais ?
//: Leave him in the picture
* [FREE sn1_stay Le laisser sur la photo]
  //: Player: There’s room for three.
  Player: Il y a de la place pour trois.
  //: Henrietta: Then stand up straight, Anselm.
  Henrietta: Alors redresse-toi, Anselme.
//: Ask him to step aside
* [FREE sn1_aside Le prier de se pousser]
  ~ stepped_aside = true
  //: Player: Sir? One step to the left, please.
  Player: Monsieur ? Un pas à gauche, s’il vous plaît.
  //: Henrietta: He never did that for me.
  Henrietta: Pour moi, il ne l’a jamais fait.
-
{ stepped_aside:
  //: Narrator: Click. He has taken one step to the left. He’s pointing at something.
  Narrator: Clic. Il a fait un pas à gauche. Il montre quelque chose du doigt.
- else:
  //: Narrator: Click. He’s standing up straight. He’s pointing at something.
  Narrator: Clic. Il s’est redressé. Il montre quelque chose du doigt.
}
//: Player: He means your left hand, Henrietta. What’s in it?
Player: C’est votre main gauche qu’il montre, Henrietta. Qu’est-ce qu’il y a dedans ?
//: Henrietta: Robin’s. What else?
Henrietta: Celle de Robin. Quoi d’autre ? #fe_happy
//: Narrator: You enlarge the picture. Her hand is holding nothing.
Narrator: Vous agrandissez la photo. Sa main ne tient rien.
CMD ChangeInnerMonologueMode 1
//: Player: The dead man is in every picture. The living one is in none.
Player: Le mort est sur toutes les photos. Le vivant n’est sur aucune.
CMD ChangeInnerMonologueMode 0
//: Robin: Have I come out well, for once? May I see?
Robin: Et alors, pour une fois, je rends bien ? Je peux voir ? #fe_happy
-> END
