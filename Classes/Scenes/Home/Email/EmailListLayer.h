#pragma once
#include <map>
#include <set>
#include <string>
#include <utility>
#include <vector>

#include "Model/Home/Email/EmailModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pages/PlainTabs.h"
#include "Scenes/Home/Email/MailAction.h"
#include "Scenes/Home/Email/MailBox.h"
#include "Util/Clock/SecondsLeft.h"
#include "Util/Team/ServerStamp.h"
#include "engine/scene/taps.h"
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
  void showMails(bool isByPlayer = taps::CausedByTap::now);  // "isByPlayer": all buttons can be used at once
  // The ids of the mails in view, each with the position of its row: points above the window's lower edge.
  using Places = std::vector<std::pair<std::string, float>>;
  Places places() const;
  void restMoved(const Places& before);
  void passTime(float seconds) { time_ += seconds; }
  int numberOfCellsInTableView(TableView*) override { return static_cast<int>(rows_.size()); }
  Size cellSizeForTable(TableView*) override { return {640, 136}; }
  Ref<TableCell> tableCellAtIndex(TableView* table, int index) override;
  void tableCellTouched(TableView* table, TableCell* cell) override;
  void requestGetEmailList();
  void onGetEmialListCb(EmailModel& model);
  void updateEmailList();
  void allowRefresh() { mayRefresh_ = true; }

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
  double time_ = 0;                          // seconds that the page has been on stage
  std::map<std::string, double> restUntil_;  // by a mail's id: the time_ from which its buttons may answer a person
  Pending<EmailModel> request_;

  BaseLayer* page_ = nullptr;
  TableView* table_ = nullptr;
  ControlButton *oneKeyBtn_ = nullptr, *allGetBtn_ = nullptr;
};
