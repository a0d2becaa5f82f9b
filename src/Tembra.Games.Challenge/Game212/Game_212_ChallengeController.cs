using Tembra.Games.Challenge.Sets.Constellations;

namespace Tembra.Games.Challenge.Game212;

/// <summary>One challenge's star places. A full sky gives up the first of them first.</summary>
public sealed record OppStarHolder(SceneObject[] starObjects);

public sealed class Game_212_InteractionManager : StarSource;

/// <summary>The sky starts full, and the child takes stars away into the pouch.</summary>
public sealed class Game_212_ChallengeController : ConstellationController
{
    /// <summary>By challenge.</summary>
    public required OppStarHolder[] starObjList;

    public required SceneObject upperDragDropLimit;

    protected override SceneObject[] Places => [.. Enumerable.Reverse(starObjList[minusChallengeID].starObjects)];
    protected override float Horizon => upperDragDropLimit.Position.Y;
    protected override int StarsWanted => maximumNoOfStars - noOfStarsToDragEachOpp[minusChallengeID];

    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        SetSky(maximumNoOfStars);
        SetCheckMark(usable: false);
    }

    protected override void OnMistakeExplained(int challenge) => SetSky(maximumNoOfStars);

    protected override void OnCountChanged() => SetCheckMark(usable: !IsSkyFull);
}
