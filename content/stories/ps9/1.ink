// Long Live the Impostor, first scene

INCLUDE ../player.ink

// The name above what each of them says
CONST Chancellor = "The Chancellor"
CONST Narrator = "Narrator"
CONST King = "The King"

VAR player_name = "The Empress"

VAR asked = false   // asked the King whether the bite still hurts

CMD PlayMusic waltz
CMD FadeToBG throne_hall
Chancellor: In a moment, two thousand people will kneel. Don’t thank them.
Chancellor: And now her face, please. Not yours.
CMD OpenFaceCloset
Chancellor: Good. I’d kneel myself, but not in this dress. #fe_happy
Player: What if the King notices?
Chancellor: They’ve met only once. She was five, and bit him on the ear.
Chancellor: At midnight you’ll stand on the terrace, alone, in the light. The people love that.
Player: And after that?
Chancellor: After that you’ll never have to wash her sheets again. #fe_happy
Narrator: The doors open. Two thousand knees touch the marble. It sounds like the sea.
Narrator: At the far end of the hall stands thirty years of war, in very good shoes.
King: Majesty. You’ve grown since you bit me. #fe_happy
* [FREE ps9_hurt “Does it still hurt?”]
    ~ asked = true
    King: Only when it rains. Here, in the thumb.
* [FREE ps9_hungry “I was hungry.”]
    King: So was I. With that hand, I couldn’t hold a spoon for weeks.
-
Narrator: Before enemies sign, they have to dance. A footman takes your fan.
Player: Thank you.
Narrator: The King misses a step.
CMD PlayMusic night
CMD FadeToBG palace_terrace
King: You thanked the footman.
Player: She bit the King on the ear.
King: Nobody told me that. #fe_surprised
Narrator: You look at each other like two burglars in the same wardrobe.
{ asked:
    Player: Then what hurts when it rains?
- else:
    Player: Then why couldn’t you hold a spoon?
}
King: A cuckoo clock bit me. I mend them for him. #fe_shy
Player: I do her laundry. #fe_shy
King: And what do they call you in the laundry?
~ player_name = "Rosina"
CMD EnterName player_name What is your real name?
King: {player_name}. On the treaty you take up half a page. #fe_happy
King: Ten minutes to midnight. Until then, two empires are ours.
* [FREE ps9_rule Rule for ten minutes]
    Player: “All soldiers go home. At once.”
    King: “In dry socks.” #fe_happy
    Narrator: Two seals, and it’s done. In thirty years, nobody had found these four minutes.
* [FREE ps9_treaty Read the treaty]
    Player: Page one: “Eternal peace.” Page two is empty.
    King: A short eternity. #fe_happy
    Player: They’re all empty. #fe_surprised
-
King: Why didn’t she come herself?
Player: She has a cold.
King: So has he. #fe_surprised
Player: At midnight I have to stand here, in the light. The people love that.
King: That’s odd. At midnight I may stand anywhere but here. #fe_sad
Narrator: The clock begins to strike.
-> END
