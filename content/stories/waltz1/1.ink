// A Waltz for Thieves, chapter 1: The Uninvited Guest

INCLUDE ../player.ink

// The name above what each of them says
CONST Zola = "Zola"
CONST Vera = "Vera"
CONST Finn = "Finn"
CONST Narrator = "Narrator"
CONST Mask = "Black Mask"

VAR player_name = "Rose"

VAR gown = "wz1_page"       // what she wears to the ball: wz1_countess, wz1_carmen, wz1_page
VAR tool = "thread"         // what she took from the tin: scissors, magnet, thread
VAR said = "cake"           // what she said about the chandelier: big, cake
VAR robbed_him = false      // took his invitation instead of his hand
VAR held_on = false         // won the key in the handbag
VAR danced_in_dark = false  // danced with him on the terrace

CMD PlayMusic rain
CMD ForceWearOutfit wz1_blouse
CMD ForceWearDecor default
CMD ForceWearBag default
CMD FadeToBG platform
Zola: Stop smiling. It’s the photo for a forged invitation.
Zola: Give me the face that has never stolen anything.
CMD OpenFaceCloset
Zola: That face stole my umbrella in May. Perfect. #fe_happy
Zola: Now a false name. Something with a castle behind it.
CMD EnterName player_name What name goes on the card?
{ player_name == "Rose":
    Zola: {player_name}. That is your real name. #fe_surprised
- else:
    Zola: {player_name}? And that’s the false one? #fe_surprised
}
Player: I panicked. #fe_shy
Zola: I have already written it down. In ink. #fe_angry
{ player_name == "Vera":
    Zola: And it is the name of the lady we are robbing.
}
Player: Nobody reads names at a ball. They read clothes.
Zola: Then it’s lucky that I emptied a wardrobe at the opera. #fe_happy
CMD ShowNotice wz1_gown
Player: Borrowed.
Zola: Borrowed. All three costumes have to sing again next week.
CMD OpenCloset ball wz1_page gown
{ gown:
- "wz1_countess":
    Zola: The Countess. She has a secret pocket for love letters.
    Player: I sewed it. A necklace fits in as well. #fe_happy
- "wz1_carmen":
    Zola: Carmen. Careful, there is a knife in the garter.
    Player: The blade slides into the handle. She dies of it every Thursday. #fe_happy
- else:
    Zola: The page. In act two he jumps out of a window.
    Player: That’s why he is the only one with sensible trousers. #fe_happy
}
Zola: And your hair must hide the thing in your ear. That thing is me.
CMD OpenHairCloset ball long
CMD Breadcrumb 1
Zola: What’s that in your bag? A windmill on the lid. That means biscuits! #fe_happy
CMD ShowItem tin
Player: That means buttons. It’s my grandmother’s sewing tin.
Zola: You’re taking your grandmother’s tin to a burglary? #fe_surprised
Player: She put it in my bag herself. She thinks I’m mending curtains.
Zola: It’s heavy, for buttons.
Player: She has a lot of buttons.
Zola: And where does she think her necklace is?
Player: At the cleaner’s. #fe_shy
Zola: For nine years?
Player: I told her it was very dirty.
Zola: Who took it from her, anyway?
Player: A thief.
CMD ChangeInnerMonologueMode 1
Player: A thief with exactly my shoe size. #fe_sad
CMD ChangeInnerMonologueMode 0
Player: She’ll be eighty on Sunday. She wants to wear it, and she wants no speeches.
Zola: Then the tin stays here with me. Take one thing for your glove.
CMD StartChooseItem One thing fits in your glove
* [FREE wz1_scissors scissors]
    ~ tool = "scissors"
    Player: Her scissors. They have been through forty wedding dresses and one groom.
* [FREE wz1_magnet magnet]
    ~ tool = "magnet"
    Player: Her magnet. It finds pins, needles and other people’s keys.
* [FREE wz1_thread thread]
    ~ tool = "thread"
    Player: Black thread. It once held up a tenor’s trousers for a whole act.
-
Zola: And five diamonds, from the crown of the Queen of the Night. For luck. #fe_happy
CMD RandomReward wz1_queen Diamonds 5
Player: Glass. Already warm, you see? Real stones stay cold in your hand.
Zola: I’ll wait in the baker’s van. If you’re in danger, say “chandelier”.
Player: Who says “chandelier”?
Zola: Nobody. That’s the idea. And the one rule?
Player: Nobody looks at me. Zola, you don’t have to wait.
Zola: You drove the car when I ran away from my wedding. I’ll wait. #fe_happy
Zola: Now run. That’s your train, and those are my good shoes. #fe_surprised

CMD PlayMusic waltz
CMD FadeToBG ballroom
CMD Breadcrumb 2
Vera: Good evening. I’m Vera. The house is mine, the draught is older.
Vera: Your invitation smells of cinnamon.
Player: They all do this year. #fe_shy
Vera: And no mask? Take one. People lie better with something on their nose.
CMD OpenDecorCloset masks mask_swan
{ decorate == "" or decorate == "default":
    Vera: None? Then I shall have to believe your face.
}
Vera: Now say something about my chandelier. Everybody does.
CMD ChangePhoneMode 1
Zola: She said it! Does it count if she says it? #fe_surprised
CMD ChangePhoneMode 0
Vera: Well? I’m seventy-nine. Be quick.
* [FREE wz1_big “It’s too big.”]
    ~ said = "big"
    Player: It’s too big. One day it will kill a violinist.
    Vera: Forty years of compliments, and at last an honest guest. #fe_happy
* [FREE wz1_cake “I’m here for the cake.”]
    ~ said = "cake"
    Player: I didn’t see it. I was looking for the cake.
    Vera: So was I. The doctor is guarding it. We’ll talk later. #fe_happy
-
Finn: Don’t turn round. We have never met. I’m only the baker. #fe_shy
Player: You’re the baker who forged my invitation, Finn.
Finn: Not so loud! I print where I bake. Listen, about your number. #fe_surprised
Player: A hundred and twelve. What about it?
Finn: It’s a beautiful number. It’s just that I was tired, and...
Narrator: An iron key rings against a glass. Three hundred people fall silent.
CMD ChangeInnerMonologueMode 1
Player: The key to the vault. She taps her champagne with it. #fe_surprised
CMD ChangeInnerMonologueMode 0
Vera: Friends! As always, I draw a number, and that guest opens the ball.
Vera: One hundred and twelve! Ah, there she is. The lady with the cinnamon. #fe_happy
CMD ChangePhoneMode 1
Zola: Why is it so quiet? Is somebody looking at you?
CMD ChangePhoneMode 0
Player: Everybody. #fe_shy
Mask: Excuse me. One hundred and twelve is my number. #hidden_name
Narrator: Behind you, Finn drops forty rolls.
Vera: The same number twice? #fe_surprised #show_as_player
Mask: Naturally. We’re engaged. We share everything. #fe_happy
Mask: Dance with me, before she starts to count.
* [FREE wz1_hand Take his hand]
    Player: One dance. Then we break it off.
    Mask: A pity. I was hoping for June. #fe_happy
* [FREE wz1_card Take his invitation]
    ~ robbed_him = true
    Narrator: He bows. When he straightens up, his card is in your glove.
    Player: Now there’s only one number 112, and it’s me. You’re my guest.
    Mask: Engaged for nine seconds, and already I own nothing. #fe_surprised
-
CMD Breadcrumb 3
Mask: Smile. They think we’re in love.
Player: I am smiling.
Mask: That’s how people smile at dentists.
Player: Why did you step forward? Nobody had noticed you.
Mask: You were about to run. When one thief runs, they search us all.
CMD ChangePhoneMode 1
Zola: Who is that? He sounds tall. #fe_happy
CMD ChangePhoneMode 0
Mask: You smell of cinnamon.
Player: So do you.
Mask: Finn. #fe_surprised
Player: He told me I was his only customer.
Mask: He told me that, too. It hurts more than I expected. #fe_sad
Mask: So what are you here for? The silver?
Player: The cake.
Mask: You’ve looked at four doors and one handbag. Never at the cake.
Player: And you?
Mask: A necklace. Three garnets and an ugly clasp.
Player: The clasp is not ugly. #fe_angry
Mask: Ah. #fe_surprised #instant_emotion
CMD ChangePhoneMode 1
Zola: Cake. All you had to say was cake. #fe_angry
CMD ChangePhoneMode 0
Player: I was here first.
Mask: We have the same number. Come, we must thank the hostess. She hugs.
Narrator: Vera hugs you both at once. In her handbag, two hands meet.
Mask: That’s my thumb.
Player: That’s my key.
CMD TimerStart 8 2
Vera: How sweet. You’re both blushing! #fe_happy
* [FREE wz1_hold Hold on to the key]
    ~ held_on = true
    { tool:
    - "scissors":
        Mask: You stabbed me. At our own engagement. #fe_surprised
        Player: With very small scissors.
    - "magnet":
        Mask: I had it. I had it in my hand! #fe_surprised
        Player: You had her lipstick. My magnet had the key.
    - else:
        Mask: You’ve tied my finger to her handbag. #fe_surprised
        Player: With a bow. #fe_happy
    }
    Mask: Keep it. You’ll need me anyway. That door wants two thieves.
* [FREE wz1_let_go Let go]
    Mask: You let go. Nobody ever lets go. #fe_surprised
    Player: She was looking at my elbow.
    Mask: Here, take it. I can’t use it alone. That door wants two thieves.
-

CMD PlayMusic night
CMD FadeToBG terrace
CMD Breadcrumb 4
Mask: Where have you put the key?
{ gown:
- "wz1_countess":
    Player: Between two love letters.
- "wz1_carmen":
    Player: Next to a knife.
- else:
    Player: In a pocket. Trousers are a great invention.
}
Mask: And the necklace, if you win? What will you do with it?
Player: Sell it. And you?
Mask: The same.
CMD ChangeInnerMonologueMode 1
Player: He lies better than I do. But he lies.
CMD ChangeInnerMonologueMode 0
Mask: The vault is under the dome. The watchman needs four minutes to go by.
Player: And what do thieves do for four minutes?
* [PRICE_TIER 2 ID wz1_dark_waltz Dance in the dark]
    ~ danced_in_dark = true
    CMD ChangePhoneMode 1
    Zola: What’s that rustling? Are you taking me out of your ear? Don’t you d... #fe_angry
    CMD ChangePhoneMode 0
    Mask: There’s no music out here.
    Player: Then count.
    CMD ShowItem dance
    Mask: One, two, three. I learned this at five, standing on somebody’s feet. #fe_shy
    Player: I learned it with a dressmaker’s dummy. It led. #fe_happy
    Mask: And who is leading now?
    Player: Nobody. That’s why it works.
    Narrator: You both lean in. His mask gets there first.
    CMD ShowItem noses
    Player: Ow. Take that thing off. #fe_shy
    Mask: Then I’d have to be somebody. #fe_sad
    Narrator: A torch goes by behind the hedge. You have both stopped counting.
* [FREE wz1_watch Watch the watchman]
    Mask: One torch. One dog. One cheese sandwich.
    Player: How do you know that it’s cheese?
    Mask: Otto always has... He looks like a man who has cheese. #fe_shy
    Player: He looks like an Otto, too?
    Mask: Very much. Come on, he’s gone.
-
CMD PanToBG dome
Player: You found that door in the dark.
Mask: Beginner’s luck. Mind the third step, it’s loose. #fe_happy

CMD FadeToBG vault_door
CMD Breadcrumb 5
Player: It fits. It turns. And nothing happens. #fe_sad
Mask: Because there’s a second keyhole. Over there, four metres away.
Player: Who builds a lock like that?
Mask: A man who trusted nobody with long arms.
Player: And the second key?
CMD ShowItem keyring
Player: You keep the key to a vault next to your bicycle key? #fe_surprised
Mask: Otherwise I’d lose it. Ready? #fe_happy
Mask: But tell me one thing. She has bigger stones. Why this necklace?
Player: It was my grandmother’s.
Narrator: He lets go of his key.
Mask: That can’t be. #fe_surprised
Player: Why not?
Mask: Because it’s my grandmother’s.
-> END
