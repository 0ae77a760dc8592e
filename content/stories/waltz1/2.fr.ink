// A Waltz for Thieves, chapter 2: Two Masks, One Lock

INCLUDE ../player.ink

// The name above what each of them says
CONST Mask = "VAR his_name"
//: Narrator
CONST Narrator = "Narrateur"
//: Zola
CONST Zola = "Zola"
//: Noel
CONST Noel = "Noël"
//: Finn
CONST Finn = "Finn"
//: Vera
CONST Vera = "Vera"

//: Rose
VAR player_name = "Rose"

// from chapter 1
VAR gown = "wz1_page"
VAR tool = "thread"
VAR said = "cake"
VAR robbed_him = false
VAR held_on = false
VAR danced_in_dark = false

//: Black Mask
VAR his_name = "Masque noir"  // shown above what Mask says
VAR saw_face = false     // has seen him without his mask
VAR stayed = false       // stayed in the dark for him, or at the key
VAR told_truth = false   // has told him who sold the necklace

CMD PlayMusic night
// Whoever reads this again may still wear the clothes of later chapters.
{ gown:
- "wz1_countess":
    CMD ForceWearOutfit wz1_countess
- "wz1_carmen":
    CMD ForceWearOutfit wz1_carmen
- else:
    CMD ForceWearOutfit wz1_page
}
CMD ForceWearBag default
CMD FadeToBG vault_door
//: Player: Vera is your grandmother.
Player: Vera est votre grand-mère. #fe_surprised
//: Mask: Only on my mother’s side.
Mask: Du côté de ma mère, seulement.
//: Player: She bought that necklace in a shop. And the shop bought it from a thief.
Player: Ce collier, elle l’a acheté dans une boutique. Et la boutique l’avait acheté à un voleur.
//: Mask: She has the receipt. She keeps every receipt. We’re a very honest family.
Mask: Elle a la facture. Elle garde toutes les factures. Nous sommes une famille très honnête. #fe_happy
//: Player: You forged an invitation to your own house.
Player: Il vous a fallu une fausse invitation pour entrer chez vous.
//: Mask: Officially I’m in Lisbon.
Mask: Officiellement, je suis à Lisbonne. #fe_shy
CMD ChangeInnerMonologueMode 1
//: Player: Lisbon. Of all the cities in the world.
Player: Lisbonne. Il fallait que ce soit Lisbonne. #fe_sad
CMD ChangeInnerMonologueMode 0
//: Mask: She gets a postcard every Sunday. I write them in Finn’s bakery.
Mask: Elle reçoit une carte postale tous les dimanches. Je les écris dans la boulangerie de Finn.
//: Player: For how long?
Player: Depuis quand ?
//: Mask: Two years. I have described the trams eleven times.
Mask: Deux ans. J’ai décrit les trams onze fois. #fe_sad
//: Noel
~ his_name = "Noël"
{ robbed_him:
    //: Player: I’ve read your card. It says “Noel”. Is that false, at least?
    Player: J’ai lu votre carton. Il dit « Noël ». C’est faux, au moins ?
- else:
    //: Player: And what name did you put on your card?
    Player: Et sur votre carton, quel nom avez-vous mis ?
    //: Mask: Noel.
    Mask: Noël.
    //: Player: I mean your false name.
    Player: Je parle du faux.
}
//: Mask: I panicked.
Mask: J’ai paniqué. #fe_shy
{ danced_in_dark:
    //: Player: So it was her feet that you learned to waltz on.
    Player: C’est donc sur ses pieds à elle que vous avez appris la valse. #fe_happy
    //: Mask: She still limps a little. She blames the weather.
    Mask: Elle en boite encore un peu. Elle accuse l’humidité.
}
//: Narrator: Upstairs, somebody taps on a glass.
Narrator: En haut, quelqu’un fait tinter un verre.
//: Mask: Her speech. We have time. She thanks every violin by name.
Mask: Son discours. Nous avons le temps. Elle remercie chaque violon par son prénom.
//: Player: That was a spoon.
Player: C’était une cuillère.
//: Mask: And?
Mask: Et alors ?
//: Player: An hour ago it was this key.
Player: Il y a une heure, c’était cette clé.
//: Mask: Ah.
Mask: Ah. #fe_surprised
CMD ChangePhoneMode 1
{ danced_in_dark:
    //: Zola: Oh, I’m allowed to listen again?
    Zola: Tiens, j’ai de nouveau le droit d’écouter ? #fe_angry
}
//: Zola: They’re closing the gates. I’ve hidden the van behind a hedge. It’s a small hedge.
Zola: Ils ferment les grilles. J’ai caché la camionnette derrière une haie. C’est une petite haie.
//: Zola: And I’ve opened your tin. A windmill on the lid, and not one biscuit.
Zola: Et j’ai ouvert ta boîte. Un moulin sur le couvercle, et pas un biscuit. #fe_angry
CMD ChangePhoneMode 0
//: Mask: Quickly, then. When this door opens, the necklace is yours.
Mask: Alors faisons vite. Une fois cette porte ouverte, le collier est à vous.
//: Player: Mine? You rob your own family and take nothing?
Player: À moi ? Vous volez votre propre famille et vous ne prenez rien ? #fe_surprised
//: Mask: I take the last dance. At midnight, in front of everybody.
Mask: Je prends la dernière danse. À minuit, devant tout le monde.
//: Untie his mask
* [PRICE_TIER 2 ID wz2_face Dénouer son masque]
    ~ saw_face = true
    //: Player: I don’t promise anything to a piece of cloth. Turn round.
    Player: Je ne promets rien à un bout de tissu. Tournez-vous.
    //: Mask: It’s a double knot.
    Mask: C’est un double nœud.
    //: Player: It’s a disaster. Who tied this?
    Player: C’est un désastre. Qui a fait ça ?
    //: Mask: I did. In a van full of rolls.
    Mask: Moi. Dans une camionnette pleine de petits pains. #fe_shy
    CMD ShowItem knot
    //: Narrator: You need nine seconds for the knot. He doesn’t breathe in any of them.
    Narrator: Le nœud vous prend neuf secondes. Lui, il les passe sans respirer.
    //: Noel: Well?
    Noel: Eh bien ? #fe_shy
    //: Player: You look like somebody who apologises to chairs.
    Player: Vous avez la tête de quelqu’un qui demande pardon aux chaises. #fe_happy
    //: Noel: Only if it was my fault.
    Noel: Seulement quand je suis dans mon tort.
    //: Player: Put it on again. I can’t rob anybody next to that face.
    Player: Remettez-le. Je ne peux voler personne à côté de cette tête-là. #fe_shy
    //: Noel: You’ll have to tie it. You have ruined my knot.
    Noel: À vous de l’attacher. Vous avez ruiné mon nœud. #fe_happy
    //: Player: There. A bow. And the dance is promised.
    Player: Voilà. Un joli nœud. Et la danse est promise.
//: “Promised.”
* [FREE wz2_promise « Promis. »]
    //: Player: Promised. If we aren’t in prison by then.
    Player: Promis. Si nous ne sommes pas en prison d’ici là.
    //: Mask: I’d ask you there as well.
    Mask: Je vous y inviterais aussi. #fe_happy
//: “Nobody steals for a dance.”
* [FREE wz2_why « On ne vole pas pour une danse. »]
    //: Player: Nobody steals for a dance. What’s wrong with this necklace?
    Player: On ne vole pas pour une danse. Qu’est-ce qu’il a, ce collier ?
    //: Mask: It’s in the wrong house. That’s all I can say before midnight.
    Mask: Il n’est pas dans la bonne maison. Avant minuit, je ne peux pas en dire plus. #fe_sad
    //: Player: Then you get your dance at midnight. And I get the rest of that sentence.
    Player: Alors à minuit vous aurez votre danse. Et moi, la fin de cette phrase.
-
CMD Breadcrumb 1
{ held_on:
    //: Mask: Now we work together. So please leave my fingers out of it.
    Mask: À présent, nous travaillons ensemble. Alors, s’il vous plaît, laissez mes doigts en dehors de tout ça.
}
//: Mask: Both keys, at the same moment. On three?
Mask: Les deux clés, au même instant. À trois ?
//: Player: On three, or after three?
Player: À trois, ou après trois ?
//: Mask: We’ve danced a waltz. On one.
Mask: Nous avons dansé une valse. À un. #fe_happy
//: Player: Don’t smile like that. I have to count.
Player: Ne souriez pas comme ça. Il faut que je compte. #fe_shy
//: Narrator: One, two, three, one. The door opens as wide as a cat.
Narrator: Un, deux, trois, un. La porte s’ouvre, de la largeur d’un chat.
//: Mask: Don’t let go! It stays open only while somebody holds a key.
Mask: Ne lâchez pas ! Elle ne reste ouverte que si quelqu’un tient une clé. #fe_surprised
//: Player: And if he lets go, the other one is locked in?
Player: Et s’il lâche, l’autre est enfermé ?
//: Mask: My grandfather called it marriage.
Mask: Mon grand-père appelait ça le mariage.
//: Go in yourself
* [FREE wz2_go Entrer]
    CMD FadeToBG strongroom
    //: Player: She labels everything. “Silver.” “Christmas.” “Noel, milk teeth.”
    Player: Elle étiquette tout. « Argenterie. » « Noël, guirlandes. » « Noël, dents de lait. » #fe_happy
    //: Mask: Leave my teeth alone!
    Mask: Laissez mes dents tranquilles ! #fe_shy
    //: Player: There’s a red case behind them. I have it!
    Player: Il y a un écrin rouge derrière. Je l’ai !
    CMD TimerStart 7 2
    //: Mask: Somebody’s coming. I have to let go of the key.
    Mask: Quelqu’un vient. Il faut que je lâche la clé. #fe_surprised
    //: Jump out
    * * [FREE wz2_jump Sortir d’un bond]
        CMD FadeToBG vault_door
        //: Narrator: The door bites off a piece of hem. It belongs to the opera.
        Narrator: La porte arrache un bout d’ourlet. Il appartient à l’Opéra.
        //: Mask: I would have opened it again.
        Mask: Je vous aurais rouvert.
        //: Player: I’ve known you since nine o’clock.
        Player: Je vous connais depuis neuf heures du soir.
        //: Mask: And I’ve been engaged to you since five past.
        Mask: Et moi, je suis votre fiancé depuis neuf heures cinq. #fe_sad
    //: Stay in the dark
    * * [FREE wz2_stay Rester dans le noir]
        ~ stayed = true
        //: Narrator: The door shuts. It smells of candles and old Christmas.
        Narrator: La porte se referme. Ça sent la bougie et les Noëls d’autrefois.
        CMD AudioCall Bundle noel_call CharacterName Mask PriceTier 102
        //: Player: Fifty-six. Fifty-seven. Fifty-eight.
        Player: Cinquante-six. Cinquante-sept. Cinquante-huit. #fe_sad
        CMD FadeToBG vault_door
        //: Mask: You’re still here.
        Mask: Vous êtes encore là. #fe_happy
        //: Player: Where would I have gone? I was alone with your teeth.
        Player: Où vouliez-vous que j’aille ? J’étais seule avec vos dents.
        //: Mask: Finn took the other key. He turns on three. It took us four attempts.
        Mask: Finn a pris l’autre clé. Lui, il tourne à trois. Il nous a fallu quatre essais.
//: Send him in
* [FREE wz2_send L’envoyer, lui]
    //: Mask: If you let go, I’m in there until Easter.
    Mask: Si vous lâchez, cette année, Noël dure jusqu’à Pâques.
    //: Player: Then be quick, and be polite.
    Player: Alors faites vite, et restez poli.
    //: Mask: It’s still here. Behind my milk teeth.
    Mask: Il est toujours là. Derrière mes dents de lait. #fe_happy
    CMD TimerStart 7 2
    //: Player: Behind your what? Quiet. Somebody’s on the stairs.
    Player: Derrière vos quoi ? Silence. Il y a quelqu’un dans l’escalier. #fe_surprised
    //: Let go and hide
    * * [FREE wz2_hide Lâcher la clé et se cacher]
        //: Narrator: The door shuts. Behind it, somebody says a very short word.
        Narrator: La porte se referme. Derrière, quelqu’un dit un mot de cinq lettres.
        //: Finn: It’s only me. Why is the wall swearing?
        Finn: Ce n’est que moi. Pourquoi le mur dit des gros mots ? #fe_surprised
        //: Player: Take that key, Finn. We turn on one.
        Player: Prends cette clé, Finn. On tourne à un. #fe_shy
        //: Mask: I was locked in there once, when I was seven. I counted the spoons.
        Mask: Je suis déjà resté enfermé là, à sept ans. J’ai compté les petites cuillères. #fe_sad
        //: Mask: There were more of them in those days.
        Mask: Il y en avait davantage, à l’époque.
    //: Hold the key
    * * [FREE wz2_hold Tenir la clé]
        ~ stayed = true
        //: Player: Good evening. I’m holding this wall.
        Player: Bonsoir. Je tiens le mur. #fe_shy
        //: Finn: Is it heavy?
        Finn: C’est lourd ? #fe_surprised
        //: Mask: You didn’t let go.
        Mask: Vous n’avez pas lâché. #fe_surprised
        { tool:
        - "scissors":
            //: Player: My scissors were stuck in the lock.
            Player: Mes ciseaux étaient coincés dans la serrure. #fe_shy
        - "magnet":
            //: Player: My magnet was stuck to the key.
            Player: Mon aimant ne voulait plus quitter la clé. #fe_shy
        - else:
            //: Player: My thread was caught on the key.
            Player: Mon fil s’était pris dans la clé. #fe_shy
        }
-
CMD Breadcrumb 2
//: Finn: I was never here. She has noticed the key.
Finn: Je n’ai jamais été ici. Elle a remarqué, pour la clé.
//: Finn: The garden door is locked, and they’re searching everybody on the stairs. Even Otto, the watchman.
Finn: La porte du jardin est verrouillée, et dans l’escalier on fouille tout le monde. Même Otto, le gardien. #fe_shy
{ said == "big":
    //: Finn: Only the honest one may pass, she says. Who on earth can she mean?
    Finn: Elle dit que seule l’invitée honnête peut passer. De qui elle parle, à ton avis ?
- else:
    //: Finn: And she has kept a slice of cake for you. Nobody gets cake.
    Finn: Et elle t’a gardé une part de gâteau. Personne n’a droit au gâteau.
}
//: Player: Is there a third way?
Player: Il y a une troisième sortie ?
//: Mask: Not for people.
Mask: Pas pour des êtres humains.
//: Player: Then it’s lucky that I’m dressed for the opera.
Player: Encore heureux que je sois habillée pour l’opéra. #fe_happy
CMD FadeToBG ballroom
{ gown:
- "wz1_countess":
    //: Vera: Forgive me, my dear. Tonight everybody turns out their pockets.
    Vera: Pardonnez-moi, ma chère. Ce soir, chacun retourne ses poches.
    //: Player: I haven’t got any.
    Player: Je n’en ai pas.
    //: Vera: The Countess always has one. At the waist. I’ve seen her forty times.
    Vera: La Comtesse en a toujours une. À la taille. Je l’ai vue quarante fois. #fe_happy
    //: Narrator: Two fingers go in, pass the necklace, and come out with a love letter.
    Narrator: Deux doigts entrent, passent devant le collier et ressortent avec un billet doux.
    //: Vera: “Tonight, under the pines.” From him?
    Vera: « Ce soir, sous les pins. » C’est de lui ? #fe_surprised
    //: Mask: I write a lot.
    Mask: J’écris beaucoup. #fe_shy
    //: Vera: And not one word about trams.
    Vera: Et pas un mot sur les trams. #fe_happy #show_as_player
    //: Narrator: She puts the letter back, and pats the pocket. Twice.
    Narrator: Elle remet le billet en place et tapote la poche. Deux fois.
    CMD FadeToBG terrace
    //: Mask: Did she say “trams”?
    Mask: Elle a dit « trams » ? #fe_surprised
- "wz1_carmen":
    //: Player: Do you trust me?
    Player: Vous me faites confiance ?
    //: Mask: As far as the next door.
    Mask: Jusqu’à la prochaine porte.
    //: Player: This is the next door.
    Player: La prochaine porte, la voici.
    //: Narrator: You draw Carmen’s knife and stab him in front of three hundred guests.
    Narrator: Vous tirez le couteau de Carmen et vous le poignardez devant trois cents invités.
    //: Mask: Ah! Tell my mother... tell her that the soup was cold.
    Mask: Ah ! Dites à ma mère… dites-lui que la soupe était froide. #fe_sad
    //: Vera: He’s taking his time.
    Vera: Il prend son temps. #fe_surprised
    //: Player: He has only just begun.
    Player: Il vient à peine de commencer. #fe_happy
    //: Narrator: The footmen need both hands to clap. You walk past them.
    Narrator: Les valets ont besoin de leurs deux mains pour applaudir. Vous passez devant eux.
    //: Vera: Get up, young man. After two years in the sun you’ll catch cold.
    Vera: Relevez-vous, jeune homme. Après deux ans de soleil, vous allez prendre froid. #fe_happy
    CMD FadeToBG terrace
    //: Mask: Did she say “two years”?
    Mask: Elle a dit « deux ans » ? #fe_surprised
- else:
    //: Player: Open that window. In act two I jump out of one.
    Player: Ouvrez cette fenêtre. Au deuxième acte, je saute.
    //: Mask: In act two there’s a mattress.
    Mask: Au deuxième acte, il y a un matelas.
    //: Player: And here?
    Player: Et ici ?
    //: Mask: My grandmother’s roses. They have won prizes.
    Mask: Les rosiers de ma grand-mère. Ils ont eu des prix. #fe_sad
    CMD FadeToBG terrace
    //: Narrator: First you jump. Then, after some thought, he does.
    Narrator: Vous sautez la première. Puis lui, après réflexion.
    //: Vera: Who is in my roses?
    Vera: Qui est dans mes rosiers ? #fe_angry
    //: Mask: Only Otto, madam! The watchman!
    Mask: Ce n’est qu’Otto, madame ! Le gardien ! #fe_surprised
    //: Vera: Otto is standing next to me.
    Vera: Otto est à côté de moi.
    //: Narrator: The window closes. It opens again, and a child’s scarf falls out.
    Narrator: La fenêtre se ferme. Elle se rouvre, et il en tombe une écharpe d’enfant.
    //: Mask: This is my scarf. I was nine.
    Mask: C’est mon écharpe. J’avais neuf ans. #fe_surprised
}
CMD Breadcrumb 3
//: Player: Later. It’s ten to twelve. I want to see it.
Player: Plus tard. Il est minuit moins dix. Je veux le voir.
CMD ShowItem necklace
CMD ChangeInnerMonologueMode 1
//: Player: Nine years. It’s smaller than I remember.
Player: Neuf ans. Dans mon souvenir, il était plus grand. #fe_sad
CMD ChangeInnerMonologueMode 0
//: Mask: Where will you keep it?
Mask: Et où allez-vous le garder ?
//: Let him fasten it
* [PRICE_TIER 100 ID wz2_clasp Le laisser attacher le collier]
    //: Mask: Hold still. This clasp really is ugly.
    Mask: Ne bougez plus. Ce fermoir est vraiment hideux. #fe_happy
    //: Player: It wants a fingernail and a sigh. She always did it like that.
    Player: Il veut un ongle et un soupir. Elle a toujours fait comme ça.
    //: Narrator: The fingernail is his. The sigh is yours.
    Narrator: L’ongle est de lui. Le soupir est de vous.
    CMD ForceWearBag garnets
    //: Player: Well?
    Player: Alors ? #fe_shy
    //: Mask: It suits you. That wasn’t part of the plan.
    Mask: Il vous va bien. Ce n’était pas prévu. #fe_shy
    //: Player: What was the plan?
    Player: Qu’est-ce qui était prévu ?
    //: Mask: Not to look.
    Mask: De ne pas regarder.
//: Hide it in your glove
* [FREE wz2_glove Le cacher dans votre gant]
    //: Player: In my glove. I don’t wear other people’s necklaces.
    Player: Dans mon gant. Je ne porte pas les colliers des autres.
    //: Mask: I thought it was your grandmother’s.
    Mask: Je croyais qu’il était à votre grand-mère.
    //: Player: That’s what I mean.
    Player: C’est bien ce que je dis. #fe_sad
-
//: Mask: Who took it from her?
Mask: Qui le lui a pris ?

// Nine years ago she had other clothes, no mask, and nothing round her neck.
CMD LockCloset
CMD ForceWearOutfit wz2_nineteen
CMD ForceWearHaircut ponytail
CMD ForceWearDecor default
CMD ForceWearBag default
CMD ChangeRecallMode 1
CMD FadeToBG street
CMD ChangeInnerMonologueMode 1
//: Player: The man in the shop put it on his scales, like cheese.
Player: L’homme de la boutique l’a posé sur sa balance, comme du fromage.
//: Player: He asked if I was sure. I was nineteen. I was sure of everything.
Player: Il m’a demandé si j’étais sûre. J’avais dix-neuf ans. J’étais sûre de tout.
//: Player: It was worth one ticket to Lisbon. Second class.
Player: Il valait un billet pour Lisbonne. En seconde. #fe_sad
CMD ChangeInnerMonologueMode 0
CMD ChangeRecallMode 0
CMD FadeToBG terrace
CMD ForceWearFormerOutfit
CMD ForceWearFormerHaircut
{ somePreviousDecorate:
- "mask_swan":
    CMD ForceWearDecor mask_swan
- "mask_fox":
    CMD ForceWearDecor mask_fox
- "mask_moth":
    CMD ForceWearDecor mask_moth
}
{ somePreviousBag == "garnets":
    CMD ForceWearBag garnets
}
CMD UnlockCloset

//: Mask: That’s a long silence for such a short question.
Mask: Voilà un long silence pour une question si courte.
//: “I took it.”
* [FREE wz2_truth « C’est moi. »]
    ~ told_truth = true
    //: Player: I took it. I wanted to see Lisbon.
    Player: C’est moi. Je voulais voir Lisbonne. #fe_sad
    //: Mask: And? What’s it like?
    Mask: Et alors ? C’est comment ? #fe_surprised
    //: Player: It rained for nine days. I looked at the trams.
    Player: Il a plu pendant neuf jours. J’ai regardé les trams.
    //: Mask: So there are trams! I was never sure.
    Mask: Il y a donc des trams ! Je n’en étais pas sûr. #fe_happy
//: “A thief.”
* [FREE wz2_lie « Un voleur. »]
    //: Player: A thief. You wouldn’t know her.
    Player: Un voleur. Vous ne la connaissez pas.
    //: Mask: Her?
    Mask: « La » ? #fe_surprised
    //: Player: Or him. It was dark.
    Player: Ou « le ». Il faisait noir. #fe_shy
    //: Mask: It always is.
    Mask: Il fait toujours noir.
-
CMD Breadcrumb 4
//: Player: It’s warm.
Player: Il est tout chaud. #fe_surprised
//: Mask: So are you.
Mask: Vous aussi.
//: Player: Garnets stay cold. Glass gets warm.
Player: Un grenat reste froid. C’est le verre qui se réchauffe. #fe_angry
//: Mask: ...
Mask: …
//: Player: I glue glass on sopranos for a living, Noel. What is this?
Player: Je gagne ma vie à coller du verre sur des sopranos, Noël. Qu’est-ce que c’est que ça ?
//: Mask: The roof was leaking into her bed. She called it refreshing.
Mask: Le toit fuyait sur son lit. Elle trouvait cela rafraîchissant. #fe_sad
//: Mask: I sold the real one and had this made. The roof is very good now.
Mask: J’ai vendu le vrai et fait faire celui-ci. Le toit est très bien, maintenant.
//: Player: And Lisbon?
Player: Et Lisbonne ?
//: Mask: I couldn’t sit opposite her at breakfast any more.
Mask: Je n’arrivais plus à m’asseoir en face d’elle au petit-déjeuner. #fe_sad
//: Player: You robbed your own grandmother.
Player: Tu as volé ta propre grand-mère. #fe_angry
{ told_truth:
    //: Mask: For a roof. You did it for trams.
    Mask: Pour un toit. Toi, c’était pour des trams. #fe_angry
    //: Player: I know what I did it for.
    Player: Je sais pour quoi c’était. #fe_sad
- else:
    CMD ChangeInnerMonologueMode 1
    //: Player: He did it for a roof. I did it for trams.
    Player: Lui, c’était pour un toit. Moi, c’était pour des trams. #fe_sad
    CMD ChangeInnerMonologueMode 0
}
//: Mask: At midnight she gives it to the opera, for a new curtain. A jeweller is coming.
Mask: À minuit, elle l’offre à l’Opéra, pour un nouveau rideau. Un joaillier est attendu.
//: Player: So you didn’t need a partner. You needed a thief.
Player: Tu ne cherchais donc pas une partenaire. Tu cherchais une voleuse. #fe_angry
//: Mask: At nine o’clock, yes.
Mask: À neuf heures, oui. #fe_shy
{ saw_face:
    //: Player: You’re making the face that you make at chairs. I can hear it.
    Player: Tu fais ta tête à demander pardon aux chaises. Ça s’entend.
}
{ stayed:
    //: Mask: You stayed, down there. I should have told you then.
    Mask: En bas, tu es restée. C’est là que j’aurais dû te le dire. #fe_sad
- else:
    //: Mask: You didn’t stay, down there. You were right.
    Mask: En bas, tu n’es pas restée. Tu avais raison. #fe_sad
}
//: Player: On Sunday I would have hung a bottle round her neck.
Player: Dimanche, je lui aurais passé un cul de bouteille autour du cou. #fe_sad
//: Player: Who has the real one?
Player: Qui a le vrai ?
//: Mask: An old lady. She paid in small notes, out of a biscuit tin.
Mask: Une vieille dame. Elle a payé en petits billets, sortis d’une boîte à biscuits. #fe_sad
//: Player: What was on the lid?
Player: Qu’est-ce qu’il y avait sur le couvercle ? #fe_surprised
//: Mask: On the lid? A windmill.
Mask: Sur le couvercle ? Un moulin.
-> END
