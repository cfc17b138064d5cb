#pragma once
#include <array>

#include "Model/Staff/Talk/StadiumManagerOfficeModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/PopCallback.h"
#include "Scenes/Staff/Talk/TalkChat.h"
#include "Scenes/Staff/Talk/TalkLines.h"
#include "Scenes/Staff/Talk/TalkPanel.h"

class CardSmallItem;

// The talk with one player. The manager picks him, the server decides on the kind of talk, the manager chooses what to
// say, and the player replies while his condition changes.
class TalkAlonePanel : public TalkPanel {
 public:
  explicit TalkAlonePanel(StadiumNewManagerOffice& office);
  bool init() override;
  void onEnter() override;
  void onExit() override;
  bool isBusy() const override { return request_.waiting() || playing_; }

 private:
  struct Line {
    int type = 0;
    std::string words;
  };
  PlayerInstanceVo* player() const;
  Button* lineButton(size_t index);
  void updateCountLab();
  void askToPay(const PopCallback& yes) const;

  void playerSelectCallback();
  void enterPlayerSelsetLayer();
  void updateCardItem(long long id);
  // "mark" is 1 before the talk, and 2 after it. Without a condition the mark is hidden.
  void showCondition(int mark, int condition);

  void getPlayerTalkStatus();
  void onGetPlayerTalkStatusCb(StadiumManagerOfficeModel& model);
  void updateAloneBtn(bool shown);
  void aloneBtnClicked(Widget* button);
  void onTalkOneCb(StadiumManagerOfficeModel& model);
  void laterUpdateList();
  void statusAnimationEnd();

  void updateContinueBtn(bool shown);
  void continueBtnClicked();
  void talkAgain();

  long long playerId_ = 0;
  int disposition_ = 0, condition_ = 0, newCondition_ = 0;
  TalkLines lines_;
  // What the manager can say: a special line, whose type is 0 in an ordinary talk, and two others.
  std::array<Line, 3> offered_;
  Line chosen_;
  bool noTalkYet_ = true, continueTalk_ = false, playing_ = false;
  Pending<StadiumManagerOfficeModel> request_;
  TalkChat chat_;
  CardSmallItem* head_ = nullptr;
};
