#pragma once
#include <array>

#include "Base/Unfinished.h"
#include "Model/Home/Assistant/HelpTrainModel.h"
#include "Net/Pending.h"
#include "Scenes/Common/Pops/ScreenPop.h"
#include "Scenes/Common/Tutorial/HelpWish.h"
#include "Scenes/Home/Help/AssistantService.h"

class HelpGuide;
class TipItem;

// The frame of the help and of the assistant: two folding lists on the left, the guide's speech, and room for one
// panel. The topics are HelpGuide's; each entry of the assistant's list is an AssistantService.
class NewHelpPop : public ScreenPop, public Choices {
 public:
  explicit NewHelpPop(HelpWish wish) : wish_(wish) {}
  bool init() override;
  void onEnter() override;
  bool isUnfinished() const override;
  void openService(int service);

  // ---- for the services
  HelpPanels& panels() { return *panels_; }
  Pending<HelpTrainModel>& pendingModel() { return pendingModel_; }
  bool isBusyBeside(int service) const;  // the player has opened something else
  void updateItemStaus(int service);     // it is the chosen one now: its entry is lit, the guide says what it does
  // "waits" counts for the dot on the home screen, "marked" is the dot on its entry.
  void showAwardTip(int service, bool waits, bool marked);
  // Before a screen is laid over the pop: coming back, it stays as it is.
  void setEnterPlayerList(bool entered) { enterPlayerList_ = entered; }
  using Pop::buttonPriority;

 private:
  static bool hasAssistant();
  void initLayout();
  void wireAssistantButton(Button& button);
  void wirePanel1(Widget& panel);
  void markVisit();

  void toggleGuide() { changeState(HelpWish::kGuide); }
  void toggleAssistant() { changeState(HelpWish::kAssistant); }
  void changeState(HelpWish::Face face);  // the open one folds
  void typeBtnCallback(Widget* item);
  void notOpen();
  void showFace(HelpWish::Face face);
  void selectTopic(int topic);
  void selectService(int service);
  void highlight(ImageView* item, int speech);
  AssistantService* serviceAt(int service) const;  // none: no such one

  void enterCb(HelpTrainModel& model);
  void timerEndCb();
  void showAwardTips();
  void tellAwardStatus();

  const HelpWish wish_;
  HelpWish::Face state_ = HelpWish::kMain;
  int selectedType_ = 0;
  int awardFlags_ = 0;  // a bit for each service that has something to claim
  bool isLed_ = false;  // to the service that comes first, or has opened something himself: that stays
  bool enterPlayerList_ = false;

  TextView* dialogLabel_ = nullptr;
  Button *guideTab_ = nullptr, *assistantTab_ = nullptr;
  Widget *guideList_ = nullptr, *assistantList_ = nullptr;
  ImageView* highlightedItem_ = nullptr;
  HelpPanels* panels_ = nullptr;
  HelpGuide* guide_ = nullptr;
  std::array<TipItem*, AssistantService::kCount> tipItems_{};
  std::array<AssistantService*, AssistantService::kCount> services_{};
  Pending<HelpTrainModel> pendingModel_;
};
