/*
 * Runs the help window: it folds two lists, highlights one entry, and keeps the page in state_ and
 * the service in selectedType_. Every page change goes through showFace(), which leaves the
 * running service or opens one. A service opens in two steps: selectService() calls its select(),
 * and updateItemStaus() moves the highlight once the service is open. If the assistant is
 * available, onEnter() keeps the page, has the open service load again, or asks which awards wait;
 * enterCb() then picks the page. awardFlags_ holds the result for the dots.
 */
#include "Scenes/Home/Help/NewHelpPop.h"

#include <bit>

#include "Base/Page.h"
#include "Base/Texts.h"
#include "Control/Doors.h"
#include "Data/Names/Features.h"
#include "Scenes/Common/Labels/TipItem.h"
#include "Scenes/Home/Help/HelpGuide.h"
#include "Scenes/Home/Help/HelpPanels.h"
#include "Scenes/Home/Help/HelpTexts.h"
#include "Scenes/Home/Help/HelpVisit.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Phone/AuditUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/settings.h"

namespace {

// A value of HelpWish::Face is also the tag of its tab, and of its section in the first panel.
enum FrameTag { kFigure = 0, kDialog = 1, kGuideList = 4, kAssistantList = 5, kCloseButton = 6 };
enum SectionTag { kSectionText = 2, kSectionButton = 3, kSectionLock = 4 };
constexpr int kTabArrow = 1, kTopics = 7;
constexpr int kServiceSpeeches = 8;  // number of the guide's speeches before those for the services
constexpr float kAssistantTabY = 676, kAssistantTabBelowTopics = 323;

// The widgets with which the player can leave a service that has no response yet.
struct Contents : Widget, WayOut {};

// Services count from 1 and bits from 0, so service 3 has the flag 1 << 2 = 4. The number must be
// at least 1, as a shift by -1 is undefined.
constexpr int flagOfService(int service) { return 1 << (service - 1); }

void unfold(Button& tab, Widget& list, bool open) {
  tab.get(kTabArrow)->setRotation(open ? 90 : 0);
  list.setScale(list.scaleX(), open ? 1 : 0);
  list.setVisible(open);
}

const Door helpDoor{"NewHelpPop", [](const HelpWish& wish) { return make<NewHelpPop>(wish); }};

}  // namespace

bool NewHelpPop::hasAssistant() { return isOpen(Feature::Assistant); }

bool NewHelpPop::init() {
  setUp({.board = ""});
  initLayout();
  if (wish_.face == HelpWish::kAssistant) return true;  // the server decides which service opens first
  showFace(wish_.face);
  // showFace() has already opened topic 1; this moves on to the wished topic, and does nothing if
  // that is 1.
  if (state_ == HelpWish::kGuide) selectTopic(wish_.topic);
  // Makes the first onEnter() skip the request, and keeps a later response from replacing this
  // page.
  enterPlayerList_ = isLed_ = true;
  return true;
}

void NewHelpPop::initLayout() {
  Widget& frame = *addLayout("helpMainPanel.json");
  frame.get(kCloseButton)->setName("close");
  frame.get(kCloseButton)->onTap(this, &NewHelpPop::close);
  frame.get<ImageView>(kFigure)->load(AuditUtil::getInstance()->getHelperImage(user().teamInfo.getClub()));
  dialogLabel_ = frame.get<TextView>(kDialog);
  guideTab_ = frame.get<Button>(HelpWish::kGuide);
  assistantTab_ = frame.get<Button>(HelpWish::kAssistant);
  guideList_ = frame.get(kGuideList);
  assistantList_ = frame.get(kAssistantList);
  auto* contents = frame.addNode(make<Contents>());
  Widget* const ways[] = {guideTab_, assistantTab_, guideList_, assistantList_, frame.get(kCloseButton)};
  for (Widget* way : ways) contents->add(Ref(way));
  // Built before the guide, which keeps a reference to the panels, and before the services, which
  // can reach them through panels().
  panels_ = frame.addNode(make<HelpPanels>(Call<>{this, &NewHelpPop::timerEndCb}));
  guide_ = add(make<HelpGuide>(*this, *panels_));

  guideTab_->onTap(this, &NewHelpPop::toggleGuide);
  wireAssistantButton(*assistantTab_);
  for (int topic = 1; topic <= kTopics; ++topic) guideList_->get(topic)->onTap(this, &NewHelpPop::typeBtnCallback);
  guideList_->get(kTopics + 1)->setVisible(false);
  for (int service = 1; service <= AssistantService::kCount; ++service) {
    Widget& item = *assistantList_->get(service);
    item.onTap(this, &NewHelpPop::typeBtnCallback);
    tipItems_[service - 1] = item.addNode(make<TipItem>(), 58, 15, 2);
    services_[service - 1] = add(AssistantService::create(service, *this));
  }
}

// Used for the tab on the left and for the button in the first panel, so that both look and react
// alike. Without the assistant, a tap only shows a message.
void NewHelpPop::wireAssistantButton(Button& button) {
  if (hasAssistant()) {
    button.load("help_btn_n.png", "help_btn_h.png", "help_btn_n.png");
    button.onTap(this, &NewHelpPop::toggleAssistant);
  } else {
    button.load("help_btn_s.png", "help_btn_sh.png", "help_btn_s.png");
    button.onTap(this, &NewHelpPop::notOpen);
  }
}

void NewHelpPop::wirePanel1(Widget& panel) {
  Widget &guides = *panel.get(HelpWish::kGuide), &assistant = *panel.get(HelpWish::kAssistant);
  guides.get<TextView>(kSectionText)->setText(texts::newhelp("bangzhu_tip"));
  guides.get(kSectionButton)->onTap(this, &NewHelpPop::toggleGuide);
  assistant.get<TextView>(kSectionText)->setText(texts::newhelp("zhuli_tip"));
  assistant.get(kSectionLock)->setVisible(!hasAssistant());
  wireAssistantButton(*assistant.get<Button>(kSectionButton));
}

void NewHelpPop::onEnter() {
  ScreenPop::onEnter();
  markVisit();
  if (!hasAssistant()) return;
  AssistantService* const open = state_ == HelpWish::kAssistant ? serviceAt(selectedType_) : nullptr;
  // The exchange uses the mark up: only the next entry skips loading, and the one after that loads
  // again.
  if (std::exchange(enterPlayerList_, false))
    showAwardTips();
  else if (open)  // the open service loads its data again
    open->request();
  else
    pendingModel_.send(this, &NewHelpPop::enterCb, &HelpTrainModel::getHelpTrainTap);
}

// Without a panel, the pop still waits for a response, and the player cannot have begun anything.
bool NewHelpPop::isUnfinished() const { return state_ != HelpWish::kMain && !panels_->isClear(); }

bool NewHelpPop::isBusyBeside(int service) const { return state_ != HelpWish::kAssistant || selectedType_ != service; }

void NewHelpPop::markVisit() {
  TipUtil& tips = *TipUtil::getInstance();
  // HelpPanels::showAwards() sets the status to 1. Resetting it below means the time is saved once
  // after awards were shown, not at each entry.
  if (tips.getCoachAwardStatus() != 1) return;
  settings::setText(helpVisitKey(), std::to_string(SchedulerUtil::getInstance()->serverTime));
  settings::flush();
  tips.setCoachAwardStatus(0);
}

// ---- the left column

void NewHelpPop::changeState(HelpWish::Face face) {
  isLed_ = true;
  showFace(face == state_ ? HelpWish::kMain : face);
  panels_->closePreview();
}

void NewHelpPop::typeBtnCallback(Widget* item) {
  if (state_ == HelpWish::kGuide) selectTopic(item->tag());
  if (state_ == HelpWish::kAssistant) selectService(item->tag());
  panels_->closePreview();
}

void NewHelpPop::notOpen() { helpToast("notopen"); }

void NewHelpPop::showFace(HelpWish::Face face) {
  state_ = face;
  unfold(*guideTab_, *guideList_, face == HelpWish::kGuide);
  unfold(*assistantTab_, *assistantList_, face == HelpWish::kAssistant);
  assistantTab_->setY(face == HelpWish::kGuide ? kAssistantTabBelowTopics : kAssistantTabY);
  if (face == HelpWish::kAssistant) {
    // Clearing makes isClear() true, so selectService() calls select() even for an entry that is
    // still highlighted.
    panels_->clear();
    return selectService(serviceAt(selectedType_) ? selectedType_ : AssistantService::kCareer);
  }
  // selectedType_ isn't reset, so the assistant opens with the same service next time.
  if (AssistantService* service = serviceAt(selectedType_)) service->leave();
  if (face == HelpWish::kGuide) return selectTopic(1);
  panels_->show("helpPanel1.json", {this, &NewHelpPop::wirePanel1});
  highlight(nullptr, 0);
}

void NewHelpPop::selectTopic(int topic) {
  auto* item = guideList_->get<ImageView>(topic);
  if (item == highlightedItem_) return;
  highlight(item, topic);
  guide_->showTopic(topic);
}

void NewHelpPop::openService(int service) {
  if (state_ == HelpWish::kAssistant) return selectService(service);
  // Set first, because showFace() opens the service in selectedType_, and falls back to kCareer if
  // there is no such service.
  selectedType_ = service;
  showFace(HelpWish::kAssistant);
}

void NewHelpPop::selectService(int service) {
  AssistantService* chosen = serviceAt(service);
  // Ignores an unknown number, and a tap on the highlighted entry unless its panel is gone.
  if (chosen && (assistantList_->get(service) != highlightedItem_ || panels_->isClear())) chosen->select();
}

// Called when a service has turned out to be open: marks its entry. Until then the former service stays open.
void NewHelpPop::updateItemStaus(int service) {
  if (service != selectedType_)
    if (AssistantService* before = serviceAt(selectedType_)) before->leave();
  selectedType_ = service;
  panels_->clear();
  highlight(assistantList_->get<ImageView>(service), kServiceSpeeches + service);
}

// Speech 0 belongs to the main page and 1 to 7 to the topics; service 1 follows with 8 + 1 = 9.
void NewHelpPop::highlight(ImageView* item, int speech) {
  if (highlightedItem_) highlightedItem_->load("help_s.png");
  highlightedItem_ = item;
  if (item) item->load("help_h.png");
  dialogLabel_->setText(texts::newhelp(formatted("coach_dialog%d", speech)));
}

AssistantService* NewHelpPop::serviceAt(int service) const {
  return service >= 1 && service <= AssistantService::kCount ? services_[service - 1] : nullptr;
}

// ---- the services with awards to claim

void NewHelpPop::enterCb(HelpTrainModel& model) {
  if (CommonTip::showFailure(model)) {
    if (selectedType_ > 0) openService(selectedType_);
    return;
  }
  constexpr int kFans = AssistantService::kFans;
  TipUtil& tips = *TipUtil::getInstance();
  const int waiting = model.getOpenTap();
  const bool fansFirst = user().teamInfo.getBallfanLevel() > 0 && tips.getFensiHelpTip() == 1;
  // The fans' bit is decided by the user data and TipUtil, not by the response: it is set or
  // removed whatever the server sent.
  awardFlags_ = fansFirst ? waiting | flagOfService(kFans) : waiting & ~flagOfService(kFans);
  // Once a page was chosen, a response only updates the dots, unless the assistant is open. The
  // exchange marks the page as chosen from now on.
  if (std::exchange(isLed_, true) && state_ != HelpWish::kAssistant) return showAwardTips();
  if (!fansFirst && waiting == 0) {
    tips.removeAllHelp();
    return openService(AssistantService::kCareer);
  }
  showAwardTips();
  // The lowest bit wins: if waiting is 6, its lowest 1 is at position 1, so service 2 opens.
  // Without fansFirst, waiting can't be 0 here, as that case returned above.
  const int first = fansFirst ? kFans : std::countr_zero(static_cast<unsigned>(waiting)) + 1;
  if (first <= AssistantService::kCount)
    openService(first);
  else
    showFace(HelpWish::kMain);
}

void NewHelpPop::timerEndCb() {
  if (AssistantService* service = serviceAt(selectedType_)) service->request();
}

// The two flags are independent: a service can count for the home screen without a dot on its own
// entry. showAwardTips() sets the dots from awardFlags_ alone, so a "marked" that differs from
// "waits" lasts only until its next call.
void NewHelpPop::showAwardTip(int service, bool waits, bool marked) {
  awardFlags_ = waits ? awardFlags_ | flagOfService(service) : awardFlags_ & ~flagOfService(service);
  tipItems_.at(service - 1)->setShown(marked);
  tellAwardStatus();
}

void NewHelpPop::showAwardTips() {
  for (int service = 1; service <= AssistantService::kCount; ++service)
    tipItems_[service - 1]->setShown(awardFlags_ & flagOfService(service));
  tellAwardStatus();
}

void NewHelpPop::tellAwardStatus() { TipUtil::getInstance()->setAssistantAwardStatus(awardFlags_ > 0); }
