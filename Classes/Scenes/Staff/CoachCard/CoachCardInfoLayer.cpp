/*
 * Shows one coach's card with attributes, tactic and description, and optionally a confirm button
 * or the development buttons. The card draws from its own copy of the coach, which updateData()
 * replaces with the club's current data. Only a card opened for development refreshes itself, on
 * entry, after transfers and with a repeated request for the training slots. The layout is built
 * from top to bottom, each part returning the height at which the next begins.
 */
#include "Scenes/Staff/CoachCard/CoachCardInfoLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/BackfroundController.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Data/Names/Codes.h"
#include "Data/Names/Items.h"
#include "Scenes/Common/Cards/StaffItems.h"
#include "Scenes/Common/Labels/ValueLabels.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/PlayerOutPutPop.h"
#include "Scenes/Staff/CoachCard/CoachActions.h"
#include "Scenes/Staff/CoachCard/CoachCardRules.h"
#include "Util/Power/CoachUtil.h"
#include "Util/Team/UserData.h"
#include "engine/ui/scroll.h"

namespace {

// Heights of the bars on the panel, in the order of kCoachAttributes, since showCoach() uses one
// index for both.
constexpr float kBarHeights[] = {260, 232, 205, 158, 132, 106, 54, 18};
constexpr int kFullBar = 2000, kBarWithGrowth = 4, kStateSeconds = 30;

// Lets other code open the card by name. An item that is not a ShownCoach gives a plain card,
// without confirmation or development.
const Door coachCardDoor{"CoachCardInfoLayer", [](const ConfigCoachItem& item) {
                           const auto* shown = dynamic_cast<const ShownCoach*>(&item);
                           return make<CoachCardInfoLayer>(item, shown && shown->confirm, shown && shown->develop);
                         }};

std::string tacticIcon(const CoachInstanceVo& coach) {
  // The other set of tactics applies only while the match status is 1 and the id is within its
  // range; otherwise the ordinary icon is used.
  const int id = coach.getLuaTacticalId();
  if (user().getLuaMatchStatus() == 1 && id >= 1 && id <= kCoachLuaTactics)
    return formatted("tactics_new_icon%d.png", id);
  return formatted("tactics_icon_%d.png", coach.getTacticalId());
}

std::string tacticEffect(const CoachInstanceVo& coach) {
  const std::string key = user().getLuaMatchStatus() == 1 ? formatted("coachnewtacticsdesc%d", coach.getLuaTacticalId())
                                                          : formatted("coachtacticsdesc%d", coach.getTacticalId());
  // The bonus is stored in tenths: 35 is passed to the text as 3.5.
  return texts::stadium(key, coach.getTactticsAdd() * 0.1);
}

}  // namespace

// The item is copied, because later updates overwrite its coach and must not reach the caller's
// object.
CoachCardInfoLayer::CoachCardInfoLayer(const ConfigCoachItem& item, bool confirm, bool develop)
    : item_(make<ConfigCoachItem>(item)), confirm_(confirm), develop_(develop) {}

bool CoachCardInfoLayer::init() {
  setUp("info_bkg_new.jpg", "jlxq");
  // The values are calculated before the parts below are built and filled from them.
  CoachUtil::getInstance()->calcCoachDataItem(item_->coachVo);
  const float y = addTactic(addBoard());
  addDescription(y);
  if (develop_) addTraining(y);
  if (confirm_) {
    const Vec place{320, barButtonY()};
    add(GmControl::createTextButton("queding", {this, &CoachCardInfoLayer::okBtnCallback}), place, 2);
  }
  showCoach();
  observe(kCoachesTransferred, &CoachCardInfoLayer::onTransferred);
  return true;
}

float CoachCardInfoLayer::addBoard() {
  Sprite* board = add(make<Sprite>("info_bkg1.png"));
  board->setPosition(320, top() - board->height() / 2);
  card_ = board->add(make<CoachBigItem>(), 135, 220);
  Sprite* panel = board->add(make<Sprite>("coach_info_panel.png"), 450, 210);
  for (size_t i = 0; i < bars_.size(); ++i)
    bars_[i] = panel->add(make<PowerProgressBar>("newcard_info_red.png", "newcard_info_black.png", kBarWithGrowth), 165,
                          kBarHeights[i]);
  const std::string type = texts::stadium(formatted("coachtype%d", item_->coachVo.getCoachType()));
  board->add(make<Label>(type, 18.0f, colors::yellow), 20, 30)->setAnchor(0, 0.5f);
  board
      ->add(GmControl::createButton("newcard_info_chanchu_1t.png", "newcard_info_chanchu_2t.png",
                                    {this, &CoachCardInfoLayer::onSources}),
            215, 30)
      ->setName("origin");
  // The board hangs from the top, so this is its lower edge: with a top of 900 and a board 420
  // high, its middle is at 690 and the next part starts at 480.
  return top() - board->height();
}

Sprite* CoachCardInfoLayer::addHeading(Node& to, const char* picture, float top) {
  Sprite* heading = to.add(make<Sprite>(picture), 0, top);
  heading->setAnchor(0, 1);
  return heading;
}

float CoachCardInfoLayer::addTactic(float y) {
  constexpr float kGap = 10;
  // From 480, a heading 40 high and the gap put the icon's top at 430. An icon 80 high then has
  // its middle at 390, with the star line at 420 and the effect at 380, and the method returns
  // 340.
  y -= addHeading(*this, "coach_info_title1.png", y)->height() + kGap;
  Sprite* icon = add(make<Sprite>(tacticIcon(item_->coachVo)), kGap, y);
  icon->setAnchor(0, 1);
  const Vec beside{icon->width() + 2 * kGap, y - icon->height() / 2};
  star_ = add(make<Label>("", 18.0f, colors::yellow), beside + Vec{0, 30});
  tactic_ = add(make<Label>("", 18.0f, Size{500, 0}, Align::Left), beside - Vec{0, 10});
  for (Label* line : {star_, tactic_}) line->setAnchor(0, 0.5f);
  return y - icon->height() - kGap;
}

void CoachCardInfoLayer::addDescription(float y) {
  constexpr float kWidth = 600, kFoot = 110, kGap = 10;
  description_ = add(make<Widget>());
  y -= addHeading(*description_, "coach_info_title2.png", y)->height();
  auto* view = description_->add(make<ListView>(), kGap, kFoot);
  // The list takes what is left above the foot: from 300 that is 180. On a low screen the result
  // could be negative, so it stops at 0.
  view->setSize(kWidth, std::max(0.0f, y - kFoot - kGap));
  auto words = make<TextView>(item_->coachVo.getDesc(), 20.0f);
  words->setArea({kWidth, 0});
  words->setAnchor(0, 0);
  view->append(make<Panel>(kWidth, words->height()))->add(words);
}

// Uses the same height as the description, as only one of the two parts is visible at a time. The
// two toggle buttons share a place for the same reason, each leading to the other part.
void CoachCardInfoLayer::addTraining(float y) {
  training_ = add(make<Node>());
  const float headingY = y - addHeading(*training_, "coach_info_title3.png", y)->height() / 2;
  actions_ = training_->add(make<CoachActions>(item_->coachVo.getCoachId()), 0, headingY - 80);
  const Vec place{560, barButtonY()};
  toDescription_ =
      add(GmControl::createImageButton("btn_text_jljj.png", {this, &CoachCardInfoLayer::onToggle}), place, 2);
  toTraining_ = add(GmControl::createImageButton("btn_text_jlpy.png", {this, &CoachCardInfoLayer::onToggle}), place, 2);
  showTraining(true);
}

void CoachCardInfoLayer::showTraining(bool training) {
  for (Node* part : {training_, static_cast<Node*>(toDescription_)}) part->setVisible(training);
  for (Node* part : {description_, static_cast<Node*>(toTraining_)}) part->setVisible(!training);
}

void CoachCardInfoLayer::showCoach() {
  const CoachInstanceVo& coach = item_->coachVo;
  card_->setConfigData(item_);
  // Growth is stored in thousandths, so 1500 reaches the bar as 1.5.
  for (size_t i = 0; i < bars_.size(); ++i)
    bars_[i]->updateBar2(coach.*kCoachAttributes[i].value, coach.*kCoachAttributes[i].grow * 0.001, kFullBar);
  // An id outside the named tactics leaves out the name and shows only the stars, which are held
  // between 1 and the maximum.
  const bool named = coach.getTacticalId() >= 0 && coach.getTacticalId() <= kCoachTactics;
  star_->setText((named ? coachTacticName(coach) : "") + coachStarText(std::clamp(coach.getStar(), 1, kCoachTopStar)));
  tactic_->setText(tacticEffect(coach));
}

void CoachCardInfoLayer::updateData() {
  const CoachInstanceVo* owned = user().coachDic.at(item_->coachVo.getCoachId());
  // A coach whom the club does not own keeps the data with which the card was opened.
  if (!owned) return;
  item_->coachVo = *owned;
  showCoach();
  // The buttons exist only on a card opened for development, but a transfer can bring any card
  // here.
  if (actions_) actions_->update();
}

void CoachCardInfoLayer::onEnter() {
  SubLayer::onEnter();
  BackfroundController::getInstance()->setBackgroundImageWithName("bkg019.png");
  // Everything below needs the development buttons, which init() made only if develop_ is set.
  if (!develop_) return;
  updateData();
  count_.ask(this, &CoachCardInfoLayer::onProNumCb, &PropertyModel::getPropertyNum, item::kCoachAwakening);
  // Asked once at once, since the timer's first call comes later, and then every 30 seconds until
  // the card is left.
  requestState();
  scheduleUntilExit(kStateSeconds, &CoachCardInfoLayer::requestState);
}

void CoachCardInfoLayer::onProNumCb(PropertyModel& model) {
  CoachUtil::getInstance()->setAwakeProNum(model.getPropNum());
  // The item count decides whether awakening is ready, so the marks are worked out again.
  actions_->update();
}

void CoachCardInfoLayer::requestState() {
  slots_.send(this, &CoachCardInfoLayer::onStateCallback, &CoachUpgreadeModel::getList, true);
}

void CoachCardInfoLayer::onStateCallback(CoachUpgreadeModel& model) {
  // No retry: the request is repeated every few seconds anyway.
  if (model.getCode() != code::kSuccess) return slots_.drop();
  // The first slot with this coach decides. Time left, say 120, means that training is under way,
  // and 0 that it is finished; without a slot no mark is shown.
  CoachActions::Study study = CoachActions::Study::None;
  for (auto [id, slot] : model.trainDic)
    if (slot.getCoachId() == item_->coachVo.getCoachId() && study == CoachActions::Study::None)
      study = slot.getLevelTime() != 0 ? CoachActions::Study::UnderWay : CoachActions::Study::Finished;
  actions_->showStudy(study);
  updateData();
}

// The notification carries the ids of both coaches in the transfer; a card of a third coach
// ignores it.
void CoachCardInfoLayer::onTransferred(Object* ids) {
  const auto* both = as<Box<CoachPair>>(ids);
  const int own = item_->coachVo.getCoachId();
  if (both && (both->value.first == own || both->value.second == own)) updateData();
}

void CoachCardInfoLayer::onSources() { PlayerOutPutPop::show(texts::card("chanchu"), item_->coachVo.getRoad()); }

void CoachCardInfoLayer::okBtnCallback() {
  // The card must close before the notification goes out: for a training choice the list answers
  // by popping the top layer, which has to be the list itself by then.
  LayerController::getInstance()->popSubLayer();
  notifications::post("coachselectbattle");
}
