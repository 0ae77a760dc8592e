#pragma once

#include "core/facade.h"
#include "core/storage/handling_file.h"
#include "core/storage/sync_request.h"
#include "platform/data/storage.h"

// Models that keep their record in a file of their own, in the player's data folder.

// The interface through which the cloud save uses such a model, whatever the type of its record.
class IProxy_Storage_File
{
public:
	virtual ~IProxy_Storage_File() = default;
	virtual json::Any_Record GetRecord() = 0;
	virtual std::string Path() const = 0;
	virtual void Save() = 0;
	virtual void Reset() = 0;
	// Makes a fresh record and lets `fill` change it. The returned function puts it in place of the current one; the
	// file keeps the old record until the next Save.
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
		// False for a file with plain, readable JSON.
		bool encoded = true;
		// Makes the record of a new player. It is called each time, because the record may hold the current date.
		std::function<VOType()> fresh = [] { return VOType{}; };
	};

	// Reads the record from the file, or begins with the fresh one.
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
	// Returns once the file is written.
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
		// The cloud save leaves out absent values, so they must not keep what a fresh record has.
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
	// Called when the cloud save has replaced the record, to update what isn't part of it.
	virtual void OnReplaced() {}
	// Called after each Save, to tell the others.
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
