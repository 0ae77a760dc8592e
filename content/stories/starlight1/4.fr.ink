// Salt & Starlight, chapter 4: Late for Supper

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

// From the chapters before
VAR net_cut = false
VAR hands = "mittens"
VAR told_truth = false
VAR is_switch = false
VAR scolded_sea = false
VAR words_back = false
VAR button = false
VAR gave = "tea"
VAR wanted = "nobody"
VAR counted = false

// The second book remembers this.
VAR knot_opens = false  // tied him up with a knot that he can open

VAR evening = ""        // what she wore when the sea came to supper

CMD PlayMusic lamplight
// Whoever reads this again may still wear the clothes of later chapters.
{outfit == "wz2_nineteen" or outfit == "wz1_countess":
  CMD ForceWearOutfit sl1_jersey
}
CMD FadeToBG kitchen
//: Narrator: Your father has been at the bottom of the sea for eleven winters. Now he’s in the doorway, dripping.
Narrator: Votre père a passé onze hivers au fond de la mer. Maintenant, il goutte sur le seuil de la cuisine.
//: Player: Wipe your feet.
Player: Essuie tes pieds. #fe_sad
//: Narrator: He wipes his feet.
Narrator: Il essuie ses pieds.
//: Father: I’m sorry I’m late for supper.
Father: Pardon, je suis en retard pour le souper.
//: Player: A little.
Player: Un peu.
//: Father: You look tired.
Father: Tu as l’air fatiguée.
//: Player: I waited up.
Player: J’attendais que tu rentres.
//: Father: For ten minutes?
Father: Pendant dix minutes ? #fe_happy
//: Player: They were long ones.
Player: Elles étaient longues.
{told_truth:
  //: Narrator: He sits down on his chair. Your guest always left it free.
  Narrator: Il s’assied sur sa chaise. Votre invité l’a toujours laissée libre.
- else:
  //: Father: Somebody’s kept my chair warm.
  Father: On m’a gardé ma chaise au chaud. #fe_surprised
}
//: Narrator: You’d like to touch his sleeve. You pass him the salt.
Narrator: Vous voudriez toucher sa manche. Vous lui passez le sel.
//: Father: It’s burned.
Father: La soupe a brûlé.
//: Player: It isn’t!
Player: Mais non ! #fe_sad
//: Father: Exactly as I left it.
Father: Exactement comme je l’ai laissée. #fe_happy
//: Father: Did anything happen while I was out?
Father: Il s’est passé quelque chose, en mon absence ?
//: Player: Coal’s gone up.
Player: Le charbon a augmenté.
//: Father: In ten minutes?
Father: En dix minutes ?
//: Narrator: He eats three plates. Then he gets up and reaches for the card on the door.
Narrator: Il mange trois assiettes. Puis il se lève et tend la main vers l’écriteau de la porte.
//: Father: I’m back. This can come down.
Father: Je suis rentré. On peut l’enlever.
//: Player: Leave it up.
Player: Laisse-le.
//: Father: What for? Who else is out?
Father: Pour quoi faire ? Qui est encore dehors ?
//: Narrator: Beside his plate lies another spoon. It’s still warm.
Narrator: À côté de son assiette, il y a une autre cuillère. Elle est encore chaude.
//: “Nobody.”
* [FREE sl4_nobody « Personne. »]
  //: Player: Nobody.
  Player: Personne.
  //: Father: Nobody’s spoon is still warm.
  Father: La cuillère de Personne est encore chaude.
  //: Player: He’s only just put it down.
  Player: Il vient à peine de la poser. #fe_sad
//: “A guest.”
* [FREE sl4_guest « Un invité. »]
  //: Player: A guest. He lit somebody down the stairs.
  Player: Un invité. Il a éclairé quelqu’un dans l’escalier.
  //: Father: Then he’ll be up again in a minute.
  Father: Alors il remonte dans une minute.
  //: Player: It’s a lot of stairs.
  Player: Ça fait beaucoup de marches. #fe_sad
-
//: Narrator: Your father lets go of the card. Then he straightens it.
Narrator: Votre père lâche l’écriteau. Puis il le redresse.

CMD PlayMusic herring
//: Pim: There’s a light under the water! It went right under my boat! I think it waved!
Pim: Il y a une lumière sous l’eau ! Elle est passée sous mon bateau ! Je crois qu’elle m’a fait signe ! #fe_surprised
//: Narrator: Then he sees who’s at the table. He holds on to his cap, though there’s no wind.
Narrator: Puis il voit qui est à table. Il retient son bonnet. Pourtant, il n’y a pas de vent.
//: Father: That’s my cap.
Father: C’est mon bonnet.
//: Narrator: Pim usually asks three things at once. Now he asks nothing.
Narrator: D’habitude, Pim pose trois questions à la fois. Là, il n’en pose aucune.
//: Father: I lent it to a boy, an hour ago. He came up to here.
Father: Je l’ai prêté à un gamin, il y a une heure. Il m’arrivait là.
//: Narrator: He holds his hand beside his belt. He looks at the hand, and then at Pim.
Narrator: Sa main est à hauteur de sa ceinture. Il regarde sa main, puis Pim.
//: Father: How late am I?
Father: J’ai combien de retard ?
//: Player: Eat your soup.
Player: Mange ta soupe. #fe_sad
//: Father: {player_name}.
Father: {player_name}.
//: Player: Eleven winters.
Player: Onze hivers.
//: Narrator: He puts down his spoon. After a while he picks it up again.
Narrator: Il pose sa cuillère. Au bout d’un moment, il la reprend.
//: Father: No wonder it’s burned.
Father: Pas étonnant que la soupe ait brûlé.
//: Pim: I thought you were behind me! I looked round on the quay, and there was only fog.
Pim: Je vous croyais derrière moi ! Sur le quai, je me suis retourné, et il n’y avait que du brouillard. #fe_sad
//: Pim: You wrote “three men” in the log. I was twelve.
Pim: Vous avez écrit « trois hommes » dans le registre. J’avais douze ans.
//: Father: You were rowing.
Father: Tu ramais.
//: Pim: I go out there every night. In case. And I’ve never told anybody! I tell everybody everything!
Pim: J’y retourne toutes les nuits. Au cas où. Et je ne l’ai dit à personne ! Moi qui dis tout à tout le monde ! #fe_sad
//: “I know.”
* [FREE sl4_knew « Je sais. »]
  //: Player: I know.
  Player: Je sais.
  //: Pim: How?
  Pim: Comment tu sais ? #fe_surprised
  //: Player: I knitted that cap. You’ve worn it every Thursday for eleven years.
  Player: Ce bonnet, c’est moi qui l’ai tricoté. Tu le portes tous les jeudis depuis onze ans.
  //: Pim: But you’ve never said a word! You only ever ordered onions!
  Pim: Mais tu n’as jamais rien dit ! Tu commandais des oignons, c’est tout !
//: “Did you have enough light?”
* [FREE sl4_light « Tu avais assez de lumière ? »]
  //: Player: Did you have enough light, out there?
  Player: Tu avais assez de lumière, là-bas ?
  //: Pim: Always! It’s funny. The lamp used to stay with me a little longer than...
  Pim: Toujours ! C’est drôle, d’ailleurs. La lampe restait sur moi un peu plus longtemps que… #fe_surprised
  //: Narrator: He takes a long look at the cap. There’s a ball on top, to cover a hole. You’re bad at endings.
  Narrator: Il ôte son bonnet et le regarde longuement. Dessus, un pompon cache un trou. Vous n’êtes pas douée pour les fins.
  //: Pim: You’ve always known! But you only ever ordered onions!
  Pim: Tu le savais depuis le début ! Et tu commandais des oignons, c’est tout !
-
//: Player: I don’t like onions.
Player: Je n’aime pas les oignons. #fe_shy
//: Narrator: Pim holds out the cap. Your father puts it back on him, and pulls it down over his ears.
Narrator: Pim tend le bonnet. Votre père le lui remet sur la tête et le tire jusqu’aux oreilles.

CMD PlayMusic lamplight
//: Father: She doesn’t give people back. She exchanges them. Who went down for me?
Father: La mer ne rend pas les gens. Elle les échange. Qui est descendu à ma place ?
//: Narrator: You wash the other spoon. Then you wash it again.
Narrator: Vous lavez l’autre cuillère. Puis vous la relavez.
//: Player: Somebody who’d come for supper.
Player: Quelqu’un qui était venu souper. #fe_sad
//: Father: And you let him go without a coat?
Father: Et tu l’as laissé partir sans manteau ? #fe_angry
{words_back:
  //: Narrator: You empty your pocket beside his plate. Eleven small lights go on and off.
  Narrator: Vous videz votre poche à côté de son assiette. Onze petites lumières s’allument, s’éteignent.
  //: Father: This one says “super”.
  Father: Celle-ci dit « soupir ».
  //: Player: I had a fever.
  Player: J’avais de la fièvre.
  //: Narrator: He reads all eleven. It takes him a long time, for such a short word.
  Narrator: Il lit les onze. Il y met longtemps, pour un mot si court.
- else:
  //: Father: She had candles down there. They kept going on and off. I thought it was the draught.
  Father: Elle avait des bougies, en bas. Elles s’éteignaient, se rallumaient. J’ai cru à un courant d’air.
  //: Player: That was me.
  Player: C’était moi. #fe_sad
  //: Narrator: He gets up and looks into the pot. He looks into it for a long time.
  Narrator: Il se lève et regarde dans la marmite. Il y regarde longtemps.
}

CMD FadeToBG lamp
CMD Breadcrumb 1
//: Narrator: At four it gets dark. You take the matches. He takes the coal.
Narrator: À quatre heures, la nuit tombe. Vous prenez les allumettes. Votre père, le charbon.
//: Narrator: Far out, under the water, something goes on and off. Short, short, short. Short, short, long.
Narrator: Au large, sous l’eau, quelque chose s’allume et s’éteint. Trois brèves. Trois longues.
//: Father: Somebody’s hungry.
Father: Quelqu’un a faim.
//: Player: That’s my word.
Player: C’est mon mot. #fe_surprised
//: Narrator: For eleven winters you’ve sent it down. Now it’s coming up.
Narrator: Onze hivers que vous l’envoyez au fond. Le voilà qui remonte.
//: Father: Then answer him!
Father: Eh bien, réponds-lui !
//: Player: What for? Whatever I say falls into her lap.
Player: À quoi bon ? Tout ce que je dis tombe chez elle. #fe_angry
CMD ChangeInnerMonologueMode 1
//: Player: “There was no name on them.”
Player: « Il n’y avait pas de nom dessus. »
//: Player: “I’m not often asked out.”
Player: « On ne m’invite pas souvent. » #fe_surprised
CMD ChangeInnerMonologueMode 0
//: Player: How do you spell Delamere?
Player: Delamer, ça s’écrit comment ?
//: Father: The way it sounds. With an e at the end that drags a little.
Father: Comme ça se prononce. Tout attaché : elle ne lâche rien.
//: Narrator: “Mrs. Delamere. Supper at seven. You may bring one guest.”
Narrator: « Madame Delamer. Souper à sept heures. Vous pouvez amener un invité. »
//: Narrator: Forty-three letters. Until tonight, your wrist only knew six.
Narrator: Cinquante-quatre lettres. Jusqu’à ce soir, votre poignet n’en connaissait que six.
CMD ChangePhoneMode 1
//: Pim: The whole harbour’s reading it! Is she coming? What does she eat? Can I sell tickets?
Pim: Tout le port est en train de lire ! Elle vient ? Elle mange quoi ? Je peux vendre des billets ? #fe_surprised
//: Player: No. Bring something to sit on.
Player: Non. Apporte de quoi t’asseoir.
//: Pim: I’ve only got onions!
Pim: Je n’ai que des oignons !
//: Player: Then bring onions.
Player: Alors apporte des oignons.
CMD ChangePhoneMode 0
//: Narrator: Far out, the light goes out.
Narrator: Au large, la lumière s’éteint.

CMD PlayMusic herring
CMD FadeToBG kitchen
CMD Breadcrumb 2
//: Player: What does one cook for the sea?
Player: Qu’est-ce qu’on cuisine, pour la mer ?
//: Father: Not fish. She’d know them by name.
Father: Pas de poisson. Elle les connaît par leur nom.
//: Narrator: So it’s potatoes. Your only tablecloth is a signal flag.
Narrator: Donc, des pommes de terre. Comme nappe, vous n’avez qu’un pavillon de signaux.
//: Narrator: It means: “Keep clear of me. I’m manoeuvring with difficulty.”
Narrator: En mer, il veut dire : « Tenez-vous à l’écart. Je manœuvre avec difficulté. »
//: Father: And if she doesn’t bring him?
Father: Et si elle ne l’amène pas ?
//: Player: Cut the bread.
Player: Coupe le pain. #fe_sad
//: Father: I’ve cut it. You’ve had me cut three loaves.
Father: C’est fait. J’en suis au troisième pain.
//: Narrator: What does one wear for somebody who has everything?
Narrator: Que met-on pour quelqu’un qui a déjà tout ?
CMD OpenCloset supper wz2_nineteen evening
{evening:
- "wz1_countess":
  //: Father: Where did you get that?
  Father: D’où tu sors ça ?
  //: Player: Out of a trunk. It washed up in May, quite dry.
  Player: D’une malle. Elle s’est échouée en mai, bien au sec.
  //: Father: Then she’ll be pleased that it fits.
  Father: Alors notre invitée sera contente que ça t’aille.
- "sl2_velvet":
  //: Father: Is somebody getting married?
  Father: Quelqu’un se marie ? #fe_surprised
  //: Player: Somebody’s getting soup.
  Player: Quelqu’un va manger de la soupe. #fe_shy
- else:
  //: Father: There’s tar on those. What did you need a boat for?
  Father: Il y a du goudron là-dessus. Qu’est-ce que tu voulais faire d’une barque ?
  //: Player: I only wanted to go to the reef and back.
  Player: Juste l’aller-retour jusqu’au récif. #fe_shy
  //: Narrator: He picks a thread off your shoulder. There isn’t one.
  Narrator: Il retire un fil de votre épaule. Il n’y a pas de fil.
}
CMD PlayMusic undertow
//: Narrator: At seven, the sea knocks. She has never done that before.
Narrator: À sept heures, la mer frappe à la porte. C’est bien la première fois.
{scolded_sea:
  //: Delamere: On the stroke, I hope? I wouldn’t have you shout again.
  Delamere: Sept heures précises, j’espère ? Je m’en voudrais de vous faire crier encore.
- else:
  //: Delamere: I hope I’m not too early.
  Delamere: J’espère que je n’arrive pas trop tôt.
}
//: Delamere: Nobody has ever put my name on anything. Only on charts. There they add “shallow”.
Delamere: On n’avait jamais mis mon nom sur rien. Sauf sur les cartes marines. Et là, on ajoute « peu profonde ». #fe_shy
{gave:
- "gulls":
  //: Delamere: I’ve brought your gulls back. They talk.
  Delamere: Je vous rends vos mouettes. Elles sont d’une indiscrétion !
  //: Player: I know. They bring everything back.
  Player: Je sais. Elles rapportent tout.
- "job":
  //: Delamere: I called on your Harbour Office this morning. On all three floors.
  Delamere: Ce matin, j’ai rendu visite à votre Capitainerie. Aux trois étages.
  //: Player: And the switch?
  Player: Et l’interrupteur ? #fe_surprised
  //: Delamere: Rust. It came on very suddenly.
  Delamere: La rouille. Cela l’a pris d’un coup. #fe_happy
- else:
  //: Delamere: And I’ve moved out of your well. One shouldn’t listen through somebody’s tea.
  Delamere: Et j’ai quitté votre puits. On n’écoute pas les gens à travers leur thé.
}
//: Delamere: You said that I might bring somebody. He’s the only one who’s dry.
Delamere: Vous m’avez permis d’amener quelqu’un. C’est le seul qui soit sec.
//: Narrator: Behind her the stairs grow light, from below.
Narrator: Derrière elle, l’escalier s’éclaire, par le bas.
//: Star: Thirty-nine. Forty.
Star: Trente-neuf. Quarante.
//: Star: Good evening. I’m sorry I’m late for supper.
Star: Bonsoir. Pardon, je suis en retard pour le souper.
//: Narrator: There are things that one says at such a moment. You’ve had all day to think of them.
Narrator: Il y a des choses qu’on dit, dans ces cas-là. Vous avez eu toute la journée pour y penser.
//: Player: There’s potatoes.
Player: Il y a des pommes de terre. #fe_shy
//: Star: Good.
Star: Bien. #fe_happy
//: Narrator: Every spoon in the kitchen throws a shadow. In the harbour, the roosters begin to crow.
Narrator: Chaque cuillère de la cuisine projette une ombre. Au port, les coqs se mettent à chanter.
{wanted:
- "father":
  //: Star: You asked for your father. I’d have been worried otherwise.
  Star: Tu as demandé ton père. Autrement, je me serais inquiété.
- "star":
  //: Star: You said “him”. I’ve been shining ever since. The fish can’t sleep.
  Star: Tu as dit « lui ». Depuis, je luis. Les poissons n’en dorment plus. #fe_happy
- else:
  //: Star: You didn’t say anything. I’ve thought about it all day. It was very kind.
  Star: Tu n’as rien dit. J’y ai pensé toute la journée. C’était très gentil.
}
{hands == "mittens":
  //: Star: And look. She has knitted me the other thumb.
  Star: Et regarde. Elle m’a tricoté l’autre pouce.
}
{button:
  //: Delamere: There’s a button on him that isn’t mine. It pulled upwards all day.
  Delamere: Il porte un bouton qui n’est pas à moi. Toute la journée, il a tiré vers le haut.
  //: Player: It’s only lent.
  Player: C’est seulement un prêt. #fe_shy
}

CMD PlayMusic herring
CMD Breadcrumb 3
//: Narrator: You own three chairs. Pim sits on the onions, your father on the coal.
Narrator: Vous avez trois chaises. Pim s’assied sur les oignons, votre père sur le charbon.
//: Delamere: I’ve been reading your tablecloth. I know the feeling.
Delamere: J’ai lu votre nappe. Comme je vous comprends.
//: Delamere: And you’re the young man with the lantern. You row over me every night, with a bun.
Delamere: Et vous, vous êtes le jeune homme à la lanterne. Toutes les nuits, vous ramez au-dessus de moi avec une brioche.
//: Pim: That’s me, madam.
Pim: C’est moi, madame. #fe_shy
//: Delamere: I always hoped that it was for me.
Delamere: J’ai toujours espéré qu’elle était pour moi.
//: Narrator: Pim has sold buns to the whole coast. This one he takes out of his pocket and gives away.
Narrator: Pim a vendu des brioches à toute la côte. Celle-ci, il la sort de sa poche et il la donne.
//: Father: And you, young man? What do you do?
Father: Et vous, jeune homme ? Qu’est-ce que vous faites dans la vie ?
//: Star: I hang over the harbour mouth, sir. People go home by me.
Star: Je me tiens au-dessus de l’entrée du port, monsieur. Les gens rentrent chez eux grâce à moi.
//: Father: Is that regular work?
Father: C’est stable, comme situation ?
//: Star: Only nights. I was on duty when you... There was fog.
Star: Seulement la nuit. J’étais de service quand vous… Il y avait du brouillard. #fe_sad
//: Narrator: Your father looks at him for a while.
Narrator: Votre père le regarde un moment.
//: Father: Did you order it?
Father: C’est vous qui l’aviez commandé ?
//: Star: No.
Star: Non.
//: Father: Then pass me the bread.
Father: Alors passe-moi le pain.
//: Open the plum brandy
* [PRICE_TIER 1 ID sl4_plum Déboucher la mirabelle]
  //: Delamere: What’s this?
  Delamere: Qu’est-ce que c’est ? #fe_surprised
  //: Player: Plum. You must know it, from the ships.
  Player: De la mirabelle. Vous devez connaître, avec tous ces navires.
  //: Delamere: By the time it gets to me, it’s always so diluted.
  Delamere: Le temps d’arriver chez moi, c’est toujours tellement coupé d’eau.
  //: Narrator: She has a second glass. Out in the bay, the waves begin to lean on each other.
  Narrator: Elle en prend un deuxième verre. Dans la baie, les vagues commencent à s’appuyer les unes sur les autres.
  //: Pim: The Marigold’s turning in circles! She’s tied up!
  Pim: La Marguerite tourne en rond ! Et elle est amarrée ! #fe_surprised
  //: Delamere: Shall I tell you why I keep everything? Nobody ever comes to fetch it.
  Delamere: Vous voulez savoir pourquoi je garde tout ? Personne ne vient jamais rien chercher. #fe_sad
  //: Narrator: Your father puts down his glass.
  Narrator: Votre père pose son verre.
  //: Father: I’ve come about my scarf.
  Father: Je viens pour mon écharpe.
  //: Narrator: She’s wearing it, under the shawl. She takes it off. It seems to be harder than a ship.
  Narrator: Elle la porte, sous son châle. Elle l’ôte. Rendre un navire lui a sans doute moins coûté.
  //: Father: It suits you. Keep it.
  Father: Elle vous va bien. Gardez-la. #fe_happy
  //: Delamere: Oh. So that’s how one does it.
  Delamere: Oh. Alors c’est comme ça qu’on fait. #fe_shy
//: Pass her the salt
* [FREE sl4_salt Lui passer le sel]
  //: Player: Salt?
  Player: Du sel ?
  //: Delamere: Do I look as if I needed any?
  Delamere: Ai-je l’air d’en manquer ?
  //: Narrator: Nobody dares to breathe. She looks from one to the other.
  Narrator: Plus personne n’ose respirer. Elle vous regarde l’un après l’autre.
  //: Delamere: That was a joke. I’ve had it for some time.
  Delamere: C’était une plaisanterie. Je la gardais depuis un certain temps. #fe_shy
  //: Star: It’s very good.
  Star: Elle est très bonne. #fe_happy
-
CMD PlayMusic undertow
//: Delamere: That was charming. But I should have turned an hour ago. Come, my dear.
Delamere: C’était charmant. Mais j’aurais dû me retirer il y a une heure. Venez, mon ami.
//: Narrator: He gets up. He’s very polite. On the stairs, the sea is holding the door for him.
Narrator: Il se lève. Il est très poli. Dans l’escalier, la mer lui tient la porte.
//: Star: Is there any more soup?
Star: Il reste de la soupe ? #fe_shy
//: Player: Yes.
Player: Oui.
//: Narrator: You fill his plate to the brim. Your father holds out his, too.
Narrator: Vous remplissez son assiette à ras bord. Votre père tend la sienne aussi.
//: Delamere: I think they’ve had enough.
Delamere: Je crois que ces messieurs ont fini.
//: Player: A guest goes when he’s had enough. Not when the one who brought him has.
Player: Un invité part quand il a fini. Pas quand celui qui l’a amené se lève de table. #fe_angry
//: Delamere: I see. You asked me to supper in order to rob me?
Delamere: Je vois. Vous m’avez invitée à souper pour me voler ?
//: Narrator: It grows very quiet. Under the table, the water is up to your knees, and it’s holding its breath.
Narrator: Un grand silence se fait. Sous la table, l’eau vous arrive aux genoux, et elle retient son souffle.
//: Narrator: Your father hums, as he always does before the weather.
Narrator: Votre père fredonne, comme toujours avant la météo.
//: Father: Guests moderate, later rough. Soup good.
Father: Invitée peu agitée, devenant agitée. Soupe bonne.
//: “Yes.”
* [FREE sl4_yes « Oui. »]
  //: Player: Yes. That was at four o’clock.
  Player: Oui. Ça, c’était à quatre heures. #fe_sad
  //: Delamere: And now?
  Delamere: Et maintenant ?
  //: Player: Now your plate’s empty.
  Player: Maintenant, votre assiette est vide.
//: “Some more soup?”
* [FREE sl4_more « Encore un peu de soupe ? »]
  //: Player: Some more soup?
  Player: Encore un peu de soupe ?
  //: Delamere: I asked you something.
  Delamere: Je vous ai posé une question. #fe_angry
  //: Player: So did I.
  Player: Moi aussi.
-
//: Narrator: You fill it. Nobody has ever filled her plate twice. She looks at it for as long as a wave takes.
Narrator: Vous la resservez. Personne ne l’avait jamais resservie. Elle regarde son assiette, le temps d’une vague.
//: Delamere: Well. One can’t get up in the middle of one’s soup.
Delamere: Soit. On ne se lève pas au milieu de sa soupe. #fe_shy
//: Narrator: She sits down. The water lies down under the table, like a dog.
Narrator: Elle se rassied. L’eau se couche sous la table, comme un chien.
//: Narrator: Then she laughs. You’ve heard it every night for eleven years.
Narrator: Puis elle rit. Ce rire, vous l’entendez toutes les nuits depuis onze ans.

CMD PlayMusic lamplight
//: Narrator: She leaves at ten, alone. At the door she turns round once more.
Narrator: Elle part à dix heures, seule. À la porte, elle se retourne encore une fois.
//: Delamere: What you said about the guest, and the one who brought him. Is that so at every table?
Delamere: Ce que vous disiez de l’invité, et de celui qui l’a amené. C’est vrai à toutes les tables ?
//: Player: At every table.
Player: À toutes les tables.
//: Delamere: How interesting.
Delamere: Comme c’est intéressant. #fe_happy
{words_back:
  //: Narrator: You put the eleven lights into her bag. It’s dark at her table.
  Narrator: Vous glissez les onze lumières dans son sac. Il fait noir à sa table.
  //: Delamere: But there’s no name on them.
  Delamere: Mais il n’y a pas de nom dessus.
  //: Player: There is now.
  Player: Maintenant, si.
}
//: Narrator: This time, the wet footprints lead down. Under her cup lie five pearls.
Narrator: Cette fois, les pas mouillés descendent. Sous sa tasse, il y a cinq perles.
CMD RandomReward sl4_pearls Diamonds 5
//: Star: Excuse me. Is it usual to leave one’s chair?
Star: Pardon. C’est normal, de quitter sa chaise ?
//: Narrator: There’s a hand’s breadth of air between him and it. Then there are two.
Narrator: Entre la chaise et lui, il y a une main d’écart. Puis deux.
//: Father: The sky has let go of him, and so has she. Nobody’s holding him.
Father: Le ciel l’a lâché, la mer aussi. Plus personne ne le tient.
//: Player: I am.
Player: Si. Moi. #fe_surprised
//: Narrator: It’s only his foot. But it’s a beginning.
Narrator: Vous ne tenez que son pied. Mais c’est un début.
{is_switch:
  //: Pim: Is that normal, for a switch?
  Pim: C’est normal, pour un interrupteur ? #fe_surprised
  //: Player: It’s the new model.
  Player: C’est le nouveau modèle.
}
//: Pim: And why don’t you float, sir?
Pim: Et vous, monsieur, pourquoi vous ne flottez pas ?
//: Father: Five plates.
Father: Cinq assiettes.
//: Pim: There are nine boats out tonight! And there’s still a hole where the Nail was!
Pim: Il y a neuf bateaux en mer, cette nuit ! Et toujours un trou à la place du Clou ! #fe_surprised
//: Narrator: You look at your net. You look at your guest, whose hair is touching the ceiling.
Narrator: Vous regardez votre filet. Vous regardez votre invité, dont les cheveux touchent le plafond.
//: Player: Are you afraid of heights?
Player: Tu as peur, en hauteur ?
//: Star: Only of depths.
Star: Seulement en profondeur.

CMD FadeToBG lamp
CMD Breadcrumb 4
{net_cut:
  //: Narrator: The net that you cut hangs over the railing. She has mended it, with smaller knots than yours.
  Narrator: Le filet coupé pend à la rambarde. Madame Delamer l’a raccommodé, avec des nœuds plus petits que les vôtres.
- else:
  //: Narrator: The net has sixty-one knots. You both know them by name.
  Narrator: Le filet a soixante et un nœuds. À vous deux, vous les connaissez tous par leur nom.
}
//: Narrator: After the net comes the anchor rope, then the washing line, then eleven winters of wool.
Narrator: Après le filet vient la corde de l’ancre, puis la corde à linge, puis onze hivers de laine.
{counted:
  //: Star: You counted with me. So it was only half as deep.
  Star: Tu as compté avec moi. Alors c’était moitié moins profond.
- else:
  //: Star: You knocked. I knocked back. Did you hear it?
  Star: Tu as frappé. J’ai frappé aussi. Tu as entendu ?
}
//: Player: Hold still. I’m tying you up.
Player: Ne bouge pas. Je t’attache. #fe_shy
//: With a knot that holds
* [FREE sl4_tight D’un nœud qui tient]
  //: Star: I’ll never get that open.
  Star: Je n’arriverai jamais à le défaire.
  //: Player: No.
  Player: Non.
  //: Star: Whole fleets have held on to me. It was never mutual.
  Star: Des flottes entières ont tenu à moi. Ça n’a jamais été réciproque. #fe_happy
//: With a knot that he can open
* [FREE sl4_loose D’un nœud qu’il peut défaire]
  ~ knot_opens = true
  //: Star: I could open that with one finger.
  Star: Je pourrais le défaire d’un doigt.
  //: Player: I know.
  Player: Je sais.
  //: Star: Then what is it for?
  Star: Alors à quoi sert-il ?
  //: Player: The wind.
  Player: C’est pour le vent. #fe_shy
-
//: Go up with him
* [PRICE_TIER 3 ID sl4_up Monter avec lui]
  //: Father: Off with you. I’ve got the line.
  Father: Allez, filez. Je tiens le fil. #fe_happy
  //: Narrator: You put your arms round his neck, for safety. At ninety-seven the stairs stop. You don’t.
  Narrator: Vous lui passez les bras autour du cou, par sécurité. À quatre-vingt-dix-sept, l’escalier s’arrête. Pas vous.
  CMD FadeToBG terrace
  //: Narrator: The wind takes you across the bay and puts you down at the observatory. Nobody’s there.
  Narrator: Le vent vous fait traverser la baie et vous dépose à l’observatoire. Il n’y a personne.
  //: Narrator: The telescope is still looking at your kitchen.
  Narrator: Le télescope regarde toujours votre cuisine.
  //: Star: What do you see?
  Star: Qu’est-ce que tu vois ?
  //: Player: Somebody’s waiting up.
  Player: Quelqu’un qui attend qu’on rentre. #fe_shy
  //: Star: I’ve looked into windows for nine thousand years. I never heard what people say then.
  Star: Pendant neuf mille ans, j’ai regardé aux fenêtres. Je n’ai jamais entendu ce qu’on dit, dans ces moments-là.
  //: Player: They don’t say anything.
  Player: On ne dit rien.
  //: Narrator: It’s a very quiet kiss. All along the coast, the roosters disagree.
  Narrator: C’est un baiser très silencieux. Tout le long de la côte, les coqs ne sont pas de cet avis.
  //: Star: But you weren’t funny.
  Star: Mais tu n’as pas été drôle. #fe_happy
  //: Player: I can stop whenever I like.
  Player: J’arrête quand je veux.
  CMD ChangePhoneMode 1
  //: Father: I don’t know what you’re doing up there. But the cod can read by it!
  Father: Je ne sais pas ce que vous fabriquez là-haut. Mais les morues y voient assez pour lire !
  CMD ChangePhoneMode 0
  CMD FadeToBG lamp
//: Hold the line
* [FREE sl4_hold Tenir le fil]
  //: Narrator: You let him up, an arm’s length at a time. The line runs warm through your hands.
  Narrator: Vous le laissez monter, brasse après brasse. Le fil court, tiède, entre vos mains.
  //: Narrator: High above you, he pulls once. You pull once.
  Narrator: Tout là-haut, au bout du fil, il tire une fois. Vous tirez une fois.
  //: Pim: What does that mean?
  Pim: Ça veut dire quoi ?
  //: Player: That it holds.
  Player: Que ça tient.
  //: Narrator: He pulls twice.
  Narrator: Il tire deux fois.
  //: Pim: And that?
  Pim: Et ça ?
  //: Player: That he’s hungry.
  Player: Qu’il a faim. #fe_shy
-
//: Narrator: The Nail is back over the harbour mouth, a little lower than before. Nine boats come home by it.
Narrator: Le Clou est revenu au-dessus de l’entrée du port, un peu plus bas qu’avant. Neuf bateaux rentrent grâce à lui.
//: Narrator: Your father is humming. He stops where he always stops.
Narrator: Votre père fredonne. Il s’arrête là où il s’arrête toujours.
//: Narrator: In the wind, the line hums on. One note. It’s quite clear.
Narrator: Dans le vent, le fil fredonne la suite. Une seule note. Très juste.
//: Father: So that’s how it ends.
Father: Alors c’est comme ça que ça finit. #fe_sad

CMD PlayMusic herring
CMD FadeToBG kitchen
//: Narrator: At dawn you haul him in. He smells of frost, and he’s hungry.
Narrator: À l’aube, vous ramenez le fil, et votre invité au bout. Il sent le givre, et il a faim.
//: Star: What comes after breakfast?
Star: Qu’est-ce qu’il y a, après le petit-déjeuner ?
//: Player: The washing-up.
Player: La vaisselle.
//: Star: Good.
Star: Bien. #fe_happy
//: Narrator: In the bread tin there’s a letter. It isn’t Thursday, and Pim’s asleep on the onions.
Narrator: Dans la boîte à pain, il y a une lettre. Nous ne sommes pas jeudi, et Pim dort sur les oignons.
//: Narrator: It’s dry. And your name is spelled right.
Narrator: Elle est sèche. Et votre nom est écrit comme il faut.
//: Narrator: “Supper on Thursday, forty fathoms down. One dresses. You may bring one guest.”
Narrator: « Souper jeudi, par quarante brasses de fond. Tenue de soirée. Vous pouvez amener un invité. »
//: Pim: But that’s your own invitation! Nearly word for word!
Pim: Mais c’est ton invitation à toi ! Presque mot pour mot ! #fe_happy
//: Father: I’ve eaten there. The fish looks at you.
Father: J’ai mangé là-bas. Le poisson te regarde.
//: Star: One doesn’t come with empty hands. What shall we bring her?
Star: On ne vient pas les mains vides. Qu’est-ce que nous lui apportons ?
CMD PlayMusic undertow
//: Narrator: Nobody looks at him.
Narrator: Personne ne le regarde.
//: Star: Forty fathoms. How many stairs is that?
Star: Quarante brasses. Ça fait combien de marches ?
//: Player: None.
Player: Aucune. #fe_sad
CMD FadeToBG shore
//: Narrator: Something knocks against the bottom stair. She has sent a boat.
Narrator: Quelque chose cogne contre la première marche. On vous a envoyé une barque.
//: Narrator: You know it. You once stood in it and took questions at the end.
Narrator: Vous la connaissez. Un jour, debout dedans, vous avez gardé les questions pour la fin.
//: Narrator: The sea has polished the name. You can read it from here.
Narrator: La mer a astiqué le nom. On peut le lire d’ici.
//: Narrator: “Back Soon.”
Narrator: « À tout de suite. »
-> END
