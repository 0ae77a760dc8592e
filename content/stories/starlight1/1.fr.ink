// Salt & Starlight, chapter 1: Be Careful What You Wish Upon

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "Narrateur"
CONST Star = "VAR star_name"
//: Father
CONST Father = "Votre père"
//: Pim
CONST Pim = "Pim"

//: Ida
VAR player_name = "Ida"
//: Otto
VAR star_name = "Otto"

// Chapter 2 remembers these.
VAR net_cut = false
VAR hands = ""
VAR told_truth = false

CMD PlayMusic lamplight
// Whoever reads this again may still wear the clothes of later chapters.
CMD ForceWearOutfit sl1_jersey
CMD ForceWearBag default
CMD FadeToBG lamp
//: Narrator: The letter has four lines. Three of them praise the switch that will replace you.
Narrator: La lettre fait quatre lignes. Trois font l’éloge de l’interrupteur qui va vous remplacer.
//: Narrator: From March it will light the lamp at dusk. It needs no coal, no wages and no soup.
Narrator: Dès mars, il allumera la lampe au crépuscule. Il ne lui faut ni charbon, ni gages, ni soupe.
//: Narrator: In the dark window you can see what it will replace.
Narrator: Dans la vitre noire, vous voyez ce qu’il va remplacer.
CMD OpenFaceCloset
//: Narrator: There’s no switch on it. You’ve looked.
Narrator: Il n’y a pas d’interrupteur dessus. Vous avez cherché.
//: Who keeps the light?
CMD EnterName player_name Qui garde le phare ?
//: Player: Eleven winters. And they’ve spelled my name wrong.
Player: Onze hivers. Et ils ont mal écrit mon nom. #fe_angry
//: Narrator: You hide the letter in the bread tin. You live alone.
Narrator: Vous cachez la lettre dans la boîte à pain. Vous vivez seule.
CMD Breadcrumb 1
//: Narrator: On this one night of the year, you make the lamp say a word.
Narrator: Une nuit par an, celle-ci, vous faites dire un mot à la lampe.
//: Narrator: It’s forbidden. The harbour believes that your shutter sticks in the frost.
Narrator: C’est interdit. Au port, on croit que votre volet se coince quand il gèle.
//: Player: What will they do? Replace me?
Player: Qu’est-ce qu’ils vont faire ? Me remplacer ?
//: Narrator: One word, again and again, until your wrist aches. Nobody answers. Nobody ever has.
Narrator: Un seul mot, encore et encore, jusqu’à en avoir mal au poignet. Personne ne répond. Personne n’a jamais répondu.
//: Player: All right. Then I’ll ask further up.
Player: Très bien. Je m’adresse plus haut. #fe_angry
//: Player: Company. One person. I’m not particular.
Player: De la compagnie. Une personne. Je ne suis pas difficile.
//: Narrator: You bend down to wind the clockwork. Behind your back, a star lets go.
Narrator: Vous vous penchez pour remonter le mécanisme. Dans votre dos, une étoile lâche prise.

CMD PlayMusic herring
CMD FadeToBG shore
//: Narrator: In the morning the net is heavy. Cod, you think.
Narrator: Au matin, le filet est lourd. De la morue, pensez-vous.
//: Narrator: Then the cod sneezes.
Narrator: Puis la morue éternue.
//: Star: Good morning. I’m sorry I’m late for supper.
Star: Bonjour. Pardon, je suis en retard pour le souper. #hidden_name
//: Narrator: You drop the boathook on your own foot.
Narrator: Vous lâchez la gaffe sur votre propre pied.
//: Player: Late for what?
Player: En retard pour quoi ? #fe_surprised
//: Star: Supper. You did ask. It’s just a very long way down.
Star: Le souper. C’est vous qui avez appelé. Seulement, la descente est très longue. #hidden_name
//: Player: I never asked anybody. Who are you?
Player: Je n’ai appelé personne. Qui êtes-vous ?
//: Star: A star. One of the small ones. Nobody will miss me.
Star: Une étoile. Une des petites. Je ne manquerai à personne. #hidden_name
//: Player: You’re sitting on my herring.
Player: Vous êtes assis sur mes harengs. #fe_angry
//: Star: They’ve been very decent about it.
Star: Ils l’ont très bien pris. #hidden_name
CMD ChangeInnerMonologueMode 1
//: Player: No boat. No boots. And his hair is dry.
Player: Pas de barque. Pas de bottes. Et les cheveux secs.
//: Player: One of us has been hit on the head. I’d remember.
Player: L’un de nous deux a reçu un coup sur la tête. Moi, je m’en souviendrais.
CMD ChangeInnerMonologueMode 0
//: Star: Something is holding my knee. Is that how you say hello?
Star: Quelque chose me tient le genou. C’est comme ça que vous dites bonjour ? #hidden_name
//: Cut the net
* [FREE sl1_cut Couper le filet]
  ~ net_cut = true
  //: Player: I knotted this for three winters. Hold still.
  Player: J’ai mis trois hivers à le nouer. Ne bougez pas.
  //: Star: And you’re cutting it for a stranger?
  Star: Et vous le coupez pour un inconnu ? #hidden_name #fe_surprised
  //: Player: For the herring.
  Player: Pour les harengs.
//: Undo it knot by knot
* [FREE sl1_knots Le défaire nœud par nœud]
  //: Narrator: Sixty knots. By the fiftieth your fingers have stopped being cold.
  Narrator: Soixante nœuds. Au cinquantième, vos doigts ont cessé d’avoir froid.
  //: Star: Sixty-one. You tied one of them again.
  Star: Soixante et un. Il y en a un que vous avez refait. #hidden_name
  //: Player: It was loose.
  Player: Il tenait mal. #fe_shy
-
//: Narrator: By now the tide should be out. It’s waiting at your bottom stair.
Narrator: À cette heure, la mer devrait être basse. Elle attend sur la première marche de votre escalier.
//: Star: How many stairs do you have?
Star: Combien avez-vous de marches ? #hidden_name
//: Player: Forty to the kitchen, ninety-seven to the lamp. Why?
Player: Quarante jusqu’à la cuisine, quatre-vingt-dix-sept jusqu’à la lampe. Pourquoi ?
//: Star: That’s good. That’s a lot of stairs.
Star: C’est bien. Ça fait beaucoup de marches. #hidden_name

CMD FadeToBG kitchen
CMD Breadcrumb 2
//: Narrator: You’re wet to the hips, so you change. It has nothing to do with the visitor.
Narrator: Vous êtes trempée jusqu’aux hanches, alors vous vous changez. Cela n’a rien à voir avec le visiteur.
CMD OpenCloset tea sl1_jersey
CMD UnlockCloset
{isPremiumOutfitOn:
  //: Star: Is that what one wears for tea?
  Star: C’est ce qu’on met pour le thé ? #hidden_name #show_closet_tip
  //: Player: It was on top.
  Player: C’était sur le dessus de la pile. #fe_shy
- else:
  //: Star: Is that what keepers wear?
  Star: C’est ce que portent les gardiennes ? #hidden_name #show_closet_tip
  //: Player: The dry ones.
  Player: Les sèches.
}
//: Narrator: You give him tea. He drinks, looks into the cup, and then under it.
Narrator: Vous lui servez du thé. Il boit, regarde dans la tasse, puis dessous.
//: Star: Thank you. It’s terrible.
Star: Merci. Il est infect. #hidden_name
//: Player: There’s some sea in the well. People get used to it.
Player: Il y a un peu de mer dans le puits. On s’y fait.
//: Star: What people?
Star: Qui ça, « on » ? #hidden_name
//: Narrator: You wipe the table. It’s clean.
Narrator: Vous essuyez la table. Elle est propre.
//: Player: Last night I said something to the sky. That had nothing to do with you.
Player: Hier soir, j’ai dit quelque chose au ciel. Ça n’avait rien à voir avec vous.
//: Star: A wish? We can’t hear those. Everybody mumbles.
Star: Un vœu ? On ne les entend jamais. Tout le monde marmonne. #hidden_name
//: Player: Good. I’d have ordered somebody who likes tea.
Player: Tant mieux. J’aurais commandé quelqu’un qui aime le thé.
//: Star: I can practise.
Star: Je peux m’entraîner. #hidden_name
//: Player: What do I call you?
Player: Comment faut-il vous appeler ?
//: Star: People mostly point.
Star: En général, on me montre du doigt. #hidden_name
//: Player: I’ve only ever named a boat. It sank.
Player: Je n’ai jamais baptisé qu’une barque. Elle a coulé.
//: What do you call a star?
CMD EnterName star_name Comment appelle-t-on une étoile ?
{star_name == player_name:
  //: Star: But that’s your name.
  Star: Mais c’est votre nom.
  //: Player: I hardly use it.
  Player: Je m’en sers si peu. #fe_shy
- else:
  //: Star: Is it mine to keep?
  Star: Je peux le garder ? #fe_shy
  //: Player: The name, yes. The spoon stays here.
  Player: Le nom, oui. La cuillère reste ici.
}
//: Star: Is it usual for hands to hurt? I’ve never had any before.
Star: C’est normal, des mains qui font mal ? Je n’en avais jamais eu.
//: Player: They’re blue. Put something on them.
Player: Elles sont bleues. Mettez-leur quelque chose.
//: Narrator: Above the stove hang your mittens, the tea cosy and one glove, a man’s.
Narrator: Au-dessus du poêle pendent vos moufles, le couvre-théière et un gant d’homme.
CMD StartChooseItem hands
* [FREE sl1_glove glove]
  ~ hands = "glove"
  //: Narrator: It has hung there for eleven winters. It still has the shape of a hand.
  Narrator: Il pend là depuis onze hivers. Il a gardé la forme d’une main.
  //: Star: There’s only one.
  Star: Il n’y en a qu’un.
  //: Player: Yes.
  Player: Oui.
  //: Narrator: He puts it on, and the other hand in his pocket. He doesn’t ask.
  Narrator: Il l’enfile, et met l’autre main dans sa poche. Il ne demande rien.
* [FREE sl1_mittens mittens]
  ~ hands = "mittens"
  //: Star: This one has no thumb.
  Star: Celle-ci n’a pas de pouce.
  //: Player: I knitted it in the dark. There was nobody here to tell me.
  Player: Je l’ai tricotée dans le noir. Il n’y avait personne pour me le dire.
  //: Star: Then my thumbs will take turns.
  Star: Alors mes pouces iront chacun leur tour.
* [FREE sl1_cosy cosy]
  ~ hands = "cosy"
  //: Narrator: He puts both hands into it, like a countess at the opera.
  Narrator: Il y glisse les deux mains, comme une comtesse dans son manchon.
  //: Star: Won’t the tea get cold?
  Star: Le thé ne va pas refroidir ?
  //: Player: Would that hurt it?
  Player: Ça lui ferait du tort ?
-
//: Player: The post boat comes on Thursday. You’ll be on it.
Player: Le bateau-poste passe jeudi. Vous serez à bord.
//: Star: How many tides is that?
Star: Ça fait combien de marées ?
//: Player: Six. You ask strange questions.
Player: Six. Vous posez de drôles de questions.
//: Star: I’m new. What do you do all day?
Star: Je suis nouveau. Que faites-vous de vos journées ?
//: Player: I wait until it gets dark.
Player: J’attends que la nuit tombe.
//: Star: And then?
Star: Et ensuite ?
//: Player: I object.
Player: Je m’y oppose.
//: Narrator: At four it gets dark. You take the matches.
Narrator: À quatre heures, la nuit tombe. Vous prenez les allumettes.
//: Star: May I come? The lamp and I have looked at each other for years.
Star: Puis-je venir ? La lampe et moi, nous nous regardons depuis des années.
//: Introduce him to the lamp
* [PRICE_TIER 1 ID sl1_lamp Le présenter à la lampe]
  CMD PlayMusic lamplight
  CMD FadeToBG lamp
  //: Narrator: To light the lamp you climb inside the lens. It was built for one.
  Narrator: Pour allumer la lampe, on se glisse à l’intérieur de la lentille. C’est prévu pour une personne.
  //: Star: Good evening, madam. I thought you’d be taller.
  Star: Bonsoir, madame. Je vous imaginais plus grande.
  //: Player: Hold the matches. And don’t breathe on her.
  Player: Tenez les allumettes. Et ne lui respirez pas dessus.
  //: Narrator: The glass shows you forty of him and forty of you, and hardly any air in between.
  Narrator: Le verre vous montre quarante fois lui, quarante fois vous, et presque pas d’air entre les deux.
  //: Player: What does she look like from up there?
  Player: À quoi ressemble-t-elle, vue de là-haut ?
  //: Star: Like a window where somebody has waited up.
  Star: À une fenêtre où quelqu’un attend qu’on rentre.
  //: Narrator: The match burns down to your fingers.
  Narrator: L’allumette brûle jusqu’à vos doigts.
  //: Star: Is that how it’s done?
  Star: C’est comme ça qu’on fait ?
  //: Player: I usually need only one.
  Player: D’habitude, une seule me suffit. #fe_shy
//: Leave him the potatoes
* [FREE sl1_potatoes Lui laisser les pommes de terre]
  //: Player: You can peel the potatoes.
  Player: Vous pouvez éplucher les pommes de terre.
  //: Narrator: When you come back he has peeled eleven. Together they make one.
  Narrator: À votre retour, il en a épluché onze. Mises ensemble, elles en font une.
  //: Star: There was always a smaller one inside.
  Star: Il y en avait toujours une plus petite dedans.
-
CMD PlayMusic herring
CMD FadeToBG kitchen
CMD Breadcrumb 3
//: Narrator: Soup. You have to wash the dust off the second plate.
Narrator: De la soupe. Il a fallu ôter la poussière de la deuxième assiette.
//: Star: All this time I’ve wondered what supper was. It’s potatoes.
Star: Depuis le temps que je me demandais ce qu’était le souper. Ce sont des pommes de terre.
//: Player: You’re disappointed.
Player: Vous êtes déçu.
//: Star: I’m having more.
Star: J’en reprends.
//: Narrator: Beside his plate he lays five small stones. They’re still warm.
Narrator: À côté de son assiette, il pose cinq petites pierres. Elles sont encore chaudes.
CMD RandomReward sl1_stones Diamonds 5
//: Player: What are those?
Player: Qu’est-ce que c’est ? #fe_surprised
//: Star: Crumbs. One doesn’t come with empty hands.
Star: Des miettes. On ne vient pas les mains vides.
//: Player: Why did you come at all?
Player: Mais pourquoi être venu ?
//: Star: People look up, say something nice, and go in. You said supper.
Star: Les gens lèvent les yeux, disent un mot gentil et rentrent chez eux. Vous, vous avez dit « souper ».
//: Star: Every year, on the same night. I thought there’d be a queue.
Star: Chaque année, la même nuit. Je pensais qu’il y aurait la queue.
CMD ChangeInnerMonologueMode 1
//: Player: Nobody can read that. That’s why I say it with the lamp.
Player: Personne ne sait lire ça. C’est bien pour ça que je le dis avec la lampe. #fe_sad
CMD ChangeInnerMonologueMode 0

// Eleven years ago she didn't wear what the reader has chosen for tea.
CMD LockCloset
CMD ForceWearOutfit sl1_jersey
CMD ChangeRecallMode 1
CMD PlayMusic lamplight
CMD FadeToBG lamp
//: Narrator: Eleven winters ago. Your father takes off one glove to write in the log.
Narrator: Il y a onze hivers. Votre père ôte un gant pour écrire dans le registre.
//: Father: Seven o’clock. Boat on the reef, three men. Soup burning.
Father: Sept heures. Barque sur le récif, trois hommes. Soupe qui brûle.
//: Player: It isn’t burning!
Player: Elle ne brûle pas ! #fe_angry
//: Father: I can smell it from here.
Father: Je la sens d’ici. #fe_happy
//: Player: There’s fog. How will you find the landing?
Player: Il y a du brouillard. Comment tu vas retrouver le quai ?
//: Father: Tell me that supper’s ready. I’ve never missed that.
Father: Dis-moi que le souper est prêt. Ça, je ne l’ai jamais manqué.
//: Narrator: He goes down the stairs humming. The glove stays on the log.
Narrator: Il descend l’escalier en fredonnant. Le gant reste sur le registre.
//: Narrator: The three men were home before midnight. They thought he was behind them.
Narrator: Les trois hommes étaient chez eux avant minuit. Ils le croyaient derrière eux.
//: Narrator: You worked the shutter until it was light. One word.
Narrator: Vous avez manié le volet jusqu’au jour. Un seul mot.
CMD ChangeRecallMode 0
CMD FadeToBG kitchen
CMD ForceWearFormerOutfit
CMD UnlockCloset

//: Narrator: He has put down his spoon.
Narrator: Il a posé sa cuillère.
//: Star: I’m sitting in somebody’s chair.
Star: Je suis assis sur la chaise de quelqu’un.
//: It’s my father’s
* [FREE sl1_true C’est celle de mon père]
  ~ told_truth = true
  //: Player: My father’s. He’s late, too.
  Player: Celle de mon père. Lui aussi est en retard.
  //: Star: Very late?
  Star: Très en retard ?
  //: Player: Eleven years.
  Player: Onze ans.
  //: Narrator: He takes his plate and moves to the other side of the table.
  Narrator: Il prend son assiette et passe de l’autre côté de la table.
//: It’s yours
* [FREE sl1_kind C’est la vôtre]
  //: Player: It’s yours. Who else reads lamps?
  Player: C’est la vôtre. Qui d’autre sait lire les lampes ?
  //: Star: Good. I’d hate to eat another man’s potatoes.
  Star: Bien. Je m’en voudrais de manger les pommes de terre d’un autre.
  //: Narrator: You fill his plate again, so that you needn’t look at him.
  Narrator: Vous le resservez, pour ne pas avoir à le regarder.
-
//: Narrator: Between you stands the radio. It died in spring. He lays a finger on it.
Narrator: Entre vous, il y a la radio. Elle est morte au printemps. Il pose un doigt dessus.
//: Narrator: It wakes up, and the old tape with it. A man is humming, a little flat.
Narrator: Elle se réveille, et la vieille bande avec elle. Un homme fredonne, un peu faux.
{told_truth:
  //: Star: Is that him?
  Star: C’est lui ?
- else:
  //: Star: Who is that?
  Star: Qui est-ce ?
}
//: Player: That’s the weather. He always hummed before he read it.
Player: C’est la météo. Il fredonnait toujours avant de la lire.
// He hums, reads the weather and hums again. Both times the last note is missing.
CMD AudioCall Bundle father_weather CharacterName Father PriceTier 0
//: Star: He leaves out the last note.
Star: Il saute la dernière note.
//: Player: He never could reach it.
Player: Il n’a jamais pu l’atteindre.
//: Narrator: The tape runs out and goes on turning. Neither of you eats.
Narrator: La bande est finie, mais elle tourne encore. Plus personne ne mange.
//: Player: I burned a soup once. I kept it for nine days.
Player: Une fois, j’ai fait brûler une soupe. Je l’ai gardée neuf jours.
//: Star: And then?
Star: Et ensuite ?
//: Player: I gave it to the gulls.
Player: Je l’ai donnée aux mouettes.
//: Star: That was kind.
Star: C’était gentil.
//: Player: They brought it back.
Player: Elles l’ont rapportée.
CMD PlayMusic herring
//: Narrator: He laughs, and every spoon in the kitchen throws a shadow.
Narrator: Il rit, et chaque cuillère de la cuisine projette une ombre.
//: Player: You’re shining.
Player: Vous brillez. #fe_surprised
//: Star: I’m laughing. I’ve never done it indoors.
Star: Je ris. Je ne l’avais jamais fait à l’intérieur. #fe_happy
//: Narrator: Across the water, the roosters begin to crow.
Narrator: De l’autre côté de l’eau, les coqs se mettent à chanter.
CMD ChangePhoneMode 1
//: Pim: Lighthouse? Pim here. There’s a sunrise in your kitchen. It’s nine in the evening.
Pim: Allô, le phare ? Ici Pim. Le soleil se lève dans ta cuisine. Il est neuf heures du soir. #fe_surprised
//: Player: That’s the stove.
Player: C’est le poêle.
//: Pim: Our hens are up! What are you burning?
Pim: Nos poules sont debout ! Tu brûles quoi, là-dedans ?
CMD ChangePhoneMode 0
//: Player: Stop it. Think of something sad.
Player: Arrêtez. Pensez à quelque chose de triste. #fe_angry
//: Star: Your tea.
Star: À votre thé. #fe_happy
//: Narrator: It gets brighter.
Narrator: Il fait encore plus clair.
CMD ChangePhoneMode 1
//: Pim: Stay there, I’m rowing over. There’s a lady here who says that light is hers.
Pim: Ne bouge pas, j’arrive à la rame. Il y a ici une dame qui dit que cette lumière est à elle.
CMD ChangePhoneMode 0
//: Narrator: The kitchen goes dark.
Narrator: La cuisine s’éteint.
//: Star: How many stairs did you say you had?
Star: Combien de marches, disiez-vous ? #fe_sad #instant_emotion
-> END
