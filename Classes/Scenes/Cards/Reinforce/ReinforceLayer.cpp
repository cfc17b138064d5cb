// The menu of the screens that improve players and equipment.
#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Features.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Power/CoachUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"

namespace {

// One button of the menu. The argument goes to the opened screen: the 4 of the second entry is
// NewReinforceLayer::kPromote. A level of 0 means open from the start, and such a button gets no
// level badge.
struct HubEntry {
  const char* screen;
  int argument = 0;
  OpeningLevel level = 0;
};
// A button's tag is its index here plus 1.
constexpr HubEntry kHubEntries[] = {{"NewReinforceLayer"},
                                    {"NewReinforceLayer", 4, Feature::Promotion},
                                    {"NewDevelopLayer", 0, Feature::Develop},
                                    {"NewTransferLayer"},
                                    {"RelationLayer", 0, Feature::Relation},
                                    {"EquipReinforceLayer", 0, Feature::EquipGrowth},
                                    {"DecomposeLayer"},
                                    {"EquipNewRemouldLayer", 0, Feature::EquipRemould},
                                    {"EquipIdentifyLayer", 0, Feature::EquipIdentify},
                                    {"CoachStudyLayer", 0, Feature::CoachStudy}};

// The buttons are built once from kHubEntries, while locks and lesson pointers are renewed at each
// entry. A button's tag ties together its table entry, its pictures, its badge and the names in
// Tag, so inserting or moving an entry shifts all of them.
class ReinforceLayer : public SubLayer {
 public:
  bool init() override {
    setUp("rl_bkg.jpg", "py", {.strip = true});
    // A short window gets smaller rows, above the back bar.
    const float centre = LayoutHelp::getInstance()->getMidLayoutSize().height / 2;
    // With 800 units between the bars, a row is 800 / 5 = 160 high and the buttons shrink to 160 /
    // 180. The middle is at least two and a half rows above the bottom, so the lowest row does not
    // reach into the back bar.
    const float row = std::min(kRow, (top() - bottom()) / kRows), middle = std::max(centre, bottom() + row * kRows / 2);
    // Two columns, filled row by row: i / 2 drops the remainder, so 0 and 1 share the row two
    // above the middle, and 8 and 9 the one two below it.
    for (int i = 0; i < kCount; ++i)
      addEntry(i + 1, {i % 2 ? 475.0f : 165.0f, middle + row * static_cast<float>(2 - i / 2)})->setScale(row / kRow);
    auto* develop = child<Button>(kDevelop);
    developTip_ = develop->addNode(make<TipItem>(), develop->width() / 2 - 30, develop->height() / 2 - 30);
    mask_ = add(make<Sprite>("rf_mask.png"), width() / 2, centre);
    return true;
  }

  void onEnter() override {
    SubLayer::onEnter();
    // Done here and not in init, so a level gained on another screen opens its buttons on return.
    updateLayout();
    goOnWithLesson();
  }

 private:
  // Only the entries that the code below refers to. Each value has to match the place in
  // kHubEntries, counted from 1.
  enum Tag { kLevelUp = 1, kPromotion, kDevelop, kRelations = 5, kEquipment, kCoachStudy = 10 };
  // Needs an even number of entries: an eleventh would leave kRows at 5 and stand one row below
  // the space reckoned in init. The 2 in init's placing also holds for five rows only.
  static constexpr int kCount = std::size(kHubEntries), kRows = kCount / 2;
  static constexpr float kRow = 180;

  Button* addEntry(int tag, Vec place) {
    const std::string picture = formatted("rl_item%d_", tag);
    auto* button = add(make<Button>(picture + "1t.png", picture + "2t.png", picture + "3t.png"), place, 0, tag);
    button->setName(formatted("entry %d", tag));
    button->setZooms(false);
    button->onTap(this, &ReinforceLayer::itemTouchEvent);
    // The badge carries the tag of its button, by which updateLayout finds it again.
    if (const int level = kHubEntries[tag - 1].level; level > 0)
      button->add(make<CommonLevelImg>(level), Vec{}, 0, tag);
    return button;
  }

  void updateLayout() {
    const int level = user().teamInfo.getLevel();
    for (int tag = 1; tag <= kCount; ++tag) {
      auto* button = child<Button>(tag);
      const bool open = level >= kHubEntries[tag - 1].level;
      button->setEnabled(open);
      // Entries that are open from the start have no badge, so the lookup may give null.
      if (Node* badge = button->child(tag)) badge->setVisible(!open);
    }
    if (isOpen(Feature::SuperDevelop) && isOpen(Feature::Develop))
      developTip_->setShown(TipUtil::getInstance()->getSuperDevelopTip() >= 1);
  }

  void goOnWithLesson() {
    NewbieHelper& guide = *NewbieHelper::getInstance();
    const auto placeOf = [this](int tag) { return NewbieHelper::middleOf(*child(tag)); };
    mask_->setVisible(guide.checkCurHelper(lesson::kLevelUp));
    guide.checkSubHelpStep(lesson::kLevelUp, 2, placeOf(kLevelUp));
    // The same lesson passes through this menu twice: step 2 leads into the training, and step 15
    // leads out of the menu.
    guide.checkSubHelpStep(lesson::kLevelUp, 15, NewbieHelper::backButton());
    guide.checkHelpStep(lesson::kRelation, 1, placeOf(kRelations));
    // Sublimation points at the level-up button, because it is a tab of the screen behind it.
    for (const auto& [lesson, tag] : {std::pair(lesson::kSublimation, kLevelUp),
                                      {lesson::kDevelop, kDevelop},
                                      {lesson::kEquipGrowth, kEquipment},
                                      {lesson::kPromotion, kPromotion}})
      guide.checkSubHelpStep(lesson, 1, placeOf(tag));
  }

  void itemTouchEvent(Widget* button) {
    // The one entry with a condition besides the level. Its button stays enabled, so that a tap
    // can tell what is needed.
    if (button->tag() == kCoachStudy && CoachUtil::getInstance()->getCoachBuildStatus() != 1)
      return void(CommonTip::show(texts::coach("no_caoch_build")));
    const HubEntry& entry = kHubEntries[button->tag() - 1];
    openScreen(entry.screen, entry.argument);
  }

  TipItem* developTip_ = nullptr;
  Sprite* mask_ = nullptr;
};

// Other screens open the menu by this name, so the class itself can stay local to the file. The
// argument is ignored, as the menu has no tabs.
const Door reinforceDoor{"ReinforceLayer", [](int) { return Ref<Layer>(make<ReinforceLayer>()); }};

}  // namespace
