/*
 * Presses the back key over pops and sub-layers and checks which handler answers. Small fakes
 * stand in for real screens: Shelf counts calls from its bottom panel, Notice closes by its button
 * and Purchase sends a request by it. Weak references show whether a pop is still alive.
 */
#include "Control/LayerController.h"
#include "Model/Squads/Cloth/ClothModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/BottomPanel.h"
#include "Scenes/Common/Pops/Pop.h"
#include "engine/scene/backkey.h"
#include "tests/driver/game_test.h"

namespace {

struct Shelf : Layer, BottomPanelDelegate {
  bool init() override { return add(BottomPanel::createWithType(this), 320, 40); }
  void leftItemCb(Object*) override { ++left; }
  int left = 0;
};

struct Notice : Pop {
  bool init() override {
    return setUp({}) && addButton("cs_close_1t.png", "cs_close_2t.png", 40, 40, {static_cast<Pop*>(this), &Pop::close});
  }
};

TEST_F(GameTest, TheBackKeyClosesThePopAndThenLeavesTheScreen) {
  auto* shelf = show(make<Shelf>());
  const Weak<Notice> notice = Pop::show<Notice>();
  pressBackKey();
  EXPECT_FALSE(notice);
  EXPECT_EQ(shelf->left, 0);
  pressBackKey();
  EXPECT_EQ(shelf->left, 1);
}

struct Purchase : Pop {
  // The pop's only button buys instead of closing, so the back key's press of it becomes a
  // request.
  bool init() override { return setUp({}) && addButton("cs_close_1t.png", "", 40, 40, {this, &Purchase::buy}); }
  void buy() { request_.send(this, &Purchase::onBought, &ClothModel::use, 1); }
  void onBought(ClothModel&) {}
  Pending<ClothModel> request_;
};

TEST_F(GameTest, AnOrderThatTheBackKeyHasSentIsNotRepeated) {
  showHome();
  Pop::show<Purchase>();
  net().trouble("1609", TestNet::Trouble::Lost);
  pressBackKey();
  step(5);
  EXPECT_EQ(net().count("1609"), 1);
}

TEST_F(GameTest, BackFromTwoJumpsLeadsHomeWithoutThePopThatWaitsThere) {
  showHome();
  const Weak<Notice> notice = Pop::show<Notice>();
  // After both jumps the pop still lives, and one popSubLayer must undo both: the tag is back at 1
  // and the pop is gone.
  for (int jump = 1; jump <= 2; ++jump) LayerController::getInstance()->pushSubLayer(make<Shelf>(), true);
  EXPECT_TRUE(notice);
  LayerController::getInstance()->popSubLayer();
  step(0.1f);
  EXPECT_EQ(LayerController::getInstance()->getCurTag(), 1);
  EXPECT_FALSE(notice);
}

}  // namespace
