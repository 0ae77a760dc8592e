/*
 * Connects a row to its view and turns two numbers into a bar and a count.
 */
#include "ui/widgets/claim_list.h"

#include "platform/data/text.h"
#include "platform/scene/view.h"

static const Component_Class<Claim_Row> registered;

void Claim_Row::Parts(View_Parts& parts)
{
	parts("line", line);
	parts("picture", picture);
	parts("reward", rewards);
	parts("title", title);
	parts("text", text);
	parts("countdown", countdown);
	parts("progress", progress);
	parts("remark", remark);
	parts("claimButton", claimButton);
	parts("taken", taken);
}

void Claim_Row::ShowProgress(int done, int wanted, bool isTaken, std::function<void()> claim) const
{
	// Avoids a division by zero; 0 of 0 is shown as "0/1".
	wanted = std::max(wanted, 1);
	progress.SetValue(float(done) / float(wanted));
	// The count stops at the goal, so 7 of 5 reads "5/5".
	remark.SetText(Format("{0}/{1}", std::min(done, wanted), wanted));
	taken.SetActive(isTaken);
	claimButton.OnTap(std::move(claim));
}
