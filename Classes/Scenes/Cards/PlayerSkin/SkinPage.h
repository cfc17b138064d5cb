#pragma once
#include "Model/Cards/PlayerSkin/PlayerSkins.h"
#include "Scenes/Common/Pages/SubLayer.h"

class CardItem;
class PlayerSkinItemPanel;
struct SkinSlot;

// Base of the screens with all skins of one player: his card, the two bonuses that count, the row of skins, and the
// name, bonuses and description of the selected skin. PlayerSkinLayer is the example:
//   bool init() override {
//     SkinPage::init();
//     setSkins(player_);
//     panel().setSkinDataByTeens(allSkins(), player_, owned_);
//     updateSkinInfo();
//     return true;
//   }
//   void updateSkinInfo() override { showSkin(playerIn(skin()), skin().getName(), {.owned = ...}); }
class SkinPage : public SubLayer {
 public:
  bool init() override;

 protected:
  struct Possession {
    bool owned = false, worn = false;
    int fragments = 0;
  };

  void setSkins(const PlayerInstanceVo& player);  // selects the skin that the player wears, and shows his bonuses
  void updateAttribute(std::string_view skinAttr);
  void showSkin(const PlayerInstanceVo& card, const std::string& name, const Possession& possession);
  virtual void updateSkinInfo() = 0;  // called when another skin is selected

  const skins::List& allSkins() const { return skins_; }
  PlayerSkinVo& skin() const { return *skins_[curIndex_]; }
  PlayerSkinItemPanel& panel() const { return *panel_; }
  Widget& content() const { return *content_; }  // its origin is the left end of the title's lower edge

 private:
  void skinItemSelectChangeCb(size_t index);
  void showAttribute(const char* captionKey, const SkinSlot& chosen);
  void showName(const std::string& name, const Possession& possession);
  void updateAddInfoNew();
  void showDescription();

  skins::List skins_;
  size_t curIndex_ = 0;
  Widget* content_ = nullptr;
  CardItem* card_ = nullptr;
  PlayerSkinItemPanel* panel_ = nullptr;
  ScrollView* description_ = nullptr;
};
