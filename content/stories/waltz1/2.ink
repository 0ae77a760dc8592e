// A Waltz for Thieves, chapter 2: Two Masks, One Lock

INCLUDE ../player.ink

// The name above what each of them says
CONST Mask = "VAR his_name"
CONST Narrator = "Narrator"
CONST Zola = "Zola"
CONST Noel = "Noel"
CONST Finn = "Finn"
CONST Vera = "Vera"

VAR player_name = "Rose"

// from chapter 1
VAR gown = "wz1_page"
VAR tool = "thread"
VAR said = "cake"
VAR robbed_him = false
VAR held_on = false
VAR danced_in_dark = false

VAR his_name = "Black Mask"  // shown above what Mask says
VAR saw_face = false     // has seen him without his mask
VAR stayed = false       // stayed in the dark for him, or at the key
VAR told_truth = false   // has told him who sold the necklace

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
CMD ForceWearBag default
CMD FadeToBG vault_door
Player: Vera is your grandmother. #fe_surprised
Mask: Only on my mother’s side.
Player: She bought that necklace in a shop. And the shop bought it from a thief.
Mask: She has the receipt. She keeps every receipt. We’re a very honest family. #fe_happy
Player: You forged an invitation to your own house.
Mask: Officially I’m in Lisbon. #fe_shy
CMD ChangeInnerMonologueMode 1
Player: Lisbon. Of all the cities in the world. #fe_sad
CMD ChangeInnerMonologueMode 0
Mask: She gets a postcard every Sunday. I write them in Finn’s bakery.
Player: For how long?
Mask: Two years. I have described the trams eleven times. #fe_sad
~ his_name = "Noel"
{ robbed_him:
    Player: I’ve read your card. It says “Noel”. Is that false, at least?
- else:
    Player: And what name did you put on your card?
    Mask: Noel.
    Player: I mean your false name.
}
Mask: I panicked. #fe_shy
{ danced_in_dark:
    Player: So it was her feet that you learned to waltz on. #fe_happy
    Mask: She still limps a little. She blames the weather.
}
Narrator: Upstairs, somebody taps on a glass.
Mask: Her speech. We have time. She thanks every violin by name.
Player: That was a spoon.
Mask: And?
Player: An hour ago it was this key.
Mask: Ah. #fe_surprised
CMD ChangePhoneMode 1
{ danced_in_dark:
    Zola: Oh, I’m allowed to listen again? #fe_angry
}
Zola: They’re closing the gates. I’ve hidden the van behind a hedge. It’s a small hedge.
Zola: And I’ve opened your tin. A windmill on the lid, and not one biscuit. #fe_angry
CMD ChangePhoneMode 0
Mask: Quickly, then. When this door opens, the necklace is yours.
Player: Mine? You rob your own family and take nothing? #fe_surprised
Mask: I take the last dance. At midnight, in front of everybody.
* [PRICE_TIER 2 ID wz2_face Untie his mask]
    ~ saw_face = true
    Player: I don’t promise anything to a piece of cloth. Turn round.
    Mask: It’s a double knot.
    Player: It’s a disaster. Who tied this?
    Mask: I did. In a van full of rolls. #fe_shy
    CMD ShowItem knot
    Narrator: You need nine seconds for the knot. He doesn’t breathe in any of them.
    Noel: Well? #fe_shy
    Player: You look like somebody who apologises to chairs. #fe_happy
    Noel: Only if it was my fault.
    Player: Put it on again. I can’t rob anybody next to that face. #fe_shy
    Noel: You’ll have to tie it. You have ruined my knot. #fe_happy
    Player: There. A bow. And the dance is promised.
* [FREE wz2_promise “Promised.”]
    Player: Promised. If we aren’t in prison by then.
    Mask: I’d ask you there as well. #fe_happy
* [FREE wz2_why “Nobody steals for a dance.”]
    Player: Nobody steals for a dance. What’s wrong with this necklace?
    Mask: It’s in the wrong house. That’s all I can say before midnight. #fe_sad
    Player: Then you get your dance at midnight. And I get the rest of that sentence.
-
CMD Breadcrumb 1
{ held_on:
    Mask: Now we work together. So please leave my fingers out of it.
}
Mask: Both keys, at the same moment. On three?
Player: On three, or after three?
Mask: We’ve danced a waltz. On one. #fe_happy
Player: Don’t smile like that. I have to count. #fe_shy
Narrator: One, two, three, one. The door opens as wide as a cat.
Mask: Don’t let go! It stays open only while somebody holds a key. #fe_surprised
Player: And if he lets go, the other one is locked in?
Mask: My grandfather called it marriage.
* [FREE wz2_go Go in yourself]
    CMD FadeToBG strongroom
    Player: She labels everything. “Silver.” “Christmas.” “Noel, milk teeth.” #fe_happy
    Mask: Leave my teeth alone! #fe_shy
    Player: There’s a red case behind them. I have it!
    CMD TimerStart 7 2
    Mask: Somebody’s coming. I have to let go of the key. #fe_surprised
    * * [FREE wz2_jump Jump out]
        CMD FadeToBG vault_door
        Narrator: The door bites off a piece of hem. It belongs to the opera.
        Mask: I would have opened it again.
        Player: I’ve known you since nine o’clock.
        Mask: And I’ve been engaged to you since five past. #fe_sad
    * * [FREE wz2_stay Stay in the dark]
        ~ stayed = true
        Narrator: The door shuts. It smells of candles and old Christmas.
        CMD AudioCall Bundle noel_call CharacterName Mask PriceTier 102
        Player: Fifty-six. Fifty-seven. Fifty-eight. #fe_sad
        CMD FadeToBG vault_door
        Mask: You’re still here. #fe_happy
        Player: Where would I have gone? I was alone with your teeth.
        Mask: Finn took the other key. He turns on three. It took us four attempts.
* [FREE wz2_send Send him in]
    Mask: If you let go, I’m in there until Easter.
    Player: Then be quick, and be polite.
    Mask: It’s still here. Behind my milk teeth. #fe_happy
    CMD TimerStart 7 2
    Player: Behind your what? Quiet. Somebody’s on the stairs. #fe_surprised
    * * [FREE wz2_hide Let go and hide]
        Narrator: The door shuts. Behind it, somebody says a very short word.
        Finn: It’s only me. Why is the wall swearing? #fe_surprised
        Player: Take that key, Finn. We turn on one. #fe_shy
        Mask: I was locked in there once, when I was seven. I counted the spoons. #fe_sad
        Mask: There were more of them in those days.
    * * [FREE wz2_hold Hold the key]
        ~ stayed = true
        Player: Good evening. I’m holding this wall. #fe_shy
        Finn: Is it heavy? #fe_surprised
        Mask: You didn’t let go. #fe_surprised
        { tool:
        - "scissors":
            Player: My scissors were stuck in the lock. #fe_shy
        - "magnet":
            Player: My magnet was stuck to the key. #fe_shy
        - else:
            Player: My thread was caught on the key. #fe_shy
        }
-
CMD Breadcrumb 2
Finn: I was never here. She has noticed the key.
Finn: The garden door is locked, and they’re searching everybody on the stairs. Even Otto, the watchman. #fe_shy
{ said == "big":
    Finn: Only the honest one may pass, she says. Who on earth can she mean?
- else:
    Finn: And she has kept a slice of cake for you. Nobody gets cake.
}
Player: Is there a third way?
Mask: Not for people.
Player: Then it’s lucky that I’m dressed for the opera. #fe_happy
CMD FadeToBG ballroom
{ gown:
- "wz1_countess":
    Vera: Forgive me, my dear. Tonight everybody turns out their pockets.
    Player: I haven’t got any.
    Vera: The Countess always has one. At the waist. I’ve seen her forty times. #fe_happy
    Narrator: Two fingers go in, pass the necklace, and come out with a love letter.
    Vera: “Tonight, under the pines.” From him? #fe_surprised
    Mask: I write a lot. #fe_shy
    Vera: And not one word about trams. #fe_happy #show_as_player
    Narrator: She puts the letter back, and pats the pocket. Twice.
    CMD FadeToBG terrace
    Mask: Did she say “trams”? #fe_surprised
- "wz1_carmen":
    Player: Do you trust me?
    Mask: As far as the next door.
    Player: This is the next door.
    Narrator: You draw Carmen’s knife and stab him in front of three hundred guests.
    Mask: Ah! Tell my mother... tell her that the soup was cold. #fe_sad
    Vera: He’s taking his time. #fe_surprised
    Player: He has only just begun. #fe_happy
    Narrator: The footmen need both hands to clap. You walk past them.
    Vera: Get up, young man. After two years in the sun you’ll catch cold. #fe_happy
    CMD FadeToBG terrace
    Mask: Did she say “two years”? #fe_surprised
- else:
    Player: Open that window. In act two I jump out of one.
    Mask: In act two there’s a mattress.
    Player: And here?
    Mask: My grandmother’s roses. They have won prizes. #fe_sad
    CMD FadeToBG terrace
    Narrator: First you jump. Then, after some thought, he does.
    Vera: Who is in my roses? #fe_angry
    Mask: Only Otto, madam! The watchman! #fe_surprised
    Vera: Otto is standing next to me.
    Narrator: The window closes. It opens again, and a child’s scarf falls out.
    Mask: This is my scarf. I was nine. #fe_surprised
}
CMD Breadcrumb 3
Player: Later. It’s ten to twelve. I want to see it.
CMD ShowItem necklace
CMD ChangeInnerMonologueMode 1
Player: Nine years. It’s smaller than I remember. #fe_sad
CMD ChangeInnerMonologueMode 0
Mask: Where will you keep it?
* [PRICE_TIER 100 ID wz2_clasp Let him fasten it]
    Mask: Hold still. This clasp really is ugly. #fe_happy
    Player: It wants a fingernail and a sigh. She always did it like that.
    Narrator: The fingernail is his. The sigh is yours.
    CMD ForceWearBag garnets
    Player: Well? #fe_shy
    Mask: It suits you. That wasn’t part of the plan. #fe_shy
    Player: What was the plan?
    Mask: Not to look.
* [FREE wz2_glove Hide it in your glove]
    Player: In my glove. I don’t wear other people’s necklaces.
    Mask: I thought it was your grandmother’s.
    Player: That’s what I mean. #fe_sad
-
Mask: Who took it from her?

// Nine years ago she had other clothes, no mask, and nothing round her neck.
CMD LockCloset
CMD ForceWearOutfit wz2_nineteen
CMD ForceWearHaircut ponytail
CMD ForceWearDecor default
CMD ForceWearBag default
CMD ChangeRecallMode 1
CMD FadeToBG street
CMD ChangeInnerMonologueMode 1
Player: The man in the shop put it on his scales, like cheese.
Player: He asked if I was sure. I was nineteen. I was sure of everything.
Player: It was worth one ticket to Lisbon. Second class. #fe_sad
CMD ChangeInnerMonologueMode 0
CMD ChangeRecallMode 0
CMD FadeToBG terrace
CMD ForceWearFormerOutfit
CMD ForceWearFormerHaircut
{ somePreviousDecorate:
- "mask_swan":
    CMD ForceWearDecor mask_swan
- "mask_fox":
    CMD ForceWearDecor mask_fox
- "mask_moth":
    CMD ForceWearDecor mask_moth
}
{ somePreviousBag == "garnets":
    CMD ForceWearBag garnets
}
CMD UnlockCloset

Mask: That’s a long silence for such a short question.
* [FREE wz2_truth “I took it.”]
    ~ told_truth = true
    Player: I took it. I wanted to see Lisbon. #fe_sad
    Mask: And? What’s it like? #fe_surprised
    Player: It rained for nine days. I looked at the trams.
    Mask: So there are trams! I was never sure. #fe_happy
* [FREE wz2_lie “A thief.”]
    Player: A thief. You wouldn’t know her.
    Mask: Her? #fe_surprised
    Player: Or him. It was dark. #fe_shy
    Mask: It always is.
-
CMD Breadcrumb 4
Player: It’s warm. #fe_surprised
Mask: So are you.
Player: Garnets stay cold. Glass gets warm. #fe_angry
Mask: ...
Player: I glue glass on sopranos for a living, Noel. What is this?
Mask: The roof was leaking into her bed. She called it refreshing. #fe_sad
Mask: I sold the real one and had this made. The roof is very good now.
Player: And Lisbon?
Mask: I couldn’t sit opposite her at breakfast any more. #fe_sad
Player: You robbed your own grandmother. #fe_angry
{ told_truth:
    Mask: For a roof. You did it for trams. #fe_angry
    Player: I know what I did it for. #fe_sad
- else:
    CMD ChangeInnerMonologueMode 1
    Player: He did it for a roof. I did it for trams. #fe_sad
    CMD ChangeInnerMonologueMode 0
}
Mask: At midnight she gives it to the opera, for a new curtain. A jeweller is coming.
Player: So you didn’t need a partner. You needed a thief. #fe_angry
Mask: At nine o’clock, yes. #fe_shy
{ saw_face:
    Player: You’re making the face that you make at chairs. I can hear it.
}
{ stayed:
    Mask: You stayed, down there. I should have told you then. #fe_sad
- else:
    Mask: You didn’t stay, down there. You were right. #fe_sad
}
Player: On Sunday I would have hung a bottle round her neck. #fe_sad
Player: Who has the real one?
Mask: An old lady. She paid in small notes, out of a biscuit tin. #fe_sad
Player: What was on the lid? #fe_surprised
Mask: On the lid? A windmill.
-> END
