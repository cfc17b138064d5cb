#pragma once
#include "Base/TextTable.h"
#include "Scenes/Common/Pops/Pop.h"

struct MatchInfoVo;
struct MatchPreViewVo;

// Both sides of a fixture: strength of their lines and formations.
class MatchPreviewPop : public Pop {
 public:
  enum Type { FromHomeScreen, FromCompetition };  // they count the groups of some rounds differently
  enum PopType { WithStage = 1, ClubsOnly };
  static MatchPreviewPop* show(const MatchPreViewVo& preview, const MatchInfoVo& match, Type type,
                               PopType popType = WithStage, Node* parent = nullptr);
  bool init() override;

 protected:
  struct Style {
    TextTable formationTexts;
    bool hidesUnknownFormation;  // else its dots stay where the layout has them
  };
  Widget& panel() const { return *panel_; }
  void showSides(const MatchPreViewVo& preview, const MatchInfoVo& match, const Style& style);

 private:
  void setConfigData(const MatchPreViewVo& preview, const MatchInfoVo& match, Type type, PopType popType);
  void showStage(const MatchPreViewVo& preview, const MatchInfoVo& match, Type type);
  Widget* panel_ = nullptr;
};
