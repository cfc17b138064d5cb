#pragma once
#include "Data/Competitions/TactialAdvanceData.h"
#include "engine/draw/label.h"
#include "engine/ui/widgets.h"

// How the tactical campaign shows its buffs.

// A name with its value behind it: "边路强攻+3".
class TacticalProAddLab : public Widget {
 public:
  enum Value { NoValue, Points, PerMille };  // PerMille is shown in whole percent: 25 as "+2%"
  TacticalProAddLab(const std::string& name, int value, Value kind = Points);
  explicit TacticalProAddLab(const TacticalBuffVo& buff) : TacticalProAddLab(buff.getName(), buff.getBuffLevel()) {}
};

// Positions of labels in a grid.
struct BuffGrid {
  Vec first{};
  float step = 160, down = 30;
  int across = 3;  // labels in a line; 0: all in one line
  Vec place(int index) const {
    const int line = across ? index / across : 0;
    return first + Vec{step * static_cast<float>(across ? index % across : index), -down * static_cast<float>(line)};
  }
};
void showBuffs(Node& on, const Dictionary<TacticalBuffVo>& buffs, const BuffGrid& grid);

Ref<Widget> tacticalCell(const TacticalBuffVo& buff);  // a large card with its text
// A frame whose corners of 11 points keep their size.
Ref<NineSlice> tacticalFrame(const char* picture, Size size);
