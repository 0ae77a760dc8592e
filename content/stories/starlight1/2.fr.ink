// Salt & Starlight, chapter 2: How to Hide a Star

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "Narrateur"
CONST Star = "VAR star_name"
//: Pim
CONST Pim = "Pim"
//: Mrs. Delamere
CONST Delamere = "Madame Delamer"

//: Ida
VAR player_name = "Ida"
//: Otto
VAR star_name = "Otto"

// From chapter 1: what he wears on his hands ("glove", "mittens", "cosy"), and whether he knows whose chair it is.
VAR net_cut = false
VAR hands = "mittens"
VAR told_truth = false

// Chapter 3 remembers how they came to the table.
VAR asked_to_stay = false

VAR is_switch = false
VAR scolded_sea = false

CMD PlayMusic herring
// Whoever reads this again may still wear the clothes of later chapters.
{outfit != "sl1_wrap":
  CMD ForceWearOutfit sl1_jersey
}
CMD ForceWearBag default
CMD FadeToBG kitchen
//: Narrator: Pim needs ten minutes to row over. You’ve spent nine looking for a lid that fits a man.
Narrator: Pim met dix minutes à traverser. Vous en avez passé neuf à chercher un couvercle à la taille d’un homme.
//: Player: This lady. What does she want with you?
Player: Cette dame, qu’est-ce qu’elle vous veut ?
//: Star: We met on my way down. Very briefly.
Star: Nous nous sommes croisés pendant ma descente. Très brièvement.
//: Player: Whatever happens, don’t laugh.
Player: Quoi qu’il arrive, ne riez pas.
//: Star: Then don’t be funny.
Star: Alors ne soyez pas drôle.
//: Player: I’m never funny.
Player: Je ne suis jamais drôle. #fe_angry
CMD TimerStart 10 3
//: Narrator: His ears light up. Somebody knocks.
Narrator: Ses oreilles s’allument. On frappe.
//: Into the cupboard
* [FREE sl2_jam Dans le placard]
  //: Pim: Evening! Your cupboard’s shining.
  Pim: Bonsoir ! Ton placard brille.
  //: Player: That’s the jam.
  Player: C’est la confiture.
  //: Pim: It just got brighter!
  Pim: Ça vient de briller plus fort ! #fe_surprised
  //: Player: It’s plum.
  Player: C’est de la mirabelle.
  //: Narrator: Pim opens the cupboard. Your guest is sitting among the jars with a spoon.
  Narrator: Pim ouvre le placard. Votre invité est assis entre les bocaux, une cuillère à la main.
  //: Player: My cousin. A distant one.
  Player: Mon cousin. Un cousin éloigné.
  //: Star: Very.
  Star: Très.
//: Up to the lamp
* [FREE sl2_up En haut, avec la lampe]
  //: Pim: Evening! What’s wrong with your lamp? It gets brighter when you talk.
  Pim: Bonsoir ! Qu’est-ce qu’elle a, ta lampe ? Elle brille plus fort quand tu parles.
  //: Player: Nonsense.
  Player: N’importe quoi.
  //: Pim: There!
  Pim: Là ! #fe_surprised
  //: Player: That’s my cousin. He’s up there, and he thinks I’m funny.
  Player: C’est mon cousin. Il est là-haut, et il me trouve drôle.
  //: Pim: You?
  Pim: Toi ?
  //: Star: Very. I had to hold on to the railing.
  Star: Très. J’ai dû me tenir à la rambarde.
//: Think about it
* [FREE sl2_still Réfléchir]
  ~ is_switch = true
  //: Narrator: You think, with the lid in your hand. He opens the door himself.
  Narrator: Vous réfléchissez, le couvercle à la main. Il va ouvrir lui-même.
  //: Star: Good evening. I’m the light.
  Star: Bonsoir. Je suis la lumière.
  //: Pim: Which light?
  Pim: Quelle lumière ? #fe_surprised
  //: Player: The new one. From the Harbour Office. He’s the switch.
  Player: La nouvelle. De la Capitainerie. C’est l’interrupteur.
  //: Pim: I thought it would be smaller.
  Pim: Je le voyais plus petit.
-
//: Pim: Where’s the lady? She got out before I’d thrown the rope.
Pim: Où est la dame ? Elle a débarqué avant que j’aie lancé l’amarre.
//: Player: Nobody came in.
Player: Personne n’est entré.
//: Pim: And since when is the sea on your stairs? I’ve tied up to your banister!
Pim: Et depuis quand tu as la mer dans l’escalier ? Je suis amarré à ta rampe !
CMD PlayMusic undertow
CMD PanToBG stairs
//: Narrator: Wet footprints come up the stairs, small, with good heels.
Narrator: Des pas mouillés montent l’escalier, petits, avec de jolis talons.
//: Narrator: On the ninth stair they stop. None go back down.
Narrator: À la neuvième marche, ils s’arrêtent. Aucun ne redescend.
//: Star: Nine. Already.
Star: Neuf. Déjà.
CMD ChangeInnerMonologueMode 1
//: Player: He counts stairs the way I count coal in February.
Player: Il compte les marches comme je compte le charbon en février.
CMD ChangeInnerMonologueMode 0
//: Pim: I haven’t seen a thing. I won’t tell a soul.
Pim: Moi, je n’ai rien vu. Je ne dirai rien à personne.

CMD PlayMusic herring
CMD FadeToBG kitchen
CMD Breadcrumb 1
//: Narrator: On Tuesday two boats come to look at your window. On Wednesday Pim sells tickets.
Narrator: Mardi, deux barques viennent voir votre fenêtre. Mercredi, Pim vend des billets.
//: Player: From now on we’re boring. I’ll read you the tide tables.
Player: À partir de maintenant, nous sommes ennuyeux. Je vais vous lire les horaires des marées.
//: Star: Please.
Star: Je vous en prie.
//: Player: Tuesday, high water at ten past four. Wednesday, at five.
Player: Mardi, pleine mer à quatre heures dix. Mercredi, à cinq heures.
//: Star: Later every day?
Star: Chaque jour plus tard ? #fe_surprised
//: Player: Every day.
Player: Chaque jour.
//: Star: And nobody has ever had a word with it?
Star: Et personne ne lui en a jamais touché un mot ? #fe_happy
//: Narrator: You could thread a needle by him. Out on the water, somebody claps.
Narrator: À sa lueur, on enfilerait une aiguille. Au large, quelqu’un applaudit.
//: Player: That wasn’t a joke!
Player: Ce n’était pas une blague ! #fe_angry
//: Star: You read it out like a bill.
Star: Vous lisez ça comme une facture. #fe_happy
//: Narrator: To calm down, he goes to cut some bread. He opens the bread tin.
Narrator: Pour se calmer, il va couper du pain. Il ouvre la boîte à pain.
CMD ShowItem letter
{is_switch:
  //: Star: It says here that I begin in March.
  Star: Il est écrit ici que je commence en mars.
- else:
  //: Star: What is a switch?
  Star: Qu’est-ce qu’un interrupteur ?
}
//: Player: A switch does what I do. It just doesn’t eat.
Player: Un interrupteur fait ce que je fais. Seulement, il ne mange pas.
//: Star: Does it know the word?
Star: Il connaît le mot ?
//: Player: No.
Player: Non. #fe_sad
//: Star: Then it’s only a light.
Star: Alors ce n’est qu’une lumière.
//: Narrator: He puts the letter back under the bread, exactly as it was.
Narrator: Il remet la lettre sous le pain, exactement comme elle était.

//: Narrator: At night he glows when he dreams. You sit by him and read. It’s your second book.
Narrator: La nuit, il luit quand il rêve. Assise à côté de lui, vous lisez. Vous en êtes au deuxième livre.
//: Narrator: On Thursday the post boat comes. The sea is on stair thirty, and it’s low water.
Narrator: Jeudi, le bateau-poste arrive. La mer est à la trentième marche, et c’est marée basse.
//: Pim: Post boat! Is he coming with me?
Pim: Courrier ! Il part avec moi ?
//: Player: You’re full.
Player: Tu es complet.
//: Pim: I’ve got one sack of onions!
Pim: J’ai un sac d’oignons !
//: Player: That’s what I mean.
Player: C’est bien ce que je dis. #fe_shy
//: Pim: Then bring him up to the observatory tonight. They’ve turned the telescope round.
Pim: Alors amène-le ce soir à l’observatoire. Ils ont retourné le télescope.
//: Pim: For eighty years it’s looked at the moon. Now it looks at your kitchen. I sell buns.
Pim: Quatre-vingts ans qu’il regardait la lune. Maintenant, il regarde ta cuisine. Je vends des brioches.
//: Player: So I’m replacing the moon. I’d better change.
Player: Je remplace donc la lune. Je ferais mieux de me changer.
CMD OpenCloset seen sl2_suit
//: Narrator: Your hair has had no plans since October.
Narrator: Vos cheveux n’ont rien eu de prévu depuis octobre.
CMD OpenHairCloset seen long
//: Star: One doesn’t come with empty hands.
Star: On ne vient pas les mains vides.
CMD OpenBagCloset seen basket
{bag == "" or bag == "default":
  //: Player: I’m bringing you.
  Player: Je viens avec vous. #fe_shy
- else:
  //: Star: What’s in it?
  Star: Qu’y a-t-il dedans ?
  //: Player: Potatoes.
  Player: Des pommes de terre. #fe_shy
}

CMD FadeToBG dome
CMD Breadcrumb 2
//: Narrator: Thirty people turn round. Then they take a great interest in the moon.
Narrator: Trente personnes se retournent. Puis elles se prennent de passion pour la lune.
{isPremiumOutfitOn:
  //: Pim: You own a thing like that?
  Pim: Tu as ça chez toi ? #fe_surprised
  //: Player: It’s for emergencies.
  Player: C’est pour les urgences.
- else:
  //: Pim: You’ve combed your hair! Who’s died?
  Pim: Tu t’es coiffée ! Qui est mort ?
  //: Player: Nobody yet.
  Player: Pour l’instant, personne.
}
//: Star: Good evening, everybody. I’m extremely dull.
Star: Bonsoir à tous. Je suis extrêmement ennuyeux.
//: Narrator: He explains to them how a stone cools. Soon they’re discussing the price of cod.
Narrator: Il leur explique comment une pierre refroidit. Bientôt, on discute du prix de la morue.
//: Player: You were wonderful. I nearly fell asleep.
Player: Vous avez été merveilleux. J’ai failli m’endormir. #fe_happy
CMD ShowNotice sl2_free
//: Star: Careful. My ears.
Star: Attention. Mes oreilles.
//: Let him show you his street
* [PRICE_TIER 100 ID sl2_street Le laisser vous montrer sa rue]
  CMD PlayMusic lamplight
  CMD PanToBG terrace
  //: Star: The red one sulks. Those two haven’t spoken since there was ice here.
  Star: La rouge boude. Ces deux-là ne se parlent plus depuis la dernière glaciation.
  //: Player: And who lives next to you?
  Player: Et qui habite à côté de chez vous ?
  //: Star: Nobody. So one looks down.
  Star: Personne. Alors on regarde en bas.
  //: Player: What is there to see?
  Player: Et qu’est-ce qu’on y voit ? #fe_shy
  //: Star: A woman who swears at the gulls. Then she feeds them.
  Star: Une femme qui insulte les mouettes. Ensuite, elle les nourrit.
  //: Narrator: Thirty people are looking at the moon. He isn’t.
  Narrator: Trente personnes regardent la lune. Pas lui.
  CMD PanToBG dome
//: Look at your own kitchen
* [FREE sl2_look Regarder votre propre cuisine]
  //: Pim: That’s three coins.
  Pim: C’est trois sous.
  //: Player: It’s my kitchen!
  Player: C’est ma cuisine !
  //: Pim: Two, then.
  Pim: Bon, deux.
-
//: Narrator: You put your eye to the telescope. There’s your stove. There’s your table.
Narrator: Vous collez l’œil au télescope. Voilà votre poêle. Voilà votre table.
//: Player: There’s somebody at my table.
Player: Il y a quelqu’un à ma table. #fe_surprised
//: Star: Is she drinking the tea?
Star: Est-ce qu’elle boit le thé ?
//: Player: She’s pouring herself a second cup.
Player: Elle s’en ressert une tasse.
//: Star: Then it’s her.
Star: Alors c’est elle. #fe_sad
CMD PlayMusic undertow
{told_truth:
  //: Star: You told me whose chair it was. So I’ll tell you something, too.
  Star: Vous m’avez dit à qui était la chaise. Je vais donc vous dire quelque chose, moi aussi.
  //: Star: Look over the harbour mouth. What do you see?
  Star: Regardez au-dessus de l’entrée du port. Que voyez-vous ?
  //: Player: Nothing. There’s a hole.
  Player: Rien. Il y a un trou.
  //: Star: That’s me. I’m not one of the small ones.
  Star: C’est moi. Je ne suis pas une des petites.
- else:
  //: Pim: Has anybody looked up since Monday? There’s a hole over the harbour mouth!
  Pim: Quelqu’un a levé les yeux, depuis lundi ? Il y a un trou au-dessus de l’entrée du port !
  //: Narrator: You look at your guest. He looks at his bun.
  Narrator: Vous regardez votre invité. Il regarde sa brioche.
  //: Player: You said that nobody would miss you.
  Player: Vous disiez que vous ne manqueriez à personne. #fe_angry
  //: Star: You said that it was my chair.
  Star: Vous disiez que c’était ma chaise.
}
//: Pim: The Nail’s gone! The whole coast comes home by that star!
Pim: Le Clou a disparu ! C’est l’étoile qui ramène toute la côte au port ! #fe_surprised
//: Player: You left a whole coast for potatoes?
Player: Vous avez planté là toute une côte pour des pommes de terre ? #fe_angry
//: Star: Everybody looks at me to find the way home. Nobody ever asked me in.
Star: Tout le monde me regarde pour retrouver sa maison. Personne ne m’a jamais dit d’entrer.
//: Pim: The Marigold’s out there, with six people! One’s my sister!
Pim: La Marguerite est en mer, avec six personnes ! Dont ma sœur !
//: Player: She has my lamp.
Player: Elle a ma lampe.
//: Pim: Your lamp shows her the reef. The Nail shows her the gap!
Pim: Ta lampe lui montre le récif. Le Clou lui montre la passe !
//: Player: Then shine. Now.
Player: Alors brillez. Tout de suite. #fe_angry
//: Star: I can’t. You’re looking at me as if I were the Harbour Office.
Star: Je ne peux pas. Vous me regardez comme si j’étais la Capitainerie. #fe_sad

CMD FadeToBG lamp
CMD Breadcrumb 3
//: Narrator: Thirty-five stairs are under water. You run up the others.
Narrator: Trente-cinq marches sont sous l’eau. Vous montez les autres en courant.
//: Narrator: The kitchen is empty. She has washed her cup and turned it over to dry.
Narrator: La cuisine est vide. La dame a lavé sa tasse et l’a retournée pour qu’elle sèche.
//: Star: I can’t do it to order. I’m not a switch.
Star: Je ne sais pas le faire sur commande. Je ne suis pas un interrupteur. #fe_sad
CMD ChangeInnerMonologueMode 1
//: Player: Eleven years without an audience. And now six people drown if I’m not funny.
Player: Onze ans sans public. Et là, si je ne suis pas drôle, six personnes se noient.
CMD ChangeInnerMonologueMode 0
//: Player: Then listen.
Player: Alors écoutez.
//: Tell him how your boat sank
* [FREE sl2_boat Lui raconter votre naufrage]
  //: Player: I launched it with a speech about safety at sea.
  Player: Ma barque, je l’ai mise à l’eau avec un discours sur la sécurité en mer.
  //: Player: I was standing in it.
  Player: J’étais debout dedans.
  //: Star: And?
  Star: Et ?
  //: Player: I finished the speech.
  Player: J’ai terminé le discours.
//: Shout at the sea
* [FREE sl2_tides Gronder la mer]
  ~ scolded_sea = true
  //: Narrator: You lean over the railing.
  Narrator: Vous vous penchez par-dessus la rambarde.
  //: Player: Fifty minutes late! Every single day! Haven’t you got a clock?
  Player: Cinquante minutes de retard ! Tous les jours ! Vous n’avez pas de montre ? #fe_angry
  //: Narrator: Below you a wave stops halfway up the rock. It seems to be thinking it over.
  Narrator: En bas, une vague s’arrête à mi-hauteur du rocher. Elle a l’air de réfléchir.
  //: Star: You’ve embarrassed it.
  Star: Vous lui avez fait honte. #fe_happy
//: Dance with him
* [PRICE_TIER 2 ID sl2_dance Danser avec lui]
  CMD PlayMusic lamplight
  //: Player: Give me your hands. I can’t dance.
  Player: Donnez-moi vos mains. Je ne sais pas danser.
  //: Star: Nor can I. I’ve never moved.
  Star: Moi non plus. Je n’ai jamais bougé.
  //: Narrator: The gallery is as narrow as a shelf. You both begin with the same foot.
  Narrator: La galerie est étroite comme une étagère. Vous partez tous les deux du même pied.
  //: Star: Ow.
  Star: Aïe.
  //: Player: That was me leading.
  Player: C’était moi qui menais.
  //: Narrator: You hum your father’s tune, with the last note. He counts. He stops counting.
  Narrator: Vous fredonnez l’air de votre père, avec la dernière note. Il compte. Il ne compte plus.
  //: Narrator: There’s light between your fingers.
  Narrator: Il y a de la lumière entre vos doigts.
  //: Player: But you’re not laughing.
  Player: Mais vous ne riez pas. #fe_surprised
  //: Star: No. It seems there’s another way.
  Star: Non. Il semble qu’il y ait un autre moyen. #fe_happy
-
//: Narrator: For a minute it’s day. Down in the bay every rock has a shadow.
Narrator: Pendant une minute, il fait jour. En bas, dans la baie, chaque rocher a son ombre.
//: Narrator: Between two of them there’s a gap. A small boat turns its nose and comes through.
Narrator: Entre deux rochers, il y a la passe. Un petit bateau tourne le nez et s’y glisse.
CMD ChangePhoneMode 1
//: Pim: She’s through! She’s swearing! She’s fine!
Pim: Elle est passée ! Elle jure ! Elle va bien ! #fe_happy
{is_switch:
  //: Pim: So that’s the switch? We’ll take it!
  Pim: Alors c’est ça, l’interrupteur ? On le prend !
  //: Player: He eats, though.
  Player: Seulement, il mange.
- else:
  //: Pim: The whole quay can see him. Is that your cousin?
  Pim: Tout le quai le voit. C’est ton cousin ?
  //: Player: On my mother’s side.
  Player: Du côté de ma mère.
}
CMD ChangePhoneMode 0
//: Star: There’ll be a boat tomorrow, too. Somebody has to be the Nail.
Star: Demain aussi, il y aura un bateau. Il faut bien que quelqu’un soit le Clou.
//: Star: I could go back up. Or stand here, if you’re funny every night.
Star: Je pourrais remonter. Ou me tenir ici, si vous êtes drôle tous les soirs.
//: Ask him to stay
* [FREE sl2_stay Lui demander de rester]
  ~ asked_to_stay = true
  //: Player: Stay. I have eleven years of jokes that nobody’s heard.
  Player: Reste. J’ai onze ans de blagues que personne n’a entendues.
  //: Star: Are they good?
  Star: Elles sont bonnes ?
  //: Player: The gulls brought most of them back.
  Player: Les mouettes en ont rapporté la plupart. #fe_shy
  //: Narrator: He takes your hand. You go down to warm up the soup.
  Narrator: Il vous prend la main. Vous descendez réchauffer la soupe.
//: Send him home
* [FREE sl2_go Le renvoyer chez lui]
  //: Player: Go home. They need you up there.
  Player: Rentre. On a besoin de toi, là-haut. #fe_sad
  //: Star: And you?
  Star: Et toi ?
  //: Player: I’m getting a switch.
  Player: Moi, j’aurai un interrupteur.
  //: Narrator: He nods. Home is up. He goes down.
  Narrator: Il hoche la tête. Chez lui, c’est en haut. Il descend.
  //: Narrator: The tape is off. In your kitchen, somebody is humming.
  Narrator: La bande est arrêtée. Dans votre cuisine, quelqu’un fredonne.
-
CMD PlayMusic undertow
CMD FadeToBG kitchen
//: Narrator: The sea is at the kitchen door. At your table sits a lady in pearls.
Narrator: La mer est à la porte de la cuisine. À votre table est assise une dame en vert d’eau.
//: Delamere: Good evening. What a very dry house.
Delamere: Bonsoir. Comme cette maison est sèche. #hidden_name
//: Delamere: Delamere. I live all round you.
Delamere: Delamer. J’habite tout autour de chez vous.
{scolded_sea:
  //: Delamere: I’m told that I’m late. I came as fast as I could.
  Delamere: On me dit que je suis en retard. J’ai fait aussi vite que j’ai pu.
}
//: Delamere: I took the liberty. Your tea is excellent.
Delamere: Je me suis permis. Votre thé est excellent. #fe_happy
{bag == "shell":
  //: Delamere: And you’ve found my handbag. How kind.
  Delamere: Et vous avez retrouvé mon sac. Comme c’est aimable. #fe_happy
}
{asked_to_stay:
  //: Star: I was going to tell you about her.
  Star: J’allais te parler d’elle. #fe_sad
- else:
  //: Star: I was just leaving.
  Star: J’allais partir. #fe_sad
}
//: Delamere: Whatever falls into me is mine. I’ve never made an exception.
Delamere: Ce qui tombe en moi est à moi. Je n’ai jamais fait d’exception.
//: Player: He was in my net.
Player: Il était dans mon filet. #fe_angry
{net_cut:
  //: Delamere: The one you cut? I’ve kept the pieces.
  Delamere: Celui que vous avez coupé ? J’en ai gardé les morceaux.
- else:
  //: Delamere: And where was your net?
  Delamere: Et votre filet, où était-il ?
}
//: Delamere: But one doesn’t come with empty hands.
Delamere: Mais on ne vient pas les mains vides.
CMD ShowItem wetglove
//: Narrator: A man’s glove. The left one. It’s wet, and it’s warm.
Narrator: Un gant d’homme. Le gauche. Il est mouillé, et il est chaud.
{hands == "glove":
  //: Delamere: I see the young man is wearing the other.
  Delamere: Je vois que ce jeune homme porte l’autre.
- else:
  //: Delamere: The other one hangs above your stove, I believe.
  Delamere: L’autre pend au-dessus de votre poêle, il me semble.
}
//: Narrator: She stirs her tea and hums. She leaves out the last note.
Narrator: Elle remue son thé et fredonne. Elle saute la dernière note.
//: Delamere: He says he’s sorry he’s late for supper.
Delamere: Il vous demande pardon. Il est en retard pour le souper.
{asked_to_stay:
  //: Narrator: Beside you, a hand lets go of yours.
  Narrator: À côté de vous, une main lâche la vôtre.
- else:
  //: Narrator: You sent him away. Now you’re holding on to his sleeve.
  Narrator: Vous l’avez renvoyé. Et maintenant, vous le retenez par la manche.
}
-> END
