#pragma once
#include "Scenes/Common/Boards/ClaimState.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Util/Phone/AuditUtil.h"
#include "engine/ui/widgets.h"

// What the screens of both glory roads share.
namespace glory {

constexpr const char* kOrigin = "4-7";  // number of the glory road as a source of goods

inline bool hasRealArt() {
  const AuditUtil& audit = *AuditUtil::getInstance();
  return audit.getAuditFlag() != 1 && audit.getResFlag() != 0;
}

inline void showRewardGoods(Node& on, const GoodsList& goods, Vec first, float step, size_t most = 0) {
  for (TapItem* icon :
       showGoods(on, goods, {.first = first, .width = 0, .step = step, .most = most, .origin = kOrigin}))
    icon->setScale(0.6f);
}

inline void showClaim(Button& button, ClaimState state) {
  button.load("lingqu001_1t.png", "lingqu001_2t.png",
              state == ClaimState::Locked ? "lingqu001_4t.png" : "lingqu001_3t.png");
  if (state != ClaimState::Unknown) button.setEnabled(state == ClaimState::Ready);
}

// Ticks one of two boxes. After that, only the other one can be tapped.
inline void chooseBox(CheckBox& chosen, CheckBox& other) {
  chosen.setSelected(true);
  chosen.setTouchable(false);
  other.setSelected(false);
  other.setTouchable(true);
}

}  // namespace glory
