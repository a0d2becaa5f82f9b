/*
 * Judges taps on options that each have a part named Partner under the same parent, which the
 * scene has to add. OnCorrect grows the pair, FadeCorrectAnswer removes the right option in a
 * poof, and WindDownChallenge returns the pair to scale 1. Both changes of size go through
 * ResizePair, so that the two stay in step.
 */
namespace Tembra.Games.Challenge.Game533;

/// <summary>Each option has a partner under its parent, which grows and wiggles with it. Nothing times out.</summary>
public sealed class Game_533_ChallengeController : ChallengeTapController
{
    public const string Partner = "Partner";

    private const double GrowTime = 0.1;
    private const double VanishTime = 0.35;

    public required Poof poofObj;

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            Cheer = Cheer.Sparkle | Cheer.Reward,
            TimesOut = false,
        };

    private IEnumerable<SceneObject> CorrectOptions =>
        Options.Where(option => option.IsCorrect).Select(option => option.interactionObject);

    public void FadeCorrectAnswer()
    {
        FadeOptions(option => option.IsCorrect, VanishTime, 0);
        // Every right option fades, but the single poof goes to the last of them. Last throws if
        // no option is right.
        poofObj.PlayAt(CorrectOptions.Last().Position);
    }

    protected override void OnCorrect(Answer answer) => ResizePair(answer.Object, Grown);

    protected override void OnWrong(Answer answer) => WiggleOption(PartnerOf(answer.Object));

    protected override async Task WindDownChallenge()
    {
        // The base winds down first, so that the pair starts to shrink only when that is over.
        await base.WindDownChallenge();
        foreach (var option in CorrectOptions)
            ResizePair(option, 1);
    }

    private static SceneObject PartnerOf(SceneObject option) => option.Parent!.Part(Partner);

    private void ResizePair(SceneObject option, float scale)
    {
        Resize(option, scale, GrowTime);
        Resize(PartnerOf(option), scale, GrowTime);
    }
}
