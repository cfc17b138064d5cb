#pragma once
#include "Scenes/Common/Cards/DisplayRecords.h"
#include "Scenes/Common/Pages/BottomPanel.h"
#include "Scenes/Common/Pops/CsCommonPop.h"

// Adds what all lists of the euro cup's preparation share: background, title and back bar.
void addPrepareFrame(Node& screen, BottomPanelDelegate* delegate);
Sprite* addEmptyPicture(Node& screen, const char* picture);        // hidden at first
void showPlayerHead(Widget& row, const PlayerInstanceVo& player);  // in a row of "lentPlayer.json"
// Shows the player in a question about him.
void addPlayerHead(CsCommonPop& pop, const Ref<ConfigCardItem>& card, Vec fromMiddle);
