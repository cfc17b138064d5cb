#pragma once
#include "Control/GmControl.h"

// The row of buttons that develop one of the club's coaches. Marks on the buttons show his progress.
class CoachActions : public Node {
 public:
  enum class Study { None, UnderWay, Finished };
  explicit CoachActions(int coachId) : coachId_(coachId) {}
  bool init() override;
  void update();
  void showStudy(Study study);

 private:
  struct Step {  // the button for advancing or awakening, with its marks
    ControlButton* button;
    Sprite *top, *ready;
    BitmapLabel* cards;
  };
  ControlButton* addButton(const std::string& picture, float x, void (CoachActions::*tapped)());
  Step addStep(const char* picture, const char* ready, void (CoachActions::*tapped)());
  static void showStep(const Step& step, bool isTop, bool isReady, const std::string& cards);
  void openTraining();
  void openAdvance();
  void openAwaken();
  void openTransfer();
  void openStudy();

  const int coachId_;
  Sprite *underWay_ = nullptr, *finished_ = nullptr;
  Step advance_{}, awaken_{};
};
