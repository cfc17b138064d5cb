/*
 * Offers two books as buttons at the left and right edge and opens the one that is tapped. Both
 * buttons share panelCallback, which tells them apart by the StudyBook number that init stores as
 * their tag.
 */
#include "Scenes/Grounds/FootballClass/FootBallKnowledge.h"

#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Grounds/FormationStudy/FormationStudy.h"
#include "Util/Tips/TipUtil.h"

bool FootBallKnowledge::init() {
  add(make<Sprite>("guide_bg.jpg"), size().middle(), -2);
  addBackBar(*this);
  auto* light = add(make<Sprite>("ad_sign_light3.png"));
  light->setPosition(320, top() + 108 - light->height() / 2);
  add(make<Sprite>("fc_title.png"), 320, light->position().y + 30);
  // side is the anchor: 0 for a button at the left edge of the page, 1 for one at the right edge.
  const auto addBook = [this](StudyBook book, const char* normal, const char* pressed, Vec place, float side) {
    auto* button = addAnchored(
        *this, GmControl::createButton(normal, pressed, {this, &FootBallKnowledge::panelCallback}), place, side);
    button->setTag(static_cast<int>(book));
    return button;
  };
  addBook(StudyBook::Football, "fc_football_1t.png", "fc_football_2t.png", {0, height() / 2 + 200}, 0)
      ->setName("football");
  auto* formation =
      addBook(StudyBook::Formation, "fc_formation_1t.png", "fc_formation_2t.png", {width(), height() / 2 - 70}, 1);
  formation->setName("formation");
  tip_ = formation->add(make<TipItem>(3), Vec{175, 172}, 2, 100);
  return true;
}

void FootBallKnowledge::onEnter() {
  SubLayer::onEnter();
  // Read on entering rather than in init, so that the dot follows a status changed since the page
  // was built.
  tip_->setShown(TipUtil::getInstance()->getFormationStatus() == 1);
}

void FootBallKnowledge::panelCallback(Control* button) { openFormationStudy(static_cast<StudyBook>(button->tag())); }
