/*
 * Names the guild battle screens and makes the models for the lineup and the tie. Both models draw
 * on one list of club names, where a club's place also decides its id and strength. The bracket
 * screens share one layer class and differ in its argument or in the account that looks at it.
 */
#include "Scenes/Clans/GuildBattle/SocietyGuildBattleAwardMain.h"
#include "Scenes/Clans/GuildBattle/SocietyGuildBattleLayer.h"
#include "Scenes/Clans/GuildBattle/SocietyGuildBattleLineup.h"
#include "Scenes/Clans/GuildBattle/SocietyGuildBattleMainLayer.h"
#include "Scenes/Clans/GuildBattle/SocietyGuildBattleMatchViewPop.h"
#include "engine/base/text.h"
#include "sample/world/screen.h"

namespace {

using Bracket = SocietyGuildBattleMainLayer;

// The order matters: battleLineup treats the first five as slots and the other six as reserves,
// and battleTie reads indices 1 to 8.
constexpr const char* kBattleClubs[] = {"星河王朝", "银杉镇",     "赤岭流浪者", "云顶城",   "北岸灯塔", "玄岩铁骑",
                                        "港湾联",   "绿洲巡游者", "风车堡",     "曙光海鸥", "雷鸣矿工"};

// Place 1 gives 1-100301 and place 11 gives 1-100311.
std::string battleUid(int place) { return formatted("1-%d", 100300 + place); }

Ref<Layer> battleLineup(int status) {
  const auto lineup = make<SocietyGuildBattleLineupModel>();
  lineup->setMatchStatus(status);
  for (int place = 1; const char* name : kBattleClubs) {
    // Places 1 to 5 are stored by number in clubDic, places 6 to 11 by uid in teamDic. The same
    // test sets the type, so the reserves carry 0.
    SocietyLineupVo& club = place <= 5 ? lineup->clubDic.need(place) : lineup->teamDic.need(battleUid(place));
    club.setType(place <= 5 ? place : 0);
    club.setUid(battleUid(place));
    club.setTeamName(name);
    // The three strengths fall with the place, from 185, 176 and 170 at place 1 to 155, 156 and
    // 150 at place 11.
    club.setFront(188 - 3 * place);
    club.setMiddle(178 - 2 * place);
    club.setBack(172 - 2 * place);
    ++place;
  }
  return make<SocietyGuildBattleLineup>(*lineup);
}

Ref<Layer> battleTie() {
  const auto tie = make<SocietyGuildBattleModel>();
  tie->setHomeIcon(20101);
  tie->setHomeName("星河竞技");
  tie->setHomeScore(6);
  tie->setHomeNum(283);
  tie->setVisitingIcon(20508);
  tie->setVisitingName("赤岭流浪者");
  tie->setVisitingScore(3);
  tie->setVisitingNum(266);
  for (int number = 1; number <= 4; ++number) {
    SocietyGuildBattleUserVo& game = tie->userDic.need(number);
    // Home clubs are indices 1 to 4 and visitors 5 to 8, so no club plays twice. The name list
    // must keep at least nine entries.
    game.setHomeName(kBattleClubs[number]);
    game.setVisitingName(kBattleClubs[number + 4]);
    game.setHomeScore(number);
    game.setVisitingScore(1);
    // Games 1 to 3 get logs 411 to 413, and game 4 gets 0, so the pop is shown with both kinds.
    game.setMatchLog(number < 4 ? 410 + number : 0);
  }
  const auto pop = make<SocietyGuildBattleMatchViewPop>();
  pop->setContent(*tie);
  return pop;
}

// The semi-finals and the final are built alike, and just the account differs. The lineup and the
// order use the same clubs under another match status.
const Screen guildBattleScreens[] = {
    {"guild battle", +[] { return make<SocietyGuildBattleLayer>(); }},
    {"guild battle awards", +[] { return make<SocietyGuildBattleAwardMain>(); }},
    {"guild battle first round", +[] { return make<Bracket>(Bracket::kEight); }},
    {"guild battle semi-finals", +[] { return make<Bracket>(); }, sample::Account::Manager},
    {"guild battle final", +[] { return make<Bracket>(); }},
    {"guild battle tie", &battleTie},
    {"guild battle lineup", +[] { return battleLineup(SocietyGuildBattleLineupModel::kWithReserves); }},
    {"guild battle order", +[] { return battleLineup(SocietyGuildBattleLineupModel::kSlotsOnly); }}};

}  // namespace
