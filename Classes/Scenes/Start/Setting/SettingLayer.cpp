#include "Scenes/Start/Setting/SettingLayer.h"

#include "Base/ConfigInfo.h"
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Control/ReloginUtil.h"
#include "Data/Names/Features.h"
#include "Scenes/Common/Goods/PropertyPop.h"
#include "Scenes/Common/Pops/CommonPop.h"
#include "Scenes/Common/Pops/CommonTip.h"
#include "Scenes/Common/Pops/CsCommonPop.h"
#include "Scenes/Start/Notices/NewAffichePop.h"
#include "Scenes/Start/Setting/EmailBindPop.h"
#include "Scenes/Start/Setting/SettingList.h"
#include "Scenes/Start/Setting/SettingPops.h"
#include "Scenes/Start/Setting/VersionInfoPop.h"
#include "Scenes/Start/Update/ResourcesDownloadLayer.h"
#include "Util/Phone/AudioMrg.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Phone/FileIntactManager.h"
#include "Util/Phone/SystemUtil.h"
#include "Util/Team/UserData.h"
#include "engine/base/settings.h"

namespace {

const Door settingDoor{"SettingLayer", [](int) { return make<SettingLayer>(); }};

constexpr int kQrCodeLevel = 50, kQrCodeSwitch = 3;
constexpr const char* kLegalPages[] = {"privacy_agreement", "privacy_userpro", "privacy_child", "privacy_third",
                                       "privacy_person"};

bool isInReview() { return AuditUtil::getInstance()->getAuditFlag() != 0; }
std::string artKey() { return formatted("%d-resType", ConfigInfo::getInstance()->getUid()); }
int storedArt() { return settings::getInt(artKey(), 1); }

void dropList(const SettingItem& row, const char* name, std::vector<SettingList::Entry> entries, int selected) {
  Pop::show<SettingList>(name, std::move(entries), selected, row.toWorld(row.size().middle()) + Vec{162, -24});
}

}  // namespace

bool SettingLayer::init() {
  setUp("", "sz");
  const float switches = top() - 55 - SettingItem::kHeight / 2, clear = bottom() + 44 - SettingItem::kHeight / 2;
  auto* music = add(make<SettingItem>(SettingItem::Switch, "music"), 0, switches);
  music->updateSwitchBtn(AudioMrg::getInstance()->getMusicStatus());
  music->setAction({this, &SettingLayer::switchMusic});
  auto* effects = add(make<SettingItem>(SettingItem::Switch, "effect"), 320, switches);
  effects->updateSwitchBtn(AudioMrg::getInstance()->getEffectStatus());
  effects->setAction({this, &SettingLayer::switchEffects});
  add(make<SettingItem>(SettingItem::Plain, "clear"), 0, clear)->setAction({this, &SettingLayer::askToClear});
  column_ = add(make<ListView>(), 0, clear + SettingItem::kHeight);
  column_->setName("settings");
  column_->setSize(width(), switches - column_->position().y);

  add(GmControl::createTextButton("zhuxiao", {this, &SettingLayer::askToLogOut}), Vec{320, bottom() - 48}, 100);
  if (!isInReview())
    add(GmControl::createImageButton("btn_text_lxkf.png", {this, &SettingLayer::openCustomerService}),
        Vec{560, bottom() - 48}, 100);
  return true;
}

void SettingLayer::onEnter() {
  SubLayer::onEnter();
  observe("SettingLayer", &SettingLayer::notificationCallback);
  observe("SkinList", &SettingLayer::skinListNotificationCb);
  observe("ResDownloaded", &SettingLayer::resDownloadedNotificationCb);
  observe("ResList", &SettingLayer::resListNotificationCb);
  if (!skinRow_) request_.ask(this, &SettingLayer::onGetSettingStatusCb, &SettingModel::getStatus);
}

// ---- the column

void SettingLayer::onGetSettingStatusCb(SettingModel& model) {
  bindEmailStatus_ = model.getEmailStatus();
  customerUrl_ = model.getCustomerUrl();
  takeSkins(model);
  updateSetting(model.getOfficialStatus() == 1);
}

SettingItem* SettingLayer::addRow(const char* key, const Action& action, const std::string& value,
                                  SettingItem::Kind kind) {
  SettingItem* row = column_->append(make<SettingItem>(kind, key));
  row->setAction(action);
  row->updateRightText(value);
  return row;
}

void SettingLayer::updateSetting(bool offersOfficialAccount) {
  const int level = user().teamInfo.getLevel();
  skinRow_ = addRow("homeEffect", {this, &SettingLayer::chooseSkin}, skinName(), SettingItem::Choice);
  if (offersOfficialAccount)
    addRow("officialAccount", {this, &SettingLayer::openOfficialAccount}, texts::setting("officialAccountTip1"));
  addRow("affiche", {this, &SettingLayer::requestNoticeInfo});
  if (!isInReview()) addRow("update_info", {this, &SettingLayer::openVersion}, ConfigInfo::getInstance()->getVersion());
  for (int page = 0; page < std::ssize(kLegalPages); ++page)
    addRow(kLegalPages[page], {this, &SettingLayer::openLegalPage})->setTag(page);
  if (isOpen(Feature::LegendStory) && !isInReview()) {
    storyRow_ = addRow("download", {this, &SettingLayer::askForStory}, texts::setting("res_state1"));
    if (FileIntactManager::getInstance()->checkFileIntact(0)) resDownloadedNotificationCb();
  }
  addRealNameRow();
  const auto* qrCode = user().switchDic.at(kQrCodeSwitch);
  if (!isInReview() && level >= kQrCodeLevel && qrCode && qrCode->value == "1")
    addRow("qrcode", {this, &SettingLayer::openQrCode});
  if (user().getMyResourceStatus() != 0 && user().getResourceStatus() != 3)
    addRow("res_tip1", {this, &SettingLayer::chooseArt}, texts::setting(formatted("res%d", storedArt())),
           SettingItem::Choice);
}

void SettingLayer::addRealNameRow() {
  const ConfigInfo& config = *ConfigInfo::getInstance();
  if (config.getRealNameOpen() != 1 || config.getOfficialStatus() != 1) return;
  if (user().getRealNameStatus() > 0 && config.getRealNameAward() == 1) {
    realNameRow_ = addRow("realName_desc", {this, &SettingLayer::requestCertifyLingQu});
    realNameRow_->updateRightText(texts::setting("realName_lingqu"), {0, 255, 0});
  } else if (user().getRealNameStatus() == 0 && config.getTouristStatus() == 0) {
    addRow("realName_desc", {})->countDownRealName(config.getRealNameEndTime());
  }
}

// ---- sound and skin

void SettingLayer::switchMusic(SettingItem* row) {
  row->isOn() ? AudioMrg::getInstance()->onBGM() : AudioMrg::getInstance()->offBGM();
}

void SettingLayer::switchEffects(SettingItem* row) {
  row->isOn() ? AudioMrg::getInstance()->onSND() : AudioMrg::getInstance()->offSND();
}

void SettingLayer::chooseSkin(SettingItem* row) {
  std::vector<SettingList::Entry> skins;
  for (auto [type, skin] : skinDic_)
    if (skin.getSkinStatus() == 1) skins.push_back({skin.getType(), skin.getName()});
  dropList(*row, "SkinList", std::move(skins), newSkinType_);
}

void SettingLayer::skinListNotificationCb(int type) {
  if (type != newSkinType_) request_.ask(this, &SettingLayer::skinSelectCb, &SettingModel::getSkinSelect, type);
}

void SettingLayer::skinSelectCb(SettingModel& model) {
  if (model.getNewSkinType() < 1) return void(CommonTip::show("data error"));
  takeSkins(model);
  skinRow_->updateRightText(skinName());
  user().setNewSkinType(newSkinType_);
}

void SettingLayer::takeSkins(const SettingModel& model) {
  newSkinType_ = model.getNewSkinType();
  skinDic_ = model.skinDic;
}

std::string SettingLayer::skinName() const {
  const SkinVo* skin = skinDic_.at(newSkinType_);
  return skin ? skin->getName() : "";
}

// ---- the account

void SettingLayer::openOfficialAccount() {
  const ConfigInfo& config = *ConfigInfo::getInstance();
  if (config.getOfficialStatus() == 1 && config.getTouristStatus() == 1)
    CommonPop::ask(texts::setting("acountBind"),
                   {"setting_bindNow", {ReloginUtil::getInstance(), &ReloginUtil::touristBind}}, {"setting_bindLater"});
  else if (bindEmailStatus_ == SettingModel::NoEmail)
    CsCommonPop::show(
        {}, texts::setting("officialAccountTip2"), +[] { Pop::show<EmailBindPop>(); });
  else if (bindEmailStatus_ == SettingModel::EmailBound)
    request_.ask(this, &SettingLayer::onOfficialAccountCb, &SettingModel::getOfficialAccount);
}

void SettingLayer::onOfficialAccountCb() { CommonTip::show(texts::setting("officialAccountTip3")); }

void SettingLayer::notificationCallback(Object* address) {
  if (address) bindEmailStatus_ = SettingModel::EmailBound;
}

void SettingLayer::requestCertifyLingQu() {
  claim_.ask(this, &SettingLayer::onCertifyLingQuCb, &CertifyModel::getCertifyLingQu);
}

void SettingLayer::onCertifyLingQuCb(CertifyModel& model) {
  ConfigInfo::getInstance()->setRealNameAward(0);
  PropertyPop::show(model.awardDic);
  column_->removeRow(column_->indexOf(std::exchange(realNameRow_, nullptr)));
}

void SettingLayer::askToLogOut() {
  CsCommonPop::show({}, texts::setting("logout1"), {ReloginUtil::getInstance(), &ReloginUtil::logout});
}

// ---- notices and web pages

void SettingLayer::requestNoticeInfo() {
  request_.ask(this, &SettingLayer::onNoticeInfoCb, &SettingModel::getNoticeInfo);
}

void SettingLayer::onNoticeInfoCb(SettingModel& model) { Pop::show<NewAffichePop>(model.noticeDic); }

void SettingLayer::openVersion() { Pop::show<VersionInfoPop>(); }
void SettingLayer::openLegalPage(SettingItem* row) { SystemUtil::getInstance()->openCDNURL(row->tag()); }
void SettingLayer::openQrCode() { Pop::show<QrCodePop>(); }

void SettingLayer::openCustomerService() {
  if (!customerUrl_.empty()) SystemUtil::getInstance()->openURL(customerUrl_);
}

// ---- packages

void SettingLayer::askForStory() {
  CsCommonPop::show(
      {}, texts::setting("res_download_tip", FileIntactManager::getInstance()->getPackageSize()),
      +[] { ResourcesDownloadLayer::show("ResDownloaded"); });
}

void SettingLayer::resDownloadedNotificationCb() {
  if (!storyRow_) return;
  storyRow_->setAction({});
  storyRow_->updateRightText(texts::setting("res_state2"));
}

void SettingLayer::chooseArt(SettingItem* row) {
  dropList(*row, "ResList", {{0, texts::setting("res0")}, {1, texts::setting("res1")}}, storedArt());
}

void SettingLayer::resListNotificationCb(int art) {
  CsCommonPop::show("", texts::setting("res_tip0"), {this, &SettingLayer::sureNotification, art});
}

// Stores the choice. The next login shows the progress bar of AuditResourceUpdateScene.
void SettingLayer::sureNotification(int art) {
  if (art != storedArt()) {
    settings::setInt(artKey(), art);
    AuditUtil::getInstance()->setResFlag(art);
    settings::setInt(formatted("%d-resDownloadFlag", ConfigInfo::getInstance()->getUid()), 1);
    settings::flush();
  }
  notifications::post("gameLogout");
}

void SettingLayer::askToClear() { Pop::show<ClearDbPop>(); }
