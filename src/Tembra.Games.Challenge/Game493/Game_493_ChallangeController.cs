using Tembra.Games.Sets.AdditionBoxes;

namespace Tembra.Games.Challenge.Game493;

/// <summary>A sum with two boxes, which always take two different numbers.</summary>
public sealed class Game_493_ChallangeController : AdditionBoxesController;
