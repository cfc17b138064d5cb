/*
 * Shows the result of recruiting one or ten players, taken from the user's own players.
 */
#include "Scenes/Store/RecruitShow.h"
#include "Util/Team/UserData.h"
#include "engine/scene/stage.h"
#include "sample/content/Common/popstage.h"
#include "sample/world/screen.h"

namespace {

// The count is a template argument, so that PopStage can take the function's address. With fewer
// players, all of them are shown.
template <int count>
void show() {
  Dictionary<PlayerInstanceVo> drawn;
  for (auto [id, player] : UserData::getInstance()->playerDic)
    if (drawn.count() < count) {
      UserData::getInstance()->calcPlayerZhanli(player, true);
      drawn.set(id, Ref(&player));
    }
  RecruitShow::show(nullptr, drawn);
}
Ref<PopStage> one() { return make<PopStage>(&show<1>); }
Ref<PopStage> ten() { return make<PopStage>(&show<10>); }

const Screen screens[] = {{"recruited player", &one}, {"recruited players", &ten}};

}  // namespace
