namespace Tembra.Games.Challenge.Game161;

/// <summary>A right option slides to its place and slips behind it, before the timeline answers. So it does in a skip.</summary>
public sealed class Game161_ChallengeConOverrideScript : ChallengeController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
        };

    public override void CheckAnswer_OptionSelection(int itemSeqId, bool tempIsCorrect)
    {
        if (!tempIsCorrect)
        {
            base.CheckAnswer_OptionSelection(itemSeqId, false);
            return;
        }
        Slide(Options[itemSeqId], () => base.CheckAnswer_OptionSelection(itemSeqId, true));
    }

    protected override async Task ShowAnswer()
    {
        var isThere = false;
        Slide(Options.First(option => option.IsCorrect), () => isThere = true);
        await Wait.Until(() => isThere);
    }

    private static void Slide(OptionDataContainer option, Action arrived) =>
        TransformAnimation.Fly(
            option.interactionObject,
            option.targetObjData[0].targetObject!.Position,
            withScaling: false,
            thing =>
            {
                thing.Require<SortingGroup>().SortingLayer = SortingLayer.Background;
                arrived();
            }
        );
}
