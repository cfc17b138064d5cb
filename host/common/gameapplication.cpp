/*
 * Gives the host the object through which the game starts, goes to the background and comes back.
 * A start sets the configuration key, drops what failed or was abandoned, begins a trial,
 * registers the resource folders and then shows the first scene. Sound and scheduler are handled
 * in pairs: paused and saved on the way out, resumed and loaded on the way back. The trial has no
 * such counterpart, since a return does not begin another. The order of the folders matters,
 * because a file name is looked up in them in the order in which they were added.
 */
#include "Base/Keys.h"
#include "Base/ScreenHooks.h"
#include "Control/ReloginUtil.h"
#include "Data/Table.h"
#include "Model/Home/HomeScreen/LogToServerModel.h"
#include "Model/Shops/Store/RechargeManager.h"
#include "Model/Start/Update/Packages.h"
#include "Util/Clock/SchedulerUtil.h"
#include "Util/Helpers/LayoutHelp.h"
#include "Util/Phone/App.h"
#include "Util/Phone/AudioMrg.h"
#include "Util/Tips/TipUtil.h"
#include "engine/base/files.h"
#include "engine/base/log.h"
#include "engine/base/notifications.h"
#include "engine/base/text.h"
#include "engine/scene/application.h"
#include "engine/scene/stage.h"

namespace {

// Folders of the resources below NewUI, in the order in which they are searched. The story pictures come between the
// two lists.
constexpr const char* kBeforeStories[] = {"Login",
                                          "Home",
                                          "Career",
                                          "ReinForce",
                                          "Match",
                                          "String",
                                          "Lineup",
                                          "List",
                                          "Card",
                                          "CardSkin",
                                          "CardInfo",
                                          "Show",
                                          "Guide",
                                          "Store",
                                          "Email",
                                          "Equip",
                                          "Activity",
                                          "Icon",
                                          "LegendStart",
                                          "Setting",
                                          "Property",
                                          "Head",
                                          "Button",
                                          "Effect",
                                          "Background",
                                          "Helper",
                                          "Popup",
                                          "Player",
                                          "Tip",
                                          "Friend",
                                          "Tactics",
                                          "Skill",
                                          "Chat",
                                          "Stadium",
                                          "Stadium/Coach",
                                          "Stadium/FormationTrain",
                                          "Stadium/PreTrain",
                                          "Stadium/Ballfan",
                                          "Stadium/Manager",
                                          "Stadium/Teens",
                                          "Society",
                                          "Audit",
                                          "CrossServer",
                                          "EuroCup",
                                          "Team",
                                          "Achieve",
                                          "Stars",
                                          "NewHelp",
                                          "Cloth",
                                          "LegendStory"};
// Searched after the story folders, so a picture here is hidden by one of the same name in a story
// or in the first list.
constexpr const char* kAfterStories[] = {"MatchEngine",
                                         "Default",
                                         "Clan",
                                         "Dress",
                                         "Advertise",
                                         "AllWayAlong",
                                         "WorldCup",
                                         "WorldPuzzle",
                                         "WorldCup/WorldGoldenEgg",
                                         "Nation",
                                         "CapriceCard",
                                         "Stadium/FootballClass",
                                         "Stadium/PlayerAppoint",
                                         "Clan/PromoteMelee",
                                         "BestWorldCup",
                                         "TacticalAdvance",
                                         "FightSpirit",
                                         "Qualifying",
                                         "Stadium/CulturalTourism",
                                         "Cheerleaders",
                                         "Souvenir",
                                         "Souvenir/Sbig",
                                         "Souvenir/Ssmall"};
// Holds for the downloaded and the shipped stories alike: the folders are story01 to story12.
constexpr int kStories = 12;

// The downloads are the first search path, so that they replace the game's files of the same name.
void addSearchPaths() {
  // Folder names are appended to this without a separator, so it has to end with a slash.
  const std::string downloads = files::writableDirectory();
  // The folder needs its final slash here, too: "NewUI/LegendStory/" gives
  // "NewUI/LegendStory/story01" and so on.
  const auto addStories = [](const std::string& folder) {
    for (int story = 1; story <= kStories; ++story) files::addSearchPath(folder + formatted("story%02d", story));
  };
  files::addSearchPath(downloads);
  // Ahead of all shipped folders, so that a downloaded story picture wins over the one below
  // NewUI/LegendStory.
  addStories(downloads);
  files::addSearchPath(downloads + "Script");
  files::addSearchPath("Music");
  files::addSearchPath("NewUI");
  for (const char* folder : kBeforeStories) files::addSearchPath(std::string("NewUI/") + folder);
  // LegendStory itself ends the first list, so its own files are found before those in its
  // numbered subfolders.
  addStories("NewUI/LegendStory/");
  for (const char* folder : kAfterStories) files::addSearchPath(std::string("NewUI/") + folder);
  // The shipped scripts come last, while the downloaded ones were added before any shipped folder.
  files::addSearchPath("Script");
}

// Keeps no state of its own; what has to survive between the calls is in the singletons and in the
// trial.
class GameApplication : public Application {
 public:
  // After a stay in the background this is a further endTrial() for the same beginTrial(), so
  // ending has to be repeatable.
  ~GameApplication() override { endTrial(); }

  void launched() override {
    // Has to precede whatever reads the configuration. When Program runs the game, its constructor
    // has already loaded keys().
    config::setKey(keys().database);
    // Both clean-ups come before the new trial and before the search paths, so that resources are
    // looked up among what they leave.
    dropFailed();
    dropAbandoned();
    beginTrial();
    addSearchPaths();
    const std::string company = app::getCompanyDir();
    if (!company.empty()) logInfo("company name:%s", company);
    // The results are not used: the three calls make sure that these objects exist before the
    // first scene is built.
    LayoutHelp::getInstance();
    ReloginUtil::getInstance();
    AudioMrg::getInstance();
    // Without a hook for the first screen, the stage gets an empty scene.
    stage::run(screenHooks.first ? screenHooks.first() : make<Scene>());
    // Program::launch() makes its first stage step after launched() returns, so the scheduler has
    // been started by then.
    SchedulerUtil::getInstance()->start();
  }

  // Program::toBackground() calls this before it writes the settings, so a setting changed here is
  // still saved.
  void enteredBackground() override {
    endTrial();  // the system may end the program in the background
    AudioMrg::getInstance()->pause();
    SchedulerUtil::getInstance()->saveTime();
  }

  void willEnterForeground() override {
    AudioMrg::getInstance()->resume();
    // Takes up the time that saveTime() noted in enteredBackground().
    SchedulerUtil::getInstance()->loadTime();
    // Called on each return, whether or not a payment was under way.
    RechargeManager::getInstance()->endPayment();
    // Listeners are matched by this exact string, so change it only together with them.
    notifications::post("InitPaintAgagin");
    // The return is reported to the server only after the login: before, the server's address comes from the settings,
    // and no response has confirmed it.
    if (TipUtil::getInstance()->getLoginOk() == 1) make<LogToServerModel>()->enterForeGround();
  }
};

}  // namespace

// Replaces the weak definition in gallery.cpp when both are linked; with that one alone, the
// program shows an empty scene.
std::unique_ptr<Application> makeApplication() { return std::make_unique<GameApplication>(); }
