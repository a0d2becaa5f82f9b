using Tembra.Games.Sets.Solids;

namespace Tembra.Games.Guided.Game501;

/// <summary>
/// A solid stands in the middle. Signals light a cube's sides one by one, and set the zero rocking as a hint.
/// </summary>
public sealed class GP_Game_501_ChallengeController : SolidsController
{
    public const int ZeroChallenge = 2;
    private const double ZeroRockTime = 0.5;

    public required SpriteRenderer middleOpSprite;

    public required Sprite[] cubeHighlightSprites;
    public required SceneObject objToWiggle;

    private int side;

    public override PlayRules PlayRules { get; } =
        SolidsRules with
        {
            Cheer = Cheer.Reward | Cheer.Grow,
            RevealTime = 0.5,
            WiggleTime = 0.3,
        };

    public void HighlightCubeSide() => middleOpSprite.Sprite = cubeHighlightSprites[side++];

    public void WiggleZero() => Wiggles.Rock(objToWiggle, ZeroRockTime);

    public void StopZeroWiggle() => Wiggles.Stop(objToWiggle);
}

/// <summary>Any tap stops the rocking zero, even one that is not taken as an answer.</summary>
public sealed class GP_Game_501_InteractionManager : GameOption<GP_Game_501_ChallengeController>
{
    public override void Tap()
    {
        if (Game.ChallengeId == GP_Game_501_ChallengeController.ZeroChallenge)
            Game.StopZeroWiggle();
        base.Tap();
    }
}
