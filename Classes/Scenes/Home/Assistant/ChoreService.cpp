/*
 * Carries one chore from order to claim. wireOrder stores the panel and its boxes, so it has to
 * run before showOrder, which redraws the form from helpUser_. A tick goes through
 * levelCheckBoxCb, the order through requestSaodang to the countdown, and the claim through
 * requestLingqu to lingquCb, which starts over with request().
 */
#include "Scenes/Home/Assistant/ChoreService.h"

#include "Scenes/Home/Help/HelpPanels.h"
#include "Scenes/Home/Help/HelpTexts.h"
#include "Scenes/Home/Help/NewHelpPop.h"
#include "Util/Players/PlayerUtil.h"
#include "Util/Team/UserData.h"
#include "engine/ui/scroll.h"

Pending<HelpTrainModel>& ChoreService::pendingModel() const { return pop().pendingModel(); }

void ChoreService::setBusy(int chore, bool busy) {
  PlayerUtil& players = *PlayerUtil::getInstance();
  // The range test relies on the sweep chores being numbered consecutively; they share one career
  // flag.
  if (chore >= kNormalSweep && chore <= kQuickSweep) players.setHelpCareer(busy);
  if (chore == kTrainingChore) players.setHelpTexun(busy);
  if (chore == kRelationChore) players.setHelpRelation(busy);
}

void ChoreService::wireOrder(Widget& panel, std::initializer_list<const char*> choreBoxes) {
  orderPanel_ = &panel;
  for (const char* name : choreBoxes) {
    choreBoxes_.push_back(panel.get("scrollview")->get<CheckBox>(name));
    choreBoxes_.back()->onChange(this, &ChoreService::levelCheckBoxCb);
  }
  panel.get("btn_saodang")->onTap(this, &ChoreService::requestSaodang);
}

void ChoreService::showOrder() {
  for (CheckBox* box : choreBoxes_) box->setSelected(box->tag() == helpUser_.getType());
  showChore();
  orderPanel_->get("btn_saodang")->setEnabled(isComplete());
  Widget& cost = *orderPanel_->get("cost");
  showPrice(*cost.get<TextView>("num"), *cost.get("zi"), price(), 2);
}

void ChoreService::levelCheckBoxCb(Widget* box, CheckBox::Event event) {
  const int chore = box->tag();
  if (event == CheckBox::Event::Unselected) {
    helpUser_.setType(kNoChore);
  } else if (isLocked(chore)) {
    helpToast("career_vip_tip");
  } else {
    helpUser_.setType(chore);
    if (box != choreBoxes_.front()) orderPanel_->get<ScrollView>("scrollview")->scrollToEnd();
  }
  // Redrawing ticks just the box of the stored type, so a refused locked box loses its tick and a
  // former choice is unticked.
  showOrder();
}

void ChoreService::requestSaodang() {
  pendingModel().ask(this, &ChoreService::saodangCb, &HelpTrainModel::getSaodang, helpUser_);
}

void ChoreService::saodangCb(HelpTrainModel& model) {
  setBusy(helpUser_.getType(), true);
  panels().showCountdown(model.getMatchTime());
  createTimeEvent(model.getMatchTime());
}

void ChoreService::requestLingqu() {
  pendingModel().ask(this, &ChoreService::lingquCb, &HelpTrainModel::getLingqu, helpUser_.getType());
}

void ChoreService::lingquCb(HelpTrainModel& model) {
  setBusy(helpUser_.getType(), false);
  claimed(model);
  removeTimeEvent();
  // The old panel is cleared before the service asks for its state anew.
  panels().clear();
  request();
}
