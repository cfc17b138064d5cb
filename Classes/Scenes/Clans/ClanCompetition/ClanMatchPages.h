#pragma once
#include "Model/Clans/Clan/ClanModel.h"
#include "engine/ui/scroll.h"

class CommonTabItem;

// Fills the page view in the championship's home screen: a ring of the clan's present matches, or the result of its
// season.
class ClanMatchPages : public Node {
 public:
  explicit ClanMatchPages(Widget& block);
  void show(const ClanModel& home);

 private:
  void showMatches(const Dictionary<ClanMatchInfoVo>& entries);
  void addMatchPage(const ClanMatchInfoVo& match);
  void addResultPage(int rank);
  void pageScrollCallback();
  void matchTouchCallback(Widget* page);
  void jbsTouchCallback();

  PageView* view_;
  CommonTabItem* dots_;
};
