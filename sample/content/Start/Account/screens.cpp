/*
 * Builds the login with one of its account pops on top, and lists each such scene under a name.
 * Most entries stand over serverChoice() through overLogin(); the notice for minors and the
 * privacy terms stand over storeCover() through overCover(). Entries whose pop needs arguments or
 * stored data have a small function or lambda.
 */
#include "Base/ConfigInfo.h"
#include "Base/Texts.h"
#include "Scenes/Start/Account/AccountBindPop.h"
#include "Scenes/Start/Account/AccountUndoLogoutPop.h"
#include "Scenes/Start/Account/HWAccountPops.h"
#include "Scenes/Start/Account/NewUserProtoPop.h"
#include "Scenes/Start/Account/RealNamePop.h"
#include "Scenes/Start/Account/RegisterAndLoginPop.h"
#include "Scenes/Start/Account/UserProtoPop.h"
#include "Scenes/Start/Login/TransitionPop.h"
#include "sample/content/Start/Login/stages.h"
#include "sample/world/screen.h"

namespace {

// The accounts go to the shared ConfigInfo, not to the pop, so they are added before overLogin()
// constructs it.
Ref<Scene> accounts() {
  for (const char* name : {"beian_fan", "coach_gu", "xinghe2026"}) {
    auto account = make<UserAccountInfo>();
    account->setName(name);
    account->setPassword("sample1");
    ConfigInfo::getInstance()->addAccountInfo(account);
  }
  return overLogin<RegisterAndLoginPop>();
}

// The string is built explicitly because overLogin() deduces its argument types, and a bare
// literal would travel as a char pointer.
Ref<Scene> playTime() { return overLogin<RealNameTipPop>(2, texts::login("realnamepop1"), std::string("HandleBind")); }

Ref<Scene> huawei() { return overLogin<HWAccountListPop>(100234, std::string("星河顾教练")); }
Ref<Scene> huaweiBind() { return overLogin<HWAccountBindPop>(0, std::string("KQ-100234")); }
Ref<Scene> bound() { return overLogin<AccountBindSuccessPop>(1); }
// "text" is a key for texts::login(), not the text that is shown.
Ref<Scene> notice(int type, const char* text) {
  return overCover<RealNameTipPop>(type, texts::login(text), std::string());
}

// The unary plus turns a lambda without captures into a plain function pointer.
const Screen screens[] = {{"login bind", &overLogin<AccountBindPop>},
                          {"login bind mail", &overLogin<BindEmailPop>},
                          {"login bound", &bound},
                          {"login huawei", &huawei},
                          {"login huawei bind", &huaweiBind},
                          {"login account", &accounts},
                          {"login agreement", &overLogin<NewUserProtoPop>},
                          {"login bind guest", &overLogin<TouristBindPop>},
                          {"login play time", &playTime},
                          {"login real name", &overLogin<RealNamePop>},
                          {"login terms", +[] { return overLogin<UserProtoPop>(1); }},
                          {"login undo deletion", &overLogin<AccountUndoLogoutPop>},
                          {"login play time of minors", +[] { return notice(3, "realnamepop4"); }},
                          {"login privacy", +[] { return overCover<UserProtoPop>(2); }}};

}  // namespace
