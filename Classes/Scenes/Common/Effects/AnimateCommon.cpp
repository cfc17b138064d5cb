/*
 * Plays a short animation over the running stage and calls the owner back at its end. The static
 * pointer keeps it single: show() does nothing while one is present, and then its "done" is not
 * called either. The last picture's action or a permitted touch leads to end().
 */
#include "Scenes/Common/Effects/AnimateCommon.h"

#include "Control/TouchLevel.h"
#include "Util/Helpers/LayoutHelp.h"
#include "engine/scene/actions.h"
#include "engine/scene/stage.h"

namespace {

Weak<AnimateCommon> shown;

}  // namespace

void AnimateCommon::show(const Pictures& pictures, const Call<>& done, bool touchCloses) {
  if (shown || !stage::running()) return;
  shown = stage::running()->add(make<AnimateCommon>(pictures, done, touchCloses));
}

void AnimateCommon::hide() {
  if (AnimateCommon* present = shown.get()) present->remove();
  shown = {};
}

AnimateCommon::AnimateCommon(const Pictures& pictures, const Call<>& done, bool touchCloses)
    : pictures_(pictures), done_(done), touchCloses_(touchCloses) {}

bool AnimateCommon::init() {
  constexpr float kPlaces[] = {190, 275, 360, 450}, kStep = 0.2f;
  takeTouches(touchlevel::kCovers);
  const float y = LayoutHelp::getInstance()->getMidLayoutTop() - 510;
  add(make<Sprite>("promote_jjeft.png"), 320, y)->run(act::forEver(act::rotateBy(6, 360)));
  for (int i = 0; i < 4; ++i) {
    auto* sign = add(make<Sprite>(pictures_[i]), kPlaces[i], y);
    sign->setVisible(false);
    std::vector<act::Any> steps{act::delay(kStep * static_cast<float>(i)),
                                act::show(),
                                act::scaleTo(0, 5),
                                act::scaleTo(kStep, 1),
                                act::delay(kStep * static_cast<float>(4 - i) + 0.5f),
                                act::fadeOut(0.3f)};
    if (i == 3) steps.push_back(act::call(this, &AnimateCommon::end));
    sign->run(act::sequence(steps));
  }
  return true;
}

void AnimateCommon::touchEnded(const Touch&) {
  if (touchCloses_) end();
}

void AnimateCommon::end() {
  // Emptying done_ first makes sure that the owner is called only once, even if end() is reached
  // again during the call.
  const Call<> done = std::exchange(done_, {});
  done();
  hide();
}
