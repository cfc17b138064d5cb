/*
 * Plays the animation for a new badge on top of the running scene. init() puts the badge's icon
 * and name into bones of the armature, and showEnd() sets finished_ when the movement completes.
 * Until then blankTouchCallback(), which also serves the back key, does nothing.
 */
#include "Scenes/Grounds/FormationStudy/BadgeGetAnim.h"

#include "Control/TapItem.h"
#include "Control/TouchLevel.h"
#include "Data/Items/BadgeInfo.h"
#include "Scenes/Common/Goods/GoodsIcon.h"
#include "engine/draw/armature.h"
#include "engine/scene/stage.h"

namespace {

constexpr const char* kBadgeAnimation = "getBadge/getBadge.ExportJson";

}  // namespace

void BadgeGetAnim::show(const GoodsExVo& badge) {
  // Without a running scene nothing is shown.
  if (Scene* scene = stage::running()) scene->add(make<BadgeGetAnim>(badge));
}

BadgeGetAnim::BadgeGetAnim(const GoodsExVo& badge) : WidgetLayer(touchlevel::kPops), badge_(make<GoodsExVo>(badge)) {}

bool BadgeGetAnim::init() {
  constexpr float kBand = 320;
  const Size window = stage::window();
  auto* blank = add(make<Panel>(window.width, window.height), Vec{}, 4);
  blank->setName("blank");
  // This panel has no tap handler and keeps taps in the middle band from closing the layer. In a
  // window 960 high it covers y from 320 to 640.
  blank->add(make<Panel>(640.0f, kBand), 0, (window.height - kBand) / 2)->setTouchable(true);

  BadgeVo record;
  BadgeInfo::getInstance()->getBadgeInfoById(badge_->getGoodsId(), record);
  Armature::addFile(kBadgeAnimation);
  auto* armature = add(make<Armature>("getBadge"), window.middle());
  if (Bone* bone = armature->bone("badge")) bone->setDisplay(goodsIcon(*badge_));
  if (Bone* bone = armature->bone("name")) bone->setDisplay(make<TextView>(record.getName(), 25.0f));
  armature->play("anim");
  blank->onTap(this, &BadgeGetAnim::blankTouchCallback);
  armature->onMovement({this, &BadgeGetAnim::showEnd});
  return true;
}

// Releases the animation file that init() added.
BadgeGetAnim::~BadgeGetAnim() { Armature::removeFile(kBadgeAnimation); }

void BadgeGetAnim::showEnd(const MovementEvent& event) {
  if (event.kind == MovementEvent::Complete) finished_ = true;
}

void BadgeGetAnim::blankTouchCallback() {
  if (finished_) remove();
}
