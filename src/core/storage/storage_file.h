#pragma once

#include "core/facade.h"
#include "core/storage/handling_file.h"
#include "core/storage/sync_request.h"
#include "platform/data/storage.h"

// Models that keep their record in a file of their own, in the player's data folder.

// What the cloud save does with such a model, whatever its record is.
class IProxy_Storage_File
{
public:
	virtual ~IProxy_Storage_File() = default;
	virtual json::Any_Record GetRecord() = 0;
	virtual std::string Path() const = 0;
	virtual void Save() = 0;
	virtual void Reset() = 0;
	// Makes a fresh record, which the caller fills. The result puts it in the place of the present one; the file keeps
	// the old record until the next Save.
	virtual std::function<void()> Prepare(const std::function<void(const json::Any_Record& record)>& fill) = 0;
};

// A derived class names its file, says what a new player starts with, and saves after each change:
//
//	explicit Proxy_Event_Ticket(Facade& facade) : Proxy_Storage_File(Name, facade, {.file = "etickets"}) {}
//
//	data.outfitTickets += amount;
//	SaveAndTell(TicketsChanged, data.outfitTickets);
template <typename VOType>
class Proxy_Storage_File : public Proxy, public IProxy_Storage_File
{
public:
	struct Settings
	{
		std::string file;
		std::string folder = {};
		// Plain JSON is left readable.
		bool encoded = true;
		// Made anew each time: it may hold the present date.
		std::function<VOType()> fresh = [] { return VOType{}; };
	};

	// The record is there from the start: the file's, or the fresh one.
	Proxy_Storage_File(std::string proxyName, Facade& facade, Settings settings)
		: Proxy(std::move(proxyName), facade), settings(std::move(settings))
	{
		auto record = Handling_File::GetFromFileOrNull<VOType>(Path());
		data = record ? std::move(*record) : this->settings.fresh();
	}

	VOType data;

	json::Any_Record GetRecord() override { return json::Any_Record(data); }
	std::string Path() const override
	{
		return settings.folder.empty() ? DataPath({settings.file}) : DataPath({settings.folder, settings.file});
	}
	// The file is written when the call returns.
	void Save() override
	{
		Handling_File::SaveObjectToFile(Path(), data, settings.encoded);
		OnSaved();
	}
	// The file keeps the old record until the next Save.
	void Reset() override { data = settings.fresh(); }
	std::function<void()> Prepare(const std::function<void(const json::Any_Record& record)>& fill) override
	{
		const auto record = std::make_shared<VOType>(settings.fresh());
		// The caller has nothing for a value that is absent.
		for (const json::Field& field : json::Any_Record(*record).Fields())
			if (field.marks.inSnapshot && field.type->kind == json::Kind::Optional)
				field.type->reset(field.In(record.get()));
		fill(json::Any_Record(*record));
		return [this, record] {
			data = std::move(*record);
			OnReplaced();
		};
	}

protected:
	// The cloud save has brought another record. What isn't part of it has to follow.
	virtual void OnReplaced() {}
	// After each Save: to tell the others.
	virtual void OnSaved() {}
	// Saves, then tells the others what has changed.
	template <typename... Arguments>
	void SaveAndTell(Arguments&&... notification)
	{
		Save();
		SendNotification(std::forward<Arguments>(notification)...);
	}
	// Saves, here and in the cloud.
	void SaveAndSynchronize()
	{
		SaveAndTell(Config_Synchronization_Request::SynchronizeGameState, Config_Synchronization_Request::Important());
	}

private:
	const Settings settings;
};
