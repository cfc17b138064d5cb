#pragma once
#include <array>

#include "engine/draw/label.h"
#include "engine/scene/layer.h"
#include "engine/scene/taps.h"

// Shows that an upgrade was successful: four pictures, each with a Chinese character, appear one after the other over a
// turning light. At most one AnimateCommon exists.
class AnimateCommon : public ColorLayer {
 public:
  using Pictures = std::array<std::string, 4>;
  static void show(const Pictures& pictures, const Call<>& done = {}, bool touchCloses = false);
  static void hide();

  AnimateCommon(const Pictures& pictures, const Call<>& done, bool touchCloses);
  bool init() override;
  bool touchBegan(const Touch&) override { return taps::beganOn(*this), true; }
  void touchEnded(const Touch&) override;
  bool backKey() override { return touchEnded({}), true; }

 private:
  void end();
  Pictures pictures_;
  Call<> done_;
  bool touchCloses_;
};
