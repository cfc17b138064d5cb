#pragma once
#include <array>

#include "engine/draw/label.h"
#include "engine/scene/layer.h"

// Four signs land one after the other over a turning light: an upgrade has succeeded. There is one at most.
class AnimateCommon : public ColorLayer {
 public:
  using Pictures = std::array<std::string, 4>;
  static void show(const Pictures& pictures, const Call<>& done = {}, bool touchCloses = false);
  static void hide();

  AnimateCommon(const Pictures& pictures, const Call<>& done, bool touchCloses);
  bool init() override;
  bool touchBegan(const Touch&) override { return true; }
  void touchEnded(const Touch&) override;

 private:
  void end();
  Pictures pictures_;
  Call<> done_;
  bool touchCloses_;
};

// A text and a value beside it, in colours of their own.
class AddLabel : public Node {
 public:
  AddLabel(const std::string& text, const std::string& value, Color textColor = colors::white,
           Color valueColor = colors::white, float fontSize = 16);
  int updateLabelText(const std::string& text, const std::string& value);  // each answers the new width
  int updateTextLabel(const std::string& text);
  int getLabelWidth() const;

 private:
  int layOut();
  Label *text_, *value_;
};
