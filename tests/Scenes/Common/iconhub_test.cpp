/*
 * Tests the hub that shows a strip of icons and one page at a time. The test hub decides through a
 * set of types which entries are listed, then updates the icons and selects one. Choosing an icon
 * opens its page through a door, looked up by name. Pages are named after their type and count
 * their openings, which shows whether a page was kept or built anew.
 */
#include "Scenes/Common/Pages/IconHub.h"

#include "Control/Doors.h"
#include "Util/Team/UserData.h"
#include "tests/driver/game_test.h"

namespace {

struct CountingPage : HubPage {
  void opened() override { ++openings; }
  int openings = 0;
};
const Door countingDoor{"CountingPage", [](int type) {
                          auto page = make<CountingPage>();
                          page->setName("page " + std::to_string(type));
                          return page;
                        }};

constexpr const char *kHubIcon = "goods_store_icon", *kHubDoor = "CountingPage";
// The type is the tag plus 10, so the page of icon 6 is "page 16". Tag 5 is fixed and appears
// without being listed; tag 4 asks for a level.
constexpr HubEntry kHubEntries[] = {
    {2, 12, kHubIcon, kHubDoor},
    {.tag = 3, .type = 13, .icon = kHubIcon, .door = kHubDoor, .dot = [] { return user().teamInfo.getVip() > 0; }},
    {.tag = 4, .type = 14, .icon = kHubIcon, .door = kHubDoor, .level = 47},
    {.tag = 5, .type = 15, .icon = kHubIcon, .door = kHubDoor, .fixed = [] { return true; }},
    {6, 16, kHubIcon, kHubDoor},
    {7, 17, kHubIcon, kHubDoor},
    {8, 18, kHubIcon, kHubDoor},
    {9, 19, kHubIcon, kHubDoor}};

struct ListedHub : IconHub {
  explicit ListedHub(int tag) : IconHub(kHubEntries, "icon", tag) {}
  bool isListed(const HubEntry& entry) const override { return types.contains(entry.type); }
  void list(std::set<int> open) {
    // The set must be in place before updateIcons, which asks isListed, and selectFirst needs the
    // updated icons.
    types = std::move(open);
    updateIcons();
    selectFirst();
  }
  std::set<int> types;
};

class Hub : public GameTest {};

TEST_F(Hub, AHubOpensAtTheRequestedIconTheFirstRedDotOrTheFirstIcon) {
  // Wanted 5 works though it isn't listed, since it is fixed. With 0 the red dot on 3 wins, then
  // the first icon. Tag 1 has no entry and falls back to the first icon, not to the dot. Tag 4 is
  // listed but held back by its level, which leaves 5.
  const struct {
    int wanted;
    std::set<int> listed;
    int chosen;
  } cases[] = {{5, {12, 13}, 5}, {0, {12, 13}, 3}, {0, {12}, 2}, {1, {12, 13}, 2}, {4, {14}, 5}};
  for (const auto& [wanted, listed, chosen] : cases) {
    auto* hub = show(make<ListedHub>(wanted));
    hub->list(listed);
    EXPECT_EQ(hub->currentTag(), chosen) << wanted;
    EXPECT_TRUE(has("page " + std::to_string(10 + chosen)));
  }
}

TEST_F(Hub, AHubKeepsItsPagesAndTheOrderOfItsIcons) {
  auto* hub = show(make<ListedHub>(0));
  hub->list({16});
  hub->list({12, 16});
  draw();
  // Icon 2 was listed later but stands before 5: the order comes from the entries.
  EXPECT_LT(seen::area(*node("icon 2")).x, seen::area(*node("icon 5")).x);
  tap("icon 6");
  EXPECT_FALSE(has("page 15"));
  tap("icon 6");
  EXPECT_TRUE(node<CheckBox>("icon 6")->isSelected());
  tap("icon 5");
  tap("icon 6");
  // The second tap on the open icon did not count as an opening, and coming back from icon 5
  // reached the same page, hence 2.
  EXPECT_EQ(node<CountingPage>("page 16")->openings, 2);
  hub->list({12});
  EXPECT_FALSE(has("page 16"));
  EXPECT_EQ(hub->currentTag(), 2);
}

TEST_F(Hub, APageWithoutAnIconGivesWayToTheNextIcon) {
  auto* hub = show(make<ListedHub>(5));
  hub->list({12});
  // Tag 6 has no icon here, but its page opens and stays current when the list is updated.
  hub->openPage(6);
  EXPECT_TRUE(has("page 16") && !has("page 15"));
  EXPECT_FALSE(node<CheckBox>("icon 5")->isSelected());
  hub->list({12, 13});
  EXPECT_EQ(hub->currentTag(), 6);
  draw();
  tap("icon 5");
  EXPECT_TRUE(has("page 15") && !has("page 16"));
}

TEST_F(Hub, AHubScrollsToTheRequestedIcon) {
  // Seven icons are in the strip, with the fixed 5 among them. Opening at the last one scrolls so
  // far that icon 2 isn't even built.
  show(make<ListedHub>(9))->list({12, 13, 16, 17, 18, 19});
  EXPECT_TRUE(canTap("icon 8"));
  EXPECT_FALSE(has("icon 2"));
}

TEST_F(Hub, AHubScrollsAPartlyHiddenIconIntoViewWhenItIsTapped) {
  show(make<ListedHub>(2))->list({12, 13, 16, 17, 18, 19});
  draw();
  const auto* strip = node<ListView>("icons");
  tap("icon 7");
  step(0.5f);
  EXPECT_EQ(strip->innerPosition().x, 0) << "the icon was completely visible";
  tap("icon 8");
  step(0.5f);
  // Icon 8 is the sixth in the strip and each is 112 wide. The strip moves just far enough for its
  // right edge, at 6 * 112, to meet the edge of the view.
  EXPECT_NEAR(strip->innerPosition().x, strip->width() - 6 * 112, 0.5f);
  tap("icon 2");
  step(0.5f);
  EXPECT_NEAR(strip->innerPosition().x, 0, 0.5f);
}

}  // namespace
