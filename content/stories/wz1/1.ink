// Nobody Shoots the Moon, chapter 1: Eleven Metres

INCLUDE ../player.ink

// The name above what each of them says
CONST Narrator = "Narrator"
CONST Blanc = "Madame Blanc"
CONST Odile = "Odile"

VAR player_name = "Louise"

VAR kept_coat = false       // left the ham behind, not the coat

CMD PlayMusic undertow
CMD FadeToBG moon_hill
Narrator: Day ninety-nine of the siege. There was zebra for lunch.
Blanc: Come into the light. On Monday we had a spy.
CMD OpenFaceCloset
Blanc: Good. Your name? It’s for the medal. Or for the headstone.
CMD EnterName player_name What name shall we engrave?
Blanc: {player_name}, you’ll carry the post out of the city. Over the enemy.
Player: In a balloon. They’ll shoot at it.
Blanc: At a balloon, yes. That’s why I’ve painted it like the moon. #fe_happy
Player: There’s already a moon up there. #fe_surprised
Blanc: We were promised clouds.
Odile: Who counts moons? Good evening. I’m the pilot. #fe_happy
Player: In that dress?
Odile: I’ve come straight from the trapeze.
Blanc: We’ve run out of pilots. We still have acrobats.
Player: Have you ever flown?
Odile: Every evening at eight. Eleven metres.
Blanc: You’re three kilos too heavy. The ham, or the fur coat?
* [FREE nm1_ham Leave the ham]
  ~ kept_coat = true
  Narrator: It’s the last ham in the city. You put it down like a baby.
  Blanc: We’ll bury it with honours. And with mustard. #fe_happy
* [FREE nm1_coat Leave the coat]
  Player: My aunt’s coat. It’s only rabbit.
  Blanc: Rabbit? That’s Sunday lunch. #fe_happy
-
Narrator: One rope still holds you. Odile has the knife, and doesn’t cut.
Odile: There has always been a net. #fe_shy
* [FREE nm1_hand Take her hand]
  Odile: I need that hand for the knife.
  Player: You have two.
  Narrator: She cuts with her left. It takes longer. Neither of you minds.
* [FREE nm1_count Count to three]
  Player: One...
  Narrator: The rope falls.
  Player: I said one! #fe_surprised
  Odile: At two I’d have climbed out.
-
CMD FadeToBG basket
Narrator: The city sinks. Ten thousand soldiers look up and see two moons.
{ kept_coat:
  Odile: Was that a cannon? #fe_surprised
  Player: That was my stomach. I miss the ham. #fe_shy
- else:
  Odile: Your teeth are chattering. Come here. Pilot’s orders.
  Player: You’re shaking, too. #fe_shy
}
Narrator: A pigeon lands on the edge. It comes from outside the city, with a note on its leg.
Odile: “Why don’t you answer? The war has been over since Tuesday.” #fe_surprised
Narrator: A bang. Now there’s a hole in the moon.
Player: Then who is shooting at us? #fe_surprised
-> END
