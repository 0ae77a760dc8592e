/*
 * Carries out the story's closet commands. Those that open the closet fill its row first, let the
 * character leave the screen and then show the window; the story waits, and the commands in
 * closet_choice.cpp continue it after the choice. Those that dress the character, or lock and
 * unlock the closet, continue the story themselves. A command has to lead to one continuation,
 * either here or later through the closet, including when there is nothing to offer.
 */
#include "closet/closet_window.h"
#include "core/made_at_start.h"
#include "story/chapter/chapter_state.h"
#include "story/scene/story_scene.h"

// What the story does with the closet: it opens it, puts clothes on the character without asking, and locks it.

namespace
{
Window_Look_Closet& GetCloset(const Facade& facade)
{
	return *Get<Mediator_Look_Closet_Window>(facade).lookCloset;
}

void HideCharacter(const Facade& facade, std::function<void()> onComplete)
{
	Get<Mediator_UI_Story>(facade).uiStory->HideCurrentCharacterIfPresent(std::move(onComplete));
}

// Opens the closet, whose row is filled already, when the character on the screen has left. The story waits for the
// choice.
void OpenOn(const std::string& selectedId, Facade& facade, std::function<void()> onOpened = {})
{
	// The callback may run after the caller has returned, so it owns copies of selectedId and
	// onOpened. It holds facade by reference, which has to live until then.
	HideCharacter(facade, [&facade, selectedId, onOpened] {
		Window_Look_Closet& closet = GetCloset(facade);
		// With this flag a choice closes the window and continues the story. Without it the story
		// would keep waiting after the choice.
		closet.isProgramCloset = true;
		closet.SetActive(true);
		closet.SelectProgramTab();
		closet.SelectWithId(selectedId);
		if (onOpened)
			onOpened();
	});
}

// Returns false when there is nothing to choose from. The story then goes on.
bool Fill(const Closet_Kind& kind, const Closet_Items& items, Facade& facade)
{
	if (items.empty())
	{
		Logger_Orvane::LogError(Format("The closet has no {0} to offer", kind.analyticsType));
		// The story is continued here, so a caller that gets false has to stop without continuing
		// it again.
		ContinueStory(facade);
		return false;
	}
	GetCloset(facade).SetOptions(kind, items);
	return true;
}

// The most expensive thing that the player doesn't own is selected first.
void OpenOnSet(const Closet_Kind& kind, const std::string& setName, Facade& facade)
{
	// SetOptions gets the items in the order of the set; the sorted list serves to pick the first
	// selection. front() is reached after Fill has returned true, so the list isn't empty. The
	// list is a temporary that ends with this statement, but OpenOn has copied the id by then.
	if (const Closet_Items items = kind.findSet(setName, facade); Fill(kind, items, facade))
		OpenOn(kind.Sort(items, facade).front()->id(), facade);
}

void OpenOutfits(const Closet_Items& items, const std::string& selectedId, const std::string& variable, Facade& facade)
{
	if (!Fill(closet_outfits, items, facade))
		return;
	// The outfits offered are recorded as seen whether or not the player takes one. The closet
	// with all available outfits is filled from the seen ones.
	std::vector<std::string> ids;
	for (const auto& item : items)
		ids.push_back(item->id());
	Get<Proxy_Player_Overall_Data>(facade).AddSeenOutfitIds(ids);
	// Has to be set before the player can choose, because TellStory reads it at the choice. It
	// also replaces a name that an earlier closet left unused.
	Get<Proxy_Current_Chapter_Outfits_Manifest>(facade).saveNextChosenOutfitToInkVariable = variable;
	OpenOn(selectedId, facade, [&facade] {
		Get<Mediator_UI_Story>(facade).uiStory->SetShowTips(false);
		// A player who leaves the chapter now finds the closet open again when he comes back.
		Get<Proxy_Current_Chapter_Custom_State>(facade).SetForceContinue(true);
		// Requested after the flag is set, or the saved progress would lack it.
		facade.SendNotification(Command_Save_Chapter_Progress::SaveChapterProgress);
	});
}

void PutOn(const Closet_Kind& kind, const std::string& id, Facade& facade)
{
	auto& player = Get<Proxy_Player_Overall_Data>(facade);
	// The worn id is stored as the previous one before it is overwritten; in the other order both
	// fields would hold the new id. Wearing A and putting on B gives previous A and worn B.
	// Putting on B once more gives previous B, and A is forgotten.
	player.SetLook(kind.previous, kind.WornId(facade));
	player.SetLook(kind.worn, id);
	ContinueStory(facade);
}

void PutOnFormer(const Closet_Kind& kind, Facade& facade)
{
	// The callback holds kind by reference, which works because the callers pass the global kinds.
	HideCharacter(facade, [&kind, &facade] {
		auto& player = Get<Proxy_Player_Overall_Data>(facade);
		// Without a previous look the character keeps the present one and the story still goes on.
		// The two fields aren't swapped: with previous A and worn B, worn becomes A and this
		// function leaves previous alone.
		if (const std::string former = player.playerData().*kind.previous; !former.empty())
			player.SetLook(kind.worn, former);
		ContinueStory(facade);
	});
}

void SetLocked(bool isLocked, Facade& facade)
{
	auto& player = Get<Proxy_Player_Overall_Data>(facade);
	// Command_Open_User_Closet reads this lock and refuses to open the closet while it is set.
	player.SetClosetLocked(isLocked);
	// The story's next line saves only the story's own state, and the game may be killed there.
	player.Save(*Get<Proxy_Current_Chapter_Manifest>(facade).chapter);
	if (isLocked)
		Get<Mediator_UI_Story>(facade).uiStory->SetShowTips(false);
	ContinueStory(facade);
}
}

class Command_Open_Outfit_Closet : public Story_Command<VO_Open_Closet_Cmd_Data>
{
public:
	using Story_Command::Story_Command;
	void Execute(const VO_Open_Closet_Cmd_Data& data) override
	{
		const Closet_Items items = closet_outfits.findSet(data.setName, facade);
		// front() on an empty list is undefined, so an empty set gives an empty id. OpenOutfits
		// doesn't use that id, because Fill stops it first.
		const std::string first = items.empty() ? "" : closet_outfits.Sort(items, facade).front()->id();
		OpenOutfits(items, first, data.saveToVariableName, facade);
	}
};
static const Made_At_Start<Command_Open_Outfit_Closet> openOutfits;

class Command_Open_Outfit_Closet_All_Available : public Story_Command<VO_Open_Closet_All_Available_Cmd_Data>
{
public:
	using Story_Command::Story_Command;
	void Execute(const VO_Open_Closet_All_Available_Cmd_Data&) override
	{
		// Starts on the outfit that the character wears, not on the most expensive one, and names
		// no story variable for the choice.
		OpenOutfits(closet_outfits.findAll(facade), closet_outfits.WornId(facade), "", facade);
	}
};
static const Made_At_Start<Command_Open_Outfit_Closet_All_Available> openAllOutfits;

class Command_Open_Hair_Closet : public Story_Command<VO_Open_Hair_Closet_Cmd_Data>
{
public:
	using Story_Command::Story_Command;
	void Execute(const VO_Open_Hair_Closet_Cmd_Data& data) override
	{
		OpenOnSet(closet_haircuts, data.setName, facade);
	}
};
static const Made_At_Start<Command_Open_Hair_Closet> openHair;

class Command_Open_Decorate_Closet : public Story_Command<VO_Open_Decorate_Closet_Cmd_Data>
{
public:
	using Story_Command::Story_Command;
	void Execute(const VO_Open_Decorate_Closet_Cmd_Data& data) override
	{
		OpenOnSet(closet_decorates, data.setName, facade);
	}
};
static const Made_At_Start<Command_Open_Decorate_Closet> openDecorates;

class Command_Open_Bag_Closet : public Story_Command<VO_Open_Bag_Closet_Cmd_Data>
{
public:
	using Story_Command::Story_Command;
	void Execute(const VO_Open_Bag_Closet_Cmd_Data& data) override { OpenOnSet(closet_bags, data.setName, facade); }
};
static const Made_At_Start<Command_Open_Bag_Closet> openBags;

class Command_Open_Face_Closet : public Story_Command<Data_Open_Face_Closet_Cmd>
{
public:
	using Story_Command::Story_Command;
	void Execute(const Data_Open_Face_Closet_Cmd&) override
	{
		const auto& phenotypes = Get<Proxy_Loaded_Player_Phenotypes>(facade).phenotypes;
		// Bodies have no Closet_Kind and so can't go through Fill. The empty case is handled here
		// in the same way, before front() is called below.
		if (phenotypes.empty())
		{
			Logger_Orvane::LogError("The closet has no phenotype to offer");
			return Continue();
		}
		GetCloset(facade).SetPhenotypeOptions(phenotypes);
		OpenOn(phenotypes.front()->id(), facade);
	}
};
static const Made_At_Start<Command_Open_Face_Closet> openFaces;

class Command_Force_Wear_Outfit : public Story_Command<VO_Force_Wear_Outfit_Cmd_Data>
{
public:
	using Story_Command::Story_Command;
	void Execute(const VO_Force_Wear_Outfit_Cmd_Data& data) override
	{
		// The outfit changes after the character has left the screen. The name is copied because
		// data may be gone by the time the callback runs.
		HideCharacter(facade, [this, id = data.outfitName] { PutOn(closet_outfits, id, facade); });
	}
};
static const Made_At_Start<Command_Force_Wear_Outfit> wearOutfit;

class Command_Force_Wear_Haircut : public Story_Command<VO_Force_Wear_Haircut_Cmd_Data>
{
public:
	using Story_Command::Story_Command;
	void Execute(const VO_Force_Wear_Haircut_Cmd_Data& data) override
	{
		// Unlike an outfit, a haircut is put on at once, without hiding the character first.
		// Decorations and bags are treated the same way below.
		PutOn(closet_haircuts, data.haircutName, facade);
	}
};
static const Made_At_Start<Command_Force_Wear_Haircut> wearHaircut;

class Command_Force_Wear_Decor : public Story_Command<VO_Force_Wear_Decor_Cmd_Data>
{
public:
	using Story_Command::Story_Command;
	void Execute(const VO_Force_Wear_Decor_Cmd_Data& data) override { PutOn(closet_decorates, data.decorName, facade); }
};
static const Made_At_Start<Command_Force_Wear_Decor> wearDecorate;

class Command_Force_Wear_Bag : public Story_Command<VO_Force_Wear_Bag_Cmd_Data>
{
public:
	using Story_Command::Story_Command;
	void Execute(const VO_Force_Wear_Bag_Cmd_Data& data) override { PutOn(closet_bags, data.bagName, facade); }
};
static const Made_At_Start<Command_Force_Wear_Bag> wearBag;

class Command_Force_Wear_Former_Outfit : public Story_Command<VO_Force_Wear_Former_Outfit_Cmd_Data>
{
public:
	using Story_Command::Story_Command;
	void Execute(const VO_Force_Wear_Former_Outfit_Cmd_Data&) override { PutOnFormer(closet_outfits, facade); }
};
static const Made_At_Start<Command_Force_Wear_Former_Outfit> wearFormerOutfit;

class Command_Force_Wear_Former_Haircut : public Story_Command<VO_Force_Wear_Former_Haircut_Cmd_Data>
{
public:
	using Story_Command::Story_Command;
	void Execute(const VO_Force_Wear_Former_Haircut_Cmd_Data&) override { PutOnFormer(closet_haircuts, facade); }
};
static const Made_At_Start<Command_Force_Wear_Former_Haircut> wearFormerHaircut;

class Command_Force_Wear_Phenotype : public Story_Command<VO_Force_Wear_Phenotype_Cmd_Data>
{
public:
	using Story_Command::Story_Command;
	void Execute(const VO_Force_Wear_Phenotype_Cmd_Data& data) override
	{
		// No former body is remembered here, whereas PutOn remembers the former clothes.
		Get<Proxy_Player_Overall_Data>(facade).SetPhenotype(data.phenotypeName);
		Continue();
	}
};
static const Made_At_Start<Command_Force_Wear_Phenotype> wearPhenotype;

class Command_Lock_Closet : public Story_Command<VO_Lock_Closet_Cmd_Data>
{
public:
	using Story_Command::Story_Command;
	void Execute(const VO_Lock_Closet_Cmd_Data&) override { SetLocked(true, facade); }
};
static const Made_At_Start<Command_Lock_Closet> lock;

class Command_Unlock_Closet : public Story_Command<VO_Unlock_Closet_Cmd_Data>
{
public:
	using Story_Command::Story_Command;
	void Execute(const VO_Unlock_Closet_Cmd_Data&) override { SetLocked(false, facade); }
};
static const Made_At_Start<Command_Unlock_Closet> unlock;
