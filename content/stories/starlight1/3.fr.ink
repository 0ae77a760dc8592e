// Salt & Starlight, chapter 3: The Tide Wants Him Back

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "Narrateur"
CONST Star = "VAR star_name"
//: Father
CONST Father = "Votre père"
//: Pim
CONST Pim = "Pim"
//: Mrs. Delamere
CONST Delamere = "Madame Delamer"

//: Ida
VAR player_name = "Ida"
//: Otto
VAR star_name = "Otto"

// From chapters 1 and 2
VAR net_cut = false
VAR hands = "mittens"
VAR told_truth = false
VAR asked_to_stay = false
VAR is_switch = false
VAR scolded_sea = false

// Chapter 4 remembers these.
VAR words_back = false  // took the eleven words out of the sea's handbag
VAR button = false      // lent him a button, and wants it back
VAR gave = "tea"        // what she offered for him: tea, gulls, job
VAR wanted = "nobody"   // whom she asked for when the tide turned: father, star, nobody
VAR counted = false     // counted the stairs with him; otherwise she knocked on the water

VAR dressed = ""        // what she wore for soup, at four in the morning

CMD PlayMusic undertow
// Whoever reads this again may still wear the clothes of later chapters.
{outfit != "sl2_velvet":
  CMD ForceWearOutfit sl2_suit
}
CMD FadeToBG kitchen
//: Narrator: There are four cups on the table. You own three.
Narrator: Sur la table, il y a quatre tasses. Vous en possédez trois.
//: Delamere: I brought one from the Augusta. They had finished.
Delamere: J’en ai pris une sur l’Augusta. Ils avaient terminé.
//: Narrator: She pours for you, for your guest and for herself. Then she pours for the glove.
Narrator: Elle verse le thé : pour vous, pour votre invité, pour elle. Puis pour le gant.
//: Player: It’s still warm.
Player: Il est encore chaud. #fe_surprised
//: Delamere: He’s only just taken it off.
Delamere: Il vient à peine de le retirer.
//: Player: Eleven years ago.
Player: Il y a onze ans. #fe_angry
//: Delamere: He hasn’t noticed. I keep things exactly as they fall.
Delamere: Il ne s’en est pas aperçu. Chez moi, les choses restent exactement comme elles sont tombées.
//: Narrator: In all four cups, the tea leans a little towards her.
Narrator: Dans les quatre tasses, le thé penche un peu vers elle.
//: Delamere: Now, the young man. He fell into me on Sunday.
Delamere: Quant au jeune homme, il est tombé en moi dimanche.
//: Star: Only for a moment. I was on fire.
Star: Rien qu’un instant. J’étais en flammes.
//: Delamere: One remembers that sort of thing.
Delamere: Ce sont des choses qu’on n’oublie pas. #fe_happy
{asked_to_stay:
  //: Player: He’s staying. I’ve asked him.
  Player: Il reste. Je le lui ai demandé. #fe_angry
  //: Delamere: And I’ve climbed forty stairs.
  Delamere: Et moi, j’ai monté quarante marches.
- else:
  //: Player: He’s going home. Upwards.
  Player: Il rentre chez lui. Par le haut. #fe_angry
  //: Delamere: So I heard. He’s been going for an hour.
  Delamere: C’est ce que j’ai cru comprendre. Voilà une heure qu’il part.
}
//: Player: The whole coast steers by him!
Player: C’est lui qui ramène toute la côte au port ! #fe_angry
//: Delamere: I know. Without him, people drop in so much more often.
Delamere: Je sais. Sans lui, on descend chez moi tellement plus souvent. #fe_happy
//: Player: What’s found on the shore belongs to the finder. That’s the law. Paragraph twelve.
Player: Ce qu’on trouve sur le rivage est à qui le trouve. C’est la loi. Article douze.
//: Delamere: I was there before the paragraphs, dear.
Delamere: J’étais là avant les articles, ma chère.
//: Delamere: But I’ve had your tea, and I don’t like to owe anybody anything.
Delamere: Mais j’ai bu votre thé, et je n’aime pas être en reste.
//: Delamere: So I’ll leave you one of them. One comes down with me, one stays for breakfast.
Delamere: Je vous laisserai donc l’un des deux pour le petit-déjeuner. L’autre descend avec moi.
//: Narrator: She says it as one offers somebody the last biscuit.
Narrator: Elle dit cela comme on vous propose le dernier biscuit.
//: Player: When?
Player: Quand ?
//: Delamere: When I turn.
Delamere: Quand je me retirerai.
//: Player: At a quarter past six.
Player: À six heures et quart. #fe_sad
//: Delamere: You know my hours!
Delamere: Vous connaissez mes horaires ! #fe_surprised
{scolded_sea:
  //: Delamere: And I do have a clock. I have four hundred. It’s just that they’ve all stopped.
  Delamere: J’ai une montre, figurez-vous. J’en ai même quatre cents. Elles sont toutes arrêtées.
}
//: Delamere: You’ll want to hear him first. One shouldn’t take anything unheard.
Delamere: Mais vous voudrez d’abord entendre l’autre. On ne choisit pas les oreilles fermées.
//: Narrator: She puts her cup on the radio. It begins to hiss, like a shell.
Narrator: Elle pose sa tasse sur la radio. On entend un souffle, comme dans un coquillage.
CMD ChangePhoneMode 1
//: Father: Lighthouse? It’s thick as wool out here. I’ll be ten minutes late.
Father: Allô, le phare ? Une vraie purée de pois, par ici. J’aurai dix minutes de retard. #fe_happy
//: Narrator: For eleven winters you’ve known what you would say.
Narrator: Depuis onze hivers, vous savez ce que vous lui diriez.
//: Player: Have you got your scarf on?
Player: Tu as mis ton écharpe ? #fe_sad
//: Father: Yes, but I’ve lost a glove. The other’s with you, on the log. Don’t let the soup near it.
Father: Oui, mais j’ai perdu un gant. L’autre est resté là-haut, sur le registre. Tiens-le loin de la soupe.
//: Player: I won’t.
Player: Promis.
//: Father: Are the three men home?
Father: Les trois hommes sont rentrés ?
//: Player: They’re home.
Player: Ils sont rentrés.
//: Father: The small one, too? I lent him my cap.
Father: Le petit aussi ? Je lui ai prêté mon bonnet.
//: Player: He’s wearing it.
Player: Il l’a sur la tête.
//: Father: I can’t see the lamp. Tell me that supper’s ready, and I’ll find the stairs.
Father: Je ne vois pas la lampe. Dis-moi que le souper est prêt, et je trouverai l’escalier.
//: Player: I’m telling you. I tell you every year!
Player: Je te le dis. Je te le dis tous les ans ! #fe_sad
//: Father: Nothing. Not a glimmer. Tell me ag...
Father: Rien. Pas la moindre lueur. Dis-le-moi enc…
CMD ChangePhoneMode 0
//: Narrator: Then it’s only a radio.
Narrator: Puis ce n’est plus qu’une radio.
//: Player: He’s never seen it.
Player: Il n’a jamais rien vu.
//: Delamere: How could he? It fell into me.
Delamere: Comment aurait-il pu ? C’est en moi que tout est tombé. #fe_surprised
{bag == "shell":
  //: Delamere: May I have my bag for a moment? You’ve carried it about all evening.
  Delamere: Puis-je ravoir mon sac un instant ? Vous l’avez promené toute la soirée.
  CMD ForceWearBag default
- else:
  //: Delamere: Would you pass me my bag? The shell, behind your door.
  Delamere: Me passeriez-vous mon sac ? Le coquillage, derrière votre porte.
  //: Player: That washed up in spring. I keep pegs in it.
  Player: Il s’est échoué au printemps. J’y range mes pinces à linge.
}
//: Narrator: It has always rattled. You thought that was sand.
Narrator: Il a toujours fait un petit bruit. Vous pensiez que c’était du sable.
//: Narrator: She shakes it. Ten small lights roll out between the cups. They go on and off.
Narrator: Elle le secoue. Dix petites lumières roulent entre les tasses. Elles s’allument, elles s’éteignent.
//: Delamere: And this one’s from Sunday. I had it up my sleeve.
Delamere: Et voici celle de cette année. Je l’avais dans ma manche.
//: Narrator: You’d know that wrist anywhere. One of them says “super”. You had a fever that winter.
Narrator: Ce coup de poignet, vous le reconnaîtriez entre mille. L’une dit « soupir ». Cet hiver-là, vous aviez de la fièvre.
//: Star: So there was a queue.
Star: Alors il y avait bien la queue.
//: Player: Those were for my father!
Player: C’était pour mon père ! #fe_angry
//: Delamere: There was no name on them.
Delamere: Il n’y avait pas de nom dessus.
//: Delamere: I’m not often asked out. I put them on my table. Nothing else burns down there.
Delamere: On ne m’invite pas souvent. Je les ai mises sur ma table. En bas, rien d’autre ne veut brûler. #fe_sad
//: Take them back
* [FREE sl3_back Les reprendre]
  ~ words_back = true
  //: Narrator: You hold out your hand. She counts them into it, one by one.
  Narrator: Vous tendez la main. Elle les y dépose une par une, en comptant.
  //: Delamere: Then it will stay dark at my table.
  Delamere: Alors il fera noir à ma table. #fe_sad
  //: Player: It’s been dark at mine.
  Player: À la mienne, il a fait noir assez longtemps.
//: Leave them to her
* [FREE sl3_leave Les lui laisser]
  //: Player: Keep them. It was only ever potato soup.
  Player: Gardez-les. Ça n’a jamais été que de la soupe aux pommes de terre.
  //: Delamere: I always wondered what there’d be.
  Delamere: Je me suis toujours demandé ce qu’il y avait à manger. #fe_happy
-
//: Delamere: A quarter past six, then. I’ll wait on the stairs. Don’t get up.
Delamere: À six heures et quart, donc. J’attendrai dans l’escalier. Ne vous dérangez pas.
//: Narrator: She takes her cup with her. Outside, the sea moves over to make room for her.
Narrator: Elle emporte sa tasse. Dehors, la mer se pousse un peu pour lui faire de la place.

CMD PlayMusic herring
CMD PanToBG stairs
CMD Breadcrumb 1
//: Narrator: At midnight you tiptoe past her, to the dinghy. It’s tied to your banister.
Narrator: À minuit, vous passez devant elle sur la pointe des pieds, jusqu’au canot. Il est amarré à votre rampe.
CMD FadeToBG reef
//: Player: In half an hour we’ll be across. Not a sound.
Player: Dans une demi-heure, on est de l’autre côté. Pas un bruit.
//: Star: May I ask what we’ll be rowing on?
Star: Puis-je demander sur quoi nous allons ramer ?
//: Player: No.
Player: Non.
//: Row as hard as you can
* [FREE sl3_row Ramer de toutes vos forces]
  //: Narrator: You row for an hour. The lighthouse gets no smaller.
  Narrator: Vous ramez une heure. Le phare ne rapetisse pas.
  //: Star: It’s a very loyal house.
  Star: Ta maison t’est très attachée.
//: Act like driftwood
* [FREE sl3_drift Imiter le bois flotté]
  //: Narrator: You lie flat and drift, in a casual way. The lighthouse drifts along.
  Narrator: Vous vous allongez et vous dérivez, l’air de rien. Le phare dérive avec vous.
  //: Star: Does driftwood talk?
  Star: Est-ce que le bois flotté parle ?
  //: Player: No.
  Player: Non.
  //: Star: Then I won’t mention the wave behind you.
  Star: Alors je ne dirai rien de la vague derrière toi.
-
//: Narrator: Over the reef he leans out to look.
Narrator: Au-dessus du récif, il se penche pour regarder.
//: Player: Don’t fall in. Again.
Player: Ne tombe pas à l’eau. Celle-là, tu l’as déjà faite.
//: Narrator: He laughs, and the light goes down, all forty fathoms.
Narrator: Il rit, et sa lumière descend jusqu’en bas. Quarante brasses.
//: Narrator: At the bottom stands a long white table. A man is walking round it. He’s setting out a second plate.
Narrator: Au fond, il y a une longue table blanche. Un homme en fait le tour. Il met une deuxième assiette.
//: Narrator: From up here, he’s as small as a spoon.
Narrator: D’ici, il est petit comme une cuillère.
//: Star: You’re leaning a long way out.
Star: Tu te penches beaucoup. #fe_surprised
//: Player: I’m only looking.
Player: Je regarde, c’est tout.
//: Narrator: He holds on to your belt until it’s dark again.
Narrator: Il vous tient par la ceinture jusqu’à ce que le noir revienne.
//: Narrator: Then there’s a lantern. It’s Pim in the post boat, at one in the morning.
Narrator: Puis une lanterne. C’est Pim, dans le bateau-poste, à une heure du matin.
//: Pim: What are you doing here? Is that him? Are you eloping?
Pim: Qu’est-ce que tu fais là ? C’est lui ? Tu l’enlèves ? #fe_surprised
//: Player: What are you doing here?
Player: Et toi, qu’est-ce que tu fais là ?
//: Pim: Me? Fishing!
Pim: Moi ? Je pêche ! #fe_shy
//: Narrator: He has no net and no rod. He has a rope, a blanket and a bun.
Narrator: Il n’a ni filet ni canne. Il a une corde, une couverture et une brioche.
//: Pim: I’ve sold eighty tickets for tomorrow! When does he shine? Does he do birthdays?
Pim: J’ai vendu quatre-vingts billets pour demain ! Il brille à quelle heure ? Il fait les anniversaires ?
//: Player: Go home, Pim. And pull your cap down. It’s cold.
Player: Rentre chez toi, Pim. Et enfonce ton bonnet. Il fait froid.
//: Narrator: Then the sea picks up your boat, quite gently, and puts it back on your stairs.
Narrator: Puis la mer soulève votre canot, tout doucement, et le repose sur votre escalier.
CMD FadeToBG stairs
//: Delamere: Did you have a nice outing?
Delamere: La promenade a été agréable ? #fe_happy
//: Narrator: She hands you a towel. It’s wet.
Narrator: Elle vous tend une serviette. Mouillée.

CMD PlayMusic lamplight
CMD FadeToBG lamp
//: Narrator: He goes as far from her as your house allows. He sits down on stair ninety-seven.
Narrator: Votre invité s’éloigne d’elle autant que la maison le permet. Il s’assied sur la quatre-vingt-dix-septième marche.
//: Star: Is there nothing above this one?
Star: Il n’y a rien au-dessus de celle-ci ?
//: Player: They ran out of stone.
Player: Ils n’avaient plus de pierres.
{asked_to_stay:
  //: Star: You asked me to stay. But I’m sitting in somebody’s place.
  Star: Tu m’as demandé de rester. Mais je suis assis à la place de quelqu’un. #fe_sad
  //: Player: You’re sitting on a stair.
  Player: Tu es assis sur une marche.
- else:
  //: Star: I could go home her way. It’s the same, only in the other direction.
  Star: Je pourrais rentrer par chez elle. C’est pareil, mais dans l’autre sens. #fe_sad
  //: Player: It’s wet.
  Player: C’est mouillé.
}
//: Narrator: On the desk lies the log. He reads as he eats: everything, and in the right order.
Narrator: Sur le pupitre, il y a le registre. Il lit comme il mange : tout, et dans l’ordre.
//: Star: “Fog. Soup.” You’ve written that four thousand times.
Star: « Brouillard. Soupe. » Tu as écrit ça quatre mille fois.
//: Player: It was foggy.
Player: Il y avait du brouillard.
//: Star: And here, on Monday: “Laughed.” On Tuesday, too. And twice on Wednesday.
Star: Et ici, lundi : « Ri. » Mardi aussi. Et mercredi, deux fois.
//: Player: I have to put down whatever’s unusual.
Player: Je dois noter tout ce qui sort de l’ordinaire. #fe_shy
//: Narrator: He turns back eleven winters, to another handwriting. He closes the book.
Narrator: Il remonte onze hivers en arrière, jusqu’à une autre écriture. Il referme le registre.
//: Star: That night, there was fog.
Star: Cette nuit-là, il y avait du brouillard.
//: Player: How do you know?
Player: Comment tu le sais ? #fe_surprised
//: Star: I was on duty.
Star: J’étais de service. #fe_sad
//: Star: From above it was all white. I remember thinking how pretty it was.
Star: D’en haut, tout était blanc. Je me souviens que j’ai trouvé ça joli.
//: Narrator: You wipe the lens. It’s clean.
Narrator: Vous essuyez la lentille. Elle est propre.
//: Player: I swore at you, all that winter.
Player: J’ai passé l’hiver à t’insulter.
//: Star: I thought that was for the gulls.
Star: Je croyais que c’était pour les mouettes.
//: Player: They got the rest.
Player: Elles ont eu le reste. #fe_shy
//: Narrator: It’s cold up here. His collar is open, as always.
Narrator: Il fait froid, ici. Son col est ouvert, comme toujours.
//: Sew a button on his collar
* [PRICE_TIER 2 ID sl3_button Lui coudre un bouton au col]
  ~ button = true
  //: Player: There’s a button missing.
  Player: Il te manque un bouton.
  //: Star: There never was one. Most people are too far away to notice.
  Star: Il n’y en a jamais eu. D’habitude, on est trop loin pour le remarquer.
  //: Narrator: You have one from your father’s oilskin, with an anchor on it.
  Narrator: Vous en avez un qui vient du ciré de votre père, avec une ancre dessus.
  //: Player: I can’t thread it. The lamp keeps going away.
  Player: Je n’arrive pas à enfiler l’aiguille. La lampe s’en va tout le temps.
  //: Star: Then say something.
  Star: Alors dis quelque chose.
  //: Player: I’m good with people.
  Player: J’ai le contact facile.
  //: Star: I’m sorry. It’s the way you say it.
  Star: Pardon. C’est ta façon de le dire. #fe_happy
  //: Narrator: The thread goes through on the first try.
  Narrator: Le fil passe du premier coup.
  //: Player: Hold still.
  Player: Ne bouge pas.
  //: Star: I held still for nine thousand years. It was easier.
  Star: Je n’ai pas bougé pendant neuf mille ans. C’était plus facile. #fe_shy
  //: Narrator: To bite off the thread, you have to lean your head against him.
  Narrator: Pour couper le fil avec les dents, il faut poser la tête contre lui.
  //: Player: You’re ticking.
  Player: Tu fais tic-tac. #fe_surprised
  //: Star: It began on Monday. Is it dangerous?
  Star: Ça a commencé lundi. C’est dangereux ?
  //: Player: Only at the end.
  Player: Seulement à la fin.
  //: Narrator: The thread is off. Your head stays where it is, in case there’s another one.
  Narrator: Le fil est coupé. Votre tête reste où elle est, au cas où il y en aurait un autre.
  //: Player: That button’s only lent. I want it back.
  Player: Ce bouton, je te le prête. J’y tiens. #fe_shy
  //: Star: Then I’ll have to bring it.
  Star: Alors il faudra que je le rapporte.
//: Carry up some coal
* [FREE sl3_coal Monter du charbon]
  //: Narrator: There’s enough coal for a week. You fetch some more, the two of you, without a word.
  Narrator: Il y a du charbon pour une semaine. Vous allez en chercher encore, tous les deux, sans un mot.
  //: Star: Was something wrong with the old coal?
  Star: Qu’est-ce qu’il avait, l’autre charbon ?
  //: Player: It was lonely.
  Player: Il se sentait seul. #fe_shy
  //: Narrator: He puts the last piece down very close to the others.
  Narrator: Il pose le dernier morceau tout contre les autres.
-

CMD PlayMusic undertow
CMD FadeToBG stairs
CMD Breadcrumb 2
//: Narrator: At three in the morning you take her some tea. You sit down beside her, on stair thirty-nine.
Narrator: À trois heures du matin, vous portez du thé à Madame Delamer. Vous vous asseyez près d’elle, sur la marche trente-neuf.
{net_cut:
  //: Narrator: She’s mending your net. She has kept all the pieces.
  Narrator: Elle raccommode votre filet. Elle en a gardé tous les morceaux.
}
//: Player: Don’t you ever sleep?
Player: Vous ne dormez jamais ?
//: Delamere: I turn over, twice a day.
Delamere: Je me retourne. Deux fois par jour.
//: Player: Have you ever given anything back?
Player: Vous avez déjà rendu quelque chose ?
//: Delamere: A ship, once. They were so rude about the state of it.
Delamere: Un navire, une fois. On m’a fait des remarques très désobligeantes sur son état.
//: Delamere: You’re very funny, by the way. I hear it all, through the well.
Delamere: Au fait, vous êtes très drôle. J’entends tout, par le puits.
//: Player: In eleven years, nobody’s ever laughed.
Player: En onze ans, personne n’a jamais ri.
//: Delamere: I have, dear. You took it for the surf.
Delamere: Moi si, ma chère. Vous preniez cela pour le ressac. #fe_shy
//: Player: My father has set out a second plate.
Player: Mon père a mis une deuxième assiette. #fe_sad
//: Delamere: Yes. At first I thought it was for me.
Delamere: Oui. Au début, j’ai cru qu’elle était pour moi. #fe_sad
//: Narrator: You both look into your cups. That’s what they’re for.
Narrator: Vous regardez chacune dans votre tasse. Les tasses servent à ça.
//: Player: What would you take for them? For both?
Player: Qu’est-ce que vous prendriez, en échange ? Pour les deux ?
//: Delamere: What have you got?
Delamere: Qu’avez-vous à offrir ?
//: My tea
* [FREE sl3_tea Mon thé]
  ~ gave = "tea"
  //: Player: All my tea. And the well.
  Player: Tout mon thé. Et le puits.
  //: Delamere: I’ve lived in your well for years, dear. Why do you think it tastes so good?
  Delamere: J’habite votre puits depuis des années, ma chère. À votre avis, d’où lui vient ce bon goût ?
//: My gulls
* [FREE sl3_gulls Mes mouettes]
  ~ gave = "gulls"
  //: Player: Two hundred gulls. One of them comes when I swear.
  Player: Deux cents mouettes. Il y en a une qui vient quand je jure.
  //: Delamere: And what do they do?
  Delamere: Et que font-elles ?
  //: Player: They bring things back.
  Player: Elles rapportent.
  //: Delamere: I’ve never seen the point of that.
  Delamere: Je n’en ai jamais vu l’intérêt.
//: My job
* [FREE sl3_job Ma place]
  ~ gave = "job"
  CMD ShowItem letter
  //: Player: It’s a good job. It lasts until March.
  Player: C’est une bonne place. Elle dure jusqu’en mars.
  //: Delamere: They’ve spelled your name wrong! Who does such a thing?
  Delamere: Ils ont mal écrit votre nom ! Qui fait une chose pareille ? #fe_surprised
  //: Player: The Harbour Office.
  Player: La Capitainerie.
  //: Delamere: I don’t believe I’ve ever called on them.
  Delamere: Je ne crois pas leur avoir jamais rendu visite.
-
//: Delamere: It isn’t enough, of course. But I’ll keep it.
Delamere: Cela ne suffit pas, bien sûr. Mais je garde.
//: Delamere: I have your boat, too, and your speech about safety at sea. I’m so fond of the name.
Delamere: J’ai aussi votre discours sur la sécurité en mer. Et votre barque : j’aime tant son nom.
//: Player: We needn’t mention the name.
Player: Le nom, on n’est pas obligées d’en parler. #fe_shy

CMD LockCloset
CMD ForceWearOutfit wz2_nineteen
CMD ForceWearBag default
CMD ChangeRecallMode 1
CMD PlayMusic herring
CMD FadeToBG shore
//: Narrator: Ten summers ago. You’ve built a boat, and the whole harbour has come to look.
Narrator: Il y a dix étés. Vous avez construit une barque, et tout le port est venu voir.
//: Player: Safety at sea is a matter of preparation.
Player: La sécurité en mer est une question de préparation. #fe_happy
//: Narrator: You’ve packed a rope, a lantern and a pair of dry socks. They’re much too big for you.
Narrator: Vous avez prévu une corde, une lanterne et des chaussettes sèches. Elles sont bien trop grandes pour vous.
//: Narrator: At the word “preparation”, the boat begins to sink.
Narrator: Au mot « préparation », la barque commence à couler.
//: Player: Questions at the end, please.
Player: Les questions à la fin, s’il vous plaît.
//: Narrator: The boy who held the bottle jumps in after you. His cap is much too big for him.
Narrator: Le garçon qui tenait la bouteille saute à l’eau derrière vous. Son bonnet est bien trop grand pour lui.
CMD ChangeRecallMode 0
CMD PlayMusic undertow
CMD FadeToBG stairs
CMD ForceWearFormerOutfit
{somePreviousBag:
- "basket":
  CMD ForceWearBag basket
- "moon":
  CMD ForceWearBag moon
}
CMD UnlockCloset

//: Delamere: And the socks.
Delamere: Et les chaussettes. #fe_sad
//: Narrator: Only when you get up do you notice that you’ve been sitting in the sea.
Narrator: C’est en vous levant que vous le remarquez : vous étiez assise dans la mer.

CMD PlayMusic lamplight
CMD FadeToBG kitchen
CMD Breadcrumb 3
//: Narrator: On the kitchen door hangs a card, on a string. He has been reading it for a while.
Narrator: À la porte de la cuisine, un écriteau pend à une ficelle. Votre invité le lit depuis un bon moment.
//: Star: “Back soon.” Whose is that?
Star: « À tout de suite. » C’est de qui ?
//: Player: My father’s. He hung it up whenever he rowed out.
Player: De mon père. Il l’accrochait chaque fois qu’il sortait en mer.
//: Star: How long is soon?
Star: C’est quand, tout de suite ?
//: Player: I’ll tell you when I know.
Player: Je te dirai quand je saurai.
//: Star: Where I come from, it’s after the next ice age.
Star: Chez moi, c’est après la prochaine glaciation.
//: Player: Are you hungry?
Player: Tu as faim ?
//: Star: Is it supper?
Star: C’est le souper ?
//: Player: It’s four in the morning.
Player: Il est quatre heures du matin.
//: Star: Then we’re late.
Star: Alors nous sommes en retard.
//: Narrator: You put the soup on. You’re wet to the hips, so you change. It has something to do with the visitor.
Narrator: La soupe chauffe. Vous êtes trempée jusqu’aux hanches, alors vous vous changez. Cela a un peu à voir avec le visiteur.
CMD OpenCloset late sl1_jersey dressed
{dressed:
- "sl2_velvet":
  //: Star: Is it an emergency?
  Star: C’est une urgence ? #fe_surprised
  //: Player: The soup might burn.
  Player: La soupe pourrait brûler. #fe_shy
- "sl1_wrap":
  //: Star: Is that what one wears for soup?
  Star: C’est ce qu’on met pour la soupe ?
  //: Player: It was on top.
  Player: C’était sur le dessus de la pile. #fe_shy
- else:
  //: Star: You’ve changed.
  Star: Tu t’es changée.
  //: Player: It’s only a jersey.
  Player: Ce n’est qu’un chandail.
  //: Star: This one has both elbows.
  Star: Celui-ci a ses deux coudes. #fe_shy
}
//: Star: Is supper always like this?
Star: C’est toujours comme ça, le souper ?
//: Player: No. Usually I read the salt.
Player: Non. D’habitude, je lis le paquet de sel.
//: Narrator: You eat slowly. As long as there’s something on the plates, nobody has to get up.
Narrator: Vous mangez lentement. Tant qu’il y a quelque chose dans les assiettes, personne n’est obligé de se lever.
//: Star: What comes after supper?
Star: Qu’est-ce qu’il y a, après le souper ?
//: Player: The washing-up.
Player: La vaisselle.
//: Star: And after that?
Star: Et après ?
//: Player: February. Everybody gets a cold. Then one paints the railing.
Player: Février. Tout le monde s’enrhume. Ensuite, on repeint la rambarde.
//: Star: What colour?
Star: De quelle couleur ?
//: Player: White. It never lasts.
Player: En blanc. Ça ne tient jamais.
//: Narrator: He nods, as if he were learning it by heart.
Narrator: Il hoche la tête, comme s’il apprenait cela par cœur.
//: Star: If your father came home, what would you say to him?
Star: Si ton père rentrait, qu’est-ce que tu lui dirais ?
//: Player: Wipe your feet.
Player: Essuie tes pieds.
//: Star: And what do people say when they’d like to stay?
Star: Et que disent les gens, quand ils voudraient rester ?
//: Player: They say: “Is there any more soup?”
Player: Ils disent : « Il reste de la soupe ? »
//: Narrator: He thinks about it.
Narrator: Il réfléchit.
//: Star: Is there any more soup?
Star: Il reste de la soupe ? #fe_shy
//: Player: Yes.
Player: Oui. #fe_shy
//: Narrator: At six you get up for the salt. On the way, you put the clock back by fifty minutes.
Narrator: À six heures, vous vous levez pour prendre le sel. Au passage, vous retardez la pendule de cinquante minutes.

CMD PlayMusic undertow
CMD Breadcrumb 4
{scolded_sea:
  //: Delamere: Only ten past five? I do beg your pardon. After what you said, I go by the clock.
  Delamere: Cinq heures dix seulement ? Je vous demande pardon. Depuis vos remarques, je me règle sur la pendule. #fe_shy
  //: Narrator: She sits down again. In the whole harbour, the tide waits.
  Narrator: Elle se rassied. Dans tout le port, la marée attend.
  //: Star: Is there any more soup?
  Star: Il reste de la soupe ? #fe_happy
  //: Narrator: It’s the best fifty minutes that anybody ever got for shouting.
  Narrator: Ce sont les cinquante plus belles minutes qu’on ait jamais gagnées à crier.
- else:
  //: Delamere: I go by the moon, dear. But it was a sweet thought.
  Delamere: Je me règle sur la lune, ma chère. Mais l’intention était charmante.
}
//: Narrator: Then, in all the cups, the tea begins to lean the other way.
Narrator: Puis, dans toutes les tasses, le thé se met à pencher de l’autre côté.
CMD TimerStart 10 3
//: Delamere: Well, my dears? Whom do I leave you?
Delamere: Eh bien, mes amis ? Lequel vais-je vous laisser ?
//: “My father.”
* [FREE sl3_father « Mon père. »]
  ~ wanted = "father"
  //: Player: My father.
  Player: Mon père. #fe_sad
  //: Star: Yes. That’s what I’d have said.
  Star: Oui. C’est ce que j’aurais dit.
  //: Narrator: He says it at once. It must have been ready all night.
  Narrator: Il a répondu aussitôt. La phrase devait être prête depuis hier soir.
//: “My guest.”
* [FREE sl3_star « Mon invité. »]
  ~ wanted = "star"
  //: Player: Him. He hasn’t finished.
  Player: Lui. Il n’a pas fini. #fe_angry
  //: Star: Me? Is that mine to keep?
  Star: Moi ? Ça, je peux le garder ? #fe_surprised
  //: Narrator: Then he looks at the fourth cup. It’s still full.
  Narrator: Puis il regarde la quatrième tasse. Elle est toujours pleine.
//: Say nothing
* [FREE sl3_nobody Ne rien dire]
  //: Narrator: You say nothing. You’ve had eleven winters to practise.
  Narrator: Vous ne dites rien. Vous avez eu onze hivers pour vous entraîner.
  //: Delamere: Quite right. It’s a dreadful question.
  Delamere: Vous avez raison. C’est une question affreuse.
-
//: Star: I’ve been practising, with the tea.
Star: Je me suis entraîné, avec le thé. #fe_sad
//: Player: And?
Player: Et ?
//: Star: It’s still terrible. I’d have needed another forty years.
Star: Il est toujours infect. Il m’aurait fallu quarante ans de plus.
//: Narrator: You look for an answer. All you can find is the bread knife.
Narrator: Vous cherchez une réponse. Vous ne trouvez que le couteau à pain.
//: Star: It’s dark on the stairs, madam. May I light you down?
Star: Il fait noir dans l’escalier, madame. Puis-je vous éclairer ?
//: Delamere: How charming. People mostly run.
Delamere: Comme c’est charmant. D’habitude, on court. #fe_happy
{hands:
- "glove":
  //: Narrator: He takes off your father’s glove and lays it beside the other. Now there are two.
  Narrator: Il retire le gant de votre père et le pose à côté de l’autre. Maintenant, il y en a deux.
- "mittens":
  //: Narrator: He puts on your mittens, the one with the thumb and the one without.
  Narrator: Il enfile vos moufles, celle qui a un pouce et celle qui n’en a pas.
- else:
  //: Narrator: He puts both hands into the tea cosy, like a countess who has to leave early.
  Narrator: Il glisse les deux mains dans le couvre-théière, comme une comtesse qui doit partir tôt.
}
{star_name == player_name:
  //: Narrator: He leaves his spoon beside yours.
  Narrator: Il laisse sa cuillère à côté de la vôtre.
- else:
  //: Narrator: He leaves his spoon. The spoon stays here; you told him so yourself.
  Narrator: Il laisse sa cuillère. La cuillère reste ici : c’est vous qui l’aviez dit.
}
//: Narrator: On the way out, he straightens the card on the door.
Narrator: En sortant, il redresse l’écriteau sur la porte.
CMD PanToBG stairs
//: Star: Forty. Thirty-nine. Thirty-eight.
Star: Quarante. Trente-neuf. Trente-huit.
//: Player: That’s far enough! She knows the way!
Player: Pas plus loin ! Elle connaît le chemin ! #fe_angry
//: Star: Thirty-seven.
Star: Trente-sept.
//: Narrator: His light goes round the bend. The wall keeps it for a moment.
Narrator: Sa lumière disparaît au tournant. Le mur la garde encore un instant.
//: Count with him
* [FREE sl3_count Compter avec lui]
  ~ counted = true
  //: Player: Thirty-six.
  Player: Trente-six.
  //: Star: Thirty-five.
  Star: Trente-cinq.
  //: Narrator: So you go down together, taking turns. The last stair is his.
  Narrator: Vous descendez ainsi ensemble, chacun une marche sur deux. La dernière est pour lui.
//: Run after him
* [FREE sl3_run Courir après lui]
  //: Narrator: You get as far as stair nineteen. There the water stands, upright, like a door.
  Narrator: Vous arrivez à la dix-neuvième marche. L’eau est là, debout, comme une porte.
  //: Narrator: You knock. After a while, somebody knocks back.
  Narrator: Vous frappez. Au bout d’un moment, quelqu’un frappe de l’autre côté.
-
//: Narrator: Then the sea goes down, stair by stair, like the hem of a dress. And nobody’s counting.
Narrator: Puis la mer descend, marche après marche, comme la traîne d’une robe. Et plus personne ne compte.
//: Narrator: The soup’s still on the fire. You don’t move.
Narrator: La soupe est toujours sur le feu. Vous ne bougez pas.
//: Narrator: Boots. They’re coming up, heavy and wet. Somebody is humming.
Narrator: Des bottes. Elles montent, lourdes, mouillées. Quelqu’un fredonne.
//: Narrator: He leaves out the last note.
Narrator: Il saute la dernière note.
//: Father: I can smell it from here.
Father: Je la sens d’ici. #fe_happy
-> END
