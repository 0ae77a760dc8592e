// The Volcano Overslept, chapter 1: Good Morning, Unfortunately

INCLUDE ../player.ink

// The name above what each of them says
//? Narrator
CONST Narrator = "Narrator"
//? Matteo
CONST Matteo = "Matteo"
//? Dora
CONST Dora = "Dora"

//? Livia
VAR player_name = "Livia"

VAR asleep = false          // hid the professor among the sleepers

CMD PlayMusic herring
CMD FadeToBG street
//? Narrator: Last night at twelve, the volcano was to bury the town.
Narrator: Last night at twelve, the volcano was to bury the town.
//? Narrator: It’s ten to six in the morning. In the road, the mayor is asleep on a tuba.
Narrator: It’s ten to six in the morning. In the road, the mayor is asleep on a tuba.
//? Narrator: You slept in your make-up. It wasn’t meant to last until today.
Narrator: You slept in your make-up. It wasn’t meant to last until today.
CMD OpenFaceCloset
//? Narrator: Now you have one arm in the post box, up to the shoulder.
Narrator: Now you have one arm in the post box, up to the shoulder.
//? Player: Come out. Come on!
Player: Come out. Come on! #fe_angry
//? Matteo: Please don’t scream. I live behind this rose bush now.
Matteo: Please don’t scream. I live behind this rose bush now. #hidden_name
//? Player: You’re the professor. You told us that we’d all burn.
Player: You’re the professor. You told us that we’d all burn. #fe_surprised
//? Matteo: I forgot a minus.
Matteo: I forgot a minus. #fe_shy
//? Player: The mayor gave away his cows!
Player: The mayor gave away his cows!
//? Matteo: To me. Have you ever tried to flee with cows?
Matteo: To me. Have you ever tried to flee with cows? #fe_sad
//? Matteo: And what has the post box done to you?
Matteo: And what has the post box done to you?
//? Player: I teach the piano. Last night I wrote to all the parents.
Player: I teach the piano. Last night I wrote to all the parents.
//? Matteo: What did you write?
Matteo: What did you write?
//? Player: The truth. Nineteen times.
Player: The truth. Nineteen times.
//? Matteo: But you didn’t sign it.
Matteo: But you didn’t sign it. #fe_surprised
//? What did you sign?
CMD EnterName player_name What did you sign?
//? Player: “Sincerely, {player_name}.” I underlined “sincerely”.
Player: “Sincerely, {player_name}.” I underlined “sincerely”. #fe_shy
//? Matteo: Somebody’s coming! They want to put me in the fountain.
Matteo: Somebody’s coming! They want to put me in the fountain.
//? Lay him beside the mayor
* [FREE zt1_mayor Lay him beside the mayor]
  ~ asleep = true
  //? Player: Lie down by the mayor, and snore.
  Player: Lie down by the mayor, and snore.
  //? Matteo: He’s taken my hand.
  Matteo: He’s taken my hand. #fe_surprised
  //? Player: Good. Hold his.
  Player: Good. Hold his.
//? Take him in your arms
* [FREE zt1_arms Take him in your arms]
  //? Player: We’re engaged. Hide your face in my hair.
  Player: We’re engaged. Hide your face in my hair.
  //? Matteo: How long have we been engaged?
  Matteo: How long have we been engaged? #fe_surprised
  //? Player: Since midnight. Like everybody.
  Player: Since midnight. Like everybody.
-
//? Dora: The post comes even today. And not a word about the dress!
Dora: The post comes even today. And not a word about the dress!
//? Dora: I wasn’t going to burn in uniform.
Dora: I wasn’t going to burn in uniform.
{ asleep:
  //? Dora: Look, the mayor has found somebody.
  Dora: Look, the mayor has found somebody. #fe_happy
- else:
  //? Dora: You two as well? I’ve been engaged to three men since midnight.
  Dora: You two as well? I’ve been engaged to three men since midnight. #fe_shy
}
//? Dora: Step aside, please. Six o’clock. The box is emptied.
Dora: Step aside, please. Six o’clock. The box is emptied.
//? Player: Dora, I need a letter back. Only one.
Player: Dora, I need a letter back. Only one.
//? Matteo: One? You said nineteen.
Matteo: One? You said nineteen. #fe_surprised
{ asleep:
  //? Dora: He talks in his sleep. And he counts.
  Dora: He talks in his sleep. And he counts.
- else:
  //? Dora: He listens to you! None of my three does.
  Dora: He listens to you! None of my three does. #fe_sad
}
//? Player: The thick one. The other eighteen had to be said.
Player: The thick one. The other eighteen had to be said.
//? Dora: Post is post. It arrives on Monday.
Dora: Post is post. It arrives on Monday.
//? Tell her what’s in it
* [FREE zt1_tell Tell her what’s in it]
  //? Player: Monday’s too late. It’s to a man.
  Player: Monday’s too late. It’s to a man. #fe_shy
  //? Dora: A love letter!
  Dora: A love letter! #fe_happy
  //? Player: Arithmetic, mostly.
  Player: Arithmetic, mostly.
//? Snatch it from her
* [FREE zt1_snatch Snatch it from her]
  //? Narrator: You pull. Dora pulls. The envelope tears, and it’s full of sums.
  Narrator: You pull. Dora pulls. The envelope tears, and it’s full of sums.
  //? Player: Monday’s too late!
  Player: Monday’s too late! #fe_angry
-
//? Dora: “To the professor on the volcano.”
Dora: “To the professor on the volcano.” #fe_surprised
{ asleep:
  //? Narrator: Beside the mayor, somebody sits up.
  Narrator: Beside the mayor, somebody sits up.
}
//? Matteo: That’s me.
Matteo: That’s me.
//? Narrator: In your coat pocket, an alarm clock begins to ring.
Narrator: In your coat pocket, an alarm clock begins to ring.
//? Matteo: Who sets an alarm clock for the morning after the end?
Matteo: Who sets an alarm clock for the morning after the end?
//? Player: Somebody who has found your minus.
Player: Somebody who has found your minus. #fe_shy
//? Matteo: Then it isn’t coming?
Matteo: Then it isn’t coming? #fe_happy
//? Player: It is. On Sunday.
Player: It is. On Sunday.
-> END
