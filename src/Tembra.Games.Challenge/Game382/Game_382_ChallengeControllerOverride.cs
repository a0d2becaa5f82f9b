/*
 * The timeline calls SetAnimationTrigger with a cue, and the controller passes it on to the crabs
 * as animator triggers. Winners and CrabAnimation share one order, so a place in the first is an
 * index in the second. The twinkle is switched on at the right option by OnCorrect, and off both
 * by the Scuttle cue and when the answer is finished.
 */
namespace Tembra.Games.Challenge.Game382;

/// <summary>Four crabs show the options. One of them celebrates each right answer, and all dance at the end.</summary>
public sealed class Game_382_ChallengeControllerOverride : ChallengeController
{
    public const string IdleSpeed = "IdleSpeed";
    public const string Idle = "Idle";
    public const string Walk = "Walk";
    public const string Celebration = "Celebration";
    public const string EndSequence = "Crab_EndSequence";

    /// <summary>By challenge: the crab that celebrates.</summary>
    public static readonly IReadOnlyList<int> Winners = [1, 2, 3, 2, 0];

    public required Animator[] CrabAnimation;
    public required SceneObject twincalParticles;

    /// <summary>By challenge.</summary>
    public required AnsSprites[] ansSprites;

    /// <summary>What the timeline can have the crabs do.</summary>
    public enum CrabCue
    {
        /// <summary>
        /// Counting from 1 leaves the enum's default value without a cue, so it matches no case in
        /// the switch.
        /// </summary>
        Rest = 1,
        Cheer,
        Scuttle,
        Dance,
    }

    public override PlayRules PlayRules { get; } = PlayRules.ThreeTries with { TimesOut = false };

    public void SetVariablesForPrompt()
    {
        AcceptOptionInput();
    }

    public void SetAnimationTrigger(CrabCue animationId)
    {
        switch (animationId)
        {
            case CrabCue.Rest:
                Array.ForEach(CrabAnimation, crab => crab.SetTrigger(Idle));
                break;
            // The guard keeps the lookup within Winners; with a challenge outside 1 to 5 the cue
            // does nothing.
            case CrabCue.Cheer when ChallengeId >= 1 && ChallengeId <= Winners.Count:
                // In challenge 4 the winner is 2, so the third crab celebrates and the others
                // walk.
                foreach (var (place, crab) in CrabAnimation.Index())
                    crab.SetTrigger(place == Winners[ChallengeId - 1] ? Celebration : Walk);
                break;
            case CrabCue.Scuttle:
                Array.ForEach(CrabAnimation, crab => crab.SetTrigger(Walk));
                twincalParticles.Active = false;
                break;
            case CrabCue.Dance:
                Pace(0.9f, 1.3f, 1, 1.5f);
                // Plays the clip directly, unlike the other cues, so no trigger is involved.
                Array.ForEach(CrabAnimation, crab => crab.Play(EndSequence));
                PlayAvatarAnimation(StageCharacter.Celebration);
                break;
        }
    }

    public override void CorrectAnswerFinished()
    {
        base.CorrectAnswerFinished();
        twincalParticles.Active = false;
    }

    protected override void OnStart()
    {
        base.OnStart();
        // Different speeds keep the crabs from swaying in step.
        Pace(0.7f, 1.3f, 1, 0.5f);
    }

    protected override void OnChallengeStarting(int challenge)
    {
        foreach (var (option, shape) in Options.Zip(ansSprites[challenge - 1].shapes))
            option.interactionObject.Picture().Sprite = shape;
        // A trigger not yet used up stays set, so a Walk left over from the last round could start
        // the crabs off in this one.
        Array.ForEach(CrabAnimation, crab => crab.ResetTrigger(Walk));
    }

    protected override void OnCorrect(Answer answer) =>
        (twincalParticles.Position, twincalParticles.Active) = (answer.Object.Position, true);

    /// <summary>
    /// Pairs speeds with crabs from the first on. With fewer speeds than crabs, the remaining crabs
    /// keep the speed they had.
    /// </summary>
    private void Pace(params float[] speeds)
    {
        foreach (var (crab, speed) in CrabAnimation.Zip(speeds))
            crab.SetFloat(IdleSpeed, speed);
    }

    /// <summary>The pictures of one challenge's options.</summary>
    public sealed record AnsSprites(Sprite[] shapes);
}
