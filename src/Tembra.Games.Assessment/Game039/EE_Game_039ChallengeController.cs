/*
 * Switches the options' animators on when the question has been asked and off again at the answer,
 * when the chosen option also shows its mark. The chest's animator is left alone until
 * StartEndGameAnimation.
 */
namespace Tembra.Games.Assessment.Game039;

/// <summary>The options move while they wait for an answer, and the treasure chest stirs once all are given.</summary>
public sealed class EE_Game_039ChallengeController : CheckUpController
{
    public required SceneObject chestObject;

    public override PlayRules PlayRules { get; } = PlayRules.Plain with { TimesOut = false };

    public override void StartEndGameAnimation()
    {
        base.StartEndGameAnimation();
        chestObject.Require<Animator>().Enabled = true;
    }

    protected override void OnQuestionAsked(int challenge) => AnimateOptions(true);

    protected override void SetUpOption(OptionDataContainer option, int index)
    {
        option.EquipAtRunTime();
        base.SetUpOption(option, index);
    }

    protected override void OnAnswer(Answer answer)
    {
        ShowMark(answer.Option);
        AnimateOptions(false);
    }

    /// <summary>
    /// Each option must carry an Animator; Game039Scene gives one to each map and leaves it off
    /// until here.
    /// </summary>
    private void AnimateOptions(bool isOn)
    {
        foreach (var option in Options)
            option.interactionObject.Require<Animator>().Enabled = isOn;
    }
}
