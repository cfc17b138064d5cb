/*
 * Launches the whole desktop program in a temporary folder and checks what the app does at start,
 * in the background and at logout. The fixture replaces the screen hooks before the launch, so
 * that simple scenes stand for the real screens, and catches requests in a fake HTTP object.
 * Program, hooks, file paths and the game's singletons are shared state, so each test starts its
 * own program and the fixture puts hooks and paths back.
 */
#include <SDL2/SDL_mixer.h>
#include <gtest/gtest.h>

#include <filesystem>

#include "Base/ConfigInfo.h"
#include "Base/Keys.h"
#include "Base/ScreenHooks.h"
#include "Control/BaseLayer.h"
#include "Control/LayerController.h"
#include "Data/Players/SkillData.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Phone/IpcUtil.h"
#include "Util/Team/UserData.h"
#include "Util/Tips/TipUtil.h"
#include "engine/audio/audio.h"
#include "engine/base/files.h"
#include "engine/base/notifications.h"
#include "engine/scene/stage.h"
#include "host/common/phonefont.h"
#include "host/desktop/program.h"
#include "tests/Data/databases.h"
#include "tests/support/fake_http.h"

namespace {

// The cover hook captures nothing, so it leaves the type it was given here.
int coverType = -1;

class Launched : public testing::Test {
 protected:
  void SetUp() override {
    before = files::writableDirectory();
    folder = before + "phone/";
    files::makeFolder(folder + "game/NewUI/Home");
    files::makeFolder(folder + "game/config");
    files::makeFolder(folder + "data");
    // The hooks have to be in place before launch(), which may already ask for a screen.
    screenHooks.first = [] { return sceneOf<Layer>(); };
    screenHooks.login = [] {
      auto scene = make<Scene>();
      scene->setName("login");
      return scene;
    };
    screenHooks.cover = [](int type) {
      coverType = type;
      return make<Scene>();
    };
    program =
        std::make_unique<Program>(Program::Options{.data = folder + "data", .resources = folder + "game", .world = ""});
    program->launch();
  }
  void TearDown() override {
    // The program goes first, while its hooks, folders and paths still exist.
    program = nullptr;
    screenHooks = usual;
    files::removeTree(folder);
    files::setRoot("./");
    files::setWritableDirectory(before);
  }
  FakeHttp http;
  // Copied when the fixture is constructed, thus before SetUp() overwrites the hooks.
  const ScreenHooks usual = screenHooks;
  std::string before, folder;
  std::unique_ptr<Program> program;
};

TEST_F(Launched, DownloadedFilesReplaceTheAppsOwnFiles) {
  const auto& paths = files::searchPaths();
  ASSERT_EQ(paths.size(), 102u) << testing::PrintToString(paths);
  // The writable directory comes first, so a downloaded file hides one of the same name that came
  // with the app.
  EXPECT_EQ(paths.front(), files::writableDirectory());
  EXPECT_EQ(paths[12], files::writableDirectory() + "story12");
  EXPECT_EQ(paths[14], "Music");
  EXPECT_EQ(paths.back(), "Script");
  EXPECT_EQ(std::count(paths.begin(), paths.end(), "NewUI/LegendStory/story12"), 1);
  files::writePath(folder + "game/NewUI/Home/a.txt", "own");
  EXPECT_EQ(files::read("a.txt"), "own");
  files::writePath(folder + "data/a.txt", "new");
  // The place where a file was found is remembered. Without this call the read would still return
  // the app's own file.
  files::forgetFound();
  EXPECT_EQ(files::read("a.txt"), "new");
}

TEST_F(Launched, TheTablesCanBeReadIfTheSettingsContainNoKey) {
  // A copy, since the launch works on the shared keys, which are put back at the end for the tests
  // that follow.
  const Keys usualKeys = keys();
  program = nullptr;
  files::writePath(folder + "game/config/settings.json", "{}");
  program =
      std::make_unique<Program>(Program::Options{.data = folder + "data", .resources = folder + "game", .world = ""});
  program->launch();
  EXPECT_EQ(keys().database, usualKeys.database);
  const Databases databases("insert into common_skill_data (id, quality) values (7, 3);");
  EXPECT_EQ(SkillData::getInstance()->getSkillQualityById(7), 3);
  keys() = usualKeys;
}

TEST_F(Launched, TheSoundDeviceIsClosedWhileTheAppIsInTheBackground) {
  // Must be set before the device is opened; the dummy driver needs no sound hardware.
  setenv("SDL_AUDIODRIVER", "dummy", 1);
  // Mix_QuerySpec returns how often the device has been opened, so 0 means closed.
  const auto isOpen = [] { return Mix_QuerySpec(nullptr, nullptr, nullptr) > 0; };
  audio::open();
  EXPECT_TRUE(isOpen());
  program->toBackground();
  EXPECT_FALSE(isOpen());
  program->toForeground();
  EXPECT_TRUE(isOpen());
  program = nullptr;
  unsetenv("SDL_AUDIODRIVER");
}

TEST_F(Launched, TheClockRunsAndTheServerIsContactedAfterAReturnToTheApp) {
  user().setServerTime(1000);
  TipUtil::getInstance()->setNeedRequestUserTip(0);
  // 180 frames of 1/60 second are three seconds, which take the server time from 1000 to 1003.
  for (int frame = 0; frame < 180; ++frame) stage::step(1 / 60.0f);
  EXPECT_NEAR(static_cast<double>(SchedulerUtil::getInstance()->serverTime), 1003, 1);
  const auto away = [this] {
    program->toBackground();
    program->toForeground();
  };
  away();
  EXPECT_TRUE(http.sent.empty()) << "the session is not for an address that only the settings name";
  // The return to the app only leads to a request once a server has been chosen and the login has
  // succeeded.
  ConfigInfo::getInstance()->saveLatestServerInfo(1, "一区", "http://a/");
  TipUtil::getInstance()->setLoginOk(1);
  away();
  EXPECT_EQ(http.command(), 1673);
}

TEST_F(Launched, ADownloadedFontIsNeverUsed) {
  files::makeFolder(folder + "data/fonts");
  files::writePath(folder + "data/fonts/default.ttf", "downloaded");
  // A font is the exception to the rule that downloaded files come first: the one in the data
  // folder is passed over, and the system's font is used until one is shipped with the app.
  EXPECT_TRUE(phoneFonts("/system")[0].path.starts_with("/system/"));
  files::makeFolder(folder + "game/fonts");
  files::writePath(folder + "game/fonts/default.ttf", "shipped");
  EXPECT_EQ(phoneFonts("/system")[0].path, folder + "game/fonts/default.ttf");
}

TEST_F(Launched, TheFontsOfAPhoneAreReadFromItsFontList) {
  const auto named = [this] {
    std::string names;
    for (const font::File& font : phoneFonts(folder + "system"))
      names += font.path.substr(font.path.rfind('/') + 1) + formatted(":%d ", font.index);
    return names;
  };
  // There is no font list yet, so the usual file names are returned.
  EXPECT_EQ(named(), "NotoSansCJK-Regular.ttc:2 DroidSansFallback.ttf:0 NotoColorEmoji.ttf:0 Roboto-Regular.ttf:0 ");
  files::makeFolder(folder + "system/etc");
  files::writePath(folder + "system/etc/fonts.xml", R"(<?xml version="1.0" encoding="utf-8"?>
<familyset version="23">
  <family name="sans-serif">
    <font weight="100" style="normal">Thin.ttf</font>
    <font weight="400" style="italic">Italic.ttf</font>
    <font weight="400" style="normal">Latin.ttf
      <axis tag="wdth" stylevalue="100"/>
    </font>
  </family>
  <alias name="arial" to="sans-serif"/>
  <family lang="und-Thai"><font weight="700" style="normal">Thai.ttf</font></family>
  <family/>
  <family lang="zh-Hans">
    <font weight="400" style="normal" index="3" fallbackFor="serif">Serif.ttc</font>
    <font weight="400" style="normal" index="1">Chinese.ttc</font>
  </family>
  <family lang="und-Zsye"><font>Emoji.ttf</font></family>
</familyset>)");
  // Chinese comes first and emoji second, whatever their order in the list. Within a family the
  // upright font of weight 400 is chosen, so Latin.ttf beats Thin.ttf and Italic.ttf; Thai.ttf is
  // taken because it is the only one. Serif.ttc, marked as a fallback, gives way to Chinese.ttc.
  // The empty family and the alias add nothing.
  EXPECT_EQ(named(), "Chinese.ttc:1 Emoji.ttf:0 Latin.ttf:0 Thai.ttf:0 ");
}

TEST_F(Launched, ALogoutLeavesNothingOfTheTeam) {
  auto home = make<Layer>();
  stage::running()->add(home);
  LayerController* control = LayerController::getInstance();
  control->setParentLayer(home.get());
  for (int tag : {1, 2}) control->addMainLayerWithTag(make<Layer>(), tag);
  control->jumpToMainLayerByTag(1);
  control->pushSubLayer(make<Layer>());
  user().setServerTime(1000);
  TipUtil::getInstance()->setLoginOk(1);
  // The test gives up its own reference, which would otherwise keep the layer alive and spoil the
  // count of nodes below.
  home = {};

  notifications::post("gameLogout");
  EXPECT_EQ(ConfigInfo::getInstance()->getHandTouristBind(), 0);
  // The scene is not yet checked after the post itself: two frames without any time run first.
  stage::step(0);
  stage::step(0);
  EXPECT_EQ(stage::running()->name(), "login");
  // Only the login scene is left, so the main layers, the sub layer and their parent have all been
  // freed.
  EXPECT_EQ(Node::alive(), 1);
  EXPECT_EQ(user().getServerTime(), 0);
  EXPECT_EQ(TipUtil::getInstance()->getLoginOk(), 0);

  notifications::post("touristBind");
  EXPECT_EQ(ConfigInfo::getInstance()->getHandTouristBind(), 1);
  notifications::post("backToLogin");
  EXPECT_EQ(coverType, 0);
  // Without a message the cover gets type 0; with one, the text in param1 is read as the number.
  IpcMsg message;
  message.param1 = "3";
  notifications::post("backToLogin", &message);
  EXPECT_EQ(coverType, 3);
}

TEST_F(Launched, AnEmptyListShowsNothingIfItsPictureIsMissing) {
  auto list = make<BaseLayer>();
  list->showEmptyList(true);  // without the file nothing is shown
  EXPECT_TRUE(list->children().empty());
}

}  // namespace
