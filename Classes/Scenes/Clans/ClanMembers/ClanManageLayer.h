#pragma once
#include "Base/Unfinished.h"
#include "Model/Clans/Clan/ClanModel.h"
#include "Net/Pending.h"
#include "Scenes/Clans/Clan/ClanPage.h"

class JoinConditionEditor;
class NoticeEditor;

// Edits the clan's message to applicants, and who may join. On leaving, the player is asked whether to save his
// changes.
class ClanManageLayer : public ClanPage, public Unfinished {
 public:
  bool init() override;
  void onEnter() override;
  void leftItemCb(Object*) override;
  bool isUnfinished() const override { return save_->isEnabled(); }

 private:
  struct Settings {
    std::string message;
    JoinCondition join;
  };
  void onClanManageCb(ClanModel& model);
  void showSaved(const Settings& settings);
  void updateSaveButton();
  void requestNoticeModify();
  void saveAndClose();
  void onNoticeModifyCb(ClanModel& model);
  void close() { ClanPage::leftItemCb(nullptr); }

  Settings saved_, sent_;
  bool closeAfterSave_ = false;
  bool isLoaded_ = false;
  NoticeEditor* message_ = nullptr;
  JoinConditionEditor* condition_ = nullptr;
  ControlButton* save_ = nullptr;
  Pending<ClanModel> request_;
};
