// A Waltz for Thieves, chapter 4: We Have Never Met

INCLUDE ../player.ink

// The name above what each of them says
CONST Tilda = "VAR her_name"
CONST Narrator = "Narrator"
CONST Zola = "Zola"
CONST Noel = "Noel"
CONST Finn = "Finn"
CONST Vera = "Vera"

VAR player_name = "Rose"

// from chapters 1 to 3
VAR gown = "wz1_page"
VAR tool = "thread"
VAR said = "cake"
VAR robbed_him = false
VAR last_act = "wz1_page"
VAR said_goodbye = false
VAR came_back = false

VAR her_name = "The Jeweller"  // shown above what Tilda says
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
Player: Gran? #fe_surprised
Tilda: How do you do? We’ve never met.
Finn: That’s what I always say. #fe_surprised
Vera: We’ve never met, either. Tea? #fe_happy
Narrator: She pours it, with milk and three lumps of sugar. She hasn’t asked.
{ said == "big":
    Narrator: Above the van, the chandelier is still swinging. The violins are playing from the kitchen.
    Vera: You were right, my dear. It is too big. #fe_happy
- else:
    Narrator: The van has stopped a finger’s width from the cake.
    Vera: Somebody was thinking of you, my dear. #fe_happy
}
Vera: This is my grandson. He says he’s a thief.
Tilda: They all say that, at his age.
{ came_back:
    Narrator: Vera opens her handbag, and looks into it for some time.
- else:
    Noel: Here it is. I’m sorry. #fe_sad
    Tilda: And what has the young lady got in her roll?
    Narrator: You break it in half. Three garnets look at you, with cinnamon in their eyes.
}
Vera: One necklace was stolen, and two have come back. I should be robbed more often.
Vera: Well? Which one is mine?
Narrator: The jeweller breathes on the first one. She holds it to her ear. She licks it.
Noel: That’s the glass one. #fe_sad
Player: She knows. She owns the other.
Tilda: This one is genuine. #fe_happy
Noel: Ah. #fe_surprised
Vera: And that one?
Tilda: A bottle. I’ll take it with me, as my fee.
Narrator: Your grandmother puts the real necklace into her pocket. Three hundred people clap.
Noel: Has she done this before? #fe_surprised
Player: She sews on buttons. #fe_surprised
Zola: The opera says thank you! It’s gorgeous. #fe_happy
Player: Zola, it’s glass.
Zola: Of course it’s glass. It’s an opera.

CMD PlayMusic waltz
CMD Breadcrumb 1
Vera: And now the last waltz. Everybody takes somebody they don’t know.
{ came_back:
    Noel: I know you. #fe_sad
    { robbed_him:
        Player: You’re only my guest.
    - else:
        Player: Since nine o’clock. It hardly counts.
    }
- else:
    Noel: You came back. #fe_happy
    Player: I was driven.
    { said_goodbye:
        Noel: Then we’ll have to do the goodbye again.
    }
}
Narrator: But Noel gets your grandmother, and you get his.
Vera: I lead. Tell me about my grandson. I only know him from postcards.
Player: He apologises to chairs.
Vera: That was my chair. He was four. Does he eat?
Player: Rolls.
Vera: And does he still hum when he’s reading?
Player: I’ve only known him for four hours.
Vera: That’s four more than I’ve had. #fe_sad
Narrator: Behind you, your grandmother is counting for two.
Noel: I once sold you something, madam. I asked too much. #fe_shy
Tilda: You asked for a roof. What else should one ask for? Left foot.
Vera: Quick, before they turn round. Why doesn’t he come home?
* [FREE wz4_breakfast “He’s afraid of breakfast.”]
    ~ told_vera = true
    Player: He’s afraid of breakfast.
    Vera: Of the eggs? #fe_surprised
    Player: Of who sits behind them.
    Narrator: She misses a step. It’s the first one in seventy-nine years.
* [FREE wz4_question “Have you asked him?”]
    Player: Have you asked him?
    Vera: In this family, we don’t ask. We leave the door open, and complain about the draught.
-
Narrator: She lets go of you at exactly the right moment. There he is again.
{ not came_back:
    Noel: You still owed me this one. #fe_happy
    Player: I’m paying.
}
Noel: What did she want to know?
Player: If you hum. And mine?
Noel: If I can sew. #fe_surprised
Player: Can you?
Noel: I said yes. I panicked. #fe_shy

CMD Breadcrumb 2
Tilda: And who did this young lady’s hair? The hedge?
Player: It’s been a long evening. #fe_shy
Tilda: Come outside. I can’t see anything in all this light.
CMD PlayMusic night
CMD FadeToBG terrace
Narrator: She has a comb in her pocket. You’ve known it since you had plaits.
CMD OpenHairCloset ball long
Tilda: Hold still. And who are you tonight?
{ last_act:
- "wz1_countess":
    Player: A countess. In the last act.
    Tilda: The one who forgives everybody? That must be tiring.
- "wz1_carmen":
    Player: Carmen.
    Tilda: Doesn’t she come to a bad end? #fe_surprised
    Player: Only on Thursdays.
- else:
    Player: A page. He jumps out of windows.
    Tilda: You always did. I mean, they always do. #fe_shy
}
Tilda: Have you got a grandmother?
Player: One.
Tilda: And what does she think you’re doing tonight?
Player: Mending curtains.
Tilda: At one in the morning? She can’t be very bright.
Player: That’s what I thought. #fe_sad
Narrator: The comb finds a leaf. She puts it away, next to the necklace.
* [FREE wz4_tell “I took something from her.”]
    ~ told_jeweller = true
    Player: I took something from her, once. #fe_sad
    Narrator: The comb stops.
    Tilda: And where does she think it is?
    Player: At the cleaner’s.
    Tilda: Then it must have been dirty.
    Player: Very. #fe_sad
    Tilda: And you’ve never told her?
    Player: I was going to. On a Sunday.
    Narrator: The comb goes on. It’s slower than before.
* [FREE wz4_ask “Have you got anybody?”]
    Player: And you? Have you got anybody?
    Tilda: A granddaughter. I sew on her buttons. Once there was a tram ticket in her coat.
    Player: From where? #fe_surprised
    Tilda: I don’t read other people’s tickets. From Lisbon.
    Player: And what did you do? #fe_sad
    Tilda: I sewed on the button.
-
Tilda: There. Now people can look at you.

Narrator: Then Vera gives her an arm, and they go down to the vault, like people who’ve never met.
Noel: Why did she say that it was genuine? #fe_surprised
Player: She can’t see a hole without mending it.
Noel: And why have they taken the cake?
Player: Come on.
CMD PlayMusic suspense
CMD FadeToBG vault_door
CMD Breadcrumb 3
Narrator: The iron door stands open, as wide as a cat. A cake fork is holding the key. You sit down on the stairs.
Noel: Not on the third step!
Narrator: It creaks. Behind the door, a teaspoon stops. Then it goes on stirring.
CMD FadeToBG strongroom
Tilda: That’s a nice lamp. Is it a duck?
Vera: He hid it here when he was seven, in case he got locked in. I change the bulb at Christmas. #show_as_player
Narrator: Beside you, Noel looks at his shoes.
Vera: He came home. That’s a point for me. #show_as_player
Tilda: He came to rob you.
Vera: He came. #show_as_player
Tilda: Mine broke into a house, so that she needn’t ask me a question.
Vera: She did it very nicely. #show_as_player
Tilda: She gets that from me.
Tilda: How did you know which one she was?
Vera: The baker only has one number. I draw it every year, and see who blushes. #show_as_player
Tilda: Read me the one with the tram again.
Vera: You know it by heart. #show_as_player
Tilda: Not the end.
Vera: “The red tram climbs so slowly, dear Grandmother, that one could get off and walk home.” #show_as_player
Tilda: And does he?
Vera: It doesn’t say. #fe_sad #show_as_player
Player: They’re yellow.
Noel: Who is? #fe_surprised
Player: The trams.
Noel: Eleven postcards. #fe_sad
Tilda: And he really thinks that you believe him?
Vera: They come on Sundays, with the rolls. There’s no post on Sundays. #show_as_player
CMD TimerStart 6 2
Narrator: It smells of candles and old Christmas. Noel is going to sneeze.
* [FREE wz4_nose Hold his nose]
    Narrator: You hold his nose. There are tears in his eyes. It may be the dust.
* [FREE wz4_sneeze Let him sneeze]
    Narrator: He sneezes like somebody who has written first to ask.
    Vera: Bless you, Otto. #show_as_player
    Noel: Thank you, madam. #fe_shy
-
Tilda: Mine has really been there. Nine years, and not a word. Not even about the weather. #fe_sad
Vera: Perhaps it wasn’t worth it. #show_as_player
Tilda: That’s all I’d like to know.
Narrator: Now you’re the one looking at your shoes. They’re Zola’s.
Vera: Every Thursday you say that. What do you tell her, on Thursdays? #show_as_player
Tilda: That I’m at the dentist’s.
Player: For two years! I thought she had a lot of teeth. #fe_surprised
Vera: So the bet stands. Whichever of them talks first... #show_as_player
Tilda: ...her grandmother gets the window seat.
Vera: Or his. And no more cheating! You gave her the tin. #fe_angry #show_as_player
{ tool:
- "scissors":
    Tilda: She only took the scissors. She’s never had the patience for knots.
- "magnet":
    Tilda: She only took the magnet. As a child she hid my keys with it, so that I’d stay.
- else:
    Tilda: She only took the thread. So she wants to mend something.
}
{ gown:
- "wz1_countess":
    Tilda: And who says “trams” to him, with her hand in somebody’s pocket?
- "wz1_carmen":
    Tilda: And who tells a corpse that he’s been in the sun?
- else:
    Tilda: And who throws scarves out of windows?
}
Vera: I’m seventy-nine. I haven’t got time to be fair. #show_as_player

CMD FadeToBG vault_door
CMD Breadcrumb 4
Player: They’ve bet on us! #fe_angry
Noel: What window seat?
Narrator: You lean back. Something is sticking into your shoulder. It’s a box, with a label.
Player: “Noel, answers.”
Noel: Answers to what? I never gave her an address. #fe_surprised
* [PRICE_TIER 2 ID wz4_answers Read them with him]
    CMD PlayMusic night
    Narrator: A hundred and four letters. You hold the candle.
    Noel: “Dear Noel, the roof is very good. I miss the dripping.” #fe_shy
    Noel: “Dear Noel, you write that you’re brown. Nobody gets brown in a bakery.” #fe_surprised
    Player: “Dear Noel, today I saw you through the baker’s window. You were laughing. So I went home.”
    Narrator: He reads that one again. Then he reads all the others.
    Player: They all end in the same way.
    Noel: “Breakfast is at eight.” #fe_sad
    Narrator: The candle has nearly gone. So have the letters. His head is on your shoulder.
    Noel: What time is it?
    Player: Ten past two.
    Noel: Then I’m early. #fe_happy
* [FREE wz4_later “Read them at breakfast.”]
    Player: Read them at breakfast.
    Noel: Opposite her? #fe_surprised
    Player: That’s where people sit.
    Noel: She has it at eight. #fe_shy
    Narrator: He puts the box on his knees, and holds it like a very full cup.
-
Player: They know everything. We needn’t say a word.
Noel: What a relief. #fe_sad
Player: Yes. #fe_sad
Narrator: Nobody gets up.
Player: On Sunday at four. In her kitchen. I’ll take a cake, and I’ll say it.
Noel: She doesn’t want any speeches.
Player: It’ll be a short one.

CMD PlayMusic suspense
CMD FadeToBG strongroom
CMD Breadcrumb 5
~ her_name = "Tilda"
Narrator: The third step creaks.
Vera: Now they’ve gone. #show_as_player
Tilda: Her shoes were sticking out the whole time.
Vera: On Sunday at four they’ll be sitting in your kitchen, with a cake and a speech. #show_as_player
Tilda: Good. That gives us ten minutes. #fe_happy
-> END
