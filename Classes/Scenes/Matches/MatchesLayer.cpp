// The tab of all competitions.
#include <algorithm>

#include "Base/StringHelp.h"
#include "Control/Doors.h"
#include "Scenes/Common/Effects/Invite.h"
#include "Scenes/Common/Pages/MainTab.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Tutorial/NewbieHelper.h"
#include "Util/Team/UserData.h"
#include "engine/ui/layout.h"
#include "engine/ui/scroll.h"

namespace {

// A row of the table below. The argument goes to the screen or, for the career, into the
// notification. Fields left out are 0: such a competition is open from the start, or has no
// lesson.
struct Mode {
  const char *picture, *desc, *screen;
  int argument = 0, level = 0;  // from which team level on
  int lesson = 0;               // of the tutorial
};
// The first one has a row of its own, the others stand in pairs. The career is a main tab.
constexpr Mode kModes[] = {{"mode_career.png", "mode1_desc", "career", 2},
                           {"mode_rank.png", "mode2_desc", "MatchesWorldRankLayer", 0, 10, 14},
                           {"mode_legend.png", "mode3_desc", "MatchesLegendLayer", 0, 17, 17},
                           {"mode_cup.png", "mode4_desc", "MatchCupLayer", 0, 20},
                           {"mode_business.png", "mode5_desc", "BusinessLayer", 0, 25, 20},
                           {"mode_euro.png", "mode6_desc", "MatchesEuroCupLayer", 0, 30, 22},
                           {"mode_ladder.png", "mode7_desc", "MatchesLadderLayer", 0, 40},
                           {"mode_nation.png", "mode9_desc", "NationMainLayer", 0, 50},
                           {"mode_peak.png", "mode8_desc", "PeakLayer", 0, 60}};
// Also the size of tiles_, so that an index is valid for both the table and the buttons.
constexpr int kCount = std::size(kModes);

class MatchesLayer : public MainTab {
 public:
  MatchesLayer() : MainTab(3) {}
  bool init() override {
    // kRows counts the pairs after the wide first row: 9 competitions give (9 - 1) / 2 = 4. It is
    // a float so that the margin below isn't rounded.
    constexpr float kWide = 250, kPair = 198, kRows = (kCount - 1) / 2;
    addBars("bisai");
    auto* rows = addList();
    // Spreads the spare height over the gaps. The rows need 250 + 4 * 198 = 1042, so a list 1092
    // high has 50 left, which gives 10 for each of 5 gaps. A lower list gets 0 instead of a
    // negative margin, and a very high one at most 26.
    rows->setMargin(std::clamp((rows->height() - kWide - kRows * kPair) / (kRows + 1), 0.0f, 26.0f));
    Widget* row = nullptr;
    for (int i = 0; i < kCount; ++i) {
      // Starts a row at 0 and at each odd index. An even index after that goes into the row of its
      // predecessor, so 1 and 2 stand side by side, at 163 and 477.
      if (i == 0 || i % 2) row = rows->append(make<Panel>(width(), i ? kPair : kWide));
      tiles_[i] = row->add(loadLayout(i ? "matchTile.json" : "matchWide.json"), Vec{i == 0  ? width() / 2
                                                                                    : i % 2 ? 163.0f
                                                                                            : 477.0f,
                                                                                    row->height() / 2});
      fill(*tiles_[i], i);
    }
    return true;
  }
  // The locks are set on each entry to the screen, not in init(), because the team's level may
  // have risen in between.
  void onEnter() override {
    MainTab::onEnter();
    for (int i = 0; i < kCount; ++i) {
      const bool open = isOpen(kModes[i]);
      tiles_[i]->setGrey(!open);
      tiles_[i]->get("lock")->setVisible(!open);
      growIn(*tiles_[i], i);
      // A lesson of 0 means that the tutorial has none for this competition.
      if (kModes[i].lesson)
        NewbieHelper::getInstance()->checkSubHelpStep(kModes[i].lesson, 1, NewbieHelper::middleOf(*tiles_[i]));
    }
    observe("MatchesLayer", &MatchesLayer::notificationCallback);
  }

 private:
  static bool isOpen(const Mode& mode) { return UserData::getInstance()->teamInfo.getLevel() >= mode.level; }
  static std::string levelOf(const Mode& mode) { return format(StringHelp::get("home.xml", "openlevel"), mode.level); }

  void fill(Widget& tile, int place) {
    const Mode& mode = kModes[place];
    // The tag is the index in kModes, and open() uses it to find the entry again.
    tile.setTag(place);
    tile.setName(mode.screen);
    // The cast is unchecked, so the root of both layouts has to be a Button.
    static_cast<Button&>(tile).load(mode.picture);
    tile.get<TextView>("desc")->setText(StringHelp::get("home.xml", mode.desc));
    tile.get<TextView>("level")->setText(levelOf(mode));
    tile.onTap(this, &MatchesLayer::open);
  }

  // Closed competitions stay tappable and answer with the level they need. The first one isn't a
  // screen of its own, so it is reached by a notification to the bottom menu.
  void open(Widget* tile) {
    const Mode& mode = kModes[tile->tag()];
    if (!isOpen(mode))
      CommonTip::show(levelOf(mode));
    else if (tile->tag() == 0)
      notifications::post("bottommenu", mode.argument);
    else
      openScreen(mode.screen, mode.argument);
  }

  // The number is the lesson times 100 plus 1: 1401 belongs to lesson 14 and opens the second
  // entry. Going through open() keeps the level check, so a team below the level gets the message
  // here too.
  void notificationCallback(int lesson) {
    for (int i = 0; i < kCount; ++i)
      if (kModes[i].lesson && lesson == kModes[i].lesson * 100 + 1) open(tiles_[i]);
  }

  Widget* tiles_[kCount] = {};
};

const Door door{"MatchesLayer", [](int) { return Ref<Layer>(make<MatchesLayer>()); }};

}  // namespace
