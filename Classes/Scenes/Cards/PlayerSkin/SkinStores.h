#pragma once
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Common/Shop/ShopPage.h"

// The skin shop as a tab of the store.
struct SkinStoreLayer : ShopPage {
  SkinStoreLayer();
};

// The same goods on a screen of their own, sold one at a time.
struct PlayerSkinStoreLayer : SubLayer {
  bool init() override;
};
