VAR player_name = "Rose"
VAR friend = "Nobody"
VAR paid = 0
CMD FadeToBG hall
Narrator: Nobody is here.
Ada: You came. #fe_happy
Ada: You came back! #show_as_player #instant_emotion
Stranger: Nobody knows me.
Player: And you waited. #show_as_npc
CMD ChangeRecallMode 1
CMD ChangePhoneMode 1
CMD ChangeInnerMonologueMode 1
CMD ShowNotice Button_OK
Bea: I wonder. #hidden_name
CMD ChangeRecallMode 0
CMD ChangePhoneMode 0
CMD ChangeInnerMonologueMode 0
CMD PanToBG garden
CMD FadeToBG nowhere
CMD TimerStart 5 2
Ada: Stay?
* [FREE stay_no No]
* [PRICE_TIER 4 ID stay_yes Yes, for ever]
  ~ paid = paid + 1
* [FREE stay_ask Why?]
-
CMD EnterName friend Who is it?
CMD ShowItem Locket
CMD ShowItem ring
CMD StartChooseItem gift
* [FREE gift_a Locket]
* [PRICE_TIER 4 ID gift_b ring]
-
CMD AudioCall Bundle hello CharacterName Ada PriceTier 4
CMD AudioCall Bundle silence CharacterName Ada PriceTier 4
Ada: That was all, {friend}.
-> END
