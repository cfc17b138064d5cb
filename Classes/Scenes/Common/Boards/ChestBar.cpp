/*
 * Builds a row of chests with one common bar or a piece of bar before each chest after the first,
 * and shows how far the player has come. The constructor creates all widgets from the ChestKind;
 * each show then updates fill, pictures, labels and motion. Chests are matched to widgets by
 * number, starting at 1, and should come in ascending order of need, since each is measured from
 * the one before.
 */
#include "Scenes/Common/Boards/ChestBar.h"

#include "Scenes/Common/Effects/Invite.h"
#include "engine/base/text.h"
#include "engine/draw/armature.h"

namespace {

// Testing the upper end first also rules out a division by zero when both ends are equal. With 15
// points on the way from 10 to 30, the share is 0.25.
double shareOf(long long have, long long from, long long to) {
  if (have >= to) return 1;
  return have <= from ? 0 : static_cast<double>(have - from) / static_cast<double>(to - from);
}

}  // namespace

// For needs of 10, 30 and 60 and 20 points, StepsFromZero gives 33.3 + 16.7 = 50, StepsFromFirst
// gives 25 (half of the first of two ways), and Straight gives 33.3.
float chestPercent(ChestRule rule, std::span<const Chest> chests, long long have, size_t steps) {
  const bool fromFirst = rule == ChestRule::StepsFromFirst;
  if (chests.empty()) return rule == ChestRule::StepsFromZero ? 100 : 0;
  if (rule == ChestRule::Straight) return static_cast<float>(100 * shareOf(have, 0, chests.back().need));
  // Makes the bar full at the last chest even if "steps" is larger than the number of ways. It
  // also covers a single chest with StepsFromFirst, where no way is left to add up.
  if (have >= chests.back().need) return 100;
  const std::span<const Chest> ways = chests.subspan(fromFirst ? 1 : 0);
  if (steps == 0) steps = ways.size();
  long long before = fromFirst ? chests.front().need : 0;
  double percent = 0;
  for (const Chest& chest : ways) {
    percent += 100 * shareOf(have, before, chest.need) / static_cast<double>(steps);
    before = chest.need;
  }
  return static_cast<float>(percent);
}

ChestBar::ChestBar(const ChestKind& kind) : kind_(kind) {
  if (*kind.shine) Armature::addFile(formatted("%s/%s.ExportJson", kind.shine, kind.shine));
  // Must come before the chests are added: addChest takes a missing bar_ as the sign to create
  // pieces.
  if (kind.rule != ChestRule::Pieces) bar_ = addBar(kind.bar);
  for (const float x : kind.places) addChest(static_cast<int>(slots_.size()) + 1, {x, 0});
}

ProgressBar* ChestBar::addBar(Vec place) {
  add(make<Sprite>(kind_.track), place, -1);
  auto* bar = add(make<ProgressBar>(make<Sprite>(kind_.fill)), place, -1);
  bar->setAnchor(0.5f, 0.5f);
  return bar;
}

void ChestBar::addChest(int number, Vec place) {
  Slot& slot = slots_.emplace_back();
  if (!bar_ && number > 1) slot.piece = addBar(place + kind_.bar);
  // The chest's number is also the picture's tag, which tapped passes on to onChest, whatever
  // state the chest is in.
  slot.picture = add(make<ImageView>(formatted(kind_.picture, number, 1)), place + kind_.foot, 0, number);
  if (kind_.foot != Vec{}) slot.picture->setAnchor(0.5f, 0);
  slot.picture->setScale(kind_.scale);
  slot.picture->setName(formatted("chest%d", number));
  slot.picture->onTap(this, &ChestBar::tapped);
  const size_t index = slots_.size() - 1;
  const float shift = index < kind_.labelShifts.size() ? kind_.labelShifts[index] : 0;
  slot.label = add(make<TextView>("", 18.0f), place + kind_.label + Vec{shift, 0});
  if (!*kind_.shine) return;
  slot.shine = add(make<Armature>(kind_.shine), place);
  slot.shine->setVisible(false);
}

void ChestBar::show(std::span<const Chest> chests, long long have) {
  if (bar_)
    bar_->setPercent(
        chestPercent(kind_.rule, chests, have, kind_.rule == ChestRule::StepsFromZero ? slots_.size() : 0));
  long long before = 0;
  for (const Chest& chest : chests) {
    if (chest.number >= 1 && chest.number <= static_cast<int>(slots_.size())) {
      const Slot& slot = slots_[static_cast<size_t>(chest.number) - 1];
      showChest(slot, chest);
      // With needs of 10 and 30, the piece before chest 2 is empty below 10 points, half full from
      // 10 and full from 30.
      if (slot.piece) slot.piece->setPercent(have >= chest.need ? 100.0f : have >= before ? 50.0f : 0.0f);
    }
    // Also moves on for a chest without a widget, so the next piece is measured from the right
    // need.
    before = chest.need;
  }
}

void ChestBar::showChest(const Slot& slot, const Chest& chest) {
  const bool ready = chest.state == ClaimState::Ready;
  slot.label->setText(chest.label);
  slot.picture->load(formatted(kind_.picture, chest.number, ready ? 2 : chest.state == ClaimState::Taken ? 3 : 1));
  // Called for chests that are not ready too, with false, as a chest may stop being ready between
  // two calls of show.
  if (kind_.invite == ChestKind::Rocks)
    rock(*slot.picture, ready);
  else
    pulse(*slot.picture, ready, 1.1f, 0.5f, kind_.scale);
  if (!slot.shine) return;
  slot.shine->setVisible(ready);
  if (ready)
    slot.shine->play("anim", 1);
  else
    slot.shine->stop();
}
