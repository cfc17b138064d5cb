/*
 * Lets the player order the delegation of daily activities, pay for it and claim what it earned.
 * Each reply goes through takeOver, which replaces state_ and order_ together. showFace then shows
 * a countdown while the delegation runs, or the awards or the choices once it rests. On the
 * choices panel the player's taps change order_ alone, and showOrder redraws the boxes and the
 * price from it, so the boxes never hold a state of their own. wireChoices must have filled panel_
 * and blocks_ before the show methods use them.
 */
#include "Base/Texts.h"
#include "Model/Readers/Balances.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Common/Pops/RulePops.h"
#include "Scenes/Grounds/Facility/TaFacilityLayer.h"
#include "Scenes/Home/Delegation/ClerkHead.h"
#include "Scenes/Home/Delegation/ClerkService.h"
#include "Scenes/Home/Help/AwardGrid.h"
#include "Scenes/Home/Help/HelpPanels.h"
#include "Scenes/Home/Help/HelpTexts.h"
#include "Scenes/Home/Help/NewHelpPop.h"
#include "Util/Team/UserData.h"
#include "engine/ui/scroll.h"

namespace {

// Attends up to three daily activities: today, and for a week if the player wants it.
class DelegationService : public ClerkService {
 public:
  explicit DelegationService(NewHelpPop& pop) : ClerkService(pop, kDelegation) {}
  void request() override { model_.ask(this, &DelegationService::onDelInfoCb, &DelegationModel::getDelInfo); }

 private:
  struct Block {
    DelegatedActivity activity;
    Widget* widget;
    CheckBox *chosenBox, *sevenDayBox;
    CheckBox* weekAwardBox;  // null for the games
  };

  void requestDelTask();
  void requestLingquDelAward();
  void onDelInfoCb(DelegationModel& model);
  void onDelTaskCb(DelegationModel& model);
  void onLingquDelAwardCb(DelegationModel& model);
  void takeOver(const DelegationModel& model);
  void showFace();

  void wireChoices(Widget& panel);
  void showChoices();
  void showBlock(const Block& block);
  void showOrder();
  void checkBoxCb(Widget* box, CheckBox::Event event);
  void selectClerkBtnCb();
  void selectClerkCb(const ClerkIds& clerks);
  void delSaodangBtnCb();
  void getSheetBtnCb();
  void delRuleBtnCb() { CommonRulePop::show(119); }
  void showAwards();

  Pending<DelegationModel> model_;
  HelpDelMainVo state_;
  HelpDelUserVo order_;
  // Price of the order sent last. It is kept apart because the reply overwrites the order and the
  // state from which the price was worked out.
  int orderedDiamonds_ = 0;
  Widget* panel_ = nullptr;
  std::vector<Block> blocks_;
  ClerkHead firstClerk_, secondClerk_;
};

// The class lives in an unnamed namespace, so other files can't name it. This entry hands its type
// over, together with the id kDelegation.
const AssistantService::Entry delegationEntry{AssistantService::kDelegation, std::type_identity<DelegationService>()};

// Returns the box beside a block. The block itself contains boxes with the same names.
CheckBox* boxBeside(Widget& block, const std::string& name) {
  // Looks through the direct children of the block's parent and doesn't descend, so a box of the
  // same name inside a block is not taken by mistake. If there is no parent or no match, the
  // block's own box is returned.
  if (const Node* holder = block.parent())
    for (const Ref<Node>& sibling : holder->children())
      if (auto* box = as<CheckBox>(sibling.get()); box && box->name() == name) return box;
  return block.get<CheckBox>(name);
}

Ref<Widget> delegatedAwardsHead(int section, int daysLeft) {
  // The pictures of the sections follow 57 others: section 1 loads help_title58.png, section 2
  // help_title59.png.
  constexpr int kTitlesBefore = 57;
  const auto head = make<Panel>(kAwardGridWidth, 47.0f);
  auto* line = head->add(make<ImageView>("help_line.png"), 0, 24);
  line->setAnchor(0, 0.5f);
  line->add(make<ImageView>(formatted("help_title%d.png", kTitlesBefore + section)), 8, -1)->setAnchor(0, 0.5f);
  head->add(make<TextView>(texts::newhelp("del_auto_left_day", daysLeft), 20.0f), 230, 24);
  return head;
}

// ---- requests

void DelegationService::requestDelTask() {
  // The price is stored only if ask returns true, so a refused request leaves the amount of the
  // earlier one untouched. It comes from the same call as the price shown by showOrder.
  if (model_.ask(this, &DelegationService::onDelTaskCb, &DelegationModel::getDelTask, order_))
    orderedDiamonds_ = delegationPrice(order_, state_).diamonds;
}

void DelegationService::requestLingquDelAward() {
  model_.ask(this, &DelegationService::onLingquDelAwardCb, &DelegationModel::getLingquDelAward);
}

void DelegationService::onDelInfoCb(DelegationModel& model) {
  takeOver(model);
  showFace();
  // The tip learns two things: whether awards wait at all, and whether they wait while the
  // delegation rests.
  pop().showAwardTip(kDelegation, state_.awardWaits(), state_.awardWaits() && state_.rests());
}

void DelegationService::onDelTaskCb(DelegationModel& model) {
  // Pays the amount noted at the request. A price computed after takeOver would be based on the
  // order and state of the reply.
  spendDiamonds(orderedDiamonds_);
  takeOver(model);
  for (auto [id, clerk] : user().managerDic)
    if (clerk.getCurPosition() == kDelegationDuty.position) clerk.setCurPosition(0);
  // The ids come from the reply's order. This loop has to follow the clearing of old positions, or
  // the clerks just employed would lose theirs.
  for (const int id : {order_.getClerkId1(), order_.getClerkId2()}) setClerkPosition(id, kDelegationDuty.position);
  showFace();
  // If awards wait, the time event gets the remaining seconds of a running delegation, or 0 for
  // one that is no longer running.
  if (state_.awardWaits()) createTimeEvent(state_.runs() ? state_.getSweepTime() : 0);
}

void DelegationService::onLingquDelAwardCb(DelegationModel& model) {
  takeOver(model);
  gain(model.propDic);
  // Goes straight to the choices instead of through showFace, as the awards have just been
  // claimed.
  showChoices();
  showAwardTip(false);
  removeTimeEvent();
}

void DelegationService::takeOver(const DelegationModel& model) {
  // Both parts are replaced, so choices that the player has not sent yet are lost here.
  state_ = model.delMainInfo;
  order_ = model.delUserInfo;
}

void DelegationService::showFace() {
  if (state_.runs()) panels().showCountdown(state_.getSweepTime());
  if (state_.rests()) state_.awardWaits() ? showAwards() : showChoices();
}

// ---- the choices

void DelegationService::wireChoices(Widget& panel) {
  panel_ = &panel;
  Widget &games = *panel.get("title1"), &football = *panel.get("title2");
  Widget* const widgets[] = {&games, football.get("panel1"), football.get("panel2")};
  // The order of widgets must match kDelegatedActivities, since one index serves both. Place 0 is
  // the games block and takes "box1" beside it as its chosen box, while the "box1" inside each
  // widget is its seven-day box.
  for (size_t place = 0; place < kDelegatedActivities.size(); ++place) {
    Widget* widget = widgets[place];
    const Block block{kDelegatedActivities[place], widget, boxBeside(games, formatted("box%d", place + 1)),
                      widget->get<CheckBox>("box1"), widget == &games ? nullptr : widget->get<CheckBox>("box")};
    for (CheckBox* box : {block.chosenBox, block.sevenDayBox, block.weekAwardBox})
      if (box) box->onChange(this, &DelegationService::checkBoxCb);
    blocks_.push_back(block);
  }
  firstClerk_ = ClerkHead(*games.get<ImageView>("con1"));
  secondClerk_ = ClerkHead(*games.get<ImageView>("con2"));
  for (const char* head : {"con1", "con2"}) games.get(head)->onTap(this, &DelegationService::selectClerkBtnCb);
  football.get<ImageView>("prop")->load("headbkg.png");
  football.get("prop")->get<ImageView>("icon")->load(kCardPicture);
  football.get("btn")->onTap(this, &DelegationService::getSheetBtnCb);
  panel.get("btn_saodang")->onTap(this, &DelegationService::delSaodangBtnCb);
  panel.get<Button>("btn_rule")->load("fl_btn_info1t.png", "fl_btn_info2t.png", "fl_btn_info1t.png");
  panel.get("btn_rule")->onTap(this, &DelegationService::delRuleBtnCb);
}

void DelegationService::showChoices() {
  panels().show("helpPanel11.json", {this, &DelegationService::wireChoices});
  // Both clerks must still be among the player's clerks. If one is gone, both heads are shown with
  // id 0.
  const bool staffed = user().managerDic.has(order_.getClerkId1()) && user().managerDic.has(order_.getClerkId2());
  firstClerk_.show(staffed ? order_.getClerkId1() : 0);
  secondClerk_.show(staffed ? order_.getClerkId2() : 0);
  panel_->get("title2")->get<TextView>("lab_pro")->setText(state_.getCardNum());
  // The week award bits are built anew from the reported state: cleared here, then set for each
  // block whose week award is 1. Without the clearing, bits from the order would survive.
  // showOrder must come after the loop to show the result.
  order_.setWeekAward(0);
  for (const Block& block : blocks_) {
    showBlock(block);
    if (block.weekAwardBox && state_.stateOf(block.activity).getWeekAward() == 1)
      order_.mWeekAward |= weekAwardOf(block.activity);
  }
  showOrder();
}

void DelegationService::showBlock(const Block& block) {
  const HelpDelegateVo& activity = state_.stateOf(block.activity);
  Widget& widget = *block.widget;
  TextView& today = *widget.get<TextView>("lab_finish");
  // The status number picks the text: status 1 gives the key "del_finish_1" and is the one shown
  // in green.
  today.setText(texts::newhelp(formatted("del_finish_%d", activity.getTodayStatus())));
  today.setColor(activity.getTodayStatus() == 1 ? kGood : colors::white);
  placeBehind(*widget.get("lab_left2"), *widget.get("lab_left1"));
  showDaysLeft(widget, activity.getDay());
  if (block.weekAwardBox)
    widget.get<TextView>("lab_status")
        ->setText(texts::newhelp(formatted("del_lingqu_status_%d", activity.getAwardStatus())));
}

void DelegationService::showOrder() {
  for (const Block& block : blocks_) {
    // Type, seven-day use and week award are bit sets, so one order covers several activities. The
    // week award has bits of its own, which weekAwardOf derives from the activity.
    block.chosenBox->setSelected(order_.getType() & block.activity);
    block.sevenDayBox->setSelected(order_.getUseSelectOpenType() & block.activity);
    if (block.weekAwardBox) block.weekAwardBox->setSelected(order_.getWeekAward() & weekAwardOf(block.activity));
  }
  showCost(*panel_, delegationPrice(order_, state_), state_.getCardNum(), 2);
}

// The options of an activity can't be changed while it is not chosen. Their boxes then return to the old state.
void DelegationService::checkBoxCb(Widget* box, CheckBox::Event event) {
  // Sets or clears one bit and keeps the others. With a set of 5 and bit 4, selecting leaves 5 and
  // deselecting gives 1.
  const auto put = [event](int& set, int bit) { set = event == CheckBox::Event::Selected ? set | bit : set & ~bit; };
  for (const Block& block : blocks_) {
    // This comes before the test of the type, which therefore sees the new choice. Deselecting an
    // activity keeps its seven-day and week award bits, so they reappear when it is chosen again.
    if (box == block.chosenBox) put(order_.mType, block.activity);
    if (!(order_.getType() & block.activity)) continue;
    if (box == block.sevenDayBox) put(order_.mUseSelectOpenType, block.activity);
    if (box == block.weekAwardBox) put(order_.mWeekAward, weekAwardOf(block.activity));
  }
  showOrder();
}

void DelegationService::selectClerkBtnCb() {
  // The clerks belong to the games block, so the list opens only while the games are chosen.
  if (order_.getType() & kDelegatedGames)
    chooseClerks(kDelegationDuty, {order_.getClerkId1(), order_.getClerkId2()},
                 {this, &DelegationService::selectClerkCb});
}

void DelegationService::selectClerkCb(const ClerkIds& clerks) {
  // The list must not be empty. With two ids the first one marked takes the first place; a single
  // id would fill both.
  order_.setClerkId1(clerks.front());
  order_.setClerkId2(clerks.back());
  firstClerk_.show(clerks.front());
  secondClerk_.show(clerks.back());
  showOrder();
}

void DelegationService::delSaodangBtnCb() {
  // An order with a week award is sent only after the player confirms the message. Other orders go
  // out at once.
  if (order_.getWeekAward() > 0)
    CsCommonPop::show("", texts::newhelp("del_week_tip"), {this, &DelegationService::requestDelTask});
  else
    requestDelTask();
}

void DelegationService::getSheetBtnCb() {
  constexpr int kOverPops = 101;
  pop().close();
  const auto centres = make<TaFacilityLayer>();
  LayerController::getInstance()->pushSubLayer(centres);
  centres->setZ(kOverPops);
}

// ---- the awards

void DelegationService::showAwards() {
  Widget& panel = panels().show("helpPanel12.json");
  panel.get("btn_lingqu")->onTap(this, &DelegationService::requestLingquDelAward);
  ListView& list = *panel.get<ListView>("listView");
  list.removeAll();
  for (auto [section, goods] : state_.awardDic) {
    // Sections count from 1 and the activities from 0, so section 1 reads the days left of
    // kDelegatedActivities.at(0).
    const int daysLeft = state_.stateOf(kDelegatedActivities.at(section - 1)).getDay();
    list.append(delegatedAwardsHead(static_cast<int>(section), daysLeft));
    list.append(awardGrid(goods, {.byStars = true}));
  }
  list.scrollToTop();
}

}  // namespace
