/*
 * Swells a card's back, turns it over to the front with the picture of its word, then closes the
 * pop and tells the caller.
 */
#include "Scenes/Trades/Slogan/SloganCardPop.h"

#include "Scenes/Common/Effects/TurnCard.h"

bool SloganCardPop::init() {
  constexpr float kTurn = 0.3f, kAll = 0.65f;
  if (!setUp({.board = ""})) return false;
  const Vec place = size().middle() + Vec{0, 100};
  auto* back = add(make<ImageView>("ls_card_back.png"), place.x, place.y);
  auto* front = add(make<ImageView>("ls_card_front.png"), place.x, place.y);
  front->add(make<ImageView>(formatted("%d.png", word_)))->setName("world");
  front->setScale(2);
  back->setScale(0);
  back->run(act::sequence({act::scaleTo(0.1f, 1.8f), act::scaleTo(0.1f, 2.2f), act::scaleTo(0.1f, 2)}));
  turnCard(*back, *front, kTurn, kTurn);
  run(act::sequence({act::delay(kAll), act::call(this, &SloganCardPop::end)}));
  return true;
}

void SloganCardPop::end() {
  // Copied to the stack, so the call after close() doesn't depend on this pop still existing.
  const Call<> shown = shown_;
  close();
  shown();
}
