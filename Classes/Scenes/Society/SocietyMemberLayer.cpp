/*
 * Sets up the society's member screen: the background and tab strip first, then two tabs, the
 * member list and the officers' page.
 */
#include "Scenes/Society/SocietyMemberLayer.h"

#include "Scenes/Society/SocietyMemberManager.h"
#include "Scenes/Society/SocietyMemberView.h"
#include "Scenes/Society/SocietyPage.h"

bool SocietyMemberLayer::init() {
  SocietyPage::addBackground(*this);
  SocietyPage::addTabStrip(*this);
  setTabs({{kList, "cyck", pageOf<SocietyMemberView>()}, {kOfficers, "ghls", pageOf<SocietyMemberManager>()}},
          {.buttonPriority = -10}, first_);
  return true;
}
