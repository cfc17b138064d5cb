#pragma once
#include <array>

#include "Util/Power/Power.h"
#include "engine/draw/label.h"

// A player's eight attributes in the order of power::kShownKinds: shooting, passing, dribbling; clearance, tackling,
// marking; saves, one-on-one.
using EightValues = std::array<int, 8>;

EightValues inShownOrder(const power::Kinds<int>& values);
EightValues sublimedValues(const PlayerInstanceVo& card);  // attributes, with what sublimation adds
EightValues trainedValues(const PlayerInstanceVo& card);   // these, with what special training adds
// Returns the differences between the attributes themselves, without these additions.
EightValues gainsBetween(const PlayerInstanceVo& before, const PlayerInstanceVo& after);

// The look of a GainLabel.
struct GainLook {
  Color color{255, 156, 0};
  const char* blank = "0";  // shown until there is a value; "": no values, for layouts that have labels for them
  float gap = 5;            // distance between the value and its gain
};

// A value whose position is its left end. A gain can be shown behind it: blinking, for what the next step would add, or
// floating away, for what the last step has added.
class GainLabel : public Label {
 public:
  explicit GainLabel(const GainLook& look = {});
  void preview(const std::string& gain);   // blinks; "": no gain
  void playGain(const std::string& gain);  // floats away, and replaces an earlier gain; "": no gain

 private:
  void putGain(const Ref<Label>& gain, int tag);
  float gap_;
};

// Shows the eight attributes of a player in training. Only gains of 1 or more are shown.
//   attributes_ = board->add(make<AttributeGains>(AttributeGains::rows(x, {171, 127, 83})));
//   attributes_->setValues(trainedValues(player));
//   attributes_->preview(gainsBetween(player, next));
//   attributes_->playGains(gainsBetween(before, player));
class AttributeGains : public Node {
 public:
  using Places = std::array<Vec, 8>;
  // Returns the positions for one row each of attack, defence and goalkeeping.
  static Places rows(float left, const std::array<float, 3>& heights, float step = 217);
  static Places column(float x, const std::array<float, 8>& heights);

  explicit AttributeGains(const Places& places, const GainLook& look = {});
  void setValues(const EightValues& values);
  void setAdditions(const EightValues& additions);  // shows "(12)" behind each value; call after setValues()
  void preview(const EightValues& gains);
  void playGains(const EightValues& gains);
  void clearPreview() { preview({}); }
  void stopGains() { playGains({}); }

 private:
  std::array<GainLabel*, 8> labels_;
};
