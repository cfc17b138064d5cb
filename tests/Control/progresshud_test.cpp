/*
 * Shows a loading sign and checks that a tap or the back key removes it from its parent only if it
 * is cancellable.
 */
#include "Control/GmProgressHUD.h"

#include "engine/scene/backkey.h"
#include "tests/driver/game_test.h"

namespace {

TEST_F(GameTest, OnlyACancellableLoadingSignClosesAfterATap) {
  show(make<Layer>());
  for (const bool cancellable : {false, true}) {
    // The Ref keeps the sign alive after it has closed, so its parent can still be read.
    const Ref<GmProgressHUD> sign = GmProgressHUD::show("wait");
    sign->setCancellable(cancellable);
    step();
    tapAt({320, 100});
    EXPECT_EQ(sign->parent() == nullptr, cancellable);
    sign->hide();
  }
}

TEST_F(GameTest, OnlyACancellableLoadingSignClosesWithTheBackKey) {
  show(make<Layer>());
  for (const bool cancellable : {false, true}) {
    const Ref<GmProgressHUD> sign = GmProgressHUD::show("wait");
    sign->setCancellable(cancellable);
    // A sign that stays open uses up the key as well.
    EXPECT_TRUE(pressBackKey()) << "otherwise the app offers to end the game";
    EXPECT_EQ(sign->parent() == nullptr, cancellable);
    sign->hide();
  }
}

}  // namespace
