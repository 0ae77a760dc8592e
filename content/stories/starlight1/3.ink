// Salt & Starlight, chapter 3: The Tide Wants Him Back

INCLUDE ../player.ink

// The name above what each of them says
CONST Narrator = "Narrator"
CONST Star = "VAR star_name"
CONST Father = "Father"
CONST Pim = "Pim"
CONST Delamere = "Mrs. Delamere"

VAR player_name = "Ida"
VAR star_name = "Otto"

// From chapters 1 and 2
VAR net_cut = false
VAR hands = "mittens"
VAR told_truth = false
VAR asked_to_stay = false
VAR is_switch = false
VAR scolded_sea = false

// Chapter 4 remembers these.
VAR words_back = false  // took the eleven words out of the sea's handbag
VAR button = false      // lent him a button, and wants it back
VAR gave = "tea"        // what she offered for him: tea, gulls, job
VAR wanted = "nobody"   // whom she asked for when the tide turned: father, star, nobody
VAR counted = false     // counted the stairs with him; otherwise she knocked on the water

VAR dressed = ""        // what she wore for soup, at four in the morning

CMD PlayMusic undertow
// Whoever reads this again may still wear the clothes of later chapters.
{outfit != "sl2_velvet":
  CMD ForceWearOutfit sl2_suit
}
CMD FadeToBG kitchen
Narrator: There are four cups on the table. You own three.
Delamere: I brought one from the Augusta. They had finished.
Narrator: She pours for you, for your guest and for herself. Then she pours for the glove.
Player: It’s still warm. #fe_surprised
Delamere: He’s only just taken it off.
Player: Eleven years ago. #fe_angry
Delamere: He hasn’t noticed. I keep things exactly as they fall.
Narrator: In all four cups, the tea leans a little towards her.
Delamere: Now, the young man. He fell into me on Sunday.
Star: Only for a moment. I was on fire.
Delamere: One remembers that sort of thing. #fe_happy
{asked_to_stay:
  Player: He’s staying. I’ve asked him. #fe_angry
  Delamere: And I’ve climbed forty stairs.
- else:
  Player: He’s going home. Upwards. #fe_angry
  Delamere: So I heard. He’s been going for an hour.
}
Player: The whole coast steers by him! #fe_angry
Delamere: I know. Without him, people drop in so much more often. #fe_happy
Player: What’s found on the shore belongs to the finder. That’s the law. Paragraph twelve.
Delamere: I was there before the paragraphs, dear.
Delamere: But I’ve had your tea, and I don’t like to owe anybody anything.
Delamere: So I’ll leave you one of them. One comes down with me, one stays for breakfast.
Narrator: She says it as one offers somebody the last biscuit.
Player: When?
Delamere: When I turn.
Player: At a quarter past six. #fe_sad
Delamere: You know my hours! #fe_surprised
{scolded_sea:
  Delamere: And I do have a clock. I have four hundred. It’s just that they’ve all stopped.
}
Delamere: You’ll want to hear him first. One shouldn’t take anything unheard.
Narrator: She puts her cup on the radio. It begins to hiss, like a shell.
CMD ChangePhoneMode 1
Father: Lighthouse? It’s thick as wool out here. I’ll be ten minutes late. #fe_happy
Narrator: For eleven winters you’ve known what you would say.
Player: Have you got your scarf on? #fe_sad
Father: Yes, but I’ve lost a glove. The other’s with you, on the log. Don’t let the soup near it.
Player: I won’t.
Father: Are the three men home?
Player: They’re home.
Father: The small one, too? I lent him my cap.
Player: He’s wearing it.
Father: I can’t see the lamp. Tell me that supper’s ready, and I’ll find the stairs.
Player: I’m telling you. I tell you every year! #fe_sad
Father: Nothing. Not a glimmer. Tell me ag...
CMD ChangePhoneMode 0
Narrator: Then it’s only a radio.
Player: He’s never seen it.
Delamere: How could he? It fell into me. #fe_surprised
{bag == "shell":
  Delamere: May I have my bag for a moment? You’ve carried it about all evening.
  CMD ForceWearBag default
- else:
  Delamere: Would you pass me my bag? The shell, behind your door.
  Player: That washed up in spring. I keep pegs in it.
}
Narrator: It has always rattled. You thought that was sand.
Narrator: She shakes it. Ten small lights roll out between the cups. They go on and off.
Delamere: And this one’s from Sunday. I had it up my sleeve.
Narrator: You’d know that wrist anywhere. One of them says “super”. You had a fever that winter.
Star: So there was a queue.
Player: Those were for my father! #fe_angry
Delamere: There was no name on them.
Delamere: I’m not often asked out. I put them on my table. Nothing else burns down there. #fe_sad
* [FREE sl3_back Take them back]
  ~ words_back = true
  Narrator: You hold out your hand. She counts them into it, one by one.
  Delamere: Then it will stay dark at my table. #fe_sad
  Player: It’s been dark at mine.
* [FREE sl3_leave Leave them to her]
  Player: Keep them. It was only ever potato soup.
  Delamere: I always wondered what there’d be. #fe_happy
-
Delamere: A quarter past six, then. I’ll wait on the stairs. Don’t get up.
Narrator: She takes her cup with her. Outside, the sea moves over to make room for her.

CMD PlayMusic herring
CMD PanToBG stairs
CMD Breadcrumb 1
Narrator: At midnight you tiptoe past her, to the dinghy. It’s tied to your banister.
CMD FadeToBG reef
Player: In half an hour we’ll be across. Not a sound.
Star: May I ask what we’ll be rowing on?
Player: No.
* [FREE sl3_row Row as hard as you can]
  Narrator: You row for an hour. The lighthouse gets no smaller.
  Star: It’s a very loyal house.
* [FREE sl3_drift Act like driftwood]
  Narrator: You lie flat and drift, in a casual way. The lighthouse drifts along.
  Star: Does driftwood talk?
  Player: No.
  Star: Then I won’t mention the wave behind you.
-
Narrator: Over the reef he leans out to look.
Player: Don’t fall in. Again.
Narrator: He laughs, and the light goes down, all forty fathoms.
Narrator: At the bottom stands a long white table. A man is walking round it. He’s setting out a second plate.
Narrator: From up here, he’s as small as a spoon.
Star: You’re leaning a long way out. #fe_surprised
Player: I’m only looking.
Narrator: He holds on to your belt until it’s dark again.
Narrator: Then there’s a lantern. It’s Pim in the post boat, at one in the morning.
Pim: What are you doing here? Is that him? Are you eloping? #fe_surprised
Player: What are you doing here?
Pim: Me? Fishing! #fe_shy
Narrator: He has no net and no rod. He has a rope, a blanket and a bun.
Pim: I’ve sold eighty tickets for tomorrow! When does he shine? Does he do birthdays?
Player: Go home, Pim. And pull your cap down. It’s cold.
Narrator: Then the sea picks up your boat, quite gently, and puts it back on your stairs.
CMD FadeToBG stairs
Delamere: Did you have a nice outing? #fe_happy
Narrator: She hands you a towel. It’s wet.

CMD PlayMusic lamplight
CMD FadeToBG lamp
Narrator: He goes as far from her as your house allows. He sits down on stair ninety-seven.
Star: Is there nothing above this one?
Player: They ran out of stone.
{asked_to_stay:
  Star: You asked me to stay. But I’m sitting in somebody’s place. #fe_sad
  Player: You’re sitting on a stair.
- else:
  Star: I could go home her way. It’s the same, only in the other direction. #fe_sad
  Player: It’s wet.
}
Narrator: On the desk lies the log. He reads as he eats: everything, and in the right order.
Star: “Fog. Soup.” You’ve written that four thousand times.
Player: It was foggy.
Star: And here, on Monday: “Laughed.” On Tuesday, too. And twice on Wednesday.
Player: I have to put down whatever’s unusual. #fe_shy
Narrator: He turns back eleven winters, to another handwriting. He closes the book.
Star: That night, there was fog.
Player: How do you know? #fe_surprised
Star: I was on duty. #fe_sad
Star: From above it was all white. I remember thinking how pretty it was.
Narrator: You wipe the lens. It’s clean.
Player: I swore at you, all that winter.
Star: I thought that was for the gulls.
Player: They got the rest. #fe_shy
Narrator: It’s cold up here. His collar is open, as always.
* [PRICE_TIER 2 ID sl3_button Sew a button on his collar]
  ~ button = true
  Player: There’s a button missing.
  Star: There never was one. Most people are too far away to notice.
  Narrator: You have one from your father’s oilskin, with an anchor on it.
  Player: I can’t thread it. The lamp keeps going away.
  Star: Then say something.
  Player: I’m good with people.
  Star: I’m sorry. It’s the way you say it. #fe_happy
  Narrator: The thread goes through on the first try.
  Player: Hold still.
  Star: I held still for nine thousand years. It was easier. #fe_shy
  Narrator: To bite off the thread, you have to lean your head against him.
  Player: You’re ticking. #fe_surprised
  Star: It began on Monday. Is it dangerous?
  Player: Only at the end.
  Narrator: The thread is off. Your head stays where it is, in case there’s another one.
  Player: That button’s only lent. I want it back. #fe_shy
  Star: Then I’ll have to bring it.
* [FREE sl3_coal Carry up some coal]
  Narrator: There’s enough coal for a week. You fetch some more, the two of you, without a word.
  Star: Was something wrong with the old coal?
  Player: It was lonely. #fe_shy
  Narrator: He puts the last piece down very close to the others.
-

CMD PlayMusic undertow
CMD FadeToBG stairs
CMD Breadcrumb 2
Narrator: At three in the morning you take her some tea. You sit down beside her, on stair thirty-nine.
{net_cut:
  Narrator: She’s mending your net. She has kept all the pieces.
}
Player: Don’t you ever sleep?
Delamere: I turn over, twice a day.
Player: Have you ever given anything back?
Delamere: A ship, once. They were so rude about the state of it.
Delamere: You’re very funny, by the way. I hear it all, through the well.
Player: In eleven years, nobody’s ever laughed.
Delamere: I have, dear. You took it for the surf. #fe_shy
Player: My father has set out a second plate. #fe_sad
Delamere: Yes. At first I thought it was for me. #fe_sad
Narrator: You both look into your cups. That’s what they’re for.
Player: What would you take for them? For both?
Delamere: What have you got?
* [FREE sl3_tea My tea]
  ~ gave = "tea"
  Player: All my tea. And the well.
  Delamere: I’ve lived in your well for years, dear. Why do you think it tastes so good?
* [FREE sl3_gulls My gulls]
  ~ gave = "gulls"
  Player: Two hundred gulls. One of them comes when I swear.
  Delamere: And what do they do?
  Player: They bring things back.
  Delamere: I’ve never seen the point of that.
* [FREE sl3_job My job]
  ~ gave = "job"
  CMD ShowItem letter
  Player: It’s a good job. It lasts until March.
  Delamere: They’ve spelled your name wrong! Who does such a thing? #fe_surprised
  Player: The Harbour Office.
  Delamere: I don’t believe I’ve ever called on them.
-
Delamere: It isn’t enough, of course. But I’ll keep it.
Delamere: I have your boat, too, and your speech about safety at sea. I’m so fond of the name.
Player: We needn’t mention the name. #fe_shy

CMD LockCloset
CMD ForceWearOutfit wz2_nineteen
CMD ForceWearBag default
CMD ChangeRecallMode 1
CMD PlayMusic herring
CMD FadeToBG shore
Narrator: Ten summers ago. You’ve built a boat, and the whole harbour has come to look.
Player: Safety at sea is a matter of preparation. #fe_happy
Narrator: You’ve packed a rope, a lantern and a pair of dry socks. They’re much too big for you.
Narrator: At the word “preparation”, the boat begins to sink.
Player: Questions at the end, please.
Narrator: The boy who held the bottle jumps in after you. His cap is much too big for him.
CMD ChangeRecallMode 0
CMD PlayMusic undertow
CMD FadeToBG stairs
CMD ForceWearFormerOutfit
{somePreviousBag:
- "basket":
  CMD ForceWearBag basket
- "moon":
  CMD ForceWearBag moon
}
CMD UnlockCloset

Delamere: And the socks. #fe_sad
Narrator: Only when you get up do you notice that you’ve been sitting in the sea.

CMD PlayMusic lamplight
CMD FadeToBG kitchen
CMD Breadcrumb 3
Narrator: On the kitchen door hangs a card, on a string. He has been reading it for a while.
Star: “Back soon.” Whose is that?
Player: My father’s. He hung it up whenever he rowed out.
Star: How long is soon?
Player: I’ll tell you when I know.
Star: Where I come from, it’s after the next ice age.
Player: Are you hungry?
Star: Is it supper?
Player: It’s four in the morning.
Star: Then we’re late.
Narrator: You put the soup on. You’re wet to the hips, so you change. It has something to do with the visitor.
CMD OpenCloset late sl1_jersey dressed
{dressed:
- "sl2_velvet":
  Star: Is it an emergency? #fe_surprised
  Player: The soup might burn. #fe_shy
- "sl1_wrap":
  Star: Is that what one wears for soup?
  Player: It was on top. #fe_shy
- else:
  Star: You’ve changed.
  Player: It’s only a jersey.
  Star: This one has both elbows. #fe_shy
}
Star: Is supper always like this?
Player: No. Usually I read the salt.
Narrator: You eat slowly. As long as there’s something on the plates, nobody has to get up.
Star: What comes after supper?
Player: The washing-up.
Star: And after that?
Player: February. Everybody gets a cold. Then one paints the railing.
Star: What colour?
Player: White. It never lasts.
Narrator: He nods, as if he were learning it by heart.
Star: If your father came home, what would you say to him?
Player: Wipe your feet.
Star: And what do people say when they’d like to stay?
Player: They say: “Is there any more soup?”
Narrator: He thinks about it.
Star: Is there any more soup? #fe_shy
Player: Yes. #fe_shy
Narrator: At six you get up for the salt. On the way, you put the clock back by fifty minutes.

CMD PlayMusic undertow
CMD Breadcrumb 4
{scolded_sea:
  Delamere: Only ten past five? I do beg your pardon. After what you said, I go by the clock. #fe_shy
  Narrator: She sits down again. In the whole harbour, the tide waits.
  Star: Is there any more soup? #fe_happy
  Narrator: It’s the best fifty minutes that anybody ever got for shouting.
- else:
  Delamere: I go by the moon, dear. But it was a sweet thought.
}
Narrator: Then, in all the cups, the tea begins to lean the other way.
CMD TimerStart 10 3
Delamere: Well, my dears? Whom do I leave you?
* [FREE sl3_father “My father.”]
  ~ wanted = "father"
  Player: My father. #fe_sad
  Star: Yes. That’s what I’d have said.
  Narrator: He says it at once. It must have been ready all night.
* [FREE sl3_star “My guest.”]
  ~ wanted = "star"
  Player: Him. He hasn’t finished. #fe_angry
  Star: Me? Is that mine to keep? #fe_surprised
  Narrator: Then he looks at the fourth cup. It’s still full.
* [FREE sl3_nobody Say nothing]
  Narrator: You say nothing. You’ve had eleven winters to practise.
  Delamere: Quite right. It’s a dreadful question.
-
Star: I’ve been practising, with the tea. #fe_sad
Player: And?
Star: It’s still terrible. I’d have needed another forty years.
Narrator: You look for an answer. All you can find is the bread knife.
Star: It’s dark on the stairs, madam. May I light you down?
Delamere: How charming. People mostly run. #fe_happy
{hands:
- "glove":
  Narrator: He takes off your father’s glove and lays it beside the other. Now there are two.
- "mittens":
  Narrator: He puts on your mittens, the one with the thumb and the one without.
- else:
  Narrator: He puts both hands into the tea cosy, like a countess who has to leave early.
}
{star_name == player_name:
  Narrator: He leaves his spoon beside yours.
- else:
  Narrator: He leaves his spoon. The spoon stays here; you told him so yourself.
}
Narrator: On the way out, he straightens the card on the door.
CMD PanToBG stairs
Star: Forty. Thirty-nine. Thirty-eight.
Player: That’s far enough! She knows the way! #fe_angry
Star: Thirty-seven.
Narrator: His light goes round the bend. The wall keeps it for a moment.
* [FREE sl3_count Count with him]
  ~ counted = true
  Player: Thirty-six.
  Star: Thirty-five.
  Narrator: So you go down together, taking turns. The last stair is his.
* [FREE sl3_run Run after him]
  Narrator: You get as far as stair nineteen. There the water stands, upright, like a door.
  Narrator: You knock. After a while, somebody knocks back.
-
Narrator: Then the sea goes down, stair by stair, like the hem of a dress. And nobody’s counting.
Narrator: The soup’s still on the fire. You don’t move.
Narrator: Boots. They’re coming up, heavy and wet. Somebody is humming.
Narrator: He leaves out the last note.
Father: I can smell it from here. #fe_happy
-> END
