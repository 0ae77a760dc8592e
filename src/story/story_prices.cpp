#include "story/story_prices.h"

Story_Price GetStoryPrice(ContentType, int price, const Facade&)
{
	Story_Price full;
	full.price = price;
	return full;
}
