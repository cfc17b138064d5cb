/*
 * Builds a row for each training place of the hall and fills the rows from the server's list of
 * trainings. The list is requested on entry only when the last one has become old. A coach passed
 * to the constructor is seated once, after the answer has shown which slots are taken.
 */
#include "Scenes/Staff/Coach/StadiumCoachUpgreadeLayer.h"

#include <algorithm>
#include <utility>

#include "Control/GmControl.h"
#include "Data/Coaches/CoachHallData.h"
#include "Model/Staff/Coach/CoachUpgreadeModel.h"
#include "Scenes/Staff/Coach/CoachUpgreadeItem.h"
#include "Util/Power/CoachTeam.h"
#include "Util/Tips/TipUtil.h"

StadiumCoachUpgreadeLayer::StadiumCoachUpgreadeLayer(int selectCoachId) : selectCoachId_(selectCoachId) {}
StadiumCoachUpgreadeLayer::~StadiumCoachUpgreadeLayer() = default;

bool StadiumCoachUpgreadeLayer::init() {
  constexpr int kTrainingPlaces = 2;
  addBackground();
  const auto title = GmControl::createUITitle("jljxs");
  add(title, 320, staffAreaTop() - title->height() / 2);
  addBackBar(*this, 1);
  ListView* list = addList();
  list->setBounces(false);
  Dictionary<CoachHallBitVo> places;
  CoachHallData::getInstance()->getCoachHallBitDataByType(kTrainingPlaces, places);
  for (auto [key, place] : places) {
    // The count is read before the row is appended, so numbers start at 1.
    const int number = list->count() + 1;
    auto* row = list->append(make<Panel>(640.0f, 180.0f));
    row->setName(formatted("slot %d", number));
    slots_.push_back(
        row->add(make<CoachUpgreadeItem>(place.getId(), number, coachHallLevel(), place.getOpenLevel()), 320, 90));
  }
  return true;
}

void StadiumCoachUpgreadeLayer::onEnter() {
  CoachPage::onEnter();
  if (loadedState_.isOld()) list_.ask(this, &StadiumCoachUpgreadeLayer::listCb, &CoachUpgreadeModel::getList, true);
}

void StadiumCoachUpgreadeLayer::listCb(CoachUpgreadeModel& model) {
  loadedState_.note();
  TipUtil& tips = *TipUtil::getInstance();
  // Old reminders go first, and those of occupied slots are then set again from the answer.
  tips.removeAllCoach();
  // Clearing the field makes the preselection work once; later reloads do not seat the coach
  // again.
  const int selected = std::exchange(selectCoachId_, 0);
  bool waitsForSlot = selected != 0;
  for (CoachUpgreadeItem* slot : slots_) {
    const CoachTrainVo* train = model.trainDic.at(slot->getTrainId());
    if (!train) continue;
    if (train->getCoachId() > 0) {
      slot->setTrainInfo(*train);
      tips.createTimeEvent(slot->tipName(), train->getLevelTime());
    } else {
      slot->setTrainInfoById(slot->getCoachId());  // keeps the coach whom the player has chosen
    }
    // He is in training already, so he must not take a second slot.
    if (train->getCoachId() == selected) waitsForSlot = false;
  }
  // Searched after the loop, when the slots hold the server's state. An id of 0 marks a free slot;
  // if there is none, the coach is not seated.
  const auto free = std::ranges::find(slots_, 0, &CoachUpgreadeItem::getCoachId);
  if (waitsForSlot && free != slots_.end()) (*free)->setTrainInfoById(selected);
}
