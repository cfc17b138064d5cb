#pragma once
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Countries/Shared/CupLadderLayer.h"
#include "tests/Scenes/Countries/Shared/cup_fixture.h"
#include "tests/driver/holdings.h"

// Fixture for the screens behind the hub of a cup, which is opened by its door.
struct LadderWalk : CupWalk {
  void enterHub(const char* hub, const std::string& prepare) {
    goHome(prepare);
    openScreen(hub);
    step(1);
  }
  void choose(const char* country) { pressIn(country, "choose"); }
  // Waits until an opponent has been found, and watches the match.
  void playMatch() {
    press("match");
    for (const char* button : {"tiaoguo000", "result jieshu000"}) {
      ASSERT_TRUE(waitFor(button, 30));
      EXPECT_FALSE(shows(user().teamInfo.getNickName())) << "the manager's name in place of his team's";
      press(button);
    }
    ASSERT_TRUE(waitFor("own rank"));
    step(0.5f);
  }
};

struct LadderRules {
  int rank, percent;  // scroll position of the list in percent; -1: it stays
};
template <size_t N>
void expectScrolls(const CupLadderKind& kind, const LadderRules (&rules)[N]) {
  for (const auto& [rank, percent] : rules) EXPECT_EQ(kind.scrollTo(rank), percent) << rank;
}
