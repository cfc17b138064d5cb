/*
 * Checks where a carousel puts its items, where it stops and how input turns it, on a row, a ring
 * and an ellipse. Turntable builds a carousel of equal panels and logs the index each time it
 * reports a rest. The tests drag, tap or flick, step until the motion has ended, then compare that
 * log.
 */
#include "Scenes/Common/Pages/Carousel.h"

#include "engine/ui/widgets.h"
#include "tests/driver/game_test.h"

namespace {

constexpr CarouselKind kRow{
    .area = {500, 200}, .step = 120, .largest = 0.45f, .smallest = 0.25f, .reach = 200, .glide = 0.1f};
constexpr CarouselKind kRing{
    .track = CarouselKind::Ring, .area = {640, 280}, .step = 210, .smallest = 0.4f, .reach = 420};
constexpr CarouselKind kEllipse{.track = CarouselKind::Ellipse,
                                .area = {560, 380},
                                .radii = {280, 5},
                                .smallest = 0.6f,
                                .reach = 280,
                                .flicks = true};
constexpr Vec kFront{320, 400};

struct Turntable : Layer {
  Turntable(const CarouselKind& kind, int count) {
    std::vector<Ref<Node>> items;
    for (int i = 0; i < count; ++i) {
      items.push_back(make<Panel>(200.0f, 200.0f));
      items.back()->setAnchor(0.5f, 0.5f);
    }
    carousel = add(make<Carousel>(kind), kFront);
    carousel->setItems(items);
    // The callback is set after the items, so a rest reported while they are being set would not
    // be logged.
    carousel->onRest = {this, &Turntable::rested};
  }
  void rested(size_t index) { rests.push_back(index); }
  Carousel* carousel;
  std::vector<size_t> rests;
};

TEST_F(GameTest, CarouselItemsArePlacedOnTheirTrack) {
  const struct {
    const CarouselKind& kind;
    int count;
    size_t index;
    Vec place;
    float scale;
  } cases[] = {{kRow, 4, 0, {0, 0}, 0.45f},
               {kRow, 4, 1, {120, 0}, 0.33f},
               {kRow, 4, 3, {360, 0}, 0.25f},
               {kRing, 3, 2, {-210, 0}, 0.7f},
               {kRing, 6, 3, {630, 0}, 0.4f},
               {kRing, 1, 0, {0, 0}, 1},
               {kEllipse, 3, 0, {0, -5}, 1},
               {kEllipse, 3, 1, {186.67f, 3.73f}, 0.6f},
               {kEllipse, 3, 2, {-186.67f, 3.73f}, 0.6f}};
  for (const auto& one : cases) {
    SCOPED_TRACE(&one - cases);
    const Carousel& carousel = *show(make<Turntable>(one.kind, one.count))->carousel;
    const Node& item = carousel.item(one.index);
    EXPECT_NEAR(item.position().x, one.place.x, 0.01f);
    EXPECT_NEAR(item.position().y, one.place.y, 0.01f);
    EXPECT_NEAR(item.scaleX(), one.scale, 0.001f);
    // One comparison covers both cases: the front item is not below itself, and the others must be
    // below it.
    EXPECT_EQ(item.z() < carousel.item(0).z(), one.index != 0);
  }
}

TEST_F(GameTest, ACarouselComesToRestWithOneItemInFront) {
  const struct {
    const CarouselKind& kind;
    int count;
    float delta, seconds;
    // A drag of -150 is 1.25 steps of 120 and settles on item 1. A row stops at its ends, while a
    // ring goes from 0 back to 4. On the ellipse, which has flicks on, even 15 points turn one
    // card.
    size_t front;
  } cases[] = {{kRow, 4, -150, 0.5f, 1},   {kRow, 4, -40, 0.5f, 0},  {kRow, 4, 200, 0.5f, 0},
               {kRow, 2, -300, 0.5f, 1},   {kRing, 5, 230, 0.5f, 4}, {kEllipse, 3, 15, 0.6f, 2},
               {kEllipse, 3, -15, 0.6f, 1}};
  for (const auto& one : cases) {
    SCOPED_TRACE(&one - cases);
    auto* table = show(make<Turntable>(one.kind, one.count));
    dragAt(kFront, {one.delta, 0}, one.seconds);
    step(2);
    EXPECT_EQ(table->rests, std::vector{one.front});
    EXPECT_NEAR(table->carousel->item(one.front).position().x, 0, 0.01f);
  }
}

TEST_F(GameTest, TapsArrowsAndFlicksTurnACarousel) {
  auto* row = show(make<Turntable>(kRow, 4));
  tapAt(kFront + Vec{120, 0});
  step(2);
  for (int i = 0; i < 3; ++i) row->carousel->turn(1);
  // The step is short so that the next tap comes during the glide, before the last card is
  // reached.
  step(0.1f);
  tapAt(kFront + Vec{0, 90});  // a tap beside the cards stops the glide at the nearest card
  step(2);
  EXPECT_EQ(row->rests, (std::vector<size_t>{1, 2}));

  auto* cups = show(make<Turntable>(kEllipse, 3));
  touches::press(kFront);
  touches::lift(kFront - Vec{10, 0});  // such a quick flick glides on by 550 points: two cards
  step(2);
  EXPECT_EQ(cups->rests, std::vector<size_t>{2});
}

}  // namespace
