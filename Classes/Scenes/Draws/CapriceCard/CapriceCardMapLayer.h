#pragma once
#include "Model/Draws/CapriceCard/ActivityCapriceCardModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Draws/CapriceCard/CapriceCardCardItem.h"

class ControlButton;
class LabelCoin;

// The whole deck of capricious cards. A missing card can be combined from card souls.
class CapriceCardMapLayer : public SubLayer {
 public:
  explicit CapriceCardMapLayer(int activityId) : activityId_(activityId) {}
  bool init() override;
  void onEnter() override;

 private:
  void addCounts();
  void fillCard(Widget& slot, size_t index);
  void requestEnter();
  void enterCb(ActivityCapriceCardModel& model);
  void updateCards();
  void updateLab();
  void choukaBtCallback() { leftItemCb(nullptr); }
  void duihuanCardCallback(Node* card);
  void confirmDuiHuan();
  void combineCb(ActivityCapriceCardModel& model);

  int activityId_, status_ = 0, collected_ = 0, souls_ = 0;
  int chosen_ = 0, combining_ = 0;  // the card that the player is asked about, and the card of the open request
  Dictionary<CapriciousCardMapVo> deck_;
  IntDictionary lit_;
  std::vector<Ref<CapriceCardConfigItem>> items_;
  Pending<ActivityCapriceCardModel> request_;
  RowList* grid_ = nullptr;
  Label *degree_ = nullptr, *lights_ = nullptr, *lightsCaption_ = nullptr;
  LabelCoin* soulLabel_ = nullptr;
  ControlButton* draw_ = nullptr;
};
