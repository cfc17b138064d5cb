/*
 * Draws the tutorial's overlays and carries out what a tap on a highlighted position stands for. A
 * lesson's hint takes the place of the one before it in the running scene, so hints follow one
 * another instead of piling up. A tap on the ring removes the pointer and hands its id to
 * switchStep, which finds the matching row in a constant table. The row changes the tab, posts a
 * notification, opens a screen or ends the lesson. Progress itself is kept in NewbieHelper, so
 * nothing here outlives the overlay except through calls to that object.
 */
#include "Scenes/Common/Tutorial/NewbieHelperClick.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/LayerController.h"
#include "Control/TouchLevel.h"
#include "Data/Names/Tabs.h"
#include "Scenes/Common/Tutorial/HelpWish.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/text.h"
#include "engine/draw/label.h"
#include "engine/scene/actions.h"
#include "engine/scene/stage.h"
#include "engine/scene/taps.h"

// The opacity sets how dark the black layer is: 0 leaves the screen as bright as before but still
// takes touches at the level of covers.
GuideOverlay::GuideOverlay(int opacity) : ColorLayer({0, 0, 0, static_cast<uint8_t>(opacity)}) {
  takeTouches(touchlevel::kCovers);
}

// Returning true claims the touch, which keeps it from what lies below. NewbieHelperClick calls
// this only when it is blocking; otherwise it returns false and leaves the touch to others.
bool GuideOverlay::touchBegan(const Touch&) {
  taps::beganOn(*this);
  return true;
}

// Without a running scene the overlay isn't added anywhere, and no error is reported.
void GuideOverlay::put(const Ref<Node>& overlay) {
  if (Scene* scene = stage::running()) scene->add(overlay);
}

// Finds the previous hint by its name among the scene's direct children. Since each call removes
// the old hint before it adds the new one, one search is enough. Overlays that were added with put
// don't have this name and stay.
void GuideOverlay::putHint(const Ref<Node>& hint) {
  constexpr const char* kName = "lesson hint";
  if (const Scene* scene = stage::running()) {
    const auto last = std::ranges::find(scene->children(), kName, &Node::name);
    if (last != scene->children().end()) (*last)->remove();
  }
  hint->setName(kName);
  put(hint);
}

// Looks at the direct children of the running scene, which is where put adds overlays. A pointer
// that doesn't block touches counts too.
bool GuideOverlay::isShown() {
  const Scene* scene = stage::running();
  return scene &&
         std::ranges::any_of(scene->children(), [](const Ref<Node>& node) { return as<GuideOverlay>(node.get()); });
}

void GuideOverlay::autoHide(float seconds) { run(act::sequence({act::delay(seconds), act::removeSelf()})); }

// Keeps the point for playClickAnim and the ring for isOnRing, so a subclass has to call this
// before a tap can count as a hit. The ring swings between 1.2 and 0.8 of its size, half a second
// each way; the hand moves up by 10 and back down, so it doesn't drift.
void GuideOverlay::pointAt(Vec point, bool flipped, std::string_view hand, std::string_view ring) {
  point_ = point;
  ring_ = add(make<Sprite>(ring), point.x, point.y);
  ring_->setName("here");
  ring_->run(act::forEver(act::sequence({act::scaleTo(0.5f, 1.2f), act::scaleTo(0.5f, 0.8f)})));
  hand_ = add(make<Sprite>(hand), point.x, point.y);
  hand_->setFlip(false, flipped);
  hand_->run(act::forEver(act::sequence({act::moveBy(0.25f, {0, 10}), act::moveBy(0.25f, {0, -10})})));
}

// Sends out three ripples, 0.3 s apart. Each grows for 0.9 s while it fades in (0.3 s) and out
// (0.6 s), then removes itself, so the last one is gone after 1.5 s. The scale of 0 hides a ripple
// during its delay.
void GuideOverlay::playClickAnim() {
  for (const float delay : {0.0f, 0.3f, 0.6f}) {
    auto* ripple = add(make<Sprite>("clickmask010.png"), point_.x, point_.y);
    ripple->setScale(0);
    ripple->run(act::sequence(
        {act::delay(delay),
         act::together({act::scaleTo(0.9f, 1.5f), act::sequence({act::fadeIn(0.3f), act::fadeOut(0.6f)})}),
         act::removeSelf()}));
  }
}

namespace {

// Tell posts the bare notification, while TellId adds the pointer's id, so that one receiver can
// tell several stages apart. The last four differ in how the lesson or screen is closed; see
// switchStep.
enum Does { Tab, Tell, TellId, Open, End, EndAndClose, EndHere, Close };

// What a tap on the highlighted position does, by the overlay's id.
struct Deed {
  // An id is lesson * 100 + stage: 2301 is stage 1 of lesson 23. kWayBack is outside this scheme.
  int id;
  Does does;
  const char* name = "";  // of the notification or the screen
  int argument = 0;       // the tab, or the argument of the screen
};

// switchStep takes the first row with the id, so a second row for the same id would have no
// effect. The order of the rows doesn't matter otherwise. Open rows without an argument pass 0 to
// the screen.
constexpr Deed kDeeds[] = {{NewbieHelperClick::kWayBack, Tab, "", tab::kHome},
                           {302, Tab, "", tab::kRecruit},
                           {401, Tab, "", tab::kLineup},
                           {501, Tab, "", tab::kLineup},
                           {701, Tab, "", tab::kLineup},
                           {1101, Tab, "", tab::kLineup},
                           {3100, Tab, "", tab::kLineup},
                           {601, Tab, "", tab::kCareer},
                           {801, Tab, "", tab::kCareer},
                           {1001, Tab, "", tab::kCareer},
                           {1109, Tab, "", tab::kCareer},
                           {1400, Tab, "", tab::kMatches},
                           {1700, Tab, "", tab::kMatches},
                           {2000, Tab, "", tab::kMatches},
                           {2200, Tab, "", tab::kMatches},
                           {304, TellId, "storerecruit"},
                           {306, Tell, "recruitshow"},
                           {403, TellId, "lineup"},
                           {407, TellId, "lineup"},
                           {1102, TellId, "lineup"},
                           {404, TellId, "lineuplist"},
                           {405, TellId, "lineuplist"},
                           {504, TellId, "savelineup"},
                           {603, TellId, "playercareer"},
                           {803, TellId, "playercareer"},
                           {1003, TellId, "playercareer"},
                           {1110, TellId, "playercareer"},
                           {605, TellId, "playercareersub"},
                           {805, TellId, "playercareersub"},
                           {1005, TellId, "playercareersub"},
                           {1112, TellId, "playercareersub"},
                           {607, Tell, "matchresult"},
                           {807, Tell, "matchresult"},
                           {1007, Tell, "matchresult"},
                           {1113, Tell, "matchresult"},
                           {703, TellId, "newhelper"},
                           {704, TellId, "cardinfo"},
                           {707, TellId, "cardinfo"},
                           {705, TellId, "equiplist"},
                           {706, TellId, "equiplist"},
                           {904, TellId, "upgreade"},
                           {908, TellId, "upgreade"},
                           {912, TellId, "upgreade"},
                           {905, TellId, "reinforcelist"},
                           {906, TellId, "reinforcelist"},
                           {910, TellId, "reinforcelist"},
                           {1505, TellId, "reinforcelist"},
                           {1506, TellId, "reinforcelist"},
                           {2304, TellId, "reinforcelist"},
                           {2305, TellId, "reinforcelist"},
                           {1104, TellId, "lineuptactis"},
                           {1106, TellId, "lineuptactispop"},
                           {1203, Tell, "ActivityLevelLayer"},
                           {1401, TellId, "MatchesLayer"},
                           {1701, TellId, "MatchesLayer"},
                           {2001, TellId, "MatchesLayer"},
                           {2201, TellId, "MatchesLayer"},
                           {1404, Tell, "MatchesWorldRankLayer"},
                           {1503, Tell, "SN_TEXUN_3"},
                           {1507, Tell, "SN_TEXUN_7"},
                           {1508, Tell, "SN_TEXUN_8"},
                           {1603, Tell, "SN_EQUIPLVUP_3"},
                           {2303, Tell, "SN_GRADEUP_3"},
                           {2306, Tell, "SN_GRADEUP_6"},
                           {1703, TellId, "MatchesLegendLayer"},
                           {1705, TellId, "MatchesLegendLayer"},
                           {1904, TellId, "RelationLayer"},
                           {1906, TellId, "RelationLayer"},
                           {1908, TellId, "RelationLayer"},
                           {2103, TellId, "StadiumSceneModify"},
                           {2104, TellId, "StadiumSceneModify"},
                           {2105, TellId, "StadiumSceneModify"},
                           {2203, TellId, "EuroCupLayer"},
                           {2400, TellId, "HomeLayer"},
                           {2402, TellId, "HomeLayer"},
                           {2501, TellId, "HomeLayer"},
                           {2900, TellId, "HomeLayer"},
                           {2901, TellId, "HomeLayer"},
                           {2405, TellId, "SocietyLayerHelper"},
                           {901, Open, "ReinforceLayer"},
                           {1500, Open, "ReinforceLayer"},
                           {1600, Open, "ReinforceLayer"},
                           {1900, Open, "ReinforceLayer"},
                           {2300, Open, "ReinforceLayer"},
                           {2600, Open, "ReinforceLayer"},
                           {902, Open, "NewReinforceLayer"},
                           {2601, Open, "NewReinforceLayer"},
                           {2301, Open, "NewReinforceLayer", 4},
                           {1501, Open, "NewDevelopLayer"},
                           {1601, Open, "EquipReinforceLayer"},
                           {1902, Open, "RelationLayer"},
                           {1201, Open, "ActivityLevelLayer"},
                           {1800, Open, "MatchCupLayer"},
                           {2003, Open, "NewBusinessGameLayer", 1},
                           {2100, Open, "StadiumSceneModify"},
                           {2502, Open, "LegendStoryLayer"},
                           {505, End},
                           {608, End},
                           {708, End},
                           {808, End},
                           {1114, End},
                           {1008, End},
                           {915, EndAndClose},
                           {1204, EndAndClose},
                           {1406, EndAndClose},
                           {914, Close},
                           {2602, EndHere},
                           {NewbieHelperClick::kAssistant, EndHere}};

// These pointers get another picture of the hand with a label on it. The label's text is looked up
// by the id, so an id that is added here needs a text too.
constexpr int kFirstOfFeature[] = {1400, 1500, 1600, 1700, 1800, 1900, 2000, 2100, 2200, 2300, 2400, 2600, 2900};
// For these ids the hand is flipped. None of them is in kFirstOfFeature, so a hand with a label
// isn't flipped; keep the two lists apart.
constexpr int kFromAbove[] = {302,  306,  401,  501,  504,  505,  601,  603,  608,  701,  706,  707,  708,  801,
                              803,  808,  906,  910,  912,  914,  915,  1001, 1003, 1008, 1101, 1107, 1109, 1110,
                              1114, 1204, 1404, 1406, 1506, 1703, 1705, 2203, 2305, 2306, 2502, 2901, 3100};

// Taking the array by reference keeps its length, so the lists can grow without a separate count.
template <size_t n>
bool isIn(const int (&ids)[n], int id) {
  return std::find(std::begin(ids), std::end(ids), id) != std::end(ids);
}

}  // namespace

void NewbieHelperClick::show(int id, Vec point, bool blocking) {
  putHint(make<NewbieHelperClick>(id, point, blocking));
}

// The layer has opacity 0, so the screen isn't darkened. kWayBack is flipped as well, though it
// isn't in the list. The label is a child of the hand and therefore moves with it.
NewbieHelperClick::NewbieHelperClick(int id, Vec point, bool blocking) : GuideOverlay(0), id_(id), blocking_(blocking) {
  const bool first = isIn(kFirstOfFeature, id);
  pointAt(point, id == kWayBack || isIn(kFromAbove, id), first ? "clickdown2.png" : "clickdown.png");
  if (id == kAssistant) hand_->setScale(0.8f);
  if (first) hand_->add(make<Label>(texts::helper(std::to_string(id)), 18.0f), 87, 222)->setAnchor(0.5f, 0.5f);
}

// A miss leaves the pointer in place and replays the ripples. On a hit, the id is copied first,
// because remove() may release the last reference to this overlay. The overlay goes before
// switchStep runs, as that may show the next hint or open a screen.
void NewbieHelperClick::touchEnded(const Touch& touch) {
  if (!isOnRing(touch)) return playClickAnim();
  const int id = id_;
  remove();
  switchStep(id);
}

// Expects a text such as "54,50", which gives (54, 50). Further parts are ignored. Take care when
// passing on the (0, 0) of a missing text: a dialog takes that point as the sign to end the
// lesson.
Vec NewbieHelperClick::getPositionWithTag(int tag) {
  const std::vector<std::string> place = splitText(texts::helperPos(std::to_string(tag)), ",");
  return place.size() < 2 ? Vec{} : Vec{static_cast<float>(toInt(place[0])), static_cast<float>(toInt(place[1]))};
}

// Needs no overlay, since the id alone decides what happens. Steps that change the guide or a
// count come before the switch, because nearly every case returns at once.
void NewbieHelperClick::switchStep(int id) {
  NewbieHelper& guide = *NewbieHelper::getInstance();
  // This id needs two actions, so it has no row in the table: the home tab is opened first, then
  // the dialog of stage 8 appears over it. The point is handed on for the pointer that follows the
  // dialog.
  if (id == 1107) {
    goToTab(tab::kHome);
    return guide.checkHelpStep(lesson::kTactics, 8, {54, 50});
  }
  const auto* deed = std::find_if(std::begin(kDeeds), std::end(kDeeds), [&](const Deed& d) { return d.id == id; });
  // An id without a row does nothing more; after a tap its overlay is already gone.
  if (deed == std::end(kDeeds)) return;
  // These set the running lesson in the guide, not the one stored in the team state. It has to
  // happen before the cases below end the lesson.
  if (id == 1008) guide.setHelpStep(lesson::kLevelGifts);
  if (id == kAssistant) guide.setHelpStep(lesson::kAssistant);
  if (id == 1800) TipUtil::getInstance()->setSaishiCount(0);
  switch (deed->does) {
    case Tab:
      return goToTab(deed->argument);
    case Tell:
      return notifications::post(deed->name);
    case TellId:
      return notifications::post(deed->name, id);
    case Open:
      return void(openScreen(deed->name, deed->argument));
    case End:
      return guide.endCurHelpStep();
    case EndAndClose:
      return guide.endCurHelpStep2();
    case Close:
      return LayerController::getInstance()->popSubLayer();
    // The lesson ends first, so that the screen opens with no lesson running. Two ids come here:
    // the assistant opens its pop-up directly, and 2602 tells the reinforce screen to go on.
    case EndHere:
      guide.endCurHelpStep3();
      if (id == kAssistant)
        openScreen("NewHelpPop", HelpWish{HelpWish::kAssistant});
      else
        notifications::post("NewReinforceLayer", id);
  }
}
