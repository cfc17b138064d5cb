#pragma once
#include "Scenes/Clans/Contention/ContentionMap.h"
#include "Scenes/Clans/Contention/ContentionNews.h"
#include "Scenes/Clans/Contention/ContentionPage.h"
#include "Scenes/Clans/Contention/SocietyStadiumCommandPop.h"

// The main screen of the contention: map, news line, and the society's notice. It also carries out the leaders'
// commands.
class NewStaBuildingLayer : public ContentionPage {
 public:
  explicit NewStaBuildingLayer(int mapType) : firstMapType_(mapType) {}
  bool init() override;
  void onEnter() override;
  void onExit() override;

 private:
  void requestGetStadiumInfos();
  void onGetStadiumInfoCb(SocietyStadiumModel& model);
  void sendPoll() override;
  void showPolled(const SocietyStadiumModel& model) override { show(model); }
  void show(const SocietyStadiumModel& model);
  void openStadium(const SocietyStadiumInfoVo& stadium);

  void modifyTouchEvent();
  void updateCmdPop();
  void closeCmdPop();
  void cmdPopCallback(Object* code);
  void chooseStadium(SocietyTypeVo::Command command, int price = 0);
  void notificationCallback(Object* notice);
  void onModifyNoticeCb();
  void attack();
  void attackCb();

  void jifenBtnCallback();
  void revengeBtnCallback();
  void msgItemTouchEvent();

  int firstMapType_;
  ContentionMap* map_ = nullptr;
  SocietyStadiumMessage* messageStrip_ = nullptr;
  Widget* orders_ = nullptr;
  Ref<SocietyStadiumCommandPop> cmdPop_;
  Dictionary<SocietyStadiumInfoVo> stadiumDic_;
  Dictionary<SocietyTypeVo> typeDic_;
  std::string modifyNotice_;  // the notice that the player has written, until the server accepts it
  bool requested_ = false;
};
