/*
 * Works out part states, bonuses and costs on demand and stores no result, so a call sees the
 * piece counts of that moment. An instance refers to the poster and the record it was given and
 * must not outlive them.
 */
#include "Scenes/Collections/Poster/PosterState.h"

#include <algorithm>

namespace {

constexpr int kStageRow = 10;  // the table's row with this "quality" has the cost and gain of a stage

}  // namespace

int PosterState::piece(int part) const {
  // The part must be from 1 to 4; the index is not checked.
  return std::array{poster_.getPart1(), poster_.getPart2(), poster_.getPart3(), poster_.getPart4()}[part - 1];
}

PosterState::Part PosterState::state(int part) const {
  return static_cast<Part>(PosterData::getInstance()->getPartState(own_ ? own_->getPosition() : "", part, piece(part)));
}

int PosterState::count(Part wanted) const {
  int found = 0;
  for (int part = 1; part <= kParts; ++part) found += state(part) == wanted;
  return found;
}

long long PosterState::held() const {
  long long sum = 0;
  for (int part = 1; part <= kParts; ++part) sum += PosterData::getInstance()->getPropNum(piece(part));
  return sum;
}

int PosterState::valueAt(int quality, int part) const {
  const PosterQualityUpVo* row = PosterData::getInstance()->getQualityUpData(poster_.getQuality(), quality);
  if (!row) return 0;
  return std::array{row->getPart1Value(), row->getPart2Value(), row->getPart3Value(), row->getPart4Value()}[part - 1];
}

long long PosterState::value(int part) const {
  if (!isComposed()) return state(part) == kActive ? baseValue(part) : 0;
  // With 100 for the present quality, 20 per stage and stage 3, the bonus is 100 + 3 * 20 = 160.
  return valueAt(own_->getQuality(), part) + static_cast<long long>(own_->getStage()) * valueAt(kStageRow, part);
}

int PosterState::cost() const {
  if (!isComposed()) return 0;
  // Quality 3 looks up the row for 4. From quality 5 on, upgrades are stages, which all share one
  // row and so one cost.
  const int next = own_->getQuality() < kTopQuality ? own_->getQuality() + 1 : kStageRow;
  const PosterQualityUpVo* row = PosterData::getInstance()->getQualityUpData(poster_.getQuality(), next);
  // A missing row or a negative cost becomes 0, which hasStagesLeft reads as the end of upgrades.
  return row ? std::max(row->getCost(), 0) : 0;
}

bool PosterState::deservesDot(int maxStage) const {
  return isComposed() ? canAdvance(maxStage) : count(kActive) == kParts || count(kHeld) > 0;
}
