#pragma once
#include "Scenes/Matches/MatchHub/MatchModes.h"
#include "engine/ui/widgets.h"

class TipItem;

// The button of one competition, with everything that can be drawn over it. The button has the name of its picture.
class MatchTile : public Button {
 public:
  explicit MatchTile(const matchModes::Entry& entry);
  const matchModes::Entry& entry() const { return entry_; }
  void show(const matchModes::Look& look);
  void setNews(bool news);

 private:
  void showSign(matchModes::Look::Sign sign);

  const matchModes::Entry& entry_;
  matchModes::Look::Sign shownSign_ = matchModes::Look::None;
  ImageView *cover_, *strip_, *sign_ = nullptr;
  TextView* time_;
  TipItem* dot_;
};
