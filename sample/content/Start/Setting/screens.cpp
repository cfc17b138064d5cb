/*
 * Lists the settings and the pops that belong to them, all created by one template without a scene
 * around them.
 */
#include "Scenes/Start/Account/AccountLogoutPop.h"
#include "Scenes/Start/Setting/ContactPop.h"
#include "Scenes/Start/Setting/EmailBindPop.h"
#include "Scenes/Start/Setting/SettingLayer.h"
#include "Scenes/Start/Setting/SettingPops.h"
#include "sample/world/screen.h"

namespace {

// The page is a template argument, so that each instance is a function without parameters and fits
// the table. With SettingPop::About it calls make<SettingPop>() with that page; without a page it
// passes nothing.
template <class T, int... page>
Ref<T> settingScreen() {
  return make<T>(page...);
}

const Screen settingScreens[] = {{"settings", &settingScreen<SettingLayer>},
                                 {"about", &settingScreen<SettingPop, SettingPop::About>},
                                 {"feedback", &settingScreen<SettingPop, SettingPop::Feedback>},
                                 {"clear data", &settingScreen<ClearDbPop>},
                                 {"qr code", &settingScreen<QrCodePop>},
                                 {"bind e-mail", &settingScreen<EmailBindPop>},
                                 {"contact", &settingScreen<ContactPop>},
                                 {"delete account", &settingScreen<AccountLogoutPop>}};

}  // namespace
