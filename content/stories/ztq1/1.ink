// The Volcano Overslept, chapter 1: Good Morning, Unfortunately

INCLUDE ../player.ink

// The name above what each of them says
CONST Narrator = "Narrator"
CONST Matteo = "Matteo"
CONST Dora = "Dora"

VAR player_name = "Livia"

VAR asleep = false          // hid the professor among the sleepers

CMD PlayMusic herring
CMD FadeToBG volcano
Narrator: Last night at twelve, the volcano was supposed to bury the town.
Narrator: It’s ten to six in the morning. In the road, the mayor is asleep on a tuba.
Narrator: You slept in your make-up. It wasn’t meant to last until today.
CMD OpenFaceCloset
Narrator: Now you have one arm in the post box, up to the shoulder.
Player: Come out. Come on! #fe_angry
Matteo: Please don’t scream. I live under this table now. #hidden_name
Player: You’re the professor. You told us we’d all burn. #fe_surprised
Matteo: I forgot a minus. #fe_shy
Player: The mayor gave away his cows!
Matteo: To me. Have you ever tried to flee with cows? #fe_sad
Matteo: And what has the post box done to you?
Player: I teach the piano. Last night I wrote to all the parents.
Matteo: What did you write?
Player: The truth. Nineteen times.
Matteo: But you didn’t sign it. #fe_surprised
CMD EnterName player_name What name did you sign?
Player: “Sincerely, {player_name}.” I underlined “sincerely”. #fe_shy
Matteo: Somebody’s coming! They want to put me in the fountain.
* [FREE zt1_mayor Lay him beside the mayor]
  ~ asleep = true
  Player: Lie down by the mayor, and snore.
  Matteo: He’s taken my hand. #fe_surprised
  Player: Good. Hold his.
* [FREE zt1_arms Take him in your arms]
  Player: We’re engaged. Hide your face in my hair.
  Matteo: How long have we been engaged? #fe_surprised
  Player: Since midnight. Like everybody else.
-
Dora: There’s post even today. And not a word about the dress!
Dora: I wasn’t going to burn in uniform.
{ asleep:
  Dora: Look, the mayor has found somebody. #fe_happy
- else:
  Dora: You two as well? I’ve been engaged to three men since midnight. #fe_shy
}
Dora: Step aside, please. Six o’clock. The box gets emptied.
Player: Dora, I need a letter back. Only one.
Matteo: One? You said nineteen. #fe_surprised
{ asleep:
  Dora: He talks in his sleep. And he counts.
- else:
  Dora: He listens to you! None of my three do. #fe_sad
}
Player: The thick one. The other eighteen had to be said.
Dora: Post is post. It arrives on Monday.
* [FREE zt1_tell Tell her what’s in it]
  Player: Monday’s too late. It’s to a man. #fe_shy
  Dora: A love letter! #fe_happy
  Player: Arithmetic, mostly.
* [FREE zt1_snatch Snatch it from her]
  Narrator: You pull. Dora pulls. The envelope tears, and it’s full of sums.
  Player: Monday’s too late! #fe_angry
-
Dora: “To the professor on the volcano.” #fe_surprised
{ asleep:
  Narrator: Beside the mayor, somebody sits up.
}
Matteo: That’s me.
Narrator: In your pocket, an alarm clock begins to ring.
Matteo: Who sets an alarm clock for the morning after the end?
Player: Somebody who has found your minus. #fe_shy
Matteo: Then it isn’t coming? #fe_happy
Player: It is. On Sunday.
-> END
