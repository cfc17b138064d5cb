// The country that the club supports, with the awards of the day and for recharging.
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Players/PlayerCountry.h"
#include "Net/Pending.h"
#include "Scenes/Common/Effects/Invite.h"
#include "Scenes/Common/Events/ActivityPanel.h"
#include "Scenes/Common/Goods/GoodsRow.h"
#include "Scenes/Common/Labels/CommonTimer.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Festivals/NationalCountry/NationalCountryAwardPop.h"
#include "Scenes/Festivals/NationalCountry/NationalCountryChoosePop.h"
#include "Scenes/Festivals/NationalCountry/NationalCountryGameLayer.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Tips/TipUtil.h"

namespace {

// Draws the whole panel from one response, info_, and patches that response after a successful
// choice or claim before it asks the server again. Requests go through model_, and sent_ keeps
// what was asked, because chooseCb and awardCb read it from there. infoCb replaces info_ and
// redraws everything. Taps that lead to other screens set reloads_, so that wantsInfo() asks for a
// fresh response afterwards. Until the first response info_ is null, so the tap handlers that need
// it test it first.
class NationalCountryLayer : public ActivityPanel {
  using Model = NationalCountryModel;
  using User = NatianalCountryUserRespVo;
  using Award = NatianalCountryAwardListRespVo;

 public:
  using ActivityPanel::ActivityPanel;

  bool init() override {
    constexpr float kUnderStrip = 10;
    addGround("zwgjd_bg_1.jpg");
    layout_ = addLayout("NationalCountryLayer.json", {width() / 2, top() + kUnderStrip}, {0.5f, 1});
    awards_ = layout_->get("node_award");
    constexpr TimerLook kTimer{.size = 22, .inDays = true};
    timer_ = addLeftTimer(*layout_, {276, 771}, kTimer);
    timer_->setEndText(texts::activity("cc_show_time_0"));
    weekTimer_ = addLeftTimer(*awards_, {288, 136}, kTimer);
    weekTimer_->thenAsk({this, &NationalCountryLayer::weekTimerCb});
    layout_->get("btn_rule")->onTap(this, &NationalCountryLayer::ruleBtnCallback);
    layout_->get("btn_task")->onTap(this, &NationalCountryLayer::taskBtnCallback);
    layout_->get("btn_store")->onTap(this, &NationalCountryLayer::storeBtnCallback);
    layout_->get("img_select")->onTap(this, &NationalCountryLayer::choiceBtnCallback);
    layout_->get("node_country")->get("img_country")->onTap(this, &NationalCountryLayer::choiceBtnCallback);
    awards_->get("img_award")->onTap(this, &NationalCountryLayer::dayAwardCallback);
    // The slots share one callback, which tells them apart by the tag that refreshAward sets.
    for (int slot = 1; slot <= kSlots; ++slot) slotOf(slot).onTap(this, &NationalCountryLayer::rechargeAwardCallback);
    challenge_ = addBarButton("zhuweitiaozhan", {this, &NationalCountryLayer::challengeBtnEvent});
    award_ =
        add(GmControl::createImageButton("btn_text_jl.png", {this, &NationalCountryLayer::awardBtnEvent}), inBar(560));
    award_->setName("awards");
    choiceDot_ = layout_->addNode(make<TipItem>(), 396, 700);
    challengeDot_ = challenge_->add(make<TipItem>(), 250, 65);
    awardDot_ = award_->add(make<TipItem>(), 120, 65);
    return true;
  }

  // requestInfo gets no details of what was taken, so the whole response is asked for again
  // instead of being patched.
  void onEnter() override {
    ActivityPanel::onEnter();
    observe(NationalCountryAwardPop::kTaken, &NationalCountryLayer::requestInfo);
  }

 private:
  // Weeks count from 1: the challenge and the tasks are open in weeks 1 to 4. kWeek is seven days
  // in seconds.
  static constexpr int kSlots = 4, kPlayedWeeks = 4, kWeek = 604800;
  // The amount for the fourth recharge award; awards beyond it are shown one at a time.
  static constexpr int kLastOfFour = 648;

  // Slots are numbered from 1, like the layout's names award1 to award4. The widget is
  // dereferenced unchecked, so the number must lie in 1 to kSlots.
  Widget& slotOf(int number) const { return *awards_->get(formatted("award%d", number)); }

  // ---- requests and responses
  bool wantsInfo() const override { return !info_ || reloads_; }
  // The game layer and the pops hold the same info_ object, so a redraw also shows what they have
  // changed in it.
  void resumed() override { refreshView(); }
  void requestInfo() override { model_.ask(this, &NationalCountryLayer::infoCb, &Model::info, activityId()); }

  void infoCb(Model& model) {
    noteLoaded();
    // The price of a change depends on the week.
    if (info_ && choice_ && info_->getWeek() != model.respVo->getWeek()) choice_->close();
    info_ = model.respVo;
    // Cleared only when a response has arrived, so after a failed request wantsInfo() still
    // returns true.
    reloads_ = false;
    refreshView();
    // The timers are set only here, since the countdowns hold for the moment of the response.
    // Setting them in refreshView would turn them back to old values after each local change.
    showTimes();
  }

  // sent_ is overwritten only if ask() returns true, so the values that belong to a request still
  // open are kept.
  void requestChoose(int country) {
    if (model_.ask(this, &NationalCountryLayer::chooseCb, &Model::choice, activityId(), country)) sent_ = {0, country};
  }

  void chooseCb() {
    info_->userInfo.setCountryId(sent_.id);
    refreshAndAsk();
  }

  void requestAward(int type, int id) {
    if (model_.ask(this, &NationalCountryLayer::awardCb, &Model::award, activityId(), type, id)) sent_ = {type, id};
  }

  void awardCb(Model& model) {
    User& own = info_->userInfo;
    if (sent_.type == Model::Daily) own.setDayAward(User::Taken);
    // Taken ids are kept in one string, separated by #, which User::taken() reads. With "1#2" and
    // id 3 it becomes "1#2#3", and refreshRecharges then counts award 3 as taken.
    if (sent_.type == Model::Recharge) own.setRechargeAward(formatted("%s#%d", own.getRechargeAward(), sent_.id));
    gain(model.awardList);
    refreshAndAsk();
  }

  // Shows at once what the last request has changed, and requests the rest. If that fails, it is requested when the
  // panel opens again.
  void refreshAndAsk() {
    reloads_ = true;
    refreshView();
    requestInfo();
  }

  // ---- display
  void refreshView() {
    const User& own = info_->userInfo;
    // A country id below 1 means that none is chosen. With a country, week 4 is still open; in
    // week 5 the challenge and the tasks are off, while the store and the awards stay available.
    const bool chosen = own.getCountryId() >= 1, open = chosen && info_->getWeek() <= kPlayedWeeks;
    challenge_->setEnabled(open);
    award_->setEnabled(chosen);
    showEither("btn_task", "btn_task_gray", open);
    showEither("btn_store", "btn_store_gray", chosen);
    showEither("node_country", "node_empty", chosen);
    // This limits only the dot; choiceBtnCallback opens the pop in any week.
    const bool choosable = !chosen && info_->getWeek() <= NationalCountryChoosePop::kWeeks;
    choiceDot_->setShown(choosable);
    if (chosen) showCountry();

    // The free count grows with use: with a maximum of 3 and a count of 2 there is one free shot
    // left, and the dot shows.
    const bool plays = open && info_->awardInfo.getMaxFreeCount() > own.getFreeCount();
    const bool wins = own.getRankAward() == User::Ready ||
                      std::ranges::any_of(info_->awardInfo.scoreAwardList,
                                          [&](const Ref<Award>& award) { return own.takesScoreAward(*award); });
    challengeDot_->setShown(plays);
    awardDot_->setShown(wins);
    // This call also draws the slots, so it stands on its own. Inside the || chain below it would
    // be skipped whenever an earlier condition is true.
    const bool recharged = refreshRecharges();
    showGoodsOf(*awards_->get("img_award"), info_->awardInfo.dayAward);
    rock(*awards_->get("img_award"), own.getDayAward() == User::Ready, kRocking);
    awards_->get("img_get")->setVisible(own.getDayAward() == User::Taken);
    // The tip covers the three dots and also the daily and recharge awards, which have no dot
    // here. A new kind of claim has to be added to this condition too.
    TipUtil::getInstance()->setNationalCountryAwardTip(wins || choosable || plays || recharged ||
                                                       own.getDayAward() == User::Ready);
  }

  void showEither(const char* name, const char* otherwise, bool first) {
    layout_->get(name)->setVisible(first);
    layout_->get(otherwise)->setVisible(!first);
  }

  void showTimes() {
    const bool played = info_->getWeek() <= kPlayedWeeks, over = info_->getCountDown() < 1;
    showEither("Label_5", "Label_5_0", played || over);
    showEither("Label_36", "Label_36_0", played);
    // While play lasts, one week is taken off, so the timer ends with the play and not with the
    // week after it. In week 4 with 864000 seconds left it gets 259200, which is three days.
    timer_->setLeftTime(info_->getCountDown() - (played ? kWeek : 0));
    auto* caption = awards_->get<TextView>("txt_left");
    caption->setVisible(info_->getWeekCountDown() >= 1);
    caption->setText(texts::activity("NationalCountry0", info_->getWeek()));
    weekTimer_->setLeftTime(info_->getWeekCountDown());
  }

  // The caption names a week that is over, so it is hidden at once. infoCb brings it back with the
  // new number if the new week has time left.
  void weekTimerCb() {
    awards_->get("txt_left")->setVisible(false);
    requestInfo();
  }

  void showCountry() {
    const User& own = info_->userInfo;
    const ActivityNatianalCountryVo* country = info_->awardInfo.countryList.at(own.getCountryId());
    // A country that is not in the list leaves the node as it was.
    if (!country) return;
    auto* node = layout_->get("node_country");
    const int flag = PlayerCountry::getInstance()->getPlayerCountryIconById(own.getCountryId());
    node->get<ImageView>("img_country")->load(AuditUtil::getInstance()->getCountryImage(flag));
    node->get<TextView>("txt_hot")->setText(country->getScore());
    node->get<TextView>("txt_val")->setText(own.getScore());
    const int missing = calcNextScore(own.getScore());
    node->get<TextView>("tex_next")->setText(missing < 1 ? "" : texts::activity("NationalCountry1", missing));
  }

  // Relies on the list being sorted by rising getNeedNum(), as the first step above the score is
  // taken. With steps 100 and 300, a score of 120 gives 180 and a score of 100 gives 200. The
  // result 0 means that no step is left, and showCountry then empties the text.
  int calcNextScore(int score) const {
    for (const Ref<Award>& award : info_->awardInfo.scoreAwardList)
      if (award->getNeedNum() > score) return award->getNeedNum() - score;
    return 0;
  }

  // Returns whether a recharge award can be claimed.
  bool refreshRecharges() {
    const auto& all = info_->awardInfo.rechargeAwardList;
    const std::set<int> taken = User::taken(info_->userInfo.getRechargeAward());
    const int money = info_->userInfo.getSumMoney();
    // The first award in list order that is not taken decides what is shown, even if later ones
    // are taken.
    const auto next =
        std::ranges::find_if(all, [&](const Ref<Award>& award) { return !taken.contains(award->getId()); });
    auto* rate = awards_->get<TextView>("txt_recharge");
    auto* bar = awards_->get<LoadingBar>("progress_recharge");
    // The state for the case that all awards are taken: full bar, no slots, no numbers. It also
    // clears what an earlier call has shown; the cases below turn on what they need.
    rate->setVisible(false);
    bar->setPercent(100);
    for (int slot = 1; slot <= kSlots; ++slot) slotOf(slot).setVisible(false);
    if (next == all.end()) return false;

    bool waits = false;
    // Draws one award into a slot and notes in waits whether it can be claimed, so waits covers
    // just the awards shown.
    const auto show = [&](int slot, const Award& award, int before) {
      const bool isTaken = taken.contains(award.getId()), ready = !isTaken && money >= award.getNeedNum();
      refreshAward(slotOf(slot), award, isTaken ? User::Taken : ready ? User::Ready : 0, before);
      waits |= ready;
    };
    if ((*next)->getNeedNum() <= kLastOfFour) {
      for (size_t i = 0; i < all.size() && i < kSlots; ++i) show(static_cast<int>(i) + 1, *all[i], 0);
      // The bar runs towards the fourth amount: 324 of 648 gives 50. The long long product can't
      // overflow, and the division rounds down, so the bar isn't full too early.
      if (money < kLastOfFour) bar->setPercent(static_cast<float>(money * 100LL / kLastOfFour));
      return waits;
    }
    // From here on, amounts count from the award before. With that one at 648, the next at 1000
    // and 824 paid, span is 352 and done is 176, so the bar stands at 50 and the text reads
    // 176/352.
    const int before = next == all.begin() ? 0 : (*std::prev(next))->getNeedNum();
    const int span = (*next)->getNeedNum() - before, done = std::max(money - before, 0);
    show(kSlots, **next, before);
    // Once the span is reached, the bar keeps the 100 set above. The test also prevents a division
    // by zero if two awards need the same amount.
    if (done < span) bar->setPercent(static_cast<float>(done * 100LL / span));
    rate->setVisible(true);
    rate->setText(formatted("%d/%d", done, span));
    return waits;
  }

  // The tag must be renewed with each drawing, because the last slot shows different awards over
  // time and rechargeAwardCallback finds the award by it. The price is only the part beyond
  // before, so 1000 after 648 shows 352. State 0 shows neither the light nor the taken mark.
  void refreshAward(Widget& slot, const Award& award, int state, int before) {
    slot.setVisible(true);
    slot.setTag(award.getId());
    slot.get<TextView>("txt_price")->setText(texts::activity("price", award.getNeedNum() - before));
    auto* item = slot.get("item");
    showGoodsOf(*item->get("img_icon"), award);
    rock(*item, state == User::Ready, kRocking);
    slot.get("img_light")->setVisible(state == User::Ready);
    slot.get("img_get")->setVisible(state == User::Taken);
  }

  // Shows a single piece that takes no taps, as the daily award and the slots have tap handlers of
  // their own.
  static void showGoodsOf(Widget& picture, const Award& award) {
    showGoods(picture, award.propList, {.width = 76, .most = 1, .tappable = false, .origin = "2"});
  }

  // ---- taps; until the first response there is nothing to act on
  void ruleBtnCallback() {
    constexpr int kSupportRule = 151;
    CommonRulePop::show(kSupportRule);
  }
  void taskBtnCallback() {
    reloads_ = true;
    openScreen("DailyTaskLayer");
  }
  void storeBtnCallback() {
    reloads_ = true;
    openScreen("NationCountryStoreLayer");
  }
  // The pop only returns the chosen country, and the request is sent from here. choice_ is kept so
  // that infoCb can close the pop when the week changes.
  void choiceBtnCallback() {
    if (info_) choice_ = NationalCountryChoosePop::show({this, &NationalCountryLayer::requestChoose}, info_, parent());
  }
  void dayAwardCallback() {
    if (info_ && info_->userInfo.getDayAward() == User::Ready)
      requestAward(Model::Daily, info_->awardInfo.dayAward.getId());
  }
  // The conditions are tested again on the current info_, so a tap on an award that is taken or
  // not yet reached does nothing.
  void rechargeAwardCallback(Widget* slot) {
    if (!info_) return;
    const User& own = info_->userInfo;
    for (const Ref<Award>& award : info_->awardInfo.rechargeAwardList)
      if (award->getId() == slot->tag() && own.getSumMoney() >= award->getNeedNum() &&
          !User::taken(own.getRechargeAward()).contains(award->getId()))
        return requestAward(Model::Recharge, award->getId());
  }
  void challengeBtnEvent() {
    if (!info_) return;
    reloads_ = true;
    LayerController::getInstance()->pushSubLayer(make<NationalCountryGameLayer>(activityId(), info_));
  }
  void awardBtnEvent() {
    if (info_) NationalCountryAwardPop::show(info_, activityId(), parent());
  }

  static constexpr float kRocking = 15;

  Widget *layout_ = nullptr, *awards_ = nullptr;
  CommonTimer *timer_ = nullptr, *weekTimer_ = nullptr;
  ControlButton *challenge_ = nullptr, *award_ = nullptr;
  TipItem *choiceDot_ = nullptr, *challengeDot_ = nullptr, *awardDot_ = nullptr;
  Ref<NatianalCountryMainInfoRespVo> info_;
  bool reloads_ = false;  // whether the player has opened or done something that may have changed info_
  struct {
    int type, id;
  } sent_{};  // the award or the country in the open request
  // Doesn't keep the pop alive, so it has to be tested before use.
  Weak<Pop> choice_;
  Pending<Model> model_;
};

const Door nationalCountryDoor{"NationalCountryLayer", [](int id) { return make<NationalCountryLayer>(id); }};

}  // namespace
