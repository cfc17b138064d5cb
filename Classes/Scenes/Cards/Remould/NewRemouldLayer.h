#pragma once
#include "Model/Cards/Reinforce/ReinforceModel.h"
#include "Net/Pending.h"
#include "Scenes/Cards/Remould/RemouldSelectPop.h"
#include "Scenes/Common/Pages/PageTarget.h"
#include "Scenes/Common/Pages/SubLayer.h"

class CardItem;
class CostStrip;
class LabelCoin;
class RemouldOptionView;

// The newer remould of one card: its options on pages of three, the selected option before and after the remould, and
// its price.
class NewRemouldLayer : public SubLayer {
 public:
  // "changed" gets the card's id, in a Box<long long>, after each remould.
  explicit NewRemouldLayer(long long cardId, const Call<Object*>& changed = {}) : cardId_(cardId), changed_(changed) {}
  bool init() override;
  void onEnter() override;

 private:
  PlayerInstanceVo* player() const;
  void initPages();
  void cardItemCb();
  void setBigCard(long long cardId);
  void updateInfo();
  void initDefaultPage();
  void showAgain();
  void showButtons();
  std::optional<size_t> firstUndone() const;
  int doneCount() const;
  void selectBtnCallback(Widget* button);
  void select(size_t index);
  void laterUpdatePage();
  void btnCallback(Widget* arrow);
  void pageLogic();
  void updateCost();

  void selectPopBtnCallback();
  void notifyCallback(const RemouldChoice& choice);
  const char* refusal(const RemouldOption& option) const;
  void gaizaoBtnCallback();
  void remouldCb(ReinforceModel& model);
  void selectNext();

  long long cardId_;
  Call<Object*> changed_;
  std::vector<RemouldOption> options_;
  std::vector<Button*> buttons_;
  size_t selected_ = 0;
  RemouldHeld held_;
  RemouldChoice choice_;
  bool backFromPicker_ = false;

  Widget* root_ = nullptr;
  PageView* pages_ = nullptr;
  PageTarget heading_;
  RemouldOptionView* view_ = nullptr;
  CardItem* bigCard_ = nullptr;
  CostStrip* item_ = nullptr;
  LabelCoin *costLabel_ = nullptr, *coinLabel_ = nullptr;
  Pending<ReinforceModel> request_;  // while it is open, nothing else can be selected
};
