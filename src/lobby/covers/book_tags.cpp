/*
 * Builds a book's tags anew from a template on each call, after destroying the old ones.
 */
#include "lobby/covers/book_tags.h"

static const Component_Class<Layout_Book_Recommended_Tags> registered;

void Layout_Book_Recommended_Tags::Parts(View_Parts& parts)
{
	parts("tagTemplate", tagTemplate);
	parts.Value("cutsFirstJewel", cutsFirstJewel);
}

void Layout_Book_Recommended_Tags::OnSetItem(const std::vector<std::string>& tags, int tagNum) const
{
	for (const Node& old : GetNode().Children())
		old.Destroy();
	// Of 5 tags, a tagNum of 3 shows 3, while 0 and 8 both show all 5.
	const int count = tagNum < 1 ? int(tags.size()) : std::min(tagNum, int(tags.size()));
	for (int i = 0; i < count; ++i)
	{
		const Node tag = Instantiate(tagTemplate, GetNode());
		tag.Find("text").Get<Text>().SetText(tags[std::size_t(i)]);
		tag.Find("jewel").SetActive(i > 0 || cutsFirstJewel);
	}
}
