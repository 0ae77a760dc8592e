// The Pear Tree, first scene

INCLUDE ../player.ink

// The name above what each of them says
CONST Narrator = "Narrator"
CONST Marta = "Marta"
CONST Anton = "Anton"

VAR player_name = "Rose"

// Anton always has #hidden_name: the village knows who he is, she doesn't.
VAR kissed = false   // how she welcomed him: kissed or slapped

CMD PlayMusic rain
CMD FadeToBG village_station
Narrator: The whole village is at the station. Your husband is coming home from the war.
Narrator: You buried him in March, at night, and planted a pear tree on top of him.
Narrator: You have come all the same. Anything else would look odd.
Narrator: Since this morning you have been practising a face.
CMD OpenFaceCloset
Marta: Stand up straight, girl. Let him see that somebody has waited.
Player: Perhaps he has missed the train.
Marta: My Anton? He’d rather miss his own funeral.
Narrator: A man gets off. He has your husband’s red hair, your husband’s coat and your husband’s limp.
Narrator: Marta takes his face in both hands. She looks at it a little too long.
Marta: My boy. #fe_happy
Narrator: Over her shoulder he looks at you and says your name.
CMD EnterName player_name What does he call you?
Anton: {player_name}. #hidden_name
Marta: Well, go on, girl! The priest is watching.
* [FREE uc1_kiss Kiss him]
    ~ kissed = true
    Narrator: He tastes of aniseed. Your husband couldn’t stand aniseed.
    Anton: You’re trembling. Good. From over there it looks like joy. #hidden_name
* [FREE uc1_slap Slap him]
    Narrator: The village cheers. Five years, and not one letter!
    Anton: Good. Now they’re looking at your hand, not at my face. #hidden_name
-
CMD FadeToBG pear_garden
Narrator: He greets everybody by name. At your gate the dog lays its head on his boot.
Marta: You see? A dog never forgets! #fe_happy
Narrator: When your husband came home, it used to hide.
Marta: I’ll heat the soup.
Narrator: For a moment you are alone with him.
* [FREE uc1_key “Where do we keep the key?”]
    Narrator: He lifts the third flowerpot. You have only kept it there since April.
* [FREE uc1_promise “What did you promise me?”]
    Anton: That you’d never be rid of me. #hidden_name #fe_happy
    Narrator: Word for word. That night in March, there was nobody else in the kitchen.
-
{ kissed:
    Anton: And next time, shut your eyes. His mother was watching. #hidden_name
- else:
    Anton: And next time, cry a little afterwards. His mother was watching. #hidden_name
}
Player: Who are you? #fe_angry
Anton: Your husband. Ask anybody. #hidden_name #fe_happy
Marta: Anton! Your soup!
Anton: In a minute, Mother! First I want to see the pear tree. #hidden_name #fe_happy
-> END
