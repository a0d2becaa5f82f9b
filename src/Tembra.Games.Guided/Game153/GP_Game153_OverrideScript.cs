/*
 * Pauses the timeline before a dragged option is placed, fades the wrong options as soon as an
 * answer is correct, and switches off the demonstration hand when a drop is checked in challenge
 * 1.
 */
namespace Tembra.Games.Guided.Game153;

/// <summary>A drag game that the child plays from the start.</summary>
public sealed class GP_Game153_OverrideScript : ChallengeController
{
    public override PlayRules PlayRules { get; } = PlayRules.Forgiving with { SkipFadeTime = 0.5 };

    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        base.CheckForDDCorrectAnswer(optionObj, collidingObj, sequenceId);
        if (ChallengeId == 1)
            Rules.tutorialHandObject?.Hand().Active = false;
    }

    protected override void OnCorrect(Answer answer) => FadeWrongOptions(true);

    /// <summary>
    /// OnCorrect does the fading of wrong options, so this step stays empty.
    /// </summary>
    protected override void FadeRemainingOptions(Answer answer) { }

    protected override void PlaceOption(Answer answer)
    {
        timeLineControllerInstance.Pause();
        base.PlaceOption(answer);
    }
}
