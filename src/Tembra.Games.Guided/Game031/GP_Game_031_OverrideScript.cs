/*
 * Runs a tapping intro before the question in all challenges but the fourth and fifth. The end of
 * the intro's question shows the hand and pauses the timeline; a tap then jumps to the section for
 * its turn, and the end of that section either waits for the next tap or jumps on to the real
 * question. The set of tapped objects drives this: its size picks the next reaction and tells when
 * the intro is complete. The arrays are indexed by challenge number minus one.
 */
using Tembra.Games.Sets.Divers;

namespace Tembra.Games.Guided.Game031;

/// <summary>All challenges but the fourth and fifth open with things to tap, each tap with its own reaction.</summary>
public sealed class GP_Game_031_OverrideScript : DressedAvatarController
{
    private const float TappedAlpha = 0.6f;
    private const double QuickFade = 0.25;
    private const double HandFade = 0.5;
    private const double GrowTime = 0.6;
    private const double ClosingTime = 0.85;

    public override PlayRules PlayRules => PlayRules.Forgiving;

    /// <param name="introReactionTime">The sections that answer the first tap, the second, and so on.</param>
    /// <param name="introObjects">With their colliders off. The first must be tapped first, and heard out.</param>
    public sealed record OppIntroTime(IReadOnlyList<double> introReactionTime, IReadOnlyList<SceneObject> introObjects);

    // By challenge.
    public required OppIntroTime[] oppWiseIntroTime;
    public required double[] introPromptTime;
    public required double[] bubbleChallengeTime;

    public required SceneObject introTutorailHand;
    public required SceneObject oppThreeHandPointer;

    public required SceneObject host;

    public int introPromptDuration = 6;

    public bool introCanClickGameOptions;
    public bool isIntroPlaying;

    private readonly HashSet<SceneObject> tapped = [];

    /// <summary>
    /// The flag is tested first because challenges without an intro have no entry to read the taps
    /// from.
    /// </summary>
    protected override bool HasActivity => isIntroPlaying && HasTapsLeft;
    protected override double PromptDelay => isIntroPlaying ? introPromptDuration : base.PromptDelay;
    protected override double PromptTime => isIntroPlaying ? introPromptTime[ChallengeId - 1] : base.PromptTime;

    private int currentOptionTouchCount => tapped.Count;
    private OppIntroTime Intro => oppWiseIntroTime[ChallengeId - 1];
    /// <summary>
    /// With three reactions, taps are left while the count is 0, 1 or 2.
    /// </summary>
    private bool HasTapsLeft => currentOptionTouchCount < Intro.introReactionTime.Count;
    private SceneObject Hand => ChallengeId == 3 ? oppThreeHandPointer : introTutorailHand;

    public static bool HasIntro(int challenge) => challenge is not (4 or 5);

    /// <summary>
    /// The tapped set must be empty before the new challenge starts, or its first tap would count
    /// as a later one.
    /// </summary>
    public override void UpdateInteractionOptionData()
    {
        tapped.Clear();
        isIntroPlaying = HasIntro(ChallengeId);
        introTutorailHand.Active = oppThreeHandPointer.Active = false;
        if (isIntroPlaying)
            Fade(introTutorailHand.Figure(), 1, QuickFade);
        base.UpdateInteractionOptionData();
    }

    /// <summary>Ends the intro's question, and each of its prompts.</summary>
    public void IntroQuestionFinished()
    {
        Hand.Active = true;
        ShowFrontAvatar();
        WaitForTap();
    }

    /// <summary>
    /// Accepts the tap, takes the object out of play and jumps to the reaction for this turn. The
    /// reaction follows the order of taps, not the object, except that the first tap must hit the
    /// first object; any other just makes that one pulse.
    /// </summary>
    public void ReactionAfterTouchingObject(SceneObject introInteractionObject)
    {
        if (!HasTapsLeft)
            return;
        var isFirst = currentOptionTouchCount == 0;
        if (isFirst && introInteractionObject != Intro.introObjects[0])
        {
            // The word begins there, where the hand points.
            Intro.introObjects[0].Play(Motions.Pulse);
            return;
        }
        // The first reaction has to be heard out, so taps stay blocked until it ends; during later
        // ones the next object can already be tapped.
        introCanClickGameOptions = !isFirst;
        GameLog.Write($"IntroObject++++++++++++++++++{introInteractionObject.Name}");
        Fade(Hand.Figure(), 0, HandFade);
        // With its collider off, the same object cannot be tapped again and use up a second turn.
        Hand.Active = introInteractionObject.Require<Collider>().Enabled = false;
        Fade(introInteractionObject, TappedAlpha, QuickFade);
        ScaleObject(introInteractionObject, ChallengeId == 2 ? 1.1f : 1.05f, GrowTime);
        // Must come before the object is added: the count is still 0 at the first tap and so picks
        // the first reaction.
        JumpToSpecificTime(Intro.introReactionTime[currentOptionTouchCount]);
        tapped.Add(introInteractionObject);
        host.Require<Collider>().Enabled = HasTapsLeft;
    }

    /// <summary>Ends each reaction.</summary>
    public void JumpToNextOption() =>
        Run(async () =>
        {
            if (HasTapsLeft)
            {
                WaitForTap();
                return;
            }
            // After the last reaction the question starts at once, and the objects get their full
            // alpha and size back a moment later, while it is running.
            JumpToSpecificTime(bubbleChallengeTime[ChallengeId - 1]);
            await WaitForSecondAsync(ClosingTime);
            foreach (var thing in Intro.introObjects)
            {
                Fade(thing, 1, QuickFade);
                ScaleObject(thing, 1, GrowTime);
            }
            // From here on, prompts use the base class's time and delay again.
            introCanClickGameOptions = isIntroPlaying = false;
            hostTouchCount = 0;
        });

    protected override void OnQuestionAsked(int challenge) => host.Require<Collider>().Enabled = true;

    private static void ScaleObject(SceneObject objectToScale, float finalScale, double duration) =>
        objectToScale.ScaleTo(finalScale, duration).Ease(Ease.Linear);

    private void WaitForTap()
    {
        PauseTimeline();
        introCanClickGameOptions = true;
        // Leaves out what was tapped, so that those objects stay out of play until the challenge
        // is over.
        foreach (var thing in Intro.introObjects.Except(tapped))
            thing.Require<Collider>().Enabled = true;
    }
}
