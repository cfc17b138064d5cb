/*
 * Shows one career match as a row and keeps its buttons in step with the match record. init()
 * builds the row with its challenge button disabled; showResult() marks the match as reached,
 * after which showAttempts() picks the button that fits the attempts and stars. The list changes
 * the same record through match() and then calls these methods to redraw. Opening a row adds a
 * details panel below the head and makes the row taller.
 */
#include "Scenes/Matches/Career/CareerMatchRow.h"

#include <algorithm>

#include "Control/TapItem.h"
#include "Data/Records/GoodsVo.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "engine/draw/armature.h"
#include "engine/ui/layout.h"

namespace {

constexpr int kMatchStars = 3, kFirstStarTag = 100;
enum MatchBoss { kMarkedBoss = 1, kOtherBoss };

// The boss status decides before the mode does, so a boss has the same plate in both careers.
const char* plateOf(const PlayerCareerMatchVo& match, CareerMode mode) {
  if (match.getBossStatus() == kMarkedBoss) return "chuanqi02";
  if (match.getBossStatus() == kOtherBoss) return "chuanqi04";
  return mode == CareerMode::Normal ? "chuanqi01" : "chuanqi05";
}

}  // namespace

int attemptsLeft(const PlayerCareerMatchVo& match) {
  // Used attempts are limited to the range from 0 to the total: 7 used of 5 gives 5 - 5 = 0, and
  // -1 used gives 5.
  return match.getMatchCount() - std::min(std::max(match.getCount(), 0), match.getMatchCount());
}

bool CareerMatchRow::init() {
  head_ = add(loadLayout("careerMatchRow.json"));
  setSize(head_->size());
  auto* plate = head_->get<Button>("plate");
  const char* picture = plateOf(*match_, mode_);
  plate->load(formatted("%s_1t.png", picture), formatted("%s_2t.png", picture));
  plate->setZooms(false);
  plate->onTap(this, &CareerMatchRow::tapPlate);
  head_->get<ImageView>("badge")->load(mode_ == CareerMode::Normal ? "year.png" : "year2.png");
  head_->get<PictureTextView>("year")->setText(match_->getTime());
  auto* name = head_->get<TextView>("name");
  name->setText(match_->getMatchName());
  if (match_->getBossStatus() == kMarkedBoss) name->setX(-180);
  challenge_ = head_->get<Button>("challenge");
  challenge_->onTap(this, &CareerMatchRow::challenge);
  challenge_->setEnabled(false);
  head_->get("sweep")->onTap(this, &CareerMatchRow::sweep);
  head_->get("reset")->onTap(this, &CareerMatchRow::reset);
  glow_ = plate->addNode(make<Sprite>("cr_effect1.png"), 167, 3, 1);
  glow_->setVisible(false);
  return true;
}

// Starts the animations again, which have stopped while another screen was open.
void CareerMatchRow::onEnter() {
  Panel::onEnter();
  showAttempts();
}

void CareerMatchRow::showResult(bool starsPopUp) {
  reached_ = true;
  challenge_->setName("play");
  for (int i = 0; i < std::min(match_->getStar(), kMatchStars); ++i) {
    Widget* star = head_->get(kFirstStarTag + i);
    // Each star starts 0.2 s after the one before it: the first after 0.1 s, the third after 0.5
    // s.
    if (starsPopUp)
      star->run(act::sequence({act::delay(0.1f + 0.2f * static_cast<float>(i)), act::show(), act::scaleTo(0.2f, 1.2f),
                               act::scaleTo(0.1f, 1)}));
    else
      star->setVisible(true);
  }
  showAttempts();
}

void CareerMatchRow::showAttempts() {
  const int left = attemptsLeft(*match_);
  if (details_) details_->get<TextView>("attempts")->setText(left);
  if (!reached_) return;
  const bool sweeps = match_->getStar() >= kMatchStars;
  challenge_->setEnabled(true);
  // Exactly one of the three buttons is visible: reset without attempts, otherwise sweep with
  // three stars and challenge with fewer.
  challenge_->setVisible(left > 0 && !sweeps);
  head_->get("sweep")->setVisible(left > 0 && sweeps);
  head_->get("reset")->setVisible(left == 0);
  glow_->stopActions();
  glow_->setVisible(left > 0 && match_->getStar() == 0);
  if (const Ref<Action> light = frameAnimations::action("cr_effect"); light && glow_->isVisible())
    glow_->run(act::forEver(light));
}

void CareerMatchRow::setExpanded(bool expanded) {
  // Without this check a second call would add a second panel, or call remove() on a null pointer.
  if (expanded == isExpanded()) return;
  if (expanded)
    addDetails();
  else
    std::exchange(details_, nullptr)->remove();
  const float below = details_ ? details_->height() : 0;
  // The head moves up by the panel's height, which leaves the space below it to the panel: one of
  // 120 gives a row of 215.
  head_->setY(below);
  setSize(width(), kHeight + below);
}

void CareerMatchRow::addDetails() {
  constexpr float kIconWidth = 63;
  details_ = add(loadLayout("careerMatchDetails.json"));
  details_->setPosition(390, details_->height() / 2);
  details_->get<TextView>("desc")->setText(match_->getMatchDesc());
  details_->get<TextView>("cost")->setText(match_->getTili());
  details_->get<TextView>("attempts")->setText(attemptsLeft(*match_));
  float drops = 0;
  for (const auto& [type, id] :
       {std::pair(match_->getPropType1(), match_->getPropId1()), {match_->getPropType2(), match_->getPropId2()}}) {
    if (type <= 0 || id <= 0) continue;
    // An icon 90 wide is scaled by 0.7 to the width of 63; the lower limit of 1 prevents a
    // division by zero.
    if (const auto icon = goodsIcon(GoodsVo(type, id), {.tells = true, .over = "1"}))
      details_->addNode(icon, drops * 70 - 81, -70)->setScale(kIconWidth / std::max(icon->width(), 1.0f));
    ++drops;
  }
  details_->get("nothing")->setVisible(drops == 0);
}
