/*
 * Gives the contests' pops their common frame, and draws a candidate by the kind of its icon.
 */
#include "Scenes/Games/AllWayAlong/AWAPop.h"

#include "Util/Phone/AuditUtil.h"

// Has to succeed before form() or putList is used, since form_ is null until then.
bool AWAPop::setUpForm(std::string_view layout, std::string_view closeButton) {
  if (!setUp({.board = ""})) return false;
  form_ = Pop::addLayout(layout);
  form_->get<ImageView>("img_bg")->load("awaed_pop1.png");
  form_->get<ImageView>("img_list_bg")->load("awaed_pop2.png");
  auto* close = form_->get<Button>(closeButton);
  // Only the default button gets its pictures here; AWAVotePop loads its own for "btn3".
  if (closeButton == "closeBtn") close->load("close01_1t.png", "close01_2t.png", "close01_1t.png");
  close->onTap(this, &Pop::close);
  return true;
}

bool isPlayerIcon(int flagIcon) {
  constexpr int kLastFlag = 99999;
  // 99999 is still a flag, 100000 is a player.
  return flagIcon > kLastFlag;
}

void showCandidate(ImageView& head, int flagIcon, float playerScale, float flagScale) {
  const bool player = isPlayerIcon(flagIcon);
  head.load(player ? AuditUtil::getInstance()->getSmallCard(flagIcon) : formatted("%d.png", flagIcon));
  head.setScale(player ? playerScale : flagScale);
}
