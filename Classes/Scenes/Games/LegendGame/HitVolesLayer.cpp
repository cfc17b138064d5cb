/*
 * Runs the vole game. When the starter ends, the clock, the waves and the touches begin;
 * gameLogic() then draws a wave whenever no vole is up. Each vole moves itself and returns to Down
 * through sink(), whether it was hit or not. holes_ and voles_ share one index, row by row, which
 * both the waves and the touches rely on.
 */
#include "Scenes/Games/LegendGame/HitVolesLayer.h"

#include <algorithm>

#include "Base/Texts.h"
#include "Scenes/Common/Effects/FreshArmature.h"
#include "Scenes/Games/Shared/Starter.h"
#include "engine/base/clock.h"
#include "engine/draw/label.h"
#include "engine/scene/actions.h"

namespace {

struct VoleKind {
  int chance;  // in percent
  int score;
  const char *text, *swing;
};
// A vole's type is its index here plus 1, and also the number in its picture's name. The chances
// add up to 100; with less, drawVole() could return 7, which has no entry.
constexpr VoleKind kVoles[] = {{15, 20, "vole1", "hitin2"}, {20, 10, "vole2", "hitin1"},  {20, 10, "vole3", "hitin1"},
                               {20, 10, "vole4", "hitin1"}, {20, -30, "vole5", "hitin4"}, {5, 30, "vole6", "hitin3"}};
constexpr int kColumns = 3, kHoles = 9;

// Takes each kind's chance off the number until the rest falls within one. 40 leaves 25, then 5,
// which is below 20: type 3.
int drawVole() {
  int chance = randomNumber(100), type = 1;
  for (const VoleKind& vole : kVoles) {
    if (chance < vole.chance) break;
    chance -= vole.chance;
    ++type;
  }
  return type;
}

}  // namespace

// Waves 1 to 8 have one hole, 9 to 18 two, and later ones three; from 27 on they are also shorter.
VoleWave VoleWave::draw(int number) {
  const bool isLast = number > 26;
  const size_t count = number <= 8 ? 1 : number <= 18 ? 2 : 3;
  VoleWave wave{.holes = {}, .stay = count == 1 ? 1.5f : count == 2 ? 1.3f : isLast ? 0.9f : 1.1f};
  while (wave.holes.size() < count) {
    const int hole = randomNumber(kHoles);
    // The second hole may repeat the first before wave 27, but a third must be new: 4, 4, 4, 7
    // gives {4, 4, 7}, so two voles come up.
    const bool mustDiffer = isLast || wave.holes.size() == 2;
    if (!mustDiffer || !std::ranges::count(wave.holes, hole)) wave.holes.push_back(hole);
  }
  return wave;
}

bool Voles::init() {
  picture_ = add(make<Sprite>("hv_pet1_1.png"));
  // With the anchor at the lower edge, the squashing in hit() leaves the foot in place.
  picture_->setAnchor(0.5f, 0);
  return true;
}

void Voles::randomVole() {
  const int type = drawVole();
  // If the picture can't be loaded, the old type stays, so that score and picture still agree.
  if (picture_->load(formatted("hv_pet%d_1.png", type))) type_ = type;
}

void Voles::show(float stay) {
  if (state_ != Down) return;
  randomVole();
  state_ = Up;
  stay_ = stay;
  elapsed_ = 0;
  schedule(&Voles::move);
}

void Voles::move(float seconds) {
  constexpr float kRise = 220;
  elapsed_ += seconds;
  if (elapsed_ >= stay_) return sink();
  // Rises evenly to 220 at half time and falls back. With a stay of 1.5, the height is 88 after
  // 0.3 seconds and 220 after 0.75.
  picture_->setY(2 * kRise * std::min(elapsed_, stay_ - elapsed_) / stay_);
}

void Voles::hit() {
  unschedule(&Voles::move);
  // No longer Up, so a second touch can't score the same vole.
  state_ = Hit;
  picture_->load(formatted("hv_pet%d_2.png", type_));
  picture_->run(act::scaleTo(0.1f, 1, 0.6f));
  scheduleOnce(&Voles::sink, 0.2f);
}

void Voles::sink() {
  unschedule(&Voles::move);
  picture_->stopActions();
  picture_->setScale(1);
  picture_->setY(0);
  state_ = Down;
}

bool HitVolesLayer::init() {
  hammer_ = add(make<Node>(), Vec{0, -320}, 50);
  swing_ = hammer_->add(freshArmature("hammer"), 122, -25);
  hint_ = add(make<Sprite>("hv_mask3.png"), Vec{320, 131}, 40)->add(make<Label>("", 22.0f), 320, 40);
  hint_->setAnchor(0.5f, 0.5f);
  hint_->setName("hint");
  for (int row = 0; row < kHoles / kColumns; ++row) addRow(row);
  auto* signal = add(make<Starter>(), Vec{320, height() / 2}, 60);
  signal->onEnd({this, &HitVolesLayer::starterCallback});
  signal->show();
  return true;
}

// A row's mask hides its voles while they are down, and each row is drawn in front of the one behind it.
void HitVolesLayer::addRow(int row) {
  const float line = height() / 2 + 130 - 200 * static_cast<float>(row);
  // The rows take z 1 to 3, 11 to 13 and 21 to 23, all below the hint at 40 and the hammer at 50.
  const int z = 1 + 10 * row;
  for (int column = 0; column < kColumns; ++column) {
    const float x = 100 + 220 * static_cast<float>(column);
    holes_.push_back(add(make<Sprite>("hv_hole.png"), Vec{x, line + 29}, z));
    voles_.push_back(add(make<Voles>(), Vec{x, line - 270}, z + 1));
    voles_.back()->setName(formatted("vole %d", voles_.size()));
  }
  const auto mask = make<Sprite>(formatted("hv_mask%d.png", row));
  add(mask, Vec{320, line - mask->height() / 2}, z + 2);
}

void HitVolesLayer::starterCallback() {
  startClock();
  schedule(&HitVolesLayer::gameLogic);
  takeTouches(kTouches, false);
}

void HitVolesLayer::gameLogic() {
  // A vole that was just hit doesn't count as up. If the new wave picks its hole, show() does
  // nothing there.
  if (std::ranges::count(voles_, Voles::Up, &Voles::state)) return;
  const VoleWave wave = VoleWave::draw(++waveCount_);
  for (const int hole : wave.holes) voles_[static_cast<size_t>(hole)]->show(wave.stay);
}

void HitVolesLayer::timeUp() {
  unschedule(&HitVolesLayer::gameLogic);
  refuseTouches();
  // Voles already up can finish their move before the game ends.
  scheduleOnce(&HitVolesLayer::gameOver, 0.9f);
}

bool HitVolesLayer::isInField(Vec place) const {
  return !isOver() && Rect{0, 100, width(), height() - 298}.contains(toOwn(place));
}

bool HitVolesLayer::touchBegan(const Touch& touch) { return isInField(touch.now); }

void HitVolesLayer::touchEnded(const Touch& touch) {
  if (!isInField(touch.now)) return;
  const Vec place = toOwn(touch.now);
  hammer_->setPosition(place);
  // Otherwise the timer of an earlier hit could wipe the new hint too soon.
  unschedule(&HitVolesLayer::clearHint);
  for (size_t i = 0; i < holes_.size(); ++i) {
    // The touch must lie in the hole's box, not on the vole's picture. The first match ends the
    // search, so one touch hits one vole at most.
    if (voles_[i]->state() != Voles::Up || !holes_[i]->box().contains(place)) continue;
    const VoleKind& vole = kVoles[voles_[i]->type() - 1];
    voles_[i]->hit();
    hint_->setText(texts::activity(vole.text));
    scheduleOnce(&HitVolesLayer::clearHint, 2);
    swing_->play(vole.swing);
    return addScore(vole.score);
  }
  clearHint();
  swing_->play("hitout");
}

void HitVolesLayer::clearHint() { hint_->setText(""); }
