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

// The frame of the help and of the assistant: two folding lists on the left, the guide's speech, and an area for one
// panel. HelpGuide shows the topics of the help. Each entry of the assistant's list is an AssistantService.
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
  bool isBusyBeside(int service) const;  // whether the player has opened something other than this service
  // Makes this the chosen service: marks its entry, and shows the guide's speech about it.
  void updateItemStaus(int service);
  // "waits" counts for the red dot on the home screen, "marked" for the dot on the service's entry.
  void showAwardTip(int service, bool waits, bool marked);
  // Call it before another screen opens over the pop. When the player comes back, the pop is unchanged.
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
  void changeState(HelpWish::Face face);  // a face that is already open is closed
  void typeBtnCallback(Widget* item);
  void notOpen();
  void showFace(HelpWish::Face face);
  void selectTopic(int topic);
  void selectService(int service);
  void highlight(ImageView* item, int speech);
  AssistantService* serviceAt(int service) const;  // null if there is no such service

  void enterCb(HelpTrainModel& model);
  void timerEndCb();
  void showAwardTips();
  void tellAwardStatus();

  const HelpWish wish_;
  HelpWish::Face state_ = HelpWish::kMain;
  int selectedType_ = 0;
  int awardFlags_ = 0;  // one bit for each service with an award to claim
  bool isLed_ = false;  // a page was chosen, by the player or automatically; later responses keep it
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
