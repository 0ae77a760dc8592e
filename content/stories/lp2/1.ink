// A Third Opinion, first scene

INCLUDE ../player.ink

// The name above what each of them says
CONST Narrator = "Narrator"
CONST Bell = "Professor Bell"

VAR player_name = "Clara"

CMD PlayMusic night
CMD FadeToBG dome
CMD ForceWearPhenotype rose
Narrator: For eleven nights the comet has stood still above the dome.
Narrator: Professor Bell has moved in downstairs. To be near the comet, she says.
Narrator: You still write to each other every day. The post takes four minutes, with the stairs.
Bell: Did you get my letter? #fe_shy
Player: That I’m wrong about marmalade? I’ve answered it.
Bell: I know. I’ve answered your answer. It’s under your door.
Narrator: The candle flickers. Then you see that the candle is out.
Player: That’s the comet. #fe_surprised
Bell: Comets don’t blink.
Player: They don’t stop, either. Write this down. Long, short, short.
Narrator: It blinks for nine minutes. You call out, she writes. For nine minutes, nobody disagrees.
Bell: It’s numbers. I know these numbers. They’re ours! #fe_surprised
Player: The comet’s path? Nobody has seen it. It never left this room.
Bell: You held it up to the window. #fe_angry
Player: The ink was wet! #fe_shy
* [FREE lp2_mine Compare it with your paper]
    Player: Line four, line five, line six. All correct. It copies very neatly.
    Bell: So did my last assistant. He sells hats now.
* [FREE lp2_hers Compare it with hers]
    Narrator: In the margin, very small, she has drawn a face.
    Bell: That’s a crater. #fe_shy
    Player: It’s wearing my collar. #fe_happy
-
Player: Wait. Line seven. We have a nine there. The comet has a four.
Bell: Then the comet is wrong. #fe_happy
Narrator: You both work it out again, back to back on one stool, until the ink runs low.
Bell: You first. #fe_shy
Player: No, you. You discovered it.
Bell: On Tuesdays you say you did.
Player: It’s a four. #fe_sad
Bell: It’s a four. #fe_sad
Player: So we both made the same mistake? In the same place? #fe_surprised
Bell: I’ve never felt so close to anybody. #fe_shy
Narrator: Above you, it begins to blink again. This time it’s letters.
Player: D, E, A, R. #fe_surprised
Bell: It wouldn’t dare.
Player: “Dear Sirs.” #fe_angry
* [FREE lp2_ladies Tell it you’re ladies]
    Narrator: With a lamp and a hat, that takes a quarter of an hour.
    Narrator: The comet goes dark. Then it answers, rather fast: “So am I.”
* [FREE lp2_beards Let it keep its two beards]
    Bell: We needed nine years to find out. Why should it be easier for a comet?
    Player: What does mine look like? #fe_happy
    Bell: Long. There’s soup in it. #fe_happy
-
CMD PlayMusic undertow
Narrator: Then Professor Bell writes the four where the nine was, and follows the path to its end.
Bell: It doesn’t go past us. It never did. #fe_surprised
Player: Where does it go?
Bell: Do you know the bench in your garden?
Player: When?
Bell: Tomorrow. Shortly before tea. #fe_sad
Player: But it has written to us. What more does it want?
Bell: What did you want, that night, with the horse?
Player: To say it to your face. #fe_surprised
-> END
