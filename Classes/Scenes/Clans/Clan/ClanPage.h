/*
 * Gives the clan's screens one shared background and puts their text and picture buttons on the
 * back bar through putOnBar, so that both kinds sit 48 below the bottom edge and differ only in x,
 * 320 or 560.
 */
#pragma once
#include "Scenes/Common/Pages/SubLayer.h"

// Base of the clan's screens: its background, and buttons on the back bar.
class ClanPage : public SubLayer {
 protected:
  void setUp(std::string_view titleKey, const PageFrame& frame = {}) {
    SubLayer::setUp("clan_bg.jpg", titleKey, frame);
  }
  ControlButton* addMiddleButton(std::string_view captionKey, const Tap& tap, bool grey = false) {
    return putOnBar(GmControl::createTextButton(captionKey, tap, grey), 320);
  }
  ControlButton* addRightButton(std::string_view captionPicture, const Tap& tap) {
    return putOnBar(GmControl::createImageButton(captionPicture, tap), 560);
  }

 private:
  ControlButton* putOnBar(const Ref<ControlButton>& button, float x) { return add(button, Vec{x, bottom() - 48}, 2); }
};
