/*
 * Picks the text and buttons of the reset dialog from the resets already used and the VIP level,
 * and also shows a brief notice that closes by itself. The callback runs only when an offer is
 * confirmed.
 */
#include "Scenes/Matches/Career/PlayerCareerPop.h"

#include "Base/Texts.h"
#include "Data/Club/UserVip.h"
#include "Util/Team/UserData.h"

PlayerCareerPop* PlayerCareerPop::show(int resetCount, int totalResetCount, const PopCallback& yes) {
  auto* pop = Pop::show<PlayerCareerPop>();
  if (!pop) return nullptr;
  pop->yes_ = yes;
  UserVip& vips = *UserVip::getInstance();
  // With one of three resets used, the text names the price of the second one and says that two
  // are left.
  if (resetCount < totalResetCount) {
    pop->addMessage(
        texts::popup("vipreset0", vips.getDiamondWithResetCount(resetCount + 1), totalResetCount - resetCount));
    pop->addOkAndCancel({pop, &PlayerCareerPop::confirm}, {pop, &Pop::close});
    return pop;
  }
  // The highest level is tested first, so its text appears there even if no resets are allowed at
  // all.
  const bool isHighest = user().teamInfo.getVip() >= vips.getMaxVip();
  pop->addMessage(texts::popup(isHighest ? "vipreset2" : totalResetCount > 0 ? "vipreset1" : "notvip"));
  pop->addOk({pop, &Pop::close});
  return pop;
}

PlayerCareerPop* PlayerCareerPop::show(const char* note) {
  auto* pop = Pop::show<PlayerCareerPop>();
  if (!pop) return nullptr;
  pop->addMessage(note ? note : texts::popup("manxing"));
  pop->closeAfter(1);
  return pop;
}

void PlayerCareerPop::addMessage(const std::string& text) {
  Label* message = addText(text, 22, board()->width() / 2, board()->height() - 100);
  message->setAnchor(0.5f, 1);
  message->setName("message");
}

void PlayerCareerPop::confirm() {
  // Runs before close(), while the pop that holds yes_ still exists.
  yes_();
  close();
}
