// If Found, Return to Me, first scene

INCLUDE ../player.ink

// The name above what each of them says
//: Emil
CONST Emil = "Emil"
//: Augusta
CONST Augusta = "Augusta"
//: Narrator
CONST Narrator = "Narrateur"

//: Rose
VAR player_name = "Rose"

VAR form = "umbrella"   // the form on which she was taken in: umbrella, animal

CMD PlayMusic rain
CMD FadeToBG lost_property
//: Emil: Good evening. I’d like to hand in an old lady.
Emil: Bonsoir. Je voudrais déposer une vieille dame.
//: Augusta: He found me on the 8:15, behind a newspaper.
Augusta: Il m’a trouvée dans le 20 h 15, derrière un journal. #fe_happy
//: Emil: I asked in every carriage whether anybody had lost her.
Emil: J’ai demandé dans toutes les voitures si quelqu’un l’avait perdue.
//: Augusta: Forty people looked under their seats.
Augusta: Quarante personnes ont regardé sous leur siège.
//: Augusta: Who’s in charge here? Come into the light, child.
Augusta: Qui commande, ici ? Venez dans la lumière, mon enfant.
CMD OpenFaceCloset
//: Augusta: Good. That’s a face that gives people their hats back.
Augusta: Bien. Voilà une tête à rendre leur chapeau aux gens. #fe_happy
//: Player: It’s my first day. I haven’t even got a badge.
Player: C’est mon premier jour. Je n’ai même pas encore de badge. #fe_shy
//: What goes on your badge?
CMD EnterName player_name Que met-on sur votre badge ?
//: Narrator: You write it down and draw a snail behind it. You always do.
Narrator: Vous l’écrivez, et vous dessinez un escargot derrière. Comme toujours.
//: Emil: Does the railway know about the snail?
Emil: Les chemins de fer sont au courant, pour l’escargot ?
//: Player: It works out the timetable.
Player: C’est lui qui fait les horaires. #fe_happy
//: Player: But this is the lost property office. We take umbrellas. Today, a trombone.
Player: Mais ici, ce sont les objets trouvés. On prend les parapluies. Aujourd’hui, un trombone à coulisse.
//: Augusta: Put me next to the trombone. I was married to one.
Augusta: Mettez-moi à côté du trombone. J’en ai épousé un.
//: Player: I have only two forms. One for umbrellas, one for animals.
Player: Je n’ai que deux formulaires. Un pour les parapluies, un pour les animaux.
//: Emil: She did growl at the ticket inspector.
Emil: Elle a quand même grogné après le contrôleur. #fe_shy
//: Take the umbrella form
* [FREE ym1_umbrella Prendre celui des parapluies]
    //: Player: “Colour?”
    Player: « Couleur ? »
    //: Augusta: Silver.
    Augusta: Gris argent.
    //: Player: “Any damage?”
    Player: « Défauts éventuels ? »
    //: Augusta: One knee. It knows when it’s going to rain.
    Augusta: Un genou. Il sait quand il va pleuvoir.
//: Take the animal form
* [FREE ym1_animal Prendre celui des animaux]
    ~ form = "animal"
    //: Player: “Does it bite?”
    Player: « Est-ce qu’il mord ? »
    //: Augusta: Only doctors.
    Augusta: Seulement les médecins.
    //: Player: “What does it eat?”
    Player: « Que mange-t-il ? »
    //: Augusta: Marzipan. Underline that.
    Augusta: De la pâte d’amandes. Soulignez. #fe_happy
-
//: Emil: Well. That’s my train over there.
Emil: Bon. C’est mon train, là-bas. #fe_sad
//: Player: Wait. There’s something on the back of the form.
Player: Attendez. Il y a quelque chose au dos.
{ form == "umbrella":
    //: Player: “Whenever it rains, the finder must come and open it.”
    Player: « Chaque fois qu’il pleut, la personne qui l’a trouvé est tenue de venir l’ouvrir. »
    //: Emil: It has been raining since April.
    Emil: Il pleut depuis avril. #fe_surprised
- else:
    //: Player: “The finder must take it for a walk twice a day.”
    Player: « La personne qui l’a trouvé est tenue de le promener deux fois par jour. »
    //: Augusta: Three times. I’m a large breed.
    Augusta: Trois. Je suis de grande race. #fe_happy
}
//: Emil: So I’d have to come here every day. To you.
Emil: Il faudrait donc que je vienne ici tous les jours. Vous voir.
//: Player: To her.
Player: La voir. #fe_shy
//: Emil: To her. Of course.
Emil: La voir. Bien sûr. #fe_shy
//: Narrator: Behind his back, the train leaves. He doesn’t turn round.
Narrator: Dans son dos, le train s’en va. Il ne se retourne pas.
//: Augusta: And where do I sleep?
Augusta: Et moi, où est-ce que je dors ?
//: Here, among the scarves
* [FREE ym1_scarves Ici, dans les écharpes]
    //: Narrator: You make her a bed out of sixty-one lost scarves.
    Narrator: Vous lui faites un lit avec soixante et une écharpes perdues.
    //: Emil: The grey one is mine. I lost it in March.
    Emil: La grise est à moi. Je l’ai perdue en mars. #fe_surprised
    //: Augusta: You see, child? Sooner or later, everything comes to your counter.
    Augusta: Vous voyez, mon enfant ? Tôt ou tard, tout arrive à votre guichet. #fe_happy
//: At my place
* [FREE ym1_home Chez moi]
    //: Player: I have one bed and one cactus.
    Player: J’ai un lit et un cactus.
    //: Augusta: I’ll take the bed. Who takes the cactus?
    Augusta: Je prends le lit. Qui prend le cactus ?
    //: Emil: I’m very good with cactuses.
    Emil: Je m’entends très bien avec les cactus. #fe_shy
-
//: Player: Now all you need is a label.
Player: Il ne manque plus qu’une étiquette.
//: Augusta: I’ve brought my own.
Augusta: J’ai apporté la mienne. #fe_happy
//: Narrator: It hangs from her jacket on a child’s shoelace. It must be twenty years old.
Narrator: Elle pend à sa veste au bout d’un lacet d’enfant. Elle a bien vingt ans.
//: Player: “If found, return to {player_name}.”
Player: « En cas de perte, la rapporter à {player_name}. » #fe_surprised
//: Emil: To you? Then you know each other.
Emil: À vous ? Alors vous vous connaissez.
//: Player: I’ve never seen her before.
Player: Je ne l’ai jamais vue de ma vie.
//: Narrator: But behind the name, in red crayon, sits your snail.
Narrator: Mais derrière le nom, au crayon rouge, il y a votre escargot.
-> END
