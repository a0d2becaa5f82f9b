using Tembra.Games.Challenge.Sets.Constellations;

namespace Tembra.Games.Challenge.Game211;

/// <summary>One challenge's star places, in filling order.</summary>
public sealed record OppStarHolderAdd(SceneObject[] starObjects);

public sealed class Game_211_InteractionManager : StarSource;

/// <summary>
/// The sky starts empty, and the child hangs stars in it. The first challenge is left to the timeline.
/// </summary>
public sealed class Game_211_ChallengeController : ConstellationController
{
    /// <summary>By challenge.</summary>
    public required OppStarHolderAdd[] starObjList;

    public required SpriteRenderer bagRenderer;
    public required SpriteRenderer glowRenderer;
    public required SceneObject starUpperLimitRef;

    protected override SceneObject[] Places => starObjList[minusChallengeID].starObjects;
    protected override float Horizon => starUpperLimitRef.Position.Y;
    protected override int StarsWanted => noOfStarsToDragEachOpp[minusChallengeID];

    public void ActivateCheckMark() =>
        (checkMark.Owner.Active, checkMark.interactable, checkMark.Owner.Picture().Alpha) = (true, false, 1);

    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        SetSky(0);
        // The demonstration hangs its stars itself, and one of them counts from the start.
        if (ChallengeId == 1)
            activeStarCountInTheSky = 1;
        else
            SetCheckMark(usable: false);
        DimPouch(false);
    }

    protected override void OnMistakeExplained(int challenge) => SetSky(0);

    protected override void OnCountChanged()
    {
        SetCheckMark(usable: activeStarCountInTheSky > 0);
        DimPouch(IsSkyFull);
    }

    protected override void OnAnswer(Answer answer) => DimPouch(false);

    private void DimPouch(bool isDim) => (bagRenderer.Alpha, glowRenderer.Alpha) = isDim ? (0.5f, 0.1f) : (1, 1);
}
