// Tell My Sister, first scene

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "Narrateur"
//: Cornelia
CONST Cornelia = "Cornelia"
//: Beatrix
CONST Beatrix = "Beatrix"

//: Dorothy
VAR player_name = "Dorothy"

// The twins share one picture. Beatrix always stands on the player's side: the chalk line runs down the screen.
VAR poker = false   // passed on the kind half of the message; now Beatrix has the poker

CMD PlayMusic herring
CMD FadeToBG dancing_school
CMD ForceWearPhenotype rose
//: Narrator: A chalk line divides the dancing school in two. This morning a dead man is lying across it.
Narrator: Un trait de craie partage l’école de danse en deux. Ce matin, il y a un mort en travers.
//: Cornelia: Tell my sister that she has left a pupil lying about.
Cornelia: Dites à ma sœur qu’elle a laissé traîner un élève.
//: Beatrix: Tell my sister that only the feet are mine.
Beatrix: Dites à ma sœur que seuls les pieds sont à moi. #show_as_player
//: Cornelia: Tell my sister that he died of her tango. Nobody dies of a waltz.
Cornelia: Dites à ma sœur qu’il est mort de son tango. On ne meurt pas d’une valse.
//: Player: Miss Beatrix, your sister says...
Player: Mademoiselle Beatrix, votre sœur dit que…
//: Beatrix: I’m sixty-six, not deaf. Tell her that.
Beatrix: J’ai soixante-six ans, je ne suis pas sourde. Dites-le-lui. #show_as_player #fe_angry
//: Narrator: The twins haven’t spoken to each other since 1921. You are paid by the sentence.
Narrator: Les jumelles ne se parlent plus depuis 1921. Vous êtes payée à la phrase.
//: Player: Shouldn’t we send the ten o’clock class home?
Player: Ne faudrait-il pas renvoyer le cours de dix heures ?
//: Cornelia: Why? They’ve paid until eleven.
Cornelia: Pourquoi ? Ils ont payé jusqu’à onze heures.
//: Narrator: Under the arches, they go on dancing.
Narrator: Sous les arcades, on continue de danser.
CMD ChangeInnerMonologueMode 1
//: Player: Good. So far nobody has looked at my shoes.
Player: Bon. Pour l’instant, personne n’a regardé mes chaussures. #fe_shy
CMD ChangeInnerMonologueMode 0
//: Cornelia: Tell my sister that she’s a goose. And that she should bolt her door tonight.
Cornelia: Dites à ma sœur que c’est une dinde. Et qu’elle mette le verrou, cette nuit.
//: Narrator: That’s two sentences. She only pays for one.
Narrator: Cela fait deux phrases. Elle n’en paie qu’une.
//: “She says you’re a goose.”
* [FREE wlk1_goose « Elle dit que vous êtes une dinde. »]
    //: Beatrix: Tell her that I was born first. She’s only the copy.
    Beatrix: Dites-lui que je suis née la première. Elle n’est que la copie. #show_as_player #fe_angry
    //: Cornelia: Four minutes! Tell her: four minutes!
    Cornelia: De quatre minutes ! Dites-lui : quatre minutes ! #fe_angry
//: “She says: bolt your door.”
* [FREE wlk1_door « Elle dit de mettre le verrou. »]
    ~ poker = true
    //: Beatrix: She said that?
    Beatrix: Elle a dit ça ? #show_as_player #fe_surprised
    //: Narrator: With one foot, Cornelia pushes her poker across the line.
    Narrator: Du bout du pied, Cornelia pousse son tisonnier de l’autre côté du trait.
    //: Beatrix: Tell her... Tell her that she’ll need it herself.
    Beatrix: Dites-lui… Dites-lui qu’elle en aura besoin elle-même. #show_as_player #fe_shy
-
//: Player: I’ll take a closer look at him.
Player: Je vais le regarder de plus près.
//: Look in his pocket
* [FREE wlk1_pocket Fouiller sa poche]
    //: Player: A note. “At three, under the chandelier. The old goat will be asleep.”
    Player: Un billet. « À trois heures, sous le lustre. La vieille bique dormira. »
    //: Cornelia: Tell my sister that this is her handwriting.
    Cornelia: Dites à ma sœur que c’est son écriture.
    //: Beatrix: Tell my sister that it’s hers.
    Beatrix: Dites à ma sœur que c’est la sienne. #show_as_player
    //: Narrator: They had the same governess.
    Narrator: Elles ont eu la même institutrice.
//: Look at his watch
* [FREE wlk1_watch Regarder sa montre]
    //: Player: It stopped at five past three.
    Player: Elle s’est arrêtée à trois heures cinq.
    //: Cornelia: Tell my sister that I was asleep at five past three.
    Cornelia: Dites à ma sœur qu’à trois heures cinq, je dormais.
    //: Beatrix: Tell my sister that it’s true. I heard her through two walls.
    Beatrix: Dites à ma sœur que c’est vrai. Je l’entendais à travers deux murs. #show_as_player
    //: Narrator: It’s the kindest thing anybody has said here since 1921.
    Narrator: On n’a rien dit d’aussi gentil ici depuis 1921.
-
//: Beatrix: Tell my sister that the line is in the wrong place.
Beatrix: Dites à ma sœur que le trait n’est pas à sa place. #show_as_player
//: Narrator: It has always run exactly under the chandelier. Now it runs two steps to the left.
Narrator: Il passait toujours juste sous le lustre. À présent, il passe deux pas plus à gauche.
//: Cornelia: Tell my sister that it wasn’t me.
Cornelia: Dites à ma sœur que ce n’est pas moi.
//: Beatrix: I know, Nelly. It wasn’t me, either.
Beatrix: Je sais, Nelly. Ce n’est pas moi non plus. #show_as_player
//: Narrator: Their first words to each other in forty-one years. You won’t be paid for them.
Narrator: Leurs premiers mots l’une à l’autre en quarante et un ans. Ceux-là, on ne vous les paiera pas.
{ poker:
    //: Narrator: Beatrix picks up the poker.
    Narrator: Beatrix ramasse le tisonnier.
- else:
    //: Narrator: Cornelia turns the key in the door.
    Narrator: Cornelia donne un tour de clé à la porte.
}
//: Narrator: Then they both look at your shoes. There is chalk on them.
Narrator: Puis elles regardent toutes les deux vos chaussures. Il y a de la craie dessus.
-> END
