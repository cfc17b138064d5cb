/*
 * Puts the loading and a tabbed board into a common base, and leaves the request and the content
 * of the rows to two subclasses. The answer to requestAward has to end in loaded, which clears
 * needLoad_ and shows the tab.
 */
#pragma once
#include "Model/Games/FaCup/FaCupModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Boards/RankBoard.h"
#include "Scenes/Common/Pops/Pop.h"

// A pop with tabs. One response has the rows of all tabs.
class FaCupPop : public Pop {
 public:
  bool init() override;
  void onEnter() override;

 protected:
  FaCupPop(int activityId, const char* file, const RankKind& kind)
      : activityId_(activityId), file_(file), kind_(kind) {}
  virtual void requestAward() = 0;
  virtual void showTab(int tab) = 0;
  virtual void showRow(Widget& row, size_t index) = 0;
  // To be called once the data of the response is stored, because it shows the current tab from
  // that data.
  void loaded();

  int activityId_;
  Widget* layout_ = nullptr;
  RankBoard* rows_ = nullptr;
  Pending<FaCupModel> model_;

 private:
  // Kept as a plain pointer until init reads it, so pass a literal or a text that lives as long.
  const char* file_;
  RankKind kind_;
  bool needLoad_ = true;
};

// The three rankings of the cup.
class FaCupRankPop : public FaCupPop {
 public:
  static FaCupRankPop* show(int activityId, Node* parent) {
    // Without a parent the pop goes over the running scene.
    return over(parent ? parent : stage::running(), make<FaCupRankPop>(activityId), 1000);
  }
  explicit FaCupRankPop(int activityId);
  bool init() override;

 private:
  void requestAward() override;
  void onAwardCb(FaCupModel& model);
  void showTab(int tab) override;
  void showRow(Widget& row, size_t index) override;

  Dictionary<FaRankListVo> ranks_;  // by tab
};

// The prizes for the ranks, in two tables.
class FaCupAwardPop : public FaCupPop {
 public:
  static FaCupAwardPop* show(int activityId, Node* parent) {
    return over(parent ? parent : stage::running(), make<FaCupAwardPop>(activityId), 1000);
  }
  explicit FaCupAwardPop(int activityId);

 private:
  void requestAward() override;
  void onAwardCb(FaCupModel& model);
  // Tab 1 has the first table; any other number gets the second.
  const Dictionary<PeakAwardVo>& awards(int tab) const { return tab == 1 ? awardDic1_ : awardDic2_; }
  void showTab(int tab) override { rows_->show(static_cast<size_t>(awards(tab).count())); }
  void showRow(Widget& row, size_t index) override;

  Dictionary<PeakAwardVo> awardDic1_, awardDic2_;
};
