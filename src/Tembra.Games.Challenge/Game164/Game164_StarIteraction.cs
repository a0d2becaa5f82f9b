namespace Tembra.Games.Challenge.Game164;

/// <summary>A star of a row, which flies off when it is the next to be counted.</summary>
public sealed class Game164_StarIteraction : Component, IKeyboardTarget
{
    public const string Body = "Body";
    public const string Face = "Face";

    /// <summary>Its place in the row, which is counted from the last to the first.</summary>
    public int seqId;

    public void Tap()
    {
        var game164_ChallengeController = World.Find<Game164_ChallengeController>()!;
        if (game164_ChallengeController.ChallengeId < 1)
            game164_ChallengeController.game164_IntroController.TouchStar(seqId);
        else
            game164_ChallengeController.TouchStar(seqId);
    }

    protected override void OnTap() => Tap();
}
