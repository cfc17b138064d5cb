#pragma once
#include "Model/Cards/PlayerSkin/PlayerSkinModel.h"
#include "Model/Cards/PlayerSkin/SkinAttr.h"
#include "Net/Pending.h"
#include "Scenes/Cards/PlayerSkin/SkinPage.h"

class SkinExchange;

// The skins of one of the club's players: they are composed and put on, and two of their bonuses are chosen.
class PlayerSkinLayer : public SkinPage {
 public:
  enum PanelType { kClub, kClan };  // whose copy of the player is shown

  explicit PlayerSkinLayer(const PlayerInstanceVo& player, int panelType = kClub)
      : player_(player), inClan_(panelType == kClan) {}
  bool init() override;
  void onEnter() override;

 private:
  const PlayerInstanceVo& player() const;
  int rating() const { return inClan_ ? player().getZonghe3() : player().getZonghe(); }
  void updateSkinInfo() override;
  void showRow();
  void notificationCallback(int skinId);

  void send(PlayerSkinModel::Action action, int skinId, void (PlayerSkinLayer::*then)(PlayerSkinModel&));
  void compose();
  void compoundSkinCb(PlayerSkinModel& model);
  void wear();
  void chooseSkinCb(PlayerSkinModel& model);

  void showPopBtnEvent();
  void skinPopSureCb(const SkinAttr& chosen);
  void chooseAttributeCb();
  void change(int skinId, std::string skinAttr);

  PlayerInstanceVo player_;  // used if team state doesn't have the player
  bool inClan_;
  Ref<PlayerSkinVo> requestedSkin_;  // requestedSkin_ and requestedAttr_: what the open request is about
  SkinAttr requestedAttr_;
  Button *wear_ = nullptr, *compose_ = nullptr;
  SkinExchange* exchange_ = nullptr;
  Pending<PlayerSkinModel> request_;
};
