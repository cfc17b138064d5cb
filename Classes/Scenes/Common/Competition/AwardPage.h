#pragma once
#include "Model/Leagues/Competition/CupAwardModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Boards/PrizeList.h"
#include "Scenes/Common/Pages/SubLayer.h"

// What the bands of a competition win. It asks whenever it enters without rows.
//   class MatchCupZuxieAward : public AwardPage {
//    public:
//     MatchCupZuxieAward() : AwardPage("zxbjl") {}
//     static PrizeBand band(int level) { return {.title = ..., .picture = ...}; }
//    private:
//     void request() override { ask(model_, &MatchCupZuxieModel::getZuxieAward, &band); }
//     Pending<MatchCupZuxieModel> model_;
//   };
class AwardPage : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 protected:
  using Band = PrizeBand (*)(int level);  // all of it but the goods
  explicit AwardPage(const char* titleKey, const PrizeKind& kind = {}) : titleKey_(titleKey), kind_(kind) {}
  virtual void request() = 0;
  template <class M>
  void ask(Pending<M>& model, bool (M::*operation)(Call<>), Band band) {
    band_ = band;
    model.send(this, &AwardPage::onAwardInfoCb, operation);
  }

 private:
  void onAwardInfoCb(CupAwardModel& model);

  const char* titleKey_;
  PrizeKind kind_;
  Band band_ = nullptr;
  PrizeList* list_ = nullptr;
  bool filled_ = false;
};

// The last band also stands for all levels beyond it, and the fourth cup for all beyond that; below 1 there is none.
inline int bandUpTo(int level, int last) { return level < 0 || level > last ? last : level; }
std::string cupOf(const char* pictures, int level);

// The same for a competition in tiers, with a tab for each; tiers count from 1, and one answer brings all.
class TierAwardPage : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 protected:
  explicit TierAwardPage(std::vector<const char*> titleKeys) : titleKeys_(std::move(titleKeys)) {}
  virtual void request() = 0;
  virtual std::vector<PrizeBand> bandsOf(int tier) const = 0;
  virtual Ref<ControlButton> makeTab(const char* titleKey) const;
  void showTier();  // the chosen one, as bandsOf has it now

 private:
  void tabTapped(Control* tab);

  std::vector<const char*> titleKeys_;
  std::vector<ControlButton*> tabs_;
  int tier_ = 1;
  PrizeList* list_ = nullptr;
  bool filled_ = false;
};
