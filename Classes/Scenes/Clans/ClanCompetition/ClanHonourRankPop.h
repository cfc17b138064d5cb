/*
 * Declares two pops, a ranking that is reloaded for each season and a member list that is filled
 * once from the entry handed to it.
 */
#pragma once
#include "Model/Clans/Clan/ClanModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"
#include "engine/ui/rows.h"

// The best clans of a season, with arrows to the other seasons.
class ClanHonourRankPop : public Pop {
 public:
  static ClanHonourRankPop* show() { return Pop::show<ClanHonourRankPop>(); }
  ClanHonourRankPop();
  void onEnter() override;

 private:
  // Sent in place of a season number; the answer's first clan then supplies the real one.
  static constexpr int kLatest = -1;
  void requestRankList(int season);
  void onRankListCb(ClanModel& model);
  void updateArrow();
  // Counts from the season shown, which changes only with an answer, so a second tap before that
  // asks for the same season.
  void earlier() { requestRankList(season_ - 1); }
  void later() { requestRankList(season_ + 1); }
  void fillRow(Widget& row, size_t index);
  void memberCallback(size_t index);

  int latest_ = 0, season_ = 0, requestedSeason_ = kLatest;
  Dictionary<ClanHonourRankVo> clans_;
  TextView* title_;
  Button *left_, *right_;
  RowList* rows_;
  Pending<ClanModel> request_;
};

// The members with whom a clan won its place.
class ClanHonourMemberPop : public Pop {
 public:
  static ClanHonourMemberPop* show(const Dictionary<ClanMatchOrderVo>& members) {
    return Pop::show<ClanHonourMemberPop>(members);
  }
  explicit ClanHonourMemberPop(const Dictionary<ClanMatchOrderVo>& members);

 private:
  void fillRow(Widget& row, size_t index);
  // A Dictionary of its own, not a reference into the ranking, whose clans_ is replaced by each
  // answer.
  const Dictionary<ClanMatchOrderVo> members_;
};
