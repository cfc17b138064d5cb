/*
 * Runs a prize wheel whose icons are children of the wheel and turn with it. Entering the layer
 * loads the number of draws and the prizes. A draw is sent by lotteryBtnCb, getAwardCb credits the
 * prize and starts the turn, and showResult then opens the pop. drawing_ blocks a second draw in
 * the meantime, and end_ carries the wheel's position from one draw to the next.
 */
#include "Scenes/Countries/EuroHistory/CsLotteryLayer.h"

#include <cmath>
#include <numbers>
#include <utility>

#include "Base/Texts.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "engine/scene/actions.h"

bool CsLotteryLayer::init() {
  const Vec middle = size().middle();
  add(make<Sprite>("lo_cup.jpg"), middle, -2);
  add(make<Sprite>("lo_title.png"), middle.x, height() - 50)->setAnchor(0.5f, 1);
  addBackBar(*this);
  wheel_ = add(make<Sprite>("lo_bg.png"), middle + Vec{0, 20});
  add(GmControl::createButton("lo_btnStart.png", "lo_btnStart.png", {this, &CsLotteryLayer::lotteryBtnCb}),
      middle + Vec{0, -4})
      ->setName("draw");
  add(make<Sprite>("lo_textBg.png"), middle.x, 175);
  count_ = addText(*this, "", {middle.x, 175}, {.size = 30, .anchor = 0.5f});
  count_->setName("draws left");
  return true;
}

void CsLotteryLayer::onEnter() {
  SubLayer::onEnter();
  requestList();
}

void CsLotteryLayer::requestList() {
  request_.ask(this, &CsLotteryLayer::getLotteryListCb, &CsLotteryListModel::getCsLotteryList);
}

void CsLotteryLayer::onExit() {
  wheel_->stopActions();
  // The next draw counts on this position. An end of 360, for prize 1, gives 165 degrees, just
  // where the full turn would have stopped.
  if (end_) wheel_->setRotation(static_cast<float>(*end_ - 195));  // the angle at which the draw would have ended
  // The stopped actions no longer reach showResult, so the flag has to be cleared here.
  drawing_ = false;
  SubLayer::onExit();
}

void CsLotteryLayer::showCount(int count) {
  draws_ = count;
  count_->setText(texts::worldcup("leftCount", count));
}

void CsLotteryLayer::getLotteryListCb(CsLotteryListModel& model) {
  showCount(model.getLotteryCount());
  showAwards(model.lotteryDic);
}

void CsLotteryLayer::showAwards(const Dictionary<GoodsExVo>& awards) {
  constexpr float kRadius = 170, kScale = 0.5f;
  // The list is loaded on each entry, so the icons of the previous one are removed first.
  for (TapItem* icon : std::exchange(icons_, {})) icon->remove();
  for (int sort = 1; sort <= awards.count(); ++sort) {
    const GoodsExVo* award = awards.at(sort);
    const Ref<TapItem> icon =
        award ? goodsIcon(*award, {.counts = true, .tells = true, .over = "0-0"}) : Ref<TapItem>();
    if (!icon) continue;
    const float degrees = placeOf(sort), angle = degrees * std::numbers::pi_v<float> / 180;
    icon->setScale(kScale);
    // Tilted so that the icon is upright once it reaches the lowest point: prize 1 sits at 75
    // degrees and gets -165, which the wheel's 165 cancels.
    icon->setRotation(-degrees - 90);
    icons_.push_back(wheel_->add(icon, wheel_->size().middle() + Vec{std::cos(angle), std::sin(angle)} * kRadius));
  }
}

void CsLotteryLayer::lotteryBtnCb() {
  if (draws_ < 0) return requestList();
  if (draws_ <= 0) return void(CommonTip::show(texts::worldcup("notEnoughCont")));
  // The flag takes the outcome of the send, so a request that isn't sent leaves the button usable.
  if (!drawing_) drawing_ = request_.send(this, &CsLotteryLayer::getAwardCb, &CsLotteryListModel::getCsEuroAward);
}

CsLotteryLayer::Turn CsLotteryLayer::turnTo(int sort, std::optional<int> before) {
  // Prize 1 ends at 360, prize 2 at 330. A first draw of prize 1 turns 360 in its first two parts,
  // then 1260 and 705, in all 2325, or six rounds and 165 degrees. Prize 2 after it turns 360 +
  // 1080 + 690 = 2130, which leaves the wheel at 135.
  const int end = 360 - 30 * (sort - 1) % 360;
  return {static_cast<float>(1080 - before.value_or(180) + 360), static_cast<float>(end - (before ? 0 : 15) + 360),
          end};
}

void CsLotteryLayer::getAwardCb(CsLotteryListModel& model) {
  if (CommonTip::showFailure(model)) {
    drawing_ = false;
    return;
  }
  showCount(model.getLotteryCount());
  won_ = model.awardDic;
  // Credited before the wheel turns, so leaving during the turn costs the player only the pop.
  gainGoods(won_);
  const std::vector<long long> places = won_.keys();
  // The last key is the prize's place on the wheel. end_ still holds the previous draw here and
  // must be replaced only afterwards.
  const Turn turn = turnTo(places.empty() ? 0 : static_cast<int>(places.back()), end_);
  end_ = turn.end;
  wheel_->run(
      act::sequence({act::rotateBy(0.6f, 180), act::rotateBy(0.4f, 180), act::rotateBy(1, turn.third),
                     act::rotateBy(1, turn.fourth), act::delay(0.5f), act::call(this, &CsLotteryLayer::showResult)}));
}

void CsLotteryLayer::showResult() {
  // Without a pop nothing would report its closing, so the draw is finished here.
  if (won_.empty() || !PropertyPop::show(won_, {this, &CsLotteryLayer::handleEvent})) handleEvent();
}
