#pragma once
#include "Data/Lineup/SubPos.h"
#include "Data/Records/PlayerInstanceVo.h"
#include "Model/Lineup/LineupListModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/ScreenPage.h"

// All players: the eleven, the bench with its empty places, and the others. One is chosen, then another one takes over
// his place.
class NewLineupList : public ScreenPage {
 public:
  explicit NewLineupList(const Dictionary<SubPosVo>& places) : places_(places) {}  // of the bench
  bool init() override;
  void onEnter() override;

 private:
  struct Row {
    enum Kind { Starter, Substitute, EmptyPlace, Outside } kind;
    int position;
    Ref<PlayerInstanceVo> player;                                         // none: an empty place
    long long id() const { return player ? player->getId() : position; }  // as the server names it
  };
  static constexpr size_t kNobody = static_cast<size_t>(-1);

  void updateCellList();
  void showRow(Widget& shown, size_t index);
  void choose(size_t index);
  void view(size_t index);
  void takeOff(size_t index);
  void requestSwap(size_t index);
  void onRequestPlayerSwapCb(LineupListModel& model);
  void onXiaZhenCb(LineupListModel& model);
  void changed();
  size_t newcomer() const;
  void goOnWithLesson();
  void notificationCallback(int lesson);

  const Dictionary<SubPosVo>& places_;
  RowList* list_ = nullptr;
  std::vector<Row> rows_;
  size_t selected_ = kNobody, pressed_ = kNobody;
  Pending<LineupListModel> change_;
};
