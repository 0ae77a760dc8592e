// Salt & Starlight, chapter 1: Be Careful What You Wish Upon

INCLUDE ../player.ink

// The name above what each of them says
CONST Narrator = "Narrator"
CONST Star = "VAR star_name"
CONST Father = "Father"
CONST Pim = "Pim"

VAR player_name = "Ida"
VAR star_name = "Otto"

// Chapter 2 remembers these.
VAR net_cut = false
VAR hands = ""
VAR told_truth = false

CMD PlayMusic lamplight
// Whoever reads this again may still wear the clothes of later chapters.
CMD ForceWearOutfit sl1_jersey
CMD ForceWearBag default
CMD FadeToBG lamp
Narrator: The letter has four lines. Three of them praise the switch that will replace you.
Narrator: From March it will light the lamp at dusk. It needs no coal, no wages and no soup.
Narrator: In the dark window you can see what it will replace.
CMD OpenFaceCloset
Narrator: There’s no switch on it. You’ve looked.
CMD EnterName player_name Who keeps the light?
Player: Eleven winters. And they’ve spelled my name wrong. #fe_angry
Narrator: You hide the letter in the bread tin. You live alone.
CMD Breadcrumb 1
Narrator: On this one night of the year, you make the lamp say a word.
Narrator: It’s forbidden. The harbour believes that your shutter sticks in the frost.
Player: What will they do? Replace me?
Narrator: One word, again and again, until your wrist aches. Nobody answers. Nobody ever has.
Player: All right. Then I’ll ask further up. #fe_angry
Player: Company. One person. I’m not particular.
Narrator: You bend down to wind the clockwork. Behind your back, a star lets go.

CMD PlayMusic herring
CMD FadeToBG shore
Narrator: In the morning the net is heavy. Cod, you think.
Narrator: Then the cod sneezes.
Star: Good morning. I’m sorry I’m late for supper. #hidden_name
Narrator: You drop the boathook on your own foot.
Player: Late for what? #fe_surprised
Star: Supper. You did ask. It’s just a very long way down. #hidden_name
Player: I never asked anybody. Who are you?
Star: A star. One of the small ones. Nobody will miss me. #hidden_name
Player: You’re sitting on my herring. #fe_angry
Star: They’ve been very decent about it. #hidden_name
CMD ChangeInnerMonologueMode 1
Player: No boat. No boots. And his hair is dry.
Player: One of us has been hit on the head. I’d remember.
CMD ChangeInnerMonologueMode 0
Star: Something is holding my knee. Is that how you say hello? #hidden_name
* [FREE sl1_cut Cut the net]
  ~ net_cut = true
  Player: I knotted this for three winters. Hold still.
  Star: And you’re cutting it for a stranger? #hidden_name #fe_surprised
  Player: For the herring.
* [FREE sl1_knots Undo it knot by knot]
  Narrator: Sixty knots. By the fiftieth your fingers have stopped being cold.
  Star: Sixty-one. You tied one of them again. #hidden_name
  Player: It was loose. #fe_shy
-
Narrator: By now the tide should be out. It’s waiting at your bottom stair.
Star: How many stairs do you have? #hidden_name
Player: Forty to the kitchen, ninety-seven to the lamp. Why?
Star: That’s good. That’s a lot of stairs. #hidden_name

CMD FadeToBG kitchen
CMD Breadcrumb 2
Narrator: You’re wet to the hips, so you change. It has nothing to do with the visitor.
CMD OpenCloset tea sl1_jersey
CMD UnlockCloset
{isPremiumOutfitOn:
  Star: Is that what one wears for tea? #hidden_name #show_closet_tip
  Player: It was on top. #fe_shy
- else:
  Star: Is that what keepers wear? #hidden_name #show_closet_tip
  Player: The dry ones.
}
Narrator: You give him tea. He drinks, looks into the cup, and then under it.
Star: Thank you. It’s terrible. #hidden_name
Player: There’s some sea in the well. People get used to it.
Star: What people? #hidden_name
Narrator: You wipe the table. It’s clean.
Player: Last night I said something to the sky. That had nothing to do with you.
Star: A wish? We can’t hear those. Everybody mumbles. #hidden_name
Player: Good. I’d have ordered somebody who likes tea.
Star: I can practise. #hidden_name
Player: What do I call you?
Star: People mostly point. #hidden_name
Player: I’ve only ever named a boat. It sank.
CMD EnterName star_name What do you call a star?
{star_name == player_name:
  Star: But that’s your name.
  Player: I hardly use it. #fe_shy
- else:
  Star: Is it mine to keep? #fe_shy
  Player: The name, yes. The spoon stays here.
}
Star: Is it usual for hands to hurt? I’ve never had any before.
Player: They’re blue. Put something on them.
Narrator: Above the stove hang your mittens, the tea cosy and one glove, a man’s.
CMD StartChooseItem hands
* [FREE sl1_glove glove]
  ~ hands = "glove"
  Narrator: It has hung there for eleven winters. It still has the shape of a hand.
  Star: There’s only one.
  Player: Yes.
  Narrator: He puts it on, and the other hand in his pocket. He doesn’t ask.
* [FREE sl1_mittens mittens]
  ~ hands = "mittens"
  Star: This one has no thumb.
  Player: I knitted it in the dark. There was nobody here to tell me.
  Star: Then my thumbs will take turns.
* [FREE sl1_cosy cosy]
  ~ hands = "cosy"
  Narrator: He puts both hands into it, like a countess at the opera.
  Star: Won’t the tea get cold?
  Player: Would that hurt it?
-
Player: The post boat comes on Thursday. You’ll be on it.
Star: How many tides is that?
Player: Six. You ask strange questions.
Star: I’m new. What do you do all day?
Player: I wait until it gets dark.
Star: And then?
Player: I object.
Narrator: At four it gets dark. You take the matches.
Star: May I come? The lamp and I have looked at each other for years.
* [PRICE_TIER 1 ID sl1_lamp Introduce him to the lamp]
  CMD PlayMusic lamplight
  CMD FadeToBG lamp
  Narrator: To light the lamp you climb inside the lens. It was built for one.
  Star: Good evening, madam. I thought you’d be taller.
  Player: Hold the matches. And don’t breathe on her.
  Narrator: The glass shows you forty of him and forty of you, and hardly any air in between.
  Player: What does she look like from up there?
  Star: Like a window where somebody has waited up.
  Narrator: The match burns down to your fingers.
  Star: Is that how it’s done?
  Player: I usually need only one. #fe_shy
* [FREE sl1_potatoes Leave him the potatoes]
  Player: You can peel the potatoes.
  Narrator: When you come back he has peeled eleven. Together they make one.
  Star: There was always a smaller one inside.
-
CMD PlayMusic herring
CMD FadeToBG kitchen
CMD Breadcrumb 3
Narrator: Soup. You have to wash the dust off the second plate.
Star: All this time I’ve wondered what supper was. It’s potatoes.
Player: You’re disappointed.
Star: I’m having more.
Narrator: Beside his plate he lays five small stones. They’re still warm.
CMD RandomReward sl1_stones Diamonds 5
Player: What are those? #fe_surprised
Star: Crumbs. One doesn’t come with empty hands.
Player: Why did you come at all?
Star: People look up, say something nice, and go in. You said supper.
Star: Every year, on the same night. I thought there’d be a queue.
CMD ChangeInnerMonologueMode 1
Player: Nobody can read that. That’s why I say it with the lamp. #fe_sad
CMD ChangeInnerMonologueMode 0

// Eleven years ago she didn't wear what the reader has chosen for tea.
CMD LockCloset
CMD ForceWearOutfit sl1_jersey
CMD ChangeRecallMode 1
CMD PlayMusic lamplight
CMD FadeToBG lamp
Narrator: Eleven winters ago. Your father takes off one glove to write in the log.
Father: Seven o’clock. Boat on the reef, three men. Soup burning.
Player: It isn’t burning! #fe_angry
Father: I can smell it from here. #fe_happy
Player: There’s fog. How will you find the landing?
Father: Tell me that supper’s ready. I’ve never missed that.
Narrator: He goes down the stairs humming. The glove stays on the log.
Narrator: The three men were home before midnight. They thought he was behind them.
Narrator: You worked the shutter until it was light. One word.
CMD ChangeRecallMode 0
CMD FadeToBG kitchen
CMD ForceWearFormerOutfit
CMD UnlockCloset

Narrator: He has put down his spoon.
Star: I’m sitting in somebody’s chair.
* [FREE sl1_true It’s my father’s]
  ~ told_truth = true
  Player: My father’s. He’s late, too.
  Star: Very late?
  Player: Eleven years.
  Narrator: He takes his plate and moves to the other side of the table.
* [FREE sl1_kind It’s yours]
  Player: It’s yours. Who else reads lamps?
  Star: Good. I’d hate to eat another man’s potatoes.
  Narrator: You fill his plate again, so that you needn’t look at him.
-
Narrator: Between you stands the radio. It died in spring. He lays a finger on it.
Narrator: It wakes up, and the old tape with it. A man is humming, a little flat.
{told_truth:
  Star: Is that him?
- else:
  Star: Who is that?
}
Player: That’s the weather. He always hummed before he read it.
// He hums, reads the weather and hums again. Both times the last note is missing.
CMD AudioCall Bundle father_weather CharacterName Father PriceTier 0
Star: He leaves out the last note.
Player: He never could reach it.
Narrator: The tape runs out and goes on turning. Neither of you eats.
Player: I burned a soup once. I kept it for nine days.
Star: And then?
Player: I gave it to the gulls.
Star: That was kind.
Player: They brought it back.
CMD PlayMusic herring
Narrator: He laughs, and every spoon in the kitchen throws a shadow.
Player: You’re shining. #fe_surprised
Star: I’m laughing. I’ve never done it indoors. #fe_happy
Narrator: Across the water, the roosters begin to crow.
CMD ChangePhoneMode 1
Pim: Lighthouse? Pim here. There’s a sunrise in your kitchen. It’s nine in the evening. #fe_surprised
Player: That’s the stove.
Pim: Our hens are up! What are you burning?
CMD ChangePhoneMode 0
Player: Stop it. Think of something sad. #fe_angry
Star: Your tea. #fe_happy
Narrator: It gets brighter.
CMD ChangePhoneMode 1
Pim: Stay there, I’m rowing over. There’s a lady here who says that light is hers.
CMD ChangePhoneMode 0
Narrator: The kitchen goes dark.
Star: How many stairs did you say you had? #fe_sad #instant_emotion
-> END
