/*
 * Fills a board with the coaches whose ids it is given, taking their data from the catalogue of
 * top quality coaches.
 */
#include "Scenes/Staff/Coach/CoachZhiZunPop.h"

#include "Base/Texts.h"
#include "Scenes/Common/Cards/StaffItems.h"
#include "Scenes/Staff/Coach/CoachFacts.h"

void CoachZhiZunPop::show(const std::vector<int>& coachIds) {
  static Weak<CoachZhiZunPop> current;
  if (!current || !current->isOnStage()) current = Pop::show<CoachZhiZunPop>(coachIds);
}

bool CoachZhiZunPop::init() {
  constexpr float kPlaces[] = {100, 230, 360, 490};
  setUp({.board = "coach_recruit_2.png"});
  const float middle = board()->width() / 2;
  addText(texts::stadium("coachbenqizhizundes"), 24, middle, board()->height() - 116, 0);
  Dictionary<CoachInstanceVo> catalogue;
  CoachData::getInstance()->getCoachesWithType(kCoachTopQuality, catalogue);
  for (size_t i = 0; i < std::min(coachIds_.size(), std::size(kPlaces)); ++i) {
    const CoachInstanceVo* coach = catalogue.at(coachIds_[i]);
    // The place goes with the index in the list, so an id missing from the catalogue leaves a gap
    // and does not shift the coaches after it.
    if (!coach) continue;
    board()->add(make<CoachSmallItem>(), kPlaces[i], 206)->setConfigData(coachItemOf(*coach), true);
    addText(coach->getName(), 20, kPlaces[i], 137, 0);
  }
  addOk({this, &Pop::close}, {middle, 68});
  return true;
}
