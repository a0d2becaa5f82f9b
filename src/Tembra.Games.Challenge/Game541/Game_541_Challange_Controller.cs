using Tembra.Games.Challenge.Sets.PoofPairs;

namespace Tembra.Games.Challenge.Game541;

/// <summary>Two options, of which the right one goes in a poof.</summary>
public sealed class Game_541_Challange_Controller : PoofPairController;
