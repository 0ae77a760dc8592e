// Salt & Starlight, chapter 2: How to Hide a Star

INCLUDE ../player.ink

// The name above what each of them says
CONST Narrator = "Narrator"
CONST Star = "VAR star_name"
CONST Pim = "Pim"
CONST Delamere = "Mrs. Delamere"

VAR player_name = "Ida"
VAR star_name = "Otto"

// From chapter 1: what he wears on his hands ("glove", "mittens", "cosy"), and whether he knows whose chair it is.
VAR net_cut = false
VAR hands = "mittens"
VAR told_truth = false

// Chapter 3 remembers how they came to the table.
VAR asked_to_stay = false

VAR is_switch = false
VAR scolded_sea = false

CMD PlayMusic herring
// Whoever reads this again may still wear the clothes of later chapters.
{outfit != "sl1_wrap":
  CMD ForceWearOutfit sl1_jersey
}
CMD ForceWearBag default
CMD FadeToBG kitchen
Narrator: Pim needs ten minutes to row over. You’ve spent nine looking for a lid that fits a man.
Player: This lady. What does she want with you?
Star: We met on my way down. Very briefly.
Player: Whatever happens, don’t laugh.
Star: Then don’t be funny.
Player: I’m never funny. #fe_angry
CMD TimerStart 10 3
Narrator: His ears light up. Somebody knocks.
* [FREE sl2_jam Into the cupboard]
  Pim: Evening! Your cupboard’s shining.
  Player: That’s the jam.
  Pim: It just got brighter! #fe_surprised
  Player: It’s plum.
  Narrator: Pim opens the cupboard. Your guest is sitting among the jars with a spoon.
  Player: My cousin. A distant one.
  Star: Very.
* [FREE sl2_up Up to the lamp]
  Pim: Evening! What’s wrong with your lamp? It gets brighter when you talk.
  Player: Nonsense.
  Pim: There! #fe_surprised
  Player: That’s my cousin. He’s up there, and he thinks I’m funny.
  Pim: You?
  Star: Very. I had to hold on to the railing.
* [FREE sl2_still Think about it]
  ~ is_switch = true
  Narrator: You think, with the lid in your hand. He opens the door himself.
  Star: Good evening. I’m the light.
  Pim: Which light? #fe_surprised
  Player: The new one. From the Harbour Office. He’s the switch.
  Pim: I thought it would be smaller.
-
Pim: Where’s the lady? She got out before I’d thrown the rope.
Player: Nobody came in.
Pim: And since when is the sea on your stairs? I’ve tied up to your banister!
CMD PlayMusic undertow
CMD PanToBG stairs
Narrator: Wet footprints come up the stairs, small, with good heels.
Narrator: On the ninth stair they stop. None go back down.
Star: Nine. Already.
CMD ChangeInnerMonologueMode 1
Player: He counts stairs the way I count coal in February.
CMD ChangeInnerMonologueMode 0
Pim: I haven’t seen a thing. I won’t tell a soul.

CMD PlayMusic herring
CMD FadeToBG kitchen
CMD Breadcrumb 1
Narrator: On Tuesday two boats come to look at your window. On Wednesday Pim sells tickets.
Player: From now on we’re boring. I’ll read you the tide tables.
Star: Please.
Player: Tuesday, high water at ten past four. Wednesday, at five.
Star: Later every day? #fe_surprised
Player: Every day.
Star: And nobody has ever had a word with it? #fe_happy
Narrator: You could thread a needle by him. Out on the water, somebody claps.
Player: That wasn’t a joke! #fe_angry
Star: You read it out like a bill. #fe_happy
Narrator: To calm down, he goes to cut some bread. He opens the bread tin.
CMD ShowItem letter
{is_switch:
  Star: It says here that I begin in March.
- else:
  Star: What is a switch?
}
Player: A switch does what I do. It just doesn’t eat.
Star: Does it know the word?
Player: No. #fe_sad
Star: Then it’s only a light.
Narrator: He puts the letter back under the bread, exactly as it was.

Narrator: At night he glows when he dreams. You sit by him and read. It’s your second book.
Narrator: On Thursday the post boat comes. The sea is on stair thirty, and it’s low water.
Pim: Post boat! Is he coming with me?
Player: You’re full.
Pim: I’ve got one sack of onions!
Player: That’s what I mean. #fe_shy
Pim: Then bring him up to the observatory tonight. They’ve turned the telescope round.
Pim: For eighty years it’s looked at the moon. Now it looks at your kitchen. I sell buns.
Player: So I’m replacing the moon. I’d better change.
CMD OpenCloset seen sl2_suit
Narrator: Your hair has had no plans since October.
CMD OpenHairCloset seen long
Star: One doesn’t come with empty hands.
CMD OpenBagCloset seen basket
{bag == "" or bag == "default":
  Player: I’m bringing you. #fe_shy
- else:
  Star: What’s in it?
  Player: Potatoes. #fe_shy
}

CMD FadeToBG dome
CMD Breadcrumb 2
Narrator: Thirty people turn round. Then they take a great interest in the moon.
{isPremiumOutfitOn:
  Pim: You own a thing like that? #fe_surprised
  Player: It’s for emergencies.
- else:
  Pim: You’ve combed your hair! Who’s died?
  Player: Nobody yet.
}
Star: Good evening, everybody. I’m extremely dull.
Narrator: He explains to them how a stone cools. Soon they’re discussing the price of cod.
Player: You were wonderful. I nearly fell asleep. #fe_happy
CMD ShowNotice sl2_free
Star: Careful. My ears.
* [PRICE_TIER 100 ID sl2_street Let him show you his street]
  CMD PlayMusic lamplight
  CMD PanToBG terrace
  Star: The red one sulks. Those two haven’t spoken since there was ice here.
  Player: And who lives next to you?
  Star: Nobody. So one looks down.
  Player: What is there to see? #fe_shy
  Star: A woman who swears at the gulls. Then she feeds them.
  Narrator: Thirty people are looking at the moon. He isn’t.
  CMD PanToBG dome
* [FREE sl2_look Look at your own kitchen]
  Pim: That’s three coins.
  Player: It’s my kitchen!
  Pim: Two, then.
-
Narrator: You put your eye to the telescope. There’s your stove. There’s your table.
Player: There’s somebody at my table. #fe_surprised
Star: Is she drinking the tea?
Player: She’s pouring herself a second cup.
Star: Then it’s her. #fe_sad
CMD PlayMusic undertow
{told_truth:
  Star: You told me whose chair it was. So I’ll tell you something, too.
  Star: Look over the harbour mouth. What do you see?
  Player: Nothing. There’s a hole.
  Star: That’s me. I’m not one of the small ones.
- else:
  Pim: Has anybody looked up since Monday? There’s a hole over the harbour mouth!
  Narrator: You look at your guest. He looks at his bun.
  Player: You said that nobody would miss you. #fe_angry
  Star: You said that it was my chair.
}
Pim: The Nail’s gone! The whole coast comes home by that star! #fe_surprised
Player: You left a whole coast for potatoes? #fe_angry
Star: Everybody looks at me to find the way home. Nobody ever asked me in.
Pim: The Marigold’s out there, with six people! One’s my sister!
Player: She has my lamp.
Pim: Your lamp shows her the reef. The Nail shows her the gap!
Player: Then shine. Now. #fe_angry
Star: I can’t. You’re looking at me as if I were the Harbour Office. #fe_sad

CMD FadeToBG lamp
CMD Breadcrumb 3
Narrator: Thirty-five stairs are under water. You run up the others.
Narrator: The kitchen is empty. She has washed her cup and turned it over to dry.
Star: I can’t do it to order. I’m not a switch. #fe_sad
CMD ChangeInnerMonologueMode 1
Player: Eleven years without an audience. And now six people drown if I’m not funny.
CMD ChangeInnerMonologueMode 0
Player: Then listen.
* [FREE sl2_boat Tell him how your boat sank]
  Player: I launched it with a speech about safety at sea.
  Player: I was standing in it.
  Star: And?
  Player: I finished the speech.
* [FREE sl2_tides Shout at the sea]
  ~ scolded_sea = true
  Narrator: You lean over the railing.
  Player: Fifty minutes late! Every single day! Haven’t you got a clock? #fe_angry
  Narrator: Below you a wave stops halfway up the rock. It seems to be thinking it over.
  Star: You’ve embarrassed it. #fe_happy
* [PRICE_TIER 2 ID sl2_dance Dance with him]
  CMD PlayMusic lamplight
  Player: Give me your hands. I can’t dance.
  Star: Nor can I. I’ve never moved.
  Narrator: The gallery is as narrow as a shelf. You both begin with the same foot.
  Star: Ow.
  Player: That was me leading.
  Narrator: You hum your father’s tune, with the last note. He counts. He stops counting.
  Narrator: There’s light between your fingers.
  Player: But you’re not laughing. #fe_surprised
  Star: No. It seems there’s another way. #fe_happy
-
Narrator: For a minute it’s day. Down in the bay every rock has a shadow.
Narrator: Between two of them there’s a gap. A small boat turns its nose and comes through.
CMD ChangePhoneMode 1
Pim: She’s through! She’s swearing! She’s fine! #fe_happy
{is_switch:
  Pim: So that’s the switch? We’ll take it!
  Player: He eats, though.
- else:
  Pim: The whole quay can see him. Is that your cousin?
  Player: On my mother’s side.
}
CMD ChangePhoneMode 0
Star: There’ll be a boat tomorrow, too. Somebody has to be the Nail.
Star: I could go back up. Or stand here, if you’re funny every night.
* [FREE sl2_stay Ask him to stay]
  ~ asked_to_stay = true
  Player: Stay. I have eleven years of jokes that nobody’s heard.
  Star: Are they good?
  Player: The gulls brought most of them back. #fe_shy
  Narrator: He takes your hand. You go down to warm up the soup.
* [FREE sl2_go Send him home]
  Player: Go home. They need you up there. #fe_sad
  Star: And you?
  Player: I’m getting a switch.
  Narrator: He nods. Home is up. He goes down.
  Narrator: The tape is off. In your kitchen, somebody is humming.
-
CMD PlayMusic undertow
CMD FadeToBG kitchen
Narrator: The sea is at the kitchen door. At your table sits a lady in pearls.
Delamere: Good evening. What a very dry house. #hidden_name
Delamere: Delamere. I live all round you.
{scolded_sea:
  Delamere: I’m told that I’m late. I came as fast as I could.
}
Delamere: I took the liberty. Your tea is excellent. #fe_happy
{bag == "shell":
  Delamere: And you’ve found my handbag. How kind. #fe_happy
}
{asked_to_stay:
  Star: I was going to tell you about her. #fe_sad
- else:
  Star: I was just leaving. #fe_sad
}
Delamere: Whatever falls into me is mine. I’ve never made an exception.
Player: He was in my net. #fe_angry
{net_cut:
  Delamere: The one you cut? I’ve kept the pieces.
- else:
  Delamere: And where was your net?
}
Delamere: But one doesn’t come with empty hands.
CMD ShowItem wetglove
Narrator: A man’s glove. The left one. It’s wet, and it’s warm.
{hands == "glove":
  Delamere: I see the young man is wearing the other.
- else:
  Delamere: The other one hangs above your stove, I believe.
}
Narrator: She stirs her tea and hums. She leaves out the last note.
Delamere: He says he’s sorry he’s late for supper.
{asked_to_stay:
  Narrator: Beside you, a hand lets go of yours.
- else:
  Narrator: You sent him away. Now you’re holding on to his sleeve.
}
-> END
