/*
 * Builds the arrow animation from chained actions on one or two sprites. Both pictures are fetched
 * before anything is added, so a failure leaves the node untouched. The arrow that lands then
 * calls "landed" and removes itself.
 */
#include "Scenes/Staff/Talk/ConditionFlight.h"

#include "Scenes/Staff/Talk/TalkLines.h"
#include "engine/base/text.h"
#include "engine/draw/sprite.h"
#include "engine/scene/actions.h"

namespace {

constexpr float kMarkScale = 10.0f / 71;

// Each condition is 45 degrees further round: 1 gives 0, 3 gives 90.
float conditionAngle(int condition) { return static_cast<float>(condition - 1) * 45; }

Ref<Sprite> conditionArrow(int condition) {
  if (!isPlayerCondition(condition)) return {};
  auto arrow = make<Sprite>(formatted("sd_s%d.png", condition));
  arrow->setRotation(conditionAngle(condition));
  arrow->setOpacity(0);
  return arrow->hasPicture() ? arrow : Ref<Sprite>();
}

}  // namespace

bool ConditionFlight::play(Node& on, const Call<Node*>& landed) const {
  using namespace act;
  const Ref<Sprite> first = conditionArrow(before), second = conditionArrow(after);
  if (!first || !second) return false;
  const float angle = conditionAngle(after);
  const Any rise = sequence({fadeIn(0.1f), together({moveTo(0.2f, middle), scaleTo(0.2f, 1)})});
  const Any land = sequence(
      {delay(1), together({moveTo(0.2f, to), scaleTo(0.2f, kMarkScale)}), fadeOut(0.1f), call(landed), removeSelf()});
  on.add(first, from)->setScale(kMarkScale);
  if (before == after) {
    first->run(sequence({rise, rotateTo(0.25f, angle - 15), rotateTo(0.15f, angle + 25), rotateTo(0.1f, angle), land}));
  } else {
    first->run(sequence({rise, rotateTo(0.5f, angle), fadeOut(0.3f), removeSelf()}));
    // The first arrow needs 0.3 s to rise and 0.5 s to turn, so after 0.8 s this one fades in
    // while the other fades out.
    on.add(second, middle)->run(sequence({delay(0.8f), fadeIn(0.3f), land}));
  }
  return true;
}
