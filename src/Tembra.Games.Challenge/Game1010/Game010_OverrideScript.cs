namespace Tembra.Games.Challenge.Game1010;

/// <summary>
/// Every answered or skipped challenge takes the game to another place, and Sovi comes out for the ending.
/// </summary>
public sealed class Game010_OverrideScript : ChallengeController
{
    private const float TravelTime = 0.4f;
    private static readonly Vector2 InFront = new(-5, -5);

    public required SpriteRenderer Background;

    /// <summary>By challenge: the place that follows it.</summary>
    public required Sprite[] BGSprites;
    public required Sprite EndGame;

    /// <summary>Sovi as seen until a challenge is over.</summary>
    public required SceneObject SoviPeela;
    public required SceneObject Sovi;
    public required SpriteResolver SoviMouth;

    public void ChangeBG() => GoTo(BGSprites.ElementAtOrDefault(ChallengeId - 1) ?? Background.Sprite!);

    public void FadeCorrectAnswer() => FadeOptions(option => option.IsCorrect, FadeSpeed, 0);

    public void ChangeEndGameBG() => GoTo(EndGame);

    private void GoTo(Sprite place)
    {
        if (place != Background.Sprite)
            Afterimage.Of(Background)?.FadeAway(TravelTime);
        Background.Sprite = place;
    }

    public override void CheckForCorrectAnswer(int itemSeqId)
    {
        base.CheckForCorrectAnswer(itemSeqId);
        if (Options[itemSeqId].IsCorrect)
            TravelOn();
    }

    protected override void OnFeedbackOver(int challenge) => FadeCorrectAnswer();

    public override void SkipAnimFinished()
    {
        TravelOn();
        base.SkipAnimFinished();
    }

    public override void StartEndGameAnimation()
    {
        base.StartEndGameAnimation();
        ChangeEndGameBG();
        (SoviPeela.Active, Sovi.Active) = (false, true);
        this.SpeakWith(SoviMouth);
        (Sovi.Position, Sovi.Scale) = (InFront, Vector2.One);
    }

    private void TravelOn()
    {
        SoviPeela.GoSoftly(TravelTime);
        ChangeBG();
    }
}
