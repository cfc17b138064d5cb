// Opens every registered screen and presses the phone's back key. If nothing handles the key, the app asks whether to
// leave the game.
#include <algorithm>

#include "Scenes/Common/Pages/IconHub.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Common/Pops/Pop.h"
#include "engine/scene/backkey.h"
#include "tests/driver/screens.h"

namespace {

using loops::Screens;

constexpr std::string_view kLeadNowhereBack[] = {
    // Main tabs.
    "career world", "home",
    // Steps of the login, which only lead forward.
    "login", "login club", "login pictures", "login store", "login story", "login team", "login team pitch",
    "login team prologue",
    // Parts of pages: the page around them has the back button.
    "bashen result", "bashen result without rank", "bracket of four", "card slots and costs", "cup group", "cup ranks",
    "day scores", "fa cup game", "fuzion group", "goods cards", "goods icons", "labels", "pitch", "prize list",
    "single matches", "success", "tactics cards", "transfer experience"};

struct Draw : Object {
  void tapped() { ++taps; }
  int taps = 0;
};

TEST_P(Screens, HandleTheBackKey) {
  open();
  // While a draw or an animation runs, the key is a tap on its cover.
  const auto draw = make<Draw>();
  std::vector<Weak<TouchCover>> covers;  // those in front of the topmost pop
  const std::vector<Node*> shown = seen::all();
  for (auto node = shown.rbegin(); node != shown.rend() && !as<Pop>(*node); ++node)
    if (auto* cover = as<TouchCover>(*node)) covers.emplace_back(cover);
  for (const Weak<TouchCover>& cover : covers) {
    cover->show({draw.get(), &Draw::tapped});
    back();
    ASSERT_EQ(std::exchange(draw->taps, 0), 1);
    cover->hide();
  }

  const auto lacksItsHub = [](const Node* node) { return as<HubPage>(node) && as<Scene>(node->parent()); };
  if (std::ranges::any_of(seen::all(), lacksItsHub) || std::ranges::count(kLeadNowhereBack, GetParam()->name())) return;
  EXPECT_TRUE(pressBackKey());
}

}  // namespace
