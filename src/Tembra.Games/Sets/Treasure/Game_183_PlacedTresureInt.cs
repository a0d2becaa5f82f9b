using Tembra.Games.Sets.Holes;

namespace Tembra.Games.Sets.Treasure;

/// <summary>A treasure in a hole.</summary>
public sealed class Game_183_PlacedTresureInt : PlacedCopy
{
    protected override void OnRelease()
    {
        // Who slides along a whole pattern reads it aloud. Otherwise she may be about to make another one.
        if (
            IsInHand
            && World.Find<Game_183_ChallengeController>()!.RightRow is [_, .. var others] row
            && SlidingFinger.CountPassed(row, Owner) == others.Length
        )
            Thing.LocalPosition = Vector2.Zero;
        base.OnRelease();
    }
}
