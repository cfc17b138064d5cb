// What can be done for players and equipment.
#include <algorithm>

#include "Control/Doors.h"
#include "Data/Club/CommonOpenLevel.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Tutorial/NewbieHelper.h"
#include "Util/Team/UserData.h"

namespace {

// screen names a door and argument is passed to it. Feature 0 is open at any level; other numbers
// are looked up in CommonOpenLevel.
struct Entry {
  const char* screen;
  int argument = 0, feature = 0;  // the latter opens at a level of its own
};
constexpr Entry kEntries[] = {
    {"NewReinforceLayer"},     {"NewReinforceLayer", 4, 23},    {"NewDevelopLayer", 0, 15},
    {"NewTransferLayer"},      {"RelationLayer", 0, 19},        {"EquipReinforceLayer", 0, 16},
    {"DecomposeLayer"},        {"EquipNewRemouldLayer", 0, 35}, {"EquipIdentifyLayer", 0, 36},
    {"CoachStudyLayer", 0, 37}};
constexpr int kCount = std::size(kEntries);
constexpr float kRow = 180;

// A grid of buttons, one for each entry of kEntries. Button tags and picture names count from 1,
// array indexes from 0, and entering the page locks or unlocks the buttons by team level.
class ReinforceLayer : public SubLayer {
 public:
  bool init() override {
    setUp("rl_bkg.jpg", "py");
    // Five rows of 180 need 900; with 800 to spare a row shrinks to 160, and the buttons scale by
    // 160 / 180.
    const float row = std::min(kRow, (top() - bottom()) / (kCount / 2)), middle = (top() + bottom()) / 2;
    for (int i = 0; i < kCount; ++i) {
      const std::string picture = format("rl_item%d_", i + 1);
      // Even indexes stand on the left, odd ones on the right. 2 - i / 2 runs from 2 down to -2,
      // which centres exactly five rows; more entries need another offset.
      auto* button = add(make<Button>(picture + "1t.png", picture + "2t.png", picture + "3t.png"),
                         Vec{i % 2 ? 475.0f : 165.0f, middle + row * static_cast<float>(2 - i / 2)}, 0, i + 1);
      button->setScale(row / kRow);
      button->onTap(this, &ReinforceLayer::itemTouchEvent);
    }
    return true;
  }

  void onEnter() override {
    SubLayer::onEnter();
    const int level = UserData::getInstance()->teamInfo.getLevel();
    for (int i = 0; i < kCount; ++i) {
      const int feature = kEntries[i].feature;
      // Asked on each entry, since the team's level may have risen meanwhile.
      const bool open = !feature || level >= CommonOpenLevel::getInstance()->getOpenLevelByType(feature);
      child<Button>(i + 1)->setEnabled(open);
    }
    goOnWithLesson();
  }

 private:
  Vec placeOf(int item) const { return NewbieHelper::middleOf(*child(item)); }

  void goOnWithLesson() {
    NewbieHelper& guide = *NewbieHelper::getInstance();
    guide.checkSubHelpStep(9, 2, placeOf(1));
    guide.checkSubHelpStep(9, 15, NewbieHelper::backButton());
    guide.checkHelpStep(19, 1, placeOf(5));
    // Pairs of a lesson and the button it points at: 15, 16 and 23 are also the feature numbers of
    // entries 3, 6 and 2.
    for (const auto& [lesson, item] : {std::pair(26, 1), {15, 3}, {16, 6}, {23, 2}})
      guide.checkSubHelpStep(lesson, 1, placeOf(item));
  }

  void itemTouchEvent(Widget* button) {
    const Entry& entry = kEntries[button->tag() - 1];
    openScreen(entry.screen, entry.argument);
  }
};

const Door reinforceDoor{"ReinforceLayer", [](int) { return Ref<Layer>(make<ReinforceLayer>()); }};

}  // namespace
