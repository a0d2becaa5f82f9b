namespace Tembra.Games.Challenge.Game581;

/// <summary>Every right answer's marker fades in, and stays until the next challenge's options are shown.</summary>
public sealed class Game_581_ChallengeController : ChallengeTapController
{
    private const double MarkTime = 0.5;
    private const double RevealTime = 0.05;

    public override PlayRules PlayRules => PlayRules.FindAll;

    public void FadeInOptions() => FadeOptions(_ => true, RevealTime, 1);

    protected override void OnCorrect(Answer answer)
    {
        ShowMark(answer.Option);
        Fade(MarkOf(answer.Option)!.Unseen(), 1, MarkTime);
    }
}
