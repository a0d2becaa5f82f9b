/*
 * Runs the ice over each option through animator triggers, whose names must match the clips in
 * IceStaging. A right answer sets off the crack in OnCorrect, and PlayFeedback then waits for
 * Blast before the usual feedback goes on. ShowAnswer goes straight to Blast for the correct
 * option. Blast keeps the order of trail, burst and thaw by its waits.
 */
using Tembra.Art.Children;

namespace Tembra.Games.Sets.Ice;

/// <summary>
/// Every option lies under ice, which is its first target. A right tap cracks that ice, and a trail flies in to
/// blast it open.
/// </summary>
public abstract class IceCoverController : ChallengeTapController
{
    private const double CrackTime = 0.7;
    private const double BlastTime = 0.8;
    private const double ThawTime = 0.75;

    /// <summary>The blast comes this long before the trail's sound is over.</summary>
    private const double SoundOverlap = 0.4;

    public required SeekingTrail TrailObject;
    public required AudioClip crackSound;
    public required AudioClip blastSound;
    public required AudioClip trailSound;

    protected static readonly PlayRules IceCoverRules = PlayRules.Tapped with { TimesOut = false };

    public override PlayRules PlayRules => IceCoverRules;

    public override void Celebrate()
    {
        ShowSideAvatar();
        PlayAvatarAnimation(ChildMoves.LookUp);
    }

    public void StartTrail(OptionDataContainer item) => TrailObject.FlyTo(item.interactionObject.Position);

    /// <summary>Every option is frozen again.</summary>
    protected override void OnChallengeStarting(int challenge)
    {
        // UnderIce gives the same ice to every round, and its blast clip holds its last frame, so
        // the ice must be reset before each challenge.
        foreach (var option in Options)
            Trigger(IceOf(option).targetObject, "Ideal");
    }

    protected override void OnCorrect(Answer answer) => Trigger(IceOf(answer.Option).targetObject, "Ice_Crack");

    protected override void PlayCorrectSound(Answer answer) => audioManagerInstance.PlayAudioClip(crackSound);

    protected override void OnWrong(Answer answer) => WiggleAsWrong(IceOf(answer.Option).targetObject);

    /// <summary>
    /// A wrong answer skips the blast and gets only the base feedback.
    /// </summary>
    protected override async Task PlayFeedback(Answer answer)
    {
        if (answer.IsCorrect)
            await Blast(answer.Option);
        await base.PlayFeedback(answer);
    }

    protected override Task ShowAnswer() => Blast(Options.First(option => option.IsCorrect));

    /// <summary>
    /// The ice must be the first entry, and an option without targets fails here.
    /// </summary>
    private static TargetObjData IceOf(OptionDataContainer option) => option.targetObjData[0];

    /// <summary>
    /// A missing thing is passed over, but one that is there needs an Animator.
    /// </summary>
    private static void Trigger(SceneObject? thing, string trigger) => thing?.Require<Animator>().SetTrigger(trigger);

    private async Task Blast(OptionDataContainer right)
    {
        await WaitForSecondAsync(CrackTime);
        StartTrail(right);
        audioManagerInstance.PlayAudioClip(trailSound);
        // A trail sound of 2 seconds gives a wait of 1.6, so the burst comes 2.3 seconds after
        // Blast began. A sound shorter than 0.4 seconds gives no wait instead of a negative one.
        await WaitForSecondAsync(Math.Max(0, trailSound.Length - SoundOverlap));
        Trigger(IceOf(right).spriteObject, RainbowPoof.Trigger);
        Trigger(IceOf(right).targetObject, "Ice_Blast");

        // It would hide what it has freed.
        TrailObject.Hide();
        audioManagerInstance.PlayAudioClip(blastSound);
        await WaitForSecondAsync(BlastTime);
        // The fade is not awaited, so whoever waits for Blast goes on while the option is still
        // fading.
        Fade(right.interactionObject, 0, ThawTime);
    }
}
