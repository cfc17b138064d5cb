#pragma once
#include <array>

#include "Util/Power/Power.h"
#include "engine/draw/label.h"

// Shooting, passing, dribbling; clearance, tackling, marking; saves, one-on-one: the order of power::kShownKinds.
using EightValues = std::array<int, 8>;

EightValues inShownOrder(const power::Kinds<int>& values);
EightValues sublimedValues(const PlayerInstanceVo& card);  // his attributes with what sublimation adds
EightValues trainedValues(const PlayerInstanceVo& card);   // these with what special training adds
EightValues gainsBetween(const PlayerInstanceVo& before, const PlayerInstanceVo& after);  // of the bare attributes

struct GainLook {
  Color color{255, 156, 0};
  const char* blank = "0";  // shown until there is a value; "": gains only, where a layout has labels for the values
  float gap = 5;            // between the value and its gain
};

// A value that begins at its place. Behind it blinks what the next step would add, or floats away what the last one
// has.
class GainLabel : public Label {
 public:
  explicit GainLabel(const GainLook& look = {});
  void preview(const std::string& gain);   // "": none
  void playGain(const std::string& gain);  // in place of an earlier one; "": none

 private:
  void putGain(const Ref<Label>& gain, int tag);
  float gap_;
};

// The eight attributes of a player in training. A gain below 1 is not shown.
//   attributes_ = board->add(make<AttributeGains>(AttributeGains::rows(x, {171, 127, 83})));
//   attributes_->setValues(trainedValues(player));
//   attributes_->preview(gainsBetween(player, next));
//   attributes_->playGains(gainsBetween(before, player));
class AttributeGains : public Node {
 public:
  using Places = std::array<Vec, 8>;
  static Places rows(float left, const std::array<float, 3>& heights, float step = 217);  // attack, defence, goal
  static Places column(float x, const std::array<float, 8>& heights);

  explicit AttributeGains(const Places& places, const GainLook& look = {});
  void setValues(const EightValues& values);
  void setAdditions(const EightValues& additions);  // "(12)" behind each value: after setValues
  void preview(const EightValues& gains);
  void playGains(const EightValues& gains);
  void clearPreview() { preview({}); }
  void stopGains() { playGains({}); }

 private:
  std::array<GainLabel*, 8> labels_;
};
