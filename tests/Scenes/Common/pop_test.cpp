#include "Scenes/Collections/Palace/GuideGloryAidPop.h"
#include "Scenes/Common/Pops/ShortagePops.h"
#include "tests/driver/game_test.h"

namespace {

struct Question : Pop {
  Question(std::string name, float x) : button(std::move(name)), x(x) {}
  bool init() override {
    if (!setUp({})) return false;
    addButton("quding001_1t.png", "quding001_2t.png", x, 60, {this, &Question::close})->setName(button);
    return true;
  }
  std::string button;
  float x;
};

TEST_F(GameTest, OnlyThePopOnTopAnswers) {
  show(make<Layer>());
  Pop::show<Question>("below", 80.0f);
  Pop::show<Question>("middle", 200.0f);
  Pop::show<Question>("top", 320.0f);
  for (const char* beneath : {"below", "middle"}) EXPECT_FALSE(canTap(beneath)) << beneath;
  for (const char* name : {"top", "middle", "below"}) tap(name);
  EXPECT_FALSE(has("below"));
}

// Its layout is as large as the editor's canvas; only what shows is the board.
TEST_F(GameTest, ATapBesideTheBoardOfALayoutClosesThePop) {
  show(make<Layer>());
  auto* pop = Pop::show<GuideGloryAidPop>();
  step();
  const Rect board = pop->find("bg")->toWorld().box({0, 0, 580, 705});
  tapAt({board.middle().x, board.y + 10});
  EXPECT_TRUE(has("aidNum"));
  tapAt({board.middle().x, board.y - 10});
  EXPECT_FALSE(has("aidNum"));
}

TEST_F(GameTest, AFailedPurchaseOffersMoneyOnlyWhenThatWasShort) {
  show(make<Layer>());
  BaseModel answer;
  answer.setCode(200);
  EXPECT_FALSE(OutOfMoneyPop::showFailure(answer, OutOfMoneyPop::Training));
  answer.setMsg("sold out");
  answer.setCode(500);
  EXPECT_TRUE(OutOfMoneyPop::showFailure(answer, OutOfMoneyPop::Training));
  EXPECT_TRUE(shows("sold out"));
  EXPECT_FALSE(has("ok"));
  answer.setCode(302);
  EXPECT_TRUE(OutOfMoneyPop::showFailure(answer, OutOfMoneyPop::Training));
  EXPECT_TRUE(has("ok"));
}

}  // namespace
