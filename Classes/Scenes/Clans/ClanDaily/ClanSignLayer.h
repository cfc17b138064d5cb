#pragma once
#include "Scenes/Clans/Clan/ClanScreen.h"
#include "Scenes/Common/Goods/GoodsList.h"

class LabelCoin;
class SignAwards;
class Ticker;

// The daily sign-in for the clan, of which there are three kinds. A player who has signed in sees the others' sign-ins,
// and may call those who are missing.
class ClanSignLayer : public ClanScreen {
 public:
  bool init() override;

 private:
  struct KindBox {
    Widget* box;
    LabelCoin* cost;
  };
  void requestEnter() override;
  void enterCb(ClanModel& model);
  void showState(const ClanModel& model);
  void showSingPanel(bool isSigned);
  void showKind(const KindBox& box, const ClanSignInfoVo& kind);
  void fillLogLine(Widget& line, size_t index);

  void requestClanSign(Widget* button);
  void clanSignCb(ClanModel& model);
  void requestClanSignCount(const ClanSignAwardVo& award);
  void clanSignCountCb(ClanModel& model);
  void requestCall();
  void callCb();

  Widget *body_ = nullptr, *logPanel_ = nullptr;
  std::vector<KindBox> kinds_;
  SignAwards* awards_ = nullptr;
  TextView* signedCount_ = nullptr;
  Ticker* ticker_ = nullptr;
  std::vector<Ref<ClanSignMsgVo>> log_;
  GoodsList claimed_;  // goods of the claim that is being sent
};
