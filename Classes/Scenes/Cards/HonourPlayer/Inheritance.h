#pragma once

class Widget;
struct PlayerInstanceVo;

// What an honour player can take over from the squad player whom he is bound to.
namespace inheritance {

// Why relations cannot be inherited. The numbers are part of the text keys.
enum RelationState { kPossible = 0, kSquadPlayerHasNone = 1, kHonourPlayerHasOne = 2 };
RelationState relationStateOf(const PlayerInstanceVo& squad, const PlayerInstanceVo& honour);

void showEquipment(Widget& panel, const PlayerInstanceVo& squad, const PlayerInstanceVo& honour);
// "holder": the player who has the relations; that is the honour player once he is bound, and the squad player before.
void showRelations(Widget& panel, const PlayerInstanceVo& holder, bool bound);

}  // namespace inheritance
