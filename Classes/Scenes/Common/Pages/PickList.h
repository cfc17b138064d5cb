#pragma once
#include <vector>

#include "Data/Records/DisplayRecords.h"
#include "Scenes/Common/Pages/SubLayer.h"

struct PickKind {
  size_t most = 1;  // with 1, a new tick takes the place of the old one
  size_t least = 0;
  bool unticks = false;
  bool ascending = false;           // by score; equal ones keep the order in which they were offered
  bool closes = true;               // after OK; else whoever gets the choice closes the list
  std::string tooMany{}, tooFew{};  // toasts; "": none
  std::string empty{};              // a picture in place of the usual one
  float emptyScale = 1;
  bool emptyInWindow = false;  // it stands at three quarters of the window's height, not of the middle area's top
};

// A list with tick boxes and OK. It is built when it first comes on stage; rows and ticks outlast a screen laid over
// it. For the club's own players and equipment there are PlayerPickList and EquipPickList.
//   class CoachList : public PickList {
//     bool init() override {
//       kind_ = {.most = 3, .unticks = true};
//       return setUp("jllb", "coachRow.json");  // its widget "tick" is the box, "head" may lead to the card
//     }
//     void gather() override {
//       for (auto [id, coach] : coaches) offer(id, itemOf(coach), isTicked(id) * 100 + coach.getStar());
//     }
//     void showRow(Widget& row, const Pick& pick) override { showCoach(row, pick.item); }
//     void chosen(const Ids& ids) override { done_(ids); }
//   };
class PickList : public SubLayer {
 public:
  using Ids = std::vector<long long>;

  void onEnter() override;
  Ids listed() const;
  const Ids& ticked() const { return ticked_; }  // in the order of ticking

 protected:
  struct Pick {
    long long id;
    Ref<ConfigItem> item;  // its "selected" follows the tick
    bool locked;           // listed, but not to be chosen
  };

  bool setUp(std::string_view titleKey, std::string_view rowLayout, const PageFrame& frame = {});
  void preset(Ids ids) { ticked_ = std::move(ids); }  // those that are not offered lose their tick
  bool isTicked(long long id) const;

  // On entering: true when what is listed is stale and was asked for. The answer then calls build().
  virtual bool fetch() { return false; }
  virtual void gather() = 0;  // offers everything
  void offer(long long id, const Ref<ConfigItem>& item, long long score = 0, bool locked = false);
  virtual void showRow(Widget& row, const Pick& pick) = 0;
  virtual void chosen(const Ids& ids) = 0;  // OK: in the order of the list, perhaps none

  virtual void built() {}
  virtual void showInfo(const Pick&) {}  // a tap on "head"
  virtual bool mayTick(const Pick& pick);
  virtual void ticksChanged() {}

  void build();
  void showPicks();           // those offered so far
  void onCell(size_t index);  // a tap on the box
  void tick(size_t index);    // whatever the limit
  void onOk();
  const std::vector<Pick>& picks() const { return picks_; }
  RowList& rows() const { return *rows_; }
  Vec listPoint() const;  // for lessons: the first box, and OK
  Vec okPoint() const { return ok_->position(); }

  PickKind kind_;

 private:
  void fillRow(Widget& row, size_t index);
  void onHead(size_t index) { showInfo(picks_[index]); }
  void showEmpty();
  void showTicks();

  std::vector<Pick> picks_;
  Ids ticked_;
  RowList* rows_ = nullptr;
  ControlButton* ok_ = nullptr;
  Sprite* empty_ = nullptr;
};
