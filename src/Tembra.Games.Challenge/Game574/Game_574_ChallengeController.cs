/*
 * Controls a challenge in which options are dragged into a frame. They start at zero scale, grow
 * when they are shown, and shrink again when the timeline calls FadeOption. The timeline also
 * calls TouchAudioFinished, while the overrides fit into the order of play that the base class
 * sets. The frame fades in with the first challenge and out as the last one ends.
 */
namespace Tembra.Games.Challenge.Game574;

/// <summary>The options grow out of nothing, and the right one stays in the frame into which it is dragged.</summary>
public sealed class Game_574_ChallengeController : ChallengeController
{
    public required SpriteRenderer MiddleFrameSR;

    public override PlayRules PlayRules { get; } = PlayRules.ThreeTries with { GivesUpOnDrops = true };

    public void TouchAudioFinished()
    {
        PauseTimeline();
        WaitForAnswer();
    }

    public void FadeInMiddleFrame() => Fade(MiddleFrameSR, 1);

    public void FadeOption()
    {
        FadeAllOptions(FadeSpeed);
        ScaleOptions(0);
    }

    protected override void OnFeedbackOver(int challenge)
    {
        foreach (var option in Options)
            effectManagerInstance.ResetLayerOfOption(option.interactionObject);
    }

    protected override void OnChallengeEnding(int challenge)
    {
        // Challenges count from one, so the last has the same number as the count.
        if (challenge == challengeInfoHolder.Count)
            Fade(MiddleFrameSR, 0);
    }

    protected override void OnChallengeStarting(int challenge)
    {
        foreach (var option in Options)
            option.interactionObject.Scale = Vector2.Zero;
        if (challenge == 1)
            FadeInMiddleFrame();
    }

    protected override void OnOptionsShown(int challenge) => ScaleOptions(1);

    /// <summary>
    /// Needs an answer with a target, as a missing one would throw here. Land is called from the
    /// callback of the flight and not straight away.
    /// </summary>
    protected override void PlaceOption(Answer answer) =>
        TransformAnimation.Fly(
            answer.Object,
            answer.Target!.targetObject!.Position,
            withScaling: false,
            _ => Land(answer)
        );

    protected override void SettleOption(Answer answer) => answer.Object.Active = answer.Data.shouldStayVisible;

    protected override Task PlayFeedback(Answer answer)
    {
        PlayRewardAt(answer.Object.Position);
        return base.PlayFeedback(answer);
    }

    /// <summary>
    /// While there are tries left, the base class refuses the drop. The drop that gives up does not
    /// reach it, so the option is put down and the wrong sound played here before OnThirdMistake.
    /// </summary>
    protected override async Task RefuseDrop(Answer answer)
    {
        if (!GivesUp)
        {
            await base.RefuseDrop(answer);
            return;
        }
        effectManagerInstance.PutDown(answer.Object);
        PlayWrongSound(answer);
        await OnThirdMistake();
    }

    /// <summary>
    /// Starts a routine for each option without waiting for it, so they change size together.
    /// </summary>
    private void ScaleOptions(float scale)
    {
        foreach (var option in Options)
            StartRoutine(() => VisualEffetManager.ScaleObject(option.interactionObject, FadeSpeed, scale, scale));
    }
}
