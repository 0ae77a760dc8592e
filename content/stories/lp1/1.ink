// Dear Sir, You’re Wrong, first scene

INCLUDE ../player.ink

// The name above what each of them says
CONST Narrator = "Narrator"
CONST Bell = "Professor Bell"

VAR player_name = "Clara"

VAR crumb = false   // insisted that Bell's moon was a crumb on the lens

CMD PlayMusic night
CMD FadeToBG terrace
CMD ForceWearPhenotype rose
Narrator: For nine years you have been writing to tell Professor Bell that he is wrong.
Narrator: He answers by return of post, and he’s always ruder than you.
Narrator: Tonight you’ll tell him to his face. On the way here you practised on the horse.
Bell: Good evening. Have you seen an old man with a beard and no manners? #hidden_name
Player: I’m looking for one myself. What has yours done?
Bell: I discovered a moon. He wrote that it was a crumb on my lens. #hidden_name #fe_angry
Player: But it was a crumb.
Narrator: It grows very quiet. Even the crickets are working it out.
Bell: “Dear Sir.” #fe_surprised
Player: “Dear Sir.” #fe_surprised
Bell: You have no beard.
Player: You wrote “we men of science”. In every letter!
Bell: Only because you did.
Player: I did it because you did. #fe_shy
Bell: Nine years. Go on, say it to my face.
* [FREE lp1_crumb “It was a crumb.”]
    ~ crumb = true
    Player: A crumb. Cheese, I think.
    Bell: There you are. I was afraid you’d be polite. #fe_happy
* [FREE lp1_moon “It was a moon.”]
    Player: I saw it myself, in March. I burned four letters about it. #fe_shy
    Bell: Then write a fifth. I don’t believe your voice yet. #fe_shy
-
Bell: But the comet is mine. I saw it on Tuesday, at two in the morning.
Player: I saw it at two minutes to two.
Bell: Your clock is slow. You complained about it in 1881.
Player: You remember that? #fe_surprised
Bell: I know all your letters by heart. Out of spite. #fe_shy
CMD PanToBG dome
Narrator: One telescope, one candle, one stool.
* [FREE lp1_stool Share the stool]
    Bell: Your hair is in my comet.
    Player: My hair is in my comet.
    Narrator: Neither of you gets up.
* [FREE lp1_candle Hold the candle for her]
    Bell: You’re humming.
    Player: I always hum when I disagree.
    Bell: So that’s the noise between your lines. #fe_happy
-
Narrator: Each of you works out the comet’s path. Then you exchange papers, as always.
Bell: We have the same result. #fe_surprised
Player: That has never happened before.
Bell: Then there must be a mistake in it.
Player: I hope so. Comets don’t slow down.
Bell: No. So tell me I’m wrong. You always do. #fe_sad
{ crumb:
    Player: It’s a crumb. #fe_sad
    Bell: You’ve wiped the lens three times.
- else:
    Player: You’re right. Shall I put it in a letter? #fe_sad
    Bell: No. Tonight I believe your voice.
}
Narrator: At fourteen minutes past two, right above the dome, the comet stops.
-> END
