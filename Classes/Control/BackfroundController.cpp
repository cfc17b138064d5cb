/*
 * Changes the picture of one shared sprite, which has to be set first; until then requests do
 * nothing. The current tag is remembered to avoid loading the same picture again, and 0 means that
 * no tag applies.
 */
#include "Control/BackfroundController.h"

#include "engine/base/single.h"

namespace {

const char* pictureOf(int tag) {
  switch (tag) {
    case 2:
    case 4:
      return "bkg003.jpg";
    case 3:
      return "recruit_bg.jpg";
    case 5:
    case 29:
      return "bkg014.jpg";
    case 7:
      return "bkg021.jpg";
    case 11:
      return "rl_bkg.jpg";
    case 25:
      return "bkg012.jpg";
    default:
      return "bkg000.jpg";
  }
}

}  // namespace

BackfroundController* BackfroundController::getInstance() { return single<BackfroundController>(); }

void BackfroundController::setBackgroundImage(Sprite* sprite) {
  if (!sprite) return;
  sprite_ = sprite;
  currentTag_ = 0;
}

void BackfroundController::setBackgroundImageWithName(const std::string& picture) {
  if (sprite_ && sprite_->load(picture)) currentTag_ = 0;
}

void BackfroundController::switchByTag(int tag) {
  // The tag changes only after a successful load, so a failed one can be tried again with the same
  // tag.
  if (sprite_ && tag != currentTag_ && sprite_->load(pictureOf(tag))) currentTag_ = tag;
}
