#pragma once
#include "Scenes/Common/Competition/Fixture.h"
#include "Scenes/Common/Pages/MixedRowList.h"
#include "Util/Phone/AuditUtil.h"

// Which picture stands for an icon's number: that of a club, a country or a team.
using IconSource = std::string (AuditUtil::*)(int icon, const std::string& otherwise) const;

// Fixtures, one below the other: time, both clubs, score and one button.
//   list_ = add(make<FixtureList>(Size{640, 480}, FixtureKind{.marksLoser = true}), 0, y);
//   list_->onOpen = {add(make<FixtureViewer>()), &FixtureViewer::open};  // or a handler of the mode's own
//   list_->show(fixturesOf(model.zigeDic, {.type = Fixture::Stage::kAssociationCup, .group = group, .level = 1}));
// In a row, the button is called "preview" or "replay" and the score "score". What only one competition shows there, it
// adds itself; with a foot, a row has room for it below and above the card:
//   list_ = add(make<FixtureList>(size, FixtureKind{.step = 165, .foot = 26}), 0, y);
//   list_->onRow = {this, &CsFinalLayer::addCheers};  // void addCheers(Widget& row, const Fixture& fixture)
struct FixtureKind {
  const char *background = "ls_main_cell1.png", *ownBackground = "ls_main_cell2.png";
  float step = 115;  // from row to row
  float foot = 0;    // everything stands so much higher in its row
  float homeX = 170, awayX = 444, scoreY = 45, buttonY = 55;
  bool timeInDigits = true;  // else as a text
  float captionY = 83;
  Color captionColor{255, 255, 0};
  const char* otherIcon = "icondefault.png";  // for a club without one; "": each icon is the picture of its number
  IconSource icons = &AuditUtil::getClubIcon;
  bool marksChampions = true, marksLoser = false;
  bool hidesGoalless = false;  // a played 0:0 reads like a match to come
  // Names stand on a plate, and a mark stands for a club that is not known yet.
  bool slots = false, iconInEmptySlot = false;
  float emptyScale = 1;
  enum Opens { PreviewOrReport, Replay } opens = PreviewOrReport;  // Replay: dimmed until it has been played
};

class FixtureList : public MixedRowList {
 public:
  explicit FixtureList(Size size, const FixtureKind& kind = {});
  void show(std::vector<Fixture> fixtures);  // from the top, unless they are news of the same fixtures
  const std::vector<Fixture>& fixtures() const { return fixtures_; }
  Call<const Fixture&> onOpen;
  Call<Widget&, const Fixture&> onRow;  // set it before show()

 private:
  void showRow(Widget& row, size_t index);
  void addSide(Widget& row, const Fixture::Side& side, float x, bool lost) const;
  void addButton(Widget& row, size_t index);
  void tapped(Widget* button);

  FixtureKind kind_;
  std::vector<Fixture> fixtures_;
};

// A club's icon, so wide; "otherwise" as in FixtureKind.
Ref<ImageView> makeClubIcon(int icon, const char* otherwise, float width, IconSource icons = &AuditUtil::getClubIcon);
