#pragma once

#include "core/storage/storage_file.h"
#include "lobby/pages/navigation_bar.h"
#include "net/mail_packets.h"
#include "shop/purchase_records.h"

// What the phone knows about a letter.
struct VO_Mail_State_Info
{
	int UniqueId = 0;
	// Only for letters without rewards. For the others, the wallet knows whether they were claimed.
	bool IsReceived = false;
	bool IsReaded = false;
	// None for a letter that never expires. Counted from the first time that the phone sees the letter.
	Stored_Date expires;

	static void Fields(auto&& field, auto& letter)
	{
		field("UniqueId", letter.UniqueId);
		field("IsReceived", letter.IsReceived);
		field("IsReaded", letter.IsReaded);
		field("ExpiredDateTicks", letter.expires);
	}
};

struct VO_Mail_State
{
	std::vector<VO_Mail_State_Info> letters;

	static void Fields(auto&& field, auto& state) { field("_mailInfos", state.letters); }
};

struct MailBoxData
{
	int UniqueID = 0;
	std::string Title = {};
	std::string Message = {};
	// In seconds; 0 for ever.
	int ExpiredDate = 0;
	std::vector<VO_Purchase_Item> rewards = {};
};

// The player's letters: those of the server, and the one that welcomes him.
class Proxy_Mail : public Proxy_Storage_File<VO_Mail_State>, public Navigation_Number
{
public:
	static constexpr char Name[] = "Proxy_Mail";
	static constexpr int DefaultMaxMailCount = 50;
	static constexpr Topic<> OnMailReceived{"OnMailReceived"};
	explicit Proxy_Mail(Facade& facade) : Proxy_Storage_File(Name, facade, {.file = "ml"}) {}

	// Fetches the letters, unless those of this player are already loaded in his language.
	void Initialize();
	void Fill(std::vector<MailBoxData> mails);
	// Those that he hasn't taken yet come first, then the latest.
	std::vector<MailBoxData> GetMails() const;
	bool IsReadMail(int id) const;
	// Also true when he claimed the letter on another phone.
	bool IsMailReceived(int id) const;
	// When it expires; none for a letter that never does.
	Date GetCountdown(int id) const;

	void ReadMail(int id);
	// Gives what the letter brings, only once per player.
	void ReceiveMail(const MailBoxData& mail);
	// The letters that he hasn't opened. None until they are there.
	std::optional<int> NumberForBar() const override;

private:
	Task<> Fetch(std::string wanted);
	bool IsMailExpired(int id) const;
	VO_Mail_State_Info& StateOf(int id);

	std::vector<MailBoxData> MailDatas;
	// The language of the letters, and the id of the player to whom they belong.
	std::string language;
	std::string player;
	bool isFilled = false;
};
