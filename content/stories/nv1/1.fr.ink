// Where Thursday Went, first scene

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "Narrateur"
//: The Stranger
CONST Stranger = "L’étrangère"

//: Rose
VAR player_name = "Rose"

// The narrator is the town.
VAR stake = "sundays"   // what she plays for Thursday with: sundays, face

CMD PlayMusic lamplight
CMD FadeToBG calendar_street
//: Narrator: Our town lost its Thursday at cards. The mayor had three queens, and the stranger had four.
Narrator: Notre ville a perdu son jeudi aux cartes. Le maire avait trois dames, l’étrangère en avait quatre.
//: Narrator: We only did the sum the next morning, and by then it was Friday.
Narrator: Nous n’avons fait l’addition que le lendemain matin, et c’était déjà vendredi.
//: Narrator: One gets used to six days. There is less washing, and the holidays come sooner.
Narrator: On s’habitue à six jours. Il y a moins de lessive, et les vacances arrivent plus vite.
//: Narrator: Only you never got used to it. You were nine, and your mother was leaning out of a train.
Narrator: Vous, vous ne vous y êtes jamais faite. Vous aviez neuf ans, et votre mère se penchait à la fenêtre d’un train.
//: Narrator: “I’ll be back on Thursday!” she called. That was on the Monday before the game.
Narrator: « Je reviens jeudi ! » a-t-elle crié. C’était le lundi, deux jours avant la partie.
//: Narrator: Now you print our calendars. Between Wednesday and Friday you leave a gap, as wide as a day.
Narrator: Aujourd’hui, vous imprimez nos calendriers. Entre mercredi et vendredi, vous laissez un blanc, large comme un jour.
//: Narrator: We have never said a word about it. But we buy them all, and we would know you anywhere.
Narrator: Nous n’en avons jamais dit un mot. Mais nous les achetons tous, et nous vous reconnaîtrions entre mille.
CMD OpenFaceCloset
//: Narrator: We’d know the apron, too. It’s full of ink.
Narrator: Votre tablier aussi. Il est plein d’encre.
//: What name hangs above your shop?
CMD EnterName player_name Quel nom lit-on sur votre enseigne ?
//: Narrator: This morning a lady in a very large hat unfolds a card table in front of the bakery.
Narrator: Ce matin, une dame au très grand chapeau déplie une table de jeu devant la boulangerie.
//: Narrator: We know her at once. In nineteen years she has grown exactly one day older.
Narrator: Nous la reconnaissons tout de suite. En dix-neuf ans, elle a vieilli d’un jour, exactement.
//: Stranger: Good morning. I’ve come about Friday. Does your new mayor play?
Stranger: Bonjour. Je viens pour vendredi. Votre nouveau maire, il joue ?
//: Player: Only the tuba.
Player: Seulement du tuba.
//: Narrator: Behind forty windows, forty of us hold our breath. Friday is when we get paid.
Narrator: Derrière quarante fenêtres, nous sommes quarante à retenir notre souffle. Le vendredi, c’est la paie.
//: Player: I’ll play. For Thursday.
Player: C’est moi qui joue. Pour jeudi. #fe_angry
//: Stranger: The lady with the gap! Your calendar hangs in my kitchen.
Stranger: La dame au jour blanc ! J’ai votre calendrier dans ma cuisine. #fe_happy
//: Stranger: And what will you stake?
Stranger: Et qu’allez-vous miser ?
//: All your Sundays
* [FREE nv1_sundays Tous vos dimanches]
    //: Narrator: You say it the way one orders two rolls. Above us, the church bell clears its throat.
    Narrator: Vous le dites comme on commande deux petits pains. Au-dessus de nous, la cloche de l’église s’éclaircit la voix.
    //: Stranger: All of them? It’s the Saturday evenings that you’ll miss.
    Stranger: Tous ? Ce sont les samedis soir qui vont vous manquer.
//: Your mother’s face
* [FREE nv1_face Le visage de votre mère]
    ~ stake = "face"
    //: Narrator: To stake it, you first have to remember it. It takes a while, and that frightens you more than she does.
    Narrator: Pour le miser, il faut d’abord le retrouver. Il vous faut un moment, et cela vous fait plus peur qu’elle.
    //: Stranger: A little worn. But I’ll take it.
    Stranger: Un peu usé. Mais je prends.
-
//: Player: First show me that you still have Thursday.
Player: Montrez-moi d’abord que vous avez encore le jeudi.
//: Narrator: She draws the small suitcase across the table and opens it, just as wide as the gap in your calendars.
Narrator: Elle tire à elle la petite valise posée sur la table et l’entrouvre, juste de la largeur du blanc dans vos calendriers.
CMD PlayMusic rain
CMD FadeToBG suitcase
//: Narrator: It’s raining in there. It smells of coal and wet wool, and the old lamps that we threw away are burning.
Narrator: Là-dedans, il pleut. Ça sent le charbon et la laine mouillée, et les vieux réverbères que nous avons jetés sont allumés.
//: Stranger: One Thursday, complete. I’ve only worn it once.
Stranger: Un jeudi, complet. Je ne l’ai porté qu’une fois. #fe_happy
//: Narrator: Under the clock stands a woman with a suitcase. She said Thursday, and she has kept her word.
Narrator: Sous l’horloge, il y a une femme avec une valise. Elle avait dit jeudi, et elle a tenu parole.
{ stake == "face":
    //: Narrator: You had remembered everything correctly, except for the gap between her teeth.
    Narrator: Vous vous étiez souvenue de tout, sauf de ses dents du bonheur.
- else:
    //: Narrator: She is wearing her Sunday coat. She must have put it on for you.
    Narrator: Elle porte son manteau du dimanche. Elle a dû le mettre pour vous.
}
//: Narrator: She is exactly as old as you are now.
Narrator: Elle a exactement votre âge.
//: Stranger: Look, but don’t touch. I’m shuffling.
Stranger: On regarde, on ne touche pas. Je bats les cartes.
//: Step into Thursday
* [PRICE_TIER 1 ID nv1_inside Entrer dans jeudi]
    CMD FadeToBG umbrella
    //: Narrator: You put one foot in, as one does with cold water. Then you are standing on the platform, next to her.
    Narrator: Vous y mettez un pied, comme dans l’eau froide. Et vous voilà sur le quai, à côté d’elle.
    //: Narrator: She holds half of her umbrella over you. “Are you waiting for somebody, too?”
    Narrator: Elle vous abrite sous la moitié de son parapluie. « Vous attendez quelqu’un, vous aussi ? »
    //: Player: For nineteen years.
    Player: Depuis dix-neuf ans. #fe_shy
    //: Narrator: “Then it must be somebody nice,” she says, and shares a hot chestnut with you.
    Narrator: « Alors ce doit être quelqu’un de bien », dit-elle, et elle partage avec vous un marron chaud.
    CMD FadeToBG suitcase
    //: Stranger: I said don’t touch.
    Stranger: J’ai dit : on ne touche pas. #fe_angry
    //: Narrator: A hand pulls you out by the collar. You have wet hair and half a chestnut.
    Narrator: Une main vous repêche par le col. Il vous reste les cheveux mouillés et un demi-marron.
//: Hold out your hand to her
* [FREE nv1_hand Lui tendre la main]
    //: Narrator: She isn’t surprised by a hand out of the clouds. She thinks it looks cold, and lends it her glove.
    Narrator: Une main qui sort des nuages, cela ne l’étonne pas. Elle lui trouve l’air gelé et lui prête son gant.
//: Call out to her
* [FREE nv1_call L’appeler]
    //: Narrator: Down there, your voice is thunder. She looks up at you, and opens her umbrella.
    Narrator: En bas, votre voix est un coup de tonnerre. Elle lève les yeux vers vous et ouvre son parapluie.
-
CMD FadeToBG calendar_street
//: Narrator: Then, out of the suitcase, we hear her ask the porter: “Has nobody come to fetch me?”
Narrator: Alors, du fond de la valise, nous l’entendons demander au porteur : « Personne n’est venu me chercher ? »
//: Stranger: Well, {player_name}? Shall I deal?
Stranger: Eh bien, {player_name} ? Je distribue ?
-> END
