/*
 * Raises a coach card by one step, with a preview before it and the result after it. setUpStep
 * builds the page from a Kind, and a coach id arriving by notification then fills both cards
 * through upDateEvolvePanel. The button sends the request named in the Kind, and a successful
 * answer raises the local record by one, recalculates it and shows it on the right card. coachId_
 * is the coach on the left card, while sentId_ keeps the coach for whom the last request went out.
 */
#include "Scenes/Staff/CoachCard/CoachStepLayer.h"

#include "Base/Texts.h"
#include "Scenes/Common/Cards/AttributeGains.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pages/Sheet.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "Scenes/Staff/Coach/CoachFacts.h"
#include "Util/Power/CoachTeam.h"
#include "Util/Power/CoachUtil.h"
#include "Util/Team/UserData.h"
#include "engine/draw/armature.h"

namespace {

constexpr float kStepTitle = 62, kStepDepth = 800;
constexpr int kStepEffect = 700;

EightValues valuesOf(const CoachInstanceVo& coach) {
  EightValues values;
  for (size_t i = 0; i < values.size(); ++i) values[i] = coach.*kCoachAttributes[i].value;
  return values;
}

// Subtracts attribute by attribute, so both records must be calculated beforehand; 120 before and
// 135 after give a gain of 15.
EightValues riseBetween(const CoachInstanceVo& before, const CoachInstanceVo& after) {
  EightValues gains = valuesOf(after);
  for (size_t i = 0; i < gains.size(); ++i) gains[i] -= before.*kCoachAttributes[i].value;
  return gains;
}

}  // namespace

// Depth counts downwards from the lower end of the title, so a depth of 30 lies 62 + 30 = 92 below
// the top of the middle layout.
Vec CoachStepLayer::at(float x, float depth) const {
  return {x, LayoutHelp::getInstance()->getMidLayoutTop() - kStepTitle - depth};
}

void CoachStepLayer::setUpStep(const Kind& kind) {
  kind_ = kind;
  setUp(kind.background, kind.title);
  sheet_ = addSheet(*this, kStepDepth);
  right_ = sheet_->add(make<CoachBigItem>());
  // Leaves 30 above the right card whatever its height; a card 300 high gets its centre at a depth
  // of 180.
  const float cardDepth = 30 + right_->height() / 2;
  right_->setPosition(at(475, cardDepth));
  left_ = sheet_->add(make<CardSlot<CoachBigItem>>(TapItem::Handler(this, &CoachStepLayer::leftCardCallback),
                                                   CardSlotLook{.sign = "coach_evo_zi1.png", .figure = ""}),
                      at(165, cardDepth));
  left_->card().setName("coach");
  sheet_->add(make<Sprite>("panel001.png"), at(320, 478));
  tactic_ = addText(*sheet_, "", at(kind.tacticEnd, kLineDepth), {.size = 18, .anchor = 1});
  arrow_ = sheet_->add(make<Sprite>("cu_you2.png"), at(kind.arrow, kLineDepth));
  arrow_->setVisible(false);
  nextBonus_ = addText(*sheet_, "", at(kind.nextBonus, kLineDepth), {.size = 18, .color = colors::red});
  attributes_ =
      sheet_->add(make<AttributeGains>(AttributeGains::rows(182, {at(0, 412).y, at(0, 453).y, at(0, 494).y}, 152)));
  sheet_->add(make<Sprite>("panel103.png"), at(320, 655));
  costCard_ = sheet_->add(make<CoachSmallItem>());
  button_ = add(GmControl::createTextButton(kind.button, {this, &CoachStepLayer::ptEvolveCallback}), 320, barButtonY());
  // Has to follow the creation of left_, costCard_ and button_, which it uses at once.
  clearLeft();
  observe(kind.chosen, &CoachStepLayer::notificationCallback);
}

// Shows a step that the server has made although its response was lost.
void CoachStepLayer::onEnter() {
  SubLayer::onEnter();
  const CoachInstanceVo* coach = user().coachDic.at(coachId_);
  // shown_ is the count from when the coach was put on the left card. If 3 was shown and the
  // record now says 4, the step is done and the page switches to the result.
  if (coach && coach->*kind_.raised != shown_) showRaised(*coach);
}

void CoachStepLayer::onExit() {
  attributes_->stopGains();
  SubLayer::onExit();
}

void CoachStepLayer::clearLeft() {
  // sentId_ keeps its value, so that an answer still finds its coach after the left card has been
  // emptied.
  coachId_ = 0;
  left_->clear();
  costCard_->clearData();
  button_->setEnabled(false);
}

void CoachStepLayer::leftCardCallback() {
  if (!request_.waiting()) StadiumCoachSelectLayer::open({.purpose = kind_.purpose});
}

void CoachStepLayer::notificationCallback(Object* idText) {
  if (const auto* id = as<Box<std::string>>(idText)) upDateEvolvePanel(toInt(id->value));
}

void CoachStepLayer::upDateEvolvePanel(int coachId) {
  clearLeft();
  // Enabled before the lookup, so that a tap still reaches ptEvolveCallback, which shows a tip if
  // it finds no coach.
  button_->setEnabled(true);
  const CoachInstanceVo* coach = user().coachDic.at(coachId);
  if (!coach) return;
  coachId_ = coachId;
  shown_ = coach->*kind_.raised;
  // The preview is worked out on a copy, so the club's record keeps its values until the answer
  // arrives.
  CoachInstanceVo next = *coach;
  ++(next.*kind_.raised);
  CoachUtil::getInstance()->calcCoachDataItem(next);
  left_->show(coachItemOf(*coach));
  right_->setConfigData(coachItemOf(next));
  right_->setGrayEnabled(true);
  attributes_->setValues(valuesOf(*coach));
  attributes_->preview(riseBetween(*coach, next));
  showTactic(*coach, &next);
  costCard_->setConfigData(coachItemOf(*coach), true);
  showCost(*coach, &next);
}

void CoachStepLayer::showTactic(const CoachInstanceVo& coach, const CoachInstanceVo* next) {
  // The bonus is stored in tenths of a percent: 125 is shown as +12.5%.
  tactic_->setText(coachTacticName(coach) + formatted(" +%g%%", coach.getTactticsAdd() * 0.1));
  // The label is anchored at its right end, so half its width is added to centre it: a middle of
  // 320 and a width of 100 give x = 370.
  const bool centred = !next && kind_.doneTacticMiddle > 0;
  tactic_->setX(centred ? kind_.doneTacticMiddle + tactic_->width() / 2 : kind_.tacticEnd);
  arrow_->setVisible(next != nullptr);
  nextBonus_->setText(next ? formatted("%g%%", next->getTactticsAdd() * 0.1) : "");
}

void CoachStepLayer::ptEvolveCallback() {
  const CoachInstanceVo* coach = user().coachDic.at(coachId_);
  if (!coach) return void(CommonTip::show(texts::reinforce("bigFirst")));
  // mayStep comes first and can stop the request; sentId_ changes only when the request has really
  // been sent.
  if (mayStep(*coach) && request_.send(this, &CoachStepLayer::onPlayerStarupCb, kind_.request, coachId_))
    sentId_ = coachId_;
}

void CoachStepLayer::onPlayerStarupCb(CoachModel& model) {
  if (OutOfMoneyPop::showFailure(model, OutOfMoneyPop::Training)) return;
  takeAnswer(model);
  Armature::addFile("upgrade_001/upgrade_001.ExportJson");
  // The effect of an earlier step is found by its tag and removed, so that effects do not pile up
  // on the sheet.
  if (Node* last = sheet_->child(kStepEffect)) last->remove();
  sheet_->add(make<Armature>("upgrade_001"), at(320, 390), 10, kStepEffect)->play(0);
  CoachInstanceVo* coach = user().coachDic.at(sentId_);
  if (!coach) return clearLeft();
  // A copy is needed because the lines below change the record itself, and the gains are counted
  // from the old values.
  const CoachInstanceVo before = *coach;
  ++(coach->*kind_.raised);
  if (model.num) coach->setNum(*model.num);
  CoachUtil::getInstance()->calcCoachDataItem(*coach);
  coachesChanged();
  showRaised(*coach);
  attributes_->playGains(riseBetween(before, *coach));
}

void CoachStepLayer::showRaised(const CoachInstanceVo& coach) {
  // Also clears the cost card, so it has to run before that card is filled again below.
  clearLeft();
  attributes_->clearPreview();
  right_->setConfigData(coachItemOf(coach));
  right_->setGrayEnabled(false);
  attributes_->setValues(valuesOf(coach));
  showTactic(coach, nullptr);
  costCard_->setConfigData(coachItemOf(coach), true);
  showCost(coach, nullptr);
}
