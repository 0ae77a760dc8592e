// A Waltz for Thieves, chapter 1: The Uninvited Guest

INCLUDE ../player.ink

// The name above what each of them says
//: Zola
CONST Zola = "Zola"
//: Vera
CONST Vera = "Vera"
//: Finn
CONST Finn = "Finn"
//: Narrator
CONST Narrator = "Narrateur"
//: Black Mask
CONST Mask = "Masque noir"

//: Rose
VAR player_name = "Rose"

VAR gown = "wz1_page"       // what she wears to the ball: wz1_countess, wz1_carmen, wz1_page
VAR tool = "thread"         // what she took from the tin: scissors, magnet, thread
VAR said = "cake"           // what she said about the chandelier: big, cake
VAR robbed_him = false      // took his invitation instead of his hand
VAR held_on = false         // won the key in the handbag
VAR danced_in_dark = false  // danced with him on the terrace

CMD PlayMusic rain
CMD ForceWearOutfit wz1_blouse
CMD ForceWearDecor default
CMD ForceWearBag default
CMD FadeToBG platform
//: Zola: Stop smiling. It’s the photo for a forged invitation.
Zola: Arrête de sourire. C’est la photo de ta fausse invitation.
//: Zola: Give me the face that has never stolen anything.
Zola: Fais-moi la tête de quelqu’un qui n’a jamais rien volé.
CMD OpenFaceCloset
//: Zola: That face stole my umbrella in May. Perfect.
Zola: Cette tête-là m’a volé mon parapluie en mai. Parfait. #fe_happy
//: Zola: Now a false name. Something with a castle behind it.
Zola: Maintenant, un faux nom. Avec un château derrière.
//: What name goes on the card?
CMD EnterName player_name Quel nom met-on sur le carton ?
//: Rose
{ player_name == "Rose":
    //: Zola: {player_name}. That is your real name.
    Zola: {player_name}. C’est ton vrai nom, ça. #fe_surprised
- else:
    //: Zola: {player_name}? And that’s the false one?
    Zola: {player_name} ? Et c’est ça, le faux ? #fe_surprised
}
//: Player: I panicked.
Player: J’ai paniqué. #fe_shy
//: Zola: I have already written it down. In ink.
Zola: Je l’ai déjà écrit. À l’encre. #fe_angry
//: Vera
{ player_name == "Vera":
    //: Zola: And it is the name of the lady we are robbing.
    Zola: Et c’est aussi celui de la dame qu’on va voler.
}
//: Player: Nobody reads names at a ball. They read clothes.
Player: Au bal, personne ne lit les noms. On lit les costumes.
//: Zola: Then it’s lucky that I emptied a wardrobe at the opera.
Zola: Ça tombe bien, j’ai volé trois costumes à l’Opéra. #fe_happy
CMD ShowNotice wz1_gown
//: Player: Borrowed.
Player: Emprunté.
//: Zola: Borrowed. All three costumes have to sing again next week.
Zola: Emprunté. La semaine prochaine, ils rechantent tous les trois.
CMD OpenCloset ball wz1_page gown
{ gown:
- "wz1_countess":
    //: Zola: The Countess. She has a secret pocket for love letters.
    Zola: La Comtesse. Elle a une poche secrète pour les billets doux.
    //: Player: I sewed it. A necklace fits in as well.
    Player: C’est moi qui l’ai cousue. Un collier y tient aussi. #fe_happy
- "wz1_carmen":
    //: Zola: Carmen. Careful, there is a knife in the garter.
    Zola: Carmen. Attention, il y a un couteau dans la jarretière.
    //: Player: The blade slides into the handle. She dies of it every Thursday.
    Player: La lame rentre dans le manche. Elle en meurt tous les jeudis. #fe_happy
- else:
    //: Zola: The page. In act two he jumps out of a window.
    Zola: Le page. Au deuxième acte, il saute par la fenêtre.
    //: Player: That’s why he is the only one with sensible trousers.
    Player: C’est bien pour ça qu’il est le seul à porter un pantalon. #fe_happy
}
//: Zola: And your hair must hide the thing in your ear. That thing is me.
Zola: Et il faut que tes cheveux cachent le machin dans ton oreille. Le machin, c’est moi.
CMD OpenHairCloset ball long
CMD Breadcrumb 1
//: Zola: What’s that in your bag? A windmill on the lid. That means biscuits!
Zola: C’est quoi, dans ton sac ? Un moulin sur le couvercle. Donc des biscuits ! #fe_happy
CMD ShowItem tin
//: Player: That means buttons. It’s my grandmother’s sewing tin.
Player: Donc des boutons. C’est la boîte à couture de ma grand-mère.
//: Zola: You’re taking your grandmother’s tin to a burglary?
Zola: Tu emportes la boîte de ta grand-mère à un cambriolage ? #fe_surprised
//: Player: She put it in my bag herself. She thinks I’m mending curtains.
Player: C’est elle qui l’a mise dans mon sac. Elle croit que je vais repriser des rideaux.
//: Zola: It’s heavy, for buttons.
Zola: C’est lourd, pour des boutons.
//: Player: She has a lot of buttons.
Player: Elle n’en jette aucun.
//: Zola: And where does she think her necklace is?
Zola: Et son collier, elle le croit où ?
//: Player: At the cleaner’s.
Player: Au pressing. #fe_shy
//: Zola: For nine years?
Zola: Depuis neuf ans ?
//: Player: I told her it was very dirty.
Player: Je lui ai dit qu’il était très sale.
//: Zola: Who took it from her, anyway?
Zola: Au fait, qui le lui a pris ?
//: Player: A thief.
Player: Un voleur.
CMD ChangeInnerMonologueMode 1
//: Player: A thief with exactly my shoe size.
Player: Un voleur qui fait exactement ma pointure. #fe_sad
CMD ChangeInnerMonologueMode 0
//: Player: She’ll be eighty on Sunday. She wants to wear it, and she wants no speeches.
Player: Dimanche, elle a quatre-vingts ans. Elle veut le porter, et elle ne veut pas de discours.
//: Zola: Then the tin stays here with me. Take one thing for your glove.
Zola: Alors la boîte reste avec moi. Prends une chose, une seule. Pour ton gant.
CMD StartChooseItem One thing fits in your glove
* [FREE wz1_scissors scissors]
    ~ tool = "scissors"
    //: Player: Her scissors. They have been through forty wedding dresses and one groom.
    Player: Ses ciseaux. Ils sont venus à bout de quarante robes de mariée et d’un marié.
* [FREE wz1_magnet magnet]
    ~ tool = "magnet"
    //: Player: Her magnet. It finds pins, needles and other people’s keys.
    Player: Son aimant. Il trouve les épingles, les aiguilles et les clés des autres.
* [FREE wz1_thread thread]
    ~ tool = "thread"
    //: Player: Black thread. It once held up a tenor’s trousers for a whole act.
    Player: Du fil noir. Il a tenu le pantalon d’un ténor pendant tout un acte.
-
//: Zola: And five diamonds, from the crown of the Queen of the Night. For luck.
Zola: Et cinq diamants, de la couronne de la Reine de la Nuit. Ça porte bonheur. #fe_happy
CMD RandomReward wz1_queen Diamonds 5
//: Player: Glass. Already warm, you see? Real stones stay cold in your hand.
Player: Du verre. Déjà chaud, tu sens ? Les vraies pierres restent froides dans la main.
//: Zola: I’ll wait in the baker’s van. If you’re in danger, say “chandelier”.
Zola: Je t’attends dans la camionnette du boulanger. En cas de danger, tu dis « lustre ».
//: Player: Who says “chandelier”?
Player: Qui dit encore « lustre » ?
//: Zola: Nobody. That’s the idea. And the one rule?
Zola: Personne, depuis des lustres. Justement. Et la règle ?
//: Player: Nobody looks at me. Zola, you don’t have to wait.
Player: Que personne ne me regarde. Zola, tu n’es pas obligée d’attendre.
//: Zola: You drove the car when I ran away from my wedding. I’ll wait.
Zola: Le jour où je me suis sauvée de mon mariage, tu étais au volant. J’attendrai. #fe_happy
//: Zola: Now run. That’s your train, and those are my good shoes.
Zola: Et maintenant, cours. C’est ton train, et ce sont mes belles chaussures. #fe_surprised

CMD PlayMusic waltz
CMD FadeToBG ballroom
CMD Breadcrumb 2
//: Vera: Good evening. I’m Vera. The house is mine, the draught is older.
Vera: Bonsoir. Je suis Vera. La maison est à moi, les courants d’air étaient là avant.
//: Vera: Your invitation smells of cinnamon.
Vera: Votre invitation sent la cannelle.
//: Player: They all do this year.
Player: Cela se porte beaucoup, cette année. #fe_shy
//: Vera: And no mask? Take one. People lie better with something on their nose.
Vera: Et pas de masque ? Prenez-en un. On ment mieux avec quelque chose sur le nez.
CMD OpenDecorCloset masks mask_swan
{ decorate == "" or decorate == "default":
    //: Vera: None? Then I shall have to believe your face.
    Vera: Aucun ? Il va donc falloir que je me fie à votre visage.
}
//: Vera: Now say something about my chandelier. Everybody does.
Vera: À présent, un mot sur mon lustre. Tout le monde en a un.
CMD ChangePhoneMode 1
//: Zola: She said it! Does it count if she says it?
Zola: Elle l’a dit ! Ça compte, si c’est elle qui le dit ? #fe_surprised
CMD ChangePhoneMode 0
//: Vera: Well? I’m seventy-nine. Be quick.
Vera: Eh bien ? J’ai soixante-dix-neuf ans. Faites vite.
//: “It’s too big.”
* [FREE wz1_big « Il est trop gros. »]
    ~ said = "big"
    //: Player: It’s too big. One day it will kill a violinist.
    Player: Il est trop gros. Un jour, il tuera un violoniste.
    //: Vera: Forty years of compliments, and at last an honest guest.
    Vera: Quarante ans de compliments, et enfin une invitée honnête. #fe_happy
//: “I’m here for the cake.”
* [FREE wz1_cake « Je viens pour le gâteau. »]
    ~ said = "cake"
    //: Player: I didn’t see it. I was looking for the cake.
    Player: Je ne l’ai pas vu. Je cherchais le gâteau.
    //: Vera: So was I. The doctor is guarding it. We’ll talk later.
    Vera: Moi aussi. Le docteur monte la garde devant. Nous en reparlerons. #fe_happy
-
//: Finn: Don’t turn round. We have never met. I’m only the baker.
Finn: Ne te retourne pas. On ne s’est jamais vus. Je suis juste le boulanger. #fe_shy
//: Player: You’re the baker who forged my invitation, Finn.
Player: Tu es le boulanger qui a fabriqué ma fausse invitation, Finn.
//: Finn: Not so loud! I print where I bake. Listen, about your number.
Finn: Pas si fort ! J’imprime là où je pétris. Dis, à propos de ton numéro… #fe_surprised
//: Player: A hundred and twelve. What about it?
Player: Le cent douze. Qu’est-ce qu’il a ?
//: Finn: It’s a beautiful number. It’s just that I was tired, and...
Finn: C’est un beau numéro. Seulement voilà, j’étais fatigué, et…
//: Narrator: An iron key rings against a glass. Three hundred people fall silent.
Narrator: Une clé de fer sonne contre un verre. Trois cents personnes se taisent.
CMD ChangeInnerMonologueMode 1
//: Player: The key to the vault. She taps her champagne with it.
Player: La clé du coffre. Elle trinque avec. #fe_surprised
CMD ChangeInnerMonologueMode 0
//: Vera: Friends! As always, I draw a number, and that guest opens the ball.
Vera: Mes amis ! Comme toujours, je tire un numéro. Qui le porte ouvre le bal.
//: Vera: One hundred and twelve! Ah, there she is. The lady with the cinnamon.
Vera: Le cent douze ! Ah, la voilà. La dame à la cannelle. #fe_happy
CMD ChangePhoneMode 1
//: Zola: Why is it so quiet? Is somebody looking at you?
Zola: On n’entend plus rien. Quelqu’un te regarde ?
CMD ChangePhoneMode 0
//: Player: Everybody.
Player: Tout le monde. #fe_shy
//: Mask: Excuse me. One hundred and twelve is my number.
Mask: Je vous demande pardon. Le cent douze, c’est moi. #hidden_name
//: Narrator: Behind you, Finn drops forty rolls.
Narrator: Derrière vous, Finn laisse tomber quarante petits pains.
//: Vera: The same number twice?
Vera: Deux fois le même numéro ? #fe_surprised #show_as_player
//: Mask: Naturally. We’re engaged. We share everything.
Mask: Naturellement. Nous sommes fiancés. Nous partageons tout. #fe_happy
//: Mask: Dance with me, before she starts to count.
Mask: Dansez avec moi, avant qu’elle ne se mette à compter.
//: Take his hand
* [FREE wz1_hand Prendre sa main]
    //: Player: One dance. Then we break it off.
    Player: Une danse. Ensuite, on rompt.
    //: Mask: A pity. I was hoping for June.
    Mask: Dommage. Je nous voyais en juin. #fe_happy
//: Take his invitation
* [FREE wz1_card Prendre son invitation]
    ~ robbed_him = true
    //: Narrator: He bows. When he straightens up, his card is in your glove.
    Narrator: Il s’incline. Quand il se redresse, son carton est dans votre gant.
    //: Player: Now there’s only one number 112, and it’s me. You’re my guest.
    Player: Il n’y a plus qu’un cent douze, et c’est moi. Vous êtes mon invité.
    //: Mask: Engaged for nine seconds, and already I own nothing.
    Mask: Fiancé depuis neuf secondes, et je ne possède déjà plus rien. #fe_surprised
-
CMD Breadcrumb 3
//: Mask: Smile. They think we’re in love.
Mask: Souriez. On nous croit amoureux.
//: Player: I am smiling.
Player: Je souris.
//: Mask: That’s how people smile at dentists.
Mask: C’est ainsi qu’on sourit au dentiste.
//: Player: Why did you step forward? Nobody had noticed you.
Player: Pourquoi vous êtes-vous avancé ? Personne ne vous avait remarqué.
//: Mask: You were about to run. When one thief runs, they search us all.
Mask: Vous alliez vous enfuir. Quand un voleur s’enfuit, on nous fouille tous.
CMD ChangePhoneMode 1
//: Zola: Who is that? He sounds tall.
Zola: C’est qui ? Il a une voix de grand brun. #fe_happy
CMD ChangePhoneMode 0
//: Mask: You smell of cinnamon.
Mask: Vous sentez la cannelle.
//: Player: So do you.
Player: Vous aussi.
//: Mask: Finn.
Mask: Finn. #fe_surprised
//: Player: He told me I was his only customer.
Player: Il m’a juré qu’il n’avait pas d’autre client que moi.
//: Mask: He told me that, too. It hurts more than I expected.
Mask: À moi aussi. Cela fait plus mal que je n’aurais cru. #fe_sad
//: Mask: So what are you here for? The silver?
Mask: Et vous êtes ici pour quoi ? L’argenterie ?
//: Player: The cake.
Player: Le gâteau.
//: Mask: You’ve looked at four doors and one handbag. Never at the cake.
Mask: Vous avez regardé quatre portes et un sac à main. Le gâteau, jamais.
//: Player: And you?
Player: Et vous ?
//: Mask: A necklace. Three garnets and an ugly clasp.
Mask: Un collier. Trois grenats et un fermoir hideux.
//: Player: The clasp is not ugly.
Player: Il n’est pas hideux, ce fermoir. #fe_angry
//: Mask: Ah.
Mask: Ah. #fe_surprised #instant_emotion
CMD ChangePhoneMode 1
//: Zola: Cake. All you had to say was cake.
Zola: Le gâteau. Tu n’avais qu’à dire le gâteau. #fe_angry
CMD ChangePhoneMode 0
//: Player: I was here first.
Player: J’étais là avant vous.
//: Mask: We have the same number. Come, we must thank the hostess. She hugs.
Mask: Nous avons le même numéro. Venez remercier notre hôtesse. Elle a l’étreinte facile.
//: Narrator: Vera hugs you both at once. In her handbag, two hands meet.
Narrator: Vera vous étreint tous les deux à la fois. Au fond de son sac, deux mains se rencontrent.
//: Mask: That’s my thumb.
Mask: C’est mon pouce.
//: Player: That’s my key.
Player: C’est ma clé.
CMD TimerStart 8 2
//: Vera: How sweet. You’re both blushing!
Vera: Comme c’est charmant. Vous rougissez tous les deux ! #fe_happy
//: Hold on to the key
* [FREE wz1_hold Ne pas lâcher la clé]
    ~ held_on = true
    { tool:
    - "scissors":
        //: Mask: You stabbed me. At our own engagement.
        Mask: Vous m’avez poignardé. Le soir de nos fiançailles. #fe_surprised
        //: Player: With very small scissors.
        Player: Avec de tout petits ciseaux.
    - "magnet":
        //: Mask: I had it. I had it in my hand!
        Mask: Je l’avais. Je l’avais dans la main ! #fe_surprised
        //: Player: You had her lipstick. My magnet had the key.
        Player: Vous aviez son rouge à lèvres. La clé, c’est mon aimant qui l’avait.
    - else:
        //: Mask: You’ve tied my finger to her handbag.
        Mask: Vous avez attaché mon doigt à son sac. #fe_surprised
        //: Player: With a bow.
        Player: Avec un joli nœud. #fe_happy
    }
    //: Mask: Keep it. You’ll need me anyway. That door wants two thieves.
    Mask: Gardez-la. Vous aurez besoin de moi, de toute façon. Pour cette porte, il faut deux voleurs.
//: Let go
* [FREE wz1_let_go Lâcher]
    //: Mask: You let go. Nobody ever lets go.
    Mask: Vous avez lâché. Personne ne lâche jamais. #fe_surprised
    //: Player: She was looking at my elbow.
    Player: Elle regardait mon coude.
    //: Mask: Here, take it. I can’t use it alone. That door wants two thieves.
    Mask: Tenez, prenez-la. Seul, je ne peux rien en faire. Pour cette porte, il faut deux voleurs.
-

CMD PlayMusic night
CMD FadeToBG terrace
CMD Breadcrumb 4
//: Mask: Where have you put the key?
Mask: Où avez-vous mis la clé ?
{ gown:
- "wz1_countess":
    //: Player: Between two love letters.
    Player: Entre deux billets doux.
- "wz1_carmen":
    //: Player: Next to a knife.
    Player: À côté d’un couteau.
- else:
    //: Player: In a pocket. Trousers are a great invention.
    Player: Dans une poche. Le pantalon est une grande invention.
}
//: Mask: And the necklace, if you win? What will you do with it?
Mask: Et le collier, si vous gagnez ? Qu’en ferez-vous ?
//: Player: Sell it. And you?
Player: Je le vendrai. Et vous ?
//: Mask: The same.
Mask: Pareil.
CMD ChangeInnerMonologueMode 1
//: Player: He lies better than I do. But he lies.
Player: Il ment mieux que moi. Mais il ment.
CMD ChangeInnerMonologueMode 0
//: Mask: The vault is under the dome. The watchman needs four minutes to go by.
Mask: Le coffre est sous la coupole. Le gardien met quatre minutes à passer.
//: Player: And what do thieves do for four minutes?
Player: Et que font deux voleurs pendant quatre minutes ?
//: Dance in the dark
* [PRICE_TIER 2 ID wz1_dark_waltz Danser dans le noir]
    ~ danced_in_dark = true
    CMD ChangePhoneMode 1
    //: Zola: What’s that rustling? Are you taking me out of your ear? Don’t you d...
    Zola: C’est quoi, ce froissement ? Tu m’enlèves de ton oreille ? Je t’interd… #fe_angry
    CMD ChangePhoneMode 0
    //: Mask: There’s no music out here.
    Mask: Il n’y a pas de musique, ici.
    //: Player: Then count.
    Player: Alors comptez.
    CMD ShowItem dance
    //: Mask: One, two, three. I learned this at five, standing on somebody’s feet.
    Mask: Un, deux, trois. J’ai appris à cinq ans, debout sur les pieds de quelqu’un. #fe_shy
    //: Player: I learned it with a dressmaker’s dummy. It led.
    Player: Et moi avec un mannequin de couture. C’était lui qui menait. #fe_happy
    //: Mask: And who is leading now?
    Mask: Et là, qui mène ?
    //: Player: Nobody. That’s why it works.
    Player: Personne. C’est pour ça que ça marche.
    //: Narrator: You both lean in. His mask gets there first.
    Narrator: Vous vous penchez tous les deux. Son masque arrive le premier.
    CMD ShowItem noses
    //: Player: Ow. Take that thing off.
    Player: Aïe. Enlevez-moi ça. #fe_shy
    //: Mask: Then I’d have to be somebody.
    Mask: Sans lui, il faudrait que je sois quelqu’un. #fe_sad
    //: Narrator: A torch goes by behind the hedge. You have both stopped counting.
    Narrator: Une lampe passe derrière la haie. Ni l’un ni l’autre ne compte plus.
//: Watch the watchman
* [FREE wz1_watch Garder le gardien à l’œil]
    //: Mask: One torch. One dog. One cheese sandwich.
    Mask: Une lampe. Un chien. Un sandwich au fromage.
    //: Player: How do you know that it’s cheese?
    Player: Comment savez-vous que c’est du fromage ?
    //: Mask: Otto always has... He looks like a man who has cheese.
    Mask: Otto prend toujours… Il a une tête à fromage. #fe_shy
    //: Player: He looks like an Otto, too?
    Player: Et une tête à s’appeler Otto ?
    //: Mask: Very much. Come on, he’s gone.
    Mask: Tout à fait. Venez, il est parti.
-
CMD PanToBG dome
//: Player: You found that door in the dark.
Player: Vous avez trouvé cette porte dans le noir.
//: Mask: Beginner’s luck. Mind the third step, it’s loose.
Mask: La chance du débutant. Attention à la troisième marche, elle bouge. #fe_happy

CMD FadeToBG vault_door
CMD Breadcrumb 5
//: Player: It fits. It turns. And nothing happens.
Player: Elle entre. Elle tourne. Et rien ne se passe. #fe_sad
//: Mask: Because there’s a second keyhole. Over there, four metres away.
Mask: Parce qu’il y a un second trou de serrure. Là-bas, à quatre mètres.
//: Player: Who builds a lock like that?
Player: Qui fabrique une serrure pareille ?
//: Mask: A man who trusted nobody with long arms.
Mask: Un homme qui se méfiait des gens au bras long.
//: Player: And the second key?
Player: Et la seconde clé ?
CMD ShowItem keyring
//: Player: You keep the key to a vault next to your bicycle key?
Player: Vous gardez la clé d’un coffre avec celle de votre vélo ? #fe_surprised
//: Mask: Otherwise I’d lose it. Ready?
Mask: Sinon, je la perdrais. Prête ? #fe_happy
//: Mask: But tell me one thing. She has bigger stones. Why this necklace?
Mask: Dites-moi seulement une chose. Elle a de plus grosses pierres. Pourquoi ce collier ?
//: Player: It was my grandmother’s.
Player: Il était à ma grand-mère.
//: Narrator: He lets go of his key.
Narrator: Il lâche sa clé.
//: Mask: That can’t be.
Mask: C’est impossible. #fe_surprised
//: Player: Why not?
Player: Pourquoi ?
//: Mask: Because it’s my grandmother’s.
Mask: Parce qu’il est à ma grand-mère.
-> END
