// Prizes for days of recharging, one after the other.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Model/Offers/Funds/LuxurySignModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Effects/Invite.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pages/MixedRowList.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Util/Tips/TipUtil.h"

namespace {

// Greys the children that exist at the time of the call; nodes added later keep their colours.
void greyWithAll(Node& node) {
  node.setGrey(true);
  for (const Ref<Node>& child : node.children()) greyWithAll(*child);
}

// next_ is the index of the first day not yet claimed, and count_ the number of days reached;
// together they decide how a day looks. The list calls showGroup() for a row, which calls
// showDay() for its five places. A claim runs from signInCallback() through onGetSignInActionCb()
// to setNextDayCanSign(), and next_ moves on only in that last step.
class ActivityLuxurySignLayer : public ActivityPanel {
 public:
  using ActivityPanel::ActivityPanel;

  bool init() override {
    constexpr float kFoot = 36;
    auto* head = add(make<ImageView>("luxury_top.png"));
    const float listTop = top() - head->height(), middle = width() / 2;
    head->setPosition(middle, top() - head->height() / 2);
    empty_ = add(make<ImageView>("emptylist.png"), Vec{middle, listTop - 40}, -1);
    empty_->setVisible(false);
    addAnchored(*this, make<ImageView>("hv_mask4.png"), {640, listTop + 20}, 1);
    timer_ = addClock({500, listTop + 20}, "luxury_end_time");
    timer_->setColor(colors::yellow);
    timer_->setLabAnchorPoint({1, 0.5f});
    list_ = add(make<MixedRowList>(Size{640, listTop - areaBottom() - kFoot},
                                   MixedRowList::Fill(this, &ActivityLuxurySignLayer::showGroup)),
                0, areaBottom() + kFoot);
    list_->setName("days");
    addBarStrip(*this);
    reached_ = addText(*this, texts::activity("luxury_sign_day", 0), {10, barLineY()}, {.color = colors::yellow});
    money_ = addText(*this, texts::activity("luxury_sign_money", 0), {630, barLineY()},
                     {.color = colors::yellow, .anchor = 1});
    addBarButton("torecharge", {this, &ActivityLuxurySignLayer::goToRecharge});
    addRuleButton({this, &ActivityLuxurySignLayer::guizeBtnCallback});
    return true;
  }

 private:
  static constexpr int kAcross = 5;
  static constexpr float kRowHeight = 255, kBetweenRows = 10;
  enum AwardStatus { Locked = 0, Ready = 1, Taken = 2 };

  int dayCount() const { return static_cast<int>(days_.size()); }

  void requestInfo() override {
    model_.ask(this, &ActivityLuxurySignLayer::onGetSignInDataCb, &LuxurySignModel::getSignInData);
  }

  void onGetSignInDataCb(LuxurySignModel& model) {
    count_ = model.getReached();
    // next_ serves as an index, so a negative number from the server counts as 0.
    next_ = std::max(model.getAwardNum(), 0);
    days_ = model.signList;
    empty_->setVisible(days_.empty());
    // Rounds up, so that 7 days give (7 + 4) / 5 = 2 rows. No days give no rows, and showGroup()
    // relies on having at least one day.
    list_->setRows((days_.size() + kAcross - 1) / kAcross, kRowHeight + kBetweenRows);
    timer_->setLeftTime(model.getRemainingTime());
    reached_->setText(texts::activity("luxury_sign_day", count_));
    money_->setText(texts::activity("luxury_sign_money", model.getSumMoney()));
    autoJumpToCurrent();
    bool ready = false;
    for (const auto& day : days_) ready |= day->getAwardStatus() == Ready;
    showDot(ready);
  }

  static void showDot(bool ready) { TipUtil::getInstance()->setLuxurySign(ready); }

  void autoJumpToCurrent() {
    // Drops a jump that is still waiting, so that several calls in a row end in one. It stops the
    // layer's other actions as well.
    stopActions();
    run(act::sequence({act::delay(0.1f), act::call(this, &ActivityLuxurySignLayer::jumpToCurrent)}));
  }

  void jumpToCurrent() {
    const float beyond = list_->innerSize().height - list_->height();
    const float down = static_cast<float>(next_ / kAcross) * (kRowHeight + kBetweenRows);
    // scrollTo() takes a percentage of the hidden height. With an inner height of 1590, a list of
    // 790 and next_ 7, the target is row 1: 100 * 265 / 800 is about 33. A list that fits needs no
    // jump, and the check also prevents a division by zero.
    if (beyond > 0) list_->scrollTo(100 * down / beyond, 0.5f);
  }

  // ---- a group of five days
  void showGroup(Widget& line, size_t index) {
    const int first = static_cast<int>(index) * kAcross;
    // A group opens when the days before it are both reached and claimed: the second one needs
    // count_ and next_ to be at least 5.
    const bool reached = count_ >= first && next_ >= first;
    auto* row = line.add(make<Panel>(640.0f, kRowHeight), 0, kBetweenRows);
    row->add(make<ImageView>("luxury_group.png"), 320, 122);
    if (reached)
      row->add(make<ImageView>(next_ < first + kAcross ? "luxury_group_title.png" : "luxury_group_title2.png"), 320,
               65);
    // Starting at -1 makes lit the number of arrows between lit days. With two days claimed and
    // the third next, three days are lit, lit ends at 2, and the first two arrows shine.
    int lit = -1;
    for (int i = 0; i < kAcross; ++i) {  // a short last row repeats the last day
      const int place = std::min(first + i, dayCount() - 1);
      const Vec at{75 + 120 * static_cast<float>(i), 180};
      lit += showDay(*row, place, at, reached);
      row->add(make<TextView>(texts::activity("luxury_day_num", days_[static_cast<size_t>(place)]->getDay()), 22.0f),
               Vec{at.x, 125}, 1);
    }
    for (int i = 0; i < kAcross - 1; ++i)
      row->add(make<ImageView>(i < lit ? "luxury_arrow_l.png" : "luxury_arrow_g.png"),
               135 + 120 * static_cast<float>(i), 180);
    if (!reached) row->add(make<ImageView>("luxury_unable.png"), Vec{320, 122}, 2);
  }

  // Returns whether the day is claimed, or is the next one.
  bool showDay(Widget& row, int place, Vec at, bool reached) {
    const LuxurySignVo& day = *days_[static_cast<size_t>(place)];
    const int status = day.getAwardStatus();
    // The position decides which day is next, not the status, so the next day may still be locked.
    const bool taken = status == Taken, next = !taken && place == next_;
    const std::vector<TapItem*> icons =
        showGoods(*row.addNode(make<Node>(), at.x, at.y), day.prop,
                  {.width = 75, .tappable = next || (!taken && reached), .origin = "2"});
    // A day without goods shows no icon but still counts for the arrows.
    if (icons.empty()) return taken || next;
    TapItem& icon = *icons.front();
    const Vec middle = icon.size().middle();
    if (!taken && !next) greyWithAll(icon);
    if (taken) icon.add(make<Sprite>("luxury_sign_ok.png"), middle);
    if (next) {
      icon.setName(formatted("day %d", day.getDay()));
      // Hands the status to signInCallback(). The tag is a copy, so the row must be built again
      // when the status changes; list_->refresh() in setNextDayCanSign() follows such a change.
      icon.setTag(status);
      icon.onTap(this, &ActivityLuxurySignLayer::signInCallback);
      icon.add(make<Sprite>("luxury_hl.png"), middle);
      if (status == Ready) pulse(icon, true, 1.1f, 0.5f, icon.scaleX());
    }
    return taken || next;
  }

  // ---- claiming the next day
  void signInCallback(Node* prize) {
    if (prize->tag() == Ready)
      model_.ask(this, &ActivityLuxurySignLayer::onGetSignInActionCb, &LuxurySignModel::getSignInAction);
    if (prize->tag() == Locked)
      CsCommonPop::show({}, texts::activity("luxury_sign_not"), {this, &ActivityLuxurySignLayer::goToRecharge});
  }

  void onGetSignInActionCb(LuxurySignModel& model) {
    // The day is marked at once, but next_ waits until gain() calls setNextDayCanSign(). claimed_
    // remembers the day, so that the callback can tell whether next_ has changed in between.
    if (next_ < dayCount()) days_[static_cast<size_t>(next_)]->setAwardStatus(Taken);
    claimed_ = next_;
    // Looks one day ahead, since next_ has not moved yet. With count_ 4 and next_ 2, 3 < 4 keeps
    // the dot; with next_ 3, 4 < 4 is false and it goes out.
    showDot(next_ + 1 < std::min(count_, dayCount()));
    gain(model.awardDic, {this, &ActivityLuxurySignLayer::setNextDayCanSign});
  }

  void setNextDayCanSign() {
    // Moving on regardless would skip a day, as next_ already comes from the new list.
    if (next_ != claimed_) return;  // a newer list has arrived
    ++next_;
    // The following day opens only if it has been reached and exists.
    if (next_ < std::min(count_, dayCount())) days_[static_cast<size_t>(next_)]->setAwardStatus(Ready);
    list_->refresh();
    // A multiple of five means that a group is complete, so the list moves on to the next one, if
    // there is one.
    if (next_ % kAcross == 0 && next_ < dayCount()) autoJumpToCurrent();
  }

  void guizeBtnCallback() {
    constexpr int kLuxuryRule = 24;
    CommonRulePop::show(kLuxuryRule);
  }

  // claimed_ starts at -1, which next_ cannot equal.
  int count_ = 0, next_ = 0, claimed_ = -1;
  std::vector<Ref<LuxurySignVo>> days_;
  ImageView* empty_ = nullptr;
  MixedRowList* list_ = nullptr;
  Label *reached_ = nullptr, *money_ = nullptr;
  CommonTimer* timer_ = nullptr;
  Pending<LuxurySignModel> model_;
};

const Door luxuryDoor{"ActivityLuxurySignLayer", [](int id) { return make<ActivityLuxurySignLayer>(id); }};

}  // namespace
