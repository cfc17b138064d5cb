/*
 * Shows the trainer's panel and carries out the job. The answer to request() leads to a countdown,
 * to the awards, or to a new TrainerPlan with its option panel. Each touch of a check box or an
 * arrow changes the plan and then redraws the whole panel from it, so the widgets hold no state of
 * their own. A sweep sends the plan's job and starts the countdown; claiming the award clears the
 * panels and asks again.
 */
#include "Base/Texts.h"
#include "Net/Pending.h"
#include "Scenes/Home/Assistant/TrainerPlan.h"
#include "Scenes/Home/Help/AssistantService.h"
#include "Scenes/Home/Help/HelpPanels.h"
#include "Scenes/Home/Help/HelpTexts.h"
#include "Util/Team/PropertyUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

// Plays the competitions that the player has chosen, in one timed job.
class TrainerService : public AssistantService {
 public:
  explicit TrainerService(NewHelpPop& pop) : AssistantService(pop, kTrainer) {}
  void request() override { model_.ask(this, &TrainerService::onTrainerCb, &TrainerModel::getMainInfo); }

 private:
  enum PanelTag { kOptions = 1, kPreviewButton = 2, kSweepButton = 3, kCost = 4 };
  // kBoss to kMatches continue from 2001, up to 2005, and must match the tags in the layout.
  enum OptionTag { kTowerBlock = 2, kPeakBlock = 5, kEvents = 2001, kBoss, kInspire, kCupName, kMatches };
  static constexpr int kBlockText = 2, kNumber = 1, kBesideNumber = 2, kJobRunning = 2;

  void requestPreview() { model_.ask(this, &TrainerService::onPreviewCb, &TrainerModel::getPreviewAward); }
  void requestSweep() { model_.ask(this, &TrainerService::onSweepCb, &TrainerModel::getSweep, plan_.job()); }
  void requestAward() { model_.ask(this, &TrainerService::onAwardCb, &TrainerModel::getAward); }
  void onTrainerCb(TrainerModel& model);
  void onPreviewCb(TrainerModel& model);
  void onSweepCb(TrainerModel& model);
  void onAwardCb(TrainerModel& model);

  void wire(Widget& panel);
  void showOffer();
  void showPlan();
  void checkBoxEvent(Widget* box, CheckBox::Event event);
  void valueBtnEvent(Widget* arrow);
  void changed(std::string_view refusal);

  Pending<TrainerModel> model_;
  TrainerPlan plan_;
  // Both are set by wire(), so showOffer() and showPlan() may run only after the option panel has
  // been shown.
  Widget *panel_ = nullptr, *options_ = nullptr;
};

const AssistantService::Entry trainerEntry{AssistantService::kTrainer, std::type_identity<TrainerService>()};

void TrainerService::onTrainerCb(TrainerModel& model) {
  const int award = model.getAwardStatus();
  // A running job returns here, before the award tip is touched.
  if (award == 0 && model.getMatchStatus() == kJobRunning) return panels().showCountdown(model.getMatchTime());
  if (award == 1) panels().showAwards(model.awardDic, {this, &TrainerService::requestAward});
  if (award == 0) {
    // The old plan is replaced first, because showOffer() and showPlan() read their values from
    // it. Choices that weren't sent are lost; the new plan starts from the last request in the
    // offer.
    plan_ = TrainerPlan(model.offer);
    panels().show("helpPanel3.json", {this, &TrainerService::wire});
    showOffer();
    showPlan();
  }
  showAwardTip(award == 1);
}

void TrainerService::onPreviewCb(TrainerModel& model) { panels().showPreview(model.awardDic); }

void TrainerService::onSweepCb(TrainerModel& model) {
  panels().showCountdown(model.getMatchTime());
  // The countdown on the panel and the time event are given the same time, without another request
  // for the main info.
  createTimeEvent(model.getMatchTime());
}

void TrainerService::onAwardCb(TrainerModel& model) {
  // The goods are entered in the local properties here, one entry at a time.
  for (auto [place, goods] : model.claimed)
    PropertyUtil::updateProperty(goods.getGoodsType(), goods.getGoodsId(), goods.getGoodsNum());
  TipUtil::getInstance()->setCoachAwardStatus(0);
  removeTimeEvent();
  panels().clear();
  // Asking again after the panels are cleared brings the next state, normally a new offer.
  request();
}

void TrainerService::wire(Widget& panel) {
  panel_ = &panel;
  options_ = panel.get(kOptions);
  // The enum values are also the tags, so the loops need them to be consecutive. The handlers turn
  // a widget's tag back into its Mode or Arrow.
  for (int mode = TrainerPlan::kEliteClubs; mode <= TrainerPlan::kPeak; ++mode)
    options_->get<CheckBox>(mode)->onChange(this, &TrainerService::checkBoxEvent);
  for (int arrow = TrainerPlan::kFewerEvents; arrow <= TrainerPlan::kMoreMatches; ++arrow)
    options_->get(arrow)->onTap(this, &TrainerService::valueBtnEvent);
  panel.get(kPreviewButton)->onTap(this, &TrainerService::requestPreview);
  panel.get(kSweepButton)->onTap(this, &TrainerService::requestSweep);
}

void TrainerService::showOffer() {
  Widget& tower = *options_->get(kTowerBlock)->get(kBlockText);
  TextView& stage = *tower.get<TextView>(kNumber);
  stage.setText(plan_.offer().legendInfo.getMaxMatchId());
  // The width depends on the text just set, so this must come after setText(). A number at 100
  // that is 30 wide puts its neighbour at 130.
  tower.get(kBesideNumber)->setX(stage.position().x + stage.width());
  // In other states the text from the layout stays.
  if (const int peak = plan_.offer().peakInfo.getOpenStatus(); peak == kModeOpen || peak == kModeBlocked)
    options_->get(kPeakBlock)
        ->get<TextView>(kBlockText)
        ->setText(texts::newhelp(peak == kModeOpen ? "text1" : "text2"));
}

void TrainerService::showPlan() {
  for (int mode = TrainerPlan::kEliteClubs; mode <= TrainerPlan::kPeak; ++mode)
    options_->get<CheckBox>(mode)->setSelected(plan_.plays(TrainerPlan::Mode(mode)));
  // Asks the plan about every arrow again, since one change can affect others: choosing the cup,
  // for instance, can enable its four arrows.
  for (int arrow = TrainerPlan::kFewerEvents; arrow <= TrainerPlan::kMoreMatches; ++arrow)
    options_->get(arrow)->setEnabled(plan_.canStep(TrainerPlan::Arrow(arrow)));
  const HelpTrainMatchVo& job = plan_.job();
  options_->get<TextView>(kEvents)->setText(texts::newhelp("count", job.getEventCount()));
  options_->get<TextView>(kBoss)->setText(texts::newhelp(job.getMatchBoss() == 1 ? "yes" : "no"));
  options_->get<TextView>(kInspire)->setText(texts::newhelp(job.getInspire() == 1 ? "yes" : "no"));
  // The key is built from the type, so type 3 reads the text "state3".
  options_->get<TextView>(kCupName)->setText(texts::newhelp(formatted("state%d", job.getEuropeType())));
  options_->get<TextView>(kMatches)->setText(texts::newhelp("count", job.getMatchCount()));
  // A job without any mode can't be sent.
  panel_->get(kSweepButton)->setEnabled(plan_.playsAny());
  Widget& cost = *panel_->get(kCost);
  showPrice(*cost.get<TextView>(kNumber), *cost.get(kBesideNumber), plan_.getNeedDiamond(), 5);
}

void TrainerService::checkBoxEvent(Widget* box, CheckBox::Event event) {
  changed(plan_.choose(TrainerPlan::Mode(box->tag()), event == CheckBox::Event::Selected));
}

void TrainerService::valueBtnEvent(Widget* arrow) { changed(plan_.step(TrainerPlan::Arrow(arrow->tag()))); }

// Takes the result of choose() or step(). Both return "" rather than null when there is nothing to
// say, which matters because a string_view can't be made from null.
void TrainerService::changed(std::string_view refusal) {
  // This text alone takes a number, so it can't go through helpToast().
  if (refusal == "tip7")
    CommonTip::show(texts::newhelp("tip7", plan_.offer().haoMenInfo.getMatchWin()));
  else if (!refusal.empty())
    helpToast(std::string(refusal));
  // Also needed after a refusal: the touched box has already changed its look and must go back to
  // what the plan says.
  showPlan();
}

}  // namespace
