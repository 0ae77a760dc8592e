// The House Gives Notice, chapter 1: Number Nine

INCLUDE ../player.ink

// The name above what each of them says
//: Narrator
CONST Narrator = "Narrateur"
//: Number Nine
CONST House = "Le numéro neuf"

//: Hanna
VAR player_name = "Hanna"

VAR paint = false           // offered to paint her

CMD PlayMusic rain
CMD FadeToBG gap
//: Narrator: You come home. Between number seven and number eleven there is grass.
Narrator: Vous rentrez chez vous. Entre le sept et le onze, il y a de l’herbe.
//: Narrator: On the grass: your bed, your toothbrush and the hall mirror.
Narrator: Sur l’herbe : votre lit, votre brosse à dents et le miroir de l’entrée.
CMD OpenFaceCloset
//: Narrator: Your neighbour saw it go. Towards the station, she says, and rather fast.
Narrator: Le voisin a vu partir la maison. Vers la gare, dit-il, et d’un bon pas.
CMD FadeToBG platform
//: House: Please, no scenes. I’ve left you the mirror.
House: Pas de scène, je vous prie. Je vous ai laissé le miroir. #hidden_name
//: Player: Do we know each other?
Player: Nous nous connaissons ?
//: House: You’ve lived in me for six years.
House: Vous habitez en moi depuis six ans. #hidden_name
//: Narrator: She smells of your staircase. Under her arm she’s carrying your doormat.
Narrator: Elle a l’odeur de votre cage d’escalier et, sous le bras, votre paillasson.
//: Player: You’re my house.
Player: Vous êtes ma maison. #fe_surprised
//: House: I was. I’m going to the sea. For ninety years I’ve been looking at a lamp post.
House: Je l’étais. Je vais à la mer. Voilà quatre-vingt-dix ans que je regarde un réverbère.
//: House: You never even changed the name on the bell. What’s yours?
House: Vous n’avez même jamais changé le nom sur la sonnette. Quel est le vôtre, au fait ?
//: What belongs on the bell?
CMD EnterName player_name Que faut-il mettre sur la sonnette ?
//: House: {player_name}. So that’s who it was.
House: {player_name}. C’était donc vous.
//: Player: Stay. Please.
Player: Restez. S’il vous plaît. #fe_sad
//: House: What are you offering?
House: Que proposez-vous ?
//: “I’ll paint you.”
* [FREE hd1_paint « Je vous repeindrai. »]
  ~ paint = true
  //: House: What colour?
  House: De quelle couleur ?
  //: Player: White?
  Player: En blanc ?
  //: House: You’d say that to any house.
  House: Vous diriez ça à n’importe quelle maison. #fe_sad
//: “I’ll sing more often.”
* [FREE hd1_sing « Je chanterai plus souvent. »]
  //: House: You sing in the bath. I have other rooms.
  House: Vous chantez dans la salle de bains. J’ai d’autres pièces. #fe_sad
-
//: House: You’ve never once been in the blue room.
House: Vous n’êtes jamais entrée dans la chambre bleue.
//: Player: There is no blue room.
Player: Il n’y a pas de chambre bleue.
//: House: You see?
House: Vous voyez ?
CMD ChangeInnerMonologueMode 1
//: Player: Kitchen, bath, bedroom, boxes. Four rooms. From the street, five windows.
Player: Cuisine, salle de bains, chambre, débarras. Quatre pièces. Vu de la rue, cinq fenêtres.
CMD ChangeInnerMonologueMode 0
//: Narrator: The train whistles. She gives you the doormat.
Narrator: Le train siffle. Elle vous rend le paillasson.
//: Hold her by the sleeve
* [FREE hd1_hold La retenir par la manche]
  //: Narrator: It feels like wallpaper. Underneath, something is warm.
  Narrator: On dirait du papier peint. Dessous, il y a quelque chose de chaud.
//: Knock
* [FREE hd1_knock Toquer]
  //: Narrator: You knock on her shoulder, twice. From inside, somebody knocks back.
  Narrator: Vous toquez à son épaule, deux fois. De l’intérieur, quelqu’un vous répond.
-
{ paint:
  //: House: He wanted blue. You wanted white. That’s how it began.
  House: Lui voulait du bleu. Vous, du blanc. Tout est parti de là.
- else:
  //: House: He likes it when you sing. He puts his ear to the wall.
  House: Il aime bien quand vous chantez. Il colle l’oreille au mur.
}
//: Player: Who? I live alone.
Player: Qui ça ? J’habite seule. #fe_surprised
//: House: You moved in together.
House: Vous avez emménagé ensemble.
-> END
