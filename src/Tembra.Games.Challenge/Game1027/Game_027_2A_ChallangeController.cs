using Tembra.Games.Sets.Ice;

namespace Tembra.Games.Challenge.Game1027;

/// <summary>The thing of the right size is blasted out of its ice.</summary>
public sealed class Game_027_2A_ChallangeController : IceCoverController;
