/*
 * Runs the fans' task from order to award. A reply to request() fills state_, and fensiInfoCb
 * picks the panel for the running task, the awards or the order. While ordering, state_.order
 * holds the player's choice, requestedOrder_ the one being priced and priced_ the one whose quote
 * is on screen; fsCost and fsCostCb repeat until the three agree. While a task runs, updateFsTime
 * ticks each second and asks the server again from time to time. Every other panel calls leave()
 * first to stop these ticks.
 */
#include "Scenes/Home/Delegation/FansClerkService.h"

#include "Base/Texts.h"
#include "Control/TapItem.h"
#include "Model/Readers/Balances.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "Scenes/Home/Help/HelpCounter.h"
#include "Scenes/Home/Help/HelpPanels.h"
#include "Scenes/Home/Help/HelpSelectLevelPop.h"
#include "Scenes/Home/Help/HelpTexts.h"
#include "Scenes/Home/Help/NewHelpPop.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Helpers/ClockText.h"
#include "Util/Helpers/Util.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

constexpr int kFansTaskTypes = 3, kUsualFansTask = 3;
constexpr int kFansSwitchType = 64, kFansAwardSection = 100;
// 300 ticks of one second are five minutes between refreshes. 86399 is 24 * 3600 - 1, the
// countdown's start for a new day.
constexpr int kFansRefreshTicks = 300, kLastSecondOfDay = 86399;

const AssistantService::Entry fansClerkEntry{AssistantService::kFans, std::type_identity<FansClerkService>()};

std::string fansTaskName(int type) { return texts::newhelp(formatted("fs_clerk_type%d", type)); }

// Returns whether it is around midnight, when the server closes the day's accounts.
bool isDayChanging() {
  TimeVo now;
  Util::getTime(SchedulerUtil::getInstance()->serverTime, now);
  // Covers 23:55:00 to 00:05:59: 23:54 gives false, 00:05 true and 00:06 false.
  return (now.getHour() == 23 && now.getMinute() >= 55) || (now.getHour() == 0 && now.getMinute() <= 5);
}

}  // namespace

void FansClerkService::select() {
  TipUtil::getInstance()->setFensiHelpTip(0);
  request();
}

void FansClerkService::fensiInfoCb(FansClerkModel& model) {
  takeOver(model);
  showAwardTip(false);
  // A closed or unused service ends with a message and leaves the entry unmarked and the panels as
  // they are.
  if (state_.getLevel() < 1) return helpToast("fs_not_open");
  if (state_.getSweepStatus() == ClerkJobVo::kUnused) return helpToast("help_common_tip");
  pop().updateItemStaus(kFans);
  // The running task is tested first because awards can already wait while it runs. Tested the
  // other way round, such a task would be shown as finished.
  if (state_.runs())
    showTask();
  else if (state_.awardWaits())
    showAwards();
  else if (state_.rests())
    showOrder();
}

void FansClerkService::takeOver(const FansClerkModel& model) {
  state_ = model.fsMainInfo;
  // An order without a type gets type 3. This must precede the copy into priced_, or the two
  // orders would differ before the player has changed anything.
  if (state_.order.type == 0) state_.order.type = kUsualFansTask;
  priced_ = state_.order;
}

bool FansClerkService::asksForClerk() const {
  // A true result means that the clerk is missing and the player has been told, so callers just
  // stop.
  const bool missing = state_.order.clerkId < 1;
  if (missing) helpToast("fs_clerk_tip");
  return missing;
}

void FansClerkService::showPrices(Widget& holder) const {
  const auto showOne = [&](const char* label, const char* sign, int price, long long owned) {
    TextView& number = *holder.get<TextView>(label);
    number.setText(Util::getFourDig(price));
    // Owning exactly the price is enough: 100 owned for a price of 100 is green, 99 is red.
    number.setColor(owned < price ? kTooDear : kGood);
    // The sign is placed after the text is set, because the width of the number decides where it
    // goes.
    placeBehind(*holder.get(sign), number, 2);
  };
  showOne("lab_need1", "img_coin", state_.quote.getRedueCoin(), user().teamInfo.getCoin());
  showOne("lab_need2", "img_diamond", state_.quote.getRedueDiamond(), user().teamInfo.getDiamond());
}

// ---- the order

void FansClerkService::wireOrder(Widget& panel) {
  orderBlock_ = panel.get("title1");
  head_ = ClerkHead(*orderBlock_->get<ImageView>("con1"));
  orderBlock_->get("con1")->onTap(this, &FansClerkService::selectClerkBtnCb);
  orderBlock_->get("con2")->onTap(this, &FansClerkService::selectTypeBtnCb);
  counter_ = HelpCounter::on(
      *orderBlock_->get("con3"), pop().buttonPriority(),
      [this]() -> std::optional<HelpCounter::Limit> {
        // An empty result refuses the change of the count. The maximum is read from state_ on each
        // call, so it follows the latest quote.
        if (asksForClerk()) return {};
        return HelpCounter::Limit{state_.quote.getMaxCount(), "fs_fresh_tip2", "fs_fresh_tip1"};
      },
      [this](int count) {
        state_.order.refreshCount = count;
        // No request is needed for a count that is already priced. If the count goes from 3 to 5
        // and back to 3 while 5 is being priced, nothing is sent here, but fsCostCb sees the
        // difference and asks for 3.
        if (count != priced_.refreshCount) fsCost();
      });
  orderBlock_->get<CheckBox>("box")->onChange(this, &FansClerkService::fsCheckBoxCb);
  orderBlock_->get<ImageView>("img_coin")->load("coin.png");
  panel.get("btn_saodang")->onTap(this, &FansClerkService::fsSaodangBtnCb);
  panel.get("cost")->get<ImageView>("icon2")->load(kCardPicture);
}

void FansClerkService::showOrder() {
  leave();
  Widget& panel = panels().show("helpPanel14.json", {this, &FansClerkService::wireOrder});
  head_.show(state_.order.clerkId);
  orderBlock_->get("con2")->get<TextView>("lab_des")->setText(fansTaskName(state_.order.type));
  counter_->show(state_.order.refreshCount);
  counter_->setTypable(state_.order.clerkId > 0);
  // Both panels have their own box. The pointer moves to the visible one, so a late reply to the
  // switch updates the right box.
  switchBox_ = orderBlock_->get<CheckBox>("box");
  showSwitch();
  TextView& cards = *panel.get("cost")->get<TextView>("num2");
  cards.setText(state_.getCostCardNum());
  cards.setColor(state_.getCardNum() < state_.getCostCardNum() ? kTooDear : kGood);
  showQuote();
}

void FansClerkService::showQuote() {
  showPrices(*orderBlock_);
  TextView &fans = *orderBlock_->get<TextView>("lab_add1"), &coins = *orderBlock_->get<TextView>("lab_add2");
  fans.setText(Util::getFourDig(state_.quote.getAwardFans()) + texts::newhelp("fs_add1"));
  coins.setText(Util::getFourDig(state_.quote.getAwardCoin()) + texts::newhelp("fs_add2"));
  placeBehind(coins, fans, 10);
}

void FansClerkService::selectClerkBtnCb() {
  chooseClerks(kFansDuty, {state_.order.clerkId}, {this, &FansClerkService::selectClerkCb});
}

void FansClerkService::selectClerkCb(const ClerkIds& clerks) {
  state_.order.clerkId = clerks.front();
  head_.show(clerks.front());
  counter_->setTypable(true);
  fsCost();
}

void FansClerkService::selectTypeBtnCb(Widget* button) {
  if (asksForClerk()) return;
  std::vector<HelpChoice> choices;
  for (int type = 1; type <= kFansTaskTypes; ++type) choices.push_back({type, fansTaskName(type)});
  HelpSelectLevelPop::show(HelpSelectLevelPop::kWideNames, *button, state_.order.type, std::move(choices),
                           {this, &FansClerkService::selectTypeCb});
}

void FansClerkService::selectTypeCb(const HelpChoice& type) {
  state_.order.type = type.id;
  orderBlock_->get("con2")->get<TextView>("lab_des")->setText(type.name);
  fsCost();
}

void FansClerkService::fsCost() {
  // requestedOrder_ changes only if the request was sent. A change that could not be sent stays in
  // state_.order, where fsCostCb finds it.
  if (model_.send(this, &FansClerkService::fsCostCb, &FansClerkModel::getFsCost, state_.order))
    requestedOrder_ = state_.order;
}

void FansClerkService::fsCostCb(FansClerkModel& model) {
  if (CommonTip::showFailure(model)) {
    // Falls back to the last priced order, so the choices match the quote still held in state_.
    // Changes made since the request are dropped too.
    state_.order = priced_;
    return showOrder();
  }
  // The quote belongs to the requested order, not to the current choice. If 4 was requested and
  // the player has moved on to 6, 4 counts as priced and 6 is requested below.
  priced_ = requestedOrder_;
  state_.quote = model.fsMainInfo.quote;
  showQuote();
  if (state_.order != requestedOrder_) fsCost();  // the player has changed the order since the request
}

void FansClerkService::fsSaodangBtnCb() {
  // Sends the order whose price is on screen, not a newer choice still waiting for its price.
  if (!asksForClerk()) model_.ask(this, &FansClerkService::fsTaskCb, &FansClerkModel::getFsTask, priced_);
}

void FansClerkService::fsTaskCb(FansClerkModel& model) {
  takeOver(model);
  // Read after takeOver, so the amount is the one quoted in this reply.
  spendDiamonds(state_.quote.getRedueDiamond());
  showTask();
}

// ---- the daily repetition

void FansClerkService::fsCheckBoxCb(Widget*, CheckBox::Event event) {
  // The tapped box has changed by itself, so showSwitch puts it back. While a request waits,
  // switchingOn_ must keep its value, as switchedCb stores it as the new state.
  if (switch_.waiting() || asksForClerk()) return showSwitch();
  switchingOn_ = event == CheckBox::Event::Selected;
  if (switchingOn_)
    switch_.send(this, &FansClerkService::switchedCb, &DelegationModel::getOpenDel, kFansSwitchType, 1, 1,
                 std::to_string(state_.order.clerkId));
  else
    switch_.send(this, &FansClerkService::switchedCb, &DelegationModel::getCloseDel, kFansSwitchType, 0);
}

void FansClerkService::switchedCb(DelegationModel& model) {
  if (!CommonTip::showFailure(model)) state_.setAutoAssigned(switchingOn_);
  showSwitch();
}

// ---- the running task

void FansClerkService::wireTask(Widget& panel) {
  panel.get("btn_lingqu")->onTap(this, &FansClerkService::fsAward);
  panel.get<CheckBox>("box")->onChange(this, &FansClerkService::fsCheckBoxCb);
  panel.get<ImageView>("img_coin")->load("coin.png");
  fsTimeLabel_ = panel.get<TextView>("lab_time");
  // The icons get a node of their own, so showTask can clear them without touching the rest of the
  // panel.
  awardIcons_ = panel.get("award")->addNode(make<Node>());
}

void FansClerkService::showTask() {
  constexpr float kFirstIconX = 115, kIconStep = 170, kIconWidth = 90;
  Widget& panel = panels().show("helpPanel15.json", {this, &FansClerkService::wireTask});
  awardIcons_->removeAll();
  // The place decides the position: 0, 1 and 2 stand at 115, 285 and 455, and goods without an
  // icon leave a gap. An icon 120 wide is scaled by 0.75 to fit 90; the lower bound of 1 prevents
  // a division by zero.
  for (auto [place, goods] : state_.awardDic)
    if (const Ref<TapItem> icon = goodsIcon(goods, {.counts = true}))
      awardIcons_->add(icon, kFirstIconX + kIconStep * static_cast<float>(place), 50)
          ->setScale(kIconWidth / std::max(icon->width(), 1.0f));
  panel.get("btn_lingqu")->setEnabled(state_.awardWaits());
  switchBox_ = panel.get<CheckBox>("box");
  showSwitch();
  showPrices(panel);

  // One second is taken off at once: 10 starts at 9, and 0 or less starts at -1, which
  // updateFsTime treats as finished.
  leftSeconds_ = std::max(state_.getSweepTime(), 0) - 1;
  fsRefreshTicks_ = -1;  // the first tick follows at once, and does not count
  // Each refresh leads back here, so the old schedule is removed before a new one is made.
  leave();
  schedule(&FansClerkService::updateFsTime, 1);
  updateFsTime();
}

void FansClerkService::updateFsTime() {
  // A finished countdown starts again at 23:59:59 if the task can be repeated; otherwise the
  // awards follow below.
  if (leftSeconds_ < 0 && goesOnTomorrow()) leftSeconds_ = kLastSecondOfDay;
  const int shown = std::max<int>(leftSeconds_, 0);
  fsTimeLabel_->setText(clockText(shown));
  // Around midnight the ticks go on counting beyond 300, so the request leaves with the first tick
  // after that period. A due refresh goes before the awards, which wait for the reply or the next
  // tick.
  if (++fsRefreshTicks_ >= kFansRefreshTicks && !isDayChanging()) {
    fsRefreshTicks_ = 0;
    request();
  } else if (leftSeconds_ < 0) {
    showAwards();
  }
}

bool FansClerkService::goesOnTomorrow() const {
  const TeamInfoVo& team = user().teamInfo;
  // The switch must be on, and diamonds, coins and cards must each cover the cost; exactly enough
  // will do.
  return state_.getAutoAssigned() == 1 && team.getDiamond() >= state_.quote.getRedueDiamond() &&
         team.getCoin() >= state_.quote.getRedueCoin() && state_.getCardNum() >= state_.getCostCardNum();
}

void FansClerkService::showAwards() {
  leave();
  HelpPanels::Sections sections;
  sections.need(kFansAwardSection) = state_.awardDic;
  panels().showAwards(sections, {this, &FansClerkService::fsAward});
}

void FansClerkService::fsAwardCb(FansClerkModel& model) {
  gain(model.propDic);
  helpToast("fs_lingqu_tip");
  // This reply is not taken over, so state_ still shows the awards as unclaimed. The new request
  // brings the current state and the matching panel.
  request();
}
