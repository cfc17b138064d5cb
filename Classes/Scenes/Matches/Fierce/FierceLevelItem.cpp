/*
 * Builds a level's card from pictures chosen by the level's id, with a lock or a cleared mark
 * according to its open status.
 */
#include "Scenes/Matches/Fierce/FierceLevelItem.h"

#include "engine/base/text.h"

FierceLevelItem::FierceLevelItem(const FierceLevelVo& level) {
  constexpr int kFirstOfSecondRow = 4;
  const int id = level.getId(), open = level.getOpenStatus();
  setName(formatted("level %d", id));
  setAnchor(0.5f, 0.5f);
  auto* card = add(make<Sprite>(formatted("fierce_lv%d.png", id)));
  setSize(card->size());
  const Vec middle = size().middle();
  card->setPosition(middle);
  // The parts are collected so that a locked card can tint each of them. Ids up to 3 show their
  // own number and later ones 3 less: id 5 gets "fierce_num2.png".
  std::vector<Sprite*> parts{
      card, card->add(make<Sprite>(formatted("fierce_lv_name%d.png", id)), middle - Vec{0, 156}),
      card->add(make<Sprite>(formatted("fierce_num%d.png", id < kFirstOfSecondRow ? id : id - 3)),
                middle - Vec{0, 95})};
  const bool locked = open == FierceLevelVo::Locked;
  if (locked || open == FierceLevelVo::Cleared)
    parts.push_back(card->add(make<Sprite>(locked ? "fierce_lock.png" : "fierce_tongguan.png"), middle + Vec{0, 42}));
  if (locked)
    for (Sprite* part : parts) part->setColor({140, 140, 140});
}
