#pragma once
#include <map>

#include "Control/GmControl.h"
#include "Scenes/Cards/Calc/CalcPower.h"

class CardSmallItem;

// A tool for checking a player's power: numbers are typed in, and every step of the computation is shown. The club's
// data stays unchanged.
class CalcScene : public ColorLayer, public EditBox::Delegate {
 public:
  static Ref<Scene> scene() { return sceneOf<CalcScene>(); }
  CalcScene() : ColorLayer(colors::white) {}
  bool init() override;
  bool backKey() override { return replaceCallback(), true; }
  void editBoxReturned(EditBox* box) override;

 private:
  enum Tag { Player = 9000, Stadium, Level, Star, Potential = 8000, Piece = 5000, PieceStar = 6000, PieceLevel = 7000 };
  EditBox* addBox(int tag, Vec place, Size size, const char* text, const char* picture = "calc.png");
  Label* addLine(const std::string& text, Vec place, float fontSize = 16);
  void addSlots();
  int number(int tag) const;
  void write(int tag, int number) { boxes_.at(tag)->setText(std::to_string(number)); }

  void getData();
  bool readPlayer();
  void checkStar(int own);
  void checkLevel();
  void readPotential();
  void initRelationNode();
  void getEquipData();
  void showPower();
  void replaceCallback();

  std::map<int, EditBox*> boxes_;
  std::map<int, Label*> relationMarks_;  // state of the relations that need equipment
  CalcPower power_;
  CardSmallItem* card_ = nullptr;
  Node* relations_ = nullptr;
  Label *about_ = nullptr, *potentialLeft_ = nullptr, *attributes_[CalcPower::kKinds] = {};
  int lastPlayer_ = 0, level_ = 1, star_ = 1;
};
