/*
 * A tapping game on a grid of tiles, where each row has one target and three wrong tiles of one
 * kind. The first tap has to hit the target of row 0, which starts the clock; from then on only
 * row 1 counts. A correct tap there moves all tiles down, so the tapped row becomes row 0 and the
 * next one becomes row 1, while a new row fills the top. The row numbers change at once and the
 * pictures slide after them, so a quick player need not wait for the slide.
 */
#include "Scenes/Games/LegendGame/SuyaLayer.h"

#include <cmath>

#include "Util/Helpers/LayoutHelp.h"
#include "engine/base/clock.h"
#include "engine/draw/armature.h"

namespace {

constexpr const char* kTapFrames = "block_anim.xml";
constexpr float kTileWidth = 160, kTileHeight = 165;
constexpr const char* kTiles[] = {"block_jiyelini.png", "block_yiwan.png", "block_meixi.png", "block_neimaer.png"};

}  // namespace

Vec SuyaBlock::placeOf(float x, int row, float height) {
  // Row 2 with a height of 165 lies at 2 * 165 + 96 = 426, plus the offset of the layout.
  return {x, static_cast<float>(row) * height + 96 + LayoutHelp::getInstance()->getOffsetBottom()};
}

SuyaBlock::SuyaBlock(Kind kind, int row) : Sprite(kTiles[kind]), kind_(kind), row_(row) { setAnchor(0, 0); }

void SuyaBlock::setStartBlock(bool isStart) {
  if (isStart && !mark_) mark_ = add(make<Sprite>("block_start.png"), size().middle());
  if (isStart || !mark_) return;
  mark_->remove();
  mark_ = nullptr;
}

void SuyaBlock::playAnim() {
  const Ref<Action> frames = frameAnimations::action("block_anim");
  if (!frames) return;
  auto* flash = add(make<Sprite>(), Vec{}, 10);
  flash->setAnchor(0, 0);
  flash->run(frames);
}

void SuyaBlock::playError() {
  if (!isTarget())
    add(make<Sprite>(kind_ == Wrong ? "block_meixi2.png" : "block_neimaer2.png"), Vec{}, 10)->setAnchor(0, 0);
}

void SuyaBlock::moveDown() {
  constexpr int kSlide = 1;
  --row_;
  // The goal comes from the row and not from the present position, so a tap during a slide leaves
  // no error behind: the old slide is stopped and the new one leads to the right place.
  std::vector<act::Any> steps{act::moveTo(0.1f, placeOf(position().x, row_, height()))};
  if (row_ < 0) steps.push_back(act::removeSelf());
  stopAction(kSlide);
  run(act::sequence(steps), kSlide);
}

bool SuyaLayer::init() {
  frameAnimations::addFile(kTapFrames);
  rowCount_ = static_cast<int>(std::ceil(height() / kTileHeight));
  const auto title = make<Sprite>("title_bg_1.png");
  add(title, Vec{320, LayoutHelp::getInstance()->getMidLayoutTop() + 51 + title->height() / 2}, 1);
  // Includes rowCount_ itself, so there is one row more than the height needs. With a height of
  // 1000, 1000 / 165 is rounded up to 7, and rows 0 to 7 are made.
  for (int row = 0; row <= rowCount_; ++row) addRow(row, row == 0);
  takeTouches(kTouches, false);
  return true;
}

SuyaLayer::~SuyaLayer() { frameAnimations::removeFile(kTapFrames); }

void SuyaLayer::addRow(int row, bool isStart) {
  constexpr int kColumns = 4;
  const int target = randomNumber(kColumns);
  const auto right = static_cast<SuyaBlock::Kind>(randomNumber(2));
  const auto wrong = randomNumber(2) ? SuyaBlock::OtherWrong : SuyaBlock::Wrong;
  for (int column = 0; column < kColumns; ++column) {
    const auto block = make<SuyaBlock>(column == target ? right : wrong, row);
    if (isStart && column == target) block->setStartBlock(true);
    block->setName(column == target ? "target" : "wrong");
    add(block, SuyaBlock::placeOf(kTileWidth * static_cast<float>(column), row, kTileHeight));
    blocks_.push_back(block);
  }
}

bool SuyaLayer::touchBegan(const Touch& touch) {
  if (isOver()) return false;
  // Loops over a copy, since a correct tap erases tiles from blocks_ and appends new ones.
  for (const Ref<SuyaBlock>& block : std::vector(blocks_)) {
    if (!block->contains(touch.now)) continue;
    // Skips the row that is not in play: row 1 before the start, row 0 after it.
    if (block->row() == (isStarted_ ? 0 : 1)) continue;
    if (block->row() == 1)
      tapNext(*block);
    else if (block->row() == 0)
      tapFirst(*block);
    break;
  }
  return true;
}

void SuyaLayer::tapFirst(SuyaBlock& block) {
  // A wrong tile in the first row is ignored; the game has not started and cannot be lost yet.
  if (!block.isTarget()) return;
  isStarted_ = true;
  block.playAnim();
  block.setStartBlock(false);
  startClock();
  addScore(1);
}

void SuyaLayer::tapNext(SuyaBlock& block) {
  if (!block.isTarget()) {
    block.playError();
    return gameOver();
  }
  block.playAnim();
  moveDown();
  addScore(1);
}

void SuyaLayer::moveDown() {
  for (const Ref<SuyaBlock>& block : blocks_) block->moveDown();
  // Tiles below row 0 leave the list now, but stay on the screen until their slide ends and
  // removes them.
  std::erase_if(blocks_, [](const Ref<SuyaBlock>& block) { return block->row() < 0; });
  addRow(rowCount_, false);
}
