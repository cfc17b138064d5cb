/*
 * Builds a node of the same size as its cup picture, with a title and a star that can be shown or
 * hidden together.
 */
#include "Scenes/Leagues/Summit/SummitMatchItem.h"

#include "engine/base/text.h"

SummitMatchItem::SummitMatchItem(int level) {
  setName(formatted("cup %d", level));
  setAnchor(0.5f, 0.5f);
  cup_ = add(make<Sprite>(formatted("summit_cup%d.png", level)));
  setSize(cup_->size());
  cup_->setPosition(size().middle());
  const float x = width() / 2 - 13;
  // Both marks are children of cup_, so they move and scale with it. They stay hidden until
  // setMyView(true).
  title_ = cup_->add(make<Sprite>("summit_mytitle.png"), x, 120);
  title_->setName("own level");
  star_ = cup_->add(make<Sprite>(formatted("summit_star%d.png", level)), x, 50);
  setMyView(false);
}

void SummitMatchItem::setMyView(bool own) {
  title_->setVisible(own);
  star_->setVisible(own);
}

void SummitMatchItem::setDark(bool dark) {
  for (Sprite* part : {cup_, title_, star_}) part->setColor(dark ? Color{140, 140, 140} : colors::white);
}
