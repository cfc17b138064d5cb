/*
 * Builds the result board at scale 0, so that it is invisible at first, and plays an armature over
 * it. Both animation callbacks lead to grow, which scales the board up once.
 */
#include "Scenes/Collections/Souvenir/SouvenirTradePop.h"

#include <algorithm>

#include "Scenes/Collections/Souvenir/SouvenirLook.h"
#include "Scenes/Common/Effects/FreshArmature.h"
#include "engine/scene/actions.h"

bool SouvenirTradePop::init() {
  constexpr float kTallest = 200;
  setUp({.board = "emailpop002.png"});
  const Vec middle = board()->size().middle();
  addOk({this, &Pop::close}, {middle.x, 45});
  board()->add(make<Sprite>("pop_title.png"), middle.x, board()->height() - 40)->setScale(0.5f);
  Sprite* picture = board()->add(make<Sprite>(largePicture(gained_)), middle.x, middle.y + 15);
  // Large pictures are shrunk and small ones keep their size: a height of 250 gives a scale of
  // 0.8.
  if (picture->height() > kTallest) picture->setScale(kTallest / picture->height());
  // The name goes 17 below the visible picture, so the height is capped here as well: for a
  // picture 250 high, that is 100 + 17 below its centre.
  addText(gained_.getName(), 22, middle.x, picture->position().y - std::min(picture->height(), kTallest) / 2 - 17)
      ->setName("gained");
  board()->setScale(0);
  auto* flash = add(freshArmature("poplingqu"), size().middle());
  flash->onFrame({this, &SouvenirTradePop::onFrameEvent});
  flash->onMovement({this, &SouvenirTradePop::onMovement});
  flash->play("anim");
  return true;
}

void SouvenirTradePop::onFrameEvent(const FrameEvent& event) {
  if (event.name == "frameEvent") grow();
}

// Without "frameEvent" in the animation, the board with its OK button appears when the animation ends.
void SouvenirTradePop::onMovement(const MovementEvent& event) {
  if (event.kind != MovementEvent::Start) grow();
}

void SouvenirTradePop::grow() {
  // The frame event and the end of the animation can both arrive; the flag keeps the second from
  // starting the growth again.
  if (!std::exchange(isGrown_, true)) board()->run(act::scaleTo(0.2f, 1));
}
