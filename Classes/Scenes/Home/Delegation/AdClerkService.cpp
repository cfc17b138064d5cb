/*
 * Lets the player appoint a clerk to the advertising service, pay for the run and collect its
 * awards. Every answer passes through takeOver, which stores the server's state and makes order_ a
 * fresh editable copy of the arrangement. showFace then picks the panel: a countdown, waiting
 * awards or the order form. The form's handlers change only order_ and redraw it through
 * showOrder; nothing is sent until the start button passes its checks. Widget pointers are set by
 * wire, so the form must be shown before they are used.
 */
#include "Base/Texts.h"
#include "Model/Readers/Balances.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Home/Delegation/ClerkHead.h"
#include "Scenes/Home/Delegation/ClerkService.h"
#include "Scenes/Home/Help/HelpPanels.h"
#include "Scenes/Home/Help/HelpSelectLevelPop.h"
#include "Scenes/Home/Help/HelpTexts.h"
#include "Scenes/Home/Help/NewHelpPop.h"

namespace {

// A clerk does the daily work of the advertising centre.
class AdClerkService : public ClerkService {
 public:
  explicit AdClerkService(NewHelpPop& pop) : ClerkService(pop, kAdClerk) {}
  // The list marks the entry only when the server has reported the service as open.
  void select() override { request(); }
  void request() override { model_.ask(this, &AdClerkService::adInfoCb, &AdClerkModel::getAdInfo); }

 private:
  static constexpr int kAwardSection = 16;

  void requestAdTask();
  void requestAdAward() { model_.ask(this, &AdClerkService::adAwardCb, &AdClerkModel::getAdAward); }
  void adInfoCb(AdClerkModel& model);
  void adTaskCb(AdClerkModel& model);
  void adAwardCb(AdClerkModel& model);
  void takeOver(const AdClerkModel& model);
  void showFace(int countdownDays = 0);

  void wire(Widget& panel);
  void showOrder();
  bool asksForClerk() const;
  void adCheckBoxCb(Widget* box, CheckBox::Event event);
  void selectAdTypeBtnCb(Widget* button);
  void selectTypeCb(const HelpChoice& type);
  void selectAdClerkBtnCb();
  void selectClerkCb(const ClerkIds& clerks);
  void adSaodangBtnCb();

  Pending<AdClerkModel> model_;
  // The last state reported by the server, including the arrangement in force.
  HelpAdMainVo state_;
  // The arrangement being edited. Changes that were not sent are lost with the next answer.
  HelpAdUserVo order_;
  // The price at the time of sending, kept until the answer confirms the order.
  int orderedDiamonds_ = 0;
  Widget *panel_ = nullptr, *block_ = nullptr;
  CheckBox *weekBox_ = nullptr, *settlementBox_ = nullptr;
  ClerkHead head_;
};

const AssistantService::Entry adClerkEntry{AssistantService::kAdClerk, std::type_identity<AdClerkService>()};

std::string adTypeName(int type) { return texts::newhelp(formatted("ad_clerk_type%d", type)); }

// ---- requests

void AdClerkService::requestAdTask() {
  // The price is computed now because the answer overwrites both order_ and state_, and with them
  // the basis of the calculation.
  if (model_.ask(this, &AdClerkService::adTaskCb, &AdClerkModel::getAdTask, order_))
    orderedDiamonds_ = adClerkPrice(order_, state_).diamonds;
}

void AdClerkService::adInfoCb(AdClerkModel& model) {
  takeOver(model);
  // A level below 1 means that the service is not open: the player gets a message, and neither the
  // entry nor the panel changes.
  if (state_.getLevel() < 1) return helpToast("fs_not_open");
  pop().updateItemStaus(kAdClerk);
  showFace();
  pop().showAwardTip(kAdClerk, state_.awardWaits(), state_.awardWaits() && state_.rests());
}

void AdClerkService::adTaskCb(AdClerkModel& model) {
  spendDiamonds(orderedDiamonds_);
  // The former clerk must be released before takeOver replaces the arrangement, or the id would be
  // lost. If the same clerk stays, the position goes to 0 and is set again below.
  setClerkPosition(state_.arrangement.getClerkId(), 0);
  takeOver(model);
  setClerkPosition(state_.arrangement.getClerkId(), kAdvertisingDuty.position);
  // The remaining days are passed on only when no awards are waiting.
  showFace(state_.awardWaits() ? 0 : state_.getLeftDay());
  if (state_.awardWaits()) createTimeEvent(state_.runs() ? state_.getSweepTime() : 0);
}

void AdClerkService::adAwardCb(AdClerkModel& model) {
  // The new state has to be in place before showFace, which would otherwise show the collected
  // awards again.
  takeOver(model);
  gain(model.propDic);
  showFace();
  showAwardTip(false);
  removeTimeEvent();
}

void AdClerkService::takeOver(const AdClerkModel& model) {
  state_ = model.adMainInfo;
  order_ = state_.arrangement;
}

void AdClerkService::showFace(int countdownDays) {
  // The countdown belongs to a running service, while awards and the form appear only when it
  // rests.
  if (state_.runs()) panels().showCountdown(state_.getSweepTime(), countdownDays);
  if (!state_.rests()) return;
  // Waiting awards come before the form, so they must be collected before a new order can be made.
  if (state_.awardWaits()) {
    HelpPanels::Sections sections;
    sections.need(kAwardSection) = state_.awardDic;
    return panels().showAwards(sections, {this, &AdClerkService::requestAdAward});
  }
  // wire sets block_ and head_, which the following lines use, so the panel comes first.
  panels().show("helpPanel13.json", {this, &AdClerkService::wire});
  head_.show(order_.getClerkId());
  showDaysLeft(*block_, state_.getLeftDay());
  showOrder();
}

// ---- the arrangement

void AdClerkService::wire(Widget& panel) {
  panel_ = &panel;
  block_ = panel.get("title1");
  head_ = ClerkHead(*block_->get<ImageView>("con1"));
  block_->get("con1")->onTap(this, &AdClerkService::selectAdClerkBtnCb);
  block_->get("con2")->onTap(this, &AdClerkService::selectAdTypeBtnCb);
  weekBox_ = block_->get<CheckBox>("box1");
  settlementBox_ = block_->get<CheckBox>("box2");
  for (CheckBox* box : {weekBox_, settlementBox_}) box->onChange(this, &AdClerkService::adCheckBoxCb);
  panel.get("btn_saodang")->onTap(this, &AdClerkService::adSaodangBtnCb);
}

void AdClerkService::showOrder() {
  block_->get("con2")->get<TextView>("lab_des")->setText(adTypeName(order_.getBusTendency()));
  weekBox_->setSelected(order_.getAutoAssigned() == kAutomaticDays);
  settlementBox_->setSelected(order_.getAddSettlement() == 1);
  showCost(*panel_, adClerkPrice(order_, state_), state_.getCardNum(), 0);
}

// Returns true, after a message, if the order has no clerk yet; the callers then refuse the
// change.
bool AdClerkService::asksForClerk() const {
  const bool missing = order_.getClerkId() < 1;
  if (missing) helpToast("ad_clerk_select_tip1");
  return missing;
}

void AdClerkService::adCheckBoxCb(Widget* box, CheckBox::Event event) {
  const bool selected = event == CheckBox::Event::Selected;
  if (!asksForClerk()) {
    if (box == weekBox_) order_.setAutoAssigned(selected ? kAutomaticDays : 0);
    if (box == settlementBox_) order_.setAddSettlement(selected);
  }
  // Also runs after a refusal: the box has already changed its own mark, and redrawing sets it
  // back to what the order says.
  showOrder();
}

void AdClerkService::selectAdTypeBtnCb(Widget* button) {
  if (asksForClerk()) return;
  std::vector<HelpChoice> choices;
  const std::string known = ManagerData::getInstance()->getManageAssistantTypeById(order_.getClerkId());
  // Only types that this clerk knows and the service level permits are offered.
  for (const int type : offeredAdTypes(known, state_.getLevel())) choices.push_back({type, adTypeName(type)});
  HelpSelectLevelPop::show(HelpSelectLevelPop::kWideNames, *button, order_.getBusTendency(), std::move(choices),
                           {this, &AdClerkService::selectTypeCb});
}

void AdClerkService::selectTypeCb(const HelpChoice& type) {
  order_.setBusTendency(type.id);
  showOrder();
}

void AdClerkService::selectAdClerkBtnCb() {
  chooseClerks(kAdvertisingDuty, {order_.getClerkId()}, {this, &AdClerkService::selectClerkCb});
}

void AdClerkService::selectClerkCb(const ClerkIds& clerks) {
  // The list must hold at least one clerk; kAdvertisingDuty asks for exactly one.
  order_.setClerkId(clerks.front());
  // The new clerk may not know the type chosen for the previous one, so the choice starts again.
  order_.setBusTendency(kAnyAdType);
  head_.show(clerks.front());
  showOrder();
}

void AdClerkService::adSaodangBtnCb() {
  const ClerkPrice price = adClerkPrice(order_, state_);
  if (order_.getClerkId() < 1 || !price.canStart)
    helpToast("ad_clerk_select_tip2");
  else if (price.cards > std::max(state_.getCardNum(), 0))
    helpToast("ad_card_tip");
  else if (state_.getTodayStatus() == 1 && order_.getAutoAssigned() == kAutomaticDays)
    CsCommonPop::show("", texts::newhelp("ad_clerk_select_tip3"), {this, &AdClerkService::requestAdTask});
  else
    requestAdTask();
}

}  // namespace
