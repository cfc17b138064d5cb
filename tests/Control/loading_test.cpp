// The loading sign and the toasts, which are shown at the same position.
#include <numeric>

#include "Scenes/Common/Pops/CommonTip.h"
#include "tests/Scenes/Countries/Shared/season_fixture.h"
#include "tests/support/gl_window.h"

namespace {

using LoadingSign = SeasonWalk;

// Returns the brightness of a line of pixels that the loading sign's dark panel covers, but no toast.
int lightBesideToasts() {
  int width = 0, height = 0;
  const std::vector<uint8_t> bytes = graphics::readFrame(width, height);
  const auto line = bytes.begin() + ((height / 2 - 48) * width + width / 2 - 40) * 4;
  return std::accumulate(line, line + 80 * 4, 0) - 80 * 255;  // without the alpha values
}

TEST_F(LoadingSign, TheLoadingSignIsNotDrawnOverAToast) {
  ASSERT_TRUE(glWindow().isOpen());
  enter("club.bag[420001], club.bag[420002] = 500, 50");
  press("btn_text_lpz");
  graphics::open(graphics::Device::OpenGl);
  net().trouble("1829", TestNet::Trouble::Refused);
  press("buy 3");
  const int free = lightBesideToasts();
  const auto isDrawn = [&] { return lightBesideToasts() < free / 2; };

  net().hold();
  press("buy 3");
  EXPECT_FALSE(canTap("buy 3"));
  EXPECT_FALSE(isDrawn()) << "the loading sign would hide the server's message";
  step(1.2f);
  EXPECT_TRUE(isDrawn());

  CommonTip::show("one");
  step(1);
  EXPECT_FALSE(isDrawn());
  CommonTip::show("another");
  step(1.2f);
  EXPECT_FALSE(isDrawn());
  EXPECT_FALSE(canTap("buy 3"));
  step(1);
  EXPECT_TRUE(isDrawn());
  const Ref<CommonTip> lasting = CommonTip::show("one that stays", false);
  step(15);
  EXPECT_TRUE(isDrawn());
  lasting->hide();

  net().release();
  step(0.5f);
  EXPECT_TRUE(canTap("buy 3"));
  EXPECT_FALSE(isDrawn());
  graphics::open(graphics::Device::Null);
}

}  // namespace
