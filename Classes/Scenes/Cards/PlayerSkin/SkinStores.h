#pragma once
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Common/Shop/ShopPage.h"

// The skin shop as a tab of the store.
struct SkinStoreLayer : ShopPage {
  SkinStoreLayer();
};

// The skin shop as a screen of its own, which sells one skin at a time.
struct PlayerSkinStoreLayer : SubLayer {
  bool init() override;
};
