#pragma once
#include "Base/TextTable.h"
#include "Scenes/Common/Pops/Pop.h"

struct MatchInfoVo;
struct MatchPreViewVo;

// Shows both sides of a match: the strength of their lines, and their formations.
class MatchPreviewPop : public Pop {
 public:
  // Where the pop is opened. Some rounds number their groups differently on these screens.
  enum Type { FromHomeScreen, FromCompetition };
  enum PopType { WithStage = 1, ClubsOnly };
  static MatchPreviewPop* show(const MatchPreViewVo& preview, const MatchInfoVo& match, Type type,
                               PopType popType = WithStage, Node* parent = nullptr);
  bool init() override;

 protected:
  struct Style {
    TextTable formationTexts;
    bool hidesUnknownFormation;  // false: the dots of an unknown formation stay as in the layout
  };
  Widget& panel() const { return *panel_; }
  void showSides(const MatchPreViewVo& preview, const MatchInfoVo& match, const Style& style);

 private:
  void setConfigData(const MatchPreViewVo& preview, const MatchInfoVo& match, Type type, PopType popType);
  void showStage(const MatchPreViewVo& preview, const MatchInfoVo& match, Type type);
  Widget* panel_ = nullptr;
};
