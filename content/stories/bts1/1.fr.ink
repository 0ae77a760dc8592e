// Word for Word, chapter 1: You Do Both Voices

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "Narrateur"
//: Amara
CONST Amara = "Amara"
//: Milo
CONST Milo = "Milo"

//: Judith
VAR player_name = "Judith"

VAR exact = false           // told him what she thinks of his singing

CMD PlayMusic waltz
CMD FadeToBG dining_room
//: Narrator: They’ve been happily married for a year, without one word in common.
Narrator: Ils sont heureux en ménage depuis un an, sans un seul mot en commun.
//: Narrator: For their anniversary they’ve hired an interpreter.
Narrator: Pour leur anniversaire de mariage, ils ont engagé une interprète.
//: Narrator: “An interpreter has no face,” says your rule book.
Narrator: « L’interprète n’a pas de visage », dit votre règlement.
CMD OpenFaceCloset
//: Amara: At last! What’s your name? You’ll hear things I don’t tell my mother.
Amara: Enfin ! Comment vous appelez-vous ? Vous allez entendre des choses que je ne dis pas à ma mère.
//: What is the interpreter called?
CMD EnterName player_name Comment s’appelle l’interprète ?
//: Amara: {player_name}, ask him why he puts salt in my coffee.
Amara: {player_name}, demandez-lui pourquoi il met du sel dans mon café.
//: Player: She’s asking about the salt in her coffee.
Player: Elle voudrait savoir, pour le sel dans son café.
//: Milo: She loves it! On the first morning she wept for joy.
Milo: Elle adore ! Le premier matin, elle en a pleuré de joie. #fe_happy
//: Player: He thinks you love it.
Player: Il croit que vous adorez ça.
//: Amara: For a year I thought it was his religion.
Amara: Et moi qui prenais ça pour sa religion ! #fe_surprised
//: Amara: And at night he sings for me. Tell him it’s terrible.
Amara: Et le soir, il me chante des chansons. Dites-lui que c’est affreux.
//: Translate every word
* [FREE bt1_exact Traduire mot à mot]
  ~ exact = true
  //: Player: She says your singing is terrible.
  Player: Elle dit que c’est affreux, quand vous chantez.
  //: Milo: I know. But it makes her laugh.
  Milo: Je sais. Mais ça la fait rire. #fe_shy
//: Translate it kindly
* [FREE bt1_kind Traduire gentiment]
  //: Player: She says your singing is unforgettable.
  Player: Elle dit que c’est inoubliable, quand vous chantez.
  //: Milo: Then tonight I’ll do all the verses.
  Milo: Alors ce soir, je fais tous les couplets. #fe_happy
-
//: Milo: Say I hate her soup. No! Say I’d die for her.
Milo: Dites-lui que je déteste sa soupe. Non ! Dites-lui que je mourrais pour elle.
//: Translate the soup
* [FREE bt1_soup Traduire la soupe]
  //: Player: He hates your soup.
  Player: Il déteste votre soupe.
  //: Amara: So do I! Who has been eating it all year?
  Amara: Moi aussi ! Mais qui la mange, depuis un an ? #fe_surprised
//: Translate the dying
* [FREE bt1_die Traduire la mort]
  //: Player: He says he’d die for you.
  Player: Il dit qu’il mourrait pour vous.
  //: Amara: He needn’t. He eats my soup.
  Amara: Pas la peine. Il mange ma soupe. #fe_shy
-
//: Narrator: Over the cake they have their first quarrel. You do both voices.
Narrator: Au dessert, ils ont leur première dispute. Vous faites les deux voix.
CMD PlayMusic night
//: Narrator: Amara goes to ask the band for a song. Milo leans across the table.
Narrator: Amara va demander une chanson à l’orchestre. Milo se penche par-dessus la table.
//: Milo: I’ve learned her language. Eleven months, in the cellar.
Milo: J’ai appris sa langue. Onze mois, à la cave. #fe_shy
//: Player: You understand her?
Player: Vous la comprenez ? #fe_surprised
//: Milo: I’ve understood every word, all evening. It was meant to be her present.
Milo: J’ai compris chaque mot, toute la soirée. Ça devait être son cadeau.
{ exact:
  //: Milo: “Terrible.” I heard it twice. You said it more kindly.
  Milo: « Affreux. » Je l’ai entendu deux fois. Dans votre bouche, c’était plus gentil. #fe_sad
- else:
  //: Milo: She said “terrible”. You said “unforgettable”. Thank you.
  Milo: Elle a dit « affreux ». Vous avez dit « inoubliable ». Merci. #fe_sad
}
//: Player: Then give it to her!
Player: Eh bien, offrez-le-lui !
//: Milo: Now? Not a word to her.
Milo: Maintenant ? Ne lui dites pas un mot.
//: Narrator: He goes to look for her. She comes back by the other door.
Narrator: Il part la chercher. Elle revient par l’autre porte.
//: Amara: Quick! I have a present for him, and now I can’t give it to him.
Amara: Vite ! J’ai un cadeau pour lui, et maintenant je ne peux plus le lui offrir. #fe_sad
//: Player: Please, not you as well.
Player: Par pitié, pas vous aussi.
//: Amara: I’ve understood every word, all evening. Not a word to him.
Amara: J’ai compris chaque mot, toute la soirée. Ne lui dites pas un mot.
-> END
