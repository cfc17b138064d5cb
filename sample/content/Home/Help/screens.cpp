/*
 * Shows the help pop at its start and at one topic, and two smaller pops that are placed by
 * coordinates. Both uses of the help pop run under the Manager account.
 */
#include "Scenes/Common/Pops/HelpCareerInfoPop.h"
#include "Scenes/Home/Help/HelpSelectLevelPop.h"
#include "Scenes/Home/Help/NewHelpPop.h"
#include "sample/world/screen.h"

namespace {

Ref<Layer> helpChoices() {
  std::vector<HelpChoice> chapters;
  for (const char* name : {"初出茅庐", "崭露头角", "站稳脚跟", "声名鹊起", "争冠之路", "王朝初现"})
    chapters.push_back({static_cast<int>(chapters.size()) + 1, name});
  return make<HelpSelectLevelPop>(HelpSelectLevelPop::kCategories, Vec{320, 600}, 5, chapters, nullptr);
}

const Screen helpScreens[] = {{"help", +[] { return make<NewHelpPop>(HelpWish{}); }, sample::Account::Manager},
                              {"help topic",
                               +[] {
                                 return make<NewHelpPop>(HelpWish{HelpWish::kGuide, 5});
                               },
                               sample::Account::Manager},
                              {"help choices", &helpChoices},
                              {"help youth retirement", +[] {
                                 return make<HelpCareerInfoPop>(Vec{320, 400}, HelpCareerInfoPop::kYouthRetirement);
                               }}};

}  // namespace
