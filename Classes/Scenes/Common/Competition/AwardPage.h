#pragma once
#include "Data/Records/PeakRankVo.h"
#include "Model/Leagues/Competition/CupAwardModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Boards/PrizeList.h"
#include "Scenes/Common/Pages/SubLayer.h"

class RowList;

// Describes an AwardPage that has a picture instead of a title. An AwardPage is a screen with the prizes of a
// competition; it loads them when it enters without rows.
//   class MatchCupZuxieAward : public AwardPage {
//    public:
//     MatchCupZuxieAward() : AwardPage("zxbjl") {}
//     static PrizeBand band(int level) { return {.title = ..., .picture = ...}; }
//    private:
//     void request() override { ask(model_, &MatchCupZuxieModel::getZuxieAward, &band); }
//     Pending<MatchCupZuxieModel> model_;
//   };
// The model's awardDic can also have PeakAwardVo records. They are shown in rows with ranges of ranks, or by a band()
// that gets the record:
//   CsFinalAwardLayer() : AwardPage(kAwardHeader) {}
//   void request() override { ask(model_, &CsFinalModel::award, &band); }  // static PrizeBand band(const PeakAwardVo&)
//   void request() override { askRanks(model_, &CseuLadderModel::rankAward); }
struct AwardHeader {
  const char* picture = "cseu_24_img7.png";  // at the top of the middle area; the screen then has no background
  PrizeKind prizes{.pictureScale = 0.8f, .goods = {.first = {56, 48}, .width = 82, .step = 94}};
};
inline constexpr AwardHeader kAwardHeader;

// A screen with the prizes of a competition. The comment of AwardHeader has examples.
class AwardPage : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 protected:
  using Band = PrizeBand (*)(int level);  // returns a row without its goods
  using BandOf = PrizeBand (*)(const PeakAwardVo& award);
  explicit AwardPage(const char* titleKey, const PrizeKind& kind = {}) : titleKey_(titleKey), kind_(kind) {}
  explicit AwardPage(const AwardHeader& header) : header_(header.picture), kind_(header.prizes) {}
  virtual void request() = 0;
  template <class M>
  void ask(Pending<M>& model, bool (M::*operation)(Call<>), Band band) {
    band_ = band;
    model.ask(this, &AwardPage::onAwardInfoCb, operation);
  }
  template <class M>
  void ask(Pending<M>& model, bool (M::*operation)(Call<>), BandOf band) {
    bandOf_ = band;
    model.ask(this, &AwardPage::onRankAwards<M>, operation);
  }
  template <class M>
  void askRanks(Pending<M>& model, bool (M::*operation)(Call<>)) {
    ask(model, operation, BandOf{});
  }

 private:
  void onAwardInfoCb(CupAwardModel& model);
  template <class M>
  void onRankAwards(M& model) {
    showRankAwards(model.awardDic);
  }
  void showRankAwards(const Dictionary<PeakAwardVo>& awards);
  void showPrizes(std::vector<PrizeBand> bands);
  void showRankRow(Widget& row, size_t index);
  Size room() const;

  const char *titleKey_ = "", *header_ = "";
  PrizeKind kind_;
  Band band_ = nullptr;
  BandOf bandOf_ = nullptr;
  PrizeList* list_ = nullptr;
  std::vector<Ref<PeakAwardVo>> awards_;  // shown in rows_
  RowList* rows_ = nullptr;
  bool filled_ = false;
};

// Returns the range of prizes for a level. The last range also counts for higher levels, and for negative ones.
inline int bandUpTo(int level, int last) { return level < 0 || level > last ? last : level; }
// Returns the picture of the cup for a level: "" below level 1, the fourth cup from level 4 on.
std::string cupOf(const char* pictures, int level);

// The look of a TierAwardPage.
struct TierPageLook {
  const char* ground = "bkg005.jpg";
  bool note = true;      // a note at the lower end
  bool reloads = false;  // loads the prizes each time it enters, not only without rows
};

// A screen with the prizes of a competition in tiers, with a tab for each tier. Tiers count from 1; one request loads
// them all.
class TierAwardPage : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 protected:
  explicit TierAwardPage(std::vector<const char*> titleKeys, const TierPageLook& look = {})
      : titleKeys_(std::move(titleKeys)), look_(look) {}
  virtual void request() = 0;
  virtual std::vector<PrizeBand> bandsOf(int tier) const = 0;
  virtual Ref<ControlButton> makeTab(const char* titleKey) const;
  void showTier();  // shows the chosen tier again, with new data from bandsOf()

 private:
  void tabTapped(Control* tab);

  std::vector<const char*> titleKeys_;
  TierPageLook look_;
  std::vector<ControlButton*> tabs_;
  int tier_ = 1;
  PrizeList* list_ = nullptr;
  bool filled_ = false;
};
