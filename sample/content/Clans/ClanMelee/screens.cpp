/*
 * Names the melee screens and builds the sample state they show. The map and the result get a
 * hand-filled PromoteMeleeMainVo, the point gets a PromoteMeleeGrapVo, and the other pops are
 * opened with little or no data. Clan ids are counted up from the veteran's clan, so the first is
 * always the user's own side and the following ones are rivals.
 */
#include "Scenes/Clans/ClanMelee/PromoteMeleeGrapLayer.h"
#include "Scenes/Clans/ClanMelee/PromoteMeleeLayer.h"
#include "Scenes/Clans/ClanMelee/PromoteMeleeRankPop.h"
#include "Scenes/Clans/ClanMelee/PromoteMeleeResultLayer.h"
#include "Scenes/Clans/ClanMelee/PromoteMeleeRulePop.h"
#include "Scenes/Clans/ClanMelee/PromoteMeleeSYPop.h"
#include "Scenes/Clans/ClanMelee/PromoteMeleeTGPop.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Team/ClanUserData.h"
#include "sample/content/Common/Pieces/popstage.h"
#include "sample/world/screen.h"

namespace {

constexpr int kVeteransClan = 250000;

// The state has expired, so the map loads that of the sample server.
Ref<PromoteMeleeGrapLayer> meleeMap() {
  const auto state = make<PromoteMeleeMainVo>();
  state->setLevel(2);
  // The sides become clans 250000, 250001 and 250002, so side 0 is the veteran's own.
  for (int side = 0; side < 3; ++side) state->teamListDic.need(side).setCorpsId(kVeteransClan + side);
  // Set before the map is made, so that the map can tell the own side from the rivals. It stays
  // set afterwards.
  ClanUserData::getInstance()->setCorpsId(kVeteransClan);
  // The clock is shared, so it is moved by one just while the map is constructed. The two
  // adjustments must stay a pair around make, or the time would drift at every opening of this
  // screen.
  SchedulerUtil::getInstance()->serverTime -= 1;
  const auto map = make<PromoteMeleeGrapLayer>(state);
  SchedulerUtil::getInstance()->serverTime += 1;
  return map;
}

Ref<Layer> meleeResult() {
  const auto ended = make<PromoteMeleeMainVo>();
  ended->setMyRank(2);
  for (const char* name : {"北境狼群", "星辰联盟", "蓝色风暴"}) {
    // The count before need adds the entry is the place, so the names are stored under 0, 1 and 2
    // in the order written.
    const int place = ended->accountListDic.count();
    PromoteMeleeAccInfoVo& clan = ended->accountListDic.need(place);
    clan.setCorpsName(name);
    // Gives 20000, 17260 and 14520, with 23, 19 and 15 points on the next line, so both fall with
    // the place.
    clan.setScore(20000 - 2740 * place);
    clan.setPointNum(23 - 4 * place);
  }
  return overHomeGround(make<PromoteMeleeResultLayer>(ended));
}

void openMeleePoint() {
  PromoteMeleeGrapVo point;
  point.setType(3);
  point.setIcon(30);
  point.setName("地标球场");
  point.setLevel(3);
  point.setPerScore(15);
  point.setDurability(100);
  point.setRemainDurability(60);
  // The holder is clan 250001, not the veteran's own, and 60 of 100 durability remains, so the pop
  // shows a partly worn point in rival hands.
  point.setOccupyCorpsId(kVeteransClan + 1);
  point.setOccupyCorpsName("北境狼群");
  point.setOccupyName("晨星竞技");
  PromoteMeleeSYPop::show(point, true, true, {});
}

void openMeleeRanks() { PromoteMeleeRankPop::show(); }
void openMeleeRules() { PromoteMeleeRulePop::show(); }
void openMeleeStandings() { PromoteMeleeTGPop::show(); }
void openMeleeMembers() { PromoteMeleeTGMemberPop::show(kVeteransClan); }

// The pops are passed through over, while the map and the result have builders that return a layer
// themselves.
const Screen clanMeleeScreens[] = {{"melee home", +[] { return make<PromoteMeleeLayer>(); }},
                                   {"melee map", &meleeMap},
                                   {"melee point", &over<openMeleePoint>},
                                   {"melee standings", &over<openMeleeStandings>},
                                   {"melee members", &over<openMeleeMembers>},
                                   {"melee ranking", &over<openMeleeRanks>},
                                   {"melee rules", &over<openMeleeRules>},
                                   {"melee result", &meleeResult}};

}  // namespace
