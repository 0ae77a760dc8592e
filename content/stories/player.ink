// What every chapter knows of the player. The game fills it while the chapter is played.
VAR phenotype = ""
VAR outfit = ""
VAR haircut = ""
VAR decorate = ""
VAR bag = ""
VAR somePreviousOutfit = ""
VAR somePreviousHaircut = ""
VAR somePreviousDecorate = ""
VAR somePreviousBag = ""
VAR isPremiumOutfitOn = false
VAR isPremiumHairOn = false
