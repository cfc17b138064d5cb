/*
 * Holds what the breakthrough screen needs between its callbacks: the player shown, the stages,
 * two material rows and the pending request. The widget pointers are null until init has built the
 * screen.
 */
#pragma once
#include <array>

#include "Data/Growth/CommonBreachInfo.h"
#include "Model/Cards/Reinforce/ReinforceModel.h"
#include "Scenes/Common/Cards/CardItem.h"
#include "Scenes/Common/Cards/CardSlot.h"
#include "Scenes/Common/Goods/CostStrip.h"
#include "Scenes/Common/Pages/SubLayer.h"

// Takes a legendary player through his next breakthrough stage.
//   LayerController::getInstance()->pushSubLayer(make<BreachLayer>(cardId));
class BreachLayer : public SubLayer {
 public:
  explicit BreachLayer(long long cardId) : cardId_(cardId) {}
  bool init() override;
  void onEnter() override;

 private:
  // The row is permanent, while icon and count are replaced with each cost and are null when there
  // is nothing to show.
  struct Material {
    Cost cost{};  // item 0: no material
    Widget* row = nullptr;
    Node* icon = nullptr;
    Label* count = nullptr;
  };
  const BreachLevelInfoVo* getBreachData(int stage, int playerId) const;
  void initViewByPlayerId();
  void updatePropView(const std::string& costs);
  void showMaterial(Material& material, Cost cost);
  void showCounts();

  void bigCardCallback();
  // Draws nothing; the next onEnter shows the chosen player.
  void chooseCallback(long long id) { cardId_ = id; }
  void getBtnCallback(Widget* button);
  void tuPoBtnCallback();
  void onBreachPlayerCb();

  // requestedId_ is the player of the last request, kept apart because cardId_ may change before
  // the response.
  long long cardId_, requestedId_ = 0;
  Dictionary<BreachLevelInfoVo> stages_;
  std::array<Material, 2> materials_;
  CardSlot<CardItem>* slot_ = nullptr;
  Widget *attributes_ = nullptr, *board_ = nullptr;
  ControlButton* button_ = nullptr;
  HeldItems held_;
  Pending<ReinforceModel> request_;
};
