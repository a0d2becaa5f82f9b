/*
 * Picks the row of clouds by challenge and brings it back to its starting places. LineUpClouds can
 * run several times in one challenge, as Circling calls it to send an unanswered row past again.
 */
using Tembra.Games.Challenge.Sets.DriftingClouds;

namespace Tembra.Games.Challenge.Game315;

/// <summary>The rows grow longer.</summary>
public sealed class Game_315_2A_ChallangeController : DriftingCloudsController
{
    public const int FirstWithSixClouds = 8;
    public const int FirstWithSevenClouds = 13;

    // By option: the clouds of the short rows, and those of the long ones.
    public required SceneObject[] clouds;
    public required SceneObject[] cloudsOpp8;

    public required SceneObject option6cloud;
    public required SceneObject option7cloud;
    public required SceneObject oppParent;

    protected override SceneObject[] Row => ChallengeId < FirstWithSixClouds ? clouds : cloudsOpp8;

    public override void LineUpClouds()
    {
        oppParent.Active = true;
        foreach (var cloud in Row)
            (cloud.LocalPosition, cloud.Active) = (Vector2.Zero, true);
        // These come after the loop on purpose: from challenge 8 Row holds all seven clouds, so
        // the loop also shows the seventh, which is hidden again until challenge 13.
        option6cloud.Active = ChallengeId >= FirstWithSixClouds;
        option7cloud.Active = ChallengeId >= FirstWithSevenClouds;
    }

    public override void StartEndGameAnimation()
    {
        oppParent.Active = false;
        base.StartEndGameAnimation();
    }
}

public sealed class Game_315_2A_InteractionManager : DriftingLetter<Game_315_2A_ChallangeController>;
