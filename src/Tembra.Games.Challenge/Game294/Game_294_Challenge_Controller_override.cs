using Tembra.Games.Challenge.Sets.Ripples;

namespace Tembra.Games.Challenge.Game294;

/// <summary>The pool ripples round the answers until the right one has been found.</summary>
public sealed class Game_294_Challenge_Controller_override : RippleController;
