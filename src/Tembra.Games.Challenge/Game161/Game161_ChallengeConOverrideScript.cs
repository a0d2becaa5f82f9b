/*
 * Delays the handling of a right answer until its option has flown to a point above its target.
 * Slide serves both the child's choice and ShowAnswer, and differs only in what runs on arrival.
 */
namespace Tembra.Games.Challenge.Game161;

/// <summary>
/// A right option slides to its place before the timeline answers, and stays above it while it is explained.
/// </summary>
public sealed class Game161_ChallengeConOverrideScript : ChallengeController
{
    private static readonly Vector2 Above = new(0, 1.6f);

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
        };

    public override void CheckAnswer_OptionSelection(int itemSeqId, bool tempIsCorrect)
    {
        // A wrong option has no flight to wait for, so it is judged at once.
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
        // The flight reports back through a callback, so the task waits for the flag that it sets.
        await Wait.Until(() => isThere);
    }

    private static void Slide(OptionDataContainer option, Action arrived) =>
        TransformAnimation.Fly(
            option.interactionObject,
            option.targetObjData[0].targetObject!.Position + Above,
            withScaling: false,
            thing =>
            {
                // The layer changes only on arrival and before the callback, so the option is
                // already in the background when the answer is handled.
                thing.Require<SortingGroup>().SortingLayer = SortingLayer.Background;
                arrived();
            }
        );
}
