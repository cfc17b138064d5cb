/*
 * Runs the monthly sign-in calendar: it requests the month, draws the days in rows of five, and
 * lets the player sign today, make up missed days for diamonds and open boxes for reached day
 * counts. Each action goes out through model_; its callback books the goods, changes the local
 * copy in state_ or boxes_ and redraws, without requesting the month again. getDay() is both the
 * number of signed days and the index of the next one, so settle must run before it is raised and
 * activate after.
 */
#include "Scenes/Home/SignInPop.h"

#include <algorithm>

#include "Base/StringHelp.h"
#include "Control/Doors.h"
#include "Control/TapItem.h"
#include "Scenes/Common/CommonTip.h"
#include "Scenes/Common/CsCommonPop.h"
#include "Scenes/Home/GoodsPicture.h"
#include "Util/PropertyUtil.h"
#include "Util/TipUtil.h"
#include "Util/UserData.h"
#include "engine/scene/actions.h"

namespace {

const Door door{"SignInPop", [](int) { return Ref<Layer>(make<SignInPop>()); }};

constexpr size_t kColumns = 5;
// The add count is compared with kMostAgain by "greater than": at 4 activate still offers a missed
// day, at 5 it no longer does.
constexpr int kMostAgain = 4, kDiamonds = 714, kPriority = -129;
constexpr Color kBlue{0, 240, 255};

template <class... A>
std::string word(const char* key, const A&... values) {
  return format(StringHelp::get("activity.xml", key), values...);
}

// Repacks a day's type, id and number as goods, because goodsPicture takes a GoodsVo and not a
// calendar day.
Ref<GoodsVo> goodsOf(const SignIngData& day) {
  auto goods = make<GoodsVo>();
  goods->setGoodsType(day.getPropType());
  goods->setGoodsId(day.getPropId());
  goods->setGoodsNum(day.getPropNum());
  return goods;
}

// One round takes 1.2 seconds: four turns of 0.2 that end upright, then a rest of 0.4. It repeats
// forever, so showBoxes has to stop it.
act::Any shake() {
  return act::forEver(act::sequence({act::rotateTo(0.2f, 4), act::rotateTo(0.2f, -4), act::rotateTo(0.2f, 4),
                                     act::rotateTo(0.2f, 0), act::delay(0.4f)}));
}

}  // namespace

// Builds the fixed parts only. The labels stay empty and the calendar has no rows until
// onSignInDataCb brings the month.
bool SignInPop::init() {
  if (!setUp({.board = "signinpop.png", .priority = kPriority})) return false;
  Node& pop = *board();
  const float middle = pop.width() / 2;
  pop.add(make<Sprite>("signintitle.png"), middle, pop.height() - 42);
  addButton("signinclose.png", "signinclose.png", pop.width() - 20, pop.height() - 30,
            {static_cast<Pop*>(this), &Pop::close})
      ->setName("close");
  auto* host = pop.add(make<WidgetLayer>(kPriority - 1, false));
  calendar_ = host->add(make<ListView>(), 0, 235);
  calendar_->setSize(490, 480);
  pop.add(make<Sprite>("signintext.png"), 255, 200)->setScale(1.5f);
  const auto label = [&](float size, float x, float y, float anchor) {
    auto* text = pop.add(make<Label>("", size, kBlue), x, y);
    text->setAnchor(anchor, 0.5f);
    return text;
  };
  month_ = label(24, 175, 200, 1);
  count_ = label(24, 309, 200, 0.5f);
  missed_ = label(20, middle, 30, 0.5f);
  pop.add(make<Sprite>("signin_jin_02.png"), middle, 130);
  bar_ = host->add(make<LoadingBar>("signin_jin_011.png"), middle, 130);
  bar_->setPercent(0);
  // Tag i lets tapBox find the box in boxes_, and tag 100 + i lets showBoxes find the label under
  // it. Pictures count from 1, so box 0 shows signin_li_01.png.
  for (int i = 0; i < 4; ++i) {
    const float x = 130 + 90 * static_cast<float>(i);
    const std::string picture = format("signin_li_0%d.png", i + 1);
    ControlButton* box = addButton(picture, picture, x, 134, {this, &SignInPop::tapBox});
    box->setTag(i);
    box->setName(format("box %d", i + 1));
    boxButtons_.push_back(box);
    label(18, x, 84, 0.5f)->setTag(100 + i);
  }
  return true;
}

void SignInPop::onEnter() {
  Pop::onEnter();
  // These two notice names are the ones handed to CsCommonPop::show further down, which is how its
  // popups lead back to requestAdd and toRecharge.
  observe("SignInAddUpdateInfo", &SignInPop::requestAdd);
  observe("GotoRechargeLayer", &SignInPop::toRecharge);
  model_.send(this, &SignInPop::onSignInDataCb, &SignInModel::getSignInData);
}

void SignInPop::onSignInDataCb(SignInModel& model) {
  // Without a month only the message appears. No day cells exist then and boxes_ is still empty,
  // so tapBox stops at its range check before anything reads state_.
  if (!model.signInVo) return void(CommonTip::show(model.getMsg()));
  state_ = model.signInVo;
  // The order of the dictionary decides which button stands for which box.
  for (auto [place, award] : model.countAwardDic) boxes_.push_back(Ref<CountAwardVo>(&award));
  TipUtil::getInstance()->setSign(state_->getType());
  fillCalendar();
  showCounts();
  showBoxes();
  // With 15 days signed, the next one has index 15 and sits in the fourth row, so the list moves
  // to its end to bring the later rows into view.
  if (state_->getDay() >= 15) calendar_->scrollToEnd(0.3f);
}

// days_ holds raw pointers to nodes inside the rows, so both are emptied together. A month of 31
// days gives seven rows, and std::min ends the last one after a single day.
void SignInPop::fillCalendar() {
  calendar_->removeAll();
  days_.clear();
  for (size_t first = 0; first < state_->dayList.size(); first += kColumns) {
    auto* row = calendar_->append(make<Panel>(490.0f, 80.0f));
    for (size_t i = first; i < std::min(first + kColumns, state_->dayList.size()); ++i) addDay(*row, i);
  }
  // Once today is signed, the next open cell can only be a missed day, so the same flag chooses
  // between the two cases.
  activate(signedToday());
}

void SignInPop::addDay(Node& row, size_t index) {
  const Ref<SignIngData>& data = state_->dayList[index];
  Day day{.data = data};
  // Columns stand 80 apart: index 7 gives 7 % 5 + 1 = 3, so x is 240.
  day.holder = static_cast<Panel&>(row).addNode(make<Node>(), 80.0f * static_cast<float>(index % kColumns + 1), 38);
  day.goods = day.holder->add(goodsPicture(*goodsOf(*data), 70));
  // tapDay reads this tag back as the index into days_.
  day.goods->setTag(static_cast<int>(index));
  day.goods->setName(format("day %d", static_cast<int>(index) + 1));
  if (const int vip = data->getVipLevel(); vip >= 1 && vip <= 12)
    day.holder->add(make<Sprite>(format("db_vip_00%d.png", vip)), -18, 22)->setScale(0.7f);
  day.mask = day.holder->add(make<Sprite>("signinmask.png"));
  day.mask->setScale(0.7f);
  day.mask->add(make<Sprite>("signinok.png"), day.mask->size().middle());
  day.mask->setVisible(data->getStatus() == 1);
  day.again = day.holder->add(make<Sprite>("signin_buqian.png"));
  day.again->setVisible(false);
  days_.push_back(day);
}

// The next day to be signed: today, or a missed one for diamonds.
void SignInPop::activate(bool again) {
  // With 3 days signed, days_[3] is the next one. When every day is signed the index reaches the
  // size and there is nothing left to activate.
  const auto next = static_cast<size_t>(state_->getDay());
  if (next >= days_.size()) return;
  // A missed day exists only while getDay() is behind getNewDay(): with both at 10, nothing is
  // left to make up.
  if (again && (state_->getDay() >= state_->getNewDay() || state_->getAddCount() > kMostAgain)) return;
  Day& day = days_[next];
  day.again->setVisible(again);
  day.goods->setTouchPriority(kPriority - 2);
  day.goods->onTap(this, &SignInPop::tapDay);
  day.holder->run(act::forEver(act::sequence({act::scaleTo(0.5f, 1.1f), act::scaleTo(0.5f, 1)})));
}

// Marks the day at index getDay() as signed and ends its pulse. Callers must raise getDay()
// afterwards, or the following day would be marked instead.
void SignInPop::settle() {
  const auto done = static_cast<size_t>(state_->getDay());
  if (done >= days_.size()) return;
  Day& day = days_[done];
  day.data->setStatus(1);
  day.holder->stopActions();
  // The pulse can be cut off anywhere between 1 and 1.1, so the scale is put back by hand.
  day.holder->setScale(1);
  day.mask->setVisible(true);
  day.again->setVisible(false);
  day.goods->setTouchEnabled(false);
}

void SignInPop::showCounts() {
  // While today is unsigned it is not counted as missed: on day 10 with 7 signed, 10 - 7 - 1
  // leaves 2. After signing today, 10 - 8 - 0 is still 2.
  const int missed = state_->getNewDay() - state_->getDay() - !signedToday();
  month_->setText(std::to_string(state_->getMonth()));
  count_->setText(std::to_string(state_->getDay()));
  missed_->setText(word("SignInAddState", std::max(missed, 0), state_->getAddCount(), state_->getAddSumCount()));
}

void SignInPop::showBoxes() {
  bool waits = false;
  int most = 0;
  for (size_t i = 0; i < std::min(boxes_.size(), boxButtons_.size()); ++i) {
    CountAwardVo& box = *boxes_[i];
    ControlButton& button = *boxButtons_[i];
    // A box becomes ready here as soon as the signed days reach its count, so signing a day can
    // open one without a new request. Status 1 is ready and shakes, 2 is taken and gets another
    // picture.
    if (box.getStatus() == 0 && state_->getDay() >= box.getCount()) box.setStatus(1);
    // This runs after each action, so the old shake is stopped and the angle reset first.
    // Otherwise shakes would pile up, and a taken box could stay tilted.
    button.stopActions();
    button.setRotation(0);
    if (box.getStatus() == 1) button.run(shake());
    if (box.getStatus() == 2) button.setPicture(format("signin_li_1%d.png", static_cast<int>(i) + 1));
    waits |= box.getStatus() == 1;
    most = std::max(most, box.getCount());
    board()->child<Label>(100 + static_cast<int>(i))->setText(word("SignInGift", box.getCount()));
  }
  // The largest count stands for the full bar: with counts up to 25 and 10 days signed it shows 40
  // percent. Without boxes most stays 0, and the check avoids dividing by it.
  bar_->setPercent(most > 0 ? 100 * static_cast<float>(state_->getDay()) / static_cast<float>(most) : 0);
  // The flag is stored and the notice posted only when the answer to "is a box waiting" has
  // changed.
  if (waits == (TipUtil::getInstance()->getSignStatus() != 0)) return;
  TipUtil::getInstance()->setSignStatus(waits);
  notifications::post("tips");
}

void SignInPop::tapDay(Node* day) {
  if (days_[static_cast<size_t>(day->tag())].data->getStatus() == 1) return;
  // Until today is signed a tap signs today. After that the same tap is about making up a missed
  // day.
  if (!signedToday()) return void(model_.send(this, &SignInPop::onSignInActionCb, &SignInModel::getSignInAction));
  // With 2 days made up, 2 allowed now and 5 at most, left is 3 and the popup points to
  // recharging. With 1 made up, it asks about paying diamonds instead.
  const int left = state_->getMaxSumCount() - state_->getAddSumCount();
  if (state_->getAddCount() < state_->getAddSumCount())
    CsCommonPop::show("", word("SignInAddDes", state_->getReduDiamond()), "SignInAddUpdateInfo");
  else if (left < 1)
    CommonTip::show(word("SignInAddTip2"));
  else
    CsCommonPop::show("", word("SignInAddTip1", left, state_->getMaxSumCount()), "GotoRechargeLayer");
}

// Books the goods locally and then posts teaminfo. For a made-up day, entries with the id
// kDiamonds are skipped whatever their type; signing today books every entry.
void SignInPop::grant(const Dictionary<GoodsVo>& goods, bool withoutDiamonds) {
  for (auto [place, one] : goods)
    if (!withoutDiamonds || one.getGoodsId() != kDiamonds)
      PropertyUtil::updateProperty(one.getGoodsType(), one.getGoodsId(), one.getGoodsNum());
  notifications::post("teaminfo");
}

void SignInPop::onSignInActionCb(SignInModel& model) {
  if (CommonTip::showFailure(model)) return;
  grant(model.signInGoodsDic, false);
  // settle still needs the old day number, and activate the new one. Type 1 is what signedToday()
  // tests, so it is set before showCounts works out the missed days.
  settle();
  state_->setType(1);
  state_->setDay(state_->getDay() + 1);
  TipUtil::getInstance()->setSign(1);
  notifications::post("tips");
  activate(true);
  showCounts();
  showBoxes();
  CommonTip::show(word("lingqu"));
}

void SignInPop::requestAdd() { model_.send(this, &SignInPop::onSignInAddActionCb, &SignInModel::getSignInAddAction); }

void SignInPop::onSignInAddActionCb(SignInModel& model) {
  constexpr int kNoDiamonds = 302;
  // This code is handled before the general failure check, so that a lack of diamonds offers the
  // way to recharge and not just a message.
  if (model.getCode() == kNoDiamonds) return void(CsCommonPop::show("", word("qianyuetip3"), "GotoRechargeLayer"));
  if (CommonTip::showFailure(model)) return;
  grant(model.signInAddVo->goodsDic, true);
  settle();
  state_->setReduDiamond(model.signInAddVo->getReduDiamond());
  state_->setDay(state_->getDay() + 1);
  state_->setAddCount(state_->getAddCount() + 1);
  activate(true);
  showCounts();
  showBoxes();
  // Only when the allowed days are used up and the allowance has reached its maximum, such as 5 of
  // 5 with a maximum of 5, does the closing message replace the usual one.
  const bool more =
      state_->getAddCount() < state_->getAddSumCount() || state_->getAddSumCount() != state_->getMaxSumCount();
  CommonTip::show(word(more ? "lingqu" : "SignInAddTip2"));
}

void SignInPop::tapBox(Control* box) {
  box_ = static_cast<size_t>(box->tag());
  // Four buttons exist even if fewer boxes came or the month has not arrived yet.
  if (box_ >= boxes_.size()) return;
  const CountAwardVo& award = *boxes_[box_];
  if (award.getStatus() == 1)
    model_.send(this, &SignInPop::onBoxCb, &SignInModel::getSignInAwardAction, award.getId());
  else
    CommonTip::show(word(award.getStatus() == 2 ? "awardpop2" : "awardpop3", award.getCount()));
}

void SignInPop::onBoxCb(SignInModel& model) {
  if (CommonTip::showFailure(model)) return;
  for (auto [place, one] : model.awardGoodsDic)
    PropertyUtil::updateProperty(one.getGoodsType(), one.getGoodsId(), one.getGoodsNum());
  // Status 2 must be set before showBoxes, which then stops the shake, changes the picture and
  // clears the waiting flag if no other box is ready.
  boxes_[box_]->setStatus(2);
  showBoxes();
  notifications::post("teaminfo");
  CommonTip::show(word("lingqu"));
}

void SignInPop::toRecharge() {
  notifications::post("bottommenu", make<Box<int>>(27));
  close();
}
