/*
 * Shows how a duel ended and offers the next one. init() builds the page from duel_, and
 * updateMidInfo() fills in scores, answer streaks, coins and stars, leaving the title and the
 * winning ribbon to showStreak(). The button checks the club's coins and opens the search pop for
 * the same rank. When a ClassDuel is then posted as "FootballClassPKAni", the page for that duel
 * replaces this one.
 */
#include "Scenes/Grounds/FootballClass/FootballClassResultLayer.h"

#include "Control/LayerController.h"
#include "Data/Competitions/FootballClassRank.h"
#include "Scenes/Common/Pages/BarLine.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Grounds/FootballClass/ClassClub.h"
#include "Scenes/Grounds/FootballClass/FootballClassPKAni.h"
#include "Scenes/Grounds/FootballClass/FootballClassStartPop.h"

namespace {

enum DuelOutcome { Lost = 0, Drawn = 1, Won = 2 };

// Zero or fewer answers give an empty text, so no streak of 0 is announced.
std::string streakText(int answers) { return answers > 0 ? texts::footballClass("succeed_answer", answers) : ""; }

}  // namespace

bool FootballClassResultLayer::init() {
  add(make<Sprite>("guide_bg.jpg"), size().middle(), -2);
  addBackBar(*this);
  root_ = addLayout("FootBallClassResultlLayer.json", {width() / 2, top() + 68}, {0.5f, 1});
  showDuelSides(*root_, duel_.own, duel_.robot);
  updateMidInfo();
  add(GmControl::createTextButton("jxtz", {this, &FootballClassResultLayer::jxtzBtCallback}), Vec{320, barButtonY()},
      2);
  return true;
}

void FootballClassResultLayer::onEnter() {
  SubLayer::onEnter();
  observe("FootballClassPKAni", &FootballClassResultLayer::notificationCallback);
  if (duel_.result.getLevelUpStatus() == 1) CommonTip::show(texts::footballClass("level_up_tip"));
}

void FootballClassResultLayer::updateMidInfo() {
  const FCResultVo& result = duel_.result;
  Widget* board = root_->get("img_result_bg");
  // A status outside these three leaves title and ribbon as the layout has them.
  switch (result.getResultStatus()) {
    case Won:
      showStreak("fc_tzcg.png");
      break;
    case Drawn:
      showStreak("fc_zcpj.png");
      break;
    case Lost:
      showStreak("fc_tzsb.png");
      break;
  }
  board->get<PictureTextView>("lab_score1")->setText(duel_.own.getScore());
  board->get<PictureTextView>("lab_score2")->setText(duel_.robot.getScore());
  board->get<TextView>("lab1")->setText(streakText(result.getSucessive()));
  board->get<TextView>("lab2")->setText(streakText(result.getRobotSucessive()));
  root_->get<TextView>("lab_coin")->setText(result.getEarnCoin());
  const int stars = result.getEarnStar();
  // Only the plus sign has to be added: 3 gives "+3", 0 gives "0", and -2 brings its own minus.
  root_->get<TextView>("lab_star")->setText(formatted(stars >= 1 ? "+%d" : "%d", stars));
}

// Shows on the winner's side how many duels he has won in a row.
void FootballClassResultLayer::showStreak(const char* title) {
  constexpr float kStreakY = 472;
  const int outcome = duel_.result.getResultStatus();
  root_->get("img_result_bg")->get<ImageView>("img_title")->load(title);
  Widget* ribbon = root_->get("img_liansheng");
  auto* label = root_->get<TextView>("lab_liansheng");
  ribbon->setVisible(outcome != Drawn);
  // Nobody won a draw, so the label is emptied along with the hidden ribbon.
  if (outcome == Drawn) return label->setText("");
  const bool won = outcome == Won;
  // The scale of -1 mirrors the ribbon for the robot's side.
  ribbon->setScale(won ? 1 : -1, 1);
  ribbon->setPosition(won ? 171 : 468, kStreakY);
  label->setText(texts::footballClass("liansheng", (won ? duel_.own : duel_.robot).getSucessiveWin()));
  // The label hangs on its outer edge, at 23 or 617, which mirror each other about x = 320. A
  // longer text therefore grows towards the middle.
  label->setAnchor(won ? 0 : 1, 0.5f);
  label->setPosition(won ? 23 : 617, kStreakY);
}

void FootballClassResultLayer::notificationCallback(Object* posted) {
  if (auto* duel = as<ClassDuel>(posted))
    LayerController::getInstance()->replaceSubLayer(make<FootballClassPKAni>(Ref<ClassDuel>(duel)));
}

void FootballClassResultLayer::jxtzBtCallback() {
  const int rank = duel_.own.getRankId();
  // The coins earned in this duel count as well: 80 owned and 30 earned meet a cost of 100, and an
  // exact match is enough.
  if (duel_.own.getFootballCoin() + duel_.result.getEarnCoin() <
      FootballClassRank::getInstance()->getLevelCostCoinById(rank))
    CommonTip::show(texts::footballClass("not_enought_coin"));
  else
    Pop::show<FootballClassStartPop>(rank);
}
