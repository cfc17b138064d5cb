/*
 * Builds the row of development buttons for one coach and keeps their marks in step with the
 * club's data. Advancing and awakening share one place, and update() decides which of them is
 * visible. The training marks are set separately through showStudy(), because that state comes
 * from the training slots and not from the coach. The buttons open further screens with the
 * coach's id.
 */
#include "Scenes/Staff/CoachCard/CoachActions.h"

#include "Base/Texts.h"
#include "Control/LayerController.h"
#include "Data/Names/Features.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Staff/Coach/StadiumCoachUpgreadeLayer.h"
#include "Scenes/Staff/CoachCard/CoachAwakeLayer.h"
#include "Scenes/Staff/CoachCard/CoachCardRules.h"
#include "Scenes/Staff/CoachCard/CoachEntranceLayer.h"
#include "Scenes/Staff/CoachCard/CoachEvolveLayer.h"
#include "Scenes/Staff/CoachCard/CoachStudyLayer.h"
#include "Util/Team/UserData.h"
#include "engine/scene/actions.h"

namespace {

// The old animation is stopped first, since this runs on every update and the endless actions
// would pile up. One pulse takes two seconds: one to grow to 1.1 and one to shrink back.
void showPulsing(Node& mark, bool shown) {
  mark.stopActions();
  mark.setVisible(shown);
  if (shown) mark.run(act::forEver(act::sequence({act::scaleTo(1, 1.1f), act::scaleTo(1, 1)})));
}

void pushScreen(const Ref<Layer>& screen) { LayerController::getInstance()->pushSubLayer(screen); }

}  // namespace

bool CoachActions::init() {
  ControlButton* training = addButton("coach_jinxiu3", 80, &CoachActions::openTraining);
  underWay_ = training->add(make<Sprite>("jinxiu_ing.png"), 24, 67);
  underWay_->setName("under way");
  finished_ = training->add(make<Sprite>("jinxiu_finish.png"), 0, 58);
  finished_->setAnchor(0, 0);
  showStudy(Study::None);
  advance_ = addStep("coach_jinjie", "ke_jinjie.png", &CoachActions::openAdvance);
  awaken_ = addStep("coach_juexing", "ke_juexing.png", &CoachActions::openAwaken);
  // Both steps stand at the same x, so one must be hidden until update() has looked at the coach.
  awaken_.button->setVisible(false);
  addButton("coach_chuancheng", 400, &CoachActions::openTransfer);
  addButton("coach_study", 560, &CoachActions::openStudy)->setEnabled(isOpen(Feature::CoachStudy));
  return true;
}

// The picture's name gives the three button images by suffix: "coach_study" uses
// "coach_study_1t.png" to "coach_study_3t.png". It also becomes the node's name.
ControlButton* CoachActions::addButton(const std::string& picture, float x, void (CoachActions::*tapped)()) {
  auto button = GmControl::createButton(picture + "_1t.png", picture + "_2t.png", picture + "_3t.png", {this, tapped});
  button->setName(picture);
  return add(button, x, 0);
}

CoachActions::Step CoachActions::addStep(const char* picture, const char* ready, void (CoachActions::*tapped)()) {
  ControlButton* button = addButton(picture, 240, tapped);
  const Step step{button, button->add(make<Sprite>("coach_info_max.png"), 0, 58),
                  button->add(make<Sprite>(ready), 111, 67),
                  button->add(make<BitmapLabel>("0/0", "progress_fnt.fnt"), 135, 52)};
  step.top->setAnchor(0, 0);
  step.cards->setAnchor(1, 0.5f);
  step.ready->setName("ready");
  // The marks start hidden and the placeholder "0/0" is cleared.
  showStep(step, false, false, "");
  return step;
}

// A finished step disables its button and shows the top mark. The card count only appears while
// the step is neither finished nor ready, so it never stands beside either mark.
void CoachActions::showStep(const Step& step, bool isTop, bool isReady, const std::string& cards) {
  step.button->setEnabled(!isTop);
  step.top->setVisible(isTop);
  showPulsing(*step.ready, isReady);
  step.cards->setText(isTop || isReady ? "" : cards);
}

void CoachActions::showStudy(Study study) {
  showPulsing(*underWay_, study == Study::UnderWay);
  finished_->setVisible(study == Study::Finished);
}

void CoachActions::update() {
  const CoachInstanceVo* coach = user().coachDic.at(coachId_);
  // A coach whom the club does not own leaves the buttons as they are.
  if (!coach) return;
  // Awakening needs both top quality and top stars. With top stars but a lower quality, the
  // advance button stays, disabled and with its top mark. Otherwise it may read "3/5": three cards
  // held, five needed.
  const bool awakens = coach->getQuality() == kCoachTopQuality && coach->getStar() == kCoachTopStar;
  advance_.button->setVisible(!awakens);
  awaken_.button->setVisible(awakens);
  if (awakens)
    showStep(awaken_, coach->getAwakeLevel() >= kCoachTopAwakening, coachCanAwaken(*coach), "");
  else
    showStep(advance_, coach->getStar() >= kCoachTopStar, coachCanAdvance(*coach),
             formatted("%d/%d", coach->getNum(), cardsToAdvance(*coach)));
}

void CoachActions::openTraining() {
  const CoachInstanceVo* coach = user().coachDic.at(coachId_);
  // A coach must be strictly below the team's level to train: at team level 40, a coach of 39 may,
  // one of 40 gets the tip.
  if (coach && coach->getLevel() < user().teamInfo.getLevel())
    pushScreen(make<StadiumCoachUpgreadeLayer>(coachId_));
  else
    CommonTip::show(texts::stadium("coachjinxiu_tip"));
}

void CoachActions::openAdvance() { pushScreen(make<CoachEvolveLayer>(coachId_)); }
void CoachActions::openAwaken() { pushScreen(make<CoachAwakeLayer>(coachId_)); }
void CoachActions::openTransfer() { pushScreen(make<CoachEntranceLayer>(coachId_)); }
void CoachActions::openStudy() { pushScreen(make<CoachStudyLayer>(coachId_)); }
