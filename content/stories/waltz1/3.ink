// A Waltz for Thieves, chapter 3: Midnight, Unmasked

INCLUDE ../player.ink

// The name above what each of them says
CONST Zola = "Zola"
CONST Mask = "Noel"
CONST Noel = "Noel"
CONST Narrator = "Narrator"
CONST Finn = "Finn"
CONST Vera = "Vera"
CONST Tilda = "The Jeweller"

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
Player: Zola, my grandmother’s tin. What’s on the lid?
Zola: A windmill. I’ve told you twice tonight. Nobody listens to the van. #fe_angry
Player: What’s under the buttons?
Zola: Smaller buttons. Then the bottom. It sounds hollow.
Player: Then it isn’t the bottom.
Zola: Oh. #fe_surprised
Zola: Three red stones, and a really ugly...
Player: Don’t say it. Are they warm?
Zola: As a fish.
CMD ChangePhoneMode 0
Mask: So the old lady with the biscuit tin...
Player: Will be eighty on Sunday. #fe_sad
Mask: I sold your grandmother her own necklace. #fe_sad
Player: What did you ask for it?
Mask: A roof. #fe_shy
Player: She sews on buttons for a living. Where would she get a roof?
Mask: She paid in small notes. One of them was a button.
Player: And you didn’t say anything? #fe_angry
Mask: I gave her change. #fe_shy
Player: Two years ago, her piano went to the tuner’s.
Mask: And?
Player: It’s still there. She told me it was very flat. #fe_sad
CMD ChangePhoneMode 1
Zola: For two years? And you believed that? #fe_surprised
Player: She believed the cleaner’s.
Zola: Did she?
CMD ChangePhoneMode 0
Narrator: Inside, three hundred people are laughing about something else.
CMD Breadcrumb 1
Mask: Take it home. It’s your grandmother’s.
Player: It’s your grandmother’s. She has the receipt. #fe_angry
CMD ChangePhoneMode 1
Zola: An hour ago you both wanted it! #fe_angry
CMD ChangePhoneMode 0
Mask: Give me the glass one. I’ll put it back, and you’ll be gone before the jeweller comes.
CMD ForceWearBag default
Player: And what will you tell the jeweller?
Mask: I’ve been thinking about that for two years.
Player: What have you thought of?
Mask: Lisbon. #fe_shy
Narrator: It’s seven minutes to twelve.
Mask: Then this is goodbye. #fe_sad
* [PRICE_TIER 2 ID wz3_goodbye Say it properly]
    ~ said_goodbye = true
    { danced_in_dark:
        Player: Last time, your mask got there first.
        Mask: It’s very keen. #fe_shy
    - else:
        Player: Bend down. You’re too tall to say goodbye to.
        Mask: People usually wave. #fe_shy
    }
    Narrator: You push the mask up to his forehead. It looks surprised there.
    { saw_face:
        Player: Hello again.
        Noel: You said you couldn’t rob anybody next to this face. #fe_shy
        Player: I’ve finished robbing.
    - else:
        Player: So that’s you.
        Noel: I’m afraid so. #fe_shy
    }
    CMD ShowItem goodbye
    Narrator: Behind the hedge, the watchman takes a great interest in his sandwich.
    CMD ChangePhoneMode 1
    Zola: Why is it so quiet? Is it a nice quiet? #fe_happy
    CMD ChangePhoneMode 0
    Noel: Was that goodbye?
    Player: I’m not sure that I did it right. #fe_shy
    Narrator: You do it again, to be on the safe side.
* [FREE wz3_shake Shake hands]
    Player: It was nice robbing you.
    Mask: Do come again. #fe_happy
    Narrator: He shakes your hand for rather a long time. Then he gives it back.
-
Finn: I was never here. But the lady in the van has sent you a necklace.
Player: Where is it?
Finn: Nobody searches bread. It’s in a roll. #fe_happy
Player: In which roll?
Finn: It’s a beautiful roll. It’s just that I was tired, and...
Mask: Finn. Where are the rolls?
Finn: In the ballroom. They’re going very well. #fe_shy
Narrator: You’ve said goodbye. Now you both have to go through the same door.

CMD Breadcrumb 2
{ gown:
- "wz1_countess":
    Finn: But they’re all looking for the Countess. They want to hear the rest of her letter.
- "wz1_carmen":
    Finn: But they’re all looking for Carmen. They want to see the murder again.
- else:
    Finn: But they’re all looking for the page. The gardener has his footprint, in a rose.
}
Finn: So the lady in the van has sent the other costumes, too. They’re in the bread basket.
CMD OpenCloset ball wz1_page last_act
{ last_act == gown:
    Finn: But that’s exactly who they’re looking for! #fe_surprised
    Player: Nobody looks for somebody who comes back.
}
CMD ChangePhoneMode 1
{ last_act:
- "wz1_countess":
    Zola: The Countess, last act. She forgives them all. It takes her one line.
    Player: It’s a very good line.
- "wz1_carmen":
    Zola: Carmen, last act. She could run away. She never does.
    Player: Every Thursday I think she will.
- else:
    Zola: The page, last act. He goes into the garden and kisses the wrong person.
    Player: It was dark. It could happen to anybody. #fe_shy
}
CMD ChangePhoneMode 0

CMD PlayMusic suspense
CMD FadeToBG ballroom
Narrator: Forty guests are eating rolls. One of them will need a dentist.
{ tool:
- "scissors":
    Narrator: You cut thirty-nine rolls in half for thirty-nine people. They praise the service.
    Mask: Nothing but cinnamon. Where’s the last one? #fe_surprised
- "magnet":
    Narrator: You walk past the plates with the magnet in your glove. On one of them, a roll sits up.
    Player: The clasp is iron. #fe_happy
    Mask: I take back everything I’ve said about it. Whose plate is that? #fe_surprised
- else:
    Narrator: You stick your needle into thirty-nine rolls. “Not quite done,” you say each time.
    Mask: They’re thanking you. Where’s the last one? #fe_surprised
}
CMD TimerStart 8 2
Vera: There you are. Sit down. I was just about to bite into something.
* [FREE wz3_roll “May I have your roll?”]
    { said == "big":
        Vera: Is there something wrong with it?
        Player: It’s too big. #fe_shy
    - else:
        Vera: First my cake, and now my roll. Does nobody feed you?
        Player: My grandmother. On Sundays. #fe_shy
    }
* [FREE wz3_bite Let her bite]
    Narrator: She bites. Something cracks. It isn’t the roll.
    Player: Is it good? #fe_shy
    Vera: It has character.
-
Vera: Take it. It’s too hard for me.
Vera: Give it to your grandmother. She has excellent teeth. #fe_happy
CMD ChangeInnerMonologueMode 1
Player: How does she know about my grandmother’s teeth? #fe_surprised
CMD ChangeInnerMonologueMode 0

CMD Breadcrumb 3
Narrator: The clock strikes twelve, four minutes early. Vera takes her finger off it.
Vera: Midnight! That’s enough lying for one evening. Masks off!
CMD ForceWearDecor default
Mask: She can’t begin yet. I still have the glass one in my pocket! #fe_surprised
Vera: And here, for the opera’s new curtain, is my necklace.
Narrator: She opens the red case. It’s very red, and there’s nothing in it.
Vera: How interesting. Shut the doors. One of you has taken something.
Narrator: All over the room, spoons are quietly put back on the tables.
Vera: Nineteen. Thank you. But I meant the necklace.
CMD ChangePhoneMode 1
Zola: Is it “chandelier”? It sounds like “chandelier”.
CMD ChangePhoneMode 0
Narrator: Somebody walks out into the light, and pulls at his mask.
{ saw_face:
    Narrator: You tied that bow yourself. It opens at once, as if it had been waiting.
- else:
    Narrator: It’s a double knot. Three hundred people wait. Somebody lends him a fork.
}
Noel: I took it.
Vera: You can’t have. You’re in Lisbon.
Noel: I came back. #fe_shy
Vera: By tram?
Noel: Ah. #fe_surprised
Vera: And where’s the lady you’re engaged to?
Noel: She had to catch a train. #fe_sad
Narrator: He looks at everybody except you. So everybody else does, too.
Narrator: Nobody has shut the terrace door. You have what you came for.
* [FREE wz3_missed “I missed my train.”]
    ~ came_back = true
    Player: It left without me. #fe_shy
    Narrator: Six hundred eyes. It’s exactly as bad as you thought.
    { robbed_him:
        Vera: He has no card. Who let him in?
        Player: I did. He’s my guest.
    - else:
        Vera: And what is this to you?
        Player: We’re engaged. We share everything.
    }
    { last_act:
    - "wz1_countess":
        Vera: A countess who stays for a thief. I know that opera. It’s long.
    - "wz1_carmen":
        Vera: Carmen. You know how it ends, if you stay?
        Player: Every Thursday.
    - else:
        Vera: Two pairs of trousers. At last nobody will tread on a hem. #fe_happy
    }
    Vera: Then dance. I think better in three-four time.
    CMD PlayMusic waltz
    CMD ShowItem last_waltz
    Noel: The door was open. #fe_surprised
    { said_goodbye:
        Noel: And we’d said goodbye. Twice.
        Player: I told you that I wasn’t doing it right. #fe_shy
    }
    { robbed_him:
        Player: Your card says “and guest”.
    - else:
        Player: You said June.
    }
    { danced_in_dark:
        Noel: This time there’s music. #fe_happy
        Player: I liked it better when you counted.
    }
    { stayed:
        Noel: You’re always staying. How do you make a living? #fe_happy
    - else:
        Noel: At the vault, you didn’t stay. #fe_happy
        Player: I’m trying the other thing.
    }
    Vera: Left foot, Noel. So who took it?
    Player: I did.
    Noel: She didn’t. I did! #fe_angry
    Vera: In turn, please. It’s a waltz.
    Narrator: She hugs you both. In her handbag, two hands meet.
    Noel: That’s my thumb. #fe_surprised
    Player: What are you doing in there?
    Noel: I’m putting the glass one back. And you?
    Player: The real one. Now the jeweller can come.
    { held_on:
        Noel: At nine o’clock you fought me for this bag. Now you’re filling it. #fe_sad
    - else:
        Noel: You’re letting go again. #fe_sad
    }
    Noel: And Sunday?
    Player: I’ll think of something.
    Noel: Not Lisbon.
    CMD ChangePhoneMode 1
    Zola: There’s an old lady in the van. She says she’s the jeweller, and the gate’s shut.
    Zola: And she says: “What a pretty chandelier.” #fe_surprised
    CMD ChangePhoneMode 0
    Player: Zola. No. #fe_surprised
* [FREE wz3_run Run]
    Narrator: Nobody stops you. Nobody even looks. It’s the perfect burglary.
    CMD PlayMusic night
    CMD FadeToBG terrace
    Narrator: You run across the grass with a roll in your hand. Behind you they’re playing a waltz.
    { last_act == "wz1_carmen":
        Narrator: So this is what it’s like when Carmen runs. Nobody has written any music for it.
    }
    Zola: Get in! There’s a lady on your seat. She says she’s the jeweller. #fe_shy
    Tilda: You’ve been to a ball, and you bring home a roll?
    Player: What are you doing here? #fe_surprised
    Tilda: I’m expected. Where’s the tall one?
    Player: He’s... still dancing. #fe_sad
    Tilda: By himself?
    Narrator: You look at your roll.
    Tilda: What a pretty chandelier they have up there.
    Zola: She said it! #fe_surprised
    Player: Zola, I’m already out! #fe_surprised
-
Narrator: It was a small hedge.

CMD PlayMusic suspense
CMD FadeToBG ballroom
CMD Breadcrumb 4
Narrator: First the terrace door comes in, then the hedge, and then a baker’s van.
Finn: I’ve never seen that van. It has my name on it, but I’ve never seen it. #fe_shy
Vera: At last. The jeweller.
Narrator: Somebody small climbs out, with a magnifying glass, and with leaves in her hair.
Tilda: Good evening. Which of you is the necklace?
Noel: That’s the lady with the tin. #fe_surprised
Player: That’s my grandmother.
-> END
