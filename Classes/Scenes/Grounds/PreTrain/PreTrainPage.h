#pragma once
#include "Scenes/Common/Labels/SuperRichText.h"
#include "Scenes/Common/Pages/SubLayer.h"

// Shows mark-up in a row of a list, and removes the row's previous text.
SuperRichText& replaceRichText(Widget& on, const std::string& markup, float width);

// The frame of the screens of the pre-season training.
class PreTrainPage : public SubLayer {
 protected:
  void setUp(std::string_view titleKey = "sqtx");
  void addMainButton(std::string_view key, Tap tap);
  void showTrainingsLeft(int count);

 private:
  TextView* left_ = nullptr;
};
