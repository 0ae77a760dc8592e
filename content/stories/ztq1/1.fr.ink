// The Volcano Overslept, chapter 1: Good Morning, Unfortunately

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "Narrateur"
//: Matteo
CONST Matteo = "Matteo"
//: Dora
CONST Dora = "Dora"

//: Livia
VAR player_name = "Livia"

VAR asleep = false          // hid the professor among the sleepers

CMD PlayMusic herring
CMD FadeToBG volcano
//: Narrator: Last night at twelve, the volcano was supposed to bury the town.
Narrator: Hier soir, à minuit, le volcan devait ensevelir la ville.
//: Narrator: It’s ten to six in the morning. In the road, the mayor is asleep on a tuba.
Narrator: Il est six heures moins dix du matin. Au milieu de la rue, le maire dort sur un tuba.
//: Narrator: You slept in your make-up. It wasn’t meant to last until today.
Narrator: Vous avez dormi maquillée. Ce n’était pas censé tenir jusqu’à aujourd’hui.
CMD OpenFaceCloset
//: Narrator: Now you have one arm in the post box, up to the shoulder.
Narrator: Et vous avez un bras dans la boîte aux lettres, jusqu’à l’épaule.
//: Player: Come out. Come on!
Player: Sors de là. Allez, sors ! #fe_angry
//: Matteo: Please don’t scream. I live under this table now.
Matteo: Ne criez pas, je vous en prie. J’habite sous cette table, maintenant. #hidden_name
//: Player: You’re the professor. You told us we’d all burn.
Player: Vous êtes le professeur. Vous avez dit que nous allions tous brûler. #fe_surprised
//: Matteo: I forgot a minus.
Matteo: J’ai oublié un moins. #fe_shy
//: Player: The mayor gave away his cows!
Player: Le maire a donné toutes ses vaches !
//: Matteo: To me. Have you ever tried to flee with cows?
Matteo: À moi. Vous avez déjà essayé de fuir avec des vaches ? #fe_sad
//: Matteo: And what has the post box done to you?
Matteo: Et vous, qu’est-ce qu’elle vous a fait, cette boîte aux lettres ?
//: Player: I teach the piano. Last night I wrote to all the parents.
Player: Je donne des leçons de piano. Hier soir, j’ai écrit à tous les parents.
//: Matteo: What did you write?
Matteo: Et qu’avez-vous écrit ?
//: Player: The truth. Nineteen times.
Player: La vérité. Dix-neuf fois.
//: Matteo: But you didn’t sign it.
Matteo: Mais vous n’avez pas signé. #fe_surprised
//: What name did you sign?
CMD EnterName player_name De quel nom avez-vous signé ?
//: Player: “Sincerely, {player_name}.” I underlined “sincerely”.
Player: « Sincèrement, {player_name}. » J’ai souligné « sincèrement ». #fe_shy
//: Matteo: Somebody’s coming! They want to put me in the fountain.
Matteo: On vient ! Ils veulent me jeter dans la fontaine.
//: Lay him beside the mayor
* [FREE zt1_mayor Le coucher à côté du maire]
  ~ asleep = true
  //: Player: Lie down by the mayor, and snore.
  Player: Couchez-vous près du maire, et ronflez.
  //: Matteo: He’s taken my hand.
  Matteo: Il m’a pris la main. #fe_surprised
  //: Player: Good. Hold his.
  Player: Parfait. Tenez la sienne.
//: Take him in your arms
* [FREE zt1_arms Le prendre dans vos bras]
  //: Player: We’re engaged. Hide your face in my hair.
  Player: Nous sommes fiancés. Cachez-vous dans mes cheveux.
  //: Matteo: How long have we been engaged?
  Matteo: Fiancés depuis quand ? #fe_surprised
  //: Player: Since midnight. Like everybody else.
  Player: Depuis minuit. Comme tout le monde.
-
//: Dora: There’s post even today. And not a word about the dress!
Dora: La poste passe même aujourd’hui. Et pas un mot sur la robe !
//: Dora: I wasn’t going to burn in uniform.
Dora: Je n’allais quand même pas brûler en uniforme.
{ asleep:
  //: Dora: Look, the mayor has found somebody.
  Dora: Tiens, le maire a trouvé quelqu’un. #fe_happy
- else:
  //: Dora: You two as well? I’ve been engaged to three men since midnight.
  Dora: Vous aussi, tous les deux ? Moi, depuis minuit, je suis fiancée à trois hommes. #fe_shy
}
//: Dora: Step aside, please. Six o’clock. The box gets emptied.
Dora: Écartez-vous, s’il vous plaît. Six heures. C’est la levée.
//: Player: Dora, I need a letter back. Only one.
Player: Dora, il faut que je reprenne une lettre. Une seule.
//: Matteo: One? You said nineteen.
Matteo: Une ? Vous aviez dit dix-neuf. #fe_surprised
{ asleep:
  //: Dora: He talks in his sleep. And he counts.
  Dora: Il parle en dormant. Et il compte.
- else:
  //: Dora: He listens to you! None of my three do.
  Dora: Il vous écoute ! Aucun de mes trois ne m’écoute. #fe_sad
}
//: Player: The thick one. The other eighteen had to be said.
Player: La grosse. Les dix-huit autres, il fallait que ça sorte.
//: Dora: Post is post. It arrives on Monday.
Dora: Ce qui est posté est posté. Elle arrivera lundi.
//: Tell her what’s in it
* [FREE zt1_tell Lui dire ce qu’il y a dedans]
  //: Player: Monday’s too late. It’s to a man.
  Player: Lundi, ce sera trop tard. C’est pour un homme. #fe_shy
  //: Dora: A love letter!
  Dora: Une lettre d’amour ! #fe_happy
  //: Player: Arithmetic, mostly.
  Player: Surtout du calcul.
//: Snatch it from her
* [FREE zt1_snatch La lui arracher]
  //: Narrator: You pull. Dora pulls. The envelope tears, and it’s full of sums.
  Narrator: Vous tirez. Dora tire. L’enveloppe se déchire, et elle est pleine de calculs.
  //: Player: Monday’s too late!
  Player: Lundi, ce sera trop tard ! #fe_angry
-
//: Dora: “To the professor on the volcano.”
Dora: « Au professeur du volcan. » #fe_surprised
{ asleep:
  //: Narrator: Beside the mayor, somebody sits up.
  Narrator: À côté du maire, quelqu’un se redresse.
}
//: Matteo: That’s me.
Matteo: C’est moi.
//: Narrator: In your pocket, an alarm clock begins to ring.
Narrator: Dans votre poche, un réveil se met à sonner.
//: Matteo: Who sets an alarm clock for the morning after the end?
Matteo: Qui met un réveil pour le lendemain de la fin du monde ?
//: Player: Somebody who has found your minus.
Player: Quelqu’un qui a retrouvé votre moins. #fe_shy
//: Matteo: Then it isn’t coming?
Matteo: Alors, il n’y aura pas d’éruption ? #fe_happy
//: Player: It is. On Sunday.
Player: Si. Dimanche.
-> END
