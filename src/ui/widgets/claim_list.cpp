#include "ui/widgets/claim_list.h"

#include "platform/data/text.h"

static const Component_Class<Claim_Row> registered;

void Claim_Row::Parts(View_Parts& parts)
{
	parts("icon", icon);
	parts("amount", amountText);
	parts("text", taskText);
	parts("progress", progress);
	parts("remark", remark);
	parts("claimButton", claimButton);
	parts("taken", taken);
}

void Claim_Row::Show(std::string_view reward, int amount, std::string_view text) const
{
	icon.SetPicture(LoadPicture("rewards/" + std::string(reward)));
	amountText.SetText(std::to_string(amount));
	taskText.SetText(text);
}

void Claim_Row::ShowProgress(int done, int wanted, bool isTaken, std::function<void()> claim) const
{
	const bool isDone = done >= wanted;
	progress.SetValue(float(done) / float(std::max(wanted, 1)));
	progress.SetActive(!isDone);
	remark.SetText(Format("{0}/{1}", done, wanted));
	remark.SetActive(!isDone);
	claimButton.SetActive(isDone && !isTaken);
	claimButton.OnTap(std::move(claim));
	taken.SetActive(isTaken);
}
