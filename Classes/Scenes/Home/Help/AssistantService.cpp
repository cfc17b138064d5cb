/*
 * Creates the assistant's services by number and gives them their common tools. Each service
 * registers a maker through an Entry, and create() looks it up and calls it. select() marks the
 * entry in the pop before it requests the state. The other helpers pass the service's number on to
 * the pop or to TipUtil.
 */
#include "Scenes/Home/Help/AssistantService.h"

#include "Scenes/Home/Help/NewHelpPop.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/text.h"

AssistantService::Maker& AssistantService::makerOf(int number) {
  // Being local, the table exists as soon as the first Entry needs it, whichever file is
  // initialized first. Numbers 1 to 6 are at places 0 to 5, and a service that has not registered
  // has a null maker.
  static std::array<Maker, kCount> makers{};
  return makers.at(number - 1);
}

Ref<AssistantService> AssistantService::create(int number, NewHelpPop& pop) {
  const Maker maker = makerOf(number);
  return maker ? maker(pop) : nullptr;
}

void AssistantService::select() {
  pop_.updateItemStaus(number_);
  request();
}

bool AssistantService::isUndoneByAnswer() const { return pop_.isBusyBeside(number_); }

HelpPanels& AssistantService::panels() const { return pop_.panels(); }

void AssistantService::showAwardTip(bool waits) const { pop_.showAwardTip(number_, waits, waits); }

// Depends on the number alone, so removeTimeEvent() finds what createTimeEvent() made: number 2
// always gives "helptime2".
std::string AssistantService::timeEventName() const { return formatted("helptime%d", static_cast<int>(number_)); }

void AssistantService::createTimeEvent(int seconds) const {
  TipUtil::getInstance()->createTimeEvent(timeEventName(), seconds);
}

void AssistantService::removeTimeEvent() const { TipUtil::getInstance()->removeTimeEvent(timeEventName()); }

void AssistantService::showPrice(TextView& number, Widget& sign, long long price, float gap) {
  // The text comes first, since the place of the icon depends on its width. With the number at x
  // 400, a width of 60 and a gap of 10, the icon goes to 330.
  number.setText(price);
  // A price equal to the diamonds the club has is still white.
  number.setColor(price <= user().teamInfo.getDiamond() ? colors::white : Color{255, 0, 0});
  sign.setX(number.position().x - number.width() - gap);
}
