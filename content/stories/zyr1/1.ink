// Not Before Breakfast, first scene

INCLUDE ../player.ink

// The name above what each of them says
CONST Aurel = "Aurel"
CONST Bastian = "Bastian"
CONST Narrator = "Narrator"

VAR player_name = "Madeleine"

VAR butter = false   // gave them rolls; otherwise their pistols are in the oven

CMD PlayMusic herring
CMD FadeToBG street
CMD ForceWearPhenotype rose
Aurel: Would you kindly step aside, madam? We’re about to shoot each other.
Player: Not in front of my window. I’m still paying for it. #fe_angry
Bastian: This is a matter of honour.
Player: And that is a matter of glass.
Aurel: We could stand further to the left.
Player: My geraniums.
Bastian: Further to the right?
Player: My customers. From six o’clock.
Aurel: By six we’ll be finished.
Bastian: One of us will. #fe_sad
Player: And you want to do that on an empty stomach?
* [FREE zyr1_rolls Bring them hot rolls]
    ~ butter = true
    Narrator: Nobody can hold a pistol and a hot roll. They choose the rolls.
    Bastian: Might there be some butter? #fe_shy
* [FREE zyr1_oven Take away their pistols]
    Player: Give me those. They’re damp. I’ll dry them in the oven.
    Narrator: They are so well brought up that they obey.
    Bastian: Did she say “oven”? #fe_surprised
-
Aurel: I’ll aim at your sleeve. It would be a pity to spoil the waistcoat.
Bastian: You noticed it? I bought it on Tuesday. #fe_shy
Aurel: It’s a very good green. #fe_shy
Player: So you know each other.
Bastian: He buys his rolls at six. I come at ten past.
Aurel: For two years. We have never spoken.
Player: Then how did he insult you?
Aurel: By letter.
Bastian: I did? You wrote to me! #fe_angry
{ butter:
    Narrator: They reach for their pistols. A buttered pistol flies as far as the fountain.
    Bastian: Yours flew further. #fe_shy
- else:
    Narrator: Behind you, the oven fires. It hits a wedding cake.
    Player: That was for Saturday. #fe_sad
}
Aurel: You wrote: “At dawn, in front of the bakery. You know why.”
* [FREE zyr1_tender “That sounds tender.”]
    Bastian: Tender? #fe_surprised
    Aurel: If I’d known that, I’d have worn the blue coat. #fe_shy
    Bastian: The blue one is magnificent. #fe_shy
* [FREE zyr1_terrible “That sounds terrible.”]
    Aurel: I made my will last night. I’ve left him my umbrella.
    Bastian: Me? Why? #fe_surprised
    Aurel: You never have one. #fe_shy
-
Narrator: They hold the two letters side by side. It’s the same handwriting.
Bastian: So somebody wrote to us both. #fe_surprised
Aurel: Then we’ll find him and shoot him. Together.
Bastian: Together. #fe_happy
Narrator: They shake hands on it, and forget to let go.
Narrator: You step in front of your price list. You wrote it yourself.
CMD ChangeInnerMonologueMode 1
Player: I thought they’d bring flowers. #fe_shy
CMD ChangeInnerMonologueMode 0
-> END
