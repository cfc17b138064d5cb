/*
 * Checks the reveal of drawn cards by itself, without the panel or a request. reveal() builds
 * cards with the wanted stars and hands them to RecruitShow; the tests then follow the animations
 * frame by frame, skip them and tap a card. Counter receives the taps and also serves as the
 * callback of the question before a draw.
 */
#include "Scenes/Common/Cards/CardItem.h"
#include "Scenes/Shops/Recruit/AnimCardItem.h"
#include "Scenes/Shops/Recruit/RecruitConfirmPop.h"
#include "Scenes/Shops/Recruit/RecruitShow.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "tests/driver/game_test.h"

namespace {

class Reveal : public GameTest {
 protected:
  struct Counter : Object {
    void add() { ++count; }
    int count = 0;
  } taps_;

  RecruitShow* reveal(const std::vector<int>& stars) {
    RecruitShow::Cards cards;
    for (const int star : stars) {
      // Each card shows the same player, so the cards differ only in their stars.
      const auto item = make<ConfigCardItem>(*user().playerDic.at(9000000001));
      item->playerVo.setStar(star);
      const auto card = make<CardItem>();
      card->setConfigData(item);
      card->onTap(&taps_, &Counter::add);
      cards.push_back(card);
    }
    return RecruitShow::show(show(make<Layer>()), cards);
  }
};

TEST_F(Reveal, EachQualityHasItsOwnAnimations) {
  const struct {
    std::vector<int> stars;
    const char* played;
  } cases[] = {{{3}, "1 normal,"},
               {{4}, "1 purple,"},
               {{5}, "1 orange,"},
               {{4, 5, 3}, "1 ten,2 orange,2 ten,3 ten,"},
               {{5, 6}, "1 ten,2 ten,"}};
  for (const auto& c : cases) {
    RecruitShow* shown = reveal(c.stars);
    std::string played;
    for (int frame = 0; frame < 180; ++frame) {
      step();
      // Notes an animation when it starts: while it plays, the text already ends with it and
      // nothing is added. A card at rest gives an empty text, which also adds nothing. For {4, 5,
      // 3} this yields one "ten" for each card, with "orange" before it on the second.
      for (size_t i = 1; i <= c.stars.size(); ++i) {
        const auto* effect = as<Armature>(shown->find<Node>(formatted("card %d", i))->children().front().get());
        const std::string now = effect && effect->isPlaying() ? formatted("%d %s,", i, effect->movement()) : "";
        if (!played.ends_with(now)) played += now;
      }
    }
    EXPECT_EQ(played, c.played);
    EXPECT_FALSE(has("skip"));
  }
}

TEST_F(Reveal, SkippedCardsLieInTheirPlacesAndCanBeTapped) {
  reveal({5, 3, 3, 3, 3, 3, 3});
  step(0.4f);
  tap("skip");
  EXPECT_EQ(node("card 1")->position(), (Vec{-188, 323}));
  // Card 7 lies in the column of card 1, 513 lower.
  EXPECT_EQ(node("card 7")->position(), (Vec{-188, -190}));
  step(3);
  // The skipped reveal must not go on in the background and announce further cards.
  EXPECT_EQ(posted("ShowNextCard"), 0);
  tapAt(node("card 7")->toWorld({}));
  EXPECT_EQ(taps_.count, 1);
}

TEST_F(Reveal, TheQuestionBeforeADrawCanBeSwitchedOffForADay) {
  show(make<Layer>());
  Pop::show<RecruitConfirmPop>(RecruitConfirmPop::Texts{}, "OrdinaryRecruitOne", Call<>(&taps_, &Counter::add));
  tap("check");
  tap("Button_3");
  EXPECT_EQ(taps_.count, 1);
  // Ticking the box and confirming switches off the question under this key, and the draw itself
  // still goes ahead once.
  EXPECT_FALSE(TipUtil::getInstance()->getStatus("OrdinaryRecruitOne"));
}

}  // namespace
