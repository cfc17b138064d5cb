/*
 * Shows the drawn players as cards that turn up in sequence, with a button to go back and one to
 * draw again. init places everything round one middle point and starts the animations; onEnter
 * blocks touches until showEffectEnd frees them and points a running lesson at the back button.
 * Leaving through close can end that lesson, while drawing again leaves it open.
 */
#include "Scenes/Store/RecruitShow.h"

#include <algorithm>

#include "Scenes/Common/Cards/CardItem.h"
#include "Scenes/Common/Pages/TouchCovers.h"
#include "Scenes/Tutorial/NewbieHelper.h"
#include "Util/Helpers/LayoutHelp.h"
#include "engine/scene/actions.h"

namespace {

constexpr int kRecruitLesson = 3;

// From the middle of the show. One card stands there; ten make rows of three, four and three.
Vec placeOf(int card, int count) {
  if (count == 1) return {};
  // Up to six cards fill two rows: card 4 is in column 4 % 3 - 1 = 0 of the lower row, at (0,
  // -90).
  if (count <= 6) return {static_cast<float>(card % 3 - 1) * 188, card < 3 ? 223.0f : -90.0f};
  constexpr float kRows[] = {323, 65, -190};
  if (count < 10) return {static_cast<float>(card % 3 - 1) * 188, kRows[card / 3]};
  // Four cards 162 apart are centred by starting at -243, so card 6 stands at 3 * 162 - 243 = 243.
  if (card >= 3 && card < 7) return {static_cast<float>(card - 3) * 162 - 243, kRows[1]};
  // The last three count from 7 again: card 7 takes the left column, at -188.
  return {static_cast<float>((card < 3 ? card : card - 7) - 1) * 188, kRows[card < 3 ? 0 : 2]};
}

}  // namespace

bool RecruitShow::init() {
  if (!setUp({.board = "", .priority = -120})) return false;
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  add(make<Sprite>("recruit_bg.jpg"), size().middle());
  const bool several = players_.count() > 1;
  const Vec toHeading{0, several ? 462.0f : 370.0f};
  auto heading = make<Sprite>("gxnhd.png");
  heading->setScale(several ? 0.5f : 1);
  // In a short window all moves down, so that the notice bar does not cover the heading.
  const float reach = toHeading.y + heading->height() * heading->scaleY() / 2;
  const Vec middle{width() / 2, std::min(height() / 2, layout.getMidLayoutTop() - reach)};
  add(heading, middle + toHeading)->setName("heading");
  addCards(middle);
  const Vec back = NewbieHelper::backButton();
  add(make<Sprite>("back_panel2.png"), width() / 2, layout.getOffsetBottom() + 6);
  // close is virtual, so this pointer to Pop::close still runs the override below.
  add(GmControl::createButton("back_btn_1t.png", "back_btn_2t.png", "", {this, &Pop::close}, buttonPriority()), back)
      ->setName("back");
  add(make<Sprite>("back_btn_0.png"), back.x, back.y + 6);
  auto* again = add(GmControl::createTextButton("zaichou", {this, &RecruitShow::againCallback}), width() / 2, back.y);
  again->setTouchPriority(buttonPriority());
  return true;
}

void RecruitShow::addCards(Vec middle) {
  const int count = players_.count();
  const float scale = count == 1 ? 1.2f : 0.645f;
  int place = 0;
  for (auto [key, player] : players_) {
    auto* card = add(make<CardItem>(), middle + placeOf(place, count));
    card->setConfigData(make<ConfigCardItem>(player));
    // Almost no width at first, so that the later scaling looks like a card turning over.
    card->setScale(0.01f, scale);
    card->setVisible(false);
    // Card 0 appears after 0.2 seconds, card 2 after 0.8; until then they are hidden.
    card->run(act::sequence({act::delay(0.2f + 0.3f * static_cast<float>(place)), act::show(),
                             act::exponentialOut(act::scaleTo(0.6f, scale, scale))}));
    ++place;
  }
}

void RecruitShow::onEnter() {
  Pop::onEnter();
  observe("recruitshow", &RecruitShow::close);
  TouchDisabled::show();
  // With several cards touches return after 0.2 seconds, so the player can leave before all have
  // turned up.
  scheduleOnce(&RecruitShow::showEffectEnd, players_.count() > 1 ? 0.2f : 0.8f);
}

void RecruitShow::onExit() {
  // Needed if the pop goes before showEffectEnd; otherwise hide runs a second time.
  TouchDisabled::hide();
  Pop::onExit();
}

void RecruitShow::showEffectEnd() {
  TouchDisabled::hide();
  NewbieHelper& guide = *NewbieHelper::getInstance();
  if (guide.checkCurHelper(kRecruitLesson)) guide.checkHelpStep(kRecruitLesson, 5, NewbieHelper::backButton());
}

void RecruitShow::againCallback() {
  // Names the base class to go round the override below, which would end the lesson step.
  Pop::close();
  notifications::post("storerecruit");
}

// Whoever has a new player has learnt how to get one.
void RecruitShow::close() {
  Pop::close();
  NewbieHelper& guide = *NewbieHelper::getInstance();
  if (guide.checkCurHelper(kRecruitLesson)) guide.endCurHelpStep();
}
