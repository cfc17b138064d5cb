#include "Control/GmProgressHUD.h"

#include "tests/driver/game_test.h"

namespace {

TEST_F(GameTest, OnlyASignThatMayBeCancelledGoesWithATap) {
  show(make<Layer>());
  for (const bool cancellable : {false, true}) {
    const Ref<GmProgressHUD> sign = GmProgressHUD::show("wait");
    sign->setCancellable(cancellable);
    step();
    tapAt({320, 100});
    EXPECT_EQ(sign->parent() == nullptr, cancellable);
    sign->hide();
  }
}

}  // namespace
