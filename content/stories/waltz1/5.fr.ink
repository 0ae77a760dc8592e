// A Waltz for Thieves, chapter 5: At the Cleaner’s

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "Narrateur"
//: Noel
CONST NoelSunday = "Noël"
//: Zola
CONST Zola = "Zola"
//: Finn
CONST Finn = "Finn"
//: Vera
CONST VeraSunday = "Vera"
//: Tilda
CONST Tilda = "Tilda"

//: Rose
VAR player_name = "Rose"

// from chapters 1 to 4
VAR tool = "thread"
VAR robbed_him = false
VAR last_act = "wz1_page"
VAR told_vera = false
VAR told_jeweller = false

VAR dress = "wz1_blouse"          // what she wears to confess: wz1_blouse, wz2_nineteen, wz5_sunday
VAR drove_past = false            // didn't stop for the necklace
VAR through_window = "umbrella"   // what she gave her grandmother: umbrella, ticket, cake

CMD PlayMusic morning
CMD ForceWearOutfit wz1_blouse
CMD FadeToBG street
//: Narrator: On Saturday, at ten past eight, somebody rings you up from a pantry.
Narrator: Samedi, à huit heures dix, quelqu’un vous téléphone du fond d’un garde-manger.
CMD AudioCall Bundle noel_breakfast CharacterName NoelSunday PriceTier 0
//: Zola: Well? What did she do to him?
Zola: Alors ? Qu’est-ce qu’elle lui a fait ?
//: Player: She gave him an egg.
Player: Elle lui a donné un œuf.
//: Zola: Is that good?
Zola: C’est bien, ça ?
//: Player: It was hers.
Player: C’était le sien. #fe_happy
//: Narrator: On Sunday at three, Zola is being your grandmother.
Narrator: Dimanche, à trois heures, Zola joue votre grand-mère.
//: Zola: Again. And look at me, not at the cake.
Zola: On reprend. Et c’est moi que tu regardes, pas le gâteau.
//: “Gran, nine years ago I...”
* [FREE wz5_gran « Mamie, il y a neuf ans, j’ai… »]
    //: Player: Gran, nine years ago I... Is that marzipan?
    Player: Mamie, il y a neuf ans, j’ai… C’est de la pâte d’amandes ? #fe_surprised
//: “Is that marzipan?”
* [FREE wz5_marzipan « C’est de la pâte d’amandes ? »]
    //: Player: Is that marzipan?
    Player: C’est de la pâte d’amandes ? #fe_surprised
    //: Zola: You’ve left out nine years.
    Zola: Tu as sauté neuf ans. #fe_angry
-
//: Finn: Don’t touch it! It’s not for eating. It’s for confessing.
Finn: Pas touche ! Ce n’est pas pour manger. C’est pour avouer. #fe_surprised
//: Narrator: On the cake it says “80”, and below that, very small, “sorry”.
Narrator: Sur le gâteau, il est écrit « 80 » et, dessous, en tout petit, « pardon ».
//: Finn: I didn’t know how far you’d get.
Finn: Je ne savais pas jusqu’où tu irais. #fe_shy
//: Player: How did you begin, Noel?
Player: Et toi, Noël, tu as commencé comment ?
//: NoelSunday: “Dear Grandmother, the weather is fine.”
NoelSunday: « Chère grand-mère, il fait beau. » #fe_shy
//: Zola: That’s a postcard.
Zola: Ça, c’est une carte postale.
//: NoelSunday: She said that, too.
NoelSunday: C’est ce qu’elle a dit aussi.
//: Zola: And what does one wear to a confession?
Zola: Et qu’est-ce qu’on met, pour passer aux aveux ?
//: Player: Nothing with pockets.
Player: Rien avec des poches.
CMD OpenCloset sunday wz1_blouse dress
{ dress:
- "wz2_nineteen":
    //: Zola: You’ve kept that?
    Zola: Tu l’as gardée ? #fe_surprised
    //: Player: It was there. It’s my witness.
    Player: Elle y était. C’est mon témoin.
- "wz5_sunday":
    //: NoelSunday: I was going to say something. It’s gone.
    NoelSunday: J’allais dire quelque chose. Je ne sais plus quoi. #fe_surprised
    //: Player: She made it for me, for an occasion. There’s never been one.
    Player: Elle me l’a faite pour une grande occasion. Il n’y en a jamais eu. #fe_shy
- else:
    //: Zola: You wore that to my wedding.
    Zola: C’est ce que tu portais à mon mariage.
    //: Player: We didn’t stay long.
    Player: On n’est pas restées longtemps.
}
//: Zola: And that’s my umbrella. You stole it in May.
Zola: Et ça, c’est mon parapluie. Tu me l’as volé en mai. #fe_angry
//: Player: Borrowed.
Player: Emprunté.

CMD FadeToBG small_kitchen
CMD Breadcrumb 1
//: Narrator: Four o’clock. The stool is there, and on the wall a pale patch, as big as a piano.
Narrator: Quatre heures. Le tabouret est là et, sur le mur, une tache claire, grande comme un piano.
//: NoelSunday: Nobody here. But both cups are still warm.
NoelSunday: Personne. Mais les deux tasses sont encore chaudes. #fe_surprised
//: Player: She never goes out on Sundays.
Player: Elle ne sort jamais le dimanche.
//: Narrator: On the table stands the tin.
Narrator: Sur la table, il y a la boîte.
CMD ShowItem tin
{ tool:
- "scissors":
    //: Player: Her scissors go here. Forty wedding dresses, one groom and thirty-nine rolls.
    Player: Ses ciseaux vont ici. Quarante robes de mariée, un marié et trente-neuf petits pains.
- "magnet":
    //: Player: Her magnet goes here. It can do rolls now, too.
    Player: Son aimant va ici. Maintenant, il trouve aussi les petits pains.
- else:
    //: Player: Her thread goes here. There’s still enough for a tenor.
    Player: Son fil va ici. Il en reste assez pour un ténor.
}
//: Player: Buttons. Smaller buttons. And the bottom that isn’t one.
Player: Des boutons. Des boutons plus petits. Et le fond qui n’en est pas un.
//: Narrator: There’s no necklace under it. There are five little stones, and two notes.
Narrator: Dessous, pas de collier. Cinq petites pierres, et deux petits mots.
//: NoelSunday: “For the young man. His change.” Is that glass?
NoelSunday: « Pour le jeune homme. Sa monnaie. » C’est du verre ? #fe_shy
//: Player: It’s cold.
Player: Elles sont froides. #fe_surprised
CMD RandomReward wz5_stones Diamonds 5
//: NoelSunday: And the other note?
NoelSunday: Et l’autre mot ?
//: Player: “It’s at the cleaner’s.”
Player: « Il est au pressing. »
//: NoelSunday: On a Sunday?
NoelSunday: Un dimanche ?
//: Player: She’s sold it.
Player: Elle l’a vendu. #fe_surprised
//: NoelSunday: How do you know?
NoelSunday: Comment le sais-tu ?
//: Player: I invented that sentence.
Player: Cette phrase, c’est moi qui l’ai inventée. #fe_shy

// The morning when she said it.
CMD LockCloset
CMD ForceWearOutfit wz2_nineteen
CMD ForceWearHaircut ponytail
CMD ChangeRecallMode 1
CMD PlayMusic night
CMD FadeToBG piano_kitchen
//: Narrator: Nine years ago, at this table. There was a piano then.
Narrator: Il y a neuf ans, à cette table. À l’époque, il y avait un piano.
//: Tilda: Where’s my necklace?
Tilda: Où est mon collier ?
//: Player: At the cleaner’s.
Player: Au pressing. #fe_shy
//: Tilda: At the cleaner’s?
Tilda: Au pressing ? #fe_surprised
//: Player: It was very dirty.
Player: Il était très sale.
//: Narrator: She buttered a slice of bread, right into the corners.
Narrator: Elle a beurré une tartine, jusque dans les coins.
//: Tilda: Then put on a coat when you go and fetch it. One never knows how far it is.
Tilda: Alors mets un manteau pour aller le chercher. On ne sait jamais, c’est peut-être loin.
CMD ChangeRecallMode 0
CMD FadeToBG small_kitchen
CMD ForceWearFormerOutfit
CMD ForceWearFormerHaircut
CMD UnlockCloset

//: NoelSunday: What is it?
NoelSunday: Qu’est-ce qu’il y a ?
//: Player: She made me take a coat.
Player: Elle m’a fait prendre un manteau. #fe_surprised
//: NoelSunday: Did you need it?
NoelSunday: Il t’a servi ?
//: Player: For nine days.
Player: Pendant neuf jours. #fe_sad
CMD ChangePhoneMode 1
//: Finn: You didn’t hear this from me. Two old ladies have just bought forty rolls, for a journey.
Finn: Je ne t’ai rien dit, mais deux vieilles dames viennent d’acheter quarante petits pains. Pour le voyage.
//: Player: What journey?
Player: Quel voyage ? #fe_surprised
//: Finn: The ten past four. They wanted to know if it has windows.
Finn: Le train de quatre heures dix. Elles m’ont demandé s’il avait des fenêtres.
CMD ChangePhoneMode 0
//: NoelSunday: It’s two minutes past.
NoelSunday: Il est quatre heures deux. #fe_surprised

CMD PlayMusic suspense
CMD FadeToBG street
CMD Breadcrumb 2
//: Zola: You drove when I ran away from my wedding. Now hold on to something.
Zola: Le jour où je me suis sauvée de mon mariage, tu étais au volant. Aujourd’hui, c’est moi. Accroche-toi. #fe_happy
//: Narrator: There’s still some hedge on the van. It takes the corner on two wheels.
Narrator: Il reste un peu de haie sur la camionnette. Elle prend le virage sur deux roues.
//: Zola: There! In the shop window!
Zola: Là ! Dans la vitrine ! #fe_surprised
CMD ShowItem necklace
CMD TimerStart 6 2
//: Zola: Quick, do I stop?
Zola: Vite, je m’arrête ? #fe_surprised
//: “Stop!”
* [FREE wz5_stop « Arrête-toi ! »]
    //: Narrator: You press your nose against the glass. “Closed on Sundays.”
    Narrator: Vous collez le nez à la vitre. « Fermé le dimanche. »
    //: NoelSunday: What does he want for it?
    NoelSunday: Il en demande combien ?
    //: Player: Our train. Drive!
    Player: Notre train. Roule ! #fe_angry
//: “Drive on!”
* [FREE wz5_drive « Continue ! »]
    ~ drove_past = true
    //: Zola: You broke into a house for that!
    Zola: Tu as cambriolé une maison pour ça ! #fe_surprised
    //: Player: Not for that. Drive!
    Player: Pas pour ça. Roule ! #fe_angry
-
CMD PlayMusic rain
CMD FadeToBG platform
CMD Breadcrumb 3
//: Narrator: Eight minutes past four. Otto has carried the suitcases. He’s crying into his sandwich.
Narrator: Quatre heures huit. Otto a porté les valises. Il pleure dans son sandwich.
//: VeraSunday: You’re early. You should be in the kitchen, making a speech.
VeraSunday: Vous êtes en avance. Vous devriez être dans la cuisine, en plein discours.
//: NoelSunday: Grandmother! Where are you going?
NoelSunday: Grand-mère ! Où allez-vous ? #fe_surprised
//: VeraSunday: To Lisbon. I’ve read so much about it.
VeraSunday: À Lisbonne. J’ai beaucoup lu sur le sujet. #fe_happy
//: NoelSunday: Ah.
NoelSunday: Ah. #fe_shy
{ told_jeweller:
    //: VeraSunday: And she has the window seat. Your young lady talked first.
    VeraSunday: Et c’est elle qui a la place côté fenêtre. Ta fiancée a parlé la première. #fe_angry
    //: Player: But that was to the jeweller.
    Player: Mais c’était à la joaillière ! #fe_surprised
    //: Tilda: She told me.
    Tilda: Elle me l’a répété. #fe_happy
- else:
    //: VeraSunday: And I have the window seat. You talked first. With your mouth full.
    VeraSunday: Et c’est moi qui ai la place côté fenêtre. Tu as parlé le premier. La bouche pleine. #fe_happy
    //: Tilda: We change at the border.
    Tilda: On échange à la frontière.
}
{ told_vera:
    //: NoelSunday: Why did you give me your egg?
    NoelSunday: Pourquoi m’as-tu donné ton œuf ? #fe_shy
    //: VeraSunday: I’d heard that you were afraid of breakfast.
    VeraSunday: On m’avait dit que tu avais peur du petit-déjeuner.
}
//: VeraSunday: I’ll write to you every Sunday.
VeraSunday: Je t’écrirai tous les dimanches.
//: NoelSunday: There’s no post on Sundays.
NoelSunday: Le facteur ne passe pas le dimanche.
//: VeraSunday: That never stopped you.
VeraSunday: Ça ne t’a jamais arrêté. #fe_happy
//: NoelSunday: Nor you.
NoelSunday: Toi non plus. #fe_shy
//: VeraSunday: And here. One key for you, and one for her. The house needs two.
VeraSunday: Et puis tiens. Une clé pour toi, une clé pour elle. Pour cette maison, il en faut deux.
CMD ShowItem keyring
//: NoelSunday: Grandfather used to call that...
NoelSunday: Grand-père appelait ça…
//: VeraSunday: I know what he called it.
VeraSunday: Je sais comment il appelait ça. #fe_happy
{ dress:
- "wz2_nineteen":
    //: Tilda: I know those dungarees. They went out early one morning, with a hand in the pocket.
    Tilda: Je la connais, cette salopette. Elle est sortie un matin, de bonne heure, une main dans la poche. #fe_sad
- "wz5_sunday":
    //: Tilda: You’re wearing it! What’s the occasion?
    Tilda: Tu l’as mise ! C’est quoi, la grande occasion ? #fe_surprised
    //: Player: You are.
    Player: C’est toi. #fe_shy
- else:
    //: Tilda: Your top button is loose. Come here.
    Tilda: Ton bouton du haut ne tient plus. Viens là.
    //: Narrator: She sews it on through the train window, and bites off the thread.
    Narrator: Elle le recoud par la fenêtre du train et coupe le fil avec les dents.
}
//: Player: You’ve sold the necklace!
Player: Tu as vendu le collier !
//: Tilda: Didn’t you find my note?
Tilda: Tu n’as pas trouvé mon mot ?
//: Player: That’s my sentence.
Player: Cette phrase est à moi. #fe_angry
//: Tilda: Is it?
Tilda: Tu crois ?
//: Player: And you wanted to wear it today.
Player: Et tu voulais le porter aujourd’hui. #fe_sad
//: Tilda: With that clasp?
Tilda: Avec ce fermoir ? #fe_surprised
//: Player: It’s in the shop window. I’ve seen it.
Player: Il est dans la vitrine. Je l’ai vu.
{ drove_past:
    //: Tilda: And you didn’t stop?
    Tilda: Et tu ne t’es pas arrêtée ?
    //: Player: I was in a hurry.
    Player: J’étais pressée. #fe_shy
- else:
    //: Tilda: I know. It has left a mark on your nose.
    Tilda: Je sais. Tu en as encore la marque sur le nez.
}
//: Tilda: The man with the scales still remembered you. He gave you far too little, that time.
Tilda: L’homme à la balance ne t’avait pas oubliée. Il t’avait donné bien trop peu, à l’époque.
//: Tilda: So I went in and fetched the rest.
Tilda: Alors je suis entrée chercher le reste.
//: Narrator: You had prepared four sentences. You can’t find any of them.
Narrator: Vous aviez préparé quatre phrases. Vous n’en retrouvez aucune.
//: NoelSunday: But whose is it, really?
NoelSunday: Mais au fond, il est à qui ?
//: Tilda: My grandmother’s.
Tilda: À ma grand-mère.
//: Player: She gave it to you.
Player: Elle te l’a donné.
//: Tilda: She thought it was at the cleaner’s.
Tilda: Elle le croyait au pressing.
//: Narrator: Somewhere up ahead, somebody blows a whistle.
Narrator: Quelque part, en tête du train, un coup de sifflet.
//: Player: Did you ever tell her?
Player: Et tu ne lui as jamais rien dit ? #fe_surprised
//: Tilda: I was going to. On a Sunday.
Tilda: J’allais le faire. Un dimanche. #fe_sad
//: Narrator: The train begins to move. You walk along beside it.
Narrator: Le train s’ébranle. Vous marchez à côté.
CMD StartChooseItem One thing fits through the window
* [FREE wz5_umbrella umbrella]
    //: Player: Take this. It rains there. For nine days.
    Player: Prends ça. Là-bas, il pleut. Pendant neuf jours. #fe_sad
    //: Zola: That’s my umbrella!
    Zola: C’est mon parapluie ! #fe_surprised
* [FREE wz5_ticket ticket]
    ~ through_window = "ticket"
    //: Narrator: A tram ticket. You don’t trust pockets today, so it was in your shoe.
    Narrator: Un ticket de tram. Aujourd’hui, vous vous méfiez des poches : il était dans votre chaussure.
    //: Player: It’s still good for one ride. Sit on the left.
    Player: Il est encore bon pour un trajet. Mettez-vous à gauche. #fe_sad
* [FREE wz5_cake cake]
    ~ through_window = "cake"
    //: Narrator: Half of it fits. It’s the half that says “sorry”.
    Narrator: Il n’en passe que la moitié. C’est celle qui dit « pardon ».
    //: Tilda: Is that marzipan?
    Tilda: C’est de la pâte d’amandes ? #fe_surprised
-
//: Tilda: And Lisbon? Was it worth it?
Tilda: Et Lisbonne ? Ça en valait la peine ?
//: Player: Not by myself.
Player: Pas toute seule. #fe_sad
//: Narrator: Now you have to run.
Narrator: Maintenant, il faut courir.
//: Player: Gran, nine years ago I...
Player: Mamie, il y a neuf ans, j’ai…
//: Tilda: I know. It was very dirty.
Tilda: Je sais. Il était très sale. #fe_happy
//: Narrator: Then there’s no more platform.
Narrator: Puis il n’y a plus de quai.
{ through_window:
- "umbrella":
    //: Narrator: Far away, an umbrella opens inside a train.
    Narrator: Au loin, un parapluie s’ouvre dans un train.
- "ticket":
    //: Narrator: Far away, two old ladies are moving over to the left.
    Narrator: Au loin, deux vieilles dames se poussent vers la gauche.
- else:
    //: Narrator: Far away, two old ladies are looking for a fork.
    Narrator: Au loin, deux vieilles dames cherchent une fourchette.
}
{ last_act:
- "wz1_countess":
    //: Zola: One line.
    Zola: Une phrase. #fe_sad
    //: Player: It’s a very good line.
    Player: C’est une très belle phrase. #fe_happy
- "wz1_carmen":
    //: Zola: She’s run away.
    Zola: Elle s’est enfuie. #fe_surprised
    //: Player: I always thought she would.
    Player: J’y ai toujours cru. #fe_happy
- else:
    //: Zola: Are you crying?
    Zola: Tu pleures ?
    //: Player: It’s raining. It could happen to anybody.
    Player: Il pleut. Ça peut arriver à tout le monde. #fe_happy
}
{ through_window == "cake":
    //: Zola: I’ll wait in the van. I’m used to it.
    Zola: J’attends dans la camionnette. J’ai l’habitude.
- else:
    //: Zola: I’ll wait in the van. Somebody has to eat the “sorry”.
    Zola: J’attends dans la camionnette. Il faut bien que quelqu’un mange le « pardon ».
}
CMD Breadcrumb 4
{ robbed_him:
    //: NoelSunday: I’m still your guest, by the way. You have my card.
    NoelSunday: Au fait, je suis toujours ton invité. C’est toi qui as mon carton.
- else:
    //: NoelSunday: One dance, you said. Then we break it off.
    NoelSunday: Une danse, disais-tu. Ensuite, on rompt.
}
//: Dance on the platform
* [PRICE_TIER 2 ID wz5_dance Danser sur le quai]
    //: NoelSunday: There’s no music out here.
    NoelSunday: Il n’y a pas de musique, ici.
    //: Player: Then count.
    Player: Alors compte.
    CMD PlayMusic waltz
    //: NoelSunday: One, two, three. Who’s leading?
    NoelSunday: Un, deux, trois. Et là, qui mène ? #fe_happy
    //: Player: I am. Mind the edge.
    Player: Moi. Attention au bord.
    //: Narrator: The half past four comes in. People get out, and walk round you with their suitcases.
    Narrator: Le quatre heures et demie entre en gare. Les gens descendent et vous contournent avec leurs valises.
    //: NoelSunday: They’re all looking at you.
    NoelSunday: Tout le monde te regarde. #fe_surprised
    //: Player: I know.
    Player: Je sais. #fe_happy
    //: Narrator: Both your noses are wet. It doesn’t bother them.
    Narrator: Vos deux nez sont mouillés. Ça ne les gêne pas.
//: Run for the van
* [FREE wz5_van Courir à la camionnette]
    //: Narrator: The van is full of hedge. There’s room in it for one and a half.
    Narrator: La camionnette est pleine de haie. Il y reste de la place pour une personne et demie.
    //: NoelSunday: That’s my thumb.
    NoelSunday: C’est mon pouce.
    //: Player: I know.
    Player: Je sais. #fe_happy
    //: Zola: Why is it so quiet back there?
    Zola: On n’entend plus rien, derrière. #fe_happy
-

CMD PlayMusic morning
CMD FadeToBG street
CMD Breadcrumb 5
//: Narrator: One can’t buy a curtain with a glass necklace. So now you’re mending the old one.
Narrator: Un collier en verre ne paie pas un rideau neuf. Alors vous reprisez l’ancien.
//: Player: Noel, you’ve sewn your sleeve to it.
Player: Noël, tu as cousu ta manche avec. #fe_surprised
//: NoelSunday: I know. I thought I’d stay.
NoelSunday: Je sais. Je me suis dit que j’allais rester. #fe_shy
{ robbed_him:
    //: Player: For how long?
    Player: Pour combien de temps ?
- else:
    //: Player: Until June?
    Player: Jusqu’en juin ?
}
//: NoelSunday: It’s a big curtain.
NoelSunday: C’est un grand rideau. #fe_happy
//: Narrator: On the ninth day a postcard comes. It’s a Tuesday. It comes with the post.
Narrator: Le neuvième jour, une carte postale arrive. C’est un mardi. C’est le facteur qui l’apporte.
//: Finn: It has a stamp. A real one! I had nothing to do with it.
Finn: Il y a un timbre. Un vrai ! Je n’y suis pour rien. #fe_surprised
CMD ShowItem postcard
//: VeraSunday: “Dear Noel, the trams are yellow. Apart from that, you were quite right.”
VeraSunday: « Cher Noël, les trams sont jaunes. Pour le reste, tu avais tout juste. »
{ through_window:
- "umbrella":
    //: Tilda: “It rains. We’re both under the umbrella. It leads.”
    Tilda: « Il pleut. Nous sommes toutes les deux sous le parapluie. C’est lui qui mène. »
- "ticket":
    //: Tilda: “The conductor says that your ticket is nine years late. I said, who isn’t?”
    Tilda: « Le contrôleur dit que ton ticket a neuf ans de retard. J’ai répondu : comme tout le monde. »
- else:
    //: Tilda: “At the border they asked what was in the cake. I said, one word.”
    Tilda: « À la frontière, on nous a demandé ce qu’il y avait dans le gâteau. J’ai répondu : un mot. »
}
//: Tilda: “The piano is at the tuner’s. No, really. Fetch it, and then come. Bring the tall one.”
Tilda: « Le piano est chez l’accordeur. Cette fois, c’est vrai. Va le chercher, et viens. Amène le grand brun. »
//: Zola: The necklace has gone from the shop window.
Zola: Le collier n’est plus dans la vitrine. #fe_surprised
//: Player: Who’s bought it?
Player: Qui l’a acheté ?
//: Finn: Nobody. The man has asked his granddaughter. She says it’s at the cleaner’s.
Finn: Personne. L’homme à la balance a demandé à sa petite-fille. Elle dit qu’il est au pressing.

CMD PlayMusic rain
CMD FadeToBG platform
//: Zola: Who’s holding the lamp?
Zola: Qui tient la lampe ?
//: Finn: I am. I’m here.
Finn: Moi. Je suis ici. #fe_happy
//: Rose
{ player_name == "Rose":
    //: Zola: {player_name}. That is your real name.
    Zola: {player_name}. C’est ton vrai nom, ça. #fe_surprised
    //: Player: I know.
    Player: Je sais.
- else:
    //: Zola: {player_name}? And that’s the real one?
    Zola: {player_name} ? Et c’est ça, le vrai ? #fe_surprised
    //: Player: It is now.
    Player: Maintenant, oui.
}
//: Zola: Then stop smiling. It’s the photo for a passport.
Zola: Alors arrête de sourire. C’est la photo de ton passeport.
//: Player: I can’t.
Player: Je ne peux pas. #fe_happy
-> END
