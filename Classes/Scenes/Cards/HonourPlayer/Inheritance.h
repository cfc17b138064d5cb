#pragma once

class Widget;
struct PlayerInstanceVo;

// What an honour player can take over from the squad player whom he is bound to.
namespace inheritance {

// Why relations cannot be inherited; the numbers are those of the texts.
enum RelationState { kPossible = 0, kSquadPlayerHasNone = 1, kHonourPlayerHasOne = 2 };
RelationState relationStateOf(const PlayerInstanceVo& squad, const PlayerInstanceVo& honour);

void showEquipment(Widget& panel, const PlayerInstanceVo& squad, const PlayerInstanceVo& honour);
// "holder" has the relations at present: the honour player once he is bound.
void showRelations(Widget& panel, const PlayerInstanceVo& holder, bool bound);

}  // namespace inheritance
