namespace Tembra.Games.Challenge.Game936;

/// <summary>A board shows a picture for each letter sound, and the timeline plays on while the child answers.</summary>
public sealed class GameLetterSoundCorrespondenceL3_ChallengeController : ChallengeTapController
{
    /// <summary>By challenge.</summary>
    public required Sprite[] boardImages;
    public required SpriteRenderer boardImage;

    protected override WiggleMoment WrongTapWiggles => WiggleMoment.Never;

    /// <summary>The skip section plays, whatever the game does at a time-out.</summary>
    protected override GiveUpRule ThirdWrongAnswer => GiveUpRule.TimedOut with { Ending = GiveUpEnding.Skip };

    public void ChangeBoardImage() => boardImage.Sprite = boardImages[ChallengeId - 1];

    public override void QuestionFinished()
    {
        ShowFrontAvatar();
        WaitForAnswer();
    }
}
