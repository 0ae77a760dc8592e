// Tell My Sister, first scene

INCLUDE ../player.ink

// The name above what each of them says
//? Narrator
CONST Narrator = "Narrator"
//? Cornelia
CONST Cornelia = "Cornelia"
//? Beatrix
CONST Beatrix = "Beatrix"

//? Dorothy
VAR player_name = "Dorothy"

// The twins share one picture. Beatrix always stands on the player's side: the chalk line runs down the screen.
VAR poker = false   // passed on the kind half of the message; now Beatrix has the poker

CMD PlayMusic herring
CMD FadeToBG ballroom
CMD ForceWearPhenotype rose
//? Narrator: A chalk line divides the dancing school in two. This morning a dead man is lying across it.
Narrator: A chalk line divides the dancing school in two. This morning a dead man is lying across it.
//? Cornelia: Tell my sister that she has left a pupil lying about.
Cornelia: Tell my sister that she has left a pupil lying about.
//? Beatrix: Tell my sister that only the feet are mine.
Beatrix: Tell my sister that only the feet are mine. #show_as_player
//? Cornelia: Tell my sister that he died of her tango. Nobody dies of a waltz.
Cornelia: Tell my sister that he died of her tango. Nobody dies of a waltz.
//? Player: Miss Beatrix, your sister says...
Player: Miss Beatrix, your sister says...
//? Beatrix: I’m sixty-six, not deaf. Tell her that.
Beatrix: I’m sixty-six, not deaf. Tell her that. #show_as_player #fe_angry
//? Narrator: The twins haven’t spoken to each other since 1921. You are paid by the sentence.
Narrator: The twins haven’t spoken to each other since 1921. You are paid by the sentence.
//? Player: Shouldn’t we send the ten o’clock class home?
Player: Shouldn’t we send the ten o’clock class home?
//? Cornelia: Why? They’ve paid until eleven.
Cornelia: Why? They’ve paid until eleven.
//? Narrator: Under the arches, they go on dancing.
Narrator: Under the arches, they go on dancing.
CMD ChangeInnerMonologueMode 1
//? Player: Good. So far nobody has looked at my shoes.
Player: Good. So far nobody has looked at my shoes. #fe_shy
CMD ChangeInnerMonologueMode 0
//? Cornelia: Tell my sister that she’s a goose. And that she should bolt her door tonight.
Cornelia: Tell my sister that she’s a goose. And that she should bolt her door tonight.
//? Narrator: Those are two sentences. She only pays for one.
Narrator: Those are two sentences. She only pays for one.
//? “She says you’re a goose.”
* [FREE wlk1_goose “She says you’re a goose.”]
    //? Beatrix: Tell her that I was born first. She’s only the copy.
    Beatrix: Tell her that I was born first. She’s only the copy. #show_as_player #fe_angry
    //? Cornelia: Four minutes! Tell her: four minutes!
    Cornelia: Four minutes! Tell her: four minutes! #fe_angry
//? “She says: bolt your door.”
* [FREE wlk1_door “She says: bolt your door.”]
    ~ poker = true
    //? Beatrix: She said that?
    Beatrix: She said that? #show_as_player #fe_surprised
    //? Narrator: With one foot, Cornelia pushes her poker across the line.
    Narrator: With one foot, Cornelia pushes her poker across the line.
    //? Beatrix: Tell her... Tell her that she’ll need it herself.
    Beatrix: Tell her... Tell her that she’ll need it herself. #show_as_player #fe_shy
-
//? Player: I’ll take a closer look at him.
Player: I’ll take a closer look at him.
//? Look in his pocket
* [FREE wlk1_pocket Look in his pocket]
    //? Player: A note. “At three, under the chandelier. The old goat will be asleep.”
    Player: A note. “At three, under the chandelier. The old goat will be asleep.”
    //? Cornelia: Tell my sister that this is her handwriting.
    Cornelia: Tell my sister that this is her handwriting.
    //? Beatrix: Tell my sister that it’s hers.
    Beatrix: Tell my sister that it’s hers. #show_as_player
    //? Narrator: They had the same governess.
    Narrator: They had the same governess.
//? Look at his watch
* [FREE wlk1_watch Look at his watch]
    //? Player: It stopped at five past three.
    Player: It stopped at five past three.
    //? Cornelia: Tell my sister that I was asleep at five past three.
    Cornelia: Tell my sister that I was asleep at five past three.
    //? Beatrix: Tell my sister that it’s true. I heard it through two walls.
    Beatrix: Tell my sister that it’s true. I heard it through two walls. #show_as_player
    //? Narrator: It’s the kindest thing that anybody has said here since 1921.
    Narrator: It’s the kindest thing that anybody has said here since 1921.
-
//? Beatrix: Tell my sister that the line is in the wrong place.
Beatrix: Tell my sister that the line is in the wrong place. #show_as_player
//? Narrator: It has always run exactly under the chandelier. Now it runs two steps to the left.
Narrator: It has always run exactly under the chandelier. Now it runs two steps to the left.
//? Cornelia: Tell my sister that it wasn’t me.
Cornelia: Tell my sister that it wasn’t me.
//? Beatrix: I know, Nelly. It wasn’t me, either.
Beatrix: I know, Nelly. It wasn’t me, either. #show_as_player
//? Narrator: Their first words to each other in forty-one years. You won’t be paid for them.
Narrator: Their first words to each other in forty-one years. You won’t be paid for them.
{ poker:
    //? Narrator: Beatrix picks up the poker.
    Narrator: Beatrix picks up the poker.
- else:
    //? Narrator: Cornelia turns the key in the door.
    Narrator: Cornelia turns the key in the door.
}
//? Narrator: Then they both look at your shoes. There is chalk on them.
Narrator: Then they both look at your shoes. There is chalk on them.
-> END
