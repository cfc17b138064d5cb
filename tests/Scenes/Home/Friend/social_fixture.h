#pragma once
#include "Util/Team/UserData.h"
#include "engine/base/text.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"

// Friends, chat and mail, from the home screen.
class SocialWalk : public HomeTest {
 protected:
  void refuse(const char* command, int code) {
    net().answer(command, formatted(R"({"code":%d,"msg":"refused"})", code));
  }
};
