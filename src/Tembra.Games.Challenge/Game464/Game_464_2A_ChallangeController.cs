using Tembra.Games.Challenge.Sets.DriftingClouds;

namespace Tembra.Games.Challenge.Game464;

/// <summary>One challenge has a row of its own. An idle child is not reminded once most of a row has passed.</summary>
public sealed class Game_464_2A_ChallangeController : DriftingCloudsController
{
    /// <summary>The challenge that has a row of its own, whose clouds are their own carriers.</summary>
    public const int OwnRowChallenge = 11;
    public const int ShortRow = 5;

    private const double ReturnTime = 1;

    // By option.
    public required SceneObject[] clouds;
    public required SceneObject[] clouds11Opp;

    /// <summary>The carriers of the usual row, and then those of the other.</summary>
    public required SceneObject[] CloudP;
    public required SceneObject option6cloud;
    public required SceneObject option7cloud;
    public required SceneObject oppParent02;
    public required SceneObject oppParent11;
    public required ParticleEmitter sparkleOpp11;

    /// <summary>By challenge: what the host says of the right letter.</summary>
    public required AudioClip[] letterNames;

    /// <summary>The idle prompt is off for the rest of the challenge.</summary>
    public bool stopPropmt;

    public bool HasOwnRow => ChallengeId == OwnRowChallenge;

    private SceneObject RightCloud => Options.First(option => option.IsCorrect).interactionObject.Parent!;

    /// <summary>It has been named by then.</summary>
    protected override double FallDelay => letterNames[ChallengeId - 1].Length;

    protected override SceneObject[] Row => HasOwnRow ? clouds11Opp : clouds;

    public static int RowLength(int challenge) =>
        challenge switch
        {
            8 or 9 or 10 => ShortRow + 1,
            > OwnRowChallenge => ShortRow + 2,
            _ => ShortRow,
        };

    public override void LineUpClouds()
    {
        stopPropmt = false;
        (oppParent11.Active, oppParent02.Active) = (HasOwnRow, !HasOwnRow);
        foreach (var carrier in CloudP)
            (carrier.LocalPosition, carrier.Active) = (Vector2.Zero, true);
        option6cloud.Active = RowLength(ChallengeId) > ShortRow;
        option7cloud.Active = RowLength(ChallengeId) > ShortRow + 1;
    }

    public override void StartEndGameAnimation()
    {
        oppParent11.Active = oppParent02.Active = false;
        base.StartEndGameAnimation();
    }

    protected override void PromptIdleChild()
    {
        if (!stopPropmt)
            base.PromptIdleChild();
    }

    /// <summary>The row drifts on meanwhile, and would be gone before the end of the question.</summary>
    protected override void AskAgain() { }

    /// <summary>The right letter comes back on its cloud, from where the row came.</summary>
    protected override void OnLost(int challenge)
    {
        var carrier = HasOwnRow ? RightCloud : RightCloud.Parent!;
        carrier.Active = true;
        carrier.MoveTo(carrier.Position with { X = 0 }, ReturnTime);
    }

    protected override void OnChallengeEnding(int challenge) => Fade(RightCloud, 0, SkipFadeTime);

    protected override void OnCorrect(Answer answer)
    {
        if (HasOwnRow)
            sparkleOpp11.PlayAt(answer.Object.Position);
        // A reminder that is still being said would run into the praise.
        timeLineControllerInstance.Pause();
        audioManagerInstance.PlayAudioClipForLipSync(letterNames[answer.Challenge - 1]);
        base.OnCorrect(answer);
    }
}
