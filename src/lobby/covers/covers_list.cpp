/*
 * Serves as its own source for a recycling list whose cells hold several covers. ShowBooks and
 * ChangeBooks store the books, and the list then asks for cells, which FillCell fills from them.
 */
#include "lobby/covers/covers_list.h"

#include "platform/scene/tween.h"

namespace
{
const Component_Class<Covers_List> registered;

constexpr double CoverFadeTime = 0.3;
constexpr double CoverFadeDelay = 0.3;
}

void FadeBookCover(const Node& cover)
{
	KillTweens(cover);
	cover.SetAlpha(0);
	FadeTo(cover, 1, CoverFadeTime).Delay(CoverFadeDelay);
	for (const auto& begun : cover.GetAllDown<Template_Lobby_Continue_Section_Book_Cover>())
		begun->GrowProgress();
}

void Covers_List::Parts(View_Parts& parts)
{
	Recycling_List::Parts(parts);
	parts("cell", cell);
	parts.Value("columns", columns);
	parts.Value("cellLength", cellLength);
	parts.Value("fadesIn", fadesIn);
}

void Covers_List::ShowBooks(std::vector<Lobby_Book> newBooks)
{
	seenCells = 0;
	ChangeBooks(std::move(newBooks));
}

void Covers_List::ChangeBooks(std::vector<Lobby_Book> newBooks)
{
	books = std::move(newBooks);
	SetSource(this);
}

std::vector<Ref<Template_Common_Book_Cover>> Covers_List::Covers() const
{
	return content.GetAllDown<Template_Common_Book_Cover>();
}

int Covers_List::CellCount()
{
	// Rounds up: 7 books in 3 columns give (7 + 2) / 3 = 3 cells.
	return (int(books.size()) + columns - 1) / columns;
}

Node Covers_List::FillCell(Recycling_List&, int index)
{
	const Node node = TakeCell(cell);
	std::size_t next = std::size_t(index * columns);
	// Includes inactive covers, since a reused cell may have hidden some in a last, partly filled
	// row.
	for (const auto& cover : node.GetAllDown<Template_Common_Book_Cover>(true))
	{
		const bool hasBook = next < books.size();
		cover->GetNode().SetActive(hasBook);
		if (!hasBook)
			continue;
		cover->Show(books[next++]);
		if (onCoverShown)
			onCoverShown(*cover);
	}
	// seenCells is one past the furthest cell shown, so scrolling back doesn't fade cells again.
	if (fadesIn && index >= seenCells)
	{
		seenCells = index + 1;
		FadeBookCover(node);
	}
	return node;
}
