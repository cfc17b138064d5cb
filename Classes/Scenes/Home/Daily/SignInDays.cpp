// The days of the sign-in calendar.
#include <algorithm>

#include "Base/Texts.h"
#include "Data/Names/Codes.h"
#include "Data/Names/Goods.h"
#include "Data/Names/Items.h"
#include "Model/Readers/Gained.h"
#include "Scenes/Common/Goods/GoodsPicture.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Home/Daily/SignInPop.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Helpers/Util.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/draw/armature.h"
#include "engine/scene/actions.h"
#include "engine/ui/scroll.h"

namespace {

// Builds the calendar and carries out both ways to sign: today for free, or a missed day for
// diamonds. getDay() of the state is the index in days_ of the next day to sign.
// setNextDayCanSignIn() makes that day tappable, touchDay() picks the request, and the reply adds
// the goods, settles the day and calls goOn() for the next one. settle() moves getDay() forward,
// so the goods must be added before it.
constexpr size_t kColumns = 5;
constexpr int kMostAgain = 4;
constexpr float kWidth = 70, kHeight = 35;

// Index 0 stands at 80 and index 4 at 400; index 5 is at 80 again, in the next row.
float columnOf(size_t index) { return 80 * static_cast<float>(index % kColumns + 1); }

GoodsExVo goodsOf(const SignIngData& day) {
  GoodsExVo goods(day.getPropType(), day.getPropId(), day.getPropNum());
  goods.setIcon1(day.getIcon1());
  goods.setIcon2(day.getIcon2());
  goods.setIcon3(day.getIcon3());
  return goods;
}

// Adds goods to the club. For a missed day the diamonds are left out, since the response has already set the club's new
// balance.
void gain(const Dictionary<GoodsVo>& gained, int kind, bool knowsDiamonds) {
  // The ids of players and equipment are not item ids, so one that equals item::kDiamond does not
  // mean diamonds there.
  const bool counts = kind != goods::kPlayer && kind != goods::kEquipment;
  for (auto [place, one] : gained)
    if (!(knowsDiamonds && counts && one.getGoodsId() == item::kDiamond)) ownGained(one, kind);
}

}  // namespace

Node* SignInPop::addRow() { return calendar_->append(make<Panel>(490.0f, 80.0f)); }

// Shows the days of the month without rewards, until the response brings these.
void SignInPop::showEmptyMonth() {
  TimeVo now;
  Util::getTime(SchedulerUtil::getInstance()->serverTime, now);
  // The days are the difference between the values for the next month and for this one.
  const int days = Util::isMon(now.getYear(), now.getMonth() + 1) - Util::isMon(now.getYear(), now.getMonth());
  Node* row = nullptr;
  for (size_t i = 0; i < static_cast<size_t>(days); ++i) {
    // A row begins at each multiple of 5, so 31 days take 7 rows, the last with a single day.
    if (i % kColumns == 0) row = addRow();
    auto place = make<Sprite>("propertybkg000.png");
    place->setScale(kWidth / place->width());
    static_cast<Panel*>(row)->addNode(place, columnOf(i), kHeight);
  }
}

void SignInPop::fillCalendar() {
  calendar_->removeAll();
  // The days point to nodes of the calendar that have just been removed, so both are emptied
  // together.
  days_.clear();
  Node* row = nullptr;
  for (size_t i = 0; i < state_->dayList.size(); ++i) {
    if (i % kColumns == 0) row = addRow();
    addDay(*row, i);
  }
  // If today is signed already, the next day can only be a missed one.
  setNextDayCanSignIn(signedToday());
}

void SignInPop::addDay(Node& row, size_t index) {
  Day day{.data = state_->dayList[index]};
  // The slot is a node of its own for the pulse and the final scale, so the scale of the picture
  // inside is not touched.
  day.slot = static_cast<Panel&>(row).addNode(make<Node>(), columnOf(index), kHeight);
  day.goods = day.slot->add(goodsPicture(goodsOf(*day.data), kWidth));
  // touchDay() finds the day by this tag, so it must be the day's index in days_.
  day.goods->setTag(static_cast<int>(index));
  day.goods->setName(formatted("day %d", static_cast<int>(index) + 1));
  Node& goods = *day.goods;
  const Vec middle = goods.size().middle();
  // Levels outside 1 to 12 get no badge. The zeros are fixed, so level 12 loads "db_vip_0012.png".
  if (const int vip = day.data->getVipLevel(); vip >= 1 && vip <= 12) {
    auto badge = make<Sprite>(formatted("db_vip_00%d.png", vip));
    goods.add(badge, badge->width() / 2 - 5, goods.height() - badge->height() / 2 + 5);
  }
  day.mask = goods.add(make<Sprite>("signinmask.png"), middle);
  day.mask->add(make<Sprite>("signinok.png"), day.mask->size().middle())->setName("tick");
  day.mask->setVisible(day.data->getStatus() == 1);
  day.again = goods.add(make<Sprite>("signin_buqian.png"), middle);
  day.again->setVisible(false);
  day.light = goods.add(make<Armature>("cardEft"), middle);
  day.light->setVisible(false);
  days_.push_back(day);
}

// Marks the day that can be signed next: today, or a missed day, which costs diamonds.
void SignInPop::setNextDayCanSignIn(bool again) {
  const auto next = static_cast<size_t>(state_->getDay());
  // When the whole month is signed, the index is past the end and there is nothing to mark.
  if (next >= days_.size()) return;
  // A missed day must lie before getNewDay(): with getDay() 3 and getNewDay() 5 the day at index 3
  // is marked, with 5 and 5 none. A count of 4 days made up still allows a mark, 5 does not.
  // Today's own sign-in skips these checks.
  if (again && (state_->getDay() >= state_->getNewDay() || state_->getAddCount() > kMostAgain)) return;
  Day& day = days_[next];
  day.again->setVisible(again);
  day.light->setVisible(true);
  day.light->play("anim", 1);
  day.goods->setTouchPriority(buttonPriority());
  day.goods->onTap(this, &SignInPop::touchDay);
  // One pulse takes a second, and it goes on until settle() stops it.
  day.slot->run(act::forEver(act::sequence({act::scaleTo(0.5f, 1.1f), act::scaleTo(0.5f, 1)})));
}

// Marks the next day as signed, with a tick that comes down like a stamp.
void SignInPop::settle(float width) {
  // The index is kept before the state moves on, as the rest works on the day just signed.
  const auto done = static_cast<size_t>(state_->getDay());
  state_->setDay(state_->getDay() + 1);
  if (done >= days_.size()) return;
  Day& day = days_[done];
  day.data->setStatus(1);
  // The pulse has to stop first, or it would go on changing the scale set next. A width of 78
  // gives a scale of about 1.11, and kWidth gives 1.
  day.slot->stopActions();
  day.slot->setScale(width / kWidth);
  day.again->setVisible(false);
  day.light->stop();
  day.light->setVisible(false);
  day.goods->setTouchEnabled(false);
  day.mask->setVisible(true);
  Node* tick = day.mask->find("tick");
  tick->setScale(2.6f);
  tick->run(act::easeIn(act::scaleTo(0.2f, 1), 2));
}

void SignInPop::touchDay(Node* day) {
  // A day that is signed already sends nothing.
  if (days_[static_cast<size_t>(day->tag())].data->getStatus() == 1) return;
  if (signedToday())
    signInAddCallback();
  else
    signInCallback();
}

void SignInPop::signInCallback() { model_.ask(this, &SignInPop::onSignInActionCb, &SignInModel::getSignInAction); }

void SignInPop::signInAddCallback() {
  // Days that can be made up now lead to the confirmation with the price. Otherwise left decides:
  // with a maximum of 5, a sum of 2 and 2 days made up, 3 more can be opened and a recharge is
  // offered; with a sum of 5 nothing is left and only a tip appears.
  const int left = state_->getMaxSumCount() - state_->getAddSumCount();
  if (state_->getAddCount() < state_->getAddSumCount())
    CsCommonPop::show("", texts::activity("SignInAddDes", state_->getReduDiamond()), {this, &SignInPop::requestAdd});
  else if (left < 1)
    CommonTip::show(texts::activity("SignInAddTip2"));
  else
    CsCommonPop::offerRecharge(texts::activity("SignInAddTip1", left, state_->getMaxSumCount()));
}

void SignInPop::onSignInActionCb(SignInModel& model) {
  const auto today = static_cast<size_t>(state_->getDay());
  // The goods are added only if the sign-in was not noted before. The check has to come before
  // setSign(1), and the day is read before settle() moves on.
  if (today < days_.size() && TipUtil::getInstance()->getSign() != 1)
    gain(model.signInGoodsDic, days_[today].data->getPropType(), false);
  TipUtil::getInstance()->setSign(1);
  state_->setType(1);
  settle(78);
  goOn();
  CommonTip::show(texts::activity("lingqu"));
}

void SignInPop::requestAdd() { model_.send(this, &SignInPop::onSignInAddActionCb, &SignInModel::getSignInAddAction); }

void SignInPop::onSignInAddActionCb(SignInModel& model) {
  // Missing diamonds are handled before the other failures, because this pop leads to the
  // recharge.
  if (model.getCode() == code::kNoDiamonds)
    return void(CsCommonPop::show("", texts::activity("qianyuetip3"), {this, &SignInPop::toRecharge}));
  if (CommonTip::showFailure(model)) return;
  const auto missed = static_cast<size_t>(state_->getDay());
  // The last argument is true, so diamonds among the goods are not added a second time.
  if (missed < days_.size()) gain(model.signInAddVo->goodsDic, days_[missed].data->getPropType(), true);
  state_->setReduDiamond(model.signInAddVo->getReduDiamond());
  // Raised before goOn(), which decides by this count whether another missed day can be marked.
  state_->setAddCount(state_->getAddCount() + 1);
  settle(kWidth);
  goOn();
  // False only when the days made up have reached the sum and the sum has reached the maximum, as
  // with 5, 5 and 5. Then the tip says that no more can be made up.
  const bool more =
      state_->getAddCount() < state_->getAddSumCount() || state_->getAddSumCount() != state_->getMaxSumCount();
  CommonTip::show(texts::activity(more ? "lingqu" : "SignInAddTip2"));
}

void SignInPop::goOn() {
  // Both callers have just signed a day, so the next one can only be a missed day.
  setNextDayCanSignIn(true);
  showCounts();
  setCountAwardData();
  autoJump();
}
