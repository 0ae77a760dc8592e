// Her Husband Objects, chapter 1: Please Look at the Camera

INCLUDE ../player.ink

// The name above what each of them says
CONST Narrator = "Narrator"
CONST Henrietta = "Henrietta"
CONST Robin = "Robin"

VAR player_name = "Nora"

VAR stepped_aside = false   // asked the dead man to step to the left

CMD PlayMusic lamplight
CMD FadeToBG wedding_room
Narrator: You take one picture of yourself first, to test the light.
CMD OpenFaceCloset
Henrietta: I’m seventy-eight, he’s thirty. Make it sharp. It’s for my children.
Robin: They think I’m after her money. #fe_sad
Henrietta: And I’m after his pancakes. #fe_happy
Henrietta: Sign in large letters. They’ll want to know whom to sue.
CMD EnterName player_name How do you sign your pictures?
Narrator: Click.
Player: Robin, I’ve lost you at the edge. Closer, please.
Robin: I’m sorry. I never come out well. #fe_shy
Narrator: Click.
CMD ChangeInnerMonologueMode 1
Player: Who’s that behind her? Dark suit, hair combed back, very cross. #fe_surprised
Player: There’s nobody behind her.
CMD ChangeInnerMonologueMode 0
Henrietta: Did I blink?
* [FREE sn1_ask “Who’s the man in the suit?”]
  Henrietta: Does he look as if his soup has gone cold?
  Player: Exactly like that. #fe_surprised
* [FREE sn1_again Take another one]
  Narrator: Click. Now he’s standing beside her, shaking his head.
  Henrietta: You’re quite pale. Show me. Oh, not now! #fe_angry
-
Henrietta: That’s Anselm, my husband. He died in 1976.
Robin: He’s very welcome. #fe_happy
Henrietta: He’s against it. He was against the dishwasher, too.
Player: And what shall I do with him?
* [FREE sn1_stay Leave him in the picture]
  Player: There’s room for three.
  Henrietta: Then stand up straight, Anselm.
* [FREE sn1_aside Ask him to step aside]
  ~ stepped_aside = true
  Player: Sir? One step to the left, please.
  Henrietta: He never did that for me.
-
{ stepped_aside:
  Narrator: Click. He has taken one step to the left. He’s pointing at something.
- else:
  Narrator: Click. He’s standing up straight. He’s pointing at something.
}
Player: He means your left hand, Henrietta. What’s in it?
Henrietta: Robin’s. What else? #fe_happy
Narrator: You enlarge the picture. Her hand is holding nothing.
CMD ChangeInnerMonologueMode 1
Player: The dead man is in every picture. The living one is in none.
CMD ChangeInnerMonologueMode 0
Robin: Have I come out well, for once? May I see? #fe_happy
-> END
