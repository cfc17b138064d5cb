// The two carousels for card screens.
#include "Scenes/Home/HomeScreen/CardStage.h"
#include "Scenes/Home/HomeScreen/NewCardStage.h"
#include "tests/driver/game_test.h"

namespace {

class Carousel : public GameTest {
 protected:
  // The carousels take different card types, hence the template. The anchor is in the middle, so a
  // card's position is its centre.
  template <class Card>
  static std::vector<Ref<Card>> cards() {
    std::vector<Ref<Card>> four;
    for (int i = 0; i < 4; ++i) {
      four.push_back(make<Card>());
      four.back()->setSize(100, 160);
      four.back()->setAnchor(0.5f, 0.5f);
    }
    return four;
  }
};

TEST_F(Carousel, CardsFormAnEllipseAndADragBringsTheNextOneToTheFront) {
  auto* stage = show(make<NewCardStage>());
  stage->setPosition(320, 600);
  const auto four = cards<TapItem>();
  stage->setParams(200, 60, four);
  // The cards stand a quarter turn apart, so x is 200 * sin(i * 90°): card 0 is in front, card 2
  // at the back, and cards 1 and 3 are at the sides.
  const float places[] = {0, 200, 0, -200};
  for (size_t i = 0; i < 4; ++i) EXPECT_NEAR(four[i]->position().x, places[i], 0.01f);
  EXPECT_GT(four[0]->scaleX(), four[2]->scaleX()) << "cards at the back are smaller";
  // Dragging to the right brings card 3, which stood at the left, to the front.
  dragAt({320, 600}, {90, 0}, 0.3f);
  step(2);
  EXPECT_TRUE(stage->getMoved());
  EXPECT_NEAR(four[3]->position().x, 0, 2);
  EXPECT_GT(four[3]->scaleX(), 0.95f);
}

TEST_F(Carousel, AfterADragTheNearestCardOfTheFlatCarouselIsCentred) {
  auto* stage = show(make<CardStage>());
  stage->setPosition(320, 600);
  const auto four = cards<Node>();
  stage->setParams(200, 0, 0, four);
  EXPECT_EQ(four[0]->position().y, -1) << "equal rows get heights of their own";
  EXPECT_FALSE(four[2]->isVisible());
  // 130 is more than half of the 200 given to setParams, so card 3 ends up nearer to the centre
  // than card 0 and is the one that gets centred.
  dragAt({320, 600}, {130, 0});
  step(1);
  EXPECT_NEAR(four[3]->position().x, 0, 0.5f);
  EXPECT_NEAR(four[3]->scaleX(), 1, 0.01f);
  EXPECT_LT(four[0]->scaleX(), 0.9f);
}

}  // namespace
