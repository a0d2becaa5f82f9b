using Tembra.Games.Challenge.Sets.Coconuts;

namespace Tembra.Games.Challenge.Game346;

/// <summary>The coconut game with larger sides, in which any split that makes the number is right.</summary>
public sealed class Game346_ChallengeController : CoconutController;

/// <summary>A coconut that is taken from its slot is carried in front of everything else.</summary>
public sealed class Game346_InteractionManager : CoconutInteraction
{
    protected override SceneObject Take()
    {
        if (IsSlot)
            effectManagerInstance.SetLayerOfOption(Owner);
        return base.Take();
    }
}
