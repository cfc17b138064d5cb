/*
 * Builds the campaign screens without playing up to them. The opponent pops come from one
 * template, the states from statesOf, and the lineup, rent and statistics from builders that
 * prepare their data first. The rent pop also depends on the shared HonourUserData, which its
 * builder sets.
 */
#include "Scenes/Matches/Tactical/TacticalAdjustStatusLayer.h"
#include "Scenes/Matches/Tactical/TacticalBossLineupViewLayer.h"
#include "Scenes/Matches/Tactical/TacticalBuyMoralePop.h"
#include "Scenes/Matches/Tactical/TacticalMatchLayer.h"
#include "Scenes/Matches/Tactical/TacticalMatchPop.h"
#include "Scenes/Matches/Tactical/TacticalMatchRankPop.h"
#include "Scenes/Matches/Tactical/TacticalRentPop.h"
#include "Scenes/Matches/Tactical/TacticalSecondMatchLayer.h"
#include "Scenes/Matches/Tactical/TacticalStatisticsPop.h"
#include "Scenes/Matches/Tactical/TacticalSurePop.h"
#include "Util/Team/HonourUserData.h"
#include "sample/world/screen.h"

namespace {

constexpr int kTeam = 120000;

// The kind is a template argument, so each instance is a plain function whose address fits in the
// table.
template <TacticalMatchPop::Kind Kind>
Ref<Layer> opponentPop() {
  // Being static, the strongholds outlive this call, and there is one set for each kind.
  static TacticalMatchPop::Strongholds strongholds;
  // A static keeps its content between calls, so it is emptied for the pop to start with none.
  strongholds.clear();
  const auto block = make<TacticalMapBlockVo>();
  // A stronghold gets block 159, a fortress 161 and an ordinary opponent 2.
  block->setId(Kind == TacticalMatchPop::kStronghold ? 159 : Kind == TacticalMatchPop::kFortress ? 161 : 2);
  block->setRobotId(3);
  block->setRobotMorale(2000);
  block->setRobotValue(1234567);
  return make<TacticalMatchPop>(block, strongholds, Kind, true, false, PopCallback());
}

Ref<Layer> opponentLineup() {
  tactical::Opponent opponent;
  // The players are filled in here, so this must come before the loop that gives them places.
  tactical::getRobotPlayerData(2, opponent);
  int place = 0;
  // Places are counted from 1, in the order in which the players are stored.
  for (auto [id, player] : opponent.players) player.setPosition(++place);
  return make<TacticalBossLineupViewLayer>(opponent, 456789, true);
}

Ref<Layer> rentPop() {
  // The team value is set on the shared instance before the pop is made, so that it is there from
  // the start.
  HonourUserData::getInstance()->setTeamValue(kTeam);
  // The three player ids travel in one string, joined by #.
  return make<TacticalRentPop>(Call<int>(), "10030310#10030411#10030709", 1050, true, false);
}

Ref<Layer> statistics() {
  tactical::Cards injured, booked;
  // The return type is written out because a lambda would otherwise return a copy, and setWound or
  // setCardType would then change the copy and not the stored player.
  const auto add = [](tactical::Cards& cards, int id) -> PlayerInstanceVo& {
    PlayerInstanceVo& player = cards.need(id);
    player.setPlayerId(id);
    return player;
  };
  add(injured, 10030104).setWound(1);
  // The booked players have card types 1 and 2, so both are on view; the wounded one goes into the
  // other set.
  add(booked, 10030106).setCardType(1);
  add(booked, 10030111).setCardType(2);
  return make<TacticalStatisticsPop>(injured, booked, Call<>());
}

Ref<Layer> statesOf(TacticalAdjustStatusLayer::Kind kind, const char* buffs) {
  // Fields are set by name and must follow their order in Offer. Those left out keep their
  // defaults.
  return make<TacticalAdjustStatusLayer>(TacticalAdjustStatusLayer::Offer{.buffs = buffs, .kind = kind, .can = true});
}

// The three rows of statesOf differ in kind and in the number of buffs: two lists of three, then a
// single one.
const Screen tacticalScreens[] = {
    {"campaign map", +[] { return make<TacticalMatchLayer>(); }},
    {"campaign second map", +[] { return make<TacticalSecondMatchLayer>(); }},
    {"campaign opponent", &opponentPop<TacticalMatchPop::kOpponent>},
    {"campaign stronghold", &opponentPop<TacticalMatchPop::kStronghold>},
    {"campaign fortress", &opponentPop<TacticalMatchPop::kFortress>},
    {"campaign opponent's lineup", &opponentLineup},
    {"campaign ranking", +[] { return make<TacticalMatchRankPop>(159); }},
    {"campaign rent", &rentPop},
    {"campaign rest", +[] { return make<TacticalSurePop>(TacticalSurePop::kRest, true, false, PopCallback(), 30); }},
    {"campaign statistics", &statistics},
    {"campaign tactics", +[] { return statesOf(TacticalAdjustStatusLayer::kTactics, "61#63#65"); }},
    {"campaign states", +[] { return statesOf(TacticalAdjustStatusLayer::kChoice, "51#52#55"); }},
    {"campaign state", +[] { return statesOf(TacticalAdjustStatusLayer::kShown, "56"); }},
    {"campaign morale", +[] { return make<TacticalBuyMoralePop>(Call<int>()); }}};

}  // namespace
