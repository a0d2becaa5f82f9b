/*
 * Runs the hippos' moves and sounds around the shared tap and scoring logic of the base class. A
 * new challenge resets the index and lifts all hippos; each signal from the scene's timeline then
 * opens one more mouth. A tap pauses that timeline and holds back the base class's check until the
 * moves are done. Effects are hushed while mouths open, and a tap or a lost challenge restores
 * their volume.
 */
namespace Tembra.Games.Challenge.Game205;

/// <summary>
/// Hippos rise and open their mouths one by one. After a right tap they all sink before the feedback plays.
/// </summary>
public sealed class Game205_ChallengeController : ChallengeController
{
    /// <summary>
    /// The three triggers are also the names of the clips in HippoArt.Moves, which is how a trigger
    /// finds its pose.
    /// </summary>
    public const string Rise = "HippoWaterToUp";
    public const string Present = "HippoIdleToOption";
    public const string Sink = "HippoOptionToDown";
    /// <summary>
    /// A share of the game's volume: at a level of 0.5, effects play at 0.2.
    /// </summary>
    private const float Hushed = 0.4f;
    private const double Beat = 0.5;

    public required SceneObject[] WaterRipples;
    public required AudioClip HipppoWaterIn;
    public required AudioClip HippoWaterOut;
    public required AudioClip HippoMouthOpen;

    /// <summary>The next hippo to open its mouth.</summary>
    private int hippoOptionIndex;

    public override PlayRules PlayRules => PlayRules.ThreeTries;

    public override void UpdateChallengeData()
    {
        base.UpdateChallengeData();
        hippoOptionIndex = 0;
        audioManagerInstance.PlayAudioClip(HippoWaterOut);
        MoveAll(Rise, _ => true);
    }

    public void TriggerHippoOptions()
    {
        SetEffectsVolume(Hushed);
        // With three options the signals open hippos 0, 1 and 2; a further signal finds none left
        // and only hushes the effects.
        if (hippoOptionIndex >= Options.Count)
            return;
        OptionObject(hippoOptionIndex++).Require<Animator>().SetTrigger(Present);
        audioManagerInstance.PlayAudioClip(HippoMouthOpen);
    }

    public override void CheckAnswer_OptionSelection(int itemSeqId, bool tempIsCorrect) =>
        Run(async () =>
        {
            // With three hippos, a right tap sinks them at 1, 1.5 and 2 seconds, splashes at 2.5
            // and reaches the base check at 3. A wrong tap reaches it after 1 second.
            PauseTimeline();
            await WaitForSecondAsync(2 * Beat);
            SetEffectsVolume(1);
            if (tempIsCorrect)
            {
                foreach (var hippo in Options)
                {
                    MoveHippo(hippo, Sink);
                    await WaitForSecondAsync(Beat);
                }
                audioManagerInstance.PlayAudioClip(HipppoWaterIn);
                await WaitForSecondAsync(Beat);
            }
            base.CheckAnswer_OptionSelection(itemSeqId, tempIsCorrect);
        });

    protected override void OnLost(int challenge) => SetEffectsVolume(1);

    protected override void ClearMistakes() => MoveAll(Sink, hippo => !hippo.IsCorrect);

    protected override void ClearOptions() => MoveAll(Sink, hippo => hippo.IsCorrect);

    protected override void OnStart()
    {
        base.OnStart();
        foreach (var ripple in WaterRipples)
            ripple.Require<Animator>().Speed = Chance.Range(0.6f, 1.2f);
    }

    private static void MoveHippo(OptionDataContainer hippo, string trigger)
    {
        var animator = hippo.interactionObject.Require<Animator>();
        // Slightly different speeds keep the hippos from moving in step.
        animator.Speed = Chance.Range(0.9f, 1.1f);
        animator.SetTrigger(trigger);
    }

    private void MoveAll(string trigger, Func<OptionDataContainer, bool> which)
    {
        foreach (var hippo in Options.Where(which))
            MoveHippo(hippo, trigger);
    }

    /// <summary>As a part of the game's own volume, which the grown-up has chosen.</summary>
    private void SetEffectsVolume(float part) => audioManagerInstance.sfxAudioSource?.Volume = part * GameVolume.Level;
}
