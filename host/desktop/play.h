#pragma once

class GlWindow;
class Program;

// Runs the program in its window until it ends: the mouse is the finger, its wheel a finger that drags, Escape the
// phone's back key.
void play(Program& program, GlWindow& window);
