#pragma once
#include <vector>

#include "Scenes/Common/Cards/DisplayRecords.h"
#include "Scenes/Common/Pages/SubLayer.h"

// What a PickList allows, and how it looks.
struct PickKind {
  size_t most = 1;  // largest number of ticks; with 1, a new tick replaces the old one
  size_t least = 0;
  bool unticks = false;
  bool ascending = false;           // smallest score first; items with equal scores keep the order of offer()
  bool closes = true;               // closes the list after OK; if false, chosen() has to do so
  std::string tooMany{}, tooFew{};  // toasts; "": no toast
  std::string empty{};              // picture for an empty list, in place of the usual one
  float emptyScale = 1;
  // Places that picture at 3/4 of the window's height, instead of 3/4 of LayoutHelp::getMidLayoutTop().
  bool emptyInWindow = false;
};

// Base of screens on which the player ticks items of a list and confirms with OK. The list is built when the screen
// first enters; rows and ticks are kept while another screen covers it. For the club's own players and equipment, use
// PlayerPickList and EquipPickList.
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
    Ref<ConfigItem> item;  // getSelected() is true while the item is ticked
    bool locked;           // listed, but can't be ticked
  };

  bool setUp(std::string_view titleKey, std::string_view rowLayout, const PageFrame& frame = {});
  void preset(Ids ids) { ticked_ = std::move(ids); }  // the first ticks; ids that are not offered lose theirs
  bool isTicked(long long id) const;

  // Called when the screen enters. If the records are outdated, an override loads them and returns true; it then has to
  // call build() when they have arrived.
  virtual bool fetch() { return false; }
  virtual void gather() = 0;  // calls offer() for each item of the list
  void offer(long long id, const Ref<ConfigItem>& item, long long score = 0, bool locked = false);
  virtual void showRow(Widget& row, const Pick& pick) = 0;
  virtual void chosen(const Ids& ids) = 0;  // called by OK; the ids are in the order of the list, and can be empty

  virtual void built() {}
  virtual void showInfo(const Pick&) {}  // called by a tap on "head"
  virtual bool mayTick(const Pick& pick);
  virtual void ticksChanged() {}

  void build();
  void showPicks();           // sorts and shows the offered items
  void onCell(size_t index);  // called by a tap on the tick box
  void tick(size_t index);    // ticks a row, even beyond the largest number
  void onOk();
  const std::vector<Pick>& picks() const { return picks_; }
  RowList& rows() const { return *rows_; }
  Vec listPoint() const;  // for lessons: positions of the first tick box and of OK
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
