#pragma once
#include <optional>

#include "Model/Clans/Contention/SocietyStadiumModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Boards/RankBoard.h"
#include "Scenes/Common/Pops/Pop.h"

// The ranking of all societies, opened from the main page.
class NewStaRankPop : public Pop {
 public:
  static NewStaRankPop* show() { return Pop::show<NewStaRankPop>(); }
  // Returns how far to scroll, in percent, to make the row of the player's society visible; nullopt if the list can
  // stay as it is.
  static std::optional<float> scrollFor(int count, int myRank);

  bool init() override;
  void onEnter() override;

 private:
  void onRankCb(SocietyStadiumModel& model);
  void showRow(Widget& row, size_t index);
  void doScroll();

  Widget* root_ = nullptr;
  RankBoard* list_ = nullptr;
  Dictionary<SoStadiumContentionRankVo> ranks_;
  float scrollPercent_ = 0;
  Pending<SocietyStadiumModel> request_;
};

// The ranking by scores in this contention, or of the attackers of one stadium.
class SocietyStadiumContentionRank : public Pop {
 public:
  enum RankType { kScores = 0, kAttackers = 1 };
  static SocietyStadiumContentionRank* show(const std::string& stadiumName, int fieldId, RankType rankType) {
    return Pop::show<SocietyStadiumContentionRank>(stadiumName, fieldId, rankType);
  }

  SocietyStadiumContentionRank(std::string stadiumName, int fieldId, RankType rankType)
      : stadiumName_(std::move(stadiumName)), fieldId_(fieldId), rankType_(rankType) {}
  bool init() override;
  void onEnter() override;

 private:
  void onGetRankListCb(SocietyStadiumModel& model);
  void showRow(Widget& row, size_t index);

  std::string stadiumName_;
  int fieldId_;
  RankType rankType_;
  RankBoard* list_ = nullptr;
  Dictionary<SoStadiumContentionRankVo> ranks_;
  Pending<SocietyStadiumModel> request_;
};
