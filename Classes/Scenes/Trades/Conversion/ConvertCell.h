/*
 * Declares the cell for one exchange offer, which keeps its present state apart from the state of
 * a running request. The slots and exchangeVo_ follow the player and the latest offer, while
 * given_ and sent_ hold what the server was asked to exchange. Cells know nothing of each other
 * and speak through the two notifications only.
 */
#pragma once
#include <array>

#include "Data/Records/ConvertItemVo.h"
#include "Model/Trades/Conversion/SurpriseConvertModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Cards/DisplayRecords.h"
#include "engine/draw/label.h"
#include "engine/ui/widgets.h"

class TapItem;

// One offer of the conversion. The player puts players and equipment into the slots, and exchanges them.
class ConvertCell : public Panel {
 public:
  static constexpr char kPicked[] = "CheckItemUsed";  // carries a ConvertItemVo, which all other slots then remove
  static constexpr char kConverted[] = "RefreshConvertList";

  explicit ConvertCell(int activityId) : Panel(560, 165), activityId_(activityId) {}
  bool init() override;
  void setConfigData(const Ref<ExchangeListVo>& offer);
  // True from sending a conversion until its reply. The layer asks this before it throws its cells
  // away.
  bool isBusy() const { return model_.waiting(); }

 private:
  // The item exists from the start, and a card id of 0 in it means an empty slot. shown is the
  // node of the picked card, or null if there is none to show.
  struct Slot {
    Ref<ConvertItemVo> item = make<ConvertItemVo>();
    ImageView* board = nullptr;
    TextView* caption = nullptr;
    Node* shown = nullptr;
  };
  struct Wanted {
    int type, eqType, stars, position;
  };
  Wanted wanted(size_t slot) const;

  void addSlot(size_t slot);
  void showCondition();
  void showStatus();
  void showCaption(size_t slot);
  void showGoodsOf(const ExchangeListVo& offer);

  void itemTouchCallback(Widget* board);
  void pickPlayer(long long id);
  void pickPiece(const Ref<ConfigEquipItem>& piece);
  void pick(long long id, const Ref<TapItem>& shown);
  void empty(Slot& slot);
  void notificationCallback(Object* picked);
  void checkOpenConvert();

  void convertBtnCallback();
  void onConvertCb(SurpriseConvertModel& model);
  void giveAway();
  void onOkBtnCb();

  int activityId_;
  // exchangeVo_ starts as an object of its own, so it is not null before the first
  // setConfigData(). sent_ stays null until a conversion is sent.
  Ref<ExchangeListVo> exchangeVo_ = make<ExchangeListVo>(), sent_;
  std::array<ConvertItemVo, 2> given_;  // the things that are given away with sent_
  std::array<Slot, 2> slots_;
  size_t touched_ = 0;
  // The item this cell announced last, by which it recognises its own notification.
  Ref<ConvertItemVo> pickItem_;
  std::array<TextView*, 3> condition_{};
  TextView* left_ = nullptr;
  ImageView *line_ = nullptr, *secondPlus_ = nullptr;
  Widget *fixed_ = nullptr, *result_ = nullptr;
  Button* convert_ = nullptr;
  Node* mask_ = nullptr;
  Pending<SurpriseConvertModel> model_;
};
