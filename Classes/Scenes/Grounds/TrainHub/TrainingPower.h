#pragma once

// One of the training hub's rooms has raised a bonus. It counts at once; the server adds it up when the player next
// stands in the hub, by whatever way he has left the room.
void trainingRaised();
