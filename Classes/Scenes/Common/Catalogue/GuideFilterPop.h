#pragma once
#include <vector>

#include "Scenes/Common/Catalogue/GuideFilter.h"
#include "Scenes/Common/Pops/Pop.h"

// Lets the player filter a list by several criteria. The screen's record changes only when the player taps OK; then the
// record's notification is posted. Each criterion needs at least one chosen option.
//   GuideFilterLineupPlayer filter_;
//   void List::onEnter() { ...; observe("GuideLineupPanel", &List::rebuild); }
//   void List::shaixuanCallback() { GuideFilterPop::show(filter_); }
//   void List::rebuild() { for (auto [id, player] : players) if (filter_.passes(player)) ...; }
class GuideFilterPop : public Pop, public EditBox::Delegate {
 public:
  // "hideStars" only has an effect on filters for players.
  static void show(GuideFilter& record, bool hideStars = false) { Pop::show<GuideFilterPop>(record, hideStars); }

  explicit GuideFilterPop(GuideFilter& record, bool hideStars = false);
  bool init() override;
  void editBoxReturned(EditBox* box) override { edited_.searchName = box->text(); }

 private:
  struct Boxes {
    FilterGroup* group;
    CheckBox *all, *reset;  // reset is null for coaches
    std::vector<CheckBox*> options;
    bool allUnticks = false;  // false: "all" can't be tapped while it is ticked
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
