/*
 * Declares the tab screen for developing souvenirs; the constructor argument picks the tab that
 * opens first.
 */
#pragma once
#include "Scenes/Common/Pages/TabHost.h"

// Levelling up, trading and decomposing souvenirs.
class SouvenirDevelopLayer : public TabHost {
 public:
  enum { kLevelUp = 1, kTrade = 2, kDecompose = 3 };
  explicit SouvenirDevelopLayer(int tab = kLevelUp) : first_(tab) {}
  bool init() override;
  void onEnter() override;

 private:
  void entered(int tag) override;
  // active_ holds the tag last given to entered().
  int first_, active_ = kNoTab;
};
