// A Waltz for Thieves, chapter 4: We Have Never Met

INCLUDE ../player.ink

// The name above what each of them says
CONST Tilda = "VAR her_name"
//: Narrator
CONST Narrator = "Narrateur"
//: Zola
CONST Zola = "Zola"
//: Noel
CONST Noel = "Noël"
//: Finn
CONST Finn = "Finn"
//: Vera
CONST Vera = "Vera"

//: Rose
VAR player_name = "Rose"

// from chapters 1 to 3
VAR gown = "wz1_page"
VAR tool = "thread"
VAR said = "cake"
VAR robbed_him = false
VAR last_act = "wz1_page"
VAR said_goodbye = false
VAR came_back = false

//: The Jeweller
VAR her_name = "La Joaillière"  // shown above what Tilda says
VAR told_vera = false          // has told Vera what he is afraid of
VAR told_jeweller = false      // has told the jeweller what she took from her grandmother

CMD PlayMusic suspense
// Whoever reads this again may still wear the clothes of later chapters.
{ last_act:
- "wz1_countess":
    CMD ForceWearOutfit wz1_countess
- "wz1_carmen":
    CMD ForceWearOutfit wz1_carmen
- else:
    CMD ForceWearOutfit wz1_page
}
CMD FadeToBG ballroom
//: Player: Gran?
Player: Mamie ? #fe_surprised
//: Tilda: How do you do? We’ve never met.
Tilda: Enchantée. On ne s’est jamais vues.
//: Finn: That’s what I always say.
Finn: D’habitude, c’est moi qui dis ça. #fe_surprised
//: Vera: We’ve never met, either. Tea?
Vera: Nous non plus, on ne s’est jamais vues. Du thé ? #fe_happy
//: Narrator: She pours it, with milk and three lumps of sugar. She hasn’t asked.
Narrator: Elle le sert avec du lait et trois sucres. Elle n’a pas posé la question.
{ said == "big":
    //: Narrator: Above the van, the chandelier is still swinging. The violins are playing from the kitchen.
    Narrator: Au-dessus de la camionnette, le lustre se balance encore. Les violons se sont repliés dans la cuisine.
    //: Vera: You were right, my dear. It is too big.
    Vera: Vous aviez raison, ma chère. Il est trop gros. #fe_happy
- else:
    //: Narrator: The van has stopped a finger’s width from the cake.
    Narrator: La camionnette s’est arrêtée à un doigt du gâteau.
    //: Vera: Somebody was thinking of you, my dear.
    Vera: Quelqu’un a pensé à vous, ma chère. #fe_happy
}
//: Vera: This is my grandson. He says he’s a thief.
Vera: Voici mon petit-fils. Il prétend être un voleur.
//: Tilda: They all say that, at his age.
Tilda: À son âge, ils disent tous ça.
{ came_back:
    //: Narrator: Vera opens her handbag, and looks into it for some time.
    Narrator: Vera ouvre son sac à main et regarde dedans un bon moment.
- else:
    //: Noel: Here it is. I’m sorry.
    Noel: Voici le collier. Je suis désolé. #fe_sad
    //: Tilda: And what has the young lady got in her roll?
    Tilda: Et la demoiselle, qu’est-ce qu’elle a dans son petit pain ?
    //: Narrator: You break it in half. Three garnets look at you, with cinnamon in their eyes.
    Narrator: Vous le rompez. Trois grenats vous regardent, de la cannelle plein les yeux.
}
//: Vera: One necklace was stolen, and two have come back. I should be robbed more often.
Vera: On m’a volé un collier, et il m’en revient deux. Je devrais me faire voler plus souvent.
//: Vera: Well? Which one is mine?
Vera: Eh bien ? Lequel est le mien ?
//: Narrator: The jeweller breathes on the first one. She holds it to her ear. She licks it.
Narrator: La joaillière souffle sur le premier. Elle le porte à son oreille. Elle le lèche.
//: Noel: That’s the glass one.
Noel: Ça, c’est le faux. #fe_sad
//: Player: She knows. She owns the other.
Player: Elle le sait. L’autre est à elle.
//: Tilda: This one is genuine.
Tilda: Celui-ci est authentique. #fe_happy
//: Noel: Ah.
Noel: Ah. #fe_surprised
//: Vera: And that one?
Vera: Et celui-là ?
//: Tilda: A bottle. I’ll take it with me, as my fee.
Tilda: Un cul de bouteille. Je l’emporte, ce seront mes honoraires.
//: Narrator: Your grandmother puts the real necklace into her pocket. Three hundred people clap.
Narrator: Votre grand-mère met le vrai collier dans sa poche. Trois cents personnes applaudissent.
//: Noel: Has she done this before?
Noel: Elle a déjà fait ça ? #fe_surprised
//: Player: She sews on buttons.
Player: Elle recoud des boutons. #fe_surprised
//: Zola: The opera says thank you! It’s gorgeous.
Zola: L’Opéra vous dit merci ! Ce collier est somptueux. #fe_happy
//: Player: Zola, it’s glass.
Player: Zola, il est en verre.
//: Zola: Of course it’s glass. It’s an opera.
Zola: Évidemment qu’il est en verre. C’est pour l’Opéra.

CMD PlayMusic waltz
CMD Breadcrumb 1
//: Vera: And now the last waltz. Everybody takes somebody they don’t know.
Vera: Et maintenant, la dernière valse. Chacun prend quelqu’un qu’il ne connaît pas.
{ came_back:
    //: Noel: I know you.
    Noel: Toi, je te connais. #fe_sad
    { robbed_him:
        //: Player: You’re only my guest.
        Player: Tu n’es que mon invité.
    - else:
        //: Player: Since nine o’clock. It hardly counts.
        Player: Depuis neuf heures du soir. Ça compte à peine.
    }
- else:
    //: Noel: You came back.
    Noel: Tu es revenue. #fe_happy
    //: Player: I was driven.
    Player: On m’a ramenée.
    { said_goodbye:
        //: Noel: Then we’ll have to do the goodbye again.
        Noel: Alors, nos adieux sont à refaire.
    }
}
//: Narrator: But Noel gets your grandmother, and you get his.
Narrator: Mais Noël tombe sur votre grand-mère, et vous sur la sienne.
//: Vera: I lead. Tell me about my grandson. I only know him from postcards.
Vera: C’est moi qui mène. Parlez-moi de mon petit-fils. Je ne le connais que par cartes postales.
//: Player: He apologises to chairs.
Player: Il demande pardon aux chaises.
//: Vera: That was my chair. He was four. Does he eat?
Vera: C’était ma chaise. Il avait quatre ans. Est-ce qu’il mange ?
//: Player: Rolls.
Player: Des petits pains.
//: Vera: And does he still hum when he’s reading?
Vera: Et il fredonne toujours en lisant ?
//: Player: I’ve only known him for four hours.
Player: Ça ne fait que quatre heures que je le connais.
//: Vera: That’s four more than I’ve had.
Vera: C’est quatre de plus que moi. #fe_sad
//: Narrator: Behind you, your grandmother is counting for two.
Narrator: Derrière vous, votre grand-mère compte pour deux.
//: Noel: I once sold you something, madam. I asked too much.
Noel: Je vous ai vendu quelque chose, un jour, madame. J’en demandais trop. #fe_shy
//: Tilda: You asked for a roof. What else should one ask for? Left foot.
Tilda: Vous demandiez un toit. Que voulez-vous demander d’autre ? Pied gauche.
//: Vera: Quick, before they turn round. Why doesn’t he come home?
Vera: Vite, avant qu’ils ne se retournent. Pourquoi ne rentre-t-il pas à la maison ?
//: “He’s afraid of breakfast.”
* [FREE wz4_breakfast « Il a peur du petit-déjeuner. »]
    ~ told_vera = true
    //: Player: He’s afraid of breakfast.
    Player: Il a peur du petit-déjeuner.
    //: Vera: Of the eggs?
    Vera: Des œufs ? #fe_surprised
    //: Player: Of who sits behind them.
    Player: De celle qui est assise derrière.
    //: Narrator: She misses a step. It’s the first one in seventy-nine years.
    Narrator: Elle rate un pas. C’est le premier en soixante-dix-neuf ans.
//: “Have you asked him?”
* [FREE wz4_question « Vous le lui avez demandé ? »]
    //: Player: Have you asked him?
    Player: Vous le lui avez demandé ?
    //: Vera: In this family, we don’t ask. We leave the door open, and complain about the draught.
    Vera: Dans la famille, on ne demande pas. On laisse la porte ouverte, et on se plaint des courants d’air.
-
//: Narrator: She lets go of you at exactly the right moment. There he is again.
Narrator: Elle vous lâche exactement au bon moment. Le revoilà.
{ not came_back:
    //: Noel: You still owed me this one.
    Noel: Celle-là, tu me la devais. #fe_happy
    //: Player: I’m paying.
    Player: Je rembourse.
}
//: Noel: What did she want to know?
Noel: Qu’est-ce qu’elle voulait savoir ?
//: Player: If you hum. And mine?
Player: Si tu fredonnes. Et la mienne ?
//: Noel: If I can sew.
Noel: Si je sais coudre. #fe_surprised
//: Player: Can you?
Player: Et tu sais ?
//: Noel: I said yes. I panicked.
Noel: J’ai dit oui. J’ai paniqué. #fe_shy

CMD Breadcrumb 2
//: Tilda: And who did this young lady’s hair? The hedge?
Tilda: Et qui a coiffé cette demoiselle ? La haie ?
//: Player: It’s been a long evening.
Player: La soirée a été longue. #fe_shy
//: Tilda: Come outside. I can’t see anything in all this light.
Tilda: Venez dehors. Avec toute cette lumière, on n’y voit rien.
CMD PlayMusic night
CMD FadeToBG terrace
//: Narrator: She has a comb in her pocket. You’ve known it since you had plaits.
Narrator: Elle a un peigne dans la poche. Vous le connaissez depuis vos premières nattes.
CMD OpenHairCloset ball long
//: Tilda: Hold still. And who are you tonight?
Tilda: Ne bougez plus. Et qui êtes-vous, ce soir ?
{ last_act:
- "wz1_countess":
    //: Player: A countess. In the last act.
    Player: Une comtesse. Au dernier acte.
    //: Tilda: The one who forgives everybody? That must be tiring.
    Tilda: Celle qui pardonne à tout le monde ? Ça doit être fatigant.
- "wz1_carmen":
    //: Player: Carmen.
    Player: Carmen.
    //: Tilda: Doesn’t she come to a bad end?
    Tilda: Elle ne finit pas mal, celle-là ? #fe_surprised
    //: Player: Only on Thursdays.
    Player: Seulement le jeudi.
- else:
    //: Player: A page. He jumps out of windows.
    Player: Un page. Il saute par les fenêtres.
    //: Tilda: You always did. I mean, they always do.
    Tilda: Tu l’as toujours fait. Enfin, les pages. Ils l’ont toujours fait. #fe_shy
}
//: Tilda: Have you got a grandmother?
Tilda: Vous avez une grand-mère ?
//: Player: One.
Player: Une.
//: Tilda: And what does she think you’re doing tonight?
Tilda: Et d’après elle, vous faites quoi, ce soir ?
//: Player: Mending curtains.
Player: Je reprise des rideaux.
//: Tilda: At one in the morning? She can’t be very bright.
Tilda: À une heure du matin ? Elle ne doit pas être bien maligne.
//: Player: That’s what I thought.
Player: C’est ce que je croyais. #fe_sad
//: Narrator: The comb finds a leaf. She puts it away, next to the necklace.
Narrator: Le peigne trouve une feuille. La joaillière la range dans sa poche, à côté du collier.
//: “I took something from her.”
* [FREE wz4_tell « Je lui ai pris quelque chose. »]
    ~ told_jeweller = true
    //: Player: I took something from her, once.
    Player: Je lui ai pris quelque chose, un jour. #fe_sad
    //: Narrator: The comb stops.
    Narrator: Le peigne s’arrête.
    //: Tilda: And where does she think it is?
    Tilda: Et elle le croit où ?
    //: Player: At the cleaner’s.
    Player: Au pressing.
    //: Tilda: Then it must have been dirty.
    Tilda: Il devait être sale, alors.
    //: Player: Very.
    Player: Très. #fe_sad
    //: Tilda: And you’ve never told her?
    Tilda: Et vous ne lui avez jamais rien dit ?
    //: Player: I was going to. On a Sunday.
    Player: J’allais le faire. Un dimanche.
    //: Narrator: The comb goes on. It’s slower than before.
    Narrator: Le peigne repart. Plus lentement qu’avant.
//: “Have you got anybody?”
* [FREE wz4_ask « Vous avez de la famille ? »]
    //: Player: And you? Have you got anybody?
    Player: Et vous ? Vous avez de la famille ?
    //: Tilda: A granddaughter. I sew on her buttons. Once there was a tram ticket in her coat.
    Tilda: Une petite-fille. Je recouds ses boutons. Un jour, il y avait un ticket de tram dans son manteau.
    //: Player: From where?
    Player: D’où ça ? #fe_surprised
    //: Tilda: I don’t read other people’s tickets. From Lisbon.
    Tilda: Je ne lis pas les tickets des autres. De Lisbonne.
    //: Player: And what did you do?
    Player: Et qu’est-ce que vous avez fait ? #fe_sad
    //: Tilda: I sewed on the button.
    Tilda: J’ai recousu le bouton.
-
//: Tilda: There. Now people can look at you.
Tilda: Voilà. Maintenant, on peut te regarder.

//: Narrator: Then Vera gives her an arm, and they go down to the vault, like people who’ve never met.
Narrator: Puis Vera vient lui offrir son bras, et elles descendent au coffre, comme deux dames qui ne se sont jamais vues.
//: Noel: Why did she say that it was genuine?
Noel: Pourquoi a-t-elle dit qu’il était authentique ? #fe_surprised
//: Player: She can’t see a hole without mending it.
Player: Elle ne peut pas voir un trou sans le repriser.
//: Noel: And why have they taken the cake?
Noel: Et pourquoi ont-elles emporté le gâteau ?
//: Player: Come on.
Player: Viens.
CMD PlayMusic suspense
CMD FadeToBG vault_door
CMD Breadcrumb 3
//: Narrator: The iron door stands open, as wide as a cat. A cake fork is holding the key. You sit down on the stairs.
Narrator: La porte de fer est ouverte, de la largeur d’un chat. Une fourchette à gâteau tient la clé. Vous vous asseyez dans l’escalier.
//: Noel: Not on the third step!
Noel: Pas sur la troisième marche !
//: Narrator: It creaks. Behind the door, a teaspoon stops. Then it goes on stirring.
Narrator: Elle grince. Derrière la porte, une petite cuillère s’arrête. Puis elle se remet à tourner.
CMD FadeToBG strongroom
//: Tilda: That’s a nice lamp. Is it a duck?
Tilda: Jolie lampe. C’est un canard ?
//: Vera: He hid it here when he was seven, in case he got locked in. I change the bulb at Christmas.
Vera: Il l’a cachée là à sept ans, au cas où on l’enfermerait. Je change l’ampoule tous les Noëls. #show_as_player
//: Narrator: Beside you, Noel looks at his shoes.
Narrator: À côté de vous, Noël regarde ses chaussures.
//: Vera: He came home. That’s a point for me.
Vera: Il est rentré. Un point pour moi. #show_as_player
//: Tilda: He came to rob you.
Tilda: Il est rentré te cambrioler.
//: Vera: He came.
Vera: Il est rentré. #show_as_player
//: Tilda: Mine broke into a house, so that she needn’t ask me a question.
Tilda: La mienne est entrée par effraction dans une maison, pour ne pas avoir à me poser une question.
//: Vera: She did it very nicely.
Vera: Elle l’a fait très joliment. #show_as_player
//: Tilda: She gets that from me.
Tilda: Elle tient ça de moi.
//: Tilda: How did you know which one she was?
Tilda: Comment tu as su que c’était elle ?
//: Vera: The baker only has one number. I draw it every year, and see who blushes.
Vera: Le boulanger n’a qu’un seul numéro. Je le tire tous les ans, et je regarde qui rougit. #show_as_player
//: Tilda: Read me the one with the tram again.
Tilda: Relis-moi celle du tram.
//: Vera: You know it by heart.
Vera: Tu la connais par cœur. #show_as_player
//: Tilda: Not the end.
Tilda: Pas la fin.
//: Vera: “The red tram climbs so slowly, dear Grandmother, that one could get off and walk home.”
Vera: « Le tram rouge monte si lentement, chère grand-mère, qu’on pourrait descendre et rentrer à pied. » #show_as_player
//: Tilda: And does he?
Tilda: Et il rentre ?
//: Vera: It doesn’t say.
Vera: Ce n’est pas écrit. #fe_sad #show_as_player
//: Player: They’re yellow.
Player: Ils sont jaunes.
//: Noel: Who is?
Noel: Qui ça ? #fe_surprised
//: Player: The trams.
Player: Les trams.
//: Noel: Eleven postcards.
Noel: Onze cartes postales. #fe_sad
//: Tilda: And he really thinks that you believe him?
Tilda: Et il croit vraiment que tu le crois ?
//: Vera: They come on Sundays, with the rolls. There’s no post on Sundays.
Vera: Elles arrivent le dimanche, avec les petits pains. Le facteur ne passe pas le dimanche. #show_as_player
CMD TimerStart 6 2
//: Narrator: It smells of candles and old Christmas. Noel is going to sneeze.
Narrator: Ça sent la bougie et les Noëls d’autrefois. Celui d’aujourd’hui va éternuer.
//: Hold his nose
* [FREE wz4_nose Lui pincer le nez]
    //: Narrator: You hold his nose. There are tears in his eyes. It may be the dust.
    Narrator: Vous lui pincez le nez. Il a les larmes aux yeux. C’est peut-être la poussière.
//: Let him sneeze
* [FREE wz4_sneeze Le laisser éternuer]
    //: Narrator: He sneezes like somebody who has written first to ask.
    Narrator: Il éternue comme quelqu’un qui en a d’abord demandé la permission par écrit.
    //: Vera: Bless you, Otto.
    Vera: À vos souhaits, Otto. #show_as_player
    //: Noel: Thank you, madam.
    Noel: Merci, madame. #fe_shy
-
//: Tilda: Mine has really been there. Nine years, and not a word. Not even about the weather.
Tilda: La mienne y est allée pour de vrai. Neuf ans, et pas un mot. Même pas sur le temps qu’il faisait. #fe_sad
//: Vera: Perhaps it wasn’t worth it.
Vera: C’est peut-être que ça n’en valait pas la peine. #show_as_player
//: Tilda: That’s all I’d like to know.
Tilda: C’est tout ce que je voudrais savoir.
//: Narrator: Now you’re the one looking at your shoes. They’re Zola’s.
Narrator: C’est à vous, maintenant, de regarder vos chaussures. Ce sont celles de Zola.
//: Vera: Every Thursday you say that. What do you tell her, on Thursdays?
Vera: Tu dis ça tous les jeudis. Et elle, le jeudi, elle te croit où ? #show_as_player
//: Tilda: That I’m at the dentist’s.
Tilda: Chez le dentiste.
//: Player: For two years! I thought she had a lot of teeth.
Player: Depuis deux ans ! Je trouvais qu’elle avait beaucoup de dents. #fe_surprised
//: Vera: So the bet stands. Whichever of them talks first...
Vera: Donc, le pari tient toujours. Dès que l’un des deux parle… #show_as_player
//: Tilda: ...her grandmother gets the window seat.
Tilda: … sa grand-mère à elle a la place côté fenêtre.
//: Vera: Or his. And no more cheating! You gave her the tin.
Vera: Ou sa grand-mère à lui. Et on ne triche plus ! Tu lui as donné la boîte. #fe_angry #show_as_player
{ tool:
- "scissors":
    //: Tilda: She only took the scissors. She’s never had the patience for knots.
    Tilda: Elle n’a pris que les ciseaux. Les nœuds, elle n’a jamais eu la patience.
- "magnet":
    //: Tilda: She only took the magnet. As a child she hid my keys with it, so that I’d stay.
    Tilda: Elle n’a pris que l’aimant. Petite, elle s’en servait pour me cacher mes clés. Pour que je reste.
- else:
    //: Tilda: She only took the thread. So she wants to mend something.
    Tilda: Elle n’a pris que le fil. C’est donc qu’elle veut raccommoder quelque chose.
}
{ gown:
- "wz1_countess":
    //: Tilda: And who says “trams” to him, with her hand in somebody’s pocket?
    Tilda: Et qui lui dit « trams », la main dans la poche d’une autre ?
- "wz1_carmen":
    //: Tilda: And who tells a corpse that he’s been in the sun?
    Tilda: Et qui dit à un mort qu’il a pris le soleil ?
- else:
    //: Tilda: And who throws scarves out of windows?
    Tilda: Et qui jette des écharpes par la fenêtre ?
}
//: Vera: I’m seventy-nine. I haven’t got time to be fair.
Vera: J’ai soixante-dix-neuf ans. Je n’ai plus le temps de jouer franc jeu. #show_as_player

CMD FadeToBG vault_door
CMD Breadcrumb 4
//: Player: They’ve bet on us!
Player: Elles ont parié sur nous ! #fe_angry
//: Noel: What window seat?
Noel: Quelle place côté fenêtre ?
//: Narrator: You lean back. Something is sticking into your shoulder. It’s a box, with a label.
Narrator: Vous vous adossez. Quelque chose vous rentre dans l’épaule. C’est une boîte, avec une étiquette.
//: Player: “Noel, answers.”
Player: « Noël, réponses. »
//: Noel: Answers to what? I never gave her an address.
Noel: Des réponses à quoi ? Je ne lui ai jamais donné d’adresse. #fe_surprised
//: Read them with him
* [PRICE_TIER 2 ID wz4_answers Les lire avec lui]
    CMD PlayMusic night
    //: Narrator: A hundred and four letters. You hold the candle.
    Narrator: Cent quatre lettres. Vous tenez la chandelle.
    //: Noel: “Dear Noel, the roof is very good. I miss the dripping.”
    Noel: « Cher Noël, le toit est très bien. Les gouttes me manquent. » #fe_shy
    //: Noel: “Dear Noel, you write that you’re brown. Nobody gets brown in a bakery.”
    Noel: « Cher Noël, tu écris que tu as bronzé. On ne bronze pas dans une boulangerie. » #fe_surprised
    //: Player: “Dear Noel, today I saw you through the baker’s window. You were laughing. So I went home.”
    Player: « Cher Noël, aujourd’hui, je t’ai vu par la vitrine du boulanger. Tu riais. Alors je suis repartie. »
    //: Narrator: He reads that one again. Then he reads all the others.
    Narrator: Celle-là, il la relit. Puis il lit toutes les autres.
    //: Player: They all end in the same way.
    Player: Elles finissent toutes pareil.
    //: Noel: “Breakfast is at eight.”
    Noel: « Le petit-déjeuner est à huit heures. » #fe_sad
    //: Narrator: The candle has nearly gone. So have the letters. His head is on your shoulder.
    Narrator: La chandelle est presque finie. Les lettres aussi. Il a la tête sur votre épaule.
    //: Noel: What time is it?
    Noel: Quelle heure est-il ?
    //: Player: Ten past two.
    Player: Deux heures dix.
    //: Noel: Then I’m early.
    Noel: Alors je suis en avance. #fe_happy
//: “Read them at breakfast.”
* [FREE wz4_later « Lis-les au petit-déjeuner. »]
    //: Player: Read them at breakfast.
    Player: Lis-les au petit-déjeuner.
    //: Noel: Opposite her?
    Noel: En face d’elle ? #fe_surprised
    //: Player: That’s where people sit.
    Player: C’est là qu’on s’assoit, en général.
    //: Noel: She has it at eight.
    Noel: Elle le prend à huit heures. #fe_shy
    //: Narrator: He puts the box on his knees, and holds it like a very full cup.
    Narrator: Il pose la boîte sur ses genoux et la tient comme une tasse trop pleine.
-
//: Player: They know everything. We needn’t say a word.
Player: Elles savent tout. On n’a même plus besoin de parler.
//: Noel: What a relief.
Noel: Quel soulagement. #fe_sad
//: Player: Yes.
Player: Oui. #fe_sad
//: Narrator: Nobody gets up.
Narrator: Personne ne se lève.
//: Player: On Sunday at four. In her kitchen. I’ll take a cake, and I’ll say it.
Player: Dimanche, à quatre heures. Dans sa cuisine. J’apporte un gâteau, et je lui dis tout.
//: Noel: She doesn’t want any speeches.
Noel: Elle ne veut pas de discours.
//: Player: It’ll be a short one.
Player: Il sera court.

CMD PlayMusic suspense
CMD FadeToBG strongroom
CMD Breadcrumb 5
//: Tilda
~ her_name = "Tilda"
//: Narrator: The third step creaks.
Narrator: La troisième marche grince.
//: Vera: Now they’ve gone.
Vera: Cette fois, ils sont partis. #show_as_player
//: Tilda: Her shoes were sticking out the whole time.
Tilda: Ses chaussures dépassaient depuis le début.
//: Vera: On Sunday at four they’ll be sitting in your kitchen, with a cake and a speech.
Vera: Dimanche, à quatre heures, ils seront assis dans ta cuisine, avec un gâteau et un discours. #show_as_player
//: Tilda: Good. That gives us ten minutes.
Tilda: Bien. Ça nous laisse dix minutes. #fe_happy
-> END
