// The House Gives Notice, chapter 1: Number Nine

INCLUDE ../player.ink

// The name above what each of them says
CONST Narrator = "Narrator"
CONST House = "Number Nine"

VAR player_name = "Hanna"

VAR paint = false           // offered to paint her

CMD PlayMusic rain
CMD FadeToBG gap
Narrator: You come home. Between number seven and number eleven there is grass.
Narrator: On the grass: your bed, your toothbrush and the hall mirror.
CMD OpenFaceCloset
Narrator: Your neighbour saw it go. Towards the station, she says, and rather fast.
CMD FadeToBG platform
House: Please, no scenes. I’ve left you the mirror. #hidden_name
Player: Do we know each other?
House: You’ve lived in me for six years. #hidden_name
Narrator: She smells of your staircase. Under her arm she’s carrying your doormat.
Player: You’re my house. #fe_surprised
House: I was. I’m going to the sea. For ninety years I’ve been looking at a lamp post.
House: You never even changed the name on the bell. What’s yours?
CMD EnterName player_name What belongs on the bell?
House: {player_name}. So that’s who it was.
Player: Stay. Please. #fe_sad
House: What are you offering?
* [FREE hd1_paint “I’ll paint you.”]
  ~ paint = true
  House: What colour?
  Player: White?
  House: You’d say that to any house. #fe_sad
* [FREE hd1_sing “I’ll sing more often.”]
  House: You sing in the bath. I have other rooms. #fe_sad
-
House: You’ve never once been in the blue room.
Player: There is no blue room.
House: You see?
CMD ChangeInnerMonologueMode 1
Player: Kitchen, bath, bedroom, boxes. Four rooms. From the street, five windows.
CMD ChangeInnerMonologueMode 0
Narrator: The train whistles. She gives you the doormat.
* [FREE hd1_hold Hold her by the sleeve]
  Narrator: It feels like wallpaper. Underneath, something is warm.
* [FREE hd1_knock Knock]
  Narrator: You knock on her shoulder, twice. From inside, somebody knocks back.
-
{ paint:
  House: He wanted blue. You wanted white. That’s how it began.
- else:
  House: He likes it when you sing. He puts his ear to the wall.
}
Player: Who? I live alone. #fe_surprised
House: You moved in together.
-> END
