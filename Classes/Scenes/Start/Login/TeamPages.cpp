/*
 * Builds the two pages that can stand in for the naming of the team. The prologue shows two texts
 * in the same label and moves on to the choice of a club at the second tap. The lineup page only
 * lays out its pictures and hands the press of its button to screenHooks.
 */
#include "Scenes/Start/Login/TeamPages.h"

#include "Base/ScreenHooks.h"
#include "Base/Texts.h"
#include "Control/GmControl.h"
#include "Scenes/Start/Login/ChooseClub.h"
#include "Util/Helpers/LayoutHelp.h"
#include "engine/base/text.h"
#include "engine/scene/stage.h"

bool ProloguePage::init() {
  const Size window = LayoutHelp::getInstance()->getWinSize();
  const Vec middle = window.middle();
  auto* page = add(make<Panel>(window.width, window.height));
  page->setName("prologue");
  page->setBackground(Color{10, 27, 40});
  page->onTap(this, &ProloguePage::touchEvent);
  // Half the picture's height, from which the texts keep their distance: with a picture 400 high,
  // the heading is 250 above the middle and the story 300 below it.
  const float half = add(make<Sprite>("tc_6.png"), middle)->height() / 2;
  add(make<Label>(texts::teamcreate("xumu"), 36), middle.x, middle.y + half + 50)->setAnchor(0.5f, 0.5f);
  words_ = add(make<Label>("", 24, Size{600, 100}, Align::Center), middle.x, middle.y - half - 100);
  words_->setAnchor(0.5f, 0.5f);
  add(make<Label>(texts::teamcreate("dianji"), 22, colors::grey), middle.x, 30)->setAnchor(0.5f, 0.5f);
  tell("xumu1");
  return true;
}

void ProloguePage::tell(const char* key) { words_->setText(texts::teamcreate(key, team_)); }

void ProloguePage::touchEvent() {
  // std::exchange returns the old value while setting the flag. The first tap gets false and goes
  // on to the second text, the next one gets true and leaves the page.
  if (std::exchange(secondTextShown_, true)) return stage::replace(ChooseClub::scene());
  tell("xumu2");
}

bool LineupPage::init() {
  const LayoutHelp& layout = *LayoutHelp::getInstance();
  const Vec middle = layout.getWinSize().middle();
  add(make<Sprite>("tc_16.png"), middle);
  add(make<Sprite>("tc_15.png"), middle.x, middle.y + 50);
  auto* foot = add(make<Sprite>("tc_17.png"));
  foot->setPosition(middle.x, foot->height() / 2);
  add(GmControl::createTextButton("kaishi", {this, &LineupPage::startFirstMatch}), 320, layout.getOffsetBottom() + 32);
  return true;
}

void LineupPage::startFirstMatch() { screenHooks.firstMatch(this); }
