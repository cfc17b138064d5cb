/*
 * Shows the standings of one group at a time, with a button for past winners. request() asks for a
 * group, its callback rebuilds rows_, and feed() passes them to the table. The winners come
 * through honours_, apart from the requests for the table.
 */
#include "Scenes/Leagues/Summit/SummitRankLayer.h"

#include "Scenes/Common/Competition/Standings.h"
#include "Scenes/Leagues/Summit/SummitFrame.h"
#include "Scenes/Leagues/Summit/SummitHonorPop.h"
#include "Util/Helpers/Util.h"

bool SummitRankLayer::init() {
  const auto table = make<Standings>(StandingsKind{
      .frame = kFrame, .headingDepth = 134, .listDepth = 169, .listHeight = 630, .cut = level() == 3 ? 6 : 8});
  table_ = table.get();
  setUp("summit_rankTitle%d", table);
  addSummitTextButton(*this, "dfry", {this, &SummitRankLayer::honorBtnCallback});
  return true;
}

bool SummitRankLayer::request(int group) {
  return model_.send(this, &SummitRankLayer::onGetRankListDataCb, &SummitMatchModel::getMatchRankInfo, level(), group);
}

void SummitRankLayer::onGetRankListDataCb(SummitMatchModel& model) {
  // An answer that is not accepted leaves rows_ and the table as they were.
  if (!accepts(model)) return;
  rows_.clear();
  for (auto [rank, club] : model.rankDic) {
    // row refers to the entry in rows_, so the composed name is written there and not to the
    // model's club.
    LeagueRankVo& row = rows_.need(rank) = club;
    row.setTeamName(Util::getStrBySid(club.getTeamName(), club.getChannel(), club.getSid()));
  }
  feed();
}

void SummitRankLayer::feed() {
  showGroup();
  table_->show(rows_);
}

void SummitRankLayer::honorBtnCallback() {
  if (!model_.waiting()) honours_.ask(this, &SummitRankLayer::onGetHonorListCb, &SummitMatchModel::getMatchHonorInfo);
}

void SummitRankLayer::onGetHonorListCb(SummitMatchModel& model) { SummitHonorPop::show(model.honorDic); }
