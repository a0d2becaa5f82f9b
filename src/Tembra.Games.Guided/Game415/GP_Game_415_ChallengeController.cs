/*
 * Runs a choice between two options in which the right one lights its mark. OnCorrect remembers
 * that mark, WindDownChallenge puts it out, and the next challenge's start makes it white again.
 */
namespace Tembra.Games.Guided.Game415;

/// <summary>Two options under two pictures.</summary>
public sealed class GP_Game_415_ChallengeController : GuidedController
{
    private SceneObject? lastCorrectHighlight;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            DemoOption = 0,
            Mouths = Mouths.Alternate | Mouths.GesturesAtEnd,
            WrongWiggle = WiggleMoment.AfterScore,
        };

    public override void FadeInAllOptions()
    {
        base.FadeInAllOptions();
        foreach (var option in Options)
            Fade(option.interactionObject.Part(OptionPart.Holder), 1);
    }

    public void WiggleLeftObj() => WiggleLeftOption();

    public void WiggleRightObj() => WiggleRightOption();

    /// <summary>
    /// A faded mark would stay invisible when switched on again, so its colour is restored. Before
    /// the first right answer there is no mark and nothing happens.
    /// </summary>
    protected override void OnChallengeStarting(int challenge) => lastCorrectHighlight?.Picture().Color = Color.White;

    protected override void OnCorrect(Answer answer) =>
        (lastCorrectHighlight = answer.Object.Part(OptionPart.Mark)).Active = true;

    protected override async Task WindDownChallenge()
    {
        if (effectManagerInstance.shouldCorrectOptionsFadesBeforeChallengeEnds)
            Fade(lastCorrectHighlight, 0);
        // The mark is switched off only after the base has wound down, since an inactive mark
        // could not be seen fading.
        await base.WindDownChallenge();
        lastCorrectHighlight?.Active = false;
    }
}
