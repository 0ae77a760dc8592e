// A Widow by Friday, chapter 1: The Seventh Dress

INCLUDE ../player.ink

// The name above what each of them says
CONST Narrator = "Narrator"
CONST Hale = "Mr. Hale"

VAR player_name = "Agnes"

VAR accused = false         // asked whether he kills them

CMD PlayMusic night
CMD FadeToBG great_house
Narrator: Six new widows this winter. You sewed all their dresses.
Narrator: The same gentleman ordered them. Always a week before the husband died.
Narrator: Tonight he has sent his carriage. Its black window shows only you.
CMD OpenFaceCloset
Hale: Forgive the hour. My guests wanted to dance.
Player: Which of them is it?
Hale: You never used to ask.
Player: I had the rent to pay.
Hale: Six dresses, and I don’t even know your first name.
CMD EnterName player_name What is your first name?
Hale: {player_name}. Thank you. Now ask me the other thing.
* [FREE ex1_kill “Do you kill them?”]
  ~ accused = true
  Hale: No. I warn them. They change doctors. The day stays the same.
* [FREE ex1_know “How do you know?”]
  Hale: How do you know when a seam will go?
  Player: I see the thread.
  Hale: So do I.
-
Narrator: Behind the glass a hundred people waltz. You look for the one who’ll be missing.
Hale: Black silk. A high collar, no lace. She can’t bear lace.
Player: At last a woman of taste. You know her well?
Hale: Not as well as I’d like. #fe_shy
{ accused:
  Player: And him? Have you warned him?
  Hale: Yes. He’s taking it rather well.
- else:
  Player: And the husband’s thread?
  Hale: Short. But he has had good use of it.
}
Narrator: He holds out a folded sheet. The measurements.
* [FREE ex1_take Take it]
  Player: When do you need it?
  Hale: By Friday.
* [FREE ex1_refuse Leave it in his hand]
  Player: Not again. Find another dressmaker.
  Hale: No other has these measurements. See for yourself.
-
Narrator: You unfold it. Shoulder, waist, sleeve, in his careful hand.
Narrator: You know them. You cut to them every spring, for yourself.
Player: These are my measurements. #fe_surprised
Hale: Yes.
Player: I have no husband, Mr. Hale.
Hale: I know. We have until Friday.
-> END
