#include "Scenes/Leagues/CrossServer/CrossServerLineup.h"

bool CrossServerLineup::init() {
  SquadView::init();
  save_ = addTextButton("bczr", {this, &CrossServerLineup::saveCallback});
  return true;
}

void CrossServerLineup::load() {
  request_.ask(this, &CrossServerLineup::onLineViewCb, &CrossServerMatchModel::getKuafuLineup);
}

void CrossServerLineup::onLineViewCb(CrossServerMatchModel& model) { show(take(model)); }

void CrossServerLineup::saveCallback() {
  request_.ask(this, &CrossServerLineup::onLineViewSaveCb, &CrossServerMatchModel::saveKufafuLineUp);
}

void CrossServerLineup::onLineViewSaveCb(CrossServerMatchModel& model) { showSaved(take(model)); }

// The grey button still reacts to taps, because the server's message says why the lineup can't be saved.
ShownLineup CrossServerLineup::take(const CrossServerMatchModel& model) {
  GmControl::grayButton(save_, model.getLeagueStatus() != 0);
  return model.shown();
}
