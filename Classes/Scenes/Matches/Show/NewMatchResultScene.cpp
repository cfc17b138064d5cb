/*
 * Builds the result board of a match on one panel: score, outcome, gains and buttons. init() draws
 * the fixed parts and lets the function in kind().result add the gains through the public add
 * methods. If there are cards, the buttons and finish() wait until onCardsShown(); otherwise they
 * follow at once. The buttons for the match itself answer with a "bisaitongji" notification and
 * remove the board.
 */
#include "Scenes/Matches/Show/NewMatchResultScene.h"

#include "Base/Texts.h"
#include "Scenes/Common/Labels/AnimatedLabels.h"
#include "Scenes/Common/Labels/Fit.h"
#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Matches/Show/LevelUp.h"
#include "engine/ui/layout.h"

namespace {

constexpr float kButtonsY = 80, kButtonsBelowCards = 50;

}  // namespace

// The gains parameter is unused because the add methods read gains() themselves. It is there to
// fit the call of kind().result in init().
void showPay(NewMatchResultScene& result, const MatchGains&) {
  result.addStars();
  result.addExperience();
  result.addDrops();
}

bool NewMatchResultScene::init() {
  begin();
  // panel_ and goods_ must exist before kind().result is called, since the add methods put their
  // nodes there.
  panel_ = add(make<Sprite>("showpannel.png"), size().middle());
  goods_ = panel_->add(make<Node>());
  addScore();
  const char* result = match().lead() > 0 ? "showwin.png" : match().lead() == 0 ? "pingju.png" : "showfail.png";
  // A kind with its own pictures has just two, so a draw also shows one of them, chosen by
  // hasWon().
  if (kind().won) result = match().hasWon() ? kind().won : kind().lost;
  panel_->add(make<Sprite>(result), at(320, 210));
  kind().result(*this, gains());
  if (!match().hasWon()) addAdvice(*panel_, {250, 200}, {320, 170});
  // The cards take the place of the goods, so the buttons come later and lower, from
  // onCardsShown().
  if (hasCards()) {
    scheduleOnce(&NewMatchResultScene::showRewordPanel, kBeforeCards);
    return true;
  }
  addButtons(kButtonsY);
  finish();
  // The lesson starts after the pop with the new level.
  if (match().hasWon()) scheduleOnce(&NewMatchResultScene::goOnWithLesson, hasRisen() ? 3.5f : 0);
  return true;
}

// The numbers are counted from the list of goals. If the final score has more goals, the others were penalties. A sweep
// has no list of goals.
void NewMatchResultScene::addScore() {
  // For example, a list with 1:1 and a final score of 5:4 shows 1:1 on the board and passes 4 and
  // 3 to the text about penalties. A sweep starts with the final score, so it returns before that
  // text.
  int home = saoDang() ? match().home.score : 0, away = saoDang() ? match().away.score : 0;
  if (!saoDang() && match().statistics)
    for (const Ref<MatchJinqiuVo>& goal : match().statistics->goals) {
      // Type 1 counts for the home team and type 2 for the away team. Another type counts for
      // neither.
      home += goal->getType() == 1;
      away += goal->getType() == 2;
    }
  constexpr float kNameRoom = 150;  // width up to the edge of the board
  // With anchor 1 the home name ends at 175 and grows to the left, so a width of 150 takes it to
  // 25 at the farthest.
  shrinkToWidth(*addText(*panel_, teams().home.name, at(175, 88), {.size = 24, .anchor = 1}), kNameRoom);
  shrinkToWidth(*addText(*panel_, teams().away.name, at(465, 88), {.size = 24}), kNameRoom);
  addNumber(*panel_, home, at(200, 88));
  addNumber(*panel_, away, at(440, 88));
  if (home == match().home.score && away == match().away.score) return;
  const std::string penalties = texts::matchresult("dianqiu", match().home.score - home, match().away.score - away);
  addText(*panel_, penalties, at(320, 158), {.size = 22, .color = {3, 255, 255}, .anchor = 0.5f});
}

void NewMatchResultScene::addStars() {
  auto* row = panel_->add(make<Sprite>("starbkg.png"), at(panel_->width() / 2, -23));
  for (int i = 0; i < 3; ++i) {
    const Vec place{165.5f + 80 * static_cast<float>(i), 65.5f};
    row->add(make<Sprite>("star002_1t.png"), place);
    // The empty star is drawn in each place, and an earned one grows over it. They start after
    // 0.6, 1.1 and 1.6 seconds and take 1 second each, so the third is done after 2.6 seconds.
    if (i >= gains().stars) continue;
    auto* star = row->add(make<Sprite>("star002_2t.png"), place, 2);
    star->setScale(0.01f);
    star->run(act::sequence(
        {act::delay(0.6f + 0.5f * static_cast<float>(i)), act::scaleTo(0.4f, 1.2f), act::scaleTo(0.6f, 1)}));
  }
}

void NewMatchResultScene::addExperience() {
  constexpr float kDigit = 35, kScale = 0.5f;
  const struct {
    const char* caption;
    float captionX, x;
    int value;
    Doubled doubled;
  } counts[] = {{"hdjy001.png", 103, 170, gains().experience, Experience},
                {"hdjb001.png", 391, 452, gains().coin, Coin}};
  for (const auto& count : counts) {
    panel_->add(make<Sprite>(count.caption), at(count.captionX, 255));
    auto* number = panel_->add(make<AtlasLabel>("0", "num003.png", kDigit, 62.0f), at(count.x, 255));
    number->setAnchor(kLeft);
    number->setScale(kScale);
    number->run(make<CountEffect>(1.0f, 0, count.value));
    // The label starts as "0" and counts up, so the space is worked out from the final value. For
    // 1250 that is 4 digits of 17.5, or 70, and the marks of the first count stand at 170 + 70 + 5
    // = 245.
    const float width = kDigit * kScale * static_cast<float>(std::to_string(count.value).size());
    addMarks(*panel_, at(count.x + width + 5, 255), count.doubled, "jiantou.png", "fanbei.png");
  }
  addPrivilegeHint(*panel_, at(320, 285));
  // Without a new level there is no level and no bar to show.
  if (gains().newLevel <= 0) return;
  addLevel(*panel_, at(84, 318), at(100, 318));
  addLevelBar(*panel_, "progress003.png", "progress003_bg.png", at(354, 318));
}

// Returns the number so that the caller can still change it. The value below is measured from the
// top edge of the panel, as in at().
AtlasLabel* NewMatchResultScene::addPoints(const char* caption, int value, float below) {
  panel_->add(make<Sprite>(caption), at(296, below));
  AtlasLabel* number = addNumber(*panel_, value, at(363, below), kLeft);
  number->setScale(0.75f);
  return number;
}

void NewMatchResultScene::addLines(const std::string& first, const std::string& second) {
  for (const auto& [text, below] : {std::pair(&first, 350.0f), {&second, 460.0f}}) {
    auto* strip = panel_->add(make<Sprite>("df_img12.png"), at(panel_->width() / 2, below));
    addText(*strip, *text, strip->size().middle(), {.size = 28, .anchor = 0.5f});
  }
}

void NewMatchResultScene::addRow(const MatchGains::Drops& goods, Vec first, float step, float scale) {
  for (const Ref<Node>& icon : iconsOf(goods)) {
    // The icons go to goods_ and not to the panel, so that showRewordPanel() can hide them all at
    // once.
    goods_->add(icon, first)->setScale(scale);
    first.x += step;
  }
}

// If the match was not won, the goods are smaller, to leave space for the advice.
void NewMatchResultScene::addGoodsRow(const MatchGains::Drops& goods) {
  if (match().lead() > 0)
    addRow(goods);
  else
    addRow(goods, {162, 355}, 92, 0.8f);
}

void NewMatchResultScene::addDrops() {
  constexpr int kAcross = 5;
  constexpr float kSmall = 80, kSmallStep = 90;
  // Nobody never shows goods, and Winners shows them after a win only. What remains after this
  // line without a win is drawn in the smaller row.
  if (kind().goods == MatchKind::Nobody || (kind().goods == MatchKind::Winners && !match().hasWon())) return;
  if (!match().hasWon()) return addGoodsRow(gains().drops);
  // Up to four goods fit in one row at full size. From five on they are scaled to a width of 80
  // and set in rows of five.
  if (std::ssize(gains().drops) < kAcross) return addRow(gains().drops);
  int place = 0;
  for (const Ref<Node>& icon : iconsOf(gains().drops)) {
    scaleToWidth(*icon, kSmall);
    // The seventh icon has place 6, so it gets column 1 and row 1 and stands at 230, 220.
    const int column = place % kAcross, row = place / kAcross;
    goods_->add(icon, 140 + kSmallStep * static_cast<float>(column), 310 - kSmallStep * static_cast<float>(row));
    ++place;
  }
}

void NewMatchResultScene::showRewordPanel() {
  goods_->setVisible(false);
  addCards(*panel_, {320, 253}, {this, &NewMatchResultScene::onCardsShown});
}

void NewMatchResultScene::onCardsShown() {
  addButtons(kButtonsBelowCards);
  finish();
}

void NewMatchResultScene::addButtons(float y) {
  const auto addButton = [&](const std::string& name, float x, void (NewMatchResultScene::*handler)()) {
    panel_->add(GmControl::createButton(name + "_1t.png", name + "_2t.png", {this, handler}), x, y)
        ->setName("result " + name);
  };
  // These two buttons concern a match that has been played on the screen, so a sweep goes without
  // them.
  if (!saoDang()) {
    addButton("bsck000", 120, &NewMatchResultScene::chakanCallback);
    addButton("bstj000", 320, &NewMatchResultScene::tongjiCallback);
  }
  if (isRepeatable()) addButton("zcsd000", kAgainX, &NewMatchResultScene::saodangCallback);
  addButton("jieshu000", endX(), &NewMatchResultScene::fanhuiCallback);
}

void NewMatchResultScene::goOnWithLesson() {
  // The lesson needs the height of the end button on the screen, but the button is placed inside
  // the centred panel. A screen of 960 and a panel of 800 give 80 + 80 = 160. This uses kButtonsY,
  // so it fits the layout without cards.
  checkStepGuideCareerMatch({endX(), (height() - panel_->height()) / 2 + kButtonsY});
}

void NewMatchResultScene::answer(int button) {
  // The notification goes out first, since remove() may release this object.
  notifications::post("bisaitongji", button);
  remove();
}
