/*
 * Shows the quiz ranking of the day or the week under two tabs. A tap switches the board, relights
 * the tabs and requests the data; rankListCb() then takes the list and the player's own rank for
 * the tab open at that moment, which may differ from the one open when the request was sent.
 */
#include "Scenes/Games/Trivia/FootballTriviaRankMain.h"

#include "Util/Helpers/LayoutHelp.h"

bool FootballTriviaRankMain::init() {
  const float upper = LayoutHelp::getInstance()->getMidLayoutTop();
  add(make<Sprite>("title_bg_1.png"), 320, upper + 51);
  for (const int tab : {Day, Week}) {
    // The tab's value is both the index in tabs_ and the button's tag, so Day and Week must stay 0
    // and 1.
    auto* button = tabs_[tab] = add(
        GmControl::createTitleButton(tab == Day ? "mrph" : "mzph", 2, {this, &FootballTriviaRankMain::panelCallback}));
    button->setPosition(tab == Day ? 160 : 480, upper - button->height() / 2);
    button->setTag(tab);
  }
  addBoard({{Day, "footballTriviaRank.json"}, {Week, "footballTriviaRank.json"}});
  addBackBar(*this);
  // Reads the board's current tab, so it has to follow addBoard().
  lightTabs();
  return true;
}

void FootballTriviaRankMain::lightTabs() {
  for (ControlButton* tab : tabs_) {
    tab->setEnabled(tab->tag() != board().tab());
    tab->setHighlighted(tab->tag() == board().tab());
  }
}

void FootballTriviaRankMain::panelCallback(Control* tab) {
  board().choose(tab->tag());
  lightTabs();
  requestRankList();
}

void FootballTriviaRankMain::requestRankList() {
  model_.send(this, &FootballTriviaRankMain::rankListCb, &ActivityFootballTriviaModel::getRankInfo);
}

void FootballTriviaRankMain::rankListCb(ActivityFootballTriviaModel& model) {
  board().markRequested();  // the response has both rankings, so both tabs count as requested
  const bool accepted = board().accepts(model);
  lightTabs();
  if (!accepted) return;
  const bool isDay = board().tab() == Day;
  showRanks(isDay ? model.dayRankDic : model.weekRankDic);
  if (isDay)
    showOwn(model.getDayRank(), model.getDayScore(), "fc_tip2");
  else
    showOwn(model.getWeekRank(), model.getWeekScore(), "fc_tip3");
}
