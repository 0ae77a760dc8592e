import Game

// Invisible. Its class shows and hides the story's menus.
Node { classes: ["Panel_Story_Menu_Hiding"] }
