// The Pear Tree, first scene

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "Narrateur"
//: Marta
CONST Marta = "Marta"
//: Anton
CONST Anton = "Anton"

//: Rose
VAR player_name = "Rose"

// Anton always has #hidden_name: the village knows who he is, she doesn't.
VAR kissed = false   // how she welcomed him: kissed or slapped

CMD PlayMusic rain
CMD FadeToBG village_station
//: Narrator: The whole village is at the station. Your husband is coming home from the war.
Narrator: Tout le village est à la gare. Votre mari rentre de la guerre.
//: Narrator: You buried him in March, at night, and planted a pear tree on top of him.
Narrator: Vous l’avez enterré en mars, la nuit, et vous avez planté un poirier dessus.
//: Narrator: You have come all the same. Anything else would look odd.
Narrator: Vous êtes venue quand même. Le contraire aurait fait jaser.
//: Narrator: Since this morning you have been practising a face.
Narrator: Depuis ce matin, vous vous cherchez un visage.
CMD OpenFaceCloset
//: Marta: Stand up straight, girl. Let him see that somebody has waited.
Marta: Tiens-toi droite, ma fille. Qu’il voie qu’on l’a attendu.
//: Player: Perhaps he has missed the train.
Player: Il a peut-être manqué le train.
//: Marta: My Anton? He’d rather miss his own funeral.
Marta: Mon Anton ? Il manquerait plutôt son propre enterrement.
//: Narrator: A man gets off. He has your husband’s red hair, your husband’s coat and your husband’s limp.
Narrator: Un homme descend. Il a les cheveux roux de votre mari, le manteau de votre mari et la jambe raide de votre mari.
//: Narrator: Marta takes his face in both hands. She looks at it a little too long.
Narrator: Marta lui prend le visage à deux mains. Elle le regarde un peu trop longtemps.
//: Marta: My boy.
Marta: Mon petit. #fe_happy
//: Narrator: Over her shoulder he looks at you and says your name.
Narrator: Par-dessus son épaule, il vous regarde et dit votre nom.
//: What does he call you?
CMD EnterName player_name Comment vous appelle-t-il ?
//: Anton: {player_name}.
Anton: {player_name}. #hidden_name
//: Marta: Well, go on, girl! The priest is watching.
Marta: Eh bien, va, ma fille ! Monsieur le curé regarde.
//: Kiss him
* [FREE uc1_kiss L’embrasser]
    ~ kissed = true
    //: Narrator: He tastes of aniseed. Your husband couldn’t stand aniseed.
    Narrator: Il a un goût d’anis. Votre mari ne supportait pas l’anis.
    //: Anton: You’re trembling. Good. From over there it looks like joy.
    Anton: Tu trembles. C’est bien. De là-bas, on dirait de la joie. #hidden_name
//: Slap him
* [FREE uc1_slap Le gifler]
    //: Narrator: The village cheers. Five years, and not one letter!
    Narrator: Le village applaudit. Cinq ans, et pas une lettre !
    //: Anton: Good. Now they’re looking at your hand, not at my face.
    Anton: C’est bien. Maintenant, ils regardent ta main, et pas mon visage. #hidden_name
-
CMD FadeToBG pear_garden
//: Narrator: He greets everybody by name. At your gate the dog lays its head on his boot.
Narrator: Il salue chacun par son nom. Devant votre portail, le chien pose la tête sur sa botte.
//: Marta: You see? A dog never forgets!
Marta: Tu vois ? Un chien n’oublie jamais ! #fe_happy
//: Narrator: When your husband came home, it used to hide.
Narrator: Quand votre mari rentrait, ce chien se cachait.
//: Marta: I’ll heat the soup.
Marta: Je vais réchauffer la soupe.
//: Narrator: For a moment you are alone with him.
Narrator: Un instant, vous êtes seule avec lui.
//: “Where do we keep the key?”
* [FREE uc1_key « Où est-ce qu’on range la clé ? »]
    //: Narrator: He lifts the third flowerpot. You have only kept it there since April.
    Narrator: Il soulève le troisième pot de fleurs. Vous ne la mettez là que depuis avril.
//: “What did you promise me?”
* [FREE uc1_promise « Qu’est-ce que tu m’avais promis ? »]
    //: Anton: That you’d never be rid of me.
    Anton: Que tu ne serais jamais débarrassée de moi. #hidden_name #fe_happy
    //: Narrator: Word for word. That night in March, there was nobody else in the kitchen.
    Narrator: Mot pour mot. Cette nuit de mars, il n’y avait personne d’autre dans la cuisine.
-
{ kissed:
    //: Anton: And next time, shut your eyes. His mother was watching.
    Anton: Et la prochaine fois, ferme les yeux. Sa mère regardait. #hidden_name
- else:
    //: Anton: And next time, cry a little afterwards. His mother was watching.
    Anton: Et la prochaine fois, pleure un peu après. Sa mère regardait. #hidden_name
}
//: Player: Who are you?
Player: Qui êtes-vous ? #fe_angry
//: Anton: Your husband. Ask anybody.
Anton: Ton mari. Demande à n’importe qui. #hidden_name #fe_happy
//: Marta: Anton! Your soup!
Marta: Anton ! Ta soupe !
//: Anton: In a minute, Mother! First I want to see the pear tree.
Anton: Une minute, maman ! Je veux d’abord voir le poirier. #hidden_name #fe_happy
-> END
