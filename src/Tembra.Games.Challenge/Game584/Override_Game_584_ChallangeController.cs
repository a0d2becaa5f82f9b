namespace Tembra.Games.Challenge.Game584;

/// <summary>
/// Any tap stills the last wrong option. A right one's feedback comes a little late, and a skip only fades.
/// </summary>
public sealed class Override_Game_584_ChallangeController : ChallengeTapController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            Cheer = Cheer.Sparkle | Cheer.Reward,
            ExtraCorrectDelay = 0.5,
        };

    public void ResetCoroutine() => Wiggles.StopAll();

    protected override void OnAnswer(Answer answer) => ResetCoroutine();
}
