/*
 * Builds one row of the recharge list: icon, amount, price, description and buy button. The month
 * card's mark and countdown are laid over a finished row by a separate call, and are hidden
 * together when the time runs out.
 */
#include "Scenes/Shops/Store/StoreRechargeCell.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/CoinLabels.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Util/Phone/AuditUtil.h"
#include "engine/base/text.h"

namespace {

constexpr Color kPackGold{255, 216, 0};

}  // namespace

StoreRechargeCell::StoreRechargeCell(const Ref<RechargeVo>& pack, const Tap& buy) : Sprite("panel007.png") {
  const AuditUtil& audit = *AuditUtil::getInstance();
  setAnchor(0, 0);
  addIcon("propertybkg000.png");
  // The audit helper may choose the icon's name, and 714.png stands in when there is no such
  // picture.
  Sprite* icon = addIcon(GmControl::getImageNameOrDefault(audit.getRechangeIcon(pack->getIcon()), "714.png"));
  if (pack->getType() == RechargeVo::kDoubled) icon->add(make<Sprite>("double.png"), icon->size().middle());

  add(make<LabelCoin>(std::to_string(pack->getAmount()), 24.0f, Currency::Diamond), 123, 85)->setColor(colors::white);
  addText(*this, texts::worldrank("jiage", pack->getMoney()), {300, 85}, {.size = 24});
  addText(*this,
          pack->getType() == RechargeVo::kMonthCard ? audit.getRechangeDesc(pack->getDay(), pack->getLargess())
                                                    : texts::worldrank("desc0", pack->getLargess()),
          {123, 35}, {.size = 24, .color = kPackGold});

  auto* button = add(GmControl::createButton("goumai001_1t.png", "goumai001_2t.png", buy), 535, height() / 2);
  button->setName(formatted("buy pack %d", pack->getId()));
  button->setUserObject(pack);
}

Sprite* StoreRechargeCell::addIcon(const std::string& picture) {
  const auto icon = make<Sprite>(picture);
  // The left edge stays 10 from the row's edge whatever the picture's width: one 80 wide is
  // centred at 50.
  return add(icon, icon->width() / 2 + 10, height() / 2);
}

void StoreRechargeCell::showMonthCard(long long secondsLeft, int days) {
  // Everything below hangs on this one node, so that the end of the countdown can hide it in one
  // step.
  monthCard_ = add(make<Node>());
  const auto mark = make<Sprite>("cuxiao.png");
  monthCard_->add(mark, mark->width() / 2 + 10, height() / 2);
  monthCard_->add(make<Label>(texts::worldrank("cx_count", days), 18.0f, kPackGold), 600, height() / 2 - 43)
      ->setAnchor(1, 0.5f);
  auto* timer = monthCard_->add(make<CommonTimer>(), 500, height() / 2 - 40);
  timer->setColor(kPackGold);
  timer->setCustomFormat(texts::worldrank("mc_time"), CommonTimer::Days);
  timer->setTimeFontSize(15);
  // Set before the time, so that the callback is in place when the countdown starts.
  timer->onEnd({this, &StoreRechargeCell::onTimerEndCb});
  timer->setLeftTime(secondsLeft);
}
