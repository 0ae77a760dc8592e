// Word for Word, chapter 1: You Do Both Voices

INCLUDE ../player.ink

// The name above what each of them says
CONST Narrator = "Narrator"
CONST Amara = "Amara"
CONST Milo = "Milo"

VAR player_name = "Judith"

VAR exact = false           // told him what she thinks of his singing

CMD PlayMusic waltz
CMD FadeToBG dining_room
Narrator: They’ve been happily married for a year, without one word in common.
Narrator: For their anniversary they’ve hired an interpreter.
Narrator: “An interpreter has no face,” says your rule book.
CMD OpenFaceCloset
Amara: At last! What’s your name? You’ll hear things I don’t tell my mother.
CMD EnterName player_name What is the interpreter called?
Amara: {player_name}, ask him why he puts salt in my coffee.
Player: She’s asking about the salt in her coffee.
Milo: She loves it! On the first morning she wept for joy. #fe_happy
Player: He thinks you love it.
Amara: For a year I thought it was his religion. #fe_surprised
Amara: And at night he sings for me. Tell him it’s terrible.
* [FREE bt1_exact Translate every word]
  ~ exact = true
  Player: She says your singing is terrible.
  Milo: I know. But it makes her laugh. #fe_shy
* [FREE bt1_kind Translate it kindly]
  Player: She says your singing is unforgettable.
  Milo: Then tonight I’ll do all the verses. #fe_happy
-
Milo: Say I hate her soup. No! Say I’d die for her.
* [FREE bt1_soup Translate the soup]
  Player: He hates your soup.
  Amara: So do I! Who has been eating it all year? #fe_surprised
* [FREE bt1_die Translate the dying]
  Player: He says he’d die for you.
  Amara: He needn’t. He eats my soup. #fe_shy
-
Narrator: Over the cake they have their first quarrel. You do both voices.
CMD PlayMusic night
Narrator: Amara goes to ask the band for a song. Milo leans across the table.
Milo: I’ve learned her language. Eleven months, in the cellar. #fe_shy
Player: You understand her? #fe_surprised
Milo: I’ve understood every word, all evening. It was meant to be her present.
{ exact:
  Milo: “Terrible.” I heard it twice. You said it more kindly. #fe_sad
- else:
  Milo: She said “terrible”. You said “unforgettable”. Thank you. #fe_sad
}
Player: Then give it to her!
Milo: Now? Not a word to her.
Narrator: He goes to look for her. She comes back by the other door.
Amara: Quick! I have a present for him, and now I can’t give it to him. #fe_sad
Player: Please, not you as well.
Amara: I’ve understood every word, all evening. Not a word to him.
-> END
