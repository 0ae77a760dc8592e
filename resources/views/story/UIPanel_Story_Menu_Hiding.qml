import Game

// Nothing to see: the story's menus come and go with it.
Node { classes: ["Panel_Story_Menu_Hiding"] }
