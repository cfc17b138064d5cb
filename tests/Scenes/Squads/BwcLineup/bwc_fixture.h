#pragma once
#include "Scenes/Squads/BwcLineup/BwcLineupLayer.h"
#include "Util/Team/BwcUserData.h"
#include "tests/Scenes/Squads/Shared/squad_fixture.h"

// The veteran's squad of the best world cup, with two players whom China lends him.
class BwcWalk : public SquadTest<> {
 protected:
  static constexpr int kLent = 10030410;           // 苏扬帆
  static constexpr long long kSpare = 9000000019;  // a player of the club who is not in its lineup

  BwcWalk() : SquadTest(Account::Veteran) {}
  void open() {
    playAs(Account::Veteran, "require('BwcLineup').choose(club, 1, {10030410, 10030403})");
    showHome();
    openLineup();
  }
  void openLineup() {
    LayerController::getInstance()->pushSubLayer(make<BwcLineupLayer>());
    step(0.5f);
  }

  static BwcUserData& bwc() { return *BwcUserData::getInstance(); }
  static PlayerInstanceVo& at(int position) { return *bwc().lineup().at(position); }
  static int worn(long long playerId) {
    int count = 0;
    for (auto [id, piece] : bwc().equipmentDic) count += piece.getPid() == playerId;
    return count;
  }
  static int spirits(long long playerId) {
    int count = 0;
    for (auto [id, spirit] : bwc().fightSpiritDic) count += spirit.getPlayerId() == playerId;
    return count;
  }
};
