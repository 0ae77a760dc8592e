// Long Live the Impostor, first scene

INCLUDE ../player.ink

// The name above what each of them says
//: The Chancellor
CONST Chancellor = "La Chancelière"
//: Narrator
CONST Narrator = "Narrateur"
//: The King
CONST King = "Le Roi"

//: The Empress
VAR player_name = "L’Impératrice"

VAR asked = false   // asked the King whether the bite still hurts

CMD PlayMusic waltz
CMD FadeToBG throne_hall
//: Chancellor: In a moment, two thousand people will kneel. Don’t thank them.
Chancellor: Dans un instant, deux mille personnes vont s’agenouiller. Ne les remerciez pas.
//: Chancellor: And now her face, please. Not yours.
Chancellor: Et maintenant, son visage, s’il vous plaît. Pas le vôtre.
CMD OpenFaceCloset
//: Chancellor: Good. I’d kneel myself, but not in this dress.
Chancellor: Bien. Je m’agenouillerais moi-même, mais pas dans cette robe. #fe_happy
//: Player: What if the King notices?
Player: Et si le Roi s’en aperçoit ?
//: Chancellor: They’ve met only once. She was five, and bit him on the ear.
Chancellor: Ils ne se sont vus qu’une fois. Elle avait cinq ans, et elle lui a mordu l’oreille.
//: Chancellor: At midnight you’ll stand on the terrace, alone, in the light. The people love that.
Chancellor: À minuit, vous serez sur la terrasse, seule, en pleine lumière. Le peuple adore ça.
//: Player: And after that?
Player: Et après ?
//: Chancellor: After that you’ll never have to wash her sheets again.
Chancellor: Après, vous n’aurez plus jamais à laver ses draps. #fe_happy
//: Narrator: The doors open. Two thousand knees touch the marble. It sounds like the sea.
Narrator: Les portes s’ouvrent. Deux mille genoux touchent le marbre. On dirait la mer.
//: Narrator: At the far end of the hall stands thirty years of war, in very good shoes.
Narrator: À l’autre bout de la salle se tiennent trente ans de guerre, dans de très belles chaussures.
//: King: Majesty. You’ve grown since you bit me.
King: Majesté. Vous avez grandi, depuis que vous m’avez mordu. #fe_happy
//: “Does it still hurt?”
* [FREE ps9_hurt « Ça fait encore mal ? »]
    ~ asked = true
    //: King: Only when it rains. Here, in the thumb.
    King: Seulement quand il pleut. Là, dans le pouce.
//: “I was hungry.”
* [FREE ps9_hungry « J’avais faim. »]
    //: King: So was I. With that hand, I couldn’t hold a spoon for weeks.
    King: Moi aussi. Avec cette main, je n’ai pas pu tenir une cuillère pendant des semaines.
-
//: Narrator: Before enemies sign, they have to dance. A footman takes your fan.
Narrator: Avant de signer, les ennemis doivent danser. Un valet vous débarrasse de votre éventail.
//: Player: Thank you.
Player: Merci.
//: Narrator: The King misses a step.
Narrator: Le Roi fait un faux pas.
CMD PlayMusic night
CMD FadeToBG palace_terrace
//: King: You thanked the footman.
King: Vous avez remercié le valet.
//: Player: She bit the King on the ear.
Player: Le Roi, c’est à l’oreille qu’elle l’a mordu.
//: King: Nobody told me that.
King: Ça, personne ne me l’avait dit. #fe_surprised
//: Narrator: You look at each other like two burglars in the same wardrobe.
Narrator: Vous vous regardez comme deux cambrioleurs dans la même armoire.
{ asked:
    //: Player: Then what hurts when it rains?
    Player: Alors qu’est-ce qui vous fait mal, quand il pleut ?
- else:
    //: Player: Then why couldn’t you hold a spoon?
    Player: Alors pourquoi ne pouviez-vous pas tenir une cuillère ?
}
//: King: A cuckoo clock bit me. I mend them for him.
King: C’est un coucou qui m’a mordu. Je répare les pendules du Roi. #fe_shy
//: Player: I do her laundry.
Player: Je fais la lessive de l’Impératrice. #fe_shy
//: King: And what do they call you in the laundry?
King: Et à la buanderie, on t’appelle comment ?
//: Rosina
~ player_name = "Rosine"
//: What is your real name?
CMD EnterName player_name Quel est votre vrai nom ?
//: King: {player_name}. On the treaty you take up half a page.
King: {player_name}. Sur le traité, tu prends une demi-page. #fe_happy
//: King: Ten minutes to midnight. Until then, two empires are ours.
King: Minuit dans dix minutes. D’ici là, nous avons deux empires à nous.
//: Rule for ten minutes
* [FREE ps9_rule Régner dix minutes]
    //: Player: “All soldiers go home. At once.”
    Player: « Que tous les soldats rentrent chez eux. Tout de suite. »
    //: King: “In dry socks.”
    King: « En chaussettes sèches. » #fe_happy
    //: Narrator: Two seals, and it’s done. In thirty years, nobody had found these four minutes.
    Narrator: Deux sceaux, et c’est fait. En trente ans, personne n’avait trouvé ces quatre minutes.
//: Read the treaty
* [FREE ps9_treaty Lire le traité]
    //: Player: Page one: “Eternal peace.” Page two is empty.
    Player: Page un : « Paix éternelle. » La page deux est vide.
    //: King: A short eternity.
    King: C’est court, pour une éternité. #fe_happy
    //: Player: They’re all empty.
    Player: Elles sont toutes vides. #fe_surprised
-
//: King: Why didn’t she come herself?
King: Pourquoi n’est-elle pas venue elle-même ?
//: Player: She has a cold.
Player: Elle est enrhumée.
//: King: So has he.
King: Lui aussi. #fe_surprised
//: Player: At midnight I have to stand here, in the light. The people love that.
Player: À minuit, je dois être ici, en pleine lumière. Le peuple adore ça.
//: King: That’s odd. At midnight I may stand anywhere but here.
King: C’est drôle. À minuit, j’ai le droit d’être partout, sauf ici. #fe_sad
//: Narrator: The clock begins to strike.
Narrator: L’horloge se met à sonner.
-> END
