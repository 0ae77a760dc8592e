// Dear Sir, You’re Wrong, first scene

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "Narrateur"
//: Professor Bell
CONST Bell = "Professeur Bell"

//: Clara
VAR player_name = "Clara"

VAR crumb = false   // insisted that Bell's moon was a crumb on the lens

CMD PlayMusic night
CMD FadeToBG terrace
CMD ForceWearPhenotype rose
//: Narrator: For nine years you have been writing to tell Professor Bell that he is wrong.
Narrator: Depuis neuf ans, vous écrivez au professeur Bell qu’il a tort.
//: Narrator: He answers by return of post, and he’s always ruder than you.
Narrator: Il répond par retour du courrier, et il est toujours plus grossier que vous.
//: Narrator: Tonight you’ll tell him to his face. On the way here you practised on the horse.
Narrator: Ce soir, vous allez le lui dire en face. En chemin, vous avez répété devant le cheval.
//: Bell: Good evening. Have you seen an old man with a beard and no manners?
Bell: Bonsoir. Auriez-vous vu un vieux monsieur barbu et mal élevé ? #hidden_name
//: Player: I’m looking for one myself. What has yours done?
Player: J’en cherche un aussi. Qu’a fait le vôtre ?
//: Bell: I discovered a moon. He wrote that it was a crumb on my lens.
Bell: J’ai découvert une lune. Il m’a écrit que c’était une miette sur ma lentille. #hidden_name #fe_angry
//: Player: But it was a crumb.
Player: Mais c’était une miette.
//: Narrator: It grows very quiet. Even the crickets are working it out.
Narrator: Il se fait un grand silence. Même les grillons calculent.
//: Bell: “Dear Sir.”
Bell: « Cher Monsieur. » #fe_surprised
//: Player: “Dear Sir.”
Player: « Cher Monsieur. » #fe_surprised
//: Bell: You have no beard.
Bell: Vous n’avez pas de barbe.
//: Player: You wrote “we men of science”. In every letter!
Player: Vous écriviez « nous autres, hommes de science ». Dans chaque lettre !
//: Bell: Only because you did.
Bell: Parce que vous l’écriviez.
//: Player: I did it because you did.
Player: Je l’écrivais parce que vous l’écriviez. #fe_shy
//: Bell: Nine years. Go on, say it to my face.
Bell: Neuf ans. Allez-y, dites-le-moi en face.
//: “It was a crumb.”
* [FREE lp1_crumb « C’était une miette. »]
    ~ crumb = true
    //: Player: A crumb. Cheese, I think.
    Player: Une miette. Du fromage, je crois.
    //: Bell: There you are. I was afraid you’d be polite.
    Bell: Ah, vous voilà. J’ai eu peur que vous ne soyez polie. #fe_happy
//: “It was a moon.”
* [FREE lp1_moon « C’était une lune. »]
    //: Player: I saw it myself, in March. I burned four letters about it.
    Player: Je l’ai vue moi-même, en mars. J’ai brûlé quatre lettres à ce sujet. #fe_shy
    //: Bell: Then write a fifth. I don’t believe your voice yet.
    Bell: Alors écrivez la cinquième. Votre voix, je n’y crois pas encore. #fe_shy
-
//: Bell: But the comet is mine. I saw it on Tuesday, at two in the morning.
Bell: Mais la comète est à moi. Je l’ai vue mardi, à deux heures du matin.
//: Player: I saw it at two minutes to two.
Player: Moi, à deux heures moins deux.
//: Bell: Your clock is slow. You complained about it in 1881.
Bell: Votre pendule retarde. Vous vous en plaigniez en 1881.
//: Player: You remember that?
Player: Vous vous en souvenez ? #fe_surprised
//: Bell: I know all your letters by heart. Out of spite.
Bell: Je sais toutes vos lettres par cœur. Par rancune. #fe_shy
CMD PanToBG dome
//: Narrator: One telescope, one candle, one stool.
Narrator: Un télescope, une bougie, un tabouret.
//: Share the stool
* [FREE lp1_stool Partager le tabouret]
    //: Bell: Your hair is in my comet.
    Bell: Vos cheveux sont dans ma comète.
    //: Player: My hair is in my comet.
    Player: Mes cheveux sont dans ma comète.
    //: Narrator: Neither of you gets up.
    Narrator: Aucune de vous deux ne se lève.
//: Hold the candle for her
* [FREE lp1_candle Lui tenir la bougie]
    //: Bell: You’re humming.
    Bell: Vous fredonnez.
    //: Player: I always hum when I disagree.
    Player: Je fredonne toujours quand je ne suis pas d’accord.
    //: Bell: So that’s the noise between your lines.
    Bell: C’était donc ça, ce bruit entre vos lignes. #fe_happy
-
//: Narrator: Each of you works out the comet’s path. Then you exchange papers, as always.
Narrator: Chacune calcule la trajectoire de la comète. Puis vous échangez vos feuilles, comme toujours.
//: Bell: We have the same result.
Bell: Nous trouvons la même chose. #fe_surprised
//: Player: That has never happened before.
Player: Ce n’est jamais arrivé.
//: Bell: Then there must be a mistake in it.
Bell: Il y a donc une erreur.
//: Player: I hope so. Comets don’t slow down.
Player: J’espère bien. Une comète ne ralentit pas.
//: Bell: No. So tell me I’m wrong. You always do.
Bell: Non. Alors dites-moi que j’ai tort. Vous le dites toujours. #fe_sad
{ crumb:
    //: Player: It’s a crumb.
    Player: C’est une miette. #fe_sad
    //: Bell: You’ve wiped the lens three times.
    Bell: Vous avez essuyé la lentille trois fois.
- else:
    //: Player: You’re right. Shall I put it in a letter?
    Player: Vous avez raison. Voulez-vous que je vous l’écrive ? #fe_sad
    //: Bell: No. Tonight I believe your voice.
    Bell: Non. Ce soir, votre voix, j’y crois.
}
//: Narrator: At fourteen minutes past two, right above the dome, the comet stops.
Narrator: À deux heures quatorze, juste au-dessus de la coupole, la comète s’arrête.
-> END
