// A Third Opinion, first scene

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "Narrateur"
//: Professor Bell
CONST Bell = "Professeur Bell"

//: Clara
VAR player_name = "Clara"

CMD PlayMusic night
CMD FadeToBG dome
CMD ForceWearPhenotype rose
//: Narrator: For eleven nights the comet has stood still above the dome.
Narrator: Depuis onze nuits, la comète se tient immobile au-dessus de la coupole.
//: Narrator: Professor Bell has moved in downstairs. To be near the comet, she says.
Narrator: Le professeur Bell loge désormais au rez-de-chaussée. Pour être près de la comète, dit-elle.
//: Narrator: You still write to each other every day. The post takes four minutes, with the stairs.
Narrator: Vous vous écrivez toujours, tous les jours. Le courrier met quatre minutes, escalier compris.
//: Bell: Did you get my letter?
Bell: Avez-vous reçu ma lettre ? #fe_shy
//: Player: That I’m wrong about marmalade? I’ve answered it.
Player: Celle où j’ai tort sur la confiture d’oranges ? J’y ai répondu.
//: Bell: I know. I’ve answered your answer. It’s under your door.
Bell: Je sais. J’ai répondu à votre réponse. Elle est sous votre porte.
//: Narrator: The candle flickers. Then you see that the candle is out.
Narrator: La bougie vacille. Puis vous remarquez qu’elle est éteinte.
//: Player: That’s the comet.
Player: C’est la comète. #fe_surprised
//: Bell: Comets don’t blink.
Bell: Une comète ne clignote pas.
//: Player: They don’t stop, either. Write this down. Long, short, short.
Player: Elle ne s’arrête pas non plus. Notez. Long, bref, bref.
//: Narrator: It blinks for nine minutes. You call out, she writes. For nine minutes, nobody disagrees.
Narrator: Elle clignote neuf minutes. Vous dictez, Bell écrit. Pendant neuf minutes, personne ne proteste.
//: Bell: It’s numbers. I know these numbers. They’re ours!
Bell: Ce sont des chiffres. Je les connais, ces chiffres. Ce sont les nôtres ! #fe_surprised
//: Player: The comet’s path? Nobody has seen it. It never left this room.
Player: Nos calculs ? Personne ne les a vus. Ils n’ont jamais quitté cette pièce.
//: Bell: You held it up to the window.
Bell: Vous les avez tenus contre la vitre. #fe_angry
//: Player: The ink was wet!
Player: L’encre était fraîche ! #fe_shy
//: Compare it with your paper
* [FREE lp2_mine Comparer avec votre feuille]
    //: Player: Line four, line five, line six. All correct. It copies very neatly.
    Player: Ligne quatre, ligne cinq, ligne six. Tout est juste. Elle recopie très proprement.
    //: Bell: So did my last assistant. He sells hats now.
    Bell: Mon dernier assistant aussi. Aujourd’hui, il vend des chapeaux.
//: Compare it with hers
* [FREE lp2_hers Comparer avec la sienne]
    //: Narrator: In the margin, very small, she has drawn a face.
    Narrator: Dans la marge, tout petit, elle a dessiné un visage.
    //: Bell: That’s a crater.
    Bell: C’est un cratère. #fe_shy
    //: Player: It’s wearing my collar.
    Player: Il porte mon col. #fe_happy
-
//: Player: Wait. Line seven. We have a nine there. The comet has a four.
Player: Attendez. Ligne sept. Là, nous avons un neuf. La comète a un quatre.
//: Bell: Then the comet is wrong.
Bell: Alors la comète a tort. #fe_happy
//: Narrator: You both work it out again, back to back on one stool, until the ink runs low.
Narrator: Vous refaites le calcul, dos à dos sur un seul tabouret, jusqu’à l’avant-dernière goutte d’encre.
//: Bell: You first.
Bell: Vous d’abord. #fe_shy
//: Player: No, you. You discovered it.
Player: Non, vous. C’est vous qui avez découvert la comète.
//: Bell: On Tuesdays you say you did.
Bell: Le mardi, vous dites que c’est vous.
//: Player: It’s a four.
Player: C’est un quatre. #fe_sad
//: Bell: It’s a four.
Bell: C’est un quatre. #fe_sad
//: Player: So we both made the same mistake? In the same place?
Player: Nous avons donc fait la même erreur ? Au même endroit ? #fe_surprised
//: Bell: I’ve never felt so close to anybody.
Bell: Je ne me suis jamais sentie aussi proche de quelqu’un. #fe_shy
//: Narrator: Above you, it begins to blink again. This time it’s letters.
Narrator: Au-dessus de vous, la comète recommence à clignoter. Cette fois, ce sont des lettres.
//: Player: D, E, A, R.
Player: C, H, E, R, S. #fe_surprised
//: Bell: It wouldn’t dare.
Bell: Elle n’oserait pas.
//: Player: “Dear Sirs.”
Player: « Chers Messieurs. » #fe_angry
//: Tell it you’re ladies
* [FREE lp2_ladies Lui dire que vous êtes des dames]
    //: Narrator: With a lamp and a hat, that takes a quarter of an hour.
    Narrator: Avec une lampe et un chapeau, cela prend un quart d’heure.
    //: Narrator: The comet goes dark. Then it answers, rather fast: “So am I.”
    Narrator: La comète s’éteint. Puis elle répond, assez vite : « Moi aussi. »
//: Let it keep its two beards
* [FREE lp2_beards Lui laisser ses deux barbes]
    //: Bell: We needed nine years to find out. Why should it be easier for a comet?
    Bell: Il nous a fallu neuf ans pour le savoir. Pourquoi une comète irait-elle plus vite ?
    //: Player: What does mine look like?
    Player: Elle est comment, la mienne ? #fe_happy
    //: Bell: Long. There’s soup in it.
    Bell: Longue. Il y a de la soupe dedans. #fe_happy
-
CMD PlayMusic undertow
//: Narrator: Then Professor Bell writes the four where the nine was, and follows the path to its end.
Narrator: Puis Bell met le quatre à la place du neuf et suit la trajectoire jusqu’au bout.
//: Bell: It doesn’t go past us. It never did.
Bell: Elle ne passe pas à côté de nous. Il n’en a jamais été question. #fe_surprised
//: Player: Where does it go?
Player: Et où va-t-elle ?
//: Bell: Do you know the bench in your garden?
Bell: Vous voyez le banc, dans votre jardin ?
//: Player: When?
Player: Quand ?
//: Bell: Tomorrow. Shortly before tea.
Bell: Demain. Peu avant le thé. #fe_sad
//: Player: But it has written to us. What more does it want?
Player: Mais elle nous a écrit. Que vient-elle encore faire ici ?
//: Bell: What did you want, that night, with the horse?
Bell: Et vous, ce soir-là, avec votre cheval, que veniez-vous faire ?
//: Player: To say it to your face.
Player: Vous le dire en face. #fe_surprised
-> END
