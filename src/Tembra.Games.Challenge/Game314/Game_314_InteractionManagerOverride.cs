using Tembra.Games.Challenge.Sets.Penguins;

namespace Tembra.Games.Challenge.Game314;

/// <summary>A penguin that takes its final run at a walk.</summary>
public sealed class Game_314_InteractionManagerOverride : WalkingPenguin
{
    protected override float FinalSpeed => 2;
}
