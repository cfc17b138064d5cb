/*
 * Hosts the member list and the officers as two tabs; it borrows background and tab strip from
 * SocietyPage, which isn't its base.
 */
#include "Scenes/Clans/Society/SocietyMemberLayer.h"

#include "Scenes/Clans/Society/SocietyMemberManager.h"
#include "Scenes/Clans/Society/SocietyMemberView.h"
#include "Scenes/Clans/Society/SocietyPage.h"

bool SocietyMemberLayer::init() {
  SocietyPage::addBackground(*this);
  SocietyPage::addTabStrip(*this);
  setTabs({{kList, "cyck", pageOf<SocietyMemberView>()}, {kOfficers, "ghls", pageOf<SocietyMemberManager>()}}, {},
          first_);
  return true;
}
