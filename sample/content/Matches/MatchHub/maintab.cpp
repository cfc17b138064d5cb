/*
 * Builds the matches tab twice: once with a resource flag set, once without setting it and under
 * the Manager account.
 */
#include "sample/content/Common/Pieces/maintab.h"

#include "Util/Phone/AuditUtil.h"
#include "sample/world/screen.h"

namespace {

Ref<Scene> matchesTab() { return mainTab("MatchesLayer", "recruit_bg.jpg"); }

Ref<Scene> withQualifying() {
  // The flag sits on a shared instance, so it is set before the tab is built.
  AuditUtil::getInstance()->setResFlag(1);
  return matchesTab();
}

const Screen mainTabs[] = {{"matches tab", &withQualifying},
                           {"matches tab, partly locked", &matchesTab, sample::Account::Manager}};

}  // namespace
