/*
 * Edits a limit level digit by digit, together with a tick. The constructor copies the limit into
 * plain members, the arrows and the tick change those and redraw, and OK hands a new record to the
 * caller's callback. Closing the pop in another way reports nothing.
 */
#include "Scenes/Clans/Contention/SocietyStadiumLimitPop.h"

#include <algorithm>

namespace {

constexpr struct {
  const char* name;
  int tens, ones;
} kLimitArrows[] = {{"tensUp", 1, 0}, {"onesUp", 0, 1}, {"tensDown", -1, 0}, {"onesDown", 0, -1}};

// Each digit stops at its end and never carries: raising the ones of 39 leaves 39. A level of 120
// splits into 12 and 0, and becomes 90.
int levelOfDigits(int tens, int ones) { return std::clamp(tens, 0, 9) * 10 + std::clamp(ones, 0, 9); }

}  // namespace

SocietyStadiumLimitPop::SocietyStadiumLimitPop(const StadiumContentionVo& limit, const Edited& edited)
    : id_(limit.getId()),
      level_(levelOfDigits(limit.getLimitLevel() / 10, limit.getLimitLevel() % 10)),
      checked_(limit.getLimitChairman() == 1),
      edited_(edited) {}

bool SocietyStadiumLimitPop::init() {
  setUp({.board = "", .closesOutside = true});
  root_ = addLayout("contentionLimit.json");
  for (const auto& arrow : kLimitArrows) root_->get(arrow.name)->onTap(this, &SocietyStadiumLimitPop::turnDigit);
  root_->get("chairman")->onTap(this, &SocietyStadiumLimitPop::toggleCheck);
  root_->get("ok")->onTap(this, &SocietyStadiumLimitPop::okBtCallback);
  showLimit();
  return true;
}

void SocietyStadiumLimitPop::turnDigit(Widget* arrow) {
  // One handler serves the four arrows and tells them apart by widget name, so the table must use
  // the layout's names.
  for (const auto& known : kLimitArrows)
    if (arrow->name() == known.name) level_ = levelOfDigits(level_ / 10 + known.tens, level_ % 10 + known.ones);
  showLimit();
}

void SocietyStadiumLimitPop::toggleCheck() {
  checked_ = !checked_;
  showLimit();
}

void SocietyStadiumLimitPop::showLimit() {
  root_->get<TextView>("tens")->setText(level_ / 10);
  root_->get<TextView>("ones")->setText(level_ % 10);
  root_->get<ImageView>("chairman")->load(checked_ ? "so_stadium_checked.png" : "so_stadium_unchecked.png");
}

void SocietyStadiumLimitPop::okBtCallback() {
  StadiumContentionVo limit;
  limit.setId(id_);
  limit.setLimitLevel(level_);
  limit.setLimitChairman(checked_);
  // Reports before closing, while the pop and its callback surely still exist.
  edited_(limit);
  close();
}
