LIST bag = rope, lamp, map
LIST mood = calm, angry
VAR pack = (rope)
VAR feeling = (calm)
~ temp shots = 1
~ shots += 2
~ double(shots)
Shots {shots}.
~ pack -= rope
~ feeling = pack
{LIST_ALL(pack)} or {LIST_ALL(feeling)}.
~ temp held = (angry)
~ held = pack
{LIST_INVERT(held)}.
-> range

=== range
~ temp gold = 5
-> pay(gold)

=== pay(ref gold)
{gold} coins.
~ gold -= 1
~ double(gold)
+ [Pay]
- {gold} coins. -> END

=== function double(ref x)
~ x = x * 2
