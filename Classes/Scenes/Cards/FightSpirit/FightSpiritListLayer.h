#pragma once
#include "Model/Cards/FightSpirit/FightSpititModel.h"
#include "Net/Pending.h"
#include "Scenes/Cards/FightSpirit/SpiritView.h"
#include "Scenes/Common/Pages/SubLayer.h"

// A squad's fight spirits, the best first: to look at, or to pick one for a slot.
class FightSpiritListLayer : public SubLayer {
 public:
  struct Wish {
    int layerType = spirits::kClub;
    int needPos = 0;  // slot to pick a spirit for; 0: the list is only looked at
    long long selectId = 0;
    Call<long long> picked{};
  };

  explicit FightSpiritListLayer(const Wish& wish)
      : wish_(wish), showPos_(wish.needPos), showWear_(wish.needPos == 0), checked_(wish.selectId) {}
  bool init() override;
  void onEnter() override;

 private:
  bool picking() const { return wish_.needPos > 0 && wish_.needPos == showPos_; }
  void addFilters();
  void enterCb();
  void reloadTable();
  void listSpirits();
  void showRow(Widget& row, size_t index);
  void openInfo(size_t index);
  void onCellSelect(size_t index);
  void itemCallback(Control* button);
  void showWearCallback(Control* box);
  void selectCallback();
  void suitChosen(int type);
  void okCallback();

  Wish wish_;
  int showPos_, selectType_ = 0;
  bool showWear_;
  long long checked_;
  std::vector<Ref<FightSpiritVo>> listed_;
  Widget* bar_ = nullptr;
  std::vector<ControlButton*> filters_;  // "all", then the slots
  ControlButton* ok_ = nullptr;
  RowList* rows_ = nullptr;
  Node* empty_ = nullptr;
  Pending<FightSpititModel> request_;
};
