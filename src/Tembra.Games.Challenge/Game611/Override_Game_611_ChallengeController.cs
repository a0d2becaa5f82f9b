namespace Tembra.Games.Challenge.Game611;

/// <summary>
/// The child finds every right answer, and may rock the shells meanwhile. An answer's feedback stills them.
/// </summary>
public sealed class Override_Game_611_ChallengeController : ChallengeTapController
{
    public delegate void StopAllWiggling();

    public event StopAllWiggling? stopAllwigging;

    public override PlayRules PlayRules { get; } =
        PlayRules.FindAll with
        {
            WrongWiggle = WiggleMoment.BeforeJump,
            PlaysOnUntilFeedback = true,
        };

    protected override void OnCorrect(Answer answer) => ShowMark(answer.Option);

    protected override Task PlayFeedback(Answer answer)
    {
        stopAllwigging?.Invoke();
        return base.PlayFeedback(answer);
    }

    protected override void OnLost(int challenge) => stopAllwigging?.Invoke();
}
