/*
 * Fills three records from the tourism responses: the main state, the result of a journey, and the
 * unlocked stories. Item counts arrive as objects with a "num" member, which heldIn() unwraps.
 * Each record has its own copy of the counts, so a journey changes levelUpVo and leaves tourismVo
 * as getMainInfo() set it.
 */
#include "Model/Grounds/CulturalTourism/CulturalTourismModle.h"

#include "Model/Readers/Balances.h"

namespace {

// With {"planeTicket": {"num": 3}} and the name "planeTicket", the result is 3.
int heldIn(const Json::Value& data, const char* name) { return integer(member(data, name), "num"); }

}  // namespace

void CulturalTourismModle::onGetMainInfoCb(const Json::Value& data) {
  static constexpr FieldOf<CulturalTourismVo> kJourneys[] = {{"space", &CulturalTourismVo::mSpace},
                                                             {"buyCount", &CulturalTourismVo::mBuyNum},
                                                             {"sumCount", &CulturalTourismVo::mTotleBuyNum},
                                                             {"propCount", &CulturalTourismVo::mCostStories}};
  static constexpr FieldOf<CulturalTourismGrapVo> kOwnArea[] = {FIELDS(CulturalTourismGrapVo, Type, Level, Exper)};
  read(tourismVo, data, kJourneys);
  tourismVo.setTicket(heldIn(data, "planeTicket"));
  tourismVo.setStories(heldIn(data, "seeAndHear"));
  readList(tourismVo.grapDic, list(data, "culturalList"), kOwnArea, &CulturalTourismGrapVo::mType);
}

void CulturalTourismModle::onGetTravelCb(const Json::Value& data) {
  static constexpr FieldOf<CulturalTourismLevelUpVo> kJourney[] = {
      FIELDS(CulturalTourismLevelUpVo, Attack, AttExper, Grade, SumExper)};
  read(levelUpVo, data, kJourney);
  levelUpVo.setTicket(heldIn(data, "planeTicket"));
  levelUpVo.setStories(heldIn(data, "seeAndHear"));
  levelUpVo.setAddStories(heldIn(data, "receivedProps"));
}

void CulturalTourismModle::onGetStoriesMainInfoCb(const Json::Value& data) {
  storiesMainVo.setStories(heldIn(data, "seeAndHear"));
  storiesMainVo.setCostDiamond(integer(data, "consume"));
  storiesMainVo.setCostStories(integer(data, "propCount"));
  // One loop reads both kinds by pairing each key with its dictionary. An entry with level 5 puts
  // a box holding 1 at position 5, so it is the presence of a position that marks a story as
  // unlocked.
  for (const auto& [name, stories] :
       {std::pair{"sceneryList", &storiesMainVo.sceneryDic}, std::pair{"richFamilyList", &storiesMainVo.richFamilyDic}})
    for (const Json::Value& story : list(data, name)) stories->set(integer(story, "level"), make<Box<int>>(1));
}

void CulturalTourismModle::onGetStoriesActiveCb(const Json::Value& data) {
  // Unlocking a story is answered with the stories' main info as well, so the same reader takes
  // over the new story and the next price.
  onGetStoriesMainInfoCb(data);
  storeBalances(data, {{"diamonds", &TeamInfoVo::mDiamond}});
}
