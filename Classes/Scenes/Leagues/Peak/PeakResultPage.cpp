/*
 * Shows the winning side, the best clubs and the player's own standing once a contest is decided.
 * init() builds the widgets, and update() fills them and may run again with new data. showBest()
 * puts the clubs into best_ and sets the number of rows to match, and the list then draws each row
 * through showClub(), which reads best_ by index.
 */
#include "Scenes/Leagues/Peak/PeakResultPage.h"

#include "Base/Texts.h"
#include "Scenes/Common/Boards/RankBoard.h"
#include "Scenes/Common/Labels/ChampionName.h"
#include "Scenes/Common/Labels/Names.h"
#include "Scenes/Leagues/Peak/PeakCrest.h"

bool PeakResultPage::init() {
  const auto addImage = [this](const char* name, const char* picture, float up, float scale) {
    auto* image = add(make<ImageView>(picture), at(0, up));
    image->setName(name);
    image->setScale(scale);
    return image;
  };
  add(make<ImageView>("peck_pic.png"), at(4, 267));
  addCountdown("peak_time_bg2.png");
  light_ = addImage("lightImg", "df_light.png", 180, 2);
  winner_ = addImage("winIcon", "", 180, 2);
  result_ = addImage("resultImg", "", 25, 0.6f);
  add(make<ImageView>("peck_result_bg.png"), at(0, -200));
  rows_ = add(make<RowList>("peakTopRow.json", RowList::Fill(this, &PeakResultPage::showClub)), 14, at(0, -340).y);
  rows_->setName("listView");
  rows_->setSize(612, 300);
  addFoot();
  score_ = addFootText("scoreLabel", width() - 10, 1);
  rank_ = addFootText("rankLabel", width() / 2, 0.5f);
  side_ = addFootText("peakLabel", 10, 0);
  return true;
}

void PeakResultPage::update(const PeakArenaVo& arena) {
  countDown("peakstr29", arena.getRemaingTime());
  turn(*light_);
  // Equal scores would count for the attackers, but PeakLayer turns to this page with unequal
  // scores.
  const bool attackWon = arena.getAtkScore() >= arena.getDefScore();
  winner_->load(peakCrest(attackWon ? kAttackCrest : kDefendCrest));
  result_->load(attackWon ? "df_win1.png" : "df_win2.png");
  score_->setText(texts::match("peakstr17", arena.getMyScore()));
  rank_->setText(texts::match("peakstr18", arena.getMyRank()));
  side_->setText(texts::match("peakstr20") + texts::match(formatted("peakclubName%d", arena.getPeakId())));
  showBest(arena.rankListDic);
}

// Works on its own copy, since it adds entries for places that no club holds.
void PeakResultPage::showBest(Dictionary<PeakRankVo> ranks) {
  constexpr int kPodium = 3;
  // With one club under key 1, the loop adds ranks 2 and 3. With three or more clubs it doesn't
  // run.
  for (int rank = ranks.count() + 1; rank <= kPodium; ++rank)
    if (!ranks.has(rank)) ranks.need(rank).setRank(rank);
  best_.clear();
  // best_ holds references, so the clubs outlive the local dictionary.
  for (auto [rank, club] : ranks) best_.emplace_back(&club);
  rows_->setCount(best_.size());
}

void PeakResultPage::showClub(Widget& row, size_t index) {
  const PeakRankVo& club = *best_[index];
  showPlace(row, club.getRank());
  // An icon below 1 marks a vacant place, and the entries added by showBest() are given nothing
  // but a rank. Such a row shows its place and hides the club.
  const bool vacant = club.getIcon() < 1;
  row.get("vacant")->setVisible(vacant);
  row.get("club")->setVisible(!vacant);
  if (vacant) return;
  row.get<ImageView>("crest")->load(peakCrest(club.getIcon()));
  putName(*row.get<TextView>("name"), club.getTeamName());
  row.get("name")->setColor(clubNameColor(club.getUid()));
  row.get<TextView>("points")->setText(texts::match("peakstr19", club.getPeakNum()));
}
