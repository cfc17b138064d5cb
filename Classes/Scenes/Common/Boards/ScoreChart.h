#pragma once
#include "engine/ui/widgets.h"

class DrawNode;

// A chart: a dot for each score, a line through the dots, and a picture that is only visible below the line. The owner
// adds axes and labels. The chart is no widget, so it stays when the widgets of its area are removed.
//   chart_ = area->addNode(make<ScoreChart>("ladder_bg_di.png"));
//   chart_->show({{{0, 105}, "ladder_white_dot.png"}, {{47, 160}, "ladder_green_dot.png"}});
class ScoreChart : public Node {
 public:
  struct Dot {
    Vec place;
    const char* picture;  // "": no dot is drawn
  };

  explicit ScoreChart(std::string_view fill);
  void show(const std::vector<Dot>& dots);

 private:
  DrawNode *below_, *line_;
  Node* dots_;
};
