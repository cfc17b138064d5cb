/*
 * Declares a shared base that requests goods back in a given way, and two pops that fix the way
 * and the title and add their own content in init.
 */
#pragma once
#include "Model/Trades/ResFindBack/ResFindBackModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/Pop.h"

// Gets missed goods back, by conditions or for diamonds.
//   Pop::show<FreeFindPop>(missed);
class FindBackPop : public Pop {
 public:
  static constexpr char kFound[] = "resFindBackUpdate";  // carries the goods' ResFindBackVo
  bool init() override;

 protected:
  FindBackPop(ResFindBackVo& missed, ResFindBackModel::Way way, const char* title)
      : missed_(&missed), way_(way), title_(title) {}
  ResFindBackVo& missed() const { return *missed_; }
  // Null until the base init has run.
  ControlButton* findBack() const { return findBack_; }

 private:
  void quedingBtnCalback();
  void onFound(ResFindBackModel& model);

  // Keeps the entry alive even if the layer drops it from its list while the pop is open.
  Ref<ResFindBackVo> missed_;
  ResFindBackModel::Way way_;
  // Only the pointer is kept, so the text must outlive the pop, as string literals do.
  const char* title_;
  ControlButton* findBack_ = nullptr;
  Pending<ResFindBackModel> model_;
};

class FreeFindPop : public FindBackPop {
 public:
  explicit FreeFindPop(ResFindBackVo& missed) : FindBackPop(missed, ResFindBackModel::Free, "rf_mfzh") {}
  bool init() override;

 private:
  void addCondition(const FreeFindVo& condition, int line);
  void jumpToLayerById(Control* button);
};

class DiamondFindPop : public FindBackPop {
 public:
  explicit DiamondFindPop(ResFindBackVo& missed) : FindBackPop(missed, ResFindBackModel::Diamonds, "rf_zszh") {}
  bool init() override;
};
