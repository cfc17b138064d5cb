/*
 * Shows two announcements: the features that later levels open, and a level the team has just
 * gained. The first waits for the server's answer to a tap before it lets the tutorial continue.
 * The second stores the lesson to come in the team state and either offers a button that leads to
 * the home tab or closes by itself.
 */
#include "Scenes/Common/Tutorial/NewbieHelperOpen.h"

#include "Base/Texts.h"
#include "Control/GmControl.h"
#include "Control/TouchLevel.h"
#include "Data/Club/CommonOpenLevel.h"
#include "Data/Names/Tabs.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Util/Team/UserData.h"
#include "engine/draw/armature.h"
#include "engine/draw/label.h"
#include "engine/scene/stage.h"

// The prompt is a child of the picture at a height of -30, which puts it below the lower edge.
NewbieHelperOpen::NewbieHelperOpen() : GuideOverlay(180) {
  auto* picture = add(make<Sprite>("helper003.png"), size().middle());
  picture->setName("features to come");
  picture->add(make<Label>(texts::helper("jixu"), 22.0f), picture->width() / 2, -30)->setAnchor(0.5f, 0.5f);
}

// The overlay isn't removed here: it keeps blocking touches until onHelper13Cb runs.
void NewbieHelperOpen::touchEnded(const Touch&) {
  model_.send(this, &NewbieHelperOpen::onHelper13Cb, &NewHelperModel::getStep13);
}

// After remove() no member is used, as the overlay may be gone. The point (1, 1) is the mark that
// NewbieHelperPop::switchStep recognises; for this lesson it leads to a pointer at the career tab.
void NewbieHelperOpen::onHelper13Cb() {
  remove();
  NewbieHelper::getInstance()->checkHelpStep(lesson::kAnnouncement, 1, {1, 1});
}

namespace {

// The anchor makes x the left edge of the number. The label is returned because its width decides
// where the next item goes.
AtlasLabel* addNumber(Node& panel, int number, float x, float y) {
  auto* label = panel.add(make<AtlasLabel>(std::to_string(number), "helpnum.png", 18.0f, 23.0f), x, y);
  label->setAnchor(0, 0.5f);
  return label;
}

// One name serves for the folder, the file, the armature and its animation, so all four must
// match.
Armature* addEffect(Node& panel, const char* name, float x, float y) {
  Armature::addFile(formatted("%s/%s.ExportJson", name, name));
  auto* effect = panel.add(make<Armature>(name), x, y);
  effect->play(name);
  return effect;
}

}  // namespace

NewbieHelperLevel::NewbieHelperLevel(int before, int level, bool sweep) : GuideOverlay(100), sweep_(sweep) {
  CommonOpenLevel& levels = *CommonOpenLevel::getInstance();
  const HelpLevelOpenVo* opened = nullptr;
  for (auto [at, step] : levels.getAllLevelOpenDic())
    if (at > before && at <= level && (!opened || at < opened->getLevel())) opened = &step;
  if (opened) {
    user().setHelpStep(opened->getType());
    if (opened->getLevel() < level) NewbieHelper::getInstance()->setLateLevel(level);
  }
  auto* panel = add(make<Sprite>("help004.png"), size().middle());
  const Vec middle = panel->size().middle();
  const float line = middle.y + (opened ? 17.0f : -14.0f);
  addEffect(*panel, "levelupAnim1", middle.x, middle.y + 82);
  panel->add(make<Sprite>("helplevel.png"), middle.x - 99, line)->setAnchor(0, 0.5f);
  // What follows depends on the width of the old level. If it is 36 wide, the new level starts at
  // middle.x - 42 + 36 + 67 = middle.x + 61.
  const float number = middle.x - 42, width = addNumber(*panel, before, number, line)->width();
  addEffect(*panel, "levelupAnim2", number + width + 32, line);
  addNumber(*panel, level, number + width + 67, line);
  const std::string desc = levels.getLevelDesc(opened ? opened->getLevel() : level);
  panel
      ->add(make<Label>(opened ? ">" + desc + "<" : desc, 22.0f, Color{255, 210, 0}), middle.x,
            middle.y - (opened ? 32.0f : 80.0f))
      ->setAnchor(0.5f, 0.5f);
  // With a button there is no timer: the overlay stays until okBtnCallback removes it.
  if (opened) {
    panel
        ->add(GmControl::createButton("help_go_1t.png", "help_go_2t.png", "", {this, &NewbieHelperLevel::okBtnCallback},
                                      touchlevel::kCovers),
              middle.x, middle.y - 87)
        ->setName("go");
    return;
  }
  // If both levels lie in the range, kClan is stored, because it comes last.
  for (const int step : {lesson::kBench, lesson::kClan})
    if (const int at = levels.getOpenLevelByType(step); at > before && at <= level) user().setHelpStep(step);
  autoHide(3);
}

// The level must match a row exactly: 12 stores kDevelop, while 11 leaves the stored lesson as it
// was.
void NewbieHelperLevel::changeStep(int level) {
  static constexpr struct {
    int level, step;
  } kLessons[] = {
      {10, lesson::kWorldRank},   {12, lesson::kDevelop},   {15, lesson::kEquipGrowth}, {17, lesson::kLegend},
      {20, lesson::kCup},         {23, lesson::kRelation},  {25, lesson::kBusiness},    {28, lesson::kGrounds},
      {30, lesson::kEuroCup},     {32, lesson::kPromotion}, {35, lesson::kSociety},     {40, lesson::kBench},
      {45, lesson::kLegendStory}, {60, lesson::kClan},      {68, lesson::kSublimation}, {72, lesson::kAssistant}};
  for (const auto& lesson : kLessons)
    if (lesson.level == level) user().setHelpStep(lesson.step);
}

// sweep_ is read before remove(), which may destroy the overlay. Without a sweep the running scene
// is popped, and only then is the tab changed, so that this applies to the scene below.
void NewbieHelperLevel::okBtnCallback() {
  const bool fromMatch = !sweep_;
  remove();
  if (fromMatch) stage::pop();
  goToTab(tab::kHome);
}
