#pragma once
#include <set>
#include <string>

#include "Model/Home/Email/EmailModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/PlainTabs.h"
#include "Scenes/Home/Email/MailAction.h"
#include "Scenes/Home/Email/MailBox.h"
#include "Util/Clock/SecondsLeft.h"
#include "Util/Team/ServerStamp.h"
#include "engine/ui/table.h"

class BaseLayer;

// The mail box: one list under four tabs. A mail leaves it when the player has dealt with it.
class EmailListLayer : public PlainTabs, private TableSource {
 public:
  bool init() override;
  void onEnter() override;
  void onExit() override;

 private:
  // ---- the list
  void madeButtons() override;
  void entered(int tab) override;
  void showMails();
  int numberOfCellsInTableView(TableView*) override { return static_cast<int>(rows_.size()); }
  Size cellSizeForTable(TableView*) override { return {640, 136}; }
  Ref<TableCell> tableCellAtIndex(TableView* table, int index) override;
  void tableCellTouched(TableView* table, TableCell* cell) override;
  void requestGetEmailList();
  void onGetEmialListCb(EmailModel& model);
  void updateEmailList();
  void allowRefresh() { mayRefresh_ = true; }
  // The rows' buttons that ignore taps for a moment. OtherRefusals: those that ignore a mail or reject somebody, unless
  // the player has just done the same to another mail, or has moved his finger to the button.
  enum class Resting { None, OtherRefusals, All };
  void restRows(Resting buttons);
  void wakeRows() { resting_ = Resting::None; }

  // ---- one mail
  void onCellCallback(const EmailVo& mail, MailAction action);
  bool request(const EmailVo& mail, MailAction action);
  void doubtMails(const EmailModel& model);
  void onMailCb(EmailModel& model);
  bool showFailure(const EmailModel& model);
  void onReplayCb() { deleteEmail(replayedId_); }
  void deleteEmail(const std::string& id);

  // ---- a whole tab
  void oneKeyBtnCallback();
  void ignoreAll(int tab);
  void onIgnoreAllCb();
  void allGetBtnCallback();
  void claimAll(int tab);
  void claimNext();
  void onGetAllCb(EmailModel& model);

  ServerStamp loadedState_;  // when the mails were loaded
  MailBox mails_;
  bool hasCome_ = false;  // whether the mails have been loaded once
  SecondsLeft fresh_;     // seconds until the list has to be loaded again
  MailBox::Mails rows_;
  int shownTab_ = kNoTab, ignoredTab_ = kNoTab;
  std::set<std::string> refused_;  // ids of mails whose request was refused; they are claimed after all others
  struct {
    std::string id;
    int tab = kNoTab;
    MailAction action = MailAction::Open;
  } requested_;             // mail and action of the open request
  std::string replayedId_;  // mail whose match is being loaded
  bool isGetAll_ = false;   // whether mails are being claimed one after the other
  bool mayRefresh_ = true;
  Resting resting_ = Resting::None;
  Pending<EmailModel> request_;

  BaseLayer* page_ = nullptr;
  TableView* table_ = nullptr;
  ControlButton *oneKeyBtn_ = nullptr, *allGetBtn_ = nullptr;
};
