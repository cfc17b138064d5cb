#pragma once
#include <vector>

#include "Scenes/Common/Catalogue/GuideFilter.h"
#include "Scenes/Common/Pops/Pop.h"

// Narrows a list by several criteria. It edits a copy of the screen's record; OK writes it back and posts the record's
// notification. No criterion can be left without a choice.
//   GuideFilterLineupPlayer filter_;
//   void List::onEnter() { ...; observe("GuideLineupPanel", &List::rebuild); }
//   void List::shaixuanCallback() { GuideFilterPop::show(filter_); }
//   void List::rebuild() { for (auto [id, player] : players) if (filter_.passes(player)) ...; }
class GuideFilterPop : public Pop, public EditBox::Delegate {
 public:
  // "hideStars" is for filters of players.
  static void show(GuideFilter& record, bool hideStars = false) { Pop::show<GuideFilterPop>(record, hideStars); }

  explicit GuideFilterPop(GuideFilter& record, bool hideStars = false);
  bool init() override;
  void editBoxReturned(EditBox* box) override { edited_.searchName = box->text(); }

 private:
  struct Boxes {
    FilterGroup* group;
    CheckBox *all, *reset;  // the coaches have no reset
    std::vector<CheckBox*> options;
    bool allUnticks = false;  // else "all" is out of reach while it is ticked
  };

  void buildPlayers(const char* layout);
  void buildEquipment();
  void buildCoaches();
  void buildClerks();
  void buildJerseys();
  Widget* load(const char* layout);
  Boxes groupOf(FilterGroup& group, const char* title, const char* option) const;
  void connect(const Boxes& boxes);

  void onBox(Widget* box, CheckBox::Event event);
  static void showBoxes(const Boxes& boxes);
  void checkQuedingBtn();
  void okCallback();

  Weak<GuideFilter> record_;
  GuideFilter edited_;
  bool hideStars_;
  std::vector<Boxes> groups_;
  Widget *root_ = nullptr, *ok_ = nullptr;
  ControlButton* coachOk_ = nullptr;
};
