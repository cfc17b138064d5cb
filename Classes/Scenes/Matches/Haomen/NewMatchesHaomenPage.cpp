/*
 * Runs the challenge without events: on arrival a cover hides the page while a pop shows the map
 * of clubs. The map closes itself about two and a half seconds after opening, and its callback
 * updates the page and lifts the cover.
 */
#include "Scenes/Matches/Haomen/NewMatchesHaomenPage.h"

#include "Scenes/Common/Labels/InLine.h"
#include "Scenes/Matches/Haomen/NewHaomenResult.h"

void NewMatchesHaomenMap::show(const Dictionary<NewHaomenMatchListVo>& clubs, const Call<>& done) {
  const Scene* scene = stage::running();
  // The name given in init is searched for here, so a second arrival doesn't open another map over
  // the first.
  if (scene && !scene->find<NewMatchesHaomenMap>("haomen map")) Pop::show<NewMatchesHaomenMap>(clubs, done);
}

bool NewMatchesHaomenMap::init() {
  setUp({.board = ""});
  setName("haomen map");
  HaomenMap::Places places = HaomenMap::kPlaces;
  places[0] = {480, 100};
  places[6] = {443, 129};
  map_ = add(make<HaomenMap>(places), LayoutHelp::getInstance()->getMidCenterPoint());
  scheduleOnce(&NewMatchesHaomenMap::updataClubData, 0.5f);
  return true;
}

void NewMatchesHaomenMap::updataClubData() {
  map_->show(clubs_);
  scheduleOnce(&NewMatchesHaomenMap::nextPage, 2);
}

void NewMatchesHaomenMap::nextPage() {
  // Runs before closing, so the page beneath is up to date and uncovered when the map goes.
  done_();
  close();
}

bool NewMatchesHaomenPage::init() {
  addOpponent(215);
  addIdLabel1_ = addText(*this, "", {41, height() / 2 - 270}, {.size = 22});
  addIdLabel2_ = addText(*this, "", {41, height() / 2 - 310}, {.size = 22});
  addFoot();
  cover_ = addGround("hm_bkg2.jpg");
  // Lies above the labels and buttons, which still show old or empty values until mapHideCb.
  cover_->setZ(2);
  return true;
}

void NewMatchesHaomenPage::arrive() {
  if (leavesForResult()) return;
  cover_->setVisible(true);
  // In the next frame, because after a match the scene is still entering the stage.
  scheduleOnce(&NewMatchesHaomenPage::showMap, 0);
}

void NewMatchesHaomenPage::showMap() {
  NewMatchesHaomenMap::show(day_.matchListDic, {this, &NewMatchesHaomenPage::mapHideCb});
}

void NewMatchesHaomenPage::mapHideCb() {
  updatePage();
  cover_->setVisible(false);
}

void NewMatchesHaomenPage::updatePage() {
  HaomenChallenge::updatePage();
  addIdLabel1_->setText(day_.getAddId1());
  addIdLabel2_->setText(day_.getAddId2());
}

Ref<Layer> NewMatchesHaomenPage::resultPage() const { return make<NewMatchesHaomenResult>(day_); }
