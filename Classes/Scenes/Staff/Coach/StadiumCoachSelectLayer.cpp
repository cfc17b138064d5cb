/*
 * Lists the coaches fit for one purpose and carries out the choice. The first entry fills the
 * grid, from the server if the club's list is out of step, and later entries only redraw it. A tap
 * either finishes the choice at once or opens the coach's card, whose confirmation comes back as a
 * notification and is handled by confirm().
 */
#include "Scenes/Staff/Coach/StadiumCoachSelectLayer.h"

#include "Control/LayerController.h"
#include "Model/Squads/EuroSquad/CseuPrepareModel.h"
#include "Model/Staff/Coach/CoachModel.h"
#include "Scenes/Staff/Coach/CoachFacts.h"
#include "Util/Power/CoachUtil.h"
#include "Util/Team/EuroCupData.h"
#include "Util/Team/UserData.h"

void StadiumCoachSelectLayer::open(const CoachChoice& choice) {
  LayerController::getInstance()->pushSubLayer(make<StadiumCoachSelectLayer>(choice));
}

StadiumCoachSelectLayer::StadiumCoachSelectLayer(const CoachChoice& choice) : choice_(choice) {}
StadiumCoachSelectLayer::~StadiumCoachSelectLayer() = default;

bool StadiumCoachSelectLayer::init() {
  grid_ = setUpGallery("mana_title_img5.png", {.headingX = 302}, {this, &StadiumCoachSelectLayer::panelClicked});
  grid_->setBounces(false);
  observe("coachTransDataUpdate", &StadiumCoachSelectLayer::redraw);
  return true;
}

void StadiumCoachSelectLayer::onEnter() {
  CoachPage::onEnter();
  // The coach card posts this after it has popped itself.
  observe("coachselectbattle", &StadiumCoachSelectLayer::confirm);
  if (listed_)
    redraw();
  else if (CoachUtil::getInstance()->getSyncCoachListFlag() == 1)
    request_.ask(this, &StadiumCoachSelectLayer::enterCb, &CoachModel::getCoachList);
  else
    showCoaches();
}

// The answer is first taken into the club's data, from which showCoaches() then reads.
void StadiumCoachSelectLayer::enterCb(CoachModel& model) {
  model.takeCoachList();
  showCoaches();
}

const Dictionary<CoachInstanceVo>& StadiumCoachSelectLayer::source() const {
  return choice_.euroCup ? EuroCupData::getInstance()->coachDic : user().coachDic;
}

// Decides who is listed. Position and Exchange take the default branch and accept every coach.
bool StadiumCoachSelectLayer::offers(const CoachInstanceVo& coach) const {
  switch (choice_.purpose) {
    case CoachChoice::Training:
      return coach.getStatus() != kCoachInTraining;
    case CoachChoice::Advance:
      return coachCanAdvance(coach);
    case CoachChoice::Awaken:
      return coachCanAwaken(coach);
    default:
      return true;
  }
}

void StadiumCoachSelectLayer::showCoaches() {
  CoachGrid::Coaches coaches;
  for (auto [id, coach] : source())
    if (offers(coach)) coaches.emplace_back(&coach);
  grid_->setCoaches(coaches);
  listed_ = true;
}

void StadiumCoachSelectLayer::panelClicked(const CoachInstanceVo& tapped) {
  // Popping this layer below could release it while the method still reads its members.
  const Ref<Node> held(this);
  const int id = tapped.getCoachId();
  const CoachChoice::Purpose purpose = choice_.purpose;
  // For an exchange the caller learns the choice before the list closes. For Position and Training
  // the list stays open under the card, waiting for confirm().
  if (purpose == CoachChoice::Exchange) choice_.chosen(id);
  if (purpose != CoachChoice::Position && purpose != CoachChoice::Training)
    LayerController::getInstance()->popSubLayer();
  const auto idText = make<Box<std::string>>(std::to_string(id));
  if (purpose == CoachChoice::Advance) notifications::post("selectedCoach", idText);
  if (purpose == CoachChoice::Awaken) return notifications::post("selectedAwakeCoach", idText);

  // Looked up again by id, after callbacks and notifications have run; if the coach is no longer
  // there, no card opens.
  const CoachInstanceVo* coach = source().at(id);
  if (!coach) return;
  selectCoachId_ = id;
  openCoachCard(*coach, true, purpose != CoachChoice::Training);
}

// Training hands the id to the caller and closes at once. A position is first requested from the
// server, and the list closes in the callback. Other purposes ignore the confirmation.
void StadiumCoachSelectLayer::confirm() {
  if (choice_.purpose == CoachChoice::Training) {
    choice_.chosen(selectCoachId_);
    return LayerController::getInstance()->popSubLayer();
  }
  if (choice_.purpose != CoachChoice::Position) return;
  if (choice_.euroCup)
    euroRequest_.ask(this, &StadiumCoachSelectLayer::euroBattleCb, &CseuPrepareModel::changeCoach, selectCoachId_,
                     choice_.position);
  else
    request_.ask(this, &StadiumCoachSelectLayer::battleCb, &CoachModel::coachBattle, selectCoachId_, choice_.position);
}

void StadiumCoachSelectLayer::battleCb() { LayerController::getInstance()->popSubLayer(); }

void StadiumCoachSelectLayer::euroBattleCb() { LayerController::getInstance()->popSubLayer(); }
