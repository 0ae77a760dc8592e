// A Waltz for Thieves, chapter 3: Midnight, Unmasked

INCLUDE ../player.ink

// The name above what each of them says
//: Zola
CONST Zola = "Zola"
//: Noel
CONST Mask = "Noël"
//: Noel
CONST Noel = "Noël"
//: Narrator
CONST Narrator = "Narrateur"
//: Finn
CONST Finn = "Finn"
//: Vera
CONST Vera = "Vera"
//: The Jeweller
CONST Tilda = "La Joaillière"

//: Rose
VAR player_name = "Rose"

// from chapters 1 and 2
VAR gown = "wz1_page"
VAR tool = "thread"
VAR said = "cake"
VAR robbed_him = false
VAR held_on = false
VAR danced_in_dark = false
VAR saw_face = false
VAR stayed = false

VAR last_act = "wz1_page"  // who she is in the last act: wz1_countess, wz1_carmen, wz1_page
VAR said_goodbye = false   // took her time over it
VAR came_back = false      // stood up for him at midnight instead of running

CMD PlayMusic night
// Whoever reads this again may still wear the clothes of later chapters.
{ gown:
- "wz1_countess":
    CMD ForceWearOutfit wz1_countess
- "wz1_carmen":
    CMD ForceWearOutfit wz1_carmen
- else:
    CMD ForceWearOutfit wz1_page
}
CMD FadeToBG terrace
CMD ChangePhoneMode 1
//: Player: Zola, my grandmother’s tin. What’s on the lid?
Player: Zola, la boîte de ma grand-mère. Qu’est-ce qu’il y a sur le couvercle ?
//: Zola: A windmill. I’ve told you twice tonight. Nobody listens to the van.
Zola: Un moulin. C’est la troisième fois que je le dis ce soir. Personne n’écoute la camionnette. #fe_angry
//: Player: What’s under the buttons?
Player: Et sous les boutons ?
//: Zola: Smaller buttons. Then the bottom. It sounds hollow.
Zola: Des boutons plus petits. Ensuite, le fond. Il sonne creux.
//: Player: Then it isn’t the bottom.
Player: Alors ce n’est pas le fond.
//: Zola: Oh.
Zola: Oh. #fe_surprised
//: Zola: Three red stones, and a really ugly...
Zola: Trois pierres rouges, et un fermoir vraiment hid…
//: Player: Don’t say it. Are they warm?
Player: Ne le dis pas. Elles sont chaudes ?
//: Zola: As a fish.
Zola: Autant qu’un poisson.
CMD ChangePhoneMode 0
//: Mask: So the old lady with the biscuit tin...
Mask: Donc, la vieille dame à la boîte à biscuits…
//: Player: Will be eighty on Sunday.
Player: Aura quatre-vingts ans dimanche. #fe_sad
//: Mask: I sold your grandmother her own necklace.
Mask: J’ai vendu à ta grand-mère son propre collier. #fe_sad
//: Player: What did you ask for it?
Player: Tu en as demandé combien ?
//: Mask: A roof.
Mask: Un toit. #fe_shy
//: Player: She sews on buttons for a living. Where would she get a roof?
Player: Elle gagne sa vie à recoudre des boutons. D’où veux-tu qu’elle sorte un toit ?
//: Mask: She paid in small notes. One of them was a button.
Mask: Elle a payé en petits billets. L’un d’eux était un bouton.
//: Player: And you didn’t say anything?
Player: Et tu n’as rien dit ? #fe_angry
//: Mask: I gave her change.
Mask: Je lui ai rendu la monnaie. #fe_shy
//: Player: Two years ago, her piano went to the tuner’s.
Player: Il y a deux ans, son piano est parti chez l’accordeur.
//: Mask: And?
Mask: Et alors ?
//: Player: It’s still there. She told me it was very flat.
Player: Il y est toujours. Elle m’a dit qu’il était très faux. #fe_sad
CMD ChangePhoneMode 1
//: Zola: For two years? And you believed that?
Zola: Depuis deux ans ? Et tu l’as crue ? #fe_surprised
//: Player: She believed the cleaner’s.
Player: Elle a bien cru au pressing, elle.
//: Zola: Did she?
Zola: Tu crois ?
CMD ChangePhoneMode 0
//: Narrator: Inside, three hundred people are laughing about something else.
Narrator: À l’intérieur, trois cents personnes rient d’autre chose.
CMD Breadcrumb 1
//: Mask: Take it home. It’s your grandmother’s.
Mask: Garde-le. Il est à ta grand-mère.
//: Player: It’s your grandmother’s. She has the receipt.
Player: À ta grand-mère à toi. Elle a la facture. #fe_angry
CMD ChangePhoneMode 1
//: Zola: An hour ago you both wanted it!
Zola: Il y a une heure, vous vous l’arrachiez ! #fe_angry
CMD ChangePhoneMode 0
//: Mask: Give me the glass one. I’ll put it back, and you’ll be gone before the jeweller comes.
Mask: Donne-moi le faux. Je le remets à sa place, et tu seras loin quand le joaillier arrivera.
CMD ForceWearBag default
//: Player: And what will you tell the jeweller?
Player: Et au joaillier, tu lui diras quoi ?
//: Mask: I’ve been thinking about that for two years.
Mask: J’y réfléchis depuis deux ans.
//: Player: What have you thought of?
Player: Et tu as trouvé ?
//: Mask: Lisbon.
Mask: Lisbonne. #fe_shy
//: Narrator: It’s seven minutes to twelve.
Narrator: Il est minuit moins sept.
//: Mask: Then this is goodbye.
Mask: Alors, c’est l’heure des adieux. #fe_sad
//: Say it properly
* [PRICE_TIER 2 ID wz3_goodbye Les faire comme il faut]
    ~ said_goodbye = true
    { danced_in_dark:
        //: Player: Last time, your mask got there first.
        Player: La dernière fois, ton masque est arrivé le premier.
        //: Mask: It’s very keen.
        Mask: Il est plus entreprenant que moi. #fe_shy
    - else:
        //: Player: Bend down. You’re too tall to say goodbye to.
        Player: Baisse-toi. Tu es trop grand pour des adieux.
        //: Mask: People usually wave.
        Mask: D’habitude, on agite un mouchoir. #fe_shy
    }
    //: Narrator: You push the mask up to his forehead. It looks surprised there.
    Narrator: Vous lui remontez le masque sur le front. Il a l’air surpris, là-haut.
    { saw_face:
        //: Player: Hello again.
        Player: Rebonsoir.
        //: Noel: You said you couldn’t rob anybody next to this face.
        Noel: Tu disais que tu ne pouvais voler personne à côté de cette tête-là. #fe_shy
        //: Player: I’ve finished robbing.
        Player: J’ai fini de voler.
    - else:
        //: Player: So that’s you.
        Player: C’est donc toi.
        //: Noel: I’m afraid so.
        Noel: J’en ai bien peur. #fe_shy
    }
    CMD ShowItem goodbye
    //: Narrator: Behind the hedge, the watchman takes a great interest in his sandwich.
    Narrator: Derrière la haie, le gardien se découvre une passion pour son sandwich.
    CMD ChangePhoneMode 1
    //: Zola: Why is it so quiet? Is it a nice quiet?
    Zola: On n’entend plus rien. C’est bon signe ? #fe_happy
    CMD ChangePhoneMode 0
    //: Noel: Was that goodbye?
    Noel: C’était ça, les adieux ?
    //: Player: I’m not sure that I did it right.
    Player: Je ne suis pas sûre de m’y être bien prise. #fe_shy
    //: Narrator: You do it again, to be on the safe side.
    Narrator: Par précaution, vous recommencez.
//: Shake hands
* [FREE wz3_shake Lui serrer la main]
    //: Player: It was nice robbing you.
    Player: C’était un plaisir de te voler.
    //: Mask: Do come again.
    Mask: Reviens quand tu veux. #fe_happy
    //: Narrator: He shakes your hand for rather a long time. Then he gives it back.
    Narrator: Il vous serre la main un peu trop longtemps. Puis il vous la rend.
-
//: Finn: I was never here. But the lady in the van has sent you a necklace.
Finn: Je n’ai jamais été ici. Mais la dame de la camionnette t’envoie un collier.
//: Player: Where is it?
Player: Où est-il ?
//: Finn: Nobody searches bread. It’s in a roll.
Finn: Personne ne fouille le pain. Il est dans un petit pain. #fe_happy
//: Player: In which roll?
Player: Dans lequel ?
//: Finn: It’s a beautiful roll. It’s just that I was tired, and...
Finn: C’est un beau petit pain. Seulement voilà, j’étais fatigué, et…
//: Mask: Finn. Where are the rolls?
Mask: Finn. Où sont les petits pains ?
//: Finn: In the ballroom. They’re going very well.
Finn: Dans la salle de bal. Ils partent comme des petits pains. #fe_shy
//: Narrator: You’ve said goodbye. Now you both have to go through the same door.
Narrator: Les adieux sont faits. Et maintenant, vous devez passer tous les deux par la même porte.

CMD Breadcrumb 2
{ gown:
- "wz1_countess":
    //: Finn: But they’re all looking for the Countess. They want to hear the rest of her letter.
    Finn: Sauf que tout le monde cherche la Comtesse. Ils veulent la suite du billet doux.
- "wz1_carmen":
    //: Finn: But they’re all looking for Carmen. They want to see the murder again.
    Finn: Sauf que tout le monde cherche Carmen. Ils veulent un bis du meurtre.
- else:
    //: Finn: But they’re all looking for the page. The gardener has his footprint, in a rose.
    Finn: Sauf que tout le monde cherche le page. Le jardinier a relevé son empreinte. Dans une rose.
}
//: Finn: So the lady in the van has sent the other costumes, too. They’re in the bread basket.
Finn: Alors la dame de la camionnette t’envoie aussi les autres costumes. Ils sont dans la corbeille à pain.
CMD OpenCloset ball wz1_page last_act
{ last_act == gown:
    //: Finn: But that’s exactly who they’re looking for!
    Finn: Mais c’est justement celui-là qu’ils cherchent ! #fe_surprised
    //: Player: Nobody looks for somebody who comes back.
    Player: On ne cherche jamais quelqu’un qui revient.
}
CMD ChangePhoneMode 1
{ last_act:
- "wz1_countess":
    //: Zola: The Countess, last act. She forgives them all. It takes her one line.
    Zola: La Comtesse, dernier acte. Elle pardonne à tout le monde. En une phrase.
    //: Player: It’s a very good line.
    Player: C’est une très belle phrase.
- "wz1_carmen":
    //: Zola: Carmen, last act. She could run away. She never does.
    Zola: Carmen, dernier acte. Elle pourrait s’enfuir. Elle ne s’enfuit jamais.
    //: Player: Every Thursday I think she will.
    Player: Tous les jeudis, j’y crois.
- else:
    //: Zola: The page, last act. He goes into the garden and kisses the wrong person.
    Zola: Le page, dernier acte. Il descend au jardin et embrasse la mauvaise personne.
    //: Player: It was dark. It could happen to anybody.
    Player: Il faisait noir. Ça peut arriver à tout le monde. #fe_shy
}
CMD ChangePhoneMode 0

CMD PlayMusic suspense
CMD FadeToBG ballroom
//: Narrator: Forty guests are eating rolls. One of them will need a dentist.
Narrator: Quarante invités mangent des petits pains. L’un d’eux aura besoin d’un dentiste.
{ tool:
- "scissors":
    //: Narrator: You cut thirty-nine rolls in half for thirty-nine people. They praise the service.
    Narrator: Vous coupez en deux trente-neuf petits pains pour trente-neuf personnes. On félicite le service.
    //: Mask: Nothing but cinnamon. Where’s the last one?
    Mask: Rien que de la cannelle. Où est le dernier ? #fe_surprised
- "magnet":
    //: Narrator: You walk past the plates with the magnet in your glove. On one of them, a roll sits up.
    Narrator: Vous passez devant les assiettes, l’aimant dans le gant. Sur l’une d’elles, un petit pain se redresse.
    //: Player: The clasp is iron.
    Player: Le fermoir est en fer. #fe_happy
    //: Mask: I take back everything I’ve said about it. Whose plate is that?
    Mask: Je retire tout ce que j’ai dit de lui. À qui est cette assiette ? #fe_surprised
- else:
    //: Narrator: You stick your needle into thirty-nine rolls. “Not quite done,” you say each time.
    Narrator: Vous piquez votre aiguille dans trente-neuf petits pains. « Pas tout à fait cuit », dites-vous à chaque fois.
    //: Mask: They’re thanking you. Where’s the last one?
    Mask: Ils te disent merci. Où est le dernier ? #fe_surprised
}
CMD TimerStart 8 2
//: Vera: There you are. Sit down. I was just about to bite into something.
Vera: Vous voilà. Asseyez-vous. J’allais justement mordre dans quelque chose.
//: “May I have your roll?”
* [FREE wz3_roll « Je peux avoir votre petit pain ? »]
    { said == "big":
        //: Vera: Is there something wrong with it?
        Vera: Qu’est-ce qu’il a, mon petit pain ?
        //: Player: It’s too big.
        Player: Il est trop gros. #fe_shy
    - else:
        //: Vera: First my cake, and now my roll. Does nobody feed you?
        Vera: Mon gâteau, et maintenant mon petit pain. Personne ne vous nourrit donc ?
        //: Player: My grandmother. On Sundays.
        Player: Ma grand-mère. Le dimanche. #fe_shy
    }
//: Let her bite
* [FREE wz3_bite La laisser mordre]
    //: Narrator: She bites. Something cracks. It isn’t the roll.
    Narrator: Elle mord. Quelque chose craque. Ce n’est pas la croûte.
    //: Player: Is it good?
    Player: Il est bon ? #fe_shy
    //: Vera: It has character.
    Vera: Il a du répondant.
-
//: Vera: Take it. It’s too hard for me.
Vera: Prenez-le. Il est trop dur pour moi.
//: Vera: Give it to your grandmother. She has excellent teeth.
Vera: Donnez-le à votre grand-mère. Elle a d’excellentes dents. #fe_happy
CMD ChangeInnerMonologueMode 1
//: Player: How does she know about my grandmother’s teeth?
Player: D’où connaît-elle les dents de ma grand-mère ? #fe_surprised
CMD ChangeInnerMonologueMode 0

CMD Breadcrumb 3
//: Narrator: The clock strikes twelve, four minutes early. Vera takes her finger off it.
Narrator: La pendule sonne minuit avec quatre minutes d’avance. Vera retire son doigt de l’aiguille.
//: Vera: Midnight! That’s enough lying for one evening. Masks off!
Vera: Minuit ! Assez menti pour ce soir. Bas les masques !
CMD ForceWearDecor default
//: Mask: She can’t begin yet. I still have the glass one in my pocket!
Mask: Elle ne peut pas déjà commencer. J’ai encore le faux dans ma poche ! #fe_surprised
//: Vera: And here, for the opera’s new curtain, is my necklace.
Vera: Et voici, pour le nouveau rideau de l’Opéra, mon collier.
//: Narrator: She opens the red case. It’s very red, and there’s nothing in it.
Narrator: Elle ouvre l’écrin rouge. Il est très rouge, et il n’y a rien dedans.
//: Vera: How interesting. Shut the doors. One of you has taken something.
Vera: Comme c’est intéressant. Fermez les portes. L’un de vous a pris quelque chose.
//: Narrator: All over the room, spoons are quietly put back on the tables.
Narrator: Dans toute la salle, des petites cuillères regagnent discrètement les tables.
//: Vera: Nineteen. Thank you. But I meant the necklace.
Vera: Dix-neuf. Merci. Mais je parlais du collier.
CMD ChangePhoneMode 1
//: Zola: Is it “chandelier”? It sounds like “chandelier”.
Zola: Là, c’est « lustre » ? Ça ressemble drôlement à « lustre ».
CMD ChangePhoneMode 0
//: Narrator: Somebody walks out into the light, and pulls at his mask.
Narrator: Quelqu’un s’avance dans la lumière et tire sur son masque.
{ saw_face:
    //: Narrator: You tied that bow yourself. It opens at once, as if it had been waiting.
    Narrator: Ce nœud, c’est le vôtre. Il s’ouvre tout de suite, comme s’il n’attendait que ça.
- else:
    //: Narrator: It’s a double knot. Three hundred people wait. Somebody lends him a fork.
    Narrator: C’est un double nœud. Trois cents personnes attendent. Quelqu’un lui prête une fourchette.
}
//: Noel: I took it.
Noel: C’est moi.
//: Vera: You can’t have. You’re in Lisbon.
Vera: Impossible. Tu es à Lisbonne.
//: Noel: I came back.
Noel: Je suis rentré. #fe_shy
//: Vera: By tram?
Vera: En tram ?
//: Noel: Ah.
Noel: Ah. #fe_surprised
//: Vera: And where’s the lady you’re engaged to?
Vera: Et ta fiancée, où est-elle ?
//: Noel: She had to catch a train.
Noel: Elle avait un train à prendre. #fe_sad
//: Narrator: He looks at everybody except you. So everybody else does, too.
Narrator: Il regarde partout, sauf de votre côté. Alors tout le monde fait comme lui.
//: Narrator: Nobody has shut the terrace door. You have what you came for.
Narrator: Personne n’a fermé la porte de la terrasse. Vous avez ce que vous étiez venue chercher.
//: “I missed my train.”
* [FREE wz3_missed « J’ai raté mon train. »]
    ~ came_back = true
    //: Player: It left without me.
    Player: Il est parti sans moi. #fe_shy
    //: Narrator: Six hundred eyes. It’s exactly as bad as you thought.
    Narrator: Six cents yeux. C’est exactement aussi affreux que prévu.
    { robbed_him:
        //: Vera: He has no card. Who let him in?
        Vera: Il n’a pas de carton. Qui l’a laissé entrer ?
        //: Player: I did. He’s my guest.
        Player: Moi. C’est mon invité.
    - else:
        //: Vera: And what is this to you?
        Vera: Et en quoi cela vous regarde ?
        //: Player: We’re engaged. We share everything.
        Player: Nous sommes fiancés. Nous partageons tout.
    }
    { last_act:
    - "wz1_countess":
        //: Vera: A countess who stays for a thief. I know that opera. It’s long.
        Vera: Une comtesse qui reste pour un voleur. Je connais cet opéra. Il est long.
    - "wz1_carmen":
        //: Vera: Carmen. You know how it ends, if you stay?
        Vera: Carmen. Vous savez comment cela finit, si vous restez ?
        //: Player: Every Thursday.
        Player: Tous les jeudis.
    - else:
        //: Vera: Two pairs of trousers. At last nobody will tread on a hem.
        Vera: Deux pantalons. Pour une fois, personne ne marchera sur une traîne. #fe_happy
    }
    //: Vera: Then dance. I think better in three-four time.
    Vera: Alors dansez. Je réfléchis mieux à trois temps.
    CMD PlayMusic waltz
    CMD ShowItem last_waltz
    //: Noel: The door was open.
    Noel: La porte était ouverte. #fe_surprised
    { said_goodbye:
        //: Noel: And we’d said goodbye. Twice.
        Noel: Et nos adieux étaient faits. Deux fois.
        //: Player: I told you that I wasn’t doing it right.
        Player: Je t’avais dit que je m’y prenais mal. #fe_shy
    }
    { robbed_him:
        //: Player: Your card says “and guest”.
        Player: Ton carton est valable pour deux.
    - else:
        //: Player: You said June.
        Player: Tu nous voyais en juin.
    }
    { danced_in_dark:
        //: Noel: This time there’s music.
        Noel: Cette fois, il y a de la musique. #fe_happy
        //: Player: I liked it better when you counted.
        Player: Je préférais quand tu comptais.
    }
    { stayed:
        //: Noel: You’re always staying. How do you make a living?
        Noel: Tu finis toujours par rester. Et tu arrives à en vivre ? #fe_happy
    - else:
        //: Noel: At the vault, you didn’t stay.
        Noel: Au coffre, tu n’étais pas restée. #fe_happy
        //: Player: I’m trying the other thing.
        Player: J’essaie l’autre méthode.
    }
    //: Vera: Left foot, Noel. So who took it?
    Vera: Pied gauche, Noël. Alors, qui l’a pris ?
    //: Player: I did.
    Player: C’est moi.
    //: Noel: She didn’t. I did!
    Noel: Ce n’est pas elle. C’est moi ! #fe_angry
    //: Vera: In turn, please. It’s a waltz.
    Vera: Chacun son tour, je vous prie. C’est une valse.
    //: Narrator: She hugs you both. In her handbag, two hands meet.
    Narrator: Elle vous étreint tous les deux. Au fond de son sac, deux mains se rencontrent.
    //: Noel: That’s my thumb.
    Noel: C’est mon pouce. #fe_surprised
    //: Player: What are you doing in there?
    Player: Qu’est-ce que tu fais là-dedans ?
    //: Noel: I’m putting the glass one back. And you?
    Noel: Je remets le faux. Et toi ?
    //: Player: The real one. Now the jeweller can come.
    Player: Le vrai. Le joaillier peut venir.
    { held_on:
        //: Noel: At nine o’clock you fought me for this bag. Now you’re filling it.
        Noel: À neuf heures, tu te battais avec moi pour vider ce sac. Maintenant, tu le remplis. #fe_sad
    - else:
        //: Noel: You’re letting go again.
        Noel: Tu lâches encore. #fe_sad
    }
    //: Noel: And Sunday?
    Noel: Et dimanche ?
    //: Player: I’ll think of something.
    Player: Je trouverai quelque chose.
    //: Noel: Not Lisbon.
    Noel: Pas Lisbonne.
    CMD ChangePhoneMode 1
    //: Zola: There’s an old lady in the van. She says she’s the jeweller, and the gate’s shut.
    Zola: Il y a une vieille dame dans la camionnette. Elle dit que le joaillier, c’est elle. Et la grille est fermée.
    //: Zola: And she says: “What a pretty chandelier.”
    Zola: Et elle dit : « Quel joli lustre ! » #fe_surprised
    CMD ChangePhoneMode 0
    //: Player: Zola. No.
    Player: Zola. Non. #fe_surprised
//: Run
* [FREE wz3_run S’enfuir]
    //: Narrator: Nobody stops you. Nobody even looks. It’s the perfect burglary.
    Narrator: Personne ne vous arrête. Personne ne vous regarde, même. C’est le cambriolage parfait.
    CMD PlayMusic night
    CMD FadeToBG terrace
    //: Narrator: You run across the grass with a roll in your hand. Behind you they’re playing a waltz.
    Narrator: Vous courez dans l’herbe, un petit pain à la main. Derrière vous, on joue une valse.
    { last_act == "wz1_carmen":
        //: Narrator: So this is what it’s like when Carmen runs. Nobody has written any music for it.
        Narrator: Voilà donc comment c’est, quand Carmen s’enfuit. Personne n’a écrit de musique pour ça.
    }
    //: Zola: Get in! There’s a lady on your seat. She says she’s the jeweller.
    Zola: Monte ! Il y a une dame à ta place. Elle dit que le joaillier, c’est elle. #fe_shy
    //: Tilda: You’ve been to a ball, and you bring home a roll?
    Tilda: Tu vas au bal, et tu en reviens avec un petit pain ?
    //: Player: What are you doing here?
    Player: Qu’est-ce que tu fais là ? #fe_surprised
    //: Tilda: I’m expected. Where’s the tall one?
    Tilda: On m’attend. Où est le grand brun ?
    //: Player: He’s... still dancing.
    Player: Il… danse encore. #fe_sad
    //: Tilda: By himself?
    Tilda: Tout seul ?
    //: Narrator: You look at your roll.
    Narrator: Vous regardez votre petit pain.
    //: Tilda: What a pretty chandelier they have up there.
    Tilda: Quel joli lustre ils ont, là-haut.
    //: Zola: She said it!
    Zola: Elle l’a dit ! #fe_surprised
    //: Player: Zola, I’m already out!
    Player: Zola, je suis déjà sortie ! #fe_surprised
-
//: Narrator: It was a small hedge.
Narrator: C’était une petite haie.

CMD PlayMusic suspense
CMD FadeToBG ballroom
CMD Breadcrumb 4
//: Narrator: First the terrace door comes in, then the hedge, and then a baker’s van.
Narrator: La première à entrer, c’est la porte de la terrasse. Puis la haie. Puis une camionnette de boulanger.
//: Finn: I’ve never seen that van. It has my name on it, but I’ve never seen it.
Finn: Cette camionnette, je ne l’ai jamais vue. Il y a mon nom dessus, mais je ne l’ai jamais vue. #fe_shy
//: Vera: At last. The jeweller.
Vera: Enfin. Le joaillier.
//: Narrator: Somebody small climbs out, with a magnifying glass, and with leaves in her hair.
Narrator: Une toute petite personne en descend, une loupe à la main et des feuilles dans les cheveux.
//: Tilda: Good evening. Which of you is the necklace?
Tilda: Bonsoir. Lequel d’entre vous est le collier ?
//: Noel: That’s the lady with the tin.
Noel: C’est la dame à la boîte. #fe_surprised
//: Player: That’s my grandmother.
Player: C’est ma grand-mère.
-> END
