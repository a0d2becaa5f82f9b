namespace Tembra.Games.Challenge.Game936;

/// <summary>A board shows a picture for each letter sound, and the timeline plays on while the child answers.</summary>
public sealed class GameLetterSoundCorrespondenceL3_ChallengeController : ChallengeTapController
{
    /// <summary>By challenge.</summary>
    public required Sprite[] boardImages;
    public required SpriteRenderer boardImage;

    public override PlayRules PlayRules { get; } = PlayRules.Tapped with { WrongWiggle = WiggleMoment.Never };

    public void ChangeBoardImage() => boardImage.Sprite = boardImages[ChallengeId - 1];

    public override void QuestionFinished()
    {
        ShowFrontAvatar();
        WaitForAnswer();
    }
}
