#pragma once
#include "engine/draw/label.h"
#include "engine/scene/layer.h"

// A page of the relation screen. Positions count from the lower edge of the tabs; in a low window the whole page
// shrinks.
class RelationTab : public Layer {
 protected:
  static constexpr float kMiddle = 320;

  RelationTab();
  template <class T>
  T* put(const Ref<T>& piece, float x, float below) {
    return sheet_->add(piece, x, -below);
  }
  Label* putText(const std::string& text, float fontSize, float x, float below, Color color = colors::white);
  void putFrame();

  static Vec tabPoint(float x);   // position for the lesson's pointer
  static bool isAssistantBusy();  // if the assistant is working on relations, shows a toast

 private:
  Node* sheet_;
};
