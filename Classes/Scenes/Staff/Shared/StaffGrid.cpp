/*
 * Arranges sections of cells as rows of a list. setSections() turns them into lines_ and gives the
 * list one height for each line. fillRow() builds the row from the line with the same index and
 * leaves the content of the cells to the derived class.
 */
#include "Scenes/Staff/Shared/StaffGrid.h"

#include <algorithm>

StaffGrid::StaffGrid(Size size, const Look& look) : MixedRowList(size), look_(look) {
  setFill({this, &StaffGrid::fillRow});
}

void StaffGrid::setSections(const std::vector<Section>& sections) {
  constexpr size_t kAcross = 4;
  constexpr float kHeading = 76, kRow = 172;
  lines_.clear();
  size_t first = 0;
  for (const Section& section : sections) {
    lines_.push_back({section.title});
    // Sections of 6 and 3 cells give a heading, rows with the cells 0 to 3 and 4 to 5, a heading,
    // and a row with 6 to 8. An empty section gives only its heading.
    for (size_t placed = 0; placed < section.count; placed += kAcross)
      lines_.push_back({"", first + placed, std::min(kAcross, section.count - placed)});
    first += section.count;
  }
  std::vector<float> heights;
  for (const Row& line : lines_) heights.push_back(line.count == 0 ? kHeading : kRow);
  setRows(heights);
}

void StaffGrid::fillRow(Widget& row, size_t index) {
  const Row& line = lines_[index];
  const float y = row.height() / 2;
  if (line.count == 0)
    row.add(make<ImageView>(look_.heading), look_.headingX, y)
        ->add(make<TextView>(line.title, 22.0f, look_.headingColor));
  for (size_t column = 0; column < line.count; ++column) {
    auto* cell =
        row.add(make<ImageView>("coach_team_1.png"), look_.firstX + look_.step * static_cast<float>(column), y);
    cell->setScale(look_.cellScale);
    // The tag carries the index to panelClicked(), which passes it to cellTapped().
    cell->setTag(static_cast<int>(line.first + column));
    cell->onTap(this, &StaffGrid::panelClicked);
    fillCell(*cell, line.first + column);
  }
}

void StaffGrid::addCaption(Widget& cell, const std::string& name, const std::string& line, bool grey) {
  cell.add(make<ImageView>("guide001.png"), 0, -46)->setGrey(grey);
  cell.add(make<TextView>(name, 16.0f), 0, -46);
  cell.add(make<TextView>(line, 14.0f), 0, -74);
}
