/*
 * Builds the result of a sweep directly on the layer: a banner with the score and stars, then the
 * gains, advice after a match that was not won, and the buttons. Which gains appear depends on
 * kind().goods and on the outcome. Cards open after a delay, and until they are done the buttons
 * stay disabled and finish() is not called.
 */
#include "Scenes/Matches/Show/NewMatchSaodangResultScene.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Matches/Show/OutcomeBanner.h"

bool NewMatchSaodangResultScene::init() {
  begin();
  add(make<OutcomeBanner>(OutcomeBanner::Side{teams().home.name, match().home.score},
                          OutcomeBanner::Side{teams().away.name, match().away.score}),
      at(0, 0))
      ->showStars(gains().stars);
  // Kinds that pay winners show experience and coins even after a defeat. Other kinds show points,
  // and only if there are some.
  if (kind().goods == MatchKind::Winners)
    addExperience();
  else if (gains().points > 0)
    addPoints();
  // Everybody gets the goods whatever the outcome, while the other kinds need a win.
  if (match().hasWon() || kind().goods == MatchKind::Everybody) addDrops();
  if (!match().hasWon()) addAdvice(*this, at(-70, -220), at(0, -222));
  addButtons();
  if (hasCards())
    scheduleOnce(&NewMatchSaodangResultScene::showRewordPanel, kBeforeCards);
  else
    finish();
  return true;
}

void NewMatchSaodangResultScene::addExperience() {
  const struct {
    const char* key;
    float y;
    int value;
    Doubled doubled;
  } counts[] = {{"gainexp", -14, gains().experience, Experience}, {"gaincoin", -63, gains().coin, Coin}};
  for (const auto& count : counts) {
    const Vec place = at(-48, count.y);
    addText(*this, texts::matchresult(count.key), place, {.size = 24, .anchor = 1});
    // The text is final from the start, so its width can place the marks directly, 5 beyond its
    // end.
    const Label* value = addText(*this, std::to_string(count.value), place, {.size = 24});
    addMarks(*this, place + Vec{value->width() + 5, 0}, count.doubled, "me_buf_up.png", "me_buf_double.png");
  }
  addPrivilegeHint(*this, at(0, -105));
  if (gains().newLevel <= 0) return;
  addLevel(*this, at(-250, 44), at(-226, 44));
  addLevelBar(*this, "me_exp_progress_img.png", "me_exp_progress_bkg.png", at(39, 44));
}

void NewMatchSaodangResultScene::addPoints() {
  const Label* points = addText(*this, texts::matchresult("gainjifen", gains().points), at(-20, 40), {.anchor = 0.5f});
  // The points are centred at -20, so half their width leads to their right edge. A width of 200
  // puts the bonus text at 80.
  addText(*this, eventBonusText(gains().activityNum), at(-20 + points->width() / 2, 40));
}

// Adds a row of icons, centred.
void NewMatchSaodangResultScene::addDrops() {
  constexpr float kStep = 120;
  const std::vector<Ref<Node>> icons = iconsOf(gains().drops);
  // Half the total of the steps lies on each side of the middle. Three icons start at -120 and
  // stand at -120, 0 and 120.
  float x = -kStep / 2 * (static_cast<float>(icons.size()) - 1);
  for (const Ref<Node>& icon : icons) {
    add(icon, at(x, -203))->setScale(0.8f);
    x += kStep;
  }
}

void NewMatchSaodangResultScene::addButtons() {
  const auto addButton = [this](const char* key, float x, void (NewMatchSaodangResultScene::*handler)()) {
    constexpr const char *kUp = "me_btn001_1t.png", *kDown = "me_btn001_2t.png";
    auto* button = add(GmControl::createCaptionButton(key, kUp, kDown, kUp, {this, handler}), x, height() / 2 - 332);
    button->setName(key);
    // With cards to come, nobody can leave before they are shown. onCardsShown() enables the
    // buttons kept in buttons_.
    button->setEnabled(!hasCards());
    buttons_.push_back(button);
  };
  if (isRepeatable()) addButton("zcsd", kAgainX, &NewMatchSaodangResultScene::saodangCallback);
  addButton("jieshu", endX(), &NewMatchSaodangResultScene::fanhuiCallback);
}

void NewMatchSaodangResultScene::showRewordPanel() {
  add(make<Sprite>("me_bkg1.png"), size().middle());
  addCards(*this, size().middle(), {this, &NewMatchSaodangResultScene::onCardsShown});
}

void NewMatchSaodangResultScene::onCardsShown() {
  for (ControlButton* button : buttons_) button->setEnabled(true);
  finish();
}
