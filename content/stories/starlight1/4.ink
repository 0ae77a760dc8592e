// Salt & Starlight, chapter 4: Late for Supper

INCLUDE ../player.ink

// The name above what each of them says
CONST Narrator = "Narrator"
CONST Star = "VAR star_name"
CONST Father = "Father"
CONST Pim = "Pim"
CONST Delamere = "Mrs. Delamere"

VAR player_name = "Ida"
VAR star_name = "Otto"

// From the chapters before
VAR net_cut = false
VAR hands = "mittens"
VAR told_truth = false
VAR is_switch = false
VAR scolded_sea = false
VAR words_back = false
VAR button = false
VAR gave = "tea"
VAR wanted = "nobody"
VAR counted = false

// The second book remembers this.
VAR knot_opens = false  // tied him up with a knot that he can open

VAR evening = ""        // what she wore when the sea came to supper

CMD PlayMusic lamplight
// Whoever reads this again may still wear the clothes of later chapters.
{outfit == "wz2_nineteen" or outfit == "wz1_countess":
  CMD ForceWearOutfit sl1_jersey
}
CMD FadeToBG kitchen
Narrator: Your father has been at the bottom of the sea for eleven winters. Now he’s in the doorway, dripping.
Player: Wipe your feet. #fe_sad
Narrator: He wipes his feet.
Father: I’m sorry I’m late for supper.
Player: A little.
Father: You look tired.
Player: I waited up.
Father: For ten minutes? #fe_happy
Player: They were long ones.
{told_truth:
  Narrator: He sits down on his chair. Your guest always left it free.
- else:
  Father: Somebody’s kept my chair warm. #fe_surprised
}
Narrator: You’d like to touch his sleeve. You pass him the salt.
Father: It’s burned.
Player: It isn’t! #fe_sad
Father: Exactly as I left it. #fe_happy
Father: Did anything happen while I was out?
Player: Coal’s gone up.
Father: In ten minutes?
Narrator: He eats three plates. Then he gets up and reaches for the card on the door.
Father: I’m back. This can come down.
Player: Leave it up.
Father: What for? Who else is out?
Narrator: Beside his plate lies another spoon. It’s still warm.
* [FREE sl4_nobody “Nobody.”]
  Player: Nobody.
  Father: Nobody’s spoon is still warm.
  Player: He’s only just put it down. #fe_sad
* [FREE sl4_guest “A guest.”]
  Player: A guest. He lit somebody down the stairs.
  Father: Then he’ll be up again in a minute.
  Player: It’s a lot of stairs. #fe_sad
-
Narrator: Your father lets go of the card. Then he straightens it.

CMD PlayMusic herring
Pim: There’s a light under the water! It went right under my boat! I think it waved! #fe_surprised
Narrator: Then he sees who’s at the table. He holds on to his cap, though there’s no wind.
Father: That’s my cap.
Narrator: Pim usually asks three things at once. Now he asks nothing.
Father: I lent it to a boy, an hour ago. He came up to here.
Narrator: He holds his hand beside his belt. He looks at the hand, and then at Pim.
Father: How late am I?
Player: Eat your soup. #fe_sad
Father: {player_name}.
Player: Eleven winters.
Narrator: He puts down his spoon. After a while he picks it up again.
Father: No wonder it’s burned.
Pim: I thought you were behind me! I looked round on the quay, and there was only fog. #fe_sad
Pim: You wrote “three men” in the log. I was twelve.
Father: You were rowing.
Pim: I go out there every night. In case. And I’ve never told anybody! I tell everybody everything! #fe_sad
* [FREE sl4_knew “I know.”]
  Player: I know.
  Pim: How? #fe_surprised
  Player: I knitted that cap. You’ve worn it every Thursday for eleven years.
  Pim: But you’ve never said a word! You only ever ordered onions!
* [FREE sl4_light “Did you have enough light?”]
  Player: Did you have enough light, out there?
  Pim: Always! It’s funny. The lamp used to stay with me a little longer than... #fe_surprised
  Narrator: He takes a long look at the cap. There’s a ball on top, to cover a hole. You’re bad at endings.
  Pim: You’ve always known! But you only ever ordered onions!
-
Player: I don’t like onions. #fe_shy
Narrator: Pim holds out the cap. Your father puts it back on him, and pulls it down over his ears.

CMD PlayMusic lamplight
Father: She doesn’t give people back. She exchanges them. Who went down for me?
Narrator: You wash the other spoon. Then you wash it again.
Player: Somebody who’d come for supper. #fe_sad
Father: And you let him go without a coat? #fe_angry
{words_back:
  Narrator: You empty your pocket beside his plate. Eleven small lights go on and off.
  Father: This one says “super”.
  Player: I had a fever.
  Narrator: He reads all eleven. It takes him a long time, for such a short word.
- else:
  Father: She had candles down there. They kept going on and off. I thought it was the draught.
  Player: That was me. #fe_sad
  Narrator: He gets up and looks into the pot. He looks into it for a long time.
}

CMD FadeToBG lamp
CMD Breadcrumb 1
Narrator: At four it gets dark. You take the matches. He takes the coal.
Narrator: Far out, under the water, something goes on and off. Short, short, short. Short, short, long.
Father: Somebody’s hungry.
Player: That’s my word. #fe_surprised
Narrator: For eleven winters you’ve sent it down. Now it’s coming up.
Father: Then answer him!
Player: What for? Whatever I say falls into her lap. #fe_angry
CMD ChangeInnerMonologueMode 1
Player: “There was no name on them.”
Player: “I’m not often asked out.” #fe_surprised
CMD ChangeInnerMonologueMode 0
Player: How do you spell Delamere?
Father: The way it sounds. With an e at the end that drags a little.
Narrator: “Mrs. Delamere. Supper at seven. You may bring one guest.”
Narrator: Forty-three letters. Until tonight, your wrist only knew six.
CMD ChangePhoneMode 1
Pim: The whole harbour’s reading it! Is she coming? What does she eat? Can I sell tickets? #fe_surprised
Player: No. Bring something to sit on.
Pim: I’ve only got onions!
Player: Then bring onions.
CMD ChangePhoneMode 0
Narrator: Far out, the light goes out.

CMD PlayMusic herring
CMD FadeToBG kitchen
CMD Breadcrumb 2
Player: What does one cook for the sea?
Father: Not fish. She’d know them by name.
Narrator: So it’s potatoes. Your only tablecloth is a signal flag.
Narrator: It means: “Keep clear of me. I’m manoeuvring with difficulty.”
Father: And if she doesn’t bring him?
Player: Cut the bread. #fe_sad
Father: I’ve cut it. You’ve had me cut three loaves.
Narrator: What does one wear for somebody who has everything?
CMD OpenCloset supper wz2_nineteen evening
{evening:
- "wz1_countess":
  Father: Where did you get that?
  Player: Out of a trunk. It washed up in May, quite dry.
  Father: Then she’ll be pleased that it fits.
- "sl2_velvet":
  Father: Is somebody getting married? #fe_surprised
  Player: Somebody’s getting soup. #fe_shy
- else:
  Father: There’s tar on those. What did you need a boat for?
  Player: I only wanted to go to the reef and back. #fe_shy
  Narrator: He picks a thread off your shoulder. There isn’t one.
}
CMD PlayMusic undertow
Narrator: At seven, the sea knocks. She has never done that before.
{scolded_sea:
  Delamere: On the stroke, I hope? I wouldn’t have you shout again.
- else:
  Delamere: I hope I’m not too early.
}
Delamere: Nobody has ever put my name on anything. Only on charts. There they add “shallow”. #fe_shy
{gave:
- "gulls":
  Delamere: I’ve brought your gulls back. They talk.
  Player: I know. They bring everything back.
- "job":
  Delamere: I called on your Harbour Office this morning. On all three floors.
  Player: And the switch? #fe_surprised
  Delamere: Rust. It came on very suddenly. #fe_happy
- else:
  Delamere: And I’ve moved out of your well. One shouldn’t listen through somebody’s tea.
}
Delamere: You said that I might bring somebody. He’s the only one who’s dry.
Narrator: Behind her the stairs grow light, from below.
Star: Thirty-nine. Forty.
Star: Good evening. I’m sorry I’m late for supper.
Narrator: There are things that one says at such a moment. You’ve had all day to think of them.
Player: There’s potatoes. #fe_shy
Star: Good. #fe_happy
Narrator: Every spoon in the kitchen throws a shadow. In the harbour, the roosters begin to crow.
{wanted:
- "father":
  Star: You asked for your father. I’d have been worried otherwise.
- "star":
  Star: You said “him”. I’ve been shining ever since. The fish can’t sleep. #fe_happy
- else:
  Star: You didn’t say anything. I’ve thought about it all day. It was very kind.
}
{hands == "mittens":
  Star: And look. She has knitted me the other thumb.
}
{button:
  Delamere: There’s a button on him that isn’t mine. It pulled upwards all day.
  Player: It’s only lent. #fe_shy
}

CMD PlayMusic herring
CMD Breadcrumb 3
Narrator: You own three chairs. Pim sits on the onions, your father on the coal.
Delamere: I’ve been reading your tablecloth. I know the feeling.
Delamere: And you’re the young man with the lantern. You row over me every night, with a bun.
Pim: That’s me, madam. #fe_shy
Delamere: I always hoped that it was for me.
Narrator: Pim has sold buns to the whole coast. This one he takes out of his pocket and gives away.
Father: And you, young man? What do you do?
Star: I hang over the harbour mouth, sir. People go home by me.
Father: Is that regular work?
Star: Only nights. I was on duty when you... There was fog. #fe_sad
Narrator: Your father looks at him for a while.
Father: Did you order it?
Star: No.
Father: Then pass me the bread.
* [PRICE_TIER 1 ID sl4_plum Open the plum brandy]
  Delamere: What’s this? #fe_surprised
  Player: Plum. You must know it, from the ships.
  Delamere: By the time it gets to me, it’s always so diluted.
  Narrator: She has a second glass. Out in the bay, the waves begin to lean on each other.
  Pim: The Marigold’s turning in circles! She’s tied up! #fe_surprised
  Delamere: Shall I tell you why I keep everything? Nobody ever comes to fetch it. #fe_sad
  Narrator: Your father puts down his glass.
  Father: I’ve come about my scarf.
  Narrator: She’s wearing it, under the shawl. She takes it off. It seems to be harder than a ship.
  Father: It suits you. Keep it. #fe_happy
  Delamere: Oh. So that’s how one does it. #fe_shy
* [FREE sl4_salt Pass her the salt]
  Player: Salt?
  Delamere: Do I look as if I needed any?
  Narrator: Nobody dares to breathe. She looks from one to the other.
  Delamere: That was a joke. I’ve had it for some time. #fe_shy
  Star: It’s very good. #fe_happy
-
CMD PlayMusic undertow
Delamere: That was charming. But I should have turned an hour ago. Come, my dear.
Narrator: He gets up. He’s very polite. On the stairs, the sea is holding the door for him.
Star: Is there any more soup? #fe_shy
Player: Yes.
Narrator: You fill his plate to the brim. Your father holds out his, too.
Delamere: I think they’ve had enough.
Player: A guest goes when he’s had enough. Not when the one who brought him has. #fe_angry
Delamere: I see. You asked me to supper in order to rob me?
Narrator: It grows very quiet. Under the table, the water is up to your knees, and it’s holding its breath.
Narrator: Your father hums, as he always does before the weather.
Father: Guests moderate, later rough. Soup good.
* [FREE sl4_yes “Yes.”]
  Player: Yes. That was at four o’clock. #fe_sad
  Delamere: And now?
  Player: Now your plate’s empty.
* [FREE sl4_more “Some more soup?”]
  Player: Some more soup?
  Delamere: I asked you something. #fe_angry
  Player: So did I.
-
Narrator: You fill it. Nobody has ever filled her plate twice. She looks at it for as long as a wave takes.
Delamere: Well. One can’t get up in the middle of one’s soup. #fe_shy
Narrator: She sits down. The water lies down under the table, like a dog.
Narrator: Then she laughs. You’ve heard it every night for eleven years.

CMD PlayMusic lamplight
Narrator: She leaves at ten, alone. At the door she turns round once more.
Delamere: What you said about the guest, and the one who brought him. Is that so at every table?
Player: At every table.
Delamere: How interesting. #fe_happy
{words_back:
  Narrator: You put the eleven lights into her bag. It’s dark at her table.
  Delamere: But there’s no name on them.
  Player: There is now.
}
Narrator: This time, the wet footprints lead down. Under her cup lie five pearls.
CMD RandomReward sl4_pearls Diamonds 5
Star: Excuse me. Is it usual to leave one’s chair?
Narrator: There’s a hand’s breadth of air between him and it. Then there are two.
Father: The sky has let go of him, and so has she. Nobody’s holding him.
Player: I am. #fe_surprised
Narrator: It’s only his foot. But it’s a beginning.
{is_switch:
  Pim: Is that normal, for a switch? #fe_surprised
  Player: It’s the new model.
}
Pim: And why don’t you float, sir?
Father: Five plates.
Pim: There are nine boats out tonight! And there’s still a hole where the Nail was! #fe_surprised
Narrator: You look at your net. You look at your guest, whose hair is touching the ceiling.
Player: Are you afraid of heights?
Star: Only of depths.

CMD FadeToBG lamp
CMD Breadcrumb 4
{net_cut:
  Narrator: The net that you cut hangs over the railing. She has mended it, with smaller knots than yours.
- else:
  Narrator: The net has sixty-one knots. You both know them by name.
}
Narrator: After the net comes the anchor rope, then the washing line, then eleven winters of wool.
{counted:
  Star: You counted with me. So it was only half as deep.
- else:
  Star: You knocked. I knocked back. Did you hear it?
}
Player: Hold still. I’m tying you up. #fe_shy
* [FREE sl4_tight With a knot that holds]
  Star: I’ll never get that open.
  Player: No.
  Star: Whole fleets have held on to me. It was never mutual. #fe_happy
* [FREE sl4_loose With a knot that he can open]
  ~ knot_opens = true
  Star: I could open that with one finger.
  Player: I know.
  Star: Then what is it for?
  Player: The wind. #fe_shy
-
* [PRICE_TIER 3 ID sl4_up Go up with him]
  Father: Off with you. I’ve got the line. #fe_happy
  Narrator: You put your arms round his neck, for safety. At ninety-seven the stairs stop. You don’t.
  CMD FadeToBG terrace
  Narrator: The wind takes you across the bay and puts you down at the observatory. Nobody’s there.
  Narrator: The telescope is still looking at your kitchen.
  Star: What do you see?
  Player: Somebody’s waiting up. #fe_shy
  Star: I’ve looked into windows for nine thousand years. I never heard what people say then.
  Player: They don’t say anything.
  Narrator: It’s a very quiet kiss. All along the coast, the roosters disagree.
  Star: But you weren’t funny. #fe_happy
  Player: I can stop whenever I like.
  CMD ChangePhoneMode 1
  Father: I don’t know what you’re doing up there. But the cod can read by it!
  CMD ChangePhoneMode 0
  CMD FadeToBG lamp
* [FREE sl4_hold Hold the line]
  Narrator: You let him up, an arm’s length at a time. The line runs warm through your hands.
  Narrator: High above you, he pulls once. You pull once.
  Pim: What does that mean?
  Player: That it holds.
  Narrator: He pulls twice.
  Pim: And that?
  Player: That he’s hungry. #fe_shy
-
Narrator: The Nail is back over the harbour mouth, a little lower than before. Nine boats come home by it.
Narrator: Your father is humming. He stops where he always stops.
Narrator: In the wind, the line hums on. One note. It’s quite clear.
Father: So that’s how it ends. #fe_sad

CMD PlayMusic herring
CMD FadeToBG kitchen
Narrator: At dawn you haul him in. He smells of frost, and he’s hungry.
Star: What comes after breakfast?
Player: The washing-up.
Star: Good. #fe_happy
Narrator: In the bread tin there’s a letter. It isn’t Thursday, and Pim’s asleep on the onions.
Narrator: It’s dry. And your name is spelled right.
Narrator: “Supper on Thursday, forty fathoms down. One dresses. You may bring one guest.”
Pim: But that’s your own invitation! Nearly word for word! #fe_happy
Father: I’ve eaten there. The fish looks at you.
Star: One doesn’t come with empty hands. What shall we bring her?
CMD PlayMusic undertow
Narrator: Nobody looks at him.
Star: Forty fathoms. How many stairs is that?
Player: None. #fe_sad
CMD FadeToBG shore
Narrator: Something knocks against the bottom stair. She has sent a boat.
Narrator: You know it. You once stood in it and took questions at the end.
Narrator: The sea has polished the name. You can read it from here.
Narrator: “Back Soon.”
-> END
