#pragma once
#include "Control/GmControl.h"
#include "Model/Collections/Collection/PlayerAchieveModle.h"
#include "Net/Pending.h"
#include "Scenes/Collections/Collection/PlayerCollection.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Util/Team/ServerStamp.h"

class PlayerActiveList;
class TipItem;

// The player collection: props activate the players that the club has ever owned, and raise their stars. "changed" is
// called after each success, so that the opener can compute the collection's bonuses and the players' power again.
class PlayerActiveLayer : public SubLayer {
 public:
  explicit PlayerActiveLayer(const Call<Object*>& changed = {}) : changed_(changed) {}
  bool init() override;
  void onEnter() override;

 private:
  void addHeader();
  void addFoot();
  void updateTopInfo();
  void updatePerNum();
  void reload();

  void levelBtnCallback(Widget* button, TouchEvent event);
  void filterBtnCallback(Widget* button);
  void rankBtnCallback();
  void onekeyBtnCallback(Control* button);
  void openPlayer(const PlayerInstanceVo& player);

  void showTypeCb(Object* filter);
  void activeOrLevelUpCb(int playerId);
  void activeOnekeyCb(int levelType);

  bool takeAnswer(const PlayerAchieveModle& model, bool replaces);
  void onState(PlayerAchieveModle& model);
  void onSingle(PlayerAchieveModle& model);
  void onOneKey(PlayerAchieveModle& model);
  void announceSuccess();

  Call<Object*> changed_;
  PlayerCollection collection_;
  PlayerCollection::Filter filter_ = PlayerCollection::Filter::All;
  PlayerCollection::Outlook outlook_;
  int level_ = 0, collect_ = 0, props_ = 0;
  int levelType_ = 0;        // PlayerAchieveModle::kActivate or kRaise, as in the last request
  ServerStamp loadedState_;  // whether the shown collection may be out of date
  Pending<PlayerAchieveModle> request_;

  Widget* root_ = nullptr;
  PlayerActiveList* list_ = nullptr;
  ControlButton *activateAll_ = nullptr, *raiseAll_ = nullptr;
  Label* propLabel_ = nullptr;
  TipItem* tip_ = nullptr;
};
