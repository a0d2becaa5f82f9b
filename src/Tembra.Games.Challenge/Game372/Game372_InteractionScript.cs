using Tembra.Games.Challenge.Sets.Cubes;

namespace Tembra.Games.Challenge.Game372;

/// <summary>Besides the pile, the row of cubes on the table hands out a cube: its last one.</summary>
public sealed class Game372_InteractionScript : CubeInteraction<Game372_ChallengeOverride>
{
    private bool IsStack => objInteractionType == InteractionType.TargetObj;

    protected override SceneObject? Take() => IsStack ? Game.GetTopObjectFromStack() : base.Take();

    protected override void PutBack(SceneObject carried)
    {
        if (IsStack)
            Game.ReturnToStack(carried);
        else
            base.PutBack(carried);
    }
}
