import Game

// A picture in the world of the story.
Sprite {}
