// Nobody Shoots the Moon, chapter 1: Eleven Metres

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "Narrateur"
//: Madame Blanc
CONST Blanc = "Madame Blanc"
//: Odile
CONST Odile = "Odile"

//: Louise
VAR player_name = "Louise"

VAR kept_coat = false       // left the ham behind, not the coat

CMD PlayMusic undertow
CMD FadeToBG moon_hill
//: Narrator: Day ninety-nine of the siege. There was zebra for lunch.
Narrator: Quatre-vingt-dix-neuvième jour du siège. À midi, il y avait du zèbre.
//: Blanc: Come into the light. On Monday we had a spy.
Blanc: Venez dans la lumière. Lundi, nous avons eu un espion.
CMD OpenFaceCloset
//: Blanc: Good. Your name? It’s for the medal. Or for the headstone.
Blanc: Bien. Votre nom ? C’est pour la médaille. Ou pour la tombe.
//: What name shall we engrave?
CMD EnterName player_name Quel nom faut-il graver ?
//: Blanc: {player_name}, you’ll carry the post out of the city. Over the enemy.
Blanc: {player_name}, vous allez faire sortir le courrier de la ville. Par-dessus l’ennemi.
//: Player: In a balloon. They’ll shoot at it.
Player: En ballon. Ils vont tirer dessus.
//: Blanc: At a balloon, yes. That’s why I’ve painted it like the moon.
Blanc: Sur un ballon, oui. C’est pour cela que je l’ai peint en lune. #fe_happy
//: Player: There’s already a moon up there.
Player: Mais il y en a déjà une, là-haut. #fe_surprised
//: Blanc: We were promised clouds.
Blanc: On nous avait promis des nuages.
//: Odile: Who counts moons? Good evening. I’m the pilot.
Odile: Qui compte les lunes ? Bonsoir. Je suis la pilote. #fe_happy
//: Player: In that dress?
Player: Dans cette robe ?
//: Odile: I’ve come straight from the trapeze.
Odile: Je descends du trapèze.
//: Blanc: We’ve run out of pilots. We still have acrobats.
Blanc: Nous n’avons plus de pilotes. Des acrobates, il nous en reste.
//: Player: Have you ever flown?
Player: Vous avez déjà volé ?
//: Odile: Every evening at eight. Eleven metres.
Odile: Tous les soirs à huit heures. Onze mètres.
//: Blanc: You’re three kilos too heavy. The ham, or the fur coat?
Blanc: Vous avez trois kilos de trop. Le jambon, ou la fourrure ?
//: Leave the ham
* [FREE nm1_ham Laisser le jambon]
  ~ kept_coat = true
  //: Narrator: It’s the last ham in the city. You put it down like a baby.
  Narrator: C’est le dernier jambon de la ville. Vous le posez comme un nouveau-né.
  //: Blanc: We’ll bury it with honours. And with mustard.
  Blanc: Nous l’enterrerons avec les honneurs. Et avec de la moutarde. #fe_happy
//: Leave the coat
* [FREE nm1_coat Laisser la fourrure]
  //: Player: My aunt’s coat. It’s only rabbit.
  Player: Le manteau de ma tante. Ce n’est que du lapin.
  //: Blanc: Rabbit? That’s Sunday lunch.
  Blanc: Du lapin ? Voilà dimanche sauvé. #fe_happy
-
//: Narrator: One rope still holds you. Odile has the knife, and doesn’t cut.
Narrator: Une corde vous retient encore. Odile a le couteau, et elle ne coupe pas.
//: Odile: There has always been a net.
Odile: Il y a toujours eu un filet. #fe_shy
//: Take her hand
* [FREE nm1_hand Lui prendre la main]
  //: Odile: I need that hand for the knife.
  Odile: J’ai besoin de cette main pour le couteau.
  //: Player: You have two.
  Player: Vous en avez deux.
  //: Narrator: She cuts with her left. It takes longer. Neither of you minds.
  Narrator: Elle coupe de la gauche. C’est plus long. Aucune de vous deux ne s’en plaint.
//: Count to three
* [FREE nm1_count Compter jusqu’à trois]
  //: Player: One...
  Player: Un…
  //: Narrator: The rope falls.
  Narrator: La corde tombe.
  //: Player: I said one!
  Player: J’ai dit un ! #fe_surprised
  //: Odile: At two I’d have climbed out.
  Odile: À deux, je serais descendue.
-
CMD FadeToBG basket
//: Narrator: The city sinks. Ten thousand soldiers look up and see two moons.
Narrator: La ville s’enfonce. Dix mille soldats lèvent la tête et voient deux lunes.
{ kept_coat:
  //: Odile: Was that a cannon?
  Odile: C’était un canon ? #fe_surprised
  //: Player: That was my stomach. I miss the ham.
  Player: C’était mon ventre. Le jambon me manque. #fe_shy
- else:
  //: Odile: Your teeth are chattering. Come here. Pilot’s orders.
  Odile: Vous claquez des dents. Venez par ici. Ordre de votre pilote.
  //: Player: You’re shaking, too.
  Player: Vous aussi, vous tremblez. #fe_shy
}
//: Narrator: A pigeon lands on the edge. It comes from outside the city, with a note on its leg.
Narrator: Un pigeon se pose sur la nacelle. Il arrive de l’autre côté des lignes, un billet à la patte.
//: Odile: “Why don’t you answer? The war has been over since Tuesday.”
Odile: « Pourquoi ne répondez-vous pas ? La guerre est finie depuis mardi. » #fe_surprised
//: Narrator: A bang. Now there’s a hole in the moon.
Narrator: Une détonation. Maintenant, la lune a un trou.
//: Player: Then who is shooting at us?
Player: Mais alors, qui nous tire dessus ? #fe_surprised
-> END
