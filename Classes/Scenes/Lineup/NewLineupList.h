#pragma once
#include "Data/DisplayRecords.h"
#include "Data/SubPos.h"
#include "Model/LineupListModel.h"
#include "Net/Pending.h"
#include "engine/ui/scroll.h"

// All players: the eleven, the bench with its empty places, and the others. One is chosen, then another one takes over
// his place.
class NewLineupList : public WidgetLayer {
 public:
  explicit NewLineupList(const Dictionary<SubPosVo>& places) : places_(places) {}  // of the bench
  bool init() override;
  void onEnter() override;

 private:
  struct Row {
    enum Kind { Starter = 1, Substitute, EmptyPlace, Outside } kind;
    int position;
    Ref<PlayerInstanceVo> player;                                         // none: an empty place
    long long id() const { return player ? player->getId() : position; }  // as the server names it
  };

  void updateCellList();
  void addRow(const Row& row);
  void updateButtons();
  void choose(Widget* row);
  void view(Widget* button);
  void swap(Widget* button);
  void takeOff(Widget* button);
  void requestSwap(int pressed);
  void onRequestPlayerSwapCb(LineupListModel& model);
  void onXiaZhenCb(LineupListModel& model);
  void changed();
  void goOnWithLesson();
  void notificationCallback(Object* lesson);

  const Dictionary<SubPosVo>& places_;
  ListView* list_ = nullptr;
  std::vector<Row> rows_;
  int selected_ = -1, pressed_ = -1;
  Pending<LineupListModel> change_;
};
