VAR player_name = "Rose"
VAR phenotype = ""
VAR outfit = ""
VAR haircut = ""
VAR decorate = ""
VAR bag = ""
VAR gown = ""
VAR isPremiumOutfitOn = false
VAR isPremiumHairOn = false
CMD OpenFaceCloset
CMD ForceWearFormerOutfit
Player: Here I am.
CMD OpenCloset nowhere wz1_page gown
CMD OpenCloset ball wz1_page gown
{gown:
- "wz1_page": Player: I go as a page.
- "wz1_carmen": Player: I go as Carmen.
- else: Player: I go as nobody in {gown}.
}
CMD OpenDecorCloset masks mask_swan
CMD OpenBagCloset ball satchel
Player: Who am I?
CMD ForceWearOutfit wz1_blouse
Player: Back to work.
CMD ForceWearFormerOutfit
CMD ForceWearBag default
CMD UnlockCloset
Player: And back.
CMD TimerStart 8 1
CMD OpenHairCloset ball long
* [FREE go Go]
* [PRICE_TIER 4 ID stay Stay]
-
CMD LockCloset
Player: Enough.
-> END
