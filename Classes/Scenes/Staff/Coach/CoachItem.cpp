/*
 * Draws a position's card in two stages: the constructor settles for good whether it is locked,
 * and setConfigData then puts a coach on it. A locked card takes neither a coach nor taps.
 */
#include "Scenes/Staff/Coach/CoachItem.h"

#include "Base/Texts.h"
#include "Scenes/Staff/Coach/CoachFacts.h"
#include "Util/Phone/AuditUtil.h"
#include "engine/draw/label.h"

std::string coachPostPicture(int position) {
  constexpr const char* kPosts[] = {"primary", "assistant", "attack", "defend", "gk"};
  // Positions count from 1, so 3 gives "coach_type_attack.png".
  return position >= 1 && position <= std::ssize(kPosts) ? formatted("coach_type_%s.png", kPosts[position - 1]) : "";
}

CoachItem::CoachItem(int coachType, int openLevel, int currentLevel)
    : RecordItem("coachcardbkg1.png"), coachType_(coachType), opened_(openLevel >= 0 && currentLevel >= openLevel) {
  // A negative level hides the board and leaves the card without further parts, so mask_ stays
  // null.
  if (openLevel < 0 || currentLevel < 0) {
    board()->setVisible(false);
    return;
  }
  auto* cover = add(make<Sprite>("coach_card_default.png"));
  cover->setAnchor(0, 0);
  cover->setVisible(!opened_);
  cover->add(make<Label>(texts::stadium("coachopen", openLevel), 20.0f, colors::red), cover->width() / 2, 150)
      ->setAnchor(0.5f, 0.5f);
  mask_ = add(make<Sprite>("coachcardmask.png"), size().middle());
  add(make<Sprite>(coachPostPicture(coachType)), cover->width() / 2, 52);
}

void CoachItem::setConfigData(const Ref<ConfigCoachItem>& item) {
  if (!opened_) return setTouchEnabled(false);
  if (!hold(item)) return;
  const CoachInstanceVo& coach = item->coachVo;
  // The number of stars picks the background, so a coach with none is not drawn and the card does
  // not react to touch.
  if (coach.getStar() < 1) return setTouchEnabled(false);
  put(formatted("coachcardbkg%d.png", coach.getStar()));
  put(AuditUtil::getInstance()->getMiddleCoach(coach.getImage()));
  putAt(make<Label>(coach.getName(), 20.0f, Size{100, 0}, Align::Center), {width() / 2, 70}, {0.5f, 0})
      ->setColor({255, 255, 0});
  if (coach.getAwakeLevel() > 0)
    putAt(make<Sprite>(formatted("coach_awake%d.png", coach.getAwakeLevel())), {width() - 15, height() - 30})
        ->setScale(0.9f);
  setFilled();
}

void CoachItem::setOpacity(int opacity) {
  // Only the mask fades, and cards hidden by a negative level have none.
  if (mask_) mask_->setOpacity(opacity);
}

void CoachItem::tapped() {
  if (opened_) RecordItem::tapped();
}
