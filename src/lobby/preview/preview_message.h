#pragma once

#include "lobby/messages/personalized_messages.h"

// A player who looks at one book after another and begins none gets a message, at most once a day.
class Mediator_Book_Preview_Opening : public Mediator
{
public:
	static constexpr char Name[] = "Mediator_Book_Preview_Opening";
	explicit Mediator_Book_Preview_Opening(Facade& facade);

	// A message that is still waiting must not appear after the lobby is gone.
	void OnRemove() override { message.Stop(); }

	// The count begins anew.
	void OnChapterStarted() { _openedPreviewInRowCount = 0; }

	struct Payload : Broadcast_Vopa_Dto_Message
	{
		// After how many books.
		int opened_count = 0;

		static void Fields(auto&& field, auto& payload)
		{
			Broadcast_Vopa_Dto_Message::Fields(field, payload);
			field("opened_count", payload.opened_count);
		}
	};

private:
	void OnPreviewClosed();
	bool ShouldShowMessage() const;

	Handler_Personalized_Message_Broadcast _handler{facade, false};
	int _openedPreviewInRowCount = 0;
	Any_Task message;
};
