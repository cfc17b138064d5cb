#pragma once
#include "Model/Clans/ClanMelee/MeleeRecords.h"
#include "engine/ui/scroll.h"

// Fills the layout of the melee's map: the points in its scroll view, and the standings around it.
class MeleeMap : public Node {
 public:
  // "first": its order of clans decides their colours, which stay the same afterwards.
  MeleeMap(Widget& layout, const PromoteMeleeMainVo& first);
  void show(const PromoteMeleeMainVo& state);
  void showPlayer(const PromoteMeleeUserInfoVo& player);
  void scrollToFocus();  // the player's own point, or the middle

  Call<int> onPoint;  // called with the number of the tapped point

 private:
  int colourOf(int clanId) const { return numberIn(colours_.at(clanId)); }  // 1 to 3; 0 for any other clan
  void showPoint(const PromoteMeleeGrapVo& point);
  void showOwnClan(const PromoteMeleeTeamVo& clan);
  void showStandings(const Dictionary<PromoteMeleeTeamListVo>& clans);
  void write(const std::string& label, const std::string& text);
  void grapIconBtnCallback(Widget* point);

  Widget& layout_;
  ScrollView* view_;
  Widget* points_;
  IntDictionary colours_;
  Vec focus_;
};
