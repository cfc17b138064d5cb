/*
 * Shows the tutorial's dialogs and decides what follows when one is tapped. A dialog carries its
 * step, its stage and a point, and the point also serves as a signal: (0, 0) ends the lesson, (1,
 * 1) marks talk about later features, and other values are passed on to the next hint. Each tap
 * removes the dialog first and then asks NewbieHelper for the next stage, posts a notification or
 * ends the lesson.
 */
#include "Scenes/Common/Tutorial/NewbieHelperPop.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Tabs.h"
#include "Scenes/Common/Tutorial/NewbieHelper.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/files.h"
#include "engine/base/json.h"
#include "engine/draw/label.h"
#include "engine/draw/special.h"

namespace {

// Returns the text of a stage. Some stages have a separate text for each club.
std::string stageText(int step, int sub) {
  // Step 6, stage 2 gives 602, which is listed, so club 3 reads the text "602_3". Stage 3 simply
  // reads "603".
  constexpr int kByClub[] = {602, 604, 802, 1002, 1006};
  const int id = step * 100 + sub;
  const bool byClub = std::find(std::begin(kByClub), std::end(kByClub), id) != std::end(kByClub);
  return texts::helper(byClub ? formatted("%d_%d", id, user().teamInfo.getClub()) : std::to_string(id));
}

constexpr Vec kOpeningMark{1, 1};  // a position that marks dialogs about features of later levels

struct Stage {
  int step, sub;
  bool operator==(const Stage&) const = default;
};
// What follows a stage: another dialog (kSpeaksOn), the end of the lesson (kOver), or a pointer (all others).
constexpr Stage kSpeaksOn[] = {{3, 0}, {14, 2}, {15, 2}, {18, 1}, {18, 2}, {21, 1}, {24, 3}, {31, 1}},
                kOver[] = {{15, 3}, {18, 3}, {20, 4}, {21, 6}, {22, 4}, {24, 6}, {29, 1}, {31, 2}};

// Ends the lesson on the home tab. After the last lesson of the beginning, the notices are shown.
void endLesson() {
  NewbieHelper& guide = *NewbieHelper::getInstance();
  // Only kTactics is handled here: the stored lesson moves on to kAnnouncement, and the stage is
  // reset by hand because endCurHelpStep is skipped.
  if (user().getHelpStep() != lesson::kTactics) return guide.endCurHelpStep();
  user().setHelpStep(lesson::kAnnouncement);
  guide.setSubHelpStep(0);
  // The flag is set after the check, so the notices don't open again while it stays set.
  if (!user().getAffiche()) openScreen("NewAffichePop");
  user().setAffiche(true);
}

template <size_t n>
bool isIn(const Stage (&stages)[n], Stage stage) {
  return std::find(std::begin(stages), std::end(stages), stage) != std::end(stages);
}

}  // namespace

// Positions are made for a height of 960, and half of any extra height is added: at 1136, rise is
// 88 and the bubble sits at 388. Without goesOn the prompt to continue is left out, as the player
// has to tap the ring instead.
void GuideSpeech::speak(const std::string& text, float fontSize, bool goesOn) {
  const float rise = (LayoutHelp::getInstance()->getWinHeight() - 960) / 2;
  add(make<Sprite>(AuditUtil::getInstance()->getHelperImage(user().teamInfo.getClub())), 106, 340 + rise);
  auto* bubble = add(make<Sprite>("helper004.png"), 407, 300 + rise);
  auto* speech = bubble->add(make<Label>(text, fontSize, Size{408, 150}, Align::Left, VAlign::Center), 222, 95);
  speech->setAnchor(0.5f, 0.5f);
  speech->setName("speech");
  if (!goesOn) return;
  bubble->add(make<Label>(texts::helper("jixu"), 18.0f, Color{0, 255, 252}), 425, 22)->setAnchor(1, 0);
}

// The point is only stored for the next stage; no ring is drawn here.
NewbieHelperPop::NewbieHelperPop(int step, int sub, Vec point)
    : GuideSpeech(stageText(step, sub)), step_(step), sub_(sub) {
  point_ = point;
}

// A stage replaces the previous hint, whereas the free text below is added without removing one.
void NewbieHelperPop::show(int step, int sub, Vec point) { putHint(make<NewbieHelperPop>(step, sub, point)); }
void NewbieHelperPop::show(const std::string& text) { put(make<NewbieHelperPop>(text)); }

// The members are copied because remove() may destroy the dialog. Step 0 is followed by dialog 1,
// 0 with the point (0, 0), so a tap on that one ends the lesson. A negative step just closes.
void NewbieHelperPop::touchEnded(const Touch&) {
  const int step = step_, sub = sub_;
  const Vec point = point_;
  remove();
  if (step == 0) show(1, 0, {});
  if (step > 0) switchStep(step, sub, point);
}

// The point is tested before the stage, so (0, 0) ends a lesson even at a stage that is listed in
// kSpeaksOn.
void NewbieHelperPop::switchStep(int step, int sub, Vec point) {
  NewbieHelper& guide = *NewbieHelper::getInstance();
  if (point == Vec{}) {
    if (user().getHelpStep() == lesson::kLegendStory) return guide.endCurHelpStep3();
    return endLesson();
  }
  if (point == kOpeningMark) {
    if (user().getHelpStep() == lesson::kWorldRank) guide.endCurHelpStep();
    // The pointer at the menu closes on any tap, but only a hit sends the tab along.
    if (step == lesson::kAnnouncement)
      NewbieHelperTipPop::show({54, LayoutHelp::getInstance()->getOffsetBottom() + 50}, true, true, "bottommenu",
                               make<Box<int>>(tab::kCareer), true);
    return;
  }
  const Stage stage{step, sub};
  if (stage == Stage{5, 2}) return notifications::post("newhelper", 0);
  if (stage == Stage{19, 9}) return notifications::post("RelationCombinePanel", 0);
  // Stage 18, 1 leads to the dialogs 18, 2 and 18, 3; the latter is in kOver, so the next tap ends
  // the lesson. Stage 16, 2 is in neither list and asks for pointer 16, 3, whose id is 1603.
  if (isIn(kSpeaksOn, stage)) return guide.checkHelpStep(step, sub + 1, point);
  if (isIn(kOver, stage)) return guide.endCurHelpStep3();
  guide.checkSubHelpStep(step, sub + 1, point);
}

void NewbieHelperTipPop::show(Vec point, bool flipped, bool hitRequired, const std::string& name, Ref<Object> object,
                              bool closesOnMiss) {
  auto pop = make<NewbieHelperTipPop>(hitRequired, name, closesOnMiss);
  pop->setUserObject(std::move(object));
  pop->pointAt(point, flipped);
  put(pop);
}

// If closesOnMiss_ is set, any tap closes the overlay, but the notification needs hitRequired_ and
// a hit. Otherwise a required hit that misses replays the ripples, and any other tap closes and
// posts.
void NewbieHelperTipPop::touchEnded(const Touch& touch) {
  const bool hit = isOnRing(touch);
  if (!closesOnMiss_ && hitRequired_ && !hit) return playClickAnim();
  // Keeps the overlay alive after remove(), since name_ and the user object are still read below.
  const Ref<NewbieHelperTipPop> held(this);
  remove();
  if (closesOnMiss_ ? hitRequired_ && hit : true) notifications::post(name_, userObject());
}

// Feature 14 reads the text "e1401".
void NewbieHelperEnterPop::show(int feature) { show(texts::helper(formatted("e%d", feature * 100 + 1))); }
void NewbieHelperEnterPop::show(const std::string& text) { put(make<NewbieHelperEnterPop>(text)); }

void NewbieHelperClickPop::show(int step, int sub, Vec point) { putHint(make<NewbieHelperClickPop>(step, sub, point)); }
void NewbieHelperClickPop::show(const std::string& text) { put(make<NewbieHelperClickPop>(text)); }

NewbieHelperClickPop::NewbieHelperClickPop(const std::string& text) : GuideSpeech(204) { speak(text, 22); }

// The stage is described in help.json under step * 100 + sub. A type other than 2 or 3 gives a
// plain dialog on a dark layer. With a pointer, the layer itself stays clear and a veil with a
// hole does the darkening; it is added first so that speech and hand lie over it.
NewbieHelperClickPop::NewbieHelperClickPop(int step, int sub, Vec point) : GuideSpeech(0), step_(step), sub_(sub) {
  enum Kind { Speaks = 1, SpeaksAndPoints = 2, Points = 3 };
  const Json::Value stages = parseJson(files::read("help.json").value_or(""));
  const Json::Value& stage = member(stages, std::to_string(step * 100 + sub));
  const int kind = integer(stage, "type");
  const bool points = kind == SpeaksAndPoints || kind == Points;
  point_ = point;
  points ? darkenAround(point) : setOpacity(204);
  if (kind != Points) speak(text(stage, "text"), 18, !points);
  if (points) pointAt(point, integer(stage, "flip") != 0, "clickdown.png", "clickdown3.png");
}

// The picture is as large as the layer and centred on it, so the place needs no conversion before
// the hole is erased.
void NewbieHelperClickPop::darkenAround(Vec place) {
  auto* veil = add(make<DrawnPicture>(static_cast<int>(width()), static_cast<int>(height())), size().middle());
  veil->clear({0, 0, 0, 128});
  const auto hole = make<Sprite>("clickmask4.png");
  hole->setPosition(place);
  veil->erase(*hole);
}

// With a ring, a miss is ignored; without one, a tap anywhere continues.
void NewbieHelperClickPop::touchEnded(const Touch& touch) {
  if (ring_ && !isOnRing(touch)) return;
  const int step = step_, sub = sub_;
  const Vec point = point_;
  remove();
  if (step < 0) return;
  if (point == Vec{}) return endLesson();
  NewbieHelper& guide = *NewbieHelper::getInstance();
  if (point == kOpeningMark) {
    if (user().getHelpStep() == lesson::kWorldRank) guide.endCurHelpStep();
    return;
  }
  const Stage stage{step, sub};
  if (stage == Stage{6, 0}) return goToTab(tab::kCareer);
  if (stage == Stage{6, 2}) return notifications::post("playercareer", 602);
  // Unlike NewbieHelperPop, this asks for the next stage as a dialog whatever the stage is, apart
  // from the two cases above.
  guide.checkHelpStep(step, sub + 1, point);
}
