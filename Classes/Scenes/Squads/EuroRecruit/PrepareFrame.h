#pragma once
#include "Data/Records/DisplayRecords.h"
#include "Scenes/Common/Pages/BottomPanel.h"
#include "Scenes/Common/Pops/CsCommonPop.h"

// What the lists of the preparation look like: its title and back bar.
void addPrepareFrame(Node& screen, BottomPanelDelegate* delegate);
Sprite* addEmptyPicture(Node& screen, const char* picture);                             // hidden
void showPlayerHead(Widget& row, const PlayerInstanceVo& player);                       // of "lentPlayer.json"
void addPlayerHead(CsCommonPop& pop, const Ref<ConfigCardItem>& card, Vec fromMiddle);  // a question about him
