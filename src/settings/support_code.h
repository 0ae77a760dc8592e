#pragma once

#include "core/lists/collection_extensions.h"
#include "core/storage/storage_file.h"
#include "platform/scene/ui.h"

// The player types a code that support gave him, and gets what it is worth.

struct VO_Promo_Code_Guid
{
	std::string guid;
	Stored_Date created;

	static void Fields(auto&& field, auto& record)
	{
		field("guid", record.guid);
		field("_ticks", record.created);
	}
};

struct VO_Promo_Codes_Cache
{
	Ordered_Map<std::string, VO_Promo_Code_Guid> cachedGuidsMap;
	// The same as the file keeps it.
	std::vector<std::string> Keys;
	std::vector<VO_Promo_Code_Guid> Values;

	void BeforeWriting() { ToLists(cachedGuidsMap, Keys, Values); }
	void AfterReading() { FromLists(cachedGuidsMap, Keys, Values); }
	static void Fields(auto&& field, auto& cache)
	{
		field("cachedGuidsMap", cache.cachedGuidsMap, in_snapshot);
		field("Keys", cache.Keys, stored_only);
		field("Values", cache.Values, stored_only);
	}
};

// The request ids of the codes that were sent, until the server has accepted or refused them. When the player sends a
// code again, because no answer came, the id stays the same, even if he changes the capitals: so the server recognises
// the request.
class Proxy_Promo_Codes : public Proxy_Storage_File<VO_Promo_Codes_Cache>
{
public:
	static constexpr char Name[] = "Proxy_Promo_Codes";
	explicit Proxy_Promo_Codes(Facade& facade) : Proxy_Storage_File(Name, facade, {.file = "pc"}) {}

	std::string GetCachedGuidOrCreateNew(const std::string& code);
	bool HasCachedGuid(const std::string& code) const { return data.cachedGuidsMap.contains(AsSent(code)); }
	void RemoveGuidFromCache(const std::string& code);

private:
	std::string AsSent(const std::string& code) const;
};

class Window_Support_Code : public Component
{
public:
	void Parts(View_Parts& parts) override;
	void Disabled() override { ClearInputField(); }

	void ClearInputField() const { inputField.SetText(""); }

private:
	void OnConfirm();

	Text_Field inputField;
};
