namespace Tembra.Games.Challenge.Sets.PoofPairs;

/// <summary>
/// The games with two options, of which the right one goes in a poof. It is an option's holder that wiggles.
/// </summary>
public abstract class PoofPairController : ChallengeTapController
{
    private const double VanishTime = 0.35;

    /// <summary>Over the first option.</summary>
    public required Poof poof1;

    /// <summary>Over the second option.</summary>
    public required Poof poof2;

    public required AudioClip poofAudio;

    protected static readonly PlayRules PoofPairRules = PlayRules.RewardHold with
    {
        StopsWiggles = StopsWiggles.All,
        WrongWiggle = WiggleMoment.AfterFollowUp,
    };

    public override PlayRules PlayRules => PoofPairRules;

    protected override void OnChallengeStarting(int challenge) => Wiggles.StopAll();

    protected override void OnFeedbackOver(int challenge)
    {
        FadeAllOptions(VanishTime);
        audioManagerInstance.PlayAudioClip(poofAudio);
        (ansId == 0 ? poof1 : poof2).Play();
    }

    protected override SceneObject? WiggleTarget(int option) => OptionObject(option).Parent;
}
