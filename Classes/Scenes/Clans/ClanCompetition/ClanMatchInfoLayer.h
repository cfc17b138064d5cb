/*
 * Declares the page of a single match, which is fixed by its constructor arguments while
 * everything else shown is replaced by each answer.
 */
#pragma once
#include "Model/Clans/ClanCompetition/ClanCompetitionModel.h"
#include "Net/Pending.h"
#include "Scenes/Clans/Clan/ClanPage.h"

// One match of two clans with the duels of their members. The player can inspire his side and taunt the other.
class ClanMatchInfoLayer : public ClanPage {
 public:
  // Pushes the page as a new layer; match is read only during the call.
  static void open(ClanContest contest, const ClanMatchListVo& match);
  ClanMatchInfoLayer(ClanContest contest, int matchId, int level, int group)
      : contest_(contest), matchId_(matchId), level_(level), group_(group) {}
  bool init() override;
  void onEnter() override;

 private:
  void requestMatchInfo();
  void onMatchInfoCb(ClanCompetitionModel& model);
  void allowCheering(bool allowed);
  void updateInfoLayout();
  void fillDuel(Widget& row, size_t index);
  std::string bonusText(const ClanDuelSide& member) const;
  void viewMatchCallback(size_t index);

  void inspire() { cheer(ClanCompetitionModel::kInspire); }
  void taunt() { cheer(ClanCompetitionModel::kTaunt); }
  void cheer(int type);
  void requestMatchInspire(int type);
  void onMatchInspireCb();
  void chuzhanSxBtnCallback();

  const ClanContest contest_;
  const int matchId_, level_, group_;
  // Starts as an empty object and not as null, because the button for the batting order reads it
  // even before the first answer.
  Ref<ClanMatchMainVo> match_ = make<ClanMatchMainVo>();
  std::vector<Ref<ClanUserMatchVo>> duels_;
  long long inspirePer_ = 0;
  // Type of the cheer last sent, from which the answer's tip is chosen.
  int sentCheer_ = 0;
  Widget* page_ = nullptr;
  RowList* rows_ = nullptr;
  // Loading the page and cheering are tracked apart, so an update under way does not stand in the
  // way of a cheer.
  Pending<ClanCompetitionModel> info_, cheer_;
};
