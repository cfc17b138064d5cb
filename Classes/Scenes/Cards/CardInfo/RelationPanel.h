#pragma once
#include "engine/draw/label.h"
#include "engine/ui/widgets.h"

// One relation on a card: its name, the members' small cards, its description and its bonuses. Grey until it is active.
class RelationPanel : public Panel {
 public:
  RelationPanel();
  void setTexts(const std::string& title, const std::string& description);
  void setBonuses(const std::string& first, const std::string& second = "");
  void addCard(const Ref<Node>& card);  // each card is placed to the right of the last one
  void addStar(const char* picture);    // behind the title
  void activate();
  ImageView& board() const { return *board_; }  // its children's positions count from its middle

 private:
  Label* addLine(float y);

  ImageView* board_;
  Label *title_, *description_, *bonuses_[2];
  float cardX_ = -243;
};
