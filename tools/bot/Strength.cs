namespace Dragonship.Bot;

/// <summary>What makes a ship strong, and what a player may put first.</summary>
enum Strength { Even, Guns, Hull, Crew }
