#pragma once
#include "Model/Start/Login/CertifyModel.h"
#include "Model/Start/Setting/SettingModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/SubLayer.h"
#include "Scenes/Start/Setting/SettingItem.h"

// The settings: sound, skin, legal pages, downloads, and the account with its logout.
class SettingLayer : public SubLayer {
 public:
  bool init() override;
  void onEnter() override;

 private:
  using Action = Call<SettingItem*>;

  void onGetSettingStatusCb(SettingModel& model);
  void updateSetting(bool offersOfficialAccount);
  SettingItem* addRow(const char* key, const Action& action, const std::string& value = "",
                      SettingItem::Kind kind = SettingItem::Plain);
  void addRealNameRow();

  void switchMusic(SettingItem* row);
  void switchEffects(SettingItem* row);
  void chooseSkin(SettingItem* row);
  void skinListNotificationCb(int type);
  void skinSelectCb(SettingModel& model);
  void takeSkins(const SettingModel& model);
  std::string skinName() const;
  void openOfficialAccount();
  void onOfficialAccountCb();
  void notificationCallback(Object* address);
  void requestNoticeInfo();
  void onNoticeInfoCb(SettingModel& model);
  void openVersion();
  void openLegalPage(SettingItem* row);
  void askForStory();
  void resDownloadedNotificationCb();
  void requestCertifyLingQu();
  void onCertifyLingQuCb(CertifyModel& model);
  void openQrCode();
  void chooseArt(SettingItem* row);
  void resListNotificationCb(int art);
  void sureNotification(int art);
  void askToClear();
  void askToLogOut();
  void openCustomerService();

  ListView* column_ = nullptr;
  SettingItem *skinRow_ = nullptr, *storyRow_ = nullptr, *realNameRow_ = nullptr;
  int bindEmailStatus_ = 0, newSkinType_ = 0;
  std::string customerUrl_;
  Dictionary<SkinVo> skinDic_;
  Pending<SettingModel> request_;
  Pending<CertifyModel> claim_;
};
