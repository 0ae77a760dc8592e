// Where Thursday Went, first scene

INCLUDE ../player.ink

// The name above what each of them says
CONST Narrator = "Narrator"
CONST Stranger = "The Stranger"

VAR player_name = "Rose"

// The narrator is the town.
VAR stake = "sundays"   // what she plays for Thursday with: sundays, face

CMD PlayMusic lamplight
CMD FadeToBG calendar_street
Narrator: Our town lost its Thursday at cards. The mayor had three queens, and the stranger had four.
Narrator: We only did the sum the next morning, and by then it was Friday.
Narrator: One gets used to six days. There is less washing, and the holidays come sooner.
Narrator: Only you never got used to it. You were nine, and your mother was leaning out of a train.
Narrator: “I’ll be back on Thursday!” she called. That was on the Monday before the game.
Narrator: Now you print our calendars. Between Wednesday and Friday you leave a gap, as wide as a day.
Narrator: We have never said a word about it. But we buy them all, and we would know you anywhere.
CMD OpenFaceCloset
Narrator: We’d know the apron, too. It’s full of ink.
CMD EnterName player_name What name hangs above your shop?
Narrator: This morning a lady in a very large hat unfolds a card table in front of the bakery.
Narrator: We know her at once. In nineteen years she has grown exactly one day older.
Stranger: Good morning. I’ve come about Friday. Does your new mayor play?
Player: Only the tuba.
Narrator: Behind forty windows, forty of us hold our breath. Friday is when we get paid.
Player: I’ll play. For Thursday. #fe_angry
Stranger: The lady with the gap! Your calendar hangs in my kitchen. #fe_happy
Stranger: And what will you stake?
* [FREE nv1_sundays All your Sundays]
    Narrator: You say it the way one orders two rolls. Above us, the church bell clears its throat.
    Stranger: All of them? It’s the Saturday evenings that you’ll miss.
* [FREE nv1_face Your mother’s face]
    ~ stake = "face"
    Narrator: To stake it, you first have to remember it. It takes a while, and that frightens you more than she does.
    Stranger: A little worn. But I’ll take it.
-
Player: First show me that you still have Thursday.
Narrator: She draws the small suitcase across the table and opens it, just as wide as the gap in your calendars.
CMD PlayMusic rain
CMD FadeToBG suitcase
Narrator: It’s raining in there. It smells of coal and wet wool, and the old lamps that we threw away are burning.
Stranger: One Thursday, complete. I’ve only worn it once. #fe_happy
Narrator: Under the clock stands a woman with a suitcase. She said Thursday, and she has kept her word.
{ stake == "face":
    Narrator: You had remembered everything correctly, except for the gap between her teeth.
- else:
    Narrator: She is wearing her Sunday coat. She must have put it on for you.
}
Narrator: She is exactly as old as you are now.
Stranger: Look, but don’t touch. I’m shuffling.
* [PRICE_TIER 1 ID nv1_inside Step into Thursday]
    CMD FadeToBG umbrella
    Narrator: You put one foot in, as one does with cold water. Then you are standing on the platform, next to her.
    Narrator: She holds half of her umbrella over you. “Are you waiting for somebody, too?”
    Player: For nineteen years. #fe_shy
    Narrator: “Then it must be somebody nice,” she says, and shares a hot chestnut with you.
    CMD FadeToBG suitcase
    Stranger: I said don’t touch. #fe_angry
    Narrator: A hand pulls you out by the collar. You have wet hair and half a chestnut.
* [FREE nv1_hand Hold out your hand to her]
    Narrator: She isn’t surprised by a hand out of the clouds. She thinks it looks cold, and lends it her glove.
* [FREE nv1_call Call out to her]
    Narrator: Down there, your voice is thunder. She looks up at you, and opens her umbrella.
-
CMD FadeToBG calendar_street
Narrator: Then, out of the suitcase, we hear her ask the porter: “Has nobody come to fetch me?”
Stranger: Well, {player_name}? Shall I deal?
-> END
