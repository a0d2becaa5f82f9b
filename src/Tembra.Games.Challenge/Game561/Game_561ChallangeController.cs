/*
 * Covers and uncovers the options instead of fading them, and grows or wiggles the frame, which is
 * the option's parent. A challenge starts with full covers that clear; a wrong answer mists over
 * until it has been explained; a right one grows while the others mist. At the end the covers
 * close again for the next round.
 */
namespace Tembra.Games.Challenge.Game561;

/// <summary>
/// An option's frame grows or wiggles for it, and what covers the options fades as each challenge starts.
/// </summary>
public sealed class Game_561ChallangeController : ChallengeTapController
{
    private const double GrowTime = 0.3;
    private const double UncoverTime = 0.75;
    /// <summary>
    /// How dense a cover is over a wrong clock: it can still be seen, whereas 1 hides it.
    /// </summary>
    private const float Misted = 0.65f;

    public required FigureMaterial AvatarMaterial;

    public override PlayRules PlayRules { get; } = PlayRules.Tapped with { Cheer = Cheer.Sparkle | Cheer.Reward };

    public void FadeAvatar(bool fadeout) => FigureMaterial.Fade(this, fadeout, AvatarMaterial);

    public void ResetAngle() => Wiggles.StopAll();

    protected override SceneObject? WiggleTarget(int option) => OptionObject(option).Parent;

    protected override void OnOptionsShown(int challenge)
    {
        // Undoes the growth of the last right answer, since the frames are used again in the next
        // challenge.
        foreach (var option in Options)
            option.interactionObject.Parent!.Scale = Vector2.One;
        FadeAllOptions(UncoverTime);
    }

    protected override void OnAnswer(Answer answer) => ResetAngle();

    protected override void OnCorrect(Answer answer)
    {
        Enlarge(answer.Option);
        ClearMistakes();
    }

    protected override void FadeWrongAnswer(Answer answer) => Cover(option => option == answer.Option, Misted);

    protected override void OnMistakeExplained(int challenge) => FadeAllOptions(UncoverTime);

    protected override void ClearMistakes() => Cover(option => !option.IsCorrect, Misted);

    protected override Task ShowAnswer()
    {
        // The growth is only started here. The finished task lets the caller go on without waiting
        // the 0.3 seconds.
        Enlarge(Options.First(option => option.IsCorrect));
        return Task.CompletedTask;
    }

    protected override void ClearOptions() => Cover(_ => true, 1);

    /// <summary>The next round's clocks come under cover.</summary>
    protected override void OnChallengeEnding(int challenge)
    {
        // The last challenge leaves its clocks uncovered, as no round follows and the scene's
        // ending fades the frames.
        if (challenge < StaticGameValues.ChallengeCount)
            Cover(_ => true, 1);
    }

    private void Enlarge(OptionDataContainer option) => Resize(option.interactionObject.Parent!, Grown, GrowTime);

    private void Cover(Func<OptionDataContainer, bool> which, float density) =>
        FadeOptions(which, UncoverTime, density);
}
