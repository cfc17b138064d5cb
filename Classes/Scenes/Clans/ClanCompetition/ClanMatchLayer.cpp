/*
 * Lists the league matches of one level, with four tabs to change the level. A tab, the news clock
 * and entering the page all end in requestMatchInfo. The list, level_ and the marked tab change
 * together when the answer arrives, so the tab always names the matches on view. A tap on a row
 * opens that match.
 */
#include "Scenes/Clans/ClanCompetition/ClanMatchLayer.h"

#include "Control/TickOnly.h"
#include "Scenes/Clans/Clan/ClanRulePop.h"
#include "Scenes/Clans/Clan/ClanWidgets.h"
#include "Scenes/Clans/ClanCompetition/ClanMatchInfoLayer.h"
#include "Scenes/Clans/ClanCompetition/MatchLabels.h"
#include "Scenes/Common/Pages/NewsClock.h"

namespace {

void showListedClan(Widget& row, const std::string& side, const ClanMatchSide& clan) {
  // A clan without an icon is still unknown: its place shows the placeholder and the vacancy mark,
  // and its record is hidden.
  const bool known = clan.icon != 0;
  row.get<ImageView>(side + "Img")->load(known ? clanEmblem(clan.icon) : "zx_un.png");
  auto* vacancy = row.get<ImageView>(side + "Kong");
  vacancy->load("zx_kong.png");
  vacancy->setVisible(!known);
  int state = 0;
  for (const int count : {clan.win, clan.draw, clan.fail}) {
    Widget* mark = row.get(formatted("%s_s%d", side, ++state));
    mark->setVisible(known);
    mark->get<TextView>("label")->setText(count);
  }
}

}  // namespace

bool ClanMatchLayer::init() {
  setUp("zdjbs", {.strip = true});
  auto* strip = add(make<ImageView>("clan_type_img.png"));
  strip->setPosition(320, top() - strip->height() / 2);
  for (int level = 1; level <= kLevels; ++level) {
    const std::string plain = formatted("clan_mat%d_1t.png", level), chosen = formatted("clan_mat%d_2t.png", level);
    // The tabs stand 160 apart and symmetrically about 0: levels 1 to 4 get x = -240, -80, 80 and
    // 240. The tag holds the level for selectedMatchTypeEvent.
    auto* tab = strip->add(make<CheckBox>(), Vec{static_cast<float>(160 * level - 400), 0}, 0, level);
    tab->load(plain, plain, chosen, chosen, chosen);
    tab->setName(formatted("level %d", level));
    tab->onChange(this, &ClanMatchLayer::selectedMatchTypeEvent);
    tabs_.push_back(tab);
  }
  rows_ = addRows("ClanMatchCell1.json", {this, &ClanMatchLayer::fillRow});
  rows_->setSize(width(), top() - bottom() - strip->height());
  rows_->onRow(this, &ClanMatchLayer::matchInfoEvent);
  addRightButton("btn_text_gz.png", {this, &ClanMatchLayer::guizeBtnCallback});
  add(make<NewsClock>(Call<>(this, &ClanMatchLayer::askForNews)));
  return true;
}

void ClanMatchLayer::onEnter() {
  ClanPage::onEnter();
  requestMatchInfo(level_);
}

void ClanMatchLayer::markTab(int level) { tickOnly(tabs_, level); }

void ClanMatchLayer::selectedMatchTypeEvent(Widget* tab) {
  request_.drop();  // the player's choice comes before an automatic update
  requestMatchInfo(tab->tag());
}

void ClanMatchLayer::requestMatchInfo(int level) {
  if (request_.ask(this, &ClanMatchLayer::onMatchInfoCb, &ClanCompetitionModel::clanMatchList, level))
    requestedLevel_ = level;
  // A tapped tab has already changed its own tick. This puts the mark back on the level still
  // listed: with level 1 shown and 3 tapped, tab 1 stays marked until the answer comes, or for
  // good if it fails.
  markTab(level_);
}

void ClanMatchLayer::onMatchInfoCb(ClanCompetitionModel& model) {
  matches_ = model.matchList;
  rows_->setCount(matches_.size());
  // exchange returns the former level, so the list jumps to the top on a change of level but keeps
  // its place on an automatic update.
  if (std::exchange(level_, requestedLevel_) != requestedLevel_) rows_->scrollToTop();
  markTab(level_);
}

void ClanMatchLayer::fillRow(Widget& row, size_t index) {
  const ClanMatchListVo& match = *matches_[index];
  row.get<TextView>("title")->setText(match.getSeasonWeek() +
                                      clanLeagueTitle(match.getMatchLevel(), match.getMatchGroup()));
  row.get<TextView>("timelabel")->setText(match.getMatchDate());
  showListedClan(row, "atk", match.home);
  showListedClan(row, "def", match.visiting);
  showNamesAndScore(row, match, "score");
  // matchInfoEvent opens the match without a check of its own, so rows with an unknown clan must
  // not react to taps.
  row.setTouchable(match.home.icon != 0 && match.visiting.icon != 0);
}

void ClanMatchLayer::matchInfoEvent(size_t index) { ClanMatchInfoLayer::open(ClanContest::League, *matches_[index]); }
void ClanMatchLayer::guizeBtnCallback() { ClanRulePop::show(ClanRulePop::Championship); }
