#pragma once
#include "Scenes/Common/Competition/Fixture.h"
#include "Scenes/Common/Pages/MixedRowList.h"
#include "Util/Phone/AuditUtil.h"

// Returns the picture for an icon's number: of a club, a country or a team.
using IconSource = std::string (AuditUtil::*)(int icon, const std::string& otherwise) const;

// The look of a FixtureList: matches one below the other, each with its time, both clubs, the score and one button.
//   list_ = add(make<FixtureList>(Size{640, 480}, FixtureKind{.marksLoser = true}), 0, y);
//   list_->onOpen = {add(make<FixtureViewer>()), &FixtureViewer::open};  // or a handler of your own
//   list_->show(fixturesOf(model.zigeDic, {.type = Fixture::Stage::kAssociationCup, .group = group, .level = 1}));
// In a row, the name of the button is "preview" or "replay", that of the score is "score". A competition can add more
// to its rows; "foot" makes room for that:
//   list_ = add(make<FixtureList>(size, FixtureKind{.step = 165, .foot = 26}), 0, y);
//   list_->onRow = {this, &CsFinalLayer::addCheers};  // void addCheers(Widget& row, const Fixture& fixture)
struct FixtureKind {
  const char *background = "ls_main_cell1.png", *ownBackground = "ls_main_cell2.png";
  float step = 115;  // height of a row
  float foot = 0;    // height that stays free at the lower end of a row
  float homeX = 170, awayX = 444, scoreY = 45, buttonY = 55;
  bool timeInDigits = true;  // false: as a text
  float captionY = 83;
  Color captionColor{255, 255, 0};
  // The picture for clubs without an icon. If this is "", icon 12 always has the picture "12.png", and "icons" is not
  // used.
  const char* otherIcon = "icondefault.png";
  IconSource icons = &AuditUtil::getClubIcon;
  bool marksChampions = true, marksLoser = false;
  bool hidesGoalless = false;  // shows a played 0:0 like a match that was not played yet
  // Puts names on a plate, and shows a mark for a club that is not known yet.
  bool slots = false, iconInEmptySlot = false;
  float emptyScale = 1;
  // Replay: the button is disabled until the match was played
  enum Opens { PreviewOrReport, Replay } opens = PreviewOrReport;
};

// Lists matches. The comment of FixtureKind has examples.
class FixtureList : public MixedRowList {
 public:
  explicit FixtureList(Size size, const FixtureKind& kind = {});
  void show(std::vector<Fixture> fixtures);  // keeps the scroll position if the matches are the same as before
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

// Returns a club's icon, scaled to "width". "otherwise" is like FixtureKind::otherIcon.
Ref<ImageView> makeClubIcon(int icon, const char* otherwise, float width, IconSource icons = &AuditUtil::getClubIcon);
