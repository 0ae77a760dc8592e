// Tell My Sister, first scene

INCLUDE ../player.ink

// The name above what each of them says
CONST Narrator = "Narrator"
CONST Cornelia = "Cornelia"
CONST Beatrix = "Beatrix"

VAR player_name = "Dorothy"

// The twins share one picture. Beatrix always stands on the player's side: the chalk line runs down the screen.
VAR poker = false   // passed on the kind half of the message; now Beatrix has the poker

CMD PlayMusic herring
CMD FadeToBG dancing_school
CMD ForceWearPhenotype rose
Narrator: A chalk line divides the dancing school in two. This morning a dead man is lying across it.
Cornelia: Tell my sister that she has left a pupil lying about.
Beatrix: Tell my sister that only the feet are mine. #show_as_player
Cornelia: Tell my sister that he died of her tango. Nobody dies of a waltz.
Player: Miss Beatrix, your sister says...
Beatrix: I’m sixty-six, not deaf. Tell her that. #show_as_player #fe_angry
Narrator: The twins haven’t spoken to each other since 1921. You are paid by the sentence.
Player: Shouldn’t we send the ten o’clock class home?
Cornelia: Why? They’ve paid until eleven.
Narrator: Under the arches, they go on dancing.
CMD ChangeInnerMonologueMode 1
Player: Good. So far nobody has looked at my shoes. #fe_shy
CMD ChangeInnerMonologueMode 0
Cornelia: Tell my sister that she’s a goose. And that she should bolt her door tonight.
Narrator: That’s two sentences. She only pays for one.
* [FREE wlk1_goose “She says you’re a goose.”]
    Beatrix: Tell her that I was born first. She’s only the copy. #show_as_player #fe_angry
    Cornelia: Four minutes! Tell her: four minutes! #fe_angry
* [FREE wlk1_door “She says: bolt your door.”]
    ~ poker = true
    Beatrix: She said that? #show_as_player #fe_surprised
    Narrator: With one foot, Cornelia pushes her poker across the line.
    Beatrix: Tell her... Tell her that she’ll need it herself. #show_as_player #fe_shy
-
Player: I’ll take a closer look at him.
* [FREE wlk1_pocket Look in his pocket]
    Player: A note. “At three, under the chandelier. The old goat will be asleep.”
    Cornelia: Tell my sister that this is her handwriting.
    Beatrix: Tell my sister that it’s hers. #show_as_player
    Narrator: They had the same governess.
* [FREE wlk1_watch Look at his watch]
    Player: It stopped at five past three.
    Cornelia: Tell my sister that I was asleep at five past three.
    Beatrix: Tell my sister that it’s true. I heard her through two walls. #show_as_player
    Narrator: It’s the kindest thing anybody has said here since 1921.
-
Beatrix: Tell my sister that the line is in the wrong place. #show_as_player
Narrator: It has always run exactly under the chandelier. Now it runs two steps to the left.
Cornelia: Tell my sister that it wasn’t me.
Beatrix: I know, Nelly. It wasn’t me, either. #show_as_player
Narrator: Their first words to each other in forty-one years. You won’t be paid for them.
{ poker:
    Narrator: Beatrix picks up the poker.
- else:
    Narrator: Cornelia turns the key in the door.
}
Narrator: Then they both look at your shoes. There is chalk on them.
-> END
