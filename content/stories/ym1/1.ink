// If Found, Return to Me, first scene

INCLUDE ../player.ink

// The name above what each of them says
CONST Emil = "Emil"
CONST Augusta = "Augusta"
CONST Narrator = "Narrator"

VAR player_name = "Rose"

VAR form = "umbrella"   // the form on which she was taken in: umbrella, animal

CMD PlayMusic rain
CMD FadeToBG lost_property
Emil: Good evening. I’d like to hand in an old lady.
Augusta: He found me on the 8:15, behind a newspaper. #fe_happy
Emil: I asked in every carriage whether anybody had lost her.
Augusta: Forty people looked under their seats.
Augusta: Who’s in charge here? Come into the light, child.
CMD OpenFaceCloset
Augusta: Good. That’s a face that gives people their hats back. #fe_happy
Player: It’s my first day. I haven’t even got a badge. #fe_shy
CMD EnterName player_name What goes on your badge?
Narrator: You write it down and draw a snail behind it. You always do.
Emil: Does the railway know about the snail?
Player: It works out the timetable. #fe_happy
Player: But this is the lost property office. We take umbrellas. Today, a trombone.
Augusta: Put me next to the trombone. I was married to one.
Player: I have only two forms. One for umbrellas, one for animals.
Emil: She did growl at the ticket inspector. #fe_shy
* [FREE ym1_umbrella Take the umbrella form]
    Player: “Colour?”
    Augusta: Silver.
    Player: “Any damage?”
    Augusta: One knee. It knows when it’s going to rain.
* [FREE ym1_animal Take the animal form]
    ~ form = "animal"
    Player: “Does it bite?”
    Augusta: Only doctors.
    Player: “What does it eat?”
    Augusta: Marzipan. Underline that. #fe_happy
-
Emil: Well. That’s my train over there. #fe_sad
Player: Wait. There’s something on the back of the form.
{ form == "umbrella":
    Player: “Whenever it rains, the finder must come and open it.”
    Emil: It has been raining since April. #fe_surprised
- else:
    Player: “The finder must take it for a walk twice a day.”
    Augusta: Three times. I’m a large breed. #fe_happy
}
Emil: So I’d have to come here every day. To you.
Player: To her. #fe_shy
Emil: To her. Of course. #fe_shy
Narrator: Behind his back, the train leaves. He doesn’t turn round.
Augusta: And where do I sleep?
* [FREE ym1_scarves Here, among the scarves]
    Narrator: You make her a bed out of sixty-one lost scarves.
    Emil: The grey one is mine. I lost it in March. #fe_surprised
    Augusta: You see, child? Sooner or later, everything comes to your counter. #fe_happy
* [FREE ym1_home At my place]
    Player: I have one bed and one cactus.
    Augusta: I’ll take the bed. Who takes the cactus?
    Emil: I’m very good with cactuses. #fe_shy
-
Player: Now all you need is a label.
Augusta: I’ve brought my own. #fe_happy
Narrator: It hangs from her jacket on a child’s shoelace. It must be twenty years old.
Player: “If found, return to {player_name}.” #fe_surprised
Emil: To you? Then you know each other.
Player: I’ve never seen her before.
Narrator: But behind the name, in red crayon, sits your snail.
-> END
