#pragma once
#include "Control/LayerController.h"
#include "Scenes/Common/Pitch/LineupView.h"
#include "Scenes/Squads/BwcLineup/BwcLineupLayer.h"
#include "Scenes/Squads/Lineup/SquadPitch.h"
#include "Util/Team/BwcUserData.h"
#include "engine/ui/rows.h"
#include "tests/driver/game_test.h"

// The veteran's squad of the best world cup, with two players whom China lends him.
class BwcWalk : public GameTest {
 protected:
  static constexpr int kLent = 10030410;           // 苏扬帆
  static constexpr long long kSpare = 9000000019;  // of the club, outside its lineup

  BwcWalk() : GameTest(Account::Veteran) {}
  void open() {
    playAs(Account::Veteran, "require('BwcLineup').choose(club, 1, {10030410, 10030403})");
    showHome();
    openLineup();
  }
  void openLineup() {
    editor_ = make<BwcLineupLayer>();
    LayerController::getInstance()->pushSubLayer(editor_);
    step(0.5f);
  }
  void TearDown() override {
    editor_ = {};
    GameTest::TearDown();
  }

  static BwcUserData& bwc() { return *BwcUserData::getInstance(); }
  static PlayerInstanceVo& at(int position) { return *bwc().lineup().at(position); }
  LineupView& pitch() { return editor_->page<SquadPitch>(SquadEditor::kPitch)->view(); }
  Vec placeOf(int position) { return pitch().toWorld(pitch().placeOf(position)); }
  void dragCard(int from, int to) {
    dragAt(placeOf(from), placeOf(to) - placeOf(from));
    step(0.3f);
  }
  Node* rowOf(const std::string& name) {
    node<RowList>("players")->scrollToTop();
    step();
    scrollTo(name, "players");
    return node(name)->parent();
  }
  void openCard(int position) {
    tapAt(placeOf(position));
    step(1);
  }
  void turnPage(float way) {
    dragAt({320 - way * 200, 700}, {way * 400, 0});
    step(1);
  }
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
  void pressIn(Node* row, const char* button) {
    tap(row->find(button));
    step(0.3f);
  }

  Ref<BwcLineupLayer> editor_;
};
