#pragma once
#include "Model/Squads/EuroRecruit/CseuRecruitModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"

// Lists the user's cards of one footballer, so that he can offer one to his country's team. Only cards in his lineup
// count.
class CsPrePareList : public SubLayer {
 public:
  CsPrePareList(int eventId, int playerId) : eventId_(eventId), playerId_(playerId) {}
  static bool hasPlayer(int playerId);  // whether the lineup has a card of him that is good enough
  bool init() override;
  void onEnter() override;

 private:
  void updateCellList();
  void showRow(Widget& row, size_t index);
  void provide(size_t index);
  void leave() { leftItemCb(nullptr); }

  const int eventId_, playerId_;
  std::vector<Ref<PlayerInstanceVo>> players_;
  RowList* list_ = nullptr;
  Sprite* empty_ = nullptr;
  Pending<CseuRecruitModel> request_;
};
