VAR player_name = "Nobody"
VAR hearts = 0
Ada: One.
nonsense
Ada: Two. #fe_happy
~ hearts = hearts + 1
CMD ShowItem letter
* [FREE go_a Go away]
    Ada: Gone.
* [PRICE_TIER 2 ID go_b Stay with her]
    Ada: Stayed.
* [Run]
    Ada: Ran.
-
Ada: {player_name}, what now?
* [FREE now_a Nothing]
-
CMD Breadcrumb 3
* [FREE last_a Leave]
-
Ada: The end.
-> END
