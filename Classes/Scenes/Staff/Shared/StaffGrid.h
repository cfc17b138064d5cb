#pragma once
#include <vector>

#include "Scenes/Common/Pages/MixedRowList.h"

// Coaches or clerks under headings, four in a row. A cell's index counts through all sections. CoachGrid is an example
// of a derived class.
class StaffGrid : public MixedRowList {
 public:
  struct Look {
    const char* heading = "mana_team_0.png";
    float headingX = 320, firstX = 89, step = 142;
    Color headingColor{11, 252, 232};
    float cellScale = 1;
  };

 protected:
  struct Section {
    std::string title;
    size_t count;
  };
  StaffGrid(Size size, const Look& look);
  void setSections(const std::vector<Section>& sections);
  virtual void fillCell(Widget& cell, size_t index) = 0;  // fills the frame of a cell, whose (0, 0) is in the middle
  virtual void cellTapped(size_t index) = 0;
  static void addCaption(Widget& cell, const std::string& name, const std::string& line, bool grey);

 private:
  struct Row {
    std::string title;
    size_t first = 0, count = 0;  // count 0: the row is a heading
  };
  void fillRow(Widget& row, size_t index);
  void panelClicked(Widget* cell) { cellTapped(static_cast<size_t>(cell->tag())); }

  Look look_;
  std::vector<Row> lines_;
};

// Adds a small head that is 100 points wide.
template <class Head>
Head* addStaffHead(Widget& on, Vec place) {
  Head* head = on.addNode(make<Head>(), place.x, place.y);
  head->setScale(100 / std::max(1.0f, head->width()));
  return head;
}
