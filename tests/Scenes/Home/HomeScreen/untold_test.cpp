// Pages whose own question got no answer.
#include "Control/Doors.h"
#include "Scenes/Draws/Scratch/ScratchPops.h"
#include "Scenes/Matches/Career/CareerCountryLayer.h"
#include "tests/driver/game_test.h"

namespace {

// While the constructor's trouble lasts, openMails opens its page, and only then does it lift the
// trouble, so the page is already there with its question failed.
class PagesNotTold : public GameTest {
 public:
  using Trouble = TestNet::Trouble;
  static constexpr const char* kMails = "1039";
  static constexpr Vec kOnThePage{320, 500};
  PagesNotTold() {
    showHome();
    net().trouble("", Trouble::NoConnection);
  }
  void openMails() {
    openScreen("EmailListLayer");
    step(0.5f);
    // Has to follow the half second above. Lifted earlier, the trouble would not meet the page's
    // first request.
    net().trouble("", Trouble::None);
  }
};

TEST_F(PagesNotTold, AreLeftByTheirOwnButtons) {
  // No server answer is needed for these two exits: the trouble set by the constructor is never
  // lifted in this test.
  Pop::show<ActivityScratchTaskPop>(5282);
  step(2);
  press("btn_confirm");
  EXPECT_FALSE(has("btn_confirm"));

  CareerCountryLayer::open(1);
  step(2);
  press("back");
  EXPECT_FALSE(has("back"));
}

TEST_F(PagesNotTold, TellWhoHasTappedThatTheServerRefuses) {
  openMails();
  net().trouble(kMails, Trouble::Refused);
  tapAt(kOnThePage);
  step(0.2f);
  EXPECT_TRUE(shows("refused by the test"));
}

TEST_F(PagesNotTold, AreAskedOnceForSomeTapsAndLeftMeanwhile) {
  openMails();
  net().hold();
  // Counted after the failed opening, so the three taps are measured alone. They come while the
  // first answer is held back, and therefore add one request instead of three.
  const int asked = net().count(kMails);
  for (int tap = 0; tap < 3; ++tap) {
    tapAt(kOnThePage);
    step(0.2f);
  }
  EXPECT_EQ(net().count(kMails), asked + 1);
  press("back");
  EXPECT_FALSE(has("back"));
}

}  // namespace
