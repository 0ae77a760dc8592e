// A Waltz for Thieves, chapter 5: At the Cleaner’s

INCLUDE ../player.ink

// The name above what each of them says
CONST Narrator = "Narrator"
CONST NoelSunday = "Noel"
CONST Zola = "Zola"
CONST Finn = "Finn"
CONST VeraSunday = "Vera"
CONST Tilda = "Tilda"

VAR player_name = "Rose"

// from chapters 1 to 4
VAR tool = "thread"
VAR robbed_him = false
VAR last_act = "wz1_page"
VAR told_vera = false
VAR told_jeweller = false

VAR dress = "wz1_blouse"          // what she wears to confess: wz1_blouse, wz2_nineteen, wz5_sunday
VAR drove_past = false            // didn't stop for the necklace
VAR through_window = "umbrella"   // what she gave her grandmother: umbrella, ticket, cake

CMD PlayMusic morning
CMD ForceWearOutfit wz1_blouse
CMD FadeToBG street
Narrator: On Saturday, at ten past eight, somebody rings you up from a pantry.
CMD AudioCall Bundle noel_breakfast CharacterName NoelSunday PriceTier 0
Zola: Well? What did she do to him?
Player: She gave him an egg.
Zola: Is that good?
Player: It was hers. #fe_happy
Narrator: On Sunday at three, Zola is being your grandmother.
Zola: Again. And look at me, not at the cake.
* [FREE wz5_gran “Gran, nine years ago I...”]
    Player: Gran, nine years ago I... Is that marzipan? #fe_surprised
* [FREE wz5_marzipan “Is that marzipan?”]
    Player: Is that marzipan? #fe_surprised
    Zola: You’ve left out nine years. #fe_angry
-
Finn: Don’t touch it! It’s not for eating. It’s for confessing. #fe_surprised
Narrator: On the cake it says “80”, and below that, very small, “sorry”.
Finn: I didn’t know how far you’d get. #fe_shy
Player: How did you begin, Noel?
NoelSunday: “Dear Grandmother, the weather is fine.” #fe_shy
Zola: That’s a postcard.
NoelSunday: She said that, too.
Zola: And what does one wear to a confession?
Player: Nothing with pockets.
CMD OpenCloset sunday wz1_blouse dress
{ dress:
- "wz2_nineteen":
    Zola: You’ve kept that? #fe_surprised
    Player: It was there. It’s my witness.
- "wz5_sunday":
    NoelSunday: I was going to say something. It’s gone. #fe_surprised
    Player: She made it for me, for an occasion. There’s never been one. #fe_shy
- else:
    Zola: You wore that to my wedding.
    Player: We didn’t stay long.
}
Zola: And that’s my umbrella. You stole it in May. #fe_angry
Player: Borrowed.

CMD FadeToBG small_kitchen
CMD Breadcrumb 1
Narrator: Four o’clock. The stool is there, and on the wall a pale patch, as big as a piano.
NoelSunday: Nobody here. But both cups are still warm. #fe_surprised
Player: She never goes out on Sundays.
Narrator: On the table stands the tin.
CMD ShowItem tin
{ tool:
- "scissors":
    Player: Her scissors go here. Forty wedding dresses, one groom and thirty-nine rolls.
- "magnet":
    Player: Her magnet goes here. It can do rolls now, too.
- else:
    Player: Her thread goes here. There’s still enough for a tenor.
}
Player: Buttons. Smaller buttons. And the bottom that isn’t one.
Narrator: There’s no necklace under it. There are five little stones, and two notes.
NoelSunday: “For the young man. His change.” Is that glass? #fe_shy
Player: It’s cold. #fe_surprised
CMD RandomReward wz5_stones Diamonds 5
NoelSunday: And the other note?
Player: “It’s at the cleaner’s.”
NoelSunday: On a Sunday?
Player: She’s sold it. #fe_surprised
NoelSunday: How do you know?
Player: I invented that sentence. #fe_shy

// The morning when she said it.
CMD LockCloset
CMD ForceWearOutfit wz2_nineteen
CMD ForceWearHaircut ponytail
CMD ChangeRecallMode 1
CMD PlayMusic night
CMD FadeToBG piano_kitchen
Narrator: Nine years ago, at this table. There was a piano then.
Tilda: Where’s my necklace?
Player: At the cleaner’s. #fe_shy
Tilda: At the cleaner’s? #fe_surprised
Player: It was very dirty.
Narrator: She buttered a slice of bread, right into the corners.
Tilda: Then put on a coat when you go and fetch it. One never knows how far it is.
CMD ChangeRecallMode 0
CMD FadeToBG small_kitchen
CMD ForceWearFormerOutfit
CMD ForceWearFormerHaircut
CMD UnlockCloset

NoelSunday: What is it?
Player: She made me take a coat. #fe_surprised
NoelSunday: Did you need it?
Player: For nine days. #fe_sad
CMD ChangePhoneMode 1
Finn: You didn’t hear this from me. Two old ladies have just bought forty rolls, for a journey.
Player: What journey? #fe_surprised
Finn: The ten past four. They wanted to know if it has windows.
CMD ChangePhoneMode 0
NoelSunday: It’s two minutes past. #fe_surprised

CMD PlayMusic suspense
CMD FadeToBG street
CMD Breadcrumb 2
Zola: You drove when I ran away from my wedding. Now hold on to something. #fe_happy
Narrator: There’s still some hedge on the van. It takes the corner on two wheels.
Zola: There! In the shop window! #fe_surprised
CMD ShowItem necklace
CMD TimerStart 6 2
Zola: Quick, do I stop? #fe_surprised
* [FREE wz5_stop “Stop!”]
    Narrator: You press your nose against the glass. “Closed on Sundays.”
    NoelSunday: What does he want for it?
    Player: Our train. Drive! #fe_angry
* [FREE wz5_drive “Drive on!”]
    ~ drove_past = true
    Zola: You broke into a house for that! #fe_surprised
    Player: Not for that. Drive! #fe_angry
-
CMD PlayMusic rain
CMD FadeToBG platform
CMD Breadcrumb 3
Narrator: Eight minutes past four. Otto has carried the suitcases. He’s crying into his sandwich.
VeraSunday: You’re early. You should be in the kitchen, making a speech.
NoelSunday: Grandmother! Where are you going? #fe_surprised
VeraSunday: To Lisbon. I’ve read so much about it. #fe_happy
NoelSunday: Ah. #fe_shy
{ told_jeweller:
    VeraSunday: And she has the window seat. Your young lady talked first. #fe_angry
    Player: But that was to the jeweller. #fe_surprised
    Tilda: She told me. #fe_happy
- else:
    VeraSunday: And I have the window seat. You talked first. With your mouth full. #fe_happy
    Tilda: We change at the border.
}
{ told_vera:
    NoelSunday: Why did you give me your egg? #fe_shy
    VeraSunday: I’d heard that you were afraid of breakfast.
}
VeraSunday: I’ll write to you every Sunday.
NoelSunday: There’s no post on Sundays.
VeraSunday: That never stopped you. #fe_happy
NoelSunday: Nor you. #fe_shy
VeraSunday: And here. One key for you, and one for her. The house needs two.
CMD ShowItem keyring
NoelSunday: Grandfather used to call that...
VeraSunday: I know what he called it. #fe_happy
{ dress:
- "wz2_nineteen":
    Tilda: I know those dungarees. They went out early one morning, with a hand in the pocket. #fe_sad
- "wz5_sunday":
    Tilda: You’re wearing it! What’s the occasion? #fe_surprised
    Player: You are. #fe_shy
- else:
    Tilda: Your top button is loose. Come here.
    Narrator: She sews it on through the train window, and bites off the thread.
}
Player: You’ve sold the necklace!
Tilda: Didn’t you find my note?
Player: That’s my sentence. #fe_angry
Tilda: Is it?
Player: And you wanted to wear it today. #fe_sad
Tilda: With that clasp? #fe_surprised
Player: It’s in the shop window. I’ve seen it.
{ drove_past:
    Tilda: And you didn’t stop?
    Player: I was in a hurry. #fe_shy
- else:
    Tilda: I know. It has left a mark on your nose.
}
Tilda: The man with the scales still remembered you. He gave you far too little, that time.
Tilda: So I went in and fetched the rest.
Narrator: You had prepared four sentences. You can’t find any of them.
NoelSunday: But whose is it, really?
Tilda: My grandmother’s.
Player: She gave it to you.
Tilda: She thought it was at the cleaner’s.
Narrator: Somewhere up ahead, somebody blows a whistle.
Player: Did you ever tell her? #fe_surprised
Tilda: I was going to. On a Sunday. #fe_sad
Narrator: The train begins to move. You walk along beside it.
CMD StartChooseItem One thing fits through the window
* [FREE wz5_umbrella umbrella]
    Player: Take this. It rains there. For nine days. #fe_sad
    Zola: That’s my umbrella! #fe_surprised
* [FREE wz5_ticket ticket]
    ~ through_window = "ticket"
    Narrator: A tram ticket. You don’t trust pockets today, so it was in your shoe.
    Player: It’s still good for one ride. Sit on the left. #fe_sad
* [FREE wz5_cake cake]
    ~ through_window = "cake"
    Narrator: Half of it fits. It’s the half that says “sorry”.
    Tilda: Is that marzipan? #fe_surprised
-
Tilda: And Lisbon? Was it worth it?
Player: Not by myself. #fe_sad
Narrator: Now you have to run.
Player: Gran, nine years ago I...
Tilda: I know. It was very dirty. #fe_happy
Narrator: Then there’s no more platform.
{ through_window:
- "umbrella":
    Narrator: Far away, an umbrella opens inside a train.
- "ticket":
    Narrator: Far away, two old ladies are moving over to the left.
- else:
    Narrator: Far away, two old ladies are looking for a fork.
}
{ last_act:
- "wz1_countess":
    Zola: One line. #fe_sad
    Player: It’s a very good line. #fe_happy
- "wz1_carmen":
    Zola: She’s run away. #fe_surprised
    Player: I always thought she would. #fe_happy
- else:
    Zola: Are you crying?
    Player: It’s raining. It could happen to anybody. #fe_happy
}
{ through_window == "cake":
    Zola: I’ll wait in the van. I’m used to it.
- else:
    Zola: I’ll wait in the van. Somebody has to eat the “sorry”.
}
CMD Breadcrumb 4
{ robbed_him:
    NoelSunday: I’m still your guest, by the way. You have my card.
- else:
    NoelSunday: One dance, you said. Then we break it off.
}
* [PRICE_TIER 2 ID wz5_dance Dance on the platform]
    NoelSunday: There’s no music out here.
    Player: Then count.
    CMD PlayMusic waltz
    NoelSunday: One, two, three. Who’s leading? #fe_happy
    Player: I am. Mind the edge.
    Narrator: The half past four comes in. People get out, and walk round you with their suitcases.
    NoelSunday: They’re all looking at you. #fe_surprised
    Player: I know. #fe_happy
    Narrator: Both your noses are wet. It doesn’t bother them.
* [FREE wz5_van Run for the van]
    Narrator: The van is full of hedge. There’s room in it for one and a half.
    NoelSunday: That’s my thumb.
    Player: I know. #fe_happy
    Zola: Why is it so quiet back there? #fe_happy
-

CMD PlayMusic morning
CMD FadeToBG street
CMD Breadcrumb 5
Narrator: One can’t buy a curtain with a glass necklace. So now you’re mending the old one.
Player: Noel, you’ve sewn your sleeve to it. #fe_surprised
NoelSunday: I know. I thought I’d stay. #fe_shy
{ robbed_him:
    Player: For how long?
- else:
    Player: Until June?
}
NoelSunday: It’s a big curtain. #fe_happy
Narrator: On the ninth day a postcard comes. It’s a Tuesday. It comes with the post.
Finn: It has a stamp. A real one! I had nothing to do with it. #fe_surprised
CMD ShowItem postcard
VeraSunday: “Dear Noel, the trams are yellow. Apart from that, you were quite right.”
{ through_window:
- "umbrella":
    Tilda: “It rains. We’re both under the umbrella. It leads.”
- "ticket":
    Tilda: “The conductor says that your ticket is nine years late. I said, who isn’t?”
- else:
    Tilda: “At the border they asked what was in the cake. I said, one word.”
}
Tilda: “The piano is at the tuner’s. No, really. Fetch it, and then come. Bring the tall one.”
Zola: The necklace has gone from the shop window. #fe_surprised
Player: Who’s bought it?
Finn: Nobody. The man has asked his granddaughter. She says it’s at the cleaner’s.

CMD PlayMusic rain
CMD FadeToBG platform
Zola: Who’s holding the lamp?
Finn: I am. I’m here. #fe_happy
{ player_name == "Rose":
    Zola: {player_name}. That is your real name. #fe_surprised
    Player: I know.
- else:
    Zola: {player_name}? And that’s the real one? #fe_surprised
    Player: It is now.
}
Zola: Then stop smiling. It’s the photo for a passport.
Player: I can’t. #fe_happy
-> END
