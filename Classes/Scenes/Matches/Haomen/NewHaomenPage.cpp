/*
 * Adds a panel of event effects to the challenge page and decides on arrival whether the page may
 * stay. A finished day is dealt with first, then an open event of the current club, which leads
 * back to the map; only after both checks are the opponent and the effects drawn. The panel is
 * rebuilt from day_.statusListDic, which the map page updates after an event.
 */
#include "Scenes/Matches/Haomen/NewHaomenPage.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Matches/Haomen/HaomenEntrance.h"
#include "Scenes/Matches/Haomen/HaomenTexts.h"
#include "Scenes/Matches/Haomen/NewHaomenMapPage.h"
#include "Scenes/Matches/Haomen/NewHaomenResult.h"

namespace {

const Door haomenPageDoor{"NewHaomenPage", [](const HaomenDay& day) { return make<NewHaomenPage>(*day.enterCbVo); }};

}  // namespace

bool NewHaomenPage::init() {
  addOpponent(185);
  eventPanel_ = add(make<Sprite>("hm_bkg5.png"));
  eventPanel_->setPosition(320, area().getMidLayoutBottom() + eventPanel_->height() / 2 - 15);
  eventPanel_->setName("effects");
  addFoot();
  return true;
}

void NewHaomenPage::arrive() {
  using Club = NewHaomenMatchListVo;
  if (leavesForResult()) return;
  bool grey = false;
  for (auto [key, club] : day_.matchListDic) {
    if (club.getMatchStatus() != Club::kCurrent) continue;
    const int event = club.getMatchEventStatus();
    // Leaves before anything is drawn, because the event has to be settled on the map before this
    // match.
    if (event == Club::kNotDrawn || event == Club::kOpen)
      return scheduleOnce(&NewHaomenPage::jumpToMapPage, kMoveOnDelay);
    // The effects stay listed for this club, but their marks are drawn grey.
    grey |= event == Club::kEffectsOff;
  }
  updatePage();
  updateEventStatusList(grey);
}

Ref<Layer> NewHaomenPage::resultPage() const { return make<NewHaomenResult>(day_); }
void NewHaomenPage::jumpToMapPage() { replaceWith(make<NewHaomenMapPage>(day_)); }

std::string NewHaomenPage::bigIcon() const {
  return day_.getMatchClub() == NewHaomenMatchListVo::kBoss ? "hm_club13.png" : HaomenChallenge::bigIcon();
}

void NewHaomenPage::changeOpponent(const MatchesNewHaomenModel& model) {
  HaomenChallenge::changeOpponent(model);
  // The map page hands over a day without honours, so they are filled in from the model here.
  day_.honorListDic = model.honorListDic;
}

void NewHaomenPage::updateEventStatusList(bool grey) {
  eventPanel_->removeAll();
  if (day_.statusListDic.empty())
    return void(eventPanel_->add(make<Label>(texts::match("hmTip8"), 24.0f), eventPanel_->size().middle()));
  addText(*eventPanel_, texts::match("hmTip3"), {24, 147}, {.size = 24});
  // Keys run from 0 to 11 along the rows: key 4 is the middle of the second row, at 221, 79. A
  // missing key leaves its place empty, and the others don't move up.
  int key = 0;
  for (const float y : {114.0f, 79.0f, 47.0f, 15.0f})
    for (const float x : {24.0f, 221.0f, 419.0f})
      if (const NewHaomenStatusListVo* effect = day_.statusListDic.at(key++)) addEffect(*effect, {x, y}, grey);
}

void NewHaomenPage::addEffect(const NewHaomenStatusListVo& effect, Vec place, bool grey) {
  constexpr int kAmount = 3, kMostMarks = 13;  // kMostMarks: one event before each club
  if (effect.getType() == kAmount) addText(*eventPanel_, texts::match("hmTip6", effect.getNum()), place, {.size = 24});
  if (!isHaomenEffect(effect.getType())) return;
  // The text's width moves the place on, so that the marks start right behind it.
  place.x += addText(*eventPanel_, haomenEffectText(effect.getAddPosition(), effect.getAddType()), place, {.size = 24})
                 ->width();
  for (int i = 0; i < std::min(effect.getAddCount(), kMostMarks); ++i) {
    Sprite* mark = eventPanel_->add(make<Sprite>(haomenEffectMark(effect.getType())), place);
    mark->setAnchor(kLeftAnchor);
    mark->setName("mark");
    if (grey) mark->setGrey(true);
    // Each mark is anchored at its left edge, so adding its width puts the next one beside it
    // without a gap.
    place.x += mark->width();
  }
}
