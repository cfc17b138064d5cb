#pragma once
#include "Util/Team/UserData.h"
#include "engine/base/text.h"
#include "tests/Scenes/Home/HomeScreen/home_fixture.h"

// Friends, chat and mail, from the home screen.
class SocialWalk : public HomeTest {
 protected:
  void pressIn(const std::string& row, const char* button, Here here = Here::current()) {
    Node* found = node(row, 1, here);
    ASSERT_TRUE(found && found->find(button)) << row << ": " << button;
    tap(found->find(button), here);
    step(0.5f);
  }
  void refuse(const char* command, int code) {
    net().answer(command, formatted(R"({"code":%d,"msg":"refused"})", code));
  }
};
