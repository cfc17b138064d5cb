/*
 * Draws the chart in three layers: a picture masked by a polygon, a line over it and the dots on
 * top. show() turns the dots into one outline, which gives both the line and the mask.
 */
#include "Scenes/Common/Boards/ScoreChart.h"

#include "Util/Helpers/Triangulate.h"
#include "engine/draw/special.h"
#include "engine/draw/sprite.h"

ScoreChart::ScoreChart(std::string_view fill) {
  const auto shape = make<DrawNode>();
  below_ = shape.get();
  add(make<MaskNode>(shape))->add(make<Sprite>(fill))->setAnchor(0, 0);
  line_ = add(make<DrawNode>());
  dots_ = add(make<Node>());
}

void ScoreChart::show(const std::vector<Dot>& dots) {
  constexpr Color kLine{0, 204, 0, 128};
  dots_->removeAll();
  std::vector<Vec> outline{{0, 0}};
  for (const Dot& dot : dots) {
    if (*dot.picture) dots_->add(make<Sprite>(dot.picture), dot.place);
    outline.push_back(dot.place);
  }
  // Takes the outline down to the base: if the last dot is {47, 160}, it ends at {47, 0}.
  outline.push_back({outline.back().x, 0});

  line_->clear();
  for (size_t i = 1; i < outline.size(); ++i) line_->segment(outline[i - 1], outline[i], 1, kLine);

  below_->clear();
  std::vector<Vec> quads;
  Triangulate::Process2(outline, quads);
  // Each group of four corners is one polygon.
  for (auto corner = quads.begin(); corner != quads.end(); corner += 4)
    below_->polygon({corner, corner + 4}, colors::white);
}
